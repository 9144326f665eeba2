namespace Velvetine;

/// <summary>A line that tells a VIP what they get on this wall.</summary>
public sealed class WallNote : Plate
{
    readonly TextLocalizer _text;

    public WallNote() : base(Tone.Seat, Look.Corner) => Children = [
        Ui.CenteredRow(Look.Gap, [Ui.Icon(Icons.Crown).Colored(Look.Butter), _text = Ui.Label().OneLine()]).Fill((36, 0)),
    ];

    public WallNote ShowPremiumAccess() => this.With(_ => _text.Localize("vip_benefit_exclusive_chars"));

    /// <summary>Speaks only of the kinds that are left to buy.</summary>
    public WallNote ShowSubscriptionDiscount()
    {
        var manager = Game.EpicCharactersManager;
        var (epic, ultimate) = (DiscountOf(character => character.IsEpic), DiscountOf(character => character.IsUltimate));
        var key = epic is null ? "wall_discount_ultimate"
            : ultimate is null ? "wall_discount_epic"
            : epic == ultimate ? "wall_discount_both" : "wall_discount_different";
        _text.Localize(key, new LocPair("coefficient", epic ?? ultimate ?? 0), new LocPair("coefficient2", ultimate ?? 0));
        return this;

        int? DiscountOf(Func<CharacterInfo, bool> isOfKind) =>
            manager.GetCharactersForSale().FirstOrDefault(isOfKind) is { } character ? manager.SelectDiscount(character) : null;
    }
}
