namespace Velvetine.Play;

/// <summary>Who plays, and for how long. The seed also decides on which day of the events' rota the game is installed.</summary>
public sealed record MonthOptions(Persona Player, int Seed = 1, int Days = 30)
{
    const string Usage = "Usage: Play --month casual|keen|payer [--seed N] [--days N] [--data DIR]";

    /// <summary>Gets a copy of the data folder as the last day leaves it.</summary>
    public string? DataFolder { get; init; }

    public static MonthOptions Parse(string player, string[] arguments)
    {
        var persona = Persona.All.FirstOrDefault(it => it.Name == player) ?? throw new LaunchException(Usage);
        return arguments.Chunk(2).Aggregate(new MonthOptions(persona), (options, pair) => pair switch
        {
            ["--seed", var seed] => options with { Seed = Program.Number(seed) },
            ["--days", var days] when Program.Number(days) > 0 => options with { Days = Program.Number(days) },
            ["--data", var folder] when Directory.Exists(folder) && Directory.GetFileSystemEntries(folder) is not [] =>
                throw new LaunchException($"{folder} is not empty"),
            ["--data", var folder] => options with { DataFolder = folder },
            _ => throw new LaunchException(Usage),
        });
    }
}
