namespace Velvetine;

/// <summary>Leads from the store to the wheel, and says what the next spin takes.</summary>
public sealed class StoreWheelOfFortuneItem : StoreItem
{
    SpinType? _nextSpin;

    public StoreWheelOfFortuneItem() : base(StoreItemBackroundSize.Tiny)
    {
        Picture.Sprite = GameArt.Named("icon-wheel");
        Title.Localize("wheel_title");
    }

    protected override void Activate() => Game.WheelOfFortuneManager.OpenScreen();

    protected override void OnUpdate()
    {
        var nextSpin = Game.WheelOfFortuneManager.GetSpinType();
        if (nextSpin == _nextSpin)
            return;
        _nextSpin = nextSpin;
        Describe(nextSpin == SpinType.Ads ? "wheel_for_video" : "wheel_joke");
        ShowStub(nextSpin == SpinType.Gems ? Tone.Cherry : Tone.Mint,
            Ui.Icon(Icons.Play).ShownIf(nextSpin == SpinType.Ads),
            Ui.Strong(nextSpin == SpinType.Free ? "wheel_free_spin" : "wheel_spin_btn").OneLine().Centered());
    }
}
