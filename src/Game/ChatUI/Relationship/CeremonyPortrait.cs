namespace Velvetine;

/// <summary>A character's face as a keepsake, with a sign of the occasion.</summary>
public sealed class CeremonyPortrait : Node
{
    public CeremonyPortrait(CharacterInfo character, Sprite sign, Tone tone)
    {
        var photo = new LoadableIcon(LoadableIcon.IconType.Avatar, Look.CardCorner).SetupIcon(character);
        this.Sized(640, 690).Holding(Ui.Keepsake(photo, Sign = Ui.Medal(sign, tone)).Pin(Align.Top));
    }

    public Plate Sign { get; }
}
