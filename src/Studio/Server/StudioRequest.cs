using System.IO.Compression;
using System.Text.Json;
using Microsoft.AspNetCore.Http;
using Microsoft.AspNetCore.Http.Features;

namespace Velvetine.Studio;

/// <summary>A refusal, which the client gets as an error status with {code, substatus}.</summary>
sealed class StudioError(string code, string substatus = "", int status = StatusCodes.Status400BadRequest) : Exception(substatus)
{
    public string Code => code;
    public int Status => status;

    public static StudioError BadRequest(string why) => new("BAD_REQUEST", why);
    public static StudioError TooLarge(string what) =>
        new("BAD_REQUEST", $"{what} is too large", StatusCodes.Status413PayloadTooLarge);
    public static StudioError NotFound(string what) => new("NOT_FOUND", what, StatusCodes.Status404NotFound);
}

/// <summary>The fields of one POST. Whatever is missing or malformed is refused on reading, before anything changes.</summary>
sealed class StudioRequest(Dictionary<string, string> fields, Dictionary<string, byte[]> files)
{
    public const int MaxBytes = 32 << 20;

    /// <summary>For ids, tokens, numbers and short notes. Much of that is kept.</summary>
    const int MaxTextLength = 4096;

    static readonly FormOptions Limits = new() { ValueLengthLimit = MaxBytes, MemoryBufferThreshold = MaxBytes };

    public IReadOnlyDictionary<string, string> Fields => fields;

    public static async Task<StudioRequest> Read(HttpRequest request, int maxBytes)
    {
        request.HttpContext.Features.GetRequiredFeature<IHttpMaxRequestBodySizeFeature>().MaxRequestBodySize = maxBytes;
        if (!request.HasFormContentType)
            return new([], []);

        try
        {
            var form = await request.ReadFormAsync(Limits);
            var files = new Dictionary<string, byte[]>();
            foreach (var file in form.Files)
                await file.OpenReadStream().ReadExactlyAsync(files[file.Name] = new byte[file.Length]);
            return new(form.ToDictionary(field => field.Key, field => field.Value.ToString()), files);
        }
        catch (Exception e) when (e is IOException or InvalidDataException)
        {
            throw new StudioError("BAD_REQUEST", e.Message, (e as BadHttpRequestException)?.StatusCode ?? 400);
        }
    }

    public string? Optional(string name, int maxLength = MaxTextLength)
    {
        var text = fields.GetValueOrDefault(name);
        return text?.Length > maxLength ? throw StudioError.TooLarge(name) : text;
    }

    /// <summary>As much of a message as is kept.</summary>
    public string? Beginning(string name) =>
        fields.GetValueOrDefault(name) is { Length: > MaxTextLength } text ? text[..MaxTextLength] : Optional(name);

    public string Text(string name, int maxLength = MaxTextLength) =>
        Optional(name, maxLength) is { Length: > 0 } text ? text : throw StudioError.BadRequest($"{name} is missing");

    public long Number(string name) =>
        long.TryParse(Text(name), out var number) ? number : throw StudioError.BadRequest($"{name} is not a whole number");

    public bool Flag(string name) =>
        bool.TryParse(Text(name), out var flag) ? flag : throw StudioError.BadRequest($"{name} is neither True nor False");

    public T Json<T>(string name, int maxLength = MaxTextLength) => Parse<T>(name, Text(name, maxLength));

    public T GzippedJson<T>(string name)
    {
        var packed = files.GetValueOrDefault(name) ?? throw StudioError.BadRequest($"{name} is missing");
        using var gzip = new GZipStream(new MemoryStream(packed), CompressionMode.Decompress);
        var json = new MemoryStream();
        var chunk = new byte[1 << 16];
        try
        {
            while (json.Length <= MaxBytes && gzip.Read(chunk) is > 0 and var count)
                json.Write(chunk, 0, count);
        }
        catch (InvalidDataException)
        {
            throw StudioError.BadRequest($"{name} is not gzip");
        }
        return json.Length <= MaxBytes
            ? Parse<T>(name, System.Text.Encoding.UTF8.GetString(json.ToArray()))
            : throw StudioError.TooLarge(name);
    }

    static T Parse<T>(string name, string json)
    {
        try
        {
            return StudioJson.Read<T>(json);
        }
        catch (JsonException e)
        {
            throw StudioError.BadRequest($"{name} is not the expected JSON (at {e.Path})");
        }
    }
}
