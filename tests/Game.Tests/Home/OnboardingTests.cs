namespace Velvetine.Tests;

public class OnboardingTests
{
    static readonly string[] Interests = ["interest_music", "interest_art", "interest_pets", "interest_coffee", "interest_wine"];

    [Test]
    public void A_new_player_makes_a_profile_collects_the_bonus_once_and_finds_all_again()
    {
        using var game = AtSecondStage();
        game.Click("gender_male");
        game.Click("btn_continue");
        game.Click("zodiac_virgo");
        game.Click("btn_continue");
        Array.ForEach(Interests, game.Click);
        Assert.That(game.Expect("interest_books").GetInParents<Choice>()?.Interactable, Is.False);

        game.Click("back");
        game.Expect("Step 3 of 4");
        game.Click("btn_continue");
        game.Click("onboarding_done");
        game.Expect<WelcomeBonusScreen>();
        Assert.That(Sent.Named("registration_completed"), Has.Count.EqualTo(1));

        game.Kill();
        game.Click("welcome_bonus_collect");
        game.Kill();
        game.Wait(1);
        Assert.That(game.All<WelcomeBonusScreen>().Count + game.All<CharacterSelectionScreen>().Count, Is.Zero);
        Assert.That((Game.Player.Name, Game.Player.Gems, Game.Player.CurrentAvatarId), Is.EqualTo(("Robin", 300, "woman_2")));
        Assert.That((Game.Player.PreferredGender, Game.Player.Zodiacs), Is.EqualTo((Gender.Male, Zodiacs.Virgo)));
        Assert.That(Game.Player.Interests, Is.EqualTo(Interests));
    }

    [Test]
    public void The_first_stage_waits_for_a_real_name_and_has_no_way_round_it()
    {
        using var game = AtFirstStage();
        game.Type("   ");
        game.Click("man_1");
        Assert.That(new[] { "onboarding_name_continue", "back", "onboarding_skip" }.Where(game.Sees), Is.Empty);
    }

    [Test]
    public void Whoever_closes_the_window_in_between_need_not_answer_again()
    {
        using var game = AtSecondStage();
        game.Click("gender_male");
        game.Click("btn_continue");
        game.Restart();
        game.Click("onboarding_name_continue");
        game.Click("btn_continue");
        game.Expect("Step 3 of 4");
        Assert.That((Game.Player.Name, Game.Player.PreferredGender), Is.EqualTo(("Robin", Gender.Male)));
    }

    [Test]
    public void The_name_field_takes_the_keyboard_only_once_that_is_free()
    {
        using var game = AtSecondStage();
        var locker = Stage.Root.Attach(new UIKeyboardLocker());
        game.Click("back");
        game.Wait(1);
        Assert.That(Keyboard.Focus, Is.Null);

        locker.Destroy();
        game.WaitUntil(() => Keyboard.Focus is Field { Value: "Robin" });
    }

    [Test]
    public void Skipping_answers_this_stage_and_the_later_ones_and_leads_through_the_welcome_to_the_deck()
    {
        using var game = AtSecondStage();
        game.Click("gender_male");
        game.Click("onboarding_skip");
        game.Click("skip_onboarding_stay".Localize());
        Skip(game);
        Assert.That((Game.Player.Name, Game.Player.PreferredGender), Is.EqualTo(("Robin", Gender.Female)));
        Assert.That(Game.Player.Interests, Is.Unique.And.Length.EqualTo(5));

        game.Click("welcome_bonus_collect");
        game.WaitUntil(() => game.TopScreen is not WelcomeBonusScreen);
        Assert.That(game.TopScreen, Is.InstanceOf<CharacterSelectionScreen>(), "nobody has seen the first card yet");
        game.WaitUntil(() => Game.StartScreensQueueManager.IsQueueEnded);
        game.Click("nav_profile");
        game.Expect<ProfileTab>();
    }

    [TestCase(0, 300)]
    [TestCase(2, 0)]
    public void A_configured_bonus_replaces_the_gems_unless_it_is_empty(int boosterHours, int gems)
    {
        Reward[] rewards = boosterHours > 0 ? [new(CurrencyType.Booster, boosterHours)] : [];
        var config = new { isEnabled = true, bonusElements = new[] { new { gender = Gender.Female, rewards } } };
        using var game = AtSecondStage(Json.Read<WelcomeBonusConfig>(Json.Write(config)));
        Skip(game);
        game.Click("welcome_bonus_collect");
        game.ExpectGone(nameof(WelcomeBonusScreen));

        Assert.That(Game.Player.Gems, Is.EqualTo(gems));
        Assert.That(Math.Max(0, Game.BoosterManager.TimeLeft().TotalHours), Is.EqualTo(boosterHours).Within(0.1));
    }

    static TestGame AtFirstStage(params ConfigBase[] sections)
    {
        var game = TestGame.Start(new TestSetup { IsNewPlayer = true, Sections = sections });
        game.Click("popup_gdpr_ok");
        game.Expect<StartGameScreenVN>();
        return game;
    }

    static TestGame AtSecondStage(params ConfigBase[] sections)
    {
        var game = AtFirstStage(sections);
        game.Type("  Robin ");
        game.Click("woman_2");
        game.Click("onboarding_name_continue");
        return game;
    }

    static void Skip(TestGame game)
    {
        game.Click("onboarding_skip");
        game.Click("skip_onboarding_skip".Localize());
    }
}
