namespace Velvetine;

/// <summary>A pack as it stands now: with whom it would bring, or with whom it has brought.</summary>
public sealed record CharacterPack(CharacterPackConfig Config, IReadOnlyList<CharacterInfo> Characters, bool IsPurchased)
{
    public string Sku => Config.sku;

    public int UltimateCount => Characters.Count(character => character.IsUltimate);

    public string TitleKey => UltimateCount > 0 ? Config.ultimateTitleLocalizationKey : Config.epicTitleLocalizationKey;

    public Payout Extra => new(Config.additionalReward, BoosterUnits.Minutes);

    public List<string> Ids => [.. Characters.Select(character => character.Id)];

    /// <summary>The advertised value counts regular prices, and nobody in it may be cheaper alone.</summary>
    public bool IsWorthItsSeal => Characters.All(character => Game.EpicCharactersManager.SelectDiscount(character) == 0);

    public List<CharacterInfo> CharactersWithoutChat =>
        [.. Characters.Where(character => !Game.ChatsManager.WasChatOpenedAtAll(character.Id))];

    /// <summary>Ultimate characters up to the pack's limit, then epic ones, and further ultimate ones if those run out.</summary>
    public static CharacterPack Fill(CharacterPackConfig config, IEnumerable<CharacterInfo> candidates)
    {
        var byKind = candidates.ToLookup(character => character.IsUltimate);
        var (ultimates, epics) = (byKind[true], byKind[false]);
        var inOrder = ultimates.Take(config.maxUltimateCharactersAmount).Union(epics).Union(ultimates);
        return new(config, [.. inOrder.Take(config.charactersAmount)], IsPurchased: false);
    }
}
