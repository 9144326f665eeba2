// Nur ziehen
// Tom schickt eine Nachricht und wartet auf die Antwort. Zwei hintereinander sind Schieben, und das weiß er.
VAR player_name = ""
VAR character_name = ""
VAR character_name_short = ""
VAR tree = ""
VAR signed = ""
VAR inches = ""
-> S01

=== S01 ===
CMD # statusOnline
NPC: Hallo. Ich suche jemanden fürs andere Ende einer Säge.
* [ID s1_q1_a Normalerweise gehe ich vorher essen.] # charEmoji=joy
    NPC: Ich ja auch. Aber sie ist zwei Meter lang, hat an jedem Ende einen Griff und bekommt in keinem Restaurant einen Tisch.
* [ID s1_q1_b Ach, so nennt man das heute?] # charEmoji=flushed
    NPC: So nannte man das 1890. Zwei Meter Stahl, an jedem Ende ein Griff. Einer wäre deiner.
- Player: Hast du keine Freunde mit Armen?
NPC: Vier, in der Werkstatt. Aber durch so ein Blatt spürt man genau, wer am anderen Ende steht, und Bernd habe ich jetzt gespürt.
* [ID s1_q2_a Und wen würdest du lieber spüren?] # charEmoji=flushed
    NPC: Dich. Ich habe dein Bild gesehen und mein Schinkenbrot weggelegt.
* [ID s1_q2_b Du weißt doch gar nichts über mich.] # charEmoji=blush
    NPC: Ich weiß, dass ich bei deinem Bild mein Schinkenbrot weggelegt habe. Für Bernd habe ich das noch nie getan.
- Player: Ich bin gerührt. Dann zeig mal, was ich an meinem anderen Ende hätte.
CMD # image=photo_1
Player: Du hast einen Bleistift hinterm Ohr. Und ein sehr gutes Gesicht davor.
NPC: Der wohnt da. Das bin ich im Café, hochzufrieden, weil da jetzt kein Tisch mehr wackelt. # playerEmoji=(heart_eyes,choose_right_emoji)(joy,choose_wrong_emoji)
Player: Hatte dich jemand darum gebeten?
NPC: Mich bittet nie jemand. Ich wollte nur einen Kaffee. Wenn ich beim Essen still werde, liege ich drunter.
* [ID s1_q3_a Dann käme ich runter und würde dich suchen.] # charEmoji=heart
    NPC: Ehrlich? Die meisten holen ihre Jacke.
* [ID s1_q3_b Dann muss ich wohl spannender sein als der Tisch.] # charEmoji=blush
    NPC: Du liegst vorn. Hier steht einer neben mir, und ich könnte dir nicht sagen, wie viele Beine er hat.
* [ID s1_q3_c $price_1 Dein Profil hat mir zehn Finger versprochen. Zeig her.] # charEmoji=flushed
    NPC: Alle da. Neun davon arbeiten für ihr Geld. # fillBar=choose_paid_price_1
    Player: Und der zehnte?
    NPC: Der linke Daumen. Der sagt mir nur, wann etwas so glatt ist, wie es überhaupt werden kann. Dem kann man es kaum recht machen.
    Player: Und woran würde er sich gern als Nächstes versuchen?
    NPC: An deiner Wange. Ich musste ihn in die Hosentasche stecken.
- Player: Ich muss dich warnen, ich habe noch nie im Leben gesägt.
NPC: Es gibt nur eine Regel: nie schieben. Du ziehst, und dann überlässt du sie mir.
Player: Das ist kein Sägen, Tom. Das ist Flirten.
NPC: Ist dasselbe Werkzeug. Darum schicke ich auch immer nur eine Nachricht. Zweimal messen, einmal schreiben, und dann bist du am Zug.
* [ID s1_q4_a Dann ziehe ich jetzt: Ich würde diesen Bart gern mal mit Sägemehl sehen.] # charEmoji=hot_face
    NPC: Das ging glatt durch mich durch. Ich habe die Zähne kaum gespürt.
* [ID s1_q4_b So, bin ich das? Dann lasse ich dich vielleicht ein bisschen warten.] # charEmoji=relaxed
    NPC: Mach nur. Seit deiner letzten Nachricht stehe ich hier mit dem Wasserkocher und habe noch nicht mal eine Tasse.
- Player: Und was sägen wir?
NPC: Der Sturm hat uns zwei zur Wahl gelassen. Im Park liegt die alte Kirsche, süß und ein bisschen krumm. Oder im Hafen ist eine Eiche angespült worden, und keiner weiß, wo die schon überall war.
* [ID s1_q5_a Die Kirsche. Ich mag es süß und ein bisschen krumm.] # charEmoji=blush
    ~ tree = "cherry"
    NPC: Das trifft sich, so bin ich auch. Es muss aber diesen Sonntag sein, Montag kommt die Stadt mit dem Häcksler.
* [ID s1_q5_b Die Eiche. Ich mag es, wenn jemand eine Vergangenheit hat.] # charEmoji=sunglasses
    ~ tree = "oak"
    NPC: Das trifft sich, ich war mal in Belgien. Es muss aber diesen Sonntag sein, am Abend holt die Springflut sie zurück.
- Player: Und was wird daraus, wenn wir durch sind?
NPC: Da muss ich dich etwas fragen. Aber erst, wenn du das andere Ende in der Hand hast. Dann spürst du, dass ich es ernst meine. # playerEmoji=(eyes,choose_right_emoji)(heart,choose_wrong_emoji)
CMD # statusInactive=minutes:1
-> S02

=== S02 ===
CMD # statusOnline
NPC: Abend, {player_name}. Ich habe ganz vergessen zu fragen: Wackelt dein Tisch?
* [ID s2_q1_a Wie ein kleines Boot. Warum?] # charEmoji=cold_sweat
    NPC: Welches Bein?
* [ID s2_q1_b Nur wenn ich mich aufstütze und an dich denke.] # charEmoji=flushed
    NPC: Welches Bein? Den Rest habe ich auch gelesen. Welches Bein?
- CMD # pause=3
NPC: Eins von den hinteren?
NPC: Das waren zwei hintereinander. Das ist Schieben. Vergiss die Frage.
CMD # pause=4
NPC: Es ist ein hinteres, oder?
Player: Tom, es ist fast Mitternacht.
NPC: Ich weiß. Ich könnte in neun Minuten mit einem Keil da sein.
Player: Könntest du nicht. Dich hat keiner eingeladen.
NPC: Das hat noch nie jemand. Die Leute wissen, dass ich sowieso komme.
* [ID s2_q2_a Dann wartest du jetzt, bis es jemand tut.] # charEmoji=pleading_face
    NPC: Gut. Ich habe die Jacke wieder ausgezogen.
* [ID s2_q2_b Wenn, dann richtig. Mit Uhrzeit und einem sauberen Glas.] # charEmoji=blush
    NPC: Mit einem sauberen Glas. Ich habe mich auf die Treppe gesetzt.
- Player: Ich habe gerade den Ellbogen aufgestützt. Er macht tock.
NPC: Lass das.
Player: Tock.
NPC: Ich bin neununddreißig und habe gerade ein Kissen aufs Handy gelegt.
* [ID s2_q3_a Ich mag das. Als würde mir jemand gegenübersitzen.] # charEmoji=open_mouth
    NPC: Als Gesellschaft habe ich das nie betrachtet. Seit zwanzig Jahren laufe ich durch die Stadt und stelle es ab.
* [ID s2_q3_b Er macht das nur, wenn ich mich zu dir lehne.] # charEmoji=hot_face
    NPC: Dann lehn dich zurück. Nein. Bleib so.
* [ID s2_q3_c $price_1 Ich krieche jetzt mit der Taschenlampe drunter. Leite mich an.] # charEmoji=flushed
    NPC: Du liegst unter einem Tisch. Ohne mich. # fillBar=choose_paid_price_1
    Player: Hier hat jemand etwas hingeschrieben. „Ida, 1958. Regen.“
    NPC: Die hat ihn gebaut. Wir unterschreiben da, wo keiner hinguckt.
    Player: Du auch?
    NPC: Auf jedem, den ich repariert habe. „Tom, ungebeten“, und das Datum. Einmal steht es über den Knien vom Bürgermeister. Der denkt, es lag am Boden.
    ~ signed = "yes"
- Player: Sag mal was, so richtig laut. Wenn ich dich durch zwei Meter Stahl spüren soll, will ich wissen, was da auf mich zukommt.
// Spoken: Abend. Hier ist Tom. Das habe ich zweimal gemessen, es sind zwölf Sekunden. Zwei fürs Hallo, eine für die Nerven. Und den Rest wollte ich mit dir verbringen.
CMD # audio_message=tom_says_twelve_seconds
* [ID s2_q4_a Die Nachricht nehme ich mit ins Bett.] # charEmoji=heart
    NPC: Hätte ich gewusst, wo sie landet, hätte ich mir den Bart gekämmt.
* [ID s2_q4_b Warst du etwa nervös? Bei den Schultern?] # charEmoji=sweat_smile
    NPC: Die sind eher für Türen. Gegen dich helfen die gar nicht.
- Player: Einmal raten darf ich. Was bauen wir am Sonntag?
* [ID s2_q5_a Ein Boot. Und damit brennen wir durch.] # charEmoji=relaxed
    NPC: Nein, mir wird schon in der Badewanne schlecht. Das Durchbrennen habe ich mir aber notiert.
* [ID s2_q5_b Ein Bett.] # charEmoji=flushed
    NPC: Nein. Ich habe es mir aber notiert und unterstrichen.
- Player: Dann muss ich hier wohl liegen und grübeln.
NPC: Sonntag um sechs. Deinen Griff habe ich schon geschliffen. # playerEmoji=(fire,choose_right_emoji)(joy,choose_wrong_emoji)
CMD # statusInactive=minutes:1
-> S03

=== S03 ===
CMD # statusOnline
{
- tree == "cherry":
    NPC: Ich stehe im sauberen Hemd bei der Kirsche, und sie bewirft mich mit Blüten. Ich sehe aus wie eine Braut.
- else:
    NPC: Ich stehe im sauberen Hemd bei der Eiche. Das Meer ist weg, aber es guckt sich dauernd um.
}
Player: Ich sehe dich. Hast du dir den Bart gekämmt?
NPC: Zweimal.
-> TOM_THE_OTHER_END

=== TOM_THE_OTHER_END ===
CMD # startCutscene # cutscene_id=tom_the_other_end
{
- tree == "cherry":
    CMD # changeBG=park # duration=1
    CMD # showNPC # emotion=smile
    Narrator: Die alte Kirsche liegt quer über dem Weg. Er steht daneben, zwei Meter Säge im Arm, so wie andere Männer Blumen halten.
- else:
    CMD # changeBG=harbour # duration=1
    CMD # showNPC # emotion=smile
    Narrator: Die Eiche liegt auf der Bootsrampe wie etwas, das lange geschwommen ist. Er steht daneben, zwei Meter Säge im Arm, so wie andere Männer Blumen halten.
}
Narrator: Der eine Griff ist dunkel und blank. Der andere ist so hell wie am ersten Tag.
NPC: Der da ist deiner. Ich habe sie vor dreizehn Jahren gekauft. Damals war ich auch schon Single. # emotion=smile
* [ID s3_q1_a Deinen Griff nehmen.] # action
    Narrator: Er hatte recht, man spürt ihn durch den Stahl. Er hält die Luft an.
* [ID s3_q1_b Dreizehn Jahre? Da hättest du ja mal was sagen können.]
    NPC: Ich kenne dich erst seit Montag. Und den Montag fand ich schon ganz schön forsch. # emotion=smile
- Narrator: Du ziehst. Er zieht. Eine Minute lang singt sie mit. Dann beißt sie sich fest und steht.
NPC: Da schiebt jemand. # emotion=smile
Player: Ich nicht.
Narrator: Er betrachtet eine ganze Weile seine beiden Hände.
NPC: Nein. Ich. Ich will schnell ans Ende, damit ich höre, was du sagst. # emotion=surprised
* [ID s3_q2_a Wir haben Zeit. Mir gefällt es hier in der Mitte.]
    NPC: Ja? Da habe ich mich noch nie umgesehen. Schön hier. # emotion=happy
* [ID s3_q2_b Dann hör auf zu helfen und überlass sie mir.]
    NPC: Überlassen. Ja. Das sage ich den Lehrlingen jeden Tag. # emotion=smile
- Narrator: Also sagt er an, wessen Zug es ist.
NPC: Meiner. Deiner. Meiner. Deiner. # emotion=smile
Narrator: Irgendwann redet ihr beide nicht mehr von der Säge.
{
- tree == "cherry":
    Narrator: Eine Reisegruppe aus Bayern ist stehen geblieben. Als der Stamm fällt, bricht Jubel aus. „Bei uns daheim ist man danach verheiratet!“, ruft jemand.
    NPC: Daran habe ich gar nicht gedacht. Ich hätte eine Krawatte umgebunden. # emotion=surprised
- else:
    Narrator: Das Meer kommt euch in die Schuhe und dann bis an die Knie, und keiner von euch erwähnt es. Mit einem Seufzer geht die Eiche entzwei, und eine Welle nimmt die hintere Hälfte mit.
    NPC: Das ist nur gerecht. Es hat sie ja auch gebracht. # emotion=happy
}
Narrator: Jetzt ist nichts mehr zwischen euch als ein bisschen Sägemehl.
* [ID s3_q3_a Durch die Lücke gehen und ihn küssen.] # action
    Narrator: Er hält dein Gesicht wie etwas frisch Geleimtes: fest, und so lange, wie es auf der Dose steht.
* [ID s3_q3_b Du hast Sägemehl am Mund.]
    NPC: Wo? # emotion=flirty
    Narrator: Du zeigst es ihm. Er hält dabei still wie ein gutes Brett.
* [ID s3_q3_c $price_2 Und was hat sie dreizehn Jahre lang gemacht, ohne jemanden an meinem Ende?]
    Narrator: Er setzt sich auf den Stamm, biegt das Blatt übers Knie und schlägt es mit dem Bleistift an. Es singt wie ein Gespenst mit sehr gutem Gehör.
    NPC: Zu mehr taugt sie nicht, wenn man allein ist. # emotion=sad
    Narrator: Es ist das Einsamste, was du je gehört hast, und es ist „Zum Geburtstag viel Glück“.
    Player: Wer hatte denn Geburtstag?
    NPC: Ich. Jedes Jahr im Mai. Die zweite Stimme mache ich auch. # emotion=smile
    Narrator: Du setzt dich hinter ihn, legst beide Arme um ihn und singst ihm den Text dazu. Bei „lieber Tom“ verliert er die Melodie, weil du ihn in den Nacken küsst.
- NPC: So. Es wird ein Tisch. # emotion=smile
Player: Aber davon hast du doch bestimmt Dutzende.
NPC: Sechshundert habe ich gebaut. Selber habe ich keinen. Ein Tisch für einen ist bloß ein Regal. # emotion=sad
Player: Und wann essen wir?
NPC: Das ist es ja. Das Holz muss erst trocknen, und das dauert ein Jahr pro Zentimeter. # emotion=surprised
Narrator: Seine Ohren haben inzwischen die Farbe seines Hemds.
NPC: Darum muss ich dich fragen: Wie dick hättest du ihn gern? # emotion=surprised
CMD # endCutscene # progressPoints=50
NPC: Ich bin zu Hause und spüre dich immer noch in beiden Armen.
* [ID s3_q4_a Du hast mich nach JAHREN gefragt, Tom. Beim ersten Date.] # charEmoji=see_no_evil
    NPC: Erst wollte ich dich nach Donnerstag fragen. Aber bis Donnerstag wird kein Tisch fertig.
* [ID s3_q4_b Ich habe Sägemehl im Kragen und will es gar nicht loswerden.] # charEmoji=heart_eyes
    NPC: Lass es drin. Auf meinem Hemd ist dein Handabdruck. Ich habe es aufgehängt.
- Player: Ich habe dir noch gar nicht geantwortet.
NPC: Nein. Lass dir Zeit. Das Sägewerk macht am Mittwoch auf, dann wollen die eine Zahl. Miss lieber zweimal. # playerEmoji=(heart,choose_right_emoji)(grimacing,choose_wrong_emoji)
CMD # statusInactive=minutes:2
-> S04

=== S04 ===
CMD # statusOnline
NPC: Er muss nicht dick sein.
NPC: Ein halber Zentimeter reicht. Das ist dann eher ein Tablett. Über ein Tablett würde ich mich sehr freuen.
NPC: Ich weiß. Das sind drei. Ich höre es bis hierher klemmen.
CMD # image=photo_2
NPC: Das bin ich im Regen, an der Haltestelle vorm Sägewerk. Mir ist beides recht. # playerEmoji=(pleading_face,choose_right_emoji)(joy,choose_wrong_emoji)
Player: So schlecht hat das noch niemand gespielt. Tom, lass los. Ich bin am Zug.
NPC: Deiner.
* [ID s4_q1_a Einen Zentimeter. Und nächstes Jahr fragst du mich wieder.] # charEmoji=heart
    ~ inches = "one"
    NPC: Dann leime ich noch einen obendrauf. Und im Jahr danach wieder einen.
    Player: Wenn wir achtzig sind, brauchen wir Leitern, um an die Suppe zu kommen.
    NPC: Die Leitern baue ich.
* [ID s4_q1_b Vier. Ich will einen, den wir nur zu zweit tragen können.] # charEmoji=heart
    ~ inches = "four"
    NPC: Vier. Dann bin ich dreiundvierzig.
    Player: Und ich sitze dir gegenüber und reiche dir das Salz.
    NPC: Ich habe es dem Mann im Sägewerk gesagt. Er fragt, ob da Kühe drauf sollen. Ich habe gesagt, nein, Frühstück.
- Player: Bleibt nur eine Frage. Wovon essen wir bis dahin?
NPC: Ich esse meistens im Stehen.
Player: Ich hätte da ja einen Tisch.
NPC: Ich weiß. Ich habe seit letztem Mittwoch nicht geschlafen.
* [ID s4_q2_a Komm am Freitag zum Essen, Tom. Ich lade dich ein.] # charEmoji=sob
    NPC: Moment. Das hat noch nie jemand gesagt, bevor ich schon da war.
* [ID s4_q2_b Du bist eingeladen. Freitag um acht. Ein Glas ist schon gespült.] # charEmoji=sob
    NPC: Ist das eine Einladung? Sehen die so aus? Ich habe sie dem Mann im Sägewerk gezeigt.
- Player: Unter einer Bedingung. Du rührst den Tisch nicht an.
CMD # pause=4
NPC: Was, den ganzen Abend? # playerEmoji=(joy,choose_right_emoji)(smirk,choose_wrong_emoji)
CMD # statusInactive=minutes:2
-> S05

=== S05 ===
CMD # statusOnline
Player: Ich kann vom Risotto nicht weg, darum schreibe ich jetzt einem Mann in meinem eigenen Wohnzimmer. Du bist so still geworden.
NPC: Ich liege drunter.
Player: Tom! Du hast es versprochen.
NPC: Ich fasse ihn nicht an. Ich liege nur daneben.
CMD # image=photo_3
Player: Und was ist das?
NPC: Ich an deinem Fenster, in dem Hemd, das ich für dich gebügelt habe. Ich hatte gehofft, du guckst lieber dahin. # playerEmoji=(heart_eyes,choose_right_emoji)(joy,choose_wrong_emoji)
{
- signed == "yes":
    Player: Wehe, du hast den Bleistift rausgeholt.
    NPC: Nur für die Unterschrift. Da steht jetzt: „Tom, eingeladen“.
- else:
    Player: Du bügelst ein Hemd für ein Risotto?
    NPC: Für dich. Fürs Risotto hätte das Unterhemd gereicht.
}
{
- inches == "one":
    Player: Er muss doch bloß bis nächstes Jahr halten.
- else:
    Player: Er muss doch bloß vier Jahre halten.
}
NPC: Es ist hinten links. Ich sage gar nichts. Das entscheidest ganz allein du.
* [ID s5_q1_a Lass ihn so. Ich will spüren, wenn du dich gegenüber aufstützt.] # charEmoji=heart
    NPC: Wie bei der Säge.
    Player: Wie bei der Säge. Und jetzt komm hoch, setz dich hin und nimm die Ellbogen auf den Tisch.
    CMD # pause=3
    NPC: Tock.
    Player: Da bist du ja. Zwei Minuten noch, mir fehlt nur der Käse.
    CMD # pause=4
    Player: Du bist schon wieder so still. Liegst du wieder drunter?
    NPC: Nein. Du hast die Küchentür offen gelassen, und ich sehe dich an.
* [ID s5_q1_b Na los. Du bist eingeladen.] # charEmoji=heart
    {
    - tree == "cherry":
        NPC: Ich habe einen Keil in der Tasche. Den habe ich am Sonntag geschnitten, aus unserer Kirsche.
    - else:
        NPC: Ich habe einen Keil in der Tasche. Den habe ich am Sonntag geschnitten, aus unserer Eiche.
    }
    Player: Du bringst einen Keil zum Essen mit.
    NPC: Es ist das erste Stück von unserem Tisch. Ich dachte, es fängt vielleicht gern schon mal an.
    CMD # pause=4
    NPC: So. Auf dem könntest du Billard spielen.
    Player: Und was klappert da noch? Ich höre die Gabeln bis in die Küche.
    NPC: Das bin ich.
- CMD # statusOffline
-> END
