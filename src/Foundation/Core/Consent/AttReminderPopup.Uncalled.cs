namespace Velvetine;

/// <summary>When to remind a player who refused tracking. Only phones that ask for that permission use it.</summary>
[BalanceConfig(FirebaseNames.AttReminderConfig)]
public sealed class AttReminderConfig : ConfigBase
{
    public bool enabled = true;
    public int[] repeatIntervalDays = [7, 14, 28];
}

/// <summary>Leads to the system's settings, where tracking can be allowed. Each closing reports exactly one action.</summary>
public sealed class AttReminderPopup : PopupScreen
{
    string _action = "close";

    public AttReminderPopup()
    {
        OnClose += () => Game.AnalyticsController.SendEvent(EventNames.IdfaTrackingPopupAction, (ParameterNames.Action, _action));
        Children = [
            Ui.Message(CloseScreen, Icons.ShieldCheck, "allow_tracking_title", "allow_tracking_reminder", [
                Ui.Button("allow_tracking_settings", OpenSettings),
            ]),
        ];
    }

    void OpenSettings()
    {
        Game.Links.OpenAppSettings();
        _action = "settings";
        CloseScreen();
    }
}
