namespace Velvetine;

/// <summary>The keeper's word on a game. It goes by itself; a reward, which is granted already, flies first.</summary>
public sealed class MiniGameEndScreen : BaseScreen, IHasMusic
{
    public const float DelayToClose = 3;
    const float FadeSeconds = 1, RiseSeconds = 0.3f, Rise = 160, Askew = 2;

    readonly Payout _reward;
    readonly bool _isVictory;
    readonly Node _ceremony;
    readonly Ticket _ticket;
    readonly WinningHearts _hearts;

    public MiniGameEndScreen(MiniGameSettings settings, Payout reward, bool isVictory)
    {
        _reward = reward;
        _isVictory = isVictory;
        var keeper = new Image(Art.Figure(settings.keeper, isVictory ? Pose.Happy : Pose.Sad))
        {
            Fit = ImageFit.Cover,
            Focus = Align.Top,
        };
        Children = [
            new Shape(Look.Night),
            GameArt.Booth([
                GameArt.Piece(settings.inMiniGameBackground).At(0, -176),
                _ceremony = Ui.Stack([
                    Ui.Stack([
                        new Image(GameArt.Named(isVictory ? "rosette" : "rosette-off")).Square(1080).At(36, 260),
                        keeper.Sized(920, 1360).At(116, 130),
                    ]).With(scene => scene.IsCached = true),
                    _hearts = new(),
                    _ticket = CreateTicket().Sized(1040, 640).At(56, 1270),
                ]),
            ]),
        ];
    }

    public override Moment Moment => Moment.Busy;

    public BackgroundMusicType Music => BackgroundMusicType.Games;

    protected override void OnStart()
    {
        _ticket.Y -= Rise;
        _ticket.MoveY(_ticket.Y + Rise, RiseSeconds).With(_ticket.Rotate(_isVictory ? Askew : -Askew, RiseSeconds));
        if (_isVictory)
            Celebrate();
        else
            GameSound.CardFail.Play();
        Tween.After(DelayToClose, _isVictory ? AnimateReward : LeaveByItself).BoundTo(this);
    }

    Ticket CreateTicket()
    {
        var ticket = new Ticket(Tone.Paper, Look.CardCorner, stubSize: 324, StubSide.Bottom, notch: 30)
        {
            StubTone = Tone.Paper,
            IsCached = true,
        };
        ticket.Body.Add(Ui.CenteredColumn(Look.Gap, [
            Ui.Display(_isVictory ? "minigames_won" : "minigames_lost").OneLine().Centered(),
            Ui.Body(_isVictory ? "minigames_won_reward" : "minigames_lost_reward").Soft().OneLine().Centered(),
        ]).Fill((Look.Margin, 0)));
        var prizes = new MiniGameRewardPanel(isLow: false) { Scale = new(1.25f) };
        ticket.Stub.Add(prizes.SetReward(_reward, isAvailable: _isVictory).Pin(Align.Center));
        return ticket;
    }

    void Celebrate()
    {
        _reward.HoldBackWhile(this);
        _hearts.Drop();
        UiSounds.Play(SoundEffectEnum.LevelUp);
    }

    void AnimateReward()
    {
        _ceremony.IsCached = true;
        _ceremony.Fade(0, FadeSeconds);
        _reward.Fly(then: LeaveByItself, from: _ticket.Stub.Center, darken: false);
    }
}
