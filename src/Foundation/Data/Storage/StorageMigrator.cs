using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Velvetine;

/// <summary>Folds in the saves of the first releases, which kept one JSON file for each feature.</summary>
public sealed class StorageMigrator(string folder)
{
    public const string VersionTag = "__version";
    const int Layout = 1;

    // Spelled out, because the old files don't follow later changes of the enumerations.
    static readonly string[] CharacterStates =
        ["InPool", "InQueue", "PendingMatch", "Matched", "Disliked", "BlindDateDisliked", "SecondaryPool"];
    static readonly string[] ChatStates = ["Online", "Inactive", "Offline", "Completed"];

    static readonly (string Key, string File, Func<JToken, JToken> Convert)[] LegacyFiles =
    [
        ("AdPlacementList", "Ads/AdsData", data => data),
        ("BoosterData", "Boosts/BoostManager", data => data),
        ("BundlesCache", "Bundles/BundlesDownloading", data => Member(data, "BundleIdToHash")),
        ("CharactersStoreData", "Characters/Characters", ConvertCharacters),
        ("ChatsManagerData", "Chats/ChatStates", ConvertChats),
        ("PlayerData", "Player/PlayerData", data => data),
        ("QuestManagerData", "Quests/QuestManagerData", data => data),
    ];

    /// <summary>Brings items (key and JSON text) to the current layout. Old files only fill keys that are missing.</summary>
    public Dictionary<string, string> Migrate(Dictionary<string, string> items)
    {
        if (ReadVersion(items) >= Layout)
            return items;

        foreach (var (key, file, convert) in LegacyFiles)
        {
            if (!items.ContainsKey(key) && ReadLegacy(PathOf(file), convert) is { } text)
                items[key] = text;
        }
        SetVersion(items);
        return items;
    }

    /// <summary>Left in place, they would bring a deleted profile back at the next start.</summary>
    public void DeleteLegacyFiles()
    {
        foreach (var path in LegacyFiles.Select(legacy => PathOf(legacy.File)).Where(File.Exists))
            SafeFile.Delete(path);
    }

    public static void SetVersion(Dictionary<string, string> items) => items[VersionTag] = $"\"0.0.{Layout}\"";

    static int ReadVersion(Dictionary<string, string> items) =>
        items.TryGetValue(VersionTag, out var text) && int.TryParse(text.Trim('"').Split('.')[^1], out var layout) ? layout : -1;

    string PathOf(string file) => Path.Combine(folder, file + ".json");

    static string? ReadLegacy(string path, Func<JToken, JToken> convert)
    {
        if (!File.Exists(path))
            return null;

        try
        {
            return convert(Member(Json.Parse(File.ReadAllText(path)), "data")).ToString(Formatting.None);
        }
        catch (Exception e)
        {
            Log.Warning($"{path} can't be converted ({e.Message}), going on without it");
            return null;
        }
    }

    static JToken ConvertCharacters(JToken data)
    {
        data["charStates"] = ById(Member(data, "charStates"), state => NumberOf(state, CharacterStates));

        if (Member(data, "charQueue") is JArray { First.Type: JTokenType.String } queue)
            data["charQueue"] = new JArray(queue.Select(id => new JObject { ["id"] = id, ["isBlindDate"] = false }));

        if (Member(data, "matches") is JArray { First: JObject first } matches && !first.ContainsKey("id"))
        {
            data["matches"] = new JArray(matches.Select(FirstMember).Select(match =>
                new JObject { ["id"] = match.Name, ["isBlindDate"] = false, ["matchEndTime"] = match.Value }));
        }
        return data;
    }

    static JToken ConvertChats(JToken data)
    {
        data["chatStates"] = ById(Member(data, "chatStates"), chat =>
        {
            chat["state"] = NumberOf(Member(chat, "state"), ChatStates);
            return chat;
        });
        return data;
    }

    /// <summary>Turns [{"a": 1}, {"b": 2}] into {"a": 1, "b": 2}, converting the values.</summary>
    static JObject ById(JToken list, Func<JToken, JToken> convert) =>
        new(list.Select(FirstMember).Select(entry => new JProperty(entry.Name, convert(entry.Value))));

    static JToken NumberOf(JToken state, string[] names)
    {
        var index = Array.IndexOf(names, state.ToString());
        return $"{(index >= 0 ? index : int.Parse(state.ToString()))}";
    }

    static JProperty FirstMember(JToken entry) => entry.Children<JProperty>().First();

    static JToken Member(JToken owner, string name) => owner[name] ?? throw new JsonException($"'{name}' is missing");
}
