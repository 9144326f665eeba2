namespace Velvetine;

/// <summary>A row of <see cref="CharactersDebug"/>.</summary>
public sealed class CharacterDebugComponent : TapButton
{
    readonly CharacterInfo _character;

    public CharacterDebugComponent(CharacterInfo character)
        : base(() => Game.SwipesManager.AddCharacterToTopQueue(character, isSaveBlindDate: false))
    {
        _character = character;
        var type = character.IsUltimate ? "Ultimate" : $"{character.CharacterType}";
        Children = [
            Ui.Seat(Ui.Row(Look.Gap, [
                CheatUi.Words($"{character.Id} \n ({character.SexTag} | {type})").Grow(),
                CheatUi.Words($"{character.GroupId}\nChapters: {character.ChaptersAmount}").Soft().ShownIf(character.IsPlayable),
            ])),
        ];
    }

    public bool Matches(string query) =>
        _character.Id.Contains(query, StringComparison.OrdinalIgnoreCase)
        || _character.GroupId.Contains(query, StringComparison.OrdinalIgnoreCase)
        || _character.SexTag == query;
}
