// Die Suppenkelle
VAR player_name = ""
VAR character_name = ""
VAR character_name_short = ""
VAR warn = ""
VAR bear = ""
VAR spot = ""
-> S04

=== S04 ===
CMD # statusOnline
NPC: Nummer zwei ist eine Suppenkelle.
NPC: Ich höre deine Enttäuschung bis hierher. Es ist eine sehr gute Suppenkelle.
NPC: Silber, 1790, der Griff wie ein Schwanenhals. Ich habe sie aus einer Villa am Lindenpark, von einem Leichenschmaus.
Player: Von einer Beerdigung, Viktor?
NPC: Ich war jung, und sie lag einfach so in der Suppe.
NPC: Der Kauz war mir eine Lehre, also habe ich diesmal Erkundigungen über die Menschen eingezogen.
NPC: Hätte ich es nur gelassen.
NPC: Sie gehörte einer Frau Wetterau, der Verstorbenen. Es gibt zwei Töchter, Konstanze und Lotte.
NPC: Jede glaubt, die andere hat die Kelle.
NPC: Sie haben seit zwölf Jahren kein Wort miteinander gesprochen.
* [ID s4_q1_a Wegen einer Kelle?] # charEmoji=open_mouth
    NPC: Es ist nie wegen der Kelle. Aber an einer Kelle kann man sich festhalten.
* [ID s4_q1_b Oh, das ist ja viel schlimmer als der Kauz.] # charEmoji=grimacing
    NPC: Der Kauz hatte einen Sponsor.
- NPC: Sie wohnen beide noch in dem Haus. Keine wollte weichen. Durch den Flur läuft ein Streifen Klebeband.
NPC: Konstanze hat die Küche und Lotte die Treppe.
NPC: Sie verständigen sich über einen Papagei.
Player: Über einen Papagei.
NPC: Man sagt etwas in seiner Nähe, und er trägt es hinüber.
NPC: Ich weiß schon, was du sagen wirst. Anklopfen, gestehen und so fort.
NPC: Aber bedenke: Tauchte sie einfach wieder auf, hinter der Anrichte, dann sähen beide, dass sie sich geirrt haben.
NPC: Sie fielen einander in die Arme. Und niemand müsste mit anhören, wie ich mich an jenem Wort versuche.
* [ID s4_q2_a Das geht nach hinten los. Klopf an.]
    ~ warn = "yes"
    NPC: Dein Einwand ist notiert und wird bewundert, und das Fenster habe ich schon geölt.
* [ID s4_q2_b Das könnte sogar klappen.] # charEmoji=sceptical
    ~ warn = "no"
    NPC: Siehst du? Du hast einen kriminellen Optimismus. Er steht dir ausgezeichnet.
* [ID s4_q2_c $price_1 Gib zu, ich soll dich nur im schwarzen Rollkragen sehen.] # charEmoji=fire
    ~ warn = "flirt"
    NPC: Der Gedanke ist mir nie gekommen. # fillBar=choose_paid_price_1
    NPC: Er ist aus Kaschmir. Er ist in der Reinigung, damit mir der Gedanke heute Abend frisch gedämpft nicht kommt.
    Player: Und was trägt man dazu?
    NPC: Handschuhe. Man zieht sie vor dem Schloss aus, Finger für Finger, um zu spüren, wie es nachgibt.
    NPC: Für deine Haustür bräuchte ich elf Sekunden. Ich würde mir gern den ganzen Abend nehmen.
- NPC: Geübt habe ich trotzdem. Dorothea bestellt mich jeden Montag ein.
NPC: Ich stehe in Saal zwölf, sie sagt „Na?“, und ich sage etwas mit „bedauerlich“.
// Spoken: Es tut mir. Es tut mir außerordentlich. Es tut mir Leinsamen. Nein, das ist fürs Müsli. Guten Abend.
CMD # audio_message=viktor_says_practice
NPC: Letzte Woche kam ich schon bis „Leipzig“. # playerEmoji=(joy,choose_right_emoji)(clapping_hands,choose_wrong_emoji)
Player: Warum ist das so schwer?
NPC: Weil es das Einzige ist, was nur geht, wenn der andere es zulässt.
NPC: Ein Schloss bekomme ich allein auf.
NPC: So ein Wort gibt man aus der Hand und steht da, und der andere will es womöglich gar nicht haben. Mir ist schleierhaft, wie die Leute das aushalten.
* [ID s4_q3_a Schlecht, meistens. Und hinterher geht es ihnen besser.] # charEmoji=relaxed
    ~ bear = "true"
    NPC: Das klingt nach Baden in der Nordsee.
* [ID s4_q3_b Fang klein an, bei mir. Du hast mir die Uhr geklaut.] # charEmoji=watch
    ~ bear = "watch"
    NPC: Das war ein Reflex, und du hast sie aufgezogen zurückbekommen.
    NPC: Es tut mir l
    NPC: Nein. Aber das L hast du gesehen.
- NPC: Also heute Nacht. Du sitzt im Park und hast die Vorderfront im Blick. Geht ein Licht an, lass es einmal klingeln.
NPC: Wo soll ich die Kelle hinlegen? Es muss eine Stelle sein, für die keine von beiden etwas kann.
* [ID s4_q4_a Hinter die Anrichte.]
    ~ spot = "board"
    NPC: Ganz klassisch. Ich bringe Staubflusen aus zwölf Jahren mit. Ich habe immer welche vorrätig.
* [ID s4_q4_b Genau auf das Klebeband.] # charEmoji=blub
    ~ spot = "tape"
    NPC: Neutraler Boden. Du gehörst nach Genf.
- NPC: In sechs Minuten hinein und wieder hinaus. Zum Frühstück teilen sie sich ein Ei. # playerEmoji=(four_leaf_clover,choose_right_emoji)(grimacing,choose_wrong_emoji)
CMD # statusInactive=minutes:5
-> S05

=== S05 ===
CMD # statusOnline
NPC: Dürfte ich dich wohl anrufen? Ich werde recht leise sprechen müssen.
Player: Wo bist du?
-> VIKTOR_PANTRY

=== VIKTOR_PANTRY ===
CMD # startCutscene # cutscene_id=viktor_pantry # type=cutscene_call_start
CMD # changeBG=living_room # duration=1
CMD # showNPC # emotion=surprised
Narrator: Dunkelheit, und ein Streifen Wohnzimmer im Lampenlicht. Er späht offenbar durch die Lamellen eines Schranks.
NPC: Guten Abend. Ich befinde mich bei den Gesellschaftsspielen. Seit vierzig Minuten. # emotion=smile
Player: Was ist passiert?
NPC: Der Papagei. Er sagte: „Wer ist das denn?“ Und ich bin gut erzogen, also habe ich mich vorgestellt. # emotion=sad
{
- spot == "board":
    NPC: Da kamen beide herunter und fanden die Kelle. Die Anrichte, stellt sich heraus, steht auf Lottes Seite. # emotion=sad
- spot == "tape":
    NPC: Da kamen beide herunter und fanden die Kelle. Auf dem Klebeband. Der Griff, stellt sich heraus, zeigte zu Lotte. # emotion=sad
}
NPC: Konstanze sagt, das beweist, dass Lotte sie die ganze Zeit hatte. Lotte sagt, Konstanze will ihr etwas anhängen. # emotion=sad
Narrator: Jenseits der Lamellen trifft etwas aus Porzellan auf eine Wand.
NPC: Das war eine Schäferin. Immerhin, sie reden. Zum ersten Mal seit zwölf Jahren. # emotion=surprised
* [ID s5_q1_a Was sagen sie?]
    NPC: Konstanze sagt, die ganze Pflege blieb an ihr hängen. Lotte sagt, man hat sie ja nie gelassen. Hinter mir steht eine Klappe offen, und ich höre immer noch zu. # emotion=sad
* [ID s5_q1_b Kommst du da raus?]
    NPC: Mühelos. Hinter den Puzzles ist eine Klappe. Ich habe sie seit einer halben Stunde offen. # emotion=smile
- NPC: Ach, nicht doch. Oje. Konstanze sagt: „Bei Mutter durftest immer du austeilen.“ # emotion=sad
NPC: Und Lotte sagt: „Weil du gekocht hattest. Ich dachte, wir machen das zusammen.“ # emotion=sad
Narrator: Im Wohnzimmer ist es sehr still geworden.
NPC: Konstanze sagt, morgen früh ruft sie den Makler an, dann wird das Haus eben verkauft. Lotte sagt: „Gut.“ # emotion=sad
NPC: Keine rührt sich. Sie halten beide die Kelle fest. # emotion=sad
Player: Viktor.
NPC: Ich weiß. Ich dachte, ich hätte einen Löffel gestohlen. Wie es aussieht, waren es zwölf Weihnachten. # emotion=sad
* [ID s5_q2_a Mach die Tür auf.]
    NPC: Von dieser Seite habe ich noch nie eine aufgemacht. # emotion=surprised
* [ID s5_q2_b Klappe oder Tür. Ich sage dir nicht, welche.]
    NPC: Das ist das Grausamste, was du je getan hast. Ich danke dir. # emotion=sad
* [ID s5_q2_c $price_1 Egal, was sie sagen: Ich stehe draußen, wenn du rauskommst.]
    NPC: Draußen hat noch nie jemand auf mich gewartet. Höchstens mit Blaulicht. # emotion=smile
    Player: Ich habe Pommes. Die knusprigen hebe ich dir auf.
    NPC: Rot-weiß? # emotion=surprised
    Narrator: Hinter den Puzzles klickt es leise. Er hat die Klappe zugemacht, durch die er gehen wollte.
- Narrator: Er richtet seinen Kragen. Er steckt dich in die Brusttasche, sodass die Kamera gerade herausschaut. Vor ihm her fällt ein Dominospiel aus dem Schrank.
NPC: Meine Damen. Verzeihen Sie die späte Störung. Keine von Ihnen hat sie genommen. Das war ich. Der Herr, der sagte, er kenne Ihre Mutter vom Bridge. # emotion=smile
Narrator: Zwei kleine Frauen in gleichen Morgenröcken starren zu ihm hinauf.
NPC: Sie hatten beide die ganze Zeit eine tadellose Schwester. Und es tut mir. # emotion=sad
NPC: Leid. # emotion=sad
NPC: Oh. Da ist es ja. Es tut mir leid. Es tut mir so leid. # emotion=surprised
Narrator: „Leid“, sagt der Papagei probeweise. Das Wort ist in diesem Haus offenbar noch nie gefallen.
Narrator: Dann kommt die Kelle mit einiger Geschwindigkeit auf die Kamera zu, und das Bild ist weg.
CMD # endCutscene # type=cutscene_call_end # progressPoints=30
NPC: Verzeih das Ende unseres Gesprächs. Mir fehlt nichts.
NPC: Es war Konstanze. Lotte hielt mir die Arme fest. Sie haben wunderbar zusammengearbeitet.
NPC: Ich soll auf der Treppe sitzen, während sie über die Polizei beraten.
* [ID s5_q3_a Ich bin stolz auf dich.] # charEmoji=heart
    NPC: Ich habe eine Beule wie ein Wachtelei und kam mir noch nie so gut angezogen vor.
* [ID s5_q3_b Haben sie es angenommen?] # charEmoji=eyes
    NPC: Nicht im Geringsten. Es liegt da einfach auf dem Teppich.
    NPC: Und trotzdem trage ich es nicht mehr mit mir herum.
- NPC: Geh nach Hause, Ausguck. Du erkältest dich noch. # playerEmoji=(hugging_face,choose_right_emoji)(sleeping,choose_wrong_emoji)
CMD # statusInactive=minutes:8
-> S06

=== S06 ===
CMD # statusOnline
NPC: Das Urteil ist gesprochen.
NPC: Keine Polizei. Gefängnis, fanden sie, wäre mir zu erholsam.
NPC: Ich habe zwölf Jahre lang jeden Sonntag zu erscheinen und zu erledigen, was anfällt.
NPC: Angefangen habe ich mit dem Klebeband. Der Boden hat darunter eine andere Farbe. Sie standen da und sahen ihn sich an.
Player: Haben sie dir verziehen?
NPC: Wo denkst du hin. Mir nicht zu verzeihen, ist das Schönste, was sie gemeinsam haben.
NPC: Sie sitzen nebeneinander und erörtern meinen Charakter, während ich die Regenrinne mache.
NPC: Und hinterher gab es das hier.
CMD # image=soup
NPC: Konstanze hat gekocht. Lotte hat das Schiffchen gebaut, wie früher, als sie klein waren. Lotte hat ausgeteilt.
NPC: Meinen Teller bekam ich draußen auf der Stufe. # playerEmoji=(yum,choose_right_emoji)(pleading_face,choose_wrong_emoji)
{
- warn == "yes":
    NPC: Du hattest gesagt, es geht nach hinten los. Du erwähnst es mit keinem Wort, das ist sehr anständig. Ich höre jedes einzelne.
- warn == "no":
    NPC: Wir dachten beide, es könnte klappen. Es tröstet mich, nicht der einzige Esel gewesen zu sein.
- warn == "flirt":
    NPC: Der Rollkragen hat den Papagei nicht überlebt. Ich hoffe, du hast genug von ihm gesehen.
}
NPC: Ich bin geradewegs zu Dorothea gegangen und habe es ihr auch gesagt. Sie sagte: „Na also“, und gab mir ein halbes Käsebrot.
NPC: Jetzt kann ich nicht mehr aufhören. Ich habe es schon zu einem Schaffner gesagt und zu einer Taube.
{
- bear == "watch":
    NPC: Und das mit deiner Uhr tut mir leid. So. Mit allen Buchstaben.
- bear == "true":
    NPC: Du hattest recht, es ist genau wie Baden in der Nordsee. Grässlich, und hinterher möchte man ein Rosinenbrötchen.
}
Player: Dann fehlt nur noch eins.
NPC: Tatsächlich? Ich verzähle mich da immer.
NPC: Ich dachte, wir nehmen uns erst einmal ein paar Tage frei. Es gibt da eine Ausstellung über Uhren.
* [ID s6_q1_a Viktor. Was ist Nummer drei?]
    NPC: Du hast so eine Art, dich vor die Klappe zu stellen.
* [ID s6_q1_b Uhren, gern. Sag einfach, wenn du so weit bist.] # charEmoji=relaxed
    NPC: Oh, sei nicht geduldig mit mir, dagegen bin ich wehrlos.
* [ID s6_q1_c $price_2 Du musst heute nicht charmant sein. Sag es mir einfach.] # charEmoji=heart
    NPC: Ich weiß gar nicht, was darunter ist. Womöglich eine andere Farbe, wie bei dem Fußboden. # fillBar=choose_paid_price_2
    NPC: Der Tonfall ist nämlich nicht meiner. Ich habe ihn einem Oberkellner in Ostende abgenommen, mit neunzehn, mit leerem Magen.
    NPC: Eine Woche lang habe ich an der Küchentür gelauscht, dann zog ich ihn über und ging. Der Mann klang, als würde er irgendwo erwartet.
    Player: Wie hast du vorher geredet?
    NPC: Wie unsere Gasse. Ich habe „Tach“ gesagt.
    NPC: Tach, {player_name}. So. Das hat seit Ostende niemand von mir zu hören bekommen. Also gut, Nummer drei.
- NPC: Es ist das Erste, was ich je genommen habe. Es ist ungefähr so viel wert wie ein gutes Mittagessen.
CMD # image=key_and_padlock
NPC: So eins. Das hier ist ein späteres Modell. Meins hat keinen Schlüssel.
NPC: Vielleicht kennst du den Namen, der darauf steht. Adler, Schlossergasse.
Player: Dein Vater?
NPC: Der beste Schlosser im ganzen Land. Zehn Jahre hat er daran getüftelt, nach Feierabend. An jedem Feierabend.
NPC: Als es fertig war, hängte er es an die Ladentür, mit einem Schild. Tausend Mark für jeden, der es aufbekommt.
NPC: Die Zeitungen kamen. Professoren kamen. Es hing ein Jahr lang da, und er war auf dem besten Weg, berühmt zu werden.
NPC: Ich war neunzehn. Ich brauchte eine Nacht.
* [ID s6_q2_a Du wolltest besser sein als er.]
    NPC: Das habe ich auch immer behauptet. Es klingt so viel eleganter.
* [ID s6_q2_b Du wolltest, dass er dich ansieht.] # charEmoji=pleading_face
    NPC: Ich hatte mir wohl vorgestellt, er kommt morgens herunter und sagt: „Wer war das? Den muss ich kennenlernen.“
- NPC: Und als es in meiner Hand aufsprang, sah ich, was ich angerichtet hatte. Zehn Jahre.
NPC: Offen hängen lassen konnte ich es nicht. Also steckte ich es ein. Und dann konnte ich nicht mehr zum Frühstück hinein.
NPC: „Adlers Luftschloss“, schrieben die Zeitungen. Die Aufträge wurden storniert. Er machte wieder Nachschlüssel.
NPC: Das ist vierundzwanzig Jahre her. Beim Frühstück war ich bis heute nicht.
Player: Weiß er, dass du es warst?
NPC: Sein Sohn und sein Schloss verschwanden in derselben Nacht. Er ist kein Detektiv, aber bis zwei zählen kann er.
NPC: Er ist neunundsiebzig. Den Laden gibt es noch. Ich gehe ungefähr zweimal am Tag am Ende der Gasse vorbei.
NPC: Ich bin in eine königliche Jacht eingestiegen, {player_name}. Ich war in einer Bank, hin und zurück im Cello.
NPC: Mein Vater hat eine Klingel. # playerEmoji=(broken_heart,choose_right_emoji)(hugging_face,choose_wrong_emoji)
CMD # statusOffline
-> END
