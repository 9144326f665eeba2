namespace Velvetine.Engine.Tests;

sealed class TweenTests
{
    [Test]
    public void A_storyboard_plays_in_order_and_each_step_starts_where_the_last_one_ended()
    {
        using var stage = new TestStage();
        var node = stage.Show(new Node());
        var calledAt = 0f;
        var story = node.MoveX(100, 1, Ease.Linear).With(node.Fade(0, 0.5f))
            .Then(() => calledAt = node.X)
            .Then(node.MoveX(0, 1, Ease.Linear));

        Assert.That(story.Duration, Is.EqualTo(2));
        stage.Run(1.25);
        Assert.That((calledAt, node.Alpha), Is.EqualTo((100f, 0f)));
        Assert.That(node.X, Is.EqualTo(75).Within(0.01));
        stage.Run(0.75);
        Assert.That((node.X, story.IsPlaying), Is.EqualTo((0f, false)));
    }

    [TestCase(false, 50, 0)]
    [TestCase(true, 100, 1)]
    public void Killing_leaves_it_in_place_and_completing_calls_back_once(bool complete, float x, int calls)
    {
        using var stage = new TestStage();
        var (node, called) = (stage.Show(new Node()), 0);
        var finished = node.MoveX(100, 1, Ease.Linear).OnComplete(() => called++).Finished;

        stage.Run(0.5);
        node.KillTweens(complete);
        stage.Run(1);
        Assert.That(node.X, Is.EqualTo(x).Within(0.01));
        Assert.That((called, finished.IsCompleted), Is.EqualTo((calls, true)));
    }

    [TestCase(TweenLink.KillOnDestroy, true, 0)]
    [TestCase(TweenLink.KillOnDestroy, false, 1)]
    [TestCase(TweenLink.CompleteOnDestroy, true, 1)]
    [TestCase(TweenLink.KillOnDisable, false, 0)]
    [TestCase(TweenLink.CompleteOnDisable, false, 1)]
    public void A_tween_follows_its_owner(TweenLink link, bool destroyed, int calls)
    {
        using var stage = new TestStage();
        var (node, called) = (stage.Show(new Node()), 0);
        node.Fade(0, 1).Then(node.ScaleTo(2, 1)).Then(() => called++).BoundTo(node, link);

        stage.Run(0.5);
        node.IsActive = false;
        if (destroyed)
            node.Destroy();
        stage.Run(2);
        Assert.That(called, Is.EqualTo(calls));
    }

    [Test]
    public void Without_a_duration_it_sets_at_once_unless_it_has_to_wait_and_still_calls_back()
    {
        using var stage = new TestStage();
        var (node, called) = (stage.Show(new Node()), false);
        node.MoveX(5, 0).OnComplete(() => called = true);
        Tween.Wait(1).Then(node.MoveY(7, 0));

        Assert.That(node.AnchoredPosition, Is.EqualTo(new Vector2(5, 0)));
        node.X = 6;
        stage.Run(1);
        Assert.That((node.X, node.Y, called), Is.EqualTo((6f, 7f, true)));
    }

    [Test]
    public void An_endless_sequence_repeats_its_callbacks_and_lets_the_loop_sleep_in_its_pauses()
    {
        using var stage = new TestStage();
        var (value, rounds, loops) = (0f, 0, 0);
        var music = Tween.Sequence().Then(() => rounds++)
            .Insert(0, Tween.Value(0, 1, 1, to => value = to))
            .Insert(59, Tween.Value(1, 0, 1, to => value = to, Ease.Linear))
            .Loop().OnLoop(() => loops++);

        stage.Run(179.5);
        Assert.That((rounds, loops), Is.EqualTo((3, 2)));
        Assert.That(value, Is.EqualTo(0.5).Within(0.01));
        Assert.That(Time.FrameCount, Is.LessThan(400));

        music.Pause();
        stage.Run(100);
        music.Resume();
        stage.Run(0.25);
        Assert.That(value, Is.EqualTo(0.25).Within(0.01));
    }

    [Test]
    public void A_yoyo_sequence_comes_back_to_its_start()
    {
        using var stage = new TestStage();
        var node = stage.Show(new Node());
        node.MoveX(10, 1).Then(node.MoveX(30, 1, Ease.Linear)).Loop(2, yoyo: true);

        stage.Run(2.5);
        Assert.That(node.X, Is.EqualTo(20).Within(0.01));
        stage.Run(2);
        Assert.That(node.X, Is.Zero);
    }

    [Test]
    public void A_failing_tween_is_logged_and_the_others_go_on()
    {
        using var stage = new TestStage();
        var node = stage.Show(new Node());
        Tween.Value(0, 1, 1, _ => throw new InvalidOperationException());
        node.MoveX(10, 1);

        stage.Run(1);
        Assert.That((node.X, stage.Errors.Count), Is.EqualTo((10f, 1)));
        stage.Errors.Clear();
    }

    [Test]
    public void A_closed_path_is_walked_at_an_even_pace()
    {
        var path = new MotionPath([new(0, 0), new(200, 0), new(200, 100), new(0, 100)], closed: true);
        Assert.That((path.Length, path.At(0.25f), path.At(1)), Is.EqualTo((600f, new Vector2(150, 0), Vector2.Zero)));
    }
}
