namespace Velvetine;

/// <summary>The table of the loyalty levels.</summary>
public sealed class LoyaltySystemInfoPopup : PopupScreen
{
    public static readonly Casting Casting =
        new("loyalty_title", "loyalty_joke", Stock.Blush, "arjun", Pose.Happy, Backdrop.Snapshot("cactus"));

    public LoyaltySystemInfoPopup() => Children = [
        Ui.MemberCard(Casting, Icons.Heart, CloseScreen, [
            Ui.Label("loyalty_facts").Centered(),
            Ui.Column(10, [
                .. Game.LoyaltySystemManager.Levels.Select((level, index) => new LoyaltySystemLevelInfoView(index, level)),
            ]),
            Ui.Button("loyalty_ok", CloseScreen),
        ]),
    ];
}
