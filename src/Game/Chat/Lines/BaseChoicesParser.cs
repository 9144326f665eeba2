namespace Velvetine;

/// <summary>Reads an answer's text: "ID c42 $price_1 Take me out", where id and price may be left out.</summary>
public static class BaseChoicesParser
{
    const string LogChannel = nameof(BaseChoicesParser);

    public static List<InkChoiceVO> Parse(IEnumerable<Ink.Choice> choices) =>
        [.. choices.Select(choice => ParseText(choice.Text) with { ChoiceIndex = choice.Index, SourcePath = choice.SourcePath })];

    public static InkChoiceVO Parse(DialogueLineData line)
    {
        if (line.Author == DialogueLineAuthor.Player)
            return ParsePrice(line.DialogueLine);

        Tessel.LogError($"you try parse {line.Author} words as user choice, check yours logic!!!", LogChannel);
        return new InkChoiceVO("");
    }

    public static InkChoiceVO ParseText(string text)
    {
        var (id, rest) = text.StartsWith("ID ", StringComparison.Ordinal) ? SplitOffWord(text[3..]) : (null, text);
        return ParsePrice(rest) with { Id = id, IsRealInkChoice = true };
    }

    static InkChoiceVO ParsePrice(string text)
    {
        if (!text.StartsWith('$'))
            return new InkChoiceVO(DialogueLineParser.WithoutAmpersand(text));

        var balance = Game.GameBalance.ChatBalance;
        var (tier, answer) = SplitOffWord(text[1..]);
        if (!balance.TryGetValue(tier, out _))
        {
            Tessel.LogError($"Chat Balance can't find key <{tier}>! Returned default_price.", LogChannel);
            tier = ChatBalance.DefaultChoicePriceKey;
        }
        return new(DialogueLineParser.WithoutAmpersand(answer)) { Price = balance.GetIntValue(tier), PriceTier = tier };
    }

    static (string Word, string Remainder) SplitOffWord(string text) =>
        text.Split(' ', 2) is [var word, var rest] ? (word, rest) : (text, "");
}
