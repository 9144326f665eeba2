using Velvetine.Bench;

// Runs the benchmarks whose names are given, or all that take no more than a few minutes.
var benchmarks = typeof(Benchmark).Assembly.GetTypes()
    .Where(type => type.IsSubclassOf(typeof(Benchmark)) && !type.IsAbstract)
    .Select(type => (Benchmark)Activator.CreateInstance(type)!)
    .Where(benchmark => args is [] ? !benchmark.RunsOnlyByName : args.Any(benchmark.IsCalled))
    .OrderBy(benchmark => benchmark.Name)
    .ToList();

if (benchmarks.Count == 0)
{
    Console.Error.WriteLine($"No benchmark is called {string.Join(" or ", args)}.");
    return 1;
}

foreach (var benchmark in benchmarks)
{
    Console.WriteLine(benchmark.Name);
    try
    {
        benchmark.Run();
    }
    catch (WindowException exception)
    {
        Console.WriteLine($"  skipped: {exception.Message}");
    }
}
return 0;
