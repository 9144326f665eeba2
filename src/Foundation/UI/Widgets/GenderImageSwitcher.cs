namespace Velvetine;

/// <summary>One of three pictures, after whom the player would like to meet.</summary>
public sealed class GenderImageSwitcher(Sprite everyoneIcon, Sprite maleIcon, Sprite femaleIcon) : Image
{
    protected override void OnEnable()
    {
        Game.Player.OnPreferredGenderChanged += Show;
        Show(Game.Player.PreferredGender);
    }

    protected override void OnDisable() => Game.Player.OnPreferredGenderChanged -= Show;

    void Show(Gender preferred) => Sprite = preferred switch
    {
        Gender.Male => maleIcon,
        Gender.Female => femaleIcon,
        _ => everyoneIcon,
    };
}
