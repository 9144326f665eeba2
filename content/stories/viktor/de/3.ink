// Die Klingel
VAR player_name = ""
VAR character_name = ""
VAR character_name_short = ""
VAR latch = ""
VAR open = ""
VAR post = ""
VAR end = ""
-> S07

=== S07 ===
CMD # statusOnline
NPC: Das Objekt ist vollständig ausgekundschaftet.
NPC: Unten der Laden, darüber eine Wohnung. Ein Bewohner. Eine Katze, bestechlich.
NPC: Die Klingel ist aus Messing, rund, auf einer Höhe von eins siebenunddreißig. Man bedient sie durch Drücken.
Player: Du hast eine Klingel ausgekundschaftet.
NPC: Neun Tage lang. Ich habe sie nachgebaut.
NPC: Zu Hause kann ich es fehlerfrei.
NPC: Auch die Gewohnheiten des Bewohners sind erfasst. Um acht macht er auf. Um eins isst er ein Ei.
NPC: Er ist klein geworden. Niemand hat mir gesagt, dass Väter das machen.
NPC: Er hält immer noch jeden Schlüssel gegen das Licht und pustet darauf. # playerEmoji=(pleading_face,choose_right_emoji)(sad_pensive_face,choose_wrong_emoji)
* [ID s7_q1_a Wie nah warst du dran?] # charEmoji=eyes
    NPC: Bis zum Briefkasten an der Ecke. Ich habe sehr viele leere Umschläge eingeworfen.
* [ID s7_q1_b Er ist nicht ewig da.] # charEmoji=watch
    NPC: Nein. Das rechne ich jede Nacht nach. Andere schlafen.
- NPC: Etwas gibt mir Rätsel auf, rein fachlich.
NPC: Seit damals bindet er an jedes Schloss, das er verkauft, gleich den Schlüssel. Mit einem roten Band. Man hält es für eine reizende Schrulle.
NPC: Und dann die Ladentür. Ich habe sie mir angesehen, von gegenüber, durchs Opernglas.
NPC: Ein schlichter Riegel. Den bekommt ein Kind mit einem Eisstiel auf.
NPC: Der beste Schlosser im ganzen Land. Ich fürchte, ich habe ihm damals auch das Herz für die Sache gestohlen.
* [ID s7_q2_a Oder er möchte, dass jemand reinkommt.] # charEmoji=blub
    ~ latch = "hope"
    NPC: Wer denn? Er kennt keine Einbrecher.
    NPC: Oh, bitte nicht. Die Theorie kann ich mir nicht leisten.
* [ID s7_q2_b Du könntest ihn fragen.]
    ~ latch = "ask"
    NPC: Du und deine direkten Methoden. Als arbeitete man mit einem Rammbock, der einen gernhat.
- NPC: Am Dienstag habe ich es versucht. Mein Finger war auf zwei Zentimeter heran.
NPC: Eine Frau fragte, ob mir nicht gut sei, und da hatte ich schon ihr Armband. Ich gab es zurück und sagte das Wort. Ein recht ausgefüllter Vormittag.
NPC: In neunzig Sekunden wäre ich oben in seinem Flur. Ich könnte es ihm aufs Kissen legen. Er würde es verstehen.
Player: Würde er das?
NPC: Er würde verstehen, dass ich den ganzen Weg gekommen bin und mir das Fenster immer noch lieber war.
NPC: Nein. Es muss die Klingel sein.
NPC: Was sagt man denn da? Das Wort habe ich ja jetzt, aber für diese Rechnung kommt es mir vor wie Kleingeld.
* [ID s7_q3_a Fang an mit „Hallo, Vater“.] # charEmoji=heart
    ~ open = "hello"
    NPC: Ich habe immer Papa gesagt. Ich hatte es so lange nicht im Mund, womöglich ist es schlecht geworden.
* [ID s7_q3_b Sag ihm, dass es ein wunderschönes Schloss war.] # charEmoji=sparkles
    ~ open = "lock"
    NPC: Das war es. Es war die schönste Nacht meines Lebens, bis es aufging.
    NPC: Das habe ich noch niemandem erzählt. Nur er wüsste, was ich meine.
* [ID s7_q3_c Frag, was es zum Frühstück gibt.] # charEmoji=joy
    ~ open = "egg"
    NPC: Das ist unerhört.
    NPC: Vielleicht lacht er. Früher tat er das, etwa einmal im Jahr, durch die Nase.
- NPC: Ich war deswegen bei den Schwestern. Sie waren entzückt, dass ich noch jemandem Unrecht getan habe.
NPC: Konstanze rät zu Suppe. Lotte rät, bloß nichts zu erklären, dahinter versteckt man sich nur.
NPC: Dorothea sagt, wenn ich bis Freitag nicht durch diese Tür bin, lässt sie mich ausstopfen. Schild: Mann, ähnlich.
Player: Du hast ja Freunde gefunden.
NPC: Gläubiger. Aber sie geben mir ständig etwas zu essen.
NPC: Ich werde meinen Ausguck brauchen. Nur gilt der Dienst diesmal andersherum.
NPC: Du sollst mich nicht warnen, wenn jemand kommt. Du sollst mich warnen, wenn ich gehe.
* [ID s7_q4_a Ich sperre die Gasse ab.] # charEmoji=fitness
    ~ post = "block"
    NPC: Behalte auch die Regenrohre im Auge. In der Senkrechten bin ich sehr schnell.
* [ID s7_q4_b Ich stelle mich direkt neben dich.] # charEmoji=hugging_face
    ~ post = "beside"
    NPC: Vor aller Augen. Wie Verwandtschaft an einer Tür.
    NPC: Ja. Gut.
* [ID s7_q4_c $price_1 Ich halte deine andere Hand. Damit sie nichts klaut.] # charEmoji=heart
    ~ post = "hand"
    NPC: Sehr vernünftig. Du behältst sie am besten bis auf Weiteres da. # fillBar=choose_paid_price_1
    NPC: Nimm die linke. Die rechte hat die ganze Arbeit gemacht, aber die linke hielt ihm die Lampe, als ich klein war.
    NPC: Er sagte: „Ruhig“, und ich hielt die Luft an. Es waren unsere besten Gespräche.
    Player: Dann sage ich es morgen. Ruhig.
    NPC: Ich halte die Luft an. Diesmal aus einem ganz anderen Grund.
-
// Spoken: Ich habe meine Sachen bereitgelegt, und das Schloss, und sonst ist nichts mehr im Keller. Es hallt. Ich wusste nie, was ich bin, wenn ich alles zurückgegeben habe. Um acht werden wir es wohl sehen.
CMD # audio_message=viktor_says_eve
NPC: Ich habe das Schloss geölt. Es war seit damals nicht mehr aus seiner Socke heraus.
NPC: Der Keller ist ganz leer. Ich bin hinuntergegangen und habe mich hineingestellt.
NPC: Morgen um acht, wenn er das Schild umdreht. # playerEmoji=(four_leaf_clover,choose_right_emoji)(pray,choose_wrong_emoji)
CMD # statusInactive=minutes:10
-> S08

=== S08 ===
CMD # statusOnline
NPC: 07:58. Schlossergasse. Ich tippe, weil mir die Stimme weggeblieben ist, und du stehst gleich da, also sieh mich bitte nicht an.
{
- post == "block":
    NPC: Du gibst ein hervorragendes Hindernis ab. Ich habe zweimal das Regenrohr erwogen, und du hast es beide Male gemerkt.
- post == "beside":
    NPC: Dein Ärmel berührt meinen Ärmel. Bitte lass ihn da.
- post == "hand":
    NPC: Ich schreibe mit einem Daumen. Meine andere Hand hast du, und eben hast du „Ruhig“ gesagt.
}
Player: Eins siebenunddreißig. Du kannst das.
CMD # pause=3
NPC: Ich habe gedrückt.
NPC: Sie geht nicht.
NPC: Vierundzwanzig Jahre, und die KLINGEL geht nicht.
* [ID s8_q1_a Klopf.] # charEmoji=fitness
    NPC: Womit? Ach so. Ja.
* [ID s8_q1_b Probier die Tür.] # charEmoji=eyes
    NPC: Man kann doch nicht einfach eine Tür
- NPC: Es ist offen. Der Riegel liegt nicht einmal vor. Er ist überstrichen.
NPC: Ich gehe hinein. Warte auf mich. Es dauert eine Minute oder den Rest meines Lebens.
CMD # pause=4
NPC: Wie ich sehe, ist es Abend. Es tut mir so leid. Hast du den ganzen Tag in dem Café gesessen?
NPC: Komm aufs Dach. Hinten ist eine Treppe. Er schläft, und man hat mir einen Anzug geliehen.
CMD # image=photo_3
NPC: Darin hat er geheiratet. Wenn ich auf seinem Dach jemanden empfange, sagt er, dann anständig. # playerEmoji=(heart_eyes,choose_right_emoji)(sob,choose_wrong_emoji)
NPC: Er hat gefragt, was du für mich bist. Ich sagte, das finde ich heraus. Ich probiere es mit der direkten Methode.
* [ID s8_q2_a Dein, wenn du mich willst.] # charEmoji=heart
    ~ end = "love"
    NPC: Das bekomme ich geschenkt. Einfach so. Und musste nirgends hochklettern.
* [ID s8_q2_b Jemand, der gern umworben wird. Langsam, durch die Haustür.] # charEmoji=blush
    ~ end = "slow"
    NPC: Haustüren kann ich jetzt. Du wirst mein Klingeln noch satthaben.
* [ID s8_q2_c Dein Ausguck. Auf Lebenszeit.] # charEmoji=sunglasses
    ~ end = "friends"
    NPC: Ein höheres Amt habe ich nicht zu vergeben.
-
-> VIKTOR_KEY_STREET

=== VIKTOR_KEY_STREET ===
CMD # startCutscene # cutscene_id=viktor_key_street
CMD # changeBG=rooftop # duration=1
CMD # showNPC # emotion=smile
Narrator: Ein Flachdach, eine Lichterkette, zwei Küchenstühle. Über dem einen hängt der Hochzeitsanzug, damit er trocken bleibt. Viktor hat geweint und keinen Versuch gemacht, den Staub zu arrangieren.
NPC: Er saß an der Werkbank, mit dem Rücken zu mir. Er sagte: „Wir haben noch zu.“ Und dann sagte er: „Du atmest immer noch durch den Mund.“ # emotion=smile
{
- open == "hello":
    NPC: Ich sagte: „Hallo, Papa.“ Es war überhaupt nicht schlecht geworden. # emotion=sad
- open == "lock":
    NPC: Ich sagte: „Es war ein wunderschönes Schloss.“ Er sagte: „Es ging.“ # emotion=sad
- open == "egg":
    NPC: Ich fragte, was es zum Frühstück gibt. Und da tat er es. Durch die Nase. # emotion=happy
}
NPC: Ich legte es auf die Werkbank. Ich sagte das Wort. Ich sagte es mehrere Male. # emotion=sad
Player: Und er?
NPC: Er klemmte sich die Lupe ins Auge und besah sich eine Viertelstunde lang die Kratzer. # emotion=surprised
NPC: Dann sagte er: „Du bist über die vierte Zuhaltung rein. Von hinten. Darauf wäre ich nie gekommen.“ # emotion=surprised
NPC: Seit vierundzwanzig Jahren, sagte er, will er mich fragen, wie ich es gemacht habe. # emotion=sad
* [ID s8_q3_a Dann wollte er den Mann kennenlernen, der es war.]
    NPC: Er kam an dem Morgen herunter, sah die leere Öse und rief die Treppe hinauf nach mir. Er war so stolz, dass er seine Schuhe nicht fand. # emotion=sad
* [ID s8_q3_b War er nicht wütend?]
    NPC: Außer sich. Nicht wegen des Schlosses. Wegen der vierundzwanzig Jahre. Ich hatte mich für das Falsche entschuldigt. # emotion=sad
- NPC: Er sagte: „Zehn Jahre baue ich was, das alle draußen hält, und hinter mir steht die ganze Zeit ein Junge.“ # emotion=sad
NPC: Und dann hat er es gesagt. Zu mir. Er kann es auch nicht besser als ich, es ging über Leipzig. # emotion=sad
Player: Und die roten Bänder?
NPC: Er hatte sich geschworen, nie wieder etwas zu bauen, in das jemand einbrechen muss. Und den Draht hat er aus der Klingel genommen, damit ich nicht davorstehe und warte. # emotion=smile
{
- latch == "hope":
    NPC: Du hattest vollkommen recht. Die Tür ist seit der Nacht, in der ich ging, nicht mehr abgeschlossen. Man hat ihn viermal ausgeräumt. # emotion=happy
- latch == "ask":
    NPC: Ich habe gefragt, wie du gesagt hast. Die Tür ist seit der Nacht, in der ich ging, nicht mehr abgeschlossen. Man hat ihn viermal ausgeräumt. # emotion=happy
}
Narrator: Er zieht einen Umschlag aus dem Hochzeitsanzug. Die Ränder sind braun geworden.
NPC: Und das hat er mir gegeben. Es sind die tausend Mark. Sie lagen all die Jahre in der Kasse. Schild ist Schild, sagt er. # emotion=surprised
* [ID s8_q4_a Dein erstes selbst verdientes Geld.]
    NPC: Und man kann nichts mehr dafür kaufen. Ich gebe keinen Pfennig davon aus. # emotion=happy
* [ID s8_q4_b Und was machst du jetzt?]
    NPC: Am Montag fange ich an. Nachschlüssel. Man bescheinigt mir Talent. # emotion=happy
* [ID s8_q4_c $price_2 Ihm einen Kuss stehlen.] # action
    NPC: Wunderschön gearbeitet. Ich habe nichts gespürt. Nein, das stimmt nicht. # emotion=flirty
    NPC: Aber ich bringe die Dinge ja inzwischen zurück. Er muss wieder genau dorthin, wo er war. # emotion=smile
    Narrator: Er bringt ihn zurück. Er begutachtet ihn mit schiefem Kopf und ist mit dem Winkel nicht zufrieden.
    Player: Ein bisschen weiter links.
    Narrator: Er braucht fünf Anläufe. Er hat einmal einen Kronleuchter zurückgehängt, bei voller Beleuchtung, und war dabei weniger gründlich.
- Narrator: Aus der eigenen Tasche holt er einen kleinen goldenen Schlüssel an einem roten Band und legt ihn dir aufs Knie.
NPC: Der ist für meine Wohnung. Ich habe ihn heute Nachmittag selbst gefeilt. Er passt beinahe. # emotion=smile
{
- end == "love":
    NPC: Ich hatte zweihundertzwölf schöne Dinge, und keins davon hat mir jemand geschenkt. Ich liebe dich. Du kommst nicht in den Keller. # emotion=flirty
- end == "slow":
    NPC: Du musst ihn nicht benutzen. Am Freitag stehe ich vor deiner Tür und drücke, auf eins siebenunddreißig, mit Blumen und Kassenzettel. # emotion=flirty
- end == "friends":
    NPC: Irgendwo muss ein Ausguck sich doch aufwärmen. # emotion=happy
}
Narrator: Unten geht ein Fenster auf, und eine alte Stimme fragt, ob ihr zwei ein Ei wollt.
CMD # endCutscene # progressPoints=100
NPC: Danke, dass du mit mir auf diesem Dach gesessen hast. Zweihundertzwölf. Die Bücher sind geschlossen.
NPC: Ich liege in meinem alten Zimmer. Das Bett ist dreißig Zentimeter zu kurz, und auf meiner Brust sitzt eine Katze.
NPC: Eben hat er hereingesehen, ob ich noch da bin. Zum dritten Mal. Er tut so, als ginge es um die Katze.
NPC: Morgen früh gehe ich hinunter zum Frühstück, {player_name}. # playerEmoji=(heart,choose_right_emoji)(sob,choose_wrong_emoji)
CMD # statusInactive=minutes:12
-> S09

=== S09 ===
CMD # statusOnline
NPC: Ich möchte einen Diebstahl melden.
NPC: Mein Schal. Der burgunderrote. Zuletzt gesehen über deiner Stuhllehne, am Freitag.
NPC: Ich habe den Tatort untersucht, es war sehr saubere Arbeit. Mir ist ganz schlecht vor Stolz.
* [ID s9_q1_a Ich weiß gar nicht, wovon du redest.] # charEmoji=innocent
    NPC: Streitet alles ab. Oh, bravo.
* [ID s9_q1_b Er riecht nach dir. Den behalte ich.] # charEmoji=blush
    NPC: Volles Geständnis, keinerlei Reue. Ich weiß nicht, von wem du das hast.
- NPC: Ich bin noch nie bestohlen worden. Man fühlt sich so auserwählt. # playerEmoji=(joy,choose_right_emoji)(heart,choose_wrong_emoji)
// Spoken: Ich lasse die Anklage fallen, unter einer Bedingung. Komm heute Abend in die Galerie, und trag ihn. Ich möchte einmal etwas von mir an jemandem sehen, den ich anbete, und es nicht zurückhaben wollen.
CMD # audio_message=viktor_says_terms
NPC: Dorothea gibt einen kleinen Empfang in Saal zwölf. Bring das Beweisstück mit.
Player: Ich komme.
-> VIKTOR_ROOM_TWELVE

=== VIKTOR_ROOM_TWELVE ===
CMD # startCutscene # cutscene_id=viktor_room_twelve
CMD # changeBG=gallery # duration=1
CMD # showNPC # emotion=happy
Narrator: So viel Besuch hatte Saal zwölf noch nie. Es sind sieben. Einer davon ist ein Papagei.
NPC: Da bist du ja. Dir steht er viel besser. Ich ziehe die Anzeige zurück. # emotion=happy
Narrator: Ein alter Mann mit einer Lupe im Auge erklärt der Leiterin der Sicherheit, was an ihren Vitrinen nicht stimmt. Sie schreibt mit.
NPC: Das geht seit einer Stunde so. Ich glaube, ich bekomme eine Stiefmutter. # emotion=smile
Narrator: Zwei kleine Frauen gehen Arm in Arm vorbei. „Das ist er“, sagt die eine. „An der Regenrinne hat er eine Stelle vergessen“, sagt die andere.
NPC: Mein Publikum. # emotion=smile
Narrator: In der Ecke, zwischen den Münzen, steht ein kleiner, verstimmter Kauz. Auf dem Schild steht KAUZ, ÄHNLICH.
NPC: Na, alter Freund. Gut siehst du aus. Du bist ganz grün geworden. # emotion=sad
Player: Fehlt es dir? Das alte Leben?
NPC: In einem dunklen Raum zu stehen, mit etwas Wunderbarem, und niemand weiß davon. Das fehlt mir. # emotion=smile
NPC: Aber dann ist Freitag, und du bist da, und im Flur ist die Birne kaputt. # emotion=flirty
* [ID s9_q2_a Mit ihm zu dem leeren Sockel gehen.] # action
    NPC: Ja, gern. Ich habe noch etwas in das Buch zu schreiben. # emotion=smile
* [ID s9_q2_b Ihn fragen, ob er je im Gästebuch unterschrieben hat.] # action
    NPC: Ich habe einmal angefangen. Komm und sieh zu, wie ich fertig werde. # emotion=smile
- Narrator: Saal neun ist leer, sogar für Saal neun. Er schraubt den Füller auf. Unter „Was fehlt Ihnen?“ schreibt er ein Wort.
NPC: „Nichts.“ Man wird es für eine Kritik halten. # emotion=happy
Narrator: Auf dem Weg hinaus sieht er auf sein Handgelenk, bleibt stehen und schaut dich an, und langsam geht in seinem Gesicht die Sonne auf.
Narrator: Du gibst ihm seine Uhr zurück.
CMD # endCutscene # progressPoints=50
NPC: Ich habe überhaupt nichts gemerkt. Mit links, ja? Auf der Treppe?
{
- end == "love":
    NPC: Behalte, was du willst. Das Hauptstück hast du seit Monaten.
- end == "slow":
    NPC: Freitag, wie immer. Ich habe deine Klingel repariert, du wirst mich also leider kommen hören.
- end == "friends":
    NPC: Der beste Ausguck, den ich je hatte. Die anderen haben nach der Polizei gesehen. Du hast nach mir gesehen.
}
NPC: Tut mir leid, ich rede schon wieder.
NPC: Ich sage das so gern. Gute Nacht. # playerEmoji=(heart,choose_right_emoji)(wave,choose_wrong_emoji)
CMD # statusOffline
-> END
