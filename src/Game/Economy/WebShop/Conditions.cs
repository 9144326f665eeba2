using Newtonsoft.Json;

namespace Velvetine;

// When a notice may appear. Field names are keys in the remote configuration. A new class joins the converter's list.

[JsonConverter(typeof(ConditionJsonConverter))]
public interface ICondition
{
    bool IsTrue();
}

[ConditionId("And")]
public sealed class AndCondition : ICondition
{
    public ICondition[]? conditions;

    public bool IsTrue() => conditions?.All(condition => condition.IsTrue()) ?? false;
}

[ConditionId("GemsSpent")]
public sealed class GemsSpentCondition : ICondition
{
    public Comparison comparison;
    public int value;

    public bool IsTrue() => Game.Player.GemsSpent.ApplyComparison(comparison, value);
}

[ConditionId("PlayerLifetime")]
public sealed class PlayerLifetimeCondition : ICondition
{
    public Comparison comparison;
    public int valueHours;

    public bool IsTrue() => Game.Player.GetTimeSinceInstall().ApplyComparison(comparison, TimeSpan.FromHours(valueHours));
}

[ConditionId("TopUpFreeGiftReceived")]
public sealed class TopUpFreeGiftReceivedCondition : ICondition
{
    public bool invertLogic;
    public int[]? bonusIds;

    public bool IsTrue() => bonusIds is [_, ..] && bonusIds.All(Game.TopUpsManager.IsBonusReceived) != invertLogic;
}

[ConditionId("TopUpNotificationPopupViewed")]
public sealed class TopUpNotificationPopupViewedCondition : ICondition
{
    public string popupType = "";
    public Comparison comparison;
    public int viewCount;

    public bool IsTrue() =>
        Game.TopUpNotificationManager.GetPopupData(popupType).todayViewCount.ApplyComparison(comparison, viewCount);
}
