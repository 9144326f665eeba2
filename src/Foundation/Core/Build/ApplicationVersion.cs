namespace Velvetine;

/// <summary>The version as players and the support team read it.</summary>
public static class ApplicationVersion
{
    public static string Label => $"{Game.Platform.Device.AppVersion} #{General.GetBuildNumber()}";
}
