using System.Runtime.InteropServices;

namespace Velvetine.Tests;

/// <summary>The program that <see cref="KilledWhileSavingTests"/> starts: it saves for ever and prints each success.</summary>
static class SaveLoop
{
    const int FileSizeLimit = 1, FileTooLargeSignal = 25, Ignore = 1;

    static void Main(string[] args)
    {
        var storage = new Storage(args[0]);
        var diskFillsUp = bool.Parse(args[1]);
        for (var attempt = 0; ; attempt++)
        {
            var ledger = storage.GetOrNew<Ledger>();
            ledger.count++;
            storage.GetOrNew<Ledger>(".goods").count = ledger.count;
            ledger.ballast = Convert.ToHexString(new Random(attempt).GetItems<byte>([1, 2, 3, 4], 20_000));

            if (diskFillsUp)
                FailHalfWay(storage);
            if (!storage.Save())
                return;
            Console.WriteLine(ledger.count);
        }
    }

    static void FailHalfWay(Storage storage)
    {
        signal(FileTooLargeSignal, Ignore);
        setrlimit(FileSizeLimit, [3000, -1]);
        if (storage.Save())
            throw new InvalidOperationException("A write that was cut short counts as done");
        setrlimit(FileSizeLimit, [-1, -1]);
    }

    [DllImport("libc")]
    static extern int setrlimit(int resource, long[] limits);

    [DllImport("libc")]
    static extern nint signal(int number, nint handler);

    public sealed class Ledger
    {
        public int count;
        public string ballast = "";
    }
}
