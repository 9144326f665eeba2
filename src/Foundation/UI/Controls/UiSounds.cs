namespace Velvetine;

/// <summary>The interface's own sounds. They stay silent while the game has no audio yet.</summary>
public static class UiSounds
{
    public static void Click() => Play(SoundEffectEnum.ButtonClick);

    public static void Play(SoundEffectEnum effect) => Game.Find<AudioManager>()?.PlaySoundEffect(effect);
}
