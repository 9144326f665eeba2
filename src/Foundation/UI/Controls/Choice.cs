namespace Velvetine;

/// <summary>A tab, chip or tile that turns to paper when it is chosen.</summary>
public class Choice : Toggle
{
    public Choice(Node content, float corner = Look.Corner) =>
        Children = [Plate = new Plate(Tone.Unchosen, corner) { Children = [content] }];

    public Plate Plate { get; }

    public Choice WhenChosen(Action chosen)
    {
        ValueChanged += isOn =>
        {
            if (isOn)
                chosen();
        };
        return this;
    }

    protected override void OnClick()
    {
        UiSounds.Click();
        base.OnClick();
    }

    protected override void OnValueChanged() => Plate.Tone = IsOn ? Tone.Paper : Tone.Unchosen;

    protected override void OnInteractableChanged() => Alpha = Interactable ? 1 : 0.5f;
}
