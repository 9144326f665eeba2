namespace Velvetine.Engine.Tests;

sealed class PointerTests
{
    [TestCase(0, 250, 0, true)]
    [TestCase(90, 250, 0, false)]
    [TestCase(90, 0, 250, true)]
    [TestCase(45, 180, 180, true)]
    [TestCase(45, 180, -180, false)]
    public void A_turned_button_is_hit_where_it_is_seen(float degrees, float x, float y, bool isHit)
    {
        using var stage = new TestStage();
        var clicked = false;
        var button = stage.Show(new Button(() => clicked = true) { Rotation = degrees }.Pin(Align.Center).Sized(600, 100));

        stage.Click(button.Center + new Vector2(x, y));
        Assert.That(clicked, Is.EqualTo(isHit));
    }

    static readonly (string Name, Action<Node> Change, string Clicked)[] Covers =
    [
        ("invisible", cover => cover.Alpha = 0, "front"),
        ("not interactable", cover => cover.Interactable = false, ""),
        ("letting touches pass", cover => cover.BlocksTouches = false, "back"),
        ("masking the button", cover => cover.ClipsChildren = true, "back"),
        ("destroyed", cover => cover.Destroy(), "back"),
    ];

    [TestCaseSource(nameof(Covers))]
    public void A_group_decides_who_hears_a_click((string Name, Action<Node> Change, string Clicked) cover)
    {
        using var stage = new TestStage();
        var clicked = "";
        var back = stage.Show(new Button(() => clicked = "back"));
        cover.Change(stage.Show(new Node().Pin(Align.Center).Square(100)
            .Holding(new Button(() => clicked = "front").Fill(-200))));

        stage.Click(back.Center + new Vector2(150, 0));
        Assert.That(clicked, Is.EqualTo(cover.Clicked));
    }

    [Test]
    public void What_has_just_come_up_refuses_a_click_but_no_drag()
    {
        using var stage = new TestStage();
        var clicks = 0;
        var list = stage.Show(new ScrollView(new Button(() => clicks++).Sized(height: 9000)));
        list.SettleIn();

        stage.Click(list.Center);
        stage.Drag(list.Center, 0, 300);
        Assert.That((clicks, list.Offset), Is.EqualTo((0, 300f)));
        stage.Click(list.Center);
        Assert.That(clicks, Is.EqualTo(1));
    }

    [Test]
    public void What_was_covered_waits_only_for_the_end_of_a_double_click()
    {
        using var stage = new TestStage();
        var clicks = 0;
        var below = stage.Show(new Button(() => clicks++));
        var cover = stage.Show(new Button());
        cover.Clicked += () =>
        {
            cover.Destroy();
            below.SettleBack();
        };

        stage.Click(cover.Center);
        stage.Click(below.Center);
        Assert.That(clicks, Is.Zero);
        stage.Run(Pointer.DoubleClickSeconds);
        stage.Click(below.Center);
        Assert.That(clicks, Is.EqualTo(1));
    }

    static readonly (string Name, Action<TestStage> Aim, bool IsTaken)[] Aims =
    [
        ("clicking on", stage => stage.Run(0.5), false),
        ("a click's wobble", stage => stage.MoveBy(5, 5), false),
        ("a move", stage => stage.MoveBy(20, 0), true),
        ("a rest", stage => stage.Run(1), true),
        ("the wheel", stage =>
        {
            stage.Host.TurnWheel(new Vector2(0, -2));
            stage.Run(0.5);
        }, true),
        ("a drag", stage => stage.Drag(Pointer.Position, 0, 300), true),
    ];

    [TestCaseSource(nameof(Aims))]
    public void What_takes_something_and_comes_up_under_the_pointer_must_be_aimed_at((string Name, Action<TestStage> Aim, bool IsTaken) aim)
    {
        using var stage = new TestStage();
        var bought = 0;
        var goods = Enumerable.Range(0, 30).Select(_ => new Button(() => bought++) { NeedsAim = true }.Sized(height: 300));
        stage.Click(Stage.Root.Center);
        stage.Show(new ScrollView(new Column { Children = [.. goods] }));

        aim.Aim(stage);
        stage.Click(Pointer.Position);
        stage.Click(Pointer.Position);
        Assert.That(bought, Is.EqualTo(aim.IsTaken ? 2 : 0));
    }

    [Test]
    public void A_redirected_drag_begins_anew_with_its_new_receiver()
    {
        using var stage = new TestStage();
        var other = stage.Show(new ScrollView(new Node().Sized(height: 9000)));
        var first = stage.Show(new ScrollView(new Node().Sized(height: 9000)));
        first.OnBeginDragEvent += _ => Pointer.RedirectDrag(other);

        stage.Drag(first.Center, 0, 300);
        Assert.That((first.Offset, other.Offset), Is.EqualTo((0f, 300f)));
    }
}
