namespace Velvetine;

/// <summary>One signal for all that can change which characters suit the player and are still to be had.</summary>
public sealed class PreferenceChangeTracker : IDisposable
{
    readonly Action _changed;

    public PreferenceChangeTracker(Action changed)
    {
        _changed = () => Game.Storage.OnceComplete(changed);
        Game.Player.OnPreferredGenderChanged += Announce;
        Game.Player.OnLgbtStatusChanged += _changed;
        Game.GameBalance.Characters.OnCharactersListChanged += _changed;
        Game.SwipesManager.OnAnyCharacterMatched += Announce;
        Game.ChatsManager.OnChatStarted += _changed;
        Game.BankController.OnOpenOrdersChanged += _changed;
    }

    public void Dispose()
    {
        Game.Player.OnPreferredGenderChanged -= Announce;
        Game.Player.OnLgbtStatusChanged -= _changed;
        Game.GameBalance.Characters.OnCharactersListChanged -= _changed;
        Game.SwipesManager.OnAnyCharacterMatched -= Announce;
        Game.ChatsManager.OnChatStarted -= _changed;
        Game.BankController.OnOpenOrdersChanged -= _changed;
    }

    void Announce<T>(T _) => _changed();
}
