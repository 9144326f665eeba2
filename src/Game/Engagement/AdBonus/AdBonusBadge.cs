namespace Velvetine;

/// <summary>The multiplier, beside a video's reward for as long as the bonus runs. A tap explains it.</summary>
public sealed class AdBonusBadge : Node
{
    readonly Node _ribbon;

    public AdBonusBadge() => Children = [
        _ribbon = Ui.Tap(Bonus.ShowAdBoosterInfoPopup, Ui.Tag("", Tone.Butter, Art.Gem).Showing(Bonus.MultiplierText)).Hidden(),
    ];

    static AdBonusManager Bonus => Game.AdBonusManager;

    protected override void OnUpdate() => _ribbon.IsActive = Bonus.IsBonusActivatedNow;
}
