namespace Velvetine;

/// <summary>Keeps the numbers on the navigation bar: who is waiting, and what can be collected.</summary>
public sealed class NavigationBadges(MainNavigationBar bar) : Component
{
    // The managers live exactly as long as the bar, so there is nothing to let go of.
    protected override void OnCreate()
    {
        Game.ChatsManager.OnChatStatusChanged += CountChats;
        Game.GameBalance.Characters.OnCharactersListChanged += CountChats;
        Game.SwipesManager.OnPendingMatchesNumChanged += CountChats;
        Game.RewardController.OnDailyRewardStatusChange += CountRewards;
        Game.RewardController.OnNightRewardStatusChange += CountRewards;
        Game.RewardController.OnGemsAdVideoStatusChange += CountRewards;
        CountRewards();
        CountChats();
    }

    void CountChats() => bar[NavigationState.Chats].Badge.Count =
        Game.SwipesManager.GetPendingMatchesNumber() + Game.ChatsManager.GetOnlineChatsNumber();

    void CountRewards() => bar[NavigationState.Store].Badge.Count = Game.RewardController.CountAvailableRewards();
}
