namespace Velvetine;

/// <summary>The backdrops for any content, and those that belong to one content style.</summary>
public sealed record InitialScreenStyles(
    List<InitialScreenStyle> styleSettings, List<StylizedInitialScreenStyle> stylizedContentStyleSettings)
{
    public InitialScreenStyle? Pick(string? contentStyleId) => stylizedContentStyleSettings
        .Where(entry => entry.contentStyleId == contentStyleId)
        .Select(entry => entry.backgroundStyles)
        .Append(styleSettings)
        .Select(styles => styles.GetRandomElement())
        .FirstOrDefault(style => style?.backgrounPath != null);
}

/// <summary>A backdrop of the loading screen, and the colour of the words on it.</summary>
/// <param name="backgrounPath">A file among the shipped art; the settings spell it this way.</param>
public sealed record InitialScreenStyle(string? backgrounPath, string color, Vector2 pivot);

public sealed record StylizedInitialScreenStyle(string contentStyleId, List<InitialScreenStyle> backgroundStyles);
