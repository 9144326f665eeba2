namespace Velvetine;

/// <summary>The two ways to a premium character: a pass for gems, or VIP.</summary>
public sealed class PremiumPassPanel : Column
{
    public PremiumPassPanel(CharacterInfo character, PremiumCharacterMatchSource source)
    {
        var premium = Game.PremiumCharactersManager;
        var texts = source == PremiumCharacterMatchSource.CHAT_SCREEN ? "premium_access" : "premium_offer";
        Spacing = Look.Gap;
        Children = [
            Ui.Title($"{texts}_title").OneLine().Centered(),
            Ui.Body($"{texts}_text").Soft().Centered(),
            Ui.Space(12),
            Ui.Button("premium_unlock", () => premium.PurchaseOneTimePass(character, source)).WithIcon(Icons.LockKeyOpen)
                .Tall().Costing(premium.GetPremiumCharacterUnlockPrice(character, source)),
            Ui.RewardButton("premium_subscribe", () => Game.ScreenManager.CreateScreen<SubscriptionScreen>())
                .WithIcon(Icons.Crown),
        ];
    }
}
