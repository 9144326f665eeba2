namespace Velvetine;

/// <summary>Introduces the gems subscription, once.</summary>
public sealed class GemsSubscriptionInfoPopup : PopupScreen
{
    public GemsSubscriptionInfoPopup() => Children = [
        Ui.MemberCard(GemsSubscriptionScreen.Casting, Art.Gem, CloseScreen, [
            Ui.Perks([
                Ui.Perk(Icons.Gift, Ui.Strong("gems_sub_perk_monthly")),
                Ui.Perk(Icons.CalendarHeart,
                    Ui.Strong("gems_sub_perk_daily").Filling("amount", Game.GemsSubscriptionManager.GetMaxDailyReward())),
                Ui.Perk(Icons.Check, Ui.Strong("gems_sub_perk_cancel")),
            ]),
            Ui.Button("vip_more_info", OpenScreen),
        ]),
    ];

    void OpenScreen()
    {
        Game.ScreenManager.CreateScreen<GemsSubscriptionScreen>();
        CloseScreen();
    }
}
