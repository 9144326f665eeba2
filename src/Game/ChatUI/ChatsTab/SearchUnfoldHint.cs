namespace Velvetine;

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
