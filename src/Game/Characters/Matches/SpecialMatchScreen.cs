namespace Velvetine;

/// <summary>A match that has a price: an offer stands under the character, until they are the player's.</summary>
public abstract class SpecialMatchScreen : BaseMatchScreen
{
    public const float PanelHeight = 700, PanelBottom = 72;

    readonly CharacterPoster _poster;
    readonly ViewedCharactersManager _viewed;

    protected SpecialMatchScreen(CharacterInfo character, Node offer, ViewedCharactersManager viewed) : base(character)
    {
        _viewed = viewed;
        Content.Children = [
            _poster = new CharacterPoster(character).Above(PanelHeight),
            OfferPanel = offer.DockBottom(PanelBottom, Look.Margin),
            MatchPanel = CreateMatchPanel(StartConversation).Hidden(),
        ];
        ShowGemCounter();
    }

    /// <summary>The offer has given way to the match, for good.</summary>
    public bool IsOpened { get; private set; }

    protected Node OfferPanel { get; }

    protected Node MatchPanel { get; }

    protected override bool IsCloseButtonActive => true;

    /// <summary>A screen that opens on a character who is already owned shows no offer at all.</summary>
    bool HasShownOffer { get; set; }

    /// <param name="source">Where a premium character would be unlocked.</param>
    public static SpecialMatchScreen For(CharacterInfo character, PremiumCharacterMatchSource source) =>
        character.IsPremium ? new PremiumMatchScreen(character, source) : EpicCharacterOfferScreen.For(character);

    public static Column CreateMatchPanel(Action startChat) => Ui.Column(36, [
        Ui.CenteredColumn(12, [Ui.Label("match_overline").Colored(Look.Butter), Ui.Banner("match_title")]),
        Ui.Body("match_text").Soft().Centered(),
        Ui.Button("match_start_chat", startChat).WithIcon(Icons.ChatCircle).Tall(),
    ]).DockBottom(PanelBottom, Look.Margin);

    // The character may have been won while another screen lay on top.
    public override void OnScreenFocusEnter()
    {
        base.OnScreenFocusEnter();
        Refresh();
        HasShownOffer = true;
    }

    protected override void OnStart()
    {
        Game.SwipesManager.SendLikeCharacterEvent(Character);
        _viewed.MarkAsViewed(Character);
    }

    /// <summary>Has the character's manager announce them, if they turn out to be open without a payment.</summary>
    protected abstract void CheckOwnership();

    /// <summary>Fades the offer out and the match in.</summary>
    protected abstract Tween CrossFade();

    protected void Refresh()
    {
        if (Game.SwipesManager.IsMatchCompleted(Character))
            SwitchToMatch();
        else
            CheckOwnership();
    }

    protected virtual void OnSwitchedToMatch() { }

    protected void SwitchToMatch()
    {
        if (IsOpened)
            return;

        IsOpened = true;
        MatchPanel.IsActive = true;
        _poster.PreviewButton.IsActive = false;
        OnSwitchedToMatch();
        if (!HasShownOffer)
        {
            OfferPanel.IsActive = false;
            return;
        }

        MatchPanel.Alpha = 0;
        MatchPanel.BlocksTouches = false;
        OfferPanel.BlocksTouches = false;
        ScatterHearts();
        CrossFade().BoundTo(this).OnComplete(() =>
        {
            OfferPanel.IsActive = false;
            MatchPanel.BlocksTouches = true;
        });
    }
}
