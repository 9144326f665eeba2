namespace Velvetine;

/// <summary>Introduces the studio's other game and leads to its store page.</summary>
public sealed class CrossPromoPimbrookPopup : PopupScreen
{
    public CrossPromoPimbrookPopup() => Children = [
        Ui.Message(CloseScreen, Icons.PuzzlePiece, "cross_promo_title", "cross_promo_desc", [
            Ui.Button("to_google_play", OpenStore),
        ]),
    ];

    static void OpenStore() => Game.CrossPromoManager.OpenCrossPromoStorePage(CrossPromoAppType.Pimbrook, "cross_promo_profile");
}
