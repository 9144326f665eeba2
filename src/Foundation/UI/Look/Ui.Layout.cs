namespace Velvetine;

/// <summary>The words in which screens are written. They carry the look: no screen names a colour or a font size.</summary>
public static partial class Ui
{
    /// <summary>Its children are as wide as it is.</summary>
    public static Column Column(float gap, IReadOnlyList<Node> children) => new() { Spacing = gap, Children = children };

    /// <summary>Its children keep their own width and gather in the middle.</summary>
    public static Column CenteredColumn(float gap, IReadOnlyList<Node> children) =>
        new() { Spacing = gap, Stretches = false, Alignment = Align.Center, Children = children };

    public static Row Row(float gap, IReadOnlyList<Node> children) => new() { Spacing = gap, Children = children };

    public static Row CenteredRow(float gap, IReadOnlyList<Node> children) =>
        new() { Spacing = gap, Alignment = Align.Center, Children = children };

    public static Grid Grid(int columns, IReadOnlyList<Node> children) =>
        new() { Columns = columns, Spacing = Look.Gap, Children = children };

    public static Flow Flow(float gap, IReadOnlyList<Node> children) => new() { Spacing = gap, Children = children };

    /// <summary>Lays its children on top of each other.</summary>
    public static Node Stack(IReadOnlyList<Node> children) => new() { Children = children };

    /// <summary>Extra room in a row or column.</summary>
    public static Node Space(float size) => new Node().Square(size);

    /// <summary>Takes all the room that is left in a row or column.</summary>
    public static Node Spring() => new Node().Grow();

    public static T Padded<T>(this T group, Insets padding) where T : Group => group.With(self => self.Padding = padding);

    public static T Aligned<T>(this T group, Vector2 point) where T : Group => group.With(self => self.Alignment = point);

    /// <summary>A surface round its content, as large as that unless it is given a size.</summary>
    public static Plate Plate(Tone tone, Node? content = null, Insets padding = default, float corner = Look.Corner) =>
        new(tone, corner) { Children = content is null ? [] : [content.Fill(padding)] };

    /// <summary>The most wanted thing of a screen, on paper.</summary>
    public static Plate Card(Node content) => Plate(Tone.Paper, content, Look.Margin, Look.CardCorner);

    /// <summary>A row that stands in the room.</summary>
    public static Plate Seat(Node content) => Plate(Tone.Seat, content, Look.Gap);

    public static Shape Line() => new Shape(Color.Clear).Sized(height: 3).Colored(tone => tone.Well);

    /// <summary>An outline in the colour of the words round it, or a picture in its own colours.</summary>
    public static Image Icon(Sprite? sprite, float size = 50)
    {
        var icon = new Image(sprite).Square(size).Pin(Align.Center);
        return sprite is { Outline: null }
            ? icon
            : icon.Colored(tone => icon.Sprite is { Outline: null } ? Color.White : tone.Text);
    }

    /// <summary>Fills its frame, cropped so that the face stays.</summary>
    public static Image Photo(Sprite? sprite = null, float corner = 0) =>
        new(sprite) { Fit = ImageFit.Cover, Focus = Look.FaceFocus, Corners = corner };

    /// <summary>Somebody of the cast in a circle, to keep an empty page company.</summary>
    public static Image Face(string id) => Photo(Art.Face(id), 160).Square(320);

    /// <summary>Lets a list run out softly above whatever stands below it.</summary>
    public static Shade ListFade(float fromBottom = 0) =>
        new Shade(Look.Room.WithAlpha(0), Look.Room).DockBottom(fromBottom).Sized(height: 56);

    extension<T>(T node) where T : Node
    {
        /// <summary>The place of a screen's title or its way back.</summary>
        public T InLeftCorner() => node.Pin(Align.TopLeft, Look.Margin, Look.Margin);

        /// <summary>The place of a screen's counter or its close button.</summary>
        public T InRightCorner() => node.Pin(Align.TopRight, Look.Margin, Look.Margin);

        /// <summary>The place of a screen's one action, at the bottom.</summary>
        public T AsMainAction() => node.DockBottom(96, Look.Margin);
    }

    /// <summary>A title in its place at the top left, after the back button if there is a way back.</summary>
    public static Row Header(string titleKey, Action? back = null) =>
        Row(28, [.. back is null ? [] : new Node[] { Back(back) }, Title(titleKey).OneLine()])
            .InLeftCorner().Sized(720, 104);

    /// <summary>The entrance of a screen, a tab or a page.</summary>
    public static Tween SlideIn(this Node page)
    {
        const float Distance = 40, Seconds = 0.22f;
        page.Alpha = 0;
        page.Y = -Distance;
        page.SettleIn(Seconds);
        return page.Fade(1, Seconds).With(page.MoveY(0, Seconds)).BoundTo(page);
    }

    /// <summary>The way out of what lay over everything: it keeps the second half of a double click from what is below.</summary>
    public static Tween FadeAway(this Node leaving)
    {
        const float Seconds = 0.2f;
        var isSentAway = Pointer.Clicked != null;
        leaving.Interactable = false;
        return leaving.Fade(0, Seconds).ThenWait(isSentAway ? Pointer.DoubleClickSeconds - Seconds : 0).BoundTo(leaving)
            .OnComplete(leaving.Destroy);
    }

    /// <summary>One picture, one line, and perhaps one button.</summary>
    public static Column EmptyState(Node picture, string titleKey, string bodyKey, Node? button = null) =>
        CenteredColumn(Look.Gap, [
            picture,
            Space(8),
            Heading(titleKey).Centered(),
            Body(bodyKey).Soft().Centered(),
            .. button is null ? [] : new[] { Space(24), button },
        ]).Fill((120, 0));
}
