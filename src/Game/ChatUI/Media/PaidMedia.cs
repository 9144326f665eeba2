namespace Velvetine;

/// <summary>A photo or a voice message of a chat, with its price and the ways to open it.</summary>
public sealed record PaidMedia(CharacterInfo Character, string Id, bool IsPhoto, bool IsHot, int Gems, int Tickets)
{
    public CurrencyType TicketsType => this switch
    {
        { IsPhoto: true, IsHot: true } => CurrencyType.HotPhotoTickets,
        { IsPhoto: true } => CurrencyType.PhotoTickets,
        { IsHot: true } => CurrencyType.HotVoiceTickets,
        _ => CurrencyType.VoiceTickets,
    };

    /// <summary>Analytics tells a purchase in the gallery from one in the chat.</summary>
    public bool IsInGallery { get; init; }

    public bool HasGoldenTicket => Game.ChatsManager.IsGoldenTicketPurchased(Character);
    public bool IsFree => HasGoldenTicket || (IsPhoto && Gems == 0 && Tickets == 0);
    public bool IsAffordable => IsFree || Game.Player.Gems >= Gems || Game.CurrenciesManager.GetAmount(TicketsType) >= Tickets;

    bool IsLocked => IsPhoto
        ? Game.ChatsManager.IsChatPhotoBlurred(Character, Id)
        : Game.ChatsManager.IsAudioMessageNotBought(Character, Id);

    int Session => Game.ChatsManager.GetCurrentSessionNumber(Character);
    EventParameter IdParameter => (IsPhoto ? ParameterNames.PhotoId : ParameterNames.VoiceMessageId, Id);
    EventParameter HotParameter => (ParameterNames.IsHot, IsHot ? 1 : 0);

    public static PaidMedia Photo(CharacterInfo character, string id)
    {
        var photos = new PhotoManager(character);
        var price = photos.GetPhotoPrice(id);
        return new(character, id, IsPhoto: true, photos.IsHot(id), price.gems, price.tickets);
    }

    public static PaidMedia Voice(CharacterInfo character, string id, AudioClip clip)
    {
        var (price, type) = new AudioMessagesManager(character).GetAudioMessageInfo(id, (int)clip.Length);
        return new(character, id, IsPhoto: false, type == AudioMessageType.Hot, price.gems, price.tickets);
    }

    /// <summary>Takes the price unless it is free. The payment, the goods and all that follows reach the disk together.</summary>
    public void Buy(CurrencyType currency, PurchaseSourceInfo source, BaseScreen? screen, Action? onOpened = null)
    {
        using var hold = Game.Storage.HoldSaves();
        if (!IsLocked || !(IsFree || TryPay(currency, source, screen)))
            return;

        UiSounds.Play(SoundEffectEnum.PhotoUnblur);
        Open();
        onOpened?.Invoke();
        GivePoints();
        if (IsFree)
            ReportFreeOpening();
    }

    bool TryPay(CurrencyType currency, PurchaseSourceInfo source, BaseScreen? screen)
    {
        source.Type = this switch
        {
            { IsInGallery: true } => "unlock_photo_gallery",
            { IsPhoto: true } => "unlock_photo_chat",
            _ => "voice_message",
        };
        source.CopyCharacterInfo(Character);
        if (currency == CurrencyType.Gems && IsInGallery)
        {
            return Game.Player.TryPurchaseWithGems(Gems, GemsSpentReason.GalleryPurchase, source, screen,
                [(ParameterNames.SessionNumber, Session), IdParameter, HotParameter]);
        }
        if (currency == CurrencyType.Gems)
        {
            var reason = IsPhoto ? GemsSpentReason.ChatPhotoUnblur : GemsSpentReason.ChatAudioReveal;
            return Game.Player.TryPurchaseWithGems(Gems, reason, source, screen, [IdParameter, HotParameter]);
        }

        EventParameter session = (ParameterNames.PurchasedSessionNumber, Session);
        var parameters = AnalyticsController.CreateCharacterEventParameters(Character,
            (ParameterNames.Type, IsHot ? "hot" : "base"),
            (ParameterNames.Price, Tickets),
            IsPhoto ? session : IdParameter,
            IsPhoto ? IdParameter : session);
        return Game.CurrenciesManager.TrySpend(TicketsType, Tickets, source.Source, parameters, animateSpend: true, source);
    }

    void Open()
    {
        var chats = Game.ChatsManager;
        if (IsPhoto)
            chats.OpenBlurredPhoto(Character, Id);
        else
            chats.BuyAudioMessage(Character, Id);
        chats.RegisterChatAction(this switch
        {
            { IsPhoto: true, IsHot: true } => ChatActionType.HotPhotoRevealed,
            { IsPhoto: true } => ChatActionType.PhotoRevealed,
            { IsHot: true } => ChatActionType.HotVoiceMessageUnlocked,
            _ => ChatActionType.VoiceMessageUnlocked,
        });
    }

    /// <summary>An open chat knows which answer to name as the source of a level-up.</summary>
    void GivePoints()
    {
        var progress = Game.ScreenManager.TryFindChatScreen(Character.Id, out var chat) ? chat.Runner.Progress : new(Character);
        if (IsPhoto)
            progress.UpdateProgressForOpenPhoto();
        else
            progress.UpdateProgressOnAudioMessagePurchase();
    }

    void ReportFreeOpening()
    {
        var photoEvent = HasGoldenTicket ? EventNames.OpenPhotoGoldenTicket : EventNames.OpenPhotoFree;
        Game.AnalyticsController.SendEvent(IsPhoto ? photoEvent : EventNames.OpenVoiceGoldenTicket,
            (ParameterNames.CharacterId, Character.Id), IdParameter, HotParameter);
    }
}
