// In umgekehrter Reihenfolge
VAR player_name = ""
VAR character_name = ""
VAR character_name_short = ""
VAR fight = 0
VAR dog = ""
VAR song = ""
VAR wed = ""
VAR bad = ""
VAR asked = ""
-> S01

=== S01 ===
CMD # statusOnline
NPC: Guten Tag, {player_name}. Zu meinem Bedauern muss ich Ihnen mitteilen, dass es aus ist.
* [ID s1_q1_a Wir haben seit vier Sekunden ein Match.] # charEmoji=open_mouth
    NPC: Richtig. Ich sehe keinen Grund, es in die Länge zu ziehen.
* [ID s1_q1_b Verstehe. Lag es an etwas, das ich noch sagen werde?] # charEmoji=heart_eyes
    ~ fight += 1
    NPC: Diese Antwort ist deutlich besser als veranschlagt. Sie ändert nichts.
- NPC: Nadia Haddad, Scheidungen. Ich habe vierhundert hinter mir und erkenne sie inzwischen am Foto.
NPC: Ihres habe ich geprüft. Wir schaffen sechs Jahre.
NPC: Es ist wirtschaftlicher, den Papierkram vorzuziehen, solange wir noch höflich sind.
CMD # image=photo_1
NPC: Anlage A: die Antragstellerin, bevor Sie ihr zugestoßen sind. # playerEmoji=(joy,choose_right_emoji)(heart_eyes,choose_wrong_emoji)
Player: Mit welcher Begründung?
NPC: Ziffer 9. Sie ist versiegelt. Wir kommen zum Hausrat.
NPC: 1. Die Wohnung. Bleibt bei mir. Sie mochten die Treppe nie.
NPC: 2. Der Hund.
Player: Wir haben einen Hund?
NPC: Ab dem zweiten Jahr. Einen Windhund. Sie sagten, wir gucken nur.
* [ID s1_q2_a Er heißt Keks, und er kommt mit mir.] # charEmoji=pets
    ~ dog = "Keks"
    ~ fight += 1
    NPC: Einspruch. Der Name ist von Ihnen, aber die Ohrentropfen habe ich gemacht.
* [ID s1_q2_b Er heißt Euer Ehren. Behalten Sie ihn, er liebt Sie mehr.] # charEmoji=pleading_face
    ~ dog = "Euer Ehren"
    NPC: Tut er nicht. Er wartet an der Tür auf Sie. Es ist äußerst kränkend.
- NPC: Für {dog} also jedes zweite Wochenende.
NPC: 3. Das Fondueset. Hochzeitsgeschenk. Einmal benutzt.
NPC: Ich weise darauf hin, dass ich wegen so eines Geräts schon zwei Erwachsene bis nach Karlsruhe begleitet habe.
* [ID s1_q3_a Nehmen Sie es. Ich will keinen Streit.]
    NPC: Oh.
    NPC: Nein, das ist sehr vernünftig. Es muss ja niemand haben wollen.
* [ID s1_q3_b Wir sehen uns in Karlsruhe.] # charEmoji=fire
    ~ fight += 1
    NPC: Sie MÖGEN nicht einmal Fondue.
    NPC: Ich musste die Brille abnehmen. Fahren Sie fort.
* [ID s1_q3_c $price_1 Behalten Sie alles. Ich will nur die Betthälfte, die nach Ihnen riecht.] # charEmoji=flushed
    ~ fight += 1
    NPC: Das ist keine teilbare Sache. # fillBar=choose_paid_price_1
    NPC: Das Protokoll vermerkt eine kurze Unterbrechung.
    NPC: Auf welcher Seite schlafe ich?
    Player: In der Mitte. Sie nennen es einen Grenzstreit.
    NPC: Das klingt allerdings nach mir.
    NPC: Na schön. Das Bett geht an Sie. Wie gesehen, samt Inhalt.
- NPC: 4. Das Lied.
Player: Welches Lied?
NPC: Es lief in einem Taxi. Eine Partei darf es behalten, die andere muss künftig Geschäfte verlassen, wenn es kommt.
* [ID s1_q4_a Etwas Langsames mit Saxofon.] # charEmoji=musical_note
    ~ song = "sax"
    NPC: Das hatte ich befürchtet. Ich nehme die Geschäfte.
* [ID s1_q4_b Die Warteschleife Ihrer Bank.] # charEmoji=joy
    ~ song = "bank"
    NPC: Wir hingen fünfzig Minuten drin, wegen des Kredits. Sie haben mich zum Tanzen aufgefordert.
    NPC: Ich nehme die Geschäfte.
- NPC: 5. Diverse Wendungen. Sie unterlassen es, auf Partys mit meiner Stimme „mutmaßlich“ zu sagen.
NPC: Ich nenne das Gästezimmer nicht mehr „die Kammer für Handelssachen“.
NPC: 6. Die Freunde. Sie bekommen die lustigen. Ich die mit Transporter.
NPC: 7. Meine Mutter. Sie hat sich für Sie entschieden.
NPC: 8. Kosten. Auf mein Honorar verzichte ich, in Anbetracht dessen, was wir einander waren.
NPC: Das wäre alles. Unten unterschreiben, dann müssen wir uns nie begegnet sein.
Player: Ich möchte Ziffer 9 sehen.
NPC: Abgelehnt.
* [ID s1_q5_a Dann fechte ich die Scheidung an.] # charEmoji=sunglasses
    NPC: Das können Sie nicht. Es gab ja keine Ehe.
* [ID s1_q5_b Sechs Jahre, und Sie zählen nur Möbel auf. Wie waren wir denn?] # charEmoji=sceptical
    NPC: Dafür hat das Formular kein Feld.
- NPC: Wobei.
NPC: Streng genommen lässt sich eine Ehe nur scheiden, wenn feststeht, dass sie stattgefunden hat.
NPC: Das ist ein echter Formfehler. Einen Referendar würde ich dafür anschreien.
NPC: Also gut. Morgen Beweisaufnahme. Beide Parteien legen vor, was sie zu den sechs Jahren haben.
NPC: Bringen Sie alles mit, woran Sie sich erinnern. # playerEmoji=(books,choose_right_emoji)(wink,choose_wrong_emoji)
CMD # statusInactive=minutes:2
-> S02

=== S02 ===
CMD # statusOnline
NPC: Beweisaufnahme. Wir gehen rückwärts vor, wie üblich.
NPC: Sechstes Jahr. Sie räumen die Spülmaschine ein wie auf der Flucht vor einem Vulkan. Ich räume nachts um. Niemand erwähnt es.
NPC: Fünftes Jahr. Der Streit um die Landkarte, in Schottland. Liegt mir im Wortlaut vor.
NPC: Viertes Jahr.
CMD # pause=3
NPC: Zum vierten Jahr habe ich offenbar nichts.
NPC: Zum dritten auch nicht. Ich habe den Hund und dann die Rechnung für die Hochzeit.
Player: Sie haben die Mitte ausgelassen.
NPC: Die Mitte bringt mir niemand. Man bringt mir das letzte halbe Jahr und die Belege.
NPC: Ich weiß gar nicht, was die Leute da machen. Sagen Sie aus. Viertes Jahr, ein gewöhnlicher Mittwoch.
* [ID s2_q1_a Sie lesen mir in der Wanne schlechte Verträge vor. Ich mache die Stimmen.]
    ~ wed = "bath"
    NPC: Den Vermieter sprechen Sie als Ente.
    NPC: Das heißt, ich halte Ihnen vor, dass Sie das tun. Weiter.
* [ID s2_q1_b Wir essen Toast auf dem Küchenboden und sagen nichts. Es ist herrlich.]
    ~ wed = "floor"
    NPC: Ich sage nichts? Wie lange?
    NPC: Und ich gewinne damit gar nichts? Bemerkenswert. Weiter.
- NPC: Drittes Jahr. Es wird eine Krise gegeben haben. Meist ist es ein Elternteil oder ein Befund.
* [ID s2_q2_a Sie verlieren einen großen Fall. Ich warte mit Pommes vor dem Gericht.]
    ~ bad = "case"
    NPC: Einspruch. Ich habe noch nie verloren.
    NPC: Was tue ich? Werde ich sehr höflich?
    Player: Sie weinen auf die Pommes.
    NPC: Und Sie essen sie trotzdem. Verstehe.
* [ID s2_q2_b Ich werde krank. Sie versetzen die Klinik in Angst, bis es mir besser geht.]
    ~ bad = "ill"
    NPC: Das täte ich. Bis Mittag hätte ich die Privatnummer der Chefärztin.
    NPC: Werden Sie wieder gesund?
    Player: Vollständig.
    NPC: Gut. Unterlassen Sie das künftig. Ich habe einen Bleistift durchgebissen.
- CMD # image=photo_2
NPC: Anlage B. Ich war mittags im Museum, Ortstermin zum zweiten Jahr. Das Foto ist von Ihnen. Ein Passant hat Sie vertreten.
NPC: Wir kommen her, wenn es regnet. Sie mögen den Schiffbruch. Ich lese die Schilder vor, und Sie tun, als könnten Sie nicht lesen.
NPC: Das stand nicht in der Akte. Ich weiß nicht, woher das kam.
* [ID s2_q3_a Die Zeugin erinnert sich.] # charEmoji=smirk
    NPC: Die Zeugin mutmaßt und hätte gern ein Glas Wasser.
* [ID s2_q3_b Das ist mein Lieblingsjahr.] # charEmoji=heart
    NPC: Meines auch. Wir waren unerträglich. Man hat uns nirgends mehr eingeladen.
* [ID s2_q3_c $price_1 Sie verschweigen, was hinter dem Schiffbruch war.] # charEmoji=fire
    NPC: Die Aufsicht hat uns des Saales verwiesen. # fillBar=choose_paid_price_1
    NPC: Ich habe uns beide vertreten und eine Verwarnung herausgeholt.
    Player: Was wurde uns vorgeworfen?
    NPC: Küssen bei weniger als einem Meter Abstand zum Gemälde. Ich trug vor, Sie hätten angefangen. Man hatte mich weitermachen sehen.
    NPC: Ich habe heute beim Hinausgehen eine Jahreskarte gekauft. Wegen Wiederholungsgefahr.
- NPC: Erstes Jahr. Der Antrag. Wer ihn gestellt hat, ist streitig.
* [ID s2_q4_a Sie. Schriftlich, mit Register.] # charEmoji=books
    ~ asked = "her"
    NPC: Vierzig Seiten. Sie haben nach der ersten Ja gesagt. Ich war entsetzt. Auf Seite 31 stand ein Witz.
* [ID s2_q4_b Ich. Sie haben um Neufassung gebeten.] # charEmoji=joy
    ~ asked = "you"
    NPC: Er war zu unbestimmt. „Wollen wir dann?“ Wollen wir dann WAS.
    NPC: Ich habe beiden Auslegungen zugestimmt.
- NPC: Die Hochzeit. Zwanzig Gäste. Ich erhebe aus Gewohnheit Einspruch, es kommt zu einer kurzen Verzögerung.
NPC: Meine Mutter spricht fünfzig Minuten zum Thema Erleichterung.
NPC: Mein Eheversprechen ist mein einziger Schriftsatz ohne Rücktrittsklausel. Ich drehe dauernd das Blatt um und suche sie.
NPC: Sie treten mir aufs Kleid. Den Abdruck habe ich noch. Die Reinigung durfte da nicht ran.
Player: Nadia, alles in Ordnung?
NPC: Das ist der Toner. Er geht in die Augen.
NPC: Die Beweisaufnahme ist geschlossen. Ich stelle fest, dass die Ehe stattgefunden hat.
NPC: Ich stelle fest, dass sie ziemlich gut war.
Player: Dann habe ich Anspruch auf Ziffer 9.
NPC: Haben Sie. Mist.
NPC: „9. Die Gegenseite hat nichts falsch gemacht. Es lief gut, und die Antragstellerin hielt die Spannung nicht aus.“
NPC: Eine Standardklausel. Ich habe sie siebenmal verwendet. Meist um das dritte Treffen herum.
NPC: Die Unglücklichen geben sich die Hand, wissen Sie. Auf das Fondueset gehen die los, die glücklich waren.
NPC: Der Schaden wächst mit dem Streitwert. Also vergleicht man sich früh. Diesmal wollte ich es tun, bevor es etwas zu verlieren gibt.
NPC: Und jetzt vermisse ich einen Hund.
* [ID s2_q5_a Vielleicht geht es zu Ende. Die Mittwoche hätte ich trotzdem gern gehabt.] # charEmoji=heart
    ~ fight += 1
    NPC: Sie gestehen meinen gesamten Vortrag zu, und es nützt mir nichts. Wie machen Sie das?
* [ID s2_q5_b Wenn Sie es noch wollen, unterschreibe ich. Sie entscheiden.] # charEmoji=relaxed
    NPC: Das können Sie nicht mir überlassen. Ich bin die Gegenpartei.
    NPC: Nehmen Sie den Stift zurück. Er ist viel schwerer, als er aussieht.
- NPC: Die Entscheidung wird vertagt.
NPC: Einen Vorgang haben wir noch nicht geprüft. Der Vollständigkeit halber. Den Abend, an dem wir uns kennenlernten.
NPC: Freitag, ein Fest auf dem Dach meiner Kanzlei. Sie kennen dort niemanden. Ich für diese Zwecke auch nicht. # playerEmoji=(pray,choose_right_emoji)(eyes,choose_wrong_emoji)
CMD # statusInactive=minutes:5
-> S03

=== S03 ===
CMD # statusOnline
NPC: Hinweise zur Rekonstruktion.
NPC: a) Wir haben nie miteinander gesprochen. b) Sie wissen nichts von einem Hund. c) Ich stehe am Geländer. Anlage C zeigt mich, wie Sie mich vorfanden.
CMD # image=photo_3
NPC: d) Es ist lange her, und ich muss mich nicht erinnern, warum ich mir solche Mühe gegeben habe.
-> NADIA_THE_FIRST_NIGHT

=== NADIA_THE_FIRST_NIGHT ===
CMD # startCutscene # cutscene_id=nadia_the_first_night
CMD # changeBG=rooftop # duration=1
CMD # showNPC # emotion=smile
Narrator: Ein Dach voller Juristen. Am Geländer liest eine Frau das Kleingedruckte auf einem Löscheimer.
NPC: Verzeihung, ist das Ihr Glas? Ich verwahre es, falls Ansprüche angemeldet werden. # emotion=smile
* [ID s3_q1_a Kennen wir uns? Sie sehen aus wie meine Ex-Frau.]
    NPC: Gewiss eine außergewöhnliche Person. Ich nehme an, es lag an ihr. # emotion=flirty
* [ID s3_q1_b Ich kenne hier niemanden. Darf ich mich dazustellen?]
    NPC: Sie dürfen. Ich gelte allerdings nach herrschender Meinung als anstrengend. # emotion=smile
- Narrator: Ihr redet über die Aussicht. Sie hat dazu etwas vorbereitet und lässt es fallen.
{
- song == "bank":
    Narrator: Auf einem Stehtisch hängt ein vergessenes Handy in der Warteschleife einer Bank. Sie wird rot bis über beide Ohren.
- else:
    Narrator: Unten fährt ein Taxi mit offenem Fenster vorbei und zieht ein Saxofon hinter sich her. Sie wird rot bis über beide Ohren.
}
NPC: Das habe ich nicht veranlasst. Ich habe ein Angebot eingeholt, aber ich habe es nicht veranlasst. # emotion=surprised
{
- wed == "bath":
    NPC: Das klingt jetzt seltsam. Können Sie eine Ente? Nein, lassen Sie. Ich möchte mich noch darauf freuen. # emotion=happy
- else:
    NPC: Das klingt jetzt seltsam. Ist Ihr Küchenboden bequem? Nein, nichts sagen. Ich finde es heraus. # emotion=happy
}
{
- bad == "ill":
    NPC: Und diesen Husten lassen Sie untersuchen. In etwa drei Jahren. Ich erinnere Sie daran. # emotion=sad
- else:
    NPC: In etwa drei Jahren habe ich einen großen Fall. Es kann sein, dass ich dann Pommes brauche. # emotion=sad
}
Narrator: Sie zieht ein gefaltetes Schriftstück aus der Abendtasche. Es ist sehr oft gelesen worden.
{
- fight >= 3:
    NPC: Ich sollte heute einen Antrag zustellen. Aber die Gegenseite hat ihn Zeile für Zeile bestritten. # emotion=surprised
    NPC: So gründlich hat mich noch keine Partei gewollt. Ich habe verloren. Kostenpflichtig. # emotion=happy
    Narrator: Sie reißt ihn längs durch, dann quer, und legt ihn im Löscheimer ab.
- fight >= 1:
    NPC: Ich sollte heute einen Antrag zustellen. Die Gegenseite hat teils gekämpft und war im Übrigen lieb. Dagegen kommt man schwer an. # emotion=surprised
    NPC: Ich habe daher Vertagung beantragt. Um sechzig Jahre. Die Aussichten sollen gut sein. # emotion=happy
    Narrator: Sie schreibt ein sehr fernes Datum darauf und steckt ihn wieder ein.
- else:
    NPC: Ich sollte heute einen Antrag zustellen. Die Gegenseite hat sich nicht gewehrt. Sie hätte mir alles gelassen, sogar meinen Willen. # emotion=sad
    NPC: Also musste ich selbst dagegenhalten. Die ganze Nacht. Ich war großartig. # emotion=happy
    Narrator: Quer über der ersten Seite steht in ihrer Handschrift ZURÜCKGENOMMEN.
}
NPC: Ab hier gibt es keine Rechtsprechung. Ich weiß nicht, was als Nächstes passiert. # emotion=sad
* [ID s3_q2_a Ich auch nicht. Furchtbar, oder?]
    NPC: Entsetzlich. Nicht aufhören. # emotion=happy
* [ID s3_q2_b Ihr die Hand hinstrecken.] # action
    NPC: Ja. So geht das, nicht wahr? Man fängt einfach an. # emotion=smile
* [ID s3_q2_c $price_2 Sie küssen, einige Wochen vor dem Termin.] # action
    NPC: Das war erst für Oktober anberaumt. Ich bin zu einer Änderung bereit. # emotion=flirty
    Narrator: Die Änderung fällt umfangreich aus. Sie hält dich die ganze Zeit am Ärmel fest, als könnte man dich vertagen.
    Player: Und was machen wir dann im Oktober?
    NPC: Dasselbe, im Regen. Ich werde überrascht tun. Dabei freue ich mich seit sechs Jahren darauf. # emotion=happy
- CMD # endCutscene # progressPoints=50
CMD # pause=3
NPC: Hallo.
NPC: Ich bin Nadia. Wir kennen uns von einem Dach. Deine Nummer habe ich aus einer Akte. Ich sage jetzt einfach du.
{
- asked == "her":
    NPC: Unser Gespräch hat mir gefallen. Ich habe nichts Schriftliches dabei, auch kein Register.
- else:
    NPC: Unser Gespräch hat mir gefallen, auch wenn es stellenweise zu unbestimmt war.
}
NPC: Ich wollte fragen, ob du mal etwas mit mir trinken gehst. # playerEmoji=(heart,choose_right_emoji)(blush,choose_wrong_emoji)
* [ID s3_q3_a Sehr gern.] # charEmoji=heart
    NPC: Gut. Ich habe keine Ahnung, wie es ausgeht.
* [ID s3_q3_b Samstag? Ich wollte da mal ins Tierheim.] # charEmoji=pets
    NPC: Auf keinen Fall. Das ist erst im zweiten Jahr.
    NPC: Wir gucken nur.
- CMD # statusOffline
-> END
