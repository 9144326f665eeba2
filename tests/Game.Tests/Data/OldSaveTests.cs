namespace Velvetine.Tests;

/// <summary>
/// A folder from before there were events, offers and quests. Robin is past Mei's first date, has begun Zoe's story,
/// which was rewritten since, has liked Rosa when she had no story, and has bought gems and unlimited swipes.
/// </summary>
public class OldSaveTests
{
    const int SavedGems = 1185;

    static TestGame Open(bool showsStartPopups) => TestGame.Start(new TestSetup
    {
        SavedGame = Path.Combine(AppContext.BaseDirectory, "Data/Saves/first_release.zip"),
        IsQuiet = false,
        ShowsStartPopups = showsStartPopups,
    });

    [Test]
    public void Chats_gems_and_purchases_are_still_there()
    {
        using var game = Open(showsStartPopups: false);
        Assert.That(Game.Player.Gems, Is.EqualTo(SavedGems));
        Assert.That(Game.UnlimitedSwipesManager.HasUnlimitedSwipesBeenPaid);
        Assert.That(Game.ChatsManager.ChatsCount(), Is.EqualTo(2));

        var mei = TestChat.Open(game, "mei");
        Assert.That(mei.Transcript, Has.Some.Contains("Who brings the florist").And.Some.Contains("Sandy, reddish"));
        Assert.That(mei.Listen().Answers, Is.Not.Empty);
        Assert.That(Game.Player.Gems, Is.EqualTo(SavedGems), "the paid answer is not paid again");
    }

    [Test]
    public void A_rewritten_chapter_starts_over()
    {
        using var game = Open(showsStartPopups: false);
        game.Click("nav_chats");
        game.Click("chat zoe");
        game.Expect<UniversalPopUpView>();
        game.Click("yes");

        game.Expect<ChatOptionButton>();
        Assert.That(game.All<ChatBubble>(), Has.Count.LessThan(8));
    }

    [Test]
    public void The_new_features_introduce_themselves_one_after_the_other()
    {
        using var game = Open(showsStartPopups: true);
        List<string> met = [];
        while (!Game.StartScreensQueueManager.IsQueueEnded)
        {
            game.Settle(atMost: 3);
            Assert.That(Game.ScreenManager.Screens, Has.Count.AtMost(2));
            if (game.TopScreen is PopupScreen popup)
            {
                met.Add(popup.GetType().Name);
                game.CloseTopScreen();
            }
        }

        Assert.That(met, Is.Unique.And.Contain(nameof(RetentionBonusPopup)));
        Assert.That(game.MissingTexts, Is.Empty);
    }
}
