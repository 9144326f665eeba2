namespace Velvetine;

/// <summary>The studio's other game, at the foot of the showcase.</summary>
public sealed class PimbrookCrossPromoShowcasePlate : Plate
{
    public PimbrookCrossPromoShowcasePlate() : base(Tone.Seat, Look.TagCorner) => Children = [
        Ui.Row(28, [
            Ui.Sign(Icons.PuzzlePiece),
            Ui.Column(8, [
                Ui.Heading("cross_promo_title"),
                Ui.Small("cross_promo_desc").Soft(),
                Ui.Space(4),
                Ui.Row(0, [Ui.QuietButton("to_google_play", OpenStore).Small()]),
            ]).Grow(),
        ]).Fill(28),
    ];

    static void OpenStore() =>
        Game.CrossPromoManager.OpenCrossPromoStorePage(CrossPromoAppType.Pimbrook, "cross_promo_showcase_plate");
}
