namespace Velvetine;

/// <summary>The profile's panel of settings, one row each.</summary>
public sealed class ProfileSettings : Plate
{
    readonly Node _news;
    readonly Switch _music = new(SetMusic);
    readonly Switch _sounds = new(SetSounds);

    public ProfileSettings(ProfileTab tab) : base(Tone.Seat, Look.Corner) => Children = [
        Ui.Column(0, [
            _news = Ui.Column(0, [
                Link(Icons.Sparkle, "profile_news", OpenNews, new Shape(Look.Cherry, Corners.Full).Square(28)),
                Ui.Line(),
            ]),
            Link(Icons.Heart, "profile_gender", tab.SwitchPreferredGenderScreen,
                Value(() => Game.Player.PreferredGender.Localize())),
            Ui.Line(),
            Setting(Icons.MusicNotes, "profile_music", _music),
            Ui.Line(),
            Setting(Icons.SpeakerHigh, "profile_sounds", _sounds),
            Ui.Line(),
            Link(Icons.Translate, "profile_language", tab.OpenLanguagesScreen,
                Value(() => LocalizationUtililty.GetNativeName(BundlePathConstructor.GetLanguageCode()))),
            Ui.Line(),
            Link(Icons.Link, "profile_account", tab.OpenSynchronizationScreen),
        ]),
    ];

    protected override void OnEnable()
    {
        _music.SetWithoutNotify(Game.Player.IsBGMusicOn);
        _sounds.SetWithoutNotify(Game.Player.IsSFXOn);
        Game.GameBalance.Characters.OnCharactersListChanged += RefreshNews;
        RefreshNews();
    }

    protected override void OnDisable() => Game.GameBalance.Characters.OnCharactersListChanged -= RefreshNews;

    static void SetMusic(bool isOn)
    {
        Game.Player.IsBGMusicOn = isOn;
        Game.AudioManager.SetMusicActive(isOn);
    }

    static void SetSounds(bool isOn)
    {
        Game.Player.IsSFXOn = isOn;
        Game.AudioManager.SetSoundsActive(isOn);
    }

    static Text Value(Func<string> words) => Ui.Strong().Showing(words).Soft();

    static Row Setting(Sprite icon, string key, params Node[] right) =>
        Ui.Row(24, [Ui.Icon(icon, 60).Soft(), Ui.Body(key).OneLine().Grow(), .. right]).Padded((36, 0)).Sized(height: 112);

    static TapButton Link(Sprite icon, string key, Action open, params Node[] value) =>
        Ui.Tap(open, Setting(icon, key, [.. value, Ui.Icon(Icons.CaretRight).Soft()]));

    static void OpenNews()
    {
        if (Game.NewContentNotificationManager.ShouldShowInProfile())
            Game.ScreenManager.CreateScreen<NewContentNotificationPopup>();
    }

    void RefreshNews() => _news.IsActive = Game.NewContentNotificationManager.ShouldShowInProfile();
}
