namespace Velvetine;

/// <summary>When new content gives several chats the same story, keeps one and refunds what was spent on the others.</summary>
sealed class HiddenCharactersMigration(ChatsManager chats, ChatsManagerData data)
{
    const int PaidChoiceRefund = 69;
    const int PhotoRefund = 175;
    const int AudioRefund = 200;

    public void MigrateHiddenCharacters()
    {
        foreach (var story in chats.GetAllChats().Where(chat => chat.HasGroupId).GroupBy(chat => chat.GroupId))
        {
            var kept = story.Aggregate((best, next) => IsRatherKept(next, best) ? next : best);
            Game.SwipesManager.EnsureMatchesDataExists(kept);
            foreach (var hidden in story.Where(character => character != kept))
                RefundAndRemove(hidden, kept);
        }
    }

    bool IsRatherKept(CharacterInfo character, CharacterInfo other) =>
        CalculateTotalRefund(character) > CalculateTotalRefund(other)
        || (Game.SwipesManager.HasMatchesData(character.Id) && !Game.SwipesManager.HasMatchesData(other.Id))
        || chats.GetLastOpenedDate(character) > chats.GetLastOpenedDate(other);

    int CalculateTotalRefund(CharacterInfo character) =>
        PaidChoiceRefund * Game.ChatHistories.For(character).Data.Chapters.Sum(chapter => chapter.PaidChoiceIds.Count)
        + (character.IsPremium && chats.PremiumCharactersManager.IsPurchased(character)
            ? Game.GameBalance.SwipesConfig.OneTimeVipCharacterPassPrice : 0)
        + PhotoRefund * chats.GetCharPhotos(character).Count(photo => photo.status == ChatPhotoStatus.OpenedPaid)
        + AudioRefund * chats.GetCharAudioMessages(character).Count(message => message.status == AudioMessageStatus.Bought);

    void RefundAndRemove(CharacterInfo hidden, CharacterInfo kept)
    {
        var refund = CalculateTotalRefund(hidden);
        Game.SwipesManager.UnmatchCharacterIfAlreadyMatched(hidden.Id);
        Game.SwipesManager.RemoveFirstMatchesData(hidden.Id);
        chats.PremiumCharactersManager.RemovePurchasedCharacter(hidden.Id);
        data.chatStates.Remove(hidden.Id);
        data.uniqueRelations.Remove(hidden.Id);
        Game.ChatHistories.RemoveChatHistory(hidden);

        Game.Player.AddGems(refund, "refund", new EventParameter(ParameterNames.CharacterId, hidden.Id));
        Tessel.LogError(
            $"Migrated hidden character = {hidden.Id}, saved character = {kept.Id}, refunded = {refund}",
            ChatsManager.LogChannel);
    }
}
