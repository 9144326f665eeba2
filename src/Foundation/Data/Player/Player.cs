namespace Velvetine;

public enum BonusType { Daily, Night }

/// <summary>The player's profile and gem wallet. No setter saves, but the hub saves on every change of gems.</summary>
public sealed partial class Player(Storage storage, ITimeManager clock)
{
    readonly PlayerData _data = storage.GetOrNew<PlayerData>();

    public event Action<Gender>? OnPreferredGenderChanged;
    public event Action? OnLgbtStatusChanged;
    public event Action? OnLastEntryToGameDateChanged;

    /// <summary>The first visit of a calendar day.</summary>
    public event Action? OnNewDayVisited;
    public event Action? OnAvatarChanged;

    public string Name { get => _data.Name; set => _data.Name = value; }
    public string UserId { get => _data.UserId; set => _data.UserId = value; }
    public Zodiacs Zodiacs { get => _data.Zodiacs; set => _data.Zodiacs = value; }
    public string[] Interests { get => _data.Interests; set => _data.Interests = value; }
    public string? LastFreeAvatarId { get => _data.LastFreeAvatarId; set => _data.LastFreeAvatarId = value; }
    public string? LastPremiumAvatar { get => _data.LastPremiumAvatar; set => _data.LastPremiumAvatar = value; }
    public bool IsBGMusicOn { get => _data.IsBGMusicOn; set => _data.IsBGMusicOn = value; }
    public bool IsSFXOn { get => _data.IsSFXOn; set => _data.IsSFXOn = value; }
    public float TotalPlayedSeconds { get => _data.TotalPlayedSeconds; set => _data.TotalPlayedSeconds = value; }

    /// <summary>True in the run that created the profile.</summary>
    public bool IsFirstSession => _data.IsFirstSession;

    public DateTime InstallDate => Stamps.Settle(_data.InstallDate, clock.UtcNow);
    public bool DailyBonusCollected => _data.DailyBonusCollected;
    public DateTime LastViewedExitStorePopup => Stamps.Settle(_data.LastViewedExitStorePopup, clock.UtcNow);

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

    public DateTime LastActivityDate
    {
        get => Stamps.Settle(_data.LastActivityDate, clock.Now);
        set => _data.LastActivityDate = value;
    }

    public DateTime LastEntryToGameDate
    {
        get => Stamps.Settle(_data.LastEntryToGameDate, clock.UtcNow);
        set
        {
            _data.LastEntryToGameDate = value;
            OnLastEntryToGameDateChanged.RaiseGuarded();
        }
    }

    public TimeSpan GetTimeSinceInstall() => clock.UtcNow - InstallDate;

    public void SetPreferredGender(Gender gender)
    {
        if (Change(ref _data.PreferredGender, gender))
            OnPreferredGenderChanged.RaiseGuarded(gender);
    }

    /// <summary>True for a VIP, once on each day.</summary>
    public bool TryTakeVipBooster(bool isVip)
    {
        var hadBooster = _data.hadVipBooster ?? isVip;
        _data.earlierSessions.TurnTo(clock.Today, ref _data.StartLastDaySessionDate, ref hadBooster);
        _data.hadVipBooster = hadBooster || isVip;
        return isVip && !hadBooster;
    }

    public void NoteVisit()
    {
        if (_data.earlierVisits.TryAdd(clock.Today, ref _data.lastVisitDay))
            OnNewDayVisited.RaiseGuarded();
    }

    public bool IsBonusCollectedOn(DateTime day, BonusType type) => type == BonusType.Daily
        ? _data.earlierDailyRewards.Includes(day, ref _data.LastTimeDailyRewardCollected)
        : _data.earlierNightRewards.Includes(day, ref _data.LastTimeNightRewardCollected);

    public void SetDailyBonusCollected(DateTime date, BonusType type)
    {
        if (type == BonusType.Daily)
            _data.earlierDailyRewards.TryAdd(date, ref _data.LastTimeDailyRewardCollected);
        else
            _data.earlierNightRewards.TryAdd(date, ref _data.LastTimeNightRewardCollected);
        _data.DailyBonusCollected = true;
    }

    public void SetLastViewedExitStorePopupDate(DateTime date) => _data.LastViewedExitStorePopup = date;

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
