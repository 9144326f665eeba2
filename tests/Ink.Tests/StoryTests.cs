namespace Velvetine.Ink.Tests;

public sealed class StoryTests
{
    [Test]
    public void Looking_ahead_leaves_no_trace_but_lists_the_choices()
    {
        var story = Load("chat");
        story.SetVariable("player_name", "Kim");

        Assert.That(story.Continue(), Is.EqualTo("Hello Kim."));
        Assert.That(story.GetVariable("lines"), Is.Zero);

        story.Continue();
        Assert.That((story.CanContinue, story.CurrentPath), Is.EqualTo((false, (string?)null)));
        Assert.That(story.CurrentChoices.Select(choice => choice.Text), Is.EqualTo(["Fine", "Tired"]));
    }

    [Test]
    public void Choice_targets_are_listed_in_content_order() =>
        Assert.That(Load("chat").ChoiceTargetPaths.Where(path => path.StartsWith("S1")),
            Is.EqualTo(["S1.0.c-0", "S1.0.c-1", "S1.0.c-0.1.c-0", "S1.0.g-0.c-2"]));

    [Test]
    public void A_jump_drops_the_choices_unless_its_knot_is_unknown()
    {
        var story = Load("chat");
        ReadAll(story);

        Assert.That(new[] { "date", "", "S1.99", ".^.^" }.Where(story.TryJumpTo), Is.Empty);
        Assert.That(story.CurrentChoices, Has.Count.EqualTo(2));

        Assert.That(story.TryJumpTo("DATE"));
        Assert.That(ReadAll(story), Is.EqualTo(["A table for two."]));
        Assert.That(story.CurrentChoices, Is.Empty);
    }

    [Test]
    public void Setting_an_undeclared_variable_only_warns()
    {
        var story = Load("chat");
        var problems = new List<StoryErrorType>();
        story.OnError += (type, _) => problems.Add(type);

        story.SetVariable("character_name", "Mia");

        Assert.That(problems, Is.EqualTo([StoryErrorType.Warning]));
        Assert.That(story.GetVariable("character_name"), Is.Null);
    }

    [Test]
    public void Chance_follows_the_seed_and_survives_a_restore()
    {
        var lines = ReadAll(Load("chance"));
        Assert.That(lines.Chunk(4).Select(round => round.Select(line => line[0])), Has.All.EquivalentTo("abcd"));
        Assert.That(lines.Select(line => line[2]).Distinct(), Is.EquivalentTo("123456"));
        Assert.That(ReadAll(Load("chance", seed: 1)), Is.Not.EqualTo(lines));

        var (first, second) = (Load("chance"), Load("chance", seed: 1));
        first.Continue();
        second.LoadState(first.SaveState());
        Assert.That(ReadAll(second), Is.EqualTo(lines[1..]));
    }

    [TestCase("divide", "Division by zero", "Before.")]
    [TestCase("spin", "loops", "")]
    [TestCase("recurse", "nested", "")]
    [TestCase("dry", "ran out of content", "")]
    public void An_error_ends_the_story_and_names_its_place(string knot, string error, string textBefore)
    {
        var (heard, unheard) = (Load("chat"), Load("chat"));
        var errors = new List<string>();
        heard.OnError += (_, message) => errors.Add(message);

        Assert.That(PlayFrom(heard, knot), Is.EqualTo(textBefore));
        Assert.That(errors, Has.Count.EqualTo(1).And.All.Contains(error).And.All.Match($"at '({knot}|deeper)"));
        Assert.That(() => PlayFrom(unheard, knot), Throws.TypeOf<StoryException>());
    }

    [TestCase("", "damaged")]
    [TestCase("{}", "damaged")]
    [TestCase("""{"inkVersion":22,"root":[null]}""", "version 22")]
    [TestCase("""{"inkVersion":21,"root":[{"S1":["^Hi",""", "in 'S1'")]
    [TestCase("""{"inkVersion":21,"root":[{"S1":["frob",null]}]}""", "in 'S1': 'frob'")]
    [TestCase("""{"inkVersion":21,"root":[[],null]}""", "damaged")]
    [TestCase("""{"inkVersion":21,"root":["thread",{"->":"a"},null]}""", "threads")]
    [TestCase("""{"inkVersion":21,"root":[{"x()":"beep"},null]}""", "external functions")]
    [TestCase("""{"inkVersion":21,"root":[{"list":{}},null]}""", "lists")]
    [TestCase("""{"inkVersion":21,"root":[null],"listDefs":{"moods":{"glad":1}}}""", "lists")]
    public void A_story_that_cannot_be_played_is_refused_with_the_reason(string json, string reason) =>
        Assert.That(() => new Story(json), Throws.TypeOf<StoryException>().With.Message.Contains(reason));

    [TestCase(""" "ev","str","^Again","/str","/ev",{"*":"a","flg":4} """, "choices at once")]
    [TestCase(""" "ev",1,"/ev" """, "pile up")]
    [TestCase(""" "ev",{"VAR?":"s"},"str","^x","/str","+","du","+","/ev",{"temp=":"s"} """, "A text grows")]
    [TestCase(""" "^La" """, "A text grows")]
    [TestCase(""" "#","^tag","/#" """, "tags")]
    [TestCase(""" "ev","str" """, "nested")]
    public void A_runaway_story_soon_ends_in_an_error(string loop, string reason)
    {
        var story = new Story($$$"""{"inkVersion":21,"root":[{"->":"a"},{"a":[{{{loop}}},{"->":"a"},null]}]}""");
        Assert.That(story.Continue, Throws.TypeOf<StoryException>().With.Message.Contains(reason));
    }

    [Test]
    public void A_foreign_or_damaged_state_changes_nothing()
    {
        var story = Load("chat");
        foreach (var state in new[] { Load("chance").SaveState(), story.SaveState()[..^9], "{}", "null" })
            Assert.That(() => story.LoadState(state), Throws.TypeOf<StoryException>());

        Assert.That(story.Continue(), Is.EqualTo("Hello you."));
    }

    static Story Load(string name, int seed = 0) =>
        new(File.ReadAllText(Path.Combine(AppContext.BaseDirectory, "Stories", $"{name}.json")), seed);

    static List<string> ReadAll(Story story)
    {
        var lines = new List<string>();
        while (story.CanContinue)
            lines.Add(story.Continue());
        return lines;
    }

    static string PlayFrom(Story story, string knot)
    {
        story.TryJumpTo(knot);
        var text = string.Concat(ReadAll(story));
        while (story.CurrentChoices.Count > 0)
        {
            story.Choose(0);
            text += string.Concat(ReadAll(story));
        }
        return text;
    }
}
