namespace Velvetine;

// The sections that have a name of their own, one line each.
public sealed partial class GameBalance
{
    public BindRewardConfig BindRewardConfig => GetConfig<BindRewardConfig>();
    public FeaturesConfig Features => GetConfig<FeaturesConfig>();
}
