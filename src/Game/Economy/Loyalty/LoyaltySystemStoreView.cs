namespace Velvetine;

/// <summary>The store's strip with the player's loyalty level and the way to the next. A tap opens the table.</summary>
public sealed class LoyaltySystemStoreView : TapButton
{
    readonly Text _level = Ui.Label(), _nextLevel = Ui.Label(), _progress = Ui.Label();
    readonly ProgressBar _bar = new();
    readonly Node _next;

    public LoyaltySystemStoreView() : base(() => Game.ScreenManager.CreateScreen<LoyaltySystemInfoPopup>())
    {
        var casting = LoyaltySystemInfoPopup.Casting;
        IsCached = true;
        Children = [
            Ui.Plate(casting.Stock, Ui.Row(28, [
                Ui.HostFace(casting, 128),
                Ui.Column(10, [
                    Ui.Row(Look.Gap, [Ui.Strong(casting.Title).OneLine().Grow(), _progress]),
                    Ui.Row(16, [Sticker(Tone.Cherry, _level), _bar.Grow(), _next = Sticker(Tone.Paper, _nextLevel)]),
                ]).Grow(),
                Ui.Icon(Icons.Info, 56),
            ]), (24, 24, 32, 24)),
        ];
    }

    static LoyaltySystemManager Loyalty => Game.LoyaltySystemManager;

    protected override void OnEnable()
    {
        Loyalty.OnLoyaltyProgressChanged += UpdateProgressView;
        UpdateProgressView();
    }

    protected override void OnDisable() => Loyalty.OnLoyaltyProgressChanged -= UpdateProgressView;

    static Plate Sticker(Tone tone, Text number) => Ui.Plate(tone, number.Centered(), corner: 32).Square(64);

    void UpdateProgressView()
    {
        var (gems, required) = (Loyalty.GemsInCurrentLevelReceived, Loyalty.GemsToNextLevelRequired);
        var hasNext = Loyalty.IsNextLevelAvailable;
        _level.Showing($"{Loyalty.LoyaltyLevelIndex + 1}");
        _nextLevel.Showing($"{Loyalty.LoyaltyLevelIndex + 2}");
        _next.IsActive = hasNext;
        _progress.Showing(hasNext ? $"{gems.Grouped()}/{required.Grouped()}" : "completed_caption".Localize());
        _bar.Value = hasNext ? gems / (float)Math.Max(1, required) : 1;
    }
}
