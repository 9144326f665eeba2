namespace Velvetine.Studio;

/// <summary>The switches over HTTP: a form posted to /switches/{name}.</summary>
static class SwitchCommands
{
    public static object Run(StudioSwitches switches, string name, StudioRequest form) => name switch
    {
        "requests" => switches.Requests,
        "profiles" => switches.Profiles,
        "addPayment" =>
            switches.AddPayment(form.Text("payload"), Number(form, "amountUsdMilli", 499), userId: form.Optional("userId")),
        _ => Flip(switches, name, form),
    };

    static object Flip(StudioSwitches switches, string name, StudioRequest form)
    {
        var (path, userId) = (form.Optional("path") ?? "", form.Optional("userId"));
        Action command = name switch
        {
            "setTime" => () => switches.SetTime(DateTimeOffset.FromUnixTimeMilliseconds(form.Number("timestamp"))),
            "moveTime" => () => switches.MoveTime(TimeSpan.FromSeconds(form.Number("seconds"))),
            "fails" => () => switches.Fails(path, form.Text("code"), Number(form, "times", 1)),
            "refuses" => () => switches.Refuses(path, Number(form, "times", StudioSwitches.Always)),
            "drops" => () => switches.Drops(path, Number(form, "times", 1)),
            "delays" => () => switches.Delays(path, TimeSpan.FromSeconds(form.Number("seconds")), Number(form, "times", 1)),
            "heal" => switches.Heal,
            "editState" => () => switches.EditState(state => state[form.Text("key")] = form.Text("json", StudioRequest.MaxBytes), userId),
            "forget" => () => switches.Forget(userId),
            "publishFolder" => () => switches.PublishFolder(form.Text("folder")),
            "withdraw" => () => switches.Withdraw(form.Text("bundleId")),
            _ => throw StudioError.NotFound("no such switch"),
        };
        command();
        return new { };
    }

    static int Number(StudioRequest form, string name, int fallback) =>
        form.Optional(name) == null ? fallback : int.CreateSaturating(form.Number(name));
}
