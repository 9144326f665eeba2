using SkiaSharp;

namespace Velvetine;

/// <summary>One field of a wheel, with its prize. It is a slice of a square that lies round the wheel's hub.</summary>
public sealed class WheelRewardElement : Node, IToned
{
    static readonly SKPaint Paint = new() { IsAntialias = true };

    public WheelRewardElement(Reward reward, int index, bool isTopPrize)
    {
        Reward = reward;
        Tone = isTopPrize ? Tone.Butter : index % 2 == 0 ? Tone.Paper : Stock.Blush;
        Rotation = index * Wheel.FieldAngle;
        var amount = reward.GetFormattedReward(BoosterUnits.Minutes);
        this.Square(890).Pin(Align.Center).Children = [
            new TapButton(Explain) { IsCached = true, LooksOnWhenOff = true }.Sized(170, 205).Pin(Align.Top, y: 41).Holding(
                Icon = Ui.Icon(Art.Of(reward.currency), 144).Pin(Align.Top),
                Ui.Words("", 58, Fonts.Bold, 1).Showing(amount).OneLine().Centered().DockBottom().Sized(height: 64)),
        ];
    }

    public Reward Reward { get; }

    public Image Icon { get; }

    public Tone Tone { get; }

    public Tween Swell() => Icon.ScaleTo(1.25f, 0.18f).Loop(2, yoyo: true);

    // A hair too wide, so that no seam shows between two fields.
    protected override void Draw(SKCanvas canvas)
    {
        Paint.Color = Tone.Fill;
        canvas.DrawArc(Box, -90 - Wheel.FieldAngle / 2 - 0.25f, Wheel.FieldAngle + 0.5f, useCenter: true, Paint);
    }

    void Explain() => Game.ScreenManager.Show(new WheelOfFortuneInfoPopup(Reward.currency));
}
