using static Velvetine.DatingPassManager;

namespace Velvetine;

/// <summary>The hosts, pictures and words of the passes and their rewards, wherever they appear.</summary>
public static class DatingPassLook
{
    static readonly Casting Crush =
        new("pass_crush", "pass_crush_joke", Stock.Blush, "theo", Pose.Portrait, Backdrop.Place("bookshop"));

    static readonly Casting Love =
        new("pass_love", "pass_love_joke", Stock.Butter, "rosa", Pose.Portrait, Backdrop.Place("jazz_club"));

    extension(PassType pass)
    {
        public Casting Casting => pass == PassType.CrushPass ? Crush : Love;

        public Sprite Emblem => Art.Prop(pass == PassType.CrushPass ? "pass-crush" : "pass-love");
    }

    extension(DatingPassReward reward)
    {
        public bool IsCurrency => reward.type == DatingPassRewardType.Currency;

        public Sprite Icon => reward.type switch
        {
            DatingPassRewardType.EpicCharacter => Art.Prop("story-epic"),
            DatingPassRewardType.UltimateCharacter => Art.Prop("story-ultimate"),
            _ => Art.Of(reward.currencyReward.currency),
        };

        public string Amount => reward.IsCurrency ? reward.currencyReward.amount.Grouped() : "1";

        public string NameKey => reward switch
        {
            { type: DatingPassRewardType.EpicCharacter } => "pass_epic",
            { type: DatingPassRewardType.UltimateCharacter } => "pass_ultimate",
            { currencyReward.currency: CurrencyType.Gems } => "pass_gems",
            { currencyReward.currency: CurrencyType.Swipes } => "pass_swipes",
            _ => "pass_tickets",
        };
    }
}
