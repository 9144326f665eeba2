/*
 * Declares the calls that fetch broadcasts or report consumed ones, with the types their JSON
 * replies are read into. A request's public fields are sent under their own names, so renaming one
 * changes the protocol.
 */
namespace Velvetine;

// Messages from the studio to its players. Field names are the backend's keys.

public sealed class GetBroadcastsRequest() : ClientRequest<BroClientBroadcastList>(Endpoint.Broadcasts, "getBroadcasts");

public sealed class GetPersonalizedMessagesRequest()
    : ClientRequestWithToken<BroClientBroadcastList>(Endpoint.Broadcasts, "getPersonalizedMessages");

public sealed class ConsumeMessageOrBroadcastIdRequest()
    : ClientRequestWithToken<ZelqOk>(Endpoint.Broadcasts, "consumeMessageOrBroadcastId")
{
    /// <summary>
    /// Must be set before sending, since GetFields throws on a null field that isn't marked
    /// optional. An array is not IConvertible, so it travels as JSON text.
    /// </summary>
    public string[]? consumedIds;
}

public sealed class ZelqOk;

public sealed class BroClientBroadcastList
{
    public List<BmaDtoClientSideBroadcast> broadcasts = [];
}

public sealed class BmaDtoClientSideBroadcast
{
    public string? type;
    public string? id;
    public string? payload;
    public string? startDate;
    public string? finishDate;

    public override string ToString() =>
        $"Broadcast [{type}]:\nid = {id}\nstart = {OrDash(startDate)}\nend = {OrDash(finishDate)}\npayload:\n{payload}";

    static string OrDash(string? date) => date.IsNullOrEmpty() ? "-" : date;
}
