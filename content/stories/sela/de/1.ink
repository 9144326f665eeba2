// Anständig gern
// Sela sagt nur, was sie denkt, solange sie etwas Schweres hält. Mit leeren Händen bleiben ihr „ähm“, „Entschuldigung“ und „oh nein“.
VAR player_name = ""
VAR character_name = ""
VAR character_name_short = ""
VAR heavy = ""
VAR place = ""
VAR sunday = ""
-> S01

=== S01 ===
CMD # statusOnline
NPC: Hallo. Du hast einen wunderschönen Mund, und den Rest von dir würde ich gern kennenlernen.
NPC: Das kann ich sagen, weil ich gerade ein Sofa halte.
CMD # pause=3
NPC: Jetzt habe ich es abgesetzt.
NPC: Oh nein.
* [ID s1_q1_a Heb es wieder hoch. Mir hat das gefallen.] # charEmoji=flushed
    NPC: Ähm. Es ist nur ein Zweisitzer. Das gäbe ungefähr zwei Sätze.
* [ID s1_q1_b Nicht aufhören. Was ist mit meinem Mund?] # charEmoji=flushed
    NPC: Der ist, ähm, gleich unter der Nase. Entschuldigung. Ich weiß, das ist er bei allen.
- NPC: Ich bin Sela. Ich kann nur, ähm, was sagen, wenn ich was Schweres halte. Für Schüchternheit ist dann kein Platz mehr.
CMD # image=photo_1
NPC: Das bin ich im Blumenladen. Ich habe was Geblümtes angezogen, um nicht aufzufallen. # playerEmoji=(heart_eyes,choose_right_emoji)(fitness,choose_wrong_emoji)
Player: Und wem gehört das Sofa?
NPC: Weiß ich nicht. Zwei Männer im Treppenhaus haben gesagt „Halt mal kurz“ und sind Mittag essen gegangen.
NPC: Das war am Dienstag. Ich wollte, ähm, nichts sagen.
Player: Und du ächzt wirklich bei Gurkengläsern?
NPC: Du hast mein Profil gelesen? Oh nein. Ja. Ein bisschen. Aus Höflichkeit.
NPC: Einmal habe ich eins einfach aufgemacht, vor einem, den ich mochte. Er war schon zehn Minuten dran.
NPC: Er hat seinen Mantel angezogen. Er hat nicht mal, ähm, eine Gurke genommen.
* [ID s1_q2_a Er ist gegangen? Ich hätte dir noch mehr Gläser geholt.] # charEmoji=pleading_face
    NPC: Das ist, ähm. So was Schönes hat noch nie jemand über Gurken gesagt.
* [ID s1_q2_b Ich wäre keine Hilfe gewesen. Ich hätte nur deine Arme angesehen.] # charEmoji=see_no_evil
    NPC: Ich habe mir gerade eine Strickjacke angezogen. Ich weiß nicht, warum. Du siehst mich ja gar nicht.
* [ID s1_q2_c $price_1 Nimm dir was Großes und sag mir, was du bei meinem Bild gedacht hast.] # charEmoji=hot_face
    NPC: Gut. Ich habe die Waschmaschine. # fillBar=choose_paid_price_1
    NPC: Es war sechs Uhr früh im Kraftraum, und ich hatte gerade die Stange über dem Kopf. Und dann kamst du.
    NPC: Ich habe vergessen, sie abzusetzen. Vier Minuten stand ich so da. Inzwischen ist das eine Übung.
    NPC: Seitdem hängst du an der Decke, genau über der Hantelbank. Ich habe noch nie so gern gelegen.
    NPC: Jetzt schleudert sie. Mir ist auch so.
- NPC: Ich würde dich gern was fragen. Ich habe es eben mit dem Kühlschrank probiert.
Player: Und?
NPC: Er ist nicht schwer genug.
* [ID s1_q3_a Für mich erwarte ich mindestens ein Auto.] # charEmoji=eyes
    ~ heavy = "car"
    NPC: Da steht das von Herrn Lund. Es ist nur, ähm, klein. Ich stelle es auch wieder hin.
* [ID s1_q3_b Ich finde, ich bin ein Denkmal wert. Habt ihr eins in der Nähe?] # charEmoji=eyes
    ~ heavy = "statue"
    NPC: Den Admiral. Der sitzt, ähm, auf einem Pferd.
- NPC: Wartest du kurz? Entschuldigung. Ich suche nur meinen Gürtel. # playerEmoji=(heart,choose_right_emoji)(open_mouth,choose_wrong_emoji)
CMD # statusInactive=minutes:1
-> S02

=== S02 ===
CMD # statusOnline
{
- heavy == "car":
    NPC: Ich habe das Auto von Herrn Lund. Die hintere Hälfte.
- else:
    NPC: Ich habe den Admiral. Und das Pferd.
}
NPC: Ich möchte dich tragen.
Player: Wohin denn?
NPC: Nirgendwohin. Ich wäre ja schon da.
Player: Oh.
NPC: Im Film wollen alle aus dem Regen getragen werden. Ich wollte immer nur die Arme sein.
NPC: Letzte Woche habe ich vier Tonnen gehoben, und nichts davon hat sich festgehalten.
* [ID s2_q1_a Ich würde mich festhalten. Das kann ich. Frag jedes Treppengeländer.] # charEmoji=heart_eyes
    NPC: Ich bin eifersüchtig auf ein Geländer. Und es ist mir nicht mal peinlich. Das ist herrlich.
* [ID s2_q1_b Und wie lange könntest du mich da oben halten?] # charEmoji=smirk
    NPC: Ich war noch nie die, die zuerst müde wurde.
* [ID s2_q1_c $price_1 Wie würdest du mich tragen? Lass nichts aus.] # charEmoji=fire
    NPC: Es gibt drei Arten. Eine ist für Türschwellen und eine für Brände. # fillBar=choose_paid_price_1
    Player: Und die dritte?
    NPC: Die habe ich mir in der Straßenbahn ausgedacht, deinetwegen. Du siehst mich an, und deine Füße haben frei.
    NPC: Es geht eine Treppe hoch. Ich beeile mich nicht. Du darfst sagen, was du willst, Hauptsache, in meine Halsbeuge.
    NPC: Damit bin ich bis zur Endstation gefahren und wieder zurück. Zweimal.
-
{
- heavy == "car":
    NPC: Da sitzt jemand im Auto.
    NPC: Herr Lund. Er hat ein Nickerchen gemacht. Jetzt kurbelt er das Fenster runter und will wissen, was du gesagt hast.
- else:
    NPC: Da kommt eine Stadtführung. Ich halte ganz still.
    NPC: Der Stadtführer sagt, ich stehe für den Fleiß. Eine Dame ganz vorn will wissen, was du gesagt hast.
}
* [ID s2_q2_a Ja. Irgendwo, wo weit und breit kein Mensch ist.] # charEmoji=flushed
    ~ place = "beach"
    NPC: Dann am Strand. Freitag um acht. Da ist Ebbe, auch an Leuten.
* [ID s2_q2_b Ja. Vor so vielen Leuten, wie du finden kannst.] # charEmoji=open_mouth
    ~ place = "restaurant"
    NPC: Dann in der Laterne. Freitag um acht. Die hat zwölf Tische, und von jedem sieht man alles.
-
{
- heavy == "car":
    NPC: Ich habe Herrn Lund abgestellt. Er hupt.
- else:
    NPC: Ich habe den Admiral abgestellt. Sie klatschen.
}
NPC: Oh nein. Du hast Ja gesagt.
CMD # image=photo_3
NPC: Das Kleid habe ich dafür gekauft. Ich war damit am Hafen spazieren, und da konnten alle, ähm, meine Arme sehen. Morgen bringe ich es zurück.
* [ID s2_q3_a Heb es noch auf. Am Freitag möchte ich auch mal was sagen können.] # charEmoji=flushed
    NPC: Oh. Ich muss mal eben den Kühlschrank halten.
* [ID s2_q3_b Dann komm in dem, worin du dich was traust.] # charEmoji=blush
    NPC: Das wäre, ähm, mein Trikot. Da steht hinten eine Nummer drauf.
- NPC: Ich möchte, dass du mich einmal hörst, wenn ich nicht so bin. Moment. Ich hole den Schrank.
// Spoken: Hallo. Hier ist Sela. Ich halte einen Schrank. Ich denke an dich auf der Treppe, und in der Straßenbahn, und wenn mich jemand fragt, was ich gern hätte. Ich hätte gern Freitag. Jetzt setze ich ihn ab. Oh nein.
CMD # audio_message=sela_says_friday
Player: Ich hätte gern jetzt schon Freitag. Sehr gern.
NPC: Ähm. Gute Nacht. Entschuldigung. Gute Nacht. # playerEmoji=(kissing_heart,choose_right_emoji)(sleeping,choose_wrong_emoji)
CMD # statusInactive=minutes:2
-> S03

=== S03 ===
CMD # statusOnline
NPC: Ich bin gleich da, und mir geht es großartig.
Player: Sela, was hältst du gerade?
NPC: Deine Blumen.
-> SELA_OFF_THE_GROUND

=== SELA_OFF_THE_GROUND ===
CMD # startCutscene # cutscene_id=sela_off_the_ground
{
- place == "beach":
    CMD # changeBG=beach # duration=1
    CMD # showNPC # emotion=smile
    Narrator: Weit und breit kein Mensch. Dann kommt Sela die Treppe herunter, im Trikot und mit ihrer besten Medaille.
- else:
    CMD # changeBG=restaurant # duration=1
    CMD # showNPC # emotion=smile
    Narrator: Alle Tische sind besetzt. Dann kommt Sela herein, seitwärts, im Trikot und mit ihrer besten Medaille.
}
Narrator: Im Arm hat sie einen Steintrog voller Gänseblümchen. Um den vors Rathaus zu stellen, brauchte die Stadt einen Kran.
NPC: Guten Abend. Mit Rückseite bist du noch schöner. Ich kannte ja nur die Vorderseite. # emotion=flirty
* [ID s3_q1_a Am anderen Ende mit anfassen.] # action
    NPC: Oh, gleich viel leichter. Danke. # emotion=smile
    Narrator: Du hältst ein Gänseblümchen.
* [ID s3_q1_b Schnell, sag noch was, bevor du ihn absetzt.]
    NPC: Ich bin extra einen Umweg gegangen. Ich wollte mich länger auf dich freuen. # emotion=happy
- Narrator: Sie setzt ihn ab, und der Mut geht aus ihr heraus wie die Luft aus einem Kissen.
NPC: Ähm. # emotion=surprised
Narrator: Sie sieht sich um, was es hier noch zu heben gibt. Es gibt nur dich.
* [ID s3_q2_a Ihr die Arme entgegenstrecken.] # action
    Narrator: Erst reibt sie sich die Hände mit Magnesia ein. Sie hat ihr eigenes dabei.
* [ID s3_q2_b Ich glaube, jetzt bin ich dran.]
    NPC: Ja. Entschuldigung. Sag, wenn du, ähm, wieder runterwillst. # emotion=smile
- Narrator: Sie hebt dich auf wie einen Brief, auf den sie lange gewartet hat. Du legst ihr die Arme um den Hals und hältst dich fest.
NPC: Oh. So ist das also. # emotion=happy
Narrator: Es ist vollkommen. Und dann, aus reiner Höflichkeit, ächzt sie.
{
- place == "beach":
    Narrator: Nur ganz leise. Eine Möwe dreht sich um.
- else:
    Narrator: Nur ganz leise. Im ganzen Saal sinken die Löffel.
}
* [ID s3_q3_a War das meinetwegen?]
    NPC: Nein! Das ist für Gurkengläser! Das kam von allein! # emotion=surprised
* [ID s3_q3_b Sela. Bin ich ein Gurkenglas?]
    NPC: Nein! Du machst überhaupt keine Umstände! Das könnte ich bis Dienstag! # emotion=surprised
- Narrator: Es stimmt. Sie atmet nicht einmal schneller. Diese Arme sind gerade erst aufgewacht.
Player: Wie viel kannst du wirklich heben?
NPC: Weiß ich nicht. Ich höre immer auf, solange es noch anständig ist. # emotion=sad
Player: Und wie gern hast du mich?
Narrator: Sie macht den Mund auf und wieder zu. Du bist ganz nah dran.
NPC: Ähm. Anständig gern. # emotion=smile
* [ID s3_q4_a Sie küssen. Ganz anständig.] # action
    Narrator: Es ist ein sehr anständiger Kuss. Sie trägt dich an deiner Haltestelle vorbei, und an der nächsten auch.
* [ID s3_q4_b Dann lass mich erst runter, wenn du darüber nachgedacht hast.]
    Narrator: Sie denkt nach, an deiner Haltestelle vorbei, und an der nächsten auch.
- CMD # endCutscene # progressPoints=50
NPC: Du hast den Leuten gewinkt. Den ganzen Heimweg, von da oben. # playerEmoji=(wave,choose_right_emoji)(see_no_evil,choose_wrong_emoji)
NPC: Meine Arme wissen jetzt, ähm, gar nicht, wohin mit sich.
* [ID s3_q5_a Sag ihnen, ich komme wieder.] # charEmoji=heart
    NPC: Sie haben es gehört. Sie haben Gänsehaut. Beide.
* [ID s3_q5_b Aber nur anständig gern?] # charEmoji=see_no_evil
    NPC: Ich hatte doch nichts in der Hand. Entschuldigung. Nur dich, und du wiegst ja nichts.
- CMD # statusInactive=minutes:2
-> S04

=== S04 ===
CMD # statusOnline
NPC: Es ist nicht anständig.
Player: Sela, es ist drei Uhr früh.
NPC: Ich halte das Bett. Du hast gefragt, wie gern ich dich habe, und ich habe dir geantwortet wie einem Gurkenglas.
CMD # image=photo_2
NPC: So sehe ich aus, wenn ich an dich denke. Ich habe dabei nichts gehalten. Das macht mein Gesicht von allein. # playerEmoji=(heart_eyes,choose_right_emoji)(sleeping,choose_wrong_emoji)
Player: Moment. Ich habe gerade meine Mikrowelle hochgehoben.
NPC: Was? Aus den Knien!
* [ID s4_q1_a Du fehlst mir, sobald ich mit beiden Füßen auf dem Boden stehe.] # charEmoji=heart_eyes
    NPC: Oh. Das geht also auch von dort aus.
* [ID s4_q1_b Ich wäre gern das, was du um drei Uhr früh hältst.] # charEmoji=flushed
    NPC: Das Bett ist gerade an die Decke gestoßen. Das warst du.
- Player: Ich habe sie abgesetzt. Oh nein.
NPC: Die erste Minute ist die schlimmste.
Player: Dann rede mit mir. Wie gern hast du mich wirklich?
NPC: Es kommt nicht raus. Ich habe es mit dem Bett probiert, mit dem Klavier der Nachbarn und mit einer halben Straßenbahn.
Player: Was um Himmels willen ist schwerer als eine Straßenbahn?
NPC: Am Sonntag ist die Meisterschaft. Da legen sie dir auf, was du verlangst.
NPC: Ich habe noch nie was verlangt. Ich mache 140, weil Renate 140 macht, und dann teilen wir uns das Treppchen. Sie hat so ein schönes Gesicht auf dem Treppchen.
NPC: Ich habe das Bett abgesetzt. Ähm.
NPC: Es ist nur, wenn ich etwas richtig mache, ziehen die Leute ihren Mantel an. Was, wenn du auch einen Mantel hast?
* [ID s4_q2_a Ich sitze am Sonntag in der ersten Reihe. Mein Mantel bleibt zu Hause.] # charEmoji=pleading_face
    ~ sunday = "all"
    NPC: Aber das ist die Eishalle. Die legen da nur, ähm, Bretter drauf.
    Player: Dann beeil dich lieber. Und verlang alles.
* [ID s4_q2_b Teil dir das Treppchen mit Renate. Und dann zeig es mir. Nur mir.] # charEmoji=flushed
    ~ sunday = "mine"
    NPC: Nur dir. Oh. Dann brauche ich was, ähm, Großes.
    NPC: Ich könnte die zwei Männer fragen. Sie sind vom Mittagessen zurück.
- CMD # statusInactive=minutes:3
-> S05

=== S05 ===
CMD # statusOnline
{
- sunday == "all":
    NPC: Ich stehe hinter dem Vorhang. Bist du das in der ersten Reihe? Das, ähm, blaue Gesicht?
    Player: Ich spüre meine Ohren nicht mehr, und du siehst großartig aus.
    NPC: Sie haben gefragt, was ich auf der Stange möchte.
    NPC: Ich habe gesagt: Was haben Sie denn da?
    CMD # pause=4
    Player: Die Scheiben sind alle. Sie haben den Pokal mit drangehängt. Sela, du hast es OBEN! Über dem KOPF! Wie kannst du mir dabei SCHREIBEN?
    NPC: Ich habe eine Hand frei.
    NPC: Die Kampfrichter schlagen gerade nach.
- else:
    NPC: Wir haben uns das Treppchen geteilt. Renate hat auf beide Medaillen geweint. Und der ganze Rest von mir ist noch übrig.
    NPC: Heute läuft ein Film, im Freien, oben an der Sternwarte. Es gibt keine Stühle. Sitzt du, ähm, auf dem Sofa?
    Player: Ich sitze auf dem Sofa. Die zwei Männer auch, und ein Hund. Aber wir stehen unten am Berg. Wo bist du?
    NPC: Drunter. Ich habe das Kleid behalten. Halt dich fest.
    CMD # pause=4
    Player: Es geht AUFWÄRTS. Sela, du trägst ein SOFA auf einen BERG! Wie kannst du mir dabei SCHREIBEN?
    NPC: Ich habe eine Hand frei.
    NPC: Der Hund ist schwerer, als er aussieht.
}
NPC: Und es reicht. Jetzt kann ich es sagen.
NPC: Ich liebe dich, {player_name}. Das ist überhaupt nicht anständig. Es ist alles, was ich habe, und es tut mir nicht leid.
* [ID s5_q1_a Ich liebe dich auch. Und kein bisschen anständig.] # charEmoji=heart
    NPC: Jetzt hätte ich fast geächzt. Zum ersten Mal in echt.
* [ID s5_q1_b So weit bin ich noch nicht. Aber jedes Mal, wenn ich dich sehe, kommt etwas auf die Stange.] # charEmoji=heart
    NPC: So macht man das. Ich warte. Das hier kann ich noch ewig halten.
* [ID s5_q1_c $price_2 Dann trag mich heute nach Hause. Bis ganz nach oben.] # charEmoji=fire
    NPC: Wie viele Stufen hast du? # fillBar=choose_paid_price_2
    Player: Zweiundsechzig.
    NPC: Das ist zu wenig. Ich gehe zweimal.
    NPC: Und ich möchte dich auf jedem Absatz küssen. Ich frage lieber jetzt, solange ich, ähm
    NPC: Ich habe ähm gesagt. Ich habe das alles über dem Kopf und sage trotzdem ähm. So gern möchte ich das.
-
CMD # pause=3
{
- sunday == "all":
    NPC: Ich habe es abgesetzt.
- else:
    NPC: Wir sind oben. Ich habe euch alle abgesetzt.
}
CMD # pause=3
Player: Und?
NPC: Es stimmt immer noch.
{
- sunday == "all":
    NPC: Renate hat ihren Mantel angezogen.
    Player: Ach, Sela.
    NPC: Sie kommt her. Sie hat ihn wieder ausgezogen. Sie hat ihn mir umgelegt.
    NPC: Sie sagt, ich muss ja halb erfroren sein, all die Jahre, bei 140.
    Player: Ich freue mich so für dich, und ich spüre meine Knie nicht mehr.
    NPC: Bleib da. Ich komme rüber.
    NPC: Es ist, ähm, ein sehr großer Mantel.
- else:
    NPC: Es geht los. Es ist der, in dem jemand aus dem Regen getragen wird.
    Player: Dann komm da raus. Ich will ihn mit dir sehen.
    NPC: Es ist, ähm, nur ein Zweisitzer. Der ist voll.
    Player: Dann musst du mich eben halten.
    NPC: Oh.
    NPC: Das kann ich.
}
CMD # statusOffline
-> END
