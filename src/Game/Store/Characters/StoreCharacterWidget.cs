namespace Velvetine;

/// <summary>Characters on a shelf that goes round. It leaves the store with the last of them.</summary>
public class StoreCharacterWidget : Node
{
    const float AutoSwipeSeconds = 5;

    readonly List<CharacterInfo> _characters;
    readonly IStoreCharacterItemFactory _items;
    readonly Row _dots = Ui.CenteredRow(16, []);

    public StoreCharacterWidget(IEnumerable<CharacterInfo> characters, IStoreCharacterItemFactory items)
    {
        _items = items;
        _characters = [.. characters.Where(IsSupported)];
        List = new LoopingList(() => _characters.Count, ViewOf) { Spacing = Look.Gap, AutoSwipeSeconds = AutoSwipeSeconds };
        List.OnSelectedIndexChanged += ShowDots;
        PreferredHeight = StoreCharacterItem.ItemHeight + 40;
        Children = [List.DockTop().Sized(height: StoreCharacterItem.ItemHeight), _dots.DockBottom().Sized(height: 20)];
        ShowDots();
    }

    public event Action<CharacterInfo>? OnCharacterClick;

    public LoopingList List { get; }

    protected void RemoveAll(Predicate<CharacterInfo> isGone)
    {
        if (_characters.RemoveAll(isGone) == 0)
            return;

        List.UpdateItems();
        ShowDots();
        if (_characters.Count == 0)
            StoreRow.Withdraw(this);
    }

    bool IsSupported(CharacterInfo character)
    {
        if (_items.Supports(character))
            return true;

        Tessel.LogError($"Unsupported character type, type = {character.CharacterType}", _items.GetType().Name);
        return false;
    }

    StoreCharacterItem ViewOf(int index) => List.Reuse(CreateItem).SetCharacter(_characters[index]);

    StoreCharacterItem CreateItem() => new(_items.ButtonKeyOf, character => OnCharacterClick?.Invoke(character));

    void ShowDots()
    {
        _dots.IsActive = _characters.Count > 1;
        _dots.Children = [.. _characters.Select((_, index) => Dot(index))];
    }

    PageDot Dot(int index)
    {
        var dot = new PageDot { IsOn = index == List.SelectedIndex };
        dot.Clicked += () => List.SelectItem(index);
        dot.Clicked += ShowDots;
        return dot;
    }
}
