namespace Velvetine;

/// <summary>Lies over the player's picture: a frame for a premium avatar, and sparkles in the colour of the VIP pass.</summary>
public sealed class VipAvatarTrim : Node
{
    const float FrameWidth = 10;

    readonly Shape _frame = new(Color.Clear, Look.Corner) { StrokeWidth = FrameWidth };
    readonly Node _gold = new SurroundingParticlesController(Look.CardCorner, Look.Butter2).Hidden();
    readonly Node _silver = new SurroundingParticlesController(Look.CardCorner, Look.Faint).Hidden();

    public VipAvatarTrim()
    {
        IgnoresLayout = true;
        BlocksTouches = false;
        Children = [_frame.Fill(12), _gold, _silver];
    }

    protected override void OnEnable()
    {
        Game.Player.OnAvatarChanged += Refresh;
        Game.BenefitsManager.OnBenefitsChanged += Refresh;
        Refresh();
    }

    protected override void OnDisable()
    {
        Game.Player.OnAvatarChanged -= Refresh;
        Game.BenefitsManager.OnBenefitsChanged -= Refresh;
    }

    void Refresh()
    {
        var avatar = PlayerAvatar.Current;
        _frame.IsActive = avatar.IsPremium;
        _frame.StrokeColor = avatar.SexTag == SexTag.Female ? Look.Kiss : Look.Lilac;
        _gold.IsActive = Game.BenefitsManager.IsVip;
        _silver.IsActive = Game.BenefitsManager.IsOnlySilverVip;
    }
}
