namespace Velvetine;

/// <summary>How a game shows a prize that was granted before its wheel or drum began to turn.</summary>
public static class Prizes
{
    extension(Payout prize)
    {
        /// <summary>Keeps the counters from telling the outcome, until the prize flies or the screen closes.</summary>
        public void HoldBackWhile(BaseScreen screen) => screen.OnClose += prize.HoldBack().Reveal;

        /// <summary>The big reveal. It ends when the prize has landed in its counter.</summary>
        public async Task Celebrate()
        {
            var popup = Game.ScreenManager.Show(new AnimatedRewardPopup(prize, "wheel_win".Localize()));
            popup.LimitCounters(CounterInteractivity.Inherit);
            await popup.ClosedAsync;

            var landing = new TaskCompletionSource();
            prize.Fly(then: landing.SetResult);
            await landing.Task;
        }
    }
}
