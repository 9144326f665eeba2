/*
 * A plain tile whose look is fixed in the constructor; a tap hands the source it was given to the
 * top-up manager, which opens the showcase.
 */
namespace Velvetine;

/// <summary>Opens the web shop in the browser.</summary>
public sealed class TopUpReminderStoreItem : StoreItem
{
    readonly string _source;

    public TopUpReminderStoreItem(string source) : base(StoreItemBackroundSize.Tiny)
    {
        _source = source;
        Picture.Colored(Look.Cherry).Sprite = Icons.ShoppingBag;
        Title.Localize("topup_reminder_title");
        ShowStub(Tone.Butter, Ui.Label("more_btn").OneLine().Centered());
    }

    protected override void Activate() => Game.TopUpsManager.OpenShowcase(_source);
}
