namespace Velvetine.Ink;

/// <summary>Random numbers that depend on their arguments alone, so that a replayed story draws the same ones.</summary>
static class Dice
{
    public static int Between(int min, int max, int seed, int draw) =>
        max >= min
            ? (int)(min + (long)(Mix(Mix((uint)seed) + (uint)draw) % (ulong)((long)max - min + 1)))
            : throw new StoryException($"RANDOM({min}, {max}) has its larger number first");

    /// <summary>Deals every alternative once, in a new order for each round and each place in the story.</summary>
    public static int Shuffle(int alternatives, int visit, int seed, string place)
    {
        if (alternatives < 1 || visit < 0)
            throw new StoryException("A shuffle has no alternatives");

        var (round, card) = Math.DivRem(visit, alternatives);
        var deck = place.Aggregate(Mix(Mix((uint)seed) + (uint)round), (hash, letter) => Mix(hash + letter));
        return Enumerable.Range(0, alternatives).OrderBy(index => Mix(deck + (uint)index)).ElementAt(card);
    }

    // One step of SplitMix64.
    static ulong Mix(ulong value)
    {
        value += 0x9E3779B97F4A7C15;
        value = (value ^ (value >> 30)) * 0xBF58476D1CE4E5B9;
        value = (value ^ (value >> 27)) * 0x94D049BB133111EB;
        return value ^ (value >> 31);
    }
}
