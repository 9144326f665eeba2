namespace Velvetine;

// Who the character rewards are: the most wanted of those still to be had, and never the same in both passes.
public sealed partial class DatingPassManager
{
    static EpicRetentionEventManager Streak => Game.EpicRetentionEventManager;

    static IEnumerable<DatingPassRewardType> CharacterRewardTypes =>
        [DatingPassRewardType.EpicCharacter, DatingPassRewardType.UltimateCharacter];

    public CharacterInfo? GetCharacterInfo(PassType pass, int index) =>
        Running(pass) is { } period ? CharacterOf(period, index) : null;

    CharacterInfo? CharacterOf(SingleDatingPassData period, int index)
    {
        var type = period.GetRewardAt(index).type;
        return period.currentCharactersIds.TryGetValue(type, out var ids)
            ? _balance.Characters.GetCharInfoById(ids.ElementAtOrDefault(period.GetPositionsOf(type).IndexOf(index)))
            : null;
    }

    /// <summary>The places in a type's list of ids whose rewards are not claimed.</summary>
    static IEnumerable<int> OpenPlacesOf(SingleDatingPassData period, DatingPassRewardType type) =>
        period.GetPositionsOf(type).Index().Where(it => !period.claimedRewards[it.Item]).Select(it => it.Index);

    void FollowCharacters()
    {
        Game.Player.OnPreferredGenderChanged += _ => OnCharactersChanged();
        Game.Player.OnLgbtStatusChanged += OnCharactersChanged;
        _balance.Characters.OnCharactersListChanged += OnCharactersChanged;
        Game.SwipesManager.OnAnyCharacterMatched += _ => OnCharactersChanged();
        Game.BankController.OnOpenOrdersChanged += OnCharactersChanged;
        Streak.OnStateChanged += _ => GiveWayToStreak();
        Streak.OnCharacterChanged += GiveWayToStreak;

        // The cast may have changed while the game was closed. Until the next save, every start would choose the same again.
        ChooseCharacters();
    }

    void GiveWayToStreak()
    {
        if (Streak.Character is { } won && Streak.IsCharacterEligibleToClaim(won.Id))
            OnCharactersChanged();
    }

    List<string> GetAvailableCharacters(DatingPassRewardType type) => [
        .. Game.EpicCharactersManager.SelectCanBeMatchedCharacters()
            .Where(character => type == DatingPassRewardType.EpicCharacter ? character.IsEpic : character.IsUltimate)
            .Select(character => character.Id)
            .Where(id => !Streak.IsCharacterEligibleToClaim(id) && !_data.owedCharacters.Exists(owed => owed.id == id)),
    ];

    void SetInitialPassCharacters(PassType pass, SingleDatingPassData period)
    {
        foreach (var type in CharacterRewardTypes.Where(type => period.GetPositionsOf(type) is not []))
            period.currentCharactersIds[type] = [.. period.GetPositionsOf(type).Select(_ => "")];
        UpdateCurrentCharacters(pass);
    }

    void OnCharactersChanged()
    {
        ChooseCharacters();
        _storage.Save();
    }

    void ChooseCharacters()
    {
        Array.ForEach(Passes, TrySettingCharactersToIdsAtPurchase);
        Array.ForEach(Passes, UpdateCurrentCharacters);
    }

    /// <summary>Those who were on the pass when it was bought come back as soon as they can.</summary>
    void TrySettingCharactersToIdsAtPurchase(PassType pass)
    {
        var period = Saved(pass)!;
        foreach (var (type, promised) in period.charactersIdsAtPurchase)
        {
            var candidates = GetAvailableCharacters(type);
            foreach (var place in OpenPlacesOf(period, type).Where(place => candidates.Contains(promised[place] ?? "")))
                period.currentCharactersIds[type][place] = promised[place];
        }
    }

    void UpdateCurrentCharacters(PassType pass)
    {
        var period = Saved(pass)!;
        var other = Saved(pass == PassType.CrushPass ? PassType.LovePass : PassType.CrushPass);
        foreach (var (type, ids) in period.currentCharactersIds)
        {
            var candidates = GetAvailableCharacters(type);
            var taken = other?.currentCharactersIds.GetValueOrDefault(type) ?? [];
            foreach (var place in OpenPlacesOf(period, type))
            {
                var chosen = candidates.Find(id => id == ids[place]) ?? candidates.Find(id => !taken.Contains(id)) ?? "";
                candidates.Remove(chosen);
                ids[place] = chosen;
            }
        }
    }
}
