namespace Velvetine;

public enum BonusType { Daily, Night }

/// <summary>The player's profile and gem wallet. No setter saves, but the hub saves on every change of gems.</summary>
public sealed partial class Player(Storage storage)
{
    readonly PlayerData _data = storage.GetOrNew<PlayerData>();

    public event Action<Gender>? OnPreferredGenderChanged;
    public event Action? OnLgbtStatusChanged;
    public event Action? OnLastEntryToGameDateChanged;
    public event Action? OnAvatarChanged;

    public string Name { get => _data.Name; set => _data.Name = value; }
    public string UserId { get => _data.UserId; set => _data.UserId = value; }
    public Zodiacs Zodiacs { get => _data.Zodiacs; set => _data.Zodiacs = value; }
    public string[] Interests { get => _data.Interests; set => _data.Interests = value; }
    public string? LastFreeAvatarId { get => _data.LastFreeAvatarId; set => _data.LastFreeAvatarId = value; }
    public string? LastPremiumAvatar { get => _data.LastPremiumAvatar; set => _data.LastPremiumAvatar = value; }
    public bool IsBGMusicOn { get => _data.IsBGMusicOn; set => _data.IsBGMusicOn = value; }
    public bool IsSFXOn { get => _data.IsSFXOn; set => _data.IsSFXOn = value; }
    public DateTime LastActivityDate { get => _data.LastActivityDate; set => _data.LastActivityDate = value; }
    public float TotalPlayedSeconds { get => _data.TotalPlayedSeconds; set => _data.TotalPlayedSeconds = value; }

    /// <summary>True in the run that created the profile.</summary>
    public bool IsFirstSession => _data.IsFirstSession;

    public DateTime InstallDate => _data.InstallDate;
    public bool DailyBonusCollected => _data.DailyBonusCollected;
    public DateTime LastTimeDailyRewardCollected => _data.LastTimeDailyRewardCollected;
    public DateTime LastTimeNightRewardCollected => _data.LastTimeNightRewardCollected;
    public DateTime LastViewedExitStorePopup => _data.LastViewedExitStorePopup;

    /// <summary>Setting it tells nobody; <see cref="SetPreferredGender"/> does.</summary>
    public Gender PreferredGender { get => _data.PreferredGender; set => _data.PreferredGender = value; }

    public bool IsLgbtPreferred
    {
        get => _data.LgbtState == LgbtState.Enabled;
        set
        {
            if (Change(ref _data.LgbtState, value ? LgbtState.Enabled : LgbtState.Disabled))
                OnLgbtStatusChanged.RaiseGuarded();
        }
    }

    public string? CurrentAvatarId
    {
        get => _data.CurrentAvatarId;
        set
        {
            if (Change(ref _data.CurrentAvatarId, value))
                OnAvatarChanged.RaiseGuarded();
        }
    }

    public DateTime StartLastDaySessionDate
    {
        get => _data.StartLastDaySessionDate.ToLocalTime();
        set => _data.StartLastDaySessionDate = value;
    }

    public DateTime LastEntryToGameDate
    {
        get => _data.LastEntryToGameDate;
        set
        {
            _data.LastEntryToGameDate = value;
            OnLastEntryToGameDateChanged.RaiseGuarded();
        }
    }

    public TimeSpan GetTimeSinceInstall() => Game.TimeManager.UtcNow - InstallDate;

    /// <summary>Once at the start, since the clock may have been ahead in an earlier run.</summary>
    public void CorrectStampsFromTheFuture(ITimeManager clock)
    {
        Stamps.Since(ref _data.InstallDate, clock.UtcNow);
        Stamps.Since(ref _data.LastEntryToGameDate, clock.UtcNow);
        Stamps.Since(ref _data.LastViewedExitStorePopup, clock.UtcNow);
        Stamps.Since(ref _data.LastActivityDate, clock.Now);
        _data.LastPurchaseDateTicks = Math.Min(_data.LastPurchaseDateTicks, clock.UtcNow.Ticks);

        // Local time in a new profile, and UTC from its second day on.
        var isLocal = _data.StartLastDaySessionDate.Kind == DateTimeKind.Local;
        Stamps.Since(ref _data.StartLastDaySessionDate, isLocal ? clock.Now : clock.UtcNow);
    }

    public void SetPreferredGender(Gender gender)
    {
        if (Change(ref _data.PreferredGender, gender))
            OnPreferredGenderChanged.RaiseGuarded(gender);
    }

    public void SetDailyBonusCollected(DateTime date, BonusType type)
    {
        if (type == BonusType.Daily)
            _data.LastTimeDailyRewardCollected = date;
        else
            _data.LastTimeNightRewardCollected = date;
        _data.DailyBonusCollected = true;
    }

    public void SetLastViewedExitStorePopupDate(DateTime date) => _data.LastViewedExitStorePopup = date;

    public void SetBenefitsManager(BenefitsManager benefits)
    {
        void Update() => UpdateAvatarIfNeeded(benefits.HasPerk(VipPerk.Avatars));
        benefits.OnBenefitsChanged += Update;
        Update();
    }

    /// <summary>Premium avatars go with the VIP pass: without it the last free one comes back.</summary>
    public void UpdateAvatarIfNeeded(bool hasVipPass)
    {
        if (!hasVipPass && !CurrentAvatarId.IsNullOrEmpty() && !LastFreeAvatarId.IsNullOrEmpty())
            CurrentAvatarId = LastFreeAvatarId;
    }

    static bool Change<T>(ref T stored, T value)
    {
        var differs = !Equals(stored, value);
        stored = value;
        return differs;
    }
}
