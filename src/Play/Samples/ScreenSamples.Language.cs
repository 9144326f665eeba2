namespace Velvetine.Play;

public static partial class ScreenSamples
{
    static LanguageChangeProposalPopup LanguageProposal(TestGame _) =>
        new(LanguageChangeProposalPopup.PopupType.Story);
}
