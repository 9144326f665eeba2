namespace Velvetine;

/// <summary>Asks which adverts the player agrees to, in a dialog of its own, and remembers the answer.</summary>
public interface IConsentService
{
    event Action? Ready;
    event Action? StatusReceived;
    event Action? DialogShown;
    event Action? DialogHidden;
    event Action<string>? Failed;

    /// <summary>Whether the player lives where the law asks for consent.</summary>
    bool IsConsentRequired { get; }

    bool HasAcceptedAds { get; }
    bool HasAcceptedPersonalizedAds { get; }

    void SetUp(DidomiTcfCreds credentials);

    /// <summary>Asks only a player who must answer and has not yet.</summary>
    void ShowNotice();

    void ShowPreferences();
}
