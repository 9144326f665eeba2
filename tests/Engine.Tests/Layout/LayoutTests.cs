namespace Velvetine.Engine.Tests;

sealed class LayoutTests
{
    [Test]
    public void Positions_are_right_in_the_frame_of_the_change()
    {
        using var stage = new TestStage();
        var (text, hidden, last) =
            (new Text("Hi") { FontSize = 40, LineHeight = 1 }, new Node().Square(100), new Node().Square(100));
        var column = stage.Show(new Column { Spacing = 10, Padding = 20, Children = [text, hidden, last] }.Pin(Align.TopLeft)
            .Sized(400));

        text.Value = "One\nTwo\nThree";
        hidden.IsActive = false;
        Assert.That(last.PointAt(Align.Top), Is.EqualTo(new Vector2(200, Stage.Size.Y - 150)));
        Assert.That(column.Height, Is.EqualTo(270));
    }

    [Test]
    public void In_a_crowded_row_the_text_gives_way_and_the_row_grows_with_it()
    {
        var (icon, text) = (new Node().Square(100), new Text("A sentence that is far too long for the room that it has"));
        var row = new Row { Spacing = 20, Children = [icon, text] }.Sized(500);

        Assert.That((icon.Width, text.Width, text.IsOverflowing), Is.EqualTo((100f, 380f, false)));
        Assert.That(row.Height, Is.EqualTo(text.Height).And.GreaterThan(150));
    }

    [Test]
    public void Writing_one_property_of_a_rectangle_recomputes_the_others()
    {
        using var stage = new TestStage();
        var node = stage.Show(new Node());

        node.OffsetMin = new(100, 48);
        Assert.That((node.Size, node.AnchoredPosition), Is.EqualTo((new Vector2(1052, 2000), new Vector2(50, 24))));
        node.Width = 500;
        stage.Host.Resize(576, 1124);
        Assert.That(node.Size, Is.EqualTo(new Vector2(500, 2200)));
    }

    [Test]
    public void A_node_that_changes_parents_can_keep_its_place_on_the_screen()
    {
        using var stage = new TestStage();
        var node = new Node().Square(100);
        stage.Show(new Row { Padding = 300, Children = [node] });
        var (other, before) = (stage.Show(new Node().Pin(Align.BottomRight, 30, 70).Square(10)), node.CanvasRect);

        node.MoveInto(other);
        Assert.That(node.CanvasRect, Is.EqualTo(before));
    }
}
