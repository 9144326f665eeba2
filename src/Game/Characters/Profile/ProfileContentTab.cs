namespace Velvetine;

/// <summary>A tab of a character's profile, which loads its content when it is shown and lets the player retry.</summary>
public abstract class ProfileContentTab : Node
{
    const float LeastHeight = 708;

    readonly Node _content, _error;
    readonly Node? _noContent;
    readonly Spinner _spinner;

    protected ProfileContentTab(CharacterInfo character, Node content, Node? noContent = null)
    {
        Character = character;
        MinHeight = LeastHeight;
        _noContent = noContent;
        Children = [
            _content = content,
            _error = new ContentErrorView(() => Load().Forget()).Hidden(),
            _spinner = new Spinner().Pin(Align.Top, y: 160).Hidden(),
        ];
        if (noContent != null)
            Add(noContent.Hidden());
    }

    public LoadingState State { get; private set; }

    protected CharacterInfo Character { get; }

    protected PurchaseSourceInfo SourceInfo => PurchaseSourceInfo.For(nameof(ProfileContentTab), Character);

    protected virtual bool ReloadsWhenShown => false;

    /// <summary>Tells whether it has succeeded.</summary>
    protected abstract Task<bool> Fetch();

    /// <summary>One view for each thing that was fetched.</summary>
    protected abstract IEnumerable<Node> CreateItems();

    /// <summary>The items are there for the player to see.</summary>
    protected virtual void OnShown() { }

    protected override void OnEnable()
    {
        if (State != LoadingState.Ready || ReloadsWhenShown)
            Load().Forget();
    }

    async Task Load()
    {
        if (State == LoadingState.Loading)
            return;

        SetState(LoadingState.Loading);
        var isFetched = await Fetch();
        if (IsDestroyed)
            return;

        _content.Children = isFetched ? [.. CreateItems()] : [];
        SetState(isFetched ? LoadingState.Ready : LoadingState.Error);
        if (isFetched)
            OnShown();
    }

    void SetState(LoadingState state)
    {
        State = state;
        _content.Interactable = state == LoadingState.Ready;
        _spinner.IsActive = state == LoadingState.Loading;
        _error.IsActive = state == LoadingState.Error;
        _noContent?.IsActive = state == LoadingState.Ready && _content.Children is [];
    }
}
