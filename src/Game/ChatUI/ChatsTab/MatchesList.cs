namespace Velvetine;

/// <summary>The strip of matches whose chat has yet to begin. It takes no room while there are none.</summary>
public sealed class MatchesList : Node
{
    const float StripHeight = 380, EmptyHeight = 8;

    readonly RecyclingList _scroll;
    List<(CharacterInfo Character, PendingMatch Match)> _matches = [];

    public MatchesList()
    {
        _scroll = new RecyclingList(() => _matches.Count, WidthAt, CardAt, Axis.Horizontal)
        {
            Spacing = Look.Gap,
            Padding = (Look.Margin, 12, Look.Margin, 0),
        };
        Children = [_scroll];
    }

    static SwipesManager Swipes => Game.SwipesManager;

    public void Refresh()
    {
        var before = _matches;
        _matches = [.. Swipes.GetPendingMatches()];
        _scroll.IsActive = _matches.Count > 0;
        PreferredHeight = _scroll.IsActive ? StripHeight : EmptyHeight;
        _scroll.Reload(isInOrder: _matches.SequenceEqual(before));
    }

    protected override void OnEnable() => Swipes.OnPendingMatchesNumChanged += Refresh;

    protected override void OnDisable() => Swipes.OnPendingMatchesNumChanged -= Refresh;

    /// <summary>A match whose story won't load stays in the strip.</summary>
    static async Task AcceptMatch(CharacterInfo character)
    {
        if (Game.ChatsManager.IsChatLoading)
            return;

        using var opening = new ChatOpening(character, nameof(OpenMatchButton));
        if (await opening.Load() is not { } content)
            return;

        opening.CompleteMatch("chat_list");
        opening.Open(content);
    }

    float WidthAt(int index) => OpenMatchButton.WidthFor(_matches[index].Character);

    OpenMatchButton CardAt(int index) => _scroll.Reuse(() => new OpenMatchButton(match => AcceptMatch(match).Forget()))
        .SetupMatchButton(_matches[index].Character, _matches[index].Match);
}
