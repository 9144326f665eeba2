// Der dritte Platz
VAR player_name = ""
VAR character_name = ""
VAR character_name_short = ""
VAR knew = ""
VAR bread = ""
VAR hide = ""
VAR do = ""
-> S01

=== S01 ===
CMD # statusOnline
NPC: AUFBLENDE. Ein Mann von 34, durchschnittlich, mit durchschnittlichem Kinn, tippt eine Nachricht.
NPC: MANN: Hallo. Ich bin ein normaler Mann.
* [ID s1_q1_a Warum schreibst du wie ein Drehbuch?] # charEmoji=face_with_raised_eyebrow
    NPC: (leichthin) Macht man das nicht so? Mir hat man nie etwas anderes geschickt.
* [ID s1_q1_b ICH: (misstrauisch) Hallo, normaler Mann.] # charEmoji=star_face
    NPC: Er setzt sich auf. Endlich jemand, der schreiben kann.
- CMD # image=photo_1
NPC: AUSSEN. EIN STRAND, DER IHM NICHT GEHÖRT. # playerEmoji=(heart_eyes,choose_right_emoji)(joy,choose_wrong_emoji)
NPC: Er sollte erwähnen, dass er angeblich aussieht wie Mateo Salcedo.
* [ID s1_q2_a Kapitän Donnerwetter? Stimmt, total.] # charEmoji=eyes
    ~ knew = "yes"
    NPC: (zu schnell) So ein Kinn haben viele.
* [ID s1_q2_b Wer?] # charEmoji=star_face
    ~ knew = "no"
    NPC: GROSSAUFNAHME: Freude.
    NPC: Fünf Filme? Es gibt ein Müsli? Nein? Oh, sag es noch einmal.
- NPC: Salcedo ist ja verschwunden. Mitten im sechsten Film ging er Brötchen holen. Niemand rief „Schnitt“, also ging er weiter.
NPC: Man stellt ihn sich in einem möblierten Zimmer vor, über einem Merkblatt zur Mülltrennung.
NPC: RÜCKBLENDE: ein Supermarkt, heute. Unser Mann kauft einen Blumenkohl. Eine Kasse nennt ihn einen unbekannten Artikel.
NPC: Noch nie fühlte er sich so verstanden.
NPC: MONTAGE: Er wartet auf einen Bus. Er wartet auf einen Wasserkocher. Er steht eine ganze Weile vor einer Tür und entdeckt dann die Klinke.
NPC: Er genießt jede Minute und hat sechs Kilo abgenommen.
* [ID s1_q3_a Was kostet ein Brot?]
    ~ bread = "yes"
    NPC: MANN: Vierzig?
    NPC: Können wir das noch mal machen?
    NPC: MANN: Kommt auf den Jahrgang an.
* [ID s1_q3_b Ich glaube dir jedes Wort.] # charEmoji=wink
    NPC: Sehr großzügig gespielt. Gesagt. Er meint: gesagt.
* [ID s1_q3_c $price_1 Egal, wem er ähnlich sieht. Ich mag den Mann mit dem Blumenkohl.] # charEmoji=flushed
    NPC: Hier hat er keinen Text. Er sieht sich nach der Souffleuse um. # fillBar=choose_paid_price_1
    NPC: Salcedo bekam viertausend Briefe die Woche, hört man. Der Mann mit dem Blumenkohl noch nie einen.
    Player: Lieber Mann mit dem Blumenkohl. Ich finde dich wunderbar.
    NPC: Er liest es im Stehen. Dann liest er es dem Blumenkohl vor.
    NPC: DETAIL, seine Antwort, von Hand, auf einem Kassenbon: „Hallo {player_name}. Magst du Suppe?“
- NPC: DIE HANDLUNG. Seine Vermieterin hat ihn zu einem Wettbewerb angemeldet. Samstag, im Alhambra.
NPC: Der jährliche Mateo-Salcedo-Doppelgängerwettbewerb. Erster Preis: ein Schinken.
NPC: Sagt er ab, ist das verdächtig. Gewinnt er, schaut jemand genauer hin.
Player: Also musst du verlieren.
NPC: Ein würdiger zweiter Platz. Aber er fürchtet, es könnte aus ihm herausbrechen. Man muss nämlich Den Satz sagen.
// Spoken: Der Sturm kommt nicht, mein Freund. Der Sturm ist da. Und er hat ein Schwert dabei.
CMD # audio_message=mateo_says_line
NPC: „Der Sturm kommt nicht. Der Sturm ist DA.“ Kapitän Donnerwetter, auf einem brennenden Schiff, mit der Augenbraue.
NPC: Der Satz bedeutet nichts. Man hört, Salcedo musste ihn schon auf zwei Beerdigungen sagen.
NPC: Unser Mann braucht Regie. Mach ihn schlechter. Klappe, die erste: Er tritt auf, und ein Wind aus dem Nichts hebt sein Haar.
* [ID s1_q4_a Schnitt. Schultern hängen lassen. Und eine Strickjacke.] # charEmoji=joy
    ~ hide = "cardigan"
    NPC: Die zweite. Die Schultern hängen. Sie hängen wie bei einem verwundeten Panther. Die Strickjacke ist im ganzen Land ausverkauft.
* [ID s1_q4_b Schnitt. Nimm die falsche Augenbraue.] # charEmoji=face_with_raised_eyebrow
    ~ hide = "brow"
    NPC: Die zweite. Er nimmt die linke. Sie hat noch nie gearbeitet. Sie kommt zitternd hoch, wie ein Fohlen. Es ist umwerfend.
- NPC: Noch mal?
* [ID s1_q5_a Noch mal. Und jetzt sei einfach du selbst.] # charEmoji=relaxed
    NPC: Die dritte.
    CMD # pause=3
    NPC: Er steht seit geraumer Zeit in der Tür. Könnte ihm das jemand vorsprechen?
* [ID s1_q5_b Noch mal. In der ersten Person. „Ich.“] # charEmoji=eyes
    NPC: Die dritte. Er
    CMD # pause=3
    NPC: Er möchte lieber nicht. Seine Stunts macht er nicht selbst.
- NPC: (strahlend) Das kriegen wir beim Dreh schon hin.
NPC: Er geht zu Bett und liegt wach, in Angst vor der eigenen Größe. ABBLENDE. # playerEmoji=(sunglasses,choose_right_emoji)(four_leaf_clover,choose_wrong_emoji)
CMD # statusInactive=minutes:2
-> S02

=== S02 ===
CMD # statusOnline
NPC: HARTER SCHNITT AUF:
NPC: Dritter.
Player: Dritter!
NPC: Von neun. Zweiter wurde eine Frau.
CMD # image=photo_2
NPC: AUSSEN. PARK. Dieses Gesicht. DRITTER. # playerEmoji=(joy,choose_right_emoji)(hugging_face,choose_wrong_emoji)
{
- hide == "cardigan":
    NPC: Dabei hat er nicht mal die Strickjacke angezogen. Er bekam hinter der Bühne Panik und gab alles.
- else:
    NPC: Dabei hat er nicht mal die falsche Augenbraue genommen. Er bekam hinter der Bühne Panik und gab alles.
}
NPC: DETAIL, der Bogen der Jury: „Haare gut. Zu klein. Es fehlt Salcedos Wärme. Hat die Filme offenbar nicht gesehen.“
NPC: Jetzt kommt eine Wendung, und du musst bitte staunen. Der Mann IST Mateo Salcedo.
* [ID s2_q1_a Nein! Der Mann mit dem Blumenkohl?!] # charEmoji=scream
    NPC: Etwas groß gespielt, aber es trägt bis in die letzte Reihe.
* [ID s2_q1_b Ich weiß, mein Lieber.] # charEmoji=hugging_face
    NPC: (getroffen) Seit wann? Er war so vorsichtig mit dem Strand.
- NPC: Mateo Salcedo gibt es nur einmal, hat sein Agent immer gesagt. Es gibt aber mindestens zwei bessere.
NPC: Er verfasst gerade einen Brief an die Jury. Sechs Seiten, gezeichnet: „Jemand, der es gut meint“.
* [ID s2_q2_a Schick den nicht ab.] # charEmoji=person_facepalming
    NPC: Die Antwort ist schon da. Er soll es mal als Kapitän Donnerwetters Pferd versuchen, da ist die Konkurrenz kleiner.
* [ID s2_q2_b Sie muss aber auch sehr gut gewesen sein.] # charEmoji=joy
    NPC: Sie war PHÄNOMENAL. Darum geht es in der Szene nicht.
- Player: Wer hat gewonnen?
NPC: AUFTRITT DES SIEGERS. Lothar, 50, Busfahrer. Glatze. Die Perücke hat seine Frau gemacht.
NPC: Er sieht unserem Helden so ähnlich wie eine Kinderzeichnung einem Pferd.
NPC: Und er dreht sich um und sagt Den Satz, und neunhundert Menschen hören auf zu atmen. Unser Held auch.
NPC: SPÄTER, HINTER DER BÜHNE. Lothar kommt mit dem Schinken herüber, um ihn zu trösten.
NPC: LOTHAR: Du hast Potenzial. Aber du denkst, es geht um den Sturm.
NPC: MATEO: (der einmal den Autor fragte, und der Autor wusste es nicht) Worum geht es denn?
NPC: LOTHAR: Du hast die ganze Zeit Angst vor was, und dann ist es da, und du merkst: Du stehst ja noch.
NPC: LOTHAR: Ich hab das ein Jahr lang jeden Morgen gesagt. Auf dem Parkplatz vom Krankenhaus.
NPC: LOTHAR: Ihr geht's wieder gut. Die Perücke ist ja von ihr.
* [ID s2_q3_a Und was hast du gesagt?]
    NPC: Nichts. GROSSAUFNAHME, er hört zu. Die Kamera läuft noch.
* [ID s2_q3_b Dann bedeutet der Satz ja doch was.] # charEmoji=pleading_face
    NPC: Nicht, wenn ER ihn sagte. Da wohnt jemand in einem Haus, das er für Kulisse hielt.
* [ID s2_q3_c $price_1 Das hat er von dir, und sei es aus Versehen. Verbeug dich.] # charEmoji=heart
    NPC: Er hat ein Regal voller Preise. Er rückt sie alle ein Stück, damit das hier noch hinpasst. # fillBar=choose_paid_price_1
    NPC: (leise) Das hat noch kein Interview aus ihm herausgeholt. Wie ihm die Stimme bricht, bei „da“? Das war Hunger.
    NPC: Sie drehten seit fünf Uhr früh. Er konnte die Brötchen sehen.
    Player: Dann kam Lothar dank eines Brötchens durch dieses Jahr.
    NPC: Und es steht nicht mal im Abspann.
- NPC: MONTAGE. Sie haben alle einen Parkplatz. Die Frau ist mit dem Satz aus einer schlimmen Ehe raus. Nummer sieben hat damit schwimmen gelernt.
NPC: Dann eine Schweigeminute für den armen verschollenen Mateo, wo immer er jetzt ist. Er schweigt mit.
NPC: Freitag ist Vereinsabend, und er ist eingeladen. Lothar meint, mit etwas Arbeit ist der zweite Platz drin.
NPC: Das kann man auf zwei Arten drehen. Regie?
* [ID s2_q4_a Sag ihnen, wer du bist. Sie machen sich Sorgen um dich.] # charEmoji=fitness
    ~ do = "tell"
    NPC: Die Demaskierung. Das hat er in drei Filmen gemacht, aber da gab es immer eine Maske.
* [ID s2_q4_b Bleib Dritter. Lern von Lothar.] # charEmoji=blub
    ~ do = "learn"
    NPC: Rollenstudium beim führenden Darsteller. Seit Jahren die erste Arbeit, die er haben will.
- Player: Und wovor hast du die ganze Zeit Angst?
NPC: Die Szene wurde gestrichen.
* [ID s2_q5_a Dann her mit der gestrichenen Szene.] # charEmoji=relaxed
    NPC: INNEN. WOHNWAGEN. Ein Mann zieht ein Kostüm aus. Er zieht und zieht. Es ist Kostüm bis ganz unten.
    NPC: Fiel beim Testpublikum durch.
* [ID s2_q5_b Na gut. Heb sie dir für Freitag auf.] # charEmoji=hugging_face
    NPC: Eine Regie, die weiß, wann Mittagspause ist. Er würde jederzeit wieder mit dir arbeiten.
- CMD # statusInactive=minutes:5
-> S03

=== S03 ===
CMD # statusOnline
NPC: INNEN. EIN MÖBLIERTES ZIMMER. FREITAG. Er hat gepackt.
NPC: ALTERNATIVES ENDE: Er geht noch einmal Brötchen holen.
Player: Mateo.
NPC: Es ist nur ein Entwurf. Um sieben geht eine Fähre. Er wird in Norwegen Fischer und nie wieder irgendwo Dritter.
NPC: Das Licht ist traumhaft.
* [ID s3_q1_a Das ist ein Remake. Den Film hast du schon gedreht.] # charEmoji=face_with_raised_eyebrow
    NPC: (verletzt) Er wiederhole sich, schrieb auch die Kritik.
* [ID s3_q1_b Und wer kriegt den Blumenkohl?] # charEmoji=pleading_face
    NPC: Er sieht den Blumenkohl an. Der Blumenkohl sieht ihn an.
    NPC: Verdammt. Nie mit Gemüse drehen.
- NPC: AUFTRITT VERMIETERIN, ohne zu klopfen. Sie hat die Schleife vom dritten Platz gebügelt.
NPC: VERMIETERIN: Ich hab denen gesagt, diesmal strengen Sie sich an. Blamieren Sie mich nicht.
NPC: Sie hat ihm ein Brötchen für den Bus geschmiert. Es gibt also keinen Grund mehr, welche holen zu gehen.
NPC: Er stellt die Tasche wieder ab.
Player: Bühneneingang, in zehn Minuten. Alle auf Position, bitte.
NPC: Er liebt es, wenn du so redest.
-> MATEO_THE_SOCIAL

=== MATEO_THE_SOCIAL ===
CMD # startCutscene # cutscene_id=mateo_the_social
CMD # changeBG=theatre # duration=1
CMD # showNPC # emotion=smile
Narrator: Um einen Tapeziertisch mit Papptellern steht achtmal Kapitän Donnerwetter. Der neunte steht hinter einem Vorhang.
NPC: Er sieht dich. Er freut sich. Genau genommen wird ihm gleich schlecht. # emotion=sad
Narrator: Ein Mann mit Glatze und einer Perücke in der Tasche klatscht in die Hände. „Der dritte Platz versucht's noch mal. Seid nett zu ihm.“
NPC: Noch Anmerkungen? # emotion=surprised
* [ID s3_q2_a Kein Wind, keine Augenbraue. Sag es zu dem, wovor du Angst hast.]
    NPC: Dass hier drin keiner ist. Ja. Das würde reichen. # emotion=sad
* [ID s3_q2_b Du hast einen Blumenkohl gekauft. Das war doch jemand. Schick den raus.]
    NPC: Der hat keine Ausbildung. Den hat noch nie jemand gesehen. Na gut. # emotion=surprised
* [ID s3_q2_c $price_1 Ihm den Kragen richten. „Und bitte.“] # action
    NPC: Schöner hat er das noch nie gehört. # emotion=flirty
    NPC: Wo wirst du stehen? Er kann es nur zu einem einzigen Menschen sagen. Das war immer ein Kameramann namens Ronny. # emotion=surprised
    Player: Neben dem Schinken.
    Narrator: Er küsst dir mit großem Schwung die Hand, ganz der Kapitän. Dann überlegt er und tut es noch einmal, ohne Schwung.
    NPC: Das war er selbst. # emotion=smile
- Narrator: Er geht in die Mitte der Bühne und stellt sich mit dem Rücken zu allen. Dann dreht er sich um, wie man aus einem Auto steigt.
NPC: Der Sturm kommt nicht. # emotion=sad
NPC: Der Sturm ist da. # emotion=smile
Narrator: Er sagt es ziemlich leise. Eine Scheibe Schinken rutscht von einem Teller.
NPC: Und ich steh ja noch. # emotion=surprised
Narrator: „Das kommt da gar nicht vor“, sagt Lothar und wischt sich die Augen. „Aber das war ein zweiter Platz.“
{
- do == "tell":
    NPC: Lothar. Ihr alle. Ich bin es. Ich bin es wirklich, und es geht mir gut. Ging es mir nicht, aber jetzt schon. # emotion=smile
    Narrator: „So geht's uns allen manchmal, Schätzchen“, sagt die Frau vom zweiten Platz.
    NPC: Ja, aber ich habe einen Ausweis. # emotion=surprised
    Narrator: Er wandert von Hand zu Hand. Lothar liest ihn zweimal. „Tja“, sagt er schließlich, „die Wertung bleibt.“
- else:
    NPC: Zweiter! Im Ernst? Ihr seid doch sonntags immer auf der Kinderstation. Ich könnte das Schwert tragen. # emotion=happy
    Narrator: „Anfangen tust du als Scherge“, sagt Lothar. „Und mit dem Kinn müssen wir was machen. Das stimmt so nicht.“
    NPC: Ich weiß. Das sage ich seit Jahren. # emotion=happy
}
Narrator: Jemand stellt die Titelmelodie an. Neun Kapitäne und eine Vermieterin fangen an zu tanzen.
NPC: Ich kann einen Walzer. Ich habe ihn bisher nur mit einem Tennisball am Stock getanzt. # emotion=flirty
* [ID s3_q3_a Ihn führen lassen.] # action
    NPC: Du bewegst dich so viel mehr als der Stock. # emotion=happy
* [ID s3_q3_b Selbst führen.] # action
    NPC: Eine Nebenrolle. Da sind ja immer die guten Sachen drin. # emotion=happy
* [ID s3_q3_c $price_2 Ihn weit nach hinten beugen, wie auf dem Plakat.] # action
    NPC: So ist das also von unten. Kein Wunder, dass ihn alle geheiratet haben. # emotion=flirty
    Player: Auf dem Plakat ist auch ein Kuss.
    NPC: Auf dem Plakat ist das ein Stuntman. Den hier würde ich gern selbst machen. # emotion=flirty
    Narrator: Er macht ihn selbst, kopfüber, und niemand ruft „Schnitt“.
    Narrator: „So“, sagt Lothar zur Vermieterin, „und das war ein erster Platz.“
- CMD # endCutscene # progressPoints=50
NPC: Hallo. Danke, dass du mich hinter dem Vorhang gefunden hast.
NPC: Ich bin's. Ich versuche es mal ohne Regieanweisungen. Es zieht ganz schön.
NPC: Ich habe im Studio angerufen. Ich drehe den sechsten zu Ende, jetzt, wo ich weiß, worum es geht.
{
- do == "tell":
    NPC: Der Verein hat mich zum Präsidenten gewählt, aber antreten darf ich nicht mehr. Sie wollen nicht, dass ich mir wehtue.
- else:
    NPC: Aber nicht sonntags. Sonntags bin ich Zweiter Scherge. Um drei werde ich von einem Kind erlegt.
}
{
- bread == "yes":
    NPC: Ein Brot kostet vier zwanzig. Ich gehe fast jeden Tag nachsehen.
- knew == "no":
    NPC: An dein „Wer?“ denke ich noch oft. Ich möchte es gern herausfinden.
- else:
    NPC: Das Zimmer behalte ich. Ich habe gerade erst die Mülltrennung verstanden.
}
NPC: Ich mag dich. Ich weiß gar nicht, wie ich das sage. Da steht nichts in Klammern. # playerEmoji=(heart,choose_right_emoji)(clapping_hands,choose_wrong_emoji)
CMD # image=photo_3
NPC: Das ist der Anzug, in dem ich weggelaufen bin. Er kann im Frühjahr auf eine Premiere oder morgen in einen Bus.
* [ID s3_q4_a In den Bus. Oben, ganz vorn.] # charEmoji=heart
    NPC: Es gibt ein OBEN?
* [ID s3_q4_b Beides. Ich mache mich gut auf Teppichen.] # charEmoji=sunglasses
    NPC: Sie werden fragen, mit wem du da bist. Sag: mit dem Dritten.
- NPC: Erst mal Abendessen. Ich habe herausgefunden, dass man mit Blumenkohl noch etwas machen muss.
NPC: Die Suppe kommt nicht, {player_name}.
NPC: Die Suppe ist da.
CMD # statusOffline
-> END
