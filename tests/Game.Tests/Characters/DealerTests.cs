using static Velvetine.Tests.DeckSteps;

namespace Velvetine.Tests;

public sealed class DealerTests
{
    [TestCase(0, 3)]
    [TestCase(6, 3)]
    [TestCase(10, 6)]
    [TestCase(14, 9)]
    [TestCase(15, 10)]
    [TestCase(40, 10)]
    public void Runs_of_stubs_grow_with_the_matches(int matches, int stubs) =>
        Assert.That(new SwipesConfig().CalculateNextStubsCount(matches), Is.EqualTo(stubs));

    [Test]
    public void Every_start_deck_has_four_stories_and_begins_with_one([Values] Gender preferred)
    {
        using var game = TestGame.Start();
        var start = Game.GameBalance.StartCharactersDeck.GetStartList(preferred)!.Select(Character).ToList();

        Assert.That(start, Has.None.Null);
        Assert.That(start.Count(Deck.IsCharCanBeMatched), Is.EqualTo(4));
        Assert.That(Deck.IsCharCanBeMatched(start[0]));
    }

    [Test]
    public void A_new_player_meets_an_epic_and_then_a_premium_between_runs_of_three_stubs([Values(1, 2, 3)] int seed)
    {
        using var game = TestGame.Start(
            new TestSetup { Seed = seed, Sections = [StartingWith(), new SwipesConfig { BlindDateDropChance = 0 }] });
        Game.Player.PreferredGender = Gender.Female;
        (Game.GameBalance.SwipesConfig.WomenPlayableyChance, Game.GameBalance.SwipesConfig.WomenDummyChance) = (1, 1);

        var dealt = Enumerable.Range(0, 10).Select(_ => KindOf(Deck.Dealer.AddCharacterToPool()!));
        Assert.That(string.Concat(dealt), Is.EqualTo("sssECsssPC"));

        for (var i = 0; i < 300; i++)
        {
            if (Queue.Count > 1)
                Deck.DislikeCharacter(Deck.GetCharsInQueue()[0]);
            if (Queue.Count < 3)
                Assert.That(Deck.Dealer.AddCharacterToPool(), Has.Property("SexTag").EqualTo(SexTags.Female));
            Assert.That(Queue, Is.Unique);
        }

        static char KindOf(ISwipeableObject card) =>
            card.IsPremium ? 'P' : !card.IsCommon ? 'E' : Deck.IsCharCanBeMatched(card) ? 'C' : 's';
    }

    [Test]
    public void Who_likes_both_sexes_and_has_met_all_women_meets_as_many_people_as_before()
    {
        using var game = TestGame.Start(new TestSetup { Shipped = [FirebaseNames.SwipesConfig] });
        Game.Player.PreferredGender = Gender.Female;
        MeetEverybody();
        Game.Player.PreferredGender = Gender.Everyone;
        DislikeAll();

        Deck.Dealer.FillUp(24);
        var cards = Deck.GetCharsInQueue().Select(card => Deck.IsCharCanBeMatched(card) ? '+' : '-');
        Assert.That(string.Concat(cards), Does.Not.Contain("---"));
    }

    [Test]
    public void The_queue_outlasts_a_restart_and_is_dealt_anew_for_another_gender()
    {
        using var game = TestGame.Start();
        var before = Queue;
        game.Restart();
        Assert.That(Queue, Is.EqualTo(before));

        Game.Player.SetPreferredGender(Gender.Male);
        Assert.That(Deck.GetCommonCharactersInQueueCount(), Is.EqualTo(before.Count));
        Assert.That(Queue.Select(Character), Has.All.Property("SexTag").EqualTo(SexTags.Male));
        game.Expect(Queue[0]);
        Assert.That(game.Sees(before[0]), Is.False);
    }

    [Test]
    public void A_blind_date_comes_once_a_run_and_keeps_its_mark_through_dislike_return_and_like()
    {
        using var game = TestGame.Start(StartingWith("mei"), new SwipesConfig { BlindDateDropChance = 1 });
        Game.Player.PreferredGender = Gender.Female;
        DislikeAll();
        Assert.That(Deck.Dealer.AddCharacterToPool()?.Id, Is.EqualTo("mei"));

        DislikeAll();
        Assert.That(StateOf("mei"), Is.EqualTo(CharacterState.BlindDateDisliked));
        Deck.AddCharacterToTopQueue(Character("mei"), isSaveBlindDate: true);
        Deck.TryLikeCurrentCharacter();
        Assert.That(Deck.IsBlindDateByCharId("mei") && Deck.IsPendingMatch(Character("mei")));

        Game.Player.PreferredGender = Gender.Everyone;
        for (var i = 0; i < 40; i++)
        {
            Assert.That(Deck.IsBlindDateByCharId(Deck.Dealer.AddCharacterToPool()!.Id), Is.False);
            DislikeAll();
        }
    }

    [Test]
    public void Somebody_the_player_has_parted_from_is_no_blind_date()
    {
        using var game = TestGame.Start(StartingWith("mei"), new SwipesConfig { BlindDateDropChance = 1 });
        Game.Player.PreferredGender = Gender.Female;
        Deck.CompleteMatch(Character("mei"));
        Game.ChatsManager.Unmatch("mei");
        Assert.That(Deck.IsBlindDateByCharId(Deck.Dealer.AddCharacterToPool()!.Id), Is.False);
    }

    [Test]
    public void Whom_the_player_no_longer_wants_to_meet_is_no_blind_date()
    {
        using var game = TestGame.Start(StartingWith("imani"), new SwipesConfig { BlindDateDropChance = 1 });
        Game.Player.PreferredGender = Gender.Female;
        DislikeAll();
        Game.Player.IsLgbtPreferred = false;
        Assert.That(Deck.IsBlindDateByCharId(Deck.Dealer.AddCharacterToPool()!.Id), Is.False);
    }

    [Test]
    public void A_match_makes_dummies_of_its_twins_and_hides_the_premium_ones_from_every_deal()
    {
        using var content = new ScratchFolder();
        foreach (var (id, type) in new[] { ("twin", "common"), ("rich_twin", "premium") })
        {
            var folder = Directory.CreateDirectory(Path.Combine(content.Path, "characters", id));
            File.WriteAllText(Path.Combine(folder.FullName, "character.json"), $$"""
                { "sexTag": "female", "zodiac": "Leo", "characterType": "{{type}}", "story": "mei", "picturesOf": "mei",
                  "texts": { "en": { "name": "May", "nameShort": "May", "descriptionShort": "Hi", "descriptionLong": "Hi" } } }
                """);
        }
        using var game = TestGame.Start(new TestSetup { ExtraContent = content.Path, Sections = [StartingWith("mei", "twin")] });
        Deck.TryLikeCurrentCharacter();
        Deck.TryLikeCurrentCharacter();
        Assert.That((StateOf("mei"), StateOf("twin")), Is.EqualTo((CharacterState.PendingMatch, CharacterState.Disliked)));

        Deck.CompleteMatch(Character("mei"));
        game.Restart();
        Deck.Dealer.FillUp(1000);
        Assert.That(Character("twin").IsDummy && !Character("mei").IsDummy);
        Assert.That(Queue, Does.Contain("twin").And.Not.Contain("rich_twin"));
    }

    [Test]
    public void Mechanics_take_turns_in_the_middle_of_a_run_by_priority()
    {
        using var game = TestGame.Start(StartingWith(), new SwipesConfig { BlindDateDropChance = 0 });
        MechanicInfo[] cards = [new() { id = "wheel", priority = 1 }, new() { id = "calendar", priority = 2 }];
        var mechanics = new SwipeableMechanicsManager(
            Game.Storage, new() { mechanics = cards }, [new EagerFeature("wheel"), new EagerFeature("calendar")]);
        game.Click("nav_profile");
        using (var deck = StartDeck())
        {
            deck.Dealer.AddCharacters(12);
            Assert.That(Mechanics(deck), Is.EqualTo(["calendar", "wheel"]));
            Assert.That(deck.GetCommonCharactersInQueueCount(), Is.EqualTo(12));
        }

        // However few cards an evening has, each gets its turn.
        List<string> dealt = [];
        for (var evening = 0; evening < 3; evening++)
        {
            using var deck = StartDeck();
            deck.GetCharsInQueue().ForEach(deck.DislikeCharacter);
            while (!Mechanics(deck).Any())
                deck.Dealer.AddCharacterToPool();
            dealt.AddRange(Mechanics(deck));
        }
        Assert.That(dealt, Is.EqualTo(["calendar", "wheel", "calendar"]));

        SwipesManager StartDeck()
        {
            var deck = new SwipesManager(Game.Storage, Game.GameBalance, Game.TimeManager, mechanics);
            deck.InitOnStart();
            return deck;
        }

        static IEnumerable<string> Mechanics(SwipesManager deck) =>
            deck.GetCharsInQueue().Where(card => card.IsNotCharacter).Select(card => card.Id);
    }

    [Test]
    public void A_limited_match_that_is_left_waiting_returns_to_the_pool()
    {
        using var game = TestGame.Start(StartingWith("mei", "tom"), new BalanceGeneralVars { HoursTillMatchReset = 2 });
        Deck.TryLikeCurrentCharacter();
        game.Pass(TimeSpan.FromHours(1.9));
        Assert.That(Deck.GetPendingMatchesNumber(), Is.EqualTo(1));

        game.Pass(TimeSpan.FromHours(0.2));
        Assert.That((Deck.GetPendingMatchesNumber(), StateOf("mei")), Is.EqualTo((0, CharacterState.InPool)));
    }

    sealed class EagerFeature(string id) : ISwipesCardManager
    {
        public bool IsEnabled => true;

        public string GetSwipesCardManagerId() => id;

        public bool NeedToAddSwipeableCard() => true;

        public bool OnSwipeRightAndKeepOrRemoveCard() => false;

        public void SwipeableCardAdded() { }
    }
}
