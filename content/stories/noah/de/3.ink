// Der Name an der Tür
VAR player_name = ""
VAR character_name = ""
VAR character_name_short = ""
VAR why = ""
VAR warm = ""
VAR sign = ""
VAR end = ""
-> S07

=== S07 ===
CMD # statusOnline
NPC: der mann von krümel und co war schon da, zum ausmessen
NPC: er heißt torben. er ist total nett. das ist das schlimmste
NPC: ich hab das andere ende vom maßband gehalten
Player: Noah.
NPC: ich weiß
NPC: wo der ofen ist, kommt ein bildschirm hin. da läuft ein film von einem ofen
NPC: der teig kommt gefroren aus einer halle am flughafen
NPC: und er hat mir eine stelle angeboten. „traditionsbotschafter“
NPC: ich würde mit mütze neben dem brot stehen # playerEmoji=(nauseated_face,choose_right_emoji)(joy,choose_wrong_emoji)
NPC: aber tagsüber. neun bis fünf. mit wochenende
NPC: ich könnte abendessen, wenn andere das tun. ich könnte dich mit sonne sehen
* [ID s7_q1_a Wehe, du tust das meinetwegen.] # charEmoji=face_with_raised_eyebrow
    ~ why = "self"
    NPC: es war so eine gute ausrede
    NPC: ich hätte mich damit jahrzehntelang edel gefühlt
* [ID s7_q1_b Ich mag dich um vier Uhr früh.] # charEmoji=heart
    ~ why = "night"
    NPC: oh
    NPC: das ist meine beste zeit. die kennen nur du und eine diebin
* [ID s7_q1_c Wärst du glücklich mit der Mütze?]
    ~ why = "hat"
    NPC: passt schon mit der mütze
    NPC: ich hör gerade, wie oft ich passt schon sage
- NPC: ok. freitag um zehn. das ist morgen
NPC: ich war bei der bank. ich hab ersparnisse, stellt sich raus. wenn ich wach bin, hat ja alles zu
NPC: ungefähr ein drittel von dem, was torben hat
NPC: ich brauch also eine rede. sei mal agathe
Player: „Und? Ich hab nicht den ganzen Tag Zeit.“
NPC: oh wie furchtbar, du bist richtig gut
NPC: liebe frau brandl. falls es keine umstände macht, und sagen sie ruhig
* [ID s7_q2_a Noch mal. Ohne Watte.] # charEmoji=fitness
    NPC: frau brandl ich wollte mal fragen
    NPC: frau brandl ich hätte eventuell
    NPC: es ist wie absichtlich niesen
* [ID s7_q2_b Das passt schon. Atme.] # charEmoji=hugging_face
    NPC: mit „passt schon“ hab ich auch das maßband gehalten
- NPC: einmal hab ich mir was gewünscht. mit zwölf
NPC: ein rotes fahrrad. ich hatte geübt. und papa hat mir eine stunde erklärt, dass ich ein blaues meine
NPC: am ende meinte ich irgendwie ein blaues
Player: War es ein gutes Rad?
NPC: ein sehr gutes. ich hab es so gehasst
* [ID s7_q3_a Sie ist nicht dein Vater. Sie bettelt um Widerspruch.] # charEmoji=blub
    NPC: mit einem pfotenstempel. ja
* [ID s7_q3_b Was kann sie schlimmstenfalls sagen?] # charEmoji=sceptical
    NPC: „nein“
    NPC: oder „lauter“. lauter sagt sie auf jeden fall
- NPC: vielleicht erst was kleines. zum warmwerden
* [ID s7_q4_a Sag dem Friseur, wie du heißt.] # charEmoji=sunglasses
    ~ warm = "barber"
    NPC: aber nils fehlt nur noch ein stempel
    NPC: nein. du hast recht. er hätte es so gewollt
* [ID s7_q4_b Sag Torben, dass du das Maßband nicht hältst.] # charEmoji=smiling_imp
    ~ warm = "gavin"
    NPC: er kommt um drei wegen der fenster
    NPC: oh gott. da klebt ein foto von seinem hund drauf
* [ID s7_q4_c $price_1 Bitte mich um ein Date. Mit Ort, Zeit und allem.] # charEmoji=heart_eyes
    ~ warm = "date"
    NPC: wo du magst # fillBar=choose_paid_price_1
    NPC: nein
    NPC: aufs dach. freitag. sonnenuntergang. bring einen pulli mit. ich zittere
    Player: Ich komme. Wie war das?
    NPC: ich hab noch nie jemanden gefragt. die leute sind mir immer eher passiert
    NPC: dich hab ich mir ausgesucht
- NPC: eins noch. wenn es klappt, muss ein schild gemalt werden
NPC: ich kann da nicht drüber nachdenken, das ist wie klauen. was würdest du draufschreiben
* [ID s7_q5_a „Brandl“ bleibt. Das hat sie verdient.]
    ~ sign = "keep"
    NPC: ja. ich arbeite gern da drunter. wie eine mütze, die ich will
* [ID s7_q5_b „Brandl und Berg“.] # charEmoji=positive
    ~ sign = "both"
    NPC: klingt nach klavieren. ich liebe es
* [ID s7_q5_c „Zur linken Pfote“.] # charEmoji=joy
    ~ sign = "paw"
    NPC: sie bringt mich um
    NPC: sie würde sich so freuen
- NPC: ich geh jetzt schwierig sein. drück mir die daumen oder nicht, geht bei
NPC: nein. drück sie # playerEmoji=(four_leaf_clover,choose_right_emoji)(wink,choose_wrong_emoji)
CMD # statusInactive=minutes:10
-> S08

=== S08 ===
CMD # statusOnline
{
- warm == "barber":
    NPC: hab's dem friseur gesagt. er so „und wer ist dann nils?“ wir brauchten beide einen moment
- warm == "gavin":
    NPC: hab nein zu torben gesagt. er so „kein ding!“ und hängt es an einen nagel. so einfach war das. ich bin stinksauer
- warm == "date":
    NPC: ich hab die ganze nacht „bring einen pulli mit“ vor mich hin gesagt wie einen schlachtruf
}
NPC: dann war es zehn
NPC: sag ich dir nicht hier. komm aufs dach, im hof steht eine leiter
NPC: ich hab ein sakko an. guck
CMD # image=photo_3
NPC: sein erster termin, der keine beerdigung ist # playerEmoji=(heart_eyes,choose_right_emoji)(ok_hand_sign,choose_wrong_emoji)
NPC: letzte nacht hab ich gebacken, als wär's das letzte mal
NPC: hab mich vom kneter verabschiedet. dem sauerteig gesagt, dass es nicht an ihm liegt
NPC: und um zehn nach vier bin ich in den keller und hab da rumgestanden, damit sie ihr croissant holen kann
Player: Wie viele Pfoten?
NPC: sie hat keins genommen
NPC: 48. sah so falsch aus. wie ein mund mit zu vielen zähnen
NPC: bevor du hochkommst. ich frag ja jetzt sachen, also frag ich
NPC: was bin ich für dich? ehrlich. ich halt das aus, ich hab vorgeschlafen
* [ID s8_q1_a Der, neben dem ich aufwachen will. Egal um wie viel Uhr.] # charEmoji=heart
    ~ end = "love"
    NPC: hab das viermal gelesen. ist immer noch warm
* [ID s8_q1_b Etwas Gutes, das noch gehen muss.] # charEmoji=blush
    ~ end = "slow"
    NPC: lange teigführung. bester geschmack. damit kenn ich mich aus
* [ID s8_q1_c Mein bester Freund mit Ofen.] # charEmoji=hugging_face
    ~ end = "friends"
    NPC: nehm ich. nehm ich und erzähl es dem sauerteig
-
-> NOAH_THE_ROOF

=== NOAH_THE_ROOF ===
CMD # startCutscene # cutscene_id=noah_the_roof
CMD # changeBG=rooftop # duration=1
CMD # showNPC # emotion=smile
Narrator: Jemand hat die Weihnachtslichter aus dem Schaufenster aufgehängt. Auf dem Schornstein steht eine Teekanne, und sein Sakko hält sie warm.
NPC: Vorsicht, Dachrinne. Hallo. Setz dich dahin, da ist der Ofen drunter, die Ziegel sind warm. # emotion=smile
Player: Erzähl.
NPC: Torben hatte den Kuli draußen. Sie hatte die Brille auf. Und ich stand daneben und hielt die Kekse. # emotion=sad
NPC: Die Rede war weg. Komplett. Ich dachte, na gut, die Mütze steht mir bestimmt. # emotion=sad
NPC: Dann nimmt er eins von meinen Croissants und sagt, das kriegen sie genauso hin. # emotion=surprised
* [ID s8_q2_a Ach, Torben.]
    NPC: Ja. Der Arme. Er wusste gar nicht, worauf er da getreten ist. # emotion=happy
* [ID s8_q2_b Und du?]
    NPC: Es kam einfach hoch. Wie Schluckauf. # emotion=happy
- NPC: Ich sage: „Kriegt ihr nicht.“ Und dann: „Ich will ihn. Ich will den Laden. Der ist meiner, ich war jede Nacht hier.“ # emotion=happy
NPC: Und dann: „Und das Radio bleibt laut.“ Keine Ahnung, wo das herkam. # emotion=surprised
Narrator: Er schenkt Tee ein. Ganz ruhig ist die Hand noch nicht.
NPC: Sie hat ungefähr ein Jahr lang geschwiegen. Dann hat sie gefragt, was ich zahlen kann, und gelacht, bis sie husten musste. # emotion=smile
NPC: Und dann: „Plus ein Croissant pro Nacht, auf Lebenszeit.“ Und eingeschlagen. Mit dem schlimmen Handgelenk. # emotion=happy
Player: Und der Vertrag?
NPC: Torben ist ihr Patensohn. Er verkauft Teppiche. Echt war an ihm nur das Maßband. # emotion=surprised
* [ID s8_q3_a Diese schreckliche, wunderbare Frau.]
    NPC: Sie ist einundachtzig, sagt sie, sie kann nicht warten, bis ich von allein so weit bin. # emotion=happy
* [ID s8_q3_b Bist du sauer?]
    NPC: Und wie. Habe ich ihr auch gesagt. Sie meinte, es ist wie das erste Wort vom Kind. # emotion=happy
-
{
- sign == "keep":
    NPC: Das Schild bleibt. Ich habe gesagt, ich will das so. Sie musste dann dringend in die Speisekammer. # emotion=smile
- sign == "both":
    NPC: Es wird Brandl und Berg. Sie wollte meine Hälfte kleiner. Ich habe widersprochen. # emotion=smile
- sign == "paw":
    NPC: Es wird Zur linken Pfote. Sie leiht dem Schildermaler den Stempel. # emotion=happy
}
Narrator: Er faltet eine Serviette auf. Darin liegt etwas Dunkles, Glänzendes, wie ein Stück Tau.
NPC: Der erste, der mit Absicht für jemanden ist. # emotion=smile
* [ID s8_q4_a Abbeißen und dir Zeit lassen.] # action
    NPC: Sag nichts. Doch, sag. Nein, ich sehe es. Das sind fünf. # emotion=happy
* [ID s8_q4_b Da fehlt Salz.]
    NPC: Tut es nicht. # emotion=surprised
    NPC: Oh, das war ein Test. Bestanden. Tut es NICHT. # emotion=happy
* [ID s8_q4_c $price_2 Ihn zuerst küssen. Der Knoten kann warten.] # action
    NPC: Kann er eigentlich nicht, warm ist er am besten. # emotion=surprised
    Narrator: Er schmeckt nach angebrannter Orange und schwarzem Pfeffer. Da hat jemand vorgekostet.
    NPC: Nein. Er kann. Von mir aus wird er steinhart. # emotion=flirty
    Narrator: Unter den Ziegeln klopft ein Stock an eine Zimmerdecke. Ihr haltet still und zählt mit. Fünf.
    NPC: Fünf hat sie noch nie jemandem gegeben. # emotion=happy
-
{
- end == "love":
    NPC: Ich will dich am Ende von meinem Tag und am Anfang von deinem. Das sage ich nicht dir zuliebe. Ich hatte die Idee zuerst. # emotion=flirty
- end == "slow":
    NPC: Dann ohne Eile. Aber damit du es weißt: Ich habe eine Vorliebe. Dich. So was habe ich jetzt. # emotion=smile
- end == "friends":
    NPC: Am Ofen steht ein Hocker mit deinem Namen. Wörtlich. Es war noch Farbe übrig. # emotion=happy
}
Narrator: Das letzte Licht verschwindet. Er gähnt gewaltig und macht sich fertig für die Arbeit.
CMD # endCutscene # progressPoints=100
{
- why == "self":
    NPC: gut, dass ich es nicht auf dich schieben durfte. selber schuld ist schöner
- why == "night":
    NPC: es ist vier uhr früh und ich bin in bestform. nur damit du weißt, dass es gerade stattfindet
- why == "hat":
    NPC: die mütze durfte ich behalten. sie ist aus dem faschingsladen. hätte ich merken können
}
NPC: 48 im ofen
NPC: morgen früh 47. anders will ich's gar nicht
CMD # statusInactive=minutes:12
-> S09

=== S09 ===
CMD # statusOnline
NPC: erste woche als chef
NPC: hab mich wegen des singens abgemahnt
NPC: der knoten ist jeden tag um acht ausverkauft. einer wollte wissen, wie er heißt, und ich hab vor schreck nils gesagt
NPC: jetzt stehen die leute an und wollen zwei nilse
Player: Er lebt weiter.
NPC: jedenfalls hab ich was drastisches gemacht
NPC: montags ist ruhetag # playerEmoji=(scream,choose_right_emoji)(tada,choose_wrong_emoji)
NPC: ich hab einen ganzen morgen. den echten, mit tau
// Spoken: Ich bin wach, es ist hell, und ich muss nirgendwohin. Und mein erster Gedanke war: Ich will wissen, wie du beim Frühstück aussiehst. Also. Komm und zeig es mir.
CMD # audio_message=noah_says_monday
NPC: ich hab übrigens wen eingestellt. doro. sehr höflich. findet alles richtig
NPC: also hab ich gestern im buch den zucker geändert
NPC: und unterstrichen
* [ID s9_q1_a Noah Berg, das hast du nicht getan.] # charEmoji=scream
    NPC: hab zehn minuten durchgehalten und es ihr dann gesagt. mit mir hört das auf
* [ID s9_q1_b Wie lange hat sie gebraucht?] # charEmoji=eyes
    NPC: kam nicht dazu. ich hab gestanden, bevor sie die jacke aushatte. mit mir hört das auf
- NPC: ich will an den strand. gegenvorschläge will ich nicht hören
* [ID s9_q2_a Jawohl, Chef.] # charEmoji=sunglasses
    NPC: oh das mag ich nicht. mach noch mal
* [ID s9_q2_b Oder in den Park?] # charEmoji=smiling_imp
    NPC: nein
    NPC: war das ok? der park ist auch schön. nein. strand
-
-> NOAH_MONDAY

=== NOAH_MONDAY ===
CMD # startCutscene # cutscene_id=noah_monday
CMD # changeBG=beach # duration=1
CMD # showNPC # emotion=happy
Narrator: Er steht mit hochgekrempelter Hose im Wasser und blinzelt wie etwas, das man ausgegraben hat.
NPC: Hatte das schon immer diese Farbe? Wissen das alle? # emotion=happy
Narrator: Er hat einen Korb dabei, eine Thermoskanne und eine Tüte mit Kakaofleck.
NPC: Sie kommt immer noch um zehn nach vier. Aber ich gehe nicht mehr in den Keller. Wir essen es zusammen. # emotion=smile
NPC: Sie sagt nichts. Ich sage nichts. Es ist völlig anders. # emotion=smile
Player: Was ist in der Tüte?
NPC: Von ihr, für dich. Ich soll nicht reingucken, und ich habe unabhängig davon beschlossen, es nicht zu tun. # emotion=surprised
Narrator: Darin liegt eine Karte. „Fürs Wachhalten.“ Darunter vier Pfoten.
* [ID s9_q3_a Nur vier?]
    NPC: Vier auf Anhieb! Mir ist schlecht vor Neid. # emotion=happy
* [ID s9_q3_b Wegen der fünften lege ich Widerspruch ein.]
    NPC: Genau so kriegt man sie. In einem Monat gehört dir der Laden. # emotion=happy
- Narrator: Ihr frühstückt im Sand. Eine Möwe holt sich das letzte Croissant und hinterlässt echte Spuren.
NPC: Beide Füße. Guck mal. Eine ehrliche Diebin. # emotion=smile
Narrator: Mitten in einem Satz über Roggen schläft er an deiner Schulter ein.
CMD # endCutscene # progressPoints=50
NPC: tut mir leid wegen deinem arm. schönster strandtag, den ich je verschlafen hab
NPC: und wegen meiner einen roten gesichtshälfte
{
- end == "love":
    NPC: ich liebe dich. das ist keine drei. dafür gibt's keinen stempel
- end == "slow":
    NPC: nächsten montag wieder. und den danach. ich sag jetzt einfach immer weiter montage
- end == "friends":
    NPC: dein hocker wird kalt. komm und mecker an meinem roggenbrot
}
NPC: morgen, {player_name} # playerEmoji=(heart,choose_right_emoji)(coffee,choose_wrong_emoji)
CMD # statusOffline
-> END
