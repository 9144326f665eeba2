// Gutschrift
// Edwin plant seine ersten Sätze und rechnet auf zwei Stellen. Was nach „Äh“ kommt, ist wahr und war nicht geplant.
// Der Kontostand muss stimmen, wenn sich eine Zeile ändert: 4.212,50, minus 5,35, minus 7,15, minus 4.180 für einen Ballon.
VAR player_name = ""
VAR character_name = ""
VAR character_name_short = ""
VAR kiss = ""
VAR money = ""
-> S01

=== S01 ===
CMD # statusOnline
NPC: Äh. Hallo.
NPC: Seit ich zweiundzwanzig bin, lege ich jeden Monat 20,00 für Vergnügen zurück.
NPC: Ausgegeben habe ich davon noch nie etwas.
NPC: Inzwischen sind es 4.212,50, und ich wollte fragen, ob du Zeit hast.
* [ID s1_q1_a Zeit habe ich. Billig bin ich nicht.] # charEmoji=flushed
    NPC: Das macht gar nichts. Ich habe den ganzen Ordner dabei.
* [ID s1_q1_b Alles? Für mich?] # charEmoji=open_mouth
    NPC: Für uns. Äh. „Uns“ habe ich noch nie getippt. Es ist sehr kurz für das, was drin ist.
- NPC: Ich bin Edwin. Entschuldige, weiter hatte ich nicht geplant.
Player: Es war ein sehr guter Plan. Und wie siehst du ohne einen aus?
CMD # image=photo_1
NPC: Das haben die Kollegen in der Mittagspause gemacht. „Denk an was Wildes“, haben sie gesagt. Ich denke daran, den Pullunder auszuziehen. # playerEmoji=(hot_face,choose_right_emoji)(blush,choose_wrong_emoji)
* [ID s1_q2_a Lass ihn an. Der Pullunder ist umwerfend.] # charEmoji=see_no_evil
    NPC: Er ist zu zwanzig Prozent aus Polyester. Das solltest du von mir erfahren.
* [ID s1_q2_b Jetzt denke ich auch daran.] # charEmoji=flushed
    NPC: Oh. Dann sind wir damit schon zu zweit. Danke.
* [ID s1_q2_c $price_1 Dann sei wild. Zieh ihn aus. Ich warte.] # charEmoji=scream
    NPC: Jetzt? Im Büro? # fillBar=choose_paid_price_1
    CMD # pause=3
    NPC: Er ist aus. Er hängt über der Stuhllehne und vertritt mich.
    Player: Wie fühlt es sich an?
    NPC: Wie Samstag. Jemand aus der Lohnbuchhaltung ist schon zweimal vorbeigegangen.
    Player: Sag der Lohnbuchhaltung, ich habe es zuerst gesehen.
    NPC: Habe ich gesagt. Ich habe der Lohnbuchhaltung noch nie IRGENDETWAS gesagt.
- Player: Und worauf hast du die ganze Zeit gespart?
NPC: Auf etwas, das gut genug ist. Einmal war ich nah dran. Es war ein Ballon.
Player: So einer mit Korb?
NPC: Ich hatte schon die Hand am Korb. Und dann dachte ich: Was, wenn es noch einen besseren Ballon gibt?
NPC: So geht es mir mit allem. Ich habe ein Hemd, das seit neun Jahren in Seidenpapier auf einen Anlass wartet. Und ein paar Raketen.
* [ID s1_q3_a Dieses Hemd würde ich gern kennenlernen.] # charEmoji=blush
    NPC: Ich bringe es ihm bei. Schonend. Es kommt nicht viel raus.
* [ID s1_q3_b Neun Jahre? Die müssen doch darauf brennen.] # charEmoji=fire
    NPC: Ich weiß genau, wie es ihnen geht. Äh. Das ist ungeprüft rausgegangen.
- Player: Und warum ich?
NPC: Äh. Ich habe dein Bild angesehen und auf den Gedanken gewartet. Den mit dem Ballon.
NPC: Er kam nicht. Ich habe ihm bis halb zwölf Zeit gegeben.
NPC: Dann habe ich schnell auf das Herz gedrückt, bevor er es sich überlegt.
NPC: Wollen wir morgen um 12:30 Uhr Kaffee trinken? Ich sollte dich warnen, ich werde erst ab dem dritten Treffen besser.
NPC: Beim ersten mache ich hauptsächlich Wetter. Beim zweiten frage ich nach der Anreise.
Player: Und beim dritten?
NPC: Äh.
CMD # pause=3
NPC: Es heißt, man sollte dabei sitzen.
CMD # statusInactive=minutes:1
-> S02

=== S02 ===
CMD # statusOnline
NPC: Danke für das erste Treffen. Ich glaube, ich habe sechsmal „mild für die Jahreszeit“ gesagt.
Player: Siebenmal. Und du hast dich bei der Tür bedankt.
NPC: Sie hatte sehr viel Geduld mit mir.
CMD # image=two_coffees
NPC: Unser Tisch, für die Akten. Du hast Herzen statt Kringel gemalt. Ich habe mich so gefreut, dass ich vergessen habe, dich aufzuhalten. # playerEmoji=(heart,choose_right_emoji)(coffee,choose_wrong_emoji)
NPC: Zwei Kaffee, 5,35. Der Kontostand ist 4.207,15. Er ist noch nie gesunken. Ich musste ihn mir erst mal vom Flur aus ansehen.
* [ID s2_q1_a Und, wie fühlt sich Geldausgeben an?] # charEmoji=relaxed
    NPC: Als hätte man den obersten Knopf aufgemacht. Den habe ich jetzt übrigens auch aufgemacht.
* [ID s2_q1_b Mir hätten Leitungswasser und du gereicht.] # charEmoji=pleading_face
    NPC: Das kostet aber nichts. Da könnten wir ja ewig so weitermachen. Äh. Rein rechnerisch.
- NPC: Ein Posten geht mir nicht auf.
NPC: Beim Abschied hast du dich vorgebeugt. Ich würde sagen, es war ein Kuss.
Player: War es.
NPC: Und ich habe gesagt: „Könntest du mir den gutschreiben?“
Player: Hast du. Und dann hast du mir deinen Kugelschreiber gegeben.
NPC: Seitdem habe ich zur Beruhigung drei Steuererklärungen gemacht. Einer war nur wegen des Kopierers da.
* [ID s2_q2_a Ich habe beides noch. Den Kuss und den Kugelschreiber.] # charEmoji=heart
    NPC: Pass bitte gut auf ihn auf. Kugelschreiber habe ich noch mehr.
* [ID s2_q2_b Wolltest du ihn denn?] # charEmoji=flushed
    NPC: Ja. Äh. Das war schneller, als ich tippen kann.
* [ID s2_q2_c $price_1 Sag mir ganz genau, was dir entgangen ist.] # charEmoji=hot_face
    NPC: Auf den Zentimeter? # fillBar=choose_paid_price_1
    NPC: Du hattest die Augen zu. Links auf deiner Lippe war Zucker. Ich war dreißig Zentimeter entfernt, und dann nur noch zwanzig.
    NPC: Um 13:25 Uhr hätte ich da sein können.
    Player: Und was hättest du da gemacht?
    NPC: Äh. Erst mal den Zucker.
- Player: Wenn man einen Kuss gutschreibt, bringt er dann Zinsen?
NPC: Äh.
CMD # pause=2
NPC: Müsste er. Sonst wäre es unfair dem Kuss gegenüber. Wie lang sollte er denn werden?
Player: Drei Sekunden. Und er verdoppelt sich jede Nacht.
NPC: Das zahlt dir keine Bank im ganzen Land.
NPC: Dann sind es morgen sechs. Du könntest ihn morgen abheben, beim zweiten Treffen. Oder wir lassen ihn bis zum dritten liegen.
* [ID s2_q3_a Morgen. So einen Kuss lasse ich doch nicht herumliegen.] # charEmoji=scream
    ~ kiss = "out"
    NPC: Das wäre eine Auszahlung. So etwas kenne ich nur vom Zusehen.
    NPC: Äh. Nehme ich die Brille ab, oder machst du das?
* [ID s2_q3_b Lass ihn liegen. Ich will sehen, wie groß er am Freitag ist.] # charEmoji=hot_face
    ~ kiss = "in"
    NPC: Am Freitag sind es vierundzwanzig Sekunden. Ich habe zweimal gerechnet.
    NPC: Äh. Atmet man dabei?
- CMD # statusInactive=minutes:1
-> S03

=== S03 ===
CMD # statusOnline
NPC: Danke für das zweite Treffen. Ich habe nach der Anreise gefragt, und du hast gesagt, ich sei jede Haltestelle wert.
{
- kiss == "out":
    NPC: Und dann, an Bahn sechs, hinter dem Wal aus Gips, hast du abgehoben. Ich auch.
    NPC: Meine Brille hast du mir in die Brusttasche gesteckt. Da ist sie noch. Ich wollte nach Geruch heimgehen und bin jetzt in einer Bäckerei.
- else:
    NPC: Und dann, an Bahn sechs, hinter dem Wal aus Gips, bist du ganz nah gekommen und hast gesagt: „Morgen sind es zwölf.“
    NPC: Ich habe meinen Ball ins Meer geschlagen. An Bahn sechs gibt es kein Meer.
}
NPC: Hinterher bin ich noch mal hin und eine Weile dort stehen geblieben. Eine Familie musste um mich herumspielen.
Player: Und gewonnen hast du auch noch.
NPC: Mit einem Schlag. Äh. Ich habe gerundet. Das ist jetzt das zweite Mal in meinem Leben.
CMD # image=photo_2
NPC: Das hast du an Bahn vier gemacht. Ich hatte gerade erfahren, dass man zwei Sorten nehmen darf. # playerEmoji=(yum,choose_right_emoji)(open_mouth,choose_wrong_emoji)
* [ID s3_q1_a Du hattest Eis auf der Nase. Ich habe nichts gesagt, es war zu schön.] # charEmoji=see_no_evil
    NPC: So war ich noch auf der Bank. Alle waren ausgesprochen nett zu mir.
* [ID s3_q1_b Was du noch nie probiert hast, will ich mit dir probieren.] # charEmoji=heart
    NPC: Die Liste ist lang. Ich hatte noch nie etwas mit einem Schirmchen drin.
- NPC: Minigolf und Eis für zwei, 7,15. Bleiben genau 4.200. Fast hätte ich dich angerufen. Ich habe dann einen Kollegen angerufen.
Player: Im Ausgeben sind wir nicht besonders gut, oder?
NPC: Wir sind furchtbar. In dem Tempo reicht es noch sechseinhalb Jahre.
CMD # pause=2
NPC: Äh. Das habe ich viermal nachgerechnet. Es ist nicht schwer. Ich lese es nur so gern.
* [ID s3_q2_a Sechseinhalb Jahre mit dir. Wo unterschreibe ich?] # charEmoji=smiling_face_with_hearts
    NPC: Unten. Ich habe vorsorglich eine Linie gezogen.
* [ID s3_q2_b Nur sechseinhalb?] # charEmoji=sob
    NPC: Ich könnte nach Einsparungen suchen.
- NPC: Die Belege hebe ich alle auf und schreibe dazu, wie es war. Nicht für die Steuer. Ich würde es sonst nur nicht glauben. Ich könnte dir einen vorlesen.
// Spoken: Zwei Kaffee. Fünf fünfunddreißig. Tisch neun. Vielen Dank für Ihren Besuch. Und dann, in meiner Schrift. Viermal gelacht. Warme Hände. Aufheben.
CMD # audio_message=edwin_reads_receipt
* [ID s3_q3_a Und was schreibst du auf den von Freitag?] # charEmoji=heart
    NPC: Das weiß ich noch nicht. Ich hoffe, ich brauche die Rückseite.
* [ID s3_q3_b Du hebst den Beleg auf? Willst du mich etwa umtauschen?] # charEmoji=flushed
    NPC: Oh, nein. Äh. Ich hätte das Doppelte bezahlt.
* [ID s3_q3_c $price_1 Lies mir den vor, den du nie jemandem zeigen würdest.] # charEmoji=pleading_face
    NPC: Woher weißt du, dass es einen gibt? # fillBar=choose_paid_price_1
    NPC: Er ist von einem Brötchen. Ei mit Kresse, 3,10. Ich hatte gerade abgebissen, da sagte mein Handy, dass du mich auch magst.
    Player: Und was hast du draufgeschrieben?
    NPC: Ich konnte nichts schreiben. Ich habe nur die Uhrzeit unterstrichen.
    NPC: Die andere Hälfte habe ich dann einer Taube gegeben. Ich wollte mit jemandem feiern.
    Player: Nächstes Mal heb die Hälfte für mich auf.
- NPC: So. Freitag. Das dritte Treffen. Ich habe zwei Spalten angelegt, „Alles auf einmal“ und „Immer ein bisschen“.
NPC: Ich fürchte mich vor beiden. Bei der ersten ist hinterher nichts mehr da. Bei der zweiten müsstest du bleiben.
* [ID s3_q4_a Wir hauen alles auf den Kopf. Such uns diesen Ballon.] # charEmoji=scream
    ~ money = "lot"
    NPC: Alles? An einem Abend?
    Player: Was kostet denn so ein Ballon?
    NPC: 4.180 für zwei, bei Sonnenuntergang. Ich sehe jedes Jahr im März nach.
* [ID s3_q4_b Bring die Raketen mit. Ich nehme die sechseinhalb Jahre.] # charEmoji=sob
    ~ money = "last"
    NPC: Alle?
    Player: Jede einzelne Woche. Die erste fängt am Freitag an, auf der Hafenmauer.
    NPC: Ich werde eine längere Tabelle brauchen.
- NPC: Äh. Du setzt dich aber hin, ja?
CMD # statusInactive=minutes:2
-> S04

=== S04 ===
CMD # statusOnline
NPC: Es ist fünf vor sieben. Ich habe nichts geplant.
Player: Gar nichts?
NPC: Keinen einzigen Satz. Ich sehe dich schon. Oh, gut.
-> EDWIN_THIRD_MEETING

=== EDWIN_THIRD_MEETING ===
CMD # startCutscene # cutscene_id=edwin_third_meeting
{
- money == "lot":
    CMD # changeBG=beach # duration=1
    CMD # showNPC # emotion=smile
    Narrator: Am Strand liegt etwas Gestreiftes, groß wie eine Kirche, und holt Luft. Neben dem Korb steht Edwin. Er sieht nicht auf seine Schuhe.
- else:
    CMD # changeBG=harbour # duration=1
    CMD # showNPC # emotion=smile
    Narrator: Auf der Hafenmauer liegt eine Schachtel mit der Aufschrift FÜR EINEN ANLASS. Daneben steht Edwin. Er sieht nicht auf seine Schuhe.
}
NPC: Guten Abend. Du siehst wunderbar aus. # emotion=smile
NPC: Das fand ich schon am Dienstag um 12:31 Uhr, ich habe es nur nicht an der Krawatte vorbeibekommen. # emotion=smile
NPC: Bis jetzt habe ich dich vier Stunden und sieben Minuten lang angesehen, und ich hätte gern den Rest. # emotion=flirty
Narrator: Nirgends ein „Äh“. Du machst den Mund auf, um zu antworten, und findest heraus, wo es geblieben ist.
Player: Äh.
NPC: Lass dir Zeit. Ich weiß genau, wie das ist. # emotion=happy
* [ID s4_q1_a Das bist also du, beim dritten Treffen?]
    NPC: Es kommt ziemlich plötzlich. Die Betriebsprüfer verlangen inzwischen nach mir. # emotion=happy
* [ID s4_q1_b Dich hinsetzen. Man hatte dich gewarnt.] # action
    Narrator: Er setzt sich neben dich, um einiges näher als am Mittwoch, und fragt nicht nach der Anreise.
- NPC: Ich habe über das Geld nachgedacht. Solange es dalag, war ich ein Mann, der gleich etwas Schönes erlebt. # emotion=smile
NPC: Gleich. Sechzehn Jahre lang. Ich war richtig gut darin geworden. # emotion=sad
{
- money == "lot":
    Narrator: Der Ballon steht auf. Jemand hält das Türchen offen. Edwin legt eine Hand an den Korb, und da bleibt sie.
- else:
    Narrator: Er stellt drei Raketen in drei Flaschen, der Größe nach. Dann bleibt er stehen, in der einen Hand ein Streichholz, in der anderen die Schachtel.
}
NPC: Da ist er wieder, der Gedanke. Was, wenn es noch etwas Besseres gibt? # emotion=sad
* [ID s4_q2_a Sieh mich an, Edwin. Gibt es das?]
    NPC: Nein. # emotion=surprised
    NPC: Nein, gibt es nicht. Und ich habe nicht mal nachgeschlagen. # emotion=happy
* [ID s4_q2_b Deine Hand auf seine legen.] # action
    Narrator: Er betrachtet die beiden Hände. Das kann er im Kopf rechnen.
-
{
- money == "lot":
    Narrator: Er steigt ein, die Krawatte zuerst, und der Strand lässt euch beide los. Im Sand, wo er immer zurückgeblieben ist, steht niemand.
    NPC: Es ist der richtige Ballon. Du bist drin. Mehr hätte ich nie prüfen müssen. # emotion=happy
    Player: Was siehst du?
    NPC: Mein Büro. Ich habe das Licht angelassen, falls ich mich nicht traue. # emotion=smile
- else:
    Narrator: Er zündet alle drei mit dem einen Streichholz an. Die erste macht „fft“. Die zweite macht gar nichts. Neun Jahre sind lang, wenn man auf einen Anlass wartet.
    NPC: Oh. Ich habe sie zu lange aufgehoben. # emotion=sad
    Narrator: Die letzte räuspert sich. Dann steigt sie über die Masten und geht auf, golden und riesengroß, und hat es mit dem Herunterkommen nicht eilig.
    NPC: Die hat durchgehalten. Sie muss gehört haben, dass du kommst. # emotion=happy
}
{
- kiss == "in":
    NPC: Bleibt noch dein Kuss. Am Dienstag waren es drei Sekunden. Heute sind es vierundzwanzig. # emotion=flirty
    Narrator: Du löst das Konto auf. Zum ersten Mal in seiner Laufbahn verrechnet er sich, und zwar um mehrere Minuten.
- else:
    NPC: Auf dem Kusskonto ist nichts mehr. Du hast am Mittwoch alles abgehoben, und ich habe mir noch nie im Leben etwas geliehen. # emotion=smile
    NPC: Würdest du mir einen leihen? # emotion=flirty
    Narrator: Du leihst ihm einen. Er zahlt ihn sofort zurück, mit Zinsen.
}
CMD # endCutscene # progressPoints=50
NPC: Ich bin zurück von unserem dritten Treffen. Ich habe seit fünf Stunden nicht mehr „Äh“ gesagt.
NPC: Äh.
NPC: Nein, da ist es. Es hat im Flur gewartet.
{
- money == "lot":
    NPC: Der Kontostand ist 20,00. So viel habe ich im allerersten Monat eingezahlt. Ich bin also wieder zweiundzwanzig, und diesmal weiß ich, wofür.
- else:
    NPC: Der Kontostand ist immer noch 4.200. Dieser ganze Abend hat uns ein Streichholz gekostet.
}
* [ID s4_q3_a Ich spüre deine Hand immer noch. Gute Nacht, dritter Edwin.] # charEmoji=heart
    NPC: Er wünscht dir auch eine. Der erste lässt ausrichten, dass es seine Idee war.
* [ID s4_q3_b Und was passiert beim vierten Treffen?] # charEmoji=smirk
    NPC: Keine Ahnung. Ich kann es nicht erwarten. Dabei war Warten immer meine Stärke.
- CMD # statusInactive=minutes:3
-> S05

=== S05 ===
CMD # statusOnline
NPC: Guten Morgen. Es ist Montag. Es gibt keinerlei Anlass.
CMD # image=photo_3
NPC: Das ist also das Hemd. Ich kaufe mir darin eine Tulpe. Eben hat eine Dame gefragt, was ich koste. # playerEmoji=(heart_eyes,choose_right_emoji)(joy,choose_wrong_emoji)
* [ID s5_q1_a Und? Was kostest du?] # charEmoji=flushed
    NPC: Ich habe gesagt, ich bin schon weg. Seit Freitag, etwa halb acht.
* [ID s5_q1_b Sag ihr, du bist reserviert.] # charEmoji=blush
    NPC: Das war ich schon immer. Äh. Aber du meinst wohl die schöne Art.
-
{
- money == "lot":
    NPC: Heute ist auch der Erste, also habe ich wieder 20,00 eingezahlt. Als Verwendungszweck steht da jetzt {player_name}.
    NPC: Und die Ballonleute haben den Beleg geschickt. „2 Personen, aufwärts“, steht drauf.
    NPC: Von abwärts steht da kein Wort. Ich habe beide Seiten gelesen.
- else:
    NPC: Ich habe die sechseinhalb Jahre noch mal gerechnet, mit den Zinsen und dem, was ich weiter einzahle. Bei einem Kaffee pro Woche kommt etwas anderes heraus.
    Player: Wie lange würde es denn reichen?
    NPC: Es hört nicht auf. Ich habe das Ende gesucht, und da ist keins.
    NPC: Für Freitag habe ich uns einen Beleg geschrieben. „1 Streichholz. 2 Personen.“
}
NPC: Ich möchte, dass du ihn bekommst. Ich habe noch nie einen hergegeben.
Player: Aber du hebst sie doch alle auf. Und wenn du ihn mal ansehen willst?
NPC: Dann müsste ich zu dir kommen.
Player: Jederzeit.
CMD # pause=3
NPC: Äh.
NPC: Ich würde ihn gern jetzt ansehen.
CMD # statusOffline
-> END
