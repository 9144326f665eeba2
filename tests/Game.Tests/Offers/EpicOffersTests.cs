using static Velvetine.Tests.StreakEventTests;

namespace Velvetine.Tests;

/// <summary>The legendary offer, the card packs, the store's shelf and the VIP switch.</summary>
public class EpicOffersTests
{
    static LegendaryCharacterConversionOfferManager Legendary => Game.LegendaryCharacterConversionOfferManager;

    static List<CharacterPack> Packs => Game.CharactersCardsPackManager.GetAvailablePacks();

    static List<string> Owned =>
        Game.Storage.GetOrNew<EpicCharactersManager.EpicCharactersData>().purchasedEpicCharacters.ConvertAll(it => it.id);

    public static TestSetup Offering(Gender likes = Gender.Female, string language = "en") => new()
    {
        Shipped = [
            FirebaseNames.LegendaryCharacterConversionOfferConfig, FirebaseNames.CharactersPacksConfig,
            FirebaseNames.EpicRetentionEventConfig,
        ],
        Likes = likes,
        Language = language,
    };

    public static void WaitForAllOffers(TestGame game) => game.Restart(after: TimeSpan.FromDays(21));

    [Test]
    public void The_legendary_offer_starts_with_a_start_after_days_without_paying_and_follows_the_player()
    {
        using var game = TestGame.Start(Offering());
        PassDays(game, 15);
        game.Buy(Shopping.SmallPack);
        game.Restart(after: TimeSpan.FromDays(15));
        PassDays(game, 15);
        Assert.That(Legendary.IsOfferActive(), Is.False);

        game.Restart();
        Legendary.ShowOfferPopupOnStartIfNeeded();
        game.Expect("exl_offer_title");
        Game.Player.SetPreferredGender(Gender.Male);
        game.WaitUntil(() => game.Expect<OfferTicket>().Casting.Host == Legendary.Character!.Id);
        Assert.That(Legendary.Character!.SexTag, Is.EqualTo(SexTags.Male));

        PassDays(game, 27);
        game.ExpectGone("exl_offer_title");
        game.Restart(after: TimeSpan.FromHours(21));
        Assert.That(Legendary.IsOfferActive(), "the next wait counts from the offer's end");
        Assert.That(Legendary.ShowOfferPopupOnStartIfNeeded(), Is.Not.Null);
        game.Restart();
        Assert.That(Legendary.ShowOfferPopupOnStartIfNeeded(), Is.Null, "it greets once each time");
    }

    [Test]
    public void The_legendary_offer_breaks_the_quiet_after_a_popup_only_on_its_last_day()
    {
        var general = new BalanceGeneralVars { AmountStartScreensToShow = 2, IsQuietAfterPopup = true };
        using var game = TestGame.Start(Offering() with { Sections = [general], ShowsStartPopups = true });
        Assert.That(ComesAfter(days: 21), Is.False);
        Assert.That(ComesAfter(days: 6.5));

        bool ComesAfter(double days)
        {
            Game.Storage.GetOrNew<StartScreensData>().hadPopup = true;
            game.Restart(after: TimeSpan.FromDays(days));
            game.Expect<RetentionBonusPopup>().CloseScreen();
            game.Settle();
            return game.TopScreen is LegendaryCharacterConversionOfferPopup;
        }
    }

    [TestCase(3, 1, "vera leilani chloe ines", "vera chloe ines")]
    [TestCase(3, 0, "vera leilani chloe", "chloe vera leilani")]
    public void A_pack_takes_ultimate_characters_beyond_its_limit_only_for_want_of_epic_ones(
        int size, int limit, string candidates, string expected)
    {
        using var game = TestGame.Start();
        var config = new CharacterPackConfig { charactersAmount = size, maxUltimateCharactersAmount = limit };
        Assert.That(CharacterPack.Fill(config, candidates.Split().Select(Cast.Character)).Ids, Is.EqualTo(expected.Split()));
    }

    [Test]
    public void A_bought_pack_counts_its_chats_and_goes_when_all_were_opened()
    {
        using var game = TestGame.Start(Offering());
        Assert.That(Packs, Is.Empty);
        PassDays(game, 5);
        OpenEpicWall(game);
        game.Drag(nameof(WallCharactersCardsPackView), new Vector2(-700, 0));
        game.Settle();
        Assert.That(game.Expect<WallCharactersCardsPackView>().Page!.Pack.Ids, Has.Count.EqualTo(2));
        game.Expect("char_pack_value");
        game.StartEvent(GameEventIds.EpicCharactersLiveOpsSale);
        game.ExpectGone("char_pack_value");

        var gems = Game.Player.Gems;
        var reports = Sent.Named(EventNames.CharactersOfferChanged).Count;
        BuyPack(game);
        Assert.That(Game.Player.Gems - gems, Is.EqualTo(200));
        Assert.That(Sent.Named(EventNames.CharactersOfferChanged), Has.Count.EqualTo(reports + 1), "of the other pack");
        foreach (var left in (int[])[2, 1])
        {
            game.Expect($"{2 - left}/2");
            game.Settle();
            game.Click("char_pack_chat");
            game.Click("match_start_chat");
            game.Click("ChatHeader/back");
            OpenEpicWall(game);
        }
        Assert.That(Packs.Select(pack => pack.Config.charactersAmount), Is.EqualTo([3]));
    }

    [Test]
    public void Fetching_the_streaks_prize_reports_no_change_of_the_packs()
    {
        using var game = TestGame.Start(Running() with { Shipped = [FirebaseNames.CharactersPacksConfig] });
        var streak = Game.EpicRetentionEventManager;
        PassDays(game, 5);
        streak.Reset();
        streak.Data.streak = streak.Config.streakTargetCount - 1;
        DoQuests(streak.Config.questTargetCount);
        OpenEpicWall(game);

        var reports = Sent.Named(EventNames.CharactersOfferChanged).Count;
        game.Click("WallEpicRetentionEventWidget/open");
        game.Settle();
        game.Click("epic_retention_chat");
        game.Expect("match_start_chat");
        Assert.That((reports, Sent.Named(EventNames.CharactersOfferChanged).Count), Is.EqualTo((2, 2)));
    }

    [Test]
    public void A_pack_confirmed_at_a_later_start_replaces_whom_the_player_has_got_meanwhile()
    {
        using var game = TestGame.Start(Offering());
        var pack = LeaveAPackPending(game);
        Game.EpicCharactersManager.SetCharacterPurchased(pack.Ids[1], isSkuWithDiamonds: false);
        game.Restart(after: TimeSpan.FromHours(1));
        Assert.That(Owned, Has.Count.EqualTo(4).And.Unique.And.SupersetOf(pack.Ids));
        Assert.That(Game.ChatsManager.ChatsCount(), Is.EqualTo(4));
    }

    [Test]
    public void A_pack_that_is_withdrawn_while_its_payment_is_pending_still_brings_its_characters()
    {
        using var game = TestGame.Start(Offering());
        var pack = LeaveAPackPending(game);
        Game.GameBalance.CharactersPacksConfig.characterPackConfigs.Clear();
        game.Wait(DesktopStore.PendingTime.TotalSeconds);
        Assert.That(Owned, Is.EqualTo(pack.Ids));
    }

    [Test]
    public void The_legendary_offer_delivers_although_it_was_switched_off_while_its_payment_was_pending()
    {
        using var game = TestGame.Start(Offering());
        WaitForAllOffers(game);
        Game.Platform.Store.Outcome = PurchaseOutcome.Pending;
        Legendary.PurchaseOffer();
        game.Wait(1);

        var config = Game.GameBalance.LegendaryCharacterConversionOfferConfig;
        config.isEnabled = false;
        game.Kill(after: DesktopStore.PendingTime, meanwhile: () => Game.Platform.RemoteConfig.Publish(config));
        Assert.That((Owned.Count, Game.Player.Gems), Is.EqualTo((1, config.gems)));
    }

    [TestCase("alone")]
    [TestCase("legendary")]
    [TestCase("pack")]
    public void Whoever_is_being_paid_for_is_offered_nowhere_else_even_after_a_restart(string way)
    {
        using var game = TestGame.Start(Offering() with { Sections = [DatingPassTests.With(DatingPassTests.Epic)] });
        WaitForAllOffers(game);
        var (first, pack) = (Legendary.Character!, Packs[0]);
        List<string> ordered = way == "pack" ? pack.Ids : [first.Id];
        Assert.That(OnOffer(), Is.SupersetOf(ordered));

        Game.Platform.Store.Outcome = PurchaseOutcome.Pending;
        Order(way, first, pack);
        game.Wait(1);
        Assert.That(OnOffer().Intersect(ordered), Is.Empty);
        game.Kill();
        Assert.That(OnOffer().Intersect(ordered), Is.Empty);
        Assert.That(Legendary.IsOfferActive(), Is.EqualTo(way != "legendary"));

        Game.EpicCharactersManager.PurchaseCharacter(first, withDiamonds: false);
        game.Expect("payment_under_way".Localize());
        game.Restart(after: TimeSpan.FromMinutes(2));
        Assert.That(Owned, Is.EquivalentTo(ordered));
        Assert.That(OnOffer().Intersect(ordered), Is.Empty);
    }

    [Test]
    public void A_character_won_in_the_dating_pass_leaves_every_other_offer()
    {
        using var game = TestGame.Start(Offering() with { Sections = [DatingPassTests.With(DatingPassTests.Epic)] });
        WaitForAllOffers(game);
        game.Buy(DatingPassTests.CrushSku);
        var won = Game.DatingPassManager.GetCharacterInfo(DatingPassTests.Crush, 0)!;
        game.Await(Game.DatingPassManager.ClaimReward(DatingPassTests.Crush, 0));
        Assert.That(Owned, Is.EqualTo([won.Id]));
        Assert.That(OnOffer(), Is.Not.Empty.And.No.Member(won.Id));
    }

    [Test]
    public void A_premium_card_asks_to_be_opened_until_the_player_is_a_VIP()
    {
        using var game = TestGame.Start();
        StoreScreen.OpenStore(StoreTabId.Deals);
        var premium = Game.PremiumCharactersManager.GetCharacters();
        game.Expect<StoreScreen>().Add(new StoreCharacterWidget(premium, new StorePremiumCharacterItemFactory()));
        game.Expect("StoreCharacterWidget/premium_unlock");
        game.Buy(Shopping.VipMonth);
        game.Expect("StoreCharacterWidget/match_start_chat");
    }

    [Test]
    public void The_shelf_goes_round_and_the_switch_explains_the_discount()
    {
        using var game = TestGame.Start();
        StoreScreen.OpenStore(StoreTabId.Content);
        game.Settle();
        var shelf = game.Expect("EpicFemale").Get<StoreEpicCharacterWidget>()!.List;
        game.Drag(shelf, new Vector2(700, 0));
        Assert.That(shelf.SelectedIndex, Is.EqualTo(4));
        for (var page = 0; page < 14; page++)
            game.Drag(shelf, new Vector2(-300, 0), seconds: 0.1, fling: true);
        Assert.That(shelf.SelectedIndex, Is.EqualTo(3));
        shelf.SelectItem(7);
        game.Wait(1);
        Assert.That(shelf.SelectedIndex, Is.EqualTo(2));
        Assert.That(shelf.Content.Children, Has.Count.AtMost(3), "views are used again");
        game.Leave();
        game.Wait(5);
        Assert.That(shelf.SelectedIndex, Is.EqualTo(3));

        game.Click(shelf);
        Assert.That(game.Expect<EpicCharacterOfferScreen>().Character,
            Is.EqualTo(Game.EpicCharactersManager.GetCharacters().Where(it => it.SexTag == SexTags.Female).ElementAt(3)));
        game.Wait(3);
        game.Click<DiscountSwitcher>();
        game.Wait(1);
        game.Click("vip_not_now");
        game.WaitUntil(() => game.TopScreen is EpicCharacterOfferScreen && !game.Expect<DiscountSwitcher>().IsOn);
        game.Buy(Shopping.VipMonth);
        game.CloseTopScreen();
        game.Click<DiscountSwitcher>();
        game.Expect<HasVipDiscountPopup>();
    }

    [Test]
    public void A_sale_shows_on_the_shelf_within_a_second_and_takes_the_place_of_the_switch()
    {
        using var game = TestGame.Start(TestEvents.Of(TestEvents.Event(GameEventIds.EpicCharactersLiveOpsSale, (1, 2))));
        StoreScreen.OpenStore(StoreTabId.Content);
        game.Settle();
        Assert.That(game.All<LiveOpsSaleBadge>(), Is.Empty);
        game.Pass(TimeSpan.FromHours(1));
        game.Expect<LiveOpsSaleBadge>(timeout: 1.1);

        Game.ScreenManager.Show(new EpicCharacterOfferScreen(Cast.Character("chloe")));
        game.Expect("epic_offer_buy");
        Assert.That(game.All<DiscountSwitcher>(), Is.Empty);
        game.Pass(TimeSpan.FromHours(1));
        game.Expect<DiscountSwitcher>(timeout: 1.1);
    }

    [Test]
    public void The_shelf_leaves_out_somebody_who_is_not_epic()
    {
        using var game = TestGame.Start();
        game.ExpectError("Unsupported character type");
        StoreScreen.OpenStore(StoreTabId.Deals);
        var shelf = game.Expect<StoreScreen>().Add(new StoreEpicCharacterWidget([Cast.Character("mei")]));
        game.Settle();
        Assert.That(shelf.List.Views, Is.Empty);
    }

    [TestCase(Gender.Female, 5)]
    [TestCase(Gender.Female, 1)]
    [TestCase(Gender.Everyone, 3)]
    public void Whoever_comes_to_own_them_all_gets_nobody_twice_and_every_offer_bows_out(Gender likes, int left)
    {
        using var game = TestGame.Start(Offering(likes));
        var cast = Game.EpicCharactersManager.GetCharacters().Select(character => character.Id).ToList();
        OwnAllBut([.. cast.Take(left)]);
        WaitForAllOffers(game);
        Legendary.ShowOfferPopupOnStartIfNeeded();
        game.Settle();
        game.Click("buy");
        game.Click("store_dialog_pay");
        game.Click("yes");
        game.Click("EpicCharacterOfferScreen/close");
        OpenEpicWall(game);
        if (Packs.Count > 0)
            BuyPack(game);

        StoreScreen.OpenStore(StoreTabId.Content);
        CloseAllAbove<StoreScreen>(game);
        foreach (var character in Game.EpicCharactersManager.GetCharacters().ToList())
        {
            game.Click($"{character.Id}/store_character_meet");
            game.Click("epic_offer_buy");
            game.Click("store_dialog_pay");
            game.Click("yes");
            CloseAllAbove<StoreScreen>(game);
        }
        game.Settle();
        Assert.That(game.Sees("EpicFemale"), Is.False);
        Assert.That(Owned, Is.EquivalentTo(cast));

        game.Restart(after: TimeSpan.FromDays(30));
        OpenEpicWall(game);
        Assert.That(Legendary.IsOfferActive() || Game.EpicRetentionEventManager.IsActiveState(), Is.False);
        Assert.That(Packs.Select(pack => pack.IsPurchased), Has.All.True);
        Assert.That(game.Sees("wall_empty_title"), Is.EqualTo(Packs.Count == 0));
    }

    static List<string> OnOffer()
    {
        CharacterInfo?[] singles = [
            Legendary.Character,
            Game.EpicRetentionEventManager.Character,
            Game.DatingPassManager.GetCharacterInfo(DatingPassTests.Crush, 0),
            Game.DatingPassManager.GetCharacterInfo(DatingPassTests.Love, 0),
            .. Game.EpicCharactersManager.GetCharacters(),
        ];
        var inPacks = Packs.Where(pack => !pack.IsPurchased).SelectMany(pack => pack.Ids);
        return [.. singles.OfType<CharacterInfo>().Select(character => character.Id).Union(inPacks)];
    }

    static void Order(string way, CharacterInfo character, CharacterPack pack)
    {
        if (way == "pack")
            Game.CharactersCardsPackManager.PurchasePack(pack);
        else if (way == "legendary")
            Legendary.PurchaseOffer();
        else
            Game.EpicCharactersManager.PurchaseCharacter(character, withDiamonds: true);
    }

    static CharacterPack LeaveAPackPending(TestGame game)
    {
        PassDays(game, 5);
        var pack = Packs[0];
        Game.Platform.Store.Outcome = PurchaseOutcome.Pending;
        Game.CharactersCardsPackManager.PurchasePack(pack);
        game.Wait(1);
        return pack;
    }

    static void BuyPack(TestGame game)
    {
        game.Click("char_pack_more");
        game.Settle();
        game.Click("char_pack_buy");
        game.Click("store_dialog_pay");
        game.Click("yes");
        game.Click("MultipleMatchScreen/close");
    }

    /// <summary>The web shop may have a word to say after a payment.</summary>
    static void CloseAllAbove<T>(TestGame game) where T : BaseScreen
    {
        for (game.Settle(); game.TopScreen is not T; game.Settle())
            game.Click($"{game.TopScreen!.Id}/close");
    }
}
