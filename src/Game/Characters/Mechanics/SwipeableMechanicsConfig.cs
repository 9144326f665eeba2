namespace Velvetine;

/// <summary>How the cards of features look and rank.</summary>
public sealed class SwipeableMechanicsConfig
{
    public MechanicInfo[] mechanics = [];

    public static SwipeableMechanicsConfig Load() =>
        Resources.Load<SwipeableMechanicsConfig>("Settings/SwipeableMechanicsConfigVN");
}

/// <summary>The card of one feature.</summary>
public sealed class MechanicInfo
{
    public string id = "";
    public string analyticsId = "";

    /// <summary>Higher comes first.</summary>
    public int priority;

    /// <summary>The card's picture, as a path in the shipped art.</summary>
    public string? swipeBackIcon;

    public string tutorialHeaderKey = "";
    public string tutorialDescriptionKey = "";
}
