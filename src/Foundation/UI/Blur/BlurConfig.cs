namespace Velvetine;

/// <summary>How strongly each kind of picture is blurred.</summary>
[BalanceConfig(FirebaseNames.BlurConfig)]
public sealed class BlurConfig : ConfigBase, IInitializable
{
    const string LogChannel = nameof(BlurConfig);

    public BlurPlacementConfig? defaultBlurPlacementConfig;
    public List<BlurPlacementConfig> blurPlacementConfigs = [];

    // What is blurred is not paid for yet, so a section without a default must not show it sharp.
    BlurPlacementConfig Default => defaultBlurPlacementConfig ?? new() { sizeDivisor = 16, samples = 16 };

    public void Initialize()
    {
        foreach (var duplicate in blurPlacementConfigs.GroupBy(placement => placement.id).SelectMany(same => same.Skip(1)))
            Tessel.LogError($"Found duplicate of blur config with id: <{duplicate.id}>. Fix config!", LogChannel);
    }

    public BlurPlacementConfig GetConfig(string? id)
    {
        if (id.IsNullOrEmpty() || id.Equals(BlurConfigIds.Default, StringComparison.OrdinalIgnoreCase))
            return Default;
        if (blurPlacementConfigs.Find(placement => placement.id == id) is { } found)
            return found;

        Tessel.LogError($"Can't find blur config with id: <{id}>! Used default.", LogChannel);
        return Default;
    }
}

/// <summary>The copy is smaller by the divisor, and blurred over so many of its own pixels.</summary>
public sealed class BlurPlacementConfig
{
    public string id = "";
    public int sizeDivisor;
    public int samples;
}

public static class BlurConfigIds
{
    public const string Default = "default_blur_config";
    public const string Photo = "photo_blur_config";
    public const string Cutscene = "cutscene_blur_config";
    public const string UI = "ui_blur_config";
}
