namespace Velvetine;

/// <summary>The badge of a special character, or a flame for each heat level of a hot one; hidden for any other card.</summary>
public sealed class CharacterTypeIcon : Plate
{
    const int MaxFlames = 5;

    readonly float _height;
    readonly Row _icons;

    public CharacterTypeIcon(float height = 56) : base(Tone.Night, Look.TagCorner)
    {
        _height = height;
        PreferredHeight = height;
        CatchesTouches = false;
        IsActive = false;
        Children = [_icons = Ui.CenteredRow(0, []).Fill((height * 0.16f, 0))];
    }

    /// <summary>Follows whichever card the icon shows.</summary>
    public CharacterTypeIcon(LoadableIcon icon, float height = 56) : this(height)
    {
        icon.OnCharacterInfoSet += card => Show(card);
        Show(icon.Info);
    }

    public CharacterTypeIcon Show(ISwipeableObject? card)
    {
        var badge = card.TypeIcon;
        var flames = card is CharacterInfo { IsHot: true } hot ? Math.Min(hot.Heatlevel, MaxFlames) : 0;
        var size = _height * 0.68f;
        Tone = badge is null ? Tone.Night : card.TypeTone;
        _icons.Children = badge is null
            ? [.. Enumerable.Range(0, flames).Select(_ => Ui.Icon(Icons.Fire, size).Colored(Look.Ember))]
            : [Ui.Icon(badge, size)];
        IsActive = _icons.Children.Count > 0;
        return this;
    }
}
