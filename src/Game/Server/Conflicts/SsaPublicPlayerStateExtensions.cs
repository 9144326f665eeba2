using System.Globalization;

namespace Velvetine;

/// <summary>Reads a state that is not the running game's.</summary>
public static class SsaPublicPlayerStateExtensions
{
    const string ZeroVersion = "0.0.0";

    extension(SsaPublicPlayerState state)
    {
        /// <summary>No game has ever saved this state.</summary>
        public bool IsEmpty() => state.GetValueOrDefault(StateKeys.Version) is null or ZeroVersion;

        /// <summary>Nothing was done that the player would miss.</summary>
        public bool IsDefault() => state.GetPlayerData() is null or { FirstChatStarted: false, HasBoughtSomething: false };

        public Version GetVersion() => Version.FromString(state.GetValueOrDefault(StateKeys.Version)) ?? Version.Default;

        public DateTime? GetFirstLaunchDate() => state.GetPlayerData()?.InstallDate;

        public DateTime GetLastSaveDate() => DateTime.TryParse(
            state.GetValueOrDefault(StateKeys.LastSaved), CultureInfo.InvariantCulture, DateTimeStyles.AdjustToUniversal,
            out var date)
            ? date
            : default;

        public PlayerData? GetPlayerData() => state.GetObject<PlayerData>();

        public T? GetObject<T>(string suffix = "") where T : class
        {
            var item = state.GetValueOrDefault(typeof(T).Name + suffix) is { } text ? Json.ReadOrNull<T>(text) : null;
            (item as IStorageOnLoadCallback)?.OnLoad();
            return item;
        }
    }
}
