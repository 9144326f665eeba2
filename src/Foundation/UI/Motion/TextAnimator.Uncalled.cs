namespace Velvetine;

/// <summary>Types its label's words out again and again while the label is shown.</summary>
public sealed class TextAnimator(float secondsPerCharacter = 0.3f) : Component
{
    protected override void OnEnable() =>
        Node.Get<Text>()?.Typewrite(secondsPerCharacter).Loop().BoundTo(this, TweenLink.KillOnDisable);
}
