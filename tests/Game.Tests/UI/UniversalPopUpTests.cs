namespace Velvetine.Tests;

public class UniversalPopUpTests
{
    [TestCase("yes", "yes hidden destroyed")]
    [TestCase("no", "no hidden destroyed")]
    [TestCase("close", "destroyed")]
    public void An_answer_acts_at_once_and_is_followed_up_when_the_popup_has_hidden(string button, string expected)
    {
        using var game = TestGame.Start();
        List<string> calls = [];
        var popup = UniversalPopUpView.Create(UniversalPopUpView.ChapterResetPopup);
        popup.ShowMessagePopupTwoButtons("Sure?", "Stay", () => calls.Add("no"), "Go", () => calls.Add("yes"),
            enableCloseButton: true);
        popup.OnYesButton = () => calls.Add(Game.ScreenManager.HasScreen(popup) ? "too early" : "hidden");
        popup.OnDestroyAction = () => calls.Add("destroyed");

        game.Click(button);
        game.Await(popup.ClosedAsync);
        game.Settle();
        Assert.That(string.Join(' ', calls), Is.EqualTo(expected));
    }

    [Test]
    public void A_second_layout_replaces_the_first_with_its_actions()
    {
        using var game = TestGame.Start();
        List<string> calls = [];
        var popup = UniversalPopUpView.Create(UniversalPopUpView.SyncBindWaitPopup);
        popup.IsNeedCloseOnButtonClick = false;
        popup.ShowOfferPopup(Art.Gem, Art.Face("mei"), "First", ButtonType.PremiumLongPrice, "Buy", () => calls.Add("buy"),
            "Title", true, 150, 300);
        game.Expect("150");
        game.Expect("300");

        popup.ShowErrorPopup("Second", "Again", () => calls.Add("again"));
        game.Click("Again");
        game.Settle();
        Assert.That(calls, Is.EqualTo(new[] { "again" }));
        Assert.That(popup.GetAll<Text>().Where(text => text.IsEnabled && text.Value != "").Select(text => text.Value),
            Is.EqualTo(new[] { "Second", "Again" }));
        Assert.That(popup.GetAll<Button>().Count(), Is.EqualTo(1));
    }
}
