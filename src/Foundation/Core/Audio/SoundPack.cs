namespace Velvetine;

public enum SoundEffectEnum
{
    PopupAppear = 0,
    PopupClose = 1,
    ButtonClick = 2,
    AddGems = 4,
    Match = 5,
    ChatMessageAppear = 6,
    EmojiAppear = 7,
    ProgressBarIncrease = 8,
    PhotoUnblur = 10,
    LevelUp = 12,
    ChatBackgroundMusic = 16,
    CutSceneMusic = 17,
}

/// <summary>The sounds that ship with the game. Each is read when first played and then kept, also across reloads.</summary>
public static class SoundPack
{
    static readonly Dictionary<SoundEffectEnum, Lazy<AudioClip>> Sounds = new()
    {
        [SoundEffectEnum.PopupAppear] = Clip("Effects/popup_appear"),
        [SoundEffectEnum.PopupClose] = Clip("Effects/popup_close"),
        [SoundEffectEnum.ButtonClick] = Clip("Effects/button_click"),
        [SoundEffectEnum.AddGems] = Clip("Effects/add_gems"),
        [SoundEffectEnum.Match] = Clip("Effects/match"),
        [SoundEffectEnum.ChatMessageAppear] = Clip("Effects/chat_message_appear"),
        [SoundEffectEnum.EmojiAppear] = Clip("Effects/emoji_appear"),
        [SoundEffectEnum.ProgressBarIncrease] = Clip("Effects/progress_bar_increase"),
        [SoundEffectEnum.PhotoUnblur] = Clip("Effects/photo_unblur"),
        [SoundEffectEnum.LevelUp] = Clip("Effects/level_up"),
        [SoundEffectEnum.ChatBackgroundMusic] = Clip("Music/chat_low_lights"),
        [SoundEffectEnum.CutSceneMusic] = Clip("Music/date_one_more_dance"),
    };

    static readonly Lazy<AudioClip>[] MainTracks = [Clip("Music/main_velvet_hour"), Clip("Music/main_table_for_two")];
    static readonly Lazy<AudioClip> GamesTrack = Clip("Music/games_lucky_ticket");

    public static IEnumerable<AudioClip> BackgroundMusic => MainTracks.Select(track => track.Value);

    public static AudioClip GamesMusic => GamesTrack.Value;

    public static AudioClip? Find(SoundEffectEnum sound) => Sounds.GetValueOrDefault(sound)?.Value;

    public static Lazy<AudioClip> Clip(string name) => new(() => AudioClip.Load(Resources.PathOf($"Audio/{name}.ogg")));
}
