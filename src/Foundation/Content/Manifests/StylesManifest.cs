namespace Velvetine;

/// <summary>The art styles of the content, in order of preference.</summary>
public sealed class StylesManifest
{
    public Version version;
    public List<StyleConfigVO> configurations = [];

    public bool IsValid() => configurations is { Count: > 0 };
}

/// <summary>One art style and the languages it is meant for.</summary>
public sealed class StyleConfigVO
{
    public string styleId = "";
    public List<string> languages = [];

    public bool IsValid() => !styleId.IsNullOrEmpty() && languages is { Count: > 0 };
}
