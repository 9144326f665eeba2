using static Velvetine.QuestIds;

namespace Velvetine.Tests;

public class QuestTests
{
    const int Pay = 10, FinalPay = 60;

    static QuestsManager Quests => Game.QuestsManager;

    static IEnumerable<string> Today => Quests.RegularQuests.Select(quest => quest.Id);

    /// <summary>The same quests on every day, with their priorities in the order given.</summary>
    public static QuestsConfig Daily(params (string Id, int Target)[] quests) => new()
    {
        quests = [.. quests.Select((quest, index) => new QuestConfig
        {
            id = quest.Id,
            priority = index,
            singleTitleLocalizationKey = "quest_like_one",
            multipleLowTitleLocalizationKey = "quest_like",
            multipleTitleLocalizationKey = "quest_like",
            questConditions = [
                new()
                {
                    daysOfWeek = Enum.GetValues<DayOfWeek>(),
                    actionsCountToComplete = quest.Target,
                    reward = new(CurrencyType.Gems, Pay),
                },
            ],
        })],
    };

    [Test]
    public void Claims_change_the_order_and_each_reward_is_paid_once()
    {
        var config = Daily((SendMessage, 1), (SendBlowKiss, 1), (SendEmoji, 1), (CompleteCutscene, 1));
        config.quests![0].priority = 9;
        using var game = TestGame.Start(config);
        Do(SendBlowKiss, CompleteCutscene);
        game.Click("nav_activities");
        game.Click("activities_tab_quests");
        Assert.That(Rows(game), Is.EqualTo([SendBlowKiss, CompleteCutscene, SendEmoji, SendMessage]));
        Assert.That(Game.MainNavigationBar[NavigationState.Activities].Badge.Count, Is.EqualTo(2));

        game.Click($"{SendBlowKiss}/claim");
        Assert.That(Rows(game), Is.EqualTo([CompleteCutscene, SendEmoji, SendMessage, SendBlowKiss]));
        Quests.ClaimQuestReward(Quests.FindQuest(SendBlowKiss)!);
        Quests.ClaimQuestReward(Quests.FindQuest(SendEmoji)!);
        Quests.ClaimFinalReward();
        Assert.That(Game.Player.Gems, Is.EqualTo(Pay), "neither twice nor unfinished");

        Do(SendEmoji, SendMessage);
        game.Click("QuestsProgressBanner/claim");
        game.Kill();
        Quests.ClaimFinalReward();
        Assert.That((Game.Player.Gems, Quests.GetQuestsCount()), Is.EqualTo((Pay + FinalPay, (4, 1, 4))));
    }

    [Test]
    public void Whoever_clicks_on_in_one_place_collects_every_reward_and_stays_there([Values(0.35, 0.5)] double pause)
    {
        using var game = TestGame.Start(Daily((SendBlowKiss, 1), (CompleteCutscene, 1), (SendEmoji, 1), (LikeProfiles, 1)));
        Do(SendBlowKiss, CompleteCutscene, SendEmoji);
        game.Click("nav_activities");
        game.Click("activities_tab_quests");
        game.Click($"{SendBlowKiss}/claim");
        for (var i = 0; i < 4; i++)
        {
            game.Wait(pause);
            game.ClickAt(Pointer.Position);
        }
        Assert.That((Game.Player.Gems, game.TopScreen?.GetType()), Is.EqualTo((3 * Pay, typeof(ActivitiesScreen))));
    }

    [Test]
    public void Midnight_swaps_the_set_under_the_eyes_of_the_player()
    {
        var config = Daily((SendEmoji, 1), (SendMessage, 1), (SendBlowKiss, 1));
        config.quests![2].questConditions[0].daysOfWeek = [HeadlessHost.DefaultStart.ToLocalTime().DayOfWeek];
        using var game = TestGame.Start(config);
        Do(SendEmoji, SendMessage, SendBlowKiss);
        var unclaimed = Quests.FindQuest(SendMessage)!;
        game.Click("nav_activities");
        game.Click("activities_tab_quests");
        game.Click($"{SendEmoji}/claim");
        game.Click("QuestsProgressBanner/claim");

        game.Pass(Quests.ExpirationTimeForDaily - Game.TimeManager.Now + TimeSpan.FromSeconds(1));
        Assert.That(Rows(game), Is.EqualTo([SendEmoji, SendMessage]));
        Assert.That((Quests.GetQuestsCount(), Quests.FinalRewardData.isClaimed), Is.EqualTo(((0, 0, 2), false)));
        Assert.That(Quests.ClaimQuestReward(unclaimed).IsEmpty, "yesterday's reward is gone");

        Do(SendEmoji);
        game.Click($"{SendEmoji}/claim");
        Assert.That(Game.Player.Gems, Is.EqualTo(2 * Pay + FinalPay));
    }

    [Test]
    public void A_refused_quest_joins_at_a_restart_and_once_completed_it_stays([Values] bool isCardClaimed)
    {
        using var game = TestGame.Start(Daily((UnlockPhoto, 1)));
        Assert.That(Today, Is.Empty);
        if (isCardClaimed)
            Quests.ClaimFinalReward();
        TestChat.Open(game).Close();
        game.Restart();
        Assert.That(Today.Count(), Is.EqualTo(isCardClaimed ? 0 : 1));

        QuestRoutes.TryGoToGallery();
        game.Expect<CharacterGalleryScreen>();
        var mei = Cast.Character("mei");
        foreach (var photo in Game.ChatsManager.GetCharPhotos(mei))
            photo.status = ChatPhotoStatus.OpenedPaid;
        Do(UnlockPhoto);
        game.Restart();
        Assert.That(Quests.CountCompletedNotClaimedQuests(), Is.EqualTo(isCardClaimed ? 0 : 1));
    }

    [Test]
    public void No_quest_asks_for_an_ordinary_photo_when_only_hot_ones_are_locked()
    {
        using var game = TestGame.Start(Daily((UnlockPhoto, 1), (UnlockHotPhoto, 1)));
        TestChat.Open(game).Close();
        var mei = Cast.Character("mei");
        foreach (var photo in Game.ChatsManager.GetCharPhotos(mei).Where(photo => !mei.HotPhotos.Contains(photo.name)))
            photo.status = ChatPhotoStatus.OpenedPaid;
        game.Restart();
        Assert.That(Today, Is.EqualTo([UnlockHotPhoto]));
    }

    [Test]
    public void Changed_targets_complete_what_has_passed_them_and_reopen_nothing()
    {
        using var game = TestGame.Start(Daily((SendMessage, 9), (SendEmoji, 1)));
        Do(SendMessage, SendMessage, SendMessage, SendMessage, SendMessage, SendEmoji, SendEmoji);
        game.Restart(meanwhile: () => Game.Platform.RemoteConfig.Publish(Daily((SendMessage, 3), (SendEmoji, 4))));

        Assert.That(Quests.RegularQuests.Select(quest => (quest.TargetCount, quest.IsCompleted)),
            Is.EqualTo([(5, true), (1, true)]));
        Assert.That(Sent.Named(EventNames.DailyquestComplete), Is.Empty);
    }

    [Test]
    public void A_row_leads_to_where_its_quest_is_done()
    {
        using var game = TestGame.Start(Daily((GetPremiumMatch, 1), (SendMessage, 1), (MakeAnyPurchase, 1), (LikeProfiles, 1)));
        Follow(GetPremiumMatch, nameof(WallTab));
        Follow(SendMessage, nameof(CharacterChooserTab));
        Follow(MakeAnyPurchase, nameof(StoreScreen));
        Game.SwipesManager.LikeCharacter(Cast.Character("mei"), "test");
        Follow(SendMessage, nameof(ChatsTab));
        Follow(LikeProfiles, nameof(CharacterChooserTab));

        Do(LikeProfiles);
        game.Click("nav_activities");
        game.Click("activities_tab_quests");
        game.Click(LikeProfiles);
        Assert.That(game.TopScreen, Is.InstanceOf<ActivitiesScreen>(), "a completed quest leads nowhere");

        void Follow(string quest, string place)
        {
            game.Click("nav_activities");
            game.Click("activities_tab_quests");
            game.Click(quest);
            game.Expect(place);
            Assert.That(Game.ScreenManager.HasScreen<ActivitiesScreen>(), Is.False);
        }
    }

    [Test]
    public void Each_promoted_web_address_is_a_quest_until_it_has_been_visited()
    {
        using var game = TestGame.Start(Daily((UniversalCrossPromo, 1)), Promoting("https://one.example"));
        game.Click("nav_activities");
        game.Click("activities_tab_quests");
        game.Click("velvetine_crosspromo_cta");
        Assert.That(Game.Platform.Links.Opened, Is.EqualTo(["https://one.example"]));

        game.Restart();
        Assert.That(Quests.CountCompletedNotClaimedQuests(), Is.EqualTo(1));
        game.Restart(after: TimeSpan.FromDays(1));
        Assert.That(Today, Is.Empty);
        game.Restart(meanwhile: () => Game.Platform.RemoteConfig.Publish(Promoting("file:///bin/sh")));
        Assert.That(Today, Is.Empty);
        game.Restart(meanwhile: () => Game.Platform.RemoteConfig.Publish(Promoting("https://two.example")));
        Assert.That(Today, Is.Not.Empty);

        static UniversalCrossPromoConfig Promoting(string url) => new() { isEnabled = true, url = url };
    }

    [Test]
    public void The_reminder_pays_once_and_over_a_chat_opens_a_hub_with_a_way_back()
    {
        using var chat = TestChat.Open(setup: new()
        {
            Sections = [Daily((SendBlowKiss, 1), (CompleteCutscene, 1)), new RemindersConfig()],
        });
        var game = chat.Device;
        Do(SendBlowKiss);
        game.Click("QuestCompletedReminderPlate/claim");
        Assert.That((Game.Player.Gems, game.Sees("claim")), Is.EqualTo((Pay, false)));

        Do(CompleteCutscene);
        game.Click(game.Expect("QuestCompletedReminderPlate/claim", timeout: 30).GetInParents<ReminderPlate>()!);
        game.Click($"{CompleteCutscene}/claim");
        game.Click("ActivitiesScreen/back");
        Assert.That((Game.Player.Gems, game.TopScreen), Is.EqualTo((2 * Pay, chat.Screen)));
        Assert.That(game.ForgottenListeners, Is.Empty);
    }

    [TestCase("one", 1)]
    [TestCase("few", 3, 12, 22)]
    [TestCase("many", 5, 11, 21)]
    public void The_title_follows_the_last_digit(string key, params int[] targets)
    {
        var config = new QuestConfig
        {
            singleTitleLocalizationKey = "one",
            multipleLowTitleLocalizationKey = "few",
            multipleTitleLocalizationKey = "many",
        };
        Assert.That(targets.Select(config.TitleKeyFor), Has.All.EqualTo(key));
    }

    [Test]
    public void A_section_with_a_mistake_is_refused()
    {
        Action<QuestsConfig>[] mistakes =
        [
            config => config.defaultFinalReward = default,
            config => config.quests![0].id = " ",
            config => config.quests![0].multipleLowTitleLocalizationKey = "",
            config => config.quests![0].questConditions = [],
            config => config.quests![0].questConditions[0].daysOfWeek = [],
            config => config.quests![0].questConditions[0].actionsCountToComplete = 0,
            config => config.quests![0].questConditions[0].reward = default,
        ];
        foreach (var (index, mistake) in mistakes.Index())
        {
            var config = Daily((SendEmoji, 1));
            mistake(config);
            Assert.That(config.IsValid(), Is.False, $"mistake {index}");
        }
    }

    static void Do(params string[] quests) => Array.ForEach(quests, Quests.IncreaseCounter);

    static IEnumerable<string> Rows(TestGame game)
    {
        game.Settle();
        return game.All<DailyQuestUIElement>().OrderByDescending(row => row.Center.Y).Select(row => row.Quest.Id);
    }
}
