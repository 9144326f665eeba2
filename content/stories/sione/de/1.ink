// Und was wärst du?
// Sione redet mit allen, als wären sie vier. Wichtiges bekommt „!!“; bis ans Ende eines Satzes kommt er selten.
VAR player_name = ""
VAR character_name = ""
VAR character_name_short = ""
VAR chair = ""
VAR spell = ""
-> S01

=== S01 ===
CMD # statusOnline
NPC: Hallo!! Ich bin Sione, und du lächelst wie der letzte Tag vor den Ferien.
NPC: Ich sollte gleich dazusagen, dass ich ein Pferd bin.
NPC: Nur für zwei Wochen!! Frieda hat mich am Freitag beim Abholen verwandelt, und dann ist sie nach Mallorca geflogen.
* [ID s1_q1_a Wie schade. Ich hatte auf einen Mann gehofft.] # charEmoji=flushed
    NPC: Der ist hier drin!! Der kann dich hören!! Der ist ganz rot geworden.
* [ID s1_q1_b Für eine schöne Mähne hatte ich schon immer was übrig.] # charEmoji=blush
    NPC: Sie IST schön!! Sie wird um zehn und um zwei geflochten. Da ist eine Perle drin, die kriegt keiner mehr raus.
- Player: Kannst du nicht einfach aufhören?
NPC: AUFHÖREN?? Sie ist vier, die merkt das. Wer einen verwandelt, muss einen auch zurückverwandeln, sonst gilt ja gar nichts mehr!!
CMD # image=photo_1
NPC: Das war Donnerstag, da war ich König. An der Haltestelle hat sich keiner verbeugt, aber eine Dame hat gefragt, wo mein Pferd steht. # playerEmoji=(crown,choose_right_emoji)(joy,choose_wrong_emoji)
NPC: Und was wärst du?
Player: Wärst?
NPC: Heute!! Das fragen wir immer zuerst. Einer bei mir wär seit August ein Laden.
* [ID s1_q2_a Ich wär erwachsen, fürchte ich. Schon seit Jahren.] # charEmoji=heart_eyes
    NPC: In ECHT?? Mit WASSERKOCHER??
* [ID s1_q2_b Ich hätte zwei Äpfel in der Tasche und den ganzen Abend frei.] # charEmoji=flushed
    NPC: Meine Ohren haben sich aufgestellt. Das machen wir so!!
* [ID s1_q2_c $price_1 Ich würde dich nach der Arbeit striegeln.] # charEmoji=hot_face
    NPC: Oh. Ich hab aufgehört zu kauen. # fillBar=choose_paid_price_1
    NPC: Das macht sonst nie einer. Die reiten dich um den Sandkasten, dann gibt es Obst, und du stehst halt da.
    NPC: Am besten fängst du bei den Schultern an. Da ist viel Schulter. Vielleicht brauchst du eine Kiste.
    Player: Und hinter den Ohren?
    NPC: Wenn mich da jemand krault, zuckt mir das Bein. Das ist nicht das Pferd. Das bin bloß ich.
- NPC: Ich hätte SO gern mal einen Abend unter Erwachsenen. Da soll es große Stühle geben. Da zünden sie eine Kerze an, und dann schauen sie sich an, und keiner
Player: Keiner was?
NPC: Entschuldigung!! Da hör ich immer auf. An der Stelle muss sonst einer aufs Klo.
Player: Geh mit mir essen. Bei mir darfst du ausreden.
NPC: Das geht nicht!! Ich bin bis zum Vierzehnten ein Pferd!!
Player: Und anders kann man dich nicht zurückverwandeln?
NPC: Na ja, mit einem Kuss. Steht in allen Büchern. Aber man muss den da drinnen mögen.
* [ID s1_q3_a Ich mag ihn. Halt still.] # charEmoji=flushed
    NPC: Das würdest du MACHEN?? Du kennst doch bloß das Pferd!!
* [ID s1_q3_b Ich hätte hier noch einen übrig. Wo kommt der hin?] # charEmoji=flushed
    NPC: Auf die Nase. Bei Pferden immer auf die Nase. Oh, du könntest das bestimmt so GUT.
- CMD # pause=3
NPC: Alle STOPP!! Hände auf den Kopf!!
Player: Hier bin nur ich.
NPC: Ich weiß. Das ruf ich immer, wenn ich Angst hab.
NPC: Ich muss dir was sagen, und es ist was ziemlich Großes. Setzt du dich mal auf den Teppich? # playerEmoji=(positive,choose_right_emoji)(scream,choose_wrong_emoji)
CMD # statusInactive=minutes:1
-> S02

=== S02 ===
CMD # statusOnline
NPC: Sitzt du schön?
Player: Im Schneidersitz. Was ist denn?
NPC: Ich bin kein Pferd.
* [ID s2_q1_a Aber ich habe schon meiner Mutter von dir erzählt.] # charEmoji=scream
    NPC: Was hat sie GESAGT?? Nein. Halt. Ich bin gerade mutig.
* [ID s2_q1_b Und ich hatte schon die Lippen gespitzt.] # charEmoji=see_no_evil
    NPC: Sag mir so was NICHT!! Ich bin gerade mutig!!
- NPC: Frieda hat mich zurückverwandelt. Noch am Tor, mit einem Arm im Anorak. Da ist sie sehr gewissenhaft.
NPC: Ich war die GANZE ZEIT ein Mann!!
Player: Aber warum, Sione?
NPC: Weil ich ein sehr gutes Pferd bin. Kannst du jeden fragen. Wie gut ich als Sione bin, weiß ich nicht.
NPC: Ich war schon Brücke, Drache und das Meer. Nach Sione hat seit August keiner mehr gefragt.
NPC: Und dann kommst du mit einem echten Kuss, und der wär beim Falschen gelandet.
* [ID s2_q2_a Der ist noch da. Jetzt steht dein Name drauf.] # charEmoji=pleading_face
    NPC: Mein NAME?? Ich schreib auf alles Namen!! Meiner stand noch nie wo drauf!!
* [ID s2_q2_b Dann frage ich jetzt nach Sione. Steht bei ihm am Donnerstag was an?] # charEmoji=heart_eyes
    NPC: Bei dem steht NIE was an!! Der hat gar nichts an!! Also, angezogen ist er schon!!
* [ID s2_q2_c $price_1 Erzähl mir, was Sione gern hätte. Ich unterbreche nicht.] # charEmoji=heart
    NPC: Bis zum ENDE?? # fillBar=choose_paid_price_1
    NPC: Ich möchte auf einem Sofa sitzen, das kein Boot ist, neben jemandem ohne klebrige Hände, und eine davon nehmen und
    Player: Ich bin noch da.
    NPC: und die Innenseite vom Handgelenk küssen, ganz langsam, bis wir beide nicht mehr wissen, welcher Tag ist.
    NPC: Da war ein PUNKT!! Ich hab noch nie einen gemacht!!
- NPC: Könnte ich dann einen Abend haben? Einen echten, mit den großen Stühlen? Wo stehen die denn?
* [ID s2_q3_a In der Laterne, an der Bar. Da muss man raufklettern.] # charEmoji=open_mouth
    ~ chair = "bar"
    NPC: Ein Stuhl zum KLETTERN?? Und dann sitzt du da oben?? Mit MIR??
* [ID s2_q3_b Im Park steht ein Schiedsrichterstuhl. Sehr hoch, und für zwei ziemlich eng.] # charEmoji=flushed
    ~ chair = "park"
    NPC: Mit LEITER?? Und wir müssten QUETSCHEN??
- Player: Also Donnerstag. Und komm als Mann.
NPC: Ich komm als ERWACHSENER. Ich hab drei Tage zum Üben. Ich frag die Kinder, die sehen ständig welche.
NPC: Schön geküsst. Ich meine, schön ZUGEHÖRT!! Gute Nacht!! # playerEmoji=(kissing_heart,choose_right_emoji)(joy,choose_wrong_emoji)
CMD # statusInactive=minutes:2
-> S03

=== S03 ===
CMD # statusOnline
NPC: Ich hab es!! Ich hab die Kinder gefragt, was Erwachsene machen, wenn sie ausgehen.
NPC: Sie sagen „Stau“. Sie gucken ganz lange eine Flasche an. Und wenn man sich was Schönes wünscht, sagen sie „Mal sehen“.
Player: So durchschaut habe ich mich noch nie gefühlt.
NPC: Hör mal!!
// Spoken: Guten Abend. Furchtbarer Stau. Ist das ein guter Jahrgang? Da muss ich kurz in meinen Kalender schauen. Soso. Soso. Mal sehen.
CMD # audio_message=sione_says_traffic
* [ID s3_q1_a Sag noch mal „Stau“. Langsam.] # charEmoji=see_no_evil
    NPC: Stau. Bei uns ist der auf dem Spielteppich. Meistens liegt ein Krokodil quer!!
* [ID s3_q1_b Du bist sehr anziehend, wenn du vernünftig bist.] # charEmoji=flushed
    NPC: Ich musste danach gleich einen Purzelbaum machen.
- CMD # image=photo_3
NPC: Anzug, Schlips, eine Augenbraue. Die Augenbraue hab ich geübt. # playerEmoji=(heart_eyes,choose_right_emoji)(face_with_monocle,choose_wrong_emoji)
NPC: Nur wollen mich die Kinder selber anziehen. Wir haben abgestimmt. Zweiundzwanzig zu eins.
Player: Mir ist egal, was du anhast. Ich bin schon unterwegs.
-> SIONE_TALL_CHAIRS

=== SIONE_TALL_CHAIRS ===
CMD # startCutscene # cutscene_id=sione_tall_chairs
{
- chair == "bar":
    CMD # changeBG=restaurant # duration=1
    CMD # showNPC # emotion=smile
    Narrator: Die Barhocker in der Laterne gehen dir bis zu den Rippen. Auf dem höchsten sitzt ein riesiger Mann mit Aktentasche.
- else:
    CMD # changeBG=park # duration=1
    CMD # showNPC # emotion=smile
    Narrator: Der Schiedsrichterstuhl steht an Platz drei. Ganz oben auf der Leiter sitzt ein riesiger Mann mit Aktentasche.
}
Narrator: Er ist genau so angezogen, wie sich zweiundzwanzig Vierjährige einen Mann beim Abendessen vorstellen.
NPC: Guten Abend. Stau. # emotion=sad
* [ID s3_q2_a Ihm zur Begrüßung einen Kuss auf die Wange geben.] # action
    NPC: Mal sehen. Ich meine, danke. Ich meine, der ist ja schon passiert. # emotion=surprised
* [ID s3_q2_b Entsetzlich. Und wie war es im Büro?]
    NPC: Viel los. Ich hatte vier Termine und eine Banane. # emotion=sad
- Narrator: Es gibt Rouladen. Er spricht mit tiefer Stimme über Zinsen, und dabei schneidet er deine in ganz kleine Stücke.
NPC: Die gehen rauf. Dann gehen sie runter. Wer MACHT das? # emotion=surprised
* [ID s3_q3_a Den Mund aufmachen und warten.] # action
    Narrator: Die Gabel hebt ab. Erst auf halber Strecke merkt er, dass er den Motor macht.
* [ID s3_q3_b Sione, ich habe eigene Zähne.]
    NPC: Oh nein!! Das hab ich auch schon bei der Bank gemacht!! # emotion=surprised
- NPC: Ich hab dir was mitgebracht. Ich hab gefragt, das macht man so. # emotion=smile
Narrator: Er lässt die Aktentasche aufschnappen. Darin liegt nichts als ein Stein.
NPC: Das ist mein schönster. Ich hab ihn den ganzen Weg in der Hand gehalten. Kalt verschenkt man die nicht. # emotion=happy
Player: Als Erwachsener bist du eine Katastrophe, und ich habe den ganzen Abend niemanden sonst angesehen.
NPC: Was wär ich denn dann? # emotion=sad
Player: Gar nichts. Sitz einfach hier und sei du.
NPC: Das kenn ich nicht. Wie geht das? # emotion=surprised
Narrator: Du zeigst es ihm. Ihr sitzt da. Eure Schultern berühren sich. Zwischen euch liegt seine Hand und ist weiter nichts als eine Hand.
* [ID s3_q4_a Sie nehmen.] # action
    Narrator: Sie ist warm und so voller Glitzer, dass du im Frühling noch welchen findest.
* [ID s3_q4_b Genau so. Mehr ist es nicht.]
    NPC: Ja? Ich mach doch GAR NICHTS!! # emotion=happy
- NPC: Ich möchte dich küssen. Ich hab nachgeschaut, und das bin wirklich ich. # emotion=flirty
* [ID s3_q5_a Ihn küssen.] # action
    Narrator: Er schmeckt nach Apfelsaft und ganz leicht nach Filzstift.
* [ID s3_q5_b Mal sehen.]
    Narrator: Er weiß, was das heißt. Eine halbe Sekunde später weiß er gar nichts mehr.
- Narrator: Niemand verwandelt sich. Ihr lasst euch beide viel Zeit, um sicherzugehen.
CMD # endCutscene # progressPoints=50
NPC: Jetzt hast du meinen Glitzer an dir. Das tut mir so leid!! Der geht nie wieder ab. # playerEmoji=(sparkles,choose_right_emoji)(joy,choose_wrong_emoji)
Player: Mein ganzes Kopfkissen glitzert. Und dein Stein liegt auch da.
NPC: Auf dem KOPFKISSEN?? Der hat immer bloß in einer Socke gewohnt!!
CMD # image=photo_2
NPC: Das bin ich unten am Hafen, als gar nichts. Ich hab nicht mal „Ahoi“ gesagt. Findest du, der ist in Ordnung?
* [ID s3_q6_a Das ist der, den ich geküsst habe. Den erkenne ich überall.] # charEmoji=heart
    NPC: Das hat er GELESEN!! Er musste sich auf einen Poller setzen!!
* [ID s3_q6_b Er ist hinreißend. Wann kriege ich ihn wieder?] # charEmoji=heart_eyes
    NPC: Er sagt SAMSTAG!! Er sagt, er hat einen ganzen!!
- CMD # statusInactive=minutes:2
-> S04

=== S04 ===
CMD # statusOnline
NPC: NOTFALL!! Frieda ist aus Mallorca zurück!!
NPC: Sie hat gefragt: „Und was wärst du?“, und ich hab gesagt: „Nichts!! Ich bin einfach da!!“
NPC: Darüber hat sie die ganze Obstpause nachgedacht. Dann hat sie den Stock geholt.
Player: Was für einen Stock?
NPC: Ich bin wieder ein Pferd. Für IMMER.
* [ID s4_q1_a Für immer ist ganz schön lang, so ohne deine Hände.] # charEmoji=sob
    NPC: Ich WEISS!! Ich hatte sie doch gerade erst wieder!!
* [ID s4_q1_b Und ich hatte mich gerade an diesen Mund gewöhnt.] # charEmoji=pleading_face
    NPC: Der ist noch DA!! Da steckt nur eine Möhre drin!!
- NPC: Und ich kann nicht sagen, das gilt nicht. Wenn es nicht gilt, ist es ja bloß ein Stock.
NPC: Ich hab ihr erzählt, dass ich jemand ganz Tolles kenne, und da hat sie dich gemalt.
CMD # image=two_horses
NPC: Du bist das lila Pferd. Menschen malt sie nicht. Die haben Ellbogen. # playerEmoji=(heart_eyes,choose_right_emoji)(joy,choose_wrong_emoji)
Player: Ich habe ungeheuer viele Zähne.
NPC: Weil du so glücklich bist!!
NPC: Stimmt das denn? Ich soll nachfragen.
Player: Sag ihr, da fehlen noch welche.
* [ID s4_q2_a Dann soll sie mich auch verwandeln. Ich will sein, was du bist.] # charEmoji=sob
    ~ spell = "both"
    NPC: Du würdest ein PFERD werden?? Für MICH??
    Player: Wenn du auch auf der Wiese stehst.
* [ID s4_q2_b Frag sie, um wie viel Uhr „für immer“ aus ist. Ich hätte dich gern zum Abendessen.] # charEmoji=exploding_head
    ~ spell = "half"
    NPC: Das ist GENIAL. Sie liebt Uhrzeiten. Sie kann sie nicht lesen, aber sie liebt sie!!
    Player: Lass dich nicht erweichen. Nimm Rosinen mit.
- CMD # statusInactive=minutes:3
-> S05

=== S05 ===
CMD # statusOnline
{
- spell == "both":
    NPC: Sie hat dich verwandelt!! Sie hat den Stock aus dem Fenster gehalten, ungefähr Richtung Stadt. Hast du was gemerkt?
    Player: Meine Ohren haben sich aufgestellt. In der Straßenbahn hat ein Mann seinen Salat in Sicherheit gebracht.
    NPC: Dann sind wir es BEIDE!! Wir haben auch eine Wiese gekriegt. Die an der Endstation der 7, und nach sechs ist da keiner mehr.
    Player: Ich bin schon da. Ich habe zwei Äpfel, eine Decke und einen Stein. Wo bist du?
    NPC: Am Gatter. Ich seh dich schon. Du hast die Sonne im Rücken und bist an den Rändern ganz golden.
    NPC: Bleib so. Darf ich was sagen? Ich möchte gern bis zum Ende kommen.
- else:
    NPC: Ich hab „für immer“ auf halb sechs runtergehandelt!! Das hat den ganzen Dienstag gedauert und neun Rosinen gekostet.
    NPC: Um halb sechs bin ich jetzt ein Mann, jeden Tag!! Aber jemand muss mich abholen. Man darf hier nicht einfach alleine raus.
    Player: Ich stehe am Tor. Du bist der Große ganz hinten in der Reihe, mit dem Rucksack vor dem Bauch.
    NPC: MICH hat noch nie einer abgeholt!! Du musst im Buch unterschreiben. Da ist ein Kästchen, da steht VERHÄLTNIS.
    NPC: Schreib noch nichts rein. Darf ich was sagen? Ich möchte gern bis zum Ende kommen.
}
Player: Lass dir Zeit. Ich war vorher noch mal.
NPC: Ich liebe dich, {player_name}, und das spiel ich nicht, und wenn wir so alt sind, dass uns jemand das Essen klein schneiden muss, möchte ich deins machen.
NPC: Das war das ENDE!! Ich bin bis zum ENDE gekommen!!
* [ID s5_q1_a Ich liebe dich auch. Punkt.] # charEmoji=heart
    NPC: Du kannst das AUCH!!
* [ID s5_q1_b Ich bin erst auf Seite drei. Aber es ist schon jetzt mein Lieblingsbuch.] # charEmoji=heart_eyes
    NPC: Ich les es dir vor!! Ich mach alle Stimmen!!
* [ID s5_q1_c $price_2 Dann kommt heute mit zu mir, Majestät. Und bringt die Krone mit.] # charEmoji=fire
    NPC: Die KRONE?? # fillBar=choose_paid_price_2
    Player: Könige bestimmen, wann Schlafenszeit ist.
    NPC: STIMMT!! Schlafenszeit ist jetzt. Ich hab gerade ein Gesetz gemacht.
    NPC: Und vorher gibt es eine Geschichte. Sie handelt von deinem Hals. Ich denk sie mir seit den großen Stühlen aus.
    Player: Geht sie gut aus?
    NPC: Die geht gar nicht AUS!! Das ist ja das Schöne!!
-
{
- spell == "both":
    Player: Und was wären wir jetzt?
    NPC: Nichts!! Wir sind einfach da!!
    Player: Für immer?
    NPC: Mal SEHEN!! Ich kann es gar nicht ERWARTEN!!
- else:
    Player: Und was schreibe ich jetzt ins Kästchen?
    NPC: Das alles!! Schreib außen rum weiter!!
    Player: Es ist halb sechs, Sione.
    NPC: Ich bin ein MANN!! Hast du deinen Stein? Hast du meine Hand? An der Straße ist das Regel.
}
CMD # statusOffline
-> END
