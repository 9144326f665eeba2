// Die Möhre
VAR player_name = ""
VAR character_name = ""
VAR character_name_short = ""
VAR plants = ""
VAR theory = ""
VAR kind = ""
VAR push = ""
VAR cover = ""
-> S01

=== S01 ===
CMD # statusOnline
NPC: Bevor das hier weitergeht: Wie viele Zimmerpflanzen hast du auf dem Gewissen?
* [ID s1_q1_a Keine. Die lieben mich.] # charEmoji=face_with_raised_eyebrow
    ~ plants = "none"
    NPC: Das sagen alle. Und dann finde ich den Farn hinterm Vorhang.
* [ID s1_q1_b Sagen wir, sie sind von uns gegangen.] # charEmoji=joy
    ~ plants = "some"
    NPC: Totgegossen also. Du liebst zu viel. Das ist behandelbar.
* [ID s1_q1_c Eine. Sie war aus Plastik.] # charEmoji=scream
    ~ plants = "plastic"
    NPC: Ich habe so viele Fragen und vor jeder Angst.
- NPC: Ich bin Mei. Das bin ich, kurz nachdem ein Mann Tulpen in Beige wollte.
CMD # image=photo_1
NPC: Du darfst jetzt reagieren. # playerEmoji=(heart_eyes,choose_right_emoji)(neutral_face,choose_wrong_emoji)
NPC: So. Ich brauche eine zweite Meinung, und mein Kaktus ist befangen.
NPC: Jeden Donnerstag liegt ein Umschlag unter der Ladentür. Bargeld, kein Name.
NPC: Seit einunddreißig Wochen dieselbe Bestellung. Rosen, Tulpen, Margeriten.
NPC: Und eine Möhre.
Player: Eine Möhre.
CMD # image=bouquet
NPC: Oben rechts. Inzwischen sieht es fast nach Absicht aus.
NPC: Ich soll den Strauß um vier auf die dritte Bank im Lindenpark legen und gehen.
* [ID s1_q2_a Das ist das Romantischste, was ich je gehört habe.] # charEmoji=heart
    ~ theory = "love"
    NPC: Es ist Wurzelgemüse, {player_name}.
    NPC: Aber ja. Finde ich seit Woche neun auch.
* [ID s1_q2_b Ein toter Briefkasten. Du arbeitest für Spione.] # charEmoji=eyes
    ~ theory = "spies"
    NPC: Immerhin Spione mit Zahlungsmoral. Ich hatte schon schlimmere Kundschaft.
* [ID s1_q2_c $price_1 Vergiss die Möhre. Wer schenkt der Floristin Blumen?] # charEmoji=flushed
    ~ theory = "flirt"
    NPC: Niemand. Man bringt dem Zahnarzt ja auch keinen Zahn mit. # fillBar=choose_paid_price_1
    NPC: Einmal habe ich mir selbst Blumen bestellt, unter falschem Namen. Ich wollte wissen, wie das ist, wenn es klingelt.
    Player: Und, wie ist es?
    NPC: Keine Ahnung. Geklingelt habe ja ich.
    NPC: Vergiss das wieder. Lass das. Möhre.
- NPC: Hier der Zettel von heute. Mit der Stimme, die ich mir dazu vorstelle.
// Spoken: Das Übliche, bitte. Nichts Protziges. Und achten Sie auf eine ordentliche Möhre. Die von letzter Woche war etwas labberig.
CMD # audio_message=mei_says_note
NPC: Labberig, steht da. So bin ich noch nie beleidigt worden.
NPC: Du musst wissen, ich kann jede Bestellung lesen. Mein einziges Kunststück.
NPC: Zwölf rote Rosen: Er hat was vergessen. Vierundzwanzig: Sie hat was gefunden.
NPC: Lilien: Jemand ist gestorben oder kommt zu Besuch.
Player: Und was bekäme ich?
NPC: Kommt drauf an. Wie betrittst du eine Party?
* [ID s1_q3_a Direkt in die Mitte.] # charEmoji=sunglasses
    ~ kind = "sun"
    NPC: Sonnenblume. Herrlich, braucht aber eine schwere Vase.
* [ID s1_q3_b Direkt zum Hund.] # charEmoji=pets
    ~ kind = "violet"
    NPC: Veilchen. Bodennah, leicht zu übersehen, das Beste im ganzen Garten.
* [ID s1_q3_c Ich stehe noch draußen und übe.] # charEmoji=blush
    ~ kind = "peony"
    NPC: Pfingstrose. Sieht wochenlang aus wie Rosenkohl, und dann: du liebe Güte.
- NPC: Ich weiß also, was alles bedeutet. Nur bei der Möhre weiß ich es nicht.
NPC: Ich liege deswegen wach. Ich habe in einer „Blumensprache“ von 1884 nachgeschlagen.
NPC: Da stand: „siehe Pastinake“.
Player: Und du bist nie geblieben, um zu sehen, wer den Strauß holt?
NPC: Auf dem Zettel steht „gehen“. Ich bin Profi.
NPC: Außerdem hatte ich beim einzigen Versuch eine Wespe im Ärmel.
NPC: Aber heute ist Donnerstag, und es ist zehn vor vier.
* [ID s1_q4_a Bleib und guck. Ich nehme es auf meine Kappe.] # charEmoji=smiling_imp
    ~ push = "yes"
    NPC: Gut. Dem Richter sage ich, mein Handy hat mich angestiftet.
* [ID s1_q4_b Manche Rätsel sind ungelöst schöner.]
    ~ push = "no"
    NPC: Das ist klug und erwachsen.
    NPC: Ich hole meinen Mantel.
- NPC: Eine Minute. Ich muss kurz ein Busch werden.
CMD # statusInactive=minutes:1
-> S02

=== S02 ===
CMD # statusOnline
NPC: Bin auf Position. Hinter einem Rhododendron.
NPC: Miserabel geschnitten übrigens. Da hat jemand seine Wut dran ausgelassen.
Player: Augen auf die Bank, Mei.
NPC: Ich brauche Tarnung. Was machen unschuldige Leute im Park?
* [ID s2_q1_a Eis essen.] # charEmoji=yum
    ~ cover = "ice"
    NPC: Zwei Kugeln. Dienstlich.
* [ID s2_q1_b Enten füttern.]
    ~ cover = "ducks"
    NPC: Ich habe kein Brot. Ich tue nur so. Sie sind außer sich.
    NPC: Habe stattdessen ein Eis gekauft. Das wollen sie jetzt auch.
* [ID s2_q1_c Jedenfalls nicht im Gebüsch stehen.] # charEmoji=joy
    ~ cover = "bench"
    NPC: Na schön. Bin rausgekommen und habe ein Eis gekauft wie eine Zivilistin.
- CMD # image=photo_2
NPC: Unauffällig? # playerEmoji=(positive,choose_right_emoji)(see_no_evil,choose_wrong_emoji)
NPC: Solange wir warten: die Verdächtigen. Die Liste steht hinten auf dem Preisschild der Freesien.
NPC: Erstens der Zahnarzt von der Ecke. Einsam, möhrenfreundlich.
NPC: Zweitens meine Mutter, die heimlich den Laden stützt.
Player: Würde sie das?
NPC: Nein. Nicht heimlich.
NPC: Drittens ein sehr reiches Kaninchen.
* [ID s2_q2_a Folge dem Geld. Es ist das Kaninchen.] # charEmoji=joy
    NPC: Endlich nimmt das mal jemand ernst.
* [ID s2_q2_b Und wenn dir die Antwort nicht gefällt?]
    NPC: Dann verbessere ich sie.
* [ID s2_q2_c Warum ist dir das so wichtig?] # charEmoji=relaxed
    NPC: Ich binde den ganzen Tag Sachen für Momente, bei denen ich nie dabei bin.
    NPC: Tür auf, Strauß weg. Einmal möchte ich das Ende vom Film sehen.
- NPC: So. Vier Uhr. Der Strauß liegt.
NPC: 16:04. Jogger. Guckt. Joggt weiter. Herzlos.
NPC: 16:07. Mann im Regenmantel, wird langsamer.
{
- theory == "spies":
    NPC: Wenn er sagt, dass die Wildgänse früh ziehen, hast du gewonnen.
}
NPC: Er bindet sich den Schuh. Weg ist er.
NPC: Ich habe den Rhododendron ein bisschen in Form gebracht.
Player: Mei.
NPC: Er hat um Hilfe gerufen. Ich kann an nichts vorbeigehen, was falsch wächst.
NPC: Mein letztes Date meinte, mit mir fühle man sich wie eine Hecke.
* [ID s2_q3_a Hecken sehen hinterher toll aus.] # charEmoji=blush
    NPC: DANKE. Er ist jetzt verlobt. Mein Werk.
* [ID s2_q3_b Wollte er denn gestutzt werden?]
    NPC: Nein.
    NPC: Das wollen sie nie. Daran merkt man, dass es eilt.
    NPC: Ich habe es beim Tippen selbst gehört.
* [ID s2_q3_c $price_1 Ich könnte einen Formschnitt vertragen.] # charEmoji=fire
    NPC: Sag das nicht zu einer Frau mit Gartenschere. # fillBar=choose_paid_price_1
    NPC: Jetzt habe ich dein Bild offen, mitten im Park. So weit hast du mich gebracht.
    Player: Wo würdest du anfangen?
    NPC: Am Kragen. Der sitzt tadellos. Aber man muss dafür so nah heran.
    NPC: Alles andere würde ich lassen, wie es ist. Das sage ich sonst nie.
- NPC: Moment. Hufe.
NPC: Die Ponykutsche, die immer um den See fährt. Sie hält.
NPC: Frau um die siebzig. Wachsjacke, gerader Rücken, Gesicht wie eine gute Walnuss.
NPC: Sie nimmt den Strauß. Sie riecht an den Rosen. Oh, jetzt ist sie ganz weich geworden.
NPC: Sie gibt dem Pony die Möhre.
Player: Dafür ist die also!
NPC: Sie gibt ihm auch die Rosen.
CMD # pause=2
NPC: Es frisst die Tulpen. Es frisst vierzig Minuten meines Lebens, von links nach rechts.
NPC: Ich gehe da jetzt hin.
* [ID s2_q4_a Sei nett.] # charEmoji=pray
    NPC: Ich bin immer nett. Es klingt nur wie eine Auskunft.
* [ID s2_q4_b Räche die Tulpen.] # charEmoji=fire
    NPC: Die waren aus Holland, {player_name}. Die hatten so einen weiten Weg.
- CMD # statusInactive=minutes:3
-> S03

=== S03 ===
CMD # statusOnline
NPC: Ich war dort. Das geht nur mit Händen und Füßen. Kommst du in den Park?
Player: Dritte Bank. Bin unterwegs.
-> MEI_THIRD_BENCH

=== MEI_THIRD_BENCH ===
CMD # startCutscene # cutscene_id=mei_third_bench
CMD # changeBG=park # duration=1
CMD # showNPC # emotion=smile
Narrator: Kirschblüten, ein Pavillon und eine Bank, unter der ein paar angekaute Stiele liegen. Mei hat zur Tarnung einen Pullover übergezogen. Er ist sehr gelb.
NPC: Dich gibt es ja wirklich. Und gerade gewachsen. Gut, dann muss ich dich nicht anbinden. # emotion=happy
{
- plants == "plastic":
    NPC: Ich habe den Bäumen von der Plastikpflanze erzählt. Sie halten Abstand. # emotion=flirty
- plants == "some":
    NPC: Bitte hier nichts gießen. # emotion=flirty
- plants == "none":
    NPC: Der Liebling aller Pflanzen also. Mal sehen. Die reden nämlich mit mir. # emotion=flirty
}
Narrator: Sie mustert dich von der Wurzel aufwärts, wie eine Lieferung.
{
- kind == "sun":
    NPC: Sonnenblume, wusste ich es doch. Du hast dich eben sogar zum Licht gedreht. # emotion=smile
- kind == "violet":
    NPC: Veilchen, wusste ich es doch. Du hast den Dackel vor mir begrüßt. # emotion=smile
- kind == "peony":
    NPC: Pfingstrose, wusste ich es doch. Ich habe deine Ehrenrunde um den Pavillon gesehen. # emotion=smile
}
Player: Erzähl mir alles.
NPC: Ich bin hinmarschiert. Ich hatte eine Rede. Sie begann mit „Gute Frau, die sind aus Holland“. # emotion=happy
NPC: Dann hat mir das Pony ins Ohr geschnaubt, und weg war der Faden. # emotion=surprised
NPC: Sie heißt Ottilie, das Pony Admiral. Die Tulpen habe ich ihm abgenommen. Sie bekommen ihm nicht, und er ihnen auch nicht. # emotion=smile
NPC: Und sie glaubt, er hat einen Verehrer. # emotion=surprised
Player: Sie denkt, die Blumen sind fürs Pony?
NPC: Seit einunddreißig Wochen. „Für mich ja wohl kaum, Kindchen. Da ist eine Möhre drin.“ # emotion=sad
* [ID s3_q1_a Hast du es ihr gesagt?]
    NPC: Der Mund war schon offen. Aber es ist nicht mein Geheimnis. Ich mache nur das Papier drum. # emotion=sad
* [ID s3_q1_b Vielleicht sind sie ja fürs Pony.]
    NPC: Bei meinen Preisen? Die Möhre ist dazu da, dass ein Pony an einer Bank anhält. # emotion=smile
* [ID s3_q1_c $price_1 Manche merken eben nicht, wenn man sie anhimmelt.]
    NPC: Nein. Tragisch ist das. Warum guckst du so? # emotion=surprised
    Narrator: Sie dreht sich um. Hinter ihr ist nur eine Hecke.
    Player: Die Hecke ist es nicht, Mei.
    Narrator: Sie sucht einen Strauß, hinter dem sie verschwinden kann. Es gibt nur deine Schulter, also nimmt sie die.
    NPC: Jetzt verstehe ich Ottilie. Da schiebt man es lieber aufs Pony. # emotion=flirty
- NPC: Eine Margerite behält sie jede Woche. Notfalls aus seinem Maul. Sie presst sie im Futterbuch. # emotion=smile
NPC: Seit vierzig Jahren fährt sie um diesen See. Meistens Hochzeiten. Immer mit dem Rücken dazu. # emotion=sad
* [ID s3_q2_a Da kenne ich noch jemanden.]
    NPC: Ich stehe mit dem Gesicht zur Kundschaft. Es ist nur meistens ein Eimer dazwischen. # emotion=surprised
* [ID s3_q2_b Sie sollte es erfahren.]
    NPC: Sollte sie. Wenn es doch nur eine neugierige Person mit freien Nachmittagen gäbe. # emotion=happy
- Narrator: Am anderen Ufer zuckelt die Kutsche vorbei. Im Knopfloch der Kutscherin steckt etwas Kleines, Weißes.
NPC: Guck dir das an. Sie hält es für das, was das Pony übrig ließ, und trägt es trotzdem. # emotion=smile
Narrator: Mei zupft dir ein Blütenblatt vom Ärmel und richtet, wo sie schon dabei ist, deinen Kragen.
NPC: So. In dieser Stadt ist jemand verliebt und macht es falsch. Ich könnte jäten vor Glück. # emotion=happy
CMD # endCutscene # progressPoints=50
NPC: Zurück von unserer Bank. Ich rieche nach Pony.
{
- theory == "love":
    NPC: Du hast als Erstes „romantisch“ gesagt. Das ist notiert.
- theory == "spies":
    NPC: Tut mir leid wegen der Spione. Den Blick dafür hätte Admiral.
- theory == "flirt":
    NPC: Deine Frage geht mir nicht aus dem Kopf. Die mit dem Zahnarzt. Stell sie nie wieder.
}
{
- push == "yes":
    NPC: Und da es auf deine Kappe geht: Ottilie weiß jetzt, dass der Busch deine Idee war.
- push == "no":
    NPC: Du wolltest es ja ungelöst. Gute Nachricht: Es ist erst halb gelöst.
}
{
- cover == "ducks":
    NPC: Eine Ente ist mir übrigens bis zum Tor gefolgt. Das geht auf dich.
}
NPC: Ich habe mir noch mal die Umschläge angesehen. # playerEmoji=(eyes,choose_right_emoji)(sleeping,choose_wrong_emoji)
NPC: Alle einunddreißig haben denselben Fleck an der Lasche.
NPC: Erde. Sandig, rötlich. Nicht meine.
* [ID s3_q3_a Du erkennst Erde wieder?] # charEmoji=sunglasses
    NPC: Du nicht?
* [ID s3_q3_b Du hast alle Umschläge aufgehoben?] # charEmoji=speak_no_evil
    NPC: Fürs Finanzamt.
    NPC: Mit Schleife.
- NPC: Die Erde kenne ich doch. Die fege ich jeden Morgen irgendwo weg.
NPC: Oh nein.
NPC: Nicht DER.
NPC: Ich muss mich zu den Farnen legen. Bis morgen.
CMD # statusOffline
-> END
