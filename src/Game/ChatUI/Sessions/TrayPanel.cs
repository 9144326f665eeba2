namespace Velvetine;

/// <summary>What stands in the chat's tray in place of the answers: a sign, two lines and the buttons.</summary>
public abstract class TrayPanel : Column
{
    protected TrayPanel(CharacterInfo character, Sprite sign, string titleKey, string bodyKey)
    {
        Spacing = 28;
        Children = [
            Ui.Row(32, [
                new Plate(Tone.Seat, Corners.Full).Square(136).Holding(Ui.Icon(sign, 76).Colored(Look.Butter)),
                Ui.Column(6, [Ui.Strong(titleKey).Naming(character), Ui.Small(bodyKey).Naming(character).Soft()]).Grow(),
            ]).Padded((0, 12)),
        ];
    }
}
