namespace Velvetine;

/// <summary>A character's name in the given style, and a blank in its place until the texts have arrived.</summary>
public sealed class CharacterNameField : Node
{
    readonly Text _name;
    readonly Shape _blank;
    CharacterInfo? _character;

    public CharacterNameField(Text style)
    {
        Children = [
            _name = style.Clipped().Hidden(),
            _blank = new Shape(Color.Clear, Corners.Full) { CatchesTouches = false }.Colored(tone => tone.Well)
                .Sized(200, style.FontSize * 0.7f).Pin(Align.Left),
        ];
        MinHeight = style.FontSize * style.LineHeight;
        Destroyed += Release;
    }

    /// <summary>Keeps the name of a blind date secret.</summary>
    public bool ChecksBlindDate { get; init; }

    public bool UsesShortName { get; init; }

    public CharacterNameField Init(CharacterInfo character)
    {
        Release();
        _character = character;
        character.OnLocalizedInfoUpdated += Refresh;
        Refresh();
        return this;
    }

    public void Release()
    {
        _character?.OnLocalizedInfoUpdated -= Refresh;
        _character = null;
    }

    void Refresh()
    {
        if (_character is not { } character)
            return;
        _name.IsActive = character.IsLocalizedInfoLoaded;
        _blank.IsActive = !character.IsLocalizedInfoLoaded;
        var isSecret = ChecksBlindDate && Game.SwipesManager.IsBlindDateByCharId(character.Id);
        var name = UsesShortName ? character.CharNameShort : character.CharName;
        _name.Showing(isSecret ? "blind_date_name".Localize() : name);
    }
}
