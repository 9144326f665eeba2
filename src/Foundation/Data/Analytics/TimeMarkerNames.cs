namespace Velvetine;

/// <summary>The loading steps whose duration is measured.</summary>
public static class TimeMarkerNames
{
    public const string OpenChatMarkerName = "open_chat";
    public const string OpenGalleryMarkerName = "open_gallery";
    public const string CardSwiperLoadName = "card_load";
    public const string ContentTabLoad = "character_profile_screen_tab_load";
    public const string ChangedBundlesRequest = "changed_bundles_request";
    public const string LoadBundles = "load_bundles";
    public const string StoreInitialized = "store_initialized";
    public const string GdprUserAction = "gdpr_user_action";
    public const string AttUserAction = "att_user_action";

    public static string GetNameForGameState(GameState state) => state switch
    {
        GameState.OnFirebaseInited => "firebase_inited",
        GameState.OnAppConfigLoaderPrepared => "app_config_loader_prepared",
        GameState.OnRemoteConfigLoaded => "remote_config_loaded",
        GameState.OnFirebaseLoaded => "firebase_loaded",
        GameState.OnStartSession => "start_session",
        _ => "",
    };
}
