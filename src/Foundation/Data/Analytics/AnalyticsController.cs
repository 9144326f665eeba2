using System.Globalization;
using static Velvetine.ParameterNames.CommonParameterNames;

namespace Velvetine;

/// <summary>Sends every analytics event of the game, to the analytics service, the attribution service or both.</summary>
public sealed partial class AnalyticsController(IAnalyticsService service)
{
    const int TooLong = 100;
    const int KeptLength = 96;

    // In the order in which an event carries them, whoever adds them.
    static readonly string[] StandardNames =
    [
        Language, AppLanguage, ParameterNames.CommonParameterNames.Version, ParameterNames.SolvencyRateValue, UsedId, Diamonds,
        GenderPreferred, LinkedAccount, ServerId, ThresholdValue, StyleId, ShopLevel,
    ];

    readonly List<Func<IEnumerable<EventParameter>>> _standardParameters = [BuildStandartParameters];
    bool _isEnabled = true;

    /// <summary>Asked for every event that isn't clear. Their names have their place among the standard ones.</summary>
    public void AddStandardParameters(Func<IEnumerable<EventParameter>> build) => _standardParameters.Add(build);

    public void SendEvent(string name, params IEnumerable<EventParameter> parameters) =>
        SendEvent(name, AnalyticsOptions.FirebaseEvent, parameters);

    public void SendEvent(string name, string parameter, object? value) => SendEvent(name, new EventParameter(parameter, value));

    /// <summary>For revenue: to the analytics service only, without the standard parameters.</summary>
    public void SendClearEvent(string name, params IEnumerable<EventParameter> parameters) =>
        SendEvent(name, AnalyticsOptions.FirebaseEvent | AnalyticsOptions.Clear, parameters);

    public void SendEvent(string name, AnalyticsOptions options, params IEnumerable<EventParameter> parameters)
    {
        if (name.IsNullOrEmpty())
            throw new ArgumentException("The event name cannot be empty", nameof(name));
        ArgumentNullException.ThrowIfNull(parameters);
        if (!_isEnabled)
            return;

        EventParameter[] own = [.. parameters];
        var full = options.HasFlag(AnalyticsOptions.Clear) ? own : [.. own, .. StandardParameters()];

        if (options.HasFlag(AnalyticsOptions.FirebaseEvent))
            service.LogEvent(name, [.. (options.HasFlag(AnalyticsOptions.FirebaseClear) ? own : full).Select(Typed)]);
        if (options.HasFlag(AnalyticsOptions.AppsflyerEvent))
        {
            var attributed = options.HasFlag(AnalyticsOptions.AppsflyerClear) ? own : full;
            service.LogAttributionEvent(name, attributed.DistinctBy(p => p.key).ToDictionary(p => p.key, p => p.value));
        }
    }

    public void UpdateUserProperties(Player player)
    {
        service.SetUserProperty("reg_date", GetDateString(player.InstallDate));
        service.SetUserProperty("max_payment", player.MaxPayment.ToString(CultureInfo.InvariantCulture));
    }

    public static string GetDateString(DateTime date) => date.ToString(CultureInfo.InvariantCulture);

    public static void FillWithCharacterParameters(List<EventParameter> parameters, PurchaseSourceInfo info) =>
        parameters.AddRange(
            (ParameterNames.Source, info.Source),
            (ParameterNames.Type, info.Type),
            (ParameterNames.CharacterName, info.CharName),
            (ParameterNames.CharacterId, info.CharId),
            (ParameterNames.Lgbt, info.IsLgbtCharacter),
            (ParameterNames.Gender, info.SexTag));

    IEnumerable<EventParameter> StandardParameters() => _standardParameters.SelectMany(build => build())
        .OrderBy(parameter => StandardNames.IndexOf(parameter.key));

    /// <summary>Early in start-up some of the managers don't exist yet, and their parameters are left out.</summary>
    static IEnumerable<EventParameter> BuildStandartParameters()
    {
        yield return (Language, LocalizationUtililty.GetEnglishName(Game.Platform.Device.SystemLanguage));
        yield return (AppLanguage, Game.LocalizationManager.CurrentLanguageCode);
        yield return (ParameterNames.CommonParameterNames.Version, Game.Platform.Device.AppVersion);

        if (Game.Find<Player>() is { } player)
        {
            yield return (UsedId, player.UserId);
            yield return (Diamonds, player.Gems);
            if (player.PreferredGender != Gender.None)
                yield return (GenderPreferred, player.PreferredGender.GetAnalyticsValue());
        }
        if (Game.Find<MetadataStorage>() is { } metadata)
        {
            yield return (LinkedAccount, SsaSnInfo.GetSocialNetworkTypeName(metadata.socialNetworkType));
            yield return (ServerId, metadata.userId);
        }
        if (Game.Find<ContentStyleController>() is { IsStyleApplied: true } style)
            yield return (StyleId, style.AppliedStyleId);
    }

    /// <summary>The analytics service knows 64-bit numbers and short texts; 32-bit integers travel as text.</summary>
    static EventParameter Typed(EventParameter parameter) => parameter with
    {
        value = parameter.value switch
        {
            null or long or double => parameter.value,
            float number => (double)number,
            DateTime date => GetDateString(date),
            var other => Shorten(Convert.ToString(other, CultureInfo.InvariantCulture) ?? ""),
        },
    };

    static string Shorten(string text) => text.Length < TooLong ? text : text[..KeptLength] + "...";
}
