// Tag elf
// Magda redet mit allen wie im Kreißsaal: einatmen, loben, und das Wort, bei dem es drauf ankommt, in Großbuchstaben.
VAR player_name = ""
VAR character_name = ""
VAR character_name_short = ""
VAR place = ""
VAR day = ""
-> S01

=== S01 ===
CMD # statusOnline
NPC: Tief einatmen, Schätzchen. PRIMA. Und, hat's schon ein bisschen geflattert?
* [ID s1_q1_a Ein bisschen, gleich unter den Rippen. Es fing mit deinem Bild an.] # charEmoji=heart_eyes
    NPC: GENAU da fängt es an!
* [ID s1_q1_b Erst seit dem „Schätzchen“.] # charEmoji=heart_eyes
    NPC: DA! Das hab ich bis hierher gespürt!
- NPC: Und in welchen Abständen?
Player: Stoppst du gerade meine Schmetterlinge?
NPC: Ich bin Hebamme, ich stoppe ALLES! Dreitausend Babys, und jedes hat damit angefangen, dass jemandem so komisch war!
CMD # image=photo_1
NPC: Ich bin Magda! Da hatte gerade einer seinen Lieferwagen in die Lücke gesetzt, in EINEM Zug! Ich kannte den gar nicht! # playerEmoji=(heart_eyes,choose_right_emoji)(joy,choose_wrong_emoji)
NPC: Also, ganz in Ruhe, Schätzchen. Wann war der letzte?
* [ID s1_q2_a Gerade eben. Du lachst mit dem ganzen Gesicht.] # charEmoji=blush
    NPC: Ist ja auch genug da! Das braucht AUSLAUF!
* [ID s1_q2_b Beim Lieferwagen. Ich wollte noch nie so dringend einparken.] # charEmoji=flushed
    NPC: Hach, DICH würde ich vielleicht reinwinken!
- NPC: Das macht vier Minuten. Und schön REGELMÄSSIG. Das kommt nicht vom Mittagessen.
NPC: Ich bin mal ehrlich, ich hab sie auch. Ich hatte es auf ein Ei geschoben.
Player: Und deine Abstände?
NPC: Immer wenn da steht, dass du schreibst!
* [ID s1_q3_a Ich schreibe. Ich schreibe immer noch. Ich lasse mir Zeit damit.] # charEmoji=hot_face
    NPC: Ich halte mich an der SPÜLE fest!
* [ID s1_q3_b Dann höre ich am besten nie mehr auf.] # charEmoji=flushed
    NPC: Das war ein GROSSER! Ich musste einmal um den Tisch laufen!
* [ID s1_q3_c $price_1 Was machst du mit jemandem in diesem Zustand? Zeig's mir.] # charEmoji=flushed
    NPC: Erst schicke ich alle anderen raus. # fillBar=choose_paid_price_1
    NPC: Dann gehe ich in die Hocke, bis du mich siehst, und lege dir die flache Hand unters Schlüsselbein. Und sage kein Wort.
    Player: Du? Kein einziges?
    NPC: Keins. Ich atme nur. Irgendwann machst du mit, und keiner weiß mehr, wer angefangen hat.
    NPC: Alle denken, am liebsten ist mir das Brüllen. Es ist das.
    Player: Da liegt jetzt meine Hand. Ich tue so, als wäre es deine.
- Player: Und wie geht es jetzt weiter?
NPC: Wir KRIEGEN was, Schätzchen! So geht es weiter!
Player: Was wird es denn?
NPC: Das weiß man erst, wenn's da ist! Vielleicht eine Freundschaft, vielleicht was GROSSES! Lieb hat man es sowieso!
NPC: Hast du dir schon überlegt, WO? Die meisten haben da gern einen Plan.
* [ID s1_q4_a Am Wasser, bei Sonnenuntergang, und du neben mir.] # charEmoji=heart
    ~ place = "water"
    NPC: Eine WASSERGEBURT! Herrlich! Am Hafen, unter der Straßenlaterne!
* [ID s1_q4_b Irgendwo mit langsamer Musik, Wange an Wange.] # charEmoji=heart
    ~ place = "music"
    NPC: Mit TANZEN! Nichts bringt so was besser in Gang! Im Blauen Anker!
- NPC: Aber nicht HEUTE. Beim ersten Mal dauert das ewig. Beine hoch, Toast essen, und wenn sie alle zwei Minuten kommen, sagst du Bescheid.
CMD # pause=4
Player: Magda, sie kommen jede Minute.
NPC: MANTEL! TASCHE! Wo ist der andere SCHUH? Und dass du mir nicht romantisch wirst, bevor ich da bin! # playerEmoji=(scream,choose_right_emoji)(yum,choose_wrong_emoji)
CMD # statusInactive=minutes:1
-> S02

=== S02 ===
CMD # statusOnline
NPC: Ich sitze in der 7! Die Ampel ist rot! Schön WEITERATMEN!
{
- place == "water":
    Player: Ich stehe unter der Straßenlaterne. Die Sonne ist schon fast im Wasser.
    NPC: Sie soll noch EINHALTEN!
- else:
    Player: Ich hab uns den kleinen Tisch an der Bühne besorgt. Eben haben sie das Licht runtergedreht.
    NPC: Sie sollen das LANGE Stück spielen!
}
NPC: Ich hab der Fahrerin erzählt, was wir kriegen. Sie sagt, vor der Zeit fährt sie für niemanden los. Ich so: „Das machst du GROSSARTIG!“ Jetzt ist sie rosa und fährt dreißig!
* [ID s2_q1_a Ich gucke dauernd hoch, ob du es bist. Ich spüre meine Hände nicht mehr.] # charEmoji=hugging_face
    NPC: Die BRAUCHST du nicht! Ich bringe meine mit!
* [ID s2_q1_b Ich glaube, ich kann das nicht. Und wenn du mich nicht magst?] # charEmoji=hugging_face
    NPC: Das sagen sie ALLE, ganz am Schluss! Das heißt, es ist gleich DA!
- NPC: Ich seh dich! Nein, bist du SCHÖN! Keiner BEWEGT sich!
-> MAGDA_NEARLY_THERE

=== MAGDA_NEARLY_THERE ===
CMD # startCutscene # cutscene_id=magda_nearly_there
{
- place == "water":
    CMD # changeBG=harbour # duration=1
    CMD # showNPC # emotion=happy
    Narrator: Sie kommt im Laufschritt über den Kai, im Kittel, in jeder Hand eine Tasche, und feuert dich an, die Tram und die Sonne.
    NPC: Guck dir den HIMMEL an! Hast du das gemacht? # emotion=happy
- else:
    CMD # changeBG=jazz_club # duration=1
    CMD # showNPC # emotion=happy
    Narrator: Sie kommt im Laufschritt zwischen den Tischen durch, im Kittel, in jeder Hand eine Tasche, und feuert dich an, den Kellner und den Kontrabass.
    NPC: Nicht aufhören, Jungs! Euch BRAUCHEN wir noch! # emotion=happy
}
Narrator: Dann stellt sie die Taschen ab, nimmt deine beiden Hände, und auf einmal ist sonst niemand mehr da.
NPC: So. In welchen Abständen? # emotion=smile
* [ID s2_q2_a Ich merke gar nicht mehr, wo einer aufhört.]
    NPC: Dann ist es so weit, Schätzchen. # emotion=surprised
* [ID s2_q2_b Ihre Hand auf dein Herz legen und sie zählen lassen.] # action
    NPC: Oh. Das ist kein Flattern, das ist eine Stampede. Es ist so weit, Schätzchen. # emotion=surprised
- NPC: Guck MICH an. Nicht den Boden. Tief einatmen. Prima. Und näher. Und NÄHER. Ich kann schon die WIMPERN sehen! # emotion=happy
* [ID s2_q3_a Und?]
    NPC: Und KÜSSEN! # emotion=surprised
    Narrator: Noch nie hast du so gern getan, was man dir sagt.
* [ID s2_q3_b Nicht erst auf das Kommando warten.] # action
    Narrator: Du bist eine volle Sekunde zu früh. In dreißig Jahren ist es das Einzige, was sie je überrascht hat.
* [ID s2_q3_c $price_1 Ihr einen Finger auf die Lippen legen. „Jetzt ich. Einatmen.“] # action
    Narrator: Das hat noch nie jemand zu ihr gesagt. Sie atmet ein und vergisst die zweite Hälfte.
    Player: Prima. Und aus.
    NPC: Sonst mache ich das immer. Ich weiß gar nicht, wo man da HINGUCKT. # emotion=surprised
    Player: Zu mir. Und näher.
    NPC: So bin ich also. Hach, bin ich GUT. # emotion=flirty
    Narrator: Du küsst sie. Eine ihrer Hände hebt sich zum Dirigieren und vergisst, warum.
- Narrator: Dann wirft sie den Kopf zurück und heult vor Glück, wie schon dreitausend Mal, und {place == "water":zwei Schlepper antworten|das Saxofon stimmt ein}.
NPC: Zwanzig Uhr vierzehn! Es ist DA! Nein, guck doch mal! Ist das PRÄCHTIG! # emotion=happy
Player: Was ist es denn?
NPC: Kann man noch nicht erkennen! Am Anfang sehen sie alle so aus! # emotion=happy
Narrator: Sie packt dich in ihren Mantel, gießt dir aus einer Thermoskanne Tee ein und küsst dich auf die Stirn. Und dann nimmt sie ihre Taschen.
NPC: Das haben wir GROSSARTIG gemacht, alle beide. Jetzt kommst du zurecht, Schätzchen. # emotion=smile
Narrator: Sie sitzt wieder in der Tram, bevor der Tee abgekühlt ist.
CMD # endCutscene # progressPoints=50
NPC: Zu Hause! Ich schmecke den Kuss immer noch! Ich hab die ganze Mühlenstraße lang geheult, und eine Hockeymannschaft hat mitgeheult!
Player: Magda, ich bin noch hier. In deinem Mantel, mit einem Becher in der Hand. Du bist GEGANGEN.
NPC: Na, NATÜRLICH bin ich gegangen! Es ist da, es ist gesund, du hattest deinen Tee! An Tag drei schaue ich vorbei!
CMD # statusInactive=minutes:1
-> S03

=== S03 ===
CMD # statusOnline
NPC: Tag DREI! Wie geht's uns? Essen wir? Schlafen wir?
* [ID s3_q1_a Ich esse mit einer Hand. Die andere steckt im Ärmel von deinem Mantel.] # charEmoji=pleading_face
    NPC: Das ist die BINDUNG! Genau so wollen wir das!
* [ID s3_q1_b Ich liege wach und denke an zwanzig Uhr vierzehn.] # charEmoji=flushed
    NPC: Völlig normal! Ich auch! Ich hab mir dafür den WECKER gestellt!
- NPC: Und das Kleine? Schön warm? Lässt es sich beruhigen?
Player: Wenn du schreibst, ist es ruhig. Wenn du aufhörst, macht es ein Geräusch.
NPC: Was denn für eins?
Player: So eine Art „Wo ist Magda?“
CMD # pause=3
NPC: Das steht nicht auf meiner Liste.
NPC: Ich soll doch keinen VERMISSEN, Schätzchen! Ich soll wiegen und es aufschreiben!
Player: Dann geh mit mir essen.
NPC: Tag fünf! An Tag fünf schaue ich vorbei und an Tag sieben, und an Tag zehn wirst du ENTLASSEN!
Player: Ich werde was?
NPC: Dafür gibt's einen Bogen! In ROSA! „Gedeiht prächtig, keine weiteren Besuche“! Alle weinen ein bisschen, ich kriege einen Keks, und dann ab zu den Nächsten!
* [ID s3_q2_a Ich will dich aber nicht den Nächsten überlassen.] # charEmoji=pleading_face
    NPC: Das hat noch nie jemand gesagt. Nicht mal bei den GUTEN Keksen.
* [ID s3_q2_b Gibt es auch einen Bogen, mit dem man dich behält?] # charEmoji=sob
    NPC: Den hat noch nie jemand verlangt. Ich weiß gar nicht, welche FARBE der hätte.
- CMD # image=photo_2
NPC: So sehe ich an einem Tag danach aus. An jedem. Die Leute wollen immer das mit dem Lieferwagen. # playerEmoji=(heart_eyes,choose_right_emoji)(coffee,choose_wrong_emoji)
* [ID s3_q3_a Neben der würde ich gern sitzen.] # charEmoji=open_mouth
    NPC: Auf dem SOFA? Und was machen?
    Player: Nichts.
    NPC: Wie LANGE denn?
* [ID s3_q3_b Die mag ich am liebsten. Was macht sie am Mittwoch?] # charEmoji=open_mouth
    NPC: DIE? Wäsche!
    Player: Da käme ich zugucken.
    NPC: Bei der WÄSCHE?
- NPC: Du bist übermüdet, Schätzchen. Hier, so was spreche ich allen Frischen ein, für nachts.
// Spoken: Tief einatmen, Schätzchen. Prima. Eine Socke ist aus. Und jetzt die andere. Ja, guck mal, wie du das kannst! Und hinlegen. So schön hat sich noch nie jemand hingelegt.
CMD # audio_message=magda_says_socks
NPC: Die Stelle mit den SOCKEN ist nur für dich. Bei den anderen lasse ich die Socken weg.
Player: Magda, was passiert an Tag elf?
CMD # pause=3
NPC: Es gibt einen Tag ELF?
CMD # statusInactive=minutes:2
-> S04

=== S04 ===
CMD # statusOnline
NPC: Tag zehn! Ich sitze im Café mit deinem Bogen! Ich hab ihn GEBÜGELT!
NPC: Da steht: drei Besuche. Es waren neun. Ich hab dauernd meine Thermoskanne vergessen.
Player: Du hast nur eine Thermoskanne, Magda. Die wohnt jetzt bei mir.
CMD # image=photo_3
NPC: Das war Tag SIEBEN! Ich wollte nur deine Atmung überprüfen, und auf einmal haben wir getanzt! # playerEmoji=(heart_eyes,choose_right_emoji)(dancing,choose_wrong_emoji)
Player: Hast du schon unterschrieben?
NPC: Der Stift ist auf dem Papier. Es kommt nichts. Ich hab ihm gesagt, dass er das ganz toll macht.
NPC: Ich hab „PRESSEN!“ gesagt, da ist am Nebentisch ein Mann aufgestanden.
* [ID s4_q1_a Ich bin zwei Straßen weiter. Nicht pressen, bis ich da bin.] # charEmoji=joy
    NPC: Das ist MEIN Satz, du Frechdachs!
* [ID s4_q1_b Leg mal den Stift hin, Schätzchen. Wo tut es denn weh?] # charEmoji=sob
    NPC: Du hast „Schätzchen“ gesagt. Das sagt sonst keiner ZURÜCK.
- NPC: Es ist wegen morgen. Morgen ist Mittwoch.
NPC: Samstagnachts, bei voller Beleuchtung, bin ich GROSSARTIG. Da lässt keiner meine Hand los. Einmal musste man mich aus einer Strickjacke schneiden.
NPC: Aber man kann mich nicht AUSSCHALTEN, Schätzchen. Ich feuere Wasserkocher an. Ich hab mal geklatscht, weil eine Frau einen Brief eingeworfen hat.
NPC: Mein Ex-Mann hat immer gesagt, vor Publikum kann kein Mensch Cornflakes essen. Er wohnt jetzt bei seinem Bruder. Die haben eine sehr stille Küche.
NPC: Also gehe ich, solange noch gewinkt wird. Dreitausend Mal. Darin bin ich richtig gut.
* [ID s4_q2_a Bei voller Beleuchtung kenne ich dich schon. Ich will dich bei der Wäsche sehen.] # charEmoji=flushed
    NPC: Du sagst ja SCHMUTZIGE Sachen.
* [ID s4_q2_b Ich hatte noch nie Publikum. Das da hätte ich gern.] # charEmoji=pleading_face
    NPC: Das bin doch nur ICH! Das klingt bloß nach mehr!
* [ID s4_q2_c $price_1 Und wer feuert dich an?] # charEmoji=open_mouth
    NPC: Mich? Niemand, Schätzchen. Ich bin die mit der Uhr. # fillBar=choose_paid_price_1
    Player: Du bist heute früh aufgestanden. Du hast BEIDE Schuhe gefunden. Du hast einen BOGEN gebügelt.
    NPC: Was machst du da?
    Player: Das machst du GROSSARTIG, Magda! Guck dich mal an! Du sitzt auf diesem STUHL!
    NPC: Oh. Oh, Schätzchen. So ist das also?
    NPC: Kein Wunder, dass die nie loslassen.
- Player: Tief einatmen, Magda.
NPC: Ich atme.
Player: Prima. Und
* [ID s4_q3_a BLEIBEN! Komm mit zu mir, und wir sehen nach, was in so einem Mittwoch drin ist.] # charEmoji=scream
    ~ day = "home"
    NPC: Dafür gibt's keinen BOGEN! Ich hab keine ZAHNBÜRSTE!
    NPC: Ich komme! Ich bin an der Tür! Ich DRÜCKE! Da steht ZIEHEN!
* [ID s4_q3_b UNTERSCHREIBEN! Dann bist du außer Dienst, und ich darf dich einladen. Morgen um zehn. Ich brauche eine Spülschüssel.] # charEmoji=scream
    ~ day = "bowl"
    NPC: Eine SPÜLSCHÜSSEL? Mit MIR? Mit ABSICHT?
    NPC: Unterschrieben! Jetzt hab ich keinen einzigen Grund mehr, dich zu sehen, und ich komme TROTZDEM!
- CMD # statusInactive=minutes:2
-> S05

=== S05 ===
CMD # statusOnline
{
- day == "home":
    NPC: Tag elf. Zehn nach sechs. Ich stehe in deiner Küche, in deinem Bademantel, und schreibe, damit ich dich nicht wecke.
    NPC: Du SCHLÄFST! Ich hab nachgeguckt! Das machst du GROSSARTIG!
    NPC: Ich hab Toast reingetan. Ich sage nichts. Es ist nur Toast.
    CMD # pause=3
    NPC: Ja, KOMMT, meine Süßen! Ihr SCHAFFT das! Gleich GESCHAFFT!
    Player: Magda? Galt das dem Toast?
    NPC: BEIDEN Scheiben! Ich hab geheult! Von oben klopft jemand!
- else:
    NPC: Tag elf. Zehn vor zehn. Ich stehe vor dem Laden mit den Schüsseln. Ich hab nichts dabei. Keine Tasche, keine Kanne. Ich komm mir ganz NACKT vor!
    NPC: Bist du das in dem kleinen grünen Auto? Willst du etwa EINPARKEN?
    NPC: Links EINSCHLAGEN! Und ZURÜCK! Und ATMEN!
    CMD # pause=3
    NPC: Du bist DRIN! In EINEM Zug! Ich hab geheult! Da ist einer mit einem Wischmopp rausgekommen!
    Player: Magda, da hätte ein Bus reingepasst.
    NPC: Und du hast dich nicht IRREMACHEN lassen!
}
NPC: So bin ich also am Mittwoch. Leiser geht es nicht.
NPC: Du kannst es ruhig sagen, Schätzchen. Das machen die Leute. Ich bin ganz schnell im Mantel.
{
- day == "home":
    Player: Ich stehe jetzt auf. Ich esse Cornflakes.
    NPC: Gut. Ja. Dann stelle ich mich solange in den Flur.
- else:
    Player: Das Café nebenan macht Frühstück. Ich esse jetzt Cornflakes.
    NPC: Gut. Ja. Dann warte ich hier draußen, bei den Mopps.
}
* [ID s5_q1_a Du sitzt in der ersten Reihe, wo ich dich sehen kann.] # charEmoji=sob
    NPC: In der ERSTEN?
* [ID s5_q1_b Nichts da. Den ersten Löffel schaffe ich nicht ohne dich.] # charEmoji=sob
    NPC: Du WILLST das?
- Player: Großer Löffel. Randvoll. Bist du bereit?
NPC: BEREIT! Kinn hoch! Und REIN damit! Ja, du KAUST! Ich seh nichts mehr, ich heule!
Player: Und was ist es nun geworden? Kann man es schon erkennen?
NPC: Lass mich mal richtig gucken.
CMD # pause=3
NPC: Es regnet ein bisschen. Du hast Milch am Kinn. Keiner muss irgendwohin.
NPC: Oh, Schätzchen.
NPC: Es ist ein MITTWOCH! # playerEmoji=(heart,choose_right_emoji)(tada,choose_wrong_emoji)
CMD # statusOffline
-> END
