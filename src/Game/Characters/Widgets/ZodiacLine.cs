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

        var lgbt = mentionsLgbt && character.IsLgbt ? $", {"card_lgbt".Localize()}" : "";
        Children = [
            Ui.Icon(sign.Icon).Colored(Look.Cherry),
            Ui.Strong().Soft().Showing(sign.LocalizationKey.Localize() + lgbt),
        ];
    }
}
