namespace Velvetine;

/// <summary>One stage of onboarding: a question, its answers, and a prompt that gives way to a button.</summary>
public abstract class OnboardingSelector : Node
{
    readonly Node _body = new();
    readonly PlateButton _continue;

    protected OnboardingSelector(string questionKey, string promptKey, string buttonKey) => Children = [
        Ui.Title(questionKey).Centered().DockTop(252, 60),
        _body.Fill((0, 470, 0, 280)),
        Prompt = Ui.Strong(promptKey).Soft().Centered().AsMainAction().Sized(height: PlateButton.TallHeight),
        _continue = Ui.Button(buttonKey, Continue).Tall().AsMainAction().Hidden(),
    ];

    public event Action? OnReadyChanged;
    public event Action? OnDone;

    public abstract bool IsReady { get; }

    protected TextLocalizer Prompt { get; }

    /// <summary>Answers for a player who skips this stage.</summary>
    public abstract void ApplySkipParameters();

    protected virtual void Save() { }

    protected void SetAnswers(IReadOnlyList<Node> answers, float roomBelow = 0) =>
        _body.Children = [Ui.Scroll(Look.Margin, answers).Fill(new Insets(Bottom: roomBelow))];

    protected void Refresh()
    {
        _continue.IsActive = IsReady;
        Prompt.IsActive = !IsReady;
        OnReadyChanged?.Invoke();
    }

    protected void Continue()
    {
        if (!IsReady)
            return;
        Save();
        OnDone?.Invoke();
    }
}
