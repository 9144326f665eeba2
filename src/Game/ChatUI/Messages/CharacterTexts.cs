namespace Velvetine;

/// <summary>Texts that speak of a character.</summary>
public static class CharacterTexts
{
    /// <summary>Fills the text's "name" with the character's short one.</summary>
    public static TextLocalizer Naming(this TextLocalizer text, CharacterInfo character) =>
        text.Filling("name", character.CharNameShort);
}
