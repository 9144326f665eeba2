namespace Velvetine;

/// <summary>Something that shows the relationship with one character and follows it.</summary>
public abstract class CharacterProgressViewBase : Node
{
    protected CharacterProgressViewBase() => Destroyed += () => Controller?.OnProgressChanged -= OnProgressChanged;

    protected CharacterProgressController? Controller { get; private set; }

    protected float ProgressValue => Controller?.ProgressValue ?? 0;

    protected int Level => Controller?.Level ?? 0;

    protected float NextLevelProgress => Controller?.NextLevelProgress ?? 0;

    public virtual void Init(CharacterInfo character)
    {
        Controller?.OnProgressChanged -= OnProgressChanged;
        Controller = character.CharacterProgressController;
        Controller.OnProgressChanged += OnProgressChanged;
    }

    protected abstract void OnProgressChanged(float added);
}
