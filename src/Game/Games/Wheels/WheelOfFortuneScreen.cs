namespace Velvetine;

/// <summary>The daily wheel.</summary>
public sealed class WheelOfFortuneScreen : WheelScreen
{
    const string LogChannel = nameof(WheelOfFortuneScreen);
    const float RotationTime = 3, RotationTimeRandomization = 0.5f;

    readonly LocalizedTimer _nextFreeSpin;

    public WheelOfFortuneScreen() : base("wheel_title", "wheel_joke")
    {
        var timeLeft = Ui.Strong();
        _nextFreeSpin = new(timeLeft);
        var caption = Ui.Strong().Showing(
            () => (Game.BenefitsManager.IsVip ? "wheel_next_free" : "wheel_next_for_video").Localize());
        Status.Holding(Ui.Icon(Icons.Clock), caption.Soft(), timeLeft);
        PaidButton.Costing(Manager.GetSpinPrice()).Label.Localize("wheel_spin_again");
    }

    static WheelOfFortuneManager Manager => Game.WheelOfFortuneManager;

    protected override SpinType? NextSpin => Manager.IsSpinAvailable() ? Manager.GetSpinType() : null;

    protected override string AdPlacement => AdPlacements.WheelOfFortuneSpin;

    protected override float PickSpinSeconds() => RotationTime + Rng.Range(-RotationTimeRandomization, RotationTimeRandomization);

    protected override IReadOnlyList<RewardWithIndex> Draw(SpinType type, bool single, DateTime day) =>
        Manager.TrySpin(type, day) is { } prize ? [prize] : [];

    protected override void OnReady()
    {
        var fields = Manager.Fields;
        if (fields.Count < Wheel.WheelRewardsAmount)
        {
            Tessel.LogError($"Incorrect {fields.Count} element config in wheel reward", LogChannel);
            CloseScreen();
            return;
        }

        Wheel.Show(fields);
        _nextFreeSpin.Launch(() => Game.TimeManager.TimeToMidnight);
    }

    // Midnight, a video and a VIP pass may all come while the wheel waits.
    protected override void OnUpdate() => UpdateView();

    protected override void UpdateView()
    {
        base.UpdateView();
        Status.IsActive = IsReady && !Manager.IsFreeSpinAvailable();
    }
}
