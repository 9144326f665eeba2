// In gute Hände abzugeben
VAR player_name = ""
VAR character_name = ""
VAR character_name_short = ""
VAR open = ""
VAR home = ""
-> S01

=== S01 ===
CMD # statusOnline
NPC: Hallo.
NPC: Willst du einen Flügel.
* [ID s1_q1_a Ist das ein Anmachspruch?] # charEmoji=smirk
    ~ open = "line"
    NPC: Nein. Ein Flügel.
* [ID s1_q1_b Wollte ich schon immer.]
    ~ open = "want"
    NPC: Hm.
    NPC: Das ging schnell. Macht mich misstrauisch.
- CMD # image=piano_keys
NPC: Zwei Meter zehn. Baujahr 1926. Rose nicht inbegriffen.
NPC: Sie heißt Augusta.
Player: Warum gibst du sie weg?
NPC: Hand.
NPC: Taxitür. Vor zwei Jahren. Links.
NPC: Ich war Pianist. Jetzt bin ich ein Mann mit einem großen Tisch.
* [ID s1_q2_a Das tut mir so leid.] # charEmoji=broken_heart
    NPC: Danke.
    NPC: Es war ein gutes Taxi. Sehr solide.
* [ID s1_q2_b Kann man da nichts machen?]
    NPC: Es haben Leute draufgeschaut.
- NPC: Marcus.
CMD # image=photo_1
NPC: Da hat jemand einen Witz erzählt. Im April. # playerEmoji=(joy,choose_right_emoji)(heart_eyes,choose_wrong_emoji)
NPC: Ich habe einen Zettel ausgehängt. In gute Hände abzugeben.
NPC: Zwanzig Leute waren da.
Player: Vierzig Hände, und keine war gut genug?
NPC: Einer hatte eine feuchte Wand.
NPC: Einer sagte „das Klavier“.
NPC: Einer sah aus, als würde er eine Pflanze draufstellen.
* [ID s1_q3_a Du willst sie gar nicht hergeben.] # charEmoji=face_with_raised_eyebrow
    NPC: Ich habe einen Zettel ausgehängt.
* [ID s1_q3_b Eine Pflanze! So ein Unmensch.] # charEmoji=joy
    NPC: Du verstehst das.
- NPC: Meine Schwester sagt, ich brauche eine zweite Meinung. Das Profil ist von ihr.
NPC: Es ist „auch für das andere“, sagt sie.
NPC: Drei stehen noch auf der Liste. Morgen. Ich hätte dich gern dabei.
NPC: Ich beschreibe sie. Du sagst, wer.
NPC: Und daran halte ich mich. Sie hat mich etwas unterschreiben lassen.
* [ID s1_q4_a Warum gerade ich?] # charEmoji=sceptical
    NPC: Dein Bild. Du siehst aus, als könntest du eine Stille ausreden lassen.
* [ID s1_q4_b Ich werde fair sein, aber gnadenlos.] # charEmoji=sunglasses
    NPC: Gut. So etwas steht bei mir über den Noten.
* [ID s1_q4_c $price_1 Mich interessiert mehr das andere.] # charEmoji=flushed
    NPC: Vier Takte Pause. # fillBar=choose_paid_price_1
    NPC: Mich auch.
    NPC: Kannst du Noten lesen.
    Player: Keine einzige.
    NPC: Gut. Beim Umblättern sitzt man sehr nah. Wer keine Noten kann, den muss man immerzu ansehen.
    NPC: Ich habe immer um jemanden gebeten, der keine kann. Nur Augusta wusste, warum.
- NPC: Gefunden mit achtzehn. Leeres Hotel. Unter einem Laken, mit einer Taube drin.
NPC: Dann die großen Säle. Sie ist immer mitgereist. Die letzte Kritik: „makellos“.
Player: Das ist doch eine gute Kritik.
NPC: Das schrieben alle. Zehn Jahre lang.
NPC: Makellos. Makellos. „Gewohnt makellos.“
NPC: So spricht man über Arbeitsplatten.
* [ID s1_q5_a Hat es dir Spaß gemacht?] # charEmoji=relaxed
    NPC: Ich habe nie einen Fehler gemacht.
    NPC: Das war nicht die Frage.
* [ID s1_q5_b Das klingt anstrengend.] # charEmoji=hugging_face
    NPC: Wie eine volle Schüssel durchs Zimmer tragen. Zehn Jahre lang. Und sie klatschen, weil sie noch voll ist.
- NPC: Morgen um zehn.
NPC: Ich staube sie jeden Tag ab. Das hat nichts zu bedeuten. # playerEmoji=(musical_note,choose_right_emoji)(eyes,choose_wrong_emoji)
CMD # statusInactive=minutes:2
-> S02

=== S02 ===
CMD # statusOnline
NPC: Erstens. Frau Silbermann. Musikhochschule.
NPC: Klimaanlage. Eigener Stimmer. Nur für die Besten, mit Termin.
NPC: Sie spielt jetzt. Sehr schnell. Alle Töne.
* [ID s2_q1_a Wie klingt Augusta?] # charEmoji=musical_note
    NPC: Makellos.
* [ID s2_q1_b Ist sie nett?] # charEmoji=sceptical
    NPC: Sie hat ihr eigenes Tuch dabei.
- NPC: Weg. Zweitens.
NPC: Herr Kruse. Leitet den Bahnhof. Will sie in die Halle stellen.
NPC: Da dürfte jeder ran. Betrunkene. Pendler. Leute mit Chips.
NPC: Es zieht dort. Zehn Jahre, länger hält sie das nicht aus.
NPC: Viertausend Menschen am Tag, sagt er. Manche sehen aus, als müssten sie sich mal setzen.
Player: Und drittens?
NPC: Kommt noch. Treppe.
NPC: Da. Walter. Siebenundsiebzig. Busmechaniker. Seit Januar Unterricht.
NPC: Er hat ein Keyboard mit vier Oktaven. Er sagt, er fällt immer an den Enden runter.
NPC: Er spielt. Menuett in G.
NPC: Es ist schlimm. Ein Schrank auf dem Weg die Treppe runter.
* [ID s2_q2_a Sei nett.] # charEmoji=pray
    NPC: Bin ich doch. Ich kann nur nicht weghören.
* [ID s2_q2_b Macht es ihm Spaß?] # charEmoji=relaxed
    NPC: Er lacht. Bei jedem falschen Ton. Er sagt „hoppala“ und geht noch mal zurück.
- NPC: Mit der Linken kommt er nicht hin. Er verfehlt immer dasselbe D.
NPC: Es liegt genau da. Es liegt doch genau
NPC: Moment.
CMD # pause=4
NPC: Sie sind alle weg.
Player: Was ist passiert?
NPC: Nichts. Ich habe ihm das D gezeigt.
NPC: Und die Stelle danach. Dann hat er oben gespielt und ich unten. Dann ein paar Variationen.
NPC: Vierzig Minuten.
* [ID s2_q3_a Mit welcher Hand, Marcus?] # charEmoji=eyes
    NPC: Ah.
* [ID s2_q3_b Unten spielt die linke Hand.] # charEmoji=face_with_monocle
    NPC: Du verstehst mehr von Musik, als du zugibst.
- NPC: Sie war nach sechs Wochen verheilt.
NPC: Ich saß im Wartezimmer, der Gips war gerade ab. Da rief mein Agent an. Wien, neuer Termin.
NPC: Und ich höre mich sagen: „Es ist nicht besser.“
NPC: Dann ging ich ins Museum. An einem Dienstag. Wie ein Mensch.
CMD # image=photo_2
NPC: Das ist der Tag. Sieh dir das an. Kriminell. # playerEmoji=(pleading_face,choose_right_emoji)(blush,choose_wrong_emoji)
NPC: Keiner weiß es. Meine Schwester schneidet mir das Schnitzel klein.
* [ID s2_q4_a Du hättest doch sagen können, dass du aufhören willst.]
    NPC: Geht nicht. Nicht, wenn man gut ist. Als hätte man es satt, groß zu sein.
* [ID s2_q4_b Du musst so unglücklich gewesen sein.] # charEmoji=hugging_face
    NPC: Wusste ich nicht. Ich hielt es für Konzentration.
* [ID s2_q4_c $price_1 Gib mir die Hand. Sie muss nichts können.] # charEmoji=heart
    NPC: Sie ist warm geworden. Nur vom Gedanken. # fillBar=choose_paid_price_1
    NPC: Sie war mal versichert. Keine Gurkengläser. Keine Hunde. Kein Händchenhalten.
    Player: Und jetzt?
    NPC: Im März ausgelaufen. Die Gurkengläser habe ich hinter mir.
    NPC: Bleiben Hunde und du.
- NPC: Zwei Jahre habe ich Augusta nicht angerührt. Ich hätte ja makellos sein können.
NPC: Dann sagt dieser Mann hoppala.
NPC: Ich habe danebengegriffen. In den Variationen. Aber richtig. Ein B.
NPC: Er sagte: „Macht nichts, Junge, das wird noch.“
NPC: So froh war ich seit der Taube nicht mehr.
NPC: Trotzdem. Ich habe etwas unterschrieben. Sag, wer.
* [ID s2_q5_a Der Bahnhof. Sie soll für alle da sein.] # charEmoji=people_hugging
    ~ home = "station"
    NPC: Chips.
    NPC: Ja. Gut.
* [ID s2_q5_b Walter.] # charEmoji=heart
    ~ home = "walter"
    NPC: Er wohnt im Bungalow. Immerhin ebenerdig.
    NPC: Ja. Gut.
* [ID s2_q5_c Nummer vierundzwanzig. Groß, leise, vierter Stock.] # charEmoji=smirk
    ~ home = "keep"
    NPC: Der steht nicht auf der Liste.
    NPC: Der hat sie vernachlässigt.
    NPC: Der müsste zum Gespräch.
- NPC: Gib mir eine Woche. Ich muss meiner Schwester das mit dem Schnitzel sagen. # playerEmoji=(four_leaf_clover,choose_right_emoji)(joy,choose_wrong_emoji)
CMD # statusInactive=minutes:5
-> S03

=== S03 ===
CMD # statusOnline
NPC: Ist gesagt.
NPC: Sie war still. Dann musste ich ihr das Schnitzel klein schneiden.
NPC: Die nächsten zwei Jahre, sagt sie.
NPC: Mein Agent weiß es auch. Er sagte Wien. Ich sagte nein. Kurzes Wort. Es war die ganze Zeit da.
Player: Und Augusta?
{
- home == "station":
    NPC: Gleis zwei. Am Montag kam der Kran. Es liegt schon eine Bockwurst in ihr.
    NPC: Ich gehe um sechs hin, mit den Pendlern. Ich stelle mich an. Gestern sagte eine Frau, ich soll dranbleiben.
- home == "walter":
    NPC: Im Bungalow. Sie ist jetzt der Bungalow. Er isst vom Schoß und sagt, es ist wie Wohnen mit einer Gräfin.
    NPC: Dienstags und freitags bin ich da. Ich soll ihn unterrichten. Meistens ist es umgekehrt.
- home == "keep":
    NPC: Ich hatte ihn zum Gespräch. Schwieriger Mensch. Ich fragte, ob er sie jeden Tag spielt, notfalls schlecht.
    NPC: Er hat sie auf Probe. Walter hat einen Schlüssel und kommt dienstags. Es steht eine Pflanze auf ihr.
}
NPC: Außerdem. Ich habe ein Engagement.
CMD # image=photo_3
NPC: Blauer Anker. Anfängerabend. Ich bin Neunter, nach einer Ukulele. # playerEmoji=(heart_eyes,choose_right_emoji)(musical_note,choose_wrong_emoji)
NPC: Es gibt eine Stimme für dich.
Player: Ich kann nicht spielen.
NPC: So ist sie geschrieben.
-> MARCUS_FOUR_HANDS

=== MARCUS_FOUR_HANDS ===
CMD # startCutscene # cutscene_id=marcus_four_hands
CMD # changeBG=jazz_club # duration=1
CMD # showNPC # emotion=smile
Narrator: Der Club hat nur einen kleinen Flügel, mit Brandfleck auf dem Deckel. Marcus rückt auf der Bank zur Seite. Es ist keine lange Bank.
NPC: Nur schwarze Tasten. Egal, welche. Wann du willst. # emotion=smile
Player: Und wenn ich danebengreife?
NPC: Damit rechne ich fest. # emotion=happy
Narrator: Am vordersten Tisch hält ein alter Mann im Sonntagsjackett beide Daumen hoch.
* [ID s3_q1_a Einen einzigen vorsichtigen Ton spielen.] # action
    Narrator: Er bleibt in der Luft stehen. Darunter setzt Marcus' linke Hand ein, und auf einmal ist es der Ton, auf den der ganze Abend hinauswollte.
* [ID s3_q1_b Den ganzen Unterarm auf die Tasten werfen.] # action
    Narrator: Der Barmann geht in Deckung. Marcus horcht, nickt und antwortet mit dem anderen Unterarm, und irgendwie ist es ein Tango.
- Narrator: Du spielst weiter. Er fängt es auf. Du willst ihn abhängen, und er steht schon hinter der nächsten Ecke und hält dir die Tür auf.
NPC: Der war furchtbar. Noch mal. # emotion=happy
Narrator: Er summt. Er schneidet Grimassen. Ganz oben holt er zu etwas Gewaltigem aus und verfehlt es um einen Meter.
Narrator: Der ganze Club hält den Atem an. Einige hier haben seine Platten.
* [ID s3_q2_a Hoppala.]
    NPC: Hoppala. # emotion=happy
    Narrator: Er geht zurück und verfehlt es noch einmal, diesmal mit Gefühl.
* [ID s3_q2_b Aus Solidarität denselben falschen Ton spielen.] # action
    NPC: Jetzt ist es ein Thema. # emotion=happy
- Narrator: Ihr kommt an, mehr oder weniger gleichzeitig. So klatscht man nicht für makellos. Jemand pfeift auf zwei Fingern.
NPC: Ich habe etwas geschrieben. Für vier Hände. Ich bin erst an der Stelle, wo du einsetzt. # emotion=flirty
* [ID s3_q3_a Wo setze ich ein?]
    NPC: Vor einer Woche ungefähr. # emotion=flirty
* [ID s3_q3_b Nichts sagen. Die Stille ausreden lassen.] # action
    NPC: Da. Das sah man schon auf deinem Bild. # emotion=smile
* [ID s3_q3_c $price_2 Ihn küssen, mitten in der Pause.] # action
    NPC: Da steht eine Fermate. Die hält man, so lange man will. # emotion=flirty
    Narrator: Du hältst sie. Seine linke Hand findet von allein einen tiefen Akkord und lässt ihn klingen.
    Narrator: Vom vordersten Tisch, ganz leise: „Hoppala.“
    NPC: Nein. Das war Absicht. # emotion=happy
- CMD # endCutscene # progressPoints=50
NPC: Als wir beide gespielt haben, saß ein Kritiker da.
NPC: „Bell ist zurück. Ruppig, rätselhaft, anscheinend von irgendetwas betrunken. Das zweite Paar Hände kann überhaupt nicht spielen.“
NPC: Das vertone ich. # playerEmoji=(joy,choose_right_emoji)(heart,choose_wrong_emoji)
{
- open == "line":
    NPC: Das jetzt ist ein Anmachspruch.
- else:
    NPC: Mit einem Flügel kann ich nicht dienen.
}
NPC: Willst du einen Pianisten.
* [ID s3_q4_a Ja.] # charEmoji=heart
    NPC: Gut.
* [ID s3_q4_b Ist er in gute Hände abzugeben?] # charEmoji=wink
    NPC: Nur in welche, die danebengreifen.
- NPC: Das war alles. Ich bin jetzt still.
NPC: Auf die gute Art.
CMD # statusOffline
-> END
