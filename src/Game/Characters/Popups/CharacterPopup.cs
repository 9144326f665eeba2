namespace Velvetine;

/// <summary>A character's picture, name, sign and long description.</summary>
public class CharacterPopup : PopupScreen
{
    const float PictureHeight = 860, MaxDescriptionHeight = 480;

    public CharacterPopup(CharacterInfo character) : this(character, mentionsLgbt: false, badges: []) { }

    protected CharacterPopup(CharacterInfo character, bool mentionsLgbt, Node[] badges)
    {
        var description = Ui.Body().Soft();
        var scroll = new ScrollView(description) { IsElastic = false };
        Children = [
            Ui.Popup(CloseScreen, [
                Ui.Row(Look.Gap, [new CharacterNameField(Ui.Title()).Init(character), .. badges]),
                new ZodiacLine(character, mentionsLgbt),
                scroll,
            ], picture: new LoadableIcon(LoadableIcon.IconType.Avatar, corner: 0).SetupIcon(character)
                .Sized(height: PictureHeight)),
        ];

        character.OnLocalizedInfoUpdated += FitDescription;
        Destroyed += () => character.OnLocalizedInfoUpdated -= FitDescription;
        FitDescription();

        void FitDescription() => scroll.PreferredHeight = Math.Min(MaxDescriptionHeight,
            description.Showing(character.DescLong).Measure(Ui.PopupWidth - 2 * Ui.PopupPadding).Y);
    }
}

/// <summary>What offers and match screens show of somebody whom the player doesn't know yet.</summary>
public sealed class CharacterPreviewPopup(CharacterInfo character) : CharacterPopup(
    character, mentionsLgbt: true, badges: character.IsSpecial ? [new CharacterTypeIcon().Show(character)] : []);
