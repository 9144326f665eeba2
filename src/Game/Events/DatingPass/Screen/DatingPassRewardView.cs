using static Velvetine.DatingPassManager;

namespace Velvetine;

/// <summary>One level of a pass: its number, and a coupon with its reward, locked, to get or taken.</summary>
public sealed class DatingPassRewardView : Row
{
    public const float RowHeight = 208, Step = RowHeight + Look.Gap;
    const float PictureSize = 176, TakenAlpha = 0.4f, TurnSeconds = 0.22f;

    readonly DatingPassManager _passes = Game.DatingPassManager;
    readonly PassType _pass;
    readonly LevelDisc _disc = new();
    readonly Plate _coupon = new(Tone.Seat, Look.Corner) { StrokeColor = Look.Butter, IsCached = true };
    Content? _shown;

    public DatingPassRewardView(PassType pass, int index)
    {
        _pass = pass;
        Index = index;
        Name = $"level_{index + 1}";
        Spacing = 28;
        Children = [_disc, _coupon.Sized(height: RowHeight).Grow()];
    }

    public int Index { get; }

    public void UpdateState(bool isAnimated)
    {
        var content = new Content(_passes.GetRewardState(_pass, Index), _passes.IsPurchased(_pass),
            _passes.GetRewardOrReplacement(_pass, Index), _passes.GetCharacterInfo(_pass, Index));
        if (content == _shown)
            return;

        _shown = content;
        _disc.Show(Index + 1, content.State == RewardState.Locked ? Tone.Seat2 with { Text = Look.Soft } : Tone.Cherry);
        _coupon.StrokeWidth = content is { Character.IsUltimate: true, State: not RewardState.Claimed } ? 6 : 0;
        _coupon.Children = [
            Ui.Row(24, [
                Picture(content).With(picture => picture.Alpha = content.State == RewardState.Claimed ? TakenAlpha : 1),
                Ui.Column(0, [Headline(content), Ui.Small(content.Reward.NameKey).Soft().OneLine()]).Grow(),
                content.Character is { } character ? PreviewButton(character) : Ui.Space(0),
                Ui.CenteredRow(0, [StateMark(content, isAnimated)]).Sized(216),
            ]).Fill((16, 0, 36, 0)),
        ];
        TurnTo(ToneOf(content), isAnimated);
    }

    static Tone ToneOf(Content content) => content switch
    {
        { State: RewardState.Claimed } => Tone.Night with { Text = Look.Faint, Soft = Look.Faint },
        { Character.IsUltimate: true } => Stock.Night,
        { Character: not null } => Stock.Lilac,
        { State: RewardState.Available } => Tone.Paper,
        { Reward.qualityLevel: > 0 } => Tone.Seat2 with { Text = Look.Butter },
        _ => Tone.Seat,
    };

    static Node Picture(Content content) => content switch
    {
        { Character: { } character } =>
            new LoadableIcon(LoadableIcon.IconType.Icon, corner: 28).SetupIcon(character).Square(PictureSize),
        { Reward.qualityLevel: > 0 } => Ui.Icon(Art.GemPack(3), PictureSize),
        _ => Ui.Stack([Ui.Icon(content.Reward.Icon, 132)]).Square(PictureSize),
    };

    static Node Headline(Content content) => content.Character is { } character
        ? new CharacterNameField(Ui.Title().OneLine()) { UsesShortName = true }.Init(character)
        : Ui.Title().Showing($"+{content.Reward.Amount}").OneLine();

    static PlateButton PreviewButton(CharacterInfo character) =>
        Ui.IconButton(Icons.Eye, () => Game.ScreenManager.Show(new CharacterPreviewPopup(character)))
            .AsIcon(96, Look.TabCorner).Toned(under => under.Sunk);

    Node StateMark(Content content, bool isAnimated)
    {
        if (content.State == RewardState.Available)
        {
            return content.IsPassBought
                ? Ui.RewardButton("get_button", GetReward).Medium().Sized(216)
                : Ui.QuietButton("pass_needed", GetReward).Medium().Sized(216);
        }
        if (content.State == RewardState.Locked)
            return Ui.Icon(Icons.LockKey, 64).Soft();

        var punch = Ui.Icon(Icons.Punched, 96).Colored(Look.Soft);
        if (isAnimated)
            punch.LandLikeAPunch(delay: TurnSeconds);
        return punch;
    }

    void TurnTo(Tone tone, bool isAnimated)
    {
        _coupon.KillTweens(complete: true);
        var before = _coupon.Color;
        _coupon.Tone = tone;
        if (!isAnimated)
            return;
        _coupon.Color = before;
        _coupon.Tint(tone.Fill, TurnSeconds);
    }

    void GetReward()
    {
        if (_passes.IsPurchased(_pass))
            _passes.ClaimReward(_pass, Index).Forget();
        else
            Game.ScreenManager.Show(new DatingPassPurchasePopup(_pass));
    }

    sealed record Content(RewardState State, bool IsPassBought, DatingPassReward Reward, CharacterInfo? Character);
}
