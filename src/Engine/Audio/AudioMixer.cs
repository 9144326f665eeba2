namespace Velvetine.Engine;

/// <summary>How loud each source is in one situation. A source that it doesn't name keeps its full volume.</summary>
public sealed class AudioSnapshot : Dictionary<AudioSource, float>;

/// <summary>Moves sources from one snapshot to the next.</summary>
public sealed class AudioMixer
{
    readonly HashSet<AudioSource> _sources = [];

    public AudioSnapshot? Snapshot { get; private set; }

    /// <summary>Starts from wherever an unfinished transition has got to.</summary>
    public void TransitionTo(AudioSnapshot snapshot, float seconds)
    {
        Snapshot = snapshot;
        Tween.KillAll(this);
        _sources.UnionWith(snapshot.Keys);
        foreach (var source in _sources)
        {
            var target = snapshot.GetValueOrDefault(source, 1);
            if (target != source.MixerVolume)
                Tween.Value(source.MixerVolume, target, seconds, volume => source.MixerVolume = volume, Ease.Linear).For(this);
        }
    }
}
