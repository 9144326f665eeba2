namespace Velvetine;

/// <summary>The card of so many days of silver for so many gems.</summary>
public sealed class SilverVipOffer : Choice
{
    public SilverVipOffer(SilverVipMembershipConfig.PurchaseConfig option) : base(Face(option))
    {
        PurchaseConfig = option;
        Name = $"silver_{option.days}";
        if (ToneOf(option.badgeType) is { } tone && !option.badgeText.IsNullOrEmpty())
            Plate.Add(Ui.Tag(tone: tone).Showing(WordsOf(option.badgeText)).Pin(Align.Top, 0, Look.Gap));
    }

    public SilverVipMembershipConfig.PurchaseConfig PurchaseConfig { get; }

    protected override void OnEnable()
    {
        base.OnEnable();
        OnValueChanged();
    }

    protected override void OnValueChanged() =>
        Plate.Tone = IsOn ? Tone.Silver : Tone.Under(this).IsLight ? Tone.Paper2 : Tone.Unchosen;

    static Node Face(SilverVipMembershipConfig.PurchaseConfig option) => Ui.CenteredColumn(0, [
        Ui.Display().Showing($"{option.days}"),
        Ui.Label(SilverSeat.DaysKey(option.days)).Soft(),
        Ui.Space(Look.Gap),
        Ui.Amount(Art.Gem, Ui.Strong().Showing(option.price.Grouped())),
    ]).Fill((8, 64, 8, 8));

    static Tone? ToneOf(string? badgeType) => badgeType?.ToLowerInvariant() switch
    {
        "sale" => Tone.Butter,
        "best" => Tone.Cherry,
        _ => null,
    };

    static string WordsOf(string keyOrWords) =>
        Game.LocalizationManager.TryGetLocalizedValue(keyOrWords, out var words) ? words : keyOrWords;
}
