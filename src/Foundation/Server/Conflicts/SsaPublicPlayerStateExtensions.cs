using System.Globalization;
using Newtonsoft.Json;

namespace Velvetine;

/// <summary>Reads a state that is not the running game's.</summary>
public static class SsaPublicPlayerStateExtensions
{
    const string LogChannel = nameof(SsaPublicPlayerStateExtensions);
    const string ZeroVersion = "0.0.0";

    extension(SsaPublicPlayerState state)
    {
        /// <summary>No game has ever saved this state.</summary>
        public bool IsEmpty() => state.GetValueOrDefault(StateKeys.Version) is null or ZeroVersion;

        public Version GetVersion() => Version.FromString(state.GetValueOrDefault(StateKeys.Version)) ?? Version.Default;

        public DateTime? GetFirstLaunchDate() => state.GetPlayerData()?.InstallDate;

        public DateTime GetLastSaveDate() => DateTime.TryParse(
            state.GetValueOrDefault(StateKeys.LastSaved), CultureInfo.InvariantCulture, DateTimeStyles.AdjustToUniversal,
            out var date)
            ? date
            : default;

        public PlayerData? GetPlayerData() => state.GetObject<PlayerData>();

        /// <summary>Null when the item is absent or unreadable, so that a conflict over it can still be decided.</summary>
        public T? GetObject<T>(string suffix = "") where T : class
        {
            var key = typeof(T).Name + suffix;
            try
            {
                var item = state.GetValueOrDefault(key) is { } text ? Json.ReadOrNull<T>(text) : null;
                (item as IStorageOnLoadCallback)?.OnLoad();
                return item;
            }
            catch (JsonException e)
            {
                Tessel.LogError($"{key} of a compared state can't be read ({e.Message}), going on without it", LogChannel);
                return null;
            }
        }
    }
}
