namespace Velvetine.Play;

// What counts down, and what answers a finger in a way of its own.
public sealed partial class GalleryScreen
{
    static Row Timers() => Ui.Row(Look.Gap, [
        new TimerTag().Launch(In(TimeSpan.FromHours(53))),
        new TimerTag().Launch(In(TimeSpan.FromMinutes(20))),
        Ui.Label().With(label => new LocalizedTimer(label) { Mode = TimerMode.Canonical }.Launch(In(TimeSpan.FromHours(3)))),
        Ui.Label().With(new TimerWidthSetter(TimeSpan.FromMinutes(59.9)))
            .With(label => new LocalizedTimer(label).Launch(In(TimeSpan.FromSeconds(75)))),
        Ui.Spring(),
        Online(Cast.Character("mei")),
    ]);

    static Node Online(CharacterInfo character)
    {
        Game.ChatsManager.InitChat(character.Id);
        var indicator = new OnlineIndicator().With(self => self.UpdateState(character));
        return Ui.Stack([new LoadableIcon().SetupIcon(character), indicator]).Square(136);
    }

    static Grid Cooldown()
    {
        var button = Ui.VideoButton("", Nothing).Showing("Ansehen");
        var cooldown = new ButtonWithCooldown(button);
        button.Clicked += () => cooldown.SetTimeLeft(TimeSpan.FromSeconds(5), TimeSpan.FromSeconds(5));
        cooldown.SetTimeLeft(TimeSpan.FromSeconds(12), TimeSpan.FromSeconds(30));
        return Ui.Grid(2, [cooldown, Button("Weiterlesen", Tone.Cherry).Holding(new SurroundingParticlesController())]);
    }

    static Text Links() => Ui.Small().Soft().With(new TextLinksProcessor())
        .Showing("Es gelten die <link=\"terms\"><u>Bedingungen</u></link> und der <link=\"policy\"><u>Datenschutz</u></link>.");

    static Grid Toys() => Ui.Grid(4, [
        Effect(new FlippableTile(Ui.Seat(Ui.Icon(Icons.Question, 96)), Ui.Card(Ui.Icon(Icons.MusicNotes, 96))),
            tile => tile.Flip(tile.IsCoverVisible ? 180 : 0, 0.3f)),
        Effect(Ui.Seat(Ui.Icon(Icons.Gift, 96)).Holding(new Badge { Count = 1 }), Count),
        Held(Ui.Seat(Ui.Icon(Icons.HandTap, 96))),
        Ui.Stack([Ui.Card(Ui.Icon(Icons.HandSwipeRight, 96)).With(Returning(new DragHandler()))]),
    ]);

    static ResizeOnSelectGroup Plans() =>
        new([.. new[] { 7, 30, 90, 365 }.Select(days => new Choice(Ui.Heading().Showing($"{days} Tage").Centered()))]);

    static Func<TimeSpan> In(TimeSpan span)
    {
        var end = Game.TimeManager.UtcNow + span;
        return () => end - Game.TimeManager.UtcNow;
    }

    static void Count(Plate plate) => plate.GetAll<Badge>().Single().With(badge => badge.Count = (badge.Count + 1) % 3);

    static HoldableButton Held(Plate plate)
    {
        var button = new HoldableButton().Holding(plate);
        button.OnStartedHolding += () => plate.Tone = Tone.Mint;
        button.OnFinishedHolding += () => plate.Tone = Tone.Seat;
        return button;
    }

    static DragHandler Returning(DragHandler handler)
    {
        handler.OnEndDrag += _ => handler.After(1.5, handler.Reset);
        return handler;
    }
}
