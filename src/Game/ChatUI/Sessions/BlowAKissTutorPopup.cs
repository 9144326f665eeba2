namespace Velvetine;

/// <summary>Explains the kiss, the first time that somebody leaves.</summary>
public sealed class BlowAKissTutorPopup : UniversalPopUpView
{
    public BlowAKissTutorPopup(CharacterInfo character)
    {
        ShowMessagePopupSingleButton("blow_tut_desc_full".Localize(), ButtonType.YesLong, "btn_got_it".Localize(),
            headerText: "popup_went_offline_header".Localize("name", character.CharNameShort), enableCloseButton: true);
        Extras = Ui.CenteredRow(32, [
            Face(Icons.Clock, Tone.Paper2).With(away => away.Children[0].Alpha = 0.5f),
            Ui.Icon(Icons.Lips, 112).Colored(Look.Kiss),
            Face(Icons.ChatCircleDots, Tone.Mint),
        ]).Padded((0, Look.Gap));
        OnClose += CompleteTutorial;

        Node Face(Sprite sign, Tone tone) => Ui.Stack([
            new LoadableIcon(corner: 110).SetupIcon(character),
            Ui.Medal(sign, tone, 76).Pin(Align.BottomRight),
        ]).Square(220);
    }

    public override Moment Moment => Moment.Bound;

    static void CompleteTutorial()
    {
        Game.AnalyticsController.SendEvent(EventNames.BlowKissTutorialEnd);
        Game.Player.BlowAKissTutorCompleted = true;
    }
}
