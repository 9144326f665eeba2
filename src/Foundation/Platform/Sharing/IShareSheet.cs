namespace Velvetine;

public enum ShareResult { Unknown, Done, Cancelled }

/// <summary>Lets the player pass a text and a picture on to another program.</summary>
public interface IShareSheet
{
    Task<ShareResult> Show(string text, Sprite? image);
}
