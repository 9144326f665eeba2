namespace Velvetine;

/// <summary>The crown before the curtain, at the top of everything that speaks of the VIP status.</summary>
public sealed class VipPicture : Node
{
    public VipPicture(float height = 420, string? seal = null)
    {
        PreferredHeight = height;
        ClipsChildren = true;
        Children = [
            new Curtain(),
            new Rays(Look.Butter).Square(1100).Pin(Align.Center),
            Ui.Icon(Icons.Crown, height * 0.6f).Colored(Look.Butter),
        ];
        if (seal != null)
            Add(Ui.Seal(Ui.Title().Showing(seal), 230).Pin(Align.BottomLeft, 48, 32));
    }
}
