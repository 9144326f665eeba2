namespace Velvetine;

/// <summary>A tile of the store: a ticket with a picture, a name and the goods, whose stub says what it takes.</summary>
public abstract class StoreItem : TapButton
{
    const float SideStub = 290, BottomStub = 124;

    readonly Ticket _ticket;
    readonly Node _glow = new();
    readonly float _pictureHeight;
    Node? _cornerTags, _ribbon, _loyaltyBonus;

    protected StoreItem(StoreItemBackroundSize size)
    {
        BackgroundSize = size;
        IsCached = true;
        (PreferredHeight, var pictureWidth, _pictureHeight) = size switch
        {
            StoreItemBackroundSize.Small => (470, 260, 170),
            StoreItemBackroundSize.Big => (312, 290, 236),
            StoreItemBackroundSize.Medium => (232, 190, 160),
            _ => (168, 110, 100),
        };
        var picture = Ui.Stack([_glow.Pin(Align.Center), Picture.Sized(pictureWidth, _pictureHeight)])
            .Sized(pictureWidth, _pictureHeight);
        Title = (size == StoreItemBackroundSize.Tiny ? Ui.Strong() : Ui.Label().Soft()).OneLine();
        _ticket = IsUpright
            ? new(Tone.Paper, Look.Corner, BottomStub, StubSide.Bottom, notch: 20)
            : new(Tone.Paper, Look.Corner, SideStub, notch: 20);
        _ticket.Body.Holding(IsUpright
            ? Ui.CenteredColumn(0, [picture, Title.Centered(), Goods, Description.Centered()]).Fill((20, 24, 20, 8))
            : Ui.Row(24, [picture, Ui.Column(4, [Title, Goods, Description]).Grow()]).Fill((28, 0, 20, 0)));
        Children = [_ticket];
        this.Dressed(under =>
        {
            _ticket.Tone = under.IsLight ? Tone.Paper2 : Tone.Paper;
            if (!under.IsLight || IsUpright)
                return;
            // A popup is narrower than the page.
            _ticket.StubSize = 250;
            picture.PreferredWidth = Picture.PreferredWidth = pictureWidth * 0.7f;
        });
        Clicked += Activate;
    }

    public StoreItemBackroundSize BackgroundSize { get; }

    protected Node Body => _ticket.Body;
    protected Image Picture { get; } = Ui.Icon(null);
    protected TextLocalizer Title { get; }
    protected TextLocalizer Description { get; } = Ui.Tiny().Soft().Hidden();

    /// <summary>No dialog asks before the price is taken, so only the stub is a button.</summary>
    protected virtual bool SpendsAtOnce => false;

    Column Goods { get; } = Ui.CenteredColumn(8, []).Aligned(Align.Left).Hidden();
    bool IsUpright => BackgroundSize == StoreItemBackroundSize.Small;

    /// <summary>The tile was tapped.</summary>
    protected abstract void Activate();

    protected override void OnClick()
    {
        if (!SpendsAtOnce)
            base.OnClick();
    }

    protected override void OnPressedChanged()
    {
        if (!SpendsAtOnce)
            base.OnPressedChanged();
    }

    protected void Describe(string? key)
    {
        Description.IsActive = !key.IsNullOrEmpty();
        Description.Localize(key ?? "");
    }

    /// <summary>The first reward is the big number; the others are tags under it, or on the corner of a small tile.</summary>
    /// <param name="bonus">Stands beside the big number.</param>
    protected void ShowGoods(Payout goods, Node? bonus = null)
    {
        if (goods.IsEmpty)
            return;
        var main = new CurrencyItem(goods, BackgroundSize == StoreItemBackroundSize.Big ? Ui.Title() : Ui.Heading());
        Goods.IsActive = true;
        Goods.Children = [bonus is null ? main : Ui.Row(12, [main, bonus])];
        _cornerTags?.Destroy();
        Node[] extras = [.. goods.Rewards.Skip(1).Select(extra => TagOf(extra, goods.BoosterUnits))];
        if (IsUpright)
            _cornerTags = Body.Add(Ui.Column(8, extras).Pin(Align.TopLeft, 20, 20));
        else if (extras is not [])
            Goods.Add(Ui.Row(10, extras));
    }

    /// <summary>For what merely comes with the thing that is sold.</summary>
    protected void ShowExtras(IReadOnlyList<Reward> rewards)
    {
        Goods.IsActive = true;
        Goods.Children = [.. rewards.Select(it => new CurrencyItem(it, BoosterUnits.Hours, Ui.Label()) { Prefix = "+ " })];
    }

    /// <summary>For goods that count as bought: a sticker on the picture says what the player's loyalty adds.</summary>
    protected Node ShowLoyaltyBonus(Payout goods)
    {
        _loyaltyBonus?.Destroy();
        _loyaltyBonus = new StoreItemLoyaltyView(goods).Floating();
        Picture.Parent?.Add(IsUpright ? _loyaltyBonus.Pin(Align.BottomRight, -56, 4) : _loyaltyBonus.Pin(Align.Bottom, 0, -16));
        return _loyaltyBonus;
    }

    protected void ShowStub(Tone tone, params Node[] content)
    {
        _ticket.StubTone = tone;
        var face = Ui.CenteredColumn(4, content).Fill((24, 0));
        _ticket.Stub.Children = [SpendsAtOnce ? Ui.Tap(Activate, face).Named("buy").Paying() : face];
    }

    protected void Priced(string price, string? oldPrice = null)
    {
        IsForMoney = true;
        ShowPrice(Ui.Heading().Showing(price).OneLine(), oldPrice);
    }

    /// <param name="oldPrice">Shown struck through.</param>
    protected void ShowPrice(Node price, string? oldPrice)
    {
        NeedsAim = true;
        Node[] old = oldPrice is null ? []
            : [Ui.Small().With(text => text.IsRich = true).Showing(Ui.StruckOut(oldPrice)).Soft()];
        ShowStub(Tone.Cherry, IsUpright ? [Ui.CenteredRow(Look.Gap, [.. old, price])] : [.. old, price]);
    }

    protected void ShowRibbon(Node? ribbon)
    {
        _ribbon?.Destroy();
        if (ribbon != null)
            _ribbon = Add(IsUpright ? ribbon.Pin(Align.TopRight, 24, -16) : ribbon.Pin(Align.TopLeft, 36, -16));
    }

    /// <summary>Lights the picture from behind.</summary>
    protected void SetGradientColor(Color? color) =>
        _glow.Children = color is { } light ? [new Rays(light).Square(_pictureHeight * 1.3f)] : [];

    /// <summary>Leaves the shelf, and takes its row along if that is empty then.</summary>
    protected void Withdraw() => StoreRow.Withdraw(this);

    static Plate TagOf(Reward extra, BoosterUnits units) => Ui.Tag(icon: Art.Of(extra.currency))
        .Showing(AmountOf(extra, units))
        .Dressed(under => under == Tone.Paper ? Tone.Paper2 : Tone.Paper);

    static string AmountOf(Reward extra, BoosterUnits units)
    {
        var minutes = units == BoosterUnits.Hours ? extra.amount * 60 : extra.amount;
        return extra.currency == CurrencyType.Booster && minutes % 60 == 0
            ? "store_booster_bonus".Localize("hours", minutes / 60)
            : extra.GetFormattedReward(units);
    }
}
