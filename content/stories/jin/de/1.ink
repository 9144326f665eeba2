// Ein Umschlag
VAR player_name = ""
VAR character_name = ""
VAR character_name_short = ""
VAR mina = ""
VAR pick = ""
-> S01

=== S01 ===
CMD # statusOnline
NPC: Meine Damen und Herren, ein Match! Nicht tippen. Tippen ist für Leute, die nichts im Ärmel haben.
NPC: Dein Telefon klingelt in drei, zwei,
-> JIN_PICK_ONE

=== JIN_PICK_ONE ===
CMD # startCutscene # cutscene_id=jin_pick_one # type=cutscene_call_start
CMD # changeBG=cafe # duration=1
CMD # showNPC # emotion=flirty
Narrator: Ein Cafétisch, zwei Hände und, ein ganzes Stück dahinter, ein Mann.
NPC: Wir sind uns noch nie begegnet, richtig? Sag es dem Publikum. Es gibt kein Publikum. Nenn mir eins davon: den Mond, einen Schlüssel, eine Rose. # emotion=smile
* [ID s1_q1_a Den Mond.]
    Narrator: Er hebt die Zuckerdose an. Darunter liegt ein versiegelter Umschlag. DU WIRST DEN MOND WÄHLEN.
* [ID s1_q1_b Einen Schlüssel.]
    Narrator: Er bricht ein Brötchen auf. Darin steckt ein versiegelter Umschlag. DU WIRST DEN SCHLÜSSEL WÄHLEN.
* [ID s1_q1_c Eine Rose.]
    Narrator: Er winkt einen Kellner heran, der seufzt und ihm einen versiegelten Umschlag reicht. DU WIRST DIE ROSE WÄHLEN.
- NPC: Danke! Danke. Aber bitte, ich bin doch auch nur ein Wunder. # emotion=happy
Narrator: Er verbeugt sich. Zwei weitere Umschläge rutschen ihm aus dem Jackett und in die Butter.
NPC: Und damit ist unsere Sendezeit leider um. # emotion=surprised
CMD # endCutscene # type=cutscene_call_end # progressPoints=50
NPC: Dieser Anruf hat nie stattgefunden. Jin, sechs Abende pro Woche im Alhambra. Schau lieber hierher. Ich habe mich sogar umgezogen.
CMD # image=photo_1
NPC: Ablenkung! # playerEmoji=(heart_eyes,choose_right_emoji)(crystal_ball,choose_wrong_emoji)
Player: Es waren drei Umschläge.
NPC: Dafür kann ich aus dem Zirkel fliegen. Wir haben eigens eine Falltür.
NPC: Das nennt man Hintertürchen. Drei Antworten, drei Umschläge. Du siehst immer nur den, der stimmt.
NPC: Egal, was du tust, ich habe es so gewollt! Zweitausend Vorstellungen und kein einziger Irrtum. Steht auf dem Plakat.
NPC: Das klappt bei allem. Frag mich, ob ich Oliven mag.
Player: Magst du Oliven?
NPC: Magst DU welche?
* [ID s1_q2_a Ich liebe sie.] # charEmoji=yum
    NPC: Ich wusste es. Bei mir im Kühlschrank steht ein Glas mit deinem Namen drauf.
* [ID s1_q2_b Ich finde sie furchtbar.] # charEmoji=nauseated_face
    NPC: Ich wusste es. Widerliche Dinger. Mir kommt keine ins Haus.
- NPC: Siehst du? Seelenverwandt. Funktioniert immer.
NPC: Für heute Abend habe ich drei Tische reserviert, falls ich jemanden kennenlerne. Ich habe auch zwei Wohnungen, so ein bisschen.
* [ID s1_q3_a Aber was magst du denn wirklich?] # charEmoji=face_with_raised_eyebrow
    NPC: Was für eine unanständige Frage. Und das vor den Tauben.
* [ID s1_q3_b Da musst du ja dauernd absagen.] # charEmoji=sweat_smile
    NPC: Ich komme zu kaum etwas anderem. Ich duze mich mit jedem Wirt, bei dem ich noch nie gegessen habe.
* [ID s1_q3_c $price_1 Und was steht im Umschlag für „Ich mag dich“?] # charEmoji=flushed
    NPC: Den gibt es! Gutes Jackett, innen links. Ganz vergilbt, den hat noch nie jemand gebraucht. # fillBar=choose_paid_price_1
    NPC: „DU WIRST SAGEN, DASS DU MICH MAGST.“ Danke! Danke!
    NPC: Darunter steht noch was, mit Bleistift. „BIST DU SICHER?“
    Player: Ich bin sicher.
    NPC: Dann bin ich mit meinem Briefpapier am Ende.
- NPC: Nun zu dem Grund, aus dem ich euch alle hier versammelt habe. Es ist etwas passiert, und ich komme nicht dahinter, wie es geht.
NPC: Mein Finale ist die Herz Sieben. Seit sechs Jahren dieselbe Karte. Sie wohnt in einem verschlossenen Kästchen.
NPC: Am Dienstag drehe ich sie um, vor neunhundert Leuten.
CMD # image=playing_card
NPC: Da fehlt ein Herz. # playerEmoji=(open_mouth,choose_right_emoji)(eyes,choose_wrong_emoji)
NPC: Nicht abgekratzt. Wo es war, ist eine kleine gestrichelte Linie.
NPC: Ich sage: „Und DAS Herz geht an die Dame im ersten Rang!“, und kriege Applaus. Ich habe für alles ein Hintertürchen.
NPC: Aber ich war es nicht, {player_name}.
Player: Wer kommt noch an das Kästchen?
NPC: Nur Mina, meine Bühnenmeisterin. Aber die macht sich nichts aus Zauberei. Sie kennt sie von der Seite.
NPC: Am Mittwoch waren es noch fünf.
NPC: Heute vier.
* [ID s1_q4_a Das ist ein Countdown.] # charEmoji=watch
    NPC: Bis Montag. Was ist am Montag? Am Montag habe ich drei Sachen vor.
* [ID s1_q4_b Da stiehlt dir jemand das Herz. In Raten.] # charEmoji=heart
    NPC: Das ist sehr gut. Das sage ich auf der Bühne, und zwar ohne dich zu erwähnen.
- NPC: Da macht jemand einen Trick mit mir, und ich weiß nicht, wie er ausgeht.
NPC: Es ist grauenvoll. Geht euch das allen so? Und dafür ZAHLT ihr?
NPC: Bleib in der Nähe. Könnte sein, dass ich jemanden aus dem Publikum brauche. # playerEmoji=(crystal_ball,choose_right_emoji)(wink,choose_wrong_emoji)
CMD # statusInactive=minutes:2
-> S02

=== S02 ===
CMD # statusOnline
NPC: Noch zwei Herzen. Ich bin Mina nach Hause gefolgt, in wechselnden Hüten.
CMD # image=photo_2
NPC: Hier verschmelze ich mit der Umgebung, zwischen zwei Hüten. Sie hat „Nacht, Jin“ gesagt und sich nicht mal umgedreht. # playerEmoji=(joy,choose_right_emoji)(sunglasses,choose_wrong_emoji)
NPC: Da habe ich sie gefragt. Es war das letzte Mittel.
NPC: Sie steckt dahinter. Es sind sieben verschiedene Karten. Sie hat sie drucken lassen. Sie tauscht sie einfach aus.
NPC: Das ist ALLES. Das ist der ganze Trick. Und ich schlafe vier Nächte nicht.
Player: Hat sie gesagt, warum?
NPC: Es ist ihre Kündigung, sagt sie. Am Montag geht sie.
NPC: Im März hat sie es mir schon mal mit Worten gesagt. Ich habe „Ich wusste, dass du das sagst!“ gerufen und ihr eine Abschiedskarte aus dem Ohr gezogen.
NPC: Und dann ist mir die mit „Schön, dass du bleibst“ aus dem Ärmel gefallen.
* [ID s2_q1_a Autsch.] # charEmoji=grimacing
    NPC: Es gab noch eine dritte, falls sie schwanger ist.
* [ID s2_q1_b Ein Hintertürchen, falls deine beste Freundin geht.] # charEmoji=pleading_face
    NPC: Mit Anstecknadel. Ich dachte, das rührt sie.
- NPC: Acht Jahre arbeiten wir zusammen. Außer mir weiß nur sie, wo ich die Tauben habe.
NPC: Sie sagt: „Ich wollte nur wissen, auf welche Karte du gehofft hast.“
NPC: Und ich sage: „Na, auf die, die du
NPC: Dann habe ich ihr Gesicht gesehen und nicht weitergeredet.
Player: Auf welche hast du denn gehofft?
NPC: Ich weiß es nicht. Das gehört jetzt nicht zur Nummer. Ich habe nachgesehen, und da drin sind lauter Umschläge.
NPC: Ich glaube, wer auf alles vorbereitet ist, muss nichts wollen. Sehr erholsam. Man ist quasi ein Hotel.
* [ID s2_q2_a Wann hast du zuletzt einfach geraten? Ohne Netz?]
    NPC: Mit neun. Schulfest. Eine Karte, kein Hintertürchen. Ich frage meinen Vater: „Ist DAS deine Karte?“
    NPC: Und er sagt: „Nein.“
* [ID s2_q2_b Wer hat dir beigebracht, dass man nicht danebenliegen darf?] # charEmoji=hugging_face
    NPC: Niemand. Es war bloß ein Schulfest. Ich war neun. Ich frage meinen Vater: „Ist DAS deine Karte?“
    NPC: Und er sagt: „Nein.“
- NPC: Er ist ein ehrlicher Mann. Er ist beim Eichamt. Es war nicht seine Karte.
NPC: Ich höre heute noch die Stühle.
* [ID s2_q3_a Er hätte doch einfach Ja sagen können.] # charEmoji=rage
    NPC: Das denke ich seit neunzehn Jahren. Aber dann hätte ich nie gewusst, ob es stimmt.
    NPC: Oh. Das mache ich mit allen so, oder? Ich sage einfach Ja.
* [ID s2_q3_b Wie war die Sekunde, bevor er geantwortet hat?] # charEmoji=sparkles
    NPC: Oh, das war die beste Sekunde meines Lebens.
    NPC: Das hatte ich ganz vergessen. Ich dachte, vielleicht kann ich wirklich zaubern.
* [ID s2_q3_c $price_1 Du bist mir mit der falschen Karte lieber als alle anderen mit der richtigen.] # charEmoji=heart
    NPC: Dann musst du wissen, wo ich die Tauben habe. Fünf in den Frackschößen. # fillBar=choose_paid_price_1
    NPC: Und Pamela, zu Hause, auf dem guten Kissen. Sie ist in acht Jahren nicht ein Mal aus dem richtigen Hut gekommen.
    Player: Und du hast sie behalten?
    NPC: BEHALTEN? Ich habe zweimal das Programm um sie herumgebaut! Sie ist mir die Liebste. Ich habe mich nie gefragt, warum.
    NPC: So ist das also, wenn man Pamela ist.
- NPC: Ich muss bis Montag etwas tun. Was tue ich? Gib mir eine Möglichkeit. Auf keinen Fall drei.
* [ID s2_q4_a Sag Mina, du willst, dass sie bleibt. Auch wenn sie geht.] # charEmoji=fitness
    ~ mina = "stay"
    NPC: Und im anderen Ärmel nichts.
    NPC: Ja. Das ist es. Ich habe gespürt, wie es reinging, wie ein Splitter. Ich will, dass sie bleibt.
* [ID s2_q4_b Frag sie, was sie will. Und dann freu dich echt, oder sei echt traurig.] # charEmoji=relaxed
    ~ mina = "ask"
    NPC: Einfach reagieren. Live. Mit dem eigenen Gesicht.
    NPC: Ich weiß nicht, was es dann macht. Es war noch nie allein draußen.
- NPC: Und ich ändere das Finale. Eben entschieden. Mir ist schlecht, gehört das zum Entscheiden?
NPC: Ein Umschlag. Er hängt den ganzen Abend über der Bühne, wo ihn jeder sieht. Ein Mensch aus dem Publikum. Freie Wahl.
NPC: Ich schreibe auf, was du sagen wirst, weil ich dich kenne. Das ist der ganze Trick.
Player: Und wenn du danebenliegst?
NPC: Dann liege ich vor neunhundert Leuten daneben, und das Plakat muss neu gedruckt werden.
NPC: Sonntag. Reihe drei. Sag mir vorher nichts, und wehe, du bist nett.
NPC: Wenn es nicht deine Karte ist, sag Nein. Versprich es.
* [ID s2_q5_a Versprochen.] # charEmoji=heart
    NPC: Danke. So etwas Beängstigendes hat mir noch nie jemand geschenkt.
* [ID s2_q5_b Ich werde streng sein wie das Eichamt.] # charEmoji=sunglasses
    NPC: Das kommt übrigens auch. Ich habe ihn angerufen. Er hat gefragt, wie man da parkt.
- NPC: Zwei von den drei Tischen habe ich abgesagt. Bitte genau hinsehen: Der Zauberer weiß zu keinem Zeitpunkt, was er tut. # playerEmoji=(four_leaf_clover,choose_right_emoji)(scream,choose_wrong_emoji)
CMD # statusInactive=minutes:5
-> S03

=== S03 ===
CMD # statusOnline
NPC: Sonntag. Die Karte ist leer. Nur noch die Sieben in der Ecke, und keiner weiß, sieben was.
{
- mina == "stay":
    NPC: Ich habe es ihr gesagt. „Ich will, dass du bleibst“, und dann die Taschen umgedreht. Das hat eine Viertelstunde gedauert, es war ein Kaninchen dabei.
    NPC: Sie geht trotzdem. Es ist eine Tournee, eine großartige Stelle. Aber sie hat geweint und gesagt, mehr wollte sie gar nicht mitnehmen.
- mina == "ask":
    NPC: Ich habe sie gefragt. Es ist eine Welttournee, davon träumt sie seit Jahren. Und mir ist das Gesicht einfach abgefallen. Ich habe geheult. In der Requisite.
    NPC: Sie sagt, das war meine beste Nummer überhaupt. Sie geht trotzdem. Weihnachten kommt sie wieder.
}
NPC: Ich habe also etwas gewollt und nicht gekriegt. Und siehe da, ich bin noch hier. Tadaa.
CMD # image=photo_3
NPC: Noch fünf Minuten. Das Jackett fällt so komisch, wenn nichts drin ist. # playerEmoji=(heart_eyes,choose_right_emoji)(crystal_ball,choose_wrong_emoji)
NPC: Der Umschlag hängt. Ich habe ihn heute früh geschrieben, und jetzt komme ich nicht mehr ran. Mina hat die Leiter.
NPC: Ich frage dich auf der Bühne, aber wähl jetzt schon. Sonst kriegst du Mitleid, wenn du meine Knie siehst.
NPC: Wohin gehen wir hinterher? Du hast die freie Wahl. Es ist die erste, die ich je vergeben habe.
* [ID s3_q1_a Ins feinste Restaurant der Stadt.]
    ~ pick = "posh"
    NPC: Nicht verraten! Ach, schon passiert. Und mit dem Gesicht muss ich jetzt da raus.
* [ID s3_q1_b Pommes auf der Hafenmauer.]
    ~ pick = "chips"
    NPC: Nicht verraten! Ach, schon passiert. Und mit dem Gesicht muss ich jetzt da raus.
* [ID s3_q1_c Zu dir. In die echte Wohnung. Ich will den Kühlschrank sehen.]
    ~ pick = "home"
    NPC: Nicht verraten! Ach, schon passiert. Und mit dem Gesicht muss ich jetzt da raus.
-
-> JIN_ONE_ENVELOPE

=== JIN_ONE_ENVELOPE ===
CMD # startCutscene # cutscene_id=jin_one_envelope
CMD # changeBG=theatre # duration=1
CMD # showNPC # emotion=smile
Narrator: Neunzig Minuten und drei Jacketts lang ist er brillant. Dann verstummt die Band, er geht mit hängenden Armen nach vorn und bittet um Licht im Saal.
NPC: Meine Damen und Herren, alles, was heute Abend passiert ist, stand vorher fest. Zum Schluss möchte ich einmal raten. # emotion=smile
NPC: Unter deinem Stuhl ist nichts. In deinem Mantel ist nichts. Reihe drei, sagst du uns, was du gewählt hast? # emotion=smile
Narrator: Du sagst es. Der Umschlag kommt an seiner Schnur herunter und dreht sich langsam. Jin rührt ihn nicht an. Du reißt ihn selbst auf.
NPC: Ist das deine Karte? # emotion=sad
Narrator: Es ist sehr still. Er steht wieder auf dem Schulfest, und es ist die beste Sekunde seines Lebens.
{
- pick == "chips":
    Narrator: Da steht: POMMES AUF DER HAFENMAUER. HOFFE ICH.
    Player: Ja. Das ist meine Karte.
    NPC: Ja? JA? Aber ich habe doch gar nichts GEMACHT! Mina! Ich habe nichts gemacht! # emotion=surprised
    Narrator: Der Applaus ist höflich. Man hat von ihm schon viel Größeres gesehen. Er hüpft auf und ab wie einer, dessen Pferd gewonnen hat.
    NPC: Ihr versteht das nicht, ich KENNE einfach jemanden! # emotion=happy
- else:
    Narrator: Da steht: POMMES AUF DER HAFENMAUER. HOFFE ICH.
    Player: Nein. Das ist nicht meine Karte.
    Narrator: Man hört die Stühle. Er schließt die Augen und hört ihnen zu, bis in die letzte Reihe.
    NPC: Das war's? Mehr ist da nicht? Das sind ja bloß Stühle. # emotion=surprised
    NPC: Meine Damen und Herren, ich lag FALSCH! Ich wollte Pommes! # emotion=happy
}
Narrator: In Reihe sechs steht ein grauer Herr im Anorak auf, als Einziger, und klatscht mit großer Genauigkeit.
NPC: Das ist mein Vater. # emotion=sad
Narrator: Dann stehen auch die anderen auf, hier ein paar, da ein paar, und wissen nicht recht, was sie gesehen haben.
* [ID s3_q2_a Dich mit ihm verbeugen.] # action
    NPC: Tiefer. Koste es aus. Das könnte das Ende meiner Karriere sein. # emotion=happy
* [ID s3_q2_b Du hast „Hoffe ich“ geschrieben.]
    NPC: Habe ich. Das war das Einzige, was ich sicher wusste. # emotion=flirty
* [ID s3_q2_c $price_2 Ihn küssen. Dafür gibt es keinen Umschlag.] # action
    NPC: Das habe ich nicht kommen sehen. # emotion=surprised
    Narrator: Neunhundert Leute beugen sich vor, um zu sehen, wie es geht.
    NPC: Noch mal. Langsam. Ich habe auf die falsche Hand geachtet. # emotion=flirty
    Narrator: Du machst es noch mal, langsam. Danach sieht er dir in beide Ärmel.
    NPC: Da ist kein Trick! Mina, ich habe nachgesehen, da IST keiner! # emotion=happy
- Narrator: Als der Vorhang fällt, segelt etwas vom Schnürboden herab und landet auf seiner Schulter. Es ist ein sehr kleines Herz aus Papier. Dann kommen noch sechs.
NPC: Oh, ist die gut. Die ist so viel besser als ich. # emotion=happy
CMD # endCutscene # progressPoints=50
NPC: Als du weg warst, kam mein Vater in die Garderobe. Er sagte: „Es war die Kreuz Vier.“
NPC: Neunzehn Jahre. Er hat sie im Portemonnaie. Er sagt, er wäre damals gern ein bisschen ungenauer gewesen.
{
- pick == "chips":
    NPC: Also. Pommes. Ich habe nur die eine Mauer reserviert.
- pick == "posh":
    NPC: Also. Das feinste Restaurant der Stadt, und ich habe keinen Tisch. Wir gehen einfach hin und werden abgewiesen. Ich kann es kaum erwarten.
- pick == "home":
    NPC: Also. Zu mir. Die andere Wohnung habe ich gekündigt. Im Kühlschrank steht nur ein Glas.
}
NPC: Ich habe übrigens eine probiert. Ganz allein, ohne jemanden, dem ich recht geben kann.
Player: Eine was?
NPC: Eine Olive.
NPC: Ich HASSE sie. Ist das nicht herrlich? # playerEmoji=(joy,choose_right_emoji)(heart,choose_wrong_emoji)
NPC: Ich bin gespannt, was ich sonst noch so finde.
CMD # statusOffline
-> END
