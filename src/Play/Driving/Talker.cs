namespace Velvetine.Play;

/// <summary>Leads whatever story is open onwards, without reading it: by free answers, kisses, dates and rewards.</summary>
public sealed class Talker(Driver driver)
{
    const double TurnSeconds = 0.4;

    /// <summary>Far longer than any character needs for what they have to say.</summary>
    public const double LongestSilence = 300;

    const int MostTurns = 3000;

    /// <param name="goal">The name of an element.</param>
    public void TalkUntil(string goal)
    {
        var (turns, lastTurn) = (0, Time.Real);
        while (!driver.Sees(goal))
        {
            if (NextTouch() is { } node)
            {
                driver.ClickAt(node.Center);
                driver.Leave();
                (turns, lastTurn) = (turns + 1, Time.Real);
            }
            if (turns > MostTurns || Time.Real - lastTurn > LongestSilence)
                throw driver.Failure($"The story doesn't lead to \"{goal}\"");
            driver.Hurry(TurnSeconds);
        }
    }

    /// <summary>What to touch so that the story goes on; null while it is somebody else's turn.</summary>
    public static Node? NextTouch() => Elements.Shown().Where(LeadsOn).FirstOrDefault(Driver.IsReachable<IClickHandler>)
        ?? Game.ScreenManager.GetTopScreen() as CutsceneScreen;

    static bool LeadsOn(Node node) => node switch
    {
        ChatOptionButton answer => answer == Cheapest([.. answer.Parent!.Children.OfType<ChatOptionButton>()]),
        TextLocalizer label => label.LocKey is "reward_collect" or "blow_kiss_button" or "blow_kiss_for_gems"
            or "paid_session_continue" or "cutscene_start_date" or "cutscene_take_call" or "cutscene_back"
            or "chat_new_messages",
        Button { Name: "yes" } => node.GetInParents<UniversalPopUpView>() is not (null or CharWentOfflinePopup),
        Button { Name: "close" } => node.GetInParents<PopupScreen>() is RateUsPopup or PushNotificationsPopup,
        Button { Name: "back" } => node.GetInParents<LuckyChanceScreen>() != null,
        Button => node.GetInParents<ChatPlayerEmoji>() != null,
        _ => false,
    };

    // Until all have faded in, the one that a script waits for may be still to come.
    static ChatOptionButton? Cheapest(List<ChatOptionButton> answers) =>
        answers.TrueForAll(answer => answer.Alpha == 1) ? answers.MinBy(answer => answer.IsPaid) : null;
}
