namespace Velvetine;

/// <summary>What is being presented. Each occasion has a woman and a man of the cast to do it.</summary>
public enum Occasion { Gift, Vip, Shop, Perk }

/// <summary>Somebody to the player's taste steps before the curtain with a prize: the top of a popup that celebrates.</summary>
public sealed class Presentation : Node
{
    const float Rise = 140;

    /// <param name="seal">The biggest number, if there is one.</param>
    public Presentation(Occasion occasion, Sprite prize, string? seal = null)
    {
        PreferredHeight = 600;
        var picture = prize.Outline is null ? Ui.Icon(prize, 330) : Ui.Icon(prize, 280).Colored(Look.Butter);
        Children = [
            Ui.PopupPicture(new Curtain()),
            new Node { ClipsChildren = true }.Fill(new Insets(Top: -Rise)).Floating()
                .Holding(Figure(occasion, IsHisTurn(occasion)).Sized(720, 774).Pin(Align.TopLeft, -24)),
            picture.Pin(Align.BottomRight, 48, seal is null ? 90 : 8),
        ];
        if (seal != null)
            Add(Ui.Seal(Ui.Title().Showing(seal), 240).Pin(Align.TopRight, 124, 70));
    }

    /// <summary>A cut-out that ends below the chest; its lower edge belongs behind something.</summary>
    public static Image Figure(Occasion occasion, bool isMan) =>
        new Image(Art.Named($"Presenters/{occasion.ToString().ToLowerInvariant()}-{(isMan ? "man" : "woman")}.webp"))
            .Sized(648, 696);

    static bool IsHisTurn(Occasion occasion) => Game.Player.PreferredGender switch
    {
        Gender.Male => true,
        Gender.Female => false,
        _ => occasion is Occasion.Shop or Occasion.Perk,
    };
}
