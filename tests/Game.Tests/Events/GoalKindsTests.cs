using static Velvetine.ChatActionType;
using static Velvetine.Tests.DeckSteps;

namespace Velvetine.Tests;

/// <summary>What each kind of quest and achievement counts, and the settings that ship for them.</summary>
public class GoalKindsTests
{
    const int FarGoal = 1000;

    /// <summary>Something that the player does, and all that it counts for; achievements without their suffix.</summary>
    static IEnumerable<(Action<TestGame> Act, string[] Counts)> Deeds =>
    [
        (_ => Deck.TryLikeCurrentCharacter(), [QuestIds.LikeProfiles, QuestIds.GetMatch, "MakeSwipes", "GetMatches"]),
        (_ => Deck.TryLikeCurrentCharacter(), [QuestIds.LikeProfiles, "MakeSwipes"]),
        (_ => Deck.DislikeCharacter(Deck.GetCharsInQueue()[0]), ["MakeSwipes"]),
        (LikeBlindDate, [QuestIds.LikeProfiles, QuestIds.GetMatch, QuestIds.OpenBlindDate, "MakeSwipes", "GetMatches"]),
        (_ => Game.PremiumCharactersManager.PurchaseOneTimePass(Cast.Character("leo"), PremiumCharacterMatchSource.DECK),
            [QuestIds.GetMatch, QuestIds.GetPremiumMatch, "GetMatches"]),
        (game => TestChat.Open(game, "leo").Close(), ["StartPremiumChat"]),
        (ChatAnewWithLeo, []),
        (game => TestChat.Open(game, "chloe").Close(), ["StartEpicChat"]),
        (game => TestChat.Open(game, "vera").Close(), ["StartUltimateChat"]),
        (InChat(FreeMessageSent), [QuestIds.SendMessage, "SendFreeMessages"]),
        (InChat(PremiumMessageSent), [QuestIds.SendMessage, QuestIds.UsePremiumOption, "SendPremiumMessages"]),
        (InChat(EmojiReactionSent), [QuestIds.SendEmoji, "SendEmojiReactions"]),
        (InChat(BlowKissSent), [QuestIds.SendBlowKiss, "SendBlowKiss"]),
        (InChat(BlowKissReduced), [QuestIds.ReduceBlowKissTime, "ReduceBlowKissTime"]),
        (InChat(CutsceneCompleted), [QuestIds.CompleteCutscene, "GoOnDates"]),
        (InChat(PhotoRevealed), [QuestIds.UnlockPhoto, "RevealPhoto"]),
        (InChat(HotPhotoRevealed), [QuestIds.UnlockHotPhoto, "RevealExtraHotPhoto"]),
        (InChat(VoiceMessageUnlocked), [QuestIds.UnlockVoiceMessage, "UnlockVoiceMessages"]),
        (InChat(HotVoiceMessageUnlocked), [QuestIds.UnlockHotVoiceMessage, "UnlockExtraHotVoiceMessages"]),
        (InChat(RelationshipImprovedRewardCollected),
            [QuestIds.CollectImprovedRewardForRelationshipGrowth, "CollectImprovedRewardForRelationshipGrowth"]),
        (InChat(RelationshipLevelIncreased), ["LevelUpRelationship"]),
        (InChat(ChatMinutePassed), ["ChatForHours"]),
        (InChat(ChatSessionCompleted), ["CompleteChatSession"]),
        (InChat(ChatStoryCompleted), ["CompleteCharactersToEnd"]),
        (InChat(BlindDateChatStarted), ["StartBlindDateChat"]),
        (_ => Game.Player.NoteVisit(), []),
        (VisitOnANewDay, ["PlayGameForDays"]),
        (_ => Game.WheelOfFortuneManager.TrySpin(SpinType.Free), [QuestIds.UseWheelOfFortune, QuestIds.UseWheelOfFortune]),
        (_ => MiniGameSteps.Report(MiniGamesIds.MatchingPairs, level: 0, MiniGameState.Lost), []),
        (_ => MiniGameSteps.WinLadder(MiniGamesIds.MatchingPairs), [QuestIds.WinAnyMiniGame, "WinMatchingPairsRounds"]),
        (_ => MiniGameSteps.WinLadder(MiniGamesIds.SlidePuzzle), [QuestIds.WinAnyMiniGame, "WinSlidePuzzleRounds"]),
        (_ => Game.MiniGamesManager.ClaimMiniGameStreak(MiniGamesIds.MatchingPairs), ["CollectMatchingPairsStreakPrizes"]),
        (_ => Game.MiniGamesManager.ClaimMiniGameStreak(MiniGamesIds.SlidePuzzle), ["CollectSlidePuzzleStreakPrizes"]),
        (_ => QuestRoutes.VisitUrl(), [QuestIds.UniversalCrossPromo, "CompleteDailyQuests"]),
        (_ => Game.CrossPromoManager.OpenCrossPromoStorePage(CrossPromoAppType.Pimbrook, "test"), ["PimbrookDownload"]),
        (WatchStoreVideo, [QuestIds.CollectFreeGemsReward]),
        (_ => Game.AdCarouselManager.ClaimSelectedItem(), [QuestIds.CollectAdCarouselReward, "CollectAdCarouselReward"]),
        (BuyGems, [QuestIds.MakeAnyPurchase, "MakeShopPurchases"]),
        (game => TopUp(game, bonusId: 0), []),
        (game => TopUp(game, TopUpsManager.FreeTopUpBonusId), ["TopUpWelcomeBonus"]),
    ];

    static void ChatAnewWithLeo(TestGame game)
    {
        Game.ChatsManager.ResetChatHistory("leo");
        TestChat.Open(game, "leo").Close();
    }

    static void VisitOnANewDay(TestGame game)
    {
        Game.Storage.GetOrNew<PlayerData>().lastVisitDay = default;
        Game.Player.NoteVisit();
    }

    static QuestsConfig ShippedQuests => ConfigToolHelper.ReadDefault<QuestsConfig>();

    static AchievementConfig[] ShippedAchievements => ConfigToolHelper.ReadDefault<AchievementsConfig>().Achievements!;

    [Test]
    public void Each_deed_counts_for_its_kinds_and_for_no_others()
    {
        var quests = QuestTests.Daily([
            .. QuestKinds.All.Select(kind => (kind.Id, kind.Id == QuestIds.UniversalCrossPromo ? 1 : FarGoal))]);
        var achievements = AchievementTests.Levels([.. AchievementKinds.All.Select(kind => (kind.Id, new float[] { FarGoal }))]);
        using var game = TestGame.Start(new TestSetup
        {
            Sections = [quests, achievements, AdCarouselTests.Config(items: 1), StartingWith("noah", "ruth", "otis", "zoe")],
            Adverts = AdvertMode.Emulator,
        });
        TestChat.Open(game).Close(); // photos and voices to unlock
        game.Restart();
        Game.Player.Gems = FarGoal;

        foreach (var (index, (act, counts)) in Deeds.Index())
        {
            var before = Counters();
            act(game);
            var counted = Counters().Except(before).Select(counter => counter.Id.Replace("Achievement", ""));
            Assert.That(counted, Is.EquivalentTo(counts), $"deed {index}");
        }
        Assert.That(Counters().Count(counter => counter.Value > 0),
            Is.EqualTo(QuestKinds.All.Count + AchievementKinds.All.Count), "every kind exists and has a deed");
    }

    [Test]
    public void Everything_that_ships_has_its_texts_and_its_icon()
    {
        using var game = TestGame.Start();
        var settings = Array.ConvertAll(ShippedAchievements, it => AchievementsSettings.GetSettingsForAchievement(it.Id));
        string?[] keys =
        [
            .. ShippedQuests.quests!.SelectMany(quest => new[] { 1, 3, 5 }.Select(quest.TitleKeyFor)),
            .. settings.SelectMany(it => new float[] { 1, 5 }.Select(it.SelectLabelKey)),
            .. settings.Select(it => it.ActionDescriptionLocalizationKey),
        ];

        Assert.That(keys.OfType<string>().Except(LocalizationData.BuiltIn.translationDictionary["EN"].Keys), Is.Empty);
        Assert.That(settings.Select(it => Icons.Named(it.Icon).Outline), Has.None.Null);
        Assert.That(QuestKinds.All.Select(kind => QuestsSettings.IconOf(kind.Id)), Is.Unique.And.None.EqualTo(Icons.Star));
        Assert.That(ShippedQuests.quests!.Select(quest => quest.id), Is.SubsetOf(QuestKinds.All.Select(kind => kind.Id)));
        Assert.That(AchievementKinds.All.Select(kind => kind.Id), Is.SubsetOf(settings.Select(it => it.Id)));
    }

    [Test]
    public void A_player_who_never_pays_has_five_quests_every_day_and_can_fill_the_card_on_five()
    {
        string[] free =
        [
            QuestIds.LikeProfiles, QuestIds.SendMessage, QuestIds.SendEmoji, QuestIds.UseWheelOfFortune, QuestIds.WinAnyMiniGame,
        ];
        string[] forVideos = [QuestIds.CollectFreeGemsReward, QuestIds.CollectAdCarouselReward];
        var week = Enum.GetValues<DayOfWeek>()
            .Select(day => ShippedQuests.quests!.Where(quest => quest.GetQuestCondition(day) != null).Select(quest => quest.id))
            .ToList();

        Assert.That(week, Has.All.SupersetOf(free));
        Assert.That(week.Count(day => !day.Except([.. free, .. forVideos]).Any()), Is.EqualTo(5));
    }

    [Test]
    public void Half_of_the_quests_take_a_season_pass_to_its_last_level()
    {
        var passes = ConfigToolHelper.ReadDefault<DatingPassConfig>();
        var questsADay = Enum.GetValues<DayOfWeek>()
            .Average(day => ShippedQuests.quests!.Count(quest => quest.GetQuestCondition(day) != null));
        foreach (var pass in new[] { passes.crushPass!, passes.lovePass! })
            Assert.That(pass.pointsRequirements.Sum(), Is.AtMost(pass.durationDays * questsADay / 2), pass.sku);
    }

    static List<(string Id, float Value)> Counters() =>
    [
        .. Game.QuestsManager.RegularQuests.Select(quest => (quest.Id, (float)quest.Counter)),
        .. Game.AchievementsManager.Achievements.Select(it => (it.Id, it.CurrentProgress)),
    ];

    static Action<TestGame> InChat(ChatActionType action) => _ => Game.ChatsManager.RegisterChatAction(action);

    static void LikeBlindDate(TestGame _)
    {
        Game.Storage.GetOrNew<CharactersStoreData>().charQueue[0].IsBlindDate = true;
        Deck.TryLikeCurrentCharacter();
    }

    static void WatchStoreVideo(TestGame game)
    {
        Game.ScreenManager.CloseScreensExceptMain();
        QuestRoutes.GoToShopGems();
        game.Click("FreeGems");
        game.WaitUntil(() => Sent.Named(EventNames.AdvRewardVideo).Count > 0);
        game.Settle();
    }

    static void BuyGems(TestGame game)
    {
        Game.Platform.Store.Outcome = PurchaseOutcome.Succeed;
        Game.BankController.PurchaseProduct(Shopping.SmallPack, new("test"));
        game.ClickOk();
    }

    static void TopUp(TestGame game, int bonusId)
    {
        game.Server.AddPayment(Shopping.Payload(gems: 50, bonusId: bonusId));
        game.Await(Game.TopUpsManager.GetTopUps());
    }
}
