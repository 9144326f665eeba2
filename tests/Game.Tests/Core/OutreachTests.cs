using System.Net;
using System.Net.Sockets;

namespace Velvetine.Tests;

/// <summary>Where the game turns to the player about itself: rating, mail, sharing and consent to adverts.</summary>
public sealed class OutreachTests
{
    static RateUsManager.Config AskAtOnce => new() { isEnabled = true, showInGamePopup = true, timeToFollowUpWindowDays = 3 };

    static List<string> Opened => Game.Platform.Links.Opened;

    [Test]
    public void The_question_comes_twice_three_days_apart_also_when_the_game_ended_over_it()
    {
        using var game = TestGame.Start(AskAtOnce);
        Game.RateUsManager.ShowWindowIfNeeded();
        game.Settle();
        game.Kill(after: TimeSpan.FromDays(2.9));
        Assert.That(Game.RateUsManager.ShouldShowReviewRequest(), Is.False);

        game.Pass(TimeSpan.FromDays(0.2));
        Game.RateUsManager.ShowWindowIfNeeded();
        game.Click("rate_us_later");
        game.Click("rate_us_not_now");
        game.Pass(TimeSpan.FromDays(30));
        Assert.That(Game.RateUsManager.ShouldShowReviewRequest(), Is.False);
    }

    [Test]
    public void The_reward_for_the_third_relationship_level_leads_to_the_question_after_the_chat_or_the_next_without_adverts()
    {
        using var chat = TestChat.Open("short").Listen();
        for (var levelUps = 1; levelUps <= 3; levelUps++)
        {
            for (var tries = 0; tries < 20 && Game.ChatsManager.GetCharProgressLevelUpsSumm() < levelUps; tries++)
                chat.Screen.Runner.Progress.UpdateProgress(50);
            chat.Device.Click("reward_collect");
            chat.Device.Settle();
            Assert.That(chat.Device.TopScreen, Is.SameAs(chat.Screen));
            Assert.That(Game.ScreenManager.IsScreenInDelayedQueue(typeof(RateUsPopup)), Is.EqualTo(levelUps == 3));
        }
        Game.AdManager.KeepPeace();
        chat.Close();
        chat.Device.Settle();
        Assert.That(chat.Device.TopScreen, Is.InstanceOf<MainScreenVN>());

        chat.Device.Pass(TimeSpan.FromMinutes(6));
        chat.Reopen().Close();
        chat.Device.Expect<RateUsPopup>();
    }

    [TestCase("http://", "rate_us_yes")]
    [TestCase("mailto:support@", "rate_us_later", "rate_us_email")]
    public void Rating_or_writing_ends_the_questions(string opened, params string[] clicks)
    {
        using var game = TestGame.Start(AskAtOnce);
        Game.Platform.Device = Game.Platform.Device with { HostAddresses = () => [] };
        Game.RateUsManager.ShowWindowIfNeeded();
        Array.ForEach(clicks, game.Click);
        game.Pass(TimeSpan.FromDays(30));
        Assert.That(Opened.Single(), Does.StartWith(opened));
        Assert.That(Game.RateUsManager.ShouldShowReviewRequest(), Is.False);
    }

    [TestCase("192.168.1.5", "192016800010005")]
    [TestCase(null, "Not available")]
    public void The_support_mail_opens_once_with_whatever_facts_can_be_had(string? address, string networkId)
    {
        using var game = TestGame.Start();
        Game.Platform.Device = Game.Platform.Device with
        {
            HostAddresses = () =>
                address is null ? throw new SocketException() : [IPAddress.IPv6Loopback, IPAddress.Parse(address)],
        };
        FeedbackSender.SendFeedback(FeedbackSender.SettingsSource);
        FeedbackSender.SendFeedback(FeedbackSender.SettingsSource);
        game.Wait(1);

        Assert.That(Opened.Single(), Does.Not.Contain(" ").And.Not.Contain("+"));
        Assert.That(Uri.UnescapeDataString(Opened.Single()), Does.Contain("writing to you:\n\n\nOS: ")
            .And.Contain($"Backend ID: {Game.MetadataStorage.userId}\n").And.EndWith($"Network ID: {networkId}\n"));
    }

    [Test]
    public void Sharing_hands_over_text_link_and_picture_and_counts_only_when_it_was_not_cancelled()
    {
        using var game = TestGame.Start();
        using var chat = TestChat.Open(game);
        Game.Storage.GetOrNew<ShareTutorialData>().viewedCount = 1;
        game.Click("avatar");

        game.ExpectError("invite link generation failed");
        Game.Platform.PublisherKit.InviteLinkError = "offline";
        game.Click("share");
        game.WaitUntil(() => game.Errors.Count > 0);

        Game.Platform.PublisherKit.InviteLinkError = null;
        game.Click("share");
        game.Click("cancel_button");
        Assert.That(Game.Platform.Analytics.AttributionEvents.Select(sent => sent.Name), Has.None.EqualTo("af_invite"));

        Game.Platform.PublisherKit.InviteLinkError = "the first link must be used again";
        game.Click("share");
        game.Click("share_sheet_copy");
        game.WaitUntil(() => Game.Platform.ShareSheet.Shared.Count > 0);
        Assert.That(Keyboard.Clipboard, Does.StartWith(chat.Character.DescLong[..20]).And.Contain("velvetine.example/invite"));
        Assert.That(Game.Platform.ShareSheet.Shared.Single().Jpeg![..2], Is.EqualTo(new byte[] { 0xFF, 0xD8 }));
        Assert.That(Game.Platform.Analytics.AttributionEvents.Select(sent => sent.Name), Has.One.EqualTo("af_invite"));
    }

    [Test]
    public void The_profile_reopens_the_choice_of_adverts_and_lets_a_Californian_forbid_the_sale_of_data()
    {
        var features = ConfigToolHelper.ReadDefault<FeaturesConfig>();
        features.Features.Insert(0, new(Feature.DidomiTCF, Enabled: true));
        using var game = TestGame.Start(new TestSetup
        {
            Sections = [features],
            Before = _ => Game.Platform.PrivacyAgreement.ShouldShowCcpaButton = true,
        });
        Array.ForEach(["consent_dialog_refuse", "nav_profile", "ccpa_dont_sell", "consent_privacy_button"], game.Click);
        game.Click("consent_dialog_personalized");

        Assert.That((Game.Platform.Adverts.HasConsent, game.Sees("ccpa_sell")), Is.EqualTo((true, true)));
    }

    [Test]
    public void Adverts_are_personal_only_after_a_yes_and_only_a_change_of_mind_is_announced()
    {
        using var game = TestGame.Start();
        var consent = new DidomiController(Game.Platform.ConsentService, isEnabled: true);
        List<bool> announced = [];
        consent.OnConsentPersonalizedAdsChanged += announced.Add;

        consent.Init();
        Assert.That((consent.HasAcceptedPersonalizedAds, Game.UIBlocker.IsBlockerActive), Is.EqualTo((false, true)));
        game.Click("consent_dialog_personalized");
        foreach (var answer in new[] { "consent_dialog_plain", "consent_dialog_refuse" })
        {
            consent.ShowPreferences("test");
            game.Click(answer);
        }
        Assert.That(announced, Is.EqualTo([true, false]));
        Assert.That(Game.UIBlocker.IsBlockerActive, Is.False);
    }
}
