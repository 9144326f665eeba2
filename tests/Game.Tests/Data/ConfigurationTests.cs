using System.Reflection;
using System.Text.RegularExpressions;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Velvetine.Tests;

[FixtureLifeCycle(LifeCycle.InstancePerTestCase)]
public class ConfigurationTests
{
    const string Key = "sample";
    const string Shipped = """{"version":{"major":1,"minor":9,"patch":0},"price":10,"bonus":5}""";
    const string SameVersion = """ "version":{"major":1,"minor":9} """;

    readonly ScratchFolder _folder = new();

    static IEnumerable<TestCaseData> Sections => DatingGame.Types.SelectMany(type =>
        (type.GetCustomAttribute<BalanceConfigAttribute>()?.Keys ?? []).Select(key => new TestCaseData(key, type)));

    static FolderRemoteConfig Service => Game.Platform.RemoteConfig;

    [SetUp]
    public void SetUp() => Game.Platform = new(_folder.Path);

    [TearDown]
    public void TearDown() => _folder.Dispose();

    [TestCase("{" + SameVersion + ""","price":20}""", 20, 0, 0)]
    [TestCase("""{"version":{"major":1,"minor":10},"price":20}""", 20, 0, 0)]
    [TestCase("""{"version":{"major":1,"minor":8,"patch":9},"price":20}""", 10, 5, 0)]
    [TestCase("""{"price":20}""", 10, 5, 0)]
    [TestCase("null", 10, 5, 0)]
    [TestCase("{broken", 10, 5, 1)]
    [TestCase("{" + SameVersion + ""","price":-1}""", 10, 5, 1)]
    [TestCase("{" + SameVersion + ""","price":20,"checked":null}""", 10, 5, 1)]
    [TestCase("{" + SameVersion + ""","price":20,"trimmed":null}""", 10, 5, 1)]
    [TestCase("{" + SameVersion + ""","price":20,"sorted":null}""", 20, 0, 0)]
    [TestCase("{" + SameVersion + ""","price":20,"pauseInHours":99999999}""", 10, 5, 1)]
    [TestCase("{" + SameVersion + ""","price":20,"pauseInHours":1000000,"bonus":99999999}""", 20, 99999999, 0)]
    public async Task A_sound_remote_value_replaces_the_whole_section(string remote, int price, int bonus, int errors)
    {
        Service.Publish(Key, remote);
        var balance = await Start();

        var section = balance.GetConfig<Sample>(Key);
        Assert.That((section.price, section.bonus, _folder.Errors.Count), Is.EqualTo((price, bonus, errors)));
        Assert.That(section.sorted, Is.Ordered);
        Assert.That(balance.GetConfig<Sample>(Key), Is.SameAs(section));
    }

    [Test]
    public async Task A_failed_fetch_leaves_the_values_of_the_last_run()
    {
        Service.Publish(new Sample { price = 20 }, Key);
        await Start();

        Game.Platform = new(_folder.Path);
        Service.Publish(new Sample { price = 30 }, Key);
        Service.Outcome = FetchStatus.Throttled;

        Assert.That((await Start()).GetConfig<Sample>(Key).price, Is.EqualTo(20));
        Assert.That(_folder.Errors, Is.EqualTo(["Fetch trottled!"]));
    }

    [Test]
    public async Task A_new_release_bypasses_the_cache_until_a_fetch_succeeds()
    {
        List<double> hours = [];
        foreach (var (version, outcome) in new[]
        {
            ("1.0.0", FetchStatus.Success), ("1.0.0", FetchStatus.Success),
            ("1.1.0", FetchStatus.Error), ("1.1.0", FetchStatus.Success), ("1.1.0", FetchStatus.Success),
        })
        {
            Game.Platform.Device = Game.Platform.Device with { AppVersion = version };
            Service.Outcome = outcome;
            await Start();
            hours.Add(Service.LastCacheExpiration!.Value.TotalHours);
        }
        Assert.That(hours, Is.EqualTo([0, 6, 0, 0, 6]));
    }

    [Test]
    public void A_settings_file_gives_the_copy_for_the_platform_or_is_left_out()
    {
        var defaults = ConfigToolHelper.CollectDefaults(
        [
            ("A", """{"firebaseName":"a","isPlatformDependedConfig":true,"defaultConfig":{},"androidConfig":{"n":1}}"""),
            ("B", """{"firebaseName":"b","androidConfig":{}}"""),
            ("C", """{"defaultConfig":{}}"""),
        ]);
        Assert.That(defaults, Is.EquivalentTo(new Dictionary<string, string> { ["a"] = """{"n":1}""" }));
        Assert.That(_folder.Errors, Has.Count.EqualTo(2));
    }

    [TestCaseSource(nameof(Sections))]
    public void A_shipped_section_has_no_misspelt_member_and_passes_its_own_check(string key, Type type)
    {
        var strict = new JsonSerializerSettings(Json.ForReading) { MissingMemberHandling = MissingMemberHandling.Error };
        var section = JsonConvert.DeserializeObject(ConfigToolHelper.Defaults[key], type, strict)!;

        Assert.That(SectionFaults.In(section), Is.Empty);
        var isValid = (section as IValidation)?.IsValid() ?? true;
        (section as IInitializable)?.Initialize();
        Assert.That(_folder.Errors, Is.Empty);
        Assert.That(isValid);
    }

    [TestCaseSource(nameof(Sections))]
    public async Task A_remote_section_with_a_null_in_any_list_gives_way_to_the_shipped_one(string key, Type type)
    {
        var shipped = JsonConvert.DeserializeObject(ConfigToolHelper.Defaults[key], type, Json.ForReading)!;
        (shipped as IInitializable)?.Initialize();
        foreach (var (place, json) in WithNulls(key, type))
        {
            Service.Publish(key, json);
            var controller = new RemoteConfigController(Service);
            await controller.LoadRemoteConfig();

            _folder.Errors.Clear();
            var section = ((Func<string, ConfigBase?>)controller.GetObject<ConfigBase>).Method
                .GetGenericMethodDefinition().MakeGenericMethod(type).Invoke(controller, [key]);
            Assert.That(Json.Write(section), Is.EqualTo(Json.Write(shipped)), place);
            Assert.That(_folder.Errors, Is.Not.Empty, place);
        }
    }

    [Test]
    public void The_game_starts_whatever_section_has_a_null_in_a_list_or_else_numbers_beyond_all_dates()
    {
        using var game = TestGame.Start(new TestSetup
        {
            ShowsStartPopups = true,
            Before = game =>
            {
                game.ExpectError("");
                foreach (var (key, type) in Sections.Select(section => ((string)section.Arguments[0]!, (Type)section.Arguments[1]!)))
                    Game.Platform.RemoteConfig.Publish(key, WithNulls(key, type).LastOrDefault().Json ?? WithHugeNumbers(key));
            },
        });
        Assert.That(Game.Player, Is.Not.Null);
    }

    [Test]
    public void Every_shipped_key_has_one_section_class() =>
        Assert.That(Sections.Select(section => section.Arguments[0]), Is.EquivalentTo(ConfigToolHelper.Defaults.Keys));

    /// <summary>The shipped section as a newer remote one, once for each kind of list in it, which then begins with a null.</summary>
    static IEnumerable<(string Place, string Json)> WithNulls(string key, Type type)
    {
        var section = (ConfigBase)JsonConvert.DeserializeObject(ConfigToolHelper.Defaults[key], type, Json.ForReading)!;
        section.version = new(int.MaxValue, 0, 0);
        var text = Json.Write(section);
        var lists = ((JContainer)Json.Parse(text)).Descendants().OfType<JArray>().Select(list => list.Path);
        foreach (var place in lists.DistinctBy(path => Regex.Replace(path, @"\[\d+\]", "")))
        {
            var json = Json.Parse(text);
            ((JArray)json.SelectToken(place)!).Insert(0, JValue.CreateNull());
            yield return (place, $"{json}");
        }
    }

    static string WithHugeNumbers(string key)
    {
        var json = Json.Parse(ConfigToolHelper.Defaults[key]);
        foreach (var number in ((JContainer)json).Descendants().OfType<JValue>().ToList())
            if (number.Type is JTokenType.Integer or JTokenType.Float)
                number.Value = 99999999;
        return $"{json}";
    }

    static async Task<GameBalance> Start()
    {
        var controller = new RemoteConfigController(Service, new Dictionary<string, string> { [Key] = Shipped });
        await controller.LoadRemoteConfig();
        return new(controller);
    }

    public sealed class Sample : ConfigBase, IValidation, IInitializable
    {
        public int price;
        public int bonus;
        public float pauseInHours;
        public string @checked = "a";
        public string trimmed = " b";
        public List<int> sorted = [2, 1];

        public bool IsValid() => price > 0 && @checked.Length > 0;

        public void Initialize()
        {
            trimmed = trimmed.Trim();
            sorted.Sort();
        }
    }
}
