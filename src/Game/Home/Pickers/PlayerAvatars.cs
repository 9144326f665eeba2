namespace Velvetine;

/// <summary>Who may wear which avatar, and what putting one on entails.</summary>
public static class PlayerAvatars
{
    public static bool MayUsePremium => Game.BenefitsManager.HasPerk(VipPerk.Avatars);

    static PlayerConfigReader Config => Game.GameBalance.PlayerConfigReader;

    public static void Wear(PlayerAvatarData avatar)
    {
        Game.Player.CurrentAvatarId = avatar.AvatarId;
        if (!avatar.IsPremium)
            Game.Player.LastFreeAvatarId = avatar.AvatarId;
        Game.AnalyticsController.SendEvent(EventNames.AvatarChoose, ParameterNames.AvatarId, avatar.AvatarId);
    }

    /// <summary>Saves at once. Without VIP a premium avatar leads to the VIP screen instead.</summary>
    public static bool TrySelectAvatar(PlayerAvatarData avatar, string? buyingSource = null)
    {
        if (avatar.IsPremium && !MayUsePremium)
        {
            Game.ScreenManager.Show(buyingSource is null ? new SubscriptionScreen() : new SubscriptionScreen(buyingSource));
            return false;
        }

        Wear(avatar);
        Game.Storage.Save();
        Game.Synchronization.RequireSynchronization(important: true);
        return true;
    }

    public static void SetDefaultAvatar()
    {
        var free = Config.GetFreeAvatarDataList()[0];
        Game.Player.LastFreeAvatarId = free.AvatarId;
        TrySelectAvatar(MayUsePremium ? Config.GetPremiumAvatarDataList()[0] : free);
    }

    public static Flow Tiles(this ChoiceSet<PlayerAvatarData> choices, IEnumerable<PlayerAvatarData> avatars) =>
        Ui.Flow(Look.Gap, [.. avatars.Select(avatar =>
            choices.Add(avatar, new AvatarSelectorElementVN(avatar)).Named(avatar.AvatarId))]);
}
