namespace Velvetine;

/// <summary>How the game names itself to the backend, and how it packs a large parameter.</summary>
public static class ProtocolUtils
{
    public static string GetPlatform() => AppEnvironment.GetEnvironment().Platform();

    public static string GetVersion() => $"{GetPlatform()}|{Game.Platform.Device.AppVersion}";

    public static byte[] ToBinary(object data) => Gzip.Compress(Json.Write(data));
}
