using static Velvetine.DatingPassData;

namespace Velvetine;

// What each level gives, and the claims: by hand, and of what is left when a bought period ends.
public sealed partial class DatingPassManager
{
    const string Source = "dating_pass";

    // Not saved: a claim is only written together with its character, so a no or a crash loses nothing.
    bool _isAskingConsent;

    public int GetRewardsCount(PassType pass) => Running(pass)?.rewardsOrder.Count ?? 0;

    public RewardState GetRewardState(PassType pass, int index) =>
        index < GetRewardsCount(pass) ? StateOf(Saved(pass)!, index) : RewardState.Locked;

    /// <summary>Reached and not claimed, whether or not the pass is bought; the lowest level first.</summary>
    public List<int> GetAvailableRewards(PassType pass) => Running(pass) is { } period ? AvailableOf(period) : [];

    public int CountRewardsThatCanBeClaimed(PassType pass) => IsPurchased(pass) ? GetAvailableRewards(pass).Count : 0;

    /// <summary>As this player gets it: gems for a character who can't be given, and for swipes that are unlimited.</summary>
    public DatingPassReward GetRewardOrReplacement(PassType pass, int index) => RewardOf(Saved(pass)!, index);

    /// <summary>Does nothing unless the pass is bought and the reward available. A character waits for the consent.</summary>
    public async Task ClaimReward(PassType pass, int index)
    {
        if (Running(pass) is not { isPurchased: true } period || GetRewardState(pass, index) != RewardState.Available)
            return;

        if (CharacterOf(period, index) is not { } character)
        {
            var goods = new Payout(RewardOf(period, index).currencyReward, BoosterUnits.Minutes);
            Claim(pass, index, grant: () => goods.Grant(Source));
            goods.Fly(darken: false);
        }
        else if (await AskConsent())
        {
            if (period == Saved(pass))
                Claim(pass, index, grant: () => GrantCharacter(new(period.GetRewardAt(index).type, character.Id)));
            else
                GrantOwedCharacters(); // the period has ended behind the question
            Game.ScreenManager.Show(EpicCharacterOfferScreen.For(character));
        }
    }

    static RewardState StateOf(SingleDatingPassData period, int index) =>
        period.claimedRewards[index] ? RewardState.Claimed
        : index <= LevelOf(period).Index ? RewardState.Available
        : RewardState.Locked;

    static List<int> AvailableOf(SingleDatingPassData period) =>
        [.. Enumerable.Range(0, LevelOf(period).Index + 1).Where(index => !period.claimedRewards[index])];

    DatingPassReward RewardOf(SingleDatingPassData period, int index)
    {
        var reward = period.GetRewardAt(index);
        if (reward.type == DatingPassRewardType.Currency)
            return reward with { currencyReward = reward.currencyReward.ConvertIfNeeded() };
        return CharacterOf(period, index) != null
            ? reward
            : new(reward.qualityLevel, DatingPassRewardType.Currency, new(CurrencyType.Gems, GetReplacementGems(reward.type)));
    }

    int GetReplacementGems(DatingPassRewardType type) => type == DatingPassRewardType.UltimateCharacter
        ? _config.ultimateCharacterReplacementGems
        : _config.epicCharacterReplacementGems;

    void Claim(PassType pass, int index, Action grant)
    {
        using var together = _storage.HoldSaves();
        var claimed = Saved(pass)!.claimedRewards;
        claimed[index] = true;
        grant();
        OnRewardStateChanged.RaiseGuarded(pass, index);
        if (!claimed.Contains(false))
            ResetPassData(pass);
    }

    async Task<bool> AskConsent()
    {
        if (_isAskingConsent)
            return false;

        _isAskingConsent = true;
        try
        {
            return await AdultContentPopupManager.ProcessAdultContent();
        }
        finally
        {
            _isAskingConsent = false;
        }
    }

    /// <summary>Somebody who has been won elsewhere or withdrawn while the claim waited is paid as gems.</summary>
    void GrantCharacter(OwedCharacter owed)
    {
        var epic = Game.EpicCharactersManager;
        if (epic.FindUnowned(owed.id) is not { } character)
        {
            Payout.Gems(GetReplacementGems(owed.type)).Grant(Source).Reveal();
            return;
        }

        epic.SetCharacterPurchased(character.Id, isSkuWithDiamonds: false);
        Game.SwipesManager.SendMatchCharacterEvent(character, (ParameterNames.MatchType, Source));
    }

    /// <summary>Grants the currencies. The characters are noted as owed, for the consent can't be awaited here.</summary>
    Payout ClaimUnclaimedRewards(SingleDatingPassData period)
    {
        List<Reward> currencies = [];
        foreach (var index in AvailableOf(period))
        {
            period.claimedRewards[index] = true;
            if (CharacterOf(period, index) is { } character)
                _data.owedCharacters.Add(new(period.GetRewardAt(index).type, character.Id));
            else
                currencies.Add(RewardOf(period, index).currencyReward);
        }
        return new Payout(currencies.Sum(), BoosterUnits.Minutes).Grant(Source).HoldBack();
    }

    void ShowLeftOver(Payout goods) => Game.WaitForLaunchManager.ShowInstantlyOrInLaunchQueue(
        done => goods.Fly(then: () => HandOverOwedCharacters(done).Forget()), currencyModifierLink: goods);

    /// <summary>After a no, or in the middle of something else, they stay owed, and the next start asks again.</summary>
    async Task HandOverOwedCharacters(Action<bool>? done)
    {
        try
        {
            if (_data.owedCharacters is not [] && Game.ScreenManager.Moment == Moment.Free && await AskConsent())
                GrantOwedCharacters();
        }
        finally
        {
            done?.Invoke(true);
        }
    }

    void GrantOwedCharacters()
    {
        using var together = _storage.HoldSaves();
        _data.owedCharacters.ForEach(GrantCharacter);
        _data.owedCharacters.Clear();
    }
}
