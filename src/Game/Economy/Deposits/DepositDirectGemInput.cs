namespace Velvetine;

/// <summary>The line in which the player types how many gems to put by.</summary>
public sealed class DepositDirectGemInput : TextField
{
    const float Side = 40, IconSize = 76, LimitsWidth = 300;

    readonly DepositElementConfig _terms;
    int _lastAccepted;

    public DepositDirectGemInput(DepositElementConfig terms) : base(Ui.Heading(), Ui.Body("deposit_how_many").Soft().OneLine())
    {
        _terms = terms;
        var limits = "deposit_limits".Localize(
            new LocPair("min", terms.minDeposit.Grouped()), new LocPair("max", terms.maxDeposit.Grouped()));
        Insert(0, new Plate(Tone.Paper2, Look.Corner).Holding(
            Ui.Icon(Art.Gem, IconSize).Pin(Align.Left, Side),
            Ui.Small().Showing(limits).Soft().Pin(Align.Right, Side)));
        Padding = (Side + IconSize + 16, 0, LimitsWidth, 0);
        PreferredHeight = 136;
        CaretColor = Look.Cherry;
        CharacterLimit = 9;
        Accepts = char.IsAsciiDigit;
        SelectsAllAtFirst = true;
        EscapeTakesBack = true;
        ValueChanged += _ => ShowValidity();
        EndEdit += _ => Settle();
    }

    /// <summary>0 while what is typed lies outside the limits.</summary>
    public int GemCount => int.TryParse(Value, out var gems) && _terms.Accepts(gems) ? gems : 0;

    void ShowValidity() => Label.Colored(GemCount > 0 ? Look.Ink : Look.Cherry);

    /// <summary>A number outside the limits gives way to the one before it.</summary>
    void Settle()
    {
        if (GemCount > 0)
            _lastAccepted = GemCount;
        Value = _lastAccepted > 0 ? $"{_lastAccepted}" : "";
    }
}
