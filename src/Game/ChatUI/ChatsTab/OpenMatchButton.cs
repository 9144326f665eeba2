namespace Velvetine;

/// <summary>A new match: a portrait and a name, with flames if they are hot and a clock if they won't wait for ever.</summary>
public sealed class OpenMatchButton : TapButton
{
    readonly LoadableIcon _icon = new(LoadableIcon.IconType.Avatar, Look.Corner);
    readonly Shape _ring = new(Look.Ember, Look.Corner + 6);
    readonly TimerTag _timer = new TimerTag().Sized(height: 48);
    readonly CharacterNameField _name = new(Ui.Label().Centered());
    PendingMatch _match;

    public OpenMatchButton(Action<CharacterInfo> accept)
    {
        _timer.Icon.IsActive = false;
        Clicked += () => accept((CharacterInfo)_icon.Info!);
        Children = [
            Ui.Column(14, [
                Ui.Stack([
                    _ring.Fill(-6),
                    _icon,
                    Ui.CenteredColumn(6, [new CharacterTypeIcon(_icon, 48), _timer]).DockBottom(12),
                ]).Sized(height: 264),
                _name,
            ]).DockTop(),
        ];
    }

    public static float WidthFor(CharacterInfo character) => character.IsHot ? 268 : 208;

    public OpenMatchButton SetupMatchButton(CharacterInfo character, PendingMatch match)
    {
        Name = $"match {character.Id}";
        _match = match;
        _ring.IsActive = character.IsHot;
        _timer.IsActive = match.IsLimited;
        _icon.SetupIcon(character);
        _name.Init(character);
        return this;
    }

    // The list switches a card off and on again whenever it shows another match in it.
    protected override void OnEnable()
    {
        if (_match.IsLimited)
            _timer.Launch(() => _match.EndDate - Game.TimeManager.Now);
    }

    protected override void OnDisable() => _timer.Stop();
}
