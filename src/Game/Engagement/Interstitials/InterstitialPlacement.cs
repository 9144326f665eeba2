namespace Velvetine;

/// <summary>The rules and counters of one break. A session lasts as long as this object.</summary>
public sealed class InterstitialPlacement
{
    readonly string _id;
    readonly InterstitialConfig? _config;
    readonly AdPlacement.PlacementState _state;

    public InterstitialPlacement(string id, InterstitialConfig? config, Storage storage)
    {
        _id = id;
        _config = config;
        _state = storage.GetOrNew<AdPlacement.PlacementState>($".{id}");
        _state.TryToShowPerSessionCount = 0;
        _state.ViewedPerSessionCount = 0;

        // This one also forgets its cooldown.
        if (id == InterstitialPlacements.DailyQuestsExitInterstitial)
            _state.LastViewed = default;
    }

    static DateTime Now => Game.TimeManager.UtcNow;

    public void CountRequest() => _state.TryToShowPerSessionCount++;

    public void SetViewed() => _state.SetViewed(Now);

    /// <param name="countsRequest">Only a request that the cooldowns let through is counted.</param>
    public bool CanShow(bool countsRequest)
    {
        if (_config is not { } config)
        {
            Tessel.LogError($"Can't find config for interstitial with placementId: {_id}", nameof(InterstitialPlacement));
            return false;
        }
        if (!IsActivationCooldownPassed(config) || !IsShowCooldownPassed(config) || !config.IsEnabled())
            return false;

        if (countsRequest)
            CountRequest();
        var hasShowsLeft = config.MaxPerSession < 0 || _state.ViewedPerSessionCount < config.MaxPerSession;
        return hasShowsLeft && (config.Frequency < 0 || _state.TryToShowPerSessionCount % config.Frequency == 0);
    }

    static bool IsActivationCooldownPassed(InterstitialConfig config) =>
        config.ActivationCooldownHours == 0 || Game.Player.GetTimeSinceInstall().TotalHours > config.ActivationCooldownHours;

    bool IsShowCooldownPassed(InterstitialConfig config) =>
        config.CooldownMinutes == 0 || Stamps.Since(_state.LastViewed, Now).TotalMinutes > config.CooldownMinutes;
}
