namespace Velvetine;

// The sections that have a name of their own, one line each.
public sealed partial class GameBalance
{
    public BindRewardConfig BindRewardConfig => GetConfig<BindRewardConfig>();
    public BlowKissConfig BlowKissConfig => GetConfig<BlowKissConfig>();
    public ChatBalance ChatBalance => GetConfig<ChatBalance>();
    public ChatSettings ChatSettings => GetConfig<ChatSettings>();
    public PaidSessionsConfig PaidSessionsConfig => GetConfig<PaidSessionsConfig>();
    public StoryTimings StoryTimings => GetConfig<StoryTimings>();
    public FeaturesConfig Features => GetConfig<FeaturesConfig>();
}
