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
                case ["--wander", var steps, "--seed", var seed] when int.TryParse(steps, out var count) && int.TryParse(seed, out var from):
                    Console.WriteLine(Wanderer.Walk(count, from));
                    return 0;
                case ["--gallery"]:
                    GalleryWindow.Run();
                    return 0;
                default:
                    using (var director = new Director(PlayOptions.Parse(arguments)))
                        return director.Play().GetAwaiter().GetResult() ? 0 : 1;
            }
        }
        catch (Exception e) when (e is LaunchException or WindowException or PlayException or IOException)
        {
            Console.Error.WriteLine(e.Message);
            return 2;
        }
    }
}
