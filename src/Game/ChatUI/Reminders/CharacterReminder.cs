namespace Velvetine;

/// <summary>Calls the player back to a chat: its character has come online, or it was left in the middle.</summary>
public sealed class CharacterReminder(ReminderType type, CharacterInfo character) : Reminder(type)
{
    public string CharacterId => character.Id;

    /// <summary>Whether a chat or a date is open, with anybody.</summary>
    public static bool IsPlayerInAStory => Game.ScreenManager.HasScreen<StoryScreen>();

    bool IsOnline => Game.ChatsManager.GetCharacterState(character) == ChatState.Online;

    bool IsInTheCast => Game.GameBalance.Characters.GetCharInfoById(CharacterId) is { IsDummy: false };

    bool IsOnScreen => Game.ScreenManager.GetTopScreen() is StoryScreen story && story.CharacterInfo.Id == CharacterId;

    public override bool CanBeAdded(IEnumerable<Reminder> waiting) =>
        IsOnline
        && waiting.OfType<CharacterReminder>().All(other => other.CharacterId != CharacterId)
        && !(ReminderType == ReminderType.CharacterOnline && IsOnScreen);

    public override bool CanBeShown() => !IsPlayerInAStory && IsInTheCast && IsOnline;

    public override ReminderPlate CreatePlate() => new ChatReminderPlate(
        character, ReminderType == ReminderType.CharacterOnline ? "reminder_is_back" : "reminder_keep_chatting");
}

public static class CharacterReminders
{
    extension(ReminderManager reminders)
    {
        public void AddCharacterOnlineReminder(CharacterInfo character) =>
            reminders.AddReminder(new CharacterReminder(ReminderType.CharacterOnline, character));

        public void AddChatInterruptedReminder(CharacterInfo character) =>
            reminders.AddReminder(new CharacterReminder(ReminderType.ChatInterrupted, character));

        public void RemoveAllRemindersForCharacter(string id) =>
            reminders.RemoveReminders<CharacterReminder>(reminder => reminder.CharacterId == id);
    }
}
