using static Velvetine.SlotMachineScreen;
using static Velvetine.Tests.ChanceSteps;

namespace Velvetine.Tests;

public class SlotMachineTests
{
    const int Loss = SlotMachineConfig.LossIndex, FreeSpin = SlotMachineConfig.FreeSpinIndex;

    static SlotMachineManager Manager => Game.SlotMachineManager;

    public static SlotMachineConfig Machine(int spinsPerDay = 10)
    {
        var config = ConfigToolHelper.ReadDefault<SlotMachineConfig>();
        config.delayAfterInstallHours = 0;
        config.spinsPerDay = spinsPerDay;
        (config.initialStakePercent, config.maxInitialStake) = (0.1f, 50);
        return config;
    }

    /// <summary>Decides how the next spins end.</summary>
    public static void Rig(int result)
    {
        var config = Manager.Config;
        config.rewards = [.. config.rewards.Select((reward, index) => reward with { probability = index + 1 == result ? 2 : 0 })];
        config.freeSpinProbability = result == FreeSpin ? 2 : 0;
    }

    static SlotMachineScreen OpenWith(TestGame game, int gems)
    {
        HoldGems(gems);
        return game.Open<SlotMachineScreen>();
    }

    static void HoldSpin(TestGame game) => game.Hold(game.Expect("luckyslots_spin_btn").Center, default, seconds: 0);

    [Test]
    public void The_drums_stop_one_by_one_on_three_of_a_kind_and_only_then_is_the_win_told()
    {
        using var game = TestGame.Start(Machine());
        OpenWith(game, gems: 200);
        Rig(3);
        var drums = game.All<SpinningDrum>();
        var before = drums.ConvertAll(drum => drum.Angle);
        game.Click("luckyslots_spin_btn");

        game.Wait(4);
        game.ClickAt(game.Expect("SlotMachineScreen/back").Center);
        game.ClickAt(game.Expect("StakeSelector/plus").Center);
        game.ClickAt(game.Expect("luckyslots_spin_btn").Center);
        Assert.That((game.Expect<StakeSelector>().Stake, game.Sees("all_counters")), Is.EqualTo((20, false)));
        for (var standing = 1; standing <= 3; standing++)
        {
            Assert.That((Game.Player.Gems, GemsOnCounter, game.Sees("luckyslots_last_win")), Is.EqualTo((240, 180, false)));
            game.Wait(1);
            Assert.That(drums.Count(drum => drum.Angle % 45 == 0), Is.EqualTo(standing));
        }

        game.Expect("×3");
        game.Settle();
        Assert.That(drums.Select(drum => drum.Shown!.Name), Has.All.EqualTo("symbol-3-letter"));
        Assert.That(drums.Select((drum, i) => (int)((drum.Angle - before[i]) / 360)), Is.EqualTo([5, 7, 9]));
        Assert.That((GemsOnCounter, Manager.GetPreviousWinGems()), Is.EqualTo((240, 60)));
    }

    [Test]
    public void Holding_spins_on_through_a_won_free_spin_until_the_machine_closes_for_the_night()
    {
        using var game = TestGame.Start(Machine(spinsPerDay: 2));
        var screen = OpenWith(game, gems: 200);
        Rig(6);
        HoldSpin(game);
        Rig(FreeSpin);
        game.Expect("Jackpot ×50");
        Rig(Loss);
        game.WaitUntil(() => screen.State == ScreenState.FreeSpinInProgress);
        game.WaitUntil(() => screen.State == ScreenState.OutOfSpins);
        game.LetGo();

        var results = Sent.Named("slot_machine_for_hard_currency_result");
        Assert.That(results.Select(sent => $"{sent["is_free_spin"]} {sent["bet"]} {sent["result"]} {sent["reward"]}"),
            Is.EqualTo(["0 20 x50 1000", "0 20 free_spin 0", "1 20 lost 0"]));
        Assert.That((Game.Player.Gems, GemsOnCounter, Manager.GetPreviousWinGems()), Is.EqualTo((1160, 1160, 1000)));

        game.Pass(TimeSpan.FromDays(1));
        Assert.That(screen.State, Is.EqualTo(ScreenState.ReadyForPaidSpin));
    }

    [TestCase(3)]
    [TestCase(FreeSpin)]
    public void Whoever_clicks_on_goes_on_playing_after_each_win(int win)
    {
        using var game = TestGame.Start(Machine());
        OpenWith(game, gems: 200);
        var spot = game.Expect("luckyslots_spin_btn").Center;
        for (var click = 0; click < 60; click++)
        {
            Rig(Manager.HasFreeSpin() ? Loss : win);
            game.ClickAt(spot);
            game.Wait(0.7);
        }
        Assert.That(Sent.Named("slot_machine_for_hard_currency_result"), Has.Count.GreaterThan(4));
    }

    [TestCase(6.8, 0.3, 0, 9)]
    [TestCase(6.8, 0.6, 0, 8)]
    [TestCase(1, 6.2, 0, 8)]
    [TestCase(1, 6.2, 300, 9)]
    public void A_press_while_the_drums_turn_spins_on_if_it_stays_on_the_button_and_outlasts_them_and_a_click(
        double after, double seconds, float slide, int spinsLeft)
    {
        using var game = TestGame.Start(Machine());
        OpenWith(game, gems: 200);
        Rig(Loss);
        game.Click("luckyslots_spin_btn");
        game.Wait(after);
        game.Hold(game.Expect("luckyslots_spin_btn").Center, new Vector2(0, slide), seconds);
        game.LetGo();
        Assert.That(Manager.GetPaidSpinsLeft(), Is.EqualTo(spinsLeft));
    }

    [Test]
    public void A_free_spin_outlasts_a_kill_and_the_night_and_is_played_once_at_its_own_stake([Values] bool isSwitchedOff)
    {
        using var game = TestGame.Start(Machine());
        OpenWith(game, gems: 200);
        Rig(FreeSpin);
        game.Click("luckyslots_spin_btn");
        var machine = Machine();
        machine.isEnabled = !isSwitchedOff;
        game.Kill(after: TimeSpan.FromDays(1), meanwhile: () => Game.Platform.RemoteConfig.Publish(machine));

        HoldGems(0);
        game.Show<ShowcaseScreen>();
        game.Click("SlotMachineShowcasePlate/open");
        game.ClickAt(game.Expect("StakeSelector/plus").Center);
        Rig(2);
        game.Wait(1);
        game.Hold(game.Expect("luckyslots_free_spin_caps").Center, default, seconds: 8);
        Assert.That(game.Sees("luckyslots_opens_in"), Is.False);
        game.Kill();
        Assert.That((Game.Player.Gems, Manager.HasFreeSpin(), Manager.GetTotalSpinsLeft()),
            Is.EqualTo((40, false, isSwitchedOff ? 0 : 10)));
    }

    [Test]
    public void The_stake_is_counted_or_typed_and_never_left_above_what_the_player_has()
    {
        using var game = TestGame.Start(Machine());
        OpenWith(game, gems: 125);
        var selector = game.Expect<StakeSelector>();
        game.Click("StakeSelector/plus");
        Assert.That(selector.Stake, Is.EqualTo(11));
        game.Hold(game.Expect("StakeSelector/minus").Center, default, seconds: 6);
        game.LetGo();
        Assert.That(selector.Stake, Is.EqualTo(1));

        game.ClickAt(selector.Center);
        game.Type("200");
        game.Press(Key.Escape);
        Assert.That((selector.Stake, game.TopScreen is SlotMachineScreen), Is.EqualTo((1, true)), "Escape takes it back");

        game.ClickAt(selector.Center);
        game.Type("20");
        Assert.That(selector.Stake, Is.EqualTo(20), "in place of the 1, and before the press that would pay it");
        game.Type("0");
        game.Press(Key.Enter);
        game.Click("MinistorePopup/close");
        game.WaitUntil(() => selector.Stake == 125);

        HoldGems(70);
        game.Click("luckyslots_spin_btn");
        game.Click("MinistorePopup/close");
        game.WaitUntil(() => selector.Stake == 70);

        Rig(Loss);
        game.Wait(Pointer.DoubleClickSeconds);
        HoldSpin(game);
        game.Expect<MinistorePopup>();
        game.LetGo();
        game.Click("MinistorePopup/close");
        game.WaitUntil(() => selector.Stake == 1);
        Assert.That(Manager.GetPaidSpinsLeft(), Is.EqualTo(9));
    }

    [Test]
    public void A_spin_that_ends_behind_another_screen_opens_no_store_over_it()
    {
        using var game = TestGame.Start(Machine());
        var machine = OpenWith(game, gems: 1);
        Rig(Loss);
        game.Click("luckyslots_spin_btn");
        var hub = game.Open<ActivitiesScreen>();
        game.WaitUntil(() => machine.State == ScreenState.ReadyForPaidSpin);

        Assert.That(game.TopScreen, Is.SameAs(hub));
    }

    [Test]
    public void A_tenth_of_the_gems_is_proposed_in_fives()
    {
        using var game = TestGame.Start(Machine());
        foreach (var (gems, stake) in new[] { (137, 15), (125, 10), (4, 4), (5, 0), (900, 50) })
        {
            HoldGems(gems);
            Assert.That(Manager.GetInitialStake(), Is.EqualTo(stake), $"{gems} gems");
        }
    }

    [Test]
    public void It_introduces_itself_once_on_the_third_day_and_then_stands_in_the_showcase()
    {
        using var game = TestGame.Start(new TestSetup { Shipped = [FirebaseNames.SlotMachineConfig] });
        Assert.That(Manager.ShowInfoPopupIfNeeded(), Is.Null);

        game.Restart(after: TimeSpan.FromHours(49));
        Manager.ShowInfoPopupIfNeeded();
        game.Click("luckyslots_intro_btn");
        game.Click("SlotMachineScreen/back");
        Assert.That(Manager.ShowInfoPopupIfNeeded(), Is.Null);

        HoldGems(900);
        game.Show<ShowcaseScreen>();
        game.Expect("Up to 10 spins today");
        game.Click("SlotMachineShowcasePlate/open");
        Assert.That(game.Expect<StakeSelector>().Stake, Is.EqualTo(10));
    }

    [Test]
    public void A_machine_that_would_pay_out_all_it_takes_gives_way_to_the_shipped_one()
    {
        var generous = Machine();
        generous.freeSpinProbability = 0.16f;
        using var game = TestGame.Start(generous);
        game.ExpectError("Return to player value is too high");
        game.ExpectError("Used local config");

        Assert.That(Manager.Config.freeSpinProbability, Is.EqualTo(0.08f));
    }
}
