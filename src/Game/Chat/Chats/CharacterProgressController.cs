namespace Velvetine;

/// <summary>The relationship with one character: points that only grow, and a level for every hundred.</summary>
public sealed class CharacterProgressController(CharacterInfo character)
{
    public const int LevelUpThreshold = 100;

    /// <summary>Gives the points that were added.</summary>
    public event Action<float>? OnProgressChanged;

    public float ProgressValue => Game.ChatsManager.GetCharProgress(character);

    /// <summary>From 0; the player sees one more.</summary>
    public int Level => LevelOf(ProgressValue);

    /// <summary>From 0 to 1.</summary>
    public float NextLevelProgress => ProgressValue % LevelUpThreshold / LevelUpThreshold;

    public static int LevelOf(float progress) => (int)(progress / LevelUpThreshold);

    /// <param name="source">What earned the points, for analytics.</param>
    public void AddProgressValue(float value, string source)
    {
        if (value < 0)
            Tessel.LogError($"Value can't be less than zero! {value}", nameof(CharacterProgressController));
        if (value <= 0)
            return;

        if (Game.BoosterManager.HasBooster())
            value *= Game.BoosterManager.CHAT_PROGRESS_COEFFICIENT;

        var level = Level;
        Game.ChatsManager.SetCharProgress(character, ProgressValue + value);
        if (Level > level)
        {
            Game.ChatsManager.AddRelation(character);
            Game.AnalyticsController.SendEvent(EventNames.LevelUp,
                AnalyticsController.CreateCharacterEventParameters(character, (ParameterNames.Source, source)));
        }
        OnProgressChanged.RaiseGuarded(value);
    }
}
