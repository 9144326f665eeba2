namespace Velvetine;

/// <summary>What a screen forbids the counters to do while it is on top.</summary>
[Flags]
public enum CounterInteractivity : uint
{
    Interactable = 0,

    /// <summary>The plus doesn't lead to the store.</summary>
    BlockScreenChanges = 1,

    BlockCountersPanel = 2,
    BlockAll = BlockScreenChanges | BlockCountersPanel,

    /// <summary>Whatever the screen below says.</summary>
    Inherit = 4,
}
