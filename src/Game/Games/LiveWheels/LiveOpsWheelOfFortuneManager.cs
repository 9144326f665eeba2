using System.Globalization;
using static Velvetine.GameEventIds;
using Names = Velvetine.StoreAndShowcaseItemNames;
using SpinsGroup = Velvetine.LiveOpsWheelOfFortuneConfig.SpinsGroup;

namespace Velvetine;

/// <summary>The wheels of live events. Each run gives free spins, then spins for videos, then spins for gems.</summary>
public sealed class LiveOpsWheelOfFortuneManager : GameMechanicsGroup
{
    public const int Unlimited = -1;
    const string LogChannel = "Live ops wheel of fortune";

    static readonly SpinType[] SpinOrder = [SpinType.Free, SpinType.Ads, SpinType.Gems];

    readonly Storage _storage;
    readonly LiveOpsWheelsOfFortuneData _data;
    readonly GameMechanicsGroupSimpleCollection<LiveOpsWheelOfFortuneConfig> _configs;

    /// <summary>Wheels that have told the log so: their spins are counted in every frame.</summary>
    readonly HashSet<string> _withoutGroup = [];

    readonly GameMechanicsGroupScreens _screens = new(new()
    {
        [WheelOfFortunePhoto] = typeof(LiveOpsWheelOfFortunePhotoScreen),
        [WheelOfFortuneVoice] = typeof(LiveOpsWheelOfFortuneVoiceScreen),
    });

    readonly GameMechanicsGroupSimpleCollection<string> _adPlacements = new("ad placements", new()
    {
        [WheelOfFortunePhoto] = AdPlacements.WheelOfFortunePhoto,
        [WheelOfFortuneVoice] = AdPlacements.WheelOfFortuneVoice,
    });

    readonly GameMechanicsGroupSimpleCollection<string> _purchaseSources = new("purchase sources", new()
    {
        [WheelOfFortunePhoto] = "WheelOfFortunePhoto",
        [WheelOfFortuneVoice] = "WheelOfFortuneVoice",
    });

    public LiveOpsWheelOfFortuneManager(Storage storage, GameBalance balance)
    {
        _storage = storage;
        _data = storage.GetOrNew<LiveOpsWheelsOfFortuneData>();
        _configs = new("firebase configs", new()
        {
            [WheelOfFortunePhoto] = balance.LiveOpsWheelOfFortunePhotoConfig,
            [WheelOfFortuneVoice] = balance.LiveOpsWheelOfFortuneVoiceConfig,
        });
        Init(_configs, _screens, _adPlacements, _purchaseSources);

        Game.EventManager.OnEventStarted += ResetLiveOpsDataIfNeeded;
        foreach (var id in GetIds())
            ResetLiveOpsDataIfNeeded(id);
    }

    public void RegisterPopupsAndPlates()
    {
        Register<LiveOpsWheelOfFortunePhotoInfoPopup>(
            WheelOfFortunePhoto, Names.LiveOpsWheelOfFortunePhoto, LiveOpsWheelOfFortunePhotoInfoPopup.Casting);
        Register<LiveOpsWheelOfFortuneVoiceInfoPopup>(
            WheelOfFortuneVoice, Names.LiveOpsWheelOfFortuneVoice, LiveOpsWheelOfFortuneVoiceInfoPopup.Casting);
    }

    public bool IsEnabled(string id) => HasId(id) && _configs.Get(id).spinsForSolvency is not [];

    /// <summary>With all spins used, the last kind that the wheel has: its prizes stay in sight.</summary>
    public SpinType GetAvailableSpinType(string id, out int spinsLeft)
    {
        var type = SpinOrder.Where(type => SpinsLeft(id, type) != 0)
            .FirstOrDefault(SpinOrder.LastOrDefault(type => LimitOf(id, type) != 0));
        spinsLeft = SpinsLeft(id, type);
        return type;
    }

    public bool HasSpinsAvailable(string id) => SpinOrder.Any(type => SpinsLeft(id, type) != 0);

    public bool NeedsToShowSpinsLeft(string id) => SpinOrder.All(type => SpinsLeft(id, type) != Unlimited);

    public int GetSpinsLeftDisplayValue(string id) => SpinOrder.Sum(type => Math.Max(0, SpinsLeft(id, type)));

    /// <summary>The fields of the wheel as this player gets them.</summary>
    public List<RewardWithProbability> GetRewardsWithProbability(string id, SpinType type) =>
        GetConfigForSolvency(id).GetSpinInfo(type).rewards
            .ConvertAll(field => field with { reward = field.reward.ConvertIfNeeded() });

    public string GetAdPlacement(string id) => _adPlacements.Get(id);

    public int GetSpinPrice(string id, bool single) =>
        single ? GetConfigForSolvency(id).paidSpinSinglePrice : GetConfigForSolvency(id).paidSpinMultiplePrice;

    public int GetMultipleSpinsAmount(string id) => _configs.Get(id).multipleSpinsAmount;

    public bool NeedToShowMultipleSpinsButton(string id) =>
        GetAvailableSpinType(id, out var spinsLeft) == SpinType.Gems && GetMultipleSpinsAmount(id) > 1
        && (spinsLeft == Unlimited || spinsLeft >= GetMultipleSpinsAmount(id));

    public BaseScreen? OpenSpinScreen(string id) => IsEnabled(id) ? _screens.CreateScreen(id) : null;

    /// <summary>Takes the price, draws and grants, all in one write. Empty when this spin or batch can't be had.</summary>
    public List<RewardWithIndex> TrySpin(string id, bool single)
    {
        var type = GetAvailableSpinType(id, out var spinsLeft);
        if (spinsLeft == 0 || (!single && !NeedToShowMultipleSpinsButton(id)))
            return [];

        using var together = _storage.HoldSaves();
        if (type == SpinType.Gems && !TryBuyingSpin(id, single))
            return [];

        var count = single ? 1 : GetMultipleSpinsAmount(id);
        DataOf(id).Claimed(type) += count;
        return [.. Enumerable.Range(0, count).Select(_ => AddSpinReward(id, type))];
    }

    void Register<TPopup>(string id, string plateName, Casting casting) where TPopup : BaseEventPopup, new()
    {
        Game.EventManager.RegisterPopup<TPopup>(id, isWanted: () => HasSpinsAvailable(id));
        Game.ShowcaseManager.Register(ShowcaseItem.ForEvent(plateName, id, () => CreatePlate(id, casting), () => IsEnabled(id)));
    }

    Node CreatePlate(string id, Casting casting)
    {
        var spinsLeft = Ui.Label().Showing(() => "ticketwheel_banner_spins_num".Localize("num", GetSpinsLeftDisplayValue(id)));
        var terms = Ui.Column(0, [
            spinsLeft.OneLine().ShownIf(NeedsToShowSpinsLeft(id)),
            Ui.Small().Showing(() => DescribePrice(id)).OneLine(),
        ]);
        return new PosterPlate(casting, () => OpenSpinScreen(id), terms)
        {
            CanOpen = () => HasSpinsAvailable(id),
            ButtonKey = () => "wheel_spin_btn",
        }.Counting(Game.EventManager.CountdownToEnd(id));
    }

    string DescribePrice(string id) => GetAvailableSpinType(id, out var spinsLeft) switch
    {
        _ when spinsLeft == 0 => "",
        SpinType.Free => "ticketwheel_next_free".Localize(),
        SpinType.Ads => "ticketwheel_next_for_video".Localize(),
        _ => "ticketwheel_gems_each".Localize("num", GetSpinPrice(id, single: true).Grouped()),
    };

    bool TryBuyingSpin(string id, bool single) => Game.Player.TryPurchaseWithGems(
        GetSpinPrice(id, single), GemsSpentReason.WheelOfFortuneSpin, new() { Type = _purchaseSources.Get(id) });

    RewardWithIndex AddSpinReward(string id, SpinType type)
    {
        var reward = GetRewardsWithProbability(id, type).GetRandomReward(out var index);
        return new(new Payout(reward, BoosterUnits.Minutes).Grant(_purchaseSources.Get(id)), index);
    }

    int LimitOf(string id, SpinType type) => IsEnabled(id) ? GetConfigForSolvency(id).GetSpinInfo(type).spinsLimit : 0;

    int SpinsLeft(string id, SpinType type) => LimitOf(id, type) switch
    {
        < 0 => Unlimited,
        0 => 0,
        var limit => Math.Max(0, limit - DataOf(id).Claimed(type)),
    };

    LiveOpsWheelOfFortuneData DataOf(string id)
    {
        _data.wheelsData.TryAdd(id, new());
        return _data.wheelsData[id];
    }

    /// <summary>A player keeps the terms of the cohort in which the event found them.</summary>
    SpinsGroup GetConfigForSolvency(string id)
    {
        var groups = _configs.Get(id).spinsForSolvency;
        var cohort = Game.SolvencyCohortManager.CurrentSolvencyRateId;
        var saved = DataOf(id).solvencyCohortOnStart ?? cohort;
        if (GroupOf(saved) is { } own)
            return own;

        if (GroupOf(cohort) is { } current)
        {
            DataOf(id).solvencyCohortOnStart = cohort;
            Report(current);
            return current;
        }

        // The first group is only a makeshift: once the configuration is mended, the player's own terms hold again.
        if (_withoutGroup.Add(id))
            Report(groups[0]);
        return groups[0];

        SpinsGroup? GroupOf(string? cohortId) => groups.Find(group => group.solvencyCohortId == cohortId);

        void Report(SpinsGroup other) => Tessel.LogError(
            $"Config for solvency id {saved} isn't found, using that of {other.solvencyCohortId}", LogChannel);
    }

    void ResetLiveOpsDataIfNeeded(string id)
    {
        if (!HasId(id) || !Game.EventManager.IsEventActualNow(id))
            return;

        var endDate = Game.EventManager.GetEndDate(id).ToString("dd.MM.yyyy", CultureInfo.InvariantCulture);
        var last = DataOf(id);
        if (last.liveOpsEndDate == endDate)
            return;

        _data.wheelsData[id] = _data.earlierWheelsData.GetValueOrDefault(id) is { } earlier && earlier.liveOpsEndDate == endDate
            ? earlier
            : new() { liveOpsEndDate = endDate, solvencyCohortOnStart = Game.SolvencyCohortManager.CurrentSolvencyRateId };
        _data.earlierWheelsData[id] = last;
        _storage.Save();
    }
}
