namespace Velvetine.Play;

/// <summary>The developers' program: plays scripts against the real game, and shows its screens.</summary>
static class Program
{
    static int Main(string[] arguments)
    {
        try
        {
            switch (arguments)
            {
                case [GameProcess.Option]:
                    Performer.Run();
                    return 0;
                case ["--screens", var folder, .. var filter]:
                    ScreenSamples.TakePictures(folder, filter.FirstOrDefault(""));
                    return 0;
                case ["--screen", var name]:
                    ScreenSamples.ShowInWindow(name);
                    return 0;
                case ["--wander", var steps, "--seed", .. var seeds]:
                    return Wander(Number(steps), [.. seeds.Select(Number)]) ? 0 : 1;
                case ["--month", var player, .. var options]:
                    return Month.Print(MonthOptions.Parse(player, options)) ? 0 : 1;
                case ["--gallery"]:
                    GalleryWindow.Run();
                    return 0;
                default:
                    return Play(PlayOptions.Parse(arguments)) ? 0 : 1;
            }
        }
        catch (Exception e) when (e is LaunchException or WindowException or PlayException or IOException)
        {
            Console.Error.WriteLine(e.Message);
            return 2;
        }
    }

    static bool Play(PlayOptions options)
    {
        if (options.Script is null)
        {
            DeveloperWindow.Run(options.Launch, options.KeepsData, DatingGame.CreateScene);
            return true;
        }

        using var director = new Director(options);
        return director.Play(options.Script).GetAwaiter().GetResult();
    }

    static bool Wander(int steps, int[] seeds)
    {
        var unseen = ScreensRegistry.Classes.ToHashSet();
        var hasPassed = true;
        foreach (var seed in seeds)
        {
            try
            {
                var seen = Wanderer.Walk(steps, seed);
                unseen.ExceptWith(seen);
                Console.WriteLine($"Seed {seed}: {steps} steps through {seen.Count} screens");
            }
            catch (PlayException failure)
            {
                Console.WriteLine(failure.Message);
                hasPassed = false;
            }
        }
        Console.WriteLine($"Never seen: {string.Join(", ", unseen.Select(screen => screen.Name))}");
        return hasPassed;
    }

    internal static int Number(string word) =>
        int.TryParse(word, out var number) ? number : throw new LaunchException($"\"{word}\" is not a whole number");
}
