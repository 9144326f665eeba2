namespace Velvetine;

/// <summary>A relationship has grown a level: hearts, then gems, and more of them for a video.</summary>
public sealed class DialogRewardScreen : BaseScreen
{
    const float FadeSeconds = 0.3f, HeartSeconds = 0.8f, DelayToShowCollectButton = 2;
    const int LinesCount = 5;
    const string Placement = LevelReward.Placement, Interstitial = InterstitialPlacements.ImproveRelationshipInt;

    readonly LevelReward _reward;
    readonly CeremonyPortrait _portrait;
    readonly Particles _hearts = new(ChatProgressEffect.Explosion with { Burst = 28, Size = (32, 68), Speed = (800, 1300) });
    readonly ProgressBar _bar = new(height: 32);
    readonly Node _content, _collect, _watchAd;
    readonly PlateButton _continue;

    public DialogRewardScreen(CharacterInfo character, LevelReward reward)
    {
        _reward = reward;
        var level = character.CharacterProgressController.Level + 1;
        Children = [
            new Curtain(),
            new Shape(Color.Clear),
            _hearts.Pin(Align.Center, y: -420).Square(200),
            Ui.CenteredColumn(32, [
                _portrait = new CeremonyPortrait(character, Icons.Heart, Tone.Cherry),
                Ui.Row(Look.Gap, [
                    Ui.Heading().Showing($"{level - 1}").Soft(),
                    _bar.Sized(width: 520),
                    Ui.Heading().Showing($"{level}"),
                ]),
                Ui.Display(Interstitials.IsInterstitialEnabled(Interstitial) ? "interstitial_reward" : "interstitial_level_up")
                    .Centered(),
                Ui.Body(LineOf(level)).Naming(character).Soft().Centered(),
            ]).Fill((80, 140, 80, 600)),
            _content = Ui.Column(Look.Gap, [
                Ui.Amount(Art.Gem, Ui.Display().Showing($"+{reward.Amount}")).Padded(new Insets(Bottom: Look.Margin)),
                _watchAd = Ui.VideoButton("", () => ToVideoAd().Forget()).WithIcon(Art.Gem)
                    .Showing("level_up_video".Localize("amount", reward.AmountWithVideo))
                    .Holding(new AdBonusBadge().Pin(Align.TopLeft, 24, -24)),
                _collect = Ui.RewardButton("reward_collect", CollectReward).AsWayOut(),
            ]).AsMainAction(),
            _continue = Ui.VideoButton("btn_continue", () => ContinueAfterAdvert().Forget()).AsMainAction().Hidden(),
        ];
        OnClose += reward.Gems.Reveal;
        this.ShowCounters(CurrencyType.Gems);
        this.LimitCounters(CounterInteractivity.BlockScreenChanges);
    }

    /// <summary>The collected gems have reached their counter.</summary>
    public event Action? OnRewardingAnimationDone;

    public override Moment Moment => Moment.Bound;

    public override bool DisableGameObjectOnSleep => false;
    protected override bool IsFullscreenOpaqueInitialValue => false;

    static InterstitialManager Interstitials => Game.AdManager.Interstitials;

    /// <summary>Each of the first levels has its own; then they come round again.</summary>
    static string LineOf(int level) => $"level_up_body_{(level + LinesCount - 2) % LinesCount + 1}";

    public void CollectReward()
    {
        if (IsDestroyed)
            return;

        OnClose -= _reward.Gems.Reveal;
        CloseScreen();
        _reward.Gems.Fly(then: () => OnRewardingAnimationDone?.Invoke());
        Game.RateUsManager.ShowWindowIfNeeded();
    }

    protected override void OnStart() => StartRoutine(Celebrate());

    IEnumerator Celebrate()
    {
        Alpha = 0;
        _watchAd.IsActive = Game.AdManager.IsPlacementReadyAndAvailable(Placement);
        Hide(_portrait.Sign);
        Hide(_content);
        Hide(_collect);
        yield return this.Fade(1, FadeSeconds).With(_bar.FillTo(1, 2 * FadeSeconds));
        IsFullscreenOpaque = true;
        _hearts.Play();
        _portrait.Sign.LandLikeAPunch().Then(ChatProgressEffect.Beat(_portrait.Sign).Loop(4));
        yield return Seconds(HeartSeconds);
        _continue.IsActive = !Game.AdManager.IsAtPeace
            && Interstitials.IsCanShowInterstitial(Interstitial, isIncreaseShowRequests: true) && _watchAd.IsActive;
        if (_continue.IsActive)
            yield return Until(() => !_continue.IsActive);
        Reveal(_content);
        if (_watchAd.IsActive)
            yield return Seconds(DelayToShowCollectButton);
        Reveal(_collect);
    }

    static void Hide(Node part) => (part.Alpha, part.BlocksTouches) = (0, false);

    static void Reveal(Node part)
    {
        part.BlocksTouches = true;
        part.Fade(1, FadeSeconds);
    }

    async Task ContinueAfterAdvert()
    {
        await Interstitials.ShowInterstitial(Interstitial, isIncreaseShowRequests: false);
        _continue.IsActive = false;
    }

    async Task ToVideoAd()
    {
        _content.Interactable = false;
        var extra = _reward.VideoExtra;
        var isWatched = await Game.AdManager.TryWatchVideo(Placement, shouldShowUnavailableAdsPopup: true);
        _content.Interactable = true;
        if (!isWatched || IsDestroyed)
            return;

        _reward.GrantVideoExtra(extra);
        CollectReward();
        Game.AdBonusManager.ShowAdBoosterOfferPopupIfNeed();
    }
}
