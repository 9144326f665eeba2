namespace Velvetine;

/// <summary>A chip for each interest. When the player has picked enough, the rest can't be picked.</summary>
public sealed class InterestsSelector : Flow
{
    readonly OrderedDictionary<string, Choice> _chips = [];

    public InterestsSelector(string[] alreadyPicked)
    {
        Spacing = Look.Gap;
        foreach (var interest in Game.GameBalance.PlayerConfigReader.GetPlayerInterests())
        {
            var chip = _chips[interest] = Add(Ui.Chip(Ui.CenteredRow(12, [Disc(interest), Ui.Strong(interest)])));
            chip.IsOn = alreadyPicked.Contains(interest);
            chip.ValueChanged += isOn => Report(interest, isOn);
        }
        Refresh();
    }

    public event Action? OnChanged;

    public static int Required => Game.GameBalance.GeneralSettings.NumberOfPlayerInterests;

    public string[] Picked => [.. _chips.Where(chip => chip.Value.IsOn).Select(chip => chip.Key)];

    public bool IsComplete => Picked.Length == Required;

    /// <summary>"You picked 3/5", for the owner to place.</summary>
    public Text Counter { get; } = Ui.Strong().Soft().Centered();

    public static Text Emoji(string interest) =>
        Ui.Heading().Showing($"<sprite name={Game.GameBalance.PlayerConfigReader.GetEmojiByInterestID(interest)}>").Centered();

    public void Save()
    {
        Game.Player.Interests = Picked;
        Game.AnalyticsController.SendEvent(EventNames.InterestSave, ParameterNames.Count, Picked.Length);
    }

    /// <summary>Dark emoji are lost on a dark chip.</summary>
    static Plate Disc(string interest) =>
        new Plate(Tone.Paper2, Corners.Full).Square(68).Holding(Emoji(interest).With(emoji => emoji.FontSize = 42));

    void Report(string interest, bool isOn)
    {
        Game.AnalyticsController.SendEvent(isOn ? EventNames.InterestChoose : EventNames.InterestRemove,
            ParameterNames.InterestName, interest);
        Refresh();
        OnChanged?.Invoke();
    }

    void Refresh()
    {
        var count = Picked.Length;
        foreach (var chip in _chips.Values)
            chip.Interactable = chip.IsOn || count < Required;
        Counter.Value = $"{"startscreen_velvet_selected".Localize()} <color=#FFFFFF>{count}/{Required}</color>";
    }
}
