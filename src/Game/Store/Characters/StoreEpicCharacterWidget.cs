using Names = Velvetine.StoreAndShowcaseItemNames;

namespace Velvetine;

/// <summary>The shelf of epic and ultimate characters. A click opens an offer, and whoever is bought or ordered leaves.</summary>
public sealed class StoreEpicCharacterWidget : StoreCharacterWidget
{
    public StoreEpicCharacterWidget(IEnumerable<CharacterInfo> characters)
        : base(characters, new StoreEpicCharacterItemFactory()) =>
        OnCharacterClick += character => Open(character).Forget();

    static EpicCharactersManager Epic => Game.EpicCharactersManager;

    static IEnumerable<CharacterInfo> OnSale =>
        Epic.SelectCanBeMatchedCharacters(filterByPreferredGender: false).Where(character => character.IsWelcome);

    public static void Register(ItemFactory tiles)
    {
        tiles.Register(Names.EpicFemale, _ => Create(SexTags.Female));
        tiles.Register(Names.EpicMale, _ => Create(SexTags.Male));
    }

    // Most characters are bought while their offer covers the store.
    protected override void OnEnable()
    {
        Epic.OnEpicCharacterStatusChanged += Remove;
        var onSale = OnSale.ToHashSet();
        RemoveAll(character => !onSale.Contains(character));
    }

    protected override void OnDisable() => Epic.OnEpicCharacterStatusChanged -= Remove;

    static async Task Open(CharacterInfo character)
    {
        if (await AdultContentPopupManager.ProcessAdultContent())
            Game.ScreenManager.Show(EpicCharacterOfferScreen.For(character));
    }

    static StoreEpicCharacterWidget? Create(string sexTag) =>
        OnSale.Where(character => character.SexTag == sexTag).ToList() is [_, ..] characters ? new(characters) : null;

    void Remove(EpicCharacterStatusChangedData change) => RemoveAll(character => character.Id == change.CharacterId);
}
