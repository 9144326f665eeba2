namespace Velvetine;

/// <summary>A line that tells a VIP what they get on this wall.</summary>
public sealed class WallNote : Plate
{
    readonly TextLocalizer _text;

    public WallNote() : base(Tone.Seat, Look.Corner) => Children = [
        Ui.CenteredRow(Look.Gap, [Ui.Icon(Icons.Crown).Colored(Look.Butter), _text = Ui.Label().OneLine()]).Fill((36, 0)),
    ];

    public WallNote ShowPremiumAccess() => this.With(_ => _text.Localize("vip_benefit_exclusive_chars"));

    /// <summary>Speaks only of the kinds that are left to buy, and are not on sale.</summary>
    public WallNote ShowSubscriptionDiscount()
    {
        var manager = Game.EpicCharactersManager;
        var epic = manager.Config.SelectDiscountForEpicCharacter(hasVipDiscount: true);
        var ultimate = manager.Config.SelectDiscountForUltimateCharacter(
            EpicCharactersConfig.DefaultUltimateCharacterPriceTierId, hasVipDiscount: true);

        if (CharacterSale.Epic is { IsRunning: true } or { HasCharacters: false })
            _text.Localize("wall_discount_ultimate", "coefficient", ultimate);
        else if (CharacterSale.Ultimate is { IsRunning: true } or { HasCharacters: false })
            _text.Localize("wall_discount_epic", "coefficient", epic);
        else if (epic == ultimate)
            _text.Localize("wall_discount_both", "coefficient", epic);
        else
            _text.Localize("wall_discount_different", new LocPair("coefficient", epic), new LocPair("coefficient2", ultimate));
        return this;
    }
}
