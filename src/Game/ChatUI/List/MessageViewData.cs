namespace Velvetine;

/// <summary>One row of the chat's list. Only a message's row has a message.</summary>
public readonly record struct MessageViewData(MessageViewType Type, ChatHistoryManager.Message? Message = null)
{
    public static MessageViewData Of(ChatHistoryManager.Message message) => new(MessageViewType.Message, message);
}

public enum MessageViewType { Message, Typing, Loading }
