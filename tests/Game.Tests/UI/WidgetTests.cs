namespace Velvetine.Tests;

public class WidgetTests
{
    [Test]
    public void Two_pictures_share_one_blurred_copy_which_goes_with_the_last_of_them()
    {
        using var game = TestGame.Start();
        var photo = Art.Named("Presenters/gift-woman.webp");
        var (first, second) = (Show(new BlurImage().Show(photo)), Show(new BlurImage().Show(photo)));
        game.WaitUntil(() => first.Sprite != null && second.Sprite != null);
        var copy = first.Sprite!;
        Assert.That((second.Sprite, copy.Size), Is.EqualTo((copy, Vector2.Round(photo.Size / 16))));

        first.Show(photo, isBlurred: false);
        Assert.That((first.Sprite, copy.Exists()), Is.EqualTo((photo, true)));
        second.Destroy();
        game.Wait(0.1);
        Assert.That(copy.Exists(), Is.False);
    }

    [TestCase(0, 1)]
    [TestCase(100_000, 0)]
    public void An_absurd_divisor_still_gives_a_picture(int divisor, int samples)
    {
        using var game = TestGame.Start();
        var photo = Art.Named("Presenters/gift-woman.webp");
        game.Await(Work.Track(photo.Ready));
        Assert.That(Game.BlurredSpritesManager.GetBlurredSprite(photo, this, divisor, samples).Size.X, Is.AtLeast(1));
    }

    [Test]
    public void A_button_cools_down_and_calls_only_its_latest_callback_once()
    {
        using var game = TestGame.Start();
        var heard = new List<string>();
        var cooldown = Show(new ButtonWithCooldown(Ui.VideoButton("button_yes", () => heard.Add("click"))).DockTop(400));
        cooldown.SetTimeLeft(TimeSpan.FromSeconds(5), TimeSpan.FromMinutes(5), () => heard.Add("replaced"));
        cooldown.SetTimeLeft(TimeSpan.FromSeconds(90), TimeSpan.FromMinutes(5), () => heard.Add("ended"));
        game.Expect("1 min 30 s");
        game.ClickAt(cooldown.Center);
        game.Wait(3);

        game.Pass(TimeSpan.FromSeconds(95));
        game.WaitUntil(() => !cooldown.IsCoolingDown);
        game.ClickAt(cooldown.Center);
        game.Wait(3);
        Assert.That(heard, Is.EqualTo(["ended", "click"]));
    }

    [Test]
    public void A_time_left_begins_with_its_first_unit_that_is_not_zero()
    {
        using var game = TestGame.Start();
        var label = Ui.Label();
        foreach (var (seconds, written) in new[] { (0, "0_s"), (55, "55_s"), (90, "1_min 30_s"), (7260, "2_h 1_min") })
        {
            var (span, text) = (TimeSpan.FromSeconds(seconds), written.Replace('_', '\u00A0'));
            new LocalizedTimer(label).SetTimer(span);
            Assert.That((label.Value, General.TimeLeftAsStringWithFormatting("time_format", span)), Is.EqualTo((text, text)));
        }
    }

    [Test]
    public void Every_screen_clears_a_notch_and_takes_the_room_back()
    {
        using var game = TestGame.Start();
        var whole = game.TopScreen!.CanvasRect;
        Stage.SafeInsets = new Insets(Top: 120, Bottom: 60);
        game.Settle();
        Assert.That(game.TopScreen.CanvasRect, Is.EqualTo(new Rect(new(0, 60), whole.Max - new Vector2(0, 120))));
        Assert.That(game.Expect("nav_profile").CanvasRect.Min.Y, Is.AtLeast(60));

        Stage.SafeInsets = default;
        game.Settle();
        Assert.That(game.TopScreen.CanvasRect, Is.EqualTo(whole));
    }

    [Test]
    public void A_keyboard_on_the_screen_lifts_the_screen_only_while_a_field_has_the_focus()
    {
        using var game = TestGame.Start();
        Keyboard.OnScreenHeight = 700;
        game.Click("nav_profile");
        game.Click<NameInputField>();
        game.Settle();
        Assert.That(game.TopScreen!.CanvasRect.Min.Y, Is.EqualTo(700));

        game.Press(Key.Enter);
        game.Settle();
        Assert.That(game.TopScreen.CanvasRect.Min.Y, Is.Zero);
    }

    [Test]
    public void Only_a_click_on_a_known_link_opens_a_page()
    {
        using var game = TestGame.Start();
        var text = Show(Ui.Body().Showing("See <link=\"terms\">terms</link> <link=\"eula\">licence</link>").DockTop(400));
        text.Attach(new TextLinksProcessor());
        game.Settle();
        foreach (var box in new[] { 1, 6, 13 }.Select(text.CharacterBox))
            game.ClickAt(text.DrawingToCanvas(new(box.MidX, box.MidY)));
        Assert.That(Game.Platform.Links.Opened, Has.One.Items.And.One.EndsWith("/terms"));
    }

    [TestCase(90, false)]
    [TestCase(140, true)]
    public void A_card_that_is_pushed_far_enough_leaves(float distance, bool leaves)
    {
        using var game = TestGame.Start();
        var card = Show(Ui.Plate(Tone.Paper).Square(400).Pin(Align.Center).With(new DragHandler()));
        game.Drag(card, new Vector2(distance, 0));
        game.Settle();
        Assert.That(card.X, Is.EqualTo(leaves ? Stage.Size.X : 0));
    }

    [Test]
    public void Frosted_glass_lies_exactly_over_the_picture_that_was_shown_last()
    {
        using var game = TestGame.Start();
        var earlier = Show(Ui.Photo(Art.Face("leo")).With(new BlurredBackgroundSource()));
        var later = Show(Ui.Photo(Art.Face("mei")).Fill(100).With(new BlurredBackgroundSource()));
        var glass = Show(new BlurredBackground().Square(300).Pin(Align.TopLeft, 200, 400));
        var copy = glass.GetAll<BlurImage>().Single();
        game.Settle();
        Assert.That((copy.SourceSprite, copy.CanvasRect), Is.EqualTo((later.Sprite, later.CanvasRect)));

        later.IsActive = false;
        glass.X += 50;
        glass.UpdateBlur();
        game.Settle();
        Assert.That((copy.SourceSprite, copy.CanvasRect), Is.EqualTo((earlier.Sprite, earlier.CanvasRect)));
    }

    [Test]
    public void A_list_scrolls_to_its_last_shown_entry_which_takes_touches_only_once_it_is_in_sight()
    {
        using var game = TestGame.Start();
        var tiles = Enumerable.Range(0, 7).Select(_ => Ui.Plate(Tone.Seat).Square(400)).ToArray();
        tiles[^1].IsActive = false;
        var last = tiles[^2].With(new DisableRaycastsWhenNotFullyOnScreen());
        var list = Show(Ui.ScrollRow(Look.Gap, tiles).DockTop(400).Sized(height: 400));
        var toEnd = Show(new ButtonScrollTo(list, TypeofScrollTo.ToEnd).Pin(Align.Center));
        game.Settle();
        Assert.That(last.BlocksTouches, Is.False);

        game.Click(toEnd);
        game.Settle();
        Assert.That((list.Offset, last.BlocksTouches), Is.EqualTo((list.HiddenLength, true)));
    }

    [Test]
    public void A_clicked_plan_grows_and_comes_into_sight_and_is_announced_once()
    {
        using var game = TestGame.Start();
        var plans = Enumerable.Range(0, 6).Select(_ => new Choice(new Node())).ToArray();
        var row = Show(new ResizeOnSelectGroup(plans).DockTop(400));
        var heard = new List<Choice>();
        row.OnItemSelected += heard.Add;
        game.Click(plans[2]);
        game.Click(plans[2]);
        game.Settle();
        Assert.That((plans[0].Width, plans[2].Width), Is.EqualTo((309f, 350f)));

        row.Select(6, moveToSelection: true);
        row.Select(3, moveToSelection: true);
        game.Settle();
        Assert.That(heard, Is.EqualTo([plans[2], plans[3]]));
        Assert.That(plans[3].Center.X, Is.EqualTo(row.Center.X).Within(1));
    }

    [Test]
    public void A_tile_changes_its_face_as_it_turns_past_its_edge()
    {
        using var game = TestGame.Start();
        var (cover, content) = (Ui.Plate(Tone.Seat), Ui.Plate(Tone.Paper));
        var tile = Show(new FlippableTile(cover, content));
        for (var turning = tile.Flip(180, 0.3f); turning.IsActive;)
        {
            game.Host.Step();
            Assert.That((cover.IsActive, content.IsActive), Is.EqualTo((tile.TurnY <= 90, tile.TurnY > 90)));
        }
        Assert.That(content.IsActive);
    }

    [Test]
    public void A_hold_ends_once_whether_the_finger_or_the_game_lets_go([Values] bool isForced)
    {
        using var game = TestGame.Start();
        var heard = new List<string>();
        var button = Show(new HoldableButton().Square(300).Pin(Align.Center));
        button.OnStartedHolding += () => heard.Add("began");
        button.OnFinishedHolding += () => heard.Add("ended");
        game.Hold(button.Center, Vector2.Zero);
        if (isForced)
            button.ForceRelease();
        Assert.That(button.IsHeld, Is.EqualTo(!isForced));

        game.LetGo();
        Assert.That(heard, Is.EqualTo(["began", "ended"]));
    }

    [Test]
    public void What_is_called_back_while_it_fades_out_stays()
    {
        using var game = TestGame.Start();
        var (badge, spinner) = (Show(new Badge { Count = 2 }), Show(new Spinner()));
        badge.Count = 0;
        spinner.Hide();
        game.Wait(0.05);
        Assert.That(new[] { badge.Alpha, spinner.Alpha }, Is.All.InRange(0.01, 0.99));

        badge.Count = 1;
        spinner.Show();
        game.Wait(1);
        Assert.That((badge.IsActive, badge.Alpha, spinner.IsActive, spinner.Alpha), Is.EqualTo((true, 1f, true, 1f)));
    }

    [Test]
    public void The_gallery_holds_all_its_texts_and_leaves_no_listener_behind()
    {
        using var game = TestGame.Start(new TestSetup { Language = "de" });
        Game.ScreenManager.Show(new GalleryScreen());
        game.Wait(0.5);
        Assert.That(game.OverflowingTexts, Is.Empty);
        game.CloseTopScreen();
        Assert.That(game.ForgottenListeners, Is.Empty);
    }

    static T Show<T>(T node) where T : Node => Game.UILayers.SlidingPanels.Add(node);
}
