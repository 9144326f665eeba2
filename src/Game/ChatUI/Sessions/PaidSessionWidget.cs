namespace Velvetine;

/// <summary>Sells the next session for gems. A golden ticket has paid for it already.</summary>
public sealed class PaidSessionWidget : TrayPanel
{
    readonly ChatScreen _chat;
    readonly int _session;
    readonly PlateButton _continue;

    public PaidSessionWidget(ChatScreen chat, int session)
        : base(chat.CharacterInfo, Icons.Sparkle, "paid_session_title", "paid_session_body")
    {
        _chat = chat;
        _session = session;
        Add(_continue = Ui.Button("paid_session_continue", GoOn).Holding(new SurroundingParticlesController()));
    }

    bool HasGoldenTicket => Game.ChatsManager.IsGoldenTicketPurchased(_chat.CharacterInfo);

    int Price => Game.GameBalance.PaidSessionsConfig.GetPaidSessionPrice(_chat.CharacterInfo, _session);

    protected override void OnEnable()
    {
        Game.ChatsManager.OnGoldenTicketChanged += ShowPrice;
        ShowPrice();
    }

    protected override void OnDisable() => Game.ChatsManager.OnGoldenTicketChanged -= ShowPrice;

    void ShowPrice(string? characterId = null)
    {
        if (HasGoldenTicket)
            _continue.ForFree();
        else
            _continue.Costing(Price);
    }

    void GoOn()
    {
        using var hold = Game.Storage.HoldSaves();
        if (HasGoldenTicket || TryPay())
            _chat.ContinueStory(SessionTransitionType.PaidSessionPurchased);
    }

    bool TryPay()
    {
        var source = _chat.SourceInfo;
        source.Type = "paid_continuation";
        return Game.Player.TryPurchaseWithGems(
            Price, GemsSpentReason.PaidSession, source, _chat, [(ParameterNames.PurchasedSessionNumber, _session)]);
    }
}
