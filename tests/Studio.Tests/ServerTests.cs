using System.Net;
using System.Net.Sockets;
using System.Text.Json.Nodes;
using Velvetine.Archives;

namespace Velvetine.Studio.Tests;

public class ServerTests
{
    static StudioServer Start(string? data = null, params string[] content) => StudioServer.Start(new()
    {
        DataFolder = data,
        ContentFolders = content,
        WithSwitches = true,
        Clock = () => DateTimeOffset.UnixEpoch,
        Log = TestContext.Out.WriteLine,
    });

    static async Task<Phone> Player(StudioServer server, string device, string state)
    {
        var phone = new Phone(server, device);
        await phone.Install();
        await phone.Upload(state, 0);
        return phone;
    }

    static async Task<JsonNode> Get(string url) => JsonNode.Parse(await Phone.Http.GetStringAsync(url))!;

    [Test]
    public async Task A_known_device_and_its_token_find_the_profile_after_a_restart()
    {
        using var data = new TempFolder();
        string token;
        using (var first = Start(data.Path))
        {
            token = (await Player(first, "../../a", """{"__version":"3"}""")).Token;
            first.Switches.AddPayment("{}");
        }
        data.Write("profiles/torn.json", "{\"userId");

        using var server = Start(data.Path);
        Assert.That(await new Phone(server, "") { Token = token }.State(), Is.EqualTo("""{"__version":"3"}"""));
        Assert.That((long)(await new Phone(server, "../../a").Install())["stateId"]!, Is.EqualTo(1));
        Assert.That(server.Switches.Profiles.Single().Payments, Has.Count.EqualTo(1));
        Assert.That((await new Phone(server, "b").Install()).ToJsonString(), Does.Contain("\"playerState\":{},\"stateId\":0"));
        Assert.That(Directory.GetFiles(data.Path, "*", SearchOption.AllDirectories).Select(File.ReadAllText),
            Has.None.Contains(token));
    }

    [Test]
    public async Task A_partial_state_whose_reply_was_lost_is_merged_once()
    {
        using var server = Start();
        var phone = await Player(server, "a", """{"a":"1","b":"1"}""");
        (string, object)[] change = [("state", """{"b":"2"}"""), ("lastStateId", 1)];

        server.Switches.Drops("setPartialState");
        await Assert.ThatAsync(() => phone.Post("sync/setPartialState", [.. change, ("_reqId", "r")]), Throws.Exception);

        Assert.That((long)(await phone.Post("sync/setPartialState", [.. change, ("_reqId", "r")]))["stateId"]!, Is.EqualTo(2));
        Assert.That(await phone.ErrorOf("sync/setPartialState", change), Is.EqualTo("STATE_CONFLICT"));
        Assert.That(await phone.State(), Is.EqualTo("""{"a":"1","b":"2"}"""));
    }

    [Test]
    public async Task Partial_states_cannot_add_up_beyond_a_full_one_and_reads_are_not_remembered()
    {
        using var server = Start();
        var large = new string('x', 17 << 20);
        var phone = await Player(server, "a", $$"""{"a":"{{large}}"}""");
        var refusal = await phone.ErrorOf("sync/setPartialState", ("state", $$"""{"b":"{{large}}"}"""), ("lastStateId", 1));
        Assert.That(refusal, Is.EqualTo("BAD_REQUEST"));

        await phone.Upload("{}", 1);
        await phone.Post("sync/getState", ("_reqId", "r"));
        await phone.Upload("{}", 2);
        Assert.That((long)(await phone.Post("sync/getState", ("_reqId", "r")))["playerState"]!["stateId"]!, Is.EqualTo(3));
    }

    [TestCase(1, "device")]
    [TestCase(2, "server")]
    public async Task A_stale_upload_offers_both_states(int selected, string winner)
    {
        using var server = Start();
        var phone = await Player(server, "a", "{}");
        server.Switches.EditState(state => state["by"] = "server");

        var conflict = (await phone.Upload("""{"by":"device"}""", 1))["ifConflict"]!;
        Assert.That((string?)conflict["clientStateId"], Is.EqualTo("1"));
        Assert.That((string?)conflict["conflictChoices"]![$"{selected}"]!["playerState"]!["by"], Is.EqualTo(winner));

        await phone.Post("sync/resolveStateConflictWithFullState", ("selectedStateId", selected));
        Assert.That(await phone.State(), Does.Contain(winner));
    }

    [Test]
    public async Task A_second_device_can_join_an_account_and_leave_it_with_a_copy()
    {
        using var server = Start();
        var (first, second) = (await Player(server, "a", """{"by":"a"}"""), await Player(server, "b", """{"by":"b"}"""));
        Assert.That((int)(await first.Bind())["ifBindOk"]!["playerState"]!["sn"]!["type"]!, Is.EqualTo(1));
        Assert.That((await second.Bind())["ifConflict"]!["conflictChoices"]!.AsObject(), Has.Count.EqualTo(2));

        await second.Bind(selectedState: "1");
        var copy = (await second.Post("sync/unBindSn"))["playerState"]!;
        Assert.That(copy["sn"], Is.Null);
        Assert.That(await second.State(), Is.EqualTo("""{"by":"a"}"""));

        await second.Post("sync/archiveMe");
        Assert.That(await second.ErrorOf("sync/getState"), Is.EqualTo("WRONG_TOKEN"));
        Assert.That(await first.State(), Is.EqualTo("""{"by":"a"}"""));
    }

    [Test]
    public async Task Two_players_of_one_device_both_find_their_progress_again_and_delete_only_their_own()
    {
        using var server = Start();
        var phone = await Player(server, "a", """{"by":"first"}""");
        await phone.Bind();
        await phone.Post("sync/unBindSn");

        await phone.Bind(account: "second");
        await phone.Upload("""{"by":"second"}""", 2);
        await phone.Post("sync/unBindSn");
        Assert.That((await phone.Bind())["ifConflict"], Is.Not.Null);
        await phone.Bind(selectedState: "1");
        Assert.That(await phone.State(), Is.EqualTo("""{"by":"first"}"""));

        await phone.Post("sync/unBindSn");
        await phone.Bind(selectedState: "3", account: "second");
        Assert.That(await phone.State(), Is.EqualTo("""{"by":"second"}"""));

        await phone.Post("sync/archiveMe");
        Assert.That(server.Switches.Profiles.Select(profile => profile.State["by"]), Is.EqualTo(["first"]));
    }

    [Test]
    public async Task Whoever_has_signed_out_gets_no_second_gift_and_deletes_everything()
    {
        using var server = Start();
        var phone = await Player(server, "a", "{}");
        await phone.Bind();
        var earlierShop = Shop();
        var gift = new FormUrlEncodedContent([new("order", "1"), new("pack", "welcome_gift")]);
        await Phone.Http.PostAsync(earlierShop, gift);

        await phone.Post("sync/unBindSn");
        Assert.That(await Phone.Http.GetStringAsync(Shop()), Does.Contain("hatbox").And.Not.Contain("welcome_gift"));
        Assert.That((await Phone.Http.GetAsync(earlierShop)).StatusCode, Is.EqualTo(HttpStatusCode.NotFound));

        await phone.Post("sync/archiveMe");
        Assert.That(server.Switches.Profiles, Is.Empty);

        string Shop() => $"{server.Address}/en/shop?player={server.Switches.Profiles[^1].UserId}";
    }

    [Test]
    public async Task A_device_whose_account_went_on_elsewhere_gets_a_single_choice()
    {
        using var server = Start();
        var (first, second) = (await Player(server, "a", "{}"), await Player(server, "b", "{}"));
        await first.Bind();
        await second.Bind(selectedState: "2");

        var only = (await first.Upload("{}", 1))["ifConflict"]!["conflictChoices"]!.AsObject().Single().Key;
        await first.Post("sync/resolveStateConflictWithFullState", ("selectedStateId", only));
        Assert.That((await first.Upload("{}", only))["ifBindOk"], Is.Not.Null);
    }

    [Test]
    public async Task A_payment_is_consumed_once_and_only_by_its_payer()
    {
        using var server = Start();
        var (other, payer) = (await Player(server, "a", "{}"), await Player(server, "b", "{}"));
        var id = (string)(await payer.Post("switches/addPayment", ("payload", "gems")))["paymentId"]!;
        (string, object)[] fields = [("paymentId", id), ("aggregatorType", "KORB")];

        Assert.That(await payer.ErrorOf("getAllUnconsumedPayments", fields), Is.EqualTo("AGG_ID_NOT_FOUND"));
        await payer.Post("sync/setKorbPushInfo", ("korbPushInfo", "{}"));
        await other.Post("sync/setKorbPushInfo", ("korbPushInfo", "{}"));

        var open = await payer.Post("getAllUnconsumedPayments", fields);
        Assert.That((string?)open["payments"]![0]!["developerPayload"], Is.EqualTo("gems"));
        Assert.That(await other.ErrorOf("consumePayment", fields), Is.EqualTo("IT_IS_NOT_YOUR_PAYMENT"));
        Assert.That(await payer.ErrorOf("consumePayment", fields), Is.Null);
        Assert.That(await payer.ErrorOf("consumePayment", fields), Is.EqualTo("PAYMENT_ALREADY_CONSUMED"));
        Assert.That((await payer.Post("getAllUnconsumedPayments", fields))["payments"]!.AsArray(), Is.Empty);
    }

    [Test]
    public async Task Bad_requests_are_refused_and_change_nothing()
    {
        using var server = Start();
        var phone = await Player(server, "a", """{"a":"1"}""");
        const string bad = "BAD_REQUEST";

        Assert.That(await phone.ErrorOf("sync/setPartialState", ("state", "[1"), ("lastStateId", 1)), Is.EqualTo(bad));
        Assert.That(await phone.ErrorOf("sync/setPartialState", ("state", "{}"), ("lastStateId", "x")), Is.EqualTo(bad));
        Assert.That(await phone.ErrorOf("sync/setStateGzip", ("state", new byte[9]), ("lastStateId", 1)), Is.EqualTo(bad));
        Assert.That((string?)(await phone.Upload(new string(' ', 33 << 20) + "{}", 1))["substatus"], Does.Contain("too large"));
        Assert.That(await phone.ErrorOf("sync/archiveMe", ("ssaToken", "guess")), Is.EqualTo("WRONG_TOKEN"));
        Assert.That(await phone.ErrorOf("getBroadcasts"), Is.EqualTo("NOT_FOUND"));
        Assert.That((await Phone.Http.GetAsync($"{server.Address}/cdn/Android/..%2F..%2Fetc/passwd")).StatusCode,
            Is.EqualTo(HttpStatusCode.NotFound));
        Assert.That(server.Switches.Profiles.Single().StateId, Is.EqualTo(1));
    }

    [Test]
    public async Task A_bundle_is_found_through_the_configuration_and_follows_what_is_published()
    {
        const string id = "graphics/backgrounds/styles/velvet/cafe";
        using var content = TempFolder.WithContent();
        using var server = Start(null, content.Path);
        var root = (await Get($"{server.Address}/velvetine/conf/ANDROID/Android%7C1.0.0/PROD"))["bundleCloudRootAlt"];

        async Task<string> Download()
        {
            var wanted = $$"""{"bundles":[{"platform":"Android","bundleId":"{{id}}","hash":null},{"bundleId":"unknown"}]}""";
            var reply = await new Phone(server, "").Post("public/getChangedPublishedBundles", ("clientBundles", wanted));
            var suffix = reply["bundleList"]!.AsArray().Single()!["urlSuffix"];
            using var bundle = BundleArchive.Open(await Phone.Http.GetByteArrayAsync($"{root}/Android/{suffix}"));
            return bundle.ReadText("cafe");
        }

        Assert.That(await Download(), Is.EqualTo("cafe"));
        server.Switches.Publish(id, Asset.Text("cafe", "repainted"));
        Assert.That(await Download(), Is.EqualTo("repainted"));
    }

    [Test]
    public async Task A_delayed_reply_waits_for_the_servers_clock()
    {
        using var server = Start();
        server.Switches.Delays("ping", TimeSpan.FromHours(1));
        var ping = Get($"{server.Address}/velvetine/ping");
        Assert.That(() => server.Switches.DelayedReplies, Is.EqualTo(1).After(10_000, 1));

        await new Phone(server, "").Post("switches/moveTime", ("seconds", 3600));
        await ping;
        Assert.That((long)(await Get($"{server.Address}/velvetine/conf/a/b/c"))["timestamp"]!, Is.EqualTo(3_600_000));
    }

    [Test]
    public async Task Faults_apply_as_often_as_asked()
    {
        using var server = Start();
        var phone = new Phone(server, "a");
        server.Switches.Refuses();
        await Assert.ThatAsync(phone.Install, Throws.InstanceOf<HttpRequestException>());
        Assert.That(server.Switches.Profiles, Is.Empty);

        server.Switches.Heal();
        await phone.Install();
        server.Switches.Fails("sync/getState", "OLD_TOKEN");
        Assert.That(await phone.ErrorOf("sync/getState"), Is.EqualTo("OLD_TOKEN"));
        Assert.That(await phone.ErrorOf("sync/getState"), Is.Null);
    }

    [Test]
    public async Task A_players_server_has_no_switches()
    {
        using var server = StudioServer.Start(new() { ContentFolders = [] });
        Assert.That(await new Phone(server, "").ErrorOf("switches/profiles"), Is.EqualTo("NOT_FOUND"));
    }

    [Test]
    public async Task A_private_server_knows_its_game_and_shows_browsers_nothing_but_its_pages()
    {
        using var server = StudioServer.Start(new() { ContentFolders = [], IsPrivate = true });

        async Task<(HttpStatusCode Status, string Text)> Ask(HttpMethod method, string url, string? secret = null)
        {
            using var request = new HttpRequestMessage(method, url);
            request.Headers.Authorization = secret == null ? null : new("Bearer", secret);
            using var reply = await Phone.Http.SendAsync(request);
            return (reply.StatusCode, await reply.Content.ReadAsStringAsync());
        }

        var configuration = await Ask(HttpMethod.Get, $"{server.Address}/velvetine/conf/a/b/c", server.Secret);
        var pages = (string)JsonNode.Parse(configuration.Text)!["webPagesServer"]!;
        Assert.That((await Ask(HttpMethod.Get, $"{pages}/en/more")).Text, Does.Contain("What else we make"));
        Assert.That((await Ask(HttpMethod.Get, $"{pages}/de/pimbrook")).Text, Does.Contain("Setz es zusammen"));

        var pageKey = pages.Split('/')[^1];
        foreach (var guess in new[] { null, "", "guess", pageKey })
        {
            foreach (var path in new[] { "velvetine/ping", "velvetine/conf/a/b/c", "en/more", "en/shop", $"{pageKey}/a/ping" })
                Assert.That((await Ask(HttpMethod.Get, $"{server.Address}/{path}", guess)).Status, Is.EqualTo(HttpStatusCode.Forbidden));
            foreach (var path in new[] { "sync/install", $"{pageKey}/sync/install" })
                Assert.That((await Ask(HttpMethod.Post, $"{server.Address}/{path}", guess)).Status, Is.EqualTo(HttpStatusCode.Forbidden));
        }
    }

    [Test]
    public async Task Strangers_can_neither_fill_the_memory_nor_keep_the_game_out()
    {
        using var server = Start();
        var large = new FormUrlEncodedContent([new("order", new string('x', 5000))]);
        foreach (var page in new[] { "terms", "shop" })
        {
            var reply = await Phone.Http.PostAsync($"{server.Address}/en/{page}", large);
            Assert.That(reply.StatusCode, Is.EqualTo(HttpStatusCode.RequestEntityTooLarge));
        }

        var idle = new List<TcpClient>();
        for (var stranger = 0; stranger < 300; stranger++)
            idle.Add(new("127.0.0.1", new Uri(server.Address).Port));
        using var http = new HttpClient(new SocketsHttpHandler { UseProxy = false });
        await http.GetStringAsync($"{server.Address}/velvetine/ping");
        Assert.That(() => idle.Count(HasEnded), Is.GreaterThan(100).After(10_000, 10));
        idle.ForEach(stranger => stranger.Dispose());

        static bool HasEnded(TcpClient stranger) => stranger.Client.Poll(0, SelectMode.SelectRead);
    }

    [Test]
    public async Task Fields_and_all_that_is_kept_have_a_limit()
    {
        using var data = new TempFolder();
        using var server = Start(data.Path);
        var phone = await Player(server, "player", """{"a":"1"}""");
        var large = new string('x', 5000);
        var login = $$"""{"facebookAccessToken":"t","faceBookUserId":"{{large}}"}""";
        Assert.That(await phone.ErrorOf("sync/install", ("deviceId", large)), Is.EqualTo("BAD_REQUEST"));
        Assert.That(await phone.ErrorOf("sync/bindFb", ("fbLoginParams", login), ("updateToken", false)), Is.EqualTo("BAD_REQUEST"));
        Assert.That(await phone.ErrorOf("subscriptions/getAndroidSubscriptionInfo", ("productId", "p"), ("purchaseToken", large)),
            Is.EqualTo("BAD_REQUEST"));

        for (var stranger = 0; stranger < 300; stranger++)
            await new Phone(server, $"stranger {stranger}").Install();
        Assert.That(server.Switches.Profiles, Has.Count.EqualTo(256));
        Assert.That(await phone.State(), Is.EqualTo("""{"a":"1"}"""));
    }

    [Test]
    public async Task The_shop_waits_until_the_game_has_collected_and_settled_payments_are_forgotten()
    {
        using var server = Start();
        var payer = await Player(server, "a", "{}");
        await payer.Post("sync/setKorbPushInfo", ("korbPushInfo", "{}"));
        var shop = $"{server.Address}/de/shop?player={server.Switches.Profiles.Single().UserId}";

        async Task<HttpStatusCode> Buy(string pack)
        {
            var form = new FormUrlEncodedContent([new("order", $"{Guid.NewGuid()}"), new("pack", pack)]);
            return (await Phone.Http.PostAsync(shop, form)).StatusCode;
        }

        Assert.That(await Phone.Http.GetStringAsync(shop), Does.Contain("2.760 Juwelen").And.Contain("1,99 $"));
        await Buy("welcome_gift");
        for (var round = 0; round < 2; round++)
        {
            while (await Buy("hatbox") == HttpStatusCode.OK)
                Assert.That(server.Switches.Profiles.Single().Payments, Has.Count.LessThan(300));
            foreach (var payment in (await payer.Post("getAllUnconsumedPayments", ("aggregatorType", "KORB")))["payments"]!.AsArray())
                await payer.Post("consumePayment", ("aggregatorType", "KORB"), ("paymentId", (string)payment!["paymentId"]!));
        }
        Assert.That(server.Switches.Profiles.Single().Payments, Has.Count.EqualTo(101));
        Assert.That(await Buy("welcome_gift"), Is.EqualTo(HttpStatusCode.NotFound));

        var leftOpen = await Phone.Http.GetAsync($"{server.Address}/de/shop?player=gone");
        Assert.That(await leftOpen.Content.ReadAsStringAsync(), Does.Contain("öffne den Shop noch einmal im Spiel"));
    }
}
