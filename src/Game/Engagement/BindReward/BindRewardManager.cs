namespace Velvetine;

/// <summary>Pays gems once for linking an account, and reminds of them at growing intervals.</summary>
public sealed partial class BindRewardManager
{
    readonly Storage _storage;
    readonly ITimeManager _clock;
    readonly BindRewardConfig _config;

    public BindRewardManager(Storage storage, GameBalance balance, ITimeManager clock)
    {
        _storage = storage;
        _clock = clock;
        _config = balance.BindRewardConfig;
        Game.Synchronization.onBindRewardCanBeClaimed += SetBindRewardCanBeClaimed;
    }

    // Fetched anew each time, because a bind may have replaced the save.
    BindRewardData Data => _storage.GetOrNew<BindRewardData>("");

    public bool HasReceivedReward => Data.HasReceivedBindReward;

    public int GetRewardAmount() => _config.Gems;

    public void HandOverIfOwed()
    {
        if (Data is { BindRewardCanBeClaimed: true, HasReceivedBindReward: false })
            Game.WaitForLaunchManager.ShowInstantlyOrInLaunchQueue(done => HandOver(done).Forget());
    }

    public BaseScreen? ShowInfoPopupIfNeed() =>
        Data is { HasReceivedBindReward: false, BindRewardCanBeClaimed: false }
        && HasReachedInfoPopupCondition() && EnoughTimePassedForInfoPopup()
            ? Game.ScreenManager.ShowUnasked(() => new BindRewardInfoPopup())
            : null;

    /// <summary>There is something to lose. What the store has restored it would restore again.</summary>
    public bool HasReachedInfoPopupCondition() =>
        Game.Player.WelcomeBonusCollected
        && (Game.Player.HasPaidTimes > 0 || Game.ChatsManager.GetTotalFinishedSessions() >= _config.SessionsBeforeFirstPopup);

    public bool EnoughTimePassedForInfoPopup() =>
        Data.SeenPopupTimes == 0
        || Stamps.Since(Data.LastBindRewardPopup, _clock.UtcNow).TotalDays >= GetInfoPopupDelayDays();

    public float GetInfoPopupDelayDays() => _config.PopupDelayDays is { Length: > 0 } delays
        ? delays[Math.Clamp(Data.SeenPopupTimes - 1, 0, delays.Length - 1)]
        : float.PositiveInfinity;

    public void SetInfoPopupSeen()
    {
        Data.SeenPopupTimes++;
        Data.LastBindRewardPopup = _clock.UtcNow;
        Save(important: false);
    }

    public Payout ClaimReward()
    {
        if (Data is not { BindRewardCanBeClaimed: true, HasReceivedBindReward: false })
            return Payout.None;

        var gems = Payout.Gems(_config.Gems).Grant("bind_reward", mark: () => Data.HasReceivedBindReward = true);
        Game.Synchronization.RequireSynchronization(important: true);
        return gems;
    }

    static async Task HandOver(Action<bool>? done)
    {
        await Game.ScreenManager.Show(new BindRewardClaimPopup()).ClosedAsync;
        done?.Invoke(true);
    }

    void SetBindRewardCanBeClaimed()
    {
        if (HasReceivedReward)
            return;
        Data.BindRewardCanBeClaimed = true;
        Save(important: true);
    }

    void Save(bool important)
    {
        _storage.Save();
        Game.Synchronization.RequireSynchronization(important);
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
