namespace Velvetine;

/// <summary>What only the developers' program can switch on. In a player's game all of it is off.</summary>
public readonly record struct DebugSwitches(bool HasCheats = false, bool ChoosesEnvironment = false);
