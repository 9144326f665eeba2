// Die Floristin
VAR player_name = ""
VAR character_name = ""
VAR character_name_short = ""
VAR pen = ""
VAR flower = ""
VAR end = ""
-> S07

=== S07 ===
CMD # statusOnline
NPC: Ich habe ihn neunmal gelesen. Er ist von Ottilie.
NPC: „Einen Strauß für den Herrn mit dem Lauch. Nichts Protziges.“
NPC: „Die Steckrübe kommt mit rein.“
Player: Sie schickt sie zurück?
NPC: Sie ANTWORTET. Auf Gemüse.
NPC: Weißt du, wie man eine Steckrübe andrahtet? Als würde man eine Kegelkugel binden.
NPC: Es gibt eine zweite Seite. Sie verschwendet kein Papier, es ist eine Haferrechnung.
NPC: „Gnädige Frau? Das haben schon ganz andere zu mir gesagt, und es hat mich nie abgehalten.“
NPC: „PS: Ich weiß es seit Woche drei. Man will ja nicht drängeln.“
* [ID s7_q1_a Sie WUSSTE es?] # charEmoji=exploding_head
    NPC: Steht da und erzählt mir, es sei fürs Pony. Mit diesem Walnussgesicht.
* [ID s7_q1_b Also waren alle glücklich, bis wir kamen.] # charEmoji=sweat_smile
    NPC: „Wir“ ist großzügig. Das behalte ich.
- NPC: Achtundzwanzig Wochen lässt sie ein Pferd Rosen fressen, um ihn nicht zu hetzen.
NPC: Ich dachte, die beiden machen es falsch. Dabei machen sie es nur langsam.
NPC: Und dann das Kärtchen. Sie hat es leer gelassen.
NPC: Es liegt da einfach. Leer. Neben meinem Stift.
* [ID s7_q2_a Gib Gerald den Stift.] # charEmoji=joy
    ~ pen = "gerald"
    NPC: Klemmt zwischen seinen Armen. Ohne Handschuhe komme ich da nicht ran. Genial.
* [ID s7_q2_b Ich vertraue dir.] # charEmoji=pleading_face
    ~ pen = "trust"
    NPC: Das ist gemein. Das ist viel schlimmer als ein Schloss.
- NPC: Fertig. Kornblumen, Gerste, eine Rübe. Ich habe den Strauß auf seine Kisten gelegt und bin gegangen.
NPC: Ich stehe nicht mal hinter etwas. Ich stehe im eigenen Laden, mit dem Gesicht zur Wand.
NPC: Ich höre das Papier rascheln.
NPC: Er hat sich geschnäuzt. # playerEmoji=(sob,choose_right_emoji)(popcorn,choose_wrong_emoji)
Player: Bleib, wo du bist.
NPC: Wo ich gerade zur Wand gucke: eine Fachfrage. Nur so.
NPC: Angenommen, jemand sucht Blumen für eine schwierige Person. Stachelig. Kennt alle Preise.
NPC: Was würdest du nehmen?
* [ID s7_q3_a Was Wildes, aus dem Straßengraben.]
    ~ flower = "wild"
    NPC: Wiesenkerbel. Rieselt überallhin und kostet nichts.
    NPC: Hm. Darauf kommt nie jemand.
* [ID s7_q3_b Die größten Rosen, die es gibt. Schamlos.]
    ~ flower = "roses"
    NPC: Naheliegend. Vulgär. Wirkt jedes Mal, ich hasse es.
* [ID s7_q3_c Was im Topf. Etwas, das bleibt.] # charEmoji=flushed
    ~ flower = "pot"
    NPC: Das ist verbindlich. Das hat ja Wurzeln.
    NPC: Notiert. Für den Kunden.
- NPC: Den Kunden gibt es übrigens nicht. Ich sage das nur, damit du nichts unternimmst.
Player: Natürlich nicht.
NPC: Gut. Ich fände es nämlich furchtbar.
NPC: Es wurde schon versucht. Ein Ex-Freund brachte mir mal Nelken von der Tankstelle.
NPC: Ich habe sie angeschnitten, neu gebunden und verkauft.
NPC: Er hat sie bei seiner Tante wiedergesehen.
NPC: Viertel nach neun. Hufe. Ich gucke nicht.
NPC: Ich gucke in einen Blecheimer, das zählt nicht.
NPC: Er dreht sich nicht zum Lauch.
NPC: Er tritt an den Bordstein. Er hält ihr eine Möhre hin. Oh, ist die schön. Kerzengerade.
NPC: Sie rückt auf dem Bock zur Seite.
NPC: Er lässt den Laden OFFEN. Er fährt in der Schürze um den See, mit vier Stundenkilometern.
* [ID s7_q4_a Das hast du durch Nichtstun geschafft.] # charEmoji=blush
    NPC: Ich weiß. Ich bin fix und fertig.
* [ID s7_q4_b Und wer passt auf seinen Laden auf?] # charEmoji=sweat_smile
    NPC: Ah.
* [ID s7_q4_c $price_1 Geh mit mir essen. Und bring bloß nichts mit.] # charEmoji=heart_eyes
    NPC: Ich hatte dafür vier Gegengründe parat. # fillBar=choose_paid_price_1
    NPC: Erstens rede ich über Staunässe. Zweitens korrigiere ich Speisekarten. Drittens macht Gerald sich Sorgen.
    Player: Und viertens?
    NPC: Was, wenn es schön wird.
    NPC: Das heißt Ja. Bitte nicht gießen.
- NPC: Bin jetzt nebenan. Seine Ersatzschürze geht mir bis zum Schienbein.
NPC: Eine Frau wollte wissen, was zu Kohlrabi passt, und ich habe „Schleierkraut“ gesagt.
NPC: Seine Äpfel liegen nicht ganz mittig.
Player: Mei.
NPC: Ich lasse sie so. Ich will nur, dass jemand weiß, was mich das kostet.
NPC: Zurück zum Kohl des Feindes. Heute um acht in der Laterne. Reserviert auf deinen Namen, damit ich nicht absagen kann.
CMD # statusInactive=minutes:10
-> S08

=== S08 ===
CMD # statusOnline
NPC: Ich besitze ein gutes Kleid. Hier ist es, bei seinem letzten Ausgang. Heute ist es einem Eimer begegnet, also kriegst du den Pullover.
CMD # image=photo_3
NPC: Bitte nichts zurückschneiden. Das soll unhöflich sein. # playerEmoji=(heart_eyes,choose_right_emoji)(positive,choose_wrong_emoji)
{
- pen == "gerald":
    NPC: Ich hätte dir ein Kärtchen geschrieben, aber Gerald hat noch den Stift.
- pen == "trust":
    NPC: Du hast mir einen Stift anvertraut. Das fällt mir zu den seltsamsten Zeiten ein.
}
NPC: Herr Pawlak kam um vier zurück, mit einer Margerite hinterm Ohr. Er weiß nichts davon.
NPC: Er sah in die Kasse, dann auf die Äpfel und sagte: „Sie haben ja gar nichts angefasst.“
NPC: Und dann hat er mir einen Apfel geschenkt. Einfach so.
NPC: Ich: „Was macht das?“ Und er hat geguckt, bis ich ihn gegessen hatte.
* [ID s8_q1_a Gute Übung.] # charEmoji=wink
    NPC: Wofür? Warum sagst du das so?
* [ID s8_q1_b Und, wie war er?] # charEmoji=yum
    NPC: Perfekt. Mir wurde ganz schlecht. Fast hätte ich ihm die Fenster geputzt.
- NPC: Ich bin nervös, wie albern. Ich habe in dem Lokal zweihundert erste Abende dekoriert.
NPC: Ich weiß, an welchem Tisch die Anträge scheitern. Wir haben einen anderen.
Player: Atmen. Ich bin gleich da.
NPC: Eins noch, bevor wir reingehen. Was wird das mit uns? Ich weiß gern, was ich pflanze.
* [ID s8_q2_a Ich verliebe mich gerade in dich.] # charEmoji=heart
    ~ end = "love"
    NPC: Aha. Gut. Ich bin gegen den Garderobenständer gelaufen.
* [ID s8_q2_b Schauen wir, was bis zum Frühjahr aufgeht.] # charEmoji=blush
    ~ end = "slow"
    NPC: Die Methode Pawlak. Soll ja wirken.
* [ID s8_q2_c Du bist meine liebste Komplizin.] # charEmoji=grin
    ~ end = "friends"
    NPC: Ich war noch nie jemandes Liebste, ohne vorher die Beete zu machen.
-
-> MEI_THE_LANTERN

=== MEI_THE_LANTERN ===
CMD # startCutscene # cutscene_id=mei_the_lantern
CMD # changeBG=restaurant # duration=1
CMD # showNPC # emotion=smile
Narrator: Rote Vorhänge, Kerzenlicht. Die Nelke auf dem Tisch hat Mei schon günstiger gedreht.
NPC: Da bist du. Setz dich dahin, da ist das Licht besser. Nicht, dass du es nötig hättest. Ich bin jetzt still. # emotion=happy
NPC: Was hast du da hinterm Rücken? # emotion=surprised
{
- flower == "wild":
    Narrator: Du hältst ihr einen Arm voll Wiesenkerbel hin. Er rieselt aufs Tischtuch.
- flower == "roses":
    Narrator: Du hältst ihr Rosen hin, um die der Kellner außen herumgehen muss.
- flower == "pot":
    Narrator: Du hältst ihr ein Zitronenbäumchen hin, mit genau einer grünen Zitrone.
}
NPC: Das war für einen Kunden. Ich habe gesagt, das ist für einen Kunden. # emotion=surprised
Narrator: Ihre Hände suchen Arbeit. Die Serviette ist leider schon ein Kranich.
* [ID s8_q3_a Lass dir Zeit.]
    NPC: Die Schleife ist völlig falsch gebunden, weißt du das? # emotion=sad
    NPC: Wehe, du änderst was dran. # emotion=smile
* [ID s8_q3_b Hände, Mei.]
    NPC: Die kennen es nur andersherum. # emotion=sad
* [ID s8_q3_c $price_2 Sie auf die Wange küssen, solange sie wehrlos ist.] # action
    NPC: Das war ein Hinterhalt. Den müsste ich eigentlich melden. # emotion=flirty
    Narrator: Sie meldet ihn nicht. Sie hält ganz still, als säße da ein Schmetterling.
    NPC: Dafür habe ich überhaupt nichts getan. Das war auf einmal da. # emotion=surprised
    NPC: Und jetzt gib schon her, bevor ich noch Papier drum mache. # emotion=happy
- Narrator: Sie nimmt dein Geschenk. Sie dreht es nicht, zählt nichts nach und sieht sich keinen Stiel an.
NPC: Seit zehn Jahren reiche ich so was über die Theke. Ich dachte immer, die Leute tun nur so. # emotion=sad
NPC: Die tun gar nicht nur so. # emotion=happy
Narrator: Der Kellner fragt, ob er Wasser bringen soll. Sie bringt das Grünzeug vor ihm in Sicherheit.
NPC: Ich will dir dauernd was zurückgeben. Ich hätte ein Pfefferminz. Und ein halbes Knäuel Bast. # emotion=smile
* [ID s8_q4_a Du schuldest mir nichts.]
    NPC: Nein. Das ist ja das Schlimme. Wie eine Stufe, die fehlt, und man fällt weich. # emotion=sad
* [ID s8_q4_b Ich nehme den Bast.]
    NPC: Nichts da. Ich nehme gerade etwas an. Stör mich nicht. # emotion=happy
- Narrator: Ihr bestellt. Sie lässt dich einschenken. Sie sieht, dass das Glas zu voll wird, und schweigt, deutlich sichtbar.
{
- end == "love":
    NPC: Und was du vorhin geschrieben hast: ich auch. Ungefähr seit dem Rhododendron. # emotion=flirty
- end == "slow":
    NPC: Dann also Frühjahr. Ich grabe dich auch nicht aus, um nachzusehen. Nicht oft. # emotion=smile
- end == "friends":
    NPC: Also eine Bande. Du kriegst den guten Stuhl im Laden und jeden Umschlag zuerst zu sehen. # emotion=happy
}
Narrator: Draußen zieht sehr langsam ein Pony vorbei, mit zwei Menschen und einer Steckrübe.
CMD # endCutscene # progressPoints=100
NPC: Zurück von unserem Essen. Ich habe nichts nachgeschnitten. Es steht am falschen Platz, und ich lasse es.
NPC: Danke, {player_name}.
NPC: Das ist die ganze Nachricht. Ohne Vorschläge.
CMD # statusInactive=minutes:12
-> S09

=== S09 ===
CMD # statusOnline
NPC: Bist du wach? Notfall. Von der guten Sorte.
NPC: Es geht um Gerald.
NPC: Drei Wochen habe ich ihn nicht angefasst. Ich hatte ihn da oben vergessen. Man führt mich neuerdings aus.
NPC: Eben steige ich zum Staubwischen auf die Leiter, und die Seidenblüte ist runtergefallen.
NPC: Sie wurde geschubst.
Player: Nein.
NPC: Eine echte. Weiß, groß wie eine Untertasse. Sie blüht nur eine Nacht.
// Spoken: Ich sitze im dunklen Laden auf dem Boden und sehe einen Kaktus an. Und das Einzige, was daran nicht stimmt, ist, dass du fehlst. Komm her.
CMD # audio_message=mei_says_gerald
NPC: Fast hätte ich Lampe und Dünger geholt. Die Celloplatte lag schon auf.
NPC: Dann habe ich mich auf meine Hände gesetzt, und sie ging noch einen Zentimeter auf.
* [ID s9_q1_a Tu nichts. Ich komme.] # charEmoji=rocket
    NPC: Darin werde ich richtig gut.
* [ID s9_q1_b Trägt er noch die Fliege?] # charEmoji=joy
    NPC: Es ist die Nacht seines Lebens. Selbstverständlich.
-
{
- flower == "wild":
    NPC: Vorsicht an der Stufe, da wächst Wiesenkerbel. Deiner hat sich ausgesät. Auch bei Pawlak.
- flower == "roses":
    NPC: Kopf einziehen, über der Tür trocknen deine Rosen. Ich habe noch nie welche aufgehoben.
- flower == "pot":
    NPC: Vorsicht mit dem Bäumchen. Es hat jetzt zwei Zitronen, ganz ohne mein Zutun.
}
NPC: Komm sofort. Egal, was du anhast.
-> MEI_ONE_NIGHT

=== MEI_ONE_NIGHT ===
CMD # startCutscene # cutscene_id=mei_one_night
CMD # changeBG=florist_at_night # duration=1
CMD # showNPC # emotion=happy
Narrator: Im Laden brennt eine einzige Lampe. Alles riecht nach Vanille und kalter Luft.
NPC: Vier Jahre Cello, und er wollte bloß, dass ich mal rauskomme. # emotion=happy
* [ID s9_q2_a Er ist prachtvoll.]
    NPC: Nicht so laut, sonst hebt er ab. # emotion=flirty
* [ID s9_q2_b Ich weiß, wie er sich fühlt.]
    NPC: Braucht ewig und pikst? Nein, das bin ich. Du verwechselst uns. # emotion=smile
- Narrator: Ihr sitzt auf zwei umgedrehten Eimern. Hinter der Wand summt jemand im Lauch.
NPC: Ich soll eine Hochzeit machen, im Frühjahr. Nichts Protziges. Vierzig Möhren. # emotion=smile
NPC: Ich darf jemanden mitbringen. Der Stift lag schon auf dem Kärtchen, aber ich dachte, ich frage vorher. # emotion=flirty
Player: Du lernst dazu.
NPC: Spätblüher eben. Pst. Guck den Kaktus an. # emotion=happy
CMD # endCutscene # progressPoints=50
NPC: Im Morgengrauen ging sie zu, nach unserer Nachtwache. Ich habe nicht versucht, sie aufzuhalten.
{
- end == "love":
    NPC: Ich liebe dich. Zweimal pro Woche gießen.
- end == "slow":
    NPC: Es geht übrigens schon was auf. Ich erwähne es nur.
- end == "friends":
    NPC: Es liegt ein neuer Umschlag unter der Tür. Diesmal mit Radieschen. Bandentreffen um vier.
}
NPC: Bis Donnerstag. # playerEmoji=(heart,choose_right_emoji)(wave,choose_wrong_emoji)
CMD # statusOffline
-> END
