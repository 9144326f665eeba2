using static Velvetine.Tests.ChanceSteps;

namespace Velvetine.Tests;

public class LiveWheelTests
{
    const string Photo = GameEventIds.WheelOfFortunePhoto;

    static LiveOpsWheelOfFortuneManager Manager => Game.LiveOpsWheelOfFortuneManager;

    /// <summary>A free spin pays 1 to 8 photo tickets, one for a video 11 to 18, a paid one 21 to 28.</summary>
    public static LiveOpsWheelOfFortuneConfig.SpinsGroup Group(int free, int ads, int paid, string cohort = "NewPlayer") => new()
    {
        solvencyCohortId = cohort,
        freeSpins = Spins(free, from: 1),
        adsSpins = Spins(ads, from: 11),
        paidSpins = Spins(paid, from: 21),
        paidSpinSinglePrice = 40,
        paidSpinMultiplePrice = 100,
    };

    public static TestSetup Running(params LiveOpsWheelOfFortuneConfig.SpinsGroup[] groups) => new()
    {
        Sections = TestEvents.Of(TestEvents.Event(Photo, (-1, 2), (48, 50))),
        Before = _ => Game.Platform.RemoteConfig.Publish(
            new LiveOpsWheelOfFortuneConfig { spinsForSolvency = [.. groups] }, FirebaseNames.LiveOpsWheelOfFortunePhotoConfig),
    };

    static LiveOpsWheelOfFortuneConfig.SpinInfo Spins(int limit, int from) => new()
    {
        spinsLimit = limit,
        rewards = [.. Enumerable.Range(from, 8).Select(n => new RewardWithProbability(1, new(CurrencyType.PhotoTickets, n)))],
    };

    [Test]
    public void The_playbill_leads_to_free_then_video_then_paid_spins_and_a_batch_plays_three()
    {
        using var game = TestGame.Start(Running(Group(free: 1, ads: 1, paid: 5)) with { ShowsStartPopups = true });
        HoldGems(500);
        game.Click("ticketwheel_to_wheel");
        game.Expect("Spins left: 7");
        game.Click("wheel_free_spin");
        List<int> won = [game.CollectWheelPrize().amount];
        game.Click("wheel_video_spin");
        won.Add(game.CollectWheelPrize().amount);

        game.Click("ticketwheel_spins_num");
        var granted = Game.CurrenciesManager.GetAmount(CurrencyType.PhotoTickets);
        won.AddRange(Enumerable.Range(0, 3).Select(_ => game.CollectWheelPrize().amount));
        Assert.That(won.Select(tickets => tickets / 10), Is.EqualTo([0, 1, 2, 2, 2]));
        Assert.That((won.Sum(), Game.Player.Gems), Is.EqualTo((granted, 400)));

        game.Expect("wheel_spin_btn");
        Assert.That(game.Sees("ticketwheel_spins_num"), Is.False);
        Assert.That(Manager.TrySpin(Photo, single: false), Is.Empty);

        game.Show<ShowcaseScreen>();
        game.Expect("40 gems each");
    }

    [Test]
    public void An_event_that_ends_in_mid_spin_shows_all_prizes_first_and_its_next_run_starts_afresh()
    {
        using var game = TestGame.Start(Running(Group(free: 0, ads: 0, paid: 3), Group(free: 2, ads: 0, paid: -1, "Free")));
        HoldGems(100);
        var screen = Manager.OpenSpinScreen(Photo)!;
        game.Click("ticketwheel_spins_num");
        game.Pass(TimeSpan.FromHours(3));
        for (var spin = 0; spin < 3; spin++)
            game.CollectWheelPrize();
        game.Await(screen.ClosedAsync);
        Assert.That(Manager.HasSpinsAvailable(Photo), Is.False);

        game.Restart(after: TimeSpan.FromHours(46));
        Assert.That((Manager.GetAvailableSpinType(Photo, out var left), left), Is.EqualTo((SpinType.Free, 2)));
        Assert.That(Manager.NeedsToShowSpinsLeft(Photo), Is.False);
    }

    [Test]
    public void The_terms_of_the_first_cohort_hold_for_the_whole_run_and_a_used_up_wheel_keeps_its_last_prizes()
    {
        using var game = TestGame.Start(Running(Group(free: 1, ads: 1, paid: 0), Group(free: 9, ads: 9, paid: 9, "Low")));
        Manager.TrySpin(Photo, single: true);
        Game.SolvencyCohortManager.AddTopUpPurchase(5);
        Manager.TrySpin(Photo, single: true);
        game.Kill();

        Manager.OpenSpinScreen(Photo);
        game.Settle();
        game.Expect("wheel_out_of_spins");
        Assert.That(game.FieldUnderPointer().amount, Is.EqualTo(11));
        Assert.That(Game.EventManager.CreateEventPopup(Photo), Is.Null);
    }

    [Test]
    public void A_cohort_without_terms_spins_by_the_first_ones_only_until_the_configuration_is_mended()
    {
        using var game = TestGame.Start(Running(Group(free: 1, ads: 0, paid: 0, "Low"), Group(free: 2, ads: 0, paid: 0, "High")));
        game.ExpectError("Config for solvency id NewPlayer isn't found");
        Assert.That(Manager.GetSpinsLeftDisplayValue(Photo), Is.EqualTo(1));

        game.Restart(meanwhile: () => Running(Group(free: 1, ads: 0, paid: 0, "Low"), Group(free: 3, ads: 0, paid: 0)).Before!(game));
        Assert.That(Manager.GetSpinsLeftDisplayValue(Photo), Is.EqualTo(3));
    }

    [TestCase(true)]
    [TestCase(false)]
    public void Its_plate_opens_it_unless_it_has_no_groups(bool hasGroups)
    {
        using var game = TestGame.Start(hasGroups ? Running(Group(free: 1, ads: 0, paid: 1)) : Running());
        game.Show<ShowcaseScreen>();

        Assert.That(Manager.HasSpinsAvailable(Photo), Is.EqualTo(hasGroups));
        if (hasGroups)
        {
            game.Click("LiveOpsWheelOfFortunePhoto/open");
            game.Expect("wheel_free_spin");
        }
        else
        {
            Assert.That(Manager.OpenSpinScreen(Photo), Is.Null);
            Assert.That(game.Sees("LiveOpsWheelOfFortunePhoto"), Is.False);
        }
    }

    [Test]
    public void A_member_that_is_only_half_registered_is_reported()
    {
        using var game = TestGame.Start();
        game.ExpectError("is absent");

        Assert.That(new Family().HasId("b"));
        Assert.That(game.Errors.Single(), Does.Contain("Id b is absent in [screens] of Family"));
    }

    sealed class Family : GameMechanicsGroup
    {
        public Family() => Init(
            new GameMechanicsGroupSimpleCollection<int>("configs", new() { ["a"] = 1, ["b"] = 2 }),
            new GameMechanicsGroupScreens(new() { ["a"] = typeof(WheelOfFortuneScreen) }));
    }
}
