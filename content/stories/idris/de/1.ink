// Bis Samstag
// Idris nennt keine Namen: Alle heißen nach ihrer Frisur. Bringt man ihn aus der Fassung, kommt die Frage, die er allen Kunden stellt, und zwar per Sie.
VAR player_name = ""
VAR character_name = ""
VAR character_name_short = ""
VAR place = ""
-> S01

=== S01 ===
CMD # statusOnline
NPC: Guten Abend. Ich bin Idris. Seit zwölf Jahren Barbier, und aus meinem Laden ist noch nie ein Geheimnis rausgekommen.
NPC: Seitenscheitel macht Dauerwelle am Samstag einen Antrag.
NPC: Oh nein.
* [ID s1_q1_a Zwölf Jahre, und dann reicht ein Blick auf mich?] # charEmoji=flushed
    NPC: Vier Sekunden. Ich war gerade mal beim Mund.
* [ID s1_q1_b Von mir erfährt es keiner. Was kommt denn raus, wenn ich dich anlächle?] # charEmoji=cold_sweat
    NPC: Bitte nicht. Ich hab auch noch den Bürgermeister da drin.
- NPC: Man hat mir schon Geld geboten. Einer sogar ein Boot.
CMD # image=photo_1
NPC: Diesem Gesicht vertrauen sie alle. Schau dir den Mund an. Zu. # playerEmoji=(heart_eyes,choose_right_emoji)(speak_no_evil,choose_wrong_emoji)
Player: Wer um alles in der Welt ist Seitenscheitel?
NPC: Namen nenne ich nie. Bei mir heißt man wie seine Frisur. Ein „Fassonschnitt“ hat noch keinem den Ruf ruiniert.
Player: Und wie heiße ich?
NPC: Pony. Und wo wir gerade dabei sind: Wer war das? Ehrlich. Du selbst?
* [ID s1_q2_a Kein Kommentar. Um sicherzugehen, müsstest du viel näher ran.] # charEmoji=flushed
    NPC: Wie viel ist viel
* [ID s1_q2_b Ich erzähle auch nichts. Aber du darfst mit den Fingern durchs Beweismaterial.] # charEmoji=flushed
    NPC: Mit welchen Fingern
- NPC: Fahren Sie dieses Jahr noch weg?
Player: Wie bitte?
NPC: Entschuldige. Das frage ich alle im Stuhl. Es kommt von selbst, wenn ich nicht weiß, wohin mit den Händen.
NPC: Ich hab es schon vor Gericht gesagt. Unter Eid.
Player: Und wo wollen sie hin, deine Hände?
NPC: Kein Kommentar.
NPC: Also gut. Du weißt das mit Samstag. Sechs Uhr, am Musikpavillon. Er hat eine Trompete bestellt.
NPC: Und jetzt weißt du auch das mit der Trompete. Dein Lächeln ist ein Korkenzieher.
NPC: Wenn das rumgeht, bin ich erledigt. Ich fürchte, bis Samstag darf ich dich nicht aus den Augen lassen.
* [ID s1_q3_a Dann füttere mich lieber. Auf leeren Magen rede ich wie ein Wasserfall.] # charEmoji=yum
    NPC: Drei Gänge, jeden Abend. Ich setze mich so, dass ich deinen Mund im Blick habe.
* [ID s1_q3_b Wie nah bewachst du denn so? Nicht dass ich dir durch die Finger schlüpfe.] # charEmoji=flushed
    NPC: Normaler Arbeitsabstand: dreißig Zentimeter. Bei Feinheiten weniger.
* [ID s1_q3_c $price_1 Nehmen wir an, ich sitze in deinem Stuhl und die Tür ist zu. Wo gehen deine Hände zuerst hin?] # charEmoji=hot_face
    NPC: In deinen Nacken. Zwei Finger, damit du den Kopf nach vorn neigst. # fillBar=choose_paid_price_1
    NPC: Alle denken, das ist wegen der Haare. Ich will nur hinter die Ohren sehen.
    Player: Was ist denn hinter meinen Ohren?
    NPC: Die Wahrheit. Ein Gesicht kann viel behaupten, aber die Stelle da wird als Erste rosa.
    NPC: Ich hab dort eine ganze Stadt gelesen, und nie wollte ich die Seite küssen.
    Player: Meine ist gerade rosa. Nur zur Information.
- NPC: Also Abendessen heute, morgen, Donnerstag und Freitag. Eine furchtbare Last. Ich hab schon vier Hemden gekauft.
Player: Und was kriege ich fürs Schweigen?
NPC: Mich. Bei Kerzenlicht. Wie ich dir nichts erzähle.
NPC: Und ich hätte auch gern etwas von dir. Zwölf Jahre lang sitzen die Leute nun in diesem Stuhl, und das hat mir noch niemand gegeben.
Player: Was denn?
NPC: Das frage ich dich am Samstag, eine Minute nach sechs. Es zählt nur, wenn du einfach gehen kannst. # playerEmoji=(eyes,choose_right_emoji)(watch,choose_wrong_emoji)
CMD # statusInactive=minutes:1
-> S02

=== S02 ===
CMD # statusOnline
NPC: Guten Morgen, Pony. Donnerstag. Zwei Abendessen mit dir, und die Stadt weiß von nichts.
NPC: Du dagegen hast noch vor dem Nachtisch fünf Sachen aus mir rausgeholt.
Player: Sechs. Du hast mir gesagt, wessen Haare nicht die eigenen sind.
NPC: Hab ich NICHT.
NPC: Hab ich doch. Du hattest das Kinn in die Hand gestützt. Das ist doch kein fairer Kampf.
* [ID s2_q1_a Heute Abend nehme ich beide Hände. Bring deine PIN mit.] # charEmoji=see_no_evil
    NPC: Vorne 44. HÖR AUF.
* [ID s2_q1_b Die Hand musste irgendwo hin. Sie wollte dauernd an deinen Ärmel.] # charEmoji=flushed
    NPC: Den Ärmel hab ich nur gekauft, damit da mal jemand dranwill.
- CMD # image=photo_2
NPC: Das Hemd für heute Abend. Ich soll dich ja unauffällig bewachen. Bisher klappt es nur hier. # playerEmoji=(heart_eyes,choose_right_emoji)(sunglasses,choose_wrong_emoji)
Player: Heute früh in der Tram saß eine Dauerwelle vor mir.
NPC: WELCHE Dauerwelle? Was hast du zu ihr gesagt?
* [ID s2_q2_a Nichts. Ich hab an dich gedacht und bin rot geworden, bis in den Kragen.] # charEmoji=blush
    NPC: Gut so. Mach das. Mach das jedes Mal.
* [ID s2_q2_b „Schönes Wetter für so was.“ Und dann hab ich mir auf die Lippe gebissen.] # charEmoji=scream
    NPC: WOFÜR? Und lass die Lippe in Ruhe, die steht unter meinem Schutz.
- NPC: Im Laden haben sie was gemerkt. Ich summe neuerdings.
NPC: Vokuhila hat gefragt, wer es ist. Bürstenschnitt hat gefragt. Dann hat sich einer hingesetzt, der gar keine Haare hat.
Player: Und was wollte der?
NPC: „Hinten ein bisschen nachschneiden, und wer ist es?“ Ich hab ihn zehn Minuten lang poliert. Kein Wort hab ich gesagt.
* [ID s2_q3_a Hättest du ruhig. Ich wäre gern mal eine Neuigkeit.] # charEmoji=sweat_smile
    NPC: Ganz schön warm für Mai, was?
* [ID s2_q3_b Was summst du eigentlich, wenn du mich summst?] # charEmoji=blush
    NPC: Das hat keinen Titel. Es geht so, wie du zur Tür reinkommst.
- NPC: Heute ist Markt im Park. Ich brauche eine Zitrone, so gegen zwölf. Kommst du zufällig bei den Schwänen vorbei?
Player: Rein zufällig könnte das passieren.
CMD # pause=4
NPC: Ich sehe dich. Du hast die Sonne im Rücken, und der Kragen ist neu. Bleib da, ich komme jetzt direkt zu dir und
CMD # pause=4
Player: Idris, was war DAS?
Player: Du siehst mir in die Augen, schüttelst mir die Hand und fragst: „Fahren Sie dieses Jahr noch weg?“
Player: GESIEZT hast du mich. Und mir dann mitgeteilt, dass montags zu ist.
CMD # statusInactive=minutes:1
-> S03

=== S03 ===
CMD # statusOnline
NPC: Vokuhila stand da. Bürstenschnitt auch. Seitenscheitel hatte eine Melone.
NPC: Das ist keine Entschuldigung. Nur die Liste der Leute, die mir dabei zugesehen haben.
* [ID s3_q1_a Den Kragen hab ich für dich angezogen. Gekriegt hat er einen Händedruck.] # charEmoji=broken_heart
    NPC: Ich hab ihn schon von Weitem gesehen. Ich hatte einen ganzen Satz über diesen Kragen fertig.
* [ID s3_q1_b Schöner Händedruck. Ich war nur wegen des restlichen Mannes da.] # charEmoji=sob
    NPC: Der Rest stand direkt dahinter und hat geschrien.
- Player: Bin ich eins von deinen Geheimnissen, Idris?
CMD # pause=3
NPC: Ja. Es tut mir leid. Sobald mir was wichtig ist, mache ich die Tür zu. Ich höre das Schloss schon gar nicht mehr.
NPC: Gelernt hab ich bei Schmalztolle. Der beste Stuhl der Stadt, dem haben sie alles erzählt. Dann hat er geheiratet.
NPC: Und von dem Tag an haben sie ihm vom Wetter erzählt. Einunddreißig Jahre lang.
Player: Weil er es seiner Frau weitersagen könnte?
NPC: Ein Barbier allein ist ein Tresor. Ein verliebter Barbier ist ein Tresor mit Katzenklappe.
NPC: Ich bin nicht reich, und singen kann ich auch nicht. Aber mir sagt diese Stadt die Wahrheit, sonst keinem. Mehr hab ich nicht.
NPC: Und dann standst du bei den Schwänen, und ich hätte alles dafür hergegeben. Da hab ich solche Angst gekriegt, dass ich nach deinem Urlaub gefragt habe.
* [ID s3_q2_a Und wenn keiner da gewesen wäre? Was wolltest du sagen?] # charEmoji=pleading_face
    NPC: Das hörst du dir besser an. Moment, ich drehe nur das Schild um.
* [ID s3_q2_b Sag es jetzt. Ich hab den Kragen noch an.] # charEmoji=flushed
    NPC: Moment. Ich muss erst das Schild umdrehen und dann mich.
* [ID s3_q2_c $price_1 Noch mal zu den Schwänen, nur wir zwei. Du siehst mich, und dann?] # charEmoji=hot_face
    NPC: Dann lege ich die Zitrone weg. # fillBar=choose_paid_price_1
    NPC: Ich gehe außen rum, über den Weg, damit du mir dabei zusehen kannst.
    Player: Ich sehe zu.
    NPC: Dir hängt eine Strähne in den Augen. An die will ich seit Dienstag ran. Ich schneide sie nicht. Ich schiebe sie weg, mit einem Finger.
    NPC: Dann sage ich Hallo. Mehr nicht, aber aus solcher Nähe, dass für die Stadt nichts übrig bleibt.
    Player: Hallo.
- NPC: Hier. So hätte es bei den Schwänen laufen sollen.
// Spoken: Alle mal die Melonen hinlegen, bitte. Das hier ist Pony. Ich habe seit Dienstag nicht geschlafen, und mir ging es noch nie so gut. Wer Fragen hat, stellt sich bitte hinten an.
CMD # audio_message=idris_says_melons
NPC: Jetzt hab ich dich vierzehn Handtüchern vorgestellt. Sie haben es gut aufgenommen. # playerEmoji=(heart,choose_right_emoji)(joy,choose_wrong_emoji)
* [ID s3_q3_a Und jetzt am Samstag, im Laden, wenn es voll ist. Ich bin die Frisur in deinem Stuhl.] # charEmoji=scream
    ~ place = "shop"
    NPC: Samstags sitzen da sechs Mann auf der Bank und ein Spaniel. Die Haare schneiden lassen will keiner. Die kommen zum ZUHÖREN.
    NPC: Gut. Fünf Uhr. Ich hab den Bürgermeister verlegt.
* [ID s3_q3_b Ich brauche keine Rede. Nimm am Samstag bei den Schwänen meine Hand und lass sie nicht los.] # charEmoji=scream
    ~ place = "park"
    NPC: Von den Schwänen bis zum Pavillon sind es dreihundert Meter, und ich hab da jeden Kopf geschnitten.
    NPC: Gut. Fünf Uhr. Welche Hand? Ich bringe beide mit.
- NPC: Und wenn mir nie wieder jemand was erzählt?
Player: Dann erzähle ich dir was.
CMD # statusInactive=minutes:2
-> S04

=== S04 ===
CMD # statusOnline
{
- place == "shop":
    NPC: Samstag, fünf vor fünf. Die ganze Bank ist besetzt und tut, als ob sie liest. Ich summe und finde den Schalter nicht.
    NPC: Ich sehe deinen Mantel. Komm schnell rein, sonst frage ich den Spaniel nach seinem Urlaub.
- else:
    NPC: Samstag, fünf vor fünf. Ich stehe bei den Schwänen und hab nicht mal eine Zitrone zum Festhalten.
    NPC: Da ist Vokuhila. Da ist Bürstenschnitt. Da bist du. Ich spüre meine Knie nicht mehr, aber sie zeigen in deine Richtung.
}
-> IDRIS_OUT_LOUD

=== IDRIS_OUT_LOUD ===
CMD # startCutscene # cutscene_id=idris_out_loud
{
- place == "shop":
    CMD # changeBG=barbershop # duration=1
    CMD # showNPC # emotion=smile
    Narrator: Sechs Männer, sechs Zeitungen. Idris legt dir den Umhang um und schließt ihn im Nacken wie eine Halskette.
    Narrator: „Neues Gesicht“, sagt ein Vokuhila und senkt die Zeitung um zwei Zentimeter. „Wer ist das denn?“
    NPC: Fahren Sie dies # emotion=surprised
    Narrator: Er bleibt mit offenem Mund stehen. Dann dreht er den Stuhl, bis du den Spiegel im Rücken hast und die ganze Bank dich sieht.
    NPC: Das hab ich schon mal gefragt. Es war das Schlimmste, was ich je gesagt habe. # emotion=sad
    NPC: Das ist Pony. Wegen Pony summe ich. # emotion=smile
    Narrator: Sechs Zeitungen sinken. Der Spaniel kommt herüber und setzt sich auf deine Füße, und damit scheint die Sache entschieden.
    Narrator: Für deinen Nacken braucht er eine Stunde. Es gibt dort so gut wie nichts zu tun.
- else:
    CMD # changeBG=park # duration=1
    CMD # showNPC # emotion=smile
    Narrator: Vor den Schwänen und allen anderen nimmt Idris deine Hand. Den ganzen Weg entlang drehen sich Köpfe um. Jeder davon ist sein Werk.
    Narrator: „Tach, Idris“, sagt ein Vokuhila und schaut auf die Hände. „Wer ist das denn?“
    NPC: Fahren Sie dies # emotion=surprised
    Narrator: Er bleibt mit offenem Mund stehen. Du spürst, wie seine Finger überlegen. Sie bleiben.
    NPC: Das hab ich hier am Donnerstag gesagt. Es war das Schlimmste, was ich je gesagt habe. # emotion=sad
    NPC: Das ist Pony. Es ist genau das, wonach es aussieht. # emotion=smile
    Narrator: Auf dreihundert Metern sagt er es vierzig Mal. Die letzten zehn Leute hatten gar nicht gefragt.
    Narrator: Ihr braucht eine Stunde. Am Ende schlenkert er mit deinem Arm.
}
* [ID s4_q1_a Den Kopf an ihn lehnen.] # action
    NPC: Das war's mit meiner ruhigen Hand. # emotion=flirty
* [ID s4_q1_b Du summst, Idris.]
    NPC: Das bist du. Du hast jetzt eine zweite Strophe. # emotion=happy
- Narrator: Schlag sechs ertönt eine Trompete. {place == "shop":Durch die offene Tür seht ihr den Pavillon.|Sie ist sehr nah und nicht sehr gut.} Ein Seitenscheitel geht vor einer Dauerwelle auf die Knie, und sie zieht ihn am Revers wieder hoch.
NPC: Einen Monat hat er die Rede geübt. Sie hat ihm vier Wörter gelassen. # emotion=happy
Narrator: Die Uhr auf dem Hügel rückt eine Minute weiter.
NPC: Das war's. Jetzt gehört es allen. Du kannst gehen. # emotion=sad
{
- place == "shop":
    Narrator: Er macht den Umhang auf, nimmt ihn dir ganz ab und gibt die Tür frei.
- else:
    Narrator: Er lässt deine Hand los und tritt vom Weg herunter, damit dir nichts im Weg steht.
}
Player: Du wolltest etwas von mir.
NPC: Mir erzählen alle alles. Aber die haben ein Tuch um den Hals, und ich hab das Rasiermesser. # emotion=smile
NPC: Ein einziges Mal möchte ich was von jemandem erfahren, der einfach aufstehen und gehen könnte. # emotion=sad
* [ID s4_q2_a Ich war's. Der Pony. Mitternacht, Küchenschere, kein Spiegel.]
    NPC: Kein SPIEGEL? Und das sagst du mir ganz ohne Tuch um den Hals. # emotion=happy
* [ID s4_q2_b Du hättest mich am Mittwoch laufen lassen können. Ich wäre geblieben.]
    NPC: Am MITTWOCH? Ich hab vier Hemden gekauft, um dich zu halten! # emotion=surprised
* [ID s4_q2_c $price_1 Ihn zu dir herunterziehen und es ihm ins Ohr sagen.] # action
    Player: Ich gehe jeden Tag an deinem Fenster vorbei. Reingetraut hab ich mich nie.
    Player: Also hab ich ihn mir selbst geschnitten, um einen Grund zu haben. Und dann war er so schlimm, dass es erst recht nicht ging.
    NPC: Das hast du getan, um zu MIR zu kommen? # emotion=surprised
    Narrator: Er betrachtet deinen Pony wie einen Liebesbrief mit sehr vielen Rechtschreibfehlern.
    NPC: Da geht keiner mehr ran. Der kommt unter Denkmalschutz. # emotion=flirty
- Narrator: Er legt dir zwei Finger unters Kinn, wie schon der halben Stadt. Die Augen hat er dabei noch nie zugemacht.
{
- place == "shop":
    Narrator: Auf der Bank gehen sechs Zeitungen wieder hoch, wie Vorhänge.
- else:
    Narrator: Hinter euch denkt der Trompeter, das gelte euch, und fängt noch mal von vorn an.
}
CMD # endCutscene # progressPoints=50
NPC: In deiner Manteltasche ist ein Kamm. Den hab ich reingesteckt, als du mich geküsst hast. Jetzt musst du ihn zurückbringen.
NPC: Acht Minuten, dann wusste es die ganze Stadt. Gerade hat mich die Tram angeklingelt. # playerEmoji=(heart,choose_right_emoji)(speak_no_evil,choose_wrong_emoji)
CMD # statusInactive=minutes:2
-> S05

=== S05 ===
CMD # statusOnline
{
- place == "shop":
    NPC: Dienstag. Dreizehn Kunden, und was kriege ich? Wetter.
    NPC: Vokuhila kam mit einem blauen Auge und einem Papagei. Er sagt, es sei recht schwül für die Jahreszeit.
- else:
    NPC: Dienstag. Dreizehn Kunden, und keiner hat mir was erzählt. GEFRAGT haben sie.
    NPC: Vokuhila will wissen, was du frühstückst. Ich so: „Kein Kommentar.“ Es war mir noch nie ein solches Vergnügen.
}
Player: Bereust du es?
NPC: Darauf hab ich den ganzen Tag gewartet. Aber es war so still, dass ich die Schere gehört habe. Ich wusste gar nicht mehr, dass die ein Geräusch macht.
NPC: Und dauernd dachte ich: Das muss ich Pony erzählen. Zwölf Jahre, und ich musste noch nie jemandem was erzählen.
* [ID s5_q1_a Ich höre. Das Kinn hab ich auch schon in der Hand.] # charEmoji=see_no_evil
    NPC: Meine PIN endet auf 09. Das war alles. Jetzt hab ich kein Geheimnis mehr vor dir.
* [ID s5_q1_b Erzähl es mir heute Abend, aus dreißig Zentimetern.] # charEmoji=flushed
    NPC: Die Geschichte hat viele Feinheiten. Kann sein, dass ich näher ranmuss.
- NPC: Fährst du dieses Jahr noch weg?
Player: Oje. Was hat dich denn jetzt aus der Fassung gebracht?
NPC: Nichts. Ich hab du gesagt.
CMD # image=photo_3
NPC: Dauerwelle heiratet im September am Meer. Auf der Einladung steht „Idris und Pony“. So sähe ich neben dir aus.
* [ID s5_q2_a Das Meer, und du neben mir? Warum denn bis September warten?] # charEmoji=heart
    NPC: Samstagabend geht ein Zug. Den hab ich letzten Mittwoch rausgesucht, als du eine Nudel am Kinn hattest.
    Player: Und der Laden?
    NPC: Da hängt ein Schild. „Ja, ich fahre dieses Jahr noch weg.“
* [ID s5_q2_b Dann muss ich neben dir noch üben. Ich höre, montags ist zu.] # charEmoji=heart
    NPC: Den ganzen Tag. Ich hab noch eine Zitrone und keine Ahnung, wofür ich die gekauft habe.
    Player: Uns fällt schon was ein.
    NPC: Und am Dienstag fragen sie mich dann, ob ich weg war. Völlig, sage ich.
- NPC: Ich bin in dich verliebt, Pony.
Player: Entschuldige, wie war das?
CMD # pause=2
NPC: Ich bin in dich verliebt.
NPC: So. Und das darfst du weitererzählen. # playerEmoji=(heart,choose_right_emoji)(hear_no_evil_monkey,choose_wrong_emoji)
CMD # statusOffline
-> END
