namespace Velvetine.Engine;

/// <summary>The everyday motions. Each starts from where the node is when its turn comes, and dies with the node.</summary>
public static class NodeTweens
{
    extension(Node node)
    {
        public Tween Move(Vector2 anchoredPosition, float seconds, Ease ease = Ease.OutQuad) =>
            node.Own(Tween.Value(() => node.AnchoredPosition, anchoredPosition, seconds, to => node.AnchoredPosition = to, ease));

        public Tween MoveX(float x, float seconds, Ease ease = Ease.OutQuad) =>
            node.Animate(() => node.X, x, seconds, to => node.X = to, ease);

        public Tween MoveY(float y, float seconds, Ease ease = Ease.OutQuad) =>
            node.Animate(() => node.Y, y, seconds, to => node.Y = to, ease);

        /// <summary>Moves the pivot to a point of the canvas.</summary>
        public Tween FlyTo(Vector2 position, float seconds, Ease ease = Ease.OutQuad) =>
            node.Own(Tween.Value(() => node.Position, position, seconds, to => node.Position = to, ease));

        /// <summary>Moves through anchored positions at an even pace, from the first to the last.</summary>
        public Tween MoveAlong(MotionPath path, float seconds, Ease ease = Ease.Linear) =>
            node.Animate(() => 0, 1, seconds, share => node.AnchoredPosition = path.At(share), ease);

        public Tween ScaleTo(float scale, float seconds, Ease ease = Ease.OutQuad) =>
            node.ScaleTo(new Vector2(scale), seconds, ease);

        public Tween ScaleTo(Vector2 scale, float seconds, Ease ease = Ease.OutQuad) =>
            node.Own(Tween.Value(() => node.Scale, scale, seconds, to => node.Scale = to, ease));

        public Tween Fade(float alpha, float seconds, Ease ease = Ease.OutQuad) =>
            node.Animate(() => node.Alpha, alpha, seconds, to => node.Alpha = to, ease);

        /// <summary>For what comes and goes: ends the node's tweens where they are, and fades from there.</summary>
        public Tween FadeAnew(float alpha, float seconds, Ease ease = Ease.OutQuad)
        {
            node.KillTweens();
            return node.Fade(alpha, seconds, ease);
        }

        /// <summary>Turns to the very angle given, so 720 makes two full turns.</summary>
        public Tween Rotate(float degrees, float seconds, Ease ease = Ease.OutQuad) =>
            node.Animate(() => node.Rotation, degrees, seconds, to => node.Rotation = to, ease);

        /// <summary>Turns about the upright axis, like a card that is turned over.</summary>
        public Tween Flip(float degrees, float seconds, Ease ease = Ease.OutQuad) =>
            node.Animate(() => node.TurnY, degrees, seconds, to => node.TurnY = to, ease);

        /// <summary>Swings about its angle, less and less.</summary>
        public Tween ShakeRotation(float degrees, float seconds, int swings = 10) =>
            node.Shake(() => node.Rotation, to => node.Rotation = to, degrees, seconds, swings);

        /// <summary>Shakes its head: swings sideways, less and less.</summary>
        public Tween ShakeX(float distance, float seconds, int swings = 6) =>
            node.Shake(() => node.X, to => node.X = to, distance, seconds, swings);

        /// <summary>Tweens any number that belongs to this node.</summary>
        public Tween Animate(Func<float> from, float to, float seconds, Action<float> set, Ease ease = Ease.OutQuad) =>
            node.Own(Tween.Value(from, to, seconds, set, ease));

        /// <summary>Ends the node's tweens where they are, or at their end with their callbacks.</summary>
        public void KillTweens(bool complete = false) => Tween.KillAll(node, complete);

        internal Tween Own(Tween tween) => tween.For(node).BoundTo(node);

        Tween Shake(Func<float> get, Action<float> set, float strength, float seconds, int swings) => node.Own(
            new ValueTween<float>(get, (rest, t) => rest + strength * (1 - t) * float.SinPi(t * swings), set, seconds,
                Ease.Linear));
    }

    public static Tween Tint(this Image image, Color color, float seconds, Ease ease = Ease.OutQuad) =>
        image.Own(Tween.Value(() => image.Color, color, seconds, to => image.Color = to, ease));

    public static Tween Tint(this Shape shape, Color color, float seconds, Ease ease = Ease.OutQuad) =>
        shape.Own(Tween.Value(() => shape.Color, color, seconds, to => shape.Color = to, ease));
}
