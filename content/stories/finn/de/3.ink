// Festes Land
VAR player_name = ""
VAR character_name = ""
VAR character_name_short = ""
VAR proc = ""
VAR job = ""
VAR end = ""
-> S07

=== S07 ===
CMD # statusOnline
NPC: Wind Nordwest 3. Kasten hängt.
NPC: So groß wie ein Brotkasten. Der Techniker hat ihn an die Wand geschraubt, und der Kasten hat „pip“ gesagt.
NPC: Ich habe ihm gezeigt, wo es feucht reinzieht. Ich weiß auch nicht, warum.
Player: Wie viele Tage noch?
NPC: Zwei. Darum trainiere ich.
NPC: Ich habe den Tisch gedeckt und den Inspektor auf den anderen Stuhl gesetzt. Zehn Minuten, morgens und abends.
NPC: Kein leichtes Publikum. Er guckt einem auf die Hände.
NPC: Ich würde es gern mal mit dir probieren, wenn du Zeit hast. Wir sitzen beim Essen. Frag mich was.
* [ID s7_q1_a „Und, was machst du so beruflich?“]
    NPC: Ich bin
    NPC: Ich war
    NPC: Das ist ja eine brutale Frage. Fragt man das einfach so?
* [ID s7_q1_b „Was magst du am Meer am liebsten?“] # charEmoji=relaxed
    NPC: Dass es noch nie gewartet hat, bis ich fertig bin.
    NPC: War das eine Antwort? Es fühlte sich so an.
* [ID s7_q1_c $price_1 „Hat dir schon mal jemand gesagt, dass du schöne Augen hast?“] # charEmoji=flushed
    NPC: Hauke, einmal. Da hat er seine Brille gesucht. # fillBar=choose_paid_price_1
    NPC: Sie sind aber auf Ferne eingestellt. Näher als eine Meile hatten sie bisher nur einen Papageitaucher.
    Player: Dann fang mit mir an. So nah, wie du willst.
    NPC: Ich würde auf Armlänge anfangen, glaube ich, und dann Stück für Stück. Wie bei einer Küste.
    NPC: Wenn du jetzt hier sitzen würdest, käme das nie raus.
- NPC: Es liegt an der Pause. Ich sage was, dann kommt die Pause, und dann höre ich die Gabel.
NPC: Bei der Lampe gehören die Pausen dazu. Es sind fast nur Pausen.
NPC: Meine blitzt einmal in zehn Sekunden. Daran weiß man, dass ich es bin. Das nennt man die Kennung.
Player: Das Dunkle gehört also dazu?
NPC: Das Dunkle ist neun Zehntel davon. Wenn das Licht immer an ist, ist es bloß irgendeine Küche.
NPC: Ich merke schon, was du da machst. # playerEmoji=(smirk,choose_right_emoji)(blub,choose_wrong_emoji)
NPC: Wir brauchen ein Verfahren für den Fall, dass ich stecken bleibe. Der Fall tritt ein.
* [ID s7_q2_a Ich warte einfach. So lange es dauert.] # charEmoji=heart
    ~ proc = "wait"
    NPC: Beim letzten Mal waren es vier Minuten.
    NPC: Nimm dir lieber ein Buch mit. Aber gut.
* [ID s7_q2_b Klopf es auf den Tisch. Ich lerne morsen.] # charEmoji=star_face
    ~ proc = "tap"
    NPC: Das würdest du lernen? Das dauert zwei Wochen.
    NPC: Fang mit E an. Darauf soll ich gut ansprechen.
* [ID s7_q2_c Ich rede Unsinn, bis du wieder da bist.] # charEmoji=joy
    ~ proc = "talk"
    NPC: Wie Malte. Aber danach kriege ich das Wort zurück?
    NPC: Dann jo.
- NPC: Bleibt die Frage, wozu ich dann gut bin. Das Amt lässt mir die Wahl.
NPC: Auf der Fernen Schäre ist ein Feuer frei. Vierzig Meilen draußen, kein Kasten, kein Empfang. Auch nicht mit Sieb.
NPC: Oder der Hafen sucht jemanden für die Molenfeuer, der samstags Busgruppen auf den Felsen führt.
NPC: Mit Reden.
NPC: Vor einem Monat wäre ich zu der Schäre geschwommen.
* [ID s7_q3_a Nimm den Hafen. Ich will dich in der Nähe haben.] # charEmoji=heart
    ~ job = "near"
    NPC: Das ist deutlich. Das ist ein weißes Festfeuer.
* [ID s7_q3_b Nimm, was du ohne Angst nehmen würdest.]
    ~ job = "free"
    NPC: Den Mann ohne Angst habe ich bisher selten gefragt.
    NPC: Er sagt, er hätte gern eine Badewanne und will das Kind sehen.
* [ID s7_q3_c Vierzig Meilen rudern kann man lernen.] # charEmoji=joy
    ~ job = "row"
    NPC: Kann man nicht. Aber ich würde nach dir Ausschau halten, und das ist für uns beide kein Leben.
- NPC: Die Antwort gebe ich ihnen am Kai.
NPC: Das Puzzle ist übrigens fertig. Ein Teil hat gefehlt. Man sieht es nicht.
// Spoken: Letzter Eintrag. Alles wohl. Ich bin hergekommen, damit keiner wartet, dass ich was sage. Jetzt wartet jemand. Und ich merke, ich habe es eilig. Wärter geht an Land.
CMD # audio_message=finn_says_last_log
NPC: Ich habe gepackt. Eine Tasche und ein Sieb. Ich dachte, es wäre mehr zusammengekommen.
NPC: Ich bin noch mal rum und habe mich bei den Stufen bedankt.
Player: Bei allen?
NPC: Nicht bei der 87. Wir hatten Differenzen.
NPC: Der Fuß vom Inspektor ist wieder gut. Seit Juli schon, glaube ich. Er hat mir zuliebe weitergehumpelt.
NPC: Eben ist er los, mitten im Satz. Hat sich nicht umgedreht.
* [ID s7_q4_a Er wusste, dass du jetzt klarkommst.] # charEmoji=pleading_face
    NPC: Oder er hatte Hunger. Bei dem Gesicht weiß man das nie.
* [ID s7_q4_b Sein Auftrag war erfüllt.] # charEmoji=sunglasses
    NPC: Vorher hat er auf den Kasten gespuckt. Ich habe es als Würdigung verstanden.
- NPC: Dann also Freitag. Ich habe in der Laterne reserviert. Einen Tisch mit zwei Seiten. # playerEmoji=(four_leaf_clover,choose_right_emoji)(heart,choose_wrong_emoji)
CMD # statusInactive=minutes:10
-> S08

=== S08 ===
CMD # statusOnline
NPC: An Land.
NPC: Der Boden ist stur. Er gibt kein Stück nach.
NPC: Am Kai standen sie alle. Keiner hat ein Wort gesagt. Marga hatte ihnen verboten, mich zu bedrängen.
NPC: Vierzig Leute, und alle haben sehr gründlich woanders hingeguckt.
NPC: Dann haben sie Taschenlampen rausgeholt und „E“ geblinkt.
Player: Ach, Finn.
NPC: Ich musste mich setzen. Auf die Bank ohne Lehne.
NPC: Ich habe das Sakko von der Hochzeit aus der Seekiste geholt. Es hat nicht überlebt. Das hier war drunter.
CMD # image=photo_3
NPC: Hinten an der Fliege ist noch Torte. Ich habe einen Pullover drübergezogen. Darin bin ich mutiger. # playerEmoji=(heart_eyes,choose_right_emoji)(joy,choose_wrong_emoji)
NPC: Ich war schon drin, den Tisch ansehen, und bin wieder raus. Bevor ich noch mal reingehe, hätte ich gern eine Peilung. Nicht dass ich wieder auf was Falsches zuhalte.
NPC: Was erwartet mich da drin?
* [ID s8_q1_a Ich. Und ich habe mich in dich verliebt.] # charEmoji=heart
    ~ end = "love"
    NPC: Verstanden.
    NPC: Verstanden, verstanden, verstanden.
* [ID s8_q1_b Ein erstes Date. In deinem Tempo.] # charEmoji=blush
    ~ end = "slow"
    NPC: Das sind etwa vier Knoten. Du wirst viel Landschaft sehen.
* [ID s8_q1_c Die beste Freundschaft, die es an Land gibt.] # charEmoji=hugging_face
    ~ end = "friends"
    NPC: Das ist ein guter Hafen. Den nehme ich gern.
-
-> FINN_TWO_SIDES

=== FINN_TWO_SIDES ===
CMD # startCutscene # cutscene_id=finn_two_sides
CMD # changeBG=restaurant # duration=1
CMD # showNPC # emotion=smile
Narrator: Er kommt durch die Tür, auf die er sichtlich stolz ist, und überquert den Teppich, als könnte der jeden Moment Schlagseite kriegen.
NPC: Moin. Du bist sehr nah. # emotion=smile
Narrator: Er setzt sich. Er rückt die Kerze zwei Fingerbreit zur Seite, bis sie genau vor dir steht.
NPC: Ich habe dem Amt gesagt: der Hafen. Samstag fange ich an. Dreißig Besucher und ein Arbeitsblatt. # emotion=smile
{
- job == "near":
    NPC: Du wolltest mich in der Nähe haben. Ich habe ein Zimmer überm Netzschuppen. Vierhundert Meter. Ich habe sie abgeschritten. # emotion=flirty
- job == "free":
    NPC: Ich habe den Mann ohne Angst gefragt, wie du gesagt hast. Er hatte das Formular schon ausgefüllt. # emotion=smile
- job == "row":
    NPC: Sonst wärst du mir noch im Ruderboot ertrunken. # emotion=happy
}
NPC: So. Ich habe was vorbereitet. Es ist nur die eine Karte. # emotion=smile
Narrator: Er holt sie heraus. Aus Gewohnheit klopft er ans Glas, und das ganze Restaurant dreht sich um.
NPC: {player_name} ist. # emotion=surprised
Narrator: Nichts. Seine Ohren werden rot, dann weiß. Am Nebentisch berührt eine Gabel einen Teller.
Narrator: Sein Blick wandert zur Wand und sucht die Stelle, wo man sie anheben kann.
{
- proc == "wait":
    Narrator: Du wartest. Du stützt das Kinn in die Hand, als gäbe es keinen schöneren Platz als mitten in diesem Satz.
- proc == "tap":
    Narrator: Du legst einen Finger auf die Tischdecke und klopfst einmal. E. Erzähl.
- proc == "talk":
    Narrator: Du erzählst dem Lokal ausführlich, was du über Tauwerk weißt. Dann hörst du auf und gibst ihm das Wort zurück.
}
Narrator: Weit draußen im Fenster kommt das Feuer vom Tölpelfelsen herum. Er zählt mit. Acht. Neun. Zehn.
NPC: Ist der erste Mensch, der auf das geantwortet hat, was ich wirklich gesagt habe. # emotion=smile
NPC: Fünf Monate habe ich mit was geredet, das mich nicht hört, weil da nichts passieren kann. Und du bist in der Kälte da runtergegangen. # emotion=smile
NPC: Und es ist viel schlimmer, wenn einen jemand hört. Es ist zum Fürchten. Ich will nie wieder zurück. # emotion=happy
Narrator: Er dreht die Karte um. Auf der anderen Seite steht nichts.
NPC: Das ist der Schluss. Ich bin bis zum Schluss gekommen. # emotion=surprised
* [ID s8_q2_a Anfangen zu klatschen.] # action
    NPC: Nicht doch. Oh, jetzt machen alle mit. Da steht sogar einer auf. # emotion=happy
* [ID s8_q2_b Eee.]
    NPC: Darauf bin ich schon beim ersten Mal reingefallen. # emotion=happy
* [ID s8_q2_c $price_2 Dich über den Tisch auf seine Seite beugen und ihn küssen.] # action
    NPC: Sicht null. Keine Beschwerden. # emotion=flirty
    Narrator: Er macht den Mund auf, um weiterzureden. Hinter ihm berührt eine Gabel einen Teller. Er sieht nicht zur Wand.
    NPC: Die Worte sind wieder weg. Ich glaube, du hattest sie zuletzt. # emotion=flirty
    Narrator: Du siehst noch einmal nach. Du bist gründlich. Das Feuer vom Tölpelfelsen kommt dreimal herum.
-
{
- end == "love":
    NPC: Ich liebe dich. Das stand nicht auf der Karte. Das hatte ich so dabei. # emotion=flirty
- end == "slow":
    NPC: Also vier Knoten. Ich kenne ein paar sehr schöne Umwege. # emotion=smile
- end == "friends":
    NPC: Ich bin an Land befreundet. Samstags brauche ich dich dann, für das Arbeitsblatt. # emotion=happy
}
Narrator: Der Kellner kommt und empfiehlt den Schellfisch.
NPC: Das kann ich nicht. Wir standen uns nah. # emotion=sad
CMD # endCutscene # progressPoints=100
NPC: Mit dir gegessen. Wind keiner. Bett ortsfest.
NPC: Ich sehe meine Große vom Fenster aus. Sie leuchtet ohne mich. Sie macht das gut.
NPC: Fünf Balken Empfang. Ich weiß gar nicht, wohin damit.
NPC: Das Sieb habe ich behalten.
NPC: Gute Nacht aus vierhundert Metern. Aussichten: gut. # playerEmoji=(heart,choose_right_emoji)(sleeping,choose_wrong_emoji)
CMD # statusInactive=minutes:12
-> S09

=== S09 ===
CMD # statusOnline
NPC: Wind Südwest 2. Kind, sieben Pfund.
NPC: Sie heißt Marga Wiebke Schellfisch Petersen. Beim dritten Namen hat mich keiner gefragt.
Player: Wie war die Rede?
NPC: Alle zehn Karten und eine für sie. Zweimal bin ich stecken geblieben. Die Leute haben so lange einen getrunken.
NPC: Der Witz ist wiedergekommen. Zwei Jahre zu spät, aber gelacht haben sie.
NPC: Auf die Torte ist nichts gefallen. Manche waren enttäuscht. # playerEmoji=(tada,choose_right_emoji)(joy,choose_wrong_emoji)
NPC: Ich habe für heute Nacht den Schlüssel zum Felsen. Der Kasten muss abgestaubt werden, und das macht man zu zweit.
// Spoken: Ich habe die zweite Strophe repariert. Ich würde sie dir gern oben an der Treppe aufsagen, wenn das Licht herumgeht und keiner sie einer Schlange vorliest. Zieh eine warme Jacke an. Oder lass es, und nimm meine.
CMD # audio_message=finn_says_gannet
* [ID s9_q1_a Ich bringe Fischbrötchen mit.] # charEmoji=yum
    NPC: Hol sie hintenrum. Damit der Schellfisch dich nicht sieht.
* [ID s9_q1_b Alle 114 Stufen?] # charEmoji=sweat_smile
    NPC: Bei 60 ist ein Absatz mit Blick auf ein Rohr.
-
-> FINN_THE_ROCK

=== FINN_THE_ROCK ===
CMD # startCutscene # cutscene_id=finn_the_rock
CMD # changeBG=lighthouse # duration=1
CMD # showNPC # emotion=happy
Narrator: Hauke setzt dich am Anleger ab. Er sagt „Finn“, und Finn sagt: „Hauke, was macht die Hüfte deiner Mutter?“ Hauke fällt beinahe ins Wasser.
NPC: Das mache ich jetzt so. Ich kann nicht mehr aufhören. Ich kenne sämtliche Hüften. # emotion=happy
Narrator: Oben legt sich der Wind. Die ganze Stadt liegt aufgereiht am Wasser, und ganz am Ende leuchtet ein roter Fisch.
NPC: Da ist die Bank. Da ist dein Fenster. Die Peilung hatte ich schon, bevor ich wusste, wer da wohnt. # emotion=smile
Player: Das Gedicht habe ich eigentlich nie gehört.
NPC: „Der Tölpel ist ein stilles Tier. Er bleibt für sich allein.“ # emotion=smile
NPC: „Er hängt so überm Meer herum und traut sich nicht hinein.“ # emotion=smile
NPC: Das ist die erste Strophe. In der zweiten ging es früher um seine Füße. # emotion=sad
NPC: „Dann legt er alles an und fällt und hat sich nie verletzt.“ # emotion=smile
NPC: „Ich fragte mich, wie er das wagt. Ich glaube, so wie jetzt.“ # emotion=flirty
* [ID s9_q2_a Es geht gar nicht um einen Tölpel.]
    NPC: Ein büschen geht es schon um einen Tölpel. # emotion=happy
* [ID s9_q2_b Seine Hand nehmen und zehn Sekunden nichts sagen.] # action
    NPC: Das ist genau meine Kennung. # emotion=smile
- Narrator: Drüben am anderen Ufer geht der Schellfisch aus, und an, und aus.
NPC: Marga hat ein Fernrohr. Sie fragt: „UND?“ # emotion=surprised
Narrator: Er greift zur Lampe, überlegt und stellt sie wieder hin.
NPC: Nein. Das hier gehört uns. # emotion=happy
Narrator: Etwas Kleines, Aufrechtes landet auf dem Geländer, etwas noch Kleineres gleich dahinter, und beide mustern euch.
CMD # endCutscene # progressPoints=50
NPC: Unser Ausflug, fürs Logbuch.
NPC: Zwei Personen auf dem Felsen, zwei Papageitaucher.
{
- end == "love":
    NPC: Wärter verliebt. Beständig, keine Änderung in Sicht.
- end == "slow":
    NPC: Fahrt vier Knoten, Gesellschaft gut. Ankommen nicht beabsichtigt.
- end == "friends":
    NPC: Eine Freundschaft, wetterfest.
}
NPC: Morgen um fünf? Ich habe ein neues Thema. # playerEmoji=(heart,choose_right_emoji)(grin,choose_wrong_emoji)
Player: Ist es Tauwerk?
NPC: Es ist ein büschen Tauwerk.
CMD # statusOffline
-> END
