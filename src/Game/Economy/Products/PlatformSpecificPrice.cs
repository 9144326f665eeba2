namespace Velvetine;

/// <summary>What a product costs on one platform in place of its usual price.</summary>
public readonly record struct PlatformSpecificPrice(TargetPlatform targetPlatform, double price);
