using static Velvetine.CurrencyType;

namespace Velvetine.Tests;

public class CountersTests
{
    static CurrencyCounterManager Manager(CurrencyType currency) => Game.CountersManager.GetCounterManager(currency);

    static CurrencyCounter Plate(CurrencyType currency) => Manager(currency).MainCounter;

    static string PlaceOf(CurrencyType currency) =>
        !Plate(currency).IsVisible ? "hidden" : Plate(currency).Parent == Game.UILayers.CurrencyCountersFront ? "front" : "back";

    static T Open<T>(T screen, params CurrencyType[] counters) where T : BaseScreen
    {
        screen.ShowCounters(counters);
        return Game.ScreenManager.Show(screen);
    }

    [Test]
    public void The_stack_of_screens_decides_which_counters_show_and_where()
    {
        using var game = TestGame.Start();
        Open(new Room(), Gems, Swipes);
        Assert.That((Plate(Gems).Y, Plate(Swipes).Y), Is.EqualTo((-40, -190)));

        Open(new Popup());
        Assert.That((PlaceOf(Gems), Plate(Gems).Interactable), Is.EqualTo(("back", false)));
        Open(new Popup(), Swipes);
        Assert.That((PlaceOf(Gems), PlaceOf(Swipes), Plate(Swipes).Y), Is.EqualTo(("hidden", "front", -40)));
        game.CloseTopScreen();
        game.CloseTopScreen();
        Assert.That((PlaceOf(Gems), Plate(Gems).Interactable), Is.EqualTo(("back", true)));

        foreach (var cover in new[] { new Room(), new Room(isOpaque: false) })
        {
            Open(cover);
            Assert.That(PlaceOf(Gems), Is.EqualTo("hidden"));
            game.CloseTopScreen();
        }

        var own = new CurrencyCounter(Gems);
        var shy = new CurrencyCounter(PhotoTickets) { HideWhenAnyGlobalCounterIsVisible = true };
        var popup = Open(new Popup { Children = [own, shy] });
        Assert.That((PlaceOf(Gems), own.IsVisible, shy.IsVisible), Is.EqualTo(("hidden", true, false)));
        Game.CountersManager.RequestGlobalCounter(Swipes, Game.ScreenManager.GetScreenByIndexFromTop(1)!, enabled: false);
        Assert.That(shy.IsVisible, Is.True);
        popup.CloseImmediately();
        Assert.That(PlaceOf(Gems), Is.EqualTo("back"));
    }

    [Test]
    public void The_arrow_opens_the_panel_which_inherits_the_limits_and_gives_way_to_anything_else([Values] bool isWhole)
    {
        using var game = TestGame.Start();
        Open(new Room(), Gems).LimitCounters(CounterInteractivity.BlockScreenChanges);
        Assert.That(Manager(Gems).Interactivity, Is.EqualTo(CounterInteractivity.BlockScreenChanges));

        game.Click("all_counters");
        game.Settle();
        Assert.That(game.All<CurrencyCounter>().Where(plate => plate.IsVisible).Select(plate => plate.Currency),
            Is.EquivalentTo(Enum.GetValues<CurrencyType>()));
        Assert.That(Manager(Swipes).Interactivity, Is.EqualTo(CounterInteractivity.BlockScreenChanges));
        game.ClickAt(new(50, 50));
        game.ExpectGone(nameof(CurrencyCountersPanel));

        game.Click(Plate(Gems).RewardAnimationTarget);
        game.Expect<CurrencyCountersPanel>();
        Open<BaseScreen>(isWhole ? new Room() : new Popup());
        Assert.That(Game.ScreenManager.HasScreen<CurrencyCountersPanel>(), Is.False);
        Assert.That(Manager(Gems).Interactivity, Is.EqualTo(CounterInteractivity.Interactable));
    }

    [Test]
    public void The_second_half_of_the_double_click_that_opened_a_screen_presses_no_counter()
    {
        using var game = TestGame.Start();
        Open(new Room(), Gems);
        game.ClickAt(Plate(Gems).Center);
        Assert.That(game.TopScreen, Is.InstanceOf<Room>());
        game.Wait(Pointer.DoubleClickSeconds);
        game.ClickAt(Plate(Gems).Center);
        Assert.That(game.TopScreen, Is.Not.InstanceOf<Room>());
    }

    [Test]
    public void A_hundred_gems_fly_as_seven_and_the_plate_counts_from_the_first_arrival()
    {
        using var game = TestGame.Start();
        Open(new Room());
        var (link, before, endedAt) = (new object(), Game.Player.Gems, 0.0);
        Game.CurrenciesManager.AddCurrency(Gems, 100, "test");
        Game.CountersManager.SubstractDisplayValues([new(Gems, 60), new(Gems, 40)], link);
        Game.CountersManager.ResetModifiedDisplayValues(link, updateDisplayValue: false);
        var start = Time.Real;
        Game.CountersManager.AnimateTrail(Gems, 100, () => endedAt = Time.Real - start);

        game.Wait(0.7);
        Assert.That(game.Expect<FlyingTrail>().Children, Has.Count.EqualTo(7));
        Assert.That((PlaceOf(Gems), Manager(Gems).DisplayValue), Is.EqualTo(("front", $"{before}")));
        game.Wait(0.4);
        Assert.That(int.Parse(Manager(Gems).DisplayValue) - before, Is.InRange(30, 60));
        Assert.That(game.Expect<FlyingTrail>().Children.OfType<Image>().Select(item => Plate(Gems).Contains(item.Center)),
            Is.All.True);

        game.Settle();
        Assert.That(endedAt, Is.EqualTo(2.45).Within(0.05));
        Assert.That((PlaceOf(Gems), Manager(Gems).DisplayValue), Is.EqualTo(("hidden", $"{before + 100}")));
    }

    [Test]
    public void Every_trail_calls_back_once_and_the_last_one_lifts_the_dark()
    {
        using var game = TestGame.Start();
        List<string> ended = [];
        Game.CountersManager.AnimateTrail(Gems, 0, () => ended.Add("nothing"));
        Game.CountersManager.AnimateTrail(Gems, 5, () => ended.Add("first"));
        game.Wait(1);
        Game.CountersManager.AnimateTrail(Gems, 5, () => ended.Add("second"));

        game.WaitUntil(() => ended.Contains("first"));
        game.Wait(0.5);
        Assert.That((PlaceOf(Gems), Game.AnimationPopupBack.Alpha), Is.EqualTo(("front", 1)));
        var chats = Game.MainNavigationBar[NavigationState.Chats];
        game.ClickAt(chats.Center);
        Assert.That(chats.IsOn, Is.False);
        game.WaitUntil(() => Game.AnimationPopupBack.Alpha < 1);
        game.ClickAt(chats.Center);
        Assert.That(chats.IsOn, "what lights up again takes presses again");
        var light = Game.AnimationPopupBack.Alpha;
        Game.CountersManager.AnimateTrail(Gems, 5, () => ended.Add("third"));
        game.Wait(Time.FrameSeconds);
        Assert.That(Game.AnimationPopupBack.Alpha, Is.GreaterThanOrEqualTo(light), "the next reward darkens it from there, without a flash");
        game.Settle();
        Assert.That(ended, Is.EqualTo(["nothing", "first", "second", "third"]));
        Assert.That(Game.AnimationPopupBack.IsActive, Is.False);
    }

    [Test]
    public void A_spend_holds_its_counter_in_front_for_a_while_or_until_its_screen_goes([Values] bool screenCloses)
    {
        using var game = TestGame.Start();
        var room = Open(new Room());
        Game.CurrenciesManager.AddCurrency(PhotoTickets, 9, "test");
        Game.CurrenciesManager.TrySpend(PhotoTickets, 2, "test", animateSpend: true);
        game.Wait(0.3);
        Game.CountersManager.UpdateDisplayValues();
        game.Wait(1.3);
        Assert.That((PlaceOf(PhotoTickets), Manager(PhotoTickets).DisplayValue), Is.EqualTo(("front", "7")));

        if (screenCloses)
            room.CloseScreen();
        else
            game.Wait(0.2);
        Assert.That(PlaceOf(PhotoTickets), Is.EqualTo("hidden"));
    }

    sealed class Room(bool isOpaque = true) : BaseScreen
    {
        protected override bool IsFullscreenOpaqueInitialValue => isOpaque;
    }

    sealed class Popup : PopupScreen;
}
