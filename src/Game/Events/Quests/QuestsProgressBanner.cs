namespace Velvetine;

/// <summary>The day's punch card: a heart for each completed quest, the time left, and the reward for filling it.</summary>
public sealed class QuestsProgressBanner : Ticket
{
    const float Padding = 48, LargestPunch = 168;

    readonly TimerTag _timeLeft = new TimerTag(Tone.Paper2).Large();
    readonly TextLocalizer _count, _hint;
    readonly ClaimableReward _reward;
    Punches? _punches;

    public QuestsProgressBanner() : base(Tone.Paper, Look.CardCorner, stubSize: 204, StubSide.Bottom, notch: 24)
    {
        PreferredHeight = 540;
        Body.Children = [
            Ui.Row(Look.Gap, [Ui.PopupTitle("quests_banner_title"), Ui.Spring(), _timeLeft]).DockTop(44, Padding),
        ];
        Stub.Children = [
            Ui.Row(Look.Gap, [
                Ui.Column(0, [_count = Ui.Heading().OneLine(), _hint = Ui.Small().Soft().OneLine()]).Grow(),
                _reward = new(() => Quests.ClaimFinalReward().Fly(), Ui.Title()),
            ]).Fill((Padding, 0)),
        ];
    }

    static QuestsManager Quests => Game.QuestsManager;

    public void Refresh()
    {
        var (completed, _, total) = Quests.GetQuestsCount();
        var final = Quests.FinalRewardData;
        Tone = final.isClaimed ? Tone.Night : Tone.Paper;
        StubTone = Tone;
        _timeLeft.Launch(() => Quests.ExpirationTimeForDaily.ToUniversalTime() - Game.TimeManager.UtcNow);
        _count.Localize("quests_banner_count", new LocPair("done", completed), new LocPair("total", total));
        _hint.Localize(
            Quests.CanClaimFinalReward ? "quests_banner_full"
            : Quests.CountCompletedNotClaimedQuests() > 0 ? "quests_banner_waiting"
            : final.isClaimed ? "quests_banner_claimed"
            : "quests_banner_hint");
        _reward.Show(Quests.FinalReward, Quests.CanClaimFinalReward, final.isClaimed);
        ShowPunches(completed, total);
    }

    void ShowPunches(int completed, int total)
    {
        var size = Math.Min(LargestPunch, (Look.PageWidth - 2 * Padding) / Math.Max(1, total));
        _punches?.Destroy();
        _punches = new Punches(total, size) { Done = completed, Spacing = 0, Alignment = Align.Center };
        Body.Add(_punches.Fill((Padding, 124, Padding, 24)));
    }
}
