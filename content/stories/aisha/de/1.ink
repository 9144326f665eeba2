// Drücken oder ziehen
// Aisha hängt ein Schild in Großbuchstaben an alles, was ihr schwerfällt. Das eine, nach dem man sie fragt, hat sie nie aufgehängt.
VAR player_name = ""
VAR character_name = ""
VAR character_name_short = ""
VAR thumb = ""
VAR heard = ""
VAR plate = ""
-> S01

=== S01 ===
CMD # statusOnline
NPC: VORSICHT. ES FOLGT EIN KOMPLIMENT.
NPC: Das ist eine wunderschöne Decke.
* [ID s1_q1_a Danke. Darunter ist übrigens noch jemand.] # charEmoji=eyes
    NPC: Da bin ich auch noch hingekommen. Am Stuck entlang, die Lampe runter, und dann habe ich das Gebäude aus den Augen verloren.
* [ID s1_q1_b Sagst du das zu allen, die ein Dach überm Kopf haben?] # charEmoji=flushed
    NPC: Nie. Die meisten Decken sind nur die Stelle, an der auf dem Bau Feierabend war. Und unter den wenigsten bist du.
- NPC: Ich bin Aisha, ich bin Architektin, und ich habe einen Raum gebaut, der nur zu zweit funktioniert.
NPC: Bisher bin ich nur eine.
Player: Und was kann er, zu zweit?
NPC: Es ist die neue Wartehalle an der Fähre. Sie ist oval, und die Decke ist von mir.
NPC: Ein Oval hat zwei besondere Stellen. Was du an der einen flüsterst, hört man an der anderen. Es darf loslaufen, wohin es will, es kommt alles bei dir an.
CMD # image=whisper_plan
NPC: Das sind wir. Du bist der Punkt rechts. # playerEmoji=(heart_eyes,choose_right_emoji)(face_with_monocle,choose_wrong_emoji)
* [ID s1_q2_a So gut habe ich noch nie ausgesehen.] # charEmoji=blush
    NPC: Gezeichnet habe ich dich schon vor zwei Jahren. Mir hat nur das Gesicht dazu gefehlt.
* [ID s1_q2_b Und die Leute zwischen uns?] # charEmoji=smirk
    NPC: Hören keinen Ton. Stell sechshundert davon hin und ein Blasorchester, und ich bin trotzdem in deinem Ohr.
- Player: Und das hat noch niemand ausprobiert?
NPC: Am Samstag ist Eröffnung. Rolf hat sich schon zweimal angeboten. Der Putz ist von ihm.
NPC: Aber es wird das Allererste sein, was man da drin je hört, und ich möchte nicht, dass es Rolf ist.
NPC: Also bin ich alle durchgegangen, die ich kenne: Wessen Stimme hätte ich gern im Ohr? Dann die, die ich nicht kenne. Und da war deine Decke.
Player: Kommen deine Komplimente immer mit Warnschild?
NPC: Bei mir kommt alles mit Schild. Ich ertrage keine Tür, die nichts sagt. Du drückst, man muss ziehen, und das ganze Café hat es gesehen.
CMD # image=photo_1
NPC: Das bin ich in dem Café, eine Woche später. Ich durfte ein Schild aufhängen. # playerEmoji=(joy,choose_right_emoji)(coffee,choose_wrong_emoji)
NPC: Und Menschen sind schlimmer! Da warst du dreimal mit jemandem essen und stehst immer noch da, mit der Hand an der Scheibe.
NPC: Also schreibe ich es dran, in Großbuchstaben. Bei mir musste noch niemand raten.
* [ID s1_q3_a Dann steht auf mir: BITTE KLINGELN.] # charEmoji=blush
    NPC: DINGDONG.
* [ID s1_q3_b Auf mir steht: DURCHGEHEND GEÖFFNET.] # charEmoji=flushed
    NPC: KOPF EINZIEHEN. Das galt mir. Ich bin gerade unter einer Treppe aufgestanden.
* [ID s1_q3_c $price_1 Auf mir steht: FRISCH GESTRICHEN. Na los. Du willst es doch auch.] # charEmoji=hot_face
    ~ thumb = "yes"
    NPC: Das einzige Schild der Welt, nach dem es alle erst recht tun. # fillBar=choose_paid_price_1
    NPC: Soll ich dir was sagen, das kein Bauherr weiß? Ich tue es auch. In jedem Haus von mir ist links neben der Tür, auf Höhe meines Herzens, ein Daumen in der Farbe.
    Player: Dein Daumen? In allen?
    NPC: Im Hallenbad, im Landgericht, im halben Krankenhaus. Jeden Tag gehen viertausend Leute an mir vorbei.
    NPC: Jetzt weiß es jemand. Falls du mich mal findest, leg deinen drauf. Ich bin ziemlich sicher, dass ich das merke.
- Player: Und was steht auf dir, Aisha? Drücken oder ziehen?
CMD # pause=3
NPC: MITTAGSPAUSE.
NPC: Entschuldige. Sonst fragt da keiner. Die meisten lehnen sich einfach dagegen und warten ab.
NPC: Es ist das einzige Schild, das ich nie aufgehängt habe. Ich weiß aber, was draufsteht.
NPC: Komm morgen Abend in die Halle und stell dich auf deinen Punkt. Dann flüstere ich es dir.
* [ID s1_q4_a Ich bringe mein besseres Ohr mit.] # charEmoji=blush
    NPC: Das linke. Ich habe den Winkel an deinem Bild ausgerechnet.
* [ID s1_q4_b Ich weiß schon, worauf ich hoffe.] # charEmoji=flushed
    NPC: Sag es nicht! Sonst baue ich darauf.
- NPC: Also um neun. VORSICHT, BISSIGER SCHWAN.
NPC: Da ist gar keiner. Ich bin nervös. # playerEmoji=(heart,choose_right_emoji)(travel,choose_wrong_emoji)
CMD # statusInactive=minutes:1
-> S02

=== S02 ===
CMD # statusOnline
NPC: Ich sehe dich! Du bist so groß wie eine Briefmarke!
NPC: Das steht dir wahnsinnig gut.
Player: Ich stehe auf meinem Punkt. Er ist aus Messing. Wie weit weg bist du?
NPC: Einundvierzig Meter. Hier, damit du weißt, wem du da winkst.
CMD # image=photo_2
NPC: Das bin ich, vor einer Minute. Bis Samstag herrscht Helmpflicht. # playerEmoji=(heart_eyes,choose_right_emoji)(face_with_monocle,choose_wrong_emoji)
* [ID s2_q1_a Für den Fall, dass ich dich umhaue?] # charEmoji=flushed
    NPC: Der Helm ist mit fünf Kilo aus einem Meter Höhe geprüft. Mit dir hat da niemand gerechnet.
* [ID s2_q1_b Auf einundvierzig Meter bist du hinreißend. Ich würde dich gern auf einen sehen.] # charEmoji=blush
    NPC: Der eine Meter ist der zweite Bauabschnitt. Die Zeichnung habe ich schon.
* [ID s2_q1_c $price_1 Zum Händchenhalten ist das ganz schön weit.] # charEmoji=pleading_face
    NPC: UMLEITUNG. # fillBar=choose_paid_price_1
    NPC: Dreh dich um. Vier Schritte, dann kommt die Wand. Leg die Hand flach drauf.
    Player: Sie ist noch ein bisschen warm von der Sonne.
    NPC: Das ist alles eine einzige Wand. Keine Ecke, keine Fuge, darauf habe ich bestanden. Und meine Hand liegt auch drauf.
    CMD # pause=3
    Player: Aisha. Wir halten Händchen.
    NPC: Siebenundsechzig Meter, über den Fahrkartenschalter. So lang hat das bei mir noch nie gehalten.
- NPC: So. Zurück auf die Punkte, Handys in die Tasche. Jetzt gibt es nur noch dich, mich und die Decke.
CMD # pause=4
NPC: Und? Ist es angekommen?
* [ID s2_q2_a Kein Wort. Nur eine Taube.] # charEmoji=open_mouth
    ~ heard = "nothing"
    NPC: Gar nichts? Nicht mal ein kleines Stück?
    Player: Sag es noch mal. Ich halte die Luft an.
    NPC: Nein, nein. Wenn es nicht geht, geht es nicht. Es wird die Decke sein. Die hängt bestimmt eine Haaresbreite zu hoch.
    NPC: AUSSER BETRIEB.
    Player: Dann sag es mir eben so. Drücken oder ziehen?
    NPC: Am TELEFON? Ich habe dafür zweihundert Tonnen Gips aufgehängt!
    NPC: Geh nach Hause, du frierst ja schon. Ich muss Rolf anrufen. Er wird aus dem Schönsten, was ich je gebaut habe, eine Scheibe herausschneiden müssen.
* [ID s2_q2_b Ja! Jedes Wort! So ungefähr!] # charEmoji=open_mouth
    ~ heard = "all"
    NPC: Du hast es gehört.
    Player: Als würdest du bei mir im Kragen sitzen.
    NPC: Was habe ich denn gesagt?
    * * [ID s2_q3_a „Ziehen.“ Ich habe ganz weiche Knie.] # charEmoji=flushed
        NPC: Ziehen. Habe ich das? Einfach so, ohne Helm und alles.
    * * [ID s2_q3_b „Drücken.“ Und zwar ganz fest.] # charEmoji=flushed
        NPC: Drücken. Ganz fest. Na ja. Das klingt schon nach jemandem.
    - - NPC: Dann funktioniert es also. Wie schön. Dann fehlt ihm ja überhaupt nichts.
    NPC: Das hat Rolf gehört, er hat es der Hafenmeisterin erzählt, und jetzt sollen wir es am Samstag vorführen. Vor dem Bürgermeister.
    Player: Besonders glücklich siehst du nicht aus. Soweit ich das bei der Größe erkenne.
    NPC: BADEN AUF EIGENE GEFAHR. Ich stelle mich nur mal kurz nach draußen.
- CMD # statusInactive=minutes:2
-> S03

=== S03 ===
CMD # statusOnline
{
- heard == "nothing":
    NPC: Bist du wach? Es ist Freitag, zehn vor fünf, und Rolf steht mit der Säge auf dem Gerüst.
    NPC: Seit einer halben Stunde. Er sagt, die Decke muss sich erst setzen. Er hat die Wange dran.
    NPC: BAUSTOPP.
    Player: Gilt das mir oder Rolf?
    NPC: Rolf. Er kommt runter. Er hat ihr einen Kuss gegeben.
- else:
    NPC: Bist du wach? Es ist Freitag, zehn vor fünf, und ich habe das Programm für morgen bekommen.
    NPC: „22 Uhr: Das Flüstern, dargeboten von der Architektin nebst Begleitung.“ In Gold, mit einem kleinen Ohr.
    NPC: VERKEHRT NICHT AN SAMSTAGEN.
    Player: Du willst es nicht noch mal machen?
    NPC: Das ist es ja. Es gibt kein Nochmal.
}
NPC: Ich stand am Mittwoch auf meinem Punkt, habe den Mund aufgemacht, und es kam nichts heraus.
Player: Du hast gar nichts geflüstert?
NPC: Kann sein, dass ich geatmet habe.
NPC: Ich hatte es fertig. Und dann dachte ich: Es hat ja keine Großbuchstaben. Es hängt an nichts. Das bin dann nur ich, mit meiner eigenen Stimme, in deinem Ohr.
{
- heard == "nothing":
    NPC: Und als du kein Wort gehört hattest, war ich so erleichtert, dass ich es auf die Decke geschoben habe. Ich habe in meinem Leben noch nichts auf eine Decke geschoben.
- else:
    NPC: Und dann hast du mir erzählt, was ich gesagt habe! Und ich konnte deinen Schwindel nicht auffliegen lassen, ohne dass meiner mit auffliegt!
    Player: Ich wollte, dass es klappt. Für dich.
    NPC: Ich weiß. Das war sehr lieb, und es war Pressspan. Wenn ich das nächste Mal außer Betrieb bin, sag es mir einfach.
}
* [ID s3_q1_a Ich brauche keine Großbuchstaben. Dich erkenne ich auch klein.] # charEmoji=pleading_face
    NPC: oh
    NPC: ja, du wahrscheinlich schon
* [ID s3_q1_b Hab ruhig Angst in meinem Ohr. Da ist Platz.] # charEmoji=heart
    NPC: Ja? Und die Deckenhöhe?
- Player: Ich weiß aber immer noch nicht, ob ich drücken oder ziehen muss.
NPC: Stimmt. Und du stehst immer noch da. Die meisten säßen längst im Café nebenan.
{
- heard == "nothing":
    NPC: Können wir es dann noch mal machen? Zum ersten Mal? Heute Abend, wenn die Maler weg sind?
- else:
    NPC: Können wir es dann noch mal machen? Zum ersten Mal? Morgen Abend, um fünf vor zehn, bevor jemand guckt?
}
NPC: Ich soll sowieso die Lautsprecher testen. Also lasse ich dich jetzt ausrufen, ganz amtlich.
// Spoken: Achtung, eine Durchsage. Die Person mit der schönen Decke wird gebeten, sich wieder auf ihren Punkt zu begeben. Die Architektin hat alle Schilder abgenommen, und jetzt zieht es. Dies ist keine Übung.
CMD # audio_message=aisha_says_attention
Player: Die Person mit der schönen Decke ist unterwegs.
NPC: Der Putz ist ja von Rolf, deshalb dachte er, er sei gemeint. Er hatte schon den Kamm draußen. # playerEmoji=(heart,choose_right_emoji)(sob,choose_wrong_emoji)
CMD # statusInactive=minutes:2
-> S04

=== S04 ===
CMD # statusOnline
CMD # image=photo_3
{
- heard == "nothing":
    NPC: Das bin ich vor einer Stunde, in der guten Seide. Eine Decke ist nur einmal neu. Aber Seide raschelt hier drin, also habe ich mich umgezogen.
    Player: Ich stehe am Seiteneingang. Da steht DRÜCKEN.
    NPC: Ich weiß. Ich konnte nicht anders. Es ist das letzte, versprochen.
- else:
    NPC: Das bin ich vor einer Stunde, in der guten Seide. Sie hat geraschelt, also habe ich mich umgezogen. Ich bin die eine von den sechshundert, die man nicht hört.
    Player: Ich bin drin. Da ist ein ganzes Blasorchester.
    NPC: Ich habe der Hafenmeisterin versprochen, es geht auch mit Blasorchester. Das war Angeberei. Ich kannte noch gar keins.
}
-> AISHA_FORTY_ONE_METRES

=== AISHA_FORTY_ONE_METRES ===
CMD # startCutscene # cutscene_id=aisha_forty_one_metres
CMD # changeBG=waiting_hall # duration=1
CMD # showNPC # emotion=smile
{
- heard == "nothing":
    Narrator: Hier hat noch nie jemand gewartet. Oben kommt der Mond herein und legt sich auf eine Bank, als wollte er zeigen, wie das geht.
    NPC: Ich habe alles abgenommen. Schau. Sogar über dem NOTAUSGANG hängt mein Regenmantel. # emotion=surprised
- else:
    Narrator: Sechshundert Menschen, und alle stehen mit dem Gesicht zum Büfett. Das Blasorchester ist an der Stelle, an der man sich erhebt.
    NPC: Ich habe alles abgenommen. Ich sage seit einer Stunde mit ganz normaler Stimme „Verzeihung“ zu den Leuten. # emotion=surprised
}
* [ID s4_q1_a Einundvierzig Meter sind weit. Komm bald wieder.]
    NPC: Du wirst nicht merken, dass ich weg bin. Dafür ist der Raum ja da. # emotion=flirty
* [ID s4_q1_b Egal, was auf dir steht: Ich gehe nicht eine Tür weiter.]
    NPC: Du hast es noch gar nicht gelesen. Aber das Gesicht behalte bitte genau so. # emotion=happy
- CMD # hideNPC
Narrator: Sie geht bis ans andere Ende, wo sie so groß ist wie eine Briefmarke, und dreht sich zur Wand.
Narrator: {heard == "nothing":Irgendwo tropft ein Hahn.|Die Posaunen setzen ein.} Und dann holt in deinem linken Ohr, näher als ein Schal, jemand Luft.
Narrator: „Ich bin's“, sagt dein Ohr. „Ich sehe aus wie Drücken. Ich weiß das. Es sind die Augenbrauen. Alle drücken.“
Narrator: „Sie sind ja nett dabei. Sie drücken, ich gehe nicht auf, und dann versuchen sie es nebenan.“
Narrator: „Ich bin Ziehen.“
Narrator: „Schon immer. Man müsste nur mal zufassen. Es geht ganz leicht.“
* [ID s4_q2_a „Ich habe schon die ganze Woche die Hand an der Klinke.“]
    Narrator: Du sagst es der Wand, so leise du kannst. Am anderen Ende der Halle legt eine sehr kleine Frau die Hand ans Ohr und lässt sie da.
* [ID s4_q2_b „Bleib so. Ich komme und lese mir das in Ruhe durch.“]
    Narrator: „Langsam, bitte“, sagt dein Ohr. „Ich hänge erst seit eben.“
* [ID s4_q2_c $price_2 „Tanz erst mit mir. Von da drüben.“]
    Narrator: „Von HIER?“, sagt dein Ohr. Aber ganz hinten hat sie die Arme schon gehoben.
    Narrator: Du legst deine um niemanden und fängst an. „Eins, zwei, drei“, flüstert sie. „Deine Hand ist auf meinem Rücken. Sie ist warm. Nein, lass sie da.“
    Narrator: Wer zusieht, sieht zwei Leute, weit auseinander, die beide sehr höflich zu einer Wespe sind.
    Narrator: „Du hältst mich viel zu fest“, sagt dein Ohr selig. „Bleib so.“
- Narrator: {heard == "nothing":Dann gehst du los. Die Decke gibt dir deine Schritte zurück, und es klingt, als wärt ihr schon zu zweit.|Dann gehst du los, mitten hindurch, am Bürgermeister vorbei und zwischen zwei Tuben. Du sagst zu niemandem Verzeihung.}
CMD # showNPC # emotion=surprised
Narrator: Sie hat sich umgedreht. Ein Meter ist noch übrig.
* [ID s4_q3_a Ihre Hand nehmen und ziehen.] # action
    Narrator: Es geht ganz leicht.
* [ID s4_q3_b Einen Finger in ihren Ärmel haken und ziehen.] # action
    Narrator: Sie kommt, als hätte ein Meister sie eingehängt und jede Angel geölt.
- NPC: Oh. Ich war mir so sicher, dass ich quietsche. Und jetzt darfst du drücken. # emotion=happy
Narrator: Ihre Stirn legt sich an deine Schulter. Sie sagt deinen Namen in deinen Kragen, und zweihundert Tonnen Gips tragen ihn gewissenhaft zum anderen Punkt, wo niemand mehr steht, um ihn zu hören.
CMD # endCutscene # progressPoints=50
NPC: Ich spüre immer noch, wo du gezogen hast.
{
- heard == "nothing":
    NPC: Rolf hat heute früh meinen Regenmantel am NOTAUSGANG gefunden. Er hat nichts gefragt. Er hat ihn auf einen Bügel gehängt.
- else:
    NPC: Um zehn warst du übrigens auch sehr gut. Ein Bürgermeister, sechshundert Leute, und du flüsterst mir den Fährplan.
}
NPC: Und auf dem Heimweg hast du „Vorsicht, Schwan“ gesagt, und da war wirklich einer. Für mich hat noch nie jemand ein Schild aufgehängt.
* [ID s4_q4_a Ab jetzt sage ich es dir bei jedem Schwan.] # charEmoji=pleading_face
    NPC: Bis zu mir nach Hause sind es vier. Ich war noch nie so froh darüber.
* [ID s4_q4_b Ich wollte nur, dass du dich gut festhältst.] # charEmoji=flushed
    NPC: Hat geklappt. Er hat geschlafen.
- NPC: Jetzt möchte die Hafenmeisterin an jedem Punkt ein Messingschild. HIER STEHEN UND FLÜSTERN.
NPC: Mein Leben lang warte ich darauf, dass mich jemand um so was bittet. Die Buchstaben liegen da. Und ich stehe seit einer Stunde davor und halte ein H.
Player: Was ist denn verkehrt daran?
NPC: Wenn es dransteht, machen es alle. Wenn nicht, passiert es fast nie, aus Versehen, zwei Wildfremden. Aber ach, die zwei möchte man sein.
* [ID s4_q5_a Häng es auf. Niemand soll vergeblich drücken.] # charEmoji=heart
    ~ plate = "up"
    NPC: Nein. Niemand. Ich poliere das H.
* [ID s4_q5_b Lass es weg. Wo ich bei dir ziehen muss, stand auch nirgends.] # charEmoji=flushed
    ~ plate = "none"
    NPC: Nein. Du hast es einfach gewusst. Das H kommt zurück in die Schublade, und ich fühle mich wie eine Einbrecherin.
- CMD # statusInactive=minutes:3
-> S05

=== S05 ===
CMD # statusOnline
{
- plate == "up":
    NPC: Wie ist deine Schlange? Meine geht zur Tür raus und um den Fischmarkt.
    Player: Hier genauso. Ich stehe hinter einem Chor.
    NPC: Ich habe einen Raum zum Warten gebaut, und jetzt warten sie darauf, dass sie reindürfen. Ich bin so stolz.
    NPC: Die Frau vor mir ist seit fünfzig Jahren verheiratet. Sie hat ihn zu dir rübergeschickt, mit einem Zettel.
    Player: Ich sehe ihn. Er hat den Zettel weggesteckt. Er redet einfach.
    NPC: Sie ist ganz rosa. Sie hält sich an der Wand fest. Jetzt hat sie was zurückgesagt. Was macht er?
    Player: Er stellt sich wieder hinten an. Er rennt.
    NPC: Ich weine nicht, ich habe Decke im Auge. Handy weg! Wir sind dran!
    CMD # pause=4
    Player: Aisha, so was sagt man doch nicht in einem öffentlichen Gebäude.
- else:
    NPC: Fünf Wochen. Neuntausend Leute am Tag. Gestern hat ein Mann auf deinem Punkt ein ganzes Fischbrötchen gegessen und nur „mhm“ gesagt.
    Player: Hat es jemand gehört?
    NPC: Eine Zöllnerin. Sie hat sich ziemlich lange umgesehen.
    NPC: WARTE. Auf meinem steht eine Frau. Sie bindet sich den Schuh zu und redet sich ins Gewissen.
    Player: Hier steht ein Mann mit einem Koffer. Er ist zusammengezuckt. Er schaut nach oben, zur Decke.
    NPC: Die DECKE ist ihm aufgefallen? Oh, den mag ich.
    Player: Er hat was zu ihr gesagt. Er ist rot geworden.
    NPC: Sie lacht! Sie guckt hinter den Fahrplan! Sie finden sich nicht, da ist eine komplette Fähre dazwischen!
    Player: Er ist auf den Koffer gestiegen. Er winkt.
    NPC: Da. DA. Oh, wie sie rennt. Ich sitze auf einer Bank, die ich selbst entworfen habe, und heule.
}
* [ID s5_q1_a Komm mit zu mir. Du kennst von meiner Decke ja nur eine Ecke.] # charEmoji=flushed
    NPC: Oben links. Ich denke in der Tram an sie.
* [ID s5_q1_b Ich möchte mit dir unter einer Decke stecken. Meine kennst du ja.] # charEmoji=heart
    NPC: Die mit dem Stuck?
- CMD # pause=4
NPC: VORSICHT. Nein. Ich sage es jetzt einfach so. Das ist eine wunderschöne Decke.
Player: Ich bin nur in der Küche, Aisha. Du kannst es laut sagen.
NPC: Ich weiß. Ich bin so gern von nebenan in deinem Ohr.
{
- thumb == "yes":
    NPC: Und schau mal links neben deine Tür, auf Höhe meines Herzens. Die Farbe war trocken, also hatte ich welche dabei.
}
Player: Was ist denn das da oben, neben der Lampe? Das war heute früh noch nicht da.
NPC: Es ist nur klein. Von der Küche aus kann man es nicht lesen. Dafür muss man genau da stehen, wo ich stehe.
CMD # pause=3
Player: DU BIST HIER.
NPC: Ich ertrage keine Decke, die nichts sagt.
CMD # statusOffline
-> END
