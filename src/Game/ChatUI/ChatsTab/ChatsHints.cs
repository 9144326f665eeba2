namespace Velvetine;

/// <summary>A lesson that dims the chats tab and the navigation bar. It counts as seen only when it has run to its end.</summary>
public abstract class ChatsHint : Button
{
    protected const float FadeSeconds = 0.4f;

    protected ChatsHint()
    {
        this.Fill(new Insets(Bottom: -Look.NavigationHeight));
        Children = [Overlay];
        Clicked += () => IsTapped = true;
    }

    public event Action? OnFinish;

    protected Shape Overlay { get; } = new(Look.Scrim) { Alpha = 0 };

    protected bool IsTapped { get; set; }

    protected abstract IEnumerator Teach();

    protected IEnumerator SecondsOrTap(float seconds)
    {
        var wait = Tween.Wait(seconds).BoundTo(this);
        yield return Until(() => IsTapped || !wait.IsActive);
        wait.Kill();
    }

    protected override void OnStart() => StartRoutine(Run());

    protected override void OnEnable() => Game.MainNavigationBar.SetLayer(MainNavigationBarLayer.Back);

    protected override void OnDisable() => Game.MainNavigationBar.SetLayer(MainNavigationBarLayer.Front);

    IEnumerator Run()
    {
        yield return Teach();
        Destroy();
        OnFinish?.Invoke();
    }
}

/// <summary>Slides a double of one row to each side, and says what lies beneath.</summary>
public sealed class PinUnmatchHint(OpenChatButton row) : ChatsHint
{
    const float StartSeconds = 1, DragSeconds = 1, StepSeconds = 2;

    // The list may sort or recycle its own row at any time.
    readonly OpenChatButton _double = new OpenChatButton { BlocksTouches = false }.SetupChatButton(row.Character!);
    readonly TextLocalizer _words = Ui.Heading().Centered();

    protected override IEnumerator Teach()
    {
        var (place, player) = (row.RectIn(this), Game.Player);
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

        (IsTapped, note.IsActive) = (false, true);
        _words.Localize(key);
        yield return _double.SwitchState(side, DragSeconds);
        yield return SecondsOrTap(StepSeconds);
    }
}

/// <summary>A hand pulls the list down until the search bar shows.</summary>
public sealed class SearchUnfoldHint(ChatSearchFolder folder) : ChatsHint
{
    const float PauseSeconds = 0.4f, UnfoldSeconds = 0.5f, PointingSeconds = 1.4f, Pull = 154;

    protected override IEnumerator Teach()
    {
        // Only the rows are dimmed: the bar is about to appear above them.
        var top = LocalRect.Max.Y - folder.List.RectIn(this).Max.Y;
        var hand = Ui.Icon(Icons.HandTap, 168).Pin(Align.Top, y: top + Look.Gap);
        Overlay.Color = Color.Clear;
        Overlay.Children = [
            new Shape(Look.Scrim).Fill(new Insets(Top: top + Pull - 12)),
            hand,
            Ui.Card(Ui.Heading("chats_search_hint").Centered()).DockTop(top + 400, 2 * Look.Margin),
        ];

        yield return Overlay.Fade(1, FadeSeconds);
        yield return Seconds(PauseSeconds);
        hand.MoveY(hand.Y - Pull, UnfoldSeconds);
        yield return folder.Unfold(UnfoldSeconds);
        yield return SecondsOrTap(PointingSeconds + PauseSeconds);
        yield return folder.Fold();
        yield return Overlay.Fade(0, FadeSeconds);
        Game.Player.SearchUnfoldingOnboardingCompleted = true;
    }
}
