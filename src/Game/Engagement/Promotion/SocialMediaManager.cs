namespace Velvetine;

public enum SocialMediaType { Instagram, Facebook, Tiktok, Twitter }

[BalanceConfig(FirebaseNames.SocialMediaConfig)]
public sealed class SocialMediaConfig : ConfigBase
{
    public bool isEnabled = true;
    public PromotedLink instagram;
    public PromotedLink facebook;
    public PromotedLink tiktok;
    public PromotedLink twitter;

    public PromotedLink LinkOf(SocialMediaType type) => type switch
    {
        SocialMediaType.Instagram => instagram,
        SocialMediaType.Facebook => facebook,
        SocialMediaType.Tiktok => tiktok,
        SocialMediaType.Twitter => twitter,
        _ => default,
    };
}

/// <summary>Leads to the game's pages on social networks.</summary>
public static class SocialMediaManager
{
    public static bool IsAnySocialMediaEnabled => Enum.GetValues<SocialMediaType>().Any(IsSocialMediaEnabled);

    static SocialMediaConfig Config => Game.GameBalance.SocialMediaConfig;

    public static bool IsSocialMediaEnabled(SocialMediaType type) => Config.isEnabled && Config.LinkOf(type).isEnabled;

    public static void OpenSocialMedia(SocialMediaType type)
    {
        if (Config.LinkOf(type).url is not { Length: > 0 } url)
            return;
        Game.AnalyticsController.SendEvent(EventNames.SocialMediaLinkUsed, (ParameterNames.SocialMedia, $"{type}"));
        Game.Links.Open(url);
    }
}
