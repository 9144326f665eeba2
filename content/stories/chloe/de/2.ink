// Das Zeugnis
VAR player_name = ""
VAR character_name = ""
VAR character_name_short = ""
VAR told = ""
VAR net = ""
VAR line = ""
VAR date = ""
-> S04

=== S04 ===
CMD # statusOnline
NPC: Ich hab's geknackt.
NPC: Es hat vier Tage gedauert und eine ganze Wand.
Player: Chloe, da stand: das Café in der Mühlenstraße.
NPC: Das STAND da, ja.
NPC: Aber. Café. Tee. Abwarten. Wartehäuschen. Oktopus, acht Arme. Mühle, zu.
NPC: Also Haltestelle 8, die alte, die zu ist. Donnerstag um drei. Liegt doch auf der Hand.
* [ID s4_q1_a Sie sitzt im Café. Geh ins Café.]
    ~ told = "plain"
    NPC: Wie süß. Genau das sollen die Amateure denken.
* [ID s4_q1_b Was macht Bea, wenn sie etwas sagen will?] # charEmoji=face_with_monocle
    ~ told = "ask"
    NPC: Sie sagt es einfach. Von vorn. Mit dem Gesicht.
    NPC: Daran sehe ich ja, dass sie trainiert hat.
* [ID s4_q1_c Das ist genial und falsch.] # charEmoji=joy
    ~ told = "tease"
    NPC: Die erste Hälfte nehme ich.
- NPC: Und ich habe noch mehr Material. Sie schickt mir seit zwei Jahren solche Karten. Es sind dreiundzwanzig.
NPC: Alle aus dem Aquarium. Ich habe nicht eine geknackt.
Player: Was steht denn drauf?
NPC: Nummer eins, ein Rochen. „Hoffe, es geht dir gut.“
NPC: Nummer sechs, eine Krabbe. „Habe ich was falsch gemacht? Ruf doch mal an.“
NPC: Nummer vierzehn, Aale. „Du fehlst mir.“
NPC: An den Aalen saß ich einen ganzen Winter. # playerEmoji=(sob,choose_right_emoji)(person_facepalming,choose_wrong_emoji)
* [ID s4_q2_a Hast du ihr je geantwortet?] # charEmoji=pleading_face
    NPC: Man antwortet doch nicht, bevor man es gelöst hat. Das gehört sich nicht.
* [ID s4_q2_b Chloe. Ach, Chloe.] # charEmoji=broken_heart
    NPC: Wieso klingt jeder Name so, wenn man ihn zweimal sagt?
- NPC: Hör zu, das hat Gründe. Ich habe sie gebeten zu bleiben, und sie ist gegangen. Also kann ich ihr nicht fehlen. Also ist es ein Code.
NPC: Das ist reine Logik.
Player: Zeig mir mal, wie du sie gebeten hast.
NPC: Sie brauchte ein Zeugnis fürs Aquarium. Also habe ich eins geschrieben. Ich kann es auswendig.
NPC: „Bea geht mit unseren allerbesten Wünschen.“
NPC: „Lang genug war sie ja bei uns.“
NPC: „Ein früher Beginn käme uns sehr entgegen.“
NPC: „In jeden anderen Betrieb passt sie wunderbar.“
NPC: „Bitte nehmen Sie sie gleich mit.“ So. NACKTER kann ein Mensch nicht dastehen.
* [ID s4_q3_a B, L, E, I, B.] # charEmoji=star_face
    NPC: DANKE. Das ist doch praktisch gebrüllt.
* [ID s4_q3_b Das klingt, als könntest du sie nicht schnell genug loswerden.] # charEmoji=grimacing
    NPC: Nur, wenn man es waagerecht liest!
    NPC: Wer liest denn WAAGERECHT?
- NPC: Sie hat es im Büro gelesen. Sie ist ganz rot geworden und hat gesagt: „Na, dann ist ja alles klar.“
NPC: Klar! Ihr Wort! Und dann hat sie auf ihrem Schreibtisch klar Schiff gemacht.
Player: Hat Bea je eins von deinen Rätseln gelöst?
NPC: Natürlich. Muss sie ja. Wir haben fünf Jahre zusammen gearbeitet.
NPC: Das zum Geburtstag. Nein, das musste ich ihr verraten. Sie hatte den Kuchen mit dem Hinweis weggeworfen.
NPC: Und dann war da noch
NPC: hm.
NPC: Es ist zwanzig vor drei. Ich muss zu einer Haltestelle.
* [ID s4_q4_a Wenn du falschliegst, ruf mich an.] # charEmoji=pray
    ~ net = "ring"
    NPC: Liege ich nicht, aber das ist ein sehr schönes Angebot.
* [ID s4_q4_b Nimm wenigstens einen Schirm mit.]
    ~ net = "brolly"
    NPC: Es wird nicht regnen. Von Regen stand nichts im Oktopus.
* [ID s4_q4_c $price_1 Für dich liefe ich noch viel schlechteren Hinweisen nach.] # charEmoji=heart_eyes
    ~ net = "ring"
    ~ date = "yes"
    NPC: Du, sag so was nur, wenn du es ernst meinst. Ich hätte hier einen ganz miesen. # fillBar=choose_paid_price_1
    NPC: Alles Gute steht ganz vorn.
    NPC: Tricks sind keine drin, kein Code, kein Stadtplan, kein Oktopus.
    NPC: Erraten würde das sogar mein Postbote.
    Player: D, A, T, E. Ja. Und wenn du mit der Haltestelle falschliegst, ruf mich an.
    NPC: Du hast nicht mal den TIPP gebraucht. Ich habe überhaupt nichts anzuziehen!
- NPC: Wünsch mir, dass es schön klickt. # playerEmoji=(four_leaf_clover,choose_right_emoji)(grimacing,choose_wrong_emoji)
CMD # statusInactive=minutes:5
-> S05

=== S05 ===
CMD # statusOnline
NPC: Sie verspätet sich ein wenig.
NPC: Es ist zehn vor sechs.
NPC: Darf ich anrufen? Ich spüre meine Daumen nicht mehr.
Player: Natürlich.
-> CHLOE_STOP_EIGHT

=== CHLOE_STOP_EIGHT ===
CMD # startCutscene # cutscene_id=chloe_stop_eight # type=cutscene_call_start
CMD # changeBG=tram_stop # duration=1
CMD # showNPC # emotion=sad
Narrator: Regen läuft über die Linse. Hinter ihr stehen ein abgesperrtes Wartehäuschen und ein Schild: HIER HÄLT NICHTS MEHR.
{
- net == "brolly":
    NPC: Kein Wort über den Schirm. # emotion=sad
- net == "ring":
    NPC: Du hast gesagt, ich soll anrufen, wenn ich falschliege. Ich sage nicht, dass ich falschliege. Ich rufe nur an. # emotion=sad
}
NPC: Ich habe den Mülleimer durchsucht. Ich habe den Fahrplan durchsucht. Ein Mann hat mir Kleingeld gegeben. # emotion=sad
NPC: Und ich bin die ganzen fünf Jahre durchgegangen. Jedes Rätsel, das ich je für sie gemacht habe. # emotion=sad
NPC: Sie hat nie eins gelöst. Kein einziges. Sie hat immer „oh, raffiniert“ gesagt und Tee gekocht. # emotion=surprised
Player: Das heißt, als sie das Zeugnis gelesen hat ...
NPC: Hat sie es waagerecht gelesen. # emotion=sad
Narrator: Eine Straßenbahn fährt durch, ohne zu halten. Sie sieht ihr nach, bis die Lichter weg sind.
NPC: Meine beste Freundin wollte wissen, ob sie gehen soll, und ich schreibe: „Bitte nehmen Sie sie gleich mit.“ # emotion=sad
NPC: Und dann schickt sie mir dreiundzwanzig Postkarten, und ich hänge sie mit Fäden an die Wand. # emotion=sad
* [ID s5_q1_a Du wusstest es nicht.]
    NPC: Ich weiß alles. Ich wusste, was „da hat wohl jemand die Schere verlegt“ heißt. Und dann scheitere ich an Aalen? # emotion=sad
* [ID s5_q1_b Warum hast du es nicht einfach gesagt?]
    NPC: Wenn man es versteckt und niemand kommt, dann wurde es vielleicht nur nicht gefunden. # emotion=sad
    NPC: Wenn man es sagt und niemand kommt, ist das die Antwort. Da gibt es keinen Knopf für Hinweise. # emotion=sad
* [ID s5_q1_c $price_1 Ich wäre so gern da und hielte den Mantel über dich.]
    NPC: In einer von den Taschen ist eine Kapuze. Ich habe nie herausgefunden, in welcher. # emotion=smile
    Narrator: Das Bild wird gelb, dann dunkel. Sie hat dich in den Mantel gesteckt, ins Trockene.
    NPC: Das ist die vierte Tasche. Das ist die warme. # emotion=smile
    Player: Ich höre dein Herz.
    NPC: Sagt es etwas? Ich habe es nie geknackt. # emotion=surprised
    Narrator: Es ist kein Code. Es ist nur schnell. Sie holt dich wieder heraus und wischt die Linse mit dem Daumen trocken.
- NPC: Oh nein. Oh nein. Ich glaube, ich wusste es. Ich glaube, ich wusste, dass es das Café ist. # emotion=surprised
NPC: Ich glaube, ich habe eine ganze Wand gebaut, damit ich irgendwo versetzt werde, wo es nicht wehtut. # emotion=sad
Player: Wann macht das Café zu?
NPC: Um sechs. # emotion=surprised
* [ID s5_q2_a Lauf.]
    NPC: Das sind anderthalb Kilometer! Ich bin reine Wohnungshaltung! # emotion=surprised
* [ID s5_q2_b Sie schrieb donnerstags. Also jeden.]
    NPC: Sie sitzt da jede Woche, oder? Nein. Nein, noch einen lasse ich sie da nicht sitzen. # emotion=sad
- Narrator: Das Bild wird Himmel, Pflaster, Himmel, ein gelber Ärmel. Du hörst ihre Schuhe.
NPC: Was SAGE ich denn? Gib mir einen Satz ohne Keller! # emotion=surprised
CMD # endCutscene # type=cutscene_call_end # progressPoints=30
NPC: sorry hab aufgelegt, renne
NPC: tippe und renne
NPC: brauche ersten satz
* [ID s5_q3_a „Es tut mir leid. Du hast mir auch gefehlt.“] # charEmoji=heart
    ~ line = "sorry"
    NPC: das wars?? da ist ja gar nichts drin
    NPC: das ist ja bloß die sache selbst
* [ID s5_q3_b „Ich wollte, dass du bleibst.“] # charEmoji=pleading_face
    ~ line = "stay"
    NPC: waagerecht??
    NPC: ok. waagerecht
* [ID s5_q3_c „Ich habe die Aale kapiert.“] # charEmoji=joy
    ~ line = "eels"
    NPC: das ist immer noch bisschen code
    NPC: den echten satz schieb ich nach
- NPC: mühlenstr
NPC: die stellen schon die stühle hoch
NPC: ein stuhl steht noch unten # playerEmoji=(pray,choose_right_emoji)(four_leaf_clover,choose_wrong_emoji)
NPC: oh sie hat jetzt kurze haare
CMD # statusInactive=minutes:8
-> S06

=== S06 ===
CMD # statusOnline
NPC: Bin zu Hause. Bin in einem Handtuch. Ich habe ein normales Gespräch geführt und muss jetzt ganz still liegen.
{
- line == "sorry":
    NPC: Ich habe gesagt: „Es tut mir leid, du hast mir auch gefehlt.“ Sogar in dieser Reihenfolge.
- line == "stay":
    NPC: Ich habe gesagt: „Ich wollte, dass du bleibst.“ Einfach dagestanden, getropft und es so gemeint.
- line == "eels":
    NPC: Ich habe gesagt: „Ich habe die Aale kapiert.“ Sie so: „Was?“ Also musste ich den echten Satz sagen. Zweimal.
}
NPC: Und Bea so: „Weiß ich doch, du Knalltüte, setz dich.“
Player: Sie wusste es?
NPC: Damals nicht. Ganz lange nicht. Sie hat einen Monat geweint und ist dann Rochen füttern gegangen.
NPC: Das Zeugnis hing bei ihr gerahmt auf dem Klo, aus Trotz.
NPC: Und vor drei Wochen saß da die Oma ihrer Freundin. Die macht jeden Tag das Kreuzworträtsel.
NPC: Sie kam raus und fragte: „Wer will denn, dass du bleibst, Kind?“ # playerEmoji=(joy,choose_right_emoji)(open_mouth,choose_wrong_emoji)
* [ID s6_q1_a Ein Hoch auf diese Oma.] # charEmoji=pray
    NPC: Ich schicke ihr einen Präsentkorb. Er geht ganz normal auf.
* [ID s6_q1_b Deshalb also der Raum.] # charEmoji=blub
    NPC: Sie dachte, ich höre nur zu, wenn ein Schloss dran ist.
    NPC: Sie hat sich SOLCHE Mühe gegeben, dass es schwer wird. Für die Matte hat sie ein ganzes Wochenende gebraucht.
- NPC: Das Vorhängeschloss hat sie vom alten Adler in der Schlossergasse. Der sagt, der Schlüssel gehört immer dahin, wo man ihn sieht.
NPC: Das sei der einzige Trick, an dem keiner vorbeikommt.
Player: Steigt sie wieder bei dir ein?
NPC: Nein.
NPC: Ich habe gefragt. Laut. Und sie hat Nein gesagt, sie liebt das Aquarium, da gibt es einen Oktopus, der auf sie zählt.
NPC: So ist das also. Man sagt es, und dann kommt ein Nein, und das ist die Antwort.
* [ID s6_q2_a Wie war es?]
    NPC: Furchtbar. Ungefähr vier Sekunden lang.
    NPC: Dann wollte sie wissen, ob wir uns eine Zimtschnecke teilen. Es ging einfach WEITER. Dass es weitergeht, sagt einem ja keiner.
* [ID s6_q2_b Das tut mir leid. Genau davor hattest du Angst.] # charEmoji=hugging_face
    NPC: Hatte ich. Es hat ungefähr vier Sekunden gedauert. Und es war so viel kleiner als die Wand.
    NPC: Danach haben wir uns eine Zimtschnecke geteilt.
- NPC: Wir haben jetzt Donnerstage. Und ich habe Regeln.
NPC: Jeden Tag ein Satz Klartext, egal zu wem. Sie hat mir eine Tabelle gemacht, mit Fischaufklebern.
NPC: Ich habe dem Postboten gesagt, dass ich seine kurze Hose mag. Wir erholen uns beide noch.
// Spoken: Das ist ein Satz Klartext. Ich mag es, wenn mein Handy leuchtet, und du bist es. Satz zu Ende. Darunter ist nichts. Tschüss.
CMD # audio_message=chloe_says_plain
NPC: Der ist für dich. Spiel ihn nicht ab, wenn ich dabei bin.
Player: Hast du die Wand abgehängt?
NPC: Die Postkarten habe ich behalten. Den roten Faden habe ich weggeworfen.
NPC: Ich habe sie alle noch mal gelesen, waagerecht. Das hat vier Minuten gedauert. Sie sind wunderschön.
NPC: Auf Nummer neunzehn steht nur: „Habe eine Frau mit deinen Haaren gesehen und war traurig vorm Brotregal.“
NPC: Die hatte ich unter Schacheröffnungen.
{
- told == "plain":
    NPC: Geh ins Café, hast du gesagt. Einfach so. Ich hätte trocken sein können.
- told == "ask":
    NPC: Du hast gefragt, was Bea macht, wenn sie etwas sagen will. Das war der Hinweis, oder? Der war wirklich gut gebaut.
- told == "tease":
    NPC: „Genial und falsch“ kommt auf meinen Grabstein. Verschlüsselt.
}
NPC: Sie hat übrigens nach dir gefragt. Offenbar habe ich dich dreißigmal erwähnt.
* [ID s6_q3_a Was hast du ihr erzählt?] # charEmoji=eyes
    NPC: Dass du ein wiederkehrendes Motiv bist.
* [ID s6_q3_b Nur dreißigmal?] # charEmoji=smirk
    NPC: Dreißigmal waagerecht. Senkrecht öfter.
* [ID s6_q3_c $price_2 Sag es mir im Klartext. Ich sage Ja.] # charEmoji=heart
    NPC: Man verrät doch nicht die Lösung VOR dem Raum, {player_name}. # fillBar=choose_paid_price_2
    NPC: Ich tue so, als hätte ich das nicht gesehen, und denke ununterbrochen daran.
    Player: Dann gib mir noch einen Satz Klartext, damit ich so lange was habe.
    NPC: Ich kriege doch nur einen am TAG. Dann nehme ich den von morgen. „Ich habe ein zweites Handtuch gekauft.“
    NPC: Und den von übermorgen. „Es ist grün, und es ist nicht für mich.“
    NPC: Jetzt bin ich bis Sonntag ausverkauft. Guck mich nicht an.
- NPC: Bea wollte wissen: „Weiß dieser Mensch davon?“ Und ich: „Es gibt Anhaltspunkte.“
NPC: Da hat sie den Kopf auf die Tischplatte gelegt.
NPC: Also mache ich es jetzt richtig. Ich habe dazugelernt. Keine Spielchen.
{
- date == "yes":
    NPC: Und ich schulde dir noch ein D, ein A, ein T und ein E.
- else:
    NPC: Nur du, ich und ein Satz Klartext.
}
NPC: Ich habe ein Theater gemietet. # playerEmoji=(scream,choose_right_emoji)(popcorn,choose_wrong_emoji)
NPC: Es sind bloß vierzig Rätsel.
CMD # statusOffline
-> END
