namespace Velvetine.Ink;

/// <summary>Far beyond what any story needs: a runaway one ends in an error before it costs time or memory.</summary>
static class Limits
{
    public const int StepsPerLine = 1_000_000;
    public const int Nesting = 1000;
    public const int Offers = 1000;
    public const int Tags = 1000;
    public const int StackedValues = 10_000;
    public const int TextLength = 20_000;

    public static void CheckText(int length)
    {
        if (length > TextLength)
            throw new StoryException($"A text grows beyond {TextLength} characters");
    }
}
