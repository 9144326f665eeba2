namespace Velvetine;

/// <summary>Lies over the chat and swallows touches while anybody holds a block.</summary>
public sealed class ChatInputBlocker : Node
{
    int _blocks;

    public void BlockChatInput()
    {
        _blocks++;
        CatchesTouches = true;
    }

    public void UnblockChatInput()
    {
        _blocks = Math.Max(0, _blocks - 1);
        CatchesTouches = _blocks > 0;
    }

    public void BlockForSeconds(float seconds)
    {
        BlockChatInput();
        After(seconds, UnblockChatInput);
    }
}
