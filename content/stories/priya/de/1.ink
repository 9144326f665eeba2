// Vier Sekunden
VAR player_name = ""
VAR character_name = ""
VAR character_name_short = ""
VAR skill = ""
VAR word = ""
VAR told = ""
VAR end = ""
-> S01

=== S01 ===
CMD # statusOnline
NPC: Hallo! Entschuldige! Komische erste Frage (ich habe auch normale): Wohnst du südlich vom Gaswerk?
* [ID s1_q1_a Ja. Wieso?] # charEmoji=eyes
    NPC: Oh, TRAUMHAFT. (Die Lage.) (Der Rest auch, ich habe gerade nachgesehen.)
* [ID s1_q1_b Für die Richtige wohne ich sofort südlich vom Gaswerk.] # charEmoji=star_face
    NPC: So was Romantisches hat mir noch nie jemand gesagt, und ich brauche dich da bis zwei.
- NPC: Ich bin Priya, ich bin Astronomin, und mein Suchradius steht mit Absicht auf 800 Metern.
CMD # image=photo_1
NPC: (Ich, drinnen, mit einem Teleskop, das heute Nacht nichts nützt.) # playerEmoji=(heart_eyes,choose_right_emoji)(star_face,choose_wrong_emoji)
NPC: Es gibt da einen Stein, dem laufe ich seit drei Jahren nach. Hinterm Mars. Er ist einen Pixel groß.
NPC: Ich glaube, das sind heimlich ZWEI Steine, die umeinander kreisen. Sonst glaubt das keiner. (Julian hat einen Podcast darüber, dass er es nicht glaubt.)
NPC: Heute Nacht um 02:14 zieht er vor einem Stern vorbei, und sein Schatten läuft quer durch diese Stadt.
NPC: Wer im Schatten steht, für den geht der Stern aus. Etwa vier Sekunden lang.
Player: Und wenn es zwei Steine sind?
NPC: Dann geht er ZWEIMAL aus.
NPC: Das war's! Das ist das ganze Experiment! Man guckt hoch und zählt!
NPC: Ich habe den Nordrand, und Frau Tietz hat die Mitte (84, früher Schulkantine, Fernrohr aus Regenrohr).
NPC: Der Süden war ein Zahnarzt, aber der hat ein Baby bekommen.
NPC: Die nächste Gelegenheit ist in 61 Jahren. Kein Druck. (Enormer Druck.)
* [ID s1_q2_a Ich habe noch nie im Leben etwas beobachtet.]
    ~ skill = "new"
    NPC: Perfekt, keine schlechten Angewohnheiten. Augen sind sehr gute Instrumente, sie sind nur leider an Menschen montiert.
* [ID s1_q2_b Ich bin äußerst zuverlässig.] # charEmoji=sunglasses
    ~ skill = "sure"
    NPC: Ich schreibe „äußerst zuverlässig“ ins Protokoll. Mit Kuli.
* [ID s1_q2_c $price_1 Schöne Dinge anstarren kann ich gut. Ich tue es gerade.] # charEmoji=flushed
    ~ skill = "dot"
    NPC: Das ist (schaut nach) eine einschlägige Qualifikation. # fillBar=choose_paid_price_1
    NPC: (Ich habe gar nicht nachgeschaut. Ich brauchte kurz.)
    NPC: In meinem Protokoll gibt es eine Spalte „Sonstige Objekte von Interesse“. In acht Jahren: eine Fledermaus und ein Wetterballon.
    Player: Ich wäre gern ein Objekt von Interesse.
    NPC: Du stehst schon drin! 01:22, hell, im Süden, in keinem Katalog.
    NPC: (Mit Zeichnung. Es ist ein Punkt.) (Ich habe ihn viermal gemacht, bis er dir ähnlich sah.)
- NPC: Training! Geh an ein Fenster. Such den Mond.
CMD # image=moon_through_telescope
NPC: So wie hier, nur ohne Kevin. (Er wohnt auf der Kuppel. Inzwischen ist er praktisch Mitautor.) # playerEmoji=(joy,choose_right_emoji)(star,choose_wrong_emoji)
NPC: Jetzt Arm ausstrecken und eine Faust nach links. Da steht ein orangefarbener Stern, ganz allein.
Player: Hab ihn.
NPC: Sag hallo. (Ist nicht vorgeschrieben. Ich mache das nur immer.)
NPC: Jetzt messen wir, wie lang deine Leitung ist. Jeder hat eine. Wenn ich JETZT schreibe, sag irgendwas, ganz schnell.
NPC: Es kommt nicht sofort. Erst wiege ich dich in Sicherheit. Hast du eigentlich Geschwister? Ich habe
NPC: JETZT
* [ID s1_q3_a Kartoffel!] # charEmoji=joy
    ~ word = "potato"
    NPC: 0,4 Sekunden! Und genau so ist er geformt (glauben wir), also: unheimlich.
* [ID s1_q3_b Was? Ach! Jetzt!] # charEmoji=sweat_smile
    ~ word = "what"
    NPC: 1,9 Sekunden. Völlig in Ordnung! Unser Institutsleiter liegt bei zwei.
- NPC: (Zwei Brüder. Beide Zahnärzte. Aber nicht DER Zahnarzt.)
Player: Warum ist es so wichtig, ob es zwei sind?
NPC: Offiziell: Zwei kann man wiegen. Man muss nur zusehen, wie sie umeinander kreisen.
NPC: Inoffiziell: Seine Helligkeit humpelt ein bisschen. Alle dreißig Stunden. Wie jemand, der neben jemand Kleinerem geht.
NPC: Das ist mir mal an Weihnachten aufgefallen, allein in der Kuppel, und seitdem kann ich es nicht mehr nicht sehen.
NPC: Egal! Regeln.
NPC: Regel eins: Ab 02:13 nicht wegschauen. Um keinen Preis. Auch nicht, wenn bei dir eingebrochen wird.
NPC: Regel zwei: Sag mir, was du GESEHEN hast, und nicht, was ich gern hätte.
NPC: Ich erwähne das, weil ich angeblich gucke wie ein Hund vorm Supermarkt, und dann sagen die Leute irgendwas, damit es aufhört.
NPC: Such dir eine Jacke! Bis zehn nach!
CMD # statusInactive=minutes:1
-> S02

=== S02 ===
CMD # statusOnline
NPC: 02:10. Alle auf Position!
NPC: Frau Tietz meldet „bereit, und zwar seit Dienstag“.
NPC: Der Schatten ist gerade über dem Atlantik, mit fünfzehn Kilometern pro Sekunde, und auf den Schiffen ahnt niemand was.
NPC: Wie ist die Südstation so? Bequem?
* [ID s2_q1_a Liegestuhl, Decke, Kekse.] # charEmoji=positive
    NPC: Damit bist du besser ausgestattet als mein Institut.
* [ID s2_q1_b Ich liege auf einer Mülltonne.] # charEmoji=joy
    NPC: Große Entdeckungen wurden schon auf Mülltonnen gemacht. (Noch keine.) (Aber das Fach ist jung.)
- NPC: Komisch, ich habe das schon Hunderte Male gemacht, und noch nie hat jemand gleichzeitig mit mir dasselbe angeguckt.
NPC: (Außer Frau Tietz, aber die plaudert nicht.)
NPC: Es ist wie Händchenhalten, nur als sehr langes, sehr dünnes Dreieck.
NPC: Ich bin auf dem Dach, es ist herrlich klar, da ist nur eine winzige
NPC: oh nein
NPC: Nein nein nein. Husch.
NPC: Sie ist so groß wie ein SOFA. Der ganze Himmel ist frei, und sie parkt auf meinem Stern.
NPC: Ich bin raus. Drei Jahre, und jetzt gucke ich mir Wasser von unten an.
* [ID s2_q2_a Kannst du irgendwohin rennen?] # charEmoji=scream
    NPC: Keine 400 Meter in neunzig Sekunden, ich habe promoviert.
* [ID s2_q2_b Ich habe ihn noch. Glasklar.] # charEmoji=fitness
    NPC: Dann gibt es jetzt nur noch dich und ein Regenrohr. Oh, mir ist schlecht. (Vor Freude.) (Nein, einfach schlecht.)
- NPC: 02:13. Augen nach oben. Ich bin ab jetzt vollkommen still.
CMD # pause=3
NPC: (Du machst das so gut.)
NPC: (Entschuldige.)
CMD # pause=3
NPC: (Ich will nur sagen, egal was passiert, das ist meine schönste Nacht seit Ewigkeiten, und ich mag dich wirklich sehr.)
CMD # pause=3
NPC: 02:15!! Das war's! Er ist drüber weg!
NPC: Bei Frau Tietz ging er EINMAL aus, vier Sekunden. Das ist der große Stein. Wenn es also einen kleinen gibt, dann ging der über dich.
NPC: Und? UND?
NPC: Was hast du gesehen?
* [ID s2_q3_a Er hat geblinzelt. Ganz kurz. Ich bin fast sicher.] # charEmoji=scream
    ~ told = "fib"
    NPC: ER HAT GEBLINZELT
    NPC: Ich habe gerade Kevin geküsst. Er ist empört.
    NPC: Wie kurz? Eine halbe Sekunde? Es wäre etwa eine halbe Sekunde. War es eine halbe Sekunde?
    Player: So ungefähr.
    NPC: Ich WUSSTE es. Ich schreibe der Kommission. Ich wecke Julian. Ich wecke ihn ZWEIMAL.
* [ID s2_q3_b Priya, es tut mir leid. Mein Handy ging an, und ich habe hingeguckt.] # charEmoji=open_mouth
    ~ told = "true"
    NPC: Du hast auf dein
    NPC: Wer um alles in der Welt schreibt jemandem um 02:14 ausgerechnet in den
    NPC: Oh.
    Player: Es war eine sehr schöne Nachricht.
    NPC: Ich habe Regel eins gebrochen. Mit meinen eigenen Daumen. Aus 800 Metern Entfernung.
-
{
- told == "fib":
    NPC: Du weißt gar nicht, was du mir geschenkt hast. Geh ins Bett, du wundervolles Instrument. # playerEmoji=(grimacing,choose_right_emoji)(heart,choose_wrong_emoji)
- else:
    NPC: Ich setze mich jetzt eine Weile ins Teleskop. Es liegt nicht an dir. Danke, dass du es gesagt hast. # playerEmoji=(hugging_face,choose_right_emoji)(sob,choose_wrong_emoji)
}
CMD # statusInactive=minutes:4
-> S03

=== S03 ===
CMD # statusOnline
CMD # image=photo_2
NPC: (Buchhandlung, die ganze Nacht offen. Hier stehen lauter Sachen, die fertig sind. Das hilft.)
{
- told == "fib":
    NPC: Die Meldung ist geschrieben! Dein Name steht an dritter Stelle. Sie geht heute Mittag raus.
    NPC: Fehlt nur noch der Beobachtungsbogen. Frage 6: „War die Beobachtung lückenlos?“ Reine Formsache.
    NPC: Ich trage nur gerade die Zeiten ein, und unter meiner letzten Nachricht steht: Gelesen 02:14.
    NPC: Da geht bestimmt das Handy falsch. Handys gehen oft falsch. (Sie werden von Atomuhren gestellt.)
    NPC: Ich gucke nicht so. Ich halte mir ein Buch davor. Was soll ich eintragen?
- else:
    NPC: Ich habe gerechnet. Du hast nur etwa drei Sekunden weggesehen. Wahrscheinlich hast du gar nichts verpasst.
    NPC: Und vielleicht hast du ja ein Flackern bemerkt, aus dem Augenwinkel? Das kommt vor. Da sieht man im Dunkeln am besten.
    NPC: Falls du meinst, da KÖNNTE was gewesen sein, schreibe ich „vermutlich“. Für „vermutlich“ gäbe es noch ein Jahr Fördergeld.
    NPC: Ich bitte dich nicht darum. (Ich stehe nur so in der Nähe vom Bitten herum.)
    NPC: Was soll ich eintragen?
}
* {told == "fib"} [ID s3_q1_a Ich habe nur deine Nachricht gesehen. Und dann brachte ich es nicht übers Herz.] # charEmoji=broken_heart
    ~ end = "owned"
    NPC: Ja.
    NPC: So gegen fünf wusste ich es. Ich habe dann noch zwei Stunden lang Fußnoten formatiert.
    NPC: Ich bin sauer. Etwa vier von zehn. Und ich habe dich so angeguckt, das ist Anstiftung.
* {told == "fib"} [ID s3_q1_b Schreib „lückenlos“. Du hast es verdient.]
    ~ end = "hers"
    NPC: Das ist so lieb, und ich merke gerade, dass ich es nicht kann.
    NPC: Der Stift war schon auf dem Kästchen. Aber dann wüsste ich es ja nie. Dann wären es für alle zwei Steine, nur für mich nicht.
    NPC: Bitte schenk mir so was nie wieder.
* {told != "fib"} [ID s3_q1_c Schreib, dass ich nichts gesehen habe. Regel zwei.] # charEmoji=pleading_face
    ~ end = "firm"
    NPC: Regel zwei. Wer schreibt denn solche Regeln? Die Frau muss unausstehlich sein.
    NPC: Danke. Ich wollte nur mal hören, wie es an jemandem abprallt.
* {told != "fib"} [ID s3_q1_d Schreib „vermutlich“, wenn es dir hilft.]
    ~ end = "hers"
    NPC: Oh, das sieht furchtbar aus, wenn es dasteht. Wie die eigene Handschrift auf einem Erpresserbrief.
    NPC: Nein. Entschuldige. Ich hätte nicht fragen dürfen, und du darfst mir so was nicht durchgehen lassen.
- NPC: „Station Süd: keine Daten. Beobachtung durch Projektleitung gestört.“
NPC: So. Abgeschickt. Das steht jetzt für immer in der Fachliteratur.
Player: Und was passiert jetzt?
NPC: Julian macht eine Folge daraus. Mein Vertrag endet im Juni. Den Steinen (dem Stein) ist es weiterhin egal.
NPC: Das Blöde ist, so eine Nachricht habe ich noch nie jemandem geschickt. Sonst komme ich immer Jahre zu spät. Und dann erwische ich ausgerechnet DIE vier Sekunden.
* [ID s3_q2_a Falls es dich tröstet: Ich würde wieder hingucken.] # charEmoji=heart
    NPC: Das ist wissenschaftlich unter aller Kanone, und ich werde den ganzen Tag daran denken.
* [ID s3_q2_b Hat noch jemand hochgeguckt? Aus Versehen?] # charEmoji=face_with_monocle
    NPC: Um 02:14? Südlich vom Gaswerk? Höchstens Einbrecher und Leute mit
- NPC: Warte. Der Zahnarzt ruft an.
NPC: Er entschuldigt sich, weil er abgesagt hat. Er sagt, die Kleine hört nur auf zu schreien, wenn man sie ans Fenster hält.
NPC: Er sagt, er hat sie dabei gefilmt. Für die Oma.
NPC: {player_name}, IN WELCHE RICHTUNG GEHT SEIN FENSTER # playerEmoji=(scream,choose_right_emoji)(pray,choose_wrong_emoji)
CMD # statusInactive=minutes:3
-> S04

=== S04 ===
CMD # statusOnline
NPC: Ich habe die Datei. Ich habe sie nicht aufgemacht. Sie war mit mir auf der Verlobung meiner Cousine, in der Handtasche.
CMD # image=photo_3
NPC: (Deshalb so schick.) (Inzwischen umgezogen, hier oben ist es eiskalt.) Kommst du hoch in die Kuppel? Ich traue mir nicht zu, nur das zu sehen, was da ist.
-> PRIYA_THE_DOME

=== PRIYA_THE_DOME ===
CMD # startCutscene # cutscene_id=priya_the_dome
CMD # changeBG=observatory # duration=1
CMD # showNPC # emotion=surprised
Narrator: Ein Laptop auf einer Trittleiter. Eine sehr kleine Person mit Sturmhaube hat eine Thermoskanne mitgebracht.
NPC: Das ist Frau Tietz. Das ist das Baby. Und der Fleck über dem Ohr vom Baby, das ist mein Stern. # emotion=smile
NPC: Ich drehe mich zur Wand. Du guckst und sagst es mir. # emotion=sad
{
- end == "hers":
    NPC: Und sei nicht nett. Nur, was der Stern macht. # emotion=sad
- end == "owned":
    NPC: Das musst du machen. Du weißt jetzt, wie sich das andere anfühlt. # emotion=smile
- else:
    NPC: Das musst du machen. Du hast zweimal Nein zu mir gesagt, hier im Haus ist nichts besser geeicht als du. # emotion=smile
}
Narrator: 02:14. Das Baby gähnt. In deiner Tasche brummt das Handy.
* [ID s4_q1_a Das Handy brummen lassen.] # action
    NPC: Das war ich. Das war ein Test. (Entschuldige.) # emotion=happy
* [ID s4_q1_b Das Handy blind an Frau Tietz weiterreichen.] # action
    Narrator: Sie steckt es in die Tasche zur Thermoskanne und setzt sich darauf.
- Narrator: Über einem kleinen Ohr brennt der Stern und brennt und ist nicht da und brennt.
Player: Eine halbe Sekunde, Priya. Er war aus.
NPC: Hast du das gesehen, oder hätte ich das gern? # emotion=sad
* [ID s4_q2_a Beides.]
    NPC: Beides. Ich wusste nicht, dass es auch beides sein kann. # emotion=surprised
* [ID s4_q2_b Dreh dich um und sieh selbst.]
    Narrator: Sie sieht es sich sechsmal an. Beim siebten Mal sagt sie hallo.
* [ID s4_q2_c $price_2 Sie an den Schultern umdrehen und küssen.] # action
    NPC: Das ist keine anerkannte Form der Ergebnismeldung. (Bitte wiederholen, wegen der Fehlerbalken.) # emotion=flirty
    Narrator: Du wiederholst es. „Vier Sekunden“, sagt Frau Tietz, die bei allem die Zeit nimmt.
    NPC: Nur vier? Es war doch alles aus. Der Laptop, die Kuppel, Kevin. # emotion=surprised
    NPC: (Ich habe das Hunderte Male gestoppt und nie daran gedacht, wie schön das vielleicht für den Stern ist.) # emotion=smile
- NPC: Es sind zwei. Es waren immer zwei. So weit da draußen, im Dunkeln, und er hatte die ganze Zeit Gesellschaft. # emotion=happy
Narrator: „Sag ich doch“, sagt Frau Tietz, die das nie gesagt hat.
CMD # endCutscene # progressPoints=50
NPC: Unsere Nacht in der Kuppel ist jetzt ein Fachartikel. Verfasst von Nair, Tietz und einer Person im Alter von neun Tagen.
NPC: Julian hat mich in den Podcast eingeladen. Ich habe gesagt, ich muss in den Kalender schauen (und saß dann einfach nur da, wunderbar lange).
{
- word == "potato":
    NPC: Wir dürfen sie taufen. Der große heißt Kartoffel, zu Ehren deiner kurzen Leitung. Der kleine heißt Krokette. Die Kommission „behält sich eine Prüfung vor“.
- else:
    NPC: Wir dürfen sie taufen. Ich habe „Was“ und „Ach“ eingereicht, zu Ehren deiner langen Leitung. Die Kommission „behält sich eine Prüfung vor“.
}
{
- skill == "sure":
    NPC: Du stehst in der Danksagung, als „äußerst zuverlässig“. (Es war mit Kuli.)
- skill == "dot":
    NPC: Du stehst in der Danksagung, als „helles Objekt im Süden“. (Sie haben den Punkt abgedruckt!)
- else:
    NPC: Du stehst in der Danksagung, „für das Hinsehen an der falschen Stelle“.
}
NPC: Ich habe übrigens nie eine Antwort bekommen. Auf die Nachricht von 02:14. (Eilt nicht.) (61 Jahre sind in Ordnung.)
* [ID s4_q3_a Ich mag dich auch wirklich sehr.] # charEmoji=heart
    NPC: Unabhängig bestätigt!
* [ID s4_q3_b Ich bräuchte noch ein paar Nächte Daten.] # charEmoji=wink
    NPC: Oh, das ist die RICHTIGE Antwort. Wie ärgerlich. Donnerstag ist frei. (Der Himmel.) (Ich auch.)
- CMD # statusOffline
-> END
