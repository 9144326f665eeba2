namespace Velvetine;

/// <summary>The place above all screens where reminders appear, one at a time.</summary>
public sealed class ReminderRoot : Node
{
    public void Show(ReminderPlate plate, float seconds)
    {
        foreach (var earlier in Children.OfType<ReminderPlate>().ToArray())
            earlier.Close();
        Add(plate).Show(seconds);
    }
}
