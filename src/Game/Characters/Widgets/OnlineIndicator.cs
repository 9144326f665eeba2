namespace Velvetine;

/// <summary>The dot on a character's picture: mint while they are online, faint while the chat waits for something.</summary>
public sealed class OnlineIndicator : Node
{
    const float Ring = 6;

    readonly Shape _dot = new(Look.Mint, Corners.Full);

    public OnlineIndicator(float size = 40)
    {
        Children = [new Shape(Color.Clear, Corners.Full).Colored(tone => tone.Fill), _dot.Fill(Ring)];
        this.Square(size).Pin(Align.BottomRight, -Ring, -Ring).Floating().Hidden();
    }

    public void UpdateState(CharacterInfo character)
    {
        var state = Game.ChatsManager.GetCharacterState(character);
        _dot.Color = state == ChatState.Online ? Look.Mint : Look.Faint;
        IsActive = state is ChatState.Online or ChatState.Inactive
            || Game.ChatsManager.IsStoryCompletionRewardOwed(character);
    }
}
