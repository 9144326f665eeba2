namespace Velvetine;

/// <summary>Keeps the numbers on the navigation bar: who is waiting, and what can be collected.</summary>
public sealed class NavigationBadges(MainNavigationBar bar) : Component
{
    readonly List<(NavigationState Tab, Func<int> Count)> _shares = [];

    /// <summary>Adds a feature's share to the number on a tab. It is asked in every frame, so it must be cheap.</summary>
    public void Add(NavigationState tab, Func<int> count) => _shares.Add((tab, count));

    // The managers live exactly as long as the bar, so there is nothing to let go of.
    protected override void OnCreate()
    {
        Game.ChatsManager.OnChatStatusChanged += CountChats;
        Game.GameBalance.Characters.OnCharactersListChanged += CountChats;
        Game.SwipesManager.OnPendingMatchesNumChanged += CountChats;
        CountChats();
    }

    protected override void OnUpdate()
    {
        foreach (var (tab, count) in _shares.AggregateBy(share => share.Tab, 0, (sum, share) => sum + share.Count()))
        {
            if (bar[tab].Badge.Count != count)
                bar[tab].Badge.Count = count;
        }
    }

    void CountChats() => bar[NavigationState.Chats].Badge.Count =
        Game.SwipesManager.GetPendingMatchesNumber() + Game.ChatsManager.GetOnlineChatsNumber()
        + Game.ChatsManager.GetNotOfflineCharacters().Count(Game.ChatsManager.IsStoryCompletionRewardOwed);
}
