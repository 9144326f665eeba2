namespace Velvetine;

/// <summary>What gems were spent on.</summary>
public enum GemsSpentReason
{
    ChatOption,
    ChatPhotoUnblur,
    ChatAudioReveal,
    ChatThemePurchase,
    PremiumCharacterPurchase,
    Deposit,
    WheelOfFortuneSpin,
    BlowKiss,
    GalleryPurchase,
    SwipeBack,
    BlindDate,
    MoreCardOne,
    MoreCardPack,
    Tickets,
    PaidSession,
    SilverVip,
    SlotMachine,
}
