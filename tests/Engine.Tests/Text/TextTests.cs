namespace Velvetine.Engine.Tests;

sealed class TextTests
{
    const string Sentence = "An evening out: the room is dark velvet, and what wants your finger is cherry.";

    [TestCase("<b>Hi</b> <color=#FF000080>you</color>", "Hi you")]
    [TestCase("I <3 you <b", "I <3 you <b")]
    [TestCase("<blink>a</blink></b>", "<blink>a</blink>")]
    [TestCase("<sprite name=heart><sprite name=\"heart\"><sprite name=none>", "❤️❤️")]
    [TestCase("<noparse><b></noparse>x", "<b>x")]
    public void Known_tags_vanish_and_everything_else_stays_text(string markup, string read)
    {
        var before = Markup.FindSprite;
        Markup.FindSprite = name => name == "heart" ? "❤️" : null;
        var stripped = Markup.Strip(markup);
        Markup.FindSprite = before;
        Assert.That(stripped, Is.EqualTo(read));
    }

    [TestCase("<size=900>Eve")]
    [TestCase("</noparse><b>Eve")]
    public void An_escaped_name_shows_as_it_was_typed(string name) =>
        Assert.That(Markup.Strip($"<b>{Markup.Escape(name)}</b>"), Is.EqualTo(name));

    [Test]
    public void It_is_measured_at_once_and_keeps_its_lines_at_the_width_it_asked_for()
    {
        var text = new Text(Sentence) { FontSize = 40, LineHeight = 1.25f };
        var wanted = text.Measure(600);

        Assert.That(wanted.X, Is.InRange(450, 600));
        Assert.That(wanted.Y, Is.EqualTo(150));
        Assert.That(new Text(Sentence) { FontSize = 40, LineHeight = 1.25f }.Measure(wanted.X), Is.EqualTo(wanted));
    }

    [TestCase(0.85f, 1)]
    [TestCase(0.7f, 2)]
    public void A_label_shrinks_before_it_takes_a_second_line(float room, int lines)
    {
        var text = new Text("Noch einmal versuchen") { Shrinks = true };
        text.Sized(text.Measure().X * room);
        Assert.That((text.LineCount, text.IsOverflowing), Is.EqualTo((lines, false)));
    }

    [Test]
    public void A_balanced_text_leaves_no_word_alone_splits_none_and_takes_no_more_lines()
    {
        var text = new Text(Sentence) { Balances = true };
        var unbroken = text.Measure();
        var balanced = text.Measure(unbroken.X - 10);
        Assert.That(balanced.Y, Is.EqualTo(2 * unbroken.Y).Within(1));
        Assert.That(balanced.X, Is.LessThan(unbroken.X * 0.65f));

        var wait = new Text("19\u00A0min 54\u00A0s") { Balances = true };
        wait.Sized(wait.Measure().X * 0.8f);
        Assert.That(wait.CharacterBox(5).Top, Is.Zero, "\"min\" stays whole");
    }

    [Test]
    public void A_preview_is_cut_off_and_a_box_that_is_too_small_overflows()
    {
        var preview = new Text(Sentence) { MaxLines = 1 }.Sized(400);
        Assert.That((preview.LineCount, preview.IsTruncated, preview.IsOverflowing), Is.EqualTo((1, true, false)));
        Assert.That(new Text(Sentence).Sized(400, 60).IsOverflowing);
    }

    [TestCase("„Ein Kuss.“ |„Noch einer.“")]
    [TestCase("Lieblings-|getränke")]
    [TestCase("Wassermelo|neneis")]
    [TestCase("ok👩‍👩‍👧🇩🇪|👍🏽❤️!")]
    [TestCase("王小明、|你好吗？")]
    [TestCase("王小|明、你")]
    [TestCase("你好|「王小")]
    [TestCase("ab |c-123456")]
    [TestCase("i |2\u00A0Std.")]
    public void Lines_break_at_blanks_and_hyphens_and_beside_emoji_and_ideographs(string lines)
    {
        var parts = lines.Split('|');
        var text = new Text(string.Concat(parts));
        text.Sized(parts.Max(part => new Text(part).Measure().X) + 2);

        var second = parts[0].EnumerateRunes().Count();
        Assert.That(text.LineCount, Is.EqualTo(2));
        Assert.That(text.CharacterBox(second).Top, Is.GreaterThan(text.CharacterBox(second - 1).Top));
    }

    [TestCase("a שלום עולם b", "a םלוע םולש b")]
    [TestCase("בן-דוד", "דוד-ןב")]
    [TestCase("ז'קלין, 25", "ןילק'ז, 25")]
    [TestCase("גיל 1,5, שם!", "םש ,1,5 ליג!")]
    [TestCase("a <b>שלום</b> <i>עולם</i> b", "a םלוע םולש b")]
    public void Words_from_right_to_left_stand_in_that_order_with_all_between_them(string read, string seen)
    {
        var text = new Text(read);
        var places = Enumerable.Range(0, text.CharacterCount).OrderBy(index => text.CharacterBox(index).Left);
        Assert.That(string.Concat(places.Select(index => text.PlainText[index])), Is.EqualTo(seen));
    }

    [TestCase("Eve", "0123")]
    [TestCase("ש לום", "543210")]
    [TestCase("a שלום", "0126543")]
    public void The_caret_moves_on_in_the_direction_of_reading(string typed, string carets)
    {
        var text = new Text(typed);
        var places = Enumerable.Range(0, typed.Length + 1).OrderBy(text.CaretAfter);
        Assert.That(string.Concat(places), Is.EqualTo(carets));
    }

    [TestCase("Eve", "Adam")]
    [TestCase("שלום", "עולם")]
    public void A_blank_moves_centred_words_when_it_is_typed_last_but_not_where_a_line_breaks(string first, string second)
    {
        var width = new Text(first + second).Measure().X;
        SKRect FirstLetter(string value) => new Text(value) { Alignment = Align.Top }.Sized(width).CharacterBox(0);

        Assert.That(FirstLetter(first + " ").Left, Is.LessThan(FirstLetter(first).Left - 1));
        Assert.That(FirstLetter($"{first} {second}"), Is.EqualTo(FirstLetter(first)));
    }

    [Test]
    public void Digits_are_equally_wide_so_that_timers_stand_still([Values(Fonts.SemiBold, Fonts.Bold)] int weight) =>
        Assert.That(Enumerable.Range(0, 100).Select(n => new Text($"{n:00}:{n:00}") { Weight = weight }.Measure().X).Distinct()
            .Count(),
            Is.EqualTo(1));

    [Test]
    public void A_link_is_found_under_the_pointer_wherever_the_text_is_aligned()
    {
        using var stage = new TestStage();
        var text = stage.Show(new Text("See the <link=\"terms\">terms</link> first") { Alignment = Align.BottomRight });
        string? LinkUnder(int index) =>
            text.LinkAt(text.DrawingToCanvas(new(text.CharacterBox(index).MidX, text.CharacterBox(index).MidY)));

        Assert.That(new[] { LinkUnder(6), LinkUnder(8), LinkUnder(12), LinkUnder(14) },
            Is.EqualTo(new[] { null, "terms", "terms", null }));
    }

    [Test]
    public void No_mix_of_tags_and_scripts_breaks_it()
    {
        string[] pieces = ["<b>", "</b>", "<size=0>", "<size=", "<size=120%>", "<color=", ">", "\n", " ", "word", "👩‍👩‍👧",
            "\uD83D", "\u2067",
            "שלום", "こんにちは", "Γεια", "\r\n", "<u>", "\uFFFC"];
        using var stage = new TestStage();
        var (text, random) = (stage.Show(new Text().Pin(Align.Center)), new Random(1));
        stage.Host.DrawsFrames = true;
        for (var i = 0; i < 300; i++)
        {
            (text.Value, text.MaxLines, text.MaxWidth) =
                (string.Concat(random.GetItems(pieces, i % 12)), i % 3, random.Next(300));
            text.CharacterBox(i % 5);
            stage.Host.Step();
        }
    }
}
