namespace Velvetine.Tests;

public class MonthTests
{
    static int EventCount => ConfigToolHelper.ReadDefault<EventsConfig>().Events.Count;

    [Test]
    public void A_casual_player_meets_each_thing_on_its_day_and_is_not_hustled()
    {
        using var month = new Month(new(Persona.Casual));
        (Type Screen, int From, int By)[] dues = [
            (typeof(StarterOfferPopup), 2, 2),
            (typeof(AdCarouselIntroductoryPopup), 3, 9),
            (typeof(SlotMachineInfoPopup), 3, 10),
            (typeof(ConversionOfferPopup), 5, 7),
            (typeof(NoAdsOfferPopup), 8, 12),
            (typeof(BindRewardInfoPopup), 2, 30),
            (typeof(DatingPassInfoPopup), 2, 30),
            (typeof(GemsSubscriptionInfoPopup), 2, 30),
            (typeof(EpicRetentionEventPopup), 15, 30),
        ];

        month.Play();

        var (days, sessions) = (month.Diary.Days, month.Diary.Sessions.ToList());
        foreach (var (screen, from, by) in dues)
            Assert.That(days.SingleOrDefault(day => day.FirstMet.Contains(screen))?.Number, Is.InRange(from, by), screen.Name);
        Assert.That(sessions[0].LaterOffers, Is.Empty);
        Assert.That(sessions.Select(session => session.StartPopups.Count), Has.All.AtMost(1));
        Assert.That(sessions.Count(session => session.Interstitials.Count > 1), Is.AtMost(1));
        Assert.That(new MonthReport(month.Diary).GemsADay, Is.InRange(55, 110));

        var popups = sessions.SelectMany(session => session.StartPopups).ToList();
        Assert.That(popups, Is.Unique.And.Count.AtMost(sessions.Count * 2 / 3));
        Assert.That(popups.Count(AsksForMoney), Is.AtMost(sessions.Count / 4));
        Assert.That(sessions.Take(14).Count(session => session.StartPopups is []), Is.AtLeast(5), "a third of the first two weeks");
        Assert.That(days.Take(21).SelectMany(day => day.FirstMet).Count(IsPoster), Is.EqualTo(EventCount));
    }

    [Test]
    public void A_start_belongs_to_the_people_who_wrote()
    {
        var starts = new List<Session>();
        foreach (var installDay in new[] { 1, 8, 15 })
        {
            using var month = new Month(new(Persona.Casual with { Habits = [] }, installDay, Days: 21));
            month.Play();
            var later = month.Diary.Sessions.Skip(1).ToList();
            Assert.That(later[0].StartPopups, Is.EqualTo([typeof(StarterOfferPopup)]));
            starts.AddRange(later);
        }

        var posters = starts.SelectMany(start => start.StartPopups).Where(IsPoster);
        Assert.That(posters.Distinct().Count(), Is.EqualTo(EventCount));
        Assert.That(starts.Max(start => start.StartPopups.Count), Is.EqualTo(1));
        Assert.That(starts.Count(start => start.StartPopups is []) / (double)starts.Count, Is.AtLeast(0.25));
    }

    [Test]
    public void The_first_day_has_the_videos_of_any_other_but_the_one_that_opens_by_itself()
    {
        var adverts = ConfigToolHelper.ReadDefault<AdManager.Config>();
        var usual = adverts.For(PlayerSegmentationManager.Default)!.Placements.Where(it => it.Name != AdPlacements.StoreExit);

        Assert.That(Json.Write(adverts.For("FirstDay")!.Placements), Is.EqualTo(Json.Write(usual)));
    }

    [TestCase("keen", 3)]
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

    static bool IsPoster(Type popup) => popup.IsAssignableTo(typeof(BaseEventPopup));

    /// <summary>The sale of paid answers takes gems, and an introduction sells nothing yet.</summary>
    static bool AsksForMoney(Type popup) =>
        popup.IsAssignableTo(typeof(OfferPopup)) || popup.IsAssignableTo(typeof(CharacterSalePopup))
        || popup == typeof(SuperSaleLiveOpsPopup) || popup == typeof(UnlimitedSwipesLiveOpsSalePopup);
}
