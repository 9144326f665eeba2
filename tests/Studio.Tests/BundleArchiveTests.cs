using System.IO.Compression;
using Velvetine.Archives;

namespace Velvetine.Studio.Tests;

public class BundleArchiveTests
{
    static readonly Asset[] Assets = [Asset.Text("zebra", "Grüße"), new("Apple", AssetKind.Picture, [.. "picture bytes"u8])];

    [Test]
    public void A_bundle_gives_back_its_name_and_its_assets_in_order()
    {
        using var folder = new TempFolder();
        File.WriteAllBytes($"{folder.Path}/b", BundleFormat.Write("a/b", Assets));
        using var bundle = BundleArchive.Open($"{folder.Path}/b");

        Assert.That(bundle.Name, Is.EqualTo("a/b"));
        Assert.That(bundle.AssetNames, Is.EqualTo(new[] { "zebra", "Apple" }));
        Assert.That(bundle.ReadText("zebra"), Is.EqualTo("Grüße"));
        Assert.That(bundle.KindOf("Apple"), Is.EqualTo(AssetKind.Picture));
        Assert.That(bundle.Contains("apple"), Is.False);
    }

    [Test]
    public void Damage_anywhere_is_refused_and_never_yields_wrong_bytes()
    {
        var sound = BundleFormat.Write("a/b", Assets);
        for (var i = 0; i < sound.Length; i++)
        {
            var flipped = sound.ToArray();
            flipped[i] ^= 0xFF;
            foreach (var damaged in new[] { flipped, sound[..i] })
            {
                try
                {
                    using var bundle = BundleArchive.Open(damaged);
                    foreach (var (index, name) in bundle.AssetNames.Index())
                        Assert.That(bundle.ReadBytes(name), Is.EqualTo(Assets[index].Bytes));
                }
                catch (InvalidDataException e)
                {
                    Assert.That(e.Message, Does.Contain("damaged"));
                }
            }
        }
    }

    [TestCase("text/../../etc", 1)]
    [TestCase("/text/a", 1)]
    [TestCase("text/..\\a", 1)]
    [TestCase("program/a", 1)]
    [TestCase("text/bomb", BundleFormat.MaxAssetBytes + 1)]
    public void A_hostile_archive_is_refused(string entry, int size)
    {
        var bytes = new MemoryStream();
        using (var zip = new ZipArchive(bytes, ZipArchiveMode.Create))
        using (var stream = zip.CreateEntry(entry, CompressionLevel.Fastest).Open())
            stream.Write(new byte[size]);

        Assert.Throws<InvalidDataException>(() => BundleArchive.Open(bytes.ToArray()));
    }
}
