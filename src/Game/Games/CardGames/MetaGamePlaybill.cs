namespace Velvetine;

/// <summary>Invites the player to a card game's lobby.</summary>
public abstract class MetaGamePlaybill : BaseEventPopup
{
    readonly MetaGameManager _manager;

    protected MetaGamePlaybill(MetaGameManager manager)
        : base(manager.Kind.EventId, manager.Kind.Casting, manager.Kind.Key("facts"))
    {
        _manager = manager;
        Content = [Ui.MainButton("metagame_to_table", OpenLobby).Tall()];
    }

    void OpenLobby()
    {
        _manager.ShowLobby();
        CloseImmediately();
    }
}
