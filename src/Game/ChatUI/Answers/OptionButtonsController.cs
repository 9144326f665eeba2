using PayMode = Velvetine.ChatOptionButton.PayMode;

namespace Velvetine;

/// <summary>The answers on offer: takes the payment for the tapped one, hands it to the screen and reports it.</summary>
public sealed class OptionButtonsController : Column
{
    const int MaxButtons = 3;

    readonly StoryScreen _screen;
    readonly ChatsManager _chats = Game.ChatsManager;
    IReadOnlyList<InkChoiceVO> _options = [];
    MessageMetadata _metadata;

    public OptionButtonsController(StoryScreen screen)
    {
        _screen = screen;
        Spacing = 16;
    }

    public event Action? OnButtonsShown, OnButtonsHidden;

    /// <summary>The screen has taken an answer.</summary>
    public event Action<SentAnswer>? OnAnswerSent;

    public IEnumerable<ChatOptionButton> Buttons => Children.OfType<ChatOptionButton>();

    bool HasGoldenTicket => _chats.IsGoldenTicketPurchased(_screen.CharacterInfo);

    public bool IsAnyOptionButtonActive() => Children.Count > 0;

    public void SetupOptionButtons(IReadOnlyList<InkChoiceVO> options, IReadOnlySet<string> paidChoices) =>
        Offer(options, default, choice => choice.IsPremium && !paidChoices.Contains(choice.HistoryId));

    /// <summary>A player's line, which in a chat only needs a tap.</summary>
    public void SetUpSingleOptionChoice(InkChoiceVO choice, MessageMetadata metadata, bool isPaid = false) =>
        Offer([choice], metadata, _ => isPaid);

    public void HideOptionButtons()
    {
        Children = [];
        OnButtonsHidden?.Invoke();
    }

    protected override void OnEnable()
    {
        _chats.OnGoldenTicketChanged += ShowPayments;
        ShowPayments();
        AwaitGlance();
    }

    protected override void OnDisable() => _chats.OnGoldenTicketChanged -= ShowPayments;

    void Offer(IReadOnlyList<InkChoiceVO> options, MessageMetadata metadata, Predicate<InkChoiceVO> isPaid)
    {
        _options = options;
        _metadata = metadata;
        Children = [.. options.Take(MaxButtons).Select(choice =>
            new ChatOptionButton(choice, isPaid(choice), isSmall: options.Count > 2)
                .With(button => button.Clicked += () => Choose(button)))];
        ShowPayments();
        AwaitGlance();
        foreach (var (place, button) in Buttons.Index())
            button.With(self => self.Alpha = 0).Fade(1, 0.16f).Delay(place * 0.05f);
        OnButtonsShown?.Invoke();
    }

    void AwaitGlance()
    {
        if (_options.Count < 2)
            return;
        foreach (var button in Buttons)
            button.AwaitGlance();
    }

    void ShowPayments(string? characterId = null)
    {
        var hasVideo = Game.AdManager.IsPlacementReadyAndAvailable(AdPlacements.PremiumOption);
        var withoutTicket = hasVideo ? PayMode.Video : PayMode.Gems;
        foreach (var button in Buttons.Where(button => button.IsPaid))
            button.Payment = HasGoldenTicket ? PayMode.GoldenTicket : withoutTicket;
    }

    void Choose(ChatOptionButton button)
    {
        if (button.Payment == PayMode.Video)
        {
            SendAfterVideo(button).Forget();
            return;
        }

        // The gems and the answer that they bought reach the disk together.
        using var hold = Game.Storage.HoldSaves();
        if (button.Payment != PayMode.Gems || TryPay(button))
            Send(button);
    }

    async Task SendAfterVideo(ChatOptionButton button)
    {
        if (await Game.AdManager.TryWatchVideo(AdPlacements.PremiumOption) && button.Exists())
        {
            Send(button);
            Game.AnalyticsController.SendRewardedAd(AdPlacements.PremiumOption, reward: 0);
        }
        else
        {
            ShowPayments(); // the videos may have run out
        }
    }

    bool TryPay(ChatOptionButton button)
    {
        var source = _screen.SourceInfo;
        source.Type = "prem_choice";
        source.Id = button.Choice.HistoryId;
        return Game.Player.TryPurchaseWithGems(
            button.Price, GemsSpentReason.ChatOption, source, _screen, discount: button.NormalizedDiscount);
    }

    // The screen may offer the next answers at once, so these are read first.
    void Send(ChatOptionButton button)
    {
        var (choice, options) = (button.Choice, _options);
        var answer = button.Redeem();
        HideOptionButtons();
        _screen.AcceptChoice(choice, _metadata);
        OnAnswerSent?.Invoke(answer);
        if (options.Count > 1)
            ReportSelection(button, options);
        Report(EventNames.MessageSent,
            (ParameterNames.CharacterId, _screen.CharacterInfo.Id),
            (ParameterNames.SessionNumber, _screen.CurrentSessionNumber),
            (ParameterNames.Id, choice.IsRealInkChoice ? choice.Id ?? "" : $"{choice.ChoiceIndex}"));
    }

    void ReportSelection(ChatOptionButton button, IReadOnlyList<InkChoiceVO> options) => Report(EventNames.OptionSelect, [
        (ParameterNames.CharacterName, _screen.CharacterInfo.CharName),
        (ParameterNames.CharacterId, _screen.CharacterInfo.Id),
        (ParameterNames.Price, HasGoldenTicket ? 0 : button.Choice.Price),
        (ParameterNames.Source, button.Choice.Id ?? ""),
        (ParameterNames.OptionType, button.OptionType),
        (ParameterNames.Discount, button.NormalizedDiscount),
        .. Summary(options) is [_, ..] all ? new EventParameter[] { (ParameterNames.AllOptions, all) } : [],
    ]);

    void Report(string name, params EventParameter[] parameters) =>
        Game.AnalyticsController.SendEvent(name, [.. _screen.GetAdditionalAnalyticParameters(name), .. parameters]);

    /// <summary>"a__b_price_1" for the ids "s1_intro_a" and "s1_intro_b".</summary>
    static string Summary(IReadOnlyList<InkChoiceVO> options) => string.Join("__", options
        .Where(choice => choice.HistoryId == choice.Id && choice.Id.Contains('_'))
        .Select(choice => LastPart(choice.HistoryId) + (choice.PriceTier is { } tier ? $"_{tier}" : "")));

    static string LastPart(string id) => id[Math.Min(id.LastIndexOf('_') + 1, id.Length - 1)..];
}
