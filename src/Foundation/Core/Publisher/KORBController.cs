namespace Velvetine;

/// <summary>The game's side of the publisher's kit. Outlives reloads, so what it does once it does once per process.</summary>
public sealed class KORBController(IPublisherKit kit)
{
    static readonly string[] ConversionKeys =
        [ParameterNames.AfStatus, ParameterNames.Campaign, ParameterNames.MediaSource, ParameterNames.OrigCost];

    string? _inviteLink;

    public bool IsStarted => kit.IsInitialized;

    public string UserId => kit.UserId;

    public void InitOnStart()
    {
        if (IsStarted)
            return;
        kit.Initialize(AppSettings.Instance.KorbSettings);
        ReportConversion().Forget();
    }

    public void SetUserId(string userId) => kit.UserId = userId;

    public void ShowShowcase() => kit.ShowShowcase();

    /// <summary>Made at the first call; after a failure the next call tries again.</summary>
    public async Task<string> GetUserInviteLink(string? brandDomain) => _inviteLink ??= await kit.GenerateInviteLink(brandDomain);

    async Task ReportConversion()
    {
        var data = await kit.GetConversionData();
        Game.AnalyticsController.SendEvent(EventNames.AppsflyerAtt,
            [.. ConversionKeys.Where(data.ContainsKey).Select(key => new EventParameter(key, data[key]))]);
    }
}
