namespace Velvetine;

/// <summary>Reads a line of the form "Speaker: text".</summary>
public static class DialogueLineParser
{
    public static bool TryParse(string line, out DialogueLineData data)
    {
        data = default;
        var colon = line.IndexOf(':');
        if (colon < 0)
            return false;

        var name = line[..colon];
        var author = AuthorNamed(name);

        // A known speaker may say anything: the player could be called "CMDR".
        if (author == DialogueLineAuthor.None && (line.Contains(MessageMetadata.Cmd) || line[0] is '*' or '+' or '{'))
            return false;

        var text = line[Math.Min(colon + 2, line.Length)..].TrimEnd('\r', '\n');
        data = new DialogueLineData(name, WithoutAmpersand(text), author);
        return true;
    }

    internal static string WithoutAmpersand(string text) => text.StartsWith('&') ? text[1..] : text;

    static DialogueLineAuthor AuthorNamed(string name) => name switch
    {
        "Player" => DialogueLineAuthor.Player,
        "NPC" => DialogueLineAuthor.Npc,
        "Narrator" => DialogueLineAuthor.Narrator,
        _ => DialogueLineAuthor.None,
    };
}

/// <summary>Who says what.</summary>
public readonly record struct DialogueLineData(string CharacterName, string DialogueLine, DialogueLineAuthor Author)
{
    public bool IsEmpty => Author == DialogueLineAuthor.None || DialogueLine.IsNullOrEmpty();
}

public enum DialogueLineAuthor
{
    None,
    Player,
    Npc,
    Narrator,
}
