namespace Velvetine.Play;

public static partial class ScreenSamples
{
    static ConflictsResolutionPopup Conflict(TestGame game)
    {
        var (local, server) = (SaveOf("Ada", 0, 240), SaveOf("Maximiliane", 5, 12_480));
        ConflictsResolutionPopup.ShowResolutionUI(local, server, bindConflict: true).Forget();
        return game.Expect<ConflictsResolutionPopup>();
    }

    static ProgressPopup Progress(TestGame _) => new(toSave: new(240, 3, 7), toLoad: new(12_480, 14, 52));

    static SsaRestLongUserState SaveOf(string name, int avatar, int gems) => new()
    {
        playerState =
        {
            [nameof(PlayerData)] = Json.Write(new PlayerData
            {
                UserId = name,
                Name = name,
                Gems = gems,
                Zodiacs = (Zodiacs)avatar,
                CurrentAvatarId = Game.GameBalance.PlayerConfigReader.GetFreeAvatarDataList()[avatar].AvatarId,
                LastActivityDate = Game.TimeManager.Now,
            }),
        },
    };
}
