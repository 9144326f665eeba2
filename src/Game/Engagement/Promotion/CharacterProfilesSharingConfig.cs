namespace Velvetine;

/// <summary>What of a character's profile is shared.</summary>
[BalanceConfig(FirebaseNames.CharacterProfilesSharingConfig)]
public sealed class CharacterProfilesSharingConfig : ConfigBase
{
    public enum CharacterDescriptionSharingType { None, Short, Long }

    public enum CharacterImageSharingType { None, Icon, Avatar }

    public bool isEnabled = true;
    public string? brandDomain;
    public CharacterDescriptionSharingType characterDescriptionSharingType = CharacterDescriptionSharingType.Long;
    public CharacterImageSharingType characterImageSharingType = CharacterImageSharingType.Avatar;
}
