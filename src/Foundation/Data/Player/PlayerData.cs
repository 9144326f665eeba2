namespace Velvetine;

/// <summary>The saved profile. Class and field names are keys in the save file.</summary>
public sealed class PlayerData : IStorageOnLoadCallback
{
    public string Name = "";
    public bool IsFirstSession;
    public int Gems;
    public bool HasBoughtSomething;

    /// <summary>The store has brought back what was bought with another profile.</summary>
    public bool HasRestoredPurchase;

    public int HasPaidTimes;
    public long LastPurchaseDateTicks;
    public float MaxPayment;
    public bool OnboardingCompleted;
    public Zodiacs Zodiacs;
    public string? CurrentAvatarId;
    public string? LastFreeAvatarId;
    public string[] Interests = [];
    public bool WelcomeBonusCollected;
    public bool CardSwipeOnboardingCompleted;
    public bool BlowAKissTutorCompleted;
    public bool FreeBlowAKissUsed;
    public bool FirstChatStarted;
    public string UserId = "";
    public DateTime LastTimeDailyRewardCollected;
    public DateTime LastTimeNightRewardCollected;
    public PaidDays earlierDailyRewards = [];
    public PaidDays earlierNightRewards = [];
    public bool DailyBonusCollected;
    public bool IsBGMusicOn = true;
    public bool IsSFXOn = true;
    public DateTime InstallDate;
    public DateTime StartLastDaySessionDate;
    public PaidDays earlierSessions = [];

    /// <summary>The day of the last session has brought the booster of a VIP. Older versions gave it without a note.</summary>
    public bool? hadVipBooster;

    public DateTime LastEntryToGameDate;
    public DateTime lastVisitDay;
    public PaidDays earlierVisits = [];
    public string? LastPremiumAvatar;
    public DateTime LastActivityDate;
    public DateTime LastViewedExitStorePopup;
    public Gender PreferredGender;
    public LgbtState LgbtState;
    public int PinOnboardingShowCount;
    public int UnmatchOnboardingShowCount;
    public int ShownEpicCardOnboardingCount;
    public int ShownPremiumCardOnboardingCount;
    public int ShownBlindDateOnboardingCount;
    public int ShownCharacterSelectionCount;
    public int ShownUltimateCardOnboardingCount;
    public int SearchUnfoldOnboardingShowCount;
    public float TotalPlayedSeconds;
    public int GemsSpent;

    public void OnLoad()
    {
        // Old profiles didn't count their purchases.
        if (HasBoughtSomething && HasPaidTimes == 0)
            HasPaidTimes = 1;

        IsFirstSession = UserId.IsNullOrEmpty();
        if (!IsFirstSession)
            return;

        UserId = Game.Platform.Device.UniqueId;
        InstallDate = Game.TimeManager.UtcNow;
        StartLastDaySessionDate = LastActivityDate = Game.TimeManager.Now;
        hadVipBooster = false;
    }
}
