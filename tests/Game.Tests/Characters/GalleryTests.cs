namespace Velvetine.Tests;

public class GalleryTests
{
    const string Paid = "photo_2", Hot = "photo_3", Free = "cactus";

    static CharacterInfo Mei => Character("mei");

    static Vector2 OnPhoto => Stage.Size / 2 + new Vector2(0, 400);

    internal static void UnblurFirstPaidPhoto(TestGame game)
    {
        Game.ChatsManager.InitChat("mei");
        game.Await(Mei.ProcessPhotoData());
        (PaidMedia.Photo(Mei, Paid) with { IsInGallery = true }).Buy(CurrencyType.Gems, new(), null, () => { });
    }

    [TestCase(Paid, -480, false, 0)]
    [TestCase(Paid, -600, false, 1)]
    [TestCase(Paid, 600, false, -1)]
    [TestCase(Paid, -300, true, 1)]
    [TestCase("unknown", 900, true, 0)]
    public void A_photo_pages_when_dragged_far_or_flung_and_springs_back_otherwise(string id, int way, bool fling, int pages)
    {
        using var game = TestGame.Start();
        var viewer = Open(game, id).Viewer;

        game.DragFrom(OnPhoto, new(way, 0), fling: fling);
        game.Wait(1.5);

        Assert.That(viewer.CurrentIndex, Is.EqualTo(Mei.PhotoIds.IndexOf(id) + 1 + pages));
        Assert.That(viewer.Pan, Is.EqualTo(Vector2.Zero));
        Assert.That(Sent.Named("view_photo").Single()["photo_id"], Is.EqualTo(id));
    }

    [Test]
    public void One_click_hides_the_controls_and_two_or_the_wheel_zoom_round_the_pointer()
    {
        using var game = TestGame.Start();
        var gallery = Open(game, CharacterInfo.AvatarId);
        var (viewer, spot) = (gallery.Viewer, Stage.Size / 2 + new Vector2(300, 100));

        game.ClickAt(spot);
        game.Wait(0.2);
        Assert.That(gallery.AreControlsShown, "a second click may still follow");
        game.Wait(0.2);
        Assert.That(gallery.AreControlsShown, Is.False);

        DoubleClick(game, spot);
        Assert.That((viewer.Zoom, viewer.Pan.X), Is.EqualTo((2f, -300f)).Within(0.5f));
        game.DragFrom(spot, new(0, -400));
        Assert.That(game.TopScreen, Is.SameAs(gallery), "a zoomed photo is panned, not pulled away");
        game.Wait(1);

        DoubleClick(game, spot);
        Assert.That((viewer.Zoom, viewer.Pan, gallery.AreControlsShown), Is.EqualTo((1f, Vector2.Zero, true)));

        game.Host.TurnWheel(new Vector2(0, 20));
        game.Wait(1);
        Assert.That((viewer.Zoom, gallery.AreControlsShown), Is.EqualTo((2f, false)));

        game.Host.PressKey(Key.Escape);
        game.Wait(1);
        Assert.That(gallery.AreControlsShown);
        game.Host.PressKey(Key.Escape);
        game.Wait(1);
        Assert.That(game.TopScreen, Is.Not.SameAs(gallery));
    }

    [Test]
    public void A_blurred_photo_does_not_zoom_and_a_pull_of_250_closes_the_gallery()
    {
        using var game = TestGame.Start();
        string? left = null;
        var gallery = Open(game, Paid, id => left = id);

        DoubleClick(game, OnPhoto);
        Assert.That(gallery.Viewer.Zoom, Is.EqualTo(1));

        game.DragFrom(OnPhoto, new(0, -249));
        game.Wait(0.3);
        Assert.That((gallery.IsFullscreenOpaque, gallery.AreControlsShown, left), Is.EqualTo((true, true, (string?)null)));

        game.DragFrom(OnPhoto, new(0, -251));
        Assert.That(left, Is.EqualTo(Paid));
    }

    [TestCase(Paid, CurrencyType.Gems, "diamonds_spent")]
    [TestCase(Paid, CurrencyType.PhotoTickets, "photo_tickets_spent")]
    [TestCase(Hot, CurrencyType.HotPhotoTickets, "photo_tickets_spent")]
    public void The_photo_on_the_screen_is_paid_at_its_own_price_and_saved_at_once(string id, CurrencyType currency, string sent)
    {
        using var game = TestGame.Start();
        Game.CurrenciesManager.AddCurrency(currency, 1000, "test");
        Open(game, id == Hot ? Paid : Hot);
        var price = new PhotoManager(Mei).GetPhotoPrice(id);

        game.Click(game.All<SelectablePreview>().Single(preview => preview.Photo.PhotoId == id));
        game.Settle();
        game.Click(Buttons(game)[currency == CurrencyType.Gems ? 0 : 1]);
        Assert.That(game.All<UnblurPanel>(), Is.Empty);
        Assert.That(Sent.Named(sent).Single()["photo_id"], Is.EqualTo(id));
        game.Kill();

        Assert.That(Game.ChatsManager.IsChatPhotoBlurred(Mei, id), Is.False);
        Assert.That(1000 - Game.CurrenciesManager.GetAmount(currency),
            Is.EqualTo(currency == CurrencyType.Gems ? price.gems : price.tickets));
        Assert.That(Mei.CharacterProgressController.ProgressValue, Is.EqualTo(40), "as much as in the chat");
    }

    [TestCase(Free, false, "open_photo_free", ChatPhotoStatus.OpenedFree)]
    [TestCase(Hot, true, "open_photo_golden_ticket", ChatPhotoStatus.OpenedPaid)]
    public void Free_photos_and_a_golden_ticket_cost_nothing(string id, bool usesTicket, string sent, ChatPhotoStatus status)
    {
        using var game = TestGame.Start();
        Open(game, id);
        if (usesTicket)
            CharacterProfileTests.UseGoldenTicket(game, Mei);

        Assert.That(game.All<CurrencyCounter>(), Is.Empty);
        game.Click(Buttons(game).Single());

        Assert.That(new PhotoManager(Mei).GetPhotoData(id)!.status, Is.EqualTo(status));
        Assert.That(Sent.Named(sent), Has.Count.EqualTo(1));
    }

    [Test]
    public void A_photo_that_did_not_arrive_is_not_for_sale_until_a_retry_brings_it()
    {
        using var game = TestGame.Start();
        game.ExpectError("Bundle");
        game.Await(Mei.ProcessPhotoData());
        game.Await(Mei.Load(game));
        game.Settle();
        game.Server.Refuses("cdn");
        Open(game, Hot);

        game.Expect<ContentErrorView>();
        Assert.That(game.All<UnblurPanel>(), Is.Empty);
        game.Server.Heal();
        game.Click("error_retry");
        game.Expect<UnblurPanel>();
    }

    static CharacterGalleryScreen Open(TestGame game, string photoId, Action<string>? onClose = null)
    {
        Game.ChatsManager.InitChat("mei");
        game.Await(Mei.ProcessPhotoData());
        var gallery = CharacterGalleryScreen.Show(Mei, photoId, new("test"), onClose: onClose);
        game.Settle();
        return gallery;
    }

    static List<PlateButton> Buttons(TestGame game) =>
        [.. game.Expect<UnblurPanel>().GetAll<PlateButton>().Where(button => button.IsActive)];

    static void DoubleClick(TestGame game, Vector2 spot)
    {
        game.ClickAt(spot);
        game.ClickAt(spot);
        game.Wait(1);
    }
}
