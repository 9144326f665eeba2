namespace Velvetine;

/// <summary>Queues reminders. The usual rules judge them: the test quest is not among today's, and is dropped when due.</summary>
public sealed class ReminderCheats : CheatMenu
{
    static readonly QuestKind CheatQuest = new(nameof(CheatQuest), Listen: _ => { }, GoTo: () => { });

    readonly Field _reward = Ui.Field();
    readonly Switch _isCompleted = new();
    readonly Text _error;
    CurrencyType _currency = CurrencyType.Gems;
    CharacterInfo? _character;

    public ReminderCheats() => Children = [
        CheatUi.Input("Reward", _reward),
        CheatUi.Choices([CurrencyType.Gems, CurrencyType.Booster], _currency, currency => _currency = currency),
        CheatUi.Labelled("Completed", _isCompleted),
        CheatUi.Button("Add quest reminder", AddQuestReminder),
        Ui.Line(),
        CheatUi.Choices(Chats, _character, character => _character = character),
        CheatUi.Button("Add chat-interrupted reminder", () => AddForCharacter(Reminders.AddChatInterruptedReminder)),
        CheatUi.Button("Add character-online reminder", () => AddForCharacter(Reminders.AddCharacterOnlineReminder)),
        Ui.Line(),
        CheatUi.Words(() => $"Waiting: {string.Join(", ", Reminders.Waiting.Select(reminder => reminder.ReminderType))}"),
        _error = CheatUi.Words("").Colored(Look.Butter),
    ];

    static ReminderManager Reminders => Game.ReminderManager;

    static IEnumerable<CharacterInfo> Chats => Game.ChatsManager.GetAllChats().Where(it => it.IsPlayable).OrderBy(it => it.Id);

    void AddQuestReminder()
    {
        _error.Value = "";
        if (!int.TryParse(_reward.Value, out var amount))
        {
            _error.Value = $"Unable to add quest reminder, reward is unable to parse, reward = {Markup.Escape(_reward.Value)}";
            return;
        }

        var condition = new QuestCondition { reward = new(_currency, amount) };
        Reminders.AddQuestCompletedReminder(new(CheatQuest, new(), condition, new() { isCompleted = _isCompleted.IsOn }));
    }

    void AddForCharacter(Action<CharacterInfo> add)
    {
        _error.Value = _character is null ? "Character is not selected for reminder" : "";
        if (_character != null)
            add(_character);
    }
}
