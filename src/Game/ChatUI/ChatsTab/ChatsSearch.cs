namespace Velvetine;

/// <summary>The bar in which the player types part of a name.</summary>
public sealed class ChatsSearch : Row
{
    const float ClearSize = 96;

    readonly Field _field = Ui.Field("chats_search", Icons.MagnifyingGlass).Sized(height: 124);
    readonly Node _clear, _cancel;

    public ChatsSearch()
    {
        Spacing = 12;
        Children = [
            Ui.Stack([
                _field,
                _clear = Ui.IconButton(Icons.X, Clear).AsIcon(ClearSize, Look.TabCorner).Toned(_ => Tone.Paper2)
                    .Named("chats_search_clear").Pin(Align.Right, 14).Hidden(),
            ]).Grow(),
            _cancel = Ui.GhostButton("cancel_button", ResetInputField).AsWayOut().Hidden(),
        ];
        _field.Padding = _field.Padding with { Right = ClearSize + Look.Gap };
        _field.FocusChanged += hasFocus => _cancel.IsActive |= hasFocus;
        _field.ValueChanged += query =>
        {
            _clear.IsActive = query != "";
            OnQueryChanged?.Invoke();
        };
    }

    public event Action? OnQueryChanged;

    public string Query => _field.Value.Trim();

    public void Unfocus() => _field.Unfocus();

    void Clear()
    {
        _field.Value = "";
        _field.Focus();
    }

    void ResetInputField()
    {
        _field.Value = "";
        _cancel.IsActive = false;
        Unfocus();
    }
}
