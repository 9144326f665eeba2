// Das Kärtchen
VAR player_name = ""
VAR character_name = ""
VAR character_name_short = ""
VAR advice = ""
VAR gerald = ""
VAR sorry = ""
-> S04

=== S04 ===
CMD # statusOnline
NPC: Guten Morgen. Ich habe einen Feind, und es wird Zeit, dass ihr euch kennenlernt.
NPC: Herr Pawlak. Obst und Gemüse. Nebenan.
NPC: Seit sechs Jahren streiten wir um elf Zentimeter Gehweg.
NPC: Meine Ware nennt er „Salat für Besserverdienende“.
Player: Und die Erde?
NPC: Rieselt von seinen Möhren. Auf meine Stufe. Täglich.
NPC: Er bestellt bei mir eine Möhre, und ich gehe rüber und kaufe sie bei IHM.
NPC: Und dann beschwert er sich schriftlich, sie sei labberig.
* [ID s4_q1_a Er reklamiert seine eigenen Möhren?] # charEmoji=joy
    NPC: Er hält die guten zurück, damit ich nichts merke. Ein Ungeheuer.
* [ID s4_q1_b Das ist ein Mann mit tiefen Gefühlen.] # charEmoji=pleading_face
    NPC: Das ist ein Mann, der meinen Blauregen beim Ordnungsamt gemeldet hat.
- NPC: Du solltest sein Fenster sehen. Äpfel als Pyramide, und er poliert auch die hinteren.
NPC: Die keiner sieht. Ich hielt das immer für Eitelkeit.
Player: Und jetzt?
NPC: Jetzt glaube ich, er macht alles so. Das erschwert das Hassen ungemein.
NPC: Ich war eben drüben, zum Test. Ich sagte: Schönes Ponywetter heute.
* [ID s4_q2_a Sehr subtil.] # charEmoji=joy
    NPC: Ich hatte einen Wirsing im Arm. Es wirkte ganz natürlich.
* [ID s4_q2_b Und er?] # charEmoji=eyes
    NPC: Hat dreimal dieselbe Zwiebel gewogen.
- NPC: Er hat sich beim Wechselgeld vertan. Zu MEINEN Gunsten. Der Mann ist am Ende.
NPC: Seitdem beobachte ich ihn durch den Eukalyptus.
NPC: Um Viertel nach neun kommt die Kutsche vorbei, und er dreht sich zum Lauch.
NPC: Bis sie weg ist. Mit glühenden Ohren. # playerEmoji=(pleading_face,choose_right_emoji)(face_with_rolling_eyes,choose_wrong_emoji)
NPC: Er ist dreiundsiebzig. In dem Tempo grüßt er mit neunzig.
NPC: Ich habe nachgerechnet. In dieses Pony hat er mehr gesteckt als in seinen Lieferwagen.
NPC: Und sie fährt jede Woche heim und hält sich für den Chauffeur.
Player: Schade eigentlich.
NPC: Eine Rose, die hinterm Schuppen blüht. Ich halte das nicht aus.
NPC: Man müsste sie nur einen halben Meter versetzen.
NPC: Also. An jedem Strauß hängt ein Kärtchen, und er lässt es immer leer.
NPC: Und ich habe einen Stift.
* [ID s4_q3_a Lass es. Das muss er selbst sagen.]
    ~ advice = "wait"
    NPC: Weiß ich. Ich erwähne nur, dass ich einen Stift habe.
* [ID s4_q3_b Eine Zeile kann nicht schaden.] # charEmoji=smiling_imp
    ~ advice = "write"
    NPC: Genau das habe ich zum Kaktus gesagt.
* [ID s4_q3_c $price_1 Üb an mir. Was stünde auf meinem Kärtchen?] # charEmoji=flushed
    ~ advice = "flirt"
    NPC: „Braucht Zuwendung. Nicht in kalten Räumen stehen lassen.“ # fillBar=choose_paid_price_1
    NPC: „Floristin wüsste gern, was daraus wird.“
    NPC: Es gab noch ein drittes. Das liegt im Papierkorb.
    Player: Dann hol es da raus.
    NPC: Da steht „Reserviert“.
    NPC: Das hängt bei mir im Schaufenster an allem, was mir niemand wegkaufen soll.
- NPC: Und es wird Zeit, dass du Gerald kennenlernst.
CMD # image=cactus
NPC: Vor vier Jahren vom Sperrmüll geholt. Die Blüte ist aus Seide, eine echte hat er nie geschafft.
NPC: Der Ballon war ein Fehler, aus dem wir beide gelernt haben.
Player: Er sieht sehr vornehm aus.
NPC: Ich habe es mit Dünger versucht, mit Lampen, großem Topf, kleinem Topf und Cellomusik.
* [ID s4_q4_a Schon mal mit In-Ruhe-Lassen?]
    ~ gerald = "alone"
    NPC: Ich verstehe die Frage nicht.
* [ID s4_q4_b Vielleicht ist er zufrieden, wie er ist.] # charEmoji=blush
    ~ gerald = "happy"
    NPC: Niemand ist zufrieden, wie er ist. Davon lebt meine Branche.
- NPC: Kundschaft. Er hält die Mütze mit beiden Händen, das werden mindestens zwei Dutzend Rosen.
NPC: Bald ist Donnerstag. Ich bin brav.
NPC: Voraussichtlich.
CMD # statusInactive=minutes:5
-> S05

=== S05 ===
CMD # statusOnline
NPC: Kann ich dich anrufen? Ich habe was gemacht.
Player: Du hast den Stift benutzt.
-> MEI_THE_PEN

=== MEI_THE_PEN ===
CMD # startCutscene # cutscene_id=mei_the_pen # type=cutscene_call_start
CMD # changeBG=florist # duration=1
CMD # showNPC # emotion=sad
Narrator: Das Handy lehnt an einem Eimer. Der Laden hinter ihr ist geschlossen, mitten am Nachmittag.
NPC: Ich habe geschrieben: „Nicht fürs Pony. Vom Herrn mit dem Lauch.“ # emotion=sad
NPC: Acht Wörter. Ich fand, es hatte Rhythmus. # emotion=sad
Player: Was ist passiert?
NPC: Sie ist direkt hingefahren. Hat Admiral auf meinen elf Zentimetern geparkt und Pawlak gefragt. Vor der ganzen Schlange. # emotion=surprised
NPC: Und er sagt: „Da muss ein Irrtum vorliegen, gnädige Frau.“ Und verkauft ihr eine Steckrübe. # emotion=sad
* [ID s5_q1_a Ach, Mei.]
    NPC: Noch nicht nett sein. Es kommt noch was. # emotion=sad
* [ID s5_q1_b Eine Steckrübe ist kein Nein.]
    NPC: Mehr Nein geht in Gemüse nicht. # emotion=smile
- Narrator: Sie hält einen Umschlag in die Kamera. Er ist dünner als die anderen.
NPC: „Ich bitte, die Bestellung zu streichen. Sie war das Schönste an meiner Woche, und sie gehörte mir.“ # emotion=sad
NPC: Kein Wort über die Möhre. # emotion=sad
* [ID s5_q2_a Du hast es gut gemeint. Und es war falsch.]
    NPC: Ja. Beides. Danke, dass du dir nicht eins aussuchst. # emotion=sad
* [ID s5_q2_b Was willst du jetzt tun?]
    NPC: Es in Ordnung bringen. So bin ich ja hier gelandet. # emotion=surprised
* [ID s5_q2_c $price_1 Ich lege erst auf, wenn du einen Tee getrunken hast.]
    NPC: Wie übergriffig. Jetzt verstehe ich, was die Leute daran stört. Mach weiter. # emotion=smile
    Player: Wasserkocher. Stuhl. Und jetzt überhaupt nichts.
    Narrator: Sie hält die Tasse mit beiden Händen. Bis zum letzten Schluck verbessert sie nichts.
    NPC: Davon mache ich mir acht am Tag, und um sechs finde ich sie hinter den Farnen, eiskalt. # emotion=sad
    NPC: Heiß ist das ein völlig anderes Getränk. # emotion=smile
- Narrator: Sie putzt sich die Nase mit Seidenpapier, das für Pfingstrosen gedacht war.
NPC: Geh ruhig. Ich stelle mich ein bisschen ins Kühlhaus. Da kommt bei uns alles hin, was nicht schlimmer werden soll. # emotion=smile
CMD # endCutscene # type=cutscene_call_end # progressPoints=30
NPC: Danke fürs Rangehen.
{
- advice == "wait":
    NPC: Du hast mich gewarnt. Einmal darfst du es sagen.
- advice == "write":
    NPC: Und wehe, du fühlst dich schuldig. Der Stift war schon offen, als ich dich gefragt habe.
- advice == "flirt":
    NPC: Ich hätte bei deinem Kärtchen bleiben sollen.
}
NPC: Um vier bin ich an der Bank vorbei. Gewohnheit.
NPC: Die Kutsche stand da. Ottilie hat nicht hingesehen, sie hat nur das Geschirr geprüft.
NPC: Zehn Minuten lang.
NPC: Admiral hat die Latten abgeleckt.
Player: Wie traurig.
NPC: Zwei Menschen hatten eine schöne Sache, und ich habe sie verbessert.
NPC: Sag mir, was ich tun soll. Eigene Ideen darf man mir nicht mehr überlassen.
* [ID s5_q3_a Geh hin und entschuldige dich. Sonst nichts.]
    ~ sorry = "plain"
    NPC: Ohne Vorschläge hinterher?
    NPC: Das ist ja kaum ein Satz.
* [ID s5_q3_b Gib ihm die elf Zentimeter.] # charEmoji=open_mouth
    ~ sorry = "pavement"
    NPC: Meine Oma würde sich im Grab umdrehen. Sie lebt noch, sie ließe extra eins ausheben.
    NPC: Aber ja. Wenn es nicht wehtut, ist es bloß Höflichkeit.
- NPC: Und wenn er brüllt? Nein, tut er nicht. Er wird Haltung bewahren. Das überlebe ich nicht.
NPC: Soll ich Blumen mitnehmen? Einem Kunden würde ich zu vierzig weißen Rosen und Anlauf raten.
* [ID s5_q4_a Geh mit leeren Händen.] # charEmoji=positive
    NPC: Ich weiß gar nicht, was meine Arme dann machen.
* [ID s5_q4_b Kauf eine Möhre. Zum vollen Preis.] # charEmoji=joy
    NPC: Und kein Wort über ihre Haltung. Gut.
- NPC: Ich gehe, wenn er die Kisten reinholt. # playerEmoji=(four_leaf_clover,choose_right_emoji)(popcorn,choose_wrong_emoji)
CMD # statusInactive=minutes:8
-> S06

=== S06 ===
CMD # statusOnline
NPC: Ich war drüben.
{
- sorry == "plain":
    NPC: Ich habe gesagt: „Es tut mir leid.“ Und mir dann so auf die Zunge gebissen, dass Suppe vorerst ausfällt.
- sorry == "pavement":
    NPC: Ich habe meine Eimer zurückgezogen, die vollen elf Zentimeter, und stand da wie ein besiegtes Land.
}
NPC: Er hat mich lange angesehen. Dann hat er eine Kiste umgedreht und draufgezeigt.
NPC: Also saß ich mit meinem Feind auf einer Kiste, und es gab Apfel.
Player: Was hat er gesagt?
NPC: Dass er nicht schüchtern ist. Das kam ziemlich scharf.
NPC: Seine Frau ist vor acht Jahren gestorben. Sie war lange krank, und er hat alles gemacht.
NPC: Die Blumen waren seitdem das Erste, was niemand gebraucht hat, sagt er.
NPC: Er wollte auf gar nichts hinaus. Er fand es einfach schön, jemanden zu mögen.
NPC: Irgendwann hätte er schon was gesagt. Im nächsten Frühjahr vielleicht.
* [ID s6_q1_a Und du hast die Zwiebel vorgetrieben.]
    NPC: Ich habe die Zwiebel vorgetrieben.
    NPC: Die blühen dann früh und zwei Jahre gar nicht mehr. Das ERKLÄRE ich den Leuten.
* [ID s6_q1_b Das konntest du nicht wissen.] # charEmoji=hugging_face
    NPC: Ich hätte fragen können. Er ist eine Wand weiter. Ich höre ihn niesen.
- NPC: Er hat mir gezeigt, wie er die Möhren durchsieht. Mittwochabends, den ganzen Sack.
NPC: Mit Radio. Wenn man es ordentlich macht, dauert es eine Stunde.
Player: Und die Steckrübe?
NPC: Raubt ihm den Schlaf. Er hatte Panik, sagt er, und sie lag am nächsten.
NPC: Er hat sie ihr berechnet, {player_name}. Mit Bon.
* [ID s6_q2_a Will er Hilfe?] # charEmoji=sceptical
    NPC: Ich habe gefragt! Vorher! Wie ein Mensch!
    NPC: Er hat Nein gesagt und ich „gut“. Ich musste mich an der Kiste festhalten.
* [ID s6_q2_b Armer Mann. Arme Rübe.] # charEmoji=joy
    NPC: Wenigstens war es eine gute, sagt er. Eine holzige hätte er sich nie verziehen.
- NPC: Dann hat er etwas Freches gesagt, und das werde ich nicht los.
// Spoken: Er hat gesagt: Sie haben immer die Gießkanne in der Hand, Frau Lin. Ich glaube, damit Ihnen keiner was geben kann.
CMD # audio_message=mei_says_crate
NPC: Dass ich immer alle Hände voll habe, damit mir keiner was geben kann.
Player: Hat er recht?
NPC: Als ich klein war, hatten meine Eltern das Restaurant und keine Zeit.
NPC: Wer sich nützlich machte, durfte in der Küche bleiben, wo alle waren.
NPC: Also wurde ich sehr nützlich. Keine traurige Geschichte. Ich kann Servietten zu Kranichen falten.
* [ID s6_q3_a Gerade bist du nicht nützlich, und ich bin noch da.] # charEmoji=heart
    NPC: Ist mir aufgefallen. Ich kriege Flecken am Hals.
* [ID s6_q3_b Ich bin nur wegen der Pflanzentipps hier.] # charEmoji=joy
    NPC: Gott sei Dank. Damit kann ich arbeiten.
* [ID s6_q3_c $price_2 Stell alles ab und gib mir beide Hände.] # charEmoji=heart_eyes
    NPC: Du bist in meinem Handy. # fillBar=choose_paid_price_2
    NPC: Na gut. Ich habe dich an die Kasse gelehnt und dir beide hingehalten, wie mit einem Tablett, das es nicht gibt.
    Player: Und?
    NPC: Es kam ein Kunde. Ich habe mich nicht gerührt. Er hat den falschen Farn genommen und das Geld neben meinen Ellbogen gelegt.
    NPC: Und ich habe ihn gelassen, {player_name}. Meine Hände sind immer noch warm.
-
{
- gerald == "alone":
    NPC: Gerald steht jetzt ganz oben im Regal und wird in Ruhe gelassen, wie verordnet.
- gerald == "happy":
    NPC: Ich habe Gerald gesagt, dass er gut ist, wie er ist, und ihn nach oben gestellt. Es war uns beiden peinlich.
}
NPC: Als ich auf der Kiste saß, rief meine Mutter an. Ob ich gegessen hätte. Ich habe ihr erklärt, wie man den Wasserkocher entkalkt.
NPC: Pawlak hat nur die Brauen gehoben und mir den Rest vom Apfel hingehalten.
Player: Hast du ihn genommen?
NPC: Ich sagte: Danke, geht schon. Er wurde zwischen uns braun. Wie im Stadttheater.
NPC: Das war es also. Keine Bestellung, keine Bank. Ich ziehe mich aus anderen Leuten zurück.
NPC: Warte. Da liegt was unter der Tür. # playerEmoji=(eyes,choose_right_emoji)(scream,choose_wrong_emoji)
NPC: Ein Umschlag. Er riecht nach Pferd.
NPC: Es ist Freitag, {player_name}. So was macht man doch nicht FREITAGS.
CMD # statusOffline
-> END
