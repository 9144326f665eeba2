namespace Velvetine.Engine.Tests;

sealed class ScrollViewTests
{
    static Column Rows(int count) =>
        new() { Children = [.. Enumerable.Range(0, count).Select(_ => new Button().Sized(height: 200))] };

    static ScrollView View(Node content) => new ScrollView(content).Pin(Align.Center).Square(1000);

    [Test]
    public void A_fling_coasts_to_rest_without_clicking_the_row_it_began_on()
    {
        using var stage = new TestStage();
        var (view, clicks) = (stage.Show(View(Rows(50))), 0);
        foreach (var row in view.GetAll<Button>())
            row.Clicked += () => clicks++;

        stage.Drag(view.Center, 0, 200, flings: true);
        stage.Run(5);
        Assert.That(view.Offset, Is.InRange(800, 2000));
        Assert.That((view.Velocity, clicks, stage.Host.IsBusy), Is.EqualTo((0f, 0, false)));
    }

    [TestCase(0.3, false)]
    [TestCase(1.7, true)]
    public void A_press_that_catches_a_fling_only_stops_it(double after, bool sells)
    {
        using var stage = new TestStage();
        var (view, clicks) = (stage.Show(View(Rows(50))), 0);
        foreach (var row in view.GetAll<Button>())
        {
            row.NeedsAim = sells;
            row.Clicked += () => clicks++;
        }

        stage.Drag(view.Center, 0, 200, flings: true);
        stage.Run(after);
        stage.Click(view.Center);
        stage.Run(0.2);
        stage.Click(view.Center);
        Assert.That((view.Velocity, clicks), Is.EqualTo((0f, 0)), "nor does the second half of a double click do more");
        stage.Run(0.2);
        stage.Click(view.Center);
        Assert.That(clicks, Is.EqualTo(1));

        stage.Drag(view.Center, 0, 200, flings: true);
        stage.Host.PressPointer();
        stage.Release();
        Assert.That((view.Velocity, clicks), Is.EqualTo((0f, 1)), "a tap may be over within a frame");
    }

    [Test]
    public void A_press_while_a_fling_comes_to_rest_still_opens_what_is_free()
    {
        using var stage = new TestStage();
        var (view, clicks) = (stage.Show(View(Rows(50))), 0);
        foreach (var row in view.GetAll<Button>())
            row.Clicked += () => clicks++;

        stage.Drag(view.Center, 0, 200, flings: true);
        stage.Run(1.7);
        Assert.That(view.Velocity, Is.GreaterThan(50));
        stage.Click(view.Center);
        Assert.That(clicks, Is.EqualTo(1));
    }

    [Test]
    public void A_price_that_is_pressed_before_its_list_has_come_to_rest_says_so([Values] bool isRolled)
    {
        using var stage = new TestStage();
        var price = new Price { NeedsAim = true };
        var view = stage.Show(View(price.Sized(height: 5000)));

        if (!isRolled)
            stage.Drag(view.Center, 0, 200, flings: true);
        stage.Host.MovePointer(view.Center);
        if (isRolled)
            stage.Host.TurnWheel(new(0, -2));
        stage.Run(isRolled ? 0.1 : 1.7);
        var before = price.StrayPresses;
        stage.Click(view.Center);
        Assert.That(price.StrayPresses, Is.EqualTo(before + 1));
    }

    [TestCase(true, 0.5, 1, 1)]
    [TestCase(true, 5.2, 1, 1)]
    [TestCase(false, 5.2, 2, 0)]
    public void A_carousel_turns_no_page_under_a_hand_and_sells_nothing_to_one_that_comes_as_it_turns(
        bool staysThere, double after, int page, int expected)
    {
        using var stage = new TestStage();
        var bought = 0;
        var carousel = stage.Show(new Carousel().Pin(Align.Center).Square(1000));
        for (var number = 0; number < 3; number++)
            carousel.AddPanel(new Button(() => bought++) { NeedsAim = true, Children = [new Text { Value = $"{number}" }] });
        carousel.StartAutoSwipe();

        stage.Drag(carousel.Center, -100, 0, flings: true);
        var there = Pointer.Position;
        if (!staysThere)
            stage.Host.MovePointer(Vector2.Zero);
        stage.Run(after);
        stage.Click(there);
        Assert.That((carousel.TargetPanelId, bought), Is.EqualTo((page, expected)));
    }

    [Test]
    public void A_carousel_that_has_arrived_at_its_page_loses_no_press([Values] bool isTakenThere)
    {
        using var stage = new TestStage();
        var clicks = 0;
        var carousel = stage.Show(new Carousel().Pin(Align.Center).Square(1000));
        for (var page = 0; page < 3; page++)
            carousel.AddPanel(new Button(() => clicks++));

        stage.Press(carousel.Center);
        stage.MoveBy(-100, 0);
        if (!isTakenThere)
            stage.MoveBy(100, 0);
        stage.Release();
        if (isTakenThere)
            carousel.MoveToPanel(0, instant: true);
        stage.Run(0.5);
        stage.Click(carousel.Center);
        Assert.That((carousel.TargetPanelId, clicks), Is.EqualTo((0, 1)));
    }

    [Test]
    public void Pulled_past_the_top_it_gives_a_little_and_springs_back()
    {
        using var stage = new TestStage();
        var view = stage.Show(View(Rows(50)));

        stage.Press(view.Center);
        stage.MoveBy(0, -300);
        Assert.That(view.Offset, Is.InRange(-200, -50));
        stage.Release();
        stage.Run(2);
        Assert.That((view.Offset, view.NormalizedPosition), Is.EqualTo((0f, 1f)));
    }

    [Test]
    public void Rows_added_in_mid_drag_move_nothing_on_the_screen([Values] bool docksAtBottom, [Values(0, 99)] int index)
    {
        using var stage = new TestStage();
        var view = stage.Show(View(Rows(20)));
        if (docksAtBottom)
            view.Content.DockBottom();
        var row = view.Content.Children[10];
        view.ScrollToCenter(row);

        stage.Press(view.Center);
        stage.MoveBy(0, 100);
        view.KeepInPlace(row, () => view.Content.Insert(index, new Node().Sized(height: 700)));
        stage.MoveBy(0, 100);
        Assert.That(row.Center.Y, Is.EqualTo(view.Center.Y + 200).Within(0.01));
    }

    [TestCase(-300, 30, 300, 0)]
    [TestCase(-150, 100, 0, 100)]
    public void Nested_views_share_drags_by_direction(float x, float y, float inner, float outer)
    {
        using var stage = new TestStage();
        var strip = new ScrollView(new Node().Sized(5000), Axis.Horizontal).Sized(height: 800);
        var page = stage.Show(View(new Column { Children = [strip, Rows(20)] }));

        stage.Drag(strip.Center, x, y);
        Assert.That(new[] { strip.Offset, page.Offset }, Is.EqualTo(new[] { inner, outer }).Within(0.01));
    }

    [Test]
    public void The_wheel_raises_drag_events_and_stops_at_the_end_and_a_shrunken_content_is_pulled_back()
    {
        using var stage = new TestStage();
        var (view, ends) = (stage.Show(View(Rows(6))), 0);
        view.OnEndDragEvent += _ => ends++;

        stage.Host.MovePointer(view.Center);
        stage.Host.TurnWheel(new(0, -3));
        stage.Run(1);
        Assert.That((view.Offset, ends), Is.EqualTo((200f, 1)));
        view.Content.Children[0].Destroy();
        stage.Host.Step();
        Assert.That(view.Offset, Is.Zero);
    }

    [Test]
    public void A_long_list_shows_the_right_cells_with_a_handful_of_views()
    {
        using var stage = new TestStage();
        var (count, made) = (5000, 0);
        RecyclingList? list = null;
        list = stage.Show(new RecyclingList(() => count, i => i % 10 == 9 ? 0 : 100 + i % 2 * 50, ViewOf) { Spacing = 10 }
            .Pin(Align.Center).Square(1000));
        Node ViewOf(int i) => (list ?? Stage.Root.GetAll<RecyclingList>().Single())
            .Reuse(() => new Text().With(_ => made++), kind: i % 2).With(text => text.Value = $"{i}");

        stage.Drag(list.Center, 0, 400, flings: true);
        stage.Run(3);
        list.ScrollToIndex(4000, alignment: 0.5f);
        Assert.That(list.ViewAt(4000)!.Center, Is.EqualTo(list.Center));
        Assert.That(list.GetAll<Text>().Where(text => text.IsActive).Select(text => text.Value),
            Is.EqualTo(new[] { "3995", "3996", "3997", "3998", "4000", "4001", "4002", "4003", "4004" }));
        Assert.That(made, Is.LessThan(14));

        count = 2;
        list.Reload();
        Assert.That((list.Offset, list.Views.Count()), Is.EqualTo((0f, 2)));
    }

    [Test]
    public void A_press_during_which_a_list_is_filled_anew_clicks_nobody_unless_all_stand_where_they_stood([Values] bool isInOrder)
    {
        using var stage = new TestStage();
        var clicks = 0;
        RecyclingList? list = null;
        list = new RecyclingList(() => 5, _ => 100, _ => list!.Reuse(() => new Button(() => clicks++)));
        var place = stage.Show(list).ViewAt(0)!.Center;

        stage.Press(place);
        list.Reload(isInOrder);
        stage.Release();
        Assert.That(clicks, Is.EqualTo(isInOrder ? 1 : 0));
        stage.Run(1);
        stage.Click(place);
        Assert.That(clicks, Is.EqualTo(isInOrder ? 2 : 1));
    }

    [TestCase(-200, true, 1)]
    [TestCase(-200, false, 0)]
    [TestCase(-700, false, 1)]
    [TestCase(-2500, true, 1)]
    [TestCase(300, true, 0)]
    public void A_carousel_snaps_to_a_neighbour_at_most(float swipe, bool flings, int panel)
    {
        using var stage = new TestStage();
        var carousel = stage.Show(Pages(4));

        stage.Drag(carousel.Center, swipe, 0, flings);
        stage.Run(1);
        Assert.That(carousel.Panels[panel].Center, Is.EqualTo(carousel.Center));
        Assert.That(((Toggle)carousel.Pagination.Children[panel]).IsOn);
    }

    [Test]
    public void A_carousel_turns_by_itself_a_full_interval_after_the_last_touch_and_wraps_round()
    {
        using var stage = new TestStage();
        var carousel = stage.Show(Pages(2));
        carousel.StartAutoSwipe();

        stage.Run(4);
        stage.Drag(carousel.Center, -700, 0);
        stage.Run(4.9);
        Assert.That(carousel.TargetPanelId, Is.EqualTo(1));
        stage.Run(0.2);
        Assert.That(carousel.TargetPanelId, Is.Zero);
    }

    static Carousel Pages(int count)
    {
        var carousel = new Carousel(() => new Toggle()).Pin(Align.Center).Square(1000);
        for (var i = 0; i < count; i++)
            carousel.AddPanel(new Node());
        return carousel;
    }

    sealed class Price : Button
    {
        public int StrayPresses { get; private set; }

        public override void OnStrayPress() => StrayPresses++;
    }
}
