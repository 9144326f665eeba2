namespace Velvetine;

/// <summary>What only the developers' program can switch on. In a player's game all of it is off.</summary>
/// <param name="ChoosesOutcomes">The stand-in store and sign-ins also offer to fail or to take their time.</param>
public readonly record struct DebugSwitches(
    bool HasCheats = false, bool ChoosesEnvironment = false, bool ChoosesOutcomes = false);
