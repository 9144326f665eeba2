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

        public Version GetVersion() => Version.FromString(state.GetValueOrDefault(StateKeys.Version)) ?? Version.Default;

        public DateTime GetLastSaveDate() => DateTime.TryParse(
            state.GetValueOrDefault(StateKeys.LastSaved), CultureInfo.InvariantCulture, DateTimeStyles.AdjustToUniversal,
            out var date)
            ? date
            : default;
    }
}
