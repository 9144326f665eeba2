namespace Velvetine.Tests;

public class DepositTests
{
    static DepositManager Deposits => Game.DepositManager;

    [TestCase(1000, 0.15f, 1150)]
    [TestCase(333, 0.1f, 366)]
    [TestCase(1000, 0.7f, 1700)]
    public void Interest_is_counted_in_single_precision_and_rounded_down(int gems, float percent, int paid) =>
        Assert.That(new DepositElementConfig { percent = percent }.ReturnOn(gems), Is.EqualTo(paid));

    [Test]
    public void A_week_in_the_pot_pays_interest_once_and_needs_no_video_when_there_is_none()
    {
        using var game = TestGame.Start();
        Assert.That(Deposits.IsDepositAvailableNow, Is.False);
        game.Pass(TimeSpan.FromDays(3.1));
        Game.Player.Gems = 1000;
        game.Show<ShowcaseScreen>();
        game.Click("deposit_Week/deposit_start");
        TypeAmount(game, "1000");
        game.Expect("1,150");
        game.Click("DepositPopup/deposit_start");

        game.Kill(after: TimeSpan.FromDays(6));
        Assert.That(Deposits.TryToFinishDeposit(DepositType.Week).IsEmpty);
        Assert.That((Game.Player.Gems, Deposits.GetUpdater()), Is.EqualTo((0, 0)));
        game.Show<ShowcaseScreen>();
        game.Expect("deposit_Week/deposit_peek");
        game.Pass(TimeSpan.FromDays(1));
        Assert.That((Deposits.GetUpdater(), Deposits.GetTimer()), Is.EqualTo((1, TimeSpan.Zero)));
        game.Click("deposit_Week/reward_collect");
        game.Click("DepositPopup/reward_collect");

        game.Kill();
        Assert.That((Game.Player.Gems, Deposits.IsActiveDepositType(DepositType.Week)), Is.EqualTo((1150, false)));
    }

    [Test]
    public void The_last_of_the_videos_claims_and_a_watched_one_is_not_forgotten()
    {
        var terms = ConfigToolHelper.ReadDefault<DepositConfig>();
        terms.GetDepositElementConfig(DepositType.HalfMonth)!.requiredAdViewsCountToReceive = 2;
        using var game = TestGame.Start(new TestSetup { Adverts = AdvertMode.Emulator, Sections = [terms] });
        Start(DepositType.HalfMonth);
        game.Pass(TimeSpan.FromDays(14));
        Deposits.OpenDepositPopup(DepositType.HalfMonth);
        game.Click("0/2");
        game.Expect("1/2");

        game.Kill();
        Assert.That(Game.Player.Gems, Is.Zero);
        Deposits.OpenDepositPopup(DepositType.HalfMonth);
        game.Click("1/2");
        game.ExpectGone(nameof(DepositPopup));
        Assert.That(Game.Player.Gems, Is.EqualTo(130));
    }

    [Test]
    public void An_amount_outside_the_limits_gives_way_to_the_one_before()
    {
        using var game = TestGame.Start();
        Deposits.OpenDepositPopup(DepositType.Day);
        var input = game.Expect<DepositDirectGemInput>();
        TypeAmount(game, "200");
        game.Press(Key.Enter);
        TypeAmount(game, "0");
        Assert.That(input.GemCount, Is.Zero);
        game.Press(Key.Enter);
        Assert.That(input.GemCount, Is.EqualTo(200));

        game.Click("DepositPopup/deposit_start");
        game.Expect<MinistorePopup>();
        Assert.That(Deposits.IsActiveDepositType(DepositType.Day), Is.False);
    }

    [Test]
    public void A_full_pot_bars_the_other_kinds_and_the_showcase_counts_down_to_the_next_end()
    {
        using var game = TestGame.Start();
        game.Pass(TimeSpan.FromDays(4));
        Array.ForEach([DepositType.Week, DepositType.Day, DepositType.Month], Start);
        game.Show<ShowcaseScreen>();
        Assert.That(game.Expect("deposit_HalfMonth/deposit_unavailable").IsInteractableInHierarchy, Is.False);
        Assert.That(Deposits.GetTimer().TotalHours, Is.EqualTo(24).Within(0.01));
    }

    [Test]
    public void A_running_deposit_is_paid_after_deposits_have_been_switched_off()
    {
        using var game = TestGame.Start();
        Start(DepositType.Day);
        Deposits.Config.maxDepositCountAvailable = 0;
        game.Pass(TimeSpan.FromDays(4));
        game.Show<ShowcaseScreen>();
        game.Expect("deposit_Week/deposit_unavailable");
        game.Click("deposit_Day/reward_collect");
        game.Click("DepositPopup/reward_collect");
        game.ExpectGone(nameof(DepositShowcasePlate));
        Assert.That(Game.Player.Gems, Is.GreaterThan(100));
    }

    [Test]
    public void A_deposit_of_a_kind_that_has_been_dropped_is_paid_as_promised_and_takes_its_card_along()
    {
        using var game = TestGame.Start();
        Start(DepositType.Week);
        var config = ConfigToolHelper.ReadDefault<DepositConfig>();
        config.deposits!.RemoveAll(terms => terms.type == DepositType.Week);
        game.Kill(after: TimeSpan.FromDays(7), meanwhile: () => Game.Platform.RemoteConfig.Publish(config));
        game.Show<ShowcaseScreen>();
        game.Click("deposit_Week/reward_collect");
        game.Click("DepositPopup/reward_collect");
        game.ExpectGone("deposit_Week");
        game.Expect("deposit_Day/deposit_start");

        game.Kill();
        Assert.That((Game.Player.Gems, Deposits.IsActiveDepositType(DepositType.Week)), Is.EqualTo((115, false)));
    }

    internal static void Start(DepositType type)
    {
        Game.Player.Gems += 100;
        Deposits.TryStartDeposit(Deposits.Config.GetDepositElementConfig(type)!, 100, sourceScreen: null);
    }

    static void TypeAmount(TestGame game, string digits)
    {
        game.Click(nameof(DepositDirectGemInput));
        game.Type(digits);
    }
}
