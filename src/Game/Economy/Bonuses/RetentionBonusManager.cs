namespace Velvetine;

/// <summary>Keeps the bonus of a player who has been away until it is collected, however many starts that takes.</summary>
public sealed class RetentionBonusManager
{
    readonly OwedRetentionBonusData _data;

    /// <summary>To be built before the first save of a run, which moves the date of the last activity.</summary>
    public RetentionBonusManager(Storage storage, RetentionBonusSettings settings)
    {
        _data = storage.GetOrNew<OwedRetentionBonusData>();
        var earned = settings.LevelFor(Game.TimeManager.Now - Game.Player.LastActivityDate);
        if (earned != null && earned.MinHours >= (_data.level?.MinHours ?? 0))
            _data.level = earned;
    }

    public BaseScreen? ShowPopupIfNeed() =>
        _data.level is { } level ? Game.ScreenManager.ShowUnasked(() => new RetentionBonusPopup(level.ToPayout())) : null;

    public Payout Claim() => _data.level?.ToPayout().Grant("retention_bonus", MarkAsCollected) ?? Payout.None;

    void MarkAsCollected()
    {
        _data.level = null;
        Game.Player.LastActivityDate = Game.TimeManager.Now;
    }

    /// <summary>Class and field names are keys in the save file.</summary>
    public sealed class OwedRetentionBonusData
    {
        public RetentionBonusData? level;
    }
}
