namespace Velvetine;

/// <summary>Reports a video that the player was paid for.</summary>
public static class AdvertAnalytics
{
    extension(AnalyticsController analytics)
    {
        public void SendRewardedAd(string placementName, int reward)
        {
            if (Game.AdManager.GetPlacement(placementName) is not { } placement)
            {
                Tessel.LogError($"Cannot find placement `{placementName}`", "Analytics");
                return;
            }

            List<EventParameter> parameters = [(ParameterNames.Placement, placementName), (ParameterNames.Multiplier, 1)];
            if (reward > 0)
                parameters.Add(ParameterNames.Reward, reward);
            if (placement.GetLockType() is [_, ..] condition)
                parameters.Add(ParameterNames.Condition, condition);
            analytics.SendEvent(EventNames.AdvRewardVideo, parameters);
        }
    }
}
