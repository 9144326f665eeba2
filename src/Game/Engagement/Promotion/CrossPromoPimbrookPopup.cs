namespace Velvetine;

/// <summary>Introduces the studio's other game and leads to its store page.</summary>
public sealed class CrossPromoPimbrookPopup : PopupScreen
{
    public CrossPromoPimbrookPopup() => Children = [
        Ui.Popup(CloseScreen, [
            Ui.Sign(Icons.PuzzlePiece),
            Ui.PopupTitle("cross_promo_title"),
            Ui.PopupBody("cross_promo_desc"),
            Ui.Buttons([Ui.Button("to_google_play", OpenStore)]),
        ]),
    ];

    static void OpenStore() => Game.CrossPromoManager.OpenCrossPromoStorePage(CrossPromoAppType.Pimbrook, "cross_promo_profile");
}
