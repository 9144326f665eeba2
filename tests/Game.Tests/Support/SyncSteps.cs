namespace Velvetine.Tests;

/// <summary>Steps that the tests of synchronization and accounts share.</summary>
static class SyncSteps
{
    static readonly string[] Saves = ["data", "local", "metadata"];

    extension(TestGame game)
    {
        public PlayerData PlayerOnServer => Json.Read<PlayerData>(
            game.Server.Profiles.Single(profile => profile.UserId == Game.MetadataStorage.userId).State[nameof(PlayerData)]);

        public int CountRequests(string path) => game.Server.Requests.Count(request => request.Path.Contains(path));

        /// <summary>Progress that is saved on the device, and that the server has yet to get.</summary>
        public void Progress(string name)
        {
            var player = Game.Storage.GetOrNew<PlayerData>();
            (player.Name, player.FirstChatStarted) = (name, true);
            Game.Storage.Save();
            Game.Synchronization.RequireSynchronization(important: true);
        }

        public void ProgressAndUpload(string name)
        {
            game.Progress(name);
            Assert.That(game.Await(Game.Synchronization.SendPartialStateImmediatelyAsync()));
        }

        public void EditPlayerOnServer(Action<PlayerData> edit)
        {
            var player = game.PlayerOnServer;
            edit(player);
            game.Server.EditState(state => state[nameof(PlayerData)] = Json.Write(player));
        }

        public void ExpectReload(Action cause)
        {
            var before = Game.Instance;
            cause();
            game.WaitUntil(() => Game.Instance != before, "the game to reload");
            game.WaitForStart();
        }

        public void RestartWithoutSaves() => game.Restart(TimeSpan.FromMinutes(1), () => Erase(game, Saves));

        /// <summary>Starts on a device that the server has never seen, with a fresh profile.</summary>
        public void MoveToNewDevice()
        {
            game.Restart(TimeSpan.FromMinutes(1), () => Erase(game, [.. Saves, "device-id"]), waitsForStart: false);
            Game.GameStateHandler.OnCurrentStateChanged += RegularPlayer.MoveIn;
            game.WaitForStart();
        }
    }

    static void Erase(TestGame game, string[] files)
    {
        foreach (var path in files.SelectMany(file => Directory.GetFiles(game.DataFolder, file + "*")))
            File.Delete(path);
    }
}
