namespace Velvetine;

/// <summary>The avatar and every photo of the chat, three in a row.</summary>
public sealed class ProfilePhotoContentTab(CharacterInfo character) : ProfileContentTab(character, Ui.Grid(RowItemCount, []))
{
    const int RowItemCount = 3;

    // Having no photos is no failure: the avatar then stands alone.
    protected override async Task<bool> Fetch()
    {
        try
        {
            await Character.ProcessPhotoData(isThrowException: true);
            return true;
        }
        catch (Exception e)
        {
            ContentLoaderErrorHandler.LogException(e);
            return false;
        }
    }

    protected override IEnumerable<Node> CreateItems() =>
        from id in new PhotoManager(Character).GetPhotoData().Select(photo => photo.name).Prepend(CharacterInfo.AvatarId)
        select new ProfilePhoto(Character, id, () => CharacterGalleryScreen.Show(Character, id, SourceInfo));

    protected override void OnShown() => Game.ChatsManager.ContentViewsController.SetAllPhotoMessageViewed(Character);
}
