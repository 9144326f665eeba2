namespace Velvetine;

/// <summary>The milestones of what is spent on characters, by their sex and orientation.</summary>
public sealed class CharacterSpendingStatistics
{
    const string LogChannel = nameof(CharacterSpendingStatistics);

    readonly Milestones _milestones;
    readonly Dictionary<string, float> _spent;
    readonly Dictionary<CurrencyType, CurrencyConfig> _worths;
    readonly Dictionary<string, AnalyticsForUaEventConfig> _events;

    public CharacterSpendingStatistics(
        Milestones milestones, AnalyticsForUaData data, AnalyticsForUaConfig config, AnalyticsForUaCurrencyConfig currencies)
    {
        _milestones = milestones;
        _spent = data.characterSpendingsData;
        _worths = Milestones.Index(currencies.currencyConfig, worth => worth.currencyType, LogDuplicate);
        _events = Milestones.Index(config.characterSpendingEventsList, entry => entry.eventId, LogDuplicate);
        if (_worths.Count == 0 || _events.Count == 0)
            Tessel.LogError("Currency send event config or currency equivalents config is null or empty!", LogChannel);
    }

    public void OnSpent(CurrencyType currency, int amount, PurchaseSourceInfo? info)
    {
        if (string.IsNullOrEmpty(info?.CharId) || !_worths.TryGetValue(currency, out var unit))
            return;

        var sex = "male".Equals(info.SexTag, StringComparison.OrdinalIgnoreCase) ? "male" : "female";
        var audience = $"currency_spent_{sex}{(info.IsLgbtCharacter ? "_lgbt" : "")}";
        if (!_events.TryGetValue($"{audience}_{AnalyticsForUaData.Count}", out var perSpend))
            return;

        var worth = unit.amountPerUnit * amount;
        SendForEachStep(perSpend, worth);

        var cumulative = $"{audience}_cumulative_{AnalyticsForUaData.Count}";
        var total = _spent[cumulative] = _spent.GetValueOrDefault(cumulative) + worth;
        if (_events.TryGetValue(cumulative, out var entry))
            _milestones.SendEventIfNeed((int)total, entry);
    }

    /// <summary>One event for each full step; the rest waits for the next spend.</summary>
    void SendForEachStep(AnalyticsForUaEventConfig entry, float worth)
    {
        var unreported = _spent.GetValueOrDefault(entry.eventId) + worth;
        if (entry.eventConfiguration is [{ quantity: >= 1 and var step }, ..])
        {
            for (var i = 0; i < (int)(unreported / step); i++)
                _milestones.Send(entry.eventId, step);
            unreported %= step;
        }
        _spent[entry.eventId] = unreported;
    }

    static void LogDuplicate<T>(T key) =>
        Tessel.LogError($"Dictionary already contains currency type {key}! Check your config!", LogChannel);
}
