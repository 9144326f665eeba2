namespace Velvetine;

/// <summary>A tab of the navigation bar: a picture above a word, on paper while it is chosen.</summary>
public class NavigationToggle : TabToggle
{
    static readonly Tone Unchosen = Tone.Night with { Text = Look.Faint };

    public NavigationToggle(string key, Sprite icon, Action chosen)
        : this(key, Ui.Icon(icon, 68).Colored(tone => tone.IsLight ? Look.Cherry : tone.Text), chosen) { }

    protected NavigationToggle(string key, Node picture, Action chosen)
        : base(Ui.CenteredColumn(6, [picture, Ui.Tiny(key).OneLine()]).Fill(), Look.Corner, chosen)
    {
        Plate.Tone = Unchosen;
        Plate.Add(Badge.Pin(Align.Top, 42));
    }

    protected override void OnValueChanged() => Plate.Tone = IsOn ? Tone.Paper : Unchosen;
}

/// <summary>The tab that wears the player's own face.</summary>
public sealed class AvatarTabToggle(string key, Action chosen) : NavigationToggle(key, new PlayerAvatar(34).Square(68), chosen);
