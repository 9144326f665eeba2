// Die zehnte Minute
// Gunnar strickt beim Schreiben. Ist jemand nett zu ihm, verzählt er sich und fängt wieder bei eins an.
VAR player_name = ""
VAR character_name = ""
VAR character_name_short = ""
VAR wish = ""
VAR place = ""
VAR next = ""
-> S01

=== S01 ===
CMD # statusOnline
NPC: Vierundvierzig. Hallo. Fünfundvierzig.
NPC: Ich muss dich warnen. Falls wir uns mal treffen, kommt jemand und rettet dich.
NPC: Meistens nach ungefähr neun Minuten. Meistens ist es eine Dame mit Dackel.
* [ID s1_q1_a Und wenn ich gar nicht gerettet werden will?] # charEmoji=flushed
    NPC: Sechsundvierzig, siebenund. Oh nein. Eins.
* [ID s1_q1_b Neun Minuten reichen mir. Ich verliebe mich schnell.] # charEmoji=open_mouth
    NPC: Ja? Sechsundvierzig. Sechs. Oh nein. Eins.
- NPC: Ich bin Gunnar. Mir gehört der Wollladen am Fährberg. Ich bin ziemlich groß, und beim Maschenzählen sehe ich aus, als würde ich mir jemanden aussuchen.
CMD # image=photo_1
NPC: Das hat am Hafen ein Mann für mich geknipst. Danach gab er mir mein Handy zurück. Dann seins. Dann seine Uhr. # playerEmoji=(joy,choose_right_emoji)(scream,choose_wrong_emoji)
NPC: Ich bin ihm damit hinterhergerannt. Das hat es nicht besser gemacht.
* [ID s1_q2_a Von mir hättest du noch die Nummer dazu gekriegt.] # charEmoji=blush
    NPC: Die hat er mir auch gesagt. Es war die von seiner Bankkarte. Zwei, drei. Ach, du meinst. Eins.
* [ID s1_q2_b Von dir hätte ich mich kriegen lassen.] # charEmoji=flushed
    NPC: Es ging bergauf. Ich kriege da niemanden. Zwei, drei. Oh. Eins.
- Player: Was zählst du da eigentlich?
NPC: Das wird was für deinen Hals. Der ist auf allen deinen Bildern nackt, und ich schlafe kaum noch. Zwei, drei, vier.
NPC: Hundertzwanzig Maschen pro Reihe. Es lief sehr gut, bis du geantwortet hast.
* [ID s1_q3_a Soll ich versuchen, weniger reizend zu sein?] # charEmoji=cold_sweat
    NPC: Nein, nein. Wolle habe ich genug. Eins.
* [ID s1_q3_b Mein Hals sagt danke. Er hat Gänsehaut.] # charEmoji=flushed
    NPC: Dann beeile ich mich lieber. Fünf, sechs. Gänsehaut. Eins.
* [ID s1_q3_c $price_1 Und woher weißt du meine Größe?] # charEmoji=hot_face
    NPC: Ich nehme kein Maßband. Ich nehme die Hände. # fillBar=choose_paid_price_1
    NPC: Darf ich was Unanständiges sagen? Ich denke dauernd an deine Handgelenke.
    Player: An meine Handgelenke?
    NPC: Zwischen Handschuh und Ärmel ist so eine Stelle. Zwei Zentimeter breit. Alle vergessen sie, und sie friert so.
    NPC: Ich könnte dir was dafür stricken. Oder ich lege den Daumen drauf und lasse ihn da, bis Frühling ist.
    NPC: Ich musste die Ladentür aufmachen, wegen der Luft. Da war eine Schlange. Jetzt ist da keine mehr. Eins.
- Player: Stimmt es, dass dein Motorrad auch eine Mütze hat?
CMD # image=motorbike_in_hat
NPC: Es steht die ganze Nacht draußen. Ich bin doch kein Unmensch. # playerEmoji=(heart_eyes,choose_right_emoji)(joy,choose_wrong_emoji)
Player: Ich wüsste nicht, wovor man da jemanden retten soll. Was machst du denn, wenn sie kommen?
NPC: Ich gehe. Das ist angenehmer für alle, die gerade Suppe haben. Ich nehme den Weg durch die Küche und zahle den Kuchen.
NPC: Unhöflich sind sie nie. Sie beugen sich nur runter und fragen: „Geht es Ihnen gut?“ Mich meinen sie nicht.
Player: Dann hattest du noch nie ein ganzes Date?
NPC: Die ersten neun Minuten hatte ich schon sehr oft. Mein Rekord sind acht Minuten und neunundfünfzig Sekunden. Da war Nebel.
Player: Und was passiert in der zehnten?
CMD # pause=3
NPC: Das weiß ich nicht. Ich habe es mich oft gefragt.
* [ID s1_q4_a Finden wir es raus. Samstag?] # charEmoji=heart
    NPC: Könnten wir am Fenster sitzen? Mich setzen sie immer hinter die Palme. Eins.
* [ID s1_q4_b Mir fiele da das eine oder andere ein.] # charEmoji=flushed
    NPC: Ein zweites Kännchen Tee? Zwei, drei. Oh. Eins, eins, eins.
- NPC: Dann im Kupferkessel, um vier, der Tisch am Fenster.
NPC: Und komm bitte ohne Schal. Ich möchte sehen, womit ich es zu tun habe. # playerEmoji=(heart,choose_right_emoji)(grimacing,choose_wrong_emoji)
CMD # statusInactive=minutes:1
-> S02

=== S02 ===
CMD # statusOnline
NPC: Schreibst du auch unterm Tisch?
Player: Sie hat sich ZWISCHEN uns gesetzt, Gunnar.
NPC: Das ist Irmgard. Der Dackel heißt Gräfin. Es waren acht Minuten und fünfzig Sekunden.
NPC: Sie sagt, du hättest ihr mit den Wimpern Zeichen gegeben.
Player: Das war Flirten! Das war für DICH!
NPC: Wirklich? Alles? Ich dachte, du hast da einen Krümel.
NPC: Sie bleibt jetzt bei dir, bis dich jemand abholt. Sie hält deine Hand.
Player: Ich hatte gehofft, dass du das übernimmst.
NPC: Ich habe in meiner den Teelöffel. Also, hatte. Er ist jetzt eher ein Ring.
* [ID s2_q1_a Ein Ring? Beim ersten Date?] # charEmoji=flushed
    NPC: Oh. Wenn ich das gewusst hätte, hätte ich um einen besseren Löffel gebeten.
* [ID s2_q1_b Über einem Dackel siehst du hinreißend aus.] # charEmoji=blush
    NPC: Du auch. Ich habe dich nur ab der Nase aufwärts, aber es ist eine sehr gute Hälfte.
- NPC: An dieser Stelle gehe ich sonst immer. Ich habe die Mütze schon in der Hand.
* [ID s2_q2_a Bleib. Leg die andere Hand auf den Tisch, wo ich drankomme.] # charEmoji=pleading_face
    NPC: AUF den Tisch? Am Fenster?
    CMD # pause=3
    Player: So. Hab dich.
    NPC: Du hältst meine Hand, und eine ganze Straße sieht zu. Ein Mann hat den Hut abgenommen.
    NPC: Irmgard hat den Kellner geholt, und der den Koch. Der Koch hat eine Schöpfkelle dabei.
    Player: Ich lasse nicht los.
    NPC: Sie sehen dich alle an, als würdest du auf einem Fenstersims stehen.
* [ID s2_q2_b Dann komme ich mit. Du nimmst die Küche, ich nehme den Kuchen.] # charEmoji=open_mouth
    NPC: Mit mir?
    CMD # pause=4
    NPC: Ich bin hinterm Fischmarkt. Vor mir sind schon viele weggerannt. Mit mir noch nie jemand.
    Player: Ich stehe in einer Telefonzelle, mit dem Kuchen. Wer waren denn die ganzen Leute?
    NPC: Irmgard, zwei Briefträger und ein Ruderverein. Sie wollten dich nur retten. Und dann haben sie gesehen, dass ich Gräfin habe.
    Player: WARUM hattest du Gräfin?
    NPC: Sie schlief auf meinem Schoß. Ich bin aufgestanden. Ich habe sie schon zurückgegeben, mit erhobenen Händen.
- NPC: Ich möchte nichts sein, wovor man dich retten muss. Ich gehe jetzt nach Hause.
Player: Uns haben zehn Sekunden bis zur zehnten Minute gefehlt!
NPC: Der Kuchen ist bezahlt.
CMD # pause=4
Player: Gunnar? Ich habe noch dein Strickzeug.
CMD # statusInactive=minutes:2
-> S03

=== S03 ===
CMD # statusOnline
NPC: Guten Abend. Hat es das warm, da, wo es liegt?
Player: Dein Strickzeug? Es hat meinen besten Sessel. Dabei ist es nur eine halbe Reihe.
NPC: Achtundfünfzig. Du hast die Kuchenkarte gelesen und nicht zu mir geschaut, da kam ich gut voran.
NPC: Ich habe hier nichts zum Zählen. Das hatte ich nicht bedacht. Wenn ich jetzt an dich denke, trifft es mich ungebremst.
* [ID s3_q1_a Gut. Ich hatte auch gezielt.] # charEmoji=flushed
    NPC: Siehst du? Schon wieder. Ich musste mich am Regal festhalten.
* [ID s3_q1_b Dann kriegst du es noch nicht zurück.] # charEmoji=see_no_evil
    NPC: Nein. Das dachte ich mir. Es ist sehr aufregend. Ich habe ein ganzes Brot gegessen.
- NPC: Ich habe überlegt, ob es hilft, wenn ich weniger nach mir aussehe. Also habe ich mir Blumen draufgestrickt.
CMD # image=photo_2
NPC: Es hat nicht geklappt. Ich sehe aus, als wäre einer Wiese etwas zugestoßen. # playerEmoji=(heart_eyes,choose_right_emoji)(scream,choose_wrong_emoji)
Player: Und wie nehmen es die Leute auf?
NPC: Ein kleiner Junge hat mir sein Pausenbrot gegeben.
NPC: Jetzt bin ich morgen um zehn beim Barbier. Es kommt alles ab. Er musste sich dafür eine Heckenschere leihen.
* [ID s3_q2_a Untersteh dich. Mit dem Bart habe ich noch was vor.] # charEmoji=open_mouth
    NPC: Was vor? Oh. Ich rufe ihn an. Ich sage, der Bart wird noch gebraucht.
* [ID s3_q2_b Dein Kinn ist bestimmt auch hübsch. Aber wo wärme ich mir dann die Nase?] # charEmoji=pleading_face
    NPC: Da drin? Da ist frei. Da ist schon seit Jahren frei. Ich rufe ihn an.
- NPC: Ich möchte noch etwas sagen, aber es ist lang, und meine Daumen sind nun mal so groß.
// Spoken: Hallo. Hier ist Gunnar. Ich weiß, die Stimme macht es auch nicht besser. Ich wollte mich bedanken, für die acht Minuten und fünfzig Sekunden. Es sind die besten, die ich habe. Ich benutze sie jeden Tag. Gute Nacht. Zieh dir was um den Hals.
CMD # audio_message=gunnar_says_thank_you
* [ID s3_q3_a Die nehme ich mit ins Bett. Nachts friert mein Hals immer so.] # charEmoji=flushed
    NPC: Ich könnte noch was aufsagen. Ich kann alle Schafrassen.
* [ID s3_q3_b Die Stimme gehört hinter mein Ohr und nicht in ein Telefon.] # charEmoji=hot_face
    NPC: Wirklich? Ich nehme sie sonst nur zum Entschuldigen.
* [ID s3_q3_c $price_1 Erzähl mir mit dieser Stimme etwas, das du noch nie jemandem erzählt hast.] # charEmoji=pleading_face
    ~ wish = "lean"
    NPC: Ich hätte gern, dass sich mal jemand an mich lehnt. # fillBar=choose_paid_price_1
    NPC: Alle denken, das ist wie bei einer Felswand. Aber ich sitze seit vierzig Jahren zwischen Wolle. Ich bin praktisch gepolstert.
    Player: Wie lange soll man sich denn anlehnen?
    NPC: Bis mir der Arm einschläft. Ich würde nichts sagen. Ich würde ihn schlafen lassen. Ich habe ja noch einen.
    Player: Welche Seite?
    NPC: Das darf ich mir aussuchen? Links, bitte.
- Player: Ich will meine zehnte Minute, Gunnar.
NPC: Sie kommen ja doch wieder. Sie kommen immer.
* [ID s3_q4_a Sollen sie. Dasselbe Fenster, derselbe Kuchen, und diesmal bleibst du.] # charEmoji=cold_sweat
    ~ place = "window"
    NPC: Bleiben. Das habe ich noch nie probiert. Wohin tut man da die Beine?
* [ID s3_q4_b Dann bring mich hin, wo niemand ist. Hinten auf deinem Motorrad.] # charEmoji=open_mouth
    ~ place = "coast"
    NPC: Auf dem zweiten Sitz? Da saß noch nie jemand. Ich habe ihm einen Bezug gestrickt, damit es ihm nicht so auffällt.
- NPC: Und lässt du mein Strickzeug bitte zu Hause? Diesmal wäre ich gern dabei. # playerEmoji=(heart,choose_right_emoji)(sob,choose_wrong_emoji)
CMD # statusInactive=minutes:2
-> S04

=== S04 ===
CMD # statusOnline
CMD # image=photo_3
NPC: Das bin ich, gebügelt. Das Jackett habe ich wieder ausgezogen. Ein Briefträger hat mir sein Fahrrad gegeben.
{
- place == "window":
    NPC: Ich sitze an unserem Tisch. Für Gräfin habe ich ein Kissen dabei. Alles andere wäre albern.
    Player: Ich komme gerade den Berg rauf. Ich kann dich sehen. Ich glaube, dich können alle sehen.
- else:
    NPC: Ich stehe mit dem Motorrad an der Haltestelle. Alle lassen mir den Vortritt, dabei will ich gar nicht einsteigen.
    Player: Ich biege gerade um die Ecke. Oh, es hat jetzt auch noch einen SCHAL.
}
-> GUNNAR_TENTH_MINUTE

=== GUNNAR_TENTH_MINUTE ===
CMD # startCutscene # cutscene_id=gunnar_tenth_minute
{
- place == "window":
    CMD # changeBG=cafe # duration=1
    CMD # showNPC # emotion=smile
    Narrator: Der Tisch am Fenster. Draußen werden die Leute langsamer, sehen ihn an, sehen dich an und gehen es jemandem sagen.
    NPC: Ich zähle nicht. Du sollst nur wissen, dass es mir sehr schwerfällt. # emotion=smile
- else:
    CMD # changeBG=lighthouse # duration=1
    CMD # showNPC # emotion=smile
    Narrator: Ganz am Ende der Küstenstraße. Eine Decke, eine Thermoskanne, ein Kuchen, ein Leuchtturm und sonst niemand.
    NPC: Sechs Kilometer in jede Richtung. Ich habe es in Wolle ausgemessen. # emotion=smile
}
Narrator: In der zweiten Minute schneidet er den Kuchen an. In der vierten lacht er, und du spürst es durch den {place == "window":Tisch|Boden}.
Narrator: In der sechsten sagt ihr beide nichts, und es stört euch beide nicht.
* [ID s4_q1_a Du lächelst aber nett.]
    NPC: Oh nein. Eins. Nein, es gibt ja nichts zu zählen. Dann muss ich das wohl behalten. # emotion=surprised
* [ID s4_q1_b Ihm die Mütze gerade rücken, die gar nicht schief sitzt.] # action
    Narrator: Er hält ganz still, wie ein Pferd, wenn man die richtige Stelle gefunden hat.
- Narrator: Acht Minuten und fünfzig Sekunden.
{
- place == "window":
    Narrator: Die Ladenglocke geht. Herein kommt ein Dackel und dahinter ein Mantel, den du kennst. „Da bin ich schon“, sagt Irmgard. „Geht es Ihnen gut?“
- else:
    Narrator: Allerdings zeigt der Leuchtturm seit Längerem alle zehn Sekunden der gesamten Küste einen sehr großen Mann, der sich mit einem Kuchenmesser über jemanden beugt. Aus dem Dunkel kommt ein Rettungsboot. „Geht es Ihnen gut?“, ruft die Frau ganz vorn.
}
NPC: Neun Minuten. # emotion=sad
Narrator: Er hat angefangen aufzustehen. Es ist so viel von ihm da, dass es eine Weile dauert. Er sieht dich nicht an.
* [ID s4_q2_a Ihm die Hand auf den Ärmel legen.] # action
    Narrator: Mit diesem Arm hat er schon Motorräder hochgehoben. Deine Hand kriegt er nicht hoch.
* [ID s4_q2_b Bleib. Ich will wissen, wie es weitergeht.]
    NPC: Ich auch. Schon immer. # emotion=sad
* [ID s4_q2_c $price_2 Seinen Pulli unten anheben und mit hineinkriechen.] # action
    Narrator: Es ist sehr viel Platz. Es ist warm, und es riecht nach Schaf und Pfefferminz.
    NPC: Oh. Die meisten wollen eher raus. # emotion=surprised
    Narrator: Er denkt darüber nach. Dann zieht er den Ausschnitt ein Stück weiter, damit du auch hinaussiehst.
    NPC: Hörst du, wie das klopft? Das ist nicht das Motorrad. # emotion=flirty
- Narrator: Er setzt sich wieder hin.
NPC: Nein, danke. Ich bleibe. # emotion=surprised
NPC: Neun Minuten hatte ich schon mit vielen. Mit diesem Menschen hätte ich gern zehn. # emotion=smile
Narrator: Niemand rührt sich. {place == "window":Ein Löffel geht einmal um eine Tasse.|Das Licht geht einmal herum.} Und dann ist es die zehnte Minute.
Player: Und, wie ist sie?
NPC: Wie die neunte. Ich horche nur nicht mehr auf Schritte. # emotion=happy
Narrator: Und ganz leise, immer noch lächelnd, fängt er an zu weinen. Es läuft in den Bart, da ist Platz dafür.
Narrator: {place == "window":Irmgard|Die Frau aus dem Rettungsboot} sieht ihn an. Dann sieht sie dich an, und zwar ziemlich streng. Sie beugt sich hinunter und legt ihm die Hand auf den riesigen Arm. „Geht es IHNEN gut?“, fragt sie. „Belästigt Sie diese Person?“
NPC: Ja. Sehr. Bitte unternehmen Sie nichts. # emotion=happy
* [ID s4_q3_a Ihn küssen. Es dauert einen Moment, bis du die Stelle findest.] # action
    Narrator: Sie war die ganze Zeit da. Es hatte nur noch niemand nachgesehen.
* [ID s4_q3_b Seine Hand nehmen und um deinen kalten Hals legen.] # action
    Narrator: Sie reicht fast ganz herum. So warm war dir in deinem Leben noch nicht.
- CMD # endCutscene # progressPoints=50
{
- place == "window":
    NPC: Hundertvier Minuten, du und ich. Und dann haben sie rings um uns die Stühle hochgestellt. Irmgard hat geholfen.
- else:
    NPC: Hundertvier Minuten, du und ich. Und dann hatte die Rettungsmannschaft den Kuchen aufgegessen.
}
NPC: Das hat mich noch nie jemand gefragt.
Player: Ob es dir gut geht?
NPC: Ich musste erst nachsehen. Ich glaube, ja. Ich glaube, es ist sogar noch etwas mehr als das.
NPC: Aber du hast noch meine achtundfünfzig Maschen, und dieser Hals ist immer noch da draußen im Wind.
* [ID s4_q4_a Dann bring es mir bei. Ich will dir auch was stricken.] # charEmoji=sob
    ~ next = "knit"
    NPC: Mir? Ich hatte noch nie etwas an, bei dem ich nicht wusste, wie es ausgeht.
* [ID s4_q4_b Das hat Zeit. Erst fährst du mit mir weit weg, und zwar schnell.] # charEmoji=cold_sweat
    ~ next = "ride"
    NPC: Schnell? Ja. Natürlich. Ich nehme die dicke Mütze.
- CMD # statusInactive=minutes:3
-> S05

=== S05 ===
CMD # statusOnline
{
- next == "knit":
    NPC: Achtundachtzig. Dein Päckchen lag auf dem Ladentisch. Ich habe es an.
    Player: Alles? Das sollte eine Mütze werden.
    NPC: Es hatte drei Löcher. Ich habe das schönste genommen. Neunundachtzig.
    NPC: Ich habe mich damit ins Schaufenster gesetzt, damit es alle sehen. Kann sein, dass ich ein bisschen geweint habe. Neunzig.
    Player: Ach, Gunnar.
    NPC: Eine Dame kam rein und hat gefragt, ob es mir gut geht und wer mir das angetan hat. Einundneunzig.
    Player: Was hast du gesagt?
    NPC: Deinen Namen. Ich bin so stolz. Zweiundneunzig.
- else:
    NPC: Achtundachtzig. Wie ist die Schlange am Eiswagen? Ich stehe noch am Straßenrand, bei der Polizistin.
    Player: Hat sie gesagt, warum sie uns angehalten hat?
    NPC: Es gab Anrufe. Neunundachtzig. Jemand soll vierzig Kilometer lang einen verängstigten Mann mit SCHNELLER angeschrien haben.
    Player: Du bist achtundzwanzig gefahren, mein Schatz. Uns hat eine Kuh überholt.
    NPC: Sie hat gefragt, ob es mir gut geht und ob sie mich ohne dich nach Hause bringen soll. Neunzig.
    Player: Was hast du gesagt?
    NPC: Dass ich in meinem Leben noch nie solche Angst hatte. Einundneunzig. Und dass ich das gern jeden Sonntag machen würde. Zweiundneunzig.
}
Player: Moment mal. Du zählst. Du redest mit mir und zählst trotzdem weiter.
NPC: Ich weiß. Ich kann jetzt beides. Dreiundneunzig.
* [ID s5_q1_a Ich liebe dich. Und, wo bist du jetzt?] # charEmoji=heart
    NPC: Vierundneunzig. Ich liebe dich auch. Fünfundneunzig. Schau, ich halte mich nicht mal fest.
* [ID s5_q1_b Mal sehen. Ich habe nichts an. Um den Hals, meine ich.] # charEmoji=flushed
    NPC: Vierundneunzig. Neunund. Fünfundneunzig. Das war knapp.
-
{
- wish == "lean":
    NPC: Ich mache das alles mit rechts. Links hast du beim Frühstück gelehnt, der Arm schläft noch. Ich habe ihm nichts gesagt.
}
CMD # pause=4
NPC: Es ist die letzte Reihe. Hundertachtzehn.
Player: Ich kann dich von hier aus sehen. Du lächelst aber nett.
NPC: Ich weiß. Hundertneunzehn.
NPC: Hundertzwanzig. Komm her und halt still.
CMD # statusOffline
-> END
