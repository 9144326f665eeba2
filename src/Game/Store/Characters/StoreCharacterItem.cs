namespace Velvetine;

/// <summary>A character on a shelf of the store. The whole card is its button.</summary>
public sealed class StoreCharacterItem : TapButton
{
    public const float ItemHeight = 470;
    const float PhotoWidth = 440;

    readonly Plate _plate;
    readonly LoadableIcon _icon;
    readonly Image _kindIcon;
    readonly TextLocalizer _kind;
    readonly Node _sale;
    readonly PlateButton _button;
    readonly Func<CharacterInfo, string> _buttonKeyOf;
    readonly Action<CharacterInfo> _open;
    string? _buttonKey;

    public StoreCharacterItem(Func<CharacterInfo, string> buttonKeyOf, Action<CharacterInfo> open)
    {
        _buttonKeyOf = buttonKeyOf;
        _open = open;
        Children = [
            _plate = new Plate(Tone.Lilac, Look.Corner).Holding(
                _icon = new LoadableIcon().DockLeft().Sized(width: PhotoWidth),
                Ui.Column(4, [
                    Ui.Row(10, [_kindIcon = Ui.Icon(Icons.Sparkle, 40), _kind = Ui.Label()]),
                    Ui.Title().Clipped().Showing(() => Character?.CharName ?? ""),
                    Ui.Small().Clipped(lines: 3).Showing(() => Character?.DescShort ?? ""),
                    Ui.Spring(),
                    _button = Ui.MainButton("store_character_meet", Open).Medium(),
                ]).Fill((PhotoWidth + 36, 32, 36, 32)),
                _sale = new Node().Pin(Align.BottomLeft, 24, 24)),
        ];
        _icon.Corners = _icon.Picture.Corners = new Corners(Look.Corner, 0, 0, Look.Corner);
        Clicked += Open;
    }

    public CharacterInfo? Character => _icon.Info as CharacterInfo;

    public StoreCharacterItem SetCharacter(CharacterInfo character)
    {
        Name = character.Id;
        _icon.SetupIcon(character);
        _plate.Tone = character.TypeTone;
        _kindIcon.Sprite = character.TypeIcon;
        _kind.Localize(character.TypeKey);
        _sale.Children = [LiveOpsSaleBadge.For(character)];
        LabelButton();
        return this;
    }

    protected override void OnUpdate() => LabelButton();

    void LabelButton()
    {
        if (Character is not { } character || _buttonKeyOf(character) == _buttonKey)
            return;

        _buttonKey = _buttonKeyOf(character);
        _button.Label.Localize(_buttonKey);
    }

    void Open()
    {
        if (Character is { } character)
            _open(character);
    }
}
