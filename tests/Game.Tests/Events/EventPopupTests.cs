using static Velvetine.GameEventIds;

namespace Velvetine.Tests;

public class EventPopupTests
{
    static readonly string[] WithPopups = [
        PaidInteractivesLiveOpsSale, FreeBlowKissLiveOps, EpicCharactersLiveOpsSale, UltimateCharactersLiveOpsSale,
        UnlimitedSwipesLiveOpsSale, SuperSaleLiveOps, CashbackLiveOps,
    ];

    [Test]
    public void All_come_at_a_start_in_their_order_and_not_again_that_day_if_the_player_says_so()
    {
        using var game = Start(TestEvents.Of([.. WithPopups.Select(name => TestEvents.Event(name, (-1, 72)))]));
        string[] order = [
            SuperSaleLiveOps, EpicCharactersLiveOpsSale, CashbackLiveOps, UltimateCharactersLiveOpsSale,
            UnlimitedSwipesLiveOpsSale, PaidInteractivesLiveOpsSale, FreeBlowKissLiveOps,
        ];
        Assert.That(CloseStartPopups(game, silenced: order[..^1]), Is.EqualTo(order));

        game.Kill();
        Assert.That(CloseStartPopups(game), Is.EqualTo([FreeBlowKissLiveOps]));
        game.Kill(after: TimeSpan.FromDays(1));
        Assert.That(CloseStartPopups(game), Is.EqualTo(order));
    }

    [Test]
    public void After_a_start_with_a_popup_the_next_is_quiet_unless_an_event_would_end_unseen()
    {
        var general = new BalanceGeneralVars { AmountStartScreensToShow = 1, DaysBetweenReminders = 30, IsQuietAfterPopup = true };
        var events = TestEvents.Of(TestEvents.Event(FreeBlowKissLiveOps, (-1, 100)), TestEvents.Event(SuperSaleLiveOps, (-1, 30)),
            TestEvents.Event(CashbackLiveOps, (-1, 30)));
        using var game = Start(events, general);
        List<string?> seen = [];
        while (seen.Count < 4)
        {
            game.Settle();
            seen.Add((game.TopScreen as BaseEventPopup)?.EventId);
            game.Restart();
        }
        Assert.That(seen, Is.EqualTo([CashbackLiveOps, SuperSaleLiveOps, null, FreeBlowKissLiveOps]));
    }

    [Test]
    public void An_announcement_counts_down_to_the_start_and_closes_with_it(
        [Values(PaidInteractivesLiveOpsSale, UnlimitedSwipesLiveOpsSale, EpicCharactersLiveOpsSale, UltimateCharactersLiveOpsSale)]
        string name)
    {
        using var game = Start(TestEvents.Of(TestEvents.Event(name, (2, 9)), TestEvents.Event(CashbackLiveOps, (2, 9)),
            TestEvents.Event(FreeBlowKissLiveOps, (7, 9))));
        var popup = game.Expect<BaseEventPopup>();
        game.Pass(TimeSpan.FromHours(1));
        game.Settle();
        Assert.That((popup.EventId, game.Sees("ui_starts_in"), game.Sees("choices_sale_ok")), Is.EqualTo((name, true, true)));
        Assert.That(popup.GetAll<Text>().Select(text => text.PlainText), Has.Some.Contains("will cost"));
        Assert.That(game.Sees("dont_remind") || game.Sees("swipes_sale_button"), Is.False);

        game.Pass(TimeSpan.FromHours(1));
        game.Await(popup.ClosedAsync);
    }

    [Test]
    public void Each_run_is_announced_at_one_start()
    {
        using var game = Start(TestEvents.Of(TestEvents.Event(PaidInteractivesLiveOpsSale, (5, 6), (15, 16))));
        List<int> announcements = [CloseStartPopups(game).Count];
        foreach (var hours in new[] { 1, 9, 1 })
        {
            game.Kill(after: TimeSpan.FromHours(hours));
            announcements.Add(CloseStartPopups(game).Count);
        }
        Assert.That(announcements, Is.EqualTo([1, 0, 1, 0]));
    }

    [Test]
    public void Whoever_ends_the_game_over_a_popup_has_seen_it()
    {
        using var game = TestGame.Start(new TestSetup
        {
            Sections = [
                .. TestEvents.Running(SuperSaleLiveOps), new EpicRetentionEventConfig(),
                new BalanceGeneralVars { DaysBetweenReminders = 30, AmountStartScreensToShow = -1 },
            ],
            ShowsStartPopups = true,
        });
        List<string> greetings = [];
        for (var start = 0; start < 3; start++)
        {
            game.Settle();
            greetings.Add($"{game.TopScreen?.Id}");
            game.Kill();
        }
        Assert.That(greetings, Is.EqualTo([nameof(SuperSaleLiveOpsPopup), nameof(EpicRetentionEventPopup), "MainScreen"]));
    }

    [TestCase(SuperSaleLiveOps)]
    [TestCase(UnlimitedSwipesLiveOpsSale)]
    public void A_sale_whose_products_the_store_does_not_know_shows_no_popup(string sale)
    {
        using var game = TestGame.Start(TestEvents.Running(sale));
        StoreData[] offers = [.. Game.SuperSaleManager.Config.offers, Game.UnlimitedSwipesManager.FindOffer()!];
        game.ExpectError("Invalid product identifier");
        game.Restart(waitsForStart: false);
        foreach (var offer in offers)
            Game.Platform.Store.UnknownSkus.Add(offer.Sku);
        game.WaitForStart();

        Assert.That(Game.EventManager.CreateEventPopup(sale), Is.Null);
    }

    [Test]
    public void Each_has_a_plate_that_opens_it_without_the_toggle_and_both_go_when_it_ends()
    {
        var endingHourly = WithPopups.Select((name, index) => TestEvents.Event(name, (-1, index + 1)));
        using var game = TestGame.Start(TestEvents.Of([.. endingHourly]));
        game.Show<ShowcaseScreen>();
        foreach (var (index, name) in WithPopups.Index())
        {
            game.Settle();
            Assert.That(game.All<PosterPlate>(), Has.Count.LessThanOrEqualTo(WithPopups.Length - index));
            game.Click("open");
            var popup = game.Expect<BaseEventPopup>();
            Assert.That((popup.EventId, game.Sees("dont_remind")), Is.EqualTo((name, false)));

            game.Pass(TimeSpan.FromHours(1));
            game.Await(popup.ClosedAsync);
            Assert.That(Game.EventManager.TryGetEventData(name, out var record) && record.popupLastViewedDate == default);
        }
        game.Expect("showcase_empty_title");
    }

    static TestGame Start(ConfigBase[] events, BalanceGeneralVars? general = null) => TestGame.Start(new TestSetup
    {
        Sections = [.. events, general ?? new() { AmountStartScreensToShow = -1 }],
        ShowsStartPopups = true,
    });

    static List<string> CloseStartPopups(TestGame game, params string[] silenced)
    {
        List<string> seen = [];
        for (game.Settle(); !Game.StartScreensQueueManager.IsQueueEnded; game.Settle())
        {
            if (game.TopScreen is BaseEventPopup popup)
            {
                seen.Add(popup.EventId);
                if (silenced.Contains(popup.EventId))
                    game.Click("dont_remind");
            }
            game.CloseTopScreen();
        }
        return seen;
    }
}
