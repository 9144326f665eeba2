namespace Velvetine;

/// <summary>The gems that a paid session costs: by story, else by kind of character, else the default.</summary>
[BalanceConfig(FirebaseNames.PaidSessionsConfig)]
public sealed class PaidSessionsConfig : ConfigBase
{
    public int defaultPrice;
    public List<PaidSessionConfigByGroupId>? pricesByGroupId = [];
    public List<PaidSessionConfigByCharacterType>? pricesByCharacterType = [];

    public int GetPaidSessionPrice(CharacterInfo character, int sessionId) =>
        pricesByGroupId?.Find(prices => prices.groupId == character.GroupId)?.PriceOf(sessionId)
        ?? pricesByCharacterType?.Find(prices => prices.characterType == character.CharacterType)?.PriceOf(sessionId)
        ?? defaultPrice;
}

/// <summary>A price with exceptions for single sessions.</summary>
public abstract class PaidSessionPrices
{
    public int price;
    public List<PaidSessionConfigBySessionId>? sessionPrices = [];

    public int PriceOf(int sessionId) => sessionPrices?.Find(session => session.sessionId == sessionId)?.price ?? price;
}

public sealed class PaidSessionConfigByGroupId : PaidSessionPrices
{
    public string groupId = "";
}

public sealed class PaidSessionConfigByCharacterType : PaidSessionPrices
{
    public CharacterType characterType;
}

public sealed record PaidSessionConfigBySessionId(int sessionId, int price);
