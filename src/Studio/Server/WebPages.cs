namespace Velvetine.Studio;

/// <summary>What the game opens in a browser: the web shop, the small print, and the studio's other work.</summary>
static class WebPages
{
    const string More = "more", Pimbrook = "pimbrook";
    const string Terms = "terms", Privacy = "privacy", Data = "data", Subscriptions = "subscriptions";

    public static bool Exists(string path) => Read(path, isGerman: false) != null || WebShop.Serves(path);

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
        (Terms, false) => Frame("Terms", """
            <p>Velvetine is for adults, and everybody in it is made up.</p>
            <section><b>Nothing is charged</b>The till is only pretend, and the goods are yours.</section>
            <section><b>Play as you like</b>There is nothing to sign, and you can leave at any time.</section>
            """),
        (Terms, true) => Frame("Bedingungen", """
            <p>Velvetine ist für Erwachsene, und alle darin sind erfunden.</p>
            <section><b>Nichts wird abgebucht</b>Die Kasse ist nur gespielt, und die Ware gehört dir.</section>
            <section><b>Spiel, wie du magst</b>Du musst nichts unterschreiben und kannst jederzeit gehen.</section>
            """, "de"),
        (Privacy, false) => Frame("Privacy", """
            <p>What happens in the theatre stays on this computer.</p>
            <section><b>No audience</b>The game's server is a part of the game. Nobody else hears from it.</section>
            <section><b>Only pretend</b>Adverts and sign-ins learn nothing about you either.</section>
            """),
        (Privacy, true) => Frame("Datenschutz", """
            <p>Was im Theater geschieht, bleibt auf diesem Computer.</p>
            <section><b>Kein Publikum</b>Der Server des Spiels ist ein Teil des Spiels. Sonst erfährt niemand etwas.</section>
            <section><b>Nur gespielt</b>Auch Werbung und Anmeldungen erfahren nichts über dich.</section>
            """, "de"),
        (Data, false) => Frame("My data", """
            <p>It is all in one folder on this computer.</p>
            <section><b>What is kept</b>Your profile, chats and purchases, and a log of what you did here.</section>
            <section><b>How to be forgotten</b>“Delete data” deletes your profile with its chats.</section>
            """),
        (Data, true) => Frame("Meine Daten", """
            <p>Sie liegen alle in einem Ordner auf diesem Computer.</p>
            <section><b>Was gespeichert wird</b>Profil, Chats und Käufe, und ein Protokoll deiner Abende.</section>
            <section><b>Wie man dich vergisst</b>„Daten löschen“ löscht dein Profil mit seinen Chats.</section>
            """, "de"),
        (Subscriptions, false) => Frame("Subscription terms", """
            <p>A subscription is as pretend as everything else at the till.</p>
            <section><b>How long</b>As long as its button says. Plans for gems go on until you cancel.</section>
            <section><b>How to cancel</b>“Manage subscriptions”. What you have paid for runs to its end.</section>
            """),
        (Subscriptions, true) => Frame("Abo-Bedingungen", """
            <p>Ein Abo ist so gespielt wie alles andere an der Kasse.</p>
            <section><b>Wie lange</b>So lange, wie auf dem Knopf steht. Abos für Juwelen laufen, bis du kündigst.</section>
            <section><b>Wie du kündigst</b>„Abos verwalten“. Was du bezahlt hast, läuft bis zum Ende.</section>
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
