namespace Velvetine;

/// <summary>The invitation in the chat's tray: a glimpse of the place, and the button that leads there.</summary>
public sealed class StartCutsceneButton : Node
{
    const float PanelHeight = 340, ButtonWidth = 720;

    public StartCutsceneButton(string? backgroundId, MessageMetadata firstLine, Action start)
    {
        var isCall = firstLine[MessageMetadata.Type] == "cutscene_call_start";
        PreferredHeight = PanelHeight;
        Children = [
            new CutsceneBackgroundPreview().Init(backgroundId),
            Ui.Button(isCall ? "cutscene_take_call" : "cutscene_start_date", start)
                .WithIcon(isCall ? Icons.PhoneCall : Icons.Wine)
                .Pin(Align.Center).Sized(ButtonWidth).Holding(new SurroundingParticlesController()),
        ];
    }
}
