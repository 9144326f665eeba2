using System.Text;
using Velvetine.Archives;

namespace Velvetine;

/// <summary>Binds to the advertising id. A desktop has none of its own, so only one given in the settings counts.</summary>
public sealed class GoogleAdvertisementBinder(string? advertisementId) : Binder(SsaSNType.G_ADV)
{
    public override bool obsolete => true;

    public override Task<BindRequest?> CreateRequest() => Task.FromResult<BindRequest?>(
        GetProtectedIdentifier() is { } id ? new BindGoogleAdvRequest { googleAdvId = id } : null);

    // Platforms report nothing but zeros and hyphens when tracking is off.
    string? GetProtectedIdentifier() => advertisementId is { } id && id.Any(letter => letter is not ('0' or '-'))
        ? $"{Crc32.Of(Encoding.ASCII.GetBytes(id))}{id}"
        : null;
}
