namespace Velvetine.Tests;

public sealed class ChatThemeManagerTests
{
    [Test]
    public void A_theme_is_tried_on_bought_and_then_worn_by_one_chat_or_by_all()
    {
        using var chat = TestChat.Open("short", gems: 200).Listen();
        var (themes, own) = (Game.ChatThemeManager, chat.Screen.Theme);
        var mint = new ChatThemeConfig { Id = "test_mint", OptionGroupBackgroundColor = Look.Mint };
        themes.Config.Themes.Add(mint);

        own.SetCurrentTheme(mint);
        own.SelectCurrentTheme(isDefault: false);
        Assert.That(chat.Screen.BottomMenu.Color, Is.EqualTo(Look.Mint));
        Assert.That(own.CheckIfThemeChanged(), "a theme that isn't owned is not worn, though it is stored");

        themes.PurchaseCurrentTheme(chat.Screen);
        Assert.That((Game.Player.Gems, own.CheckIfThemeChanged()), Is.EqualTo((50, false)));
        Assert.That(ThemeOf("mei"), Is.SameAs(own.GeneralTheme));

        own.SelectCurrentTheme(isDefault: true);
        Assert.That((ThemeOf("mei"), own.GetIsDefaultTheme()), Is.EqualTo((mint, true)));

        chat.Device.Kill();
        Assert.That(Game.ChatThemeManager.Data.purchasedThemes, Does.Contain(mint.Id));
    }

    [Test]
    public void The_remote_configuration_prices_and_orders_the_themes()
    {
        var config = Json.Read<ChatThemesRemoteConfig>("""{"prices":[{"Key":"b","Value":90}],"order":["b","a"]}""");

        Assert.That((config.GetPrice("a"), config.GetPrice("b")), Is.EqualTo((150, 90)));
        Assert.That(new[] { "c", "a", "b" }.OrderBy(config.PlaceOf), Is.EqualTo(new[] { "b", "a", "c" }));
    }

    static ChatThemeConfig ThemeOf(string characterId)
    {
        var theme = Game.ChatThemeManager.Acquire(characterId).GetCurrentTheme();
        Game.ChatThemeManager.Release(characterId);
        return theme;
    }
}
