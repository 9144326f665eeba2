namespace Velvetine;

/// <summary>Sells the next session for gems.</summary>
public sealed class PaidSessionWidget : TrayPanel
{
    public PaidSessionWidget(ChatScreen chat, int session, Action onPurchased)
        : base(chat.CharacterInfo, Icons.Sparkle, "paid_session_title", "paid_session_body")
    {
        var price = Game.GameBalance.PaidSessionsConfig.GetPaidSessionPrice(chat.CharacterInfo, session);
        Add(Ui.Button("paid_session_continue", Buy).Costing(price).Holding(new SurroundingParticlesController()));

        void Buy()
        {
            var source = chat.SourceInfo;
            source.Type = "paid_continuation";
            using var hold = Game.Storage.HoldSaves();
            if (Game.Player.TryPurchaseWithGems(
                price, GemsSpentReason.PaidSession, source, chat, [(ParameterNames.PurchasedSessionNumber, session)]))
                onPurchased();
        }
    }
}
