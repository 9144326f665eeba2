namespace Velvetine;

/// <summary>Part of the remote configuration; a style is chosen whatever it says.</summary>
[BalanceConfig(FirebaseNames.ContentStylesConfig)]
public sealed class ContentStyleConfig : ConfigBase
{
    public bool isEnabled = true;
    public bool isOnFirstLaunchOnly = true;
}
