namespace Velvetine.Tests;

/// <summary>What the tests of the wheels and drums do again and again.</summary>
static class ChanceSteps
{
    public static int GemsOnCounter => ((IntegerCurrencyCounterManager)Game.CountersManager.GetCounterManager(CurrencyType.Gems))
        .IntegerDisplayValue;

    public static void HoldGems(int gems)
    {
        Game.Player.Gems = gems;
        Game.CountersManager.UpdateDisplayValue(CurrencyType.Gems);
    }

    extension(TestGame game)
    {
        /// <summary>Goes by where the fields are on the screen, not by what the wheel believes.</summary>
        public Reward FieldUnderPointer() => game.All<WheelRewardElement>().MaxBy(field => field.Icon.Center.Y)!.Reward;

        /// <summary>Waits for the wheel to stop, checks that the popup names its field, and collects.</summary>
        public Reward CollectWheelPrize()
        {
            var popup = game.Expect<AnimatedRewardPopup>();
            var prize = popup.GetAll<CurrencyItem>().Single().Reward;
            Assert.That(game.FieldUnderPointer(), Is.EqualTo(prize));
            game.Click("reward_collect");
            game.Await(popup.ClosedAsync);
            return prize;
        }
    }
}
