namespace Velvetine;

/// <summary>One answer on paper, with a stub when it has to be paid for.</summary>
public sealed class ChatOptionButton : TapButton
{
    const float LargeHeight = 228, SmallHeight = 168, StubWidth = 220, WaitingAlpha = 0.4f;

    /// <summary>Nobody who rests on one of several answers has read it sooner.</summary>
    const float GlanceSeconds = 0.8f;

    readonly Ticket _ticket = new(Tone.Paper, Look.Corner);
    (float Percent, int Value) _cost;
    double _readAt;

    /// <param name="isPaid">False also for a premium answer that was bought before.</param>
    public ChatOptionButton(InkChoiceVO choice, bool isPaid, bool isSmall)
    {
        Choice = choice;
        IsPaid = isPaid;
        _cost = PaidInteractivesDiscount.Apply(choice.Price);
        Name = isPaid ? "paid_answer" : "free_answer";
        MinHeight = isSmall ? SmallHeight : LargeHeight;
        IsCached = true;
        _ticket.Body.Children = [WordsOf(choice)];
        Children = [_ticket];
        if (!isPaid)
            _ticket.Themed((ticket, theme) => ticket.Tone = theme.OutBubbleStyle.ToTone());
    }

    public enum PayMode { Free, Gems, Video, GoldenTicket }

    public InkChoiceVO Choice { get; }
    public bool IsPaid { get; }

    /// <summary>What the stub shows, and so what is charged.</summary>
    public int Price => _cost.Value;

    public float NormalizedDiscount => Choice.Price > 0 ? _cost.Percent / 100 : 0;

    /// <summary>What analytics calls it.</summary>
    public string OptionType => IsPaid && Choice.PriceTier is { } tier ? tier : "free";

    public override bool NeedsAim
    {
        get => base.NeedsAim || Time.Real < _readAt;
        set => base.NeedsAim = value;
    }

    public PayMode Payment
    {
        get;
        set
        {
            field = value;
            NeedsAim = value is PayMode.Gems or PayMode.Video;
            ShowStub();
        }
    }

    public static Node WordsOf(InkChoiceVO choice)
    {
        var words = Ui.Answer().Showing(choice.Answer.Trim());
        words.IsRich = true;
        words.Alignment = Align.Left;
        return Ui.Stack([words.Fill((44, 24))]);
    }

    /// <summary>
    /// For one of several, which has just come into sight: unless the hand has moved there, a press may be one more for the lines
    /// before it.
    /// </summary>
    public void AwaitGlance() => _readAt = Time.Real + GlanceSeconds;

    /// <summary>Drops the stub, and tells what is left to fly.</summary>
    public SentAnswer Redeem()
    {
        _ticket.TearOff();
        return new SentAnswer(Choice, _ticket.Body.CanvasRect, _ticket.Tone, WasPaid: Payment != PayMode.Free);
    }

    /// <summary>A price shakes its head, and is back when the next press counts.</summary>
    public override void OnStrayPress()
    {
        if (Payment == PayMode.Free)
        {
            base.OnStrayPress();
            return;
        }

        GameSound.CardTurn.Play();
        var price = _ticket.Stub;
        price.KillTweens(complete: true);
        price.ShakeX(16, 0.4f);
        price.Alpha = WaitingAlpha;
        price.Fade(1, Pointer.ReadingSeconds, Ease.InQuad);
    }

    // A discount may begin or end while the player is thinking.
    protected override void OnUpdate()
    {
        var cost = PaidInteractivesDiscount.Apply(Choice.Price);
        if (cost == _cost)
            return;
        _cost = cost;
        ShowStub();
    }

    void ShowStub()
    {
        (_ticket.StubTone, var stub) = Payment switch
        {
            PayMode.Gems when NormalizedDiscount > 0 => (Tone.Butter, DiscountedPrice()),
            PayMode.Gems => (Tone.Cherry, PriceTag()),
            PayMode.Video => (Tone.Mint, Ui.Icon(Icons.Play, 60)),
            PayMode.GoldenTicket => (Tone.Butter, Ui.Answer("ui_free").OneLine().Centered()),
            _ => (Tone.Paper, new Node()),
        };
        _ticket.StubSize = Payment == PayMode.Free ? 0 : StubWidth;
        _ticket.Stub.Children = [stub];
    }

    Row PriceTag() => Ui.Amount(Art.Gem, Ui.Answer().Showing(Price.Grouped()));

    Column DiscountedPrice() =>
        Ui.CenteredColumn(4, [Ui.Tag(tone: Tone.Cherry).Showing(PaidInteractivesDiscount.Words(NormalizedDiscount)), PriceTag()]);
}
