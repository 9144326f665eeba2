namespace Velvetine;

/// <summary>Puts a character's picture into a popup.</summary>
public static class PopupPortraits
{
    extension(UniversalPopUpView popup)
    {
        public void SetupLoadableIcon(CharacterInfo character) =>
            popup.ShowPortrait(new LoadableIcon(corner: 120).SetupIcon(character).Square(240));

        public void SetupLoadablePreview(CharacterInfo character)
        {
            popup.SetImage(null);
            popup.ShowPortrait(new LoadableIcon(LoadableIcon.IconType.Avatar, Look.Corner).SetupIcon(character).Sized(420, 520));
        }
    }
}
