namespace Velvetine;

/// <summary>One section for each round of a ladder, beside a counter. A long section ends a level.</summary>
public sealed class ProgressBarSectional : Row
{
    readonly Row _sections = Ui.Row(6, []).Aligned(Align.Left);
    readonly Text _counter = Ui.Strong();
    int _round;

    public ProgressBarSectional()
    {
        Spacing = Look.Gap;
        Children = [_counter, _sections.Grow()];
    }

    public bool IsFirstRound => _round <= 0;

    public bool IsLastRound => _round == _sections.Children.Count;

    /// <param name="levels">The number of rounds in each level.</param>
    /// <param name="progress">The current round, counted from 1; 0 before the first.</param>
    public ProgressBarSectional Init(int[] levels, int progress)
    {
        _sections.Children = [.. levels.SelectMany(Sections)];
        ShowRound(progress);
        return this;
    }

    public void SelectNextSection()
    {
        if (_round < _sections.Children.Count)
            ShowRound(_round + 1);
    }

    static IEnumerable<Shape> Sections(int rounds) => Enumerable.Range(1, rounds)
        .Select(round => new Shape(Color.Clear, Corners.Full).Grow(round == rounds ? 1.7f : 1));

    void ShowRound(int round)
    {
        _round = round;
        _counter.Showing($"{round}/{_sections.Children.Count}");
        foreach (var (index, section) in _sections.Children.Index())
        {
            section.PreferredHeight = index + 1 == round ? 40 : 24;
            section.Colored(tone => index + 1 < round ? Look.Cherry : index + 1 == round ? tone.Text : tone.Well);
        }
    }
}
