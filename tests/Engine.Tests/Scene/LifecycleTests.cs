namespace Velvetine.Engine.Tests;

sealed class LifecycleTests
{
    [Test]
    public void A_node_is_enabled_inside_the_call_that_adds_it_and_starts_after_the_callers_set_up()
    {
        using var stage = new TestStage();
        List<string> calls = [];

        var node = Stage.Root.Add(new Recorder(calls));
        calls.Add("set up");
        stage.Host.Step();
        node.Destroy();
        calls.Add($"exists: {node.Exists()}");
        stage.Host.Step();
        Assert.That(calls, Is.EqualTo(new[] { "create", "enable", "set up", "start", "update", "disable", "exists: False",
            "destroy" }));
    }

    [Test]
    public void Under_a_hidden_parent_nothing_happens_until_that_is_shown()
    {
        using var stage = new TestStage();
        List<string> calls = [];
        var parent = stage.Show(new Node().Hidden().Holding(new Recorder(calls)));

        Assert.That(calls, Is.Empty);
        parent.IsActive = true;
        Assert.That(calls, Is.EqualTo(new[] { "create", "enable" }));
    }

    [Test]
    public void A_routine_waits_for_time_routines_tweens_and_workers_and_ends_with_its_node()
    {
        using var stage = new TestStage();
        var (node, thread, reached) = (stage.Show(new Node()), Environment.CurrentManagedThreadId, 0);
        node.StartRoutine(Steps());

        stage.Run(2.1);
        Assert.That((reached, thread), Is.EqualTo((1, Environment.CurrentManagedThreadId)));
        node.IsActive = false;
        node.IsActive = true;
        stage.Run(5);
        Assert.That(reached, Is.EqualTo(1));

        IEnumerator Steps()
        {
            yield return Inner();
            yield return node.MoveX(1, 1);
            yield return Work.Run(() => { });
            (reached, thread) = (1, Environment.CurrentManagedThreadId);
            yield return Wait.Seconds(1);
            reached = 2;
        }

        static IEnumerator Inner()
        {
            yield return Wait.Seconds(1);
        }
    }

    [Test]
    public void A_reload_drops_the_old_scenes_timers_awaits_and_tweens()
    {
        using var stage = new TestStage();
        var (scenes, leftovers) = (0, 0);
        Stage.Load(() => new Node().With(_ => scenes++));
        Time.After(1, () => leftovers++);
        Tween.After(1, () => leftovers++);
        Continue().Forget();

        Stage.Reload();
        stage.Run(2);
        Assert.That((scenes, leftovers, Stage.Root.Children.Count), Is.EqualTo((2, 0, 1)));

        async Task Continue()
        {
            await Tween.Wait(1);
            leftovers++;
        }
    }

    [Test]
    public void A_failing_timer_stops_neither_the_frame_nor_itself_and_missed_calls_are_not_made_up_for()
    {
        using var stage = new TestStage();
        Time.Every(1, () => throw new InvalidOperationException());

        stage.Host.Step();
        stage.Host.Jump(3600);
        Assert.That(stage.Errors, Has.Count.EqualTo(2));
        stage.Errors.Clear();
    }

    sealed class Recorder(List<string> calls) : Node
    {
        protected override void OnCreate() => calls.Add("create");
        protected override void OnEnable() => calls.Add("enable");
        protected override void OnStart() => calls.Add("start");
        protected override void OnUpdate() => calls.Add("update");
        protected override void OnDisable() => calls.Add("disable");
        protected override void OnDestroy() => calls.Add("destroy");
    }
}
