namespace Velvetine;

// The sections that have a name of their own, one line each.
public sealed partial class GameBalance
{
    public FeaturesConfig Features => GetConfig<FeaturesConfig>();
}
