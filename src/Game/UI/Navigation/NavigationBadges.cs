namespace Velvetine;

/// <summary>Keeps the numbers on the navigation bar: who is waiting, and what can be collected.</summary>
public sealed class NavigationBadges(MainNavigationBar bar) : Component
{
    // The managers live exactly as long as the bar, so there is nothing to let go of.
    protected override void OnCreate()
    {
        Game.ChatsManager.OnChatStatusChanged += CountChats;
        Game.GameBalance.Characters.OnCharactersListChanged += CountChats;
        // PENDING(SwipesManager): Game.SwipesManager.OnPendingMatchesNumChanged += CountChats; and add GetPendingMatchesNumber() below
        // PENDING(RewardController): bar[NavigationState.Store].Badge.Count = CountAvailableRewards(), now and on its three status events
        CountChats();
    }

    void CountChats() => bar[NavigationState.Chats].Badge.Count = Game.ChatsManager.GetOnlineChatsNumber();
}
