namespace Velvetine;

// Not called by the game itself, but part of what this class promises.
public static partial class QuestRoutes
{
    public static void GoToProfile() => LeaveFor(_ => Bar.ToProfile());

    /// <summary>Opens the first photo that is still blurred; without one, the deck.</summary>
    public static void TryGoToGallery()
    {
        var chats = Game.ChatsManager;
        if (chats.GetAllChats().Find(chats.HasBlurredPictures) is not { } character)
        {
            GoToSwipe();
            return;
        }
        var photo = chats.GetCharPhotos(character).First(photo => photo.IsBlurred);
        CharacterGalleryScreen.Show(character, photo.name, PurchaseSourceInfo.For("unblure_photo_quest", character));
    }
}
