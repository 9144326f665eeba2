namespace Velvetine;

/// <summary>The kinds of quest, as settings and saves name them.</summary>
public static class QuestIds
{
    public const string UseWheelOfFortune = nameof(UseWheelOfFortune);
    public const string UsePremiumOption = nameof(UsePremiumOption);
    public const string CollectAdCarouselReward = nameof(CollectAdCarouselReward);
    public const string CollectFreeGemsReward = nameof(CollectFreeGemsReward);
    public const string CollectImprovedRewardForRelationshipGrowth = nameof(CollectImprovedRewardForRelationshipGrowth);
    public const string UnlockPhoto = nameof(UnlockPhoto);
    public const string UnlockHotPhoto = nameof(UnlockHotPhoto);
    public const string UnlockVoiceMessage = nameof(UnlockVoiceMessage);
    public const string UnlockHotVoiceMessage = nameof(UnlockHotVoiceMessage);
    public const string GetMatch = nameof(GetMatch);
    public const string GetPremiumMatch = nameof(GetPremiumMatch);
    public const string SendMessage = nameof(SendMessage);
    public const string SendEmoji = nameof(SendEmoji);
    public const string SendBlowKiss = nameof(SendBlowKiss);
    public const string CompleteCutscene = nameof(CompleteCutscene);
    public const string WinAnyMiniGame = nameof(WinAnyMiniGame);
    public const string ReduceBlowKissTime = nameof(ReduceBlowKissTime);
    public const string LikeProfiles = nameof(LikeProfiles);
    public const string OpenBlindDate = nameof(OpenBlindDate);
    public const string MakeAnyPurchase = nameof(MakeAnyPurchase);
    public const string UniversalCrossPromo = nameof(UniversalCrossPromo);
}
