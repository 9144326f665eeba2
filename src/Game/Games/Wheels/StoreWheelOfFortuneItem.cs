namespace Velvetine;

/// <summary>Leads from the store to the wheel, and says when a spin is free.</summary>
public sealed class StoreWheelOfFortuneItem : StoreItem
{
    bool? _isFree;

    public StoreWheelOfFortuneItem() : base(StoreItemBackroundSize.Tiny)
    {
        Picture.Sprite = GameArt.Named("icon-wheel");
        Title.Localize("wheel_title");
        Describe("wheel_joke");
    }

    protected override void Activate() => Game.WheelOfFortuneManager.OpenScreen();

    protected override void OnUpdate()
    {
        var isFree = Game.WheelOfFortuneManager.IsFreeSpinAvailable();
        if (isFree == _isFree)
            return;
        _isFree = isFree;
        ShowStub(isFree ? Tone.Mint : Tone.Cherry, Ui.Label(isFree ? "wheel_free_spin" : "wheel_spin_btn").OneLine().Centered());
    }
}
