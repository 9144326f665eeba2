// Rauch, Rauch, Deckel
// Greta sagt zwei beruhigende Dinge, und dann die Neuigkeit.
VAR player_name = ""
VAR character_name = ""
VAR character_name_short = ""
VAR table = ""
VAR hare = false
VAR news = ""
-> S01

=== S01 ===
CMD # statusOnline
NPC: Guten Abend. Die Linden blühen. Ich habe den Bienen gesagt, dass du einziehst.
* [ID s1_q1_a Wir kennen uns seit einer Minute. Ich habe noch nicht mal gepackt.] # charEmoji=relaxed
    NPC: Das eilt nicht. Sie erfahren so etwas gern früh.
* [ID s1_q1_b Schön. Welche Seite vom Bett ist meine?] # charEmoji=flushed
    NPC: Es hatte bisher nur die eine. Ich kümmere mich darum.
- NPC: Das ist ein alter Brauch. Man klopft mit dem Hausschlüssel an den Stock und erzählt ihnen, was es Neues gibt. Wer geboren ist, wer gestorben ist, wer ins Haus kommt.
NPC: Eigentlich wollte ich nur dein Bild erwähnen. Ich kam bis „jemand Reizendes“, der Rest ging von allein.
Player: Dann sag ihnen, du hast dich versprochen.
NPC: Ich glaube, das habe ich nicht. Und Bienen darf man nicht anlügen. Sonst gehen sie.
NPC: Zwei Dächer weiter hat einer seinen erzählt, er rauche nicht mehr. Vierzigtausend, am Donnerstag waren sie weg.
CMD # image=photo_1
NPC: Das ist der Park. Da essen sie zu Mittag. Und das ist die, mit der du dann wohnst. # playerEmoji=(heart_eyes,choose_right_emoji)(food,choose_wrong_emoji)
Player: Das machst du jedes Mal. Erst zwei nette Sätze, und dann ist der Boden weg.
NPC: So öffnet man einen Bienenstock. Rauch, Rauch, Deckel.
NPC: Das hat abgefärbt. Ich habe mal meine Nachbarin angerufen, um ihr zu sagen, dass die Sonne scheint, dass der Honig früh dran ist und dass er in ihrem Klavier ist.
* [ID s1_q2_a Du kannst mir alles beibringen, wenn du es langsam machst.] # charEmoji=blush
    NPC: Ich mache alles langsam. Du müsstest schon sagen, wenn ich mich beeilen soll.
* [ID s1_q2_b So könntest du mein Leben ruinieren, und ich würde um mehr Rauch bitten.] # charEmoji=flushed
    NPC: Das sagen viele. Kurz vor dem Deckel.
* [ID s1_q2_c $price_1 Jetzt ich. Rauch, Rauch, Deckel.] # charEmoji=flushed
    NPC: Gut. Es ist ein schönes Bild. Das Licht meint es gut mit dir. # fillBar=choose_paid_price_1
    NPC: Ich habe deinen Mund angesehen, bis mein Display dunkel wurde, und dann war nur noch ich darin und habe geschaut.
    Player: Und wie hast du geschaut?
    NPC: Hungrig. Dabei hatte ich gerade gegessen.
- NPC: Es muss also wahr werden. Ich habe in den alten Büchern nachgesehen, es geht recht schnell.
NPC: Man wohnt in einem Haus, sobald man an seinem Tisch gegessen, danach gespült und unter seinem Dach geschlafen hat.
Player: Das ist ein Abend.
NPC: Das dachte ich auch. Samstag. Du bekämst einen eigenen Haken für deinen Mantel.
* [ID s1_q3_a Ja. Ich spüle, du trocknest ab, und hoffentlich ist die Spüle sehr klein.] # charEmoji=flushed
    NPC: Vierzigtausend wohnen hier, und das hat mir noch keine angeboten.
* [ID s1_q3_b Ja. Und was bekomme ich, außer dir bei Lampenlicht?] # charEmoji=blush
    NPC: Ein Glas Honig. Das erste geht aufs Haus.
    Player: Und das zweite?
    NPC: Für das zweite müsstest du wiederkommen.
- NPC: Ich gehe nur schnell aufs Dach und sage ihnen, dass es abgemacht ist.
CMD # pause=3
NPC: Das ist seltsam.
NPC: Wenn man klopft, summt ein zufriedener Stock einmal und ist still. Wie jemand, der kurz vom Buch aufsieht.
NPC: Ich habe gesagt, dass du am Samstag kommst, und sie haben gesummt. Ich habe gesagt, es ist nur für die eine Nacht.
NPC: Jetzt sind sie stumm. Alle. Das habe ich in achtzehn Jahren nicht erlebt.
Player: Was heißt das?
NPC: Ich weiß es nicht. Es ist eine milde Nacht. Der Mond scheint. Ich glaube, ich habe ihnen etwas gesagt, das nicht stimmt.
CMD # statusInactive=minutes:1
-> S02

=== S02 ===
CMD # statusOnline
NPC: Guten Morgen. Es geht ein Lüftchen. Ich habe dir eine Zahnbürste gekauft und sie den Bienen gezeigt.
Player: Reden sie wieder mit dir?
NPC: Seit dem Frühstück. Ich habe „mal sehen“ gesagt statt „eine Nacht“. Das fanden sie wohl anständiger.
NPC: Sie ist blau. Rot sehen sie nicht, und sie sollen nicht denken, ich hätte dich erfunden.
* [ID s2_q1_a Du hast mir eine Zahnbürste gekauft. Irgendwo auf der Welt sind wir jetzt verheiratet.] # charEmoji=flushed
    NPC: Hier müsste es dazu Kuchen geben, und sie bekämen ein Stück. Ich habe Kuchen gebacken. Ich möchte das nicht vertiefen.
* [ID s2_q1_b Sag ihnen, dass es mich gibt. Ich habe dein Bild und zum Beweis Herzklopfen.] # charEmoji=blush
    NPC: Das Herzklopfen lasse ich weg. Da kommen sie und sehen nach.
- CMD # image=photo_2
NPC: Das siehst du dann von deinem Platz aus. Ich habe gestern Abend das Telefon dahin gestellt, wo dein Teller steht, und dann wurde ich ganz verlegen. # playerEmoji=(heart_eyes,choose_right_emoji)(coffee,choose_wrong_emoji)
Player: Die schönste Aussicht im Haus. Wie wohnt es sich denn mit ihr?
NPC: Ruhig. Sie knallt nie mit Türen. Wenn sie Kummer hat, fegt sie.
NPC: Mir hat mal jemand gesagt, mit mir sei es wie mit schönem Wetter. Das war im Flur, schon im Mantel.
Player: Und was hast du gesagt?
NPC: Ich habe gesagt: „Vorsicht, Stufe.“
* [ID s2_q2_a Ich wäre mit Absicht gestolpert. Damit du mich aufhebst.] # charEmoji=pleading_face
    NPC: Es ist nur die eine Stufe. Da hättest du dir viel Mühe geben müssen.
* [ID s2_q2_b Schrei das nächste Mal. Am liebsten meinen Namen.] # charEmoji=flushed
    NPC: Nicht neben dem Stock. Ich könnte dafür runter zum Hafen gehen.
- NPC: Ich habe für Samstag das Sofa ausprobiert. Es ist kurz. Darum schlafe ich jetzt links, um zu sehen, ob im Bett Platz für zwei wäre.
* [ID s2_q3_a So was testet man nicht allein. Du hättest mich anrufen sollen.] # charEmoji=blush
    NPC: Beinahe hätte ich. Es war zwanzig vor vier. Ich lag links, und da war so furchtbar viel rechts.
* [ID s2_q3_b Bleib in der Mitte. Ich passe schon irgendwo dazu.] # charEmoji=flushed
    NPC: Dann bleibt dir etwa eine Hand. Ich habe gerade nachgemessen. Ich weiß nicht, warum mit der Hand.
* [ID s2_q3_c $price_1 Leg dich auf meine Seite. Sag mir, was ich da sehen werde.] # charEmoji=heart
    ~ hare = true
    NPC: Jetzt? Es ist zehn Uhr morgens. Gut. # fillBar=choose_paid_price_1
    NPC: Hier ist es kühler. Man hört die Treppe. Im Balken ist ein Astloch, das aussieht wie ein Hase.
    NPC: Ich schlafe seit achtzehn Jahren in diesem Zimmer und bin diesem Hasen nie begegnet.
    Player: Den sieht man eben nur von meiner Seite.
    NPC: Dann gehört er dir. Ich bleibe noch kurz liegen, wenn ich darf. Es ist, als käme ich zu früh zu einer Verabredung mit dir.
- // Spoken: Das Bett ist frisch bezogen. Das Fenster steht offen. Ich habe ein kleines bisschen Angst, dass es dir hier gefällt.
CMD # audio_message=greta_says_sheets
NPC: So klinge ich, wenn ich aufgeregt bin. Das merken nicht alle.
NPC: Eins noch. Soll ich drinnen decken oder oben auf dem Dach, bei der Familie?
* [ID s2_q4_a Drinnen. Ich will dich, eine Lampe und keine Zeugen.] # charEmoji=flushed
    ~ table = "in"
    NPC: Ich sage ihnen, hier ist jemand schüchtern. Das stimmt auf jeden Fall.
* [ID s2_q4_b Auf dem Dach. Ich will vor allen vierzigtausend deine Hand halten.] # charEmoji=heart
    ~ table = "roof"
    NPC: Sie gehen in der Dämmerung rein. Ich nicht.
- NPC: Dann Samstag um acht. Es gibt eine Klingel. Sie geht. Ich stehe ab sieben hinter der Tür. # playerEmoji=(heart,choose_right_emoji)(watch,choose_wrong_emoji)
CMD # statusInactive=minutes:2
-> S03

=== S03 ===
CMD # statusOnline
NPC: Es ist ein warmer Abend. Die Suppe steht auf dem Herd. Ich besitze ein Kleid.
CMD # image=photo_3
NPC: Ich habe es oben den Bienen gezeigt. Sie wussten nicht, wer ich bin, also habe ich wieder meine Jacke an.
* [ID s3_q1_a Ich weiß es. Ich habe gerade deinetwegen meine Haltestelle verpasst.] # charEmoji=flushed
    NPC: Die nächste ist sehr hübsch. Da steht eine Bank. Bitte renn.
* [ID s3_q1_b Besser so. Bei dem Kleid hätte ich vergessen, wie Suppe geht.] # charEmoji=blush
    NPC: Es ist eine leichte Suppe. Die Löffel sind groß. Ich zeige es dir.
- NPC: Ich höre die Bahn. Ich höre das Gartentor. Ich habe gerade der Suppe von dir erzählt.
-> GRETA_TWO_PLATES

=== GRETA_TWO_PLATES ===
CMD # startCutscene # cutscene_id=greta_two_plates
{
- table == "in":
    CMD # changeBG=living_room # duration=1
    CMD # showNPC # emotion=smile
    Narrator: Ein hohes, schmales Haus, in dem eine Lampe brennt. Im Flur sind zwei Haken. Einer ist seit achtzehn Jahren ihrer. Unter dem anderen liegt noch Sägemehl.
- else:
    CMD # changeBG=rooftop # duration=1
    CMD # showNPC # emotion=smile
    Narrator: Im Flur sind zwei Haken, und unter einem liegt noch Sägemehl. Vier Treppen höher stehen zwischen den Lichtern ein Tisch für zwei und ein kleiner weißer Bienenstock.
}
NPC: Guten Abend. Du hast hergefunden. Ich würde dich gern eine Minute ansehen, bevor wir irgendetwas anderes tun. # emotion=surprised
* [ID s3_q2_a Dich ansehen lassen.] # action
    Narrator: Sie sieht dich an, wie andere sich die Hände wärmen.
* [ID s3_q2_b Nimm zwei. Ich hätte auch gern eine.]
    NPC: Dann rücken wir besser die Lampe näher. # emotion=flirty
- Narrator: Es gibt Suppe und Brot und eine Reihe Gläser. Sie reicht dir einen Löffel vom letzten Juni.
NPC: Dafür brauchen zwölf von ihnen ihr ganzes Leben. Selbst probieren sie den Honig nie. Er ist für die, die im Winter im Haus sind. # emotion=smile
Player: Und wer ist im Winter im Haus?
NPC: Ich. Es ist sehr viel Honig. # emotion=sad
{
- table == "in":
    Narrator: Dann das Geschirr. Du spülst, sie trocknet ab. Die Spüle ist sehr klein, und niemand bittet irgendwen, ein Stück zu rücken.
- else:
    Narrator: Dann das Geschirr, in einem Eimer, unter den Sternen. Du spülst, sie trocknet ab. Ihr habt ein ganzes Dach für euch und braucht davon etwa einen Meter.
}
NPC: Das Wasser ist schön heiß. Da ist noch ein Fleck. Ich küsse dich jetzt. # emotion=flirty
* [ID s3_q3_a Dich umdrehen, beide Hände noch im Wasser.] # action
    Narrator: Sie tut es, wie sie alles tut, langsam und mit aufgekrempelten Ärmeln. Als dir deine Hände wieder einfallen, ist das Wasser kalt.
* [ID s3_q3_b Danke für den Rauch.]
    Narrator: Du kommst bis „Danke“. An dieser Frau ist überhaupt nichts gelassen. Sie muss es die ganze Zeit mit beiden Händen zugehalten haben.
-
{
- table == "in":
    Narrator: Sie nimmt das Sofa, und das ist kurz. Um eins hörst du sie nicht schlafen. Um zehn nach eins rückst du zur Seite.
    NPC: Das ist links. Das habe ich geübt. # emotion=happy
- else:
    Narrator: Ihr legt euch kurz hin, um den Mond anzusehen. Du wachst unter einer Decke auf, ihr Kopf liegt auf deinem Arm, und die ersten von vierzigtausend fliegen an euch vorbei zur Arbeit.
    NPC: Wir haben auf dem Dach geschlafen. Im Buch steht „unter“. Ich sage ihnen, das ist Auslegungssache. # emotion=happy
}
Narrator: Du hast also gegessen, gespült und geschlafen. Du hast hier gewohnt. Sie nimmt deinen Mantel vom Haken, hält ihn dir hin und lässt den Kragen einen Augenblick zu spät los.
* [ID s3_q4_a Ich könnte diese Bahn verpassen.]
    NPC: Es fährt alle zehn Minuten eine. Du müsstest so viele verpassen. # emotion=sad
* [ID s3_q4_b Warten. Gleich sagt sie etwas.] # action
    Narrator: Es steigt langsam in ihr auf, wie eine Blase im Honigglas. Du kannst es sehen. Es ist fast oben.
- NPC: Das wird ein schöner Morgen. Deinen Honig hast du. Vorsicht, Stufe. # emotion=sad
CMD # endCutscene # progressPoints=50
NPC: Da fährt deine Bahn. Du hast bis zur Ecke gewinkt. Du hast auf die Stufe geachtet.
Player: Ich stand vorher noch eine Weile davor.
NPC: Das habe ich gesehen. Ich dachte, du hättest etwas verloren.
* [ID s3_q5_a Habe ich auch. Es ist oben bei dir. Du hast es geküsst.] # charEmoji=flushed
    NPC: Ich sehe mal nach. Ich fege sowieso gerade.
* [ID s3_q5_b Ich hatte gehofft, du rennst mir hinterher.] # charEmoji=pleading_face
    NPC: Bis zur Tür bin ich gekommen. Ich hatte einen Besen in der Hand.
- NPC: Nun ja. Jetzt ist alles wahr. Danke, dass du hier gewohnt hast.
Player: Und das war es dann?
NPC: So war es abgemacht. Ich gehe hoch und sage es ihnen.
CMD # pause=4
NPC: Die Sonne steht auf dem Dach. Der Deckel sitzt gerade. Sie sind weg.
CMD # statusInactive=minutes:2
-> S04

=== S04 ===
CMD # statusOnline
NPC: Ich habe das Dach gefegt. Ich habe alle vier Treppen gefegt. Ich habe sie gefunden.
CMD # image=coat_of_bees
NPC: Das ist dein Haken.
Player: Ich dachte, das ist ein Mantel.
NPC: Ungefähr deine Größe. Mit den Schultern haben sie sich große Mühe gegeben. # playerEmoji=(open_mouth,choose_right_emoji)(shopping,choose_wrong_emoji)
Player: Was machen die da?
NPC: Sie warten. Sie sind ausgezogen und wissen noch nicht, wohin. Dann hängen sie sich irgendwo hin, bis eine mit einer guten Nachricht zurückkommt.
Player: Greta, was hast du ihnen gesagt?
NPC: Nur die Wahrheit. Dass du gegessen, gespült und geschlafen hast. Dass es sehr angenehm war, dass es vorbei ist und dass es mir gut geht.
Player: Und? Geht es dir gut?
CMD # pause=4
NPC: In der Kanne ist noch Tee. Der Flur ist sehr sauber. Nein.
* [ID s4_q1_a Mir auch nicht. Ich habe dein ganzes Glas leer gegessen, im Stehen, mit dem Löffel.] # charEmoji=sob
    NPC: Das sollte dir bis Weihnachten reichen.
    Player: Der Kuss auch.
* [ID s4_q1_b Sag das noch mal. Etwas Schöneres hast du mir nie gesagt.] # charEmoji=heart
    NPC: Nein.
    NPC: Also, das war es noch mal.
* [ID s4_q1_c $price_2 Ich muss auch was gestehen. Zähl mal deine Löffel.] # charEmoji=face_with_monocle
    NPC: Elf. # fillBar=choose_paid_price_2
    Player: Ich habe den zwölften. Den mit dem Juni drauf. Ich wollte einen Grund, wiederzukommen.
    NPC: Das ist Diebstahl. Es ist ein sehr kleiner Löffel. Du hättest auch mich nehmen können, ich stand direkt daneben.
    Player: Nächstes Mal weiß ich Bescheid.
    NPC: Bring eine größere Tasche mit.
- NPC: Ich hätte dir das mit der Stufe erklären sollen.
NPC: Wenn ich „Vorsicht, Stufe“ sage, meine ich
CMD # pause=3
NPC: geh sie nicht runter.
Player: Ich wäre geblieben, Greta. Ich hätte jeden Teller gespült, den du hast.
NPC: Sie fangen an zu summen. Ich stehe hier mit dem Hausschlüssel und habe nichts zum Klopfen. Ich glaube, sie wollen es von dir hören.
NPC: Ich lese es ihnen vor. Es muss aber stimmen.
* [ID s4_q2_a Sag ihnen, ich ziehe ein. Ich suche schon den Koffer.] # charEmoji=heart_eyes
    ~ news = "in"
    NPC: Sie werden fragen, für wie lange.
    Player: Sag ihnen, ich bringe meinen Wintermantel mit.
    CMD # pause=2
    NPC: Honig ist genug da.
* [ID s4_q2_b Sag ihnen, ich ziehe nicht ein. Erst mache ich dir den Hof, jeden Samstag, bis du es nicht mehr aushältst.] # charEmoji=flushed
    ~ news = "court"
    NPC: Das ist langsam.
    Player: Ich dachte, du magst langsam.
    NPC: Das dachte ich auch.
- CMD # pause=2
NPC: Sie haben einmal gesummt und waren still.
NPC: Ich halte die Kiste unter den Haken, und sie gehen hinein, in einer langen Reihe, wie Leute nach einem Konzert.
NPC: Es sieht wunderschön aus. Ich habe an deine Hände gedacht. Ich bin gestochen worden.
Player: Oh nein. Tut es weh?
NPC: Ja. Es ist der erste Stich seit drei Königinnen. Es macht mir furchtbar viel aus, es ist herrlich.
{
- news == "in":
    Player: Ich sitze in der Bahn, im Wintermantel, im Juni. Die Leute sind sehr nett zu mir.
    NPC: Der Haken ist frei. Das Kleid ist an. Beeil dich.
- else:
    Player: Dann Samstag um acht. Du erkennst mich an den Blumen.
    NPC: Nimm welche mit Pollen. Es sind nur sechs Tage. Ich habe das Kleid schon an.
}
CMD # statusInactive=minutes:3
-> S05

=== S05 ===
CMD # statusOnline
{ news == "in": -> roof }
-> street

= roof
NPC: Guten Abend. Die Linden sind verblüht. Ich liebe dich.
Player: Greta, ich sitze in der Badewanne. Du hättest runterkommen und es mir sagen können.
NPC: Ich bin auf dem Dach und habe einen Arm im Stock. Eigentlich müssen sie alles zuerst erfahren. Diesmal wollte ich, dass du es bist.
* [ID s5_q1_a Ich liebe dich auch. Was machen sie?] # charEmoji=heart
    NPC: Sie sehen kurz vom Buch auf.
* [ID s5_q1_b Komm und sag es mir hier unten. Bring ein Handtuch mit.] # charEmoji=flushed
    NPC: Es ist ein großes Handtuch. Es ist noch warm von der Leine. Ich bin auf der Treppe.
-
{hare:
    NPC: Wir müssen über den Hasen reden. Ich lag wieder auf deiner Seite, als du bei der Arbeit warst. Ich glaube, er mag mich.
}
NPC: Und es ist eine schöne Nacht. Das Wasser ist heiß. Ich habe den Bienen gesagt, dass du heute spülst.
Player: DU bist dran!
NPC: Bienen darf man nicht anlügen.
CMD # statusOffline
-> END

= street
NPC: Guten Morgen. Dein Kissen ist sehr gut. An deiner Tür ist ein Haken, und darüber steht mein Name.
Player: Ich wollte doch nur Brot holen! Ich wollte dein Gesicht sehen, wenn du ihn findest!
NPC: Es macht gerade etwas. Ich habe in deinem Spiegel nachgesehen. Gestern war der neunte Samstag, und ausgehalten habe ich es nur bis zum ersten.
* [ID s5_q2_a Hättest du was gesagt! Ich küsse dich seit zwei Monaten an Haltestellen gute Nacht.] # charEmoji=heart
    NPC: Ich habe etwas gesagt. Neunmal „Vorsicht, Stufe“.
* [ID s5_q2_b Dann ist Schluss mit dem Hofmachen. Jetzt kommt der Rest von dir dran.] # charEmoji=flushed
    NPC: Bring erst das Brot. Dann beeil dich.
-
{hare:
    NPC: An deiner Decke ist kein Hase. Ich habe von beiden Seiten nachgesehen. Es gibt einen Wasserfleck, der eine Ente sein könnte.
}
NPC: Es ist ein freundliches Haus. Das Dach ist schön flach. Ich habe der Dame von unten gesagt, dass ich einziehe.
Player: Und was hat sie gesagt?
NPC: Sie hat einmal gesummt und war still.
CMD # statusOffline
-> END
