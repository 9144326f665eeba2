using static Velvetine.DatingPassManager;

namespace Velvetine;

/// <summary>Both passes side by side, each with the reward that waits or the way to its next level.</summary>
public sealed class DatingPassShowcasePlate : Node
{
    const float CellHeight = 128;

    public DatingPassShowcasePlate()
    {
        var line = Ui.Small().Showing(() => LineKey.Localize());
        var open = new Redrawn<bool>(() => CanClaim, OpenButton).Sized(height: CellHeight);
        Node[] cells = [.. Passes.Select(pass => new Status(pass)), open];
        Children = [new BoardPlate(Tone.Seat, "pass_title", line, cells)];
    }

    static DatingPassManager Manager => Game.DatingPassManager;

    static bool CanClaim => Passes.Any(pass => Manager.CountRewardsThatCanBeClaimed(pass) > 0);

    static string LineKey =>
        CanClaim ? "pass_banner_subtitle"
        : Passes.Any(pass => Manager.GetAvailableRewards(pass) is not []) ? "pass_offer"
        : "pass_progress";

    static PlateButton OpenButton(bool canClaim) => (canClaim
        ? Ui.RewardButton("lets_go_button_allcaps", Open)
        : Ui.QuietButton("liveops_learnmore", Open)).Medium().Named("open").Sized(height: CellHeight);

    static void Open() => Game.ScreenManager.CreateScreen<DatingPassScreen>();

    sealed class Status : Plate
    {
        readonly PassType _pass;
        readonly Node _reward, _progress;
        readonly Image _icon = new Image().Square(56);
        readonly Text _amount = Ui.Strong().OneLine(), _level = Ui.Strong().OneLine();
        readonly MinFillValueProgressBar _bar = new();

        public Status(PassType pass) : base(Tone.Seat2, 28)
        {
            _pass = pass;
            PreferredHeight = CellHeight;
            Children = [
                Ui.Row(8, [
                    Ui.Icon(pass.Emblem, 96),
                    Ui.Column(4, [
                        Ui.Tiny().Showing(TimeLeft).Soft().OneLine(),
                        _reward = Ui.Row(10, [_icon, _amount]),
                        _progress = Ui.Row(12, [_bar.Grow(), _level]),
                    ]).Grow(),
                ]).Fill((8, 0, 16, 0)),
            ];
        }

        protected override void OnEnable() => Refresh();

        protected override void OnUpdate() => Refresh();

        string TimeLeft() =>
            General.GetLocalizedTimer(Manager.GetTimeLeft(_pass), TimerMode.Short, minCounters: 2, maxCounters: 2);

        void Refresh()
        {
            var available = Manager.GetAvailableRewards(_pass);
            _reward.IsActive = available is not [];
            _progress.IsActive = available is [];
            if (available is [.., var highest])
                SetReward(Manager.GetRewardOrReplacement(_pass, highest));
            else
                SetProgress(Manager.GetLevel(_pass));
        }

        void SetReward(DatingPassReward reward)
        {
            _icon.Sprite = reward.Icon;
            _amount.Value = reward.Amount;
        }

        /// <summary>Names the level that comes next, or the last one once it is reached.</summary>
        void SetProgress(PassLevel level)
        {
            _level.Value = $"{level.Index + (level.IsLast ? 1 : 2)}";
            if ((_bar.value, _bar.maxValue) != (level.Progress, level.Needed))
                _bar.SetValues(level.Progress, level.Needed);
        }
    }
}
