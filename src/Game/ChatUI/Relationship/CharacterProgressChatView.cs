namespace Velvetine;

/// <summary>The relationship's level and bar, with the booster's clock. A new level pays out its reward.</summary>
public sealed class CharacterProgressChatView : CharacterProgressViewBase
{
    const float FillSeconds = 0.5f, FlashSeconds = 0.3f;

    readonly CharacterInfo _character;
    readonly ProgressBar _bar = new();
    readonly Shape _flash = new(Look.Paper, Corners.Full) { Alpha = 0, CatchesTouches = false };
    readonly Particles _burst = new(ChatProgressEffect.Explosion);
    Tween? _filling;
    int _shownLevel;

    /// <param name="barWidth">Null takes all the room there is.</param>
    public CharacterProgressChatView(CharacterInfo character, float? barWidth = 170)
    {
        _character = character;
        Init(character);
        _shownLevel = Level;
        _bar.Value = NextLevelProgress;
        var level = Ui.Tiny().Showing(() => $"{_shownLevel + 1}");
        Children = [
            Ui.Row(12, [
                Heart = Ui.Plate(Tone.Cherry, Ui.CenteredRow(6, [Ui.Icon(Icons.Heart, 30), level]), (12, 0), 18)
                    .Sized(height: 44),
                Ui.Stack([_bar, _flash, _burst]).Sized(barWidth, 24).Grow(barWidth is null ? 1 : 0),
                new BoosterTimer().Sized(height: 44), // its time may take two lines
            ]).Aligned(Align.Left),
        ];
    }

    public event Action? OnShowRewardScreen;

    public Node Heart { get; }

    /// <summary>Of two bars for one character, the one in the chat pays.</summary>
    bool PaysRewards => !IsDestroyed
        && (!Game.ScreenManager.TryFindChatScreen(_character.Id, out var open) || IsInside(open));

    protected override void OnProgressChanged(float added)
    {
        var isNewLevel = Level > _shownLevel;
        _shownLevel = Level;
        _filling?.Kill();
        _filling = isNewLevel
            ? _bar.FillTo(1, FillSeconds).Then(() => _bar.Value = 0).Then(FillUp()).BoundTo(this)
            : FillUp();
        _flash.KillTweens();
        _flash.Fade(0.5f, FlashSeconds).Then(_flash.Fade(0, FlashSeconds)).BoundTo(this);
        UiSounds.Play(SoundEffectEnum.ProgressBarIncrease);
        if (isNewLevel)
            LevelUp();
    }

    Tween FillUp() => _bar.FillTo(NextLevelProgress, FillSeconds);

    void LevelUp()
    {
        _burst.Style = Game.BoosterManager.HasBooster()
            ? ChatProgressEffect.Explosion with { Sprites = [Icons.Heart, Icons.Lightning], Colors = [Look.Butter, Look.Cherry] }
            : ChatProgressEffect.Explosion;
        _burst.Play();
        if (!PaysRewards)
            return;

        UiSounds.Play(SoundEffectEnum.LevelUp);
        if (Game.ScreenManager.GetTopScreen() is not ChatScreen)
        {
            LevelReward.GrantWithoutCeremony();
            return;
        }
        Game.ScreenManager.Show(new DialogRewardScreen(_character, LevelReward.Grant()));
        OnShowRewardScreen?.Invoke();
    }
}
