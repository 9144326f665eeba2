namespace Velvetine.Play;

/// <summary>Plays the cutscene that is open in a <see cref="TestGame"/>, by real clicks.</summary>
public sealed class TestDate(TestGame game)
{
    public CutsceneController Scene => game.Expect<CutsceneController>();

    public MessageBubble? Bubble => Scene.Bubbles.Children.LastOrDefault() as MessageBubble;

    public List<ChatOptionButton> Answers => [.. Scene.OptionButtons.Buttons];

    bool IsCurtainUp => game.All<CutsceneTransitionScreen>() is [];

    /// <summary>Opens a character's cutscene as their profile does.</summary>
    public static CutsceneScreen Replay(TestGame game, CharacterInfo character, int index = 0)
    {
        var cutscenes = game.Await(CutsceneContentLoader.LoadCutsceneDataIfExists(character)) ?? [];
        return game.Await(CutsceneRunner.Run(character, cutscenes[index])) ?? throw new PlayException("The cutscene won't open");
    }

    /// <summary>Waits for the curtain to open and the first background to stand, and accepts the warning if it comes.</summary>
    public TestDate Arrive()
    {
        game.WaitUntil(() => Scene.Navbar.IsActive && !Scene.Background.IsAnimating, "the scene");
        if (game.TopScreen is UniversalPopUpView)
            game.Click("yes");
        game.WaitUntil(() => game.TopScreen is CutsceneScreen, "the warning to go");
        game.Wait(Pointer.DoubleClickSeconds);
        return this;
    }

    /// <summary>A click of its own, not a double click's second half.</summary>
    public TestDate Tap()
    {
        game.Wait(Pointer.DoubleClickSeconds);
        game.ClickAt(Stage.Size * new Vector2(0.5f, 0.7f));
        return this;
    }

    /// <summary>Taps and takes the first answers until the goal is reached or the curtain closes.</summary>
    public TestDate PlayUntil(Func<bool>? goal = null)
    {
        for (var steps = 0; IsCurtainUp && goal?.Invoke() != true; steps++)
        {
            if (steps == 2000)
                throw new PlayException($"The cutscene hangs at \"{Bubble?.Message}\"");
            if (Answers is [var first, ..])
                game.Click(first);
            else
                Tap();
        }
        return this;
    }

    public TestDate PlayToPaidAnswer() => PlayUntil(() => Answers.Exists(answer => answer.Choice.Price > 0));

    public void Abort()
    {
        if (!Scene.Navbar.IsShowing)
            game.Click(Scene.Navbar);
        game.Click("CutsceneNavbar/back");
        game.Click("no");
        GoBack();
    }

    public void Finish() => PlayUntil().GoBack();

    void GoBack()
    {
        game.Click(game.Expect<CutsceneTransitionScreen>().GetAll<PlateButton>().Single());
        game.WaitUntil(() => !Game.ScreenManager.HasScreen<CutsceneScreen>(), "the cutscene to go");
    }
}
