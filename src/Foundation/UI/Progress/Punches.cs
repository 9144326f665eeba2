namespace Velvetine;

/// <summary>Up to seven steps, each punched with a heart when it is done.</summary>
public sealed class Punches : Row
{
    public Punches(int steps, float size = 72)
    {
        Spacing = 8;
        for (var step = 0; step < steps; step++)
            Add(new Image(Icons.Punched) { Color = Look.Seat2 }.Square(size));
    }

    public int Done
    {
        get;
        set
        {
            field = value;
            foreach (var (index, punch) in Children.OfType<Image>().Index())
                punch.Colored(tone => index < value ? Look.Cherry : tone.IsLight ? Look.Line : Look.Seat2);
        }
    }
}
