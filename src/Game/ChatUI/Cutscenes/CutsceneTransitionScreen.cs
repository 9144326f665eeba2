namespace Velvetine;

/// <summary>The curtain that closes in a circle before and after a cutscene, with the character and one line on it.</summary>
public sealed class CutsceneTransitionScreen : Node
{
    const float WipeSeconds = 1, FadeSeconds = 0.5f, PortraitSize = 520;

    readonly UITransitionCircle _wipe;
    readonly Node _content;

    public CutsceneTransitionScreen(CharacterInfo character, string descriptionKey, Node? button = null)
    {
        CatchesTouches = true;
        Children = [
            _wipe = new UITransitionCircle { Radius = UITransitionCircle.MaxRadius }.Holding(new Curtain()),
            _content = new Node { Alpha = 0, BlocksTouches = false, IsCached = true }.Holding(
                Ui.CenteredColumn(Look.Gap, [
                    Ui.Plate(Tone.Paper, new LoadableIcon(corner: PortraitSize / 2).SetupIcon(character).Square(PortraitSize),
                        Look.Gap, corner: PortraitSize / 2 + Look.Gap),
                    Ui.Space(16),
                    Ui.Display().Showing(() => character.CharName).OneLine().Centered(),
                    Ui.Body(descriptionKey).Soft().Centered(),
                ]).Fill((Look.Margin, 0, Look.Margin, 200))),
        ];
        if (button != null)
            _content.Add(button.AsMainAction());
    }

    /// <summary>Its button takes touches once this has ended.</summary>
    public IEnumerator Show()
    {
        yield return _wipe.FadeIn(WipeSeconds);
        yield return _content.Fade(1, FadeSeconds);
        _content.BlocksTouches = true;
    }

    public IEnumerator Hide()
    {
        _content.BlocksTouches = false;
        yield return _content.Fade(0, FadeSeconds);
        yield return _wipe.FadeOut(WipeSeconds);
        Destroy();
    }
}
