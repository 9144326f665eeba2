using SkiaSharp;

namespace Velvetine.Tests;

public class ShowcaseTests
{
    const string Tonight = "events", Offers = "offers";

    static readonly Casting Finn =
        new("showcase_title", "showcase_empty_body", Stock.Mint, "finn", Pose.Flirty, Backdrop.Place("lighthouse"));

    static ShowcaseManager Showcase => Game.ShowcaseManager;

    [Test]
    public void Plates_stand_by_their_timers_and_leave_one_by_one_until_the_wall_is_bare()
    {
        using var game = Start();
        var lasting = Offer.Register("a", hours: 0);
        foreach (var (name, hours) in new[] { ("b", 5), ("c", 1), ("d", 3) })
            Offer.Register(name, hours);
        Assert.That(Showcase.GetSmallestTimer(), Is.EqualTo(TimeSpan.FromHours(1)));

        game.Show<ShowcaseScreen>();
        Assert.That(PlatesOn(game), Is.EqualTo("cdba"));
        game.Pass(TimeSpan.FromHours(4));
        game.Wait(1);
        Assert.That(PlatesOn(game), Is.EqualTo("ba"));

        game.Pass(TimeSpan.FromHours(1));
        Assert.That((Showcase.IsShowcaseAvailable(), Showcase.GetSmallestTimer()), Is.EqualTo((true, TimeSpan.MaxValue)));
        lasting.IsOver = true;
        game.Wait(2);
        Assert.That((PlatesOn(game), game.Sees("showcase_empty_title")), Is.EqualTo(("", true)));
    }

    [Test]
    public void News_count_once_until_their_tab_is_opened_and_wait_while_the_showcase_is_open()
    {
        using var game = Start();
        Offer.Register("a", hours: 5).Waiting = 2;
        Offer.Register("e", hours: 5);
        game.Wait(1.1);
        Assert.That(Badges(), Is.EqualTo((3, 1)));

        game.Show<ShowcaseScreen>();
        var late = Offer.Register("b", hours: 5);
        Showcase.RequestReviewForShowcaseNewContent();
        Assert.That(Badges(), Is.EqualTo((2, 1)));
        game.Click("showcase_tab_offers");
        game.CloseTopScreen();
        game.Wait(1.1);
        Assert.That(Badges(), Is.EqualTo((3, 0)));

        late.IsOver = true;
        game.Wait(1.1);
        Assert.That(Badges(), Is.EqualTo((2, 0)));
    }

    [Test]
    public void Only_a_tab_that_was_never_opened_keeps_its_news_over_a_restart([Values] bool wasOpened)
    {
        var plate = StoreAndShowcaseItemNames.PimbrookCrossPromoShowcasePlate;
        using var game = TestGame.Start(new ShowcaseConfig { tabsList = [new(Tonight, "showcase_title", [plate])] });
        if (wasOpened)
            game.Show<ShowcaseScreen>();

        game.Restart();
        Assert.That(Showcase.GetUpdaterForBadgeByShowcaseTabId(Tonight), Is.EqualTo(wasOpened ? 0 : 1));
    }

    [Test]
    public void It_opens_on_the_first_tab_with_a_plate()
    {
        using var game = Start();
        Offer.Register("e", hours: 5);
        game.Show<ShowcaseScreen>();
        Assert.That(PlatesOn(game), Is.EqualTo("e"));
    }

    [Test]
    public void A_tick_redraws_the_digits_and_nothing_else([Values] bool isOpen)
    {
        using var game = Start();
        Game.Player.CardSwipeOnboardingCompleted = true;
        foreach (var name in new[] { "a", "b", "c", "d", "x" })
            Offer.Register(name, hours: 1);
        if (isOpen)
            game.Show<ShowcaseScreen>();
        var host = (HeadlessHost)game.Host;
        game.Wait(3);
        host.DrawsFrames = true;
        host.Step();

        host.Surface.Canvas.Clear(SKColors.Transparent);
        game.Wait(1.1);
        var pixels = host.Surface.PeekPixels().GetPixelSpan<uint>();
        var redrawn = 1 - pixels.Count(0u) / (double)pixels.Length;
        Assert.That(redrawn, Is.Positive.And.LessThan(isOpen ? 0.03 : 0.005));
    }

    [Test]
    public void A_tab_without_an_icon_is_left_out()
    {
        using var game = TestGame.Start(new ShowcaseConfig { tabsList = [new("attic", "showcase_title", [])] });
        game.ExpectError("Unexpected showcase tab id: attic");
        game.Show<ShowcaseScreen>();
        Assert.That((game.All<ShowcaseTab>().Count(), game.Sees("showcase_empty_title")), Is.EqualTo((0, true)));
    }

    [Test]
    public void On_a_night_when_everything_is_on_each_plate_has_its_words_and_room_for_them([Values("en", "de")] string language)
    {
        using var game = TestGame.Start(new TestSetup { IsQuiet = false, Language = language });
        game.Pass(TimeSpan.FromDays(8));
        foreach (var name in Game.GameBalance.EventConfig.Events.Select(config => config.EventName).ToList())
            game.StartEvent(name);
        Game.ScreenManager.CloseScreensExceptMain();
        game.Settle();

        Game.ScreenManager.CreateScreen<ShowcaseScreen>();
        foreach (var tab in Showcase.Tabs)
        {
            game.Click(tab.localizationKey!);
            game.Settle();
            Assert.That(Showcase.GetItemsOnShow(tab).Select(item => game.Sees(item.Name)), Is.Not.Empty.And.All.True);
            Assert.That(game.OverflowingTexts.Concat(game.MissingTexts), Is.Empty);
        }
    }

    static TestGame Start() => TestGame.Start(new ShowcaseConfig
    {
        tabsList = [new(Tonight, "showcase_tab_events", ["a", "b", "c", "d", "x"]), new(Offers, "showcase_tab_offers", ["e"])],
    });

    static (int, int) Badges() =>
        (Showcase.GetUpdaterForBadgeByShowcaseTabId(Tonight), Showcase.GetUpdaterForBadgeByShowcaseTabId(Offers));

    static string PlatesOn(TestGame game) => string.Concat(game.All<PosterPlate>().Select(plate => plate.Name));

    /// <summary>Of 0 hours, it has no timer.</summary>
    sealed class Offer(int hours) : ITimerHandler, IGetUpdaterForShowcase
    {
        readonly DateTime _end = Game.TimeManager.Now.AddHours(hours);

        public bool IsOver { get; set; }

        public int Waiting { get; set; }

        bool IsOn => !IsOver && (hours == 0 || GetTimer().IsPositive());

        public static Offer Register(string name, int hours)
        {
            var offer = new Offer(hours);
            Showcase.Register(new(name, () => offer.IsOn ? offer.CreatePlate : null) { Timer = offer, Updater = offer });
            return offer;
        }

        public TimeSpan GetTimer() => hours == 0 ? TimeSpan.Zero : _end - Game.TimeManager.Now;

        public int GetUpdater() => Waiting;

        PosterPlate CreatePlate() => new PosterPlate(Finn, () => { }).Counting(GetTimer);
    }
}
