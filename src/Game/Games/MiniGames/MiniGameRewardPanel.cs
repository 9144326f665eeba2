namespace Velvetine;

/// <summary>What a level or a streak pays, in wells side by side. What is out of reach is pale.</summary>
public sealed class MiniGameRewardPanel(bool isLow) : Node
{
    const float UnavailableAlpha = 0.5f, Room = 780;

    public MiniGameRewardPanel SetReward(Payout reward, bool isAvailable)
    {
        Alpha = isAvailable ? 1 : UnavailableAlpha;
        MaxWidth = Room;
        List<PrizeWell> wells = [.. reward.Rewards.Select(prize => new PrizeWell(prize, reward.BoosterUnits, isLow))];
        wells.ForEach(well => well.Sized(width: PrizeWell.LowWidth));
        Children = [PrizeWell.Shelf(wells, Room)];
        return this;
    }
}
