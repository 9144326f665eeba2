namespace Velvetine;

/// <summary>Where the player tries themes on the open chat, buys one, and keeps it for this chat or for all.</summary>
public sealed class ChatThemeSelector : Plate
{
    public const float PanelHeight = 800;

    const float DimmedAlpha = 0.3f, AppearSeconds = 0.3f;

    readonly StoryScreen _chat;
    readonly ChatThemeManager _manager = Game.ChatThemeManager;
    readonly BenefitsManager _benefits = Game.BenefitsManager;
    readonly List<ChatThemeCover> _covers;
    readonly ScrollView _scroll;
    readonly Switch _asDefault;
    readonly PlateButton _select, _buy;
    readonly Node _defaultRow, _subscribe, _info;

    public ChatThemeSelector(StoryScreen chat) : base(Tone.Night, new Corners(Look.CardCorner, Look.CardCorner))
    {
        _chat = chat;
        _covers = [.. Theme.Themes.Prepend(Theme.GeneralTheme).Select(theme => new ChatThemeCover(theme, Theme.SetCurrentTheme))];
        Children = [
            _scroll = Ui.ScrollRow(Look.Gap, _covers).DockTop(56).Sized(height: ChatThemeCover.CoverHeight),
            Ui.Column(Look.Gap, [
                Ui.Row(Look.Gap, [
                    _defaultRow = Ui.Row(24, [
                        _asDefault = new Switch(_ => RefreshSelectButton()).Named("theme_default_switch"),
                        Ui.Strong("theme_as_default").OneLine(),
                    ]).Grow(),
                    _subscribe = Ui.RewardButton("theme_vip", Subscribe).Medium().WithIcon(Icons.Crown).Grow(),
                    _info = Ui.IconButton(Icons.Info, () => Game.ScreenManager.Show(new FreeThemesPopup(chat.CharacterInfo))),
                ]).Sized(height: 112),
                Ui.Row(Look.Gap, [
                    Ui.QuietButton("cancel_button", Cancel).AsWayOut().Grow(2),
                    _select = Ui.Button("theme_select", Select).Grow(3),
                    _buy = Ui.Button("theme_buy", () => _manager.PurchaseCurrentTheme(chat)).Grow(3),
                ]),
            ]).DockBottom(Look.Margin, Look.Margin),
            new ChatThemeDecor(),
        ];
        this.DockBottom().Sized(height: PanelHeight).Themed(theme => theme.OptionGroupBackgroundColor);
    }

    public event Action? OnCloseEvent;

    ChatThemeLocalManager Theme => _chat.Theme;

    protected override void OnEnable()
    {
        Theme.OnThemeChanged += Preview;
        _manager.OnThemePurchased += FollowPurchase;
        _benefits.OnBenefitsChanged += Refresh;
        ShowSelection(withAnimation: false);
        _scroll.Alpha = 0;
        After(0, ScrollToCurrentTheme);
    }

    protected override void OnDisable()
    {
        Theme.OnThemeChanged -= Preview;
        _manager.OnThemePurchased -= FollowPurchase;
        _benefits.OnBenefitsChanged -= Refresh;
    }

    void Preview(ChatThemeConfig theme) => ShowSelection(withAnimation: true);

    void FollowPurchase(string themeId) => Refresh();

    void ScrollToCurrentTheme()
    {
        _scroll.ScrollToCenter(_covers.First(cover => cover.Theme == Theme.GetCurrentTheme()));
        _scroll.Fade(1, AppearSeconds);
    }

    void ShowSelection(bool withAnimation)
    {
        _covers.ForEach(cover => cover.SelectTheme(cover.Theme == Theme.GetCurrentTheme(), withAnimation));
        Refresh();
    }

    void Refresh()
    {
        var isAvailable = Theme.CheckIfCurrentThemeIsAvailable();
        _select.IsActive = _defaultRow.IsActive = isAvailable;
        _buy.IsActive = _subscribe.IsActive = !isAvailable;
        _info.IsActive = !_benefits.HasPerk(VipPerk.Themes);
        _buy.Costing(_manager.GetPriceForTheme(Theme.GetCurrentTheme()));
        _asDefault.SetWithoutNotify(Theme.GetIsDefaultTheme() && !Theme.CheckIfThemeChanged());
        _covers.ForEach(cover => cover.IsLocked = !Theme.CheckIfThemeIsAvailable(cover.Theme.Id));
        RefreshSelectButton();
    }

    void RefreshSelectButton()
    {
        _select.Interactable = Theme.CheckIfChanged(_asDefault.IsOn);
        _select.Alpha = _select.Interactable ? 1 : DimmedAlpha;
    }

    void Subscribe() => Game.ScreenManager.Show(new SubscriptionScreen("chat_theme_selector", character: _chat.CharacterInfo));

    void Select()
    {
        Theme.SelectCurrentTheme(_asDefault.IsOn);
        Game.Storage.Save();
        OnCloseEvent?.Invoke();
    }

    void Cancel()
    {
        Theme.SetSavedTheme();
        OnCloseEvent?.Invoke();
    }
}
