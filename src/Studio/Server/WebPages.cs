namespace Velvetine.Studio;

/// <summary>A page by its address, such as "de/terms". A language that the studio doesn't write is answered in English.</summary>
sealed record WebPage(string Name, string Language)
{
    public static WebPage? Find(string path) =>
        path.Split('/') is [var language, var name] && (WebShop.Serves(name) || WebTexts.English.Pages.ContainsKey(name))
            ? new(name, language)
            : null;

    public bool IsShop => WebShop.Serves(Name);

    /// <summary>Only the shop has a form to send.</summary>
    public int MaxFormBytes => IsShop ? 4096 : 0;
}

/// <summary>What the game opens in a browser: the web shop, the small print, and the studio's other work.</summary>
static class WebPages
{
    public static string Read(WebPage page)
    {
        var texts = WebTexts.In(page.Language);
        var (title, lead, sections, end) = texts.Pages[page.Name];
        return Frame(texts, title, $"""
            <p>{lead}</p>
            {string.Concat(sections.Select(section => $"<section><b>{section.Key}</b>{section.Value}</section>"))}
            <p>{end}</p>
            """);
    }

    public static string Frame(WebTexts texts, string title, string body) => $$"""
        <!doctype html>
        <html lang="{{texts.Language}}">
        <meta charset="utf-8">
        <meta name="viewport" content="width=device-width">
        <title>{{title}}</title>
        <style>
          body { max-width: 30em; margin: 3em auto; padding: 0 1em; background: #3F0E21; color: #FFF4ED;
                 font: 600 18px/1.35 Nunito, system-ui, sans-serif }
          p { color: #EBC0C8 }
          label, section { margin: .6em 0; border-radius: 18px; overflow: hidden; background: #FFF4ED; color: #3A0D1E }
          label { display: flex }
          span { flex: 1 }
          span, section { padding: 1em }
          b { display: block; font-size: 1.3em }
          a { color: #C81E3A }
          button { width: 7em; border: 0; background: #EE3450; color: white;
                   font: inherit; font-weight: 800; cursor: pointer }
        </style>
        <h1>{{title}}</h1>
        {{body}}
        </html>
        """;
}
