namespace Velvetine;

/// <summary>Counts on a wall's toggle those whom the player has not looked at, and one more until the first visit.</summary>
public sealed class ViewedCharacterBadgeNotifier(
    CharactersTab tab, CharactersTabId wall, ViewedCharactersManager viewed, Func<IEnumerable<CharacterInfo>> characters)
    : Component
{
    public int Count() =>
        (CharactersTab.VisitsOf(wall) == 0 ? 1 : 0) + characters().Count(character => !viewed.IsViewed(character));

    protected override void OnEnable()
    {
        Game.SwipesManager.OnAnyCharacterMatched += RefreshFor;
        tab.OnWallVisited += Refresh;
        viewed.OnViewedCharactersChanged += Refresh;
        Game.GameBalance.Characters.OnCharactersListChanged += Refresh;
        Game.Player.OnPreferredGenderChanged += RefreshFor;
        Refresh();
    }

    protected override void OnDisable()
    {
        Game.SwipesManager.OnAnyCharacterMatched -= RefreshFor;
        tab.OnWallVisited -= Refresh;
        viewed.OnViewedCharactersChanged -= Refresh;
        Game.GameBalance.Characters.OnCharactersListChanged -= Refresh;
        Game.Player.OnPreferredGenderChanged -= RefreshFor;
    }

    void RefreshFor<T>(T _) => Refresh();

    void Refresh() => Node.Get<TabToggle>()?.Badge.Count = Count();
}
