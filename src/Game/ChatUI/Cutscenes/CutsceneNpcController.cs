namespace Velvetine;

/// <summary>The character's figure, which steps in from the left and changes its expression.</summary>
public sealed class CutsceneNpcController : Node
{
    const float FigureWidth = 1080, FigureHeight = 1500, AboveBottom = 328, FadedHem = 225, Offstage = -Stage.DesignWidth;

    readonly TextureBlender _emotions = new();

    public CutsceneNpcController()
    {
        Children = [new SoftMask(new Insets(Bottom: FadedHem)).Holding(_emotions)];
        IsCached = true;
        this.Pin(Align.Bottom, Offstage, AboveBottom).Sized(FigureWidth, FigureHeight);
    }

    /// <summary>Changes when a slide begins, so that the very next line can take it back.</summary>
    public bool IsHidden { get; private set; } = true;

    public void SetNpcEmotion(Sprite? emotion, float seconds)
    {
        if (emotion is null)
            Tessel.LogError("Emotion sprite is null! Can't set emotion.", nameof(CutsceneNpcController));
        else if (emotion != _emotions.Sprite)
            _emotions.BlendImages(emotion, IsHidden ? 0 : seconds);
    }

    public void ShowNPC(float seconds) => Slide(hides: false, seconds);

    public void HideNPC(float seconds) => Slide(hides: true, seconds);

    void Slide(bool hides, float seconds)
    {
        if (hides == IsHidden)
            return;

        IsHidden = hides;
        this.KillTweens();
        this.MoveX(hides ? Offstage : 0, seconds);
    }
}
