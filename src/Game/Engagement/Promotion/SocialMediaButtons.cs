namespace Velvetine;

/// <summary>A caption and a button for each social network that is switched on. Without any it hides itself.</summary>
public sealed class SocialMediaButtons : Node
{
    readonly Grid _buttons;

    public SocialMediaButtons() =>
        Children = [Ui.Column(Look.Gap, [Ui.Label("social_media_label").Soft().Centered(), _buttons = Ui.Grid(2, [])])];

    protected override void OnCreate()
    {
        var networks = Enum.GetValues<SocialMediaType>().Where(SocialMediaManager.IsSocialMediaEnabled);
        _buttons.Children = [.. networks.Select(ButtonFor)];
        IsActive = SocialMediaManager.IsAnySocialMediaEnabled;
    }

    static Node ButtonFor(SocialMediaType network) =>
        Ui.QuietButton("", () => SocialMediaManager.OpenSocialMedia(network)).Showing(NameOf(network)).Medium();

    static string NameOf(SocialMediaType network) => network == SocialMediaType.Tiktok ? "TikTok" : $"{network}";
}
