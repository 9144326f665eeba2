namespace Velvetine;

/// <summary>The playbill of an event's wheel.</summary>
public abstract class LiveOpsWheelOfFortuneInfoPopup : BaseEventPopup
{
    protected LiveOpsWheelOfFortuneInfoPopup(string eventId, Casting casting) : base(eventId, casting, $"{eventId}_facts") =>
        Content = [Ui.MainButton("ticketwheel_to_wheel", OpenWheel).Tall()];

    void OpenWheel()
    {
        Game.LiveOpsWheelOfFortuneManager.OpenSpinScreen(EventId);
        CloseImmediately();
    }
}

public sealed class LiveOpsWheelOfFortunePhotoInfoPopup()
    : LiveOpsWheelOfFortuneInfoPopup(GameEventIds.WheelOfFortunePhoto, Casting)
{
    public static readonly Casting Casting = new("wheel_of_fortune_photo_title", "wheel_of_fortune_photo_joke",
        Stock.Paper, "mateo", Pose.Surprised, Backdrop.Place("park"))
    {
        Window = BillWindow.Round,
    };
}

public sealed class LiveOpsWheelOfFortuneVoiceInfoPopup()
    : LiveOpsWheelOfFortuneInfoPopup(GameEventIds.WheelOfFortuneVoice, Casting)
{
    public static readonly Casting Casting = new("wheel_of_fortune_voice_title", "wheel_of_fortune_voice_joke",
        Stock.Night, "imani", Pose.Smile, Backdrop.Place("rooftop"))
    {
        Window = BillWindow.Round,
    };
}
