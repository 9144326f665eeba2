namespace Velvetine.Play;

/// <summary>Reads one story as far as it goes today, and spends on it whatever the wallet holds.</summary>
sealed class Reader(Visit visit, CharacterInfo character)
{
    const double ThinkingSeconds = 2, LastLineSeconds = 6;

    static ChatsManager Chats => Game.ChatsManager;

    /// <summary>Who waits comes before who is new, and a story that has ended only if there is nothing else.</summary>
    public static CharacterInfo? PickStory(HashSet<CharacterInfo> seen)
    {
        var newcomers = Game.SwipesManager.GetPendingMatches().Select(match => match.Character);
        var paused = Chats.GetOnlineOrInactiveCharacters();
        var ended = Chats.GetAllChats().Where(it => Chats.GetCharacterState(it) == ChatState.Completed);
        var running = Chats.GetChattableCharacters().Concat(paused.Where(Chats.IsNextSessionPaid)).Concat(newcomers);
        return running.Except(seen).FirstOrDefault() ?? (seen.Count == 0 ? ended.MinBy(Chats.GetLastOpenedDate) : null);
    }

    public void ReadUntil(double end)
    {
        Open();
        if (visit.Tap("story_end_restart"))
        {
            visit.Open("reset_story_confirm");
            visit.ReturnTo<MainScreenVN>();
            Open();
        }

        while (Game.ScreenManager.FindScreen<ChatScreen>() is { } chat && (Time.Real < end || visit.Top != chat))
        {
            var before = chat.History.ChatHistory.Count;
            visit.Inspector.Listen();
            visit.Wait(visit.Top != chat ? 0.5 : chat.ChatState == ChatState.Online ? ThinkingSeconds : LastLineSeconds);
            var goesOn = TakeTurn(chat);
            visit.Today.Messages += Math.Max(0, chat.History.ChatHistory.Count - before);
            if (!goesOn)
                return;
            if (Time.Real > end + 3 * Talker.LongestSilence)
                throw visit.Hands.Failure("The story never lets go");
        }
    }

    void Open()
    {
        visit.Open("nav_swipes", "nav_chats"); // which brings the list back to its top
        var (row, list) = Chats.HasCharacterState(character.Id)
            ? ($"chat {character.Id}", nameof(ChatsList))
            : ($"match {character.Id}", nameof(MatchesList));

        // The lists only have the rows that are in sight.
        for (var flicks = 0; flicks < 20 && !Visit.Sees(row); flicks++)
            visit.Flick($"{list}/RecyclingList", list == nameof(ChatsList) ? new(0, 600) : new(-600, 0));
        visit.Open(row);
        visit.Hands.Expect<ChatScreen>();
    }

    /// <summary>False when there is no more to be had.</summary>
    bool TakeTurn(ChatScreen chat)
    {
        if (visit.Top != chat)
        {
            visit.Respond();
            return true;
        }

        OpenMedia();
        return chat.BottomMenu.Type switch
        {
            ChatBottomMenuType.StoryCompleted => false,
            ChatBottomMenuType.PremiumCharacterAccess => Unlock(),
            ChatBottomMenuType.BlowKiss => EndTheWait(),
            ChatBottomMenuType.PaidSession => Game.Player.Gems >= 50 && visit.Tap("paid_session_continue"),
            _ => Answer(),
        };
    }

    void OpenMedia()
    {
        var buttons = visit.Hands.All<UnlockButtons>().LastOrDefault(it => Stage.Root.Contains(it.Center));
        if (buttons?.Media is not { } media)
            return;

        var way = media.IsFree ? "forFree"
            : Game.CurrenciesManager.GetAmount(media.TicketsType) >= media.Tickets ? "forTickets"
            : Habits.CanSpare(media.Gems) ? "forGems"
            : null;
        if (way != null && visit.TryTouch(way, Elements.Named(way, buttons)))
            visit.ReturnTo<ChatScreen>();
    }

    bool Unlock() => visit.Tap("premium_chat_continue") && Habits.CanSpare(250) && visit.Tap("premium_unlock");

    bool EndTheWait()
    {
        if (visit.Player.WatchesVideos && visit.Tap("watch_ad"))
            return true;

        var isFree = Visit.Sees("BlowKissPopover/ui_free");
        var hasTickets = Game.CurrenciesManager.GetAmount(CurrencyType.BlowAKissTickets) >= 20;
        if (!(isFree || hasTickets || visit.Player.Pays) || !visit.Tap("blow_kiss_button"))
            return false;

        return visit.Top is not BlowKissScreen || visit.Tap(hasTickets ? "blow_kiss_for_tickets" : "blow_kiss_for_gems");
    }

    bool Answer()
    {
        var paid = visit.Hands.All<ChatOptionButton>().Find(answer => answer.IsPaid && IsAffordable(answer));
        if ((paid ?? Talker.NextTouch()) is { } turn)
            visit.TryTouch(turn.Name, [turn]);
        return true;
    }

    static bool IsAffordable(ChatOptionButton answer) =>
        answer.Payment != ChatOptionButton.PayMode.Gems || Game.Player.Gems >= answer.Price;
}
