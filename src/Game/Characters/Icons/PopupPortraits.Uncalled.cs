namespace Velvetine;

// Not called by the game itself, but part of what this class promises.
public static partial class PopupPortraits
{
    extension(UniversalPopUpView popup)
    {
        public void SetupLoadablePreview(CharacterInfo character)
        {
            popup.SetImage(null);
            popup.ShowPortrait(new LoadableIcon(LoadableIcon.IconType.Avatar, Look.Corner).SetupIcon(character).Sized(420, 520));
        }
    }
}
