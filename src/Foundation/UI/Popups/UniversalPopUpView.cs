namespace Velvetine;

public enum ButtonType { None, NoShort, YesShort, YesLong, YesLongVideo, PremiumLongPrice }

/// <summary>The message box of the game: a picture, a header, a body and up to two buttons. It takes words, not keys.</summary>
public partial class UniversalPopUpView : PopupScreen
{
    const string LogChannel = nameof(UniversalPopUpView);

    readonly Text _header = Ui.PopupTitle().Hidden();
    readonly Text _body = Ui.PopupBody().Hidden();
    readonly Row _price = Ui.CenteredRow(0, []).Hidden();
    readonly Row _buttons = Ui.Buttons([]).Hidden();
    bool _hasCloseButton;
    Action? _afterHiding;

    public UniversalPopUpView()
    {
        OnHide += () => _afterHiding?.Invoke();
        Destroyed += () => OnDestroyAction?.Invoke();
        Compose();
    }

    /// <summary>For a popup that is filled before it opens.</summary>
    public UniversalPopUpView(string subType) : this() => SubType = subType;

    /// <summary>Runs once the popup has hidden after either answer; never for the close button.</summary>
    public Action? OnYesButton { get; set; }

    public Action? OnDestroyAction { get; set; }

    /// <summary>Nothing may lead away from it, also while a question covers it.</summary>
    public bool IsBinding { get; init; }

    public override Moment Moment => IsBinding ? Moment.Bound : base.Moment;

    public bool IsNeedCloseOnButtonClick { get; set; } = true;

    /// <summary>What a derived popup shows between the body and the buttons.</summary>
    protected Node? Extras
    {
        get;
        set
        {
            field = value;
            Compose();
        }
    }

    public static UniversalPopUpView Create(string subType) =>
        Game.ScreenManager.Show(new UniversalPopUpView(subType));

    /// <summary>Tells of something that went wrong, with one button that only closes the popup.</summary>
    public static UniversalPopUpView ShowWarning(
        string subType, string body, string? headerKey = null, string buttonKey = "popup_OK_button", bool canClose = false)
    {
        var popup = Create(subType);
        popup.ShowErrorPopup(body, buttonKey.Localize(), null, headerKey.Localize(), enableCloseButton: canClose);
        return popup;
    }

    /// <summary>An empty text changes nothing.</summary>
    public void SetHeaderText(string? text) => Write(_header, text);

    public void SetBodyText(string? text) => Write(_body, text);

    public void ShowSingleButton(ButtonType type, string text, Action? action = null, int price = 0)
    {
        HideAllButtons(includeCloseButton: true);
        if (!Enum.IsDefined(type))
            Tessel.LogError($"Show Single Button Error: Button type {type}", LogChannel);
        else if (type != ButtonType.None)
            AddButton(type, text, action, price);
    }

    public void ShowTwoShortButtons(string noButtonText, string yesButtonText, Action? noButtonAction, Action? yesButtonAction)
    {
        HideAllButtons(includeCloseButton: true);
        AddButton(ButtonType.NoShort, noButtonText, noButtonAction);
        AddButton(ButtonType.YesShort, yesButtonText, yesButtonAction);
    }

    public void HideAllButtons(bool includeCloseButton)
    {
        _buttons.Children = [];
        _buttons.IsActive = false;
        if (includeCloseButton)
            SetCloseButton(false);
    }

    public void CleanAllInsidePopup()
    {
        foreach (var text in new[] { _header, _body })
            text.Showing("").Hidden();
        _sign = null;
        _offerBack = null;
        _offerFront = null;
        _price.IsActive = false;
        HideAllButtons(includeCloseButton: true);
    }

    static void Write(Text label, string? text)
    {
        if (text.IsNullOrEmpty())
            return;

        label.Showing(text);
        label.IsActive = true;
    }

    void AddButton(ButtonType type, string text, Action? action, int price = 0)
    {
        var button = type switch
        {
            ButtonType.NoShort => Ui.QuietButton("", Press),
            ButtonType.YesLongVideo => Ui.VideoButton("", Press),
            ButtonType.PremiumLongPrice => Ui.Button("", Press).Costing(price),
            _ => Ui.Button("", Press),
        };
        // Whoever merely clicks on has not read the question.
        button.NeedsAim |= action != null && type is ButtonType.NoShort or ButtonType.YesShort;
        if (action == null && type is ButtonType.YesLong or ButtonType.YesShort) // it only closes the popup
            button.AsWayOut();
        _buttons.Add(button.Showing(text).Named(type == ButtonType.NoShort ? "no" : "yes").Grow());
        _buttons.IsActive = true;

        void Press()
        {
            // A failing action must not leave the player in a popup without a way out.
            Log.Guard(action);
            _afterHiding = OnYesButton;
            if (IsNeedCloseOnButtonClick)
                CloseScreen();
        }
    }

    void SetCloseButton(bool isShown)
    {
        _hasCloseButton = isShown;
        Compose();
    }
}
