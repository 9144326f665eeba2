namespace Velvetine;

/// <summary>Hearts that rise out of the chat into the relationship bar whenever it grows, and set its heart beating.</summary>
public sealed class ChatProgressEffect(CharacterInfo character, Node target) : Node
{
    const int Hearts = 7;
    const float Delay = 0.5f, FlightSeconds = 0.9f, Stagger = 0.08f;

    public static ParticleStyle Explosion =>
        new() { Sprites = [Icons.Heart], Colors = [Look.Cherry, Look.Kiss, Look.Paper], Burst = 14 };

    public static Tween Beat(Node heart) => heart.ScaleTo(1.2f, 0.12f).Then(heart.ScaleTo(1, 0.38f));

    protected override void OnEnable() => character.CharacterProgressController.OnProgressChanged += Play;
    protected override void OnDisable() => character.CharacterProgressController.OnProgressChanged -= Play;

    void Play(float points)
    {
        StopAllRoutines();
        StartRoutine(Steps());

        IEnumerator Steps()
        {
            yield return Seconds(Delay);
            for (var i = 0; i < Hearts; i++)
                Fly(spread: (i * 3 % Hearts - Hearts / 2) / (float)Hearts, delay: i * Stagger);
            yield return Seconds(FlightSeconds);
            Beat(target).Loop(2).BoundTo(target);
        }
    }

    void Fly(float spread, float delay)
    {
        var heart = Add(new Image(Icons.Heart) { Color = Look.Cherry, Scale = Vector2.Zero, Rotation = -60 * spread }
            .Square(72).Pin(Align.Center, spread * 520, Math.Abs(spread) * 240));
        heart.ScaleTo(1, 0.25f, Ease.OutBack)
            .With(heart.FlyTo(target.Center, FlightSeconds, Ease.InCubic))
            .Then(heart.ScaleTo(0, 0.1f))
            .Delay(delay).BoundTo(heart).OnComplete(heart.Destroy);
    }
}
