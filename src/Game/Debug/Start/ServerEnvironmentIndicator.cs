namespace Velvetine;

/// <summary>Would name the server environment while the overlay is visible. With only one, it leaves at once.</summary>
public sealed partial class ServerEnvironmentIndicator : Text
{
    protected override void OnEnable() => CheatsManager.OnDebugVisibilityChanged += FollowOverlay;

    protected override void OnDisable() => CheatsManager.OnDebugVisibilityChanged -= FollowOverlay;

    protected override void OnStart() => Destroy();

    void FollowOverlay(bool isVisible) => Alpha = isVisible ? 1 : 0;
}
