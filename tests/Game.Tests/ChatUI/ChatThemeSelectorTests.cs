namespace Velvetine.Tests;

public class ChatThemeSelectorTests
{
    [Test]
    public void A_locked_theme_is_previewed_given_back_bought_and_made_the_default()
    {
        using var chat = TestChat.Open("mei", gems: 200).Listen();
        var (game, theme) = (chat.Device, chat.Screen.Theme);
        bool Wears(string id) => chat.Screen.Messages.GetAll<Shape>()
            .Any(shape => shape.IsEnabled && shape.Color == theme.GetThemeById(id).InBubbleBackgroundColor);

        game.Click(chat.Answers[0]);
        chat.Listen();
        game.Click("avatar");
        game.Click("change_theme");
        Assert.That(game.Expect("theme_select").GetInParents<PlateButton>()!.Alpha, Is.EqualTo(0.3f));
        game.Click("theme_stars");
        Assert.That(Wears("stars") && !game.Sees("theme_select"));
        game.Click("cancel_button");
        Assert.That(Wears("general"));

        game.Click("change_theme");
        game.Click("theme_sunset");
        game.Click("theme_buy");
        game.Click("theme_default_switch");
        game.Click("theme_select");
        game.Kill();
        Assert.That((Game.Player.Gems, Game.ChatThemeManager.Acquire("noah").GetCurrentTheme().Id), Is.EqualTo((50, "sunset")));
    }

    [Test]
    public void A_pass_bought_on_the_way_opens_every_lock()
    {
        using var chat = TestChat.Open("short");
        var game = chat.Device;
        chat.Screen.SetSelectThemeMode(true);
        game.Click("theme_rain");
        game.Buy(Shopping.VipMonth);
        game.WaitUntil(() => Shopping.IsVip);
        Assert.That(chat.Screen.GetAll<ChatThemeCover>().Select(cover => cover.IsLocked), Has.All.False);
    }
}
