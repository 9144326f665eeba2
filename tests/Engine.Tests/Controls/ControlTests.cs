namespace Velvetine.Engine.Tests;

sealed class ControlTests
{
    static TextField Field() => new TextField(new Text()) { Padding = 20 }.Pin(Align.Center).Sized(400);

    [Test]
    public void A_field_edits_whole_emoji_and_goes_through_the_clipboard()
    {
        using var stage = new TestStage();
        var (field, ended) = (stage.Show(Field()), "");
        field.EndEdit += value => ended = value;

        stage.Click(field.Center);
        stage.Host.Type("Ann👩‍🚀👍🏽");
        stage.Host.PressKey(Key.Backspace);
        stage.Host.PressKey(Key.Left, shift: true);
        stage.Host.PressKey(Key.Cut);
        stage.Host.PressKey(Key.Home);
        stage.Host.PressKey(Key.Paste);
        stage.Click(Vector2.One);
        Assert.That((ended, field.IsFocused), Is.EqualTo(("👩‍🚀Ann", false)));
    }

    [Test]
    public void A_field_keeps_to_its_limit_and_leaves_composed_text_out_until_it_is_final()
    {
        using var stage = new TestStage();
        var field = stage.Show(Field());
        field.CharacterLimit = 4;

        stage.Click(field.Center);
        stage.Host.Compose("にほ");
        stage.Host.Step();
        Assert.That((field.Value, field.Label.Value), Is.EqualTo(("", "にほ")));
        stage.Host.Type("日本\n語😀");
        stage.Host.Step();
        Assert.That(field.Value, Is.EqualTo("日本語"));
    }

    [Test]
    public void A_long_line_slides_to_its_caret_and_a_click_puts_the_caret_there()
    {
        using var stage = new TestStage();
        var field = stage.Show(Field());
        field.Focus();
        stage.Host.Type("a rather long name that will not fit ");
        stage.Run(1);

        var box = field.Label.CharacterBox(33);
        stage.Click(field.Label.DrawingToCanvas(new(box.Left, box.MidY)));
        stage.Host.Type("quite ");
        stage.Host.Step();
        Assert.That(field.Value, Is.EqualTo("a rather long name that will not quite fit "));
    }

    [Test]
    public void A_slider_follows_the_pointer_beyond_its_ends_and_its_handle_follows_the_value()
    {
        using var stage = new TestStage();
        var handle = new Node().Square(100);
        var slider = stage.Show(new Slider(handle: handle) { Min = 1, Max = 11, WholeNumbers = true }.Pin(Align.Center)
            .Sized(600, 100));

        stage.Press(slider.Center + new Vector2(10, 0));
        Assert.That((slider.Value, handle.Center), Is.EqualTo((6f, slider.Center)));
        stage.MoveBy(500, 300);
        Assert.That(slider.Value, Is.EqualTo(11));
    }
}
