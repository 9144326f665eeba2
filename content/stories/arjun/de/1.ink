// Nur ein kleiner Piks
VAR player_name = ""
VAR character_name = ""
VAR character_name_short = ""
VAR day = ""
VAR sticker = ""
VAR manner = ""
VAR charge = ""
-> S01

=== S01 ===
CMD # statusOnline
NPC: Hallöchen! Wen haben wir denn heute da?
NPC: Entschuldige. Ich bin seit zwölf Stunden auf Station. Fast hätte ich gefragt, ob du deinen Teddy dabeihast.
NPC: Noch mal von vorn. Auf der Skala vom lachenden bis zum weinenden Gesicht, wie war dein Tag?
* [ID s1_q1_a Lachendes Gesicht.] # charEmoji=grin
    ~ day = "good"
    NPC: Hervorragend. Was immer das war, bitte zweimal täglich weitermachen.
* [ID s1_q1_b Das mit dem geraden Mund.] # charEmoji=hugging_face
    ~ day = "flat"
    NPC: Ah, Nummer drei. Wird oft übersehen. Ich verschreibe Grießbrei.
* [ID s1_q1_c Weinendes Gesicht, wenn ich ehrlich bin.] # charEmoji=hugging_face
    ~ day = "bad"
    NPC: Danke, dass du es mir gesagt hast. Das war der schwere Teil, und den hast du ganz toll gemacht.
- NPC: Ich bin Arjun. Ich repariere Kinder im Marienhospital.
CMD # image=photo_1
NPC: Nach Feierabend. Da klebt mir ein Sticker im Haar, und zwei Tage lang hat keiner was gesagt. # playerEmoji=(joy,choose_right_emoji)(heart_eyes,choose_wrong_emoji)
NPC: Apropos, bei mir geht niemand ohne Sticker. Dino oder Rakete?
* [ID s1_q2_a Dino.]
    ~ sticker = "dino"
    NPC: Ein Stegosaurus. Da steht ICH WAR SAURIERSTARK drauf. Die Texte sind nicht von mir.
* [ID s1_q2_b Rakete.] # charEmoji=rocket
    ~ sticker = "rocket"
    NPC: Da steht ICH WAR AUF DER RAUMSTATION drauf. Der ist von mir.
- NPC: So, darf ich eine zweite Meinung einholen? Es geht um einen Patienten.
NPC: Männlich, 33. Ansonsten gesund. Schöne Haare.
NPC: Braucht eine einzige Reiseimpfung und hat den Termin schon sechsmal abgesagt.
Player: Ist der Patient Arzt?
NPC: Über seinen Beruf darf ich nicht sprechen.
NPC: Er gibt pro Woche an die vierzig Spritzen und ist bekannt dafür, wie lieb er das macht.
* [ID s1_q3_a Was waren die sechs Ausreden?] # charEmoji=popcorn
    NPC: Notfall, Notfall, Stau, ein anderer Notfall, „Ich habe gerade gegessen“.
    NPC: Und beim letzten Mal saß er schon auf dem Stuhl und sagte, er hört ein Baby.
* [ID s1_q3_b Herr Doktor, hast du Angst vor Spritzen?] # charEmoji=smirk
    NPC: Der PATIENT hat einen angemessenen Respekt davor.
- NPC: Die Schwester heißt Bernadette. Von ihr habe ich alles gelernt. Neuerdings legt sie mir einen Lolli aufs Auto.
NPC: Der Flug geht am 20., und die Impfung braucht zehn Tage. Also morgen oder gar nicht.
NPC: Ich dachte, vielleicht macht mal jemand mit mir, was ich mit den Kindern mache.
Player: Was machst du denn mit ihnen?
NPC: Es gibt drei Regeln. Erstens, nie sagen, dass es nicht wehtut. Sondern wie sehr und wie lange.
NPC: Zweitens, sie dürfen etwas bestimmen. Welcher Arm. Ob wir zählen.
NPC: Drittens, rausfinden, wovor sie wirklich Angst haben. Es ist fast nie die Spritze.
NPC: Ein kleiner Junge dachte, dann geht die Luft aus ihm raus, wie bei einem Ballon.
NPC: Die dritte brauchen wir in diesem Fall nicht. Es ist die Spritze.
* [ID s1_q4_a Also. Es pikst, und zwar drei Sekunden lang.] # charEmoji=positive
    ~ manner = "firm"
    NPC: Du kannst ja die Stimme! Ich fühle mich wie sechs.
* [ID s1_q4_b Welcher Arm darf es sein, großer Mann?] # charEmoji=joy
    ~ manner = "play"
    NPC: Der linke, bitte.
    NPC: Es ist demütigend, wie gut das funktioniert.
* [ID s1_q4_c $price_1 Wenn du tapfer bist, gibt es danach ein Abendessen mit mir.] # charEmoji=flushed
    ~ manner = "bribe"
    NPC: Bestechen dürfen wir nicht. Jetzt weiß ich auch, warum. Es wirkt zu stark. # fillBar=choose_paid_price_1
    NPC: Vor der Einwilligung steht mir aber ein Aufklärungsgespräch zu.
    Player: Kerzen und ein großer Tisch, von dem wir nur eine Ecke brauchen.
    NPC: Ich habe einen Sticker gebastelt, auf dem ABENDESSEN steht. Er klebt an meinem Arm, genau da, wo die Spritze hinkommt.
    NPC: Bernadette muss ihn lesen, bevor sie mir irgendwas tun kann.
- NPC: Wo der Patient hinwill, fragst du? Nichts Besonderes. Kerala. Familiensache.
NPC: Meine Großmutter wird bloß neunzig. Ich war eine Weile nicht da.
Player: Wie lang ist eine Weile?
NPC: Weißt du was, ich glaube, ich höre ein Baby.
* [ID s1_q5_a Da ist kein Baby, Arjun.] # charEmoji=face_with_raised_eyebrow
    NPC: Da ist immer ein Baby, das ist ein Krankenhaus.
    NPC: Fünf Jahre.
* [ID s1_q5_b Dann geh zu deinem Baby. Ich bin morgen auch noch da.] # charEmoji=relaxed
    NPC: Das ist Regel vier. Die habe ich dir noch gar nicht verraten.
- NPC: Halb zehn, Impfsprechstunde. Bist du dann am Handy?
NPC: Ich würde dich bitten, mir die Hand zu halten, aber du brauchst deine ja noch. # playerEmoji=(fitness,choose_right_emoji)(hugging_face,choose_wrong_emoji)
CMD # statusInactive=minutes:2
-> S02

=== S02 ===
CMD # statusOnline
NPC: Bin im Wartezimmer. Mir geht es gut. Die Motorikschleife habe ich schon zweimal geschafft.
CMD # image=photo_2
NPC: Unterwegs habe ich noch Blumen für Bernadette gekauft, um Zeit zu schinden. Es waren dann vier Minuten. # playerEmoji=(joy,choose_right_emoji)(blush,choose_wrong_emoji)
NPC: Sie ruft mich auf. Mit vollem Namen.
Player: Na los. Ich bin da.
NPC: Sitze auf dem Stuhl. Ärmel hoch. Tippe mit der anderen Hand.
NPC: Jetzt packt sie die Nadel aus. Lenk mich ab. Frag mich was. Irgendwas.
* [ID s2_q1_a Was war das Beste, das du je aus einer Nase geholt hast?] # charEmoji=joy
    NPC: Ein ganz kleiner Plastikpolizist. Er hat salutiert.
* [ID s2_q1_b Wonach riecht es bei deiner Großmutter?] # charEmoji=relaxed
    NPC: Nach nassem Stein und gebratenen Curryblättern. Und Mottenkugeln. Oh, das ist gemein.
- NPC: Okay. Sag mir, wenn sie gleich sticht. Nein, sag's nicht. Doch.
NPC: Sie sagt, sie hat schon. Vor einer Minute.
NPC: Ich habe nichts gemerkt.
NPC: Ich habe nachgesehen, da ist ein Pflaster. Ich habe sogar zugeschaut, wie sie die Spritze wegwirft. Macht mir gar nichts, ist ja nur eine Nadel, eigentlich mochte ich die immer.
Player: Dann kannst du also fliegen. Super!
NPC: Ja.
NPC: Ja, jetzt hält mich nichts mehr auf.
NPC: Ich glaube, ich nehme mal kurz den Kopf zwischen die Knie.
* [ID s2_q2_a Regel drei, Herr Doktor.] # charEmoji=face_with_monocle
    NPC: Oh, mit den eigenen Stickern geschlagen.
* [ID s2_q2_b Wovor hast du wirklich Angst?] # charEmoji=pleading_face
    NPC: Du hast sogar die kleine Pause davor gemacht. Das ist meine Pause.
- NPC: Bernadette hat mich in das Zimmer mit den Fischen an der Wand gesetzt.
NPC: Ammamma hat mich großgezogen, bis ich neun war. Meine Eltern waren schon hier und haben Nachtschichten gemacht.
NPC: Ich war ein schrecklich ängstliches Kind. Hunde, Brunnen, der Ventilator an der Decke.
NPC: Sie hatte eine Dose mit diesen kleinen roten Punkten für die Stirn. Wenn ich etwas Schweres geschafft hatte, nahm sie ihren ab und klebte ihn mir aufs Hemd.
NPC: „Für Tapfere.“ Daher kommt das. Alles. Ich mache sie bloß nach, mit Dinos.
Player: Sie muss wunderbar sein.
NPC: Vor fünf Jahren fing sie an zu vergessen. Und ich hatte viel zu tun.
NPC: Ich hatte sehr, sehr viel zu tun. Dafür habe ich gesorgt.
NPC: Ich schicke Geld. Ich habe den besten Spezialisten im ganzen Bundesstaat gefunden. Ich lese jede Aufnahme von ihrem Kopf.
NPC: Ich kann dir genau sagen, welche Teile von ihr schon weg sind. Ich war nur nicht da.
NPC: Denn als sie mich das letzte Mal gesehen hat, wusste sie noch, wer ich bin.
NPC: Und solange ich nicht hinfliege, bleibt es dabei.
* [ID s2_q3_a Ach, Arjun.] # charEmoji=broken_heart
    NPC: Es ist der Ballon. Ich glaube, dann geht die Luft aus mir raus.
* [ID s2_q3_b Das ist die verständlichste Feigheit, von der ich je gehört habe.] # charEmoji=hugging_face
    NPC: Danke, dass du das Hauptwort nicht weggelassen hast.
- NPC: Na gut. Regel eins. Sag mir nicht, dass es nicht wehtut.
* [ID s2_q4_a Sie wird dich wohl nicht erkennen. Das wird sehr wehtun, und lange.]
    NPC: Ja.
    NPC: Warum ist das jetzt besser? Alle anderen sagen immer „man weiß ja nie“.
* [ID s2_q4_b Es wird wehtun. Nicht hinfliegen tut länger weh.] # charEmoji=heart
    NPC: Wie sehr und wie lange. Wie aus dem Lehrbuch.
    NPC: Das ist die richtige Dosis.
- NPC: Regel zwei. Lass mich etwas bestimmen.
* [ID s2_q5_a Du bestimmst, was du ihr mitbringst.] # charEmoji=gift
    ~ charge = "gift"
    NPC: Jackfruit-Chips. Nein, die haben sie da, die kommen ja von dort. Ich überlege noch.
* [ID s2_q5_b Du bestimmst, wann du reingehst. Zähl ruhig vorher.] # charEmoji=relaxed
    ~ charge = "count"
    NPC: Bei drei. Und ich darf bis vier.
* [ID s2_q5_c $price_1 Du bestimmst, wann du mich anrufst. Egal, wie spät es ist. Ich gehe ran.] # charEmoji=heart
    ~ charge = "ring"
    NPC: Da ist es viereinhalb Stunden später, das wirst du bereuen. # fillBar=choose_paid_price_1
    NPC: Darf ich einen Probeanruf machen? Ich sitze bei den Fischen, die erzählen nichts weiter.
    Player: Das waren neun Sekunden Atmen, Herr Doktor.
    NPC: Ich hatte einen Satz parat. Dann hast du „Na, du“ gesagt, und er ist ohne mich gegangen.
    NPC: Ich habe dich gespeichert. Unter „Bei Bedarf“.
- NPC: Bernadette hat mir den Lolli gegeben. Seit Juni hat sie ihn jeden Morgen hingelegt und jeden Abend wieder geholt.
NPC: Ich gehe jetzt packen. # playerEmoji=(travel,choose_right_emoji)(pray,choose_wrong_emoji)
CMD # statusInactive=minutes:5
-> S03

=== S03 ===
CMD # statusOnline
NPC: Ich bin da. Es regnet, als hätte jemand ein Tablett fallen lassen. Alles ist kleiner geworden, nur der Mangobaum nicht.
{
- charge == "gift":
    NPC: Ich habe ihr meine ganze Rolle Sticker mitgebracht. Mir fiel nichts anderes ein, was eigentlich ihr gehört.
- charge == "count":
    NPC: Ich stand vor ihrer Tür und habe bis drei gezählt. Dann bis ungefähr zweihundert. Du hast gesagt, ich darf bestimmen.
- charge == "ring":
    NPC: Danke, dass du heute früh um vier rangegangen bist und mir auf einem Flughafen beim Atmen zugehört hast.
}
NPC: Ich war drin.
Player: Erzähl.
NPC: Sie sitzt im selben Sessel. Sie ist ungefähr so groß wie ein Mantel.
NPC: Ich habe gesagt: „Ammamma, ich bin's, Arjun.“
NPC: Und sie hat gesagt, ganz höflich: „Sind Sie der Doktor?“
* [ID s3_q1_a Das tut mir so leid.] # charEmoji=broken_heart
    NPC: Es war genau so viel, wie du gesagt hast. Dass es nicht mehr war, hat geholfen.
* [ID s3_q1_b Was hast du gesagt?] # charEmoji=pleading_face
    NPC: Na ja, bin ich ja.
- NPC: Ich habe Ja gesagt. Ich habe ihr den Puls gefühlt, damit ich etwas zu tun hatte.
NPC: Und sie hat gesagt: „Mein Enkel ist auch Doktor. In dem kalten Land.“
NPC: Ich habe gefragt, ob er gut ist.
NPC: Sie hat gesagt: „Er hat vor jeder Kleinigkeit Angst. Darum ist er so sanft.“
CMD # pause=2
NPC: Ich habe gefragt, ob es ihr was ausmacht, dass er nie kommt.
NPC: Sie hat gesagt: „Er kommt schon. Am Ende traut er sich immer. Man darf nur nicht hinsehen.“
* [ID s3_q2_a Sie kennt dich durch und durch.] # charEmoji=sob
    NPC: Ja. Sie weiß nur nicht, dass ich das bin.
    NPC: Ich hätte nie gedacht, dass das zwei verschiedene Sachen sind.
* [ID s3_q2_b Hast du ihr noch mal gesagt, wer du bist?] # charEmoji=relaxed
    NPC: Nein. Sie hat so gern von ihm erzählt. Ein so gutes Zeugnis habe ich noch nie bekommen.
- NPC: Wir haben zwei Stunden über ihn geredet. Er soll sich mal in der Reistonne versteckt haben, vor einer Ziege.
NPC: Dann bin ich aufgestanden und wollte gehen, und wahrscheinlich hat mein Gesicht irgendwas gemacht.
NPC: Sie hat gefragt: „Herr Doktor, war es ein schwerer Tag?“
NPC: Ich habe gesagt: Ja, Ammamma. Ziemlich schwer.
NPC: Und da hat sie sich an die Stirn gefasst und den Punkt abgenommen.
NPC: Er klebt auf meinem Hemd. # playerEmoji=(sob,choose_right_emoji)(heart,choose_wrong_emoji)
Player: Für Tapfere.
NPC: Das Hemd wird nie wieder gewaschen. Das gibt noch Ärger mit der Krankenhaushygiene.
NPC: Ich bleibe drei Wochen. Jeden Morgen gehe ich rein und bin ein neuer Doktor, und sie erzählt mir von Arjun.
NPC: Er wird beim Erzählen immer größer. Mittags war er schon auf dem Mond.
{
- sticker == "dino":
    NPC: Ich habe ihr einen Stegosaurus gegeben, so einen wie deinen. Sie trägt ihn auf der Stirn. Die Tanten sind empört.
- sticker == "rocket":
    NPC: Ich habe ihr eine Rakete gegeben, so eine wie deine. Sie trägt sie auf der Stirn. Vielleicht kommt daher der Mond.
}
NPC: Heute Abend war das Fest. Neunzig Kerzen, auf dem Dach, zwischen zwei Schauern.
CMD # image=photo_3
NPC: Den Punkt siehst du nicht, der ist unter dem Jackett. # playerEmoji=(heart_eyes,choose_right_emoji)(tada,choose_wrong_emoji)
NPC: Sie wollte wissen, ob der Doktor verheiratet ist. Ich habe gesagt, nein, aber da war jemand sehr lieb zu mir, wegen einer Spritze.
NPC: Sie hat gesagt: „Dann sagen Sie das, Herr Doktor. Mein Enkel würde ein Jahr dafür brauchen.“
NPC: Also. Das pikst jetzt vielleicht, ungefähr drei Sekunden lang.
NPC: Ich habe dich wahnsinnig gern und möchte dich sehen, sobald ich gelandet bin.
* [ID s3_q3_a Hat gar nicht wehgetan. Ich stehe dann am Flughafen.] # charEmoji=heart
    NPC: Oh, ganz toll gemacht. Ganz toll, wir beide.
* [ID s3_q3_b Erst das Abendessen, Herr Doktor. Dann sehen wir weiter.] # charEmoji=wink
    NPC: Ein Kontrolltermin. Sehr vernünftig. Den sage ich kein einziges Mal ab.
* [ID s3_q3_c $price_2 Das ist leider ansteckend. Ich habe es auch.] # charEmoji=heart_eyes
    NPC: Dann ist nichts mehr zu machen. Wir müssen zusammen in Quarantäne. # fillBar=choose_paid_price_2
    NPC: Ammamma hatte es einundfünfzig Jahre lang. Mein Großvater war elfmal an ihrem Tor vorbeigegangen, ohne ein einziges Mal hineinzusehen.
    NPC: Beim zwölften Mal saß sie im Mangobaum, und sie hat nicht danebengeworfen.
    Player: Ich bringe eine mit zum Flughafen.
    NPC: Eine reife, bitte. Ich werde dich küssen, und dabei hätte ich gern noch alle Zähne.
-
{
- manner == "bribe":
    NPC: Ein Abendessen schuldest du mir sowieso. Ich habe es schriftlich.
}
{
- day == "bad":
    NPC: So. In meiner Kartei ist seit zwei Wochen ein weinendes Gesicht, nach dem keiner mehr gesehen hat. Du kommst als Erstes dran.
- day == "flat":
    NPC: So. In meiner Kartei ist ein gerader Mund, nach dem keiner mehr gesehen hat. Ich möchte mir mal die Mundwinkel anschauen.
- else:
    NPC: So. In meiner Kartei steht lachendes Gesicht. Bitte so lassen, bis ich lande, das möchte ich mir genauer ansehen.
}
Player: Und wie war dein Tag? Auf der Skala.
NPC: Beide Enden gleichzeitig.
NPC: Ich brauche eine neue Skala.
CMD # statusOffline
-> END
