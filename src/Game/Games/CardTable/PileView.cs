namespace Velvetine;

/// <summary>The pile in the tray. A well lights up when it grows.</summary>
public sealed class PileView(float width, bool isLow) : Node
{
    const float LitSeconds = 0.6f, HopHeight = 16, HopSeconds = 0.12f, HopGap = 0.06f;

    IReadOnlyList<Reward> _shown = [];
    PrizeWell[] _wells = [];

    public void Show(Payout pile)
    {
        _shown = pile.Rewards;
        _wells = PrizeRow.WellsOf(_shown, isLow);
        var row = PrizeRow.Of(_wells, width);
        if (isLow)
            (row as Row)?.Alignment = Align.Left; // beside its caption
        Children = [row.DockTop()];
    }

    public void GrowTo(Payout pile)
    {
        var before = _shown;
        Show(pile);
        foreach (var (well, _) in _wells.Zip(_shown).Where(pair => !before.Contains(pair.Second)))
            Light(well);
    }

    public void Hop()
    {
        foreach (var (index, well) in _wells.Index())
            well.Animate(() => 0, HopHeight, HopSeconds, Lifter(well)).Loop(2, yoyo: true).Delay(index * HopGap);
    }

    static void Light(PrizeWell well)
    {
        var unlit = well.Tone;
        well.Tone = Tone.Paper;
        well.After(LitSeconds, () => well.Tone = unlit);
    }

    // Its row decides where the well rests, so it is moved by steps.
    static Action<float> Lifter(Node well)
    {
        var lifted = 0f;
        return height =>
        {
            well.Y += height - lifted;
            lifted = height;
        };
    }
}
