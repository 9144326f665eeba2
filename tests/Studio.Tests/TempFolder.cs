/*
 * Builds a throwaway content tree on disk for tests. WithContent fills it with a character,
 * pictures, a background and a story, and WriteChapter adds an ink chapter with a JSON file beside
 * it. Both go through Write, which resolves names against the instance's own directory. The caller
 * owns the folder and must dispose it to delete the tree.
 */
using System.Security.Cryptography;
using System.Text;

namespace Velvetine.Studio.Tests;

/// <summary>A folder that lasts for one test, with a way to write a small cast into it.</summary>
sealed class TempFolder : IDisposable
{
    /// <summary>
    /// Refers to p1, cafe, Smile and Hello, for which WithContent writes files, so rename both
    /// sides together.
    /// </summary>
    public const string Chapter = """
        VAR player_name = ""
        VAR character_name = ""
        VAR character_name_short = ""
        -> S01
        === S01 ===
        CMD # statusOnline
        NPC: Hi! # playerEmoji=(smile,right)(sad,wrong) // # image=commented_out
        CMD # image=p1
        * [ID s1_a Coffee?] # charEmoji=heart
        * {met} [ID s1_b $price_1 Dinner] -> dinner
        - (dinner) CMD # audio_message=Hello
        { met:
          - 1: NPC: Again.
          - else: NPC: At last.
        }
        CMD # statusInactive=minutes:2
        -> S02
        === S02 ===
        CMD # statusOnline
        NPC: Look around.
        -> DATE
        === DATE ===
        CMD # startCutscene # cutscene_id=date
        CMD # changeBG=cafe # duration=1
        Narrator: She waves.
        NPC: You came! # emotion=Smile
        CMD # endCutscene
        CMD # statusOffline
        -> END
        """;

    /// <summary>
    /// Each instance gets a new, uniquely named directory, so tests don't share files. The property
    /// hides the Path class here, hence the qualified System.IO.Path in Write.
    /// </summary>
    public string Path { get; } = Directory.CreateTempSubdirectory("velvetine-").FullName;

    /// <summary>Mia, who has a story in English but not in German.</summary>
    public static TempFolder WithContent()
    {
        var folder = new TempFolder();
        folder.Write("characters/mia/character.json", """
            { "sexTag": "female", "zodiac": "Leo", "characterType": "epic", "story": "GroupA", "hotPhotos": ["p1"], "texts": {
              "en": { "name": "Mia M.", "nameShort": "Mia", "descriptionShort": "Pilot", "descriptionLong": "Flies." },
              "de": { "name": "Mia M.", "nameShort": "Mia", "descriptionShort": "Pilotin", "descriptionLong": "Fliegt." } } }
            """);
        // Each file holds its own name as text, not image data.
        foreach (var picture in new[] { "portrait", "icon", "photos/p1", "emotions/smile" })
            folder.Write($"characters/mia/{picture}.webp", picture);
        folder.Write("backgrounds/cafe.webp", "cafe");
        folder.Write("stories/GroupA/story.json", """{ "paidSessions": [2], "versions": { "1": "1.2.0" } }""");
        folder.Write("stories/GroupA/en/audio/Hello.ogg", "hello");
        folder.WriteChapter(1, Chapter);
        return folder;
    }

    public void WriteChapter(int number, string ink)
    {
        Write($"stories/GroupA/en/{number}.ink", ink);
        // WriteAllText writes UTF-8 without a byte order mark, so this hash of the string's bytes
        // matches the .ink file on disk.
        var hash = Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(ink)));
        Write($"stories/GroupA/en/{number}.json", $$"""{"sourceHash":"{{hash}}"}""");
    }

    public void Write(string name, string text)
    {
        var file = new FileInfo(System.IO.Path.Combine(Path, name));
        // Creates missing parents too, and does nothing if the directory exists.
        file.Directory!.Create();
        File.WriteAllText(file.FullName, text);
    }

    public void Dispose() => Directory.Delete(Path, recursive: true);
}
