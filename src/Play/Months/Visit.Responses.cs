namespace Velvetine.Play;

// What a player says to whatever they have not asked for.
public sealed partial class Visit
{
    static readonly string[] Formalities = ["store_dialog_pay", "Robin Vale"];
    static readonly string[] Hints = ["card_hint_ok", "profile_hint_ok"];

    static readonly string[] Gifts = ["reward_collect", "daily_claim", "bind_reward_collect", "reconversion_offer_pack_free"];
    static readonly string[] Videos = ["ads_watch", "ads_watch_and_collect", "watchAd"];

    static readonly string[] WaysOut = [
        "notifs_continue", "popup_gdpr_ok", "rate_us_later", "yes", "close", "back", "leave_btn", "cancel_button",
        "btn_continue", "match_start_chat",
    ];

    readonly HashSet<(BaseScreen, string)> _accepted = [];
    readonly HashSet<Type> _boughtFrom = [];

    /// <summary>Something lies above all screens, or holds all input back.</summary>
    bool IsCovered => Game.Instance.Node.Children.Any(node => node is AdvertPanel or SystemDialog)
        || Game.Find<UiBlocker>() is { IsBlockerActive: true }
        || (Top is MainScreenVN { CurrentTab: { } tab } && tab.Children.Any(node => node is ChatsHint));

    bool IsInterrupted =>
        Top is PopupScreen or CeremonyScreen or DialogRewardScreen or ChatStoryCompletedScreen or LuckyChanceScreen;

    /// <summary>One step on the way back from the top screen, taking along what this player would. Adverts are sat out.</summary>
    public void Respond()
    {
        if (Game.Instance.Node.Children.OfType<SystemDialog>().LastOrDefault() is { } dialog)
            TouchOneOf(dialog, Formalities);
        if (IsCovered || Top is not { } top || top is InitialScreen)
            return;

        if (IsInterrupted && (Accept(top, player.WatchesVideos ? Videos : []) || Accept(top, Gifts) || Buy(top)))
            return;
        if (top is CutsceneScreen && Talker.NextTouch() is { } turn)
            TryTouch(turn.Name, [turn]);
        else if (top is StoreScreen or ActivitiesScreen && Game.MainNavigationBar.IsShown)
            TryTouch("nav_swipes", Find("nav_swipes"));
        else if (top is not MainScreenVN && !TouchOneOf(top, WaysOut) && !DismissHint() && top is PopupScreen)
            TryTouch("its first button", [.. Elements.Shown(top).OfType<PlateButton>()]);
    }

    static List<Node> On(Node root, string name) =>
        Elements.Exactly(name, root).FindAll(node => node.IsInteractableInHierarchy);

    bool TouchOneOf(Node root, string[] names) => names.Any(name => TryTouch(name, On(root, name)));

    /// <summary>Each once: a button that stays after its touch must not hold the player for ever.</summary>
    bool Accept(BaseScreen screen, string[] names) => names.Any(name =>
        !_accepted.Contains((screen, name)) && TryTouch(name, On(screen, name)) && _accepted.Add((screen, name)));

    /// <summary>Once a visit from each kind of offer, as one purchase tends to bring the next.</summary>
    bool Buy(BaseScreen screen) => player.Pays && !_boughtFrom.Contains(screen.GetType())
        && TryTouch("the price", [.. Elements.Shown(screen).OfType<TapButton>().Where(IsOnSale)])
        && _boughtFrom.Add(screen.GetType());

    static bool IsOnSale(TapButton button) => button is { IsForMoney: true, IsInteractableInHierarchy: true };

    bool DismissHint() => TouchOneOf(Stage.Root, Hints);
}
