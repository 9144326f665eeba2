namespace Velvetine;

// What stands between a swipe to the right and a like: an offer, a feature, the question of age, a price.
public sealed partial class CardSwiper
{
    const float GlanceSeconds = 1;

    /// <summary>The choice is final; the card is flying.</summary>
    public event Action<CardSwiper, CardChoose>? OnChoose;

    /// <summary>The card has flown off.</summary>
    public event Action<CardSwiper>? OnChooseComplete;

    /// <summary>A change of language can take a blind date's story away, and with it the reason to pay.</summary>
    int Price => IsBlindDate && Info.IsPlayable ? Math.Max(0, Game.GameBalance.GeneralSettings.BlindDateCost) : 0;

    /// <summary>Whoever flings one card after the other has yet to read it, unless it has just come back to be read.</summary>
    bool IsPriceNews => Price > 0 && (Pointer.RestBeforePress < GlanceSeconds || (Pointer.IsInHaste && !_hasComeBack));

    public void Choose(CardChoose choose)
    {
        if (!IsDraggable)
            return;

        if (choose == CardChoose.Decline)
            Conclude(choose, FlyOff(choose));
        else if (Info is CharacterInfo { IsSpecial: true } special)
            OpenOffer(special).Forget();
        else if (Info.IsNotCharacter && OpenFeature())
            ResetCard();
        else if (Price > Game.Player.Gems && !TryPay())
            ResetCard();
        else
            Approve().Forget();
    }

    void ShowPrice()
    {
        ResetCard();
        _motion?.OnComplete(_footer.ShowPrice);
    }

    /// <summary>True when the feature wants its card to stay.</summary>
    bool OpenFeature() =>
        Game.SwipeableMechanicsManager.TryGetManagerSafe(Info.Id, out var feature) && feature.OnSwipeRightAndKeepOrRemoveCard();

    /// <summary>The question comes first, because merely opening the offer matches a character who is already paid for.</summary>
    async Task OpenOffer(CharacterInfo special)
    {
        ResetCard();
        if (await AdultContentPopupManager.ProcessAdultContent())
            Game.ScreenManager.Show(SpecialMatchScreen.For(special, PremiumCharacterMatchSource.DECK));
    }

    async Task Approve()
    {
        IsChosen = true;
        var flight = FlyOff(CardChoose.Approve);
        var isAdult = await AdultContentPopupManager.ProcessAdultContent();
        if (IsDestroyed)
            return;

        // The deck may have changed behind the question. The price is taken last, and saved together with the match.
        using var hold = Game.Storage.HoldSaves();
        if (isAdult && Game.SwipesManager.GetCurrentCharacter() == Info && TryPay())
            Conclude(CardChoose.Approve, flight);
        else
            ResetCard();
    }

    /// <summary>With too few gems this offers the missing ones.</summary>
    bool TryPay() => Price == 0
        || Game.Player.TryPurchaseWithGems(Price, GemsSpentReason.BlindDate, PurchaseSourceInfo.For("blind card", Info));

    void Conclude(CardChoose choose, Tween flight)
    {
        IsChosen = true;
        BlocksTouches = false;
        OnChoose?.Invoke(this, choose);
        if (flight.IsActive)
            flight.OnComplete(() => OnChooseComplete?.Invoke(this));
        else
            OnChooseComplete?.Invoke(this);
    }
}
