namespace Velvetine;

/// <summary>A special character's portrait on a ticket in the colour of their kind.</summary>
public sealed class CharacterPoster : Ticket
{
    const float Frame = 28;

    public CharacterPoster(CharacterInfo character)
        : base(character.TypeTone, Look.CardCorner, stubSize: 236, StubSide.Bottom, notch: 30)
    {
        Shadow = Look.Lift;
        StubTone = Tone;
        IsCached = true;
        Body.Children = [
            new LoadableIcon(LoadableIcon.IconType.Avatar, Frame).SetupIcon(character).Fill(Frame)
                .With(photo => photo.Picture.Focus = new Vector2(0.5f, 0.74f)),
            Ui.Row(12, [
                Ui.Tag(character.TypeKey, character.TypeTone, character.TypeIcon).ShownIf(character.IsSpecial),
                Ui.Tag("card_lgbt", Tone.Night).ShownIf(character.IsLgbt),
            ]).Pin(Align.TopLeft, 2 * Frame, 2 * Frame),
        ];
        Stub.Children = [
            Ui.Row(Look.Gap, [
                Ui.Column(0, [
                    Ui.Title().Clipped().Showing(() => character.CharName),
                    Ui.Small().Clipped(lines: 2).Showing(() => character.DescShort),
                ]).Grow(),
                PreviewButton = Ui.IconButton(Icons.Eye, () => OpenProfilePreview(character)).Named("profile_preview"),
            ]).Fill((44, 0)),
        ];
    }

    public Node PreviewButton { get; }

    /// <summary>Fills the stage between the top bar and a panel of that height at the bottom.</summary>
    public CharacterPoster Above(float panelHeight) => this.Fill((Look.Margin, Look.TabsTop, Look.Margin, panelHeight));

    static void OpenProfilePreview(CharacterInfo character)
    {
        if (character.Avatar != null)
            Game.ScreenManager.Show(new CharacterPreviewPopup(character));
    }
}
