namespace Velvetine;

public static class MiniGamesIds
{
    public const string MatchingPairs = "matching_pairs", SlidePuzzle = "slide_puzzle";
}

/// <summary>How a mini game presents itself.</summary>
public sealed class MiniGameSettings
{
    public string id = "";

    /// <summary>The video that pays for another try at a failed level.</summary>
    public string adPlacementId = "";

    public string gameNameLocalizationKey = "";
    public string jokeLocalizationKey = "";
    public string inMiniGameBackground = "";

    /// <summary>Heads the game's page and its tutorial, in one version for each preference.</summary>
    public string cover = "";

    /// <summary>Who minds the booth.</summary>
    public string keeper = "";

    /// <summary>Whether the game is made of large portraits rather than of icons.</summary>
    public bool usesPortraits;

    /// <summary>One paragraph for each.</summary>
    public string[] tutorialLocalizationKeys = [];

    public bool useCustomTutorialPopup;
    public string customTutorialPopupId = "";

    public GenderImageSwitcher CreateCover() =>
        new(GameArt.Cover($"{cover}-everyone"), GameArt.Cover($"{cover}-men"), GameArt.Cover($"{cover}-women"))
        {
            Fit = ImageFit.Cover,
        };
}
