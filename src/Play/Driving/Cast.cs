namespace Velvetine.Play;

/// <summary>The characters of the running game, for tests and samples that know whom they want.</summary>
public static class Cast
{
    public static CharacterInfo Character(string id) =>
        Game.GameBalance.Characters.GetCharInfoById(id) ?? throw new PlayException($"Nobody is called {id}");
}
