namespace Velvetine;

/// <summary>The crown on an avatar that takes VIP: silver for a silver member.</summary>
public sealed class PremiumIconVN : Plate
{
    public PremiumIconVN() : base(Tone.Butter, Look.TagCorner) => Children = [Ui.Icon(Icons.Crown, 40).Fill(12)];

    protected override void OnEnable()
    {
        Game.BenefitsManager.OnBenefitsChanged += Refresh;
        Refresh();
    }

    protected override void OnDisable() => Game.BenefitsManager.OnBenefitsChanged -= Refresh;

    void Refresh() => Tone = Game.BenefitsManager.StatusTone;
}
