// Nicht aktenkundig
VAR player_name = ""
VAR character_name = ""
VAR character_name_short = ""
VAR sign = ""
VAR faith = ""
VAR name = ""
VAR op = ""
VAR calm = ""
-> S01

=== S01 ===
CMD # statusOnline
NPC: Die Reiher kommen dieses Jahr spät.
* [ID s1_q1_a Aber die Hechte haben Geduld.] # charEmoji=smirk
    ~ sign = "played"
    NPC: Das ist nicht die Losung. Es ist allerdings besser als die Losung.
* [ID s1_q1_b Entschuldigung, da bist du bei der falschen Person.]
    ~ sign = "plain"
    NPC: Genau das würde die richtige sagen. Sehr gut.
- NPC: Nenn mich Vera. Das haben schon mehrere getan.
CMD # image=photo_1
NPC: Ich lache hier, weil der Mann hinter der Kamera mir gerade verraten hatte, wo das U-Boot liegt. # playerEmoji=(open_mouth,choose_right_emoji)(joy,choose_wrong_emoji)
NPC: Ich habe dich aus vierhundert Profilen ausgewählt. Du hast ein Gesicht, dem man ungefragt den Weg erklärt.
Player: Ausgewählt wofür?
NPC: Eine kleine innere Angelegenheit. Dir kann nichts passieren, von der Treppe abgesehen.
NPC: Ich stand neunzehn Jahre im Dienst einer Regierung. Welcher, sage ich nicht. Sie hat einen Vogel. Im Wappen.
NPC: Voriges Frühjahr ging ich in den Ruhestand und schrieb meine Memoiren.
NPC: Die muss man einreichen, damit das Ministerium schwärzt, was den Staat gefährdet.
NPC: Heute früh kamen sie zurück.
NPC: Sechshundert Seiten. Man hat kein einziges Wort geschwärzt.
* [ID s1_q2_a Ist das nicht eine gute Nachricht?] # charEmoji=sceptical
    NPC: Es ist die schlimmste Beleidigung meines Lebens, und man hat mich schon Touristin genannt.
* [ID s1_q2_b Nicht mal das U-Boot?] # charEmoji=open_mouth
    NPC: Da haben sie den Bindestrich nachgetragen.
- NPC: Es lag ein Zettel bei. Ich lese ihn dir in dem Ton vor, den er verdient.
// Spoken: Sehr geehrte Dame. Über Sie liegt uns nichts vor. Gegen Ihren Roman haben wir daher keine Einwände. Besonders gut gefallen hat uns die Stelle mit der Ziege.
CMD # audio_message=vera_says_slip
NPC: „Über Sie liegt uns nichts vor. Gegen Ihren Roman haben wir keine Einwände.“
NPC: Roman. Die Ziege hat ihnen gefallen.
Player: Kann das ein Irrtum sein?
NPC: Ausgeschlossen. Ich habe meine Akte selbst vernichten lassen. Ich war eben gründlich.
NPC: Keine Fotos, keine Gehaltszettel, keine zwei Kollegen, die mich unter demselben Namen kannten.
NPC: Ich war die Beste, die sie je hatten. Und der Beweis dafür ist, dass es keinen gibt.
NPC: So. Ich muss das fragen, und ich merke, wenn du lügst. Glaubst du mir?
* [ID s1_q3_a Jedes Wort.] # charEmoji=face_with_raised_eyebrow
    ~ faith = "all"
    NPC: Dann bist du eine Gefahr für dich selbst, und ich bin gerührt.
* [ID s1_q3_b Eigentlich nicht. Aber ich höre dir gern zu.] # charEmoji=smirk
    ~ faith = "none"
    NPC: Gut. So hielt es noch jedes Staatsoberhaupt, das ich kannte.
* [ID s1_q3_c $price_1 Ich glaube, du bist der interessanteste Mensch hier.] # charEmoji=wine_glass
    ~ faith = "flirt"
    NPC: Ein Ausweichmanöver, als Kompliment verpackt und ohne Wimpernzucken zugestellt. # fillBar=choose_paid_price_1
    NPC: Dafür steht dir etwas zu, so sind die Regeln. Eine wahre Information, ohne Unterschrift.
    Player: Ich höre.
    NPC: Ich sagte, ich hätte dich aus vierhundert Profilen ausgewählt. Du warst das neunte.
    NPC: Die anderen dreihunderteinundneunzig habe ich gelesen, damit es nach einer Entscheidung aussieht.
- NPC: Du brauchst einen Decknamen.
* [ID s1_q4_a Reiher.]
    ~ name = "heron"
    NPC: Steht stundenlang im kalten Wasser und sieht aus, als hätte er schlechte Nachrichten. Ja.
* [ID s1_q4_b Etwas Gefährliches. Viper.] # charEmoji=joy
    ~ name = "viper"
    NPC: Wir hatten vier Vipern. Alle in der Buchhaltung. Na schön.
* [ID s1_q4_c Keks.] # charEmoji=ok_hand_sign
    ~ name = "biscuit"
    NPC: Perfekt. Auf jemanden namens Keks ist noch nie geschossen worden.
- NPC: Der Auftrag lautet wie folgt. Wir beweisen, dass ich stattgefunden habe.
NPC: Ein Dokument. Ein Gegenstand. Irgendetwas mit Datum.
Player: Warum ist das wichtig, wenn du doch weißt, dass es stimmt?
NPC: Das ist eine sehr gute Frage, und du wirst sie nie wieder stellen.
NPC: Vor zwölf Jahren habe ich in dieser Stadt ein Päckchen hinterlegt, für Notfälle. Hinter einem losen Ziegel.
NPC: Heute Abend holen wir es ab. Zieh etwas an, woran sich niemand erinnert. Was du gerade trägst, ist ideal.
NPC: Ich kann dich nicht sehen. Das war Berufserfahrung. # playerEmoji=(eyes,choose_right_emoji)(see_no_evil,choose_wrong_emoji)
NPC: Lösch diesen Chat. Oder lass es. Es macht ja offenbar keinen Unterschied.
CMD # statusInactive=minutes:1
-> S02

=== S02 ===
CMD # statusOnline
NPC: Ich stehe an der Haltestelle Handschuhmacherhof und bin niemand.
CMD # image=photo_2
NPC: Beachte, wie das Auge an mir abgleitet. # playerEmoji=(heart_eyes,choose_right_emoji)(sunglasses,choose_wrong_emoji)
* [ID s2_q1_a Mein Auge denkt gar nicht daran.] # charEmoji=blush
    NPC: Dann muss das Auge zur Nachschulung. Aber richte ihm meinen Dank aus.
* [ID s2_q1_b Sag nicht, du trägst Perlen zum toten Briefkasten.] # charEmoji=joy
    NPC: Mit Perlen wird man nie durchsucht.
- NPC: Du bist die Zentrale. Du bleibst, wo du bist, und sagst beruhigende Dinge.
NPC: Die Mauer steht vierzig Schritte nördlich. Neunter Ziegel von unten, hinter dem Regenrohr.
NPC: Achtunddreißig. Neununddreißig.
NPC: Da ist keine Mauer.
Player: Was ist denn da?
NPC: Ein Laden für gefrorenen Joghurt.
NPC: Nach Gewicht.
NPC: Mein Notfall liegt irgendwo hinter den Streuseln.
* [ID s2_q2_a Geh rein und frag, ob jemand was gefunden hat.]
    ~ op = "ask"
    NPC: Fragen. Als man selbst. Was für eine abenteuerliche Technik.
    NPC: Ich sage, ich komme vom Ziegelamt.
* [ID s2_q2_b Lenk alle ab und geh hinter die Theke.] # charEmoji=smiling_imp
    ~ op = "raid"
    NPC: Endlich jemand vom Fach.
    NPC: Ich habe der Schlange erzählt, im Hafen sei ein Seehund. Alle weg. Das Personal auch.
- NPC: Bleib auf Empfang.
NPC: Bleib auf Empfang.
NPC: Es ist da. Die Bauarbeiter haben es gefunden. Es steht im Regal, mit einem Schild: „Unsere Rätseldose!“
NPC: Die Kundschaft darf raten, wem sie gehört hat. In Führung liegt ein Pirat.
{
- op == "ask":
    NPC: Der junge Mann gibt sie mir gegen Unterschrift. Er hat eine meiner schönsten bekommen.
- op == "raid":
    NPC: Ich habe eine Dose von gleichem Gewicht hingestellt. Man hat seinen Stolz. Der junge Mann ist wieder da und vom Seehund enttäuscht.
}
Player: Mach sie auf.
NPC: Fünf Pässe. Geld aus zwei Ländern, die inzwischen eingestellt wurden. Ein Lippenstift. Den Lippenstift nicht anfassen.
NPC: Da. Der Beweis.
NPC: Ingrid, Marguerite, Dolores, Frau Pohl und eine Kanadierin.
* [ID s2_q3_a Welche davon bist du?] # charEmoji=face_with_monocle
    NPC: Alle. Das ist ja die Kunst.
    NPC: Ah. Verstehe. Nur steht das in keinem.
* [ID s2_q3_b Das beweist nur, dass es fünf andere Frauen gab.] # charEmoji=grimacing
    NPC: Ja, danke, da war ich auch gerade angekommen.
- NPC: Sie waren so gut gemacht. Ingrid hatte einen Zahnarzt. Dolores bekommt bis heute jedes Jahr einen Kalender von einer Autowerkstatt.
NPC: Frau Pohl war Patentante.
NPC: Der junge Mann spendiert mir einen Joghurt. Ich stehe hier wohl schon eine Weile.
NPC: Es gibt vierundzwanzig Sorten, und er möchte wissen, welche ich mag.
Player: Und welche magst du?
NPC: Ingrid mag Zitrone. Dolores Kaffee. Die Kanadierin nähme Ahornsirup, sie war keine Feinarbeit.
CMD # pause=3
NPC: Zentrale, ich habe hier eine kleine technische Störung.
* [ID s2_q4_a Lass dir Zeit. Es gibt keine falsche Antwort.] # charEmoji=relaxed
    ~ calm = "soft"
    NPC: Genau für solche Fragen bin ich nie ausgebildet worden.
* [ID s2_q4_b Joghurt stehen lassen. Rausgehen. Das ist ein Befehl.] # charEmoji=police_officer
    ~ calm = "order"
    NPC: Danke. Ich gehe.
    NPC: Du hast die Stimme dafür. Der würde man über jede Grenze folgen.
* [ID s2_q4_c $price_1 Bleib da. Ich komme, und wir probieren sie alle.] # charEmoji=heart
    ~ calm = "come"
    NPC: Alle vierundzwanzig? # fillBar=choose_paid_price_1
    NPC: So ein leichtsinniges Angebot habe ich seit Triest nicht mehr bekommen.
    Player: Was hat man dir in Triest angeboten?
    NPC: Ein Mann im Nachtzug schlug vor, eine Station früher auszusteigen und nachzusehen, was es da gibt. Ich hatte ein U-Boot im Schuh. Ich blieb sitzen.
    NPC: Ich habe es inzwischen nachgeschlagen. Es gibt da eine Bank und einen See. An die denke ich öfter als an das U-Boot.
    NPC: Heute nicht. Hier steht ein junger Mann mit einem Löffel. Aber frag mich noch mal. Nächstes Mal steige ich aus.
- NPC: Ich habe ihm gesagt, ich sei gegen Kälte allergisch.
NPC: Es ist nichts. Nur etwas steif. Das kommt, wenn man neunzehn Jahre lang Haltung bewahrt.
NPC: Die Nachbesprechung machen wir morgen persönlich. Das Café in der Mühlenstraße. Ich bin die, die dir nicht auffällt. # playerEmoji=(coffee,choose_right_emoji)(wink,choose_wrong_emoji)
CMD # statusInactive=minutes:3
-> S03

=== S03 ===
CMD # statusOnline
NPC: Guten Tag. Du bist vier Minuten zu früh und schon zweimal an mir vorbeigelaufen.
Player: Ich komme rein.
-> VERA_DEBRIEF

=== VERA_DEBRIEF ===
CMD # startCutscene # cutscene_id=vera_debrief
CMD # changeBG=cafe # duration=1
CMD # showNPC # emotion=smile
Narrator: Sie hat den Ecktisch, mit Blick zur Tür. Du könntest schwören, dass der Stuhl eben noch leer war.
{
- name == "heron":
    NPC: Reiher. Setz dich. Nein, da drüben, du verdeckst mir den Spiegel. # emotion=smile
- name == "viper":
    NPC: Viper. Setz dich. Und beiß möglichst niemanden. # emotion=smile
- name == "biscuit":
    NPC: Keks. Setz dich. Ich habe einen Teller mit deiner Verwandtschaft bestellt. # emotion=smile
}
Narrator: Auf dem Tisch stehen fünf Tassen, alle verschieden, alle voll.
NPC: Die Kellnerin wollte wissen, wie ich meinen Kaffee trinke. Ich sagte, ich erwarte noch Freunde. # emotion=smile
NPC: Schwarz, für Marguerite. Zwei Stück Zucker, Frau Pohl. Das mit dem Schaum ist Kanada. # emotion=smile
Player: Und Vera?
NPC: Vera steht auf dem Pensionsbescheid. Den Namen habe ich von einem Lieferwagen. # emotion=sad
* [ID s3_q1_a Und vor dem Dienst?]
    NPC: Da war ich zweiundzwanzig und auf neun Schulen gewesen. Man nahm mich, weil mich niemand beschreiben konnte. # emotion=sad
* [ID s3_q1_b Steht dir gut, der Lieferwagen.]
    NPC: Eine Rohrreinigung. „Vera Lenz. Wir gehen rein, wo andere umkehren.“ Ich fühlte mich verstanden. # emotion=happy
- NPC: Ich dachte, wenn ich alles aufschreibe, komme ich irgendwo darin vor. Sechshundert Seiten. # emotion=sad
NPC: Und das Ministerium hat ganz recht. Es ist ein Roman. Die Heldin ist hinreißend, und ich bin ihr nie begegnet. # emotion=sad
Narrator: Sie legt einen Löffel genau parallel zur Tischkante.
NPC: Du hast gefragt, warum das wichtig ist. Das war die Antwort. Sei so gut und iss sie nach dem Lesen auf. # emotion=smile
* [ID s3_q2_a Ich bin jemandem begegnet. Sie ist witzig und ein furchtbarer Snob.]
    NPC: Bin ich das? Das habe ich von keiner der fünf. Frau Pohl war Sozialistin. # emotion=surprised
    NPC: Ein Snob. Nun, es ist ein Anfang. # emotion=happy
* [ID s3_q2_b Wir könnten die Tassen probieren, eine nach der anderen.]
    NPC: Empirisch? # emotion=surprised
    NPC: Nein. Nein. Grundgütiger, nein. Nein. Und der ist kalt. Damit wäre ich fünfmal widerlegt. # emotion=sad
* [ID s3_q2_c $price_1 Ihre Hand nehmen und den Puls suchen. „Na bitte. Es gibt dich.“] # action
    NPC: Vierundsechzig, in der Regel. Du wirst auf etwas mehr kommen. Im Bericht möchte ich das nicht lesen. # emotion=flirty
    Narrator: Du zählst laut. Es sind sechsundneunzig, und als du es sagst, werden es mehr.
    NPC: Ich habe in drei Ländern den Lügendetektor überlistet. Man sagt dabei einfach im Kopf das Einmaleins auf. # emotion=smile
    NPC: Frag mich jetzt nicht nach sieben mal acht. Ich würde nur deinen Namen sagen. # emotion=flirty
- Narrator: Sie verstummt. Sie sieht an dir vorbei, in die blanke Seite der Kaffeemaschine.
NPC: Nicht umdrehen. Gegenüber. Grauer Regenmantel, bindet sich den Schuh. # emotion=surprised
Player: Wer ist das?
NPC: Das ist ein Slipper. # emotion=surprised
NPC: Nur ein Mann in ganz Europa bindet sich Slipper. Er tat es in vier Hauptstädten vor meiner Wohnung. # emotion=smile
NPC: Das ist Anton. Er war die Gegenseite. Er hat mich elf Jahre lang beschattet. # emotion=happy
* [ID s3_q3_a Sind wir in Gefahr?]
    NPC: Durch Anton? Er hat mir mal mit der Post einen Handschuh nachgeschickt. # emotion=happy
* [ID s3_q3_b Elf Jahre? Dann hat er doch bestimmt mitgeschrieben.]
    NPC: Täglich. In dreifacher Ausfertigung. Oh, du kluges, unscheinbares Wesen. # emotion=surprised
- Narrator: Als du hinsiehst, ist da nur nasses Pflaster. Als du zurücksiehst, hat sie schon bezahlt, mit einem Schein, auf dem noch ein König ist.
NPC: Es liegt also doch etwas über mich vor. Nur eben beim Feind. # emotion=flirty
CMD # endCutscene # progressPoints=50
NPC: Nach unserem Kaffee bin ich mit drei Trams nach Hause gefahren, aus Gewohnheit. Anton saß in keiner. Ich kam mir recht vernachlässigt vor.
NPC: Deine Beurteilung, für die Akte, die wir nicht haben.
{
- faith == "all":
    NPC: Glaubt alles. Müsste ein Risiko sein. Ist irgendwie ein Trost.
- faith == "none":
    NPC: Glaubt nichts und kommt trotzdem. Die beste Sorte.
- faith == "flirt":
    NPC: Flirtet im Verhör. Mit Erfolg. Darf es nicht erfahren.
}
{
- sign == "played":
    NPC: Erfindet Losungen. Die Hechte habe ich übernommen.
- sign == "plain":
    NPC: Behauptet, die falsche Person zu sein. Ist es nicht.
}
{
- calm == "soft":
    NPC: War in einem Joghurtladen sanft zu mir.
- calm == "order":
    NPC: Hat mich ohne Verluste aus einem Joghurtladen geholt.
- calm == "come":
    NPC: Ist bereit, für die Sache vierundzwanzig Joghurts zu essen.
}
NPC: Empfehlung: behalten. # playerEmoji=(heart,choose_right_emoji)(sunglasses,choose_wrong_emoji)
Player: Gute Nacht, Vera.
NPC: Gute Nacht. Merkwürdig. Ich habe mich eben umgedreht, als du das gesagt hast.
CMD # statusOffline
-> END
