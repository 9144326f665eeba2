namespace Velvetine;

/// <summary>Pays gems once for linking an account, and reminds of them at growing intervals.</summary>
public sealed class BindRewardManager
{
    readonly Storage _storage;
    readonly SynchronizationWrapper _synchronization;
    readonly BindRewardConfig _config;

    public BindRewardManager(Storage storage, SynchronizationWrapper synchronization, GameBalance gameBalance)
    {
        _storage = storage;
        _synchronization = synchronization;
        _config = gameBalance.BindRewardConfig;
        synchronization.onBindRewardCanBeClaimed += SetBindRewardCanBeClaimed;
    }

    // Fetched anew each time, because a bind may have replaced the save.
    BindRewardData Data => _storage.GetOrNew<BindRewardData>("");

    public int GetRewardAmount() => _config.Gems;

    public BaseScreen? ShowRewardPopupsIfNeed()
    {
        if (Data.HasReceivedBindReward)
            return null;
        if (Data.BindRewardCanBeClaimed)
            return Game.ScreenManager.ShowUnasked(() => new BindRewardClaimPopup());
        return HasReachedInfoPopupCondition() && EnoughTimePassedForInfoPopup()
            ? Game.ScreenManager.ShowUnasked(() => new BindRewardInfoPopup())
            : null;
    }

    /// <summary>There is something to lose. What the store has restored it would restore again.</summary>
    public bool HasReachedInfoPopupCondition() =>
        Game.Player.WelcomeBonusCollected
        && (Game.Player.HasPaidTimes > 0 || Game.ChatsManager.GetTotalFinishedSessions() >= _config.SessionsBeforeFirstPopup);

    public bool EnoughTimePassedForInfoPopup() =>
        Data.SeenPopupTimes == 0
        || Stamps.Since(Data.LastBindRewardPopup, Game.TimeManager.UtcNow).TotalDays >= GetInfoPopupDelayDays();

    public float GetInfoPopupDelayDays() => _config.PopupDelayDays is { Length: > 0 } delays
        ? delays[Math.Clamp(Data.SeenPopupTimes - 1, 0, delays.Length - 1)]
        : float.PositiveInfinity;

    public void SetInfoPopupSeen()
    {
        Data.SeenPopupTimes++;
        Data.LastBindRewardPopup = Game.TimeManager.UtcNow;
        Save(important: false);
    }

    /// <summary>For testers: the info popup is due at once.</summary>
    public void CheatResetInfoCooldown()
    {
        if (float.IsFinite(GetInfoPopupDelayDays()))
            Data.LastBindRewardPopup = Game.TimeManager.UtcNow.AddDays(-GetInfoPopupDelayDays());
        Save(important: true);
    }

    public Payout ClaimReward()
    {
        if (Data.HasReceivedBindReward)
            return Payout.None;

        var gems = Payout.Gems(_config.Gems).Grant("bind_reward", mark: () => Data.HasReceivedBindReward = true);
        _synchronization.RequireSynchronization(important: true);
        return gems;
    }

    void SetBindRewardCanBeClaimed()
    {
        if (Data.HasReceivedBindReward)
            return;
        Data.BindRewardCanBeClaimed = true;
        Save(important: true);
    }

    void Save(bool important)
    {
        _storage.Save();
        _synchronization.RequireSynchronization(important);
    }

    /// <summary>Class and field names are keys in the save file.</summary>
    public sealed class BindRewardData
    {
        public bool HasReceivedBindReward;
        public DateTime LastBindRewardPopup;
        public int SeenPopupTimes;
        public bool BindRewardCanBeClaimed;
    }
}
