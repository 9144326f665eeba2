namespace Velvetine;

/// <summary>Explains the running bonus, and leaves with it.</summary>
public sealed class AdBonusInfoPopup : PopupScreen
{
    readonly Postcard _card;

    public AdBonusInfoPopup() => Children = [
        _card = Ui.Postcard(AdBonusManager.Casting, CloseScreen,
            address: [Ui.Amount(Art.Gem, Ui.Heading().Showing(Bonus.MultiplierText))],
            content: [Ui.MainButton("popup_OK_button", CloseScreen)]).Stating(Bonus.DescriptionKey),
    ];

    static AdBonusManager Bonus => Game.AdBonusManager;

    protected override void OnStart() => _card.Counting(Bonus.GetTimer, CloseScreen);
}
