namespace Velvetine;

/// <summary>Rises from the bottom edge to name a big reward further down the list. A tap leads there.</summary>
public sealed class DatingPassBottomReward : TapButton
{
    const float PanelHeight = 168, AnimationTime = 0.2f;

    readonly Image _picture = new Image().Square(124);
    readonly Text _words = Ui.Heading().OneLine();
    int _rewardIndex;
    bool _isShown;
    Tween? _slide;

    public DatingPassBottomReward(Action<int> select)
    {
        IsYielding = true;
        Clicked += () => select(_rewardIndex);
        Children = [
            new Plate(Stock.Night, new Corners(Look.CardCorner, Look.CardCorner))
                .Holding(Ui.Row(24, [_picture, _words.Grow(), Ui.Icon(Icons.CaretDown).Soft()]).Fill((Look.Margin, 0, 56, 0))),
        ];
        this.DockBottom(-PanelHeight).Sized(height: PanelHeight).Hidden();
    }

    public void Show(DatingPassReward reward, int rewardIndex)
    {
        var name = reward.IsCurrency ? $"{reward.Amount} {reward.NameKey.Localize()}" : reward.NameKey.Localize();
        _words.Showing($"<color=#ffffffb2>{"pass_level".Localize()} {rewardIndex + 1}:</color> {name}");
        _picture.Sprite = reward.IsCurrency ? Art.GemPack(3) : reward.Icon;
        _rewardIndex = rewardIndex;
        _isShown = true;
        IsActive = true;
        SettleIn();
        SlideTo(0);
    }

    public void Hide()
    {
        if (_isShown)
            SlideTo(-PanelHeight).OnComplete(() => IsActive = false);
        _isShown = false;
    }

    /// <summary>Always at the same speed, however far it has come.</summary>
    Tween SlideTo(float y)
    {
        _slide?.Kill();
        return _slide = this.MoveY(y, AnimationTime * Math.Abs(y - Y) / PanelHeight);
    }
}
