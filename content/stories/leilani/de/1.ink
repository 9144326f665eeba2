// Der Umweg
VAR player_name = ""
VAR character_name = ""
VAR character_name_short = ""
VAR radio = ""
VAR guess = ""
VAR first = ""
VAR lost = 0
VAR second = ""
VAR plan = ""
-> S01

=== S01 ===
CMD # statusOnline
NPC: An alle Stationen, an alle Stationen. Hier Leilani, Kapitänin der Marigold. Suche Lotsendienst mit Ortskenntnis. Bitte kommen.
* [ID s1_q1_a Hier Lotsendienst. Ich höre, Marigold. Bitte kommen.] # charEmoji=positive
    ~ radio = "yes"
    NPC: Laut und deutlich. Du hast „bitte kommen“ gesagt. Eingestellt.
* [ID s1_q1_b Hi! Muss ich auch „bitte kommen“ sagen?]
    ~ radio = "no"
    NPC: Negativ. Das sage ich. Sonst reden die Leute, während ich rede.
- NPC: Lage. Neun Tage im Hafen. Wir löschen Bananen.
NPC: Ich habe an Land eine einzige Sache zu erledigen. Geplante Dauer: zwei Tage. Danach laufe ich vorzeitig aus.
CMD # image=photo_1
NPC: Damit du mich erkennst. Die Blume entspricht nicht der Vorschrift. # playerEmoji=(heart_eyes,choose_right_emoji)(joy,choose_wrong_emoji)
NPC: Tutu, meine Großmutter, war Navigatorin. Ohne Instrumente. Ihre Routen hat sie gesungen.
NPC: Sie hat mir sechzig Gesänge hinterlassen. Neunundfünfzig bin ich abgefahren. Abweichung nie über eine Meile.
Player: Und der letzte?
NPC: Beginnt an diesem Kai. Führt landeinwärts.
NPC: Sie war einmal hier, mit vierundzwanzig, als Köchin auf einem Frachter. Gesprochen hat sie nie darüber.
NPC: Die anderen heißen „Zur Insel mit dem guten Wasser“ und so weiter.
NPC: Dieser heißt „Zum besten Ort im Norden“.
* [ID s1_q2_a Ein Schatz. Das muss ein Schatz sein.] # charEmoji=star_face
    ~ guess = "gold"
    NPC: Ihr Erspartes hat sie im Gemüsebeet vergraben. Kann ich nicht ausschließen.
* [ID s1_q2_b Hast du sie mal gefragt, was dort ist?]
    ~ guess = "ask"
    NPC: Einmal. Sie hat gelacht, bis man ihr einen Stuhl bringen musste.
* [ID s1_q2_c $price_1 Den Weg kannst du dir sparen. Der beste Ort ist da, wo ich stehe.] # charEmoji=flushed
    ~ guess = "me"
    NPC: Kühnes Signal für ein kleines Fahrzeug. Genaue Position angeben. Bitte kommen. # fillBar=choose_paid_price_1
    Player: Barfuß in meiner Küche, zwischen Kühlschrank und Radio.
    NPC: In die Karte eingetragen. Mit dem Zeichen für guten Ankergrund.
    NPC: Mit Bleistift. Mit Tinte erst, wenn ich dort war.
    NPC: Position halten. Die prüfe ich zuletzt.
- NPC: Drei Marken, dann der Ort. Ich kann bei Nacht eine Dünung lesen. Eine Stadt kann ich nicht lesen.
NPC: Eine falsche Marke kostet einen Tag extra. Ich verschwende keine Tage.
NPC: Ich esse im Stehen. Ich war zwölfmal um die Welt und kenne die Teile mit Kränen.
NPC: Erste Marke. Achtung.
NPC: „Kehr dem Schiff den Rücken. Geh zu der langen Dame, die jedem Seemann zuzwinkert.“
NPC: Lotsendienst, ich bitte um Rat. Bitte kommen.
* [ID s1_q3_a Der Leuchtturm.]
    ~ first = "right"
    NPC: Lang. Zwinkert. Einverstanden.
* [ID s1_q3_b Die Meerjungfrau über der Tür vom Blauen Anker.]
    ~ first = "wrong"
    ~ lost += 1
    NPC: Eine Kneipe. Das sähe Tutu ähnlich. Kurs liegt an.
- NPC: Treffpunkt Gangway, 06:00. Ich gehe vier Knoten. Ende.
CMD # statusInactive=minutes:1
-> S02

=== S02 ===
CMD # statusOnline
{
- first == "right":
    NPC: Logbuch, Tag zwei. Leuchtturm gesichtet um 06:50. Lotsendienst hielt Schritt, meistens.
    NPC: Lotsendienst wollte bei einer Robbe halten. Antrag abgelehnt.
- else:
    NPC: Logbuch, Tag drei. Gestern an eine Meerjungfrau verloren. Sie zwinkert nicht. Sie hat einen Lackschaden am Auge.
    NPC: Musste bleiben, weil eine Band spielte. Fuß hat sich bewegt. Leuchtturm heute früh gesichtet.
}
CMD # image=photo_2
NPC: Nachweis der Marke. Der Kaffee war eine Idee vom Lotsendienst. Er hat einen Deckel, darum genehmigt.
NPC: Beobachtung. Der Gesang führt über die Mole dorthin, ganz hinaus und wieder zurück.
NPC: Es gibt eine gerade Straße. Die gab es damals schon. Ich habe nachgesehen.
NPC: Tutu hat einmal nach zweitausend Meilen ein Atoll getroffen, das so groß war wie ein Parkplatz.
NPC: Sie machte keine Fehler. Wozu dann eine Stunde Umweg? Bitte kommen.
* [ID s2_q1_a Vielleicht mochte sie die Aussicht.] # charEmoji=relaxed
    NPC: Aussicht nannte sie „Wetter, das man gerade nicht benutzt“.
* [ID s2_q1_b Vielleicht wollte sie jemanden abschütteln.] # charEmoji=eyes
    NPC: Auf einer Mole. Schlechte Taktik. Trotzdem notiert.
- NPC: Außerplanmäßiger Halt. Lotsendienst geht nicht weiter. Grund angeben.
Player: Mittagessen.
NPC: Dafür habe ich einen Riegel in der Tasche.
NPC: Du hast dich hingesetzt. Auf eine Mauer. Mit Blick auf nichts.
NPC: Also gut. Acht Minuten. Ich stehe.
NPC: Funkspruch vom Ersten Offizier. „Wie läuft das Date.“ Habe geantwortet, es handelt sich um eine Vermessung.
NPC: Er hat mit einem Hochzeitsfoto geantwortet. Er klopft ab morgen Rost.
* [ID s2_q2_a Hast du in jedem Hafen jemanden?] # charEmoji=smirk
    NPC: Bestätige. Einen Zollbeamten.
    NPC: In Valparaíso gab es einen Mann. Er bat mich, zum Frühstück zu bleiben. Die Strömung war gerade günstig.
* [ID s2_q2_b Willst du nie irgendwo bleiben?] # charEmoji=relaxed
    NPC: Ein Schiff im Hafen kostet Geld.
    NPC: Außerdem steht dann beim Auslaufen jemand am Kai und wird kleiner. Ich fahre nachts, bevor sich das organisieren lässt.
- Player: Wie nennt dich deine Mannschaft?
NPC: Kapitänin.
NPC: „Luftlinie“. Sie denken, ich weiß es nicht. Es steht auf meinem Becher.
NPC: Das waren zwölf Minuten. Zweite Marke.
NPC: „Steig hinauf, wo sie den Sommer im Glas halten. Bleib, bis dein Haar nass ist.“
* [ID s2_q3_a Die Marmeladenfabrik auf dem Hügel.]
    ~ second = "wrong"
    ~ lost += 1
    NPC: Sommer. Glas. Dampf. Gut. Wir legen ab.
    CMD # pause=3
    NPC: Negativ. Es ist Marmelade.
    NPC: Man hielt uns für die Führung um zwei. Ich habe ein Haarnetz und einen Löffel bekommen.
    NPC: Das war gestern. Zwetschge ist die beste. Heute früh das Palmenhaus. Haar nass nach sechs Minuten.
* [ID s2_q3_b Das Palmenhaus im Lindenpark.]
    ~ second = "right"
    NPC: Glas. Heiß. Tropft. Wir legen ab.
    CMD # pause=3
    NPC: Bestätigt. Haar nass nach sechs Minuten. Marke abgehakt.
    NPC: Du wolltest die Seerosen sehen. Ich habe schon mal eine Seerose gesehen.
- NPC: Frage, nicht dienstlich.
NPC: In dem Gesang kommt „bleib“ vor. In den anderen neunundfünfzig bleibt niemand.
NPC: Und jede Strophe endet mit „und wir gehen weiter“. Unsere Sprache hat ein Wir für viele und eins für genau zwei.
NPC: Sie nimmt das kleine. Ich hielt es für ein Versehen. Dreimal.
* [ID s2_q4_a Da war sie nicht allein, Käpt'n.] # charEmoji=smirk
    NPC: Sie hatte eben auch einen Lotsendienst. Versteht sich. Das bedeutet nichts.
* [ID s2_q4_b Welches Wir sind wir?] # charEmoji=blush
    NPC: Das kleine. Das ist Grammatik. Bilde dir nichts darauf ein.
* [ID s2_q4_c $price_1 Sag mal das für zwei. Ich will es hören.] # charEmoji=heart
    NPC: Kāua. Du und ich und sonst niemand. Zur Kontrolle nachsprechen. Bitte kommen. # fillBar=choose_paid_price_1
    Player: Kāua.
    NPC: Wiederholen.
    NPC: Der Empfang war einwandfrei, nur fürs Protokoll.
    NPC: Wiederholen.
- NPC: Morgen, 06:00. Korrektur, 07:00. Du sahst müde aus. Ende. # playerEmoji=(blush,choose_right_emoji)(sleeping,choose_wrong_emoji)
CMD # statusInactive=minutes:3
-> S03

=== S03 ===
CMD # statusOnline
NPC: Marigold an Lotsendienst. Sprechprobe.
Player: Es ist drei Uhr nachts.
NPC: Laut und deutlich, danke.
NPC: Konnte nicht schlafen. Bett bewegt sich nicht. Habe Tutus Seekiste durchgesehen.
NPC: Ein Foto. Dieser Hafen, in der Dämmerung. Sie hat die Schuhe in der Hand.
NPC: Über der halben Linse ist ein Daumen. Groß. Nicht ihrer.
NPC: Hinten hat sie notiert, wann sie losgingen und wann sie ankamen. Sieben Stunden.
NPC: Bei meinem Tempo sind es dreieinhalb. Dabei war sie schneller zu Fuß als ich.
* [ID s3_q1_a Wessen Daumen?] # charEmoji=eyes
    NPC: Unbekannt. Nicht mein Großvater. Der hatte weniger Daumen.
* [ID s3_q1_b Weckst du mich, um mir das zu sagen?] # charEmoji=sleeping
    NPC: Nein. Ich habe dich geweckt und dann etwas gesucht, das ich dir sagen kann.
    NPC: Letzten Funkspruch streichen.
- NPC: Da du schon wach bist. Letzte Marke. Bereit zum Mitschreiben?
NPC: „Folge der Glocke, die davonläuft. Hol sie nicht ein.“
* [ID s3_q2_a Das ist die Tram. Wir gehen an den Schienen lang.]
    NPC: Zu Fuß. Hinter einem Fahrzeug her. Das dahin fährt, wo wir hinwollen.
    NPC: Unter Protest. Kurs liegt an.
* [ID s3_q2_b Das ist der Eiswagen.]
    ~ lost += 1
    NPC: Nehme Verfolgung auf.
    NPC: Eingeholt. Zweimal. Den gab es zu ihrer Zeit noch gar nicht, sagt der Mann. Tag verloren. Pistazie.
    NPC: Er empfiehlt die Tram.
- CMD # pause=3
NPC: Ende der Schienen. Letzte Zeile. „Dann sechzig Schritte zum Salz, so klein du sie machen kannst.“
NPC: Ich zähle. Du gehst links.
NPC: Achtundfünfzig. Neunundfünfzig.
NPC: Nein.
Player: Was siehst du?
NPC: Mein Schiff.
NPC: Das ist der Kai. Das ist der Poller neben dem, an dem wir losgegangen sind.
NPC: Vierzehn Meilen. Luftlinie: zwanzig Meter.
NPC: Hier ist nichts. Hier ist ein Mülleimer.
* [ID s3_q3_a Geh den Gesang noch mal durch.] # charEmoji=face_with_monocle
    NPC: Den kann ich auswendig, seit ich fünf bin. Er stimmt. Genau das stimmt daran nicht.
* [ID s3_q3_b Überleg mal. Wozu macht jemand kleine Schritte?] # charEmoji=relaxed
    NPC: Glatteis. Enger Rock. Nebel.
    NPC: Weil man nicht ankommen will.
- NPC: Einen Moment.
NPC: Ihr Schiff lag genau hier. Jemand hat gesagt: Ich bring dich noch hin.
NPC: Es war gleich DA. Sie konnte es sehen.
NPC: Und die beste Navigatorin im ganzen Pazifik hat gesagt: Ich glaube, es geht hier lang.
Player: Vierzehn Meilen lang.
NPC: Und dann hat sie einen Gesang daraus gemacht und ihn einem Kind beigebracht, ohne eine Miene zu verziehen.
NPC: Es ist kein Weg zu einem Ort. Es ist ein Abend, so lang, wie sie ihn machen konnte.
{
- lost == 0:
    NPC: Und ich habe ihn in Rekordzeit erledigt. Mit dir. Ich habe dir eine Robbe verweigert.
    NPC: Fünf Tage Reserve. Das Schiff ist leer. Ich könnte heute Abend auslaufen.
- lost == 3:
    NPC: Und ich habe unsere Tage als verloren eingetragen. Die Band. Die Marmelade. Die Pistazie.
    NPC: Du hattest jede einzelne Marke falsch, Lotsendienst. Richtiger kann man diese Route nicht gehen.
    NPC: Noch zwei Tage. Die Reederei hätte mich gern heute Abend auf See.
- else:
    NPC: Und ich bin mit dir durchmarschiert. Richtig gemacht haben wir nur, was du falsch geraten hast.
    NPC: Ein paar Tage Reserve. Die Reederei hätte mich gern heute Abend auf See.
}
NPC: Ich war noch in keinem Hafen eine Stunde länger als die Ladung. Erbitte Rat. Bitte kommen.
* [ID s3_q4_a Bleib. Wir gehen alles noch mal, nur schlechter.] # charEmoji=heart
    ~ plan = "stay"
    NPC: Wird gemacht. Melde der Reederei einen Defekt an der Kapitänin.
* [ID s3_q4_b Lauf aus, wenn du willst. Aber ich bring dich noch zum Schiff.] # charEmoji=wink
    ~ plan = "sail"
    NPC: Das sind zwanzig Meter.
    NPC: Oh.
    NPC: Bestätige. Ich ziehe mich um.
- CMD # statusInactive=minutes:4
-> S04

=== S04 ===
CMD # statusOnline
CMD # image=photo_3
{
- plan == "stay":
    NPC: Tag neun. Wir sind die Route noch zweimal gegangen. Bestzeit bisher: dreizehn Stunden. Auslaufen um acht, mit der Tide.
- else:
    NPC: Auslaufen auf morgen früh verschoben. Angegebener Grund: Entfernung zum Schiff.
}
NPC: Am Poller. Jetzt. Bitte kommen.
-> LEILANI_SMALL_STEPS

=== LEILANI_SMALL_STEPS ===
CMD # startCutscene # cutscene_id=leilani_small_steps
CMD # changeBG=harbour # duration=1
CMD # showNPC # emotion=smile
Narrator: Die Marigold füllt das ganze Ende vom Kai. Leilani hat wieder die Uniformjacke an, die Schuhe in der Hand und keine Uhr am Arm.
{
- lost == 0:
    NPC: Ich war noch mal bei deiner Robbe. Sie hat eine Stunde lang nichts getan. Kann ich nur empfehlen. # emotion=happy
- second == "wrong":
    NPC: Ich habe vierzig Gläser Zwetschge an Bord genommen. Der Erste fragte, wofür. Ich sagte, Ballast. # emotion=happy
- else:
    NPC: Die verlorenen Tage habe ich umgetragen. Sie stehen jetzt unter Ladung. # emotion=happy
}
NPC: Sechzig Schritte bis zur Gangway. Ich habe geübt. # emotion=smile
Narrator: Sie macht einen Schritt, ungefähr so lang wie eine Streichholzschachtel.
* [ID s4_q1_a Ich glaube, es geht da lang, Käpt'n.]
    NPC: Tatsächlich. Sehr unübersichtlich, diese Häfen im Norden. # emotion=flirty
* [ID s4_q1_b Einen noch kleineren machen.] # action
    NPC: Angeberei. # emotion=happy
* [ID s4_q1_c $price_1 Ganz stehen bleiben und sie küssen.] # action
    NPC: Fahrzeug auf Grund gelaufen. Keine Hilfe erforderlich. # emotion=flirty
    Narrator: Sie will die Uhrzeit festhalten, findet keine Uhr am Handgelenk und legt die Hand stattdessen in deinen Nacken.
    Player: Und was macht man, wenn man auf Grund sitzt?
    NPC: Man wartet, bis das Wasser steigt. Das lässt sich nicht beschleunigen. Die Reederei kann sich beim Mond beschweren. # emotion=happy
    Narrator: Hoch über euch geben hundertvierzig Meter Schiff ein einziges, sehr kleines Tuten von sich.
- Narrator: Es dauert, bis die Laternen angehen. Neunzehn Seeleute stehen an der Reling und studieren den Himmel.
NPC: Sie war nie wieder hier. Sie hatte einen Abend, und den hat sie sechzig Jahre lang aufgehoben. # emotion=sad
NPC: Ich glaube, das war ihr einziger Fehler. Ich habe die Bananenstrecke beantragt. Alle sieben Wochen. # emotion=smile
CMD # endCutscene # progressPoints=50
NPC: Marigold an Lotsendienst. Mole passiert, und ich sehe immer noch, wo wir gestanden haben. Noch ein Balken.
NPC: Ich habe einen Gesang gemacht. Nummer einundsechzig. Er ist nicht gut.
{
- first == "wrong":
    NPC: „Geh zu der Meerjungfrau mit dem Lackschaden und lass deinem Fuß seinen Willen.“
- else:
    NPC: „Geh zu der langen Dame, und diesmal halte bei der Robbe.“
}
{
- guess == "gold":
    NPC: „Einen Schatz gibt es dort nicht. Den bringst du besser mit.“
- guess == "me":
    NPC: „Der beste Ort ist da, wo der Lotsendienst steht. Der Lotsendienst hat es gleich gesagt.“
- else:
    NPC: „Fragt ein Kind, was dort ist, dann lach, bis man dir einen Stuhl bringt.“
}
NPC: Hinweis zum Funkverkehr. „Ende“ bedeutet: Ich bin fertig und erwarte keine Antwort.
{
- radio == "yes":
    NPC: Was das andere bedeutet, weißt du.
- else:
    NPC: „Bitte kommen“ bedeutet: Du bist dran, und ich höre zu.
}
NPC: Bitte kommen. # playerEmoji=(heart,choose_right_emoji)(wave,choose_wrong_emoji)
CMD # statusOffline
-> END
