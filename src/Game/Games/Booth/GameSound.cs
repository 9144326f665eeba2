namespace Velvetine;

/// <summary>The sounds of the booths. Each is read when first played.</summary>
public sealed class GameSound
{
    const float MusicUnderPlay = 0.5f;

    public static readonly GameSound WheelStart = new("wheel_start"), WheelTick = new("wheel_tick");
    public static readonly GameSound LeverPull = new("lever_pull"), DrumTick = new("drum_tick", minGap: 0.06);
    public static readonly GameSound SlotWin = new("slot_win"), LuckyChanceWin = new("lucky_chance_win");
    public static readonly GameSound CardShuffle = new("card_shuffle"), CardDraw = new("card_draw"), CardFlip = new("card_flip");
    public static readonly GameSound CardTurn = new("card_turn"), CardWin = new("card_win"), CardFail = new("card_fail");
    public static readonly GameSound RewardClaim = new("reward_claim");

    readonly Lazy<AudioClip> _clip;
    readonly double _minGap;
    double _playedAt = double.NegativeInfinity;

    GameSound(string file, double minGap = 0)
    {
        _clip = SoundPack.Clip($"Effects/{file}");
        _minGap = minGap;
    }

    public float Seconds => (float)_clip.Value.Length;

    /// <summary>Makes room for the sounds of a spin.</summary>
    public static void DuckMusic(float seconds) => Game.AudioManager.SetBackgroundMusicQuieter(seconds, MusicUnderPlay);

    public void Play()
    {
        if (Math.Abs(Time.Real - _playedAt) < _minGap)
            return;
        _playedAt = Time.Real;
        Game.AudioManager.PlaySoundEffect(_clip.Value);
    }
}
