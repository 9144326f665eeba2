namespace Velvetine;

/// <summary>A button with words, perhaps an icon, and a stub when pressing it takes something.</summary>
public class PlateButton : TapButton
{
    public const float TallHeight = 160;
    const float StubWidth = 216;

    readonly Row _content;
    readonly Image _icon;
    readonly Image _stubIcon;
    float _stubWidth = StubWidth;

    public PlateButton(string key, Action? action) : base(action)
    {
        Label = Ui.Words(key, 50, Fonts.Bold, 1.05f).OneLine().Centered();
        StubLabel = Ui.Words("", 47, Fonts.Bold, 1).OneLine().Centered();
        Plate.Body.Children = [_content = Ui.CenteredRow(20, [_icon = Ui.Icon(null).Hidden(), Label])];
        Plate.Stub.Children = [Ui.CenteredRow(10, [_stubIcon = Ui.Icon(null), StubLabel]).Fill((16, 0))];
        Children = [Plate];
        Resize(height: 144, fontSize: 50, Look.Corner, padding: 36);
    }

    public Ticket Plate { get; } = new(Tone.Cherry, Look.Corner);

    public TextLocalizer Label { get; }

    public TextLocalizer StubLabel { get; }

    public Tone Tone
    {
        get => Plate.Tone;
        set
        {
            Get<FollowsTone>()?.Destroy();
            Plate.Tone = value;
        }
    }

    /// <summary>Something has been paid: with the button whose click is being handled, if there is one.</summary>
    public static void TearOffClicked() => (Pointer.Clicked as PlateButton)?.Plate.TearOff();

    /// <summary>Takes its tone from the surface it stands on.</summary>
    public PlateButton Toned(Func<Tone, Tone> pick) => this.Dressed(under => Plate.Tone = pick(under));

    /// <summary>For the action that a whole screen leads to.</summary>
    public PlateButton Tall() => this.Sized(height: TallHeight);

    public PlateButton Medium() => Resize(height: 112, fontSize: 42, Look.IconCorner, padding: 32);

    public PlateButton Small() => Resize(height: 96, fontSize: 38, Look.TabCorner, padding: 28);

    public PlateButton WithIcon(Sprite? icon)
    {
        Show(_icon, icon);
        return this;
    }

    /// <summary>Square, with nothing but its icon.</summary>
    public PlateButton AsIcon(float side, float corner)
    {
        Label.IsActive = false;
        Plate.Corners = corner;
        _content.Fill();
        _icon.Square(side * 0.52f);
        return this.Square(side);
    }

    /// <summary>For words that are no key, such as a price with nothing beside it.</summary>
    public PlateButton Showing(string words) => this.With(_ => Label.Showing(words));

    public PlateButton Costing(int amount, CurrencyType currency = CurrencyType.Gems) =>
        WithStub(Art.Of(currency), amount.Grouped());

    /// <summary>For money, with the former price struck through above it.</summary>
    public PlateButton Priced(string price, string? oldPrice = null)
    {
        IsForMoney = true;
        WithStub(null, Ui.PriceWords(price, oldPrice));
        Plate.StubSize = Math.Max(Plate.StubSize, _stubWidth * 1.2f);
        return this;
    }

    /// <summary>Paid by something that the player holds.</summary>
    public PlateButton ForFree() => WithStub(null, "ui_free".Localize(), Tone.Butter);

    /// <summary>
    /// A stub is a price, a video's time included. Without a tone it is a darker part of the button, or cherry on paper;
    /// with one it takes nothing.
    /// </summary>
    public PlateButton WithStub(Sprite? icon, string words = "", Tone? tone = null, float? width = null)
    {
        Show(_stubIcon, icon);
        StubLabel.Value = words;
        StubLabel.IsActive = words != "";
        NeedsAim = tone is null && (icon != null || words != "");
        Plate.StubTone = tone ?? (Tone == Tone.Paper ? Tone.Cherry : null);
        Plate.StubSize = width ?? Math.Max(_stubWidth, StubLabel.Measure().X + (icon is null ? 48 : 118));
        return this;
    }

    protected override void OnPressedChanged()
    {
        base.OnPressedChanged();
        Plate.Color = IsPressed ? Tone.Well : Tone.Fill;
    }

    static void Show(Image image, Sprite? sprite)
    {
        image.Sprite = sprite;
        image.IsActive = sprite != null;
        image.Get<FollowsTone>()?.Apply();
    }

    public PlateButton Resize(float height, float fontSize, float corner, float padding)
    {
        Label.FontSize = fontSize;
        StubLabel.FontSize = fontSize * 0.94f;
        Plate.Corners = corner;
        _content.Spacing = fontSize * 0.36f;
        _stubWidth = StubWidth * fontSize / 50;
        _content.Fill((padding, 0));
        _icon.Square(fontSize * 1.2f);
        _stubIcon.Square(fontSize * 1.2f);
        return this.Sized(height: height);
    }
}
