namespace Velvetine;

/// <summary>A special character on a wall. A click opens their offer.</summary>
public sealed class WallCharacterCard : TapButton
{
    public const float CardWidth = 526, CardHeight = 640;
    const float PhotoHeight = 432;

    readonly Plate _plate;
    readonly LoadableIcon _icon;
    readonly Image _kind;
    readonly Tag _new, _discount;

    public WallCharacterCard()
    {
        IsCached = true;
        this.Sized(CardWidth, CardHeight);
        Children = [
            _plate = new Plate(Tone.Butter, Look.CardCorner).Holding(
                _icon = new LoadableIcon(corner: Look.CardCorner).DockTop().Sized(height: PhotoHeight),
                Ui.Column(4, [
                    Ui.Row(12, [
                        Ui.Heading().Clipped().Showing(() => Character?.CharNameShort ?? "").Grow(),
                        _kind = Ui.Icon(Icons.Star),
                    ]),
                    Ui.Tiny().Clipped(lines: 3).Showing(() => Character?.DescShort ?? ""),
                ]).DockTop(PhotoHeight + 18, sides: 32),
                _new = Ui.Tag("wall_new", Tone.Cherry).Pin(Align.TopLeft, 24, 24),
                _discount = Ui.Tag("", Tone.Butter, Icons.Crown).Pin(Align.TopRight, 24, 24)),
        ];
        _icon.Corners = _icon.Picture.Corners = new Corners(Look.CardCorner, Look.CardCorner);
        _icon.Picture.Focus = new Vector2(0.5f, 0.3f); // keeps the chin
        Clicked += () => Open().Forget();
    }

    public CharacterInfo? Character => _icon.Info as CharacterInfo;

    public void Init(CharacterInfo character)
    {
        var epic = Game.EpicCharactersManager;
        var discount = epic.IsValid(character) && !epic.ContainsInPurchasedCharacters(character.Id)
            ? epic.SelectDiscount(character) : 0;
        _icon.SetupIcon(character);
        Name = character.Id;
        _plate.Tone = character.TypeTone;
        _kind.Sprite = character.TypeIcon;
        _new.IsActive = !ViewedFor(character).IsViewed(character);
        _discount.Showing($"-{discount.AsPercent()}");
        _discount.IsActive = discount > 0;
        _discount.Icon.Sprite = EpicCharactersManager.IsSaleActual(character) ? Icons.Confetti : Icons.Crown;
    }

    static ViewedCharactersManager ViewedFor(CharacterInfo character) => character.IsPremium
        ? Game.PremiumCharactersManager.ViewedCharactersManager
        : Game.EpicCharactersManager.ViewedCharactersManager;

    async Task Open()
    {
        if (Character is not { IsPlayable: true } character || !await AdultContentPopupManager.ProcessAdultContent())
            return;

        ViewedFor(character).MarkAsViewed(character);
        if (character == Character)
            _new.IsActive = false;
        if (character.IsPremium)
            Game.ScreenManager.CloseScreenIfExists<PremiumMatchScreen>();
        Game.ScreenManager.Show(SpecialMatchScreen.For(character, PremiumCharacterMatchSource.STORE));
    }
}
