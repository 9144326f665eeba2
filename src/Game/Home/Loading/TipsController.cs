namespace Velvetine;

/// <summary>The tips of each language, by its upper-case code.</summary>
public sealed record TipsData(Dictionary<string, List<string>> tipsDictionary);

/// <summary>Shows one tip after the other while the game loads.</summary>
public sealed class TipsController : Text
{
    public const string LocalizedTipsLocalFilePath = "Text/velvetine_localized_tips";
    const float TipDuration = 3;

    public TipsController()
    {
        FontSize = 54;
        Weight = Fonts.Bold;
        Color = Look.Text;
        Alignment = Align.Bottom;
        Balances = true;
    }

    protected override void OnStart()
    {
        var all = Resources.Load<TipsData>(LocalizedTipsLocalFilePath).tipsDictionary;
        if (all.GetValueOrDefault(Game.LocalizationManager.CurrentLanguageCode) is [_, ..] tips)
        {
            Every(TipDuration, () => Value = tips[Rng.Range(0, tips.Count)]);
            return;
        }
        Tessel.LogError("Localized tips is null or empty!", nameof(TipsController));
        IsActive = false;
    }
}
