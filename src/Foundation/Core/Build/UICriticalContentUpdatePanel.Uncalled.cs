namespace Velvetine;

/// <summary>Says that this version can't go on, and leads to the newer one.</summary>
public sealed class UICriticalContentUpdatePanel : PopupScreen
{
    public UICriticalContentUpdatePanel() => Children = [
        Ui.Message(close: null, Icons.CloudArrowDown, "critical_content_update_header", "new_version_needed", [
            Ui.Button("app_update_button", UpdateGame.OpenStorePage),
        ]),
    ];
}
