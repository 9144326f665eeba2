namespace Velvetine;

/// <summary>Shows the text of a key, and follows changes of the language, also while it is hidden.</summary>
public class TextLocalizer : Text
{
    LocPair[] _pairs = [];

    public TextLocalizer(string key = "", params LocPair[] pairs) => Localize(key, pairs);

    public string LocKey { get; private set; } = "";

    /// <summary>Off, the text changes only when its owner asks.</summary>
    public bool AutoLocalize { get; set; } = true;

    public void Localize(string key, params LocPair[] pairs)
    {
        LocKey = key;
        Localize(pairs);
    }

    public void Localize<T>(string key, string substitutionKey, T value) =>
        Localize(key, new LocPair(substitutionKey, value?.ToString()));

    /// <summary>Fills the placeholders of the present key. The pairs are kept for the next language.</summary>
    public void Localize(params LocPair[] pairs)
    {
        _pairs = pairs;
        Value = LocKey.Localize(pairs);
    }

    protected override void OnCreate()
    {
        LocalizationManager.OnLocalized += Refresh;
        Refresh();
    }

    protected override void OnDestroy() => LocalizationManager.OnLocalized -= Refresh;

    void Refresh()
    {
        if (AutoLocalize && LocKey != "")
            Localize(_pairs);
    }
}
