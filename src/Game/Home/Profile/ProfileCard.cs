namespace Velvetine;

/// <summary>The player on a ticket: face, name, sign and interests, with the id on the stub.</summary>
public sealed class ProfileCard : Ticket
{
    readonly Plate _frame;
    readonly Row _zodiac = Ui.Row(12, []).Aligned(Align.Left).Sized(height: 96);
    readonly Row _interests = Ui.Row(12, []).Aligned(Align.Left);
    readonly Node _copyId;
    readonly Node _topUp;

    public ProfileCard(ProfileTab tab) : base(Tone.Paper, Look.CardCorner, 124, StubSide.Bottom, notch: 20)
    {
        StubTone = Tone.Paper;
        PreferredHeight = 520;
        Body.Children = [
            Ui.Tap(tab.OpenAvatarsScreen, _frame = Ui.Plate(Tone.Paper2, new PlayerAvatar(Look.Corner), 12, Look.CardCorner))
                .Square(320).Pin(Align.TopLeft, 36, 36).Named("avatar")
                .Holding(new VipAvatarTrim())
                .Holding(Ui.Plate(Tone.Ink, Ui.Icon(Icons.Camera), 23, Look.IconCorner).Pin(Align.BottomRight, -28, -24)),
            Ui.Column(4, [
                new NameInputField(),
                Ui.Tap(tab.OpenZodiacScreen, _zodiac).Named("zodiac"),
                Ui.Space(8),
                Ui.Tap(tab.OpenInterestsScreen, _interests.Sized(height: 104)).Named("interests"),
            ]).Fill((420, 40, 36, 0)),
        ];
        Stub.Children = [
            Ui.Row(16, [
                Ui.Strong().Showing("ID:").Soft(),
                Ui.Tiny().Showing(UserId).OneLine().Grow(),
                _copyId = Ui.IconButton(Icons.Copy, () => Keyboard.Clipboard = UserId).Toned(under => under.Ghost),
                _topUp = Ui.QuietButton("profile_top_up", OpenTopUps).Small(),
            ]).Fill((Look.Margin, 0, Look.Gap, 0)),
        ];
    }

    static string UserId => Game.Player.UserId;

    protected override void OnEnable()
    {
        Game.BenefitsManager.OnBenefitsChanged += RefreshFrame;
        RefreshFrame();

        var sign = Game.Player.Zodiacs;
        _zodiac.Children = [Ui.Icon(sign.Icon).Colored(Look.Cherry), Ui.Strong(sign.LocalizationKey).Soft()];
        var known = Game.GameBalance.PlayerConfigReader.GetPlayerInterests();
        _interests.Children = [.. Game.Player.Interests.Intersect(known).Select(Tile)];

        _copyId.IsActive = Game.TopUpsManager.Enabled;
        _topUp.IsActive = Game.TopUpsManager.IsProfileButtonEnable;
    }

    protected override void OnDisable() => Game.BenefitsManager.OnBenefitsChanged -= RefreshFrame;

    static Plate Tile(string interest) =>
        Ui.Plate(Tone.Paper2, InterestsSelector.Emoji(interest), corner: Look.IconCorner).Square(104);

    static void OpenTopUps() => Game.TopUpsManager.OpenTopUps();

    void RefreshFrame() => _frame.Tone = PlayerAvatars.MayUsePremium ? Game.BenefitsManager.StatusTone : Tone.Paper2;
}
