namespace Velvetine;

/// <summary>The player's name, to be edited in place. A new one is saved at once; a blank one is refused.</summary>
public sealed class NameInputField : TextField
{
    public const int MaxLength = 20;

    public NameInputField() : base(Ui.Title())
    {
        CharacterLimit = MaxLength;
        CaretColor = Look.Cherry;
        PreferredHeight = 96;
        Padding = new Insets(Right: 80);
        Add(Ui.Icon(Icons.PencilSimple).Soft().Pin(Align.Right, 12));
        EndEdit += Rename;
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        Value = Game.Player.Name;
    }

    void Rename(string typed)
    {
        if (typed.Trim() is not "" and var name && name != Game.Player.Name)
        {
            Game.Player.Name = name;
            Game.Storage.Save();
            Game.Synchronization.RequireSynchronization(important: true);
        }
        Value = Game.Player.Name;
    }
}
