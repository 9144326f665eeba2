namespace Velvetine;

/// <summary>The gallery's row of small photos, with the chosen one larger and in the middle.</summary>
public sealed class PreviewStrip : Node
{
    const float Side = 150, UnselectedScale = 0.8f, GlideSeconds = 0.25f;

    readonly RecyclingList _list;
    int _selected;

    public PreviewStrip(CharacterInfo character, IReadOnlyList<string> photoIds, int selected, Action<int> chosen)
    {
        _selected = selected;
        PreferredHeight = Side;
        Children = [_list = new RecyclingList(() => photoIds.Count, _ => Side, CellAt, Axis.Horizontal)];

        Node CellAt(int index)
        {
            var cell = _list!.Reuse(() => new SelectablePreview(character, chosen));
            cell.Index = index;
            cell.Photo.Show(photoIds[index]).KillTweens();
            cell.Photo.Scale = new Vector2(ScaleOf(index));
            return cell;
        }
    }

    public void Select(int index)
    {
        _selected = index;
        _list.ScrollToIndex(index, alignment: 0.5f, GlideSeconds);
        foreach (var cell in _list.Views.OfType<SelectablePreview>())
            cell.Photo.ScaleTo(ScaleOf(cell.Index), GlideSeconds);
    }

    public void Reload() => _list.Reload();

    protected override void OnStart()
    {
        _list.Padding = ((Width - Side) / 2, 0);
        _list.Reload();
        _list.ScrollToIndex(_selected, alignment: 0.5f).Complete();
    }

    float ScaleOf(int index) => index == _selected ? 1 : UnselectedScale;
}

/// <summary>One small photo of the strip.</summary>
public sealed class SelectablePreview : Node
{
    public SelectablePreview(CharacterInfo character, Action<int> chosen) =>
        Children = [Ui.Tap(() => chosen(Index), Photo = new CharacterPhoto(character, Look.TabCorner, markSize: 56))];

    public CharacterPhoto Photo { get; }

    public int Index { get; set; }
}
