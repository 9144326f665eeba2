using static Velvetine.DatingPassManager;

namespace Velvetine;

/// <summary>Says how a pass works, and sells it to whoever has not bought it for this period.</summary>
public sealed class DatingPassPurchasePopup : PopupScreen
{
    readonly DatingPassManager _passes = Game.DatingPassManager;
    readonly PassType _pass;

    public DatingPassPurchasePopup(PassType pass)
    {
        _pass = pass;
        Children = [
            Ui.MemberCard(pass.Casting, Icons.Ticket, CloseScreen, [
                Ui.Perks([
                    Ui.Perk(Icons.Check, Ui.Strong("pass_perk_quests")),
                    Ui.Perk(Icons.Gift, Ui.Strong("pass_perk_levels").Filling("num", _passes.GetRewardsCount(pass))),
                    Ui.Perk(Icons.Hourglass, Ui.Strong("pass_perk_period")),
                ]),
                new Redrawn<string?>(() => _passes.GetProduct(pass)?.Price, price => price is null
                    ? Ui.Button("popup_OK_button", CloseScreen)
                    : Ui.Button("buy_btn", BuyDatingPass).Priced(price)),
            ]).Counting(() => _passes.GetTimeLeft(pass)),
        ];
        this.LimitCounters(CounterInteractivity.Inherit);
    }

    void BuyDatingPass()
    {
        _passes.PurchaseDatingPass(_pass);
        CloseScreen();
    }
}
