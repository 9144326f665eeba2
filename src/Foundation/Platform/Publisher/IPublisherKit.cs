namespace Velvetine;

/// <summary>The publisher's kit: knows where the install came from, and makes invite links.</summary>
public interface IPublisherKit
{
    bool IsInitialized { get; }
    string UserId { get; set; }

    void Initialize(KorbSettingsVO settings);

    Task<IReadOnlyDictionary<string, object>> GetConversionData();

    /// <summary>Fails with an <see cref="IOException"/>.</summary>
    Task<string> GenerateInviteLink(string? brandDomain);

    /// <summary>Presents the publisher's other games.</summary>
    void ShowShowcase();
}
