namespace Velvetine;

/// <summary>The card of one plan: its gems for the month and for the day, and its price.</summary>
public sealed class GemsSubscriptionPlanItem : Choice
{
    static readonly Tone[] BadgeTones = [Tone.Paper2, Tone.Butter, Tone.Cherry];

    public GemsSubscriptionPlanItem(GemsSubscriptionConfig.SubscriptionPlan plan, string price) : base(new Node())
    {
        SubscriptionPlan = plan;
        Price = price;
        Name = plan.sku.Split('.')[^1];
        var badge = Ui.Tag(tone: BadgeTones[Math.Clamp(plan.badgeType, 0, BadgeTones.Length - 1)]);
        Plate.Children = [
            Ui.CenteredColumn(12, [
                badge.Showing("more_coefficent".Localize("coefficient", plan.labelDisplayValue)),
                Gems(plan.gemsPerMonth, "gems_sub_monthly"),
                Gems(plan.gemsPerDay, "gems_sub_daily"),
                Ui.Label().Showing(Price + "subscription_v2_pricepermonth".Localize()).OneLine().Centered(),
            ]).Fill(12),
        ];
    }

    public GemsSubscriptionConfig.SubscriptionPlan SubscriptionPlan { get; }

    public string Price { get; }

    static Column Gems(int amount, string whenKey) =>
        Ui.CenteredColumn(0, [Ui.Amount(Art.Gem, Ui.Heading().Showing(amount.Grouped())), Ui.Tiny(whenKey).Soft()])
            .Padded((0, 8));
}
