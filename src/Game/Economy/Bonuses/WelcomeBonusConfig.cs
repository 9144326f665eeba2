using System.Diagnostics.CodeAnalysis;

namespace Velvetine;

public sealed record WelcomeBonusElement(Gender gender, List<Reward>? rewards);

/// <summary>What a new player is given, by whom they want to meet.</summary>
[BalanceConfig(FirebaseNames.WelcomeBonusConfig)]
public sealed class WelcomeBonusConfig : ConfigBase
{
    public bool isEnabled;
    public List<WelcomeBonusElement>? bonusElements;

    public bool TryGetRewards(Gender gender, [NotNullWhen(true)] out List<Reward>? rewards) =>
        (rewards = isEnabled ? bonusElements?.Find(element => element.gender == gender)?.rewards : null) != null;
}
