namespace Velvetine;

/// <summary>One shown advert as the mediation reports it, with its revenue in US dollars.</summary>
public sealed record AdImpression(string AdNetwork, string AdFormat, string InstanceName, string Placement, double? Revenue);
