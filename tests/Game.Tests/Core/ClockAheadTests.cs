namespace Velvetine.Tests;

public sealed class ClockAheadTests
{
    [Test]
    public void One_evening_a_year_ahead_makes_no_wait_longer_than_was_asked_for()
    {
        var year = TimeSpan.FromDays(365);
        using var chat = TestChat.Open("short", setup: new() { Before = game => game.Server.MoveTime(year) }).PlayUntil();
        var wait = WaitLeft();
        var ads = Game.AdManager.GetPlacement(AdPlacements.Store)!;
        ads.SetViewed();
        Game.BoosterManager.AddBoosterTime(2, showTutorialOnFirstBoosterCollected: false, "test");
        Game.Storage.GetOrNew<CharactersStoreData>().addedFreeSwipesTodayCounter = 1000;

        chat.Device.Restart(meanwhile: () => chat.Device.Server.MoveTime(-year));
        Assert.That(WaitLeft().TotalMinutes, Is.EqualTo(wait.TotalMinutes).Within(1));
        Assert.That(Game.BoosterManager.TimeLeft().TotalHours, Is.EqualTo(2).Within(0.1));
        Assert.That(Game.AdManager.GetCooldownTimeLeft(AdPlacements.Store), Is.AtMost(ads.Config.GetCooldown()));
        Assert.That(Game.SwipesManager.RestoreTimer.IsSwipeRestoreLimit, Is.False);
        Assert.That(Game.Player.GetTimeSinceInstall(), Is.AtLeast(TimeSpan.Zero));

        TimeSpan WaitLeft() => Game.ChatsManager.GetCharacterOnlineTime(chat.Character) - Game.TimeManager.Now;
    }
}
