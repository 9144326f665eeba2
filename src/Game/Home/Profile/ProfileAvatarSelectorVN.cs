namespace Velvetine;

/// <summary>All avatars, those for VIPs first. It stays open after a pick.</summary>
public sealed class ProfileAvatarSelectorVN : Column
{
    readonly ChoiceSet<PlayerAvatarData> _avatars;

    public ProfileAvatarSelectorVN(string buyingSource)
    {
        var config = Game.GameBalance.PlayerConfigReader;
        _avatars = new(avatar =>
        {
            PlayerAvatars.TrySelectAvatar(avatar, buyingSource);
            ShowCurrent();
        });
        Spacing = Look.Gap;
        Children = [
            Ui.Strong("profile_avatars_vip").Soft(),
            _avatars.Tiles(config.GetPremiumAvatarDataList()).Aligned(Align.TopLeft),
            Ui.Space(8),
            Ui.Strong("profile_avatars_free").Soft(),
            _avatars.Tiles(config.GetFreeAvatarDataList()).Aligned(Align.TopLeft),
        ];
    }

    protected override void OnEnable() => ShowCurrent();

    void ShowCurrent() => _avatars.Show(PlayerAvatar.Current);
}
