namespace Velvetine;

/// <summary>Slides a double of one row to each side, and says what lies beneath.</summary>
public sealed class PinUnmatchHint(OpenChatButton row) : ChatsHint
{
    const float StartSeconds = 1, DragSeconds = 1, StepSeconds = 2;

    // The list may sort or recycle its own row at any time.
    readonly OpenChatButton _double = new OpenChatButton { BlocksTouches = false }.SetupChatButton(row.Character!);
    readonly TextLocalizer _words = Ui.Heading().Centered();

    protected override IEnumerator Teach()
    {
        var place = row.RectIn(this);
        var player = Game.Player;
        var top = LocalRect.Max.Y - place.Max.Y;
        Add(_double.DockTop(top, Look.Margin).Sized(height: OpenChatButton.RowHeight));
        var note = Overlay.Add(Ui.Card(_words).DockBottom(Height - top + 36, 2 * Look.Margin).Hidden());

        yield return Overlay.Fade(1, FadeSeconds);
        yield return Seconds(StartSeconds);
        if (!player.PinOnboardingCompleted)
            yield return Step(note, "chats_pin_hint", OpenChatButton.ButtonState.Pin);
        if (!player.UnmatchOnboardingCompleted)
            yield return Step(note, "chats_unmatch_hint", OpenChatButton.ButtonState.Unmatch);
        yield return _double.SwitchState(OpenChatButton.ButtonState.Normal, DragSeconds).With(Overlay.Fade(0, FadeSeconds));
        player.PinOnboardingCompleted = player.UnmatchOnboardingCompleted = true;
    }

    IEnumerator Step(Node note, string key, OpenChatButton.ButtonState side)
    {
        if (Game.ScreenManager.GetTopScreen() is not MainScreenVN)
            yield break;

        IsTapped = false;
        note.IsActive = true;
        _words.Localize(key);
        yield return _double.SwitchState(side, DragSeconds);
        yield return SecondsOrTap(StepSeconds);
    }
}
