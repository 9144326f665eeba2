namespace Velvetine;

// The foundation's own sections, one line each.
public sealed partial class GameBalance
{
    public AppExternalUrlsConfig AppExternalUrlsConfig => GetConfig<AppExternalUrlsConfig>();
    public AttReminderConfig AttReminderConfig => GetConfig<AttReminderConfig>();
    public BlurConfig BlurConfig => GetConfig<BlurConfig>();
    public FeaturesConfig Features => GetConfig<FeaturesConfig>();
    public BalanceGeneralVars GeneralSettings => GetConfig<BalanceGeneralVars>();
    public InactivityTrackerConfig InactivityTrackerConfig => GetConfig<InactivityTrackerConfig>();
    public InternetTrafficPopupConfig InternetTrafficPopupConfig => GetConfig<InternetTrafficPopupConfig>();
    public LocalizationOverridesConfig LocalizationOverridesConfig => GetConfig<LocalizationOverridesConfig>();
    public StartGameVideoConfig StartGameVideoConfig => GetConfig<StartGameVideoConfig>();
}
