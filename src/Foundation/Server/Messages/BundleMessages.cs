using Newtonsoft.Json;

namespace Velvetine;

// Asking which bundles are published. Field names are the backend's keys.

public sealed class GetChangedPublishedBundlesRequest()
    : ClientRequest<BmaDtoServer2ClientBundles>(Endpoint.Bundles, "public/getChangedPublishedBundles")
{
    public BmaDtoClientBundlesInfo? clientBundles;
    public bool? doNotFailOnMissingBundle;
}

public sealed class BmaDtoClientBundleInfo
{
    public string platform = ProtocolUtils.GetPlatform();
    public string bundleId = "";
    public string? hash;
}

public sealed class BmaDtoClientBundlesInfo(IEnumerable<string> ids)
{
    public List<BmaDtoClientBundleInfo> bundles = [.. ids.Select(id => new BmaDtoClientBundleInfo { bundleId = id })];
}

/// <summary>A published bundle and its path under the content network's root.</summary>
public sealed class BmaDtoServer2ClientBundle
{
    public BmaDtoClientBundleInfo bundle = new();
    public string urlSuffix = "";

    [JsonIgnore]
    public string id => bundle.bundleId;
}

public sealed class BmaDtoServer2ClientBundles
{
    public List<BmaDtoServer2ClientBundle> bundleList = [];
}
