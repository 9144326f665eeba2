namespace Velvetine;

/// <summary>The codes by which settings name a platform.</summary>
public enum TargetPlatform { Ios = 8, Android = 11 }
