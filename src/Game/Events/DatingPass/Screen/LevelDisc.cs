namespace Velvetine;

/// <summary>The number of a level, in cherry once it is reached.</summary>
public sealed class LevelDisc : Plate
{
    public const float Diameter = 80;

    readonly Text _number;

    public LevelDisc(float size = Diameter) : base(Tone.Cherry, Corners.Full)
    {
        Children = [_number = Ui.Words("", size * 0.54f, Fonts.Bold, 1).OneLine().Centered()];
        CatchesTouches = false;
        this.Square(size);
    }

    public LevelDisc Show(int number, Tone tone)
    {
        _number.Showing($"{number}");
        Tone = tone;
        return this;
    }
}
