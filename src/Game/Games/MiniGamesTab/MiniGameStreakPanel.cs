namespace Velvetine;

/// <summary>The hatbox that opens when all of a day's levels are won. A tap on it tells what is inside.</summary>
public sealed class MiniGameStreakPanel : TapButton
{
    readonly string _gameId;

    public MiniGameStreakPanel(string gameId) : base(() => Game.ScreenManager.Show(new MiniGameGiftStreakPopup(gameId)))
    {
        _gameId = gameId;
        this.Sized(height: 176).Children = [
            new Redrawn<StreakState>(() => Game.MiniGamesManager.GetMiniGameStreakState(gameId), CreatePlate),
        ];
    }

    public static void Claim(string gameId, Vector2 from)
    {
        GameSound.RewardClaim.Play();
        Game.MiniGamesManager.ClaimMiniGameStreak(gameId).Fly(from: from);
    }

    Plate CreatePlate(StreakState state)
    {
        var look = StreakSettings.Of(state);
        var plate = Ui.Plate(Tone.Seat, Ui.Row(Look.Gap, [
            Ui.Icon(look.Box, 148),
            Ui.Column(0, [Ui.Strong("minigames_hatbox").OneLine(), Ui.Small(look.PanelKey).Soft().OneLine()]).Grow(),
            state == StreakState.Available
                ? Ui.RewardButton("daily_claim", () => Claim(_gameId, from: Center)).Medium()
                : Ui.Icon(state == StreakState.Blocked ? Icons.LockKey : Icons.CaretRight, 44).Soft(),
        ]), (20, 0, 32, 0));
        plate.Alpha = look.IsInReach ? 1 : 0.5f;
        return plate;
    }
}

/// <summary>How the day's prize looks in one state, on its panel and in its popup.</summary>
public sealed record StreakSettings(string BoxName, string PanelKey, string HeaderKey, bool IsInReach)
{
    public Sprite Box => GameArt.Named(BoxName);

    public static StreakSettings Of(StreakState state) => state switch
    {
        StreakState.Available => new("box-open", "minigames_streak_won", "minigames_push_title2", IsInReach: true),
        StreakState.Blocked => new("box-locked", "minigames_blocked", "minigames_push_title3", IsInReach: false),
        StreakState.Claimed => new("box-open", "minigames_claimed", "minigames_push_title4", IsInReach: false),
        _ => new("box-closed", "minigames_streak", "minigames_push_title1", IsInReach: true),
    };
}
