using System.Diagnostics;

namespace Velvetine.Tests;

[Platform(Exclude = "Win")]
public sealed class SignalTests
{
    static readonly TimeSpan Patience = TimeSpan.FromMinutes(2);

    [Test]
    public void Told_to_end_the_real_program_saves_first()
    {
        var folder = Directory.CreateTempSubdirectory("velvetine-");
        var platform = new PlatformServices(folder.FullName);
        platform.PrivacyAgreement.Accept(false);
        platform.Notifications.Status = AuthorizationStatus.Authorized;
        var (events, save) = (Path.Combine(folder.FullName, "analytics.log"), Path.Combine(folder.FullName, "data"));
        var program = Path.Combine(AppContext.BaseDirectory, "Velvetine.dll");
        using var game = Process.Start(new ProcessStartInfo("dotnet", [program, "--data", folder.FullName])
        {
            Environment = { ["SDL_VIDEO_DRIVER"] = "offscreen", ["SDL_AUDIO_DRIVER"] = "dummy" },
        })!;
        try
        {
            Assert.That(() => File.Exists(events) ? File.ReadAllText(events) : "",
                Does.Contain(EventNames.SessionStart).After((int)Patience.TotalMilliseconds, pollingInterval: 100));
            File.Delete(save);
            Process.Start("sh", ["-c", $"kill -TERM {game.Id}"]).Dispose();

            Assert.That(game.WaitForExit(Patience), "The game hangs");
            Assert.That(game.ExitCode, Is.Zero);
            Assert.That(save, Does.Exist);
        }
        finally
        {
            game.Kill();
            game.WaitForExit();
            folder.Delete(recursive: true);
        }
    }
}
