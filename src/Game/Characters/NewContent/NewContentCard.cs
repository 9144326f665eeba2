namespace Velvetine;

/// <summary>One piece of news: a picture, a name and a line, on the colour of the character's kind.</summary>
public sealed class NewContentCard : TapButton
{
    public const float CardHeight = 232;

    const float PictureSize = CardHeight - 2 * Look.Gap;

    NewContentCard(Tone tone, Node picture, Node header, string messageKey, Action open) : base(open)
    {
        PreferredHeight = CardHeight;
        Children = [
            Ui.Plate(tone, Ui.Row(28, [
                picture.Square(PictureSize),
                Ui.Column(4, [header, Ui.Small(messageKey).Soft()]).Aligned(Align.Left).Grow(),
                Ui.Icon(Icons.CaretRight).Soft(),
            ]), Look.Gap),
        ];
    }

    public static NewContentCard ForLanguages(Action open) =>
        new(Tone.Paper2, Ui.Plate(Tone.Seat, corner: Look.TabCorner).Holding(Ui.Icon(Icons.Translate, 112)),
            Ui.Heading("new_content_language_header"), "new_content_language", open);

    public static NewContentCard ForCharacter(CharacterInfo character, Action open) =>
        About(character, "new_content_character", open)
            .Holding(Ui.Tag("new_content_label", Tone.Cherry).Pin(Align.TopRight, 20, 20));

    public static NewContentCard ForChapter(CharacterInfo character, Action open) =>
        About(character, "new_content_chapter", open);

    static NewContentCard About(CharacterInfo character, string messageKey, Action open)
    {
        var icon = new LoadableIcon(corner: Look.TabCorner).SetupIcon(character);
        var name = Ui.Row(12, [Ui.Heading().Showing(() => character.CharName).Clipped(), new CharacterTypeIcon(icon)]);
        var tone = character.IsSpecial ? character.TypeTone : Tone.Paper2;
        return new NewContentCard(tone, icon, name, messageKey, open);
    }
}
