namespace Velvetine;

/// <summary>The gems for a new level of a relationship. A level is reached only once, so they are saved with it.</summary>
public sealed class LevelReward
{
    public const string Placement = AdPlacements.ImproveRelationship;
    const string Source = "dialog_reward";

    LevelReward(Payout gems)
    {
        Gems = gems;
        AmountWithVideo = Amount * Math.Max(1, Game.AdManager.GetReward(Placement));
    }

    /// <summary>Granted already, and held back from the counter.</summary>
    public Payout Gems { get; }

    public int Amount => Gems.AmountOf(CurrencyType.Gems);

    /// <summary>As promised before the video, whose view already counts towards the next reward.</summary>
    public int AmountWithVideo { get; }

    /// <summary>To be read before the video, during which the bonus may end.</summary>
    public int VideoExtra => Game.AdBonusManager.MultiplyRewardIfNeed(AmountWithVideo) - Amount;

    static Payout ForALevel => Payout.Gems(Game.GameBalance.GeneralSettings.DialogRewardGems);

    public static LevelReward Grant() => new(ForALevel.Grant(Source).HoldBack());

    /// <summary>For a level that is reached outside the chat.</summary>
    public static void GrantWithoutCeremony() => ForALevel.Grant("relationship_level_up").Reveal();

    public void GrantVideoExtra(int extra)
    {
        Payout.Gems(extra).Grant(Source);
        Game.AnalyticsController.SendRewardedAd(Placement, extra);
        Game.ChatsManager.RegisterChatAction(ChatActionType.RelationshipImprovedRewardCollected);
    }
}
