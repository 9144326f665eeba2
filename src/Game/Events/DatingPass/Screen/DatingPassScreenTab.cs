using static Velvetine.DatingPassManager;

namespace Velvetine;

/// <summary>One pass: its ticket and its levels. While the list rests, a panel points at the next big reward.</summary>
public sealed class DatingPassScreenTab : Node
{
    const float ListPadding = 28, DelayToBottomRewardPanel = 0.6f, ScrollSeconds = 0.2f;

    readonly DatingPassManager _passes = Game.DatingPassManager;
    readonly PassType _pass;
    readonly DatingPassTicket _ticket;
    readonly DatingPassVerticalProgressIndicator _line = new(levelsGap: DatingPassRewardView.Step - LevelDisc.Diameter);
    readonly Column _rewards = Ui.Column(Look.Gap, []);
    readonly ScrollView _scroll;
    readonly DatingPassBottomReward _bottomReward;
    float _lastOffset;
    Routine? _rest;

    public DatingPassScreenTab(PassType pass)
    {
        _pass = pass;
        var inset = ListPadding + DatingPassRewardView.RowHeight / 2;
        var list = Ui.Stack([_line.DockLeft(76, inset), _rewards.Fill((44, ListPadding, Look.Margin, ListPadding))]);
        Children = [
            _scroll = new ScrollView(list).Fill(new Insets(Top: DatingPassTicket.TicketHeight)),
            _ticket = new DatingPassTicket(pass).DockTop(0, Look.Margin),
            _bottomReward = new DatingPassBottomReward(ScrollTo),
        ];
    }

    IEnumerable<DatingPassRewardView> Views => _rewards.Children.OfType<DatingPassRewardView>();

    /// <summary>Brings a level to the second row, so that the one before it is seen too.</summary>
    public void ScrollTo(int index)
    {
        _scroll.ScrollTo((index - 1) * DatingPassRewardView.Step, ScrollSeconds);
        SetScrollHasMoved();
    }

    protected override void OnEnable()
    {
        _passes.OnPassProgressChanged += RefreshIfMine;
        _passes.OnPassPurchased += RefreshIfMine;
        _passes.OnRewardStateChanged += RefreshIfMine;
        _passes.OnPassReset += RewindIfMine;
        ApplyState(isAnimated: false);
        SetScrollHasMoved();
    }

    protected override void OnDisable()
    {
        _passes.OnPassProgressChanged -= RefreshIfMine;
        _passes.OnPassPurchased -= RefreshIfMine;
        _passes.OnRewardStateChanged -= RefreshIfMine;
        _passes.OnPassReset -= RewindIfMine;
    }

    protected override void OnUpdate()
    {
        if (_scroll.Offset != _lastOffset)
            SetScrollHasMoved();
    }

    void RefreshIfMine(PassType pass, int rewardIndex) => RefreshIfMine(pass);

    void RefreshIfMine(PassType pass)
    {
        if (pass == _pass)
            ApplyState(isAnimated: true);
    }

    void RewindIfMine(PassType pass)
    {
        if (pass == _pass)
            ScrollTo(0);
    }

    // A new period may have begun while the tab was hidden, with another number of levels.
    void ApplyState(bool isAnimated)
    {
        var count = _passes.GetRewardsCount(_pass);
        if (count != Views.Count())
            _rewards.Children = [.. Enumerable.Range(0, count).Select(index => new DatingPassRewardView(_pass, index))];
        foreach (var view in Views)
            view.UpdateState(isAnimated);
        _ticket.UpdateState();
        _line.Show(_passes.GetLevel(_pass), isAnimated);
    }

    void SetScrollHasMoved()
    {
        _lastOffset = _scroll.Offset;
        _bottomReward.Hide();
        _rest?.Stop();
        _rest = After(DelayToBottomRewardPanel, ShowBottomRewardPanelIfNeeded);
    }

    void ShowBottomRewardPanelIfNeeded()
    {
        var below = Views.Where(view => view.CanvasRect.Max.Y <= _scroll.CanvasRect.Min.Y).Select(view => view.Index);
        foreach (var index in below.Where(IsWorthPointingAt).Take(1))
            _bottomReward.Show(_passes.GetRewardOrReplacement(_pass, index), index);
    }

    bool IsWorthPointingAt(int index) =>
        _passes.GetRewardState(_pass, index) != RewardState.Claimed
        && _passes.GetRewardOrReplacement(_pass, index).qualityLevel > 0;
}
