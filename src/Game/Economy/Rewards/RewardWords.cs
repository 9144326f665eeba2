namespace Velvetine;

/// <summary>The words for money and rewards in which screens are written.</summary>
public static class RewardWords
{
    extension(Ui)
    {
        /// <summary>A screen's own counter of gems, in its corner. Goods of another kind are counted in that place, too.</summary>
        public static CurrencyCounter GemCounter() =>
            new CurrencyCounter(CurrencyType.Gems) { ForceShowArrow = true, HideWhenAnyGlobalCounterIsVisible = true }
                .InRightCorner();

        /// <summary>Each reward on a tray of its own, side by side.</summary>
        public static Row Goods(IEnumerable<Reward> rewards, BoosterUnits boosterUnits = BoosterUnits.Hours)
        {
            var shown = rewards.Where(reward => reward.amount > 0).ToList();
            var fontSize = shown.Count switch { <= 2 => 60, 3 => 48, _ => 38 };
            return Ui.Row(shown.Count > 3 ? 12 : Look.Gap, [.. shown.Select(reward => Ui.Tray(Item(reward)).Grow())]);

            CurrencyItem Item(Reward reward) => new(reward, boosterUnits, Ui.Words("", fontSize, Fonts.Bold, 1));
        }

        /// <summary>A line for each reward, the first one larger: for coupons and address lines.</summary>
        public static Node[] Sums(IEnumerable<Reward> rewards, BoosterUnits boosterUnits = BoosterUnits.Hours) => [
            .. rewards.Where(reward => reward.amount > 0)
                .Select((reward, index) => new CurrencyItem(reward, boosterUnits, index == 0 ? Ui.Heading() : Ui.Strong())),
        ];
    }
}
