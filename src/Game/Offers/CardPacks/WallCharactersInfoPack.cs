namespace Velvetine;

/// <summary>One pack as an envelope with its cards sticking out: what is in it, or how many of them the player has met.</summary>
public sealed class WallCharactersInfoPack : Plate
{
    public const float PackHeight = 880;
    const float EnvelopeHeight = 340, LipHeight = 64, SealSize = 184;

    public WallCharactersInfoPack(CharacterPack pack) : base(Stock.Lilac, Look.CardCorner)
    {
        Pack = pack;
        ClipsChildren = true;
        Children = [
            new Curtain().ShownIf(pack.UltimateCount > 0),
            Fan = new CardFan(pack.Characters),
            new EnvelopeLip().DockBottom(EnvelopeHeight - 2).Sized(height: LipHeight),
            Ui.Plate(Tone.Paper, corner: 0, padding: (Look.Margin, 0), content: Ui.Column(28, [
                Ui.Row(Look.Gap, [
                    Ui.Column(0, [Ui.Title(pack.TitleKey).OneLine(), Description(pack).Soft().OneLine()]).Grow(),
                    pack.IsPurchased ? Ui.Button("char_pack_chat", StartChat) : Ui.Button("char_pack_more", ShowOffer),
                ]),
                pack.IsPurchased ? StartedChats() : Contents(pack),
            ]).Aligned(Align.Center)).DockBottom().Sized(height: EnvelopeHeight),
            ValueSeal(pack).Pin(Align.BottomRight, 16, EnvelopeHeight - 12).ShownIf(!pack.IsPurchased),
        ];
    }

    public CharacterPack Pack { get; }
    public CardFan Fan { get; }

    public static TextLocalizer Description(CharacterPack pack) =>
        Ui.Small(pack.Characters.Count is >= 2 and <= 4 ? "char_pack_title23" : "char_pack_title5")
            .Filling("num", pack.Characters.Count);

    public static Node ValueSeal(CharacterPack pack)
    {
        return new Redrawn<bool>(() => pack.IsWorthItsSeal, Seal).Square(SealSize);

        Node Seal(bool isTrue) => Ui.Seal(Ui.Words("char_pack_value", 46, Fonts.Bold, 0.95f)
            .Filling("coefficent", pack.Config.discountSize.AsPercent("0")), SealSize).Pin(Align.Center).ShownIf(isTrue);
    }

    public static Row Contents(CharacterPack pack) => Ui.Row(12, [
        Stories("ultimate", pack.UltimateCount),
        Stories("epic", pack.Characters.Count - pack.UltimateCount),
        Ui.Tray(new CurrencyItem(pack.Extra, Ui.Label())).Sized(height: 104).Grow(2).ShownIf(!pack.Extra.IsEmpty),
    ]);

    static Plate Stories(string kind, int count) => Ui.Tray(Ui.CenteredRow(6, [
        Ui.Icon(Art.Prop($"story-{kind}"), 72),
        Ui.Label($"char_pack_count_{kind}").Filling("num", count).OneLine(),
    ])).Sized(height: 104).Grow(3).ShownIf(count > 0);

    Plate StartedChats()
    {
        var bar = new GoalBar();
        bar.Show(Pack.Characters.Count - Pack.CharactersWithoutChat.Count, Pack.Characters.Count);
        return Ui.Plate(Tone.Paper, Ui.Row(Look.Gap, [Ui.Strong("char_pack_started"), bar.Grow()])).Sized(height: 104);
    }

    void ShowOffer() => Game.ScreenManager.Show(new CharactersCardsPackPurchasePopup(Pack));

    void StartChat()
    {
        if (Pack.CharactersWithoutChat is [_, ..] characters)
            Game.ScreenManager.Show(new MultipleMatchScreen(characters));
    }
}
