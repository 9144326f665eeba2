// Der neunte Mai
VAR player_name = ""
VAR character_name = ""
VAR character_name_short = ""
VAR try = ""
VAR drill = ""
VAR dare = ""
VAR go = ""
-> S04

=== S04 ===
CMD # statusOnline
NPC: ich versuche seit drei nächten, denselben fehler noch mal zu machen
NPC: ist echt schwer. ich mach es dauernd richtig
Player: Was hast du denn am neunten Mai gemacht?
NPC: keine ahnung, das ist es ja. die seite war nass und ich hab gemacht, was die hände meinten
NPC: ich hab eine liste, was in der nacht anders war
NPC: eins, regen. zwei, schluckauf. drei, ich konnte nicht lesen, wie viel salz
* [ID s4_q1_a Versuch es mit Schluckauf.] # charEmoji=joy
    ~ try = "hiccups"
    NPC: hab kopfüber sprudel getrunken. nichts. drei pfoten und ein nasser kragen
* [ID s4_q1_b Es ist das Salz.] # charEmoji=face_with_monocle
    ~ try = "salt"
    NPC: das salz kann es nicht sein. im buch steht 9 gramm
    NPC: unterstrichen
* [ID s4_q1_c Vielleicht, dass du nicht abgelesen hast.] # charEmoji=blub
    ~ try = "hands"
    NPC: bitte nicht so früh schon weise sein
- NPC: also ich fand 9 gramm ja immer bisschen wenig
NPC: nicht falsch. nur so ein bisschen. na ja. falsch
Player: Immer?
NPC: seit der ersten nacht
* [ID s4_q2_a Sechs Jahre, und du hast nie was gesagt?] # charEmoji=person_facepalming
    NPC: es hat sich nicht ergeben
    NPC: es hat sich jede nacht ergeben. aber ich mich auch
* [ID s4_q2_b Wie viel würdest du nehmen?] # charEmoji=eyes
    NPC: zwölf
    NPC: huch, das kam schnell
- NPC: aber es ist ihr buch. und davor das von ihrem vater. da ist ein krieg drin
NPC: man geht ja auch nicht in den dom und sagt, da fehlen drei gramm salz # playerEmoji=(pray,choose_right_emoji)(face_with_rolling_eyes,choose_wrong_emoji)
Player: Was magst du eigentlich, Noah? Irgendwas.
NPC: och, ich bin da flexibel
* [ID s4_q3_a Das ist keine Antwort. Tee oder Kaffee?]
    ~ drill = "hard"
    NPC: was du gerade machst
    NPC: also
    NPC: tee. ich hasse kaffee. die leute bringen mir seit jahren welchen mit
* [ID s4_q3_b Keine Eile. Ich warte.] # charEmoji=relaxed
    ~ drill = "soft"
    NPC: an der stelle hat noch nie jemand eine pause gelassen
    NPC: tee. ich glaub, ich hasse kaffee. na so was
* [ID s4_q3_c $price_1 Ich fange an: Ich mag dich. Jetzt du.] # charEmoji=heart_eyes
    ~ drill = "bold"
    NPC: damit kann man doch nicht ANFANGEN # fillBar=choose_paid_price_1
    NPC: ich mag dich auch. ich hätte es in ungefähr sechs jahren erwähnt
    Player: Und was genau magst du?
    NPC: um vier ist die ganze straße dunkel, und dann leuchtet mein handy. das. das mag ich lieber als butter
    NPC: und tee. ich hasse kaffee. das waren vier sachen, mir ist schwindlig
- NPC: das war schrecklich. noch eine
Player: Was backst du am liebsten?
NPC: steht nicht im regal
NPC: es gibt da so einen knoten. ich mach mir um zwei einen aus resten und ess ihn über dem mülleimer
NPC: angebrannte orange, kardamom, schwarzer pfeffer. sieht aus wie ein stück tau
// Spoken: Man lässt die Orange ein bisschen zu lange drin. Bis man denkt, jetzt ist sie hinüber. Und dann wartet man noch fünf Sekunden. Das ist das ganze Geheimnis.
CMD # audio_message=noah_says_bun
NPC: den hat noch nie jemand probiert
* [ID s4_q4_a Leg ihn heute Nacht aufs Blech.] # charEmoji=fire
    ~ dare = "bun"
    NPC: auf DAS blech
    NPC: zum richtigen essen
* [ID s4_q4_b Fang klein an. Zwölf Gramm.] # charEmoji=positive
    ~ dare = "salt"
    NPC: drei gramm meuterei
    NPC: ok. und den knoten vielleicht nur in die nähe. als zaungast
- NPC: ich hab ganz kalte hände. wenigstens gut für den blätterteig
NPC: wenn du nichts mehr hörst, lebe ich im ausland als nils # playerEmoji=(four_leaf_clover,choose_right_emoji)(joy,choose_wrong_emoji)
CMD # statusInactive=minutes:5
-> S05

=== S05 ===
CMD # statusOnline
NPC: bist du da
NPC: kann ich anrufen. wenn ich es tippe, sieht es so wahr aus
Player: Ruf an.
-> NOAH_NO_PAWS

=== NOAH_NO_PAWS ===
CMD # startCutscene # cutscene_id=noah_no_paws # type=cutscene_call_start
CMD # changeBG=bakery # duration=1
CMD # showNPC # emotion=sad
Narrator: Das Bild schwenkt über eine Zimmerdecke und bleibt an Noah hängen. Er sitzt auf einem Sack.
{
- dare == "bun":
    NPC: Ich habe den Knoten genau in die Mitte gelegt. Und die zwölf Gramm genommen. Es ist mit mir durchgegangen. # emotion=sad
- dare == "salt":
    NPC: Ich habe die zwölf Gramm genommen. Und der Knoten ist irgendwie aufs Blech geraten. Eventuell durch mich. # emotion=sad
}
Player: Wie viele Pfoten?
NPC: Keine. # emotion=sad
Narrator: Er dreht die Kamera. Das Blech ist voll. Ein Croissant ist angebissen. Wo der Knoten lag, liegt gar nichts.
NPC: Nicht mal eine. Die ranzige Butter hat zwei gekriegt. # emotion=sad
NPC: Den Stempel hat sie liegen lassen. Einfach so. Wie ein Rücktritt. # emotion=sad
* [ID s5_q1_a Aber den Knoten hat sie ganz mitgenommen.]
    NPC: Als Beweismittel, nehme ich an. # emotion=sad
* [ID s5_q1_b Ich habe dich gedrängt. Tut mir leid.]
    NPC: Nein, nicht. Es war schön. Vier Stunden lang war ich jemand mit Motorrad. # emotion=surprised
* [ID s5_q1_c $price_1 Von mir gibt es fünf, und ich habe nicht mal probiert.]
    NPC: Das ist Schiebung. Die Jury ist befangen. # emotion=smile
    Player: Dann machen wir es amtlich. Hol ihren Stempel und mach den Arm frei.
    Narrator: Du zählst, er stempelt. Bei drei hört er auf, aus Gewohnheit. Du zählst weiter.
    Narrator: Vier. Fünf. Er hält den Arm ins Licht wie jemand mit seinem ersten Tattoo.
    NPC: Ich werde längere Handschuhe brauchen. # emotion=happy
- NPC: Ich habe ihr eine Entschuldigung geschrieben. Vier Seiten. Ich hatte darin Fieber. # emotion=sad
Player: Fandest du es denn besser?
NPC: Darum geht es ja nicht. # emotion=sad
Narrator: Du wartest. Die Öfen knacken.
NPC: Es war so viel besser. Ich musste einmal um den Hof. # emotion=smile
* [ID s5_q2_a Dann entschuldige dich nicht dafür.]
    NPC: Und was mache ich mit den vier Seiten? # emotion=surprised
* [ID s5_q2_b Entschuldige dich für den Schreck, nicht fürs Salz.]
    NPC: Dann bleibt ungefähr eine Zeile. # emotion=smile
- NPC: Mein Vater hatte Meinungen, weißt du. Genug fürs ganze Haus. Es war ruhiger, wenn einer keine hatte. # emotion=sad
NPC: Ich wurde richtig gut darin. Ich bin sehr erholsam. Sagen alle, meistens beim Gehen. # emotion=smile
Narrator: Oben ein Geräusch. Nicht der Stock. Etwas Schweres wird über Dielen gezogen.
NPC: Sie rückt Möbel. Um fünf Uhr früh. Mit einundachtzig. # emotion=surprised
NPC: Das ist der Schrank. Packt sie? Zieht sie meinetwegen aus? # emotion=surprised
CMD # endCutscene # type=cutscene_call_end # progressPoints=30
NPC: kaum hatten wir aufgelegt, war ruhe
NPC: dafür kommt ein geruch die treppe runter
NPC: orange
Player: Angebrannte Orange?
NPC: nicht angebrannt genug. sie nimmt sie fünf sekunden zu früh vom herd
NPC: schon wieder. das ist die dritte pfanne
NPC: sie versucht meinen knoten rauszukriegen, {player_name} # playerEmoji=(open_mouth,choose_right_emoji)(joy,choose_wrong_emoji)
NPC: mit den handgelenken
* [ID s5_q3_a Geh hoch.] # charEmoji=rocket
    ~ go = "up"
    NPC: ich war noch nie weiter als stufe neun
    NPC: ok. ich nehm eine pfanne mit. zum schutz und weil ihre zu dünn ist
* [ID s5_q3_b Ruf „noch fünf Sekunden“ die Treppe rauf.] # charEmoji=joy
    ~ go = "shout"
    NPC: ich kann doch agathe nicht anschreien
    NPC: hab's gemacht
    NPC: sie so: „DANN KOMM HALT RAUF UND ZEIG'S MIR“
- NPC: wenn ich um sechs nicht zurück bin: das roggenbrot muss um zehn nach raus
NPC: sag dem friseur von nils, die seiten fand ich immer zu kurz
CMD # statusInactive=minutes:8
-> S06

=== S06 ===
CMD # statusOnline
NPC: lebe
NPC: sie hat oben dieselbe küche wie unten, nur winzig. wie eine puppenstube für jemand wütenden
{
- go == "up":
    NPC: ich klopfe und sie sagt „hast dir zeit gelassen“. ich glaub, sie meinte die sechs jahre
- go == "shout":
    NPC: die tür war schon offen. sie wusste gar nicht, dass es meine stimme auch in der größe gibt
}
NPC: den schrank hat sie gerückt, um an die gute pfanne zu kommen
Player: Und die Pfoten?
NPC: dafür gibt's keinen stempel, sagt sie
NPC: und ich soll nicht grinsen, das ist unhygienisch
NPC: wir haben ein dutzend knoten gemacht. ich die handgelenke, sie die bemerkungen
NPC: und dann hab ich's gesagt. frau brandl, ich finde neun gramm falsch
* [ID s6_q1_a Und sie?] # charEmoji=eyes
    NPC: löffel hingelegt. brille abgenommen
* [ID s6_q1_b Ich bin so stolz auf dich.] # charEmoji=hugging_face
    NPC: warte. heb dir das noch auf. es wird schlimmer
- NPC: sie sagt „freilich ist das falsch. es sind zwölf“
NPC: sie hat es geändert. im buch. am abend, bevor ich angefangen hab
NPC: und UNTERSTRICHEN
Player: Warum macht man so was?
NPC: hat ihr vater mit ihr auch gemacht. beim zucker
NPC: nachbacken kann jeder, sagt sie. den laden kriegt, wer dem buch widerspricht
NPC: sie hat damals zwei wochen gebraucht
NPC: bei mir hatte sie mit einem monat gerechnet. höchstens
* [ID s6_q2_a Sechs Jahre lasche Croissants.] # charEmoji=joy
    NPC: es war, als sähe man einem zu, der nicht merkt, dass er brennt, sagt sie
    NPC: daher der stempel. die zaunpfähle waren alle und ihr enkel hatte ein bauernhofset
* [ID s6_q2_b Eine gemeine Prüfung für jemanden wie dich.] # charEmoji=pleading_face
    NPC: hab ich auch gesagt! ich war gerade in fahrt
    NPC: sie hat überlegt und ja gesagt. und mir den stuhl mit dem kissen gegeben
-
{
- try == "salt":
    NPC: du hast sofort salz gesagt. ich sollte dich einstellen
- try == "hands":
    NPC: du hast gesagt, es lag daran, dass ich nicht abgelesen hab. sie auch, nur mit mehr flüchen
- try == "hiccups":
    NPC: ich hab ihr von dem schluckaufversuch erzählt. sie musste sich am tisch festhalten
}
Player: Moment. „Den Laden kriegt“?
NPC: ja. also. jetzt kommt der schlechte teil
NPC: sie hatte das warten satt. im sommer hat sie an krümel und co geschrieben
NPC: die kette. wo der brotduft aus einer düse kommt
NPC: die kommen am freitag mit dem vertrag # playerEmoji=(scream,choose_right_emoji)(sad_pensive_face,choose_wrong_emoji)
NPC: ich sag oh. sie sagt „mehr fällt dir nicht ein“
NPC: und guckt mich ewig an
* [ID s6_q3_a Sag mir, dass du gesagt hast, du willst ihn.]
    NPC: das würde ich dir so gern sagen
* [ID s6_q3_b Oh nein. Was hast du gesagt?] # charEmoji=grimacing
    NPC: du kennst mich schon so gut
- NPC: ich hab gesagt „wie es für sie am besten passt“
NPC: ich hatte alles fürs salz verbraucht
* [ID s6_q4_a $price_2 Dann üb an mir. Bitte mich um etwas.] # charEmoji=heart
    NPC: bleib noch ein bisschen. auch wenn ich nicht mehr spannend bin # fillBar=choose_paid_price_2
    NPC: und erzähl mir von morgen. was du da machst. ruhig das langweilige. ich krieg ja nie einen tag zu sehen
    Player: Bus, Fensterplatz. Und mittags auf einer Mauer in der Sonne.
    NPC: in der SONNE
    NPC: krieg ich irgendwann die andere hälfte von der mauer
    NPC: das war die bitte. ging das so
* [ID s6_q4_b Noch ist nicht Freitag.] # charEmoji=fitness
    NPC: nee. stimmt eigentlich
* [ID s6_q4_c Geh schlafen. Mutig sein kannst du morgen.] # charEmoji=sleeping
    NPC: der erste plan diese woche, der mir gefällt
-
{
- drill == "hard":
    NPC: mir hat jemand kaffee hingestellt. ich kipp ihn in den hof und denk an dich
- drill == "soft":
    NPC: danke für die pausen. da taucht dauernd was drin auf
- drill == "bold":
    NPC: mir ist übrigens immer noch schwindlig von den vier sachen
}
NPC: ich will ihn nämlich
NPC: dir kann ich's sagen. es muss nur noch neunzehn stufen hoch
CMD # statusOffline
-> END
