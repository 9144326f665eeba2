namespace Velvetine;

/// <summary>The level and a thin bar to the next one, for whichever character an icon shows.</summary>
public sealed class ProgressControl : CharacterProgressViewBase
{
    readonly Text _level;
    readonly ProgressBar _bar;

    public ProgressControl(LoadableIcon icon)
    {
        Children = [
            Ui.Row(8, [Ui.Icon(Icons.Heart, 32).Colored(Look.Cherry), _level = Ui.Tiny(), _bar = new ProgressBar(12).Grow()]),
        ];
        icon.OnCharacterInfoSet += Follow;
        Destroyed += () => icon.OnCharacterInfoSet -= Follow;
        Follow(icon.Info);
    }

    protected override void OnProgressChanged(float added) => Sync();

    void Follow(ISwipeableObject? card)
    {
        if (card is not CharacterInfo character)
            return;
        Init(character);
        Sync();
    }

    void Sync()
    {
        _level.Value = $"{Level + 1}";
        _bar.Value = NextLevelProgress;
    }
}
