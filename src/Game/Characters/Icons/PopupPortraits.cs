namespace Velvetine;

/// <summary>Puts a character's picture into a popup.</summary>
public static partial class PopupPortraits
{
    extension(UniversalPopUpView popup)
    {
        public void SetupLoadableIcon(CharacterInfo character) =>
            popup.ShowPortrait(new LoadableIcon(corner: 120).SetupIcon(character).Square(240));
    }
}
