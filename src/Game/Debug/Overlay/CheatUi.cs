namespace Velvetine;

/// <summary>The plain rows of which the testers' tools are made. Their words are English and need no keys.</summary>
static class CheatUi
{
    public static PlateButton Button(string words, Action action) => Ui.QuietButton("", action).Showing(words).Small();

    public static TextLocalizer Words(string words) => Ui.Small().Showing(words);

    public static TextLocalizer Words(Func<string> words) => Ui.Small().Showing(words);

    public static Row Labelled(string words, Node control) => Ui.Row(Look.Gap, [Words(words).Grow(), control]);

    public static Row Input(string words, Field field) => Labelled(words, field.Sized(640, 104));

    /// <summary>One chip for each option, of which at most one is on.</summary>
    public static Flow Choices<T>(IEnumerable<T> options, T? first, Action<T> choose, Func<T, Node>? label = null)
    {
        var group = new ToggleGroup();
        return Ui.Flow(12, [.. options.Select(Chip)]);

        Choice Chip(T option)
        {
            var chip = Ui.Chip(label?.Invoke(option) ?? Ui.Label().Showing($"{option}")).Sized(height: 88);
            chip.Group = group;
            chip.IsOn = Equals(option, first);
            return chip.WhenChosen(() => choose(option));
        }
    }
}

/// <summary>A cheat menu: a column of rows, built anew whenever it is opened.</summary>
public abstract class CheatMenu : Column
{
    protected CheatMenu() => Spacing = Look.Gap;
}
