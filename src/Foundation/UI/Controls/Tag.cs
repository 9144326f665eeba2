namespace Velvetine;

/// <summary>A word or two on a small plate. Across an edge it is a ribbon.</summary>
public class Tag : Plate
{
    public Tag(string key = "", Tone? tone = null, Sprite? icon = null) : base(tone ?? Tone.Seat2, Look.TagCorner)
    {
        PreferredHeight = 56;
        CatchesTouches = false;
        Children = [
            Ui.CenteredRow(10, [
                Icon = Ui.Icon(icon, 38).ShownIf(icon != null),
                Label = Ui.Words(key, 32, Fonts.Bold, 1).OneLine(),
            ]).Fill((22, 0)),
        ];
        if (tone is null)
            this.Dressed(under => under.IsLight ? Tone.Paper2 : Tone.Seat2);
    }

    public Image Icon { get; }

    public TextLocalizer Label { get; }

    public Tag Showing(string words) => this.With(_ => Label.Showing(words));
}
