using Message = Velvetine.ChatHistoryManager.Message;

namespace Velvetine;

/// <summary>Puts emojis and pickers on a chat's messages, as they happen and as they were saved.</summary>
public sealed class ChatReactions(CharacterInfo character, CharacterProgressHelper progress)
{
    readonly ChatHistoryManager _history = Game.ChatHistories.For(character);

    /// <summary>Without animation or sound.</summary>
    public void Restore(ChatObject view, Message message)
    {
        if (message.Type == MessageType.UserChoice)
        {
            if (CharEmojiData.From(message.Metadata) is { } reaction)
                AddCharEmoji(view, reaction, isNew: false);
        }
        else if (message.Metadata.ContainsTag(MessageMetadata.PlayerEmoji))
        {
            var saved = _history.GetDynamicEmojiDataById(message.SaveId);
            if (saved?.emoji is { Length: > 0 } picked)
                view.AddEmoji(new ChatEmoji(picked, isOnAnswer: false));
            else if (saved?.emojiChoiceArguments is { Length: > 0 } arguments)
                AddPicker(view, saved.id, arguments);
        }
    }

    public void AddPlayerEmoji(ChatObject view, string saveId, string arguments) =>
        view.After(Game.GameBalance.ChatSettings.ShowPlayerEmojiDelay,
            () => AddPicker(view, saveId, arguments)?.With(ChatEmoji.PopUp));

    public void AddCharEmoji(ChatObject? view, CharEmojiData reaction, bool isNew)
    {
        var emoji = view?.AddEmoji(new ChatEmoji(reaction.EmojiName, isOnAnswer: true));
        if (!isNew || emoji is null)
            return;

        ChatEmoji.PopUp(emoji);
        Report(isPlayer: "no", character.CharName, reaction.EmojiName);
    }

    ChatPlayerEmoji? AddPicker(ChatObject view, string saveId, string arguments)
    {
        if (TagsUtil.TryParseEmoji(arguments, out var first, out var second))
            return view.AddEmoji(new ChatPlayerEmoji(first, second, picked => Accept(view, saveId, picked)));

        Tessel.LogError("PlayerEmoji tag invalid arguments: " + arguments, nameof(ChatObjectsManager));
        return null;
    }

    void Accept(ChatObject view, string saveId, EmojiOption picked)
    {
        ChatEmoji.PopUp(view.AddEmoji(new ChatEmoji(picked.EmojiName, isOnAnswer: false)));
        var isFirstPick = !_history.HasEmojiPreviousChoices(saveId);
        _history.SaveEmoji(saveId, picked.EmojiName);
        if (isFirstPick)
            progress.UpdateProgress(picked.FillValue);
        Game.ChatsManager.RegisterChatAction(ChatActionType.EmojiReactionSent);
        Report(isPlayer: "true", Game.Player.Name, picked.EmojiName);
    }

    static void Report(string isPlayer, string name, string emojiName) => Game.AnalyticsController.SendEvent(
        EventNames.EmojiReact,
        (ParameterNames.IsPlayer, isPlayer), (ParameterNames.CharacterName, name), (ParameterNames.EmojiType, emojiName));
}
