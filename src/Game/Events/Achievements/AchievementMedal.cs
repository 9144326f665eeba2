namespace Velvetine;

/// <summary>An icon on a rosette, which is gold once something has been won.</summary>
public sealed class AchievementMedal : Image
{
    const float ShelvedIconAlpha = 0.1f;

    readonly Image _icon, _punch;

    public AchievementMedal(float size = 172)
    {
        Children = [_icon = Emblem(null, 0.36f, Look.Ink), _punch = Emblem(Icons.Punched, 0.51f, Look.Cherry)];
        this.Square(size);

        Image Emblem(Sprite? sprite, float share, Color color) =>
            new Image(sprite) { Color = color }.Square(size * share).Pin(Align.Top, 0, size * (0.42f - share / 2));
    }

    public void Show(Achievement achievement) => Show(achievement.Icon, achievement.IsCompleted, achievement.IsTotallyCompleted);

    public void Show(Sprite icon, bool isWon, bool isShelved = false)
    {
        Sprite = Art.Prop(isWon ? "medal" : "medal-plain");
        _icon.Sprite = icon;
        _icon.Alpha = isShelved ? ShelvedIconAlpha : 1;
        _punch.IsActive = isShelved;
    }
}
