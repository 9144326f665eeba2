namespace Velvetine.Tests;

public class MonthTests
{
    [TestCase("keen", 4)]
    [TestCase("payer", 3)]
    public void The_first_days_go_by_without_a_fault(string player, int days)
    {
        using var month = new Month(MonthOptions.Parse(player, ["--days", $"{days}"]));

        month.Play();

        Assert.That(month.Diary.Days.Select(day => day.Messages), Has.All.Positive);
    }

    [Test]
    public void Gems_that_come_from_nowhere_end_the_month_and_show_the_way_there()
    {
        using var month = new Month(new(Persona.Casual with { Habits = [Habits.Swipe, _ => Game.Player.Gems += 7] }));

        var failure = Assert.Throws<PlayException>(() => month.Play());

        Assert.That(failure?.Message, Does.Contain("click card_like").And.Contain("Day 1, visit 1").And.Contain("307 gems"));
    }
}
