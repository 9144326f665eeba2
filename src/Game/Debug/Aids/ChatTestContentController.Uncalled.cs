namespace Velvetine;

/// <summary>Marks a voice message whose clip is only a stand-in: short, and coarsely sampled.</summary>
public sealed class ChatTestContentController
{
    const float MaxLengthValueForTestAudio = 7;
    const int MaxFrequencyValueForTestAudio = 33000;

    Text? _marker;

    public static bool IsTestClip(float seconds, int sampleRate) =>
        seconds < MaxLengthValueForTestAudio && sampleRate < MaxFrequencyValueForTestAudio;

    public void RefreshTestView(AudioClip? clip, Node parent)
    {
        var isTestClip = clip != null && IsTestClip(clip.Length, clip.SampleRate);
        if (isTestClip)
            _marker ??= parent.Add(CreateMarker());
        _marker?.IsActive = isTestClip;
    }

    static Text CreateMarker() => new Text("TEST AUDIO")
    {
        Name = "TestText",
        Color = Color.Black,
        FontSize = 120,
        Shrinks = true,
        Alignment = Align.Center,
        CatchesTouches = false,
    }.Fill().Floating();
}
