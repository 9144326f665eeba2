namespace Velvetine;

/// <summary>The story has no next chapter yet: offers somebody else to talk to, or the way to the deck or the chats.</summary>
public sealed class CharWentOfflinePopup : UniversalPopUpView
{
    const string Placement = AdPlacements.CharOffline;

    readonly CharacterInfo _character;
    readonly PlateButton _watchAd;
    bool _isLeaving;

    public CharWentOfflinePopup(CharacterInfo character)
    {
        _character = character;
        var hasOthers = HasOtherMatches();
        ShowImageMessagePopup(null, (hasOthers ? "popup_went_offline_other_text" : "popup_went_offline_swipe_text").Localize(),
            hasOthers ? ButtonType.None : ButtonType.YesLong,
            (Game.SwipesManager.IsAnybodyLeftToMeet() ? "popup_went_offline_ready" : "story_end_to_chats").Localize(),
            () => LeaveChat(), "blow_kiss_desc01".Localize("char_name", character.CharNameShort), enableCloseButton: true);
        this.SetupLoadableIcon(character);
        _watchAd = Ui.VideoButton("", () => ToVideoAd().Forget()).WithIcon(Art.Gem);
        Extras = Ui.Column(Look.Margin, [Ui.CenteredRow(32, [.. OtherMatches().Select(Face)]).ShownIf(hasOthers), _watchAd])
            .Padded(new Insets(Top: Look.Gap));
        RefreshAdButton();
        OnHide += ShowLanguageChangePopupIfNeeded;
    }

    public static bool HasOtherMatches() =>
        Game.ChatsManager.GetOnlineChatsNumber() > 0 || Game.SwipesManager.GetPendingMatchesNumber() > 0;

    static IEnumerable<CharacterInfo> OtherMatches() => Game.SwipesManager.GetPendingMatches().Select(match => match.Character)
        .Concat(Game.ChatsManager.GetChattableCharacters())
        .Take(Game.GameBalance.GeneralSettings.MaxChattableCharactersInMatchView);

    TapButton Face(CharacterInfo other)
    {
        var icon = new LoadableIcon(corner: Look.Corner).SetupIcon(other).Square(192);
        var name = Ui.Label().Showing(() => other.CharNameShort).Clipped().Centered();
        return Ui.Tap(Choose, Ui.Column(12, [icon, name])).Sized(width: 192).Named(other.Id);

        void Choose()
        {
            if (icon.State == LoadingState.Ready && !_isLeaving)
                ToNewChat(other).Forget();
        }
    }

    async Task ToNewChat(CharacterInfo other)
    {
        _isLeaving = true;
        Interactable = false;
        using var opening = new ChatOpening(other, nameof(CharWentOfflinePopup));
        opening.CompleteMatch("char_went_offline_popup");
        if (await opening.Load() is { } content)
            LeaveChat(then: () => opening.Open(content));
        else
            LeaveChat();
    }

    /// <param name="then">Without it, on to the deck, or to the chats once nobody is left to meet.</param>
    void LeaveChat(Action? then = null)
    {
        _isLeaving = true;
        OnHide += Game.ScreenManager.CloseScreenIfExists<ChatScreen>;
        OnHide += then ?? GoOn;
        CloseScreen();

        static void GoOn()
        {
            Game.ScreenManager.CloseScreensExceptMain();
            if (Game.SwipesManager.IsAnybodyLeftToMeet())
                Game.MainNavigationBar.ToSwipes();
            else
                Game.MainNavigationBar.ToChats();
        }
    }

    void RefreshAdButton()
    {
        _watchAd.Showing($"+{Game.AdManager.GetReward(Placement)}");
        _watchAd.IsActive = Game.AdManager.IsPlacementReadyAndAvailable(Placement);
    }

    async Task ToVideoAd()
    {
        var gems = await Game.AdManager.WatchForGems(Placement, "char_went_offline_popup");
        gems.Fly();
        RefreshAdButton();
    }

    void ShowLanguageChangePopupIfNeeded()
    {
        if (!_isLeaving)
            ChatPopupHelper.ProposeEnglishIfStoryGoesOn(_character);
    }
}
