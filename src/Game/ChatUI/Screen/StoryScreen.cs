namespace Velvetine;

/// <summary>A screen that plays a character's story in that chat's theme, and takes the player's answers.</summary>
public abstract class StoryScreen : BaseScreen, IPurchaseSourceInfoScreen
{
    readonly string _source;

    /// <param name="source">What analytics calls the screen when something is bought on it.</param>
    protected StoryScreen(CharacterInfo character, string source = "storyScreen")
    {
        var themes = Game.ChatThemeManager;
        CharacterInfo = character;
        _source = source;
        Theme = themes.Acquire(character.Id);
        IsClickedThrough = true;
        Destroyed += () => themes.Release(character.Id);
    }

    public override Moment Moment => Moment.Busy;

    public override bool IsReturnedTo => true;

    public override IEnumerable<EventParameter> SpendingParameters => [(ParameterNames.SessionNumber, CurrentSessionNumber)];

    public CharacterInfo CharacterInfo { get; }
    public ChatThemeLocalManager Theme { get; }
    public int CurrentChapterNumber { get; protected set; }
    public int CurrentSessionNumber { get; protected set; }

    /// <summary>A new one each time, with the relationship as it stands.</summary>
    public PurchaseSourceInfo SourceInfo
    {
        get
        {
            var source = new PurchaseSourceInfo(_source) { CharLevel = CharacterInfo.CharacterProgressController.ProgressValue };
            source.CopyCharacterInfo(CharacterInfo);
            return source;
        }
    }

    public abstract EventParameter[] GetAdditionalAnalyticParameters(string eventName);

    /// <param name="metadata">The tags of a player's line; none for one of the story's choices.</param>
    public abstract void AcceptChoice(InkChoiceVO choice, MessageMetadata metadata);
}
