namespace Velvetine;

/// <summary>What stands at the foot of a booth.</summary>
public static class GameButtons
{
    public const float Height = 168, Corner = 52;

    /// <summary>The big button. Where two share the place, their words are smaller.</summary>
    public static PlateButton Grand(this PlateButton button, bool isOneOfTwo = false) =>
        button.Resize(Height, fontSize: isOneOfTwo ? 50 : 60, Corner, padding: Look.Gap);

    /// <summary>Stands in the button's place while there is nothing to play.</summary>
    public static Plate Notice(IReadOnlyList<Node> words) =>
        Ui.Plate(Tone.Night, Ui.CenteredRow(16, words), corner: Corner).Sized(height: Height);
}
