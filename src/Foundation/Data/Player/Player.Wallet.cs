namespace Velvetine;

// Gems, and what the player has paid in real money.
public sealed partial class Player
{
    const string LogChannel = nameof(Player);

    /// <summary>Raised by every write of <see cref="Gems"/>, also of the same amount.</summary>
    public event Action? OnGemsChanged;
    public event Action<int, GemsSpentReason>? OnGemsSpent;
    public event Action<CurrencyType, int, PurchaseSourceInfo>? OnPurchaseWithGems;
    public event Action? OnPurchaseCommitted;

    /// <summary>A price was too high, by so much.</summary>
    public event Action<int, PurchaseSourceInfo>? OnGemsMissing;

    public int Gems
    {
        get => _data.Gems;
        set
        {
            _data.Gems = value;
            OnGemsChanged.RaiseGuarded();
        }
    }

    public int GemsSpent { get => _data.GemsSpent; set => _data.GemsSpent = value; }

    /// <summary>Not saved.</summary>
    public int PendingGemsCount { get; set; }

    /// <summary>With this profile or, as the store knows, with an earlier one.</summary>
    public bool HasBoughtSomething => _data.HasBoughtSomething || _data.HasRestoredPurchase;

    public int HasPaidTimes => _data.HasPaidTimes;
    public long LastPurchaseDateTicks => _data.LastPurchaseDateTicks;
    public float MaxPayment => _data.MaxPayment;

    /// <summary>A negative amount takes gems away. Without a source analytics hears nothing of it.</summary>
    public void AddGems(int amount, string? source, params IEnumerable<EventParameter>? additionalParameters)
    {
        if (amount == 0)
            return;

        Gems = int.CreateSaturating((long)Gems + amount);
        if (!source.IsNullOrEmpty())
        {
            Game.AnalyticsController.SendEvent(EventNames.DiamondsGet,
                [(ParameterNames.Source, source), (ParameterNames.Amount, amount), .. additionalParameters ?? []]);
        }
    }

    /// <summary>
    /// Takes the price, or says how many gems are missing. Paying saves the game, so call this inside
    /// <see cref="StorageBase.HoldSaves"/> and record the goods there too.
    /// </summary>
    public bool TryPurchaseWithGems(int price, GemsSpentReason spentReason, PurchaseSourceInfo info,
        BaseScreen? sourceScreen = null, IEnumerable<EventParameter>? additionalParameters = null, float discount = 0)
    {
        if (price < 0)
        {
            Tessel.LogError($"A price of {price} gems for {spentReason} is refused", LogChannel);
            return false;
        }
        if (price > 0 && !Pointer.MayTake())
            return false;
        if (price > Gems)
        {
            OnGemsMissing.RaiseGuarded(price - Gems, info);
            return false;
        }

        using var hold = storage.HoldSaves();
        Gems -= price;
        GemsSpent = int.CreateSaturating((long)GemsSpent + price);
        OnGemsSpent.RaiseGuarded(price, spentReason);
        ReportSpending(price, discount, info, sourceScreen, additionalParameters ?? []);
        OnPurchaseWithGems.RaiseGuarded(CurrencyType.Gems, price, info);
        return true;
    }

    public void CommitPayment(float priceUsd)
    {
        _data.HasBoughtSomething = true;
        _data.HasPaidTimes++;
        _data.LastPurchaseDateTicks = clock.UtcNow.Ticks;
        if (priceUsd > MaxPayment)
        {
            _data.MaxPayment = priceUsd;
            Game.AnalyticsController.UpdateUserProperties(this);
        }
        OnPurchaseCommitted.RaiseGuarded();
    }

    /// <summary>Marks a payer, and counts no payment.</summary>
    public void CommitRestoredPurchase()
    {
        if (HasBoughtSomething)
            return;
        _data.HasRestoredPurchase = true;
        OnPurchaseCommitted.RaiseGuarded();
    }

    static void ReportSpending(
        int price, float discount, PurchaseSourceInfo info, BaseScreen? screen, IEnumerable<EventParameter> additional)
    {
        List<EventParameter> parameters = [];
        AnalyticsController.FillWithCharacterParameters(parameters, info);
        parameters.Add(ParameterNames.Price, price);
        parameters.Add(ParameterNames.Discount, discount);
        parameters.AddRange(screen?.SpendingParameters ?? []);
        if (!info.Id.IsNullOrEmpty())
            parameters.Add(ParameterNames.Id, info.Id);
        Game.AnalyticsController.SendEvent(EventNames.DiamondsSpent, parameters.Concat(additional));
    }
}
