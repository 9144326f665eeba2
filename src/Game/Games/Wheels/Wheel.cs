using SkiaSharp;

namespace Velvetine;

/// <summary>Eight prizes in a rim of bulbs, under a pointer that each passing field flicks. It turns clockwise.</summary>
public sealed class Wheel : Node
{
    public const int WheelRewardsAmount = 8;
    public const float FieldAngle = 360f / WheelRewardsAmount, StartDelay = 0.7f;
    const int LapsCount = 3;
    const float WindUpAngle = 12, FlickAngle = 14, FlickSeconds = 0.09f;

    static readonly ParticleStyle Sparks = new()
    {
        Sprites = [Icons.Sparkle],
        Colors = [Look.Butter, Look.Paper],
        Rate = 22,
        Seconds = (0.4f, 0.8f),
        Size = (30, 60),
        Speed = (500, 1000),
        Direction = (0, 40),
        Gravity = 500,
    };

    readonly Node _frame, _disc, _fields, _pointer;
    readonly Particles _sparks;
    float _angle, _restAngle;

    public Wheel() => this.Square(1040).Children = [
        _frame = Ui.Stack([
            _disc = Ui.Stack([_fields = new Node(), new Rim()]),
            GameArt.Piece("wheel-hub").Pin(Align.Center),
            _sparks = new Particles(Sparks).Square(20).Pin(Align.Top, 30, 50),
            _pointer = GameArt.Piece("wheel-pointer").Pin(Align.Top, y: -80).With(pin => pin.Origin = new Vector2(0.5f, 0.66f)),
        ]),
    ];

    /// <summary>The prize that is hardest to get lies on butter.</summary>
    public void Show(IReadOnlyList<RewardWithProbability> prizes)
    {
        var rarest = prizes.Index().Where(prize => prize.Item.probability > 0).OrderBy(prize => prize.Item.probability)
            .Select(prize => prize.Index).FirstOrDefault(-1);
        _fields.Children = [.. prizes.Select((prize, index) => new WheelRewardElement(prize.reward, index, index == rarest))];
    }

    /// <summary>Takes a run-up, turns for so many seconds, and shows off the field that it has stopped on.</summary>
    public Tween Spin(int index, float seconds)
    {
        this.KillTweens();
        var runUp = _restAngle - WindUpAngle;
        _restAngle = FieldAngle * index;
        GameSound.WheelStart.Play();
        GameSound.DuckMusic(StartDelay + seconds);
        return TurnTo(runUp, StartDelay, Ease.InOutSine)
            .Then(_sparks.Play)
            .Then(TurnTo(LapsCount * 360 + _restAngle, seconds, Ease.OutQuad))
            .With(_frame.ShakeX(3, seconds, swings: 40))
            .Then(() => _angle = _restAngle)
            .Then(_fields.Children[index].Get<WheelRewardElement>()!.Swell())
            .Insert(StartDelay + seconds * 0.7f, _sparks.Stop)
            .BoundTo(this);
    }

    /// <summary>Gives way to a finger, by so many degrees from where it rests.</summary>
    public void Nudge(float degrees)
    {
        this.KillTweens();
        SetAngle(_restAngle + degrees);
    }

    public void LetGo() => TurnTo(_restAngle, 0.4f, Ease.OutBack);

    Tween TurnTo(float angle, float seconds, Ease ease) => this.Animate(() => _angle, angle, seconds, SetAngle, ease);

    void SetAngle(float angle)
    {
        if (FieldAt(angle) != FieldAt(_angle))
            Flick(angle > _angle ? FlickAngle : -FlickAngle);
        _angle = angle;
        _disc.Rotation = -angle;
    }

    void Flick(float degrees)
    {
        GameSound.WheelTick.Play();
        _pointer.KillTweens();
        _pointer.Rotation = degrees;
        _pointer.Rotate(0, FlickSeconds, Ease.InQuad);
    }

    static int FieldAt(float angle) => (int)MathF.Floor(angle / FieldAngle + 0.5f);

    /// <summary>Turning a picture costs by the pixel, clear or not, so all but the ring is clipped away.</summary>
    sealed class Rim : Node
    {
        const float Thickness = 84;

        public Rim() => Children = [GameArt.Piece("wheel-rim")];

        protected override void DrawWithChildren(SKCanvas canvas)
        {
            using var outside = new SKRoundRect(SKRect.Inflate(Box, 4, 4), Box.Width);
            using var inside = new SKRoundRect(SKRect.Inflate(Box, -Thickness, -Thickness), Box.Width);
            canvas.Save();
            canvas.ClipRoundRect(outside);
            canvas.ClipRoundRect(inside, SKClipOperation.Difference);
            base.DrawWithChildren(canvas);
            canvas.Restore();
        }
    }
}
