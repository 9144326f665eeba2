using System.Text;
using Microsoft.AspNetCore.Hosting.Server;
using Microsoft.AspNetCore.Http;
using Microsoft.AspNetCore.Http.Features;

namespace Velvetine.Studio;

/// <summary>Turns HTTP requests into calls of the services, by way of the switches when there are any.</summary>
sealed class HttpFront(
    string address, Doorkeeper door, Lazy<StudioServices> services, StudioSwitches? switches, Action<string> log)
    : IHttpApplication<HttpContext>
{
    const string Json = "application/json; charset=utf-8";

    sealed record Reply(int Status, string Type, byte[] Body)
    {
        public static Reply Ok(string json) => new(200, Json, Encoding.UTF8.GetBytes(json));

        public static Reply Html(string page) => new(200, "text/html; charset=utf-8", Encoding.UTF8.GetBytes(page));

        /// <param name="page">Null when a program asked.</param>
        public static Reply Of(StudioError error, WebPage? page)
        {
            var reply = page is null
                ? Ok(StudioJson.Write(new { error.Code, substatus = error.Message }))
                : Html(WebShop.SendBack(page));
            return reply with { Status = error.Status };
        }
    }

    public HttpContext CreateContext(IFeatureCollection contextFeatures) => new DefaultHttpContext(contextFeatures);

    public void DisposeContext(HttpContext context, Exception? exception)
    {
    }

    public async Task ProcessRequestAsync(HttpContext context)
    {
        if (await Handle(context) is not { } reply)
        {
            context.Abort();
            return;
        }
        (context.Response.StatusCode, context.Response.ContentType) = (reply.Status, reply.Type);
        context.Response.ContentLength = reply.Body.Length;
        await context.Response.Body.WriteAsync(reply.Body);
    }

    /// <summary>Null cuts the connection.</summary>
    async Task<Reply?> Handle(HttpContext context)
    {
        var path = context.Request.Path.Value?.TrimStart('/') ?? "";
        WebPage? page = null;
        try
        {
            page = door.Admit(context.Request, path);
            path = page?.Name ?? path; // a page's key belongs in no log
            var request = await StudioRequest.Read(context.Request, page?.MaxFormBytes ?? StudioRequest.MaxBytes);
            if (page != null)
                return Reply.Html(Page(context.Request, page, request));

            Reply Serve() => Answer(context.Request.Method, path, request);

            if (switches == null)
                return Serve();
            return context.Request.Method == "POST" && path.Split('/') is ["switches", var name]
                ? Reply.Ok(StudioJson.Write(SwitchCommands.Run(switches, name, request)))
                : await switches.Intercept(path, request, Serve, context.RequestAborted);
        }
        catch (StudioError error)
        {
            return Reply.Of(error, page);
        }
        catch (Exception e) when (e is not OperationCanceledException)
        {
            log($"The request {path} failed: {e}");
            return Reply.Of(new("INTERNAL_ERROR", status: 500), page);
        }
    }

    Reply Answer(string method, string path, StudioRequest request) => (method, path.Split('/')) switch
    {
        ("POST", _) => Reply.Ok(services.Value.Call(path, request)),
        ("GET", ["cdn" or "cdn-alt", "Android", .. var suffix]) =>
            new(200, "application/zip", services.Value.Bundles.Download(string.Join('/', suffix))),
        ("GET", [_, "conf", _, _, _]) => Reply.Ok(services.Value.Configuration(address, door.PagesAddress)),
        ("GET" or "HEAD", [_, "ping"]) => Reply.Ok("{}"),
        _ => throw StudioError.NotFound("no such address"),
    };

    string Page(HttpRequest http, WebPage page, StudioRequest form)
    {
        if (!page.IsShop)
            return WebPages.Read(page);

        var shop = services.Value.Shop;
        var player = (string?)http.Query["player"];
        var isBuying = http.Method == "POST";
        lock (services.Value.Turn)
        {
            if (isBuying)
                shop.Buy(player, form);
            return shop.Page(page, player, isBuying);
        }
    }
}
