using System.Diagnostics;

namespace Velvetine.Tests;

public class ScriptTests
{
    [Test]
    public void A_failing_step_names_its_line_shows_the_screen_and_fails_the_play()
    {
        var program = Path.Combine(AppContext.BaseDirectory, "Velvetine.Play.dll");
        using var play = Process.Start(new ProcessStartInfo("dotnet", [program, "-"])
        {
            RedirectStandardInput = true,
            RedirectStandardError = true,
        })!;
        play.StandardInput.WriteLine("expect \"I agree\" # found by its text\nclick nowhere\ndance\n"
            + "server delays path= seconds=3600 times=99\nbuy something");
        play.StandardInput.Close();
        var complaints = play.StandardError.ReadToEnd();
        play.WaitForExit();

        Assert.That(complaints, Does.Not.Contain("-:1:").And.Contain("-:2: click nowhere").And.Contain("popup_gdpr_ok"));
        Assert.That(complaints, Does.Contain("-:3: dance: there is no such step"));
        Assert.That(complaints, Does.Contain("-:5: buy something: Waited in vain for start-up to end"));
        Assert.That(play.ExitCode, Is.EqualTo(1));
    }
}
