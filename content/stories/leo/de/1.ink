// Was der Suppe fehlt
VAR player_name = ""
VAR character_name = ""
VAR character_name_short = ""
VAR lunch = ""
VAR style = ""
VAR extra = ""
VAR best = ""
VAR nose = ""
-> S01

=== S01 ===
CMD # statusOnline
NPC: Hast du gegessen? Nein, sag nichts, ich sehe es daran, wie du gewischt hast, es war etwas über der Spüle!
* [ID s1_q1_a Toast. Es ist eine sehr schöne Spüle.] # charEmoji=joy
    ~ lunch = "toast"
    NPC: Die große Tafel unserer Zeit. Madonna. Ab in die Küche.
* [ID s1_q1_b Ich hatte tatsächlich einen herrlichen Salat.] # charEmoji=face_with_raised_eyebrow
    ~ lunch = "salad"
    NPC: „Tatsächlich“! Also Kekse. Ab in die Küche.
- NPC: Ich bin Leo, mir gehört die Laterne, zwölf Tische, und heute Abend kochen wir zwei eine Suppe.
CMD # image=photo_1
NPC: Das ist der, der dich anschreit. # playerEmoji=(heart_eyes,choose_right_emoji)(yum,choose_wrong_emoji)
NPC: Hast du eine Zwiebel? Eine Dose Tomaten? Etwas, das einmal Butter war?
Player: Zufällig ja.
NPC: Dann bist du reich! Schneid die Zwiebel. Nicht wie im OP, sondern wie jemand, der dabei etwas erzählt.
NPC: Und während du weinst, sage ich dir, warum, dann weinen wir beide.
NPC: Seit zehn Jahren jeden Dienstag, Tisch vier, Signora Bassi, Tomatensuppe. Sie wischt den Teller mit Brot aus, man könnte ihn zurück ins Regal stellen.
NPC: Dann, im Februar, nimmt sie einen Löffel, legt ihn hin und sagt: „Nein.“
NPC: Und seitdem jeden Dienstag! Sie kommt, sie zahlt, ein Löffel, „Nein“. Dreißig Dienstage!
* [ID s1_q2_a Hast du sie gefragt, was nicht stimmt?]
    NPC: Auf Knien! Sie sagt: „Der Koch sind Sie.“
* [ID s1_q2_b Was hast du geändert?] # charEmoji=face_with_monocle
    NPC: NICHTS. Derselbe Bauer, derselbe Topf, dieselben Gramm. Nie im Leben habe ich sie so sorgfältig gemacht.
- NPC: Ich habe alles versucht. Andere Tomaten, „Nein“. Anderer Teller, „Nein“. Ich habe sie mit einem Geiger hinausgeschickt!
NPC: Der Geiger bekam Trinkgeld.
NPC: Sie ist achtundachtzig, sie hat vierzig Jahre Parfüm eingekauft, sie hat eine Nase wie ein Zollhund und sonst keine Freuden.
NPC: Und ich habe ihr den Dienstag weggenommen! Ich liege wach!
Player: Die Zwiebel ist geschnitten.
NPC: Und wie? Große Stücke, kleine Stücke?
* [ID s1_q3_a Perfekte kleine Würfel.] # charEmoji=sunglasses
    NPC: Das tut mir leid, aber es kann nicht alles Kunst sein.
* [ID s1_q3_b Sieht aus, als wäre sie die Treppe runtergefallen.] # charEmoji=joy
    NPC: Bravissimo, so war es bei meiner Mutter, und manchmal stimmte es.
- NPC: Butter in die Pfanne. Mehr. Mehr, habe ich gesagt, ich höre doch, dass es nicht reicht.
NPC: Zwiebeln hinein. Kleine Flamme. Jetzt halt das Gesicht darüber und sag mir, wie es ist.
* [ID s1_q4_a Wie heimkommen, und es ist schon jemand da.] # charEmoji=heart_eyes
    ~ style = "poet"
    NPC: Oh, Poesie, ich habe hier Poesie mit Zwiebel! Noch einmal, langsamer.
* [ID s1_q4_b Erst scharf. Dann süß, ganz hinten.] # charEmoji=star_face
    ~ style = "exact"
    NPC: HINTEN, ja, da wohnt es! Du hast eine Gabe!
* [ID s1_q4_c Wie Zwiebeln, Leo.] # charEmoji=joy
    ~ style = "plain"
    NPC: Wie Zwiebeln. Weißt du, das hat mir lange niemand mehr erzählt.
- NPC: Ist es immer noch ein bisschen wie nasser Hund, ganz am Anfang? Ein netter Hund?
Player: „Immer noch“?
NPC: Ah.
NPC: Du schreibst keine Restaurantkritiken? Du hast niemanden im Fischhandel?
NPC: Im Februar hatte ich einen Schnupfen, ein Nichts, drei Tage, und als er auszog, nahm er die Möbel mit.
NPC: Ich rieche nichts, {player_name}. Ich schmecke nichts. Kaffee ist heiß. Wein ist nass. Ein Pfirsich ist ein kleines feuchtes Tier.
NPC: Keiner weiß es. Ich stecke den Löffel in den Mund, ich schließe die Augen, ich sage „mehr Zitrone“, es ist Theater!
* [ID s1_q5_a Das ist ein Trauerfall. Es tut mir so leid.] # charEmoji=broken_heart
    NPC: Ja! Danke! Das Internet sagt, wenigstens nehme ich ab!
* [ID s1_q5_b Ich koche also die Suppe der Signora, und du brauchst meine Zunge.] # charEmoji=blub
    NPC: Schnell im Kopf UND Butter im Haus. Wo warst du so lange?
* [ID s1_q5_c $price_1 Dann leih dir meinen Mund.] # charEmoji=flushed
    NPC: Das ist entweder sehr lieb oder sehr frech, und ich nehme beides! # fillBar=choose_paid_price_1
    NPC: Wir probieren ihn sofort aus! Hast du Schokolade? Auf die Zunge, nicht kauen, Augen zu. Ich mache meine auch zu.
    Player: Erst liegt sie nur schüchtern da. Jetzt lehnt sie sich an.
    NPC: Sie LEHNT sich an! Ja! Ich hatte vergessen, dass sie das macht!
    NPC: Sieben Monate hatte ich nichts, und jetzt Schokolade, quer durch die Stadt, mit geschlossenen Augen.
    NPC: Du hast einen wunderschönen Mund. Ich spreche als Untermieter.
- NPC: Du machst sie also genau wie ich, du probierst, und du sagst mir, wo das Loch ist.
NPC: Die Regel, die einzige: Man lässt die Zwiebeln nicht allein. Du stehst, du rührst, du blinzelst nicht. Zwanzig Minuten.
NPC: Da kommt eine Lieferung, ich bin gleich zurück. Lass sie nicht allein! # playerEmoji=(cooking,choose_right_emoji)(positive,choose_wrong_emoji)
CMD # statusInactive=minutes:1
-> S02

=== S02 ===
CMD # statusOnline
NPC: Da bin ich! Sind sie blass? Sind sie weich wie eine Bischofshand? Gut.
NPC: Die Hälfte in einen kleinen Topf, die halben Tomaten dazu, Salz, zehn Minuten. Der Rest bleibt in der Pfanne, für einen zweiten Versuch.
CMD # pause=3
NPC: So. Pusten. Erzähl.
* [ID s2_q1_a Sie ist wirklich nett.] # charEmoji=grimacing
    NPC: NETT. Nett sagt man über einen Cousin!
* [ID s2_q1_b Sie ist glatt und korrekt, und ich habe sie schon vergessen.] # charEmoji=sob
    NPC: Das ist es, das ist das „Nein“, sie sagt es nur kürzer.
- NPC: Also auf die Jagd. Was hast du im Schrank? Wähl mit dem Bauch.
* [ID s2_q2_a Einen Löffel Honig.]
    ~ extra = "honey"
    NPC: Hinein! Und? Nein, ich merke es daran, wie lange du brauchst. Jetzt ist sie wie ein netter Cousin mit Geld.
* [ID s2_q2_b Viel schwarzen Pfeffer.]
    ~ extra = "pepper"
    NPC: Hinein! Und? Du hast geniest, aber ergriffen warst du nicht.
* [ID s2_q2_c Einen Rest Käse.]
    ~ extra = "cheese"
    NPC: Hinein! Und? Besser, natürlich, mit Käse ist auch ein Schuh besser. Aber das ist nicht das Loch.
- NPC: Beschreib mir wenigstens das Loch. Ist es vorn, wenn sie ankommt, oder hinterher, wenn sie weg ist?
* [ID s2_q3_a Darunter. Wie ein Haus ohne Keller.] # charEmoji=blub
    NPC: Kein Keller! Sie will also etwas Dunkles, etwas mit Vergangenheit. Aber da ist nichts Dunkles drin, da war nie etwas, es sind vier Zutaten!
* [ID s2_q3_b Hinterher. Sie geht und dreht sich nicht um.] # charEmoji=pleading_face
    NPC: Solche Leute kannte ich! Früher ist sie geblieben, die Signora saß zehn Minuten mit geschlossenen Augen da und hatte Besuch.
- NPC: Zwiebel, Butter, Tomate, Salz. Ich habe sie einzeln verhört.
NPC: Ich dachte sogar, es ist die Liebe, sie schmeckt, dass ich traurig bin. Aber während meiner Scheidung nahm sie Nachschlag.
NPC: Basta. Setz dich kurz, setz dich auf den Boden, ich sitze auf meinem. Das haben wir verdient.
CMD # image=photo_2
NPC: Schau, das war letzten Sommer am Fischmarkt. Dieser Mann roch eine schlechte Garnele durch einen Lieferwagen.
Player: Was fehlt dir am meisten?
NPC: Du wirst lachen. Nicht das Essen. Regen! Mein eigenes Kissen! Ich lege mich ins Bett, und es könnte jedem gehören!
NPC: Und der Saal. Ich war immer im Saal, ich habe jedem Tisch die Karte vorgelesen, mit Gesten.
NPC: Ich wusste, wer sich verlobt und wer eine neue Hüfte hat. Fatima musste mich an der Schürze zurückholen.
NPC: Jetzt bleibe ich am Herd. Wenn etwas anbrennt, merke ich es nicht, verstehst du? Hinter mir könnte alles in Flammen stehen.
NPC: Genug, jetzt du. Das Beste, was du je gegessen hast. Nicht das Feinste, das Beste.
* [ID s2_q4_a Suppe, krank im Bett, von jemandem, der sich Sorgen machte.] # charEmoji=relaxed
    ~ best = "ill"
    NPC: Sorge! Die gibt es nicht im Großmarkt. Wer war es? Was für ein Teller? Gab es ein Tablett mit Beinen?
* [ID s2_q4_b Brot und Käse, auf einem Boot, halb erfroren.] # charEmoji=yum
    ~ best = "boat"
    NPC: Hunger und Wetter, die zwei großen Soßen! Wessen Boot? Welcher Käse? Musstest du teilen?
* [ID s2_q4_c $price_1 Das kommt erst noch. Du wirst es kochen.] # charEmoji=heart_eyes
    ~ best = "boat"
    NPC: Oh, wie gemein, und ich auf dem Fußboden! # fillBar=choose_paid_price_1
    NPC: Aber wie, ohne Zunge? Nach Gehör! Ich nehme Butter, und noch mehr Butter, bis du ein Geräusch machst.
    Player: Was für ein Geräusch?
    NPC: Das, für das man sich schämt! Es ist die einzige Kritik, der ich je geglaubt habe!
    NPC: Also Brot und Käse, auf einem Boot, bei Wetter, wo dich keiner hört außer mir und ein paar Fischen.
    NPC: Nur muss ich das Geräusch erkennen, wenn es kommt. Was hast du gegessen, als du es zuletzt gemacht hast? Alles!
- Player: Das ist eine lange Geschichte.
NPC: Andere mag ich gar nicht. Los, von vorn, wer war dabei?
CMD # pause=4
NPC: Nein! Und dann?
CMD # pause=4
NPC: Ach, ist das schön. So habe ich seit dem Winter nicht geredet. Wie spät ist es?
Player: Leo, hier riecht es komisch.
NPC: Wie, komisch?
NPC: Die anderen Zwiebeln. Die PFANNE. Haben wir die Pfanne ausgemacht?!
NPC: LAUF
CMD # statusInactive=minutes:2
-> S03

=== S03 ===
CMD # statusOnline
NPC: Lebst du? Gibt es noch eine Küche? Ich rufe an, geh ran, geh ran!
-> LEO_THE_PAN

=== LEO_THE_PAN ===
CMD # startCutscene # cutscene_id=leo_the_pan # type=cutscene_call_start
CMD # changeBG=restaurant # duration=1
CMD # showNPC # emotion=surprised
Narrator: Er ist viel zu nah an der Kamera und hält ein Sieb in der Hand, als könnte das helfen.
NPC: Zeig her. Oh, die Armen. Braun wie eine Geige, und festgebacken. Ist irgendwo Schwarz? # emotion=surprised
Player: Nur am Rand.
NPC: Meine Schuld, ich habe dich reden lassen. Gieß die Tomaten darauf, das löst den Boden, und dann wirf alles weg. # emotion=sad
Narrator: Es zischt. Das Braune löst sich vom Boden, und die ganze Küche dreht sich danach um.
NPC: Was machst du für ein Gesicht? Du hast den Löffel abgeleckt. Wer hat gesagt, du sollst den Löffel ablecken? # emotion=surprised
* [ID s3_q1_a Leo. Das ist die Suppe.]
    NPC: Sei nicht lieb zu mir, ich bin bewaffnet. # emotion=sad
* [ID s3_q1_b Nichts sagen. Brot holen und die Pfanne auswischen.] # action
    NPC: So macht sie das. Genau so macht sie das, mit dem Daumen! # emotion=surprised
- NPC: Aber sie sind angebrannt! Bei mir sind sie nie angebrannt! Ich habe sie um sechs aufgesetzt, kurz im Saal guten Abend gesagt und bin sofort ... # emotion=surprised
Narrator: Er zählt zwölf Tische an den Fingern ab, mit Gesten.
NPC: Fünfundzwanzig Minuten. Jeden Abend, zehn Jahre lang. # emotion=sad
NPC: Es steht nicht im Rezept, weil ich nicht DABEI war. Das Geheimnis meiner Suppe ist, dass ich ein Schwätzer bin! # emotion=happy
NPC: Und ich stehe seit Monaten daneben wie ein Polizist. # emotion=sad
CMD # endCutscene # type=cutscene_call_end # progressPoints=50
NPC: Danke für den Anruf. Aber ohne Nase kann ich keine Pfanne allein lassen. Zwischen Geige und Feuerwehr liegt eine Minute.
NPC: Also muss jemand für mich riechen, und also muss es jemand erfahren. Wer?
* [ID s3_q2_a Deine Küche. Alle, gleich morgen.] # charEmoji=fitness
    ~ nose = "crew"
    NPC: Sie werden Mitleid haben, sie werden leise sprechen, es wird ekelhaft. Ja. Gut.
* [ID s3_q2_b Signora Bassi. Sie hat die beste Nase der Stadt.] # charEmoji=smirk
    ~ nose = "bassi"
    NPC: Der FEIND? In meiner Küche? Auf einem Hocker?
    NPC: Oh, das ist Oper. Ich mache es.
- NPC: Und deine Pfanne, mein armes Herz, was war es für eine? War sie gut?
Player: Es war meine einzige.
NPC: Sie starb für die Wissenschaft. Weich sie über Nacht ein und sprich gut von ihr.
NPC: Ich schicke dir eine aus Kupfer, so schwer, dass du ins Erdgeschoss ziehen musst.
NPC: Weißt du, was ich eben getan habe? Ich habe eine Zwiebel aufgesetzt, bin zur Saaltür gegangen und habe einen Fuß hineingestellt.
NPC: Es waren nur die Stühle da. Ich habe ihnen die Tageskarte vorgetragen.
NPC: Jetzt iss deine Suppe. Im Sitzen! Mit dem Rücken zur Spüle! # playerEmoji=(yum,choose_right_emoji)(heart,choose_wrong_emoji)
CMD # statusInactive=minutes:5
-> S04

=== S04 ===
CMD # statusOnline
NPC: DIENSTAG. Ich habe keine Stimme mehr, ich habe vierzehnmal die Karte vorgelesen, Tisch zwei bekam sie doppelt!
{
- nose == "crew":
    NPC: Ich habe es ihnen von einer Kiste herab gesagt. Sie hatten keine Ahnung! Sie dachten, ich bleibe am Herd, weil ich ihnen nicht traue!
    NPC: Fatima hat mich mit einem Handtuch geschlagen und dann hineingeweint. Jetzt schnuppert sie, und wenn es so weit ist, läutet sie eine Fahrradklingel.
    NPC: Und die Signora nahm einen Löffel, und sie legte ihn hin, und ich starb.
    NPC: Und sie sagte: „Brot.“
- else:
    NPC: Ich habe es ihr an Tisch vier zugeflüstert. Sie sagte: „Darum verstecken Sie sich. Ich dachte, es sind Schulden.“
    NPC: Um sechs kam sie mit ihrem eigenen Kissen. Sie saß mit geschlossenen Augen am Herd, und ich ging in den Saal.
    NPC: Ich bin mitten im Steinbutt, da tönt es aus der Küche wie ein Dampfer: „JETZT.“
    NPC: Sie hat zwei Teller gegessen. Sie will Gehalt.
}
* [ID s4_q1_a Ich könnte vor Freude etwas anbrennen lassen.] # charEmoji=tada
    NPC: So hat jede große Küche angefangen!
* [ID s4_q1_b Und du? Hast du etwas davon geschmeckt?] # charEmoji=pleading_face
    NPC: Nichts. Heiß und nass. Vielleicht eines Tages, sagt die Ärztin, vielleicht nicht.
    NPC: Aber ich habe gesehen, wie sie in ihrem Gesicht ankam, und weißt du, davon bin ich schon immer satt geworden.
- NPC: Schau, sie hat ein neues Kostüm.
CMD # image=soup
{
- best == "ill":
    NPC: Mit einem Bötchen, denn wer sich sorgt, macht immer eine Sache zu viel.
- else:
    NPC: Brot und Käse, auf einem Boot. Das Meer musste ich stellen.
}
{
- extra == "honey":
    NPC: Ein Faden von deinem Honig ist drin. Er tut nichts, ich hänge nur an ihm.
- extra == "pepper":
    NPC: Obendrauf ist dein Pfeffer. Tisch sechs hat geniest, und ich dachte an dich.
- else:
    NPC: Das Segel ist dein Käserest. Er wurde befördert.
}
{
- style == "poet":
    NPC: Und auf der Karte steht: „Wie heimkommen, und es ist schon jemand da.“
- style == "exact":
    NPC: Und auf der Karte steht: „Erst scharf. Dann süß, ganz hinten.“ Die Leute glauben, es geht um die Signora.
- else:
    NPC: Und auf der Karte, wo ich früher einen Absatz hatte, steht: „Wie Zwiebeln.“
}
CMD # image=photo_3
NPC: Jetzt sitze ich im Blauen Anker, im guten Hemd, mit einem freien Stuhl und Erdbeeren in der Tasche, die mir jemand beschreiben muss.
* [ID s4_q2_a Ich mache die Erdbeeren. Dann den Regen. Dann sehen wir weiter.] # charEmoji=heart
    NPC: Das wird Jahre dauern, es gibt so viele Käse!
* [ID s4_q2_b Ich komme als deine amtliche Nase. Rein beruflich.] # charEmoji=wink
    NPC: Natürlich! Ich zahle in Abendessen und nehme es mit dem Feierabend nicht genau.
* [ID s4_q2_c $price_2 Und wer beschreibt dir dein Kissen?] # charEmoji=fire
    NPC: Madonna. Aber das braucht Zeit! Ein Kissen ist wie Teig, über Nacht muss ein Kopf darauf ruhen. # fillBar=choose_paid_price_2
    NPC: Und am Morgen sagst du mir mit geschlossenen Augen, was da ist, und ich bringe den Kaffee, der ist heiß.
    Player: Und wenn es nach uns beiden riecht?
    NPC: Dann könnte es nicht mehr jedem gehören, {player_name}.
    NPC: Ich habe die Erdbeeren in die kühlere Tasche gesteckt.
-
{
- lunch == "toast":
    NPC: Verabschiede dich von der Spüle, sie war dir treu. Hast du gegessen?
- else:
    NPC: Bring deinen „Salat“ mit, wir tunken ihn in Kaffee. Hast du gegessen?
}
Player: Noch nicht.
NPC: Die zwei schönsten Wörter der Welt!
CMD # statusOffline
-> END
