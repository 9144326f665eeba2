namespace Velvetine;

/// <summary>What the question "whom would you like to meet" starts with.</summary>
[BalanceConfig(FirebaseNames.GenderConfig)]
public sealed class GenderConfig : ConfigBase
{
    public Gender onBoardingGenderByDefault;
    public bool isOnboardingLgbtActive = true;
    public bool isLgbtToggleShow = true;
}

/// <summary>Women, men or everyone, and the LGBT switch. Nothing reaches the profile before it is saved.</summary>
public sealed class GenderToggle : Column
{
    readonly ChoiceSet<Gender> _choices;
    readonly Switch _lgbt = new();
    readonly Node _lgbtRow;

    public GenderToggle()
    {
        _choices = new(gender =>
        {
            Selected = gender;
            OnAnyToggleSelected?.Invoke();
        });
        Spacing = Look.Gap;
        Children = [
            Tile(Gender.Female, "gender_female", "mei", "amara"),
            Tile(Gender.Male, "gender_male", "leo", "kwame"),
            Tile(Gender.Everyone, "gender_everyone", "sofia", "kenji"),
            _lgbtRow = Ui.Plate(Tone.Seat, Ui.Row(Look.Gap, [Ui.Body("gender_lgbt").Grow(), _lgbt]), (Look.Margin, 32)),
        ];
    }

    public event Action? OnAnyToggleSelected;

    public Gender Selected { get; private set; }

    public void SetupGenderToggles(Gender gender)
    {
        Selected = gender;
        _choices.Show(gender);
        _lgbtRow.IsActive = Game.GameBalance.GenderConfig.isLgbtToggleShow;
        _lgbt.SetWithoutNotify(_lgbtRow.IsActive && Game.Player.IsLgbtPreferred);
    }

    public void SaveSelectedGender()
    {
        if ((Game.Player.PreferredGender, Game.Player.IsLgbtPreferred) == (Selected, _lgbt.IsOn))
            return;

        Game.Player.SetPreferredGender(Selected);
        Game.Player.IsLgbtPreferred = _lgbt.IsOn;
        Game.AnalyticsController.SendEvent(EventNames.GenderPreferred,
            (ParameterNames.Gender, Selected.GetAnalyticsValue()), (ParameterNames.Lgbt, _lgbt.IsOn ? "true" : "false"));
    }

    Choice Tile(Gender gender, string key, params string[] faces) => _choices.Add(gender, new Choice(
        Ui.Row(Look.Gap, [
            .. faces.Select(face => Ui.Photo(Art.Face(face), Look.IconCorner).Square(248)),
            Ui.Heading(key).OneLine().Centered().Grow(),
        ]).Fill(Look.Gap),
        Look.CardCorner));
}
