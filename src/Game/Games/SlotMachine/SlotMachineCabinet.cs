namespace Velvetine;

/// <summary>The machine itself: its keeper, its sign and three drums that stop one after the other.</summary>
public sealed class SlotMachineCabinet : Node
{
    const int FullRotationsBase = 5, FullRotationsAdded = 2;
    const float SpinTimeBase = 5, SpinTimeAdded = 1, HopGap = 0.08f, ClosedAlpha = 0.2f;

    /// <summary>By result: the free spin, the six prizes, and an odd sock that never wins.</summary>
    static readonly string[] SymbolNames = ["encore", "cherries", "rose", "letter", "toast", "mask", "jackpot", "sock"];

    readonly Keeper _keeper;
    readonly SpinningDrum[] _drums;
    readonly Lever _lever;
    readonly Node _title, _lastWin, _window;
    readonly Text _lastWinGems;
    readonly GameBanner _result, _closed;
    readonly WinningHearts _hearts;

    public SlotMachineCabinet()
    {
        Sprite[] symbols = [.. SymbolNames.Select((_, index) => SymbolOf(index))];
        _drums = [Drum(column: 0, shown: 2), Drum(column: 1, shown: 5), Drum(column: 2, shown: 1)];
        Children = [
            GameArt.Piece("slot-back").At(96, 96),
            _keeper = new Keeper("viktor", width: 570, cut: 570).At(299, 226),
            _window = Ui.Stack(_drums),
            GameArt.Piece("slot-front").At(96, 96),
            _lever = new Lever().At(1012, 786),
            new Plate(Tone.Paper with { Fill = Color.Clear }, 0).Sized(780, 148).At(186, 774).Holding(
                _title = Ui.CenteredColumn(0, [
                    Ui.Title("luckyslots_title").OneLine(), Ui.Small("luckyslots_joke").Soft().OneLine(),
                ]),
                _lastWin = Ui.CenteredRow(16, [
                    Ui.Heading("luckyslots_last_win").Soft(), Ui.Amount(Art.Gem, _lastWinGems = Ui.Title().OneLine()),
                ])),
            _hearts = new WinningHearts(),
            _result = new GameBanner().At(96, 892),
            _closed = new GameBanner().At(96, 892),
        ];

        SpinningDrum Drum(int column, int shown) =>
            new SpinningDrum(DrumShape.Reel, symbols, shown).Sized(240, 440).At(208 + 248 * column, 986);
    }

    /// <summary>Where winnings come out.</summary>
    public Vector2 Chute => _drums[1].Center;

    public static Sprite SymbolOf(int index) => GameArt.Named($"symbol-{index}-{SymbolNames[index]}");

    /// <summary>Three of a kind for a win. A loss never has one symbol on the first and on the last drum.</summary>
    public static int[] RowFor(int result)
    {
        if (result != SlotMachineConfig.LossIndex)
            return [result, result, result];

        int[] row = [AnySymbol(), AnySymbol(), AnySymbol()];
        if (row[^1] == row[0])
            row[^1] = AdditionalMath.Cycle(row[^1] - 1, SymbolNames.Length);
        return row;

        static int AnySymbol() => Rng.Range(0, SymbolNames.Length);
    }

    /// <summary>The sign says the machine's name until there is a last win.</summary>
    public void ShowLastWin(int gems)
    {
        _title.IsActive = gems <= 0;
        _lastWin.IsActive = gems > 0;
        _lastWinGems.Value = gems.Grouped();
    }

    /// <summary>Closing waits until the last result has been read.</summary>
    public void SetClosed(bool isClosed)
    {
        var alpha = isClosed ? ClosedAlpha : 1;
        var banner = isClosed ? _closed.Saying("luckyslots_closed".Localize()).ComeIn() : _closed.GoOut();
        banner.With(_window.Fade(alpha, GameBanner.FadeSeconds)).With(_lastWin.Fade(alpha, GameBanner.FadeSeconds))
            .Delay(isClosed ? GameBanner.FlashSeconds : 0);
    }

    /// <summary>Ends when the last drum stands.</summary>
    public Tween SpinWithResult(int result)
    {
        _lever.Pull();
        Tween[] spins = [
            .. RowFor(result).Select((symbol, i) =>
                _drums[i].Spin(symbol, FullRotationsBase + i * FullRotationsAdded, SpinTimeBase + i * SpinTimeAdded)),
        ];
        GameSound.DuckMusic(spins[^1].Duration);
        return spins[^1];
    }

    public void AnimateSpinResult(int result, int multiplier)
    {
        var isJackpot = result == SlotMachineConfig.JackpotIndex;
        _result.Saying(WordsFor(result, multiplier), isButter: isJackpot).Flash();
        if (result == SlotMachineConfig.LossIndex)
        {
            _keeper.React(Pose.Sad);
            return;
        }

        GameSound.SlotWin.Play();
        _keeper.React(isJackpot ? Pose.Surprised : Pose.Happy);
        foreach (var (index, drum) in _drums.Index())
            drum.Hop().Delay(index * HopGap);
        if (isJackpot)
            _hearts.Drop();
    }

    static string WordsFor(int result, int multiplier) => result switch
    {
        SlotMachineConfig.LossIndex => "luckyslots_fail".Localize(),
        SlotMachineConfig.FreeSpinIndex => "luckyslots_free_spin".Localize(),
        SlotMachineConfig.JackpotIndex => $"{"luckyslots_jackpot".Localize()} ×{multiplier}",
        _ => $"×{multiplier}",
    };
}
