namespace Velvetine;

/// <summary>A reward as its icon and amount. Without a positive amount it takes no room.</summary>
public sealed partial class CurrencyItem : Row
{
    const float CountSeconds = 0.5f, DimmedAlpha = 0.4f;

    readonly Image _icon;
    readonly Text _amount;
    readonly BoosterUnits _boosterUnits;
    int _shown;
    Tween? _count;

    /// <param name="amount">The text to write in, such as <c>Ui.Title()</c>; the icon follows its size.</param>
    public CurrencyItem(Reward reward, BoosterUnits boosterUnits, Text? amount = null)
    {
        _boosterUnits = boosterUnits;
        _amount = amount ?? Ui.Heading();
        Spacing = 10;
        Alignment = Align.Center;
        _amount.Wraps = false;
        Children = [_icon = new Image().Square(_amount.FontSize * 1.4f), _amount];
        SetReward(reward);
    }

    /// <summary>For a payout of one currency.</summary>
    public CurrencyItem(Payout payout, Text? amount = null)
        : this(payout.Rewards is [var first, ..] ? first : default, payout.BoosterUnits, amount)
    {
    }

    public Reward Reward { get; private set; }

    /// <summary>Stands before the amount, such as "+".</summary>
    public string Prefix
    {
        get;
        set
        {
            field = value;
            Show(_shown);
        }
    } = "";

    /// <summary>Off, the icon pales: for what is out of reach or already taken.</summary>
    public bool IsActiveIcon { get => _icon.Alpha == 1; set => _icon.Alpha = value ? 1 : DimmedAlpha; }

    public void SetReward(Reward reward, bool isAnimate = false, Sprite? customIcon = null)
    {
        _icon.Sprite = customIcon ?? Art.Of(reward.currency);
        _shown = 0;
        Change(reward, isAnimate);
    }

    void Change(Reward reward, bool isAnimate)
    {
        Reward = reward;
        IsActive = reward.amount > 0;
        _count?.Kill();
        Scale = Vector2.One;
        Show(isAnimate ? _shown : reward.amount);
        if (isAnimate)
        {
            _count = Tween.Count(_shown, reward.amount, CountSeconds, Show)
                .With(this.ScaleTo(1.15f, CountSeconds / 2).Loop(2, yoyo: true)).BoundTo(this);
        }
    }

    void Show(long amount)
    {
        _shown = (int)amount;
        _amount.Value = Prefix + (Reward with { amount = _shown }).GetFormattedReward(_boosterUnits);
    }
}
