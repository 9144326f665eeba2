namespace Velvetine;

/// <summary>A line to type in: outlined while it is empty, paper while it is in use.</summary>
public sealed class Field : TextField
{
    const float Side = 40, IconSize = 50;

    readonly Plate _plate;

    public Field(string placeholderKey, Sprite? icon) : base(Ui.Strong(), Ui.Body(placeholderKey).OneLine())
    {
        _plate = Insert(0, new Plate(Tone.Seat, Look.Corner) { StrokeColor = Look.Thread });
        if (icon != null)
            _plate.Add(Ui.Icon(icon, IconSize).Soft().Pin(Align.Left, Side));

        Padding = (icon is null ? Side : Side + IconSize + Look.Gap, 0, Side, 0);
        CaretColor = Look.Cherry;
        PreferredHeight = 136;
        this.Dressed(_ => Dress());
    }

    protected override void OnTextShown() => Get<FollowsTone>()?.Apply();

    void Dress()
    {
        var (under, isInUse) = (Tone.Under(this), IsFocused || Value != "");
        _plate.Tone = isInUse && !under.IsLight ? Tone.Paper : under.Quiet;
        _plate.StrokeWidth = isInUse || under.IsLight ? 0 : 5;
        Label.Colored(_plate.Tone.Text);
        Placeholder.Colored(_plate.Tone.Soft);
    }
}
