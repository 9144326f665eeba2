namespace Velvetine.Play;

/// <summary>One player's first weeks, from an empty data folder, on the shipped settings and through real input.</summary>
public sealed class Month : IDisposable
{
    const int InstallHour = 19, RotaDays = 21;

    readonly MonthOptions _options;
    readonly Random _random;
    readonly DateTime _firstDate;

    public Month(MonthOptions options)
    {
        _options = options;
        _random = new Random(options.Seed);
        _firstDate = HeadlessHost.DefaultStart.ToLocalTime().Date.AddDays((options.Seed - 1) % RotaDays);
        Game = TestGame.Start(new TestSetup
        {
            IsQuiet = false,
            IsNewPlayer = true,
            Seed = options.Seed,
            StartUtc = _firstDate.AddHours(InstallHour).ToUniversalTime(),
            Adverts = AdvertMode.Normal,
            Notifications = AuthorizationStatus.NotDetermined,
        });
    }

    public TestGame Game { get; }

    public Diary Diary { get; } = new();

    /// <summary>False when a fault has ended the month.</summary>
    public static bool Print(MonthOptions options)
    {
        try
        {
            using var month = new Month(options);
            month.Play(Console.WriteLine);
            Console.WriteLine($"\n{new MonthReport(month.Diary)}");
            return true;
        }
        catch (PlayException failure)
        {
            Console.WriteLine(failure.Message);
            return false;
        }
    }

    /// <exception cref="PlayException">Something went wrong; the message holds the visit's last clicks.</exception>
    public void Play(Action<Day>? afterDay = null)
    {
        for (var number = 1; number <= _options.Days; number++)
        {
            var day = Diary.BeginDay(_firstDate.AddDays(number - 1));
            foreach (var hour in _options.Player.Hours.Where(hour => number > 1 || hour >= InstallHour))
                Come(day.Date.AddHours(hour).AddMinutes(_random.Next(50)));
            afterDay?.Invoke(day);
        }
        if (_options.DataFolder is { } folder)
            Game.Restart(meanwhile: () => Copy(Game.DataFolder, folder), waitsForStart: false);
    }

    public void Dispose() => Game.Dispose();

    static void Copy(string from, string to)
    {
        Directory.CreateDirectory(to);
        foreach (var file in Directory.GetFiles(from))
            File.Copy(file, Path.Combine(to, Path.GetFileName(file)));
    }

    void Come(DateTime time)
    {
        var isFirst = !Diary.Sessions.Any();
        var pause = time.ToUniversalTime() - Time.DeviceUtcNow;
        if (!isFirst && _random.Next(6) == 0)
            Game.Kill(pause, waitsForStart: false);
        else if (!isFirst)
            Game.Restart(pause, waitsForStart: false);

        new Visit(Game, _options.Player, Diary, _random).Play(isFirst ? Habits.SignUp : null);
    }
}
