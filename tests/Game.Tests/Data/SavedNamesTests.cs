using Newtonsoft.Json;

namespace Velvetine.Tests;

public class SavedNamesTests
{
    static readonly JsonSerializerSettings Strict = new(Json.ForReading) { MissingMemberHandling = MissingMemberHandling.Error };

    /// <summary>
    /// Saves go by the names of records and fields in the code, so whoever renames one takes it from every player, without an
    /// error. Here is each record as a month of play has filled it. What nobody will miss is deleted there, too; what is new
    /// needn't come in.
    /// </summary>
    [Test]
    public void Whatever_a_player_has_saved_still_has_its_name()
    {
        var classes = new[] { typeof(Storage), typeof(DatingGame) }.SelectMany(it => it.Assembly.GetTypes()).ToLookup(it => it.Name);
        var save = File.ReadAllText(Path.Combine(AppContext.BaseDirectory, "Data/Saves/month.json"));
        Assert.Multiple(() =>
        {
            foreach (var (key, record) in Json.Members(save))
            {
                var type = classes[key.Split('.')[0]].SingleOrDefault();
                Assert.That(type, Is.Not.Null, key);
                Assert.That(() => type is null ? null : JsonConvert.DeserializeObject(record, type, Strict), Throws.Nothing, key);
            }
        });
    }
}
