namespace Velvetine;

/// <summary>A flat surface. The texts and icons inside it take their colours from its tone.</summary>
public class Plate(Tone tone, Corners corners) : Shape(tone.Fill, corners), IToned
{
    public Tone Tone
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            Color = value.Fill;
            foreach (var follower in Children.SelectMany(child => child.GetAll<FollowsTone>()).Where(it => it.IsEnabled))
                follower.Apply();
        }
    } = tone;
}
