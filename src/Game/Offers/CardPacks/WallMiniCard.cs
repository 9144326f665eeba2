namespace Velvetine;

/// <summary>A character as a playing card, framed in the colour of their kind.</summary>
public sealed class WallMiniCard : Plate
{
    const float Frame = 14, Corner = 40, CaptionHeight = 76;

    public WallMiniCard(CharacterInfo character, bool showsName) : base(character.TypeTone, Corner)
    {
        Name = character.Id;
        Shadow = Look.Lift;
        Children = [
            new LoadableIcon(LoadableIcon.IconType.Avatar, Corner - Frame).SetupIcon(character)
                .Fill(new Insets(Frame, Frame, Frame, showsName ? CaptionHeight : Frame)),
            new Plate(Tone, new Corners(Corner, 0, 32, 0)).Square(84).Pin(Align.TopLeft).Holding(Ui.Icon(character.TypeIcon, 44)),
            Ui.Strong().Showing(() => character.CharNameShort).OneLine().Centered()
                .DockBottom(4, Frame).Sized(height: CaptionHeight - 8).ShownIf(showsName),
        ];
    }
}
