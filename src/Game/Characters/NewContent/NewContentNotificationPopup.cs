namespace Velvetine;

/// <summary>Lists the new languages, characters and chapters. A card leads to its news.</summary>
public sealed class NewContentNotificationPopup : PopupScreen
{
    // Half a card peeks out below a list that scrolls.
    const float MaxListHeight = 4.5f * (NewContentCard.CardHeight + Look.Gap);
    const float FadeHeight = 56;

    readonly SoftMask _fade;
    readonly ScrollView _list;
    readonly Column _cards;

    public NewContentNotificationPopup() => Children = [
        Ui.Popup(CloseScreen, [
            Ui.Sign(Icons.Sparkle),
            Ui.PopupTitle("new_content_title"),
            Ui.PopupBody("new_content_desc"),
            Ui.Space(8),
            _fade = new SoftMask().Holding(_list = new ScrollView(_cards = Ui.Column(Look.Gap, [])) { CanScroll = false }),
        ]),
    ];

    static NewContentNotificationManager News => Game.NewContentNotificationManager;

    float CardsHeight => Math.Max(0, _cards.Children.Count * (NewContentCard.CardHeight + Look.Gap) - Look.Gap);

    protected override void OnStart()
    {
        News.NoteTelling();
        _cards.Children = [
            .. News.NewLanguageCodes.Take(1).Select(_ => NewContentCard.ForLanguages(GoToLanguages)),
            .. News.NewCharacters.Select(character => NewContentCard.ForCharacter(character, () => GoTo(character))),
            .. News.NewChapters.Select(character => NewContentCard.ForChapter(character, () => GoTo(character))),
        ];
        _fade.PreferredHeight = Math.Min(CardsHeight, MaxListHeight);
        if (CardsHeight > MaxListHeight)
        {
            _cards.Padding = new Insets(Bottom: FadeHeight);
            _fade.Softness = new Insets(Bottom: FadeHeight);
        }
    }

    protected override void OnScreenShowed() => _list.CanScroll = CardsHeight > MaxListHeight;

    void GoTo(CharacterInfo character)
    {
        CloseScreen();
        News.GoToCard(character.Id);
    }

    void GoToLanguages()
    {
        CloseScreen();
        ProfileTab.Open()?.OpenLanguagesScreen();
    }
}
