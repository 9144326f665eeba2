namespace Velvetine;

public enum BlowKissPurchaseType { Free, LiveOps, Purchased, GoldenTicket }

/// <summary>The events that report the player's way through a character's story.</summary>
public static class AnalyticsForChatScreen
{
    const string LogChannel = nameof(AnalyticsForChatScreen);

    public static void SendAnalyticsCharacterStart(CharacterInfo character, int chapterNumber) =>
        SendCharacter(EventNames.CharacterStart, character, chapterNumber);

    public static void SendAnalyticsCharacterCompleted(CharacterInfo character, int chapterNumber)
    {
        SendCharacter(EventNames.CharacterCompleted, character, chapterNumber);
        Game.ChatsManager.AddCharacterCompleted(character);
    }

    public static void SendAnalyticsChatStart(string characterId, int chapterNumber, int sessionNumber) =>
        SendSession(EventNames.StartChatting, characterId, chapterNumber, sessionNumber);

    public static void SendAnalyticsSessionStart(string characterId, int chapterNumber, int sessionNumber) =>
        SendSession(EventNames.QuestSessionStart, characterId, chapterNumber, sessionNumber);

    public static void SendAnalyticsSessionEnd(string characterId, int chapterNumber, int sessionNumber) =>
        SendSession(EventNames.QuestSessionEnd, characterId, chapterNumber, sessionNumber);

    public static void SendAnalyticsBlowKissUsed(
        CharacterInfo character, int chapterNumber, int sessionNumber, CurrencyType? usedCurrency) =>
        SendBlowKiss(character, chapterNumber, sessionNumber, usedCurrency switch
        {
            null => null,
            CurrencyType.Gems => "crystals",
            _ => "blow_kiss_tickets",
        });

    public static void SendAnalyticsBlowKissUsed(
        CharacterInfo character, int chapterNumber, int sessionNumber, BlowKissPurchaseType type, bool isFreeByRewardedVideo) =>
        SendBlowKiss(character, chapterNumber, sessionNumber, type switch
        {
            BlowKissPurchaseType.Free => isFreeByRewardedVideo ? "free_blow_kiss_ads_rewarded_video" : "free",
            BlowKissPurchaseType.LiveOps => "free_blow_kiss_live_ops",
            BlowKissPurchaseType.GoldenTicket => "blow_kiss_golden_ticket",
            _ => null,
        });

    public static EventParameter[] GetChatScreenParameters(int chapterNumber) => [(ParameterNames.ChapterNumber, chapterNumber)];

    public static EventParameter[] GetChatScreenParametersForOptionEvent(int chapterNumber, float charLevel, int selectNumber) =>
    [
        (ParameterNames.ChapterNumber, chapterNumber),
        (ParameterNames.CharLevel, charLevel),
        (ParameterNames.InteractiveNumber, selectNumber),
    ];

    static void SendCharacter(string name, CharacterInfo character, int chapterNumber) =>
        Game.AnalyticsController.SendEvent(name,
            AnalyticsController.CreateCharacterEventParameters(character, GetChatScreenParameters(chapterNumber)));

    static void SendSession(string name, string characterId, int chapterNumber, int sessionNumber) =>
        Game.AnalyticsController.SendEvent(name,
            (ParameterNames.CharacterId, characterId),
            (ParameterNames.ChapterNumber, chapterNumber),
            (ParameterNames.SessionNumber, sessionNumber));

    static void SendBlowKiss(CharacterInfo character, int chapterNumber, int sessionNumber, string? type)
    {
        if (type == null)
            Tessel.LogError("Undefined blow kiss used type! Check parameters.", LogChannel);

        Game.AnalyticsController.SendEvent(EventNames.BlowKissUsed,
        [
            (ParameterNames.ChapterNumber, chapterNumber),
            (ParameterNames.SessionNumber, sessionNumber),
            (ParameterNames.Type, type ?? "undefined"),
            .. AnalyticsController.CreateCharacterEventParameters(character),
        ]);
    }
}
