namespace Velvetine.Studio;

/// <summary>What the game opens in a browser: the web shop, and the pages about the studio's other work.</summary>
static class WebPages
{
    const string More = "more", Pimbrook = "pimbrook";

    public static bool Exists(string path) => path is More or Pimbrook || WebShop.Serves(path);

    /// <summary>Null for the shop's pages, which depend on the player.</summary>
    public static string? Read(string path, bool isGerman) => (path, isGerman) switch
    {
        (More, false) => Frame("What else we make", """
            <p>Most evenings we are in the theatre. This is what happens on the others.</p>
            <section><b>Velvetine</b>You know this one. It asks after you.</section>
            <section><b>Pimbrook</b>A village in a great many pieces. <a href="pimbrook">Have a look</a></section>
            <section><b>Tea</b>Strong, and rather more of it than of anything else.</section>
            """),
        (More, true) => Frame("Was wir sonst noch machen", """
            <p>Die meisten Abende sind wir im Theater. Das hier entsteht an den anderen.</p>
            <section><b>Velvetine</b>Das kennst du. Es fragt manchmal nach dir.</section>
            <section><b>Pimbrook</b>Ein Dorf in sehr vielen Teilen. <a href="pimbrook">Sieh es dir an</a></section>
            <section><b>Tee</b>Kräftig, und deutlich mehr davon als von allem anderen.</section>
            """, "de"),
        (Pimbrook, false) => Frame("Pimbrook", """
            <p>The village came by post, in a box, without a picture on the lid.</p>
            <section><b>Put it together</b>The bakery first, or nobody works.</section>
            <section><b>Meet the neighbours</b>They have opinions about where the bridge goes.</section>
            <section><b>Lose a piece</b>It is under the sofa. It is always under the sofa.</section>
            <p>This is a pretend store. There is nothing to download, and nobody will be jealous.</p>
            """),
        (Pimbrook, true) => Frame("Pimbrook", """
            <p>Das Dorf kam mit der Post, in einer Schachtel ohne Bild auf dem Deckel.</p>
            <section><b>Setz es zusammen</b>Die Bäckerei zuerst, sonst arbeitet niemand.</section>
            <section><b>Triff die Nachbarn</b>Sie haben eine Meinung dazu, wohin die Brücke gehört.</section>
            <section><b>Verlier ein Teil</b>Es liegt unter dem Sofa. Es liegt immer unter dem Sofa.</section>
            <p>Dieser Store ist nur gespielt. Es gibt nichts herunterzuladen, und niemand wird eifersüchtig.</p>
            """, "de"),
        _ => null,
    };

    public static string Frame(string title, string body, string language = "en") => $$"""
        <!doctype html>
        <html lang="{{language}}">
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
