namespace Velvetine;

/// <summary>The kiss with which the player ended a wait.</summary>
public sealed class ChatBlowKissBubble : ChatObject
{
    public ChatBlowKissBubble() : base(Align.BottomRight) => Children = [
        new Plate(Tone.Kiss, OutCorners) { IsCached = true }
            .Holding(Ui.CenteredRow(Look.Gap, [Ui.Icon(Icons.Lips, 72), Ui.Answer("chat_kiss_sent")]).Fill((36, 24))),
    ];
}
