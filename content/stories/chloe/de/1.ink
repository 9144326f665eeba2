// Der leichte Raum
VAR player_name = ""
VAR character_name = ""
VAR character_name_short = ""
VAR spot = ""
VAR way = ""
VAR team = ""
VAR key = ""
VAR lamp = ""
-> S01

=== S01 ===
CMD # statusOnline
NPC: Hallo, du da draußen!
NPC: Ich habe alles im Griff.
NPC: Lauer Abend, oder?
NPC: Fast schon langweilig hier.
* [ID s1_q1_a Von oben nach unten steht da HILF.] # charEmoji=star_face
    ~ spot = "yes"
    NPC: OH, bist du gut. Das E wäre gleich gekommen. Dich behalte ich.
* [ID s1_q1_b Das freut mich!] # charEmoji=person_facepalming
    ~ spot = "no"
    NPC: Anfangsbuchstaben, {player_name}. Senkrecht lesen.
    NPC: Macht nichts. Das merkt nie jemand. Mein letzter Hilferuf ging als Haiku durch.
- NPC: Entschuldige, ich bin Chloe. Ich entwerfe Escape-Rooms.
CMD # image=photo_1
NPC: Archivbild. Da war ich noch frei. # playerEmoji=(joy,choose_right_emoji)(open_mouth,choose_wrong_emoji)
NPC: Ich bin in einem eingesperrt.
Player: In einem von deinen?
NPC: Im Salon der Witwe. Mein bester. Neun Prozent kommen raus. Ein Ehepaar kam getrennt raus.
NPC: Ich wollte nur die Birne wechseln, da macht die Tür klick. Und irgendwer hat ALLE meine Rätsel ausgetauscht.
* [ID s1_q2_a Soll ich jemanden rufen?] # charEmoji=sos_sign
    NPC: Nein!! Da drüben ist ein Notausgang, das ist Vorschrift.
    NPC: Aber ICH wüsste es.
* [ID s1_q2_b Gibt es da keinen Notausgang?] # charEmoji=smirk
    NPC: Es gibt einen Notausgang, so wie es im Rätselheft hinten die Lösungen gibt.
* [ID s1_q2_c $price_1 Mit dir eingesperrt klingt nach einem guten Abend.] # charEmoji=flushed
    ~ lamp = "yes"
    NPC: Das ist entweder ein Kompliment oder ein Anagramm. Habe es geprüft. Kompliment. # fillBar=choose_paid_price_1
    NPC: Hier steht eine Messinglampe, die geht nur an, wenn zwei Leute Händchen halten.
    NPC: Testen musste ich sie mit einem Handschuh voll Pudding.
    Player: Ich könnte für den Pudding einspringen.
    NPC: Du wärst VIEL besser. Du hast Knochen.
    NPC: Dann trage ich dich für die Lampe ein. Dem Pudding muss ich kündigen.
- NPC: Drei Schlösser, und ein Notausgang, mit dem ich nicht rede. Am ersten Schloss sitze ich seit zwei Stunden, und es ist das Teuflischste, was mir je begegnet ist.
NPC: Eine Kiste mit vierstelligem Zahlenschloss. Darauf klebt ein Zettel.
NPC: Auf dem Zettel steht: „Der Code ist 1234.“
Player: Hast du 1234 probiert?
NPC: Ich bitte dich.
NPC: Ich habe es als Datum probiert, als Schweizer Postleitzahl und als Nummer im Gesangbuch. Ich habe es über eine Kerze gehalten.
NPC: Hör dir mal an, wie es laut klingt. Da steckt was im Rhythmus.
// Spoken: Der Code ist, eins zwei drei vier. Der Code, ist eins. Zwei drei vier. Hörst du das? Das war ein Monster.
CMD # audio_message=chloe_says_code
NPC: Was mir Sorgen macht, ist das „ist“.
* [ID s1_q3_a Chloe. Probier 1234.]
    ~ way = "blunt"
    NPC: Na gut, aber nur, um es auszuschließen.
* [ID s1_q3_b Und wenn es ein doppelter Bluff ist, und es ist 1234?] # charEmoji=blub
    ~ way = "sly"
    NPC: Oh, ist das FIES. Oh, ist das elegant.
- CMD # pause=2
NPC: Es ist offen.
NPC: Ich fühle mich wie mit einem warmen Waschlappen geohrfeigt.
NPC: Drin liegen ein Käsebrot und noch ein Zettel. „Du hast bestimmt wieder nichts gegessen.“
NPC: Woher WISSEN die das. Was BEDEUTET das. # playerEmoji=(food,choose_right_emoji)(sceptical,choose_wrong_emoji)
Player: Es bedeutet: Iss das Brot.
NPC: Du denkst sehr ungewöhnlich.
NPC: Die Rinde ist ab. Das mit der Rinde erzähle ich niemandem.
NPC: Wir haben es also mit einem Genie zu tun, das mich seit Jahren studiert.
* [ID s1_q4_a Hast du Feinde?] # charEmoji=eyes
    NPC: Einundneunzig Prozent meiner Kundschaft.
* [ID s1_q4_b Oder mit jemandem, der dich mag.] # charEmoji=relaxed
    NPC: Und sperrt mich dann ein?
    NPC: Obwohl. Doch. Genau das würde ich machen.
- NPC: Ich brauche einen Namen für dich, für die Bestenliste. Jedes Team hat einen.
* [ID s1_q5_a Die Stimme der Vernunft.]
    ~ team = "reason"
    NPC: Unheimlich. Gefällt mir.
* [ID s1_q5_b Team Käsebrot.] # charEmoji=joy
    ~ team = "sandwich"
    NPC: Kommt mit wasserfestem Stift an die Tafel.
- NPC: Gib mir eine Minute. Ich esse das jetzt und achte auf Mikrofilm.
CMD # statusInactive=minutes:1
-> S02

=== S02 ===
CMD # statusOnline
NPC: Kein Mikrofilm. Gute Gurke.
NPC: Schloss zwei ist am Kleiderschrank. Auf dem Zettel steht: „Der Schlüssel liegt unter der Matte.“
NPC: Also habe ich die Uhr zerlegt.
Player: Wieso die Uhr?
NPC: Matte. Matt. Schach. Schachuhr. Bleib dran.
NPC: Außerdem ist eine Matte auch eine Frisur, also habe ich die Perücken gefilzt.
* [ID s2_q1_a Liegt da eine Matte?] # charEmoji=face_with_raised_eyebrow
    NPC: Auf dem Boden liegt so ein Ding, da steht WILLKOMMEN drauf.
    NPC: Das ist neu, jetzt, wo du es sagst.
* [ID s2_q1_b Gut kombiniert. Und jetzt heb mir zuliebe die Matte hoch.] # charEmoji=wink
    NPC: Du lotst mich. Ich merke das. Es ist eigentlich ganz angenehm.
- NPC: Schlüssel.
NPC: Dieser Mensch spielt in einer anderen Liga.
NPC: Weißt du, warum das so wehtut? Ich komme sonst immer drauf. Daraus bestehe ich praktisch.
NPC: Als ich sieben war, haben meine Eltern aufgehört zu reden und angefangen, Bemerkungen herumliegen zu lassen.
NPC: „Da hat wohl jemand die Schere verlegt“ konnte ungefähr neun Sachen heißen. Irgendwann konnte ich alle neun lesen.
NPC: Ich war die Einzige im Haus, die wusste, was los ist.
* [ID s2_q2_a Ganz schön viel Arbeit für eine Siebenjährige.] # charEmoji=pleading_face
    NPC: Ich hatte ein Notizbuch. Vorn ein Pony, hinten die Rubrik „Motive“.
* [ID s2_q2_b Ging es auch mal nur um die Schere?]
    NPC: Einmal. Ich lag die ganze Nacht wach.
- NPC: Darum glaube ich nicht so recht an Dinge, die sagen, was sie sind.
NPC: Das ist wie eine Treppe, auf der eine Stufe fehlt. Das ist unhöflich.
Player: Was ist denn im Schrank?
NPC: Mantel. Gelb. Meiner, den habe ich vor zwei Jahren verloren.
CMD # image=photo_2
NPC: Das ist er in besseren Zeiten. Ich habe ihn geliebt. Er hat elf Taschen, und ich habe erst zehn gefunden. # playerEmoji=(heart_eyes,choose_right_emoji)(face_with_monocle,choose_wrong_emoji)
NPC: Er war in der Reinigung. Der Knopf ist wieder dran.
NPC: Auf dem Zettel steht: „Den hast du bei mir vergessen.“
NPC: Bei Mir. M-I-R. Der Raumstation? Die ist doch verglüht.
* [ID s2_q3_a Bei wem hast du ihn denn vergessen?] # charEmoji=face_with_monocle
    NPC: Ich gehe bei vielen Leuten ein und aus.
    NPC: Bei zwei. Bei zwei Leuten, und bei der einen nicht mehr.
* [ID s2_q3_b Du weißt doch längst, wer das ist.] # charEmoji=eyes
    NPC: Ich weiß von nichts. Ich bin eine einfache Frau in einem verschlossenen Salon.
* [ID s2_q3_c $price_1 Erzähl es mir oder nicht. Ich bleibe so oder so.] # charEmoji=heart
    NPC: Wo ist der Haken? Ich habe es sogar rückwärts gelesen. # fillBar=choose_paid_price_1
    NPC: Da ist keiner, oder? Leute ohne Haken. Heute Abend seid ihr wirklich überall.
    NPC: Dann kriegst du auch was ohne Haken. Angeblich pfeife ich, sobald ich nicht mehr grüble. Ich habe mich noch nie dabei erwischt.
    Player: Pfeifst du gerade?
    NPC: HABE ich. Dann habe ich hingehört.
- NPC: Das mit der Rinde weiß genau ein Mensch.
NPC: Aber sie kann es nicht sein. Sie hasst mich, und vom Rätseln versteht sie nichts.
NPC: Sie kam mal aus unserem eigenen Klo nicht raus. Auf der Tür stand DRÜCKEN.
Player: „Unserem“?
NPC: Oh guck mal, das letzte Schloss!
CMD # image=key_and_padlock
NPC: DAS nenne ich ein Schloss. Das ist ein Adler. Handarbeit, die gelten als unknackbar.
NPC: Meine Haarnadel steckt schon drin.
* [ID s2_q4_a Direkt daneben hängt ein Schlüssel.] # charEmoji=person_facepalming
    ~ key = "told"
    NPC: An einem roten Band. Mit Schleife. Für wie blöd halten die mich?
* [ID s2_q4_b Lass dir Zeit mit der Haarnadel.] # charEmoji=popcorn
    ~ key = "waited"
    NPC: Danke. Endlich mal Respekt vor dem Handwerk.
    NPC: Ich spüre genau, dass du etwas rechts vom Schloss anguckst.
- NPC: Ich fange an. Kein Wort jetzt. Ich muss die Stifte hören.
CMD # statusInactive=minutes:3
-> S03

=== S03 ===
CMD # statusOnline
NPC: Vier Haarnadeln sind abgebrochen, und meine Frisur hat aufgegeben.
NPC: Ich sitze schon eine Weile auf dem Boden und gucke den Schlüssel an.
NPC: Es ist nur so: Wenn das einfach der Schlüssel ist, dann ist es einfach offen. Und dann muss ich lesen, was auf der anderen Seite steht.
NPC: Kommst du her? Die Haustür ist nur angelehnt. Handschuhmacherhof 14.
NPC: Das ist die echte Adresse. Ich habe nicht mal die Buchstaben vertauscht. So schlimm steht es um mich.
Player: Bin unterwegs.
-> CHLOE_PARLOUR

=== CHLOE_PARLOUR ===
CMD # startCutscene # cutscene_id=chloe_parlour
CMD # changeBG=living_room # duration=1
CMD # showNPC # emotion=sad
Narrator: Du kommst durch den Notausgang, der sperrangelweit offen steht. Der Salon ist so gründlich durchsucht worden, dass er jetzt aufgeräumt ist.
NPC: Du hast den Notausgang genommen. Du bist da einfach reinspaziert. Wie ein Mensch. # emotion=surprised
{
- team == "reason":
    NPC: Die Stimme der Vernunft. Ich hatte sie mir unheimlicher vorgestellt. # emotion=smile
- team == "sandwich":
    NPC: Team Käsebrot. Ich habe dir eine Ecke aufgehoben. Sie ist geprüft. # emotion=smile
}
Narrator: Sie trägt den gelben Mantel und sitzt zwischen den Einzelteilen einer Uhr.
NPC: Sie heißt Bea. Wir haben das hier zusammen aufgemacht. Ich die Rätsel, sie die Menschen. # emotion=sad
NPC: Wenn ein Team geweint hat, ging sie rein und sagte: „In der Teekanne, ihr Lieben.“ Ich nannte das Sachbeschädigung. # emotion=sad
NPC: Vor zwei Jahren hat ihr das Aquarium eine Stelle angeboten. Ich habe sie gebeten zu bleiben, und sie ist gegangen. # emotion=sad
Player: Du hast sie gebeten?
NPC: Schriftlich! Sehr deutlich! # emotion=surprised
* [ID s3_q1_a Wie deutlich, Chloe?]
    NPC: Für meine Verhältnisse. # emotion=sad
* [ID s3_q1_b Das muss wehgetan haben.]
    NPC: In dem Winter habe ich den Salon der Witwe gebaut. Man merkt es ihm an, heißt es. # emotion=sad
- Narrator: Sie nimmt den Schlüssel vom Band und hält ihn, als könnte er losgehen.
NPC: Was, wenn da etwas Schlimmes steht, und es hat keinen doppelten Boden? # emotion=sad
* [ID s3_q2_a Dann weißt du es, und ich bin da.]
    NPC: Das waren zwei Sätze Klartext am Stück. Du brauchst einen Warnhinweis. # emotion=smile
* [ID s3_q2_b Dann essen wir den Rest vom Käsebrot.]
    NPC: Kein schlechter Notfallplan. # emotion=happy
* [ID s3_q2_c $price_1 Die Hand auf ihre legen und den Schlüssel mit ihr drehen.] # action
    Narrator: Ihr dreht beide nicht. Der Schlüssel wird warm. Ganz leise, ohne es zu merken, hat sie angefangen zu pfeifen.
    NPC: Hinter der Tapete ist hier eine Liste. „Wen ich ungern rausgelassen habe.“ Da stehen Bea und ein Hund namens Eberhard. # emotion=smile
    Narrator: Sie sieht die Tapete an und dann dich. Unter Eberhard ist noch viel Platz.
    NPC: Wir könnten jetzt aufschließen. Es eilt nicht. Das habe ich in diesem Haus noch nie gesagt. # emotion=flirty
- Narrator: Das Schloss geht auf wie ein Seufzer. Hinter der Tür ist der Flur, und auf dem Boden liegt eine Postkarte mit einem Oktopus.
NPC: „Liebe Chloe. Ich habe dir einen Raum gebaut. Hoffentlich war er nicht zu schwer.“ # emotion=surprised
NPC: „Ich sitze donnerstags um drei im Café in der Mühlenstraße. Ich würde dich gern sehen. Bea.“ # emotion=sad
Narrator: Sie dreht die Karte um. Sie hält sie gegen das Licht. Sie riecht daran.
NPC: Das ist das schwerste bisher. # emotion=surprised
Player: Ich glaube, das ist kein Rätsel.
NPC: Das macht es ja so gut. # emotion=happy
{
- lamp == "yes":
    Narrator: Beim Hinausgehen nimmt sie deine Hand und legt ihre andere auf die Messinglampe. Es wird sofort hell. Der Pudding hat vier Minuten gebraucht.
- else:
    Narrator: Beim Hinausgehen macht sie die Lampen aus, eine nach der anderen. Bei der letzten dreht sie sich nach dir um und lässt sie an.
}
Narrator: Sie schreibt eure Zeit an die Tafel. Fünf Stunden, fünfzig Minuten. Es ist die schlechteste in der Geschichte des Hauses.
NPC: Letzter Platz. Ich war noch nie mit jemandem Letzte. Man sieht von hier aus alle. # emotion=flirty
CMD # endCutscene # progressPoints=50
NPC: Danke, dass du heute gekommen bist.
NPC: Aber wirklich.
NPC: Nervig warst du auch.
NPC: Kein Mensch wäre sonst geblieben.
NPC: Ehrlich, nicht mal ich.
NPC: ! # playerEmoji=(heart,choose_right_emoji)(face_with_monocle,choose_wrong_emoji)
* [ID s3_q3_a Du hast es gesagt UND buchstabiert.] # charEmoji=blush
    NPC: Mit Satzzeichen. Doppelt hält besser.
* [ID s3_q3_b Du bist mir immer willkommen.] # charEmoji=relaxed
    NPC: Ist das eine Anspielung auf die Matte? Nein. Entschuldige. Gute Nacht.
-
{
- spot == "yes":
    NPC: Deine Punktekarte! HILF erkannt: vier Sekunden, Hausrekord. Ich hatte kurz weiche Knie.
- spot == "no":
    NPC: Deine Punktekarte! HILF erkannt: nein. Trotzdem geholfen: Dafür habe ich gar kein Kästchen.
}
{
- key == "told":
    NPC: Auf Schlüssel hingewiesen: ein Punkt. Recht gehabt: ein Punkt Abzug.
- key == "waited":
    NPC: Mir die Haarnadel gegönnt: Bonusstern.
}
{
- way == "sly":
    NPC: Doppelten Bluff erfunden, um mich in die Wahrheit zu locken: disqualifiziert, mit Hochachtung.
}
NPC: So. „Donnerstags um drei.“ Um drei WAS.
CMD # statusOffline
-> END
