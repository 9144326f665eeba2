namespace Velvetine.Tests;

public class LimitTests
{
    /// <summary>What can be had once for now. The views no longer offer it then, but a click may already be on its way.</summary>
    static readonly (string Name, Action<TestGame> Take)[] Goods =
    [
        ("deposit", _ => Deposits.TryStartDeposit(
            Deposits.Config.deposits!.First(terms => !Deposits.IsActiveDepositType(terms.type)), 200, sourceScreen: null)),
        ("video", game => game.Await(Game.RewardController.WatchVideoForGems())),
        ("matinee", _ => Game.AdCarouselManager.ClaimSelectedItem()),
        ("calendar", _ => Calendar.ClaimReward(
            Calendar.Today.AddDays(Calendar.IsDayRewardClaimed(Calendar.Today) ? 1 : 0), withAds: false)),
        ("photo", GalleryTests.UnblurFirstPaidPhoto),
        ("premium pass",
            _ => Game.PremiumCharactersManager.PurchaseOneTimePass(Character("leo"), PremiumCharacterMatchSource.DECK)),
        ("chat theme", BuyTheme),
    ];

    static DepositManager Deposits => Game.DepositManager;

    static DailyCalendarManager Calendar => Game.DailyCalendarManager;

    [TestCaseSource(nameof(Goods))]
    public void What_is_not_to_be_had_again_is_refused_by_its_manager((string Name, Action<TestGame> Take) goods)
    {
        using var game = TestGame.Start(new TestSetup
        {
            Adverts = AdvertMode.Emulator,
            Sections = [AdCarouselTests.Config(items: 3), CalendarTests.Plain()],
        });
        Deposits.Config.maxDepositCountAvailable = 1;
        Game.Player.Gems = 1000;
        goods.Take(game);
        var gems = Game.Player.Gems;
        Assert.That(gems, Is.Not.EqualTo(1000));

        goods.Take(game);
        Assert.That(Game.Player.Gems, Is.EqualTo(gems));
    }

    static void BuyTheme(TestGame game)
    {
        var chat = Game.ScreenManager.FindScreen<ChatScreen>() ?? TestChat.Open(game).Screen;
        chat.Theme.SetCurrentTheme(chat.Theme.Themes[0]);
        Game.ChatThemeManager.PurchaseCurrentTheme(chat);
    }
}
