using System.Globalization;

namespace Velvetine.Ink;

/// <summary>A story laid out as one row of instructions, and the translation between its addresses and paths.</summary>
sealed class Script(Instruction[] code, List<Container> containers, char[] characters)
{
    public Container Root => containers[0];

    /// <summary>Tells the states of different stories apart.</summary>
    public string Fingerprint => $"{code.Length}/{containers.Count}/{characters.Length}";

    public ref readonly Instruction this[int address] => ref code[address];

    public ReadOnlySpan<char> TextAt(int address) => characters.AsSpan(code[address].TextStart, code[address].TextLength);

    public Container OwnerOf(int address) => containers[code[address].Owner];

    public Container ContainerAt(int address) =>
        code[address].Op == Op.Enter
            ? containers[code[address].Operand]
            : throw new StoryException($"'{PathOf(address)}' is not a container");

    /// <summary>The address that an instruction's path means. A path is looked up when first used: most never are.</summary>
    public int TargetOf(int address)
    {
        ref var target = ref code[address].Operand;
        if (target == 0)
            target = Find(TextAt(address), OwnerOf(address)) ?? throw new StoryException($"'{TextAt(address)}' doesn't exist");
        return target;
    }

    public Container? FindContainer(string path) =>
        Find(path, Root) is { } address && code[address].Op == Op.Enter ? ContainerAt(address) : null;

    public IEnumerable<int> ChoiceTargets() =>
        Enumerable.Range(0, code.Length).Where(address => code[address].Op == Op.Choice).Select(TargetOf);

    /// <summary>The path of the place where a story goes on: outside containers that end there, before any that begins.</summary>
    public string PathOfPosition(int address)
    {
        while (code[address].Op == Op.Leave && OwnerOf(address).IsInline)
            address = OwnerOf(address).End;
        return PathOf(address, name: null);
    }

    public string PathOf(int address) =>
        address == Root.Start ? "" : PathOf(address, code[address].Op == Op.Enter ? ContainerAt(address).Name : null);

    string PathOf(int address, string? name)
    {
        var owner = OwnerOf(address);
        name ??= IndexOf(address).ToString(CultureInfo.InvariantCulture);
        return owner == Root ? name : $"{PathOf(owner.Start)}.{name}";
    }

    int? Find(ReadOnlySpan<char> path, Container origin)
    {
        // A relative path starts at the instruction itself, so its first step up leads to the instruction's owner.
        var isRelative = path.StartsWith(".^");
        var address = isRelative ? origin.Start : Root.Start;
        if (path is ".^")
            return address;

        var steps = isRelative ? path[3..] : path;
        foreach (var step in steps.Split('.'))
        {
            if (code[address].Op != Op.Enter || Step(ContainerAt(address), steps[step]) is not { } next)
                return null;
            address = next;
        }
        return address;
    }

    int? Step(Container from, ReadOnlySpan<char> step) =>
        step is "^" ? from.Parent?.Start
        : int.TryParse(step, NumberStyles.None, CultureInfo.InvariantCulture, out var index) ? ElementAt(from, index)
        : from.Child(step)?.Start;

    int? ElementAt(Container container, int index)
    {
        var address = container.FirstContent;
        for (; index > 0; index--, address = After(address))
            if (code[address].Op == Op.Leave)
                return null;
        return address;
    }

    int IndexOf(int address)
    {
        var index = 0;
        for (var element = OwnerOf(address).FirstContent; element < address; element = After(element))
            index++;
        return index;
    }

    int After(int address) => code[address].Op == Op.Enter ? ContainerAt(address).End : address + 1;
}
