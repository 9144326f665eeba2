namespace Velvetine.Engine;

/// <summary>Values that are given at some moments, in rising order, and blended in between.</summary>
static class Keyframes
{
    public static T At<T>((float At, T Value)[] keys, float at, Func<T, T, float, T> blend)
    {
        var next = 0;
        while (next < keys.Length && keys[next].At <= at)
            next++;
        if (next == 0 || next == keys.Length)
            return keys[Math.Max(0, next - 1)].Value;

        var (from, to) = (keys[next - 1], keys[next]);
        return blend(from.Value, to.Value, (at - from.At) / (to.At - from.At));
    }
}
