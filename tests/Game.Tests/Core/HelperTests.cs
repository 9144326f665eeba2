namespace Velvetine.Tests;

public sealed class HelperTests
{
    [TestCase(0.33f, 100, 5, 33, 70)]
    [TestCase(0f, 150, 5, 0, 150)]
    [TestCase(0.5f, 99, 1, 50, 49)]
    [TestCase(0.5f, 30, 1, 50, 15)]
    [TestCase(0.5f, 210, 5, 50, 105)]
    [TestCase(0.1f, 12, 5, 10, 12)]
    [TestCase(1.2f, 100, 5, 120, 0)]
    public void A_discount_is_exact_and_stays_between_free_and_the_full_price(
        float discount, int price, float step, float percent, int discounted) =>
        Assert.That(General.GetDiscount(discount, price, step), Is.EqualTo((percent, discounted)));

    [TestCase("1.02:03:00", 0, 2, false, true, "1d 2h")]
    [TestCase("00:05:07", 0, 2, false, true, "5m 7s")]
    [TestCase("00:00:30", 2, 2, true, true, "00m 30s")]
    [TestCase("00:00:30", 2, 2, true, false, " 30s")]
    [TestCase("1.00:03:00", 0, 2, false, true, "1d 0h")]
    [TestCase("00:00:00", 0, 4, false, true, "")]
    public void A_countdown_writes_its_largest_counters(string span, int min, int max, bool zerofill, bool zeros, string text) =>
        Assert.That(General.GetLocalizedTimer(TimeSpan.Parse(span), null, min, max, zerofill, zeros), Is.EqualTo(text));

    [Test]
    public void A_long_countdown_never_shows_an_hour_too_many()
    {
        var almostThirtyDays = TimeSpan.FromDays(30) - TimeSpan.FromMilliseconds(20);
        Assert.That(almostThirtyDays.ConvertToShortTimerText(), Is.EqualTo("719:59:59"));
        Assert.That(almostThirtyDays.ConvertToExtendedTimerText(), Is.EqualTo("29 d 23 h 59 m 59 s"));
    }

    [TestCase("25.12.2024 9:00", true)]
    [TestCase("25.12.2024 18:00", true)]
    [TestCase("2024-12-25 18:00", false)]
    [TestCase("25.12.2024", false)]
    [TestCase(" 25.12.2024 18:00", false)]
    public void Dates_in_settings_have_one_pattern(string text, bool isRead) =>
        Assert.That(text.TryParseToDate(out _), Is.EqualTo(isRead));

    [TestCase("1.2", "1.2.0")]
    [TestCase("1.2.3.4", "1.2.3")]
    [TestCase("1.x", null)]
    [TestCase("", null)]
    public void A_version_is_read_from_up_to_three_numbers(string text, string? version) =>
        Assert.That(Version.FromString(text)?.ToString(), Is.EqualTo(version));

    [Test]
    public void Versions_are_ordered_by_number_and_stored_by_name()
    {
        Assert.That(new Version(1, 10, 0) > new Version(1, 9, 9));
        Assert.That(Json.Write(new Version(1, 2, 3)), Is.EqualTo("""{"major":1,"minor":2,"patch":3}"""));
        Assert.That(Json.Read<Version>("""{"major":2,"patch":1}"""), Is.EqualTo(new Version(2, 0, 1)));
    }

    [TestCase("one", 1, 21, 101)]
    [TestCase("two", 2, 4, 22)]
    [TestCase("five", 0, 5, 11, 14, 111, -1)]
    public void A_noun_agrees_with_its_number(string form, params int[] numbers) =>
        Assert.That(numbers.Select(number => number.GetNumeralDeclensionForm("one", "two", "five")), Is.All.EqualTo(form));

    [TestCase("<sprite name=v> and <sprite name=\"cooking\">", "✌ and 👨\u200D🍳")]
    [TestCase("a<sprite name=Heart>b", "ab")]
    [TestCase("open <sprite name=heart", "open <sprite name=heart")]
    public void Sprite_tags_become_emoji_in_texts_that_leave_the_game(string text, string plain) =>
        Assert.That(text.ReplaceSpriteNameTagsToEmojiUnicode(), Is.EqualTo(plain));

    [Test]
    public void Comparing_dictionaries_reports_changes_then_additions_but_no_removals()
    {
        Dictionary<string, string?> before = new() { ["same"] = null, ["filled"] = null, ["gone"] = "1" };
        Dictionary<string, string?> after = new() { ["new"] = "2", ["same"] = null, ["filled"] = "3" };
        Assert.That(before.CompareWith(after).Select(entry => entry.Key + entry.Value), Is.EqualTo(["filled3", "new2"]));
    }

    [TestCase(0, 1f)]
    [TestCase(3, 0.5f)]
    [TestCase(9, 0f)]
    public void The_scroll_position_of_a_block_stays_in_range(int block, float position) =>
        Assert.That(Geometry.GetVerticalNormalizedScrollPositionForBlock(400, 100, 0, 0, 10, block), Is.EqualTo(position));

    [Test]
    public void A_pool_hands_out_released_nodes_again_but_never_one_in_use()
    {
        using var host = new HeadlessHost();
        var (heap, list) = (new Node(), new Node());
        var pool = new Pool<Node>(() => new(), heap);
        var (first, hidden) = (pool.GetItem(list), pool.GetItem(list));
        hidden.IsActive = false;
        pool.Release(first);

        Assert.That(pool.GetItem(list), Is.SameAs(first).And.Property(nameof(Node.IsActive)).True);
        Assert.That(pool.GetItem(list), Is.Not.AnyOf(first, hidden));
        pool.DestroyAll();
        Assert.That(list.Children, Is.Empty);
    }
}
