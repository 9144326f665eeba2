using System.IO.Compression;
using System.Text;
using System.Text.Json.Nodes;

namespace Velvetine.Studio.Tests;

/// <summary>A device that speaks to the server as the game does.</summary>
sealed class Phone(StudioServer server, string deviceId)
{
    public static readonly HttpClient Http = new(new SocketsHttpHandler { UseProxy = false });

    public string Token { get; set; } = "";

    public async Task<JsonNode> Install()
    {
        var reply = await Post("sync/install", ("deviceId", deviceId));
        Token = (string)reply["token"]!;
        return reply["playerState"]!;
    }

    public Task<JsonNode> Upload(string state, object lastStateId)
    {
        var packed = new MemoryStream();
        using (var gzip = new GZipStream(packed, CompressionMode.Compress))
            gzip.Write(Encoding.UTF8.GetBytes(state));
        return Post("sync/setStateGzip", ("lastStateId", lastStateId), ("state", packed.ToArray()));
    }

    public async Task<string> State() => (await Post("sync/getState"))["playerState"]!["playerState"]!.ToJsonString();

    public Task<JsonNode> Bind(string selectedState = "", string account = "account") =>
        Post("sync/bindGoogle2", ("googleId", account), ("selectedState", selectedState), ("updateToken", false));

    public async Task<JsonNode> Post(string path, params (string Name, object Value)[] fields)
    {
        var form = new MultipartFormDataContent();
        foreach (var (name, value) in fields.UnionBy([("ssaToken", Token), ("_reqId", Guid.NewGuid())], field => field.Item1))
        {
            if (value is byte[] bytes)
                form.Add(new ByteArrayContent(bytes), name, $"{name}.dat");
            else
                form.Add(new StringContent($"{value}"), name);
        }
        var response = await Http.PostAsync($"{server.Address}/{path}", form);
        var reply = JsonNode.Parse(await response.Content.ReadAsStringAsync())!;
        Assert.That(response.IsSuccessStatusCode, Is.EqualTo(reply is JsonArray || reply["code"] == null));
        return reply;
    }

    public async Task<string?> ErrorOf(string path, params (string Name, object Value)[] fields) =>
        (string?)(await Post(path, fields))["code"];
}
