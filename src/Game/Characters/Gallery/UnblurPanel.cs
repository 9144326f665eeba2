namespace Velvetine;

/// <summary>Lies on a blurred photo of the gallery and opens it: for gems, for tickets, or for nothing.</summary>
public sealed class UnblurPanel : Column
{
    const string PurchaseType = "unlock_photo_gallery";

    readonly CharacterInfo _character;
    readonly PurchaseSourceInfo _source;
    readonly PhotoManager _photos;
    readonly Image _sign;
    readonly TextLocalizer _words;
    readonly PlateButton _gems, _tickets, _free;
    string _photoId = "";

    public UnblurPanel(CharacterInfo character, PurchaseSourceInfo source)
    {
        (_character, _source, _photos, Spacing) = (character, source.Clone(), new PhotoManager(character), Look.Gap);
        _source.CopyCharacterInfo(character);
        _source.Type = PurchaseType;
        Children = [
            Ui.CenteredRow(0, [_sign = Ui.Icon(Icons.LockKey, 140)]),
            _words = Ui.Heading().Centered(),
            Ui.Space(8),
            _gems = Ui.Button("gallery_reveal", () => Unblur(PayWithGems, CurrencyType.Gems)).Named("unblur_gems"),
            _tickets = Ui.Button("gallery_reveal", () => Unblur(PayWithTickets, Tickets), Tone.Seat).Named("unblur_tickets"),
            _free = Ui.Button("gallery_reveal", () => Unblur(TakeForFree, null)).ForFree().Named("unblur_free"),
        ];
    }

    /// <summary>Gives what was paid with, if anything.</summary>
    public event Action<CurrencyType?>? OnUnblurred;

    public bool IsHot => _photos.IsHot(_photoId);

    public bool IsCovered => HasGoldenTicket || _photos.GetPhotoData(_photoId) is { IsBlurredFree: true };

    public CurrencyType Tickets => IsHot ? CurrencyType.HotPhotoTickets : CurrencyType.PhotoTickets;

    bool HasGoldenTicket => Game.ChatsManager.IsGoldenTicketPurchased(_character);

    bool IsBlurred => Game.ChatsManager.IsChatPhotoBlurred(_character, _photoId);

    PhotoPrice Price => _photos.GetPhotoPrice(_photoId);

    int Session => Game.ChatsManager.GetCurrentSessionNumber(_character);

    EventParameter[] AboutPhoto => [(ParameterNames.PhotoId, _photoId), (ParameterNames.IsHot, IsHot ? 1 : 0)];

    public void Show(string photoId)
    {
        _photoId = photoId;
        if (!IsBlurred)
            return;

        _sign.Sprite = IsHot ? Icons.Fire : Icons.LockKey;
        _words.Localize(IsHot ? "gallery_unblur_hot" : "gallery_unblur");
        (_gems.IsActive, _tickets.IsActive, _free.IsActive) = (!IsCovered, !IsCovered, IsCovered);
        _gems.Costing(Price.gems);
        _tickets.Costing(Price.tickets, Tickets);
    }

    void Unblur(Func<bool> pay, CurrencyType? currency)
    {
        using (Game.Storage.HoldSaves())
        {
            if (!IsBlurred || !pay())
                return;
            Game.ChatsManager.OpenBlurredPhoto(_character, _photoId);
            Game.ChatsManager.RegisterChatAction(IsHot ? ChatActionType.HotPhotoRevealed : ChatActionType.PhotoRevealed);
            Game.Storage.Save();
        }
        OnUnblurred?.Invoke(currency);
    }

    bool PayWithGems() => Game.Player.TryPurchaseWithGems(Price.gems, GemsSpentReason.GalleryPurchase, _source,
        GetInParents<BaseScreen>(), [(ParameterNames.SessionNumber, Session), .. AboutPhoto]);

    bool PayWithTickets() => Game.CurrenciesManager.TrySpend(Tickets, Price.tickets, _source.Source,
        AnalyticsController.CreateCharacterEventParameters(_character,
            (ParameterNames.Type, IsHot ? "hot" : "base"), (ParameterNames.Price, Price.tickets),
            (ParameterNames.PhotoId, _photoId), (ParameterNames.PurchasedSessionNumber, Session)),
        animateSpend: true, _source);

    bool TakeForFree()
    {
        Game.AnalyticsController.SendEvent(HasGoldenTicket ? EventNames.OpenPhotoGoldenTicket : EventNames.OpenPhotoFree,
            [(ParameterNames.CharacterId, _character.Id), .. AboutPhoto]);
        return true;
    }
}
