namespace Velvetine;

public enum OfferwallMode { Normal, NoConnection, NoContent, NoSpend }

/// <summary>Stands in for an offerwall: a few made-up offers, each good once. It keeps its books in a file of its own.</summary>
public sealed class DesktopOfferwall(string path) : IOfferwallService
{
    public const float ReplySeconds = 0.2f;
    const string BalanceKey = "balance", LastSpendKey = "last_spend";

    public static readonly IReadOnlyList<Offer> Offers =
    [
        new("offerwall_survey", Icons.Question, 37),
        new("offerwall_fern", Icons.Sparkle, 25),
        new("offerwall_humming", Icons.MusicNotes, 12),
    ];

    readonly PreferenceStore _books = new(path);

    public event Action<int>? CurrencyEarned;

    public OfferwallMode Mode { get; set; }

    public bool HasConsent { get; private set; }

    public bool HasOffers => !Offers.All(IsCompleted);

    public int Balance => _books.Get(BalanceKey, 0);

    public void SetConsent(bool hasConsent) => HasConsent = hasConsent;

    public Task<bool> Connect(string sdkKey, CancellationToken cancellation) =>
        Reply(Mode != OfferwallMode.NoConnection, cancellation);

    public Task<bool> RequestContent(string placementId, CancellationToken cancellation) =>
        Reply(Mode != OfferwallMode.NoContent, cancellation);

    public Task ShowContent(string placementId) => Game.Instance.Node.Add(new OfferwallPanel(this)).Dismissed;

    public Task<int> GetCurrencyBalance(CancellationToken cancellation) => Reply(Balance, cancellation);

    public Task<bool> SpendCurrency(string spendId, int amount, CancellationToken cancellation) =>
        Reply(spendId == _books.Get(LastSpendKey, "") || TrySpend(spendId, amount), cancellation);

    public void AwardCurrency(int amount)
    {
        _books.Set(BalanceKey, Balance + amount);
        _books.Flush();
    }

    public bool IsCompleted(Offer offer) => _books.HasKey(offer.Id);

    public void Complete(Offer offer)
    {
        if (IsCompleted(offer))
            return;
        _books.Set(offer.Id, 1);
        AwardCurrency(offer.Amount);
        CurrencyEarned?.Invoke(offer.Amount);
    }

    static async Task<T> Reply<T>(T answer, CancellationToken cancellation)
    {
        await Time.Delay(ReplySeconds, cancellation);
        return answer;
    }

    bool TrySpend(string spendId, int amount)
    {
        if (Mode == OfferwallMode.NoSpend || amount > Balance)
            return false;
        _books.Set(LastSpendKey, spendId);
        AwardCurrency(-amount);
        return true;
    }

    /// <param name="Id">Also the key of its words.</param>
    public sealed record Offer(string Id, Sprite Icon, int Amount);
}
