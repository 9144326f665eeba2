namespace Velvetine;

/// <summary>The pages that the profile opens in its own place.</summary>
public static class ProfilePages
{
    const string AvatarBuyingSource = "profile_avatar";

    public static Node Avatars(Action close) =>
        Page("profile_avatar_title", close, new ProfileAvatarSelectorVN(AvatarBuyingSource));

    public static Node Languages(Action close) => Page("profile_language", close, new LanguagesDropdown(close));

    public static Node Account(Action close) => Page("profile_account", close, new SynchronizationSettingsPanel());

    public static Node Zodiac(Action close) =>
        Page("profile_zodiac_title", close, new ZodiacSelector(close).With(signs => signs.Choices.Show(Game.Player.Zodiacs)));

    public static Node PreferredGender(Action close)
    {
        var genders = new GenderToggle();
        genders.SetupGenderToggles(Game.Player.PreferredGender);
        return Page("profile_gender", close, genders).Holding(Done(genders.SaveSelectedGender + close));
    }

    public static Node Interests(Action close)
    {
        var interests = new InterestsSelector(Game.Player.Interests);
        var done = Done(interests.Save + close).Hidden();
        interests.OnChanged += () => done.IsActive = interests.IsComplete;
        return Page("profile_interests_title", close, interests, roomBelow: 370).Holding(interests.Counter.DockBottom(300), done);
    }

    static Node Page(string titleKey, Action close, Node content, float roomBelow = 0) =>
        Ui.Stack([Ui.Header(titleKey, close).Sized(1072), Ui.Scroll(0, [content]).Fill((0, Look.TabsTop, 0, roomBelow))]);

    static PlateButton Done(Action action) => Ui.Button("profile_done", action).Tall().AsMainAction();
}
