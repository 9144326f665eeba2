namespace Velvetine;

/// <summary>The codes by which settings name a platform.</summary>
public enum TargetPlatform { Ios = 8, Android = 11 }

/// <summary>What a product costs on one platform in place of its usual price.</summary>
public readonly record struct PlatformSpecificPrice(TargetPlatform targetPlatform, double price);
