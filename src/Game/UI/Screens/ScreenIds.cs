namespace Velvetine;

/// <summary>The names by which lock rules, settings and events speak of a screen: its class's name without "VN".</summary>
public static class ScreenIds
{
    public const string StartGameScreen = nameof(StartGameScreen);
    public const string MainScreen = nameof(MainScreen);
    public const string WelcomeBonusScreen = nameof(WelcomeBonusScreen);
    public const string CharacterSelectionScreen = nameof(CharacterSelectionScreen);
    public const string ProfileScreen = nameof(ProfileScreen);
    public const string ChatScreen = nameof(ChatScreen);
    public const string StoreScreen = nameof(StoreScreen);
    public const string ActivitiesScreen = nameof(ActivitiesScreen);
    public const string BoosterInfoPopup = nameof(BoosterInfoPopup);
    public const string BoosterExpiredPopup = nameof(BoosterExpiredPopup);
}
