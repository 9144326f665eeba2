namespace Velvetine;

public enum SubscriptionBenefits
{
    VipPass,
    DailyCalendar,
    SilverVipPass,
    GemsSubscription,
}

/// <summary>Something that grants benefits, and says so whenever its answer may have changed.</summary>
public interface IBenefitsProvider
{
    event Action<SubscriptionBenefits>? OnBenefitsChanged;

    bool IsProvidingBenefits(SubscriptionBenefits benefits);
}

/// <summary>The one place that answers whether the player holds a benefit right now, whoever provides it.</summary>
public sealed class BenefitsManager(GameBalance balance)
{
    const string LogChannel = nameof(BenefitsManager);

    readonly List<IBenefitsProvider> _providers = [];
    readonly HashSet<SubscriptionBenefits> _active = [];

    public event Action<SubscriptionBenefits>? OnBenefitsStarted;
    public event Action<SubscriptionBenefits>? OnBenefitsEnded;
    public event Action? OnBenefitsChanged;

    public bool IsVip => HasBenefits(SubscriptionBenefits.VipPass);

    public bool IsSilverVip => HasBenefits(SubscriptionBenefits.SilverVipPass);

    /// <summary>Whoever holds both is shown as a gold VIP.</summary>
    public bool IsOnlySilverVip => IsSilverVip && !IsVip;

    /// <summary>The metal of crowns and frames.</summary>
    public Tone StatusTone => IsOnlySilverVip ? Tone.Silver : Tone.Butter;

    /// <summary>A VIP has every perk; a silver member those that the settings allow.</summary>
    public bool HasPerk(VipPerk perk) =>
        IsVip || (IsSilverVip && balance.SilverVipMembershipConfig.Allows(perk));

    public bool HasBenefits(SubscriptionBenefits benefits) => _active.Contains(benefits);

    public void RegisterBenefitsProvider(IBenefitsProvider provider)
    {
        if (_providers.Contains(provider))
        {
            Tessel.LogError($"Benefits provider {provider} is already registered", LogChannel);
            return;
        }

        _providers.Add(provider);
        foreach (var benefits in Enum.GetValues<SubscriptionBenefits>().Where(provider.IsProvidingBenefits))
            Refresh(benefits);
        provider.OnBenefitsChanged += Refresh;
    }

    void Refresh(SubscriptionBenefits benefits)
    {
        var isHeld = _providers.Any(provider => provider.IsProvidingBenefits(benefits));
        var hasChanged = isHeld ? _active.Add(benefits) : _active.Remove(benefits);
        if (!hasChanged)
            return;

        (isHeld ? OnBenefitsStarted : OnBenefitsEnded).RaiseGuarded(benefits);
        OnBenefitsChanged.RaiseGuarded();
    }
}
