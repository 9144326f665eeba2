namespace Velvetine;

/// <summary>Opens the legal pages that the links of its text stand for: "terms", "policy" and "subscription".</summary>
public sealed class TextLinksProcessor : Component, IClickHandler
{
    static AppExternalUrlsConfig Pages => AppExternalUrlsConfig.Current;

    void IClickHandler.OnClick(PointerEvent pointer)
    {
        var url = Node.Get<Text>()?.LinkAt(pointer.Position) switch
        {
            "terms" => Pages.termsUrl,
            "policy" => Pages.privacyPolicyUrl,
            "subscription" => Pages.subscriptionTermsUrl,
            _ => null,
        };
        if (url != null)
            Game.Links.OpenWebPage(Game.Client.FillInAddress(url));
    }
}
