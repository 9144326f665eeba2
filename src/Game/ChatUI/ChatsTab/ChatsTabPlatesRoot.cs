namespace Velvetine;

/// <summary>Holds the plates above the chats. Without one it takes no room.</summary>
public sealed class ChatsTabPlatesRoot : Column
{
    public ChatsTabPlatesRoot() => Attach(new WhileDiscounted(discount =>
        Ui.Column(0, [new DynamicDiscountPaidInteractivesChatsTabPlate(discount)])
            .Padded((Look.Margin, 0, Look.Margin, Look.Gap))));
}
