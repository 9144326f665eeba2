/*
 * Turns the loaded content into a dictionary of bundles keyed by id. Build adds the settings
 * first, then characters, stories and backgrounds, and their methods reach the shared dictionary
 * through Add, either directly or by way of AddManifest and AddPictures. The manifests are derived
 * from the sheets and from the tags in the chapters' lines, which Arguments collects. An absent
 * localization or compiled chapter leaves out its bundle instead of stopping the build.
 */
using static Velvetine.Studio.AssetSource;

namespace Velvetine.Studio;

/// <summary>Decides which bundles the content makes, under which ids, and derives their manifests.</summary>
sealed class BundlePlan(ContentSource content)
{
    /// <summary>
    /// Part of many bundle ids and also the styleId in the styles manifest, so both change
    /// together.
    /// </summary>
    const string Style = "velvet";
    /// <summary>
    /// Used for the styles manifest, for cutscenes, and for chapters whose story sheet names no
    /// version.
    /// </summary>
    static readonly Version FirstVersion = new(1, 0, 0);

    readonly Dictionary<string, PackedBundle> _bundles = [];

    public Dictionary<string, PackedBundle> Build()
    {
        AddSettings();
        content.Characters.ForEach(AddCharacter);
        content.Stories.ForEach(AddStory);
        AddPictures($"graphics/backgrounds/styles/{Style}", content.Backgrounds);
        return _bundles;
    }

    void AddSettings()
    {
        var (settings, languages) = (content.Settings, content.Languages);
        var configurations = new[] { new { styleId = Style, languages } };
        var minimum = settings.MinimumClientVersion ?? new(0, 0, 0);
        Add("settings/game_settings",
            FromJson("styles_manifest", new { version = Manifest(FirstVersion), configurations }),
            FromJson("critically_minimum_client_version", new { version = Manifest(minimum) }));
        // One bundle serves all languages, with one asset in it for each.
        Add($"settings/styles/{Style}/game_settings",
            [.. languages.Select(language => FromJson($"characters_{language}", CharactersManifest(language)))]);
        Add("characters/settings/characters_settings",
            FromJson("characters_priority", new { settings.PremiumCharacterPriorities, settings.EpicCharacterPriorities }));
        if (content.Localization is { } texts)
            Add("settings/localization", FromFile("localization.txt", AssetKind.Text, texts));
    }

    /// <summary>
    /// Lists only characters that have an entry for the language, and groups them by story. A story
    /// with no chapters in the language, or none of its cast among those characters, gets no group.
    /// </summary>
    object CharactersManifest(string language)
    {
        var characters = content.Characters.FindAll(character => character.Sheet.Texts.ContainsKey(language));
        var groups = content.Stories.Select(story => new
        {
            groupId = story.Id,
            chaptersAmount = story.ChaptersIn(language),
            targetGender = "any",
            charactersIds = content.CastOf(story).Intersect(characters).Select(character => character.Id).ToList(),
        }).Where(group => group.chaptersAmount > 0 && group.charactersIds.Count > 0).ToList();
        // Whoever is in no group ends up here. If A and B have German texts but only A's story has
        // German chapters, A is in a group and B is a dummy.
        var dummyCharactersId = characters.Select(c => c.Id).Except(groups.SelectMany(group => group.charactersIds));

        return new
        {
            characters = characters.Select(character => CharacterEntry(character.Id, character.Sheet)),
            storiesManifest = new { charactersForStoriesId = groups, dummyCharactersId },
        };
    }

    /// <summary>
    /// Members without an explicit name take the name of the sheet's property, so renaming a
    /// property there also renames it in the object that is serialized.
    /// </summary>
    static object CharacterEntry(string id, CharacterSheet sheet) => new
    {
        id,
        rarity = $"{sheet.Rarity}",
        sheet.SexTag,
        sheet.IsLgbt,
        sheet.PassionTags,
        sheet.Zodiac,
        sheet.HeatLevel,
        sheet.CharacterType,
        sheet.EpicPriceTier,
    };

    void AddCharacter(CharacterSource character)
    {
        var (sheet, root) = (character.Sheet, $"characters/{character.Id.ToLowerInvariant()}");
        foreach (var (language, texts) in sheet.Texts.Where(entry => entry.Value != null))
        {
            AddManifest($"{root}/descriptions/{language}_character_info", new
            {
                language,
                characterId = character.Id,
                characterName = texts.Name,
                characterNameShort = texts.NameShort,
                texts.DescriptionShort,
                texts.DescriptionLong,
            });
        }

        var art = $"{root}/styles/{Style}";
        // Icon, portrait and preview go together: if one is missing, neither the icon bundle nor
        // the preview bundle is made. Emotions and photos don't depend on them.
        if (character is { Icon: { } icon, Portrait: { } portrait, ChatPreview: { } preview })
        {
            // The values "icon" and "avatar" repeat the names of the two picture assets below, so
            // they have to change together.
            var record = new { icon = "icon", avatar = "avatar", customAvatarPivot = sheet.AvatarPivot };
            Add($"{art}/character_icons",
                FromJson("character_icons", record, AssetKind.Record),
                FromFile("icon", AssetKind.Picture, icon),
                FromFile("avatar", AssetKind.Picture, portrait));
            Add($"{art}/chat_preview_image", FromFile("chat_preview_image", AssetKind.Picture, preview));
        }
        AddPictures($"{art}/emotions", character.Emotions);
        AddPictures($"{art}/photos", character.Photos);
        var photoIds = PhotosInOrderOfSending(character);
        AddManifest($"{art}/photos/photo_manifest", new
        {
            characterId = character.Id,
            photoIds,
            hotPhotoIds = sheet.HotPhotos,
            photoInfos = photoIds.Select(id =>
                new { photoId = id, isHot = sheet.HotPhotos.Contains(id), isFree = sheet.FreePhotos.Contains(id) }),
        });
    }

    /// <summary>Those that her story never sends come last.</summary>
    List<string> PhotosInOrderOfSending(CharacterSource character)
    {
        // Intersect keeps the order of sending and drops ids without a file; Union then appends
        // the files not yet listed. If the chapters send c, a, x and the files are a, b, c, the
        // result is c, a, b. Chapters of all languages count, sorted by number.
        var chapters = content.Stories.Where(story => story.Id == character.StoryId).SelectMany(story => story.Chapters);
        var sent = Arguments(chapters.OrderBy(chapter => chapter.Number).SelectMany(chapter => chapter.Lines), "image");
        return [.. sent.Intersect(character.Photos.Keys).Union(character.Photos.Keys)];
    }

    void AddStory(StorySource story)
    {
        var root = $"stories/{story.Id.ToLowerInvariant()}";
        foreach (var chapter in story.Chapters)
        {
            // Chapter 3 in "de" of a story with the id Luna gives Luna_CH03_DE. The asset's name
            // keeps the case of the story id, while the bundle path has it in lower case.
            var name = $"{story.Id}_CH{chapter.Number:00}_{chapter.Language.ToUpperInvariant()}";
            if (chapter.Compiled is { } compiled)
                Add($"{root}/chapters/{chapter.Language}/{chapter.Number}", FromFile(name, AssetKind.Text, compiled));
        }
        // Languages share one manifest per chapter number. It is made even if none of them has a
        // compiled story.
        foreach (var translations in story.Chapters.GroupBy(chapter => chapter.Number))
            AddManifest($"{root}/manifests/{translations.Key}", ChapterManifest(story, translations.Key, [.. translations]));

        AddCutscenes(root, story);
        AddAudio(root, story);
    }

    /// <summary>
    /// Photos, cutscenes and audio are merged over the translations, but sessions are read from the
    /// first one only, so the translations are expected to have the same sessions. The last chapter
    /// is the highest number in any language, unless the sheet marks the story as unfinished.
    /// </summary>
    static object ChapterManifest(StorySource story, int number, List<ChapterSource> translations)
    {
        var lines = translations.SelectMany(chapter => chapter.Lines);
        return new
        {
            chapterId = $"{number}",
            version = Manifest(story.Sheet.Versions.GetValueOrDefault(number) ?? FirstVersion),
            chapterNumber = number,
            photos = Arguments(lines, "image"),
            cutscenes = translations.SelectMany(chapter => chapter.Cutscenes).Select(cutscene => cutscene.Id).Distinct(),
            sessions = translations[0].Sessions.Select(id =>
                new { id, sessionEntranceType = story.Sheet.PaidSessions.Contains(id) ? 1 : 0 }),
            audioMessages = Arguments(lines, "audio_message").Select(id => new { id, languages = LanguagesOfAudio(story, id) }),
            isLastChapter = !story.Sheet.Unfinished && number == story.Chapters.Max(chapter => chapter.Number),
        };
    }

    void AddCutscenes(string root, StorySource story)
    {
        var all = story.Chapters.SelectMany(chapter => chapter.Cutscenes.Select(cutscene => (chapter.Language, Scene: cutscene)));
        // Scenes with the same id become one manifest, whose backgrounds and emotions are the
        // union over the languages. Emotion ids are made distinct again after lowering, since
        // "Smile" and "smile" then coincide.
        foreach (var translations in all.GroupBy(entry => entry.Scene.Id))
        {
            var lines = translations.SelectMany(entry => entry.Scene.Lines);
            AddManifest($"{root}/manifests/cutscenes/styles/{Style}/{translations.Key.ToLowerInvariant()}", new
            {
                cutsceneId = translations.Key,
                backgroundIds = Arguments(lines, "changeBG"),
                characterEmotions = Arguments(lines, "emotion").Select(id => id.ToLowerInvariant()).Distinct(),
                version = Manifest(FirstVersion),
                languages = translations.Select(entry => entry.Language).Distinct(),
            });
        }
    }

    void AddAudio(string root, StorySource story)
    {
        foreach (var (language, messages) in story.Audio)
        {
            foreach (var (id, file) in messages)
                Add($"{root}/audio_messages/{language}/{id.ToLowerInvariant()}", FromFile(id, AssetKind.Sound, file));
        }

        // The manifest lists the messages that chapters refer to, in order of first use. A sound
        // file that no line mentions still gets its bundle above, but no entry here.
        var spoken = Arguments(story.Chapters.SelectMany(chapter => chapter.Lines), "audio_message");
        AddManifest($"{root}/audio_messages/audio_messages_manifest", new
        {
            groupId = story.Id,
            audioMessages = spoken.Select(id =>
                new { id, languages = LanguagesOfAudio(story, id), type = story.Sheet.HotAudioMessages.Contains(id) ? 1 : 0 }),
        });
    }

    /// <summary>
    /// Follows the files that exist, not the chapters' languages, so a message without any
    /// recording gets an empty list.
    /// </summary>
    static IEnumerable<string> LanguagesOfAudio(StorySource story, string id) =>
        story.Audio.Where(language => language.Value.ContainsKey(id)).Select(language => language.Key);

    /// <summary>
    /// Lines without the tag, or with an empty argument, are skipped; the rest keep the order of
    /// their first appearance.
    /// </summary>
    static IEnumerable<string> Arguments(IEnumerable<InkLine> lines, string tag) =>
        lines.Select(line => line.Argument(tag) ?? "").Where(id => id != "").Distinct();

    /// <summary>
    /// A Version made of two numbers has a Build of -1, so 1.2 is written with patch 0.
    /// </summary>
    static object Manifest(Version version) => new { version.Major, version.Minor, patch = Math.Max(version.Build, 0) };

    void AddPictures(string folder, OrderedDictionary<string, FileInfo> pictures)
    {
        foreach (var (id, file) in pictures)
            Add($"{folder}/{id}", FromFile(id, AssetKind.Picture, file));
    }

    /// <summary>
    /// Names the asset after the last part of the id: "stories/luna/manifests/3" holds an asset
    /// called "3".
    /// </summary>
    void AddManifest(string id, object manifest) => Add(id, FromJson(id[(id.LastIndexOf('/') + 1)..], manifest));

    /// <summary>
    /// Assigning through the indexer means that a later bundle with the same id replaces the
    /// earlier one without an error.
    /// </summary>
    void Add(string id, params AssetSource[] assets) => _bundles[id] = new(id, assets);
}
