namespace Velvetine.Tests;

public sealed class ClientTests
{
    static InstallRequest Install => new() { deviceId = "device" };

    [Test]
    public void A_form_holds_version_own_fields_token_and_id_in_that_order_and_no_unset_option()
    {
        using var device = new BareDevice();
        var bind = new BindGenericRequest { genericId = "", genericSnType = SsaSNType.G_ADV, ssaToken = "t", _reqId = "1" };
        Assert.That(bind.GetFields().Texts.Select(part => $"{part.Name}={part.Text}"), Is.EqualTo(new[]
        {
            $"_clientVersion=Android|{Game.Platform.Device.AppVersion}",
            "genericId=", "genericSnType=G_ADV", "updateToken=False", "ssaToken=t", "_reqId=1",
        }));

        var bundles = new GetChangedPublishedBundlesRequest { clientBundles = new(["a"]) }.GetFields().Texts;
        Assert.That(bundles[1].Text, Is.EqualTo("""{"bundles":[{"platform":"Android","bundleId":"a","hash":null}]}"""));
        Assert.That(bundles, Has.Count.EqualTo(3));
        Assert.That(() => new GetStateRequest().GetFields(), Throws.ArgumentNullException.With.Message.Contains("ssaToken"));
    }

    [Test]
    public void A_request_that_times_out_is_tried_five_times_under_one_id()
    {
        using var device = new BareDevice();
        device.Server.Delays("install", TimeSpan.FromHours(1), times: 9);

        Assert.That(device.AwaitFailure(Install.SendAsync(device.NewClient())).description, Is.EqualTo("No internet"));
        Assert.That(Time.Real, Is.EqualTo(5 * 30 + 4 * 3).Within(1));
        Assert.That(device.Requests("install").CountBy(request => request.Fields["_reqId"]).Single().Value, Is.EqualTo(5));
    }

    [Test]
    public void A_refusal_or_a_cut_connection_fails_at_once()
    {
        using var device = new BareDevice();
        var client = device.NewClient();
        device.Server.Fails("install", "STATE_CONFLICT");
        device.Server.Refuses("install", times: 1);

        Assert.That(device.AwaitFailure(Install.SendAsync(client)).code, Is.EqualTo("STATE_CONFLICT"));
        Assert.That(device.AwaitFailure(Install.SendAsync(client)).code, Is.Null);
        Assert.That(device.Requests("install"), Has.Count.EqualTo(2));
    }

    [Test]
    public void A_reply_that_lacks_what_was_asked_for_is_a_failure_that_quotes_no_token()
    {
        using var device = new BareDevice();
        var form = Install.GetFields();
        var misread = device.NewClient().SendRequest<Dictionary<string, int>>(Endpoint.Synchronization, "sync/install", form);

        Assert.That(device.AwaitFailure(misread).description, Does.Not.Match("[0-9a-f]{48}"));
        Assert.That(() => Json.Read<SsaRestInstallResult>("""{"token":"t"}"""), Throws.Exception);
    }

    [Test]
    public void Callers_share_one_lookup_and_a_failed_one_is_not_kept()
    {
        using var device = new BareDevice();
        var client = device.NewClient($"{device.Address}/nowhere", device.Address);
        device.Server.Refuses();
        device.AwaitFailure(client.GetConfigServerData());
        device.Server.Heal();
        var before = device.Requests("conf").Count;

        device.Await(Task.WhenAll(Enumerable.Range(0, 10).Select(_ => Install.SendAsync(client))));
        Assert.That(device.Requests("conf"), Has.Count.EqualTo(before + 2));
        Assert.That(client.GetPingUrl(), Is.EqualTo($"{device.Address}/velvetine/ping"));
    }

    [TestCase("<html>")]
    [TestCase("""{"timestamp":1}""")]
    public void A_record_without_a_synchronization_server_is_no_answer(string body)
    {
        using var device = new BareDevice();
        device.AwaitFailure(new ConfigServerLookup(new("velvetine", ["http://a"]), _ => Task.FromResult(body)).GetConfig());
    }

    [Test]
    public void Downloads_swing_to_the_alternative_network_and_back()
    {
        using var device = new BareDevice();
        var client = device.NewClient();
        for (var i = 0; i < 6; i++)
            device.AwaitFailure(client.DownloadBundle("missing"));

        var networks = device.Requests("missing").Select(request => request.Path.Split('/')[0]);
        Assert.That(string.Join(' ', networks), Is.EqualTo("cdn cdn cdn cdn-alt cdn cdn-alt"));
    }

    [Test]
    public void Pings_come_every_ten_seconds_and_each_change_is_announced_once()
    {
        using var device = new BareDevice();
        using var connection = new InternetConnectionCheckManager(device.NewClient());
        var changes = new List<bool>();
        connection.OnConnectionStatusChanged += changes.Add;

        device.Run(5);
        device.Server.Fails("ping", "DOWN", times: 2);
        device.Run(30);
        Assert.That(changes, Is.EqualTo(new[] { false, true }));

        connection.Dispose();
        device.Run(30);
        Assert.That(device.Requests("ping"), Has.Count.EqualTo(4));
    }
}
