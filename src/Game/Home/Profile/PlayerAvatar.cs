namespace Velvetine;

/// <summary>The player's picture, always up to date. One that no longer ships shows as the first free one.</summary>
public sealed class PlayerAvatar : Image
{
    public PlayerAvatar(float corner)
    {
        Fit = ImageFit.Cover;
        Focus = Look.FaceFocus;
        Corners = corner;
    }

    public static PlayerAvatarData Current =>
        Config.GetAvatarDataByAvatarId(Game.Player.CurrentAvatarId) ?? Config.GetFreeAvatarDataList()[0];

    static PlayerConfigReader Config => Game.GameBalance.PlayerConfigReader;

    protected override void OnEnable()
    {
        Game.Player.OnAvatarChanged += Refresh;
        Refresh();
    }

    protected override void OnDisable() => Game.Player.OnAvatarChanged -= Refresh;

    void Refresh() => Sprite = Current.Sprite;
}
