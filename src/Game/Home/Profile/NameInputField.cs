using System.Globalization;

namespace Velvetine;

/// <summary>The player's name, to be edited in place. A new one is saved at once; a blank one is refused.</summary>
public sealed class NameInputField : TextField
{
    public const int MaxLength = 20;
    const float PencilRoom = 80;

    /// <summary>The fillers of Hangul and the empty Braille cell.</summary>
    const string BlankLetters = "\u115F\u1160\u3164\uFFA0\u2800";

    public NameInputField() : base(Ui.Title())
    {
        CharacterLimit = MaxLength;
        EscapeTakesBack = true;
        CaretColor = Look.Cherry;
        PreferredHeight = 96;
        Padding = new Insets(Right: PencilRoom);
        Add(Ui.Icon(Icons.PencilSimple).Soft().Pin(Align.Right, 12));
        EndEdit += Rename;
    }

    /// <summary>Trimmed and on one line; empty when nothing of it would show.</summary>
    public static string Tidy(string typed) => typed.Any(IsVisible) ? typed.ReplaceLineEndings(" ").Trim() : "";

    protected override void OnEnable()
    {
        base.OnEnable();
        Value = Game.Player.Name;
    }

    /// <summary>A long name is written smaller, not cut off.</summary>
    protected override void OnTextShown()
    {
        Label.FontSize = Ui.Title().FontSize;
        var length = Label.CaretAfter(Label.CharacterCount);
        Label.FontSize *= Math.Clamp((Width - PencilRoom) / Math.Max(1, length), 0.5f, 1);
    }

    static bool IsVisible(char sign) =>
        !char.IsWhiteSpace(sign) && !BlankLetters.Contains(sign)
        && char.GetUnicodeCategory(sign) is not (UnicodeCategory.Format or UnicodeCategory.NonSpacingMark);

    void Rename(string typed)
    {
        if (Tidy(typed) is not "" and var name && name != Game.Player.Name)
        {
            Game.Player.Name = name;
            Game.Storage.Save();
            Game.Synchronization.RequireSynchronization(important: true);
        }
        Value = Game.Player.Name;
    }
}
