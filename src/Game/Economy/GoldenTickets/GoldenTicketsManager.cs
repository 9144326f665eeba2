using Names = Velvetine.StoreAndShowcaseItemNames;

namespace Velvetine;

/// <summary>Spends a golden ticket on a character, which makes everything in that story free.</summary>
public sealed class GoldenTicketsManager(Storage storage, GameBalance balance)
{
    public const string BannerSource = "golden_ticket_banner";
    const string LogChannel = "Golden tickets";

    public void RegisterTiles()
    {
        foreach (var name in new[] { Names.GoldenTicketTier1, Names.GoldenTicketTier2, Names.GoldenTicketsBundle })
            Game.ItemFactory.Register(name, _ => ItemFactory.ProductTile(name, new("store")));
    }

    /// <summary>0 when no ticket applies, as without a chat that could record it. A used ticket keeps its tier.</summary>
    public int GetTicketTier(CharacterInfo character)
    {
        if (Game.ChatsManager.IsGoldenTicketPurchased(character))
            return Game.ChatsManager.GetPurchasedGoldenTicketTier(character);
        if (!Game.ChatsManager.HasCharacterState(character.Id) || !character.HasGroupId)
            return 0;
        return balance.GoldenTicketsConfig.TierFor(balance.Characters.GetChaptersAmountForGoldenTicket(character.GroupId));
    }

    public bool TryGetCurrencyType(CharacterInfo character, out CurrencyType currency)
    {
        var tier = GetTicketTier(character);
        currency = tier == 1 ? CurrencyType.GoldenTicketTier1 : CurrencyType.GoldenTicketTier2;
        return tier is 1 or 2;
    }

    /// <summary>Whether the player holds the ticket that this story takes.</summary>
    public bool HasTicketFor(CharacterInfo character) =>
        TryGetCurrencyType(character, out var ticket) && Game.CurrenciesManager.GetAmount(ticket) > 0;

    public bool TryActivateGoldenTicket(CharacterInfo character, string source)
    {
        if (Game.ChatsManager.IsGoldenTicketPurchased(character))
            return Refuse($"You're trying to purchase golden ticket for character {character.Id}, but it's purchased already.");
        if (!TryGetCurrencyType(character, out var ticket))
            return Refuse($"Couldn't get ticket type for character {character.Id}");

        using var hold = storage.HoldSaves();
        if (!Game.CurrenciesManager.TrySpend(ticket, 1, source, [(ParameterNames.CharacterId, character.Id)]))
            return false;
        Game.ChatsManager.SetGoldenTicketPurchased(character, GetTicketTier(character));
        return true;
    }

    static bool Refuse(string reason)
    {
        Tessel.LogError(reason, LogChannel);
        return false;
    }
}
