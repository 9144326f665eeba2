namespace Velvetine;

/// <summary>Stands at the top while an earlier chapter is on its way.</summary>
public sealed class ChatLoadingMessage : ChatObject
{
    public ChatLoadingMessage() : base(Align.Bottom) => Children = [new Spinner(72)];
}
