using static Velvetine.Tests.ChanceSteps;

namespace Velvetine.Tests;

public class LuckyChanceTests
{
    static LuckyChanceManager Manager => Game.LuckyChanceManager;

    public static LuckyChanceConfig Offer(float pauseMinutes = 0)
    {
        var config = ConfigToolHelper.ReadDefault<LuckyChanceConfig>();
        config.showAfterSessionsWithOneCharacter = 2;
        config.showAfterSessionsWithAnyCharacters = 5;
        config.nextChanceDelayMinutes = pauseMinutes;
        return config;
    }

    /// <summary>Each of its spins wins the third prize of the first step, 1,000 gems.</summary>
    public static LuckyChanceConfig Rigged()
    {
        var config = Offer();
        var prizes = config.spinGroups[0].spinRewards;
        config.spinGroups[0].spinRewards = prizes.ConvertAll(prize => prize with { probability = prize == prizes[2] ? 1 : 0 });
        return config;
    }

    [Test]
    public void Two_sessions_in_a_row_with_one_person_or_five_with_anybody_bring_it_but_not_twice_in_a_quarter_of_an_hour()
    {
        using var game = TestGame.Start(Offer(pauseMinutes: 15));
        string OffersAfter(string sessions) => string.Concat(sessions.Select(person =>
        {
            if (person == ' ')
            {
                game.Pass(TimeSpan.FromMinutes(15));
                return ' ';
            }
            Game.ChatsManager.InvokeChatReachedBlowAKiss($"{person}", ChatState.Inactive);
            var isOffered = Manager.TryShowForSessions();
            Game.ScreenManager.CloseScreenIfExists<LuckyChanceScreen>();
            return isOffered ? '!' : '.';
        }));

        // The first quarter of an hour begins with the profile.
        Assert.That(OffersAfter("AA AAAA A ABABA ABB"), Is.EqualTo(".. !... ! ....! ..!"));
    }

    [Test]
    public void A_hand_that_rests_where_her_button_fades_in_buys_only_after_a_second_of_seeing_it()
    {
        using var game = TestGame.Start(Offer());
        Manager.TryShowLuckyChance(isCheat: true);
        var spot = game.Expect("lucky_chance_spin").Center;
        foreach (var (wait, isBought) in new[] { (0, false), (1.5, false), (1.1, true) })
        {
            game.Wait(wait);
            game.ClickAt(spot);
            Assert.That(Game.BankController.IsAnyPurchaseInProcessing, Is.EqualTo(isBought));
        }
    }

    [Test]
    public void The_help_about_somebody_who_leaves_comes_before_it()
    {
        using var game = TestGame.Start(Offer());
        Game.Player.BlowAKissTutorCompleted = false;
        Assert.That(Manager.TryShowLuckyChance(), Is.False);

        Game.Player.BlowAKissTutorCompleted = true;
        Assert.That(Manager.TryShowLuckyChance());
    }

    [Test]
    public void A_completed_date_brings_it_whatever_the_sessions_and_no_reminder_disturbs_it()
    {
        var setup = new TestSetup { Sections = [Offer()], Shipped = [FirebaseNames.RemindersConfig] };
        using var chat = TestChat.Open("dated", gems: 100, setup);
        var game = chat.Answer("On my way").Device;
        game.Click("cutscene_start_date");
        game.Click("yes");
        var date = new TestDate(game).Arrive().PlayUntil();
        Game.Instance.SaveAllToStorage();
        Assert.That(game.TopScreen, Is.InstanceOf<CutsceneScreen>());
        date.Finish();
        game.Expect<LuckyChanceScreen>();
        var read = chat.Transcript;

        var reminder = new WatchedReminder();
        Game.ReminderManager.AddReminder(reminder);
        game.Wait(60);
        Assert.That(chat.Transcript, Is.EqualTo(read), "the story waits");
        game.Click("LuckyChanceScreen/back");
        game.Wait(60);
        Assert.That(chat.Transcript, Has.Count.GreaterThan(read.Count));
        Assert.That(reminder.WasAsked, Is.False);

        Game.ReminderManager.AddReminder(reminder);
        game.Wait(60);
        Assert.That(reminder.WasAsked);
    }

    [Test]
    public void A_cancelled_payment_leaves_the_offer_and_a_paid_drum_stops_on_the_prize()
    {
        using var game = TestGame.Start(Rigged());
        HoldGems(10);
        Manager.TryShowLuckyChance();
        game.Click("lucky_chance_spin");
        game.Click("cancel_button");
        game.Click("lucky_chance_spin");
        game.Click("store_dialog_pay");
        game.ClickOk();

        game.Wait(6);
        Assert.That((Game.Player.Gems, GemsOnCounter), Is.EqualTo((1010, 10)));
        game.Expect<AnimatedRewardPopup>();
        Assert.That(game.Expect<SpinningDrum>().Angle, Is.EqualTo((2 + 4 * 5 + 1) * 120));
        Assert.That(game.Expect<SpinningDrum>().Shown, Is.SameAs(Art.Gem));
        game.Click("reward_collect");
        game.ExpectGone("LuckyChanceScreen");
        Assert.That(GemsOnCounter, Is.EqualTo(1010));

        Manager.TryShowLuckyChance(isCheat: true);
        game.Click("lucky_chance_spin");
        game.Click("cancel_button");
        game.Expect("lucky_chance_spin");
    }

    [Test]
    public void A_payment_that_comes_while_the_drum_turns_gets_its_own()
    {
        using var game = TestGame.Start(Rigged());
        Manager.TryShowLuckyChance();
        game.Click("lucky_chance_spin");
        game.Click("store_dialog_pay");
        game.ClickOk();
        Game.BankController.PurchaseProduct(Manager.GetActiveSpinGroup().sku, new("test"));
        game.Click("store_dialog_pay");
        game.Click("reward_collect");
        game.ExpectGone("LuckyChanceScreen");

        game.ClickOk();
        game.Click("reward_collect");
        game.ExpectGone("LuckyChanceScreen");
    }

    [Test]
    public void Each_days_purchases_climb_the_ladder()
    {
        using var game = TestGame.Start(Offer());
        var steps = Offer().spinGroups.ConvertAll(group => group.sku);
        List<int> offered = [];
        for (var purchase = 0; purchase < 5; purchase++)
        {
            offered.Add(steps.IndexOf(Manager.GetActiveSpinGroup().sku));
            game.Buy(steps[offered[^1]]);
        }
        game.Pass(TimeSpan.FromDays(1));

        Assert.That(offered, Is.EqualTo([0, 1, 1, 2, 2]));
        Assert.That(Manager.GetActiveSpinGroup().sku, Is.EqualTo(steps[0]));
    }

    [Test]
    public void A_payment_that_arrives_at_the_next_launch_wins_what_was_offered_whatever_the_switch([Values] bool isEnabled)
    {
        var general = new BalanceGeneralVars { AmountStartScreensToShow = -1, IsQuietAfterPopup = true };
        using var game = TestGame.Start(new TestSetup { Sections = [Rigged(), general], ShowsStartPopups = true });
        Game.Storage.GetOrNew<StartScreensData>().hadPopup = true;
        var gems = Game.Player.Gems;
        Manager.TryShowLuckyChance();
        game.Click("lucky_chance_spin");
        game.Click("store_dialog_pending");
        var changed = Offer();
        changed.isEnabled = isEnabled;
        changed.spinGroups[0].spinRewards = [new(1, new(CurrencyType.Gems, 1))];
        Game.Platform.RemoteConfig.Publish(changed);

        game.Kill(after: TimeSpan.FromHours(7));
        game.WaitUntil(() => Game.Player.Gems == gems + 1000);
        Assert.That(Manager.IsEnabled, Is.EqualTo(isEnabled));
        while (game.TopScreen is not LuckyChanceScreen)
        {
            game.Expect<PopupScreen>().CloseScreen();
            game.Wait(1);
        }
        game.Expect("AnimatedRewardPopup/1,000");
    }

    [Test]
    public void A_prize_that_the_start_had_no_turn_for_leaves_the_next_offer_alive_and_is_shown_after_a_chat(
        [Values("store_dialog_pending", "store_dialog_pay")] string payment)
    {
        using var game = TestGame.Start(Rigged());
        Manager.TryShowLuckyChance();
        game.Click("lucky_chance_spin");
        game.Click(payment);
        game.Settle();
        game.Kill(after: TimeSpan.FromHours(7));

        Manager.TryShowLuckyChance();
        game.Click("lucky_chance_spin");
        game.Click("cancel_button");
        game.Expect("lucky_chance_spin");

        game.CloseTopScreen();
        TestChat.Open(game).Close();
        game.Expect("AnimatedRewardPopup/1,000");
        game.Click("reward_collect");
        game.Kill();
        Assert.That(Manager.ShowScreenInQueue(), Is.Null, "it has been seen");
    }

    sealed class WatchedReminder() : Reminder(ReminderType.QuestCompleted)
    {
        public bool WasAsked { get; private set; }

        public override bool CanBeShown()
        {
            WasAsked = true;
            return false;
        }

        public override ReminderPlate CreatePlate() => throw new NotSupportedException();
    }
}
