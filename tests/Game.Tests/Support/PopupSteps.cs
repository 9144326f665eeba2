namespace Velvetine.Tests;

/// <summary>Waiting for the game's message box, and answering it.</summary>
static class PopupSteps
{
    extension(TestGame game)
    {
        public void ClickOk() => game.Click("popup_OK_button".Localize());

        public void ExpectPopup(string subType) =>
            game.WaitUntil(() => (game.TopScreen as PopupScreen)?.SubType == subType, subType, timeout: 40);
    }
}
