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

    [TestCase(0.2, 2, false, 1)]
    [TestCase(0.2, 2, true, 2)]
    [TestCase(0.2, 5, false, 4)]
    [TestCase(0.4, 2, false, 2)]
    [TestCase(0.27, 7, false, 7)]
    public void A_double_click_counts_as_one_but_a_quick_hand_is_heard(double pause, int presses, bool hearsAll, int expected)
    {
        using var stage = new TestStage();
        var clicks = 0;
        var button = stage.Show(new Button(() => clicks++) { HearsEveryClick = hearsAll });

        for (var press = 0; press < presses; press++)
        {
            stage.Click(button.Center);
            stage.Run(pause + (press % 2 == 0 ? 0.04 : -0.04));
        }
        Assert.That(clicks, Is.EqualTo(expected));
    }

    [Test]
    public void A_double_click_counts_as_one_also_when_its_first_half_takes_long()
    {
        using var stage = new TestStage();
        var clicks = 0;
        var button = stage.Show(new Button(() => clicks++));
        button.Clicked += Stage.RequestFrame;

        stage.Click(button.Center);
        stage.Host.PressPointer();
        stage.Host.ReleasePointer();
        stage.Host.Jump(0.5);
        Assert.That(clicks, Is.EqualTo(1));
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
        cover.Clicked += cover.Destroy;

        stage.Click(cover.Center);
        stage.Click(below.Center);
        Assert.That(clicks, Is.Zero);
        stage.Run(Pointer.DoubleClickSeconds);
        stage.Click(below.Center);
        Assert.That(clicks, Is.EqualTo(1));
    }

    [TestCase(0.1, true)]
    [TestCase(0.3, false)]
    public void A_double_click_flips_a_toggle_only_once(double pause, bool isOn)
    {
        using var stage = new TestStage();
        var toggle = stage.Show(new Toggle());
        stage.Click(toggle.Center);
        stage.Run(pause);
        stage.Click(toggle.Center);
        Assert.That(toggle.IsOn, Is.EqualTo(isOn));
    }

    [TestCase(0, 0)]
    [TestCase(0, 0.1)]
    [TestCase(0.1, 0)]
    [TestCase(0.1, 0.5)]
    public void What_comes_up_by_itself_takes_no_click_that_was_meant_for_what_it_covers(double before, double during)
    {
        using var stage = new TestStage();
        List<string> clicked = [];
        var below = stage.Show(new Button(() => clicked.Add("below")));
        if (during > 0)
            stage.Press(below.Center);
        stage.Run(before);
        stage.Show(new Node { IsYielding = true }.Holding(new Button(() => clicked.Add("toast")))).SettleIn();
        stage.Run(during);
        if (during == 0)
            stage.Press(below.Center);
        stage.Release();
        Assert.That(clicked, Is.EqualTo(["below"]));

        stage.Run(Pointer.DoubleClickSeconds);
        stage.Click(below.Center);
        Assert.That(clicked, Is.EqualTo(["below", "toast"]));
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
        ("a fling", stage =>
        {
            stage.Drag(Pointer.Position, 0, 200, flings: true);
            stage.Run(3);
        }, true),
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
        stage.Run(Pointer.DoubleClickSeconds);
        stage.Click(Pointer.Position);
        Assert.That(bought, Is.EqualTo(aim.IsTaken ? 2 : 0));
    }

    [TestCase(0.5, false)]
    [TestCase(1.5, true)]
    public void Pressing_again_and_again_is_aim_unless_the_hand_was_clicking_on_before(double restBefore, bool isTaken)
    {
        using var stage = new TestStage();
        var bought = 0;
        stage.Click(Stage.Root.Center);
        stage.Run(restBefore);
        stage.Show(new Button(() => bought++) { NeedsAim = true });
        for (var press = 0; press < 6; press++)
        {
            stage.Run(0.4);
            stage.Click(Pointer.Position);
        }
        Assert.That(bought > 0, Is.EqualTo(isTaken));
    }

    [Test]
    public void A_press_that_slides_onto_something_aims_the_next_one()
    {
        using var stage = new TestStage();
        var bought = 0;
        var taker = stage.Show(new Button(() => bought++) { NeedsAim = true });
        var other = stage.Show(new Button().Sized(200, 200).DockTop());

        stage.Press(other.Center);
        stage.MoveBy(0, taker.Center.Y - other.Center.Y);
        stage.Release();
        Assert.That(bought, Is.Zero);
        stage.Click(taker.Center);
        Assert.That(bought, Is.EqualTo(1));
    }

    [Test]
    public void A_press_keeps_what_glides_on_under_it()
    {
        using var stage = new TestStage();
        var clicks = 0;
        var button = stage.Show(new Button(() => clicks++).Pin(Align.Center).Square(100));

        stage.Press(button.Center);
        button.Y += 120;
        stage.Release();
        Assert.That(clicks, Is.EqualTo(1));
    }

    [Test]
    public void A_move_aims_at_what_a_curtain_still_covers()
    {
        using var stage = new TestStage();
        var bought = 0;
        stage.Click(Stage.Root.Center);
        stage.Show(new Button(() => bought++) { NeedsAim = true });
        var curtain = stage.Show(new Node { CatchesTouches = true, IsCurtain = true });

        stage.MoveBy(20, 0);
        stage.Click(Pointer.Position);
        Assert.That(bought, Is.Zero);
        curtain.Destroy();
        stage.Click(Pointer.Position);
        Assert.That(bought, Is.EqualTo(1));
    }

    [Test]
    public void Aim_outlasts_covers_and_absences_until_a_press_there_goes_to_something_else()
    {
        using var stage = new TestStage();
        var bought = 0;
        var taker = stage.Show(new Button(() => bought++) { NeedsAim = true });
        stage.Click(taker.Center);

        var curtain = stage.Show(new Node { CatchesTouches = true });
        stage.Click(taker.Center);
        curtain.Destroy();
        stage.Run(Pointer.DoubleClickSeconds);
        stage.Click(taker.Center);
        Assert.That(bought, Is.EqualTo(2));

        taker.IsActive = false;
        stage.Click(taker.Center);
        taker.IsActive = true;
        stage.Run(Pointer.DoubleClickSeconds);
        stage.Click(taker.Center);
        Assert.That(bought, Is.EqualTo(3));

        var toast = stage.Show(new Button());
        toast.Clicked += toast.Destroy;
        stage.Click(taker.Center);
        stage.Run(Pointer.DoubleClickSeconds);
        stage.Click(taker.Center);
        Assert.That(bought, Is.EqualTo(3));
    }

    /// <summary>Each takes a button away, and gives back what returns it.</summary>
    static readonly (string Name, Func<TestStage, Button, Action> Hide)[] Absences =
    [
        ("invisible", (_, button) =>
        {
            button.Alpha = 0;
            return () => button.Alpha = 1;
        }),
        ("off", (_, button) =>
        {
            button.Interactable = false;
            return () => button.Interactable = true;
        }),
        ("behind a curtain", (stage, _) => stage.Show(new Node { CatchesTouches = true }).Destroy),
        ("behind a picture", (stage, _) => stage.Show(new Shape(Color.White)).Destroy),
        ("coming up", (stage, button) =>
        {
            button.SettleIn(1.5f);
            return () => { };
        }),
    ];

    [Test]
    public void A_rest_aims_only_at_what_can_be_seen_and_pressed_but_an_aim_outlasts_the_wait(
        [ValueSource(nameof(Absences))] (string Name, Func<TestStage, Button, Action> Hide) absence, [Values] bool isAimed)
    {
        using var stage = new TestStage();
        var bought = 0;
        stage.Click(Stage.Root.Center);
        var button = stage.Show(new Button(() => bought++) { NeedsAim = true });
        stage.Run(isAimed ? 1.1 : 0);

        var giveBack = absence.Hide(stage, button);
        stage.Run(1.6);
        giveBack();
        stage.Run(0.1);
        stage.Click(Pointer.Position);
        Assert.That(bought, Is.EqualTo(isAimed ? 1 : 0));
        stage.Run(1);
        stage.Click(Pointer.Position);
        Assert.That(bought, Is.EqualTo(isAimed ? 2 : 1));
    }

    [Test]
    public void Aim_stays_in_its_place_for_whatever_takes_the_same([Values] bool isMarked, [Values] bool isCovered)
    {
        using var stage = new TestStage();
        var (bought, other) = (0, 0);
        Button Create(string words) => new(() => bought += Pointer.MayTake() ? 1 : 0)
        {
            NeedsAim = isMarked,
            Children = [new Text { Value = words }],
        };
        Button Build() => stage.Show(Create("Collect"));
        var button = Build();
        stage.MoveBy(20, 0);
        for (var press = 0; press < 10; press++)
        {
            stage.Click(Pointer.Position);
            var cover = isCovered ? stage.Show(new Node { CatchesTouches = true }) : null;
            stage.Run(0.3);
            cover?.Destroy();
            button.Destroy();
            button = Build();
            stage.Run(0.4);
        }
        Assert.That(bought, Is.EqualTo(10));

        button.Destroy();
        stage.Show(new Button(() => other += Pointer.MayTake() ? 1 : 0) { NeedsAim = isMarked });
        stage.Click(Pointer.Position);
        stage.Show(Create("Buy"));
        stage.Click(Pointer.Position);
        stage.Show(new Node { Children = [Create("Collect")] });
        stage.Click(Pointer.Position);
        Assert.That((bought, other), Is.EqualTo((10, 0)));
    }

    [TestCase(0, 1.6, 0)]
    [TestCase(80, 1.6, 0)]
    [TestCase(90, 1.6, 2)]
    [TestCase(0, 2, 2)]
    public void Where_the_player_clicks_through_only_a_long_move_or_a_long_rest_is_aim(float move, double pause, int expected)
    {
        using var stage = new TestStage();
        var bought = 0;
        stage.Click(Stage.Root.Center);
        var chat = stage.Show(new Node { IsClickedThrough = true }.Fill());
        for (var line = 0; line < 2; line++)
        {
            stage.Run(line * 5);
            bought = 0;
            chat.Children = [new Button(() => bought++) { NeedsAim = true }.Fill()];
            chat.SettleIn();
            for (var press = 0; press < 2; press++)
            {
                stage.Run(pause);
                stage.MoveBy(move = -move, 0);
                stage.Click(Pointer.Position);
            }
            Assert.That(bought, Is.EqualTo(expected));
        }
    }

    [Test]
    public void Where_the_player_clicks_through_a_gliding_list_aims_at_nothing()
    {
        using var stage = new TestStage();
        var bought = 0;
        var goods = Enumerable.Range(0, 30).Select(_ => new Button(() => bought++) { NeedsAim = true }.Sized(height: 300));
        stage.Show(new ScrollView(new Column { Children = [.. goods] }) { IsClickedThrough = true });
        stage.Drag(Stage.Root.Center, 0, 200, flings: true);
        stage.Run(2.1);
        stage.Click(Pointer.Position);
        Assert.That(bought, Is.Zero);
    }

    [Test]
    public void A_click_that_was_not_aimed_takes_nothing_whatever_its_button_says([Values] bool takesOnPress)
    {
        using var stage = new TestStage();
        var taken = 0;
        void Take() => taken += Pointer.MayTake() ? 1 : 0;
        stage.Click(Stage.Root.Center);
        stage.Show(takesOnPress ? new Lever(Take) : new Button(Take));

        stage.Click(Pointer.Position);
        Assert.That(taken, Is.Zero);
        stage.MoveBy(20, 0);
        stage.Click(Pointer.Position);
        Assert.That(taken, Is.EqualTo(1));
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

    sealed class Lever(Action pull) : Button
    {
        protected override void OnPressedChanged()
        {
            if (IsPressed)
                pull();
        }
    }
}
