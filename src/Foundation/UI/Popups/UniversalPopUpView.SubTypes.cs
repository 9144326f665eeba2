namespace Velvetine;

// The names under which analytics hears of each use.
public partial class UniversalPopUpView
{
    public const string NoSubType = "";
    public const string ChapterResetPopup = nameof(ChapterResetPopup);
    public const string ChatErrorPopup = nameof(ChatErrorPopup);
    public const string CutsceneNoSaveWarningPopup = nameof(CutsceneNoSaveWarningPopup);
    public const string AbortCutsceneWarningPopup = nameof(AbortCutsceneWarningPopup);
    public const string SuccessfulPurchasePopup = nameof(SuccessfulPurchasePopup);
    public const string FailedPurchasePopup = nameof(FailedPurchasePopup);
    public const string BundlesNetworkErrorPopup = nameof(BundlesNetworkErrorPopup);
    public const string BundlesDiskStorageErrorPopup = nameof(BundlesDiskStorageErrorPopup);
    public const string BundlesErrorPopup = nameof(BundlesErrorPopup);
    public const string GdprPopup = nameof(GdprPopup);
    public const string BankConnectionErrorPopup = nameof(BankConnectionErrorPopup);
    public const string StoreLoginErrorPopup = nameof(StoreLoginErrorPopup);
    public const string NoInternetErrorPopup = nameof(NoInternetErrorPopup);
    public const string UnsupportedAppVersionPopup = nameof(UnsupportedAppVersionPopup);
    public const string AppConfigFeedbackPopup = nameof(AppConfigFeedbackPopup);
    public const string AppConfigErrorPopup = nameof(AppConfigErrorPopup);
    public const string InternetTrafficConfirmPopup = nameof(InternetTrafficConfirmPopup);
    public const string GameWontStartPopup = nameof(GameWontStartPopup);
    public const string ConflictResolveLocalPopup = nameof(ConflictResolveLocalPopup);
    public const string ConflictResolveServerPopup = nameof(ConflictResolveServerPopup);
    public const string PushRequestPopup = nameof(PushRequestPopup);
    public const string ChangeLanguageConfirmPopup = nameof(ChangeLanguageConfirmPopup);
    public const string SkipOnboardingConfirmPopup = nameof(SkipOnboardingConfirmPopup);
    public const string InstantOfferWarningPopup = nameof(InstantOfferWarningPopup);
    public const string SyncConflictOption3Popup = nameof(SyncConflictOption3Popup);
    public const string SyncConflictOption5Popup = nameof(SyncConflictOption5Popup);
    public const string SyncBindWaitPopup = nameof(SyncBindWaitPopup);
    public const string SyncLogOutWaitPopup = nameof(SyncLogOutWaitPopup);
    public const string SyncProgressSavedPopup = nameof(SyncProgressSavedPopup);
    public const string SyncConflictError2Popup = nameof(SyncConflictError2Popup);
    public const string SyncConflictError3Popup = nameof(SyncConflictError3Popup);
    public const string ShowLocalProfilePopup = nameof(ShowLocalProfilePopup);
    public const string SyncUnloadGameWaitPopup = nameof(SyncUnloadGameWaitPopup);
    public const string SyncReloadAfterErrorPopup = nameof(SyncReloadAfterErrorPopup);
    public const string LuckyHandWarningPopup = nameof(LuckyHandWarningPopup);
    public const string SuccessfulTopUpPopup = nameof(SuccessfulTopUpPopup);
    public const string TopUpErrorPopup = nameof(TopUpErrorPopup);
    public const string PurchaseNotAvailablePopup = nameof(PurchaseNotAvailablePopup);
    public const string AdultContentPopup = nameof(AdultContentPopup);
}
