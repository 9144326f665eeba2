namespace Velvetine;

/// <summary>The twelve signs in the order of the year. A pick goes into the profile at once.</summary>
public sealed class ZodiacSelector : Grid
{
    static readonly Zodiacs[] Signs = [
        Zodiacs.Aries, Zodiacs.Taurus, Zodiacs.Gemini, Zodiacs.Cancer, Zodiacs.Leo, Zodiacs.Virgo,
        Zodiacs.Libra, Zodiacs.Scorpio, Zodiacs.Sagittarius, Zodiacs.Capricorn, Zodiacs.Aquarius, Zodiacs.Pisces,
    ];

    public ZodiacSelector(Action picked)
    {
        Choices = new(sign =>
        {
            Game.Player.Zodiacs = sign;
            Game.AnalyticsController.SendEvent(EventNames.ZodiacChoose, ParameterNames.Zodiac, $"{sign}");
            picked();
        });
        Columns = 3;
        Spacing = Look.Gap;
        Children = [.. Signs.Select(sign => Choices.Add(sign, Tile(sign)))];
    }

    public ChoiceSet<Zodiacs> Choices { get; }

    static Choice Tile(Zodiacs sign) => new Choice(Ui.CenteredColumn(Look.Gap, [
        Ui.Icon(sign.Icon, 112).Colored(tone => tone.IsLight ? Look.Cherry : tone.Text),
        Ui.Label(sign.LocalizationKey).OneLine(),
    ]).Fill(Look.Gap)).Sized(height: 280);
}
