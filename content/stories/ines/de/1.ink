// Der Herzog und der Kater
VAR player_name = ""
VAR character_name = ""
VAR character_name_short = ""
VAR life = ""
VAR pick = ""
VAR told = ""
-> S01

=== S01 ===
CMD # statusOnline
NPC: Guten Abend. Ich betrachte seit einiger Zeit dein Bild.
NPC: Da ist jemand mit einem Filter drübergegangen, aber die Substanz ist gut.
* [ID s1_q1_a Wie lang ist einige Zeit?] # charEmoji=blush
    NPC: Zwanzig Minuten. Für mich ist das ein flüchtiger Blick.
* [ID s1_q1_b Sei vorsichtig. Ich bin größtenteils Firnis.] # charEmoji=relaxed
    NPC: Das sind alle. Er geht ab, mit Geduld und etwas Spucke.
    NPC: Das ist ein Fachbegriff. Wir nehmen wirklich welche.
- NPC: Ich bin Ines. Ich reinige Gemälde in der Stadtgalerie.
CMD # image=photo_1
NPC: So lebhaft bin ich selten. Ein Tourist hatte mich gerade gefragt, wo denn die guten hängen. # playerEmoji=(heart_eyes,choose_right_emoji)(art,choose_wrong_emoji)
NPC: Darf ich dir etwas zeigen, das noch niemand gesehen hat? Bei Fremden fällt mir das leichter.
Player: Bitte.
NPC: Du kennst den Eisernen Herzog. Van Aalst, 1641. Er ist auf dem Geldschein und auf der Keksdose.
NPC: „Der Blick, der den Hafen hielt.“ Man führt Kinder hin, damit sie sich fürchten.
NPC: Im Januar kam er zu mir, nur zum Abstauben. Neben dem Ohr schimmerte etwas Rötliches durch.
NPC: Ich hielt es für Rost.
CMD # image=painting_half_cleaned
NPC: Ich habe etwas länger weitergemacht, als ich sollte. # playerEmoji=(scream,choose_right_emoji)(joy,choose_wrong_emoji)
* [ID s1_q2_a Das ist eine Katze.] # charEmoji=pets
    NPC: Ein Kater. Danke. Ich brauchte jemanden, der es ausspricht.
* [ID s1_q2_b So gut sah er noch nie aus.] # charEmoji=joy
    NPC: Es ist derselbe Ausdruck. Darüber komme ich nicht hinweg. Man musste gar nichts ändern.
- NPC: Der Herzog liegt obenauf. Sehr dünn, in Eile gemalt, ein Bart und etwas Rosa. Er löst sich wie ein Hauch.
NPC: Die Augen hat niemand übermalt.
NPC: Der Blick, der den Hafen hielt, gehört einem Kater, der eine Motte gesehen hat.
Player: Wer weiß davon?
NPC: Du. Ich hänge ein Tuch über ihn und sage, er ruht.
NPC: Am Ersten muss er zurück an die Wand. Der Minister kommt. Es wird eine Trompete geben.
NPC: Und er ist genau halb und halb.
* [ID s1_q3_a Wie lange ist er schon so?] # charEmoji=eyes
    NPC: Seit März.
    NPC: Ich komme herein. Ich mische mein Lösungsmittel. Ich sehe ihn an, bis es fünf ist.
* [ID s1_q3_b Und in welche Richtung machst du weiter?] # charEmoji=sceptical
    NPC: Ja. Das frage ich mich seit März, jeden Tag, bis es fünf ist.
- NPC: Ich kann den Herzog wieder hinmalen. Es gibt Fotos, niemand würde es merken. Oder ich mache weiter, und er ist für immer fort.
NPC: Die erste Regel meines Berufs lautet: Tu nichts, was sich nicht rückgängig machen lässt.
NPC: Ich fand das immer eine schöne Regel. Ich habe sie recht großzügig angewendet.
Player: Wie großzügig?
NPC: Ich wohne seit dreizehn Jahren möbliert und monatlich kündbar. Meine Bücher sind noch in den Kisten.
NPC: Verlobt war ich auch einmal. Mit Bleistift.
* [ID s1_q4_a Was ist aus der Verlobung geworden?]
    ~ life = "ask"
    NPC: Sie bat mich, einen Tag zu nennen. Ich bat um Zeit, mir die Tage anzusehen.
    NPC: Inzwischen hat sie zwei Kinder. Ich glaube, ich war kurz davor.
* [ID s1_q4_b Nicht zu wählen ist aber auch endgültig.] # charEmoji=open_mouth
    ~ life = "blunt"
    NPC: Das ist ein sehr unangenehmer Satz.
    NPC: Ich hänge ein Tuch darüber und sehe ihn mir später an.
* [ID s1_q4_c $price_1 Ich wäre gern etwas, das du nicht rückgängig machen kannst.] # charEmoji=flushed
    ~ life = "bold"
    NPC: Das ist leichtsinnig. Du sprichst mit einer Frau, die elf Lösungsmittel besitzt. # fillBar=choose_paid_price_1
    NPC: Ich müsste erst eine Probe machen. Man nimmt dafür immer eine Stelle, die man nicht sieht.
    Player: Wo ist die bei einem Gemälde?
    NPC: In der Ecke, unter dem Rahmen.
    Player: Und bei einem Menschen?
    NPC: Im Nacken. Ganz leicht. Dann wartet man ab, was mit der Farbe geschieht.
- NPC: Sieh ihn eine Minute lang an. Nach der Uhr. Dann sag mir, was du zuerst nicht gesehen hast.
CMD # pause=5
* [ID s1_q5_a Der Kater ist mit mehr Liebe gemalt.] # charEmoji=pets
    NPC: Ja. Jedes Schnurrhaar ist eine Entscheidung. Den Herzog hat man hinter sich gebracht.
* [ID s1_q5_b Das war keine Minute.] # charEmoji=watch
    NPC: Nein. Eine echte hält niemand aus. Ich wollte sehen, ob du es merkst.
- NPC: Heute Nacht habe ich das Röntgengerät. Ich möchte wissen, wer einem Kater eine Halskrause umlegt.
NPC: Es hilft mir nicht, mich zu entscheiden. Aber es ist eine wunderbare Art, es nicht zu tun. # playerEmoji=(face_with_monocle,choose_right_emoji)(wink,choose_wrong_emoji)
CMD # statusInactive=minutes:2
-> S02

=== S02 ===
CMD # statusOnline
NPC: Ich laufe seit dem Morgengrauen am Hafen auf und ab, die Röntgenbilder unter dem Arm.
CMD # image=photo_2
NPC: Das hat ein Fischer aufgenommen. Er meinte, ich sähe aus, als wäre mir ein Geist begegnet, und zwar ein netter. # playerEmoji=(blush,choose_right_emoji)(open_mouth,choose_wrong_emoji)
NPC: Unter der Halskrause steht etwas.
Player: Was denn?
NPC: „Marmelade, neun Jahre alt. Gemalt von Neeltje.“
NPC: Im Archiv habe ich sie gefunden. Neeltje Claes. Sie kommt ein einziges Mal vor, in Van Aalsts Haushaltsbuch, zwischen Kerzen und Schmalz.
NPC: Sie war seine Magd. Sie rieb ihm die Farben.
NPC: Dann bin ich mit der Taschenlampe durch den ganzen Van-Aalst-Saal gegangen, und jetzt sehe ich es überall.
* [ID s2_q1_a Was siehst du überall?] # charEmoji=eyes
    NPC: Die Augen. Auf allen guten Bildern. Derselbe kleine nasse Strich, von einer linken Hand.
* [ID s2_q1_b Sie hat auch die anderen gemalt.] # charEmoji=exploding_head
    NPC: Jedenfalls die Augen. Auf allen guten Bildern. Du bist schneller als vier Jahrhunderte.
- NPC: Er war Rechtshänder. Nach 1650 sehen seine Leute alle aus wie gekochte Eier. Die Forschung nennt das sein Spätwerk.
NPC: 1650 ist sie gestorben.
Player: Und warum liegt dann etwas über dem Kater?
NPC: Es gibt einen Brief. Der Herzog wollte sein Porträt früher abholen. Van Aalst hatte seit Ostern getrunken und nicht angefangen.
NPC: Vorzuweisen hatte er nur einen Kater.
NPC: Es ist das einzige Bild, das sie je signiert hat. Sie malte es an ihren Sonntagen.
NPC: Und damit hatte ich nicht gerechnet: Auch der Bart ist von einer linken Hand.
* [ID s2_q2_a Sie hat ihr eigenes Bild übermalt.] # charEmoji=broken_heart
    NPC: In einer Nacht. Um das Haus zu retten, nehme ich an. Sonst hätte sie mit den anderen auf der Straße gestanden.
* [ID s2_q2_b Er hat sie dazu gezwungen?] # charEmoji=rage
    NPC: Vielleicht. Oder sie hat es angeboten. Ich habe lange hingesehen, und die Farbe sagt es nicht.
- NPC: Aber sie hat eine Schicht Eiweiß dazwischengelegt. Das tat damals niemand. Darum geht er so anstandslos ab.
NPC: Sie hat dafür gesorgt, dass man es rückgängig machen kann.
NPC: Sie hat sich an meine Regel gehalten, {player_name}. Dreihundert Jahre bevor es eine Regel war.
Player: Vielleicht hat sie es für dich aufgehoben.
NPC: Sag so etwas nicht.
NPC: Ich dachte immer, die Regel bedeutet: damit man sich nie sicher sein muss.
NPC: Ich glaube, bei ihr hieß es: damit es jemand zu Ende bringt, der mutiger ist.
* [ID s2_q3_a Und da bist du.] # charEmoji=fitness
    NPC: Da bin ich. Sie muss so enttäuscht sein.
* [ID s2_q3_b Die Hälfte hast du geschafft. Das war kein Versehen.] # charEmoji=relaxed
    NPC: Nein. Man entfernt keinen halben Herzog aus Versehen.
    NPC: Im März gab es einen Nachmittag, an dem ich vor nichts Angst hatte. Dann war es fünf.
* [ID s2_q3_c $price_1 Erzähl mir von deinen Augen. Von wem sind die?] # charEmoji=heart_eyes
    NPC: Von meiner Großmutter, mit späteren Ergänzungen. # fillBar=choose_paid_price_1
    Player: Und meine?
    NPC: Darüber habe ich nachgedacht. Im linken sitzt ein kleines Licht, das niemand bestellt und niemand bezahlt hat.
    NPC: Ich glaube, das entstand an einem Sonntag.
    NPC: Ich habe von der Arbeit aufgesehen, um dir das zu schreiben. Beim Feueralarm tue ich das nicht.
- NPC: Aber du siehst, es ist schlimmer geworden. Der Herzog ist ja auch von ihr.
NPC: Nehme ich ihn ab, zerstöre ich eine Neeltje. Male ich ihn wieder hin, begrabe ich eine.
NPC: Ich habe es dem Direktor gesagt. Er hat sich in meinem Atelier auf den Boden gelegt. Von dort aus vertraut er ganz meinem Urteil.
NPC: Also habe ich entschieden, nicht zu entscheiden. Das machst du. Ich tue heute Nacht genau, was du sagst, und du bist schuld.
* [ID s2_q4_a Befrei den Kater. Den hat sie signiert.] # charEmoji=pets
    ~ pick = "half"
    NPC: Der Kater. Danke. Das wäre geklärt. Ich mische das Lösungsmittel.
* [ID s2_q4_b Lass es halb und halb. So war es ja wirklich.] # charEmoji=art
    ~ pick = "cat"
    ~ told = "half"
    NPC: Halb und halb. Danke. Das wäre geklärt. Ich hole den Firnis vom Regal.
* [ID s2_q4_c Gib den Herzog zurück, mit ihrem Namen darauf.] # charEmoji=crown
    ~ pick = "cat"
    ~ told = "duke"
    NPC: Der Herzog. Danke. Das wäre geklärt. Ich drücke schon das Rosa aus der Tube.
- NPC: Was für eine Wohltat, wenn es einem jemand sagt.
CMD # pause=4
NPC: Wie merkwürdig.
NPC: Ich habe den Pinsel in der Hand und bin wütend auf dich.
Player: Auf mich?
NPC: Du irrst dich. Du irrst dich so offensichtlich, dass ich nicht weiß, wie ich dich je mögen konnte.
NPC: Ich wusste gar nicht, dass ich eine Meinung habe. Sie lag unter deiner.
* [ID s2_q5_a Dann mach es auf deine Art.] # charEmoji=fitness
    NPC: Das habe ich vor. Sei jetzt bitte nicht großmütig, ich genieße das.
* [ID s2_q5_b Gut. Deshalb habe ich es gesagt.] # charEmoji=smirk
    NPC: Das ist entweder gelogen oder eine Technik. Ich sehe es mir später unter der Lampe an.
- NPC: Meine Uhr liegt zu Hause, es kann also nicht fünf werden. Du siehst es, wenn es trocken ist. # playerEmoji=(pray,choose_right_emoji)(sparkles,choose_wrong_emoji)
CMD # statusInactive=minutes:5
-> S03

=== S03 ===
CMD # statusOnline
NPC: Es ist trocken. Das hier bin ich am Abend der Tat.
CMD # image=photo_3
NPC: Vorher war ich essen, allein, wie vor einer Urteilsverkündung. Ich habe das Erste bestellt, was auf der Karte stand. # playerEmoji=(heart_eyes,choose_right_emoji)(wine_glass,choose_wrong_emoji)
NPC: Die Trompete ist um acht. Komm um halb acht. Du sollst es sehen, bevor es allen gehört.
Player: Ich werde da sein.
-> INES_UNVEILING

=== INES_UNVEILING ===
CMD # startCutscene # cutscene_id=ines_unveiling
CMD # changeBG=gallery # duration=1
CMD # showNPC # emotion=smile
Narrator: Der lange Saal ist leer. Ein Bild trägt ein Tuch. Sie sieht dich so lange an, dass der Bewegungsmelder das Licht ausmacht.
NPC: Ja. Besser als die Reproduktion. # emotion=smile
Narrator: An ihrem Handgelenk ist ein Fleck Katzenrot. Sie hat nicht versucht, ihn zu entfernen.
NPC: Bis drei habe ich nur dagestanden. Dann dachte ich: Sie hatte auch nur eine Nacht, und morgens musste sie die Öfen heizen. # emotion=sad
Narrator: Sie zieht das Tuch weg.
{
- pick == "cat":
    Narrator: Marmelade, neun Jahre alt, blickt aus seiner Halskrause wie ein geborener Feldherr. Du würdest ihm in jede Schlacht folgen.
    NPC: {told == "half":Halb und halb, hast du gesagt. So lebe ich seit März, und das wünsche ich keinem Kater.|Den Herzog, hast du gesagt. Und sie mit eigener Hand wieder darunter verstecken? Lieber esse ich die Wattestäbchen.} # emotion=smile
    NPC: Der Herzog ist jetzt in einem Einmachglas. Er ist fort, das war ich, und niemand kann ihn je zurückholen. # emotion=sad
    NPC: Mir war übel. Und dann war mir wie am ersten Ferientag. # emotion=happy
- else:
    Narrator: Ein halber Herzog, ein halber Kater, ein einziger Blick. In der Mitte verläuft eine Linie, fein wie ein Haar.
    NPC: Befrei den Kater, hast du gesagt. Und die Nacht abwaschen, in der sie das Haus gerettet hat? Es ist der tapferste Bart Europas. # emotion=smile
    NPC: Also habe ich da aufgehört, wo ich schon war. Nur diesmal mit Absicht. Mit dem harten Firnis. Die Dose war noch zu. # emotion=happy
    NPC: Was sie wollte und was sie musste. Ich glaube, so sehen die meisten Menschen aus. # emotion=smile
}
Narrator: Neben dem Rahmen glänzt ein neues Messingschild. NEELTJE CLAES, 1641. Es hängt nicht an einem Haken. Es ist in die Wand geschraubt.
NPC: Die Schrauben habe ich selbst hineingedreht. Mit Leim. # emotion=flirty
* [ID s3_q1_a Sie wäre stolz auf dich.]
    NPC: Sie würde sagen, das hat gedauert. Aber warten konnte sie. # emotion=sad
* [ID s3_q1_b Und was sagt der Direktor?]
    NPC: Er ist vom Boden aufgestanden. Man hat ihm gezeigt, was Katzenpostkarten einbringen. # emotion=happy
- Narrator: Weit weg spielt sich eine Trompete warm. Ines zieht einen Stift aus dem Haar. Es ist ein Permanentmarker.
NPC: Ich kaufe die jetzt. Ich kann nicht aufhören. Ich habe meinen Namen in alle meine Bücher geschrieben. Dafür musste ich sie auspacken. # emotion=smile
NPC: Ich würde gern einen Tag nennen. # emotion=flirty
Player: Wofür?
NPC: Nur für ein Abendessen. Aber nennen würde ich ihn gern. # emotion=smile
* [ID s3_q2_a Donnerstag.]
    NPC: Donnerstag. Ich habe mir die anderen nicht einmal angesehen. # emotion=happy
* [ID s3_q2_b Heute.]
    NPC: Das ist ja kaum noch ein Tag. Der hat schon angefangen. Ja. # emotion=surprised
* [ID s3_q2_c $price_2 Ihr den Arm hinhalten. „Schreib ihn hierhin.“] # action
    NPC: Das geht nicht mehr ab. Wochenlang nicht. Auch nicht mit Spucke. # emotion=flirty
    Narrator: Sie schiebt deinen Ärmel hoch, und weit oben am Arm, wo es niemand sieht, signiert sie.
    NPC: Bisher hatte ich nur Bücher. Die haben nie Gänsehaut bekommen. # emotion=happy
    Player: Und der Tag?
    NPC: Samstag. Aufs Handgelenk, anstelle einer Uhr. Einmal in der Woche geht sie richtig. # emotion=flirty
- Narrator: Sie schreibt ihn auf, wasserfest, und unterstreicht ihn, und dann gehen die Türen auf, und da steht der Minister.
CMD # endCutscene # progressPoints=50
NPC: Nach unserer halben Stunde im langen Saal sah der Minister sehr lange hin und sagte: „Ich habe immer gespürt, dass da etwas ist.“ Hat er nicht.
NPC: Eine Frau, die im zweiten Stock putzt, blieb länger als alle anderen. Sie las das Schild zweimal und sagte: „Gut so.“
NPC: Das ist die Kritik, die ich behalte.
{
- life == "ask":
    NPC: Ich habe meiner früheren Verlobten geschrieben, dass ich mich entschieden habe, und zwar dagegen. Sie dankt und sagt, das habe sie sich schon gedacht.
- life == "bold":
    NPC: Ich habe einen unbefristeten Mietvertrag unterschrieben. Und die Probe habe ich nicht vergessen. Ich habe die ganze Trompete lang deinen Nacken angesehen.
- else:
    NPC: Ich habe einen unbefristeten Mietvertrag unterschrieben. Der Vermieter bat mich, es noch einmal zu tun, damit seine Frau zusehen kann.
}
NPC: Außerdem habe ich mir einen kleinen Kater zugelegt. So etwas hält zwanzig Jahre, heißt es. # playerEmoji=(pets,choose_right_emoji)(heart,choose_wrong_emoji)
Player: Wie heißt er?
NPC: Herzog.
NPC: Er hat den Blick.
CMD # statusOffline
-> END
