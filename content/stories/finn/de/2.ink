// Richtfeuer
VAR player_name = ""
VAR character_name = ""
VAR character_name_short = ""
VAR ask = ""
VAR idea = ""
VAR door = ""
-> S04

=== S04 ===
CMD # statusOnline
NPC: Wind Süd 5, rückdrehend. Barometer fällt. Wärter pünktlich.
NPC: Es ist fünf. Um fünf rede ich. Also rede ich.
NPC: Ich habe eine Themenliste. Punkt eins ist Tauwerk.
* [ID s4_q1_a Erzähl mir von Tauwerk.] # charEmoji=grin
    NPC: Nein, du hast recht. Ich merke es selbst, das zieht nicht.
* [ID s4_q1_b Und Punkt zwei?] # charEmoji=joy
    NPC: Auch Tauwerk. Aber persönlicher.
- NPC: Der Schellfisch blinkt jeden Abend. Ich habe nicht geantwortet.
NPC: Dienstag kam „KEIN STRESS“. Freitag „WAS MACHT DER FUSS VOM VOGEL“.
NPC: Gestern nur noch das Tagesgericht.
Player: Du fehlst ihnen.
NPC: Die kennen mich, das ist es ja. Die halbe Schlange vor der Fischbude war auf der Hochzeit.
NPC: Nicht auf meiner. Es gab ein Festzelt, eine Zeit lang.
NPC: Willst du es hören? Ich habe es noch nie erzählt. Nicht mal dem Fisch.
* [ID s4_q2_a Nur wenn du magst.] # charEmoji=relaxed
    ~ ask = "soft"
    NPC: Mag ich nicht. Aber ich hätte es gern hinter mir.
* [ID s4_q2_b Ich platze vor Neugier.] # charEmoji=popcorn
    ~ ask = "keen"
    NPC: Das ist ehrlich. In der Schlange wärst du gut aufgehoben.
* [ID s4_q2_c $price_1 Ich fange an. Meine schlimmste Blamage gegen deine.] # charEmoji=heart
    ~ ask = "trade"
    NPC: Das würdest du tun? Moment, ich nehme den Kessel runter. Das will ich hören. # fillBar=choose_paid_price_1
    Player: Ich habe mich vom Gasableser mal mit „Hab dich lieb“ verabschiedet. Er sagte: „Vier, sieben, eins, neun.“
    NPC: Am Auto ist ihm bestimmt noch was Schönes eingefallen. Ich kenne das Auto.
    NPC: Gut. Meine ist länger und teilweise aus Zeltplane.
- NPC: Mein Bruder Malte. Ich war Trauzeuge.
NPC: Reden ist seins. Bis ich zwölf war, hat er für mich mitgeredet. Er hat den Leuten gesagt, was ich essen will.
NPC: Da dachte ich: Einmal rede ich für ihn.
NPC: Sieben Monate habe ich daran gesessen. Elf Karteikarten. Mit einem Witz, der am Ende wiederkommt.
NPC: Zweihundert Leute. Ich bin aufgestanden. Ich habe ans Glas geklopft.
Player: Und dann?
NPC: Ich sagte: „Malte ist.“
NPC: Das war es. Mehr kam nicht.
NPC: Vier Minuten stand ich da. Es gibt ein Video. Man hört eine Gabel.
NPC: Dann habe ich „Tschuldigung“ gesagt und bin durch die Zeltwand raus. Nicht durch den Eingang. Durch die Wand.
NPC: Die Wand nahm eine Stange mit. Die Stange nahm die Torte mit.
* [ID s4_q3_a Ach, Finn.] # charEmoji=pleading_face
    NPC: Am Montag darauf stand die Stelle hier in der Zeitung.
* [ID s4_q3_b Wie wäre der Satz weitergegangen?] # charEmoji=eyes
    NPC: Steht auf den Karten. Die sind im Sakko. Das Sakko ist in einer Tüte, in der Seekiste, unter dem Puzzle.
* [ID s4_q3_c Immerhin bleibt es in Erinnerung.] # charEmoji=sweat_smile
    NPC: Es ist inzwischen eine Zeiteinheit. „Bin in einem Malte-ist da.“
- NPC: Seitdem haben wir nicht gesprochen. Er schreibt mir. Ich schicke ihm die Gezeitentafel.
NPC: Er hat einen Kutter, die „Schöne Wiebke“, roter Rumpf. Zweimal am Tag kommt er vorbei und tutet.
NPC: Dann gehe ich hinter die Linse.
Player: Ist er dir böse?
NPC: Er würde Nein sagen. Er wäre ganz lieb. Er würde reden, und alles wäre wieder gut.
NPC: Und gesagt hätte ich es immer noch nicht.
// Spoken: Ich hatte eine einzige Aufgabe: aufstehen und sagen, was er für mich ist. Und ich weiß es ja. Ich weiß es so genau, dass es nicht durch den Mund passt.
CMD # audio_message=finn_says_cards
NPC: Na ja. Das war das Festzelt. Nächstes Mal Tauwerk. # playerEmoji=(hugging_face,choose_right_emoji)(heart,choose_wrong_emoji)
{
- ask == "trade":
    NPC: Dein Gasmann ist bei mir sicher. Den blinke ich nicht rüber.
- else:
    NPC: Leichter ist es nicht geworden. Aber mir ist, als hätte ich eine Hand frei.
}
NPC: Das Barometer ist beim Erzählen um vier Strich gefallen.
NPC: Das gefällt mir nicht. Die Tölpel sind alle reingekommen und sagen nichts.
NPC: Die Boote sind auch alle drin. Bis auf eins.
* [ID s4_q4_a Welches?] # charEmoji=cold_sweat
    NPC: Roter Rumpf.
* [ID s4_q4_b Er schafft das schon.] # charEmoji=pray
    NPC: Jo. Er ist der beste Seemann an dieser Küste. Steht auf Karte sechs.
- NPC: Ich gehe hoch zum Feuer. Behalt dein Handy bei dir, wenn das geht.
CMD # statusInactive=minutes:5
-> S05

=== S05 ===
CMD # statusOnline
NPC: Südost 9. Regen waagerecht.
CMD # image=storm_at_sea
NPC: Aus dem Küchenfenster. Was da vorbeitreibt, ist mein Beiboot. Keiner drin. Es wirkt gelöst.
NPC: Der Blitz hat die Richtfeuer vom Hafen erwischt. Beide. Die ganze Ostmole ist dunkel.
NPC: Mein Funkgerät auch. Ich habe noch dich und ein Sieb.
Player: Wo ist Malte?
NPC: Eine Meile vor mir, kommt blind rein. Die Antenne ist ab.
NPC: Die Seenotleitung weiß Bescheid. Das Rettungsboot ist bei einem Tanker, vierzig Minuten weg.
NPC: Im Riff ist eine Lücke, keine sechzig Meter breit. Man findet sie nur mit zwei Lichtern, genau hintereinander.
NPC: Meins hat er im Rücken. Er braucht eins voraus. Auf 074.
* [ID s5_q1_a Der fröhliche Schellfisch.] # charEmoji=star_face
    ~ idea = "you"
    NPC: Der fröhliche Schellfisch.
    NPC: Fünf Monate lang jeden Abend dieselbe Peilung. Die kann ich besser als meinen Namen.
* [ID s5_q1_b Was liegt auf 074?]
    ~ idea = "him"
    NPC: Du hast druntergestanden.
    NPC: Gott steh mir bei, es ist der Fisch.
- NPC: Es ist Montag. Ruhetag. Du musst da runter. Marga wohnt drüber.
Player: Ich renne.
NPC: Nicht am Kai lang, da schlägt es rüber. Hinterm Netzschuppen durch.
* [ID s5_q2_a Ich hämmere an die Tür.] # charEmoji=fitness
    ~ door = "hammer"
    NPC: Gut. Bloß nicht höflich. Sie schläft wie Ballast.
* [ID s5_q2_b Ich brülle „Es geht um Finn!“ zum Fenster hoch.] # charEmoji=open_mouth
    ~ door = "name"
    NPC: Hilft das?
    NPC: In der ganzen Straße geht Licht an. Sieh mal an.
- NPC: Rot. Ich habe ihn. Oh, du Schöner, du dummer, großer Fisch.
NPC: Jetzt muss ich es Malte sagen. Ich rufe dich an, für die Lampe brauche ich beide Hände.
-> FINN_THE_GAP

=== FINN_THE_GAP ===
CMD # startCutscene # cutscene_id=finn_the_gap # type=cutscene_call_start
CMD # changeBG=lighthouse_in_storm # duration=1
CMD # showNPC # emotion=surprised
Narrator: Das Handy klemmt in etwas mit Löchern. Wind, weißes Licht und Finn, der sein Ölzeug vergessen hat und die Klappe der Lampe bedient, als wäre er damit auf die Welt gekommen.
NPC: Er hat mich gesehen. Er fragt, wer da ist. Ja, wer wohl? # emotion=surprised
NPC: „HALT AUF DEN SCHELLFISCH ZU. MICH GENAU ACHTERAUS.“ # emotion=smile
NPC: Er sagt: „IST DAS EIN WIZ.“ Da fehlt ein T. # emotion=surprised
Narrator: Hinter dir füllt sich die Fischbude mit Leuten in Bademänteln. Marga liest das Blinken laut vor.
NPC: Er dreht nicht. Er sieht die Lücke nicht, da ist alles weiß. Er denkt, er ist zu weit nördlich. # emotion=sad
NPC: Er will bis morgen früh draußen bleiben. So lange hat er nicht, er liegt schon tief im Wasser. # emotion=sad
Player: Er muss dir vertrauen.
NPC: Er war immer der, der Bescheid weiß. Warum soll er mir aufs Wort glauben? Er hat ja nie eins gehört. # emotion=sad
* [ID s5_q3_a Halt ihm die Rede.]
    NPC: Jetzt? Wo die ganze Straße mitliest? # emotion=surprised
* [ID s5_q3_b Bring den Satz zu Ende, Finn.]
    NPC: Das ist nicht der Moment. Ist es nicht. Ach, ist es doch, oder? # emotion=surprised
* [ID s5_q3_c $price_1 Du bist das beste Licht an dieser Küste, und ich folge dir überallhin. Sag ihm das.]
    NPC: Du tust was? # emotion=surprised
    Player: Überallhin. Auch bei schlimmerem Wetter.
    Narrator: Bei Windstärke neun nimmt er eine Hand von der Lampe und hält sich am Handy fest wie an einer Reling.
    NPC: Es gibt eine zwölfte Karte. Die ist von Donnerstag, und von Malte handelt sie nicht. # emotion=flirty
    NPC: Die hält sich. Erst er. # emotion=smile
- Narrator: Die Klappe fängt an zu rattern. Marga nimmt die Brille ab, setzt sie wieder auf und liest.
Narrator: „MALTE IST.“
Narrator: Niemand atmet. Irgendwo legt jemand eine Gabel hin.
Narrator: „DER, DER IMMER ZUERST REINGING, DAMIT ICH HINTERHER KONNTE.“
Narrator: „JETZT GEHE ICH VOR. ICH SEHE DEN WEG UND DU NICHT. KOMM NACH LINKS.“
NPC: Na komm. Komm schon, du Großmaul. # emotion=sad
NPC: Er dreht. # emotion=surprised
Narrator: Ein kleines grünes Licht klettert eine Welle hinauf, verschwindet und klettert die nächste hinauf, ein gutes Stück näher.
NPC: Er ist in der Lücke. Er ist durch. Er ist durch, er ist im Hafen, er hat ein büschen die Mole gerammt! # emotion=happy
Narrator: Die Fischbude klingt wie ein Pokalfinale. Ein wildfremder Mensch küsst dich auf den Scheitel.
CMD # endCutscene # type=cutscene_call_end # progressPoints=30
NPC: Alle Mann wohlauf. Und du bist die ganze Zeit drangeblieben.
NPC: Ich sitze auf der Treppe. Ich kriege die Finger nicht mehr zu.
NPC: Geht es ihm gut? Wie sieht er aus?
* [ID s5_q4_a Nass. Weint. Isst ein Fischbrötchen.] # charEmoji=sob
    NPC: Das ist er. Wie er leibt und lebt.
* [ID s5_q4_b Ihm fehlen ausnahmsweise die Worte.] # charEmoji=blush
    NPC: Malte? Hol einen Arzt.
- NPC: Und du ziehst dir was Trockenes an. Das kommt vom Wärter, das ist amtlich. # playerEmoji=(heart,choose_right_emoji)(pray,choose_wrong_emoji)
CMD # statusInactive=minutes:8
-> S06

=== S06 ===
CMD # statusOnline
NPC: Wind West 2. See zerknirscht. Sicht leider ausgezeichnet.
NPC: Ich sehe ein Transparent am Kai.
Player: Da steht DANKE FINN.
NPC: Da steht DANKE FINNE. Das E ist wohl vom Schellfisch.
NPC: Hauke war da, mit dem Versorgungsboot. Er sagte „Finn“, ich sagte „Hauke“, und dann hat er mich in den Arm genommen.
NPC: Er hatte neun Kuchen dabei, etwas Gestricktes und einen von der Zeitung. Den habe ich nicht von Bord gelassen.
{
- idea == "you":
    NPC: Ich habe ihm durch die Luke gesagt, dass der Fisch deine Idee war. Er hat dich als „Laufkundschaft“ notiert.
- idea == "him":
    NPC: Ich habe ihm durch die Luke gesagt, wer gelaufen ist. Er hat dich als „Laufkundschaft“ notiert.
}
{
- door == "hammer":
    NPC: Marga sagt, in ihrer Tür ist eine Delle von dir. Die lässt sie jetzt lackieren.
- door == "name":
    NPC: Marga sagt, du hast meinen Namen gerufen, und sie war unten, bevor sie wach war.
}
NPC: Wie geht es dir? Ich habe gar nicht gefragt. Ich habe dich da einfach rausgeschickt.
* [ID s6_q1_a Ich würde es heute wieder tun.] # charEmoji=fitness
    NPC: Das weiß ich. Und jetzt muss ich mir deswegen Sorgen machen.
* [ID s6_q1_b Ich hatte furchtbare Angst.] # charEmoji=hugging_face
    NPC: Ich auch. Schön, dass man damit mal nicht allein war.
* [ID s6_q1_c $price_1 Besser ginge es mir, wenn du hier wärst.] # charEmoji=flushed
    NPC: Jo. # fillBar=choose_paid_price_1
    NPC: Ich habe sechs Sachen getippt, und die ist durchgekommen. Hast du ein Fenster in der Nähe?
    Player: Ja. Da draußen blinkt ein Licht wie verrückt.
    NPC: Das war dein Name. In der Zeitung heißt du „Laufkundschaft“, und mich liest ja jetzt die ganze Stadt.
    NPC: Dahinter stand: „HOFFENTLICH STAMMKUNDSCHAFT.“
- NPC: Mittags kam Malte vorbei. Er hat nicht getutet. Er hat den Motor ausgemacht und ist getrieben.
NPC: Ich bin nicht hinter die Linse gegangen.
Player: Was hat er gesagt?
NPC: Er hat seine kleine Taschenlampe rausgeholt. Er kann es überhaupt nicht. Es war, als läse man eine Motte.
NPC: „KOMMT DA NOCH WAS.“
NPC: Ich sagte, noch zehn Karten.
NPC: Er sagte: „HEB SIE AUF.“
NPC: Dann sagte er, Wiebke kriegt im März ein Kind, und ich soll Pate werden. Da gehört auch eine Rede zu. # playerEmoji=(tada,choose_right_emoji)(scream,choose_wrong_emoji)
* [ID s6_q2_a Das ist ja wunderbar!] # charEmoji=party_face
    NPC: Ist es. Ich musste mich kurz übers Geländer hängen, aber ist es.
* [ID s6_q2_b Die kannst du doch blinken.] # charEmoji=wink
    NPC: Habe ich gefragt. Der Pastor sagt, nicht in der Kirche.
- NPC: Komisch ist das. Ich dachte die ganze Zeit, die lachen alle über mich.
NPC: Tun sie auch. Marga sagt, die Stange in der Torte ist das Beste, was hier je passiert ist.
NPC: Aber mein Hocker steht noch da. Anscheinend geht beides.
Player: Kommst du also an Land?
NPC: Hauke hatte noch was dabei. Einen Brief vom Schifffahrtsamt.
NPC: Sie haben von dem Sturm gelesen und sind sehr stolz. Dabei ist ihnen eingefallen, dass es mich gibt.
NPC: Dass auf dem Tölpelfelsen noch einer sitzt, wussten sie nicht. Der sollte seit Jahren automatisch sein.
NPC: Sie schicken einen Kasten. Der macht alles, was ich mache, und braucht keinen Kuchen.
* [ID s6_q3_a Das können sie nicht mit dir machen!] # charEmoji=rage
    NPC: Das ist lieb. So hat sich keiner mehr für mich eingesetzt, seit Malte einen Jungen gebissen hat.
* [ID s6_q3_b Und wie geht es dir damit?]
    NPC: Wie wenn man an einer Tür lehnt, und dann macht jemand auf.
* [ID s6_q3_c Weiß der Kasten das mit dem Schellfisch?] # charEmoji=joy
    NPC: Weiß er nicht. Das werde ich denen schreiben.
- NPC: Bis Monatsende habe ich noch.
NPC: Sturm kann ich, weißt du. War nicht mal schwer. Er war weit weg, und ich hatte eine Lampe.
NPC: Was ich nicht kann, ist ein Tisch. Wo gegenüber jemand sitzt, ganz nah, und wartet, dass ich weiterrede.
NPC: Jemand, an dem mir was liegt.
NPC: Ich nenne keine Namen. Dafür ist die Sicht zu gut. # playerEmoji=(eyes,choose_right_emoji)(heart,choose_wrong_emoji)
CMD # statusOffline
-> END
