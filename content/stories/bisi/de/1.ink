// Eine Handbreit
// Bisi weist Menschen ein wie eine Last: bisschen links, bisschen runter, und „Halt“ vor allem, was zählt.
VAR player_name = ""
VAR character_name = ""
VAR character_name_short = ""
VAR way = ""
-> S01

=== S01 ===
CMD # statusOnline
NPC: Bleib, wo du bist, Prachtstück.
NPC: Du bist grad einem Bus nachgerannt, und dein Arm ging dabei rum wie eine Windmühle.
NPC: Nur sitz ich im Kran gegenüber, und bei uns heißt das ABLASSEN.
NPC: Da schwenkt also grad deine Badewanne rüber.
* [ID s1_q1_a Ich wollte doch bloß die 9!] # charEmoji=joy
    NPC: Die 9 ist weg. Die Wanne wartet.
* [ID s1_q1_b Passen da zwei rein?] # charEmoji=heart_eyes
    NPC: Die schwebt noch, und jetzt hör sich das einer an.
- NPC: Runter. Runter. Bisschen links. Runter. Und halt.
CMD # image=flying_bathtub
NPC: Das war sie eben, über den Dächern. Auf dem Rand schläft Roswitha. Die Decke ist von mir. # playerEmoji=(scream,choose_right_emoji)(sleeping,choose_wrong_emoji)
Player: Sie steht neben mir an der Haltestelle. Sie hat kleine Füße.
NPC: Deine sind mir zuerst aufgefallen.
NPC: Ich bin Bisi. Um zehn nach zwei hatten wir ein Match. Ich guck auf dein Bild, ich guck aus dem Fenster, und da rennt der Mantel.
CMD # image=photo_1
NPC: Das bin ich von vorn. Von da unten siehst du bloß einen Kasten mit Helm drin. # playerEmoji=(heart_eyes,choose_right_emoji)(coffee,choose_wrong_emoji)
* [ID s1_q2_a Und was siehst du von mir, so von oben?] # charEmoji=smirk
    NPC: Scheitel, Schultern, Gang. Nichts zu beanstanden.
* [ID s1_q2_b Das schönste Lächeln über den Dächern.] # charEmoji=blush
    NPC: Das will ich schriftlich. Ach, hab ich ja.
* [ID s1_q2_c $price_1 Beweis mir, dass du mich meinst. Zeig auf mich.] # charEmoji=flushed
    NPC: Mit dem ganzen Kran? # fillBar=choose_paid_price_1
    NPC: Na, dann lauf mal. Bis zur Apotheke.
    CMD # pause=2
    Player: Er kommt mit. Fünfzig Meter Kran, quer über die Dächer, und er KOMMT MIT.
    NPC: Jetzt zurück, an der Bäckerei vorbei. Langsamer. Ich genieß das.
    Player: Hier steht eine Frau mit Kinderwagen und will wissen, was ich angestellt habe.
    NPC: Sag ihr: noch nichts.
- NPC: Jetzt frag ich dich was, und das ist dreist.
Player: Du hast mir eine Badewanne geschickt.
NPC: Es ist dreister als die Wanne.
NPC: Donnerstag um sechs hab ich Feierabend. Würdest du mich auf Händen tragen?
* [ID s1_q3_a Mit Vergnügen. Freitag auch.] # charEmoji=relaxed
    NPC: Lieb von dir. Nein.
* [ID s1_q3_b Mit Blumen, Frühstück und Fußmassage.] # charEmoji=joy
    NPC: Die Fußmassage merk ich mir.
- NPC: Halt.
CMD # pause=3
NPC: Das war keine Redensart.
NPC: Ich mein: Füße vom Boden.
CMD # statusInactive=minutes:1
-> S02

=== S02 ===
CMD # statusOnline
NPC: In meiner Wanne sitzt wer.
Player: Ich. Ich denke nach. Zwei Busse sind schon ohne mich gefahren.
NPC: Rechnest du? Die Leute rechnen immer. Man sieht, wie sich die Lippen bewegen.
* [ID s2_q1_a Meine bewegen sich, weil ich lächle.] # charEmoji=heart
    NPC: Dreh dich mal ein Stück. Noch ein Stück. Oh ja. Da ist es.
* [ID s2_q1_b Ich überlege, wo ich mit den Händen hinsoll.] # charEmoji=flushed
    NPC: Dafür gibt's einen Plan. Ich mal dir die Stellen mit Kreide an.
- NPC: Ich erklär's dir lieber. Vielleicht hilft's sogar.
NPC: Ich hatte schon eine Kirchenglocke oben. Zwei Straßenbahnen, ein Schwimmbecken und einen Bischof. Aus Bronze.
NPC: Was in dieser Stadt nicht am Boden steht, hab ich da hingestellt.
NPC: Donnerstags geh ich tanzen, und das Heben übernehm ich da auch. Einmal hatte ich einen Zahnarzt über der Schulter. Er hat Blumen geschickt.
NPC: Und MICH hat keiner mehr hochgehoben, seit ich sieben war. Nicht einen Zentimeter.
Player: Hat es nie jemand versucht?
NPC: Einer. Er hat „Uff“ gesagt.
NPC: Nur ein kleines. Vor sechs Jahren. Ich könnt's dir vorsummen.
* [ID s2_q2_a Wer kriegt so eine Gelegenheit und sagt „Uff“?] # charEmoji=sob
    NPC: Ein Möbelpacker! Zu einem SCHRANK hat er das nie gesagt.
* [ID s2_q2_b Ich kenne viel schönere Geräusche.] # charEmoji=flushed
    NPC: Heb sie dir auf, Prachtstück. Du wirst die Luft brauchen.
- NPC: Drum frag ich jetzt von hier oben. Von da unten bin ich klein wie eine Erbse. Ich dachte, schnell, solang ich noch tragbar ausseh.
Player: Und auf wie viel von dir darf ich mich freuen?
NPC: Vierundneunzig Kilo, und kein einziges würd ich zurückschicken.
NPC: Ich sag das immer dazu. Eine ehrliche Last hat noch keinem was getan. Schlimm sind die, die sechzig sagen.
Player: Ich bin übrigens immer noch da.
NPC: Hab ich gesehen. Ich find, dafür gibt's was. Stell dich hin in der Wanne. Kinn hoch. Nicht mithelfen.
NPC: Runter.
NPC: Runter. Bisschen links.
NPC: Sachte.
CMD # pause=2
NPC: Und halt.
NPC: So. Jetzt bist du geküsst. Aus sechzig Metern, bei Seitenwind.
* [ID s2_q3_a Der ist auf der Nase gelandet.] # charEmoji=face_with_raised_eyebrow
    NPC: Ist er nicht. Ich setz nie daneben. Du bist ihm entgegengekommen, gib's zu.
* [ID s2_q3_b Den hab ich bis in die kleinen Füße gespürt.] # charEmoji=heart
    NPC: In deine oder in die von der Wanne?
* [ID s2_q3_c $price_1 Mach dein Fenster auf. Ich schick einen zurück.] # charEmoji=flushed
    NPC: Du machst was? # fillBar=choose_paid_price_1
    Player: Es ist mein schwerster. Jetzt kommt er gerade am dritten Stock vorbei.
    NPC: Im dritten steht ein Verputzer. Der soll ihn bloß durchlassen.
    CMD # pause=3
    NPC: Oh.
    NPC: Ist da. Ich musste die Bremse reinhauen.
    NPC: Siebzehn Jahre schick ich Sachen durch die Luft. Das ist die erste, die zu mir hochkommt.
- NPC: Also. Donnerstag. Wie stellst du dir das vor? Und sag nicht „vorsichtig“.
* [ID s2_q4_a Mit meinen eigenen zwei Armen. Nimm mich mit zum Tanzen.] # charEmoji=hot_face
    ~ way = "dance"
    NPC: Vor allen Leuten? Vor dem Zahnarzt?
    Player: Der Zahnarzt darf meinen Mantel halten.
    NPC: Blauer Anker, sieben Uhr. Mir ist warm bis in die Stahlkappen.
* [ID s2_q4_b So wie du. Mit einem Gegengewicht.] # charEmoji=heart_eyes
    ~ way = "plank"
    NPC: Sag das noch mal.
    Player: Gegengewicht. Du setzt dich im Lindenpark ans eine Ende der Wippe, und ums andere kümmere ich mich.
    NPC: Die Wippe hab ich da hingestellt. Wie ein rohes Ei. Gewippt hab ich nie, ich krieg immer nur die untere Hälfte.
- NPC: Halt.
CMD # pause=3
NPC: Und wenn ich nicht hochkomme?
CMD # statusInactive=minutes:2
-> S03

=== S03 ===
CMD # statusOnline
NPC: Donnerstag. Wind schwach. Kranführerin böig.
{
- way == "dance":
    Player: Ich habe trainiert. Ich schaffe eine Matratze, zwei Stühle und den Mann vom Kiosk.
    NPC: Du hast andere gehoben.
    Player: Es hat mir nichts bedeutet.
- else:
    Player: Ich habe sechzig Kilo Kartoffeln gekauft, damit es bei uns aufgeht.
    NPC: Auf welche Seite kommen die?
    Player: Auf die, die sie braucht. Ich will nur auf einer Höhe mit dir sein.
    NPC: Das ist die erste Rechnung über mich, die mir gefällt.
}
CMD # image=photo_2
NPC: Ich am Sonntag, ohne Helm. Damit du weißt, was du da in die Hände kriegst. # playerEmoji=(heart_eyes,choose_right_emoji)(fitness,choose_wrong_emoji)
* [ID s3_q1_a Dich erkenne ich überall. Wegen dir schaue ich ständig nach oben.] # charEmoji=smiling_face_with_hearts
    NPC: Das gibt einen steifen Nacken. Um den kümmer ich mich heut Abend.
* [ID s3_q1_b Ich weiß gar nicht, wo ich zuerst hinsehen soll.] # charEmoji=smirk
    NPC: Oben anfangen und langsam runter. Mach ich auch immer so.
- NPC: Ich bin heut aber nicht ganz bei mir. Ich hab eine Treppe verkehrt rum eingesetzt.
Player: Du?
NPC: Sie ist sehr schön geworden. Sie geht bloß nicht rauf.
NPC: Es ist so, ich war noch nie die Last. Ich weiß nicht, was die unterwegs denken.
NPC: Ich weiß nur, was ich ihnen sag. Den ganzen Tag, bei geschlossenem Fenster. Wart mal.
// Spoken: Bisschen höher. Bisschen höher. Ganz sachte. Das machst du wunderbar. Ich hab dich. Hier lässt keiner los. Und halt. So. Das sage ich immer zu den Badewannen.
CMD # audio_message=bisi_says_easy_now
NPC: Ich weiß nicht, warum ich dir das geschickt hab.
NPC: Doch. Falls mal wer die Worte braucht.
* [ID s3_q2_a Die bringe ich heute Abend mit. Diesmal sind sie für dich.] # charEmoji=heart
    NPC: Für MICH? Und was mach ich dabei mit meinem Gesicht?
* [ID s3_q2_b Ich war noch nie so eifersüchtig auf eine Badewanne.] # charEmoji=flushed
    NPC: Dann hör mich erst mal mit einem Wintergarten.
* [ID s3_q2_c $price_1 Und wenn du oben bist? Was willst du dann hören?] # charEmoji=pleading_face
    NPC: Da hört der Plan auf. # fillBar=choose_paid_price_1
    NPC: Meinen Namen, glaub ich. Den ganzen. Olabisi.
    Player: Was bedeutet er?
    NPC: Etwas Gutes, und dann noch mehr davon.
    NPC: Meine Mutter sagt, ein Blick hat gereicht.
    Player: Olabisi. Ich habe ihn jetzt viermal gesagt, und er wird immer besser.
- NPC: Sechs Uhr. Ich komm runter. Zweihundertneunzig Sprossen.
NPC: Kannst zuschauen, wenn du magst. Ich werd größer.
* [ID s3_q3_a Die schönste Aussicht der Stadt. Lass dir Zeit.] # charEmoji=blush
    NPC: Ich wollt mich grad beeilen. Jetzt nicht mehr.
* [ID s3_q3_b Von dir kann es gar nicht zu viel geben.] # charEmoji=sob
    NPC: Ich steh auf einer LEITER. So was sagt man keiner Frau auf einer Leiter.
- CMD # statusInactive=minutes:2
-> S04

=== S04 ===
CMD # statusOnline
{
- way == "dance":
    NPC: Ich steh vorm Blauen Anker. Ich hör die Band. Meine Füße hängen heut sehr am Boden.
- else:
    NPC: Ich steh am Parktor. Ich seh dich, und mich hat noch nie eine Kartoffel so nervös gemacht.
}
-> BISI_TRIAL_LIFT

=== BISI_TRIAL_LIFT ===
CMD # startCutscene # cutscene_id=bisi_trial_lift
{
- way == "dance":
    CMD # changeBG=jazz_club # duration=1
    CMD # showNPC # emotion=smile
    Narrator: Swingabend im Blauen Anker. Die Paare weichen zur Seite wie vor einem Schwertransport. Durch die Gasse kommt eine Frau mit Schutzhelm.
- else:
    CMD # changeBG=park # duration=1
    CMD # showNPC # emotion=smile
    Narrator: Lindenpark, nach Feierabend. Du wartest mit deinen Kartoffeln an der Wippe. Den Weg herauf kommt eine Frau mit Schutzhelm.
}
NPC: Dich gibt's also auch von vorn. Das hätt mir wer sagen können. # emotion=flirty
Narrator: Sie hat dir einen eigenen Helm mitgebracht. Auch auf dem klebt ein Herz.
NPC: Das ist ein Hebevorgang. Da gibt's Vorschriften. # emotion=smile
* [ID s4_q1_a Du bist für mich zweihundertneunzig Sprossen runtergestiegen.]
    NPC: Zweihundertneunundachtzig. Die letzte bin ich gesprungen. # emotion=happy
* [ID s4_q1_b Dir von ihr den Kinnriemen schließen lassen.] # action
    Narrator: Sie braucht dafür um einiges länger, als ein Kinnriemen braucht.
-
{
- way == "dance":
    Narrator: Auf ihrer Weste sind zwei Kreidekreuze. An dem einen steht HIER, an dem anderen auch. Du legst die Hände hin, gehst in die Knie und hebst.
- else:
    Narrator: Sie setzt sich ans eine Ende. Du verteilst die Kartoffeln, bis es aufgehen müsste, nimmst das andere und lehnst dich zurück.
}
Narrator: Nichts passiert.
NPC: Tja. Ich hab's ja gesagt. # emotion=sad
Narrator: Du siehst nach unten. Da steht eine Stahlkappe am Boden wie ein geparkter Lieferwagen.
Player: Bisi, du hast den Fuß unten.
NPC: Hab ich nicht. # emotion=surprised
NPC: Oh. Der macht das von allein. # emotion=surprised
NPC: Ich sag jedem, was ich wiege. Ich lass es bloß keinen merken. # emotion=sad
* [ID s4_q2_a Bisschen höher. Ganz sachte. Ich hab dich.]
    Narrator: Neun Stockwerke Badewannen haben das von ihr gehört. Sie macht die Augen zu und hört, wie es auf dieser Seite klingt.
* [ID s4_q2_b Warten und den Fuß entscheiden lassen.] # action
    Narrator: Er denkt nach. Du hast den ganzen Abend Zeit, und das darf er ruhig merken.
- Narrator: Die Ferse geht hoch. Dann, nach kurzer Beratung, auch die Kappe.
NPC: Halt! # emotion=surprised
Narrator: Du hältst. Zwischen ihren Stiefeln und der Welt ist eine Handbreit Luft.
NPC: Hier wartet man immer. Beim ersten Mal, knapp überm Boden, da hält man und schaut. # emotion=surprised
NPC: Und horcht. Wenn was knarzt, dann jetzt. Das nennt man Probehub. # emotion=smile
{
- way == "dance":
    Narrator: Ihr horcht. Die Band auch.
- else:
    Narrator: Ihr horcht. Eine Amsel singt. Eine Kartoffel rückt sich zurecht.
}
NPC: Uff. # emotion=surprised
Narrator: Sie schlägt sich die Hand vor den Mund.
NPC: Das war ICH. Das kam von mir. Ich wusste nicht, dass es das auch in Schön gibt. # emotion=happy
* [ID s4_q3_a Knarzt was?]
    NPC: Gar nichts. Hoch mit mir. # emotion=flirty
* [ID s4_q3_b Das machst du wunderbar.]
    NPC: Ach, hör auf. Das wirkt. Das wirkt ja wirklich. # emotion=happy
-
{
- way == "dance":
    Narrator: Du streckst die Knie und drehst dich mit ihr, einmal, langsam, wie ein Kran sich dreht.
    Narrator: Sie arbeitet in sechzig Metern Höhe. Sie sieht sich im Saal um, als wäre sie noch nie so weit oben gewesen.
- else:
    Narrator: Du lehnst dich ganz zurück, und sie steigt, bis sie über die Hecke sehen kann. Sie arbeitet in sechzig Metern Höhe. So hoch, sagt sie, war sie noch nie.
    Narrator: Dann rutscht ihr beide nach innen, Handbreit um Handbreit, damit nichts kippt, und trefft euch genau im Gleichgewicht.
}
NPC: Bisschen runter. Bisschen links. Und halt. # emotion=flirty
Narrator: Dieser Kuss hat nur vier Zentimeter Weg und keinen Seitenwind. Sie setzt nicht daneben.
CMD # endCutscene # progressPoints=50
NPC: Ich bin von dir nach Haus gelaufen, Prachtstück, und ich könnt nicht beschwören, dass ich den Gehweg berührt hab.
{
- way == "dance":
    NPC: Der Zahnarzt sagt, nächstes Mal ist er dran. Ich hab gesagt, du bist ausgebucht.
- else:
    NPC: Heut gibt's Kartoffeln. Bis Ostern gibt's Kartoffeln. Ich beschwer mich nicht.
}
CMD # statusInactive=minutes:3
-> S05

=== S05 ===
CMD # statusOnline
NPC: Guten Morgen aus sechzig Metern. Kommt mir heut ein bisschen niedrig vor.
CMD # image=photo_3
NPC: Das hatte ich gestern unter der Weste an. Ich dachte, du willst es mal ohne Streifen sehen. # playerEmoji=(fire,choose_right_emoji)(hugging_face,choose_wrong_emoji)
NPC: Ich würd dich ja sofort hochholen, aber ich darf keine Menschen heben.
Player: Ich schon.
NPC: Halt.
CMD # pause=2
NPC: Da hing grad ein Fenster am Haken. Nichts passiert. Es ist nur beschlagen.
NPC: So, Geschäftliches. Der Polier will seine Wanne zurück. Die gehört in den neunten Stock.
NPC: Nur ist sie jetzt beliebt. Einer sitzt drin und löst Kreuzworträtsel, zwei stehen an. Ich hab gesagt, die Wanne gehört dir, ich frag mal.
* [ID s5_q1_a Neunter Stock, bitte. Mit Abendessen drin, und mit dir.] # charEmoji=heart_eyes
    NPC: Da oben sind noch keine Wände. Da ist alles Sonnenuntergang.
    Player: Dann lass bis heute Abend keine Wand rein.
    NPC: Die Ziegel hängen schon, wo keiner drankommt.
    CMD # pause=4
    NPC: Ich sitz jetzt drin. Neunter Stock, zwei Kissen, Suppe auf dem Wasserhahn. Die ganze Stadt hat für dich das Licht angemacht.
    NPC: Roswitha ist aufgewacht. Sie schaut sich die Aussicht an. Sie hatte ja keine Ahnung.
* [ID s5_q1_b Lass sie an der Haltestelle. Ich will mit dir ein paar Busse verpassen.] # charEmoji=smiling_face_with_hearts
    NPC: Ach, ist das romantisch. Der neunte Stock kriegt eine Dusche.
    Player: Wann kommst du runter?
    NPC: Früher. Ich hab gesagt, es ist zu windig. Stimmt auch. Der Wind bin ich.
    CMD # pause=4
    NPC: Ich sitz jetzt drin. Zwei Kissen, eine Thermoskanne, und die 9 ist schon dreimal vorbeigekommen.
    NPC: Ich hab ihr gewinkt, so wie du. Es kam nichts runter. Ich weiß nicht, wie du das machst.
- Player: Bleib, wo du bist, Prachtstück. Ich schwenk mal rüber.
CMD # pause=3
NPC: Uff.
CMD # statusOffline
-> END
