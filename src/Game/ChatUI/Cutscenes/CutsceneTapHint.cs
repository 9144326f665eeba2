namespace Velvetine;

/// <summary>Tells the player of a cutscene what the next tap will do.</summary>
public sealed class CutsceneTapHint : Plate
{
    readonly TextLocalizer _words = Ui.Strong();
    bool _isShown;

    public CutsceneTapHint() : base(Tone.Paper, Corners.Full)
    {
        IsActive = false;
        Alpha = 0;
        BlocksTouches = false;
        Children = [Ui.Row(16, [Ui.Icon(Icons.HandTap, 56).Colored(Look.Cherry), _words]).Padded((44, 22))];
    }

    public void Show(string key)
    {
        _words.Localize(key);
        Turn(isShown: true);
    }

    public void Hide() => Turn(isShown: false);

    void Turn(bool isShown)
    {
        if (isShown == _isShown)
            return;

        _isShown = isShown;
        IsActive = true;
        this.FadeAnew(isShown ? 1 : 0, Game.GameBalance.CutsceneConfig.GetValue(CutsceneConfig.TapHintFadeDurationKey))
            .OnComplete(() => IsActive = isShown);
    }
}
