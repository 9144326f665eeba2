using Names = Velvetine.StoreAndShowcaseItemNames;

namespace Velvetine;

/// <summary>Epic and ultimate characters on a shelf that goes round. It leaves the store with the last of them.</summary>
public sealed class StoreEpicCharacterWidget : Node
{
    const float AutoSwipeSeconds = 5;

    readonly List<CharacterInfo> _characters;
    readonly Row _dots = Ui.CenteredRow(16, []);

    public StoreEpicCharacterWidget(IEnumerable<CharacterInfo> characters)
    {
        _characters = [.. characters.Where(IsSupported)];
        List = new LoopingList(() => _characters.Count, ViewOf) { Spacing = Look.Gap, AutoSwipeSeconds = AutoSwipeSeconds };
        List.OnSelectedIndexChanged += ShowDots;
        PreferredHeight = StoreCharacterItem.ItemHeight + 40;
        Children = [List.DockTop().Sized(height: StoreCharacterItem.ItemHeight), _dots.DockBottom().Sized(height: 20)];
        ShowDots();
    }

    public LoopingList List { get; }

    static EpicCharactersManager Epic => Game.EpicCharactersManager;

    static IEnumerable<CharacterInfo> OnSale => Epic.SelectCanBeMatchedCharacters(filterByPreferredGender: false);

    public static void Register(ItemFactory tiles)
    {
        tiles.Register(Names.EpicFemale, _ => Create(SexTags.Female));
        tiles.Register(Names.EpicMale, _ => Create(SexTags.Male));
    }

    // Most characters are bought while their offer covers the store.
    protected override void OnEnable()
    {
        Epic.OnEpicCharacterStatusChanged += Remove;
        RemoveAll(character => !OnSale.Contains(character));
    }

    protected override void OnDisable() => Epic.OnEpicCharacterStatusChanged -= Remove;

    static StoreEpicCharacterWidget? Create(string sexTag) =>
        OnSale.Where(character => character.SexTag == sexTag).ToList() is [_, ..] characters ? new(characters) : null;

    static bool IsSupported(CharacterInfo character)
    {
        if (Epic.IsValid(character))
            return true;

        Tessel.LogError($"Unsupported character type, type = {character.CharacterType}", "StoreEpicCharacterItemFactory");
        return false;
    }

    StoreCharacterItem ViewOf(int index) => List.Reuse(() => new StoreCharacterItem()).SetCharacter(_characters[index]);

    void Remove(EpicCharacterStatusChangedData change) => RemoveAll(character => character.Id == change.CharacterId);

    void RemoveAll(Predicate<CharacterInfo> isGone)
    {
        if (_characters.RemoveAll(isGone) == 0)
            return;

        List.UpdateItems();
        ShowDots();
        if (_characters.Count == 0)
            StoreRow.Withdraw(this);
    }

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
