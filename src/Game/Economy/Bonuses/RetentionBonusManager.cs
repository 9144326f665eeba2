namespace Velvetine;

/// <summary>Keeps the bonus of a player who has been away until it is collected, however many starts that takes.</summary>
public sealed class RetentionBonusManager
{
    readonly OwedRetentionBonusData _data;
    readonly ITimeManager _clock;

    /// <summary>To be built before the first save of a run, which moves the date of the last activity.</summary>
    public RetentionBonusManager(Storage storage, RetentionBonusSettings settings, ITimeManager clock)
    {
        _clock = clock;
        _data = storage.GetOrNew<OwedRetentionBonusData>();
        var absence = clock.Now - Game.Player.LastActivityDate;
        var longest = storage.GetOrNew<ClockData>().LongestAbsence;
        var earned = settings.LevelFor(absence < longest ? absence : longest);
        if (earned != null && earned.MinHours >= (_data.level?.MinHours ?? 0))
            _data.level = earned;
    }

    public BaseScreen? ShowPopupIfNeed() =>
        _data.level is { } level ? Game.ScreenManager.ShowUnasked(() => new RetentionBonusPopup(level.ToPayout())) : null;

    public Payout Claim() => _data.level?.ToPayout().Grant("retention_bonus", MarkAsCollected) ?? Payout.None;

    void MarkAsCollected()
    {
        _data.level = null;
        Game.Player.LastActivityDate = _clock.Now;
    }

    /// <summary>Class and field names are keys in the save file.</summary>
    public sealed class OwedRetentionBonusData
    {
        public RetentionBonusData? level;
    }
}
