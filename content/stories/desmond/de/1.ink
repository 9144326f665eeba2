// Einmal du, und ein bisschen
// Desmond schneidet seine Sätze zu weit und macht sie dann enger.
VAR player_name = ""
VAR character_name = ""
VAR character_name_short = ""
VAR room = ""
VAR coat = ""
-> S01

=== S01 ===
CMD # statusOnline
NPC: Guten Abend, mein Herz. Ich muss dich bitten, mich nicht zum Lachen zu bringen. Ich trage ein Jackett von 1994.
* [ID s1_q1_a Und wie bekommt man dich da raus?] # charEmoji=flushed
    NPC: Langsam, von hinten und mit einem Schuhlöffel.
* [ID s1_q1_b Dabei habe ich meinen besten Witz für einen Mann wie dich aufgehoben.] # charEmoji=pray
    NPC: Dann heb ihn noch ein wenig auf. Die Rückennaht hat Familie.
- NPC: Ich hatte mich gefragt, ob du, sofern der Abend des Dreißigsten dich frei fände und deine Neigungen überhaupt in Richtung Musik gingen, unter Umständen zu bewegen wärst
NPC: Nein. Das ist viel zu viel Stoff. Das mache ich enger.
NPC: Tanz mit mir.
Player: Das sitzt. Wo denn?
NPC: Auf dem Ball der Tuchhändler, im Grand. Ich tanze sehr gut, vom Ellbogen abwärts. In diesem Jackett bekommt man keinen Arm hoch.
CMD # image=photo_1
NPC: Da sind wir, das Jackett und ich. Größe fünfzig. Ich atme nicht. # playerEmoji=(heart_eyes,choose_right_emoji)(face_with_thermometer,choose_wrong_emoji)
Player: Du siehst großartig aus. Wie lange hältst du das durch?
NPC: Vier Minuten. Weniger, wenn jemand charmant wird.
Player: Du bist Schneider, Desmond, und du hast schöne Augen. Warum machst du dir kein neues?
NPC: Niemand kann am eigenen Rücken Maß nehmen, mein Herz. Man hebt einen Arm, schon ist man ein anderer. Dazu braucht es einen zweiten Menschen.
NPC: Der letzte hatte kalte Hände und ging nach Island. Also bin ich bei fünfzig geblieben. Man atmet in Gesellschaft eben nicht aus.
* [ID s1_q2_a Ich habe warme Hände und will nicht nach Island.] # charEmoji=flushed
    NPC: Sie sind mir auf deinem zweiten Bild aufgefallen. Ich wollte erst nach und nach auf sie zu sprechen kommen.
* [ID s1_q2_b Du hast seit 1994 nicht ausgeatmet? Dich müsste jemand küssen, schon wegen der Luft.] # charEmoji=hot_face
    NPC: Du sagst Dinge, die hält auf Dauer keine Naht aus.
* [ID s1_q2_c $price_1 Wenn du an meinem Bild Maß nimmst, wo bleibst du hängen?] # charEmoji=eyes
    NPC: Am Kragen. Da liegt ein Faden. Drittes Bild, linke Seite. # fillBar=choose_paid_price_1
    NPC: Ich habe bereits viermal nach diesem Faden gegriffen. Man stößt auf Glas.
    Player: Ich könnte näher kommen.
    NPC: Dann lass den Faden dran. Ich hänge inzwischen an ihm.
- Player: Aber irgendwann musst du doch ausatmen.
NPC: Zu Hause. Ich mache einen Knopf auf, und die Gardinen wehen.
CMD # pause=2
NPC: Ach je. Jetzt habe ich mich selbst zum Lachen gebracht.
NPC: Das war die Naht. Vom Kragen bis ganz unten. Ich gehe jetzt hinten auf wie eine Balkontür.
Player: Damit ist es entschieden. Du brauchst ein neues, und ich nehme bei dir Maß.
NPC: Das ist sehr lieb, mein Herz. Aber ich sage immer, es gibt keine falsche Figur, nur falsche Hosen. Ich habe das schon Bischöfen gesagt.
Player: Für den Satz hast du mein Herz bekommen. Stimmt er denn?
NPC: Er hat noch bei allen gestimmt, die ich mir angesehen habe.
Player: Das klingt, als hättest du dir jemanden nicht angesehen.
CMD # pause=3
NPC: In meinem Laden hängen neun Spiegel, mein Herz. Sie zeigen alle zur Kundschaft.
CMD # statusInactive=minutes:1
-> S02

=== S02 ===
CMD # statusOnline
NPC: Mein Herz, ich habe die Sache mit dem Ball noch einmal bedacht, und es will mir scheinen, angesichts der Samtpreise, der kurzen Tage und eines leichten Hustens, dass das alte Jackett, mit einem kleinen Umhang darüber, vollkommen
Player: Zu viel Stoff, Desmond.
CMD # pause=3
NPC: Ich habe Angst vor dem Maßnehmen.
Player: Vor mir?
NPC: Vor dir besonders. Ich hätte gern, dass du mich weiter für eine Fünfzig hältst.
Player: Größe oder Alter?
NPC: Mir wäre beides recht gewesen.
* [ID s2_q1_a Ich habe eine Schwäche für Männer, die ein bisschen nachgeben.] # charEmoji=flushed
    NPC: Diesen Satz habe ich ausgeschnitten. Ich trage ihn in der Brusttasche.
* [ID s2_q1_b Ich will keine Fünfzig. Ich will wissen, wie weit es um dich herum ist, damit ich meine Arme planen kann.] # charEmoji=pleading_face
    NPC: Ich bin dreiundsechzig, und für mich hat noch nie jemand einen Arm eingeplant.
- NPC: Mittags bin ich in den Park gegangen, um zur Vernunft zu kommen.
CMD # image=photo_2
NPC: Ich habe mir alle angesehen, die vorbeikamen. Keine einzige falsche Figur. Vierzehn Hosen. # playerEmoji=(joy,choose_right_emoji)(shopping,choose_wrong_emoji)
Player: Und der Hübsche im gelben Jackett?
NPC: Zu dem stand ich mit dem Rücken.
NPC: Nun gut. Wenn es sein muss, dann richtig, und dazu brauchst du die Worte. Ich sage sie vierzigmal in der Woche.
// Spoken: Die Arme hängen lassen. Geradeaus schauen. Und atme, mein Herz, als wäre sonst niemand im Raum.
CMD # audio_message=desmond_says_arms_down
NPC: „Die Arme hängen lassen. Geradeaus schauen.“ Zu mir hat diese Worte noch nie jemand gesagt.
* [ID s2_q2_a Ich sage sie dir. Mit den Lippen an deinem Kragen.] # charEmoji=hot_face
    NPC: Dann trage ich einen niedrigeren Kragen.
* [ID s2_q2_b Dann wird es Zeit, dass du sie von mir hörst. Ich habe dabei Absichten.] # charEmoji=flushed
    NPC: Mein Herz, dafür sind sie nicht geschnitten. Da muss ich wohl etwas Stoff zugeben.
* [ID s2_q2_c $price_1 Lass mich üben. Ich habe die Arme um ein Kissen. Sag mir, wie es geht.] # charEmoji=see_no_evil
    NPC: Grundgütiger. Stell dich dahinter. Was macht es für einen Eindruck? # fillBar=choose_paid_price_1
    Player: Verkrampft.
    NPC: Das sind sie anfangs alle. Nicht ziehen. Leg ihm die Wange zwischen die Schulterblätter und warte.
    Player: Macht man das so im Handwerk?
    NPC: Nein. So hätte ich es nur gern.
- NPC: Also Freitag. Fragt sich nur, wo. Ich habe zwei Zimmer über dem Laden, mit guten, dicken Vorhängen.
NPC: Oder im Blauen Anker, mitten in einem langsamen Stück. Ein Mensch, der beide Arme um einen anderen legt. Man könnte uns für Tänzer halten.
* [ID s2_q3_a Bei dir. Ich teile dich nicht mit einer Trompete.] # charEmoji=flushed
    ~ room = "home"
    NPC: Ich drehe die Schneiderpuppen zur Wand.
* [ID s2_q3_b Im Blauen Anker. Sollen sie dich ansehen. Ich habe es auch vor.] # charEmoji=cold_sweat
    ~ room = "club"
    NPC: Ich habe mich gerade beim Einatmen ertappt.
- NPC: Um neun, mein Herz. Bis dahin esse ich nichts.
Player: Du isst ordentlich zu Abend, mit Nachtisch. Ich will, dass du vollzählig bist.
NPC: Mit Nachtisch. # playerEmoji=(heart,choose_right_emoji)(cake,choose_wrong_emoji)
CMD # statusInactive=minutes:2
-> S03

=== S03 ===
CMD # statusOnline
NPC: Es ist fünf vor neun, und ich hatte Nachtisch.
Player: Gut. Ich bin an der Ecke. Wie geht es dir?
NPC: Aufrecht. Sollte es eine größere Zahl werden, wäre ich dankbar, wenn du sie leise sagst.
* [ID s3_q1_a Ich flüstere sie dir ins Ohr. Das kann dauern.] # charEmoji=flushed
    NPC: Dann hoffe ich auf Nachkommastellen.
* [ID s3_q1_b Je mehr von dir da ist, desto länger darf ich dich halten.] # charEmoji=pleading_face
    NPC: Es ist noch Nachtisch da, mein Herz. Mir bleiben vier Minuten.
- -> DESMOND_ONE_EMBRACE

=== DESMOND_ONE_EMBRACE ===
CMD # startCutscene # cutscene_id=desmond_one_embrace
{
- room == "home":
    CMD # changeBG=living_room # duration=1
    CMD # showNPC # emotion=smile
    Narrator: Zwei Zimmer über einem Laden, eine Lampe, und das Grammofon spielt etwas Langsames. Er steht auf dem Teppich, das Maßband um den Hals, wie ein Mann, der 1900 fotografiert wird.
- else:
    CMD # changeBG=jazz_club # duration=1
    CMD # showNPC # emotion=smile
    Narrator: Der Blaue Anker, ein langsames Stück, ein Dutzend Paare. Mitten auf der Tanzfläche steht er, das Maßband um den Hals, wie ein Mann, der 1900 fotografiert wird.
}
NPC: Guten Abend, mein Herz. Die Weste muss ich leider anlassen. Sie ist tragend. # emotion=smile
* [ID s3_q2_a Ich starre nicht, mein Herz. Ich nehme Maß.]
    NPC: So fühlt sich das also an. Das mache ich seit fünfundvierzig Jahren mit den Leuten. Man müsste ihnen einen Stuhl anbieten. # emotion=smile
* [ID s3_q2_b Einmal um ihn herumgehen, langsam.] # action
    Narrator: Er ist um zehntausend Menschen herumgegangen. Dass es in der Mitte so warm ist, hat ihm nie jemand gesagt.
- NPC: Hier ist das Maßband. Es ist ein sehr ehrliches Maßband. Das macht mir ja Sorgen. # emotion=sad
Narrator: Du nimmst es ihm vom Hals, rollst es auf und steckst es in deine eigene Tasche.
NPC: Ich glaube, das brauchst du noch. # emotion=surprised
Player: Die Arme hängen lassen. Geradeaus schauen.
Narrator: Du legst von hinten die Arme um ihn. Über dem dritten Knopf treffen sich deine Finger gerade so. Er atmet nicht.
* [ID s3_q3_a So bleiben und warten.] # action
    Narrator: Du hast nichts anderes vor. Das scheint ihm langsam klar zu werden, eine Rippe nach der anderen.
* [ID s3_q3_b Atme, Desmond. Das bin nur ich.]
    NPC: Mein Herz, was heißt denn hier „nur“. Das ist ja das Schwierige. # emotion=flirty
- Narrator: Er atmet aus. Es dauert erstaunlich lange. Manches davon war seit 1994 da drin.
Narrator: Deine Finger treffen sich nicht mehr. Dazwischen ist eine Lücke, ungefähr eine Hand breit, und sie ist warm.
NPC: Und? Leise, wenn es geht. # emotion=surprised
Player: Einmal ich. Und ein bisschen.
NPC: Das ist keine Zahl. # emotion=surprised
* [ID s3_q4_a Es ist meine Lieblingszahl.]
    NPC: Dreißig Jahre halte ich die Luft an. Wegen ein bisschen. # emotion=happy
* [ID s3_q4_b Ihn in den Nacken küssen.] # action
    NPC: Das auch nicht. Ich hätte es trotzdem gern im Buch. # emotion=happy
- Narrator: Er dreht sich in deinen Armen um, was ihm noch kein Maßband erlaubt hat, und küsst dich. Alles Handarbeit. Du findest die Stelle nicht, an der es anfängt.
Narrator: Dann hebt er einen Arm, ganz hinauf, so hoch es geht, und du drehst dich darunter durch. Er sieht den Arm an, als hätte ihn jemand aus Island zurückgeschickt.
CMD # endCutscene # progressPoints=50
NPC: Du bist mit meinem Maßband in der Tasche nach Hause gegangen, mein Herz. Ich habe es gesehen und geschwiegen.
* [ID s3_q5_a Ich trage es gerade. Sonst nichts.] # charEmoji=hot_face
    NPC: Es ist anderthalb Meter lang, mein Herz. Ich rechne, seit ich das gelesen habe.
* [ID s3_q5_b Dann musst du es dir holen. Es steckt in einer sehr tiefen Tasche.] # charEmoji=flushed
    NPC: Ich kenne jede Tasche, die je genäht wurde, und werde so tun, als kennte ich keine.
- NPC: Ich wollte dich ins Buch eintragen, aber dafür gibt es keine Zahl. Also habe ich es gleich auf den Samt gezeichnet.
CMD # image=chalk_measure
NPC: Brustumfang: eine Umarmung und ein bisschen. Heute Nacht schneide ich zu. # playerEmoji=(heart_eyes,choose_right_emoji)(art,choose_wrong_emoji)
NPC: Es wird passen, mein Herz. In fünfundvierzig Jahren habe ich nichts genäht, was nicht gepasst hätte.
CMD # statusInactive=minutes:2
-> S04

=== S04 ===
CMD # statusOnline
NPC: Mein Herz, heute ist der Neunundzwanzigste, und der Anstand gebietet mir, zu erwähnen, falls du in puncto Schuhe schon etwas unternommen haben solltest, dass infolge von Umständen, deren Klärung noch andauert
Player: Zu viel Stoff.
NPC: Genau das ist das Problem.
NPC: Es ist fertig, und es ist riesig. Ich stehe darin wie die Stange im Zelt.
Player: Das würde ich gern sehen.
NPC: Bitte. Geh ans Fenster.
NPC: Ich bin jede Naht durchgegangen. Ich habe genau nach Maß geschnitten. Einmal du, und ein bisschen.
Player: Kannst du es nicht enger machen?
NPC: Enger machen kann ich alles. Aber ich bin ins Grübeln gekommen.
NPC: Manchmal legt man die Arme um jemanden und nimmt dabei an jemand anderem Maß. Ich habe das selbst schon getan. Ich dachte, vielleicht gibt es da jemanden, der größer ist.
* [ID s4_q1_a In meinen Armen war sonst niemand. Da war gar kein Platz.] # charEmoji=pleading_face
    NPC: Stimmt. Jetzt, wo du es sagst, es kam mir ausgebucht vor.
* [ID s4_q1_b Ich weiß, wen ich da gehalten habe. Er roch nach Kreide und hatte Nachtisch.] # charEmoji=flushed
    NPC: Zweimal Nachtisch. Ich wollte es nicht erwähnen.
* [ID s4_q1_c $price_2 Lass es an. Dreh einen von deinen Spiegeln um und sag mir, was du siehst.] # charEmoji=cold_sweat
    NPC: Die sind sehr schwer, mein Herz, und es ist fast Mitternacht. Einen Moment. # fillBar=choose_paid_price_2
    CMD # pause=3
    NPC: Hier steht ein Mann mit sehr viel Samt. Der oberste Knopf ist offen.
    Player: Sei ehrlich zu ihm. Er ist Kundschaft.
    NPC: Seine linke Schulter sitzt etwas tiefer als die rechte.
    NPC: Ganz reizend. Das hat mir nie jemand gesagt.
- Player: Hast du deine Zeichnung noch?
NPC: Sie liegt vor mir. Brustumfang: eine Umarmung.
Player: Wie viele Leute sind da drauf?
CMD # pause=4
NPC: Ach, mein Herz.
NPC: Es ist nicht zu groß. Es ist halb leer.
Player: Welche Hälfte ist meine?
NPC: Die linke. Die habe ich doppelt gefüttert und hätte dir nicht sagen können, warum.
* [ID s4_q2_a Dann mach es keinen Stich enger. Ich komme als andere Hälfte.] # charEmoji=heart_eyes
    ~ coat = "one"
    NPC: Wir beide? In einem Jackett? Auf dem Ball der Tuchhändler?
    Player: Ich nehme den linken Ärmel.
    NPC: Du müsstest mich schon sehr gernhaben. Es gibt nur die eine Knopfreihe.
    Player: Kann man darin überhaupt tanzen?
    NPC: Allein nicht. Zu zweit vielleicht.
* [ID s4_q2_b Schneid es durch. Ich will die Hälfte tragen, in der meine Arme waren.] # charEmoji=sob
    ~ coat = "two"
    NPC: Ich bin noch nie mit der Schere an ein fertiges Stück gegangen. Wie ich sehe, habe ich sie schon in der Hand.
    Player: Brauchst du nicht meine Maße?
    NPC: Mein Herz. Die habe ich seit deinem ersten Bild.
    Player: Alle?
    NPC: Für Überraschungen habe ich Platz gelassen.
- NPC: Dann morgen um acht, auf der Treppe vom Grand. Du erkennst mich. Ich bin der, der ausatmet.
CMD # statusInactive=minutes:3
-> S05

=== S05 ===
CMD # statusOnline
{
- coat == "one":
    NPC: Du bist seit vier Minuten weg.
    Player: Ich bin an der Bar und hole uns Punsch. Ich kann dich von hier aus sehen.
    NPC: Ich weiß, mein Herz. Aber links zieht es.
- else:
    NPC: Guten Morgen, mein Herz. Der Laden ist seit einer Stunde offen. Ich habe meine Hälfte noch an.
    Player: Ich habe in meiner geschlafen.
    NPC: In Samt? Dann ist ja der ganze Flor zerdrückt. Wie mich das freut.
}
CMD # image=photo_3
NPC: Das ist aus dem großen Spiegel im Grand. Ich wollte gar nicht hinsehen. Ich ging nur mit dir vorbei, und da war er, neben dir, und lachte.
NPC: Mir ist noch nie eine falsche Figur begegnet, mein Herz. Jetzt darf ich es sagen. Ich habe sie mir alle angesehen.
* [ID s5_q1_a Das hätte ich dir gleich sagen können. Ich hatte den Beweis im Arm.] # charEmoji=flushed
    NPC: Dann ruht das Verfahren. Wenn ich darf, an deiner Schulter.
* [ID s5_q1_b Den will ich noch jahrelang ansehen.] # charEmoji=blush
    NPC: Lass dir Zeit. Er hat gemerkt, dass er es mag.
- NPC: Und ich möchte sagen, dass du mir gefehlt hast, sobald du meinen Arm losgelassen hattest, und, wenn ich es recht bedenke, auch schon etliche Jahre vorher, und dass mir, selbst wenn jede Kapelle dieser Stadt bis zum Morgen spielte, immer noch zu früh Schluss wäre, und dass ich dich liebe
Player: Zu viel Stoff?
NPC: Nein. Den lasse ich so. Da ist noch Platz drin.
{
- coat == "one":
    NPC: Gerade hat mich ein Herr gefragt, ob die andere Hälfte hier noch frei ist.
    Player: Und was hast du gesagt?
    NPC: Dass das eine Maßanfertigung ist.
- else:
    Player: An meiner ist ein Knopf zu viel, unten an der Seite. Der ist für gar nichts.
    NPC: Das Knopfloch habe ich. Es ist für kalte Abende. Man knöpft uns zwei damit zu.
    Player: Mir ist jetzt schon kalt.
    NPC: Dann beeil dich, mein Herz. Ich bin völlig aufgeknöpft.
}
CMD # statusOffline
-> END
