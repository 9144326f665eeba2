namespace Velvetine;

/// <summary>The theme's garlands, laid over the top edge of a tray. One that two themes share stays in place.</summary>
public sealed class ChatThemeDecor : Node
{
    const float StripHeight = 80;

    public ChatThemeDecor()
    {
        BlocksTouches = false;
        this.DockTop(-StripHeight * 0.6f).Sized(height: StripHeight)
            .Themed((_, theme) => Children = [.. theme.OptionButtonDecorConfigItems.Select(Decoration)]);
    }

    Node Decoration(ChatThemeDecorConfig decor) =>
        Children.FirstOrDefault(child => child.Name == decor.id)
        ?? new Image(ChatThemeConfig.Picture(decor.path)).Named(decor.id);
}
