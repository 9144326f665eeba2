namespace Velvetine;

/// <summary>A star for each level of an achievement, lit once that level is claimed. A single level needs none.</summary>
public sealed class LevelStars : Row
{
    const float StarSize = 36;

    public LevelStars() => Spacing = 2;

    public void Show(Achievement achievement)
    {
        IsActive = achievement.MaxLevel > 0;
        while (Children.Count <= achievement.MaxLevel)
            Add(new Image(Icons.Star).Square(StarSize));

        foreach (var (level, star) in Children.OfType<Image>().Index())
        {
            star.IsActive = level <= achievement.MaxLevel;
            star.Color = level < achievement.Level || achievement.IsTotallyCompleted ? Look.Butter : Look.Faint.WithAlpha(0.5f);
        }
    }

    public void Land(int level) => Children.ElementAtOrDefault(level)?.LandLikeAPunch();
}
