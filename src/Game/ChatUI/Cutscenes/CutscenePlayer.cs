using System.Globalization;
using Velvetine.Ink;

namespace Velvetine;

/// <summary>Reads a cutscene's lines, one for each tap, and has the scene act them out.</summary>
sealed class CutscenePlayer(Story story, CharacterInfo character, CutsceneData record, CutsceneController scene,
    IReadOnlyDictionary<string, Sprite> pictures)
{
    const string LogChannel = nameof(CutsceneScreen), HiddenCharacterName = "???";

    // The line after a choice is read at once, to learn whether the choice is spoken, and then waits for its tap.
    StoryLine? _held;
    bool _hasEnded;

    /// <summary>With the tags of the last line.</summary>
    public event Action<MessageMetadata>? OnEnded;

    public void Tap()
    {
        if (scene.OptionButtons.IsAnyOptionButtonActive())
            return;

        var held = _held;
        _held = null;
        if (held is { } line && HasWork(line))
            Play(line);
        else
            NextStoryStep();
    }

    /// <summary>Does nothing while the background changes: the scene then waits for a tap.</summary>
    public void NextStoryStep()
    {
        if (_hasEnded)
            return;
        if (scene.Background.IsAnimating)
        {
            scene.AskForTapAfterBackground();
            return;
        }

        while (story.CanContinue)
        {
            var line = StoryLine.ReadNext(story);
            if (HasWork(line))
            {
                Play(line);
                return;
            }
        }
        OfferChoices();
    }

    /// <summary>The answer has been paid for, if it had to be.</summary>
    public void AcceptChoice(InkChoiceVO choice, MessageMetadata tags)
    {
        scene.NoteInteraction();
        if (CostsGems(choice))
            Game.CountersManager.AnimateSpend(CurrencyType.Gems);
        if (choice.Price > 0)
            record.purchasedChoiceIds.Add(choice.HistoryId);
        scene.Navbar.Hide(isForce: true, choice.Price > 0 ? Game.GameBalance.GeneralSettings.WalletPlateAnimDurationSecs : 0);

        if (choice.IsRealInkChoice)
        {
            story.Choose(choice.ChoiceIndex);
            _held = story.CanContinue ? StoryLine.ReadNext(story) : null;
        }

        if ((_held?.Metadata ?? tags).ContainsTag(MessageMetadata.Action))
        {
            _held = null;
            NextStoryStep();
        }
        else
        {
            scene.Bubbles.ShowBubble(BubbleType.Player, choice.Answer, Markup.Escape(Game.Player.Name));
        }
    }

    // Commands without words come as an empty line when a choice or the chapter's end follows them.
    static bool HasWork(StoryLine line) => line.Kind != StoryLineKind.Empty || Commands(line.Metadata).Any();

    static IEnumerable<(string Key, string? Argument)> Commands(MessageMetadata tags) =>
        tags.Tags.TakeWhile(tag => !MessageMetadata.IsCutsceneArgument(tag.Key));

    static float Duration(MessageMetadata tags, string configKey) =>
        float.TryParse(tags[MessageMetadata.Duration], CultureInfo.InvariantCulture, out var seconds)
            ? seconds
            : Game.GameBalance.CutsceneConfig.GetValue(configKey);

    void Play(StoryLine line)
    {
        var tags = line.Metadata;
        switch (line.Dialogue.Author)
        {
            case DialogueLineAuthor.Player:
                var answer = BaseChoicesParser.Parse(line.Dialogue);
                scene.OptionButtons.SetUpSingleOptionChoice(answer, tags, IsUnpaid(answer));
                ShowGemsFor([answer]);
                return;
            case DialogueLineAuthor.Narrator:
                scene.Bubbles.ShowBubble(BubbleType.Narrator, line.Text, isAlone: scene.Npc.IsHidden);
                break;
            case DialogueLineAuthor.Npc:
                ShowNpc(tags);
                var name = tags.ContainsTag(MessageMetadata.HiddenName) ? HiddenCharacterName : character.CharName;
                scene.Bubbles.ShowBubble(BubbleType.Npc, line.Text, name);
                break;
        }

        foreach (var (command, argument) in Commands(tags))
        {
            Run(command, argument, tags);
            NextStoryStep();
        }
    }

    void Run(string command, string? argument, MessageMetadata tags)
    {
        switch (command)
        {
            case MessageMetadata.ChangeBackground:
                scene.Bubbles.HideBubble(); // what was said elsewhere
                scene.Background.BlendImages(Picture(argument), Duration(tags, CutsceneConfig.ChangeBackgroundDurationKey));
                break;
            case MessageMetadata.ChangeBackgroundColor:
                scene.Background.SetBackgroundColor(Color.TryParse(argument, out var color) ? color : Color.White,
                    Duration(tags, CutsceneConfig.ChangeBackgroundColorDurationKey));
                break;
            case MessageMetadata.ShowNpc:
                ShowNpc(tags);
                break;
            case MessageMetadata.HideNpc:
                scene.Npc.HideNPC(Duration(tags, CutsceneConfig.HideNpcDurationKey));
                break;
            case MessageMetadata.EndCutscene:
                _hasEnded = true;
                OnEnded?.Invoke(tags);
                break;
            default:
                Tessel.LogError($"Unknown command : {command}!", LogChannel);
                break;
        }
    }

    void ShowNpc(MessageMetadata tags)
    {
        if (tags[MessageMetadata.Emotion]?.ToLowerInvariant() is { } emotion)
            scene.Npc.SetNpcEmotion(Picture(emotion), Duration(tags, CutsceneConfig.ChangeNpcEmotionDurationKey));
        scene.Npc.ShowNPC(Duration(tags, CutsceneConfig.ShowNPCDurationKey));
    }

    void OfferChoices()
    {
        if (BaseChoicesParser.Parse(story.CurrentChoices) is not [_, ..] choices)
            return;

        scene.OptionButtons.SetupOptionButtons(choices, record.purchasedChoiceIds);
        ShowGemsFor(choices);
    }

    void ShowGemsFor(IEnumerable<InkChoiceVO> choices)
    {
        if (choices.Any(CostsGems))
            scene.Navbar.Show(isForce: true);
    }

    bool IsUnpaid(InkChoiceVO choice) => choice.Price > 0 && !record.purchasedChoiceIds.Contains(choice.HistoryId);

    bool CostsGems(InkChoiceVO choice) => IsUnpaid(choice) && !Game.ChatsManager.IsGoldenTicketPurchased(character);

    Sprite? Picture(string? name)
    {
        if (pictures.TryGetValue(name ?? "", out var picture) || name.IsNullOrEmpty())
            return picture;

        Tessel.LogError("error loading asset from bundle with asset name: " + name, LogChannel);
        return null;
    }
}
