// Die Gegenseite
VAR player_name = ""
VAR character_name = ""
VAR character_name_short = ""
VAR plan = ""
VAR fear = ""
VAR read = ""
-> S04

=== S04 ===
CMD # statusOnline
NPC: Ich beschatte seit drei Tagen Anton.
NPC: Es ist sehr peinlich. Er versucht ständig, hinter mich zu kommen.
NPC: Am Dienstag sind wir vierzehnmal um den Musikpavillon gelaufen.
Player: Könntest du nicht einfach Hallo sagen?
NPC: Wir haben nie ein Wort gewechselt. Das wäre, als käme der Mond bei der Flut auf einen Kaffee vorbei.
NPC: Folgendes habe ich. Achtundsechzig. Witwer. Sein Land wurde umstrukturiert und hat vergessen, ihn abzuberufen.
NPC: Er hat einen Schrebergarten. Freitags geht er in die Buchhandlung und steht bei der Lyrik.
NPC: Und in seiner Laube stehen vierundvierzig Aktenordner, auf jedem ein kleiner gezeichneter Fuchs.
* [ID s4_q1_a Der Fuchs bist du?] # charEmoji=eyes
    NPC: Ich hatte auf einen Panther gehofft. Aber man sucht es sich nicht aus.
* [ID s4_q1_b Woher weißt du, was in seiner Laube steht?] # charEmoji=face_with_raised_eyebrow
    NPC: Ich kam zufällig vorbei. Auf dem Dach.
- NPC: Also. Es gibt drei Wege. Ich hätte gern deine Meinung und tue dann, was ich für richtig halte.
NPC: Erstens, Einbruch. Zweitens, ich werde eine Frau Hollbach vom Kleingartenverein und gewinne binnen achtzehn Monaten sein Vertrauen.
NPC: Das Dritte stand in einer Zeitschrift. Es heißt „auf jemanden zugehen“.
* [ID s4_q2_a Einbruch. Um der alten Zeiten willen.] # charEmoji=smiling_imp
    ~ plan = "steal"
    NPC: Du bist ein schlechter Umgang, und ich bin stolz auf dich.
    NPC: Aber er hat ein neues Vorhängeschloss angebracht und den Schlüssel danebengehängt. Eindeutig eine Falle. Es muss das Dritte sein.
* [ID s4_q2_b Geh auf ihn zu. Als du selbst.] # charEmoji=positive
    ~ plan = "ask"
    NPC: Als wer?
    NPC: Ja, schon gut. Als die vom Lieferwagen.
* [ID s4_q2_c Ich würde gern Frau Hollbach kennenlernen.] # charEmoji=joy
    ~ plan = "cover"
    NPC: Sie hat ein schlimmes Knie und feste Ansichten über Schnecken. Ich war sie gestern Abend zur Probe und mag sie schon jetzt lieber als mich.
    NPC: Was vermutlich der Grund ist, es zu lassen.
- NPC: Ich muss ihm ein Zeichen geben. Zu unserer Zeit war das ein Kreidestrich am Briefkasten.
NPC: Ein Strich heißt „Treffen“, zwei heißen „Flucht“, ein Kreis heißt „Ich habe deinen Hund“.
Player: Und was sagst du, wenn ihr euch trefft?
NPC: Ich bitte um meine Akte.
NPC: Er wird fragen, was ich dafür biete. Ich habe nichts, was er will, außer der Antwort, wie ich in Graz aus der Oper gekommen bin.
NPC: Das wurmt ihn seit vierzehn Jahren.
* [ID s4_q3_a Und wie?] # charEmoji=popcorn
    NPC: Zweiter Akt. Ich bin als Dorfbewohnerin aufgetreten und mit dem Dorf abgegangen.
* [ID s4_q3_b Behalt das. Biete ihm etwas Echtes.] # charEmoji=relaxed
    NPC: Etwas Echteres habe ich nicht. Ich bin als Dorfbewohnerin aufgetreten. Ich hatte sogar Text: „Horch!“
* [ID s4_q3_c $price_1 Erzähl es mir beim Abendessen. Ganz langsam.] # charEmoji=wine_glass
    NPC: Du versuchst, mir mit Kerzenlicht Dienstgeheimnisse zu entlocken. So würde ich es auch machen. # fillBar=choose_paid_price_1
    NPC: Bis zum Käse hielte ich durch. Dann hättest du es: zweiter Akt, als Dorfbewohnerin aufgetreten, mit dem Dorf abgegangen.
    Player: Und beim Kaffee?
    NPC: Beim Kaffee bekämst du, was in keiner Akte steht. Ich bin am nächsten Abend wieder hin, mit Eintrittskarte. Ich musste wissen, wie es ausgeht.
    NPC: Man bräuchte zwei Kerzen und eine Küche mit Hinterausgang. Den Hinterausgang bräuchte ich dann nicht.
- NPC: Wir hatten eine Abmachung, er und ich. Ausgesprochen wurde sie nie.
NPC: Bei Regen nahm ich den überdachten Weg. Wenn er Husten hatte, blieb ich zu Hause.
NPC: In Antwerpen hat er mich einmal verloren, da musste ich umkehren und noch mal an ihm vorbeigehen.
Player: Das ist ja fast eine Ehe.
NPC: Es war bedeutend aufmerksamer.
NPC: An meinem letzten Arbeitstag trat ich aus dem Gebäude, sah in ein Schaufenster, und hinter mir war niemand.
NPC: Ich blieb da stehen, bis der Laden zumachte.
NPC: Darf ich dir etwas Unprofessionelles sagen?
NPC: Ich habe ein wenig Angst vor dem, was in diesen Ordnern steht.
NPC: Ich weiß, was ich getan habe. Ich weiß nicht, wie ich dabei aussah.
NPC: Stell dir vor, es sind vierundvierzig Ordner „Zielperson betrat Gebäude“.
* [ID s4_q4_a Damit füllt niemand vierundvierzig Ordner.] # charEmoji=books
    ~ fear = "hope"
    NPC: Du kennst sein Ministerium nicht.
* [ID s4_q4_b Dann legen wir eine bessere Akte an.] # charEmoji=heart
    ~ fear = "new"
    NPC: Wir. Du wirfst mit dem Wort nur so um dich.
    NPC: Ich sage nicht, dass du aufhören sollst.
- NPC: Die Kreide ist dran. Ein Strich. Ein Kind hat schon ein Männchen daraus gemacht.
NPC: Freitag, bei der Lyrik. Ich möchte dich in der Leitung haben. # playerEmoji=(sunglasses,choose_right_emoji)(pray,choose_wrong_emoji)
CMD # statusInactive=minutes:5
-> S05

=== S05 ===
CMD # statusOnline
NPC: Ich bin in der Buchhandlung. Er war da und ist wieder weg. Ich würde gern laut sprechen, falls du gerade ungestört bist.
Player: Ich höre.
-> VERA_POETRY

=== VERA_POETRY ===
CMD # startCutscene # cutscene_id=vera_poetry # type=cutscene_call_start
CMD # changeBG=bookshop # duration=1
CMD # showNPC # emotion=surprised
Narrator: Sie sitzt auf einem Tritthocker zwischen zwei Regalen. Auf ihren Knien liegt ein Aktenordner mit einem Fuchs.
NPC: Er hat eine hohe Stimme. Elf Jahre lang habe ich ihn mir als Bariton gedacht. # emotion=surprised
NPC: Er sagte: „Sie tragen die Haare anders.“ Ich sagte: „Und Sie dieselben Schuhe.“ Dann mussten wir beide in eine Anthologie sehen. # emotion=smile
Player: Musstest du verhandeln?
NPC: Er hatte ihn dabei. Er bringt jeden Freitag einen mit, seit ich hier wohne. Für alle Fälle. # emotion=sad
Narrator: Sie schlägt ihn auf. Die Seiten sind dünn und bis an den Rand betippt.
NPC: „Dritter März. Zielperson übergab den Mikrofilm um 10:15.“ Völlig falsch, es war 9:40. Er hat es glatt verpasst. # emotion=smile
NPC: „Um 10:20 blieb Zielperson stehen, weil ein Hund in einen Brunnen stieg. Sie blieb bis zum Schluss.“ # emotion=surprised
NPC: „Neunter Juni. Wenn Zielperson sich unbeobachtet glaubt, balanciert sie auf Mäuerchen.“ # emotion=surprised
* [ID s5_q1_a Machst du das?]
    NPC: Ich kann mich nicht erinnern. Es gibt eine Skizze. # emotion=sad
* [ID s5_q1_b Lies weiter.]
    NPC: Das hatte ich vor. Ich lasse nur kurz mein Gesicht ausruhen. # emotion=smile
- NPC: „Zielperson ist heute Ingrid und hat Zitrone bestellt. Sie mag keine Zitrone. Sie macht dann etwas Kleines mit der Nase.“ # emotion=smile
NPC: „Zielperson weinte bei einer Blaskapelle. Kein dienstlicher Anlass.“ # emotion=sad
NPC: „Vermutlich Geburtstag der Zielperson. Sie hat es niemandem gesagt. Sie kaufte eine einzelne Birne und aß sie auf einer Brücke.“ # emotion=sad
Narrator: Sie blättert ziemlich schnell ein paar Seiten weiter.
NPC: Er hat mich nie bei etwas erwischt. Nicht ein Mal. Er war der schlechteste Agent, den sie hatten. # emotion=sad
NPC: Er hat die ganze Zeit auf das Falsche geachtet. # emotion=sad
* [ID s5_q2_a Er hat auf dich geachtet.]
    NPC: Ja. Das sage ich doch. # emotion=sad
* [ID s5_q2_b War er in dich verliebt?]
    NPC: Nein. Er hat seine Frau vergöttert. Er las ihr abends die Berichte vor. Für die beiden war ich eine Art Tochter, die immer im Ausland ist. # emotion=smile
* [ID s5_q2_c $price_1 Ich hätte den Mikrofilm auch verpasst.]
    NPC: Du hättest das ganze Jahrzehnt verpasst. Ich hätte dir Zettel hinlegen müssen. „Hier links. Vorsicht, Stufe.“ # emotion=flirty
    Player: Und was hätte ich heute notiert?
    NPC: „16:50. Zielperson ruft an, wegen einer Akte. Schreiben hätte genügt.“ # emotion=smile
    NPC: „Nach hiesiger Einschätzung wollte Zielperson eine Stimme hören.“ # emotion=flirty
    Narrator: Sie sieht dir einen Moment lang in die Augen und dann, mit großer Aufmerksamkeit, in ein Regal.
- NPC: Er kennt sie nämlich alle fünf und hat sie nie mit mir verwechselt. Er setzt sie in Anführungszeichen. # emotion=smile
NPC: „Dolores war in der Botschaft sehr ausgelassen. Zielperson war müde.“ # emotion=surprised
Player: Er kannte den Unterschied.
NPC: Ich wusste nicht, dass es einen gibt. # emotion=sad
NPC: Einmal hat er mir einen Handschuh nachgeschickt. Den hat übrigens seine Frau gestrickt. Ich hatte nie einen verloren. Sie fand, ich sehe verfroren aus. # emotion=smile
Player: Vera, ist alles in Ordnung?
NPC: Ich soll aufstehen. Jemand möchte an die Sonette. # emotion=sad
NPC: Ich balanciere auf Mäuerchen. Sieh mal einer an. # emotion=happy
CMD # endCutscene # type=cutscene_call_end # progressPoints=30
NPC: Seit unserem Gespräch habe ich auch die anderen dreiundvierzig. Er kam mit der Schubkarre und hatte Lauch darübergelegt.
NPC: Ich lese die Nacht durch. Bleib meinetwegen nicht auf.
* [ID s5_q3_a Schick mir die besten Stellen.] # charEmoji=books
    ~ read = "share"
    NPC: Für die besten Stellen hast du keine Freigabe.
    NPC: Ich stelle dir eine aus.
* [ID s5_q3_b Lies sie erst mal allein. Sie gehören dir.] # charEmoji=relaxed
    ~ read = "alone"
    NPC: Mir. Ich hatte noch nie eine Geheimakte, in der es um meine Nase ging.
-
{
- plan == "steal":
    NPC: Ich habe ihm gesagt, dass du zum Einbruch geraten hast. Er hat sich so gefreut. Die jungen Leute machten sich die Mühe ja gar nicht mehr.
- plan == "ask":
    NPC: Ich bin auf jemanden zugegangen, wie angeordnet. Der Zeitschrift werde ich schreiben. Man müsste die Leute warnen.
- plan == "cover":
    NPC: Frau Hollbach lässt grüßen. Sie ist zu ihrer Schwester gezogen.
}
NPC: Graz habe ich ihm geschenkt. Er musste sich setzen. Er hatte mir damals applaudiert. # playerEmoji=(joy,choose_right_emoji)(clapping_hands,choose_wrong_emoji)
CMD # statusInactive=minutes:8
-> S06

=== S06 ===
CMD # statusOnline
NPC: Ordner einunddreißig. Es ist fünf Uhr früh.
{
- read == "share":
    NPC: Eine beste Stelle, wie versprochen. „Zielperson streitet seit zehn Minuten mit einem Schwan. Meines Erachtens ist der Schwan im Recht.“
- read == "alone":
    NPC: Dreißig habe ich allein gelesen, wie du gesagt hast. Ich sehe nur dauernd auf, um dir etwas zu erzählen.
}
NPC: Ich lege eine Liste an. Was die Zielperson mag, im Unterschied zu ihrem Personal.
NPC: Birnen. Blaskapellen. Im Bus ganz vorn sitzen. Den Geruch, wenn ein Streichholz angeht.
NPC: Fremde Wäsche auf der Leine. Ganz schlechte Kalauer, solange sie glaubt, dass keiner ihr Gesicht sieht.
Player: Und Kaffee?
NPC: Ordner neunzehn. Lissabon. Dem Hotel war alles ausgegangen, und man brachte mir heiße Milch mit einem Löffel Kaffee darin, wie einem Kind.
NPC: „Zielperson schloss die Augen. Das habe ich bei ihr noch nie gesehen. Ich wollte nicht stören und studierte den Busfahrplan.“
NPC: Da haben wir es. Ich habe einen Minister gestürzt, und ich mag Kinderkaffee. # playerEmoji=(coffee,choose_right_emoji)(joy,choose_wrong_emoji)
* [ID s6_q1_a Dein Geheimnis ist bei mir sicher.] # charEmoji=speak_no_evil
    NPC: Das will ich hoffen. Ich weiß, wo dein Ersatzschlüssel liegt.
* [ID s6_q1_b Ich lerne, wie man den macht.] # charEmoji=heart
    NPC: Es ist Milch, {player_name}. Aber beim Training sähe ich gern zu.
- NPC: Es gibt auch Dinge, die die Zielperson nicht mag. Ich habe sie all die Jahre für andere ertragen.
NPC: Oper, bis auf die Dorfbewohner. Austern. Einen bestimmten Schwan. Wenn man sie geheimnisvoll nennt.
NPC: Offenbar habe ich zwanzig Jahre lang Austern gegessen, wie man Briefe einwirft.
* [ID s6_q2_a Was steht noch auf der Liste?] # charEmoji=books
    NPC: „Zielperson ist kitzlig. Quelle: ein Schneider in Bern.“ Das vergisst du auf der Stelle.
* [ID s6_q2_b Ich nenne dich nie geheimnisvoll.] # charEmoji=ok_hand_sign
    NPC: Danke. Es bedeutete immer nur, dass keiner mehr nachfragt.
- NPC: Nun zur Schwierigkeit. Es gibt immer eine, dreizehn Ordner vor Schluss.
NPC: Achter November, vor neun Jahren. Ich ging über eine Grenze und hatte etwas im Hut.
NPC: Es war der große Coup meiner Laufbahn. Kapitel zwanzig. Die Ziege.
NPC: Ich habe das immer für Genie gehalten.
NPC: „Zielperson steht am Schlagbaum. Die Papiere sind dürftig. Der Hut ist auffällig. Ich muss nur die Hand heben.“
NPC: „Zielperson ist erkältet.“
NPC: „Keine besonderen Vorkommnisse.“
Player: Er hat dich gehen lassen.
NPC: Er hatte mich. Das eine Mal. Und steckte die Hand in die Tasche.
NPC: Dafür hat man ihm die Pension gekürzt. Darum ist es ein Schrebergarten und kein Garten.
* [ID s6_q3_a Dann warst du gut und hattest auch noch Glück.]
    NPC: Ich hatte kein Glück. Ich hatte jemanden, der auf mich aufpasst. Das ist weitaus demütigender.
* [ID s6_q3_b Da hat dich jemand gerngehabt, die ganze Zeit.] # charEmoji=pleading_face
    NPC: Während ich mir dazu gratulierte, dass ich niemanden brauche.
    NPC: Mit einem AUFFÄLLIGEN Hut.
* [ID s6_q3_c $price_2 Zum Glück. Sonst hätte ich dich nie getroffen.] # charEmoji=heart
    NPC: Nein. Ich käme jetzt gerade erst raus, nach neun Jahren Tütenkleben. # fillBar=choose_paid_price_2
    NPC: Ich sage dir, was ich an dem Abend gemacht habe. Im Buch steht es nicht. Ich bestellte Champagner und zwei Gläser, damit der Kellner denkt, es kommt noch jemand.
    NPC: Angestoßen habe ich allein. Ich glaube, ich sagte: „Auf uns.“
    Player: Ich hätte gern das andere Glas.
    NPC: Das hast du schon. Ich habe gestern Abend zwei Tassen hingestellt und stand dann da und überlegte, für wen.
    NPC: Mitten in Ordner dreißig fiel es mir ein. Ich bin anscheinend auch froh darüber.
-
// Spoken: Auf mich ist zweimal geschossen worden, und beide Male bin ich stehen geblieben. Zielperson ist erkältet. Ich sitze seit einer Stunde auf dem Küchenboden.
CMD # audio_message=vera_says_cold
NPC: Und jetzt kommt der Witz. Das ist mein Beweis. Gestempelt, datiert, in dreifacher Ausfertigung.
NPC: Ich muss ihn nur ans Ministerium schicken, und sie müssen zugeben, dass es mich gab. Es gäbe einen Orden. In einer Schublade, aber einen Orden.
NPC: Und seine Leute läsen Seite 4106 und wüssten, dass es keine Unfähigkeit war.
NPC: Es ist keine nachsichtige Behörde. Man nähme ihm den Schrebergarten.
Player: Was sagt Anton?
NPC: Er sagt, veröffentlichen. Er sagt, es wäre schön, gelesen worden zu sein.
NPC: Er hat angeboten, das Register zu machen. # playerEmoji=(sob,choose_right_emoji)(pleading_face,choose_wrong_emoji)
{
- fear == "hope":
    NPC: Du hast gesagt, mit „Zielperson betrat Gebäude“ füllt niemand vierundvierzig Ordner. Du hättest mich warnen können, womit man sie sonst füllt.
- fear == "new":
    NPC: Du hast gesagt, wir legen eine bessere Akte an. Ich glaube, eine bessere gibt es nicht. Das ist ja das Unglück.
}
NPC: Die Verlegerin will bis Samstag eine Antwort, in der Oper. Sie hat eine Loge genommen. Logen haben nur einen Ausgang.
NPC: Ich hatte noch nie eine eigene Entscheidung. Sie kamen immer mit der Dienstpost.
NPC: Ich gehe jetzt raus. In der Mühlenstraße gibt es ein Mäuerchen, dem ich nachgehen möchte.
CMD # statusOffline
-> END
