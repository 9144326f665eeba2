namespace Velvetine;

/// <summary>One ceremony for several characters bought together: the player pages through them and picks a chat.</summary>
/// <remarks>Whoever is not owned yet has their offer in place of the way into the chat.</remarks>
public sealed class MultipleMatchScreen : BaseMatchScreen
{
    const float PanelHeight = SpecialMatchScreen.PanelHeight;

    readonly IReadOnlyList<CharacterInfo> _characters;
    readonly List<(CharacterInfo Character, Node Panel)> _offers = [];
    readonly Node _matchPanel;

    /// <param name="characters">At least one.</param>
    public MultipleMatchScreen(IReadOnlyList<CharacterInfo> characters) : base(characters[0])
    {
        _characters = [.. characters];
        var carousel = Ui.Carousel();
        foreach (var character in characters)
        {
            var offer = new EpicCharacterOfferPanel(character).DockBottom(SpecialMatchScreen.PanelBottom, Look.Margin).Hidden();
            _offers.Add((character, offer));
            carousel.AddPanel(Ui.Stack([new CharacterPoster(character).Above(PanelHeight), offer]));
        }
        carousel.OnItemSelected += page => Character = _characters[page];

        Content.Children = [carousel, _matchPanel = SpecialMatchScreen.CreateMatchPanel(StartConversation)];
        if (characters.Count > 1)
        {
            Content.Holding(
                Ui.IconButton(Icons.CaretLeft, carousel.ShowPreviousPanel).Stepping().Named("previous").Pin(Align.Left, 16, -300),
                Ui.IconButton(Icons.CaretRight, carousel.ShowNextPanel).Stepping().Named("next").Pin(Align.Right, 16, -300));
        }
        ShowGemCounter();
        this.LimitCounters(CounterInteractivity.BlockScreenChanges);
    }

    protected override bool IsCloseButtonActive => true;

    protected override float WipeSeconds => 1.75f;

    protected override void OnStart()
    {
        foreach (var character in _characters)
        {
            if (!Game.SwipesManager.IsMatchCompleted(character))
                Game.EpicCharactersManager.CheckIfPurchasedAndRestore(character.Id);
            Game.SwipesManager.SendLikeCharacterEvent(character);
            Game.EpicCharactersManager.ViewedCharactersManager.MarkAsViewed(character);
        }
    }

    protected override void OnUpdate()
    {
        _matchPanel.IsActive = IsOwned(Character);
        foreach (var (character, offer) in _offers)
            offer.IsActive = !IsOwned(character);
    }

    static bool IsOwned(CharacterInfo character) =>
        Game.SwipesManager.IsMatchCompleted(character) || Game.EpicCharactersManager.ContainsInPurchasedCharacters(character.Id);
}
