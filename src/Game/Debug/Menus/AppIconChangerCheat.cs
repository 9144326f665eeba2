namespace Velvetine;

/// <summary>Only iOS has alternate icons, so on a desktop there is nothing to choose from.</summary>
public sealed class AppIconChangerCheat : CheatMenu
{
    public AppIconChangerCheat() =>
        Children = [CheatUi.Words("AlternateIcons is Not Supported!!! (Be Aware, iOS only)\nalternateIconName = (Empty)")];
}
