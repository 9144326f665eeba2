/*
 * Declares two token-bearing calls to the synchronization service, one for recommended books and
 * one for a pricing coefficient, and the shapes of their replies. Public fields are the parameter
 * and reply names, so they can't be renamed freely.
 */
using Newtonsoft.Json;
using Newtonsoft.Json.Converters;

namespace Velvetine;

// Recommended stories and prices. Field names are the backend's keys.

public sealed class RecommendBooksRequest()
    : ClientRequestWithToken<RecBookListsResult>(Endpoint.Synchronization, "recommend/recommendBooks")
{
    /// <summary>
    /// Null makes GetFields throw before anything is sent; a list goes out as JSON, such as
    /// ["FIRST_BOOK"], because of the enum's converter.
    /// </summary>
    public List<RecListPurposeType>? purposes;
}

public sealed class ZindelPricingCoefRecommendationsRequest()
    : ClientRequestWithToken<SsaZindelRecommendationInfo>(Endpoint.Synchronization, "zindelPricingCoefRecommendations");

[JsonConverter(typeof(StringEnumConverter))]
public enum RecListPurposeType { FIRST_BOOK, RECOMMENDED_BOOKS }

public sealed class RecBookListsResult
{
    public Dictionary<RecListPurposeType, RecBookListResult> results = [];
}

public sealed class RecBookListResult
{
    public RecListPurposeType type;
    public List<string> recommendedBooks = [];
    public List<string> booksForAdditionalSlots = [];
    public List<int> additionalSlotIndices = [];
    public bool isTestShow;
}

public sealed class SsaZindelRecommendationInfo
{
    public Dictionary<string, object?> rawData = [];
    public double coefficient;
    public bool error;
}
