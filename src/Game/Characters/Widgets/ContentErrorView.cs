namespace Velvetine;

/// <summary>Stands where something of a character should have arrived, and offers another try.</summary>
public sealed class ContentErrorView : Node
{
    public ContentErrorView(Action retry) => Children = [
        Ui.EmptyState(Ui.Icon(Icons.WifiSlash, 140).Soft(), "content_error_title", "content_error_text",
            Ui.Button("error_retry", retry).Medium()),
    ];
}
