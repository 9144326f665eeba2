namespace Velvetine;

// Not called by the game itself, but part of what this class promises.
public sealed partial class AudioSourcePlayer
{
    /// <summary>The duration is that of a fade over the whole range.</summary>
    public void FadeToTargetVolume(float targetVolume, float duration)
    {
        _targetVolume = targetVolume;
        if (_next == null)
            Fade(targetVolume, duration);
    }
}
