namespace Velvetine;

/// <summary>The breaks at which an advert may come unasked.</summary>
public static class InterstitialPlacements
{
    public const string ImproveRelationshipInt = nameof(ImproveRelationshipInt);
    public const string ChatSessionEndedInterstitial = nameof(ChatSessionEndedInterstitial);
    public const string DailyQuestsExitInterstitial = nameof(DailyQuestsExitInterstitial);
    public const string AfkInterstitial = nameof(AfkInterstitial);
    public const string WheelOfFortuneSpin = nameof(WheelOfFortuneSpin);
    public const string ForceInterstitialAfterRV = nameof(ForceInterstitialAfterRV);

    /// <summary>Needs no settings, passes every placement's rule and counts nothing.</summary>
    public const string DefaultInterstitial = nameof(DefaultInterstitial);

    public static IReadOnlyList<string> All { get; } =
    [
        ImproveRelationshipInt, ChatSessionEndedInterstitial, DailyQuestsExitInterstitial, AfkInterstitial, WheelOfFortuneSpin,
        ForceInterstitialAfterRV,
    ];
}
