using System.Globalization;

namespace Velvetine;

/// <summary>One character: what kind it is, and its texts, pictures and lists of photos and audio messages.</summary>
public sealed partial class CharacterInfo(CharacterInfoVO info, string? groupId = null) : ISwipeableObject
{
    /// <summary>The photo id under which screens list the avatar.</summary>
    public const string AvatarId = "avatar";

    const string LogChannel = nameof(CharacterInfo);

    public string Id => info.id;
    public string SexTag => info.sexTag;
    public bool IsLgbt => info.isLgbt;
    public int Heatlevel => info.heatLevel;
    public CharacterType CharacterType => info.characterType;
    public string? EpicPriceTier => info.epicPriceTier;
    public Zodiacs? Zodiac => Zodiacs.Find(info.zodiac);

    /// <summary>The story group; empty for a character without a story in the current language.</summary>
    public string GroupId { get; set; } = groupId ?? "";

    /// <summary>The rank in offers: higher comes first.</summary>
    public int Priority { get; set; }

    public int ProbabilityWeight { get; set; } =
        int.TryParse(info.rarity, CultureInfo.InvariantCulture, out var weight) ? weight : 1;

    public bool HasGroupId => GroupId != "";
    public bool HasEpicPriceTier => !EpicPriceTier.IsNullOrEmpty();
    public bool IsPremium => HasGroupId && CharacterType == CharacterType.Premium;
    public bool IsEpic => HasGroupId && CharacterType == CharacterType.Epic && !HasEpicPriceTier;
    public bool IsUltimate => HasGroupId && CharacterType == CharacterType.Epic && HasEpicPriceTier;
    public bool IsSpecial => IsPremium || IsEpic || IsUltimate;
    public bool IsCommon => !IsSpecial;
    public bool IsHot => IsCommon && Heatlevel > 0;

    /// <summary>Has no story, or one that a matched twin is telling.</summary>
    public bool IsDummy => !HasGroupId || Game.Find<SwipesManager>()?.IsPassiveTwin(Id) == true;
    public bool IsPlayable => !IsDummy;

    /// <summary>The length of the story in the current language.</summary>
    public int ChaptersAmount => Game.GameBalance.Characters.GetStoryManifest(GroupId)?.chaptersAmount ?? 0;

    public CharacterProgressController CharacterProgressController => field ??= new(this);

    /// <summary>Whether the player would like to meet such people, whatever their gender.</summary>
    public bool IsWelcome => !IsLgbt || Game.Player.IsLgbtPreferred;

    public bool MatchesPlayerPreference() => IsWelcome && Game.Player.PreferredGender switch
    {
        Gender.Everyone => true,
        Gender.Female => SexTag == SexTags.Female,
        Gender.Male => SexTag == SexTags.Male,
        _ => false,
    };

    public override string ToString() => Id;
}
