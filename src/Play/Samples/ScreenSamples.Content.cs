using Velvetine.Archives;

namespace Velvetine.Play;

public static partial class ScreenSamples
{
    /// <summary>Starts the game once on older content and once more on the shipped, which so becomes news.</summary>
    public static void UpdateContent(this TestGame game, string[] newCharacters, string[] newChapters, string? newLanguage = null)
    {
        var bundleId = BundlePathConstructor.GetCharactersSourceBundlePath();
        var settings = game.Await(Game.BundlesManager.Load([bundleId]))[0];
        var current = settings.AssetNames.ToDictionary(name => name, settings.ReadText);

        game.Server.Publish(bundleId, current
            .Where(asset => asset.Key != BundlePathConstructor.CharactersManifestPrefix + newLanguage)
            .Select(asset => Asset.Text(asset.Key, Older(asset.Value))));
        game.Restart();
        game.Server.Publish(bundleId, current.Select(asset => Asset.Text(asset.Key, asset.Value)));
        game.Restart();

        string Older(string text)
        {
            var manifest = Json.Read<CharactersManifest>(text);
            foreach (var story in manifest.storiesManifest.charactersForStoriesId)
            {
                story.charactersIds = [.. story.charactersIds.Except(newCharacters)];
                story.chaptersAmount -= story.charactersIds.Any(newChapters.Contains) ? 1 : 0;
            }
            return Json.Write(manifest);
        }
    }

    static NewContentNotificationPopup NewContent(TestGame game)
    {
        Game.Player.SetPreferredGender(Gender.Everyone);
        game.UpdateContent(newCharacters: ["zoe", "amara", "chloe", "viktor", "noah"], newChapters: ["mei"]);
        return game.TopScreen as NewContentNotificationPopup ?? new();
    }
}
