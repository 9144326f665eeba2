namespace Velvetine;

/// <summary>The player and a character side by side, on a punched ticket for two.</summary>
public sealed class MatchTicket : Ticket
{
    const float PhotoCorner = 28;

    public MatchTicket(CharacterInfo character)
        : base(character.TypeTone, Look.CardCorner, stubSize: 236, StubSide.Bottom, notch: 30)
    {
        Rotation = 3;
        Shadow = Look.Lift;
        StubTone = Tone;
        IsCached = true;
        this.Sized(1056, 980);
        Body.Children = [
            Ui.Row(16, [
                new PlayerAvatar(PhotoCorner).Sized(488, 680),
                new LoadableIcon(LoadableIcon.IconType.Avatar, PhotoCorner).SetupIcon(character).Sized(488, 680),
            ]).Fill(32),
            new CharacterTypeIcon(64).Show(character).Pin(Align.TopRight, 56, 56),
        ];
        Stub.Children = [
            Ui.Row(Look.Gap, [
                Ui.Column(0, [
                    Ui.Title("match_ticket_title").OneLine(),
                    Ui.Body().Soft().OneLine().Showing(() => "match_ticket_text".Localize("name", character.CharNameShort)),
                ]).Grow(),
                Ui.Icon(Icons.Punched, 128).Colored(Look.Cherry).With(punch => punch.Rotation = -8),
            ]).Fill((44, 0)),
        ];
    }
}
