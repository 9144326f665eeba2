namespace Velvetine;

/// <summary>A match that costs nothing: two faces on one ticket, and a button to say hello.</summary>
public class MatchScreen : BaseMatchScreen
{
    public MatchScreen(CharacterInfo character) : this(character, "match") { }

    /// <param name="texts">What the keys of its three lines begin with.</param>
    protected MatchScreen(CharacterInfo character, string texts) : base(character) => Content.Children = [
        Ui.CenteredColumn(12, [
            Ui.Label($"{texts}_overline").Colored(Look.Butter),
            Ui.Banner($"{texts}_title"),
        ]).DockTop(196, Look.Margin),
        new MatchTicket(character).Pin(Align.Center, y: 26),
        Ui.Column(36, [
            Ui.Body($"{texts}_text").Soft().Centered(),
            Ui.Button("match_start_chat", StartConversation).WithIcon(Icons.ChatCircle).Tall().AsWayOut(),
        ]).AsMainAction(),
    ];

    public static MatchScreen For(CharacterInfo character) =>
        Game.SwipesManager.IsBlindDateByCharId(character.Id) ? new BlindMatchScreen(character)
        : character.IsHot ? new HotMatchScreen(character)
        : new MatchScreen(character);
}

/// <summary>The match with a hot character, whose flames are on the ticket.</summary>
public sealed class HotMatchScreen(CharacterInfo character) : MatchScreen(character, "match_hot");

/// <summary>The match that shows who the blind date is.</summary>
public sealed class BlindMatchScreen(CharacterInfo character) : MatchScreen(character, "match_blind");
