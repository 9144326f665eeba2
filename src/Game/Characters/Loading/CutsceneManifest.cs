namespace Velvetine;

/// <summary>The pictures that a cutscene shows and the languages it is written in.</summary>
public sealed class CutsceneManifest
{
    public string cutsceneId = "";
    public string[] backgroundIds = [];
    public string[] characterEmotions = [];
    public Version version = Version.Default;
    public string[] languages = [];
}
