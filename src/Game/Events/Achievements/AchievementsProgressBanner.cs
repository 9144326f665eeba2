namespace Velvetine;

/// <summary>The trophy shelf: how many achievements have been taken to their last level.</summary>
public sealed class AchievementsProgressBanner : Plate
{
    const float FullAlpha = 0.5f, BesidePhoto = 424;

    readonly TextLocalizer _line;
    readonly Text _completed, _total;
    readonly ProgressBar _bar;

    public AchievementsProgressBanner() : base(Tone.Paper, Look.CardCorner)
    {
        PreferredHeight = 456;
        var beside = Ui.Stack([
            Ui.Column(4, [Ui.Title("achievements_banner_title").OneLine(), _line = Ui.Small().Soft().OneLine()]).DockTop(),
            Ui.Row(0, [_completed = Ui.Display(), _total = Ui.Heading().Soft()])
                .Aligned(Align.BottomLeft).Pin(Align.BottomLeft, 0, 56),
            Medal(Icons.ChatCircleDots, 136, fromRight: 220, tilt: 10),
            Medal(Icons.Wine, 136, fromRight: -12, tilt: -10),
            Medal(Icons.Trophy, 172, fromRight: 86, tilt: 0),
            _bar = new ProgressBar(36).DockBottom(),
        ]);
        Children = [
            Ui.Photo(Art.Portrait("tom"), Look.TabCorner).DockLeft(24, 24).Sized(360),
            beside.Fill((BesidePhoto, 36, 44, 44)),
        ];
    }

    public void Show(int completed, int total)
    {
        var isFull = completed >= total;
        Alpha = isFull ? FullAlpha : 1;
        _line.Localize(isFull ? "achievements_banner_full" : "achievements_banner_line");
        _completed.Value = $"{completed}";
        _total.Value = $"/{total}";
        _bar.Value = isFull ? 1 : (float)completed / total;
    }

    static AchievementMedal Medal(Sprite icon, float size, float fromRight, float tilt) =>
        new AchievementMedal(size) { Rotation = tilt }.Pin(Align.BottomRight, fromRight, 48)
            .With(medal => medal.Show(icon, isWon: true));
}
