namespace Velvetine;

public sealed record ContentSharingOptions(string? body, Sprite? image);

/// <summary>Shares a text and a picture through the share sheet, together with the player's invite link.</summary>
public static class ContentSharingController
{
    const string LogChannel = nameof(ContentSharingController);

    public static async Task ShareContent(ContentSharingOptions options, params EventParameter[] eventParameters)
    {
        if (await InviteLink() is not { } link)
            return;

        var analytics = Game.AnalyticsController;
        analytics.SendEvent(EventNames.SocialNetworkCharShareStart, eventParameters);
        var text = options.body.IsNullOrEmpty() ? link : $"{options.body}\n\n{"share_desc_velvet".Localize("link", link)}";
        if (await Game.ShareSheet.Show(text, options.image) == ShareResult.Cancelled)
            return;

        analytics.SendEvent("af_invite", AnalyticsOptions.AppsflyerEvent, eventParameters);
        analytics.SendEvent(EventNames.SocialNetworkCharShare, eventParameters);
    }

    static async Task<string?> InviteLink()
    {
        if (!Game.KORBController.IsStarted)
        {
            Tessel.LogError("Apps flyer doesn't exists! Unable to generate user invite link.", LogChannel);
            return null;
        }
        try
        {
            var config = Game.GameBalance.CharacterProfilesSharingConfig;
            return await Game.KORBController.GetUserInviteLink(config.brandDomain);
        }
        catch (IOException e)
        {
            Tessel.LogError($"AppsFlyer invite link generation failed with error: {e.Message}", LogChannel);
            return null;
        }
    }
}
