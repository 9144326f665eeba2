namespace Velvetine;

/// <summary>The build numbers that ship with the program.</summary>
public sealed record BuildNumberData(string? BuildNumberAndroid, string? BuildNumberIos)
{
    const string FilePath = "Settings/BuildNumberDataVN";

    public static BuildNumberData? Load() =>
        Resources.Exists(FilePath + ".json") ? Resources.Load<BuildNumberData>(FilePath) : null;
}
