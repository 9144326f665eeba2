namespace Velvetine.Play;

/// <summary>What must hold whatever the player does. The wanderer and the months ask after every step.</summary>
sealed class Inspector(TestGame game)
{
    /// <summary>Longer than any request keeps trying before it says so.</summary>
    public const double LongestWaitForAWayOn = 180;

    public int? MessageCount => (game.TopScreen as ChatScreen)?.History.ChatHistory.Count;

    bool IsCharactersTurn =>
        game.TopScreen is ChatScreen { IsSelectThemeMode: false, ChatState: ChatState.Online } chat
        && chat.BottomMenu is { Type: ChatBottomMenuType.None or ChatBottomMenuType.OptionsButton, OptionButtons: var answers }
        && !answers.IsAnyOptionButtonActive()
        && game.All<ChatPlayerEmoji>() is [];

    public void Check()
    {
        if (game.UnexpectedErrors.Any())
            throw game.Failure("The game logged an error");
        if (game.MissingTexts.Count > 0)
            throw game.Failure($"Texts are missing: {string.Join(", ", game.MissingTexts)}");
        if (!Game.Instance.LoadIfNeed().IsCompletedSuccessfully)
            return;

        foreach (var currency in Enum.GetValues<CurrencyType>().Except([CurrencyType.Booster]))
        {
            if (Game.CurrenciesManager.GetAmount(currency) < 0)
                throw game.Failure($"The balance of {currency} is negative");
        }
    }

    /// <summary>Lets the character of the open chat finish, and tells how many seconds that took.</summary>
    public int Listen()
    {
        var (seconds, heard) = (0, MessageCount);
        for (; IsCharactersTurn && seconds < Talker.LongestSilence; seconds++)
            game.Pass(TimeSpan.FromSeconds(1));
        if (seconds >= Talker.LongestSilence && MessageCount == heard)
            throw game.Failure("The chat hangs");
        return seconds;
    }
}
