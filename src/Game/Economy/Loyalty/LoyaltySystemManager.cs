namespace Velvetine;

/// <summary>
/// Counts the gems that the player buys into levels, which add a bonus to every purchase. The bonus is saved with the
/// purchase, and paid once its goods have landed on their counter, or else at the next start.
/// </summary>
public sealed class LoyaltySystemManager(Storage storage, GameBalance balance)
{
    const string LogChannel = nameof(LoyaltySystemManager);

    readonly LoyaltySystemData _data = storage.GetOrNew<LoyaltySystemData>();
    readonly LoyaltySystemConfig _config = balance.LoyaltySystemConfig;
    bool _isHugging;

    /// <summary>After gems were counted, and after each new level.</summary>
    public event Action? OnLoyaltyProgressChanged;

    public IReadOnlyList<LoyaltySystemLevel> Levels => _config.levels;
    public int LoyaltyLevelIndex => _data.loyaltyLevel;
    public int GemsInCurrentLevelReceived => _data.gemsInCurrentLevelReceived;
    public int GemsToNextLevelRequired => Level?.gemsRequired ?? 0;
    public bool IsNextLevelAvailable => LoyaltyLevelIndex + 1 < Levels.Count;

    /// <summary>Without levels there is no loyalty.</summary>
    public bool IsInitialized => Level != null;

    LoyaltySystemLevel? Level => Levels.ElementAtOrDefault(LoyaltyLevelIndex);

    public void Init()
    {
        InitLoyaltyLevel();
        CollectLoyaltyBonuses();
        Game.BankController.OnPurchaseSuccessReceived += SaveBonusAndUpdateLoyaltyLevel;
        Game.TopUpsManager.OnTopUpRewardsReceived += rewards => SaveLoyaltyBonusIfNeed(rewards.ConvertToRewardList());
        Game.ItemFactory.Register(StoreAndShowcaseItemNames.Loyalty, _ => IsInitialized ? new LoyaltySystemStoreView() : null);
    }

    /// <summary>What the present level adds to these goods.</summary>
    public Payout GetBonuses(IEnumerable<Reward> bought) => new(bought.Select(BonusOn), BoosterUnits.Minutes);

    /// <summary>For all that is bought, inside the write that grants it. The bonus is that of the level before.</summary>
    public void SaveLoyaltyBonusIfNeed(IReadOnlyList<Reward> bought)
    {
        if (!IsInitialized)
            return;

        _data.payedLoyaltyBonus ??= [];
        _data.payedLoyaltyBonus.AddRange(GetBonuses(bought).Rewards);
        foreach (var gems in bought.Where(reward => reward.currency == CurrencyType.Gems))
            Count(gems.amount);
    }

    /// <summary>Goods have landed on their counter. If they earned a bonus, it is hugged and the bonus follows.</summary>
    /// <param name="then">Runs once, at once when there is no hug.</param>
    public void HugIfNeed(CurrencyType currency, Node counter, Action then)
    {
        if (_isHugging || !_data.payedLoyaltyBonus.HasReward(currency))
        {
            then();
            return;
        }

        _isHugging = true;
        Game.UILayers.SlidingPanels.Add(new LoyaltyCounterAnimation()).Animate(counter, onComplete: () =>
        {
            _isHugging = false;
            CollectLoyaltyBonuses().Fly();
            then();
        });
    }

    void SaveBonusAndUpdateLoyaltyLevel(PurchaseData purchase)
    {
        SaveLoyaltyBonusIfNeed(purchase.ProcessedRewards);

        // A purchase that is finished during start-up has no flight to wait for.
        if (!Game.GameStateHandler.HasSessionStarted)
            CollectLoyaltyBonuses();
    }

    Payout CollectLoyaltyBonuses() => _data.payedLoyaltyBonus is [_, ..] owed
        ? new Payout(owed.Sum(), BoosterUnits.Minutes).Grant("loyalty_system", mark: owed.Clear)
        : Payout.None;

    Reward BonusOn(Reward bought)
    {
        var percent = bought.currency == CurrencyType.Gems ? Level?.additionalGemsPercent
            : _config.discountedTickets?.Contains(bought.currency) == true ? Level?.additionalTicketsPercent
            : 0;
        return bought with { amount = int.CreateSaturating((long)(percent ?? 0) * bought.amount / 100) };
    }

    void InitLoyaltyLevel()
    {
        if (Levels.Count > 0 && Level is null)
        {
            Tessel.LogError("The loyalty level is incorrect or the configuration has been reset.", LogChannel);
            _data.loyaltyLevel = Levels.Count - 1;
        }
        SelectNextLevelIfNeed();
    }

    void Count(int gems)
    {
        _data.gemsTotalReceived = int.CreateSaturating((long)_data.gemsTotalReceived + gems);
        _data.gemsInCurrentLevelReceived = int.CreateSaturating((long)GemsInCurrentLevelReceived + gems);
        OnLoyaltyProgressChanged.RaiseGuarded();
        SelectNextLevelIfNeed();
    }

    void SelectNextLevelIfNeed()
    {
        while (IsNextLevelAvailable && GemsInCurrentLevelReceived > 0 && GemsInCurrentLevelReceived >= GemsToNextLevelRequired)
        {
            _data.gemsInCurrentLevelReceived -= GemsToNextLevelRequired;
            _data.loyaltyLevel++;
            OnLoyaltyProgressChanged.RaiseGuarded();
            if (GemsToNextLevelRequired <= 0)
                return;
        }
    }
}
