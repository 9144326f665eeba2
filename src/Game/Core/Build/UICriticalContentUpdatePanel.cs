namespace Velvetine;

/// <summary>Says that this version can't go on, and leads to the newer one.</summary>
public sealed class UICriticalContentUpdatePanel : PopupScreen
{
    public UICriticalContentUpdatePanel() => Children = [
        Ui.Popup(close: null, [
            Ui.Sign(Icons.CloudArrowDown),
            Ui.PopupTitle("critical_content_update_header"),
            Ui.PopupBody("new_version_needed"),
            Ui.Buttons([Ui.Button("app_update_button", UpdateGame.OpenStorePage)]),
        ]),
    ];
}
