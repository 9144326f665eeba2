namespace Velvetine;

/// <summary>One avatar to pick: framed and punched while it is chosen, crowned if it takes VIP.</summary>
public sealed class AvatarSelectorElementVN : Choice
{
    const float Side = 253, Frame = 10;

    readonly Node _photo;
    readonly Node _punch;

    public AvatarSelectorElementVN(PlayerAvatarData avatar) : base(Ui.Photo(avatar.Sprite, Look.Corner), Look.Corner + 4)
    {
        _photo = Plate.Children[0];
        _punch = Plate.Add(Ui.Icon(Icons.Punched, 76).Colored(Look.Cherry).Pin(Align.BottomRight, 16, 16).Hidden());
        if (avatar.IsPremium)
            Plate.Add(new PremiumIconVN().Pin(Align.TopLeft, 16, 16));
        this.Square(Side);
    }

    protected override void OnValueChanged()
    {
        base.OnValueChanged();
        _photo.Fill(IsOn ? Frame : 0);
        _punch.IsActive = IsOn;
    }
}
