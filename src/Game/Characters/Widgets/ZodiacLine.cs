namespace Velvetine;

/// <summary>A character's sign with its icon; hidden for one who has none.</summary>
public sealed class ZodiacLine : Row
{
    public ZodiacLine(CharacterInfo character, bool mentionsLgbt = false)
    {
        Spacing = 12;
        IsActive = character.Zodiac != null;
        if (character.Zodiac is not { } sign)
            return;

        Children = [
            Ui.Icon(sign.Icon).Colored(Look.Cherry),
            Ui.Strong().Soft().Showing(Words(sign, mentionsLgbt && character.IsLgbt)),
        ];
    }

    public static string Words(Zodiacs sign, bool isLgbt) =>
        sign.LocalizationKey.Localize() + (isLgbt ? $", {"card_lgbt".Localize()}" : "");
}
