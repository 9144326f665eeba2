namespace Velvetine;

// Not called by the game itself, but part of what this class promises.
public sealed partial class BindRewardManager
{
    /// <summary>For testers: the info popup is due at once.</summary>
    public void CheatResetInfoCooldown()
    {
        if (float.IsFinite(GetInfoPopupDelayDays()))
            Data.LastBindRewardPopup = _clock.UtcNow.AddDays(-GetInfoPopupDelayDays());
        Save(important: true);
    }
}
