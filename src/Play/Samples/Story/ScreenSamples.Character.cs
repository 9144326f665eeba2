namespace Velvetine.Play;

public static partial class ScreenSamples
{
    static ResetStoryConfirmPopup ResetStory(TestGame _) => new(Matched("mei"));

    static UnmatchConfirmPopup Unmatch(TestGame _) => new(Matched("noah"));

    static CharacterPopup AboutCharacter(TestGame _) => new(Matched("mei"));

    static CharacterPreviewPopup CharacterPreview(TestGame _) => new(Matched("vera"));

    static ProfileScreen CharacterProfile(TestGame _) => ProfileScreen.Show(Matched("mei"))!;

    static CharacterGalleryScreen CharacterGallery(TestGame game)
    {
        var mei = Matched("mei");
        game.Await(mei.ProcessPhotoData());
        return CharacterGalleryScreen.Show(mei, mei.PhotoIds.Except(mei.FreePhotos).First(), new("sample"));
    }

    static CharacterInfo Matched(string id)
    {
        Game.ChatsManager.InitChat(id);
        return Cast.Character(id);
    }
}
