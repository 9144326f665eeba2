namespace Velvetine;

/// <summary>Greets the new player by name and hands over the first gift.</summary>
public sealed class WelcomeBonusScreen : BaseScreen
{
    readonly PlateButton _collect;

    public WelcomeBonusScreen()
    {
        Children = [
            new Curtain(),
            Ui.Confetti(),
            Ui.Column(Look.Gap, [
                Ui.Stack([Ui.Keepsake(new PlayerAvatar(Look.CardCorner)).Pin(Align.Top)]).Sized(height: 690),
                Ui.Heading("welcome_bonus_greeting").Soft().Centered(),
                Ui.Display().Showing(Markup.Escape(Game.Player.Name)).OneLine().Centered(),
                Ui.Space(24),
                Ui.Card(Ui.Column(Look.Gap, [
                    Ui.Body("welcome_bonus_desc").Soft().Centered(),
                    new CurrenciesContainer(WelcomeBonus.Gift, () => Ui.Display()),
                ])),
            ]).Aligned(Align.Center).Fill((120, 80, 120, 280)),
            _collect = Ui.RewardButton("welcome_bonus_collect", CollectReward).AsWayOut().Tall().AsMainAction(),
        ];
        this.ShowCounters(CurrencyType.Gems);
        this.LimitCounters(CounterInteractivity.BlockScreenChanges);
    }

    public override Moment Moment => Moment.Bound;

    protected override void OnStart()
    {
        if (Game.GameBalance.WelcomeBonusConfig.isEnabled)
        {
            Game.AnalyticsController.SendEvent(EventNames.WelcomeBonusByGender,
                ParameterNames.Gender, Game.Player.PreferredGender.GetAnalyticsValue());
        }
        else
        {
            Game.AnalyticsController.SendEvent(EventNames.WelcomeBonus);
        }
    }

    void CollectReward()
    {
        _collect.LooksOnWhenOff = true;
        _collect.Interactable = false;
        WelcomeBonus.MarkAsCollected().Fly(then: CloseScreen);
    }
}
