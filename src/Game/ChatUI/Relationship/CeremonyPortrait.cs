namespace Velvetine;

/// <summary>A character's face in a paper ring before rays of light, with a sign of the occasion.</summary>
public sealed class CeremonyPortrait : Node
{
    const float Side = 560, Ring = 16;

    public CeremonyPortrait(CharacterInfo character, Sprite sign, Tone tone)
    {
        this.Sized(Side, Side + Look.Margin);
        Children = [
            new Rays(Look.Butter.WithAlpha(0.5f)).Square(1100).Pin(Align.Center).Floating(),
            new Plate(Tone.Paper, Corners.Full).Square(Side).Pin(Align.Top)
                .Holding(new LoadableIcon(LoadableIcon.IconType.Avatar, Side / 2 - Ring).SetupIcon(character).Fill(Ring)),
            Sign = new Plate(tone, Corners.Full).Square(184).Pin(Align.BottomRight, -16, 24).Holding(Ui.Icon(sign, 112)),
        ];
    }

    public Plate Sign { get; }
}
