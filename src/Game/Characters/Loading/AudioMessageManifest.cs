namespace Velvetine;

/// <summary>All audio messages of a story group.</summary>
public sealed class AudioMessageManifest
{
    public string groupId = "";
    public List<AudioMessageVO> audioMessages = [];
}

/// <summary>An audio message and the languages it was recorded in.</summary>
public class AudioMessageBaseVO
{
    public string id = "";
    public string[] languages = [];

    public bool ExistsInCurrentLanguage() => languages.Contains(BundlePathConstructor.GetLanguageCode());
}

/// <summary>An audio message with its kind.</summary>
public sealed class AudioMessageVO : AudioMessageBaseVO
{
    public AudioMessageType type;
}

public enum AudioMessageType
{
    Default,
    Hot,
}
