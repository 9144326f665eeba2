using Velvetine.Bench;

// dotnet run -c Release --project bench [-- NAME ...] runs the named benchmarks, or all of them.
var benchmarks = typeof(Benchmark).Assembly.GetTypes()
    .Where(type => type.IsSubclassOf(typeof(Benchmark)) && !type.IsAbstract)
    .Where(type => args.Length == 0 || args.Any(name => type.Name.StartsWith(name, StringComparison.OrdinalIgnoreCase)))
    .OrderBy(type => type.Name)
    .ToList();

if (benchmarks.Count == 0)
{
    Console.Error.WriteLine($"No benchmark is called {string.Join(" or ", args)}.");
    return 1;
}

foreach (var type in benchmarks)
{
    Console.WriteLine(type.Name);
    ((Benchmark)Activator.CreateInstance(type)!).Run();
}
return 0;
