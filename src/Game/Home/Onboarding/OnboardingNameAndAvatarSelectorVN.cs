namespace Velvetine;

/// <summary>Asks for a name and a face.</summary>
public sealed class OnboardingNameAndAvatarSelectorVN : OnboardingSelector
{
    readonly Field _name = Ui.Field("onboarding_name_placeholder", Icons.PencilSimple);
    readonly ChoiceSet<PlayerAvatarData> _avatars;

    public OnboardingNameAndAvatarSelectorVN()
        : base("startscreen_velvet_pic", "onboarding_name_prompt", "onboarding_name_continue")
    {
        _avatars = new(avatar =>
        {
            PlayerAvatars.Wear(avatar);
            Refresh();
        });
        _name.CharacterLimit = NameInputField.MaxLength;
        _name.ValueChanged += _ => Refresh();
        _name.EndEdit += _ => _name.Value = InputtedName;
        _name.Submitted += _ => Continue();
        SetAnswers([_name, Ui.Strong("onboarding_avatar").Soft().Centered().Sized(height: 90), _avatars.Tiles(FreeAvatars)]);
        _avatars.Show(FreeAvatars.Find(avatar => avatar.AvatarId == Game.Player.CurrentAvatarId));
        _name.Value = Game.Player.Name;
    }

    public override bool IsReady => InputtedName != "" && _avatars.HasPick;

    static List<PlayerAvatarData> FreeAvatars => Game.GameBalance.PlayerConfigReader.GetFreeAvatarDataList();

    string InputtedName => NameInputField.Tidy(_name.Value);

    public override void ApplySkipParameters() =>
        Game.Player.CurrentAvatarId = Game.Player.LastFreeAvatarId = FreeAvatars.GetRandomElement()?.AvatarId;

    protected override void OnEnable() => StartRoutine(FocusName());

    protected override void Save()
    {
        Game.Player.Name = InputtedName;
        Game.AnalyticsController.SendEvent(EventNames.EnterName, ParameterNames.Name, InputtedName);
    }

    IEnumerator FocusName()
    {
        yield return null;
        yield return Until(() => !UIKeyboardLocker.IsKeyboardLocked);
        _name.Focus();
    }
}
