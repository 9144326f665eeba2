namespace Velvetine;

/// <summary>One page of the showcase. What ends soonest stands on top, and a plate falls away when its time is over.</summary>
public sealed class ShowcaseTab : BaseTab
{
    /// <summary>Above the first plate, for a head that stands out over its edge.</summary>
    public const float HeadRoom = 32;

    const float Rise = 40, RiseSeconds = 0.22f, RiseStagger = 0.06f;

    readonly ShowcaseTabConfig _config;
    readonly List<(ShowcaseItem Item, Node Plate)> _plates = [];
    readonly Column _rows;
    readonly Node _noContent;

    public ShowcaseTab(ShowcaseTabConfig config)
    {
        _config = config;
        Children = [
            new ScrollView(_rows = Ui.Column(24, []).Padded((Look.Margin, HeadRoom, Look.Margin, Look.Margin))),
            _noContent = NoContentNotice().Hidden(),
        ];
    }

    public static Node NoContentNotice() => Ui.EmptyState(Ui.Face("diego"), "showcase_empty_title", "showcase_empty_body");

    protected override void OnStart()
    {
        foreach (var item in Game.ShowcaseManager.GetItemsOnShow(_config).OrderBy(PlaceOf))
            Log.Guard(() => AddPlate(item));
        _noContent.IsActive = _plates.Count == 0;
    }

    protected override void OnUpdate()
    {
        foreach (var ended in _plates.FindAll(entry => !entry.Item.HasPlate))
        {
            _plates.Remove(ended);
            Release(ended.Plate);
        }
    }

    static TimeSpan PlaceOf(ShowcaseItem item)
    {
        var left = item.EndsIn?.Invoke() ?? item.GetTimer();
        return item.KeepsItsPlace || left == TimeSpan.Zero ? TimeSpan.MaxValue : left;
    }

    void AddPlate(ShowcaseItem item)
    {
        if (item.FindPlate()?.Invoke() is not { } plate)
            return;

        (plate as PosterPlate)?.Hang(isPictureLeft: _plates.Count(entry => entry.Plate is PosterPlate) % 2 == 0);

        // The column places the row, which leaves the plate free to move.
        _rows.Add(Ui.Stack([plate.Named(item.Name)]));
        plate.Alpha = 0;
        plate.Y = -Rise;
        plate.Fade(1, RiseSeconds).With(plate.MoveY(0, RiseSeconds)).Delay(_plates.Count * RiseStagger).BoundTo(plate);
        _plates.Add((item, plate));
    }

    void Release(Node plate)
    {
        plate.Interactable = false;
        TornStub.Fall(plate).OnComplete(() =>
        {
            plate.Parent?.Destroy();
            _noContent.IsActive = _plates.Count == 0;
        });
    }
}
