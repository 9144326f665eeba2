namespace Velvetine;

/// <summary>A sale's discount and the time that is left of it. A tap opens its popup.</summary>
public sealed class LiveOpsSaleBadge : TapButton
{
    public LiveOpsSaleBadge(CharacterSale sale) : base(() => Game.EventManager.ShowPopupOnRequest(sale.EventId))
    {
        var timeLeft = Ui.Tiny();
        new LocalizedTimer(timeLeft).Launch(sale.GetTimeLeft);
        Children = [
            Ui.Plate(Tone.Butter, padding: (22, 0), corner: Look.TagCorner, content: Ui.CenteredRow(10, [
                Ui.Strong().Showing($"-{sale.Discount.AsPercent()}"),
                Ui.Space(4),
                Ui.Icon(Icons.Clock, 36),
                timeLeft,
            ])).Sized(height: 72),
        ];
    }

    /// <summary>A place that holds the badge for as long as the character is on sale.</summary>
    public static Node For(CharacterInfo character)
    {
        var place = new Node();
        if (CharacterSale.Of(character) is { } sale)
            place.Attach(new EventWatcher(() => place.Children = sale.IsRunning ? [new LiveOpsSaleBadge(sale)] : []));
        return place;
    }
}
