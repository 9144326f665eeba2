namespace Velvetine;

/// <summary>A notice in the middle of the chat. Its texts may name the character.</summary>
public sealed class ChatSystemMessage : ChatObject
{
    public ChatSystemMessage(CharacterInfo character, string? headerKey, string descriptionKey) : base(Align.Bottom)
    {
        var words = Ui.CenteredColumn(4, [
            .. headerKey is null ? [] : new[] { Ui.Label(headerKey).Naming(character).Centered() },
            Ui.Small(descriptionKey).Naming(character).Soft().Centered(),
        ]);
        var plate = Ui.Plate(Tone.Night, words, (44, 24), Look.IconCorner);
        plate.MaxWidth = 880;
        plate.IsCached = true;
        Children = [plate.Themed(theme => theme.SystemMessageBackgroundColor)];
    }
}
