namespace Velvetine;

/// <summary>How long the server recognises a repeated request.</summary>
[BalanceConfig(FirebaseNames.IdempotenceTimeData)]
public sealed class IdempotenceTimeData : ConfigBase
{
    public float timeMinutes;
}
