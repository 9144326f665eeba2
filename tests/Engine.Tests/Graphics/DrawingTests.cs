namespace Velvetine.Engine.Tests;

sealed class DrawingTests
{
    [Test]
    public void Drawing_only_what_changed_gives_the_same_picture_as_drawing_everything()
    {
        using var stage = new TestStage();
        stage.Host.DrawsFrames = true;
        var rows = Enumerable.Range(0, 12).Select(i => new Shape(new Color(i / 12f, 0.3f, 0.5f), 30) { IsCached = i % 3 == 0 }
            .Holding(new Text($"Übung {i} gjy") { LineHeight = 1, Alignment = i % 2 == 0 ? Align.Right : Align.Center }.Fill(60)))
                .ToList();
        var view = stage.Show(new ScrollView(new Column { Spacing = 20, Children = rows }).Fill(100));
        var random = new Random(7);
        Action<Node>[] changes =
        [
            row => row.IsActive = !row.IsActive,
            row => row.Alpha = random.Next(3) / 2f,
            row => row.Rotation = random.Next(-20, 20),
            row => row.X = random.Next(-200, 200),
            row => row.BringToFront(),
            row => row.Children[0].IsActive = !row.Children[0].IsActive,
            row => ((Text)row.Children[0]).Value = new string('W', random.Next(40)),
            _ => view.Offset = random.Next(300),
        ];

        for (var step = 0; step < 80; step++)
        {
            changes[random.Next(changes.Length)](rows[random.Next(rows.Count)]);
            stage.Host.Step();
            using var whole = stage.Host.TakePicture();
            Assert.That(Differences(stage.Host.Surface.PeekPixels(), whole.PeekPixels()), Is.LessThan(40), $"step {step}");
        }
    }

    [Test]
    public void A_hidden_child_is_not_drawn()
    {
        using var stage = new TestStage();
        var child = new Shape(Color.White);
        var parent = stage.Show(new Node { ClipsChildren = true }.Holding(child));

        child.IsActive = false;
        Assert.That(stage.PixelAt(parent.Center), Is.EqualTo(SKColors.Black));
    }

    // Smoothed edges come out a little differently under another clip.
    static int Differences(SKPixmap a, SKPixmap b)
    {
        ReadOnlySpan<byte> first = a.GetPixelSpan(), second = b.GetPixelSpan();
        var count = 0;
        for (var at = first.CommonPrefixLength(second); at < first.Length;
            at += 1 + first[(at + 1)..].CommonPrefixLength(second[(at + 1)..]))
            count += Math.Abs(first[at] - second[at]) > 64 ? 1 : 0;
        return count;
    }
}
