namespace Velvetine;

/// <summary>Turns what happens in a chat into relationship points.</summary>
public sealed class CharacterProgressHelper(CharacterInfo character)
{
    readonly ChatBalance _balance = Game.GameBalance.ChatBalance;

    public event Action? OnUpdateProgress;

    /// <summary>Named as the source of a level-up.</summary>
    public string LastChoiceId { get; set; } = "";

    public void UpdateProgressForOpenPhoto() => UpdateProgress(_balance.GetValue(ChatBalance.OpenPhotoProgressKey));

    public void UpdateProgressOnAudioMessagePurchase() =>
        UpdateProgress(_balance.GetValue(ChatBalance.OpenAudioMessageProgressKey));

    public void TryUpdateProgressOnPremiumOption() =>
        UpdateProgress(_balance.GetValue(ChatBalance.PaidOptionProgressOverrideKey));

    public void TryAddProgressForCharEmoji(CharEmojiData emoji) => TryUpdateProgressOnFillBar(emoji.FillBarValue);

    /// <summary>A line that the player sees again after starting over gives nothing.</summary>
    public void TryUpdateProgressOnFillBar(string? key)
    {
        if (Game.ChatHistories.For(character).ShouldProgressBeGivenDependsOnMessageIndex())
            UpdateProgress(_balance.GetValue(key));
    }

    /// <summary>For points that are known already: a picked emoji's, or those of a cutscene played to its end.</summary>
    public void UpdateProgress(float points)
    {
        if (points <= 0)
            return;

        character.CharacterProgressController.AddProgressValue(points, LastChoiceId);
        OnUpdateProgress?.Invoke();
    }
}
