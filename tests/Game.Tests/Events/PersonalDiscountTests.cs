namespace Velvetine.Tests;

public class PersonalDiscountTests
{
    static DynamicDiscountPaidInteractivesManager Discount => Game.DynamicDiscountPaidInteractivesManager;

    static TestGame Start(params ConfigBase[] sections) => TestGame.Start(new TestSetup
    {
        Sections = [
            new DynamicDiscountPaidInteractivesConfig
            {
                isEnabled = true, discount = 0.3f, discountDurationInMinutes = 60, anyPurchasePeriodInHours = 60,
            },
            .. sections,
        ],
        ExtraContent = TestChat.Content,
    });

    static TestGame StartAfterChat(params ConfigBase[] sections)
    {
        var game = Start(sections);
        TestChat.Open(game, "short").Close();
        return game;
    }

    [Test]
    public void It_comes_sixty_hours_after_the_last_purchase_and_a_chat_but_not_over_it_and_lasts_an_hour()
    {
        using var game = Start();
        List<bool> changes = [];
        Discount.OnDiscountAvailabilityChanged += changes.Add;
        game.Pass(TimeSpan.FromHours(59));
        game.Buy(Shopping.SmallPack);
        game.Click("yes");
        game.Settle();
        game.Pass(TimeSpan.FromHours(61));
        var chat = TestChat.Open(game, "short").Answer("Hey!");
        game.Pass(TimeSpan.FromHours(2));
        Assert.That(changes, Is.Empty);

        chat.Close();
        game.Click("DynamicDiscountPopup/close");
        Game.MainNavigationBar.SetMenuState(NavigationState.Chats);
        game.Click("liveops_learnmore");
        game.Expect<DynamicDiscountPopup>();
        Assert.That(game.Sees("dont_remind"), Is.False);
        game.CloseTopScreen();

        game.Pass(TimeSpan.FromMinutes(30));
        var answer = chat.Reopen().Listen().Answers.Single(button => button.IsPaid);
        game.Expect<DynamicDiscountPaidInteractivesChatIcon>();
        Assert.That((answer.Price, Discount.ShareLeft), Is.EqualTo((50, 0.5f)).Within(0.02f));

        game.Pass(TimeSpan.FromMinutes(31));
        Assert.That((answer.Price, game.Sees(nameof(DynamicDiscountPaidInteractivesChatIcon))), Is.EqualTo((69, false)));
        chat.Close();
        game.Wait(2);
        Assert.That(game.Expect<ChatsTabPlatesRoot>().Children, Is.Empty);
        Assert.That(changes, Is.EqualTo([true, false]));
    }

    [Test]
    public void After_one_chat_it_comes_alone_even_if_the_start_has_left_a_notice_over()
    {
        using var game = Start();
        game.BuySilver(days: 1);
        game.Restart(after: TimeSpan.FromHours(61));
        List<Type> popups = [];
        for (var chat = 0; chat < 2; chat++)
        {
            TestChat.Open(game, "short").Close();
            game.Wait(3);
            popups.Add(game.TopScreen!.GetType());
            game.CloseTopScreen();
            game.Wait(3);
            Assert.That(game.TopScreen, Is.InstanceOf<MainScreenVN>());
        }
        Assert.That(popups, Is.EquivalentTo([typeof(DynamicDiscountPopup), typeof(SilverVipEndPopup)]));
    }

    [Test]
    public void Its_hour_begins_only_when_the_player_is_back_at_the_window()
    {
        using var game = StartAfterChat();
        game.Pass(TimeSpan.FromHours(59.9));
        game.Host.SetFocus(false);
        game.Host.Step();
        game.Pass(TimeSpan.FromMinutes(10));
        game.Pass(TimeSpan.FromMinutes(10));

        game.Host.SetFocus(true);
        game.Expect<DynamicDiscountPopup>();
        Assert.That(Discount.GetTimer().TotalMinutes, Is.GreaterThan(59));
    }

    [Test]
    public void The_answers_sale_holds_it_back_and_suspends_it()
    {
        var sale = TestEvents.Event(GameEventIds.PaidInteractivesLiveOpsSale, (59, 62), (62.5, 62.75));
        using var game = StartAfterChat(TestEvents.Of(sale));
        List<bool> states = [];
        foreach (var minutes in new[] { 61 * 60, 61, 35, 15, 15 })
        {
            game.Pass(TimeSpan.FromMinutes(minutes));
            states.Add(Discount.IsActive);
        }
        Assert.That(states, Is.EqualTo([false, true, false, true, false]));
    }

    [Test]
    public void Nothing_becomes_cheaper_in_the_chats_once_every_story_has_ended()
    {
        using var game = StartAfterChat();
        DeckSteps.MeetEverybody();
        foreach (var character in Game.ChatsManager.GetAllChats())
            Game.ChatsManager.SetNewChatStatus(character, ChatState.Completed);

        game.Pass(TimeSpan.FromHours(61));
        string[] sales = [GameEventIds.PaidInteractivesLiveOpsSale, GameEventIds.FreeBlowKissLiveOps];
        Assert.That(Discount.IsActive || sales.Any(Game.EventManager.HasAnythingToOffer), Is.False);
    }

    [Test]
    public void A_start_reminds_of_a_running_discount_unless_the_player_has_said_no([Values] bool saysNo)
    {
        using var game = StartAfterChat();
        game.Pass(TimeSpan.FromHours(61));
        if (saysNo)
            game.Click("dont_remind");
        game.Click("choices_sale_button");
        game.Settle();

        game.Kill();
        Assert.That(Discount.IsActive);
        Assert.That(Discount.ShowPopupOnStartIfNeed(), saysNo ? Is.Null : Is.Not.Null);
    }
}
