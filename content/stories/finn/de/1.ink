// Das Licht am anderen Ufer
VAR player_name = ""
VAR character_name = ""
VAR character_name_short = ""
VAR doubt = ""
VAR wave = ""
VAR break = ""
-> S01

=== S01 ===
CMD # statusOnline
NPC: Wind Südwest 4. See ruhig. Sicht gut.
NPC: Entschuldigung. So fange ich das Logbuch an. Ein Gespräch habe ich länger nicht angefangen.
NPC: Moin.
* [ID s1_q1_a Moin. Kein Wind, Sofa mäßig.] # charEmoji=grin
    NPC: Sofa mäßig. Guter Tag. Da würde ich auslaufen.
* [ID s1_q1_b Wie lang ist länger?]
    NPC: Zählt das Versorgungsboot? Er sagt „Finn“, und ich sage „Hauke“.
    NPC: Dann sechzehn Monate.
- NPC: Ich hüte das Feuer auf dem Tölpelfelsen. Drei Meilen draußen. Du hast mich schon gesehen, alle zehn Sekunden.
CMD # image=photo_1
NPC: Ich und meine bessere Hälfte. Sie ist die Große. # playerEmoji=(joy,choose_right_emoji)(heart_eyes,choose_wrong_emoji)
NPC: Es gibt einen Balken Empfang, oben am Geländer, wenn das Handy in einem Nudelsieb liegt.
NPC: Darum komme ich zur Sache. Ich brauche Rat, privater Natur.
Player: Ich höre.
NPC: Vom Festland blinkt mich jemand an.
NPC: Rotes Licht, tief, am Ostende vom Hafen. Jeden Abend, seit dem Frühjahr.
NPC: Morse. Sehr schnell und ganz eigen.
* [ID s1_q2_a Was sagt die Person denn?] # charEmoji=eyes
    NPC: Es ist weniger, was sie sagt.
* [ID s1_q2_b Das ist ja wahnsinnig romantisch.] # charEmoji=heart
    NPC: So weit würde ich nicht gehen. Ich bügle ein Hemd dafür, aber so weit würde ich nicht gehen.
- NPC: Am ersten Abend kam „EEEE T EE“.
NPC: Ich dachte, da geht es jemandem nicht gut. Also habe ich zurückgeblinkt: „Erzähl.“
NPC: Und es kam „TEETIE“.
Player: Teetie.
NPC: Das lässt sich schwer wiedergeben. Es liegt viel an der Betonung.
NPC: Ich lese dir das von gestern vor. Dann verstehst du es.
// Spoken: Eh. Eh. Tee. Eis. Seite. Eh, eh, eh. Dann lange nichts. Und dann, und das fand ich sehr mutig: Sei mein.
CMD # audio_message=finn_says_teetie
NPC: SEI MEIN, {player_name}. Klar und deutlich, mitten zwischen den Es.
NPC: Wir reden seit fünf Monaten jeden Abend. Ich habe Sachen erzählt, die nicht mal das Logbuch weiß.
NPC: Und ich werde nie unterbrochen. Also, ständig. Aber nicht unfreundlich.
* [ID s1_q3_a Finn, bist du sicher, dass das ein Mensch ist?] # charEmoji=face_with_raised_eyebrow
    ~ doubt = "yes"
    NPC: Was denn sonst? Ganz geregelte Zeiten. Fünf bis elf, außer montags.
* [ID s1_q3_b Dann müsst ihr euch treffen.] # charEmoji=sparkles
    ~ doubt = "no"
    NPC: Jo. Das hatte ich befürchtet.
* [ID s1_q3_c $price_1 Muss ich auf ein rotes Licht eifersüchtig sein?] # charEmoji=flushed
    ~ doubt = "flirt"
    NPC: Dann sage ich es lieber gleich. Es gibt noch ein gelbes. # fillBar=choose_paid_price_1
    NPC: Oberstes Fenster, links von der Kirche. Brennt meistens bis nach eins. Steht im Logbuch unter „Gesellschaft“.
    Player: Finn, das ist meine Küche.
    NPC: Dann kenne ich dich seit November.
    NPC: Im Februar war bei dir mal Licht bis morgens. Ich habe meins auch angelassen. Muss ich sowieso, aber in der Nacht war es für dich.
- NPC: Der Haken ist: Ich gehe nicht an Land.
Player: Willst du nicht, oder kannst du nicht?
NPC: Hier ist viel zu tun. Das Messing.
NPC: Ich habe einen Papageitaucher mit schlimmem Fuß. Und ein halb fertiges Puzzle. Motiv Nebel.
* [ID s1_q4_a Das sind drei Ausreden.]
    NPC: Ich habe noch mehr. Die stehen im Öllager. Der Vogel hat sie gezählt. Er heißt der Inspektor.
* [ID s1_q4_b Erzähl mir von dem Vogel.] # charEmoji=pets
    NPC: Er heißt der Inspektor. Er steht da und besieht meine Arbeit.
    NPC: Danke, dass du nicht nachbohrst.
- NPC: Darum wollte ich fragen, ob du mal für mich gucken gehst.
NPC: Nicht ansprechen. Nur sehen, was für ein Mensch das ist. Ob er froh aussieht. Ob er eine warme Jacke hat.
NPC: Ich habe eine Peilung. 074 vom Felsen, unten an der Heringstraße.
NPC: Viel verlangt, wo wir uns nur durch ein Sieb kennen.
Player: Ich gehe heute Abend hin.
NPC: Das ist anständig von dir. Aussichten: unruhig, später dankbar. # playerEmoji=(positive,choose_right_emoji)(wave,choose_wrong_emoji)
NPC: Ich mache meiner Großen mal Licht. Einen Moment, es sind 114 Stufen.
CMD # statusInactive=minutes:1
-> S02

=== S02 ===
CMD # statusOnline
NPC: Feuer brennt. Hemd sitzt. Wo bist du?
Player: Unten an der Heringstraße.
NPC: Es geht los. Oh, heute ist da jemand gut aufgelegt.
NPC: Geh aufs Wasser zu. Ich komme alle zehn Sekunden vorbei. Das bin ich. Und das bin ich.
* [ID s2_q1_a Ich winke. Siehst du mich?] # charEmoji=blush
    ~ wave = "yes"
    NPC: Ich habe den Kai im Fernrohr. Da winkt ein Punkt.
    NPC: Habe zurückgewinkt. Mit der Hand gegen die Linse.
* [ID s2_q1_b Bleiben wir dienstlich.]
    ~ wave = "no"
    NPC: Ganz recht. Das war übrigens wieder ich. Ich kann es nicht abstellen.
- NPC: Gleich kommt der Netzschuppen, dann eine blaue Tür.
NPC: Komisch, da jemanden durchzulotsen. Ich bin vier Straßen weiter geboren.
CMD # image=photo_2
NPC: Das letzte Bild von mir auf dem Kai. Da hatte ich einen Schal und Pläne. # playerEmoji=(heart_eyes,choose_right_emoji)(pleading_face,choose_wrong_emoji)
NPC: Steht die Bank noch, der die Lehne fehlt?
Player: Steht noch.
NPC: Gut. Das ist gut.
NPC: Ich habe ja ein Bild im Kopf. Wollte ich gar nicht.
NPC: Jemand Nervöses. Lange wach. Innen viel los, und raus kommt immer nur E.
* [ID s2_q2_a Da kenne ich noch jemanden.] # charEmoji=smirk
    NPC: Verstehe ich nicht. Vorsicht, Poller.
* [ID s2_q2_b Und wenn die Person wunderbar ist?] # charEmoji=relaxed
    NPC: Dann halte ich Abstand. Man will ja nichts kaputt machen.
- NPC: Jetzt müsstest du genau drunter sein. Rot. Gut drei Meter hoch.
NPC: Siehst du ein Fenster? Steht da wer?
NPC: Du bist so still.
NPC: Es blinkt gerade. Du musst direkt draufgucken.
NPC: Ist es schlimm? Verheiratet?
* [ID s2_q3_a Finn, das ist die Reklame einer Fischbude. Mit Wackelkontakt.]
    ~ break = "straight"
    NPC: Wiederholen, bitte. Das Sieb ist verrutscht.
    NPC: Nein. Ist es nicht.
* [ID s2_q3_b Strahlend, warm und im Viertel beliebt. Und eine Leuchtreklame.]
    ~ break = "gentle"
    NPC: Im übertragenen Sinn?
    NPC: Oh.
* [ID s2_q3_c $price_1 Mich gibt es wirklich, und ich bin da. Denn das ist ein Neon-Schellfisch.] # charEmoji=pleading_face
    ~ break = "real"
    NPC: So lieb hat noch keiner „Schellfisch“ gesagt. # fillBar=choose_paid_price_1
    NPC: Zeigst du es mir? Nur den ersten Teil.
    Player: Ich halte die Handylampe hoch. Das bin ich, links vom Fisch.
    NPC: Weiß. Tief. Zittert ein bisschen.
    NPC: Fünf Monate, und dem anderen war nicht ein Mal kalt.
- CMD # pause=3
NPC: Welche Bude?
Player: Zum fröhlichen Schellfisch. Die Flosse flackert.
NPC: Fünf bis elf. Außer montags.
NPC: Ich dachte, montags ist Volkshochschule.
NPC: Ich habe ihm von meinem Vater erzählt, {player_name}.
NPC: Ich habe ihm ein Gedicht vorgetragen. Das ging über drei Abende.
NPC: Er sagte „MIES“, und ich dachte, stimmt, die zweite Strophe ist schwach. # playerEmoji=(joy,choose_right_emoji)(hugging_face,choose_wrong_emoji)
* [ID s2_q4_a Ich gebe mir solche Mühe, nicht zu lachen.] # charEmoji=joy
    NPC: Mach ruhig. Der Inspektor tut es auch.
* [ID s2_q4_b Was du gesagt hast, stimmt ja trotzdem.] # charEmoji=heart
    NPC: Jo. Aber ich habe es einem Fisch gesagt.
* [ID s2_q4_c Er konnte gut zuhören.] # charEmoji=relaxed
    NPC: Das konnte er. Nie hat er von sich angefangen.
- NPC: Da hält ein Lieferwagen. Ich sehe ihn von hier. Was steht drauf?
Player: „Elektro Hafen“.
NPC: Ach nee.
NPC: Nicht heute. Ich muss mich doch erst dran gewöhnen.
NPC: Er holt die Leiter raus.
NPC: Ich würde mich gern verabschieden, wenn du kurz wartest. Ich weiß. Ich weiß, was es ist.
NPC: So. Dauerrot. Saubere Arbeit.
NPC: Ich gehe dann mal ans Messing.
CMD # statusInactive=minutes:3
-> S03

=== S03 ===
CMD # statusOnline
NPC: Das Messing ist fertig. Man könnte hier operieren.
NPC: Darf ich anrufen? Ich würde gern eine Stimme hören, die Absicht ist.
Player: Ruf an.
-> FINN_COLANDER

=== FINN_COLANDER ===
CMD # startCutscene # cutscene_id=finn_colander # type=cutscene_call_start
CMD # changeBG=lighthouse # duration=1
CMD # showNPC # emotion=sad
Narrator: Das Bild kommt in Kacheln und beruhigt sich dann. Er steht auf der Galerie, und alle zehn Sekunden wird die Nacht weiß.
NPC: Da bist du. Mit ganzem Gesicht. Ich hatte mir einen Punkt vorgestellt. # emotion=smile
{
- wave == "yes":
    NPC: Entschuldige den Verband. Der ist vom Winken. # emotion=smile
- wave == "no":
    NPC: Das war wieder ich. Irgendwann merkst du es nicht mehr. # emotion=smile
}
NPC: Ich habe im Logbuch nachgelesen. Ich glaube, seit Juni wusste ich es. # emotion=sad
NPC: So oft sagt kein Mensch E. # emotion=sad
Player: Warum hast du dann weitergemacht?
NPC: Weil ich was gesagt habe, und dann kam „eee“, und nichts Schlimmes ist passiert. # emotion=sad
NPC: Ich war schon ganz gut. An manchen Abenden war ich witzig. # emotion=smile
* [ID s3_q1_a Du bist auch jetzt witzig.]
    NPC: Ja? Ich berichte doch nur. # emotion=surprised
* [ID s3_q1_b Was passiert denn sonst Schlimmes?]
    NPC: Dafür reicht der Akku nicht. Es kommt ein Festzelt drin vor. # emotion=sad
* [ID s3_q1_c $price_1 Verrat mir was, das nur der Fisch weiß. Ich sage mehr als „eee“.]
    NPC: Ich tanze. Hier oben, zum Leuchtfeuer. Ein Schlag alle zehn Sekunden. # emotion=sad
    Player: Dann forder mich auf.
    NPC: Darf ich bitten? # emotion=surprised
    Narrator: Er hebt das Sieb hoch, mit dir darin, und hält es, wie man jemanden hält. Weiß: eine Manschette, gebügelt. Weiß: die Sterne, einen Schritt weiter.
    NPC: Leichtfüßig bist du. # emotion=happy
- Narrator: Etwas Kleines, Aufrechtes läuft ins Bild, mustert dich und läuft wieder hinaus.
NPC: Das war der Inspektor. Du hast bestanden. Sonst hätte er gespuckt. # emotion=smile
NPC: Es leuchtet jetzt so gleichmäßig da drüben. Ich gucke dauernd hin. # emotion=sad
* [ID s3_q2_a Du könntest um fünf mit mir reden. Auch montags.]
    NPC: Montags auch? Das ist viel Mensch. # emotion=surprised
    NPC: Jo. Das wäre schön. # emotion=happy
* [ID s3_q2_b Du könntest auf ein Fischbrötchen rüberkommen.]
    NPC: Ich könnte ihm nicht in die Augen sehen. # emotion=smile
- Narrator: Aus Gewohnheit hebt er das Fernrohr und erstarrt.
NPC: Es ist aus. # emotion=surprised
NPC: Wieder an. Das ist kein Wackler. Da steht jemand am Schalter. # emotion=surprised
Player: Was sagt es?
NPC: Warte. Furchtbar langsam. W. A. Da liest wer aus einem Buch ab. # emotion=surprised
NPC: „WARUM. HOERST. DU. AUF.“ # emotion=surprised
Narrator: Er lässt das Fernrohr sinken. Der Strahl geht zweimal herum.
NPC: „WIR. FANDEN. ES. ALLE. SO. SCHOEN.“ # emotion=surprised
* [ID s3_q3_a Alle?]
    NPC: An dem Wort hänge ich auch gerade. # emotion=sad
* [ID s3_q3_b Finn, womit hast du geblinkt?]
    NPC: Mit dem großen Scheinwerfer vom Rettungsboot. Den sieht man bis zur Umgehungsstraße. # emotion=sad
- NPC: Ich muss mich jetzt auf den Boden legen. # emotion=sad
CMD # endCutscene # type=cutscene_call_end # progressPoints=30
NPC: Nach unserem Anruf kam noch mehr. Ich habe es im Liegen mitgeschrieben, von der Decke.
NPC: Es ist Marga von der Fischbude. Ihr Vater war Funker. Sie liest es der Schlange vor.
NPC: Seit April.
NPC: Für die, die nicht lange stehen können, gibt es einen Stuhl. # playerEmoji=(scream,choose_right_emoji)(joy,choose_wrong_emoji)
NPC: Das Gedicht war umstritten, sagt sie.
{
- break == "straight":
    NPC: Fürs Logbuch. 19:40, schlechte Nachricht erhalten, im Klartext. Künftig alle von dort beziehen.
- break == "gentle":
    NPC: Fürs Logbuch. 19:40, schlechte Nachricht erhalten, verpackt. „Strahlend, warm und im Viertel beliebt.“ Verpackung aufgehoben.
- break == "real":
    NPC: Fürs Logbuch, unter Sichtungen. 19:40, ein Mensch, echt.
}
{
- doubt == "yes":
    NPC: Anfrage, ob am anderen Ende wer ist. Antwort: etwa vierzig.
- doubt == "no":
    NPC: Geraten wurde zu einem Treffen. Findet offenbar jeden Abend statt.
- doubt == "flirt":
    NPC: Rotes Licht repariert. Gelbes Licht, oberstes Fenster, bleibt die bessere Gesellschaft.
}
Player: Was antwortest du?
NPC: Ich habe „E“ geblinkt.
NPC: Wind schwach. See glatt. Wärter blamiert, zeitweise froh.
CMD # statusOffline
-> END
