using System.Reflection;
using static Velvetine.Tests.Shopping;

namespace Velvetine.Tests;

/// <summary>Each area keeps its rows in a file of its own: every static property of purchases in this class is run.</summary>
public partial class PurchaseCutTests
{
    const int Pocket = 1000;

    static IEnumerable<Purchase> BasicPurchases =>
    [
        new("gem pack", _ => BuyInStore(SmallPack), _ => StoreOrders, () => GemsGained / (float)SmallPackGems),
        new("subscription with its gift", _ => BuyInStore(VipMonth),
            _ => StoreOrders, () => IsVip ? GemsGained / 100f : -GemsGained),
        new("perpetual pass with its gift", _ => BuyInStore(PerpetualSubscriptionManager.SubscriptionSku),
            _ => StoreOrders, () => IsVip ? GemsGained / 1000f : -GemsGained),
        new("unlimited swipes", _ => BuyInStore(UnlimitedSwipesManager.UnlimitedSwipesSku),
            _ => StoreOrders, () => Game.UnlimitedSwipesManager.HasUnlimitedSwipesBeenPaid ? 1 : 0),
        new("epic character", _ => BuyCharacter("chloe"), _ => StoreOrders, () => Game.ChatsManager.ChatsCount()),
        new("premium pass",
            _ => Game.PremiumCharactersManager.PurchaseOneTimePass(Character("leo"), PremiumCharacterMatchSource.DECK),
            _ => -GemsGained / 350f, () => Game.ChatsManager.ChatsCount()),
        new("swipe-back", SwipeBack, _ => -GemsGained / 17f, () => Game.SwipesManager.GetCharactersInQueueCount()),
        new("web shop", PayOnTheWeb, game => game.Server.Profiles.Single().Payments.Count, () => GemsGained / 100f),
        new("ticket pack", BuyTickets, _ => -GemsGained / 180f, () => Held(CurrencyType.PhotoTickets) / 40f),
        new("photo in the gallery", GalleryTests.UnblurFirstPaidPhoto,
            _ => GemsGained < 0 ? 1 : 0, () => Game.ChatsManager.GetAllOpenedPhotosCount()),
        new("chat theme", BuyTheme, _ => -GemsGained / 150f, () => Game.ChatThemeManager.Data.purchasedThemes.Count),
        new("card for gems", _ => Game.SwipesManager.PurchaseOneProfile(),
            _ => -GemsGained / (float)Game.GameBalance.GeneralSettings.PurchaseOneProfileCost,
            () => Game.SwipesManager.GetCommonCharactersInQueueCount()),
        new("golden ticket", game => game.Click("gticket_use"),
            _ => Pocket - Held(CurrencyType.GoldenTicketTier2), () => Game.ChatsManager.IsGoldenTicketPurchased(Mei) ? 1 : 0)
        {
            Prepare = OpenProfile,
        },
        new("photo for tickets", game => Unlock(game, "photo_2", button: 1),
            _ => (Pocket - Held(CurrencyType.PhotoTickets)) / 10f, () => Game.ChatsManager.GetAllOpenedPhotosCount())
        {
            Prepare = game => ReadUpTo(game, "Photo photo_2"),
        },
        new("voice message", game => Unlock(game, "mei_says_note", button: 0),
            _ => -GemsGained / 50f, () => Game.ChatsManager.GetAllOpenedAudiosCount())
        {
            Prepare = game => ReadUpTo(game, "Audio mei_says_note"),
        },
        new("paid answer", game => game.Click("Take me out"),
            _ => GemsGained < 0 ? 1 : 0,
            () => Game.ChatHistories.For(Short).Data.Chapters.Sum(chapter => chapter.PaidChoiceIds.Count))
        {
            Prepare = game => TestChat.Open(game, "short").Answer("Hey!"),
        },
        new("kiss", game => game.Click("blow_kiss_button"),
            _ => Held(CurrencyType.BlowAKissTickets) < Pocket ? 1 : 0,
            () => Game.ChatsManager.GetCharacterState(Short) == ChatState.Inactive ? 0 : 1)
        {
            Prepare = ReachTheWait,
        },
        new("paid session", game => game.Click("paid_session_continue"),
            _ => GemsGained < 0 ? 1 : 0, () => Game.ChatsManager.GetCharacterState(Short) == ChatState.Inactive ? 0 : 1)
        {
            Prepare = ReachThePaidSession,
        },
    ];

    static int GemsGained => Game.Player.Gems - Pocket;

    static CharacterInfo Mei => Character("mei");

    static CharacterInfo Short => Character("short");

    static int StoreOrders => Game.Platform.Store.Orders.Count;

    static IEnumerable<Purchase> AllPurchases() => typeof(PurchaseCutTests)
        .GetProperties(BindingFlags.Static | BindingFlags.NonPublic)
        .Where(rows => rows.PropertyType == typeof(IEnumerable<Purchase>))
        .SelectMany(rows => (IEnumerable<Purchase>)rows.GetValue(null)!);

    /// <summary>Something free: what counts as its payment is the mark that it was taken.</summary>
    static Purchase Claim(string name, Action<TestGame> start, Func<bool> isMarked, Func<float> goods) =>
        new(name, start, _ => isMarked() ? 1 : 0, goods);

    [TestCaseSource(nameof(AllPurchases))]
    public void Cut_at_any_save_there_is_either_payment_and_goods_or_neither(Purchase purchase)
    {
        for (var (save, wasCut) = (1, true); wasCut; save++)
        {
            using var game = TestGame.Start(purchase.Setup());
            game.ExpectError("NetworkException"); // the game runs on after the cut, but nothing that it does counts
            Game.SwipesManager.GetCharsInQueue().ForEach(Game.SwipesManager.DislikeCharacter); // cards are sold to an empty deck
            purchase.Prepare?.Invoke(game);
            FillThePocket();
            game.Settle();
            var before = purchase.Goods();

            var cut = Game.Storage.GetOrNew<PowerCut>().Before(save, game);
            purchase.Start(game);
            game.WaitUntil(() => cut.HasHappened || (purchase.Goods() > before && Work.Pending == 0));
            wasCut = cut.HasHappened;
            game.Kill(meanwhile: cut.RestoreDisk);
            game.Settle();

            Assert.That(purchase.Goods() - before, Is.EqualTo(purchase.Payments(game)), $"cut before save {save}");
            Assert.That(purchase.Payments(game), wasCut ? Is.AnyOf(0, 1) : Is.EqualTo(1));
            Assert.That(Game.Platform.Store.Orders.Select(order => order.IsAcknowledged), Has.All.True);
            Assert.That(wasCut || save > 1, "nothing was saved at all");
        }
    }

    static int Held(CurrencyType currency) => Game.CurrenciesManager.GetAmount(currency);

    static void FillThePocket()
    {
        Game.CurrenciesManager.AddCurrency(CurrencyType.PhotoTickets, Pocket, "test");
        Game.CurrenciesManager.AddCurrency(CurrencyType.BlowAKissTickets, Pocket, "test");
        Game.CurrenciesManager.AddCurrency(CurrencyType.GoldenTicketTier2, Pocket, "test");
        Game.Player.Gems = Pocket;
        Game.Storage.Save();
    }

    static void OpenProfile(TestGame game)
    {
        Game.ChatsManager.InitChat(Mei.Id);
        ProfileScreen.Show(Mei);
    }

    static void ReadUpTo(TestGame game, string row) => ChatMediaTests.PlayTo(TestChat.Open(game), row, Pocket);

    static void ReachTheWait(TestGame game)
    {
        Game.Player.FreeBlowAKissUsed = true;
        TestChat.Open(game, "short").PlayUntil();
    }

    static void ReachThePaidSession(TestGame game)
    {
        var chat = TestChat.Open(game, "short");
        chat.Screen.StoryChapterManifest.sessions[1].sessionEntranceType = SessionEntranceType.PaidGems;
        chat.PlayUntil();
    }

    static void Unlock(TestGame game, string mediaId, int button)
    {
        var chat = game.Expect<ChatScreen>();
        var message = chat.History.ChatHistory.First(message => message.MediaId == mediaId);
        chat.Messages.ScrollToIndex(chat.Messages.IndexOf(message));
        game.Wait(1);
        game.Click(chat.Messages.ViewOf(message)!.GetAll<UnlockButtons>().Single().Children[button]);
    }

    static void BuyInStore(string sku)
    {
        Game.Platform.Store.Outcome = PurchaseOutcome.Succeed;
        Game.BankController.PurchaseProduct(sku, new("test"));
    }

    static void BuyTickets(TestGame game)
    {
        StoreScreen.OpenStore(StoreTabId.Tickets);
        game.Click("PhotoSmallPack/buy");
    }

    static void BuyCharacter(string id)
    {
        Game.Platform.Store.Outcome = PurchaseOutcome.Succeed;
        Game.EpicCharactersManager.PurchaseCharacter(Character(id), withDiamonds: false);
    }

    static void SwipeBack(TestGame game)
    {
        Game.SwipesManager.DislikeCharacter(Character("tom"));
        Game.ScreenManager.Show(new SwipeBackScreen(Character("tom")));
        game.Click("swipe_back_return");
    }

    static void BuyTheme(TestGame game)
    {
        var chat = TestChat.Open(game).Screen;
        chat.Theme.SetCurrentTheme(chat.Theme.Themes[0]);
        Game.ChatThemeManager.PurchaseCurrentTheme(chat);
    }

    static void PayOnTheWeb(TestGame game)
    {
        game.Server.AddPayment(Payload(gems: 100));
        Game.TopUpsManager.GetTopUps().Forget();
    }

    /// <summary>Payments and goods are both counted in whole purchases.</summary>
    public sealed record Purchase(string Name, Action<TestGame> Start, Func<TestGame, float> Payments, Func<float> Goods)
    {
        /// <summary>For a feature that is off in tests, or needs settings of its own.</summary>
        public Func<TestSetup> Setup { get; init; } = () => new() { ExtraContent = TestChat.Content };

        /// <summary>Plays up to the offer, before any save is counted.</summary>
        public Action<TestGame>? Prepare { get; init; }

        public override string ToString() => Name.Replace(' ', '_'); // test filters take no blanks
    }

    /// <summary>A saved record that notes what is on the disk as a certain save begins, and cuts the server off.</summary>
    sealed class PowerCut : IStorageOnSaveCallback
    {
        Dictionary<string, byte[]>? _disk;
        TestGame? _game;
        int _savesLeft;

        internal bool HasHappened => _disk != null;

        internal PowerCut Before(int save, TestGame game)
        {
            (_savesLeft, _game) = (save, game);
            return this;
        }

        public void OnSave()
        {
            if (_game is null || --_savesLeft != 0)
                return;
            _disk = Directory.GetFiles(_game.DataFolder).ToDictionary(path => path, File.ReadAllBytes);
            _game.Server.Refuses("sync/");
            _game.Server.Refuses("Payment");
        }

        internal void RestoreDisk()
        {
            _game!.Server.Heal();
            if (_disk is null)
                return;
            Array.ForEach(Directory.GetFiles(_game.DataFolder), File.Delete);
            foreach (var (path, bytes) in _disk)
                File.WriteAllBytes(path, bytes);
        }
    }
}
