// Der schwere Raum
VAR player_name = ""
VAR character_name = ""
VAR character_name_short = ""
VAR view = ""
VAR how = ""
VAR caught = ""
VAR end = ""
-> S07

=== S07 ===
CMD # statusOnline
NPC: Zwischenstand! Es sind sechzig Rätsel.
NPC: Aber alle ganz aufrichtig.
Player: Chloe.
NPC: Lass mich ausreden. Montags hat das Alhambra spielfrei, und der Zauberer schuldet mir was wegen einer Falltür.
NPC: Du fängst in der Garderobe an, in einem Sack.
NPC: Dann kommt was mit Spiegeln, was mit einer lebenden Gans und eine Stelle, an der du ein bisschen Ungarisch lernst.
NPC: Und am Schluss, wenn du alles richtig gemacht hast, ergeben die Sitznummern etwas, das ich dir sagen will.
* [ID s7_q1_a Wie lange würde ich brauchen?] # charEmoji=watch
    NPC: Ein gutes Team: neun Stunden.
* [ID s7_q1_b Weiß Bea davon?] # charEmoji=face_with_raised_eyebrow
    NPC: Bea hat mir zwei Fische aberkannt.
- NPC: Ich weiß, wonach das aussieht. Aber es ist etwas anderes als das Zeugnis.
NPC: Das war verstecken. Das hier ist verpacken.
NPC: Oder?
NPC: Es ist das Einzige, was ich kann. Wenn ich jemanden mag, will ich das Beste verschenken, was ich habe.
* [ID s7_q2_a Ich liebe deine Rätsel. Ich will es mir nur nicht verdienen müssen.] # charEmoji=pleading_face
    ~ view = "earn"
    NPC: Oh.
    NPC: Ich habe das nie als Eintritt gesehen. Eher als lange Umarmung mit Etappen.
* [ID s7_q2_b Her mit der Gans. Aber verrat mir vorher das Ende.] # charEmoji=joy
    ~ view = "first"
    NPC: VORHER? Wozu machst du dann noch den Raum?
    NPC: Aus Spaß. Du würdest ihn aus Spaß machen. Mit mir. Oh, bist du durchtrieben.
* [ID s7_q2_c Und wenn ich eins falsch habe?]
    ~ view = "wrong"
    NPC: Dann erfährst du es nie, und niemand kann was dafür.
    NPC: Ah. Da haben wir es. Verstecken mit Schleife dran.
- NPC: Ich merke es ja selbst. Ich sehe praktisch meiner Hand auf dem Weg in die Keksdose zu.
NPC: Darf ich dir ein paar Fragen zur Planung stellen? Rein technisch.
NPC: Wenn dich jemand mag, wie möchtest du davon erfahren?
* [ID s7_q3_a Direkt ins Gesicht.] # charEmoji=sunglasses
    ~ how = "face"
    NPC: Mit Augen und allem. Gut. Barbarisch.
* [ID s7_q3_b Schriftlich, dann kann ich es behalten.] # charEmoji=books
    ~ how = "note"
    NPC: Papier! Papier kann ich. Papier guckt einen nicht an.
* [ID s7_q3_c Leise, nebeneinander, und beide gucken woandershin.] # charEmoji=relaxed
    ~ how = "side"
    NPC: Wie Spione. Oder Leute im Auto. Da gibt es ein ganzes Genre!
- NPC: Und auf einer Skala von eins bis zehn: Wie sehr hängst du an der Gans?
Player: Null.
NPC: Sie ist halt schon bezahlt.
NPC: Ich habe es noch nie als Erste gesagt. Wusstest du das? Ich hatte drei Beziehungen, alle auf Indizienbasis.
NPC: Von einer habe ich erst hinterher erfahren.
* [ID s7_q4_a Du hast Bea gefragt und das Nein überlebt.] # charEmoji=fitness
    NPC: Vier Sekunden und eine Zimtschnecke.
    NPC: Das hier wären längere vier Sekunden.
* [ID s7_q4_b Du musst das alles gar nicht tun.] # charEmoji=hugging_face
    NPC: Ich weiß. Das ist das Schlimmste an dir. Du lässt dauernd den Notausgang offen.
* [ID s7_q4_c $price_1 Ich bin auch nervös. Mein Herz rast, sobald du schreibst.] # charEmoji=flushed
    NPC: WIRKLICH? Das hilft mir enorm. Bitte leide weiter. Wovor hat es Angst? # fillBar=choose_paid_price_1
    Player: Dass du mich mal so ansiehst wie ein Schloss.
    NPC: Wie sehe ich denn ein Schloss an?
    Player: Als könnte das Abendessen warten.
    NPC: Seit dem Oktopus hängt dein Bild über meiner Werkbank. Zu Bea habe ich gesagt, als Größenvergleich.
    NPC: Ich habe elf Abendessen verpasst.
- NPC: Darf ich dir die Sicherheitseinweisung vorlesen? Jeder Raum hat eine.
NPC: „Wenn es euch irgendwann zu viel wird, winkt in die Kamera, und es lässt euch jemand raus.“
NPC: Das habe ich viertausendmal gesagt. Mir fällt gerade auf, dass es zu mir noch nie jemand gesagt hat.
* [ID s7_q5_a Wenn es dir zu viel wird, wink. Ich lasse dich raus.] # charEmoji=heart
    NPC: Ich winke gerade ein bisschen. Nur zum Testen.
* [ID s7_q5_b „Hier geht nichts mit Gewalt auf.“] # charEmoji=wink
    NPC: Das ist der zweite Satz! Du KENNST die Einweisung!
    NPC: Oh, der ist eigentlich ziemlich weise, oder?
- Player: Und nicht auf die Möbel klettern.
NPC: Das kann ich nicht versprechen.
NPC: Ich gehe jetzt kürzen.
NPC: Jedes Rätsel muss sich vor mir rechtfertigen. Ich werde gnadenlos sein.
NPC: Vielleicht komme ich auf fünfundfünfzig runter. # playerEmoji=(fitness,choose_right_emoji)(face_with_rolling_eyes,choose_wrong_emoji)
NPC: Montag. Sieben Uhr. Bühneneingang. Auf der Tür steht DRÜCKEN.
CMD # statusInactive=minutes:10
-> S08

=== S08 ===
CMD # statusOnline
NPC: Bin fertig mit Kürzen.
NPC: Leider gibt es jetzt ein Kleid, das war nicht geplant.
NPC: Eben musste ich mich auch übergeben, ein bisschen.
NPC: Ich glaube, du solltest jetzt kommen.
CMD # image=photo_3
NPC: Beim Zauberer im Fundus gefunden. Die Letzte, die es anhatte, wurde zersägt. # playerEmoji=(heart_eyes,choose_right_emoji)(star_face,choose_wrong_emoji)
* [ID s8_q1_a Bei dir lese ich inzwischen auch senkrecht.] # charEmoji=wink
    ~ caught = "yes"
    NPC: WAS senkrecht?
    NPC: Oh mein Gott. Das war nicht mal Absicht. Das kommt mir schon aus den Poren.
* [ID s8_q1_b Ich will dich sehen. Ich stehe draußen.] # charEmoji=blush
    ~ caught = "no"
    NPC: Danke. Das war Klartext. Hier, ein Fisch.
- NPC: Bea war zur Generalprobe da. Sie kam bis zum Sack.
NPC: Dann saß sie drin und wollte wissen, was ich mache, wenn du Ja sagst.
NPC: Den Teil hatte ich gar nicht entworfen. Die Pläne hören einfach auf. Da ist eine Tür gezeichnet, und dann kommt der Rand vom Papier.
Player: Was hast du ihr gesagt?
NPC: Dass es dann wohl ein Käsebrot gibt.
NPC: Sie sagt, viel mehr ist es auch nicht, jahrelang, und es ist großartig.
NPC: Eins noch vorher. Bea sagt, ich muss dich die Tür aussuchen lassen, und ich darf nicht schummeln.
NPC: Also: Was soll da drin sein, wenn es nach dir geht? Aber sag das, was stimmt.
* [ID s8_q2_a Dass du mich liebst. Ich liebe dich nämlich.] # charEmoji=heart
    ~ end = "love"
    NPC: SPOILER
    NPC: Oh. Oh, komm rein, komm rein, beeil dich.
* [ID s8_q2_b Der Anfang von etwas. Ohne Countdown.] # charEmoji=relaxed
    ~ end = "slow"
    NPC: Ein Raum ohne Countdown. Da bleibt man ja einfach drin.
    NPC: Da wohnt man ja. Ach, DESHALB heißt das Wohnzimmer.
* [ID s8_q2_c Eine Freundschaft fürs Leben, mit krimineller Energie.] # charEmoji=grin
    ~ end = "friends"
    NPC: Das ist ein richtiges Ende. Das ist kein Trostpreis, das möchte ich im Protokoll haben.
-
-> CHLOE_ONE_ROOM

=== CHLOE_ONE_ROOM ===
CMD # startCutscene # cutscene_id=chloe_one_room
CMD # changeBG=theatre # duration=1
CMD # showNPC # emotion=smile
Narrator: Auf der Bühnentür steht DRÜCKEN, und mehr ist nicht dabei. Kein Sack. Du folgst einem Klebestreifen durchs Dunkel, vorbei an einer Gans, die in ihrer Kiste schläft.
Narrator: Die Bühne ist leer. In der Mitte steht Chloe, nun doch im gelben Mantel, und hat nichts in den Händen.
NPC: Willkommen in meinem neuen Raum. Bitte nicht auf die Möbel klettern. Es gibt keine. # emotion=smile
Player: Wie viele Rätsel sind es?
NPC: Ich war bei zwölf. Dann bei drei. Dann hatte ich noch ein einziges, richtig schönes, mit einer Spieluhr. # emotion=sad
NPC: Und ich dachte: Was, wenn du ausgerechnet das nicht herauskriegst? # emotion=sad
NPC: Und da war mir ein Nein auf einmal lieber, als nicht gefunden zu werden. Also. # emotion=smile
{
- how == "face":
    Narrator: Sie kommt auf dich zu, bis sie viel zu nah ist, und sieht dir in die Augen wie jemand auf dem Zehnmeterbrett.
- how == "note":
    Narrator: Sie gibt dir eine Postkarte, waagerecht beschrieben. Dann liest sie sie trotzdem vor, zur Sicherheit.
- how == "side":
    Narrator: Sie setzt sich an den Bühnenrand und klopft neben sich auf die Bretter. Ihr schaut beide auf neunhundert leere Plätze.
}
{
- end == "love":
    NPC: Ich liebe dich. Seit der Matte. # emotion=sad
- end == "slow":
    NPC: Ich mag dich lieber als alle anderen. Und ich will weiter herausfinden, wie viel lieber. # emotion=sad
- end == "friends":
    NPC: Du bist mein Lieblingsmensch, und ich will dich für immer in meiner Nähe haben. # emotion=sad
}
NPC: Bitte bleib. # emotion=surprised
Narrator: Es ist sehr still. Ihre Lippen bewegen sich ein wenig. Sie zählt bis vier.
* [ID s8_q3_a Ich bleibe.]
    NPC: Ist das alles? Kommt da kein zweiter Teil? # emotion=surprised
    NPC: Da kommt kein zweiter Teil. # emotion=happy
* [ID s8_q3_b Der Code ist 1234.]
    NPC: Das heißt Ja. Das heißt, es ist genau das, wonach es aussieht. # emotion=surprised
    NPC: Du hast es für mich VERSCHLÜSSELT. # emotion=happy
* [ID s8_q3_c $price_2 Sie küssen, bevor sie bei drei ist.] # action
    Narrator: Sie war bei zwei. Was danach kommt, fällt ihr nicht ein.
    NPC: Ich war auf vier eingestellt. Was mache ich mit den anderen beiden? # emotion=flirty
    Narrator: Ihr gebt sie für dasselbe aus. Man kommt damit sehr viel weiter, als sie gedacht hätte.
    NPC: Das kommt nicht an die Tafel. Die Tafel ist für Leute, die rauswollen. # emotion=happy
- NPC: Meine Beine sind weg. Ist das normal? Lauft ihr alle so herum, und alles ist einfach gesagt? # emotion=happy
Player: Die meisten von uns können das schlechter als du.
NPC: Echt? Was MACHT ihr denn dann die ganze Zeit? # emotion=surprised
Narrator: Irgendwo oben feuert eine Kanone, die sie zu streichen vergessen hat, zwanzig Kilo Federn ab.
NPC: Die war für Rätsel sechzig. # emotion=sad
Narrator: Die Gans wacht auf.
* [ID s8_q4_a Um dein Leben rennen.] # action
    NPC: Notausgang! Notausgang! Den wollte ich schon immer mal ausprobieren! # emotion=happy
* [ID s8_q4_b Dich der Gans stellen.] # action
    NPC: Bist du mutig. Sie ist hinter dir. Notausgang! # emotion=happy
- Narrator: Sie nimmt deine Hand, und ihr geht den leichten Weg hinaus.
CMD # endCutscene # progressPoints=100
NPC: Zurück von unserer Bühne. Hatte eine Feder im Ohr.
{
- view == "earn":
    NPC: Du wolltest es dir nicht verdienen müssen. Musstest du nicht. Es lag einfach da, mit deinem Namen drauf.
- view == "first":
    NPC: Du wolltest vorher das Ende. Das hattest du. Die übrigen neunundfünfzig gibt es auf Anfrage.
- view == "wrong":
    NPC: Du hast gefragt, was passiert, wenn du eins falsch hast. Nichts. Das ist das neue Konzept. Es passiert nichts, und ich bin noch da.
}
{
- caught == "yes":
    NPC: Und ich habe es an einem Abend senkrecht UND waagerecht gesagt. Bea hat mir den großen Fisch gegeben.
- caught == "no":
    NPC: Scroll übrigens mal hoch zum Kleid und lies senkrecht, am Foto vorbei. Das war nicht mal Absicht. Bea hat mir den großen Fisch gegeben.
}
NPC: Gute Nacht. Das heißt: Gute Nacht. # playerEmoji=(heart,choose_right_emoji)(sleeping,choose_wrong_emoji)
CMD # statusInactive=minutes:12
-> S09

=== S09 ===
CMD # statusOnline
NPC: Notfall. Ich habe die elfte Tasche gefunden.
Player: Im gelben Mantel?
NPC: Sie ist IN der siebten. Vier Jahre habe ich diesen Mantel.
NPC: Da war eine Kapuze drin. Und etwas Geld, und ein Zettel in meiner eigenen Schrift.
NPC: Darauf steht: „Gut gemacht. Lad jemand Nettes ein.“
NPC: Ich weiß nicht mehr, wann ich das geschrieben habe. Mein früheres Ich war eine einsame, optimistische Frau. # playerEmoji=(pleading_face,choose_right_emoji)(joy,choose_wrong_emoji)
// Spoken: Ich habe Geld, und ich habe jemand Nettes. Ich möchte mit dir aufs Meer gucken und die ganze Zeit deine Hand halten. Auch wenn es schwitzig wird. Das sind meine Bedingungen.
CMD # audio_message=chloe_says_pocket
NPC: Ich habe auch die anderen Mäntel durchsucht. Mein früheres Ich hat acht Zettel hinterlassen.
NPC: Auf einem steht nur: „Falsche Tasche, du Nuss.“
NPC: Ich dachte immer, nur diese Frau würde mich je verstehen. Ich komme mir ein bisschen untreu vor.
Player: Sie würde sich für dich freuen.
NPC: Sie würde fragen, was wirklich dahintersteckt.
NPC: Jedenfalls. Geld. Jemand Nettes. Draußen. Jetzt.
* [ID s9_q1_a Ist das ein Rätsel?] # charEmoji=face_with_raised_eyebrow
    NPC: Das sind Pommes.
* [ID s9_q1_b Sag mir, wo.] # charEmoji=rocket
    NPC: Am Hafen. Womit ich den Hafen meine.
-
-> CHLOE_ELEVENTH_POCKET

=== CHLOE_ELEVENTH_POCKET ===
CMD # startCutscene # cutscene_id=chloe_eleventh_pocket
CMD # changeBG=harbour # duration=1
CMD # showNPC # emotion=happy
Narrator: Sonnenuntergang. Sie sitzt auf einem Poller und hat die Kapuze auf dem Schoß, wie eine Katze, die endlich heimgefunden hat.
NPC: Zweimal Pommes und ein Rollmops. Für unsere Zukunft sind noch zwei Münzen übrig. # emotion=happy
NPC: Ich habe einen neuen Raum aufgemacht, habe ich das erzählt? Er heißt Beas Raum. Der Schlüssel liegt unter der Matte. # emotion=smile
Player: Und wie viele kommen raus?
NPC: Vier Prozent! Das ist das Schwerste, was ich je gebaut habe! Die zerlegen die Uhr! # emotion=surprised
NPC: Raus kommen fast nur Omas. # emotion=smile
* [ID s9_q2_a Ich habe übrigens ein Rätsel für dich gebaut.]
    NPC: Hast du nicht. Für mich? Ist es schlecht? Oh, hoffentlich ist es schlecht. # emotion=surprised
* [ID s9_q2_b Fehlen dir die schweren?]
    NPC: Die baue ich immer noch. Ich wohne nur nicht mehr drin. # emotion=smile
    NPC: Was hast du da in der Hand? # emotion=surprised
- Narrator: Du gibst ihr eine kleine Schachtel. Auf dem Deckel klebt ein Zettel: MACH DEN DECKEL AUF.
Narrator: Sie sieht ihn sehr lange an. In ihrer Wange zuckt ein Muskel. Ihre freie Hand wandert zu einer Haarnadel.
NPC: Was mir Sorgen macht, ist das „den“. # emotion=sad
Player: Chloe.
Narrator: Sie macht den Deckel auf. Darin liegt ein Käsebrot, und die Rinde ist ab.
NPC: Drei Sekunden. Ohne Hinweis. # emotion=happy
NPC: Und ich weiß sogar, was es bedeutet. Es bedeutet genau das, wonach es aussieht. # emotion=flirty
Narrator: Eine Möwe macht sich mit dem Rollmops davon. Ihr deutet beide nichts hinein.
CMD # endCutscene # progressPoints=50
{
- end == "love":
    NPC: Ich liebe dich. Waagerecht, senkrecht und diagonal.
- end == "slow":
    NPC: Immer noch kein Countdown. Ich gucke manchmal nach, und es geht einfach weiter.
- end == "friends":
    NPC: Na, kriminelle Energie? Montag macht ein neuer Raum auf. Jemand muss mir sagen, wo die Matte hinkommt.
}
NPC: Ganz großer Tag heute.
NPC: Nein, keine Widerrede.
NPC: 8 Stunden Schlaf, sofort. # playerEmoji=(wave,choose_right_emoji)(heart,choose_wrong_emoji)
CMD # statusOffline
-> END
