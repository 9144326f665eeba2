// Ein Tanz für zwei
// Fumiko legt ihre Sätze von der Mitte her frei. Erst dem letzten fehlt nichts mehr.
VAR player_name = ""
VAR character_name = ""
VAR character_name_short = ""
VAR part = ""
VAR boards = ""
-> S01

=== S01 ===
CMD # statusOnline
NPC: …anz…
NPC: …inen Tanz…
NPC: Ich habe einen Tanz gefunden. Guten Abend. Ich lege die Dinge leider immer von der Mitte her frei.
* [ID s1_q1_a Ich war schon bei „Romanze“.] # charEmoji=smirk
    NPC: Das ist eine durchaus vertretbare Lesart. Vielleicht kommen wir darauf zurück.
* [ID s1_q1_b Lass dir Zeit. Ich sehe dir gern dabei zu.] # charEmoji=blush
    NPC: Wie schön. Die meisten wollen helfen, und zwar mit der Schaufel.
- NPC: Ich bin Fumiko. Es ist ein Tanz für zwei, und er ist siebzig Millionen Jahre alt.
Player: Dinosaurier haben GETANZT?
NPC: Diese beiden schon. Ihre Spuren sind im Fels, unten am Meer, jede so groß wie deine Handfläche. Sie kommen von zwei Seiten, sie treffen sich, und dann geht alles rundherum.
NPC: Ich habe sie vor zweiunddreißig Jahren gefunden und der ganzen Welt erzählt, es sei ein Kampf. Es gibt ein Wandbild. Es gibt ein Geschirrtuch.
Player: Ich glaube, das Geschirrtuch hat meine Tante.
NPC: Das Geschirrtuch hat jede Tante.
Player: Wie bist du denn auf einen Kampf gekommen?
NPC: Ich war frisch geschieden. Da sah alles nach Kampf aus.
NPC: Und heute früh war ich wieder da unten, dein Bild noch im Kopf, und er ging überhaupt nicht auf sie los. Er hat sich verbeugt.
* [ID s1_q2_a Das hat mein Bild gemacht?] # charEmoji=blush
    NPC: Das Licht war sicher auch beteiligt. Aber gutes Licht hatte ich schon öfter.
* [ID s1_q2_b Wie lange hast du ihn angesehen?] # charEmoji=flushed
    NPC: Eine Stunde. Und dich zwei.
- Player: Weißt du, wer er war?
NPC: Sein Unterkiefer liegt bei mir zu Hause in der Schublade. Noch alle Zähne, und ein wunderbarer Zuhörer.
CMD # image=photo_1
NPC: Und das bin ich, heute früh, gleich nach der Verbeugung. Achte bitte auf das rote Strandhäuschen. Das kommt später noch vor. # playerEmoji=(heart_eyes,choose_right_emoji)(eyes,choose_wrong_emoji)
Player: Du siehst aus, als wärst du mit irgendetwas davongekommen.
NPC: Mit sechsundsechzig ist man das meistens. Und du? Wie geht es dir?
* [ID s1_q3_a Danke, gut.] # charEmoji=face_with_monocle
    NPC: Das ist Mutterboden. Und darunter?
* [ID s1_q3_b Besser, seit ungefähr vier Minuten.] # charEmoji=blush
    NPC: Oh, was für eine hübsche Schicht. Und darunter?
-
* [ID s1_q4_a Darunter hoffe ich, dass mich endlich mal jemand zum Tanzen auffordert.] # charEmoji=heart
    NPC: Na also. Für weniger habe ich ganze Sommer auf den Knien verbracht.
* [ID s1_q4_b Darunter frage ich mich, wie weich dein Pinsel wohl ist.] # charEmoji=flushed
    NPC: Dachshaar. Du würdest gar nicht merken, dass ich schon angefangen habe.
* [ID s1_q4_c $price_1 Du bist die Fachfrau. Komm und sieh nach.] # charEmoji=hot_face
    NPC: Mit Vergnügen. Man beginnt immer am Rand. Dein Kragen müsste ein kleines Stück zur Seite. # fillBar=choose_paid_price_1
    Player: Und dann pustest du den Staub weg?
    NPC: Pusten ist etwas für Laien. Bei allem, was lebt, nehme ich einen Fingerrücken, immer am Schlüsselbein entlang, und wo du die Luft anhältst, bleibe ich stehen.
    Player: Ich halte sie gerade an.
    NPC: Ich weiß. Ich habe da ein Fähnchen hingesteckt, damit ich die Stelle wiederfinde.
- Player: Und bei dir? Was ist darunter?
NPC: Ach herrje. Sonst habe ja immer ich den Pinsel. Geduld vermutlich, vierzig Jahre dick. Und darunter wippt jemand mit dem Fuß.
Player: Die mag ich. Und wie geht er aus, dein Tanz?
NPC: Ein Meter fehlt mir, da komme ich nicht heran. Entweder bleiben sie beide, oder einer geht weg, und dann war es doch ein Kampf.
Player: Und was wäre dir lieber?
NPC: Ich bin Professorin, weil ich recht hatte. Ich hätte mich so gern geirrt.
NPC: Eins möchte ich vor dem Schlafengehen noch sagen. Ich fange nur schon mal damit an.
CMD # pause=3
NPC: …sse dich…
Player: Heißt das „vermisse“ oder „küsse“?
NPC: Das lässt sich noch nicht sagen, und jetzt ist auch das Licht weg. Im Dunkeln grabe ich nie. Gute Nacht. # playerEmoji=(scream,choose_right_emoji)(kissing_heart,choose_wrong_emoji)
CMD # statusInactive=minutes:1
-> S02

=== S02 ===
CMD # statusOnline
NPC: Es heißt „vermisse“. Ich vermisse dich.
* [ID s2_q1_a Ich hätte auf „küsse“ gewettet.] # charEmoji=smirk
    NPC: Und das bei ein paar fehlenden Buchstaben. Genau so bin ich Professorin geworden.
* [ID s2_q1_b Jetzt schon? Nach einer Nacht?] # charEmoji=blush
    NPC: Nach neun Stunden. Sonst fällt mir erst nach einer Eiszeit auf, dass etwas fehlt.
- NPC: Darunter scheint noch etwas zu liegen, aber so etwas darf man nicht erzwingen. Ist bei dir in der Küche der Boden frei?
Player: Ich stehe in Socken drauf. Warum?
NPC: Weil zwei dazugehören, und mich gibt es nur einmal. Ich habe den Teppich aufgerollt. Du tanzt dort, und ich tanze hier.
Player: Aber wo gucke ich hin? Du bist ein Kühlschrank.
NPC: Dann sieh den Kühlschrank an, als wärst du für ihn quer durch einen Kontinent gelaufen. Ich mache dasselbe mit einer Lampe.
NPC: Also. Einer von beiden kommt vom Meer her und verbeugt sich. Der andere steht ganz still und überlegt es sich.
* [ID s2_q2_a Ich komme vom Meer.] # charEmoji=relaxed
    ~ part = "bow"
    NPC: Dann stehe ich am Bücherregal und bin schwierig.
* [ID s2_q2_b Ich stehe still. Überzeug mich.] # charEmoji=fire
    ~ part = "wait"
    NPC: Oh, sehr gut. Ich komme jetzt am Bücherregal vorbei. Tu bitte so, als hättest du nichts gemerkt.
- // Spoken: Eins. Zwei. Verbeugen. Drei, und warten. Jetzt sieh mich an. Nicht deine Füße, die kennen den Weg. Vier. Fünf. Etwas näher. Ja. Und herum.
CMD # audio_message=fumiko_says_and_round
Player: Einmal herum. Dabei habe ich den Mülleimer kennengelernt.
CMD # image=photo_2
NPC: Und das bin ich, nach elf Schritten. Die Lampe stand im Weg, und ich glaube, ich habe mich bei ihr entschuldigt. # playerEmoji=(heart_eyes,choose_right_emoji)(joy,choose_wrong_emoji)
NPC: Bist du mir auf den Fuß getreten?
Player: Du bist drei Kilometer weit weg, Fumiko.
NPC: Ja. Das war das Einzige, was daran nicht gestimmt hat.
* [ID s2_q3_a Am Ende hatte ich die Hand ausgestreckt. Gemerkt habe ich es erst hinterher.] # charEmoji=pleading_face
    NPC: Ich auch. Drei Kilometer sind sehr weit für zwei ausgestreckte Hände.
* [ID s2_q3_b Ich würde das gern noch mal tanzen, aber mit dir.] # charEmoji=heart
    NPC: Ich habe dir die ganze Zeit Platz gelassen. Jetzt steht da die Lampe.
* [ID s2_q3_c $price_1 Wann hast du zuletzt mit jemandem getanzt? Lampen zählen nicht.] # charEmoji=hugging_face
    NPC: In der Wüste Gobi. Der Lastwagen war kaputt, sein Radio nicht. # fillBar=choose_paid_price_1
    Player: Mit wem?
    NPC: Mit einer Zeltstange. Dann hat ein Kamel abgeklatscht.
    Player: Und wenn ich da gewesen wäre?
    NPC: Wir knieten seit Mai neben dem Fund des Jahrhunderts. Ich wäre aufgestanden, um mit dir zu tanzen, und berühmt wäre heute jemand anders.
- Player: Aber elf Schritte? Es fühlt sich an, als müsste da noch einer kommen.
NPC: Da kommt auch noch einer. Der Fels geht weiter, unter einem Strandhäuschen. Du kennst es, es ist das rote. Da liegt mein Meter.
Player: Kannst du nicht fragen, wem es gehört?
NPC: Meinem Mann. Dem ehemaligen. Er bekam das Häuschen und ich den Fels. Gesprochen haben wir zuletzt vor zweiunddreißig Jahren, über einen Toaster.
Player: Und wer bekam den Toaster?
NPC: Ich. Er kann nur eine Seite.
Player: Und wenn da unten nur einer von beiden wieder weggeht?
NPC: Dann hatte ich die ganze Zeit recht, und ich glaube, das würde ich nicht aushalten.
* [ID s2_q4_a Dann sehen wir zusammen nach, und ich halte deine Hand.] # charEmoji=heart
    ~ boards = "up"
    NPC: Würdest du das tun? Meine Hände sind für ihre Ruhe bekannt. Aber dafür reicht sie wohl nicht.
* [ID s2_q4_b Dann sehen wir nicht nach. Wir tanzen ihn einfach zu Ende.] # charEmoji=flushed
    ~ boards = "down"
    NPC: NICHT nachsehen? Ich habe noch nie im Leben irgendwo nicht nachgesehen. Mir ist ganz heiß.
- NPC: Ich rufe ihn jetzt an, wegen des Schlüssels. Ich habe Lippenstift aufgelegt. Der ist an ihn verschwendet. # playerEmoji=(kiss,choose_right_emoji)(grimacing,choose_wrong_emoji)
CMD # statusInactive=minutes:1
-> S03

=== S03 ===
CMD # statusOnline
NPC: Ich habe angerufen. Ich habe gesagt: „Hier ist deine Frau.“ Er hat gesagt: „Welche?“
NPC: Er wollte wissen, wozu ich das Häuschen brauche, und ich habe gesagt, zum Tanzen. Er hat gesagt: „Aber du hasst Tanzen.“ Ich habe gesagt: „Nein, Manfred.“
Player: Und was hat er da gesagt?
NPC: Nichts. Man konnte hören, wie es ankam.
* [ID s3_q1_a Er hat dich nie aufgefordert. Ich fordere dich auf.] # charEmoji=sob
    NPC: Dann nehme ich an. Der Schlüssel liegt unter der Stufe, und das Meer ist bis neun weg.
* [ID s3_q1_b Selbst schuld. Ich habe schon mit dem Mülleimer geübt.] # charEmoji=joy
    NPC: Der arme Mülleimer. Komm und üb an mir. Der Schlüssel liegt unter der Stufe, und das Meer ist bis neun weg.
- Player: Was zieht man an, zu etwas, das siebzig Millionen Jahre alt ist?
NPC: Saubere Füße.
-> FUMIKO_TWELVE_STEPS

=== FUMIKO_TWELVE_STEPS ===
CMD # startCutscene # cutscene_id=fumiko_twelve_steps
CMD # changeBG=beach # duration=1
CMD # showNPC # emotion=smile
Narrator: Das Meer hat sich zurückgezogen, der Fels liegt blank in der Sonne. Und da sind sie: zwei Reihen kleiner Füße mit drei Zehen, die von beiden Seiten kommen und es überhaupt nicht eilig haben.
NPC: Schuhe aus, bitte. Die beiden hatten auch keine. # emotion=happy
{
- part == "bow":
    Narrator: Du kommst vom Meer her und verbeugst dich. Sie denkt so lange darüber nach, dass sich eine Möwe dazusetzt.
- else:
    Narrator: Du stehst ganz still. Sie kommt vom Meer her, verbeugt sich mit all ihren Taschen und richtet sich langsam wieder auf, denn es gibt ja jemanden anzusehen.
}
Narrator: Dann vor, und zurück, und herum. Jeder Fuß passt dahin, wo schon einer war. Du trittst ihr kein einziges Mal auf die Zehen.
* [ID s3_q2_a Es spielt ja gar keine Musik.]
    NPC: Nein? Ich dachte, das wärst du. # emotion=happy
* [ID s3_q2_b Ihre Hand einen Schritt zu früh nehmen.] # action
    NPC: Die kommt erst bei zehn. Siebzig Millionen Jahre Geduld, und jetzt merke ich, dass ich mich ganz gern drängen lasse. # emotion=flirty
- Narrator: Der elfte Schritt bringt euch über die Schwelle des roten Häuschens, Nase an Nase.
{
- boards == "up":
    Narrator: Zusammen hebt ihr das erste Brett an. Ihre Hand in deiner ist überhaupt nicht ruhig.
    NPC: Da. Sie ist geblieben. Beide sind geblieben, sieh doch, Zeh an Zeh, und so tief. # emotion=happy
    Player: Und wer ist zuerst gegangen?
    NPC: Keiner. Es führt keine einzige Spur weg. # emotion=surprised
    Narrator: Zu beiden Seiten hat der Stein feine Rillen, wie gekämmt. Sie legt die Hand hinein und spreizt die Finger.
    NPC: Federn. # emotion=surprised
    Player: Und wo sind sie dann hin?
    NPC: Nach oben. # emotion=happy
- else:
    Narrator: Die Antwort liegt unter den Dielen. Keiner von euch sieht hinunter.
    NPC: Schritt zwölf. Ich habe nicht die leiseste Ahnung. Ist das nicht furchtbar? # emotion=surprised
    Player: Was möchten denn deine Füße?
    Narrator: Sie hört ihnen zu. Sie geht ein wenig in die Knie, und du auch.
    Narrator: Und dann hast du sie im Arm, ein gutes Stück über dem Boden, sechsundsechzig Jahre alt, und in jeder Tasche klappert es.
    NPC: Oh. Nach OBEN. # emotion=surprised
    Player: Was denn?
    NPC: Da sind sie hin! Keiner ist weggegangen! Er hatte FLÜGEL! Seit dreißig Jahren liegt sein Kiefer in meiner Schublade, und ich habe ihn nie gefragt! # emotion=happy
}
Narrator: Von der Tür aus seht ihr beide noch eine ganze Weile auf das Stück Himmel, durch das sie verschwunden sind.
NPC: Ich hatte ja gesagt, dass unter dem „vermisse“ noch etwas liegt. # emotion=smile
* [ID s3_q3_a Es heißt „küsse“.]
    Narrator: Es heißt „küsse“. Sie fängt am Rand an und lässt sich alle Zeit der Welt.
* [ID s3_q3_b Ihr die Brille abnehmen.] # action
    NPC: Ganz recht. Aus der Nähe brauche ich sie nie. # emotion=flirty_without_glasses
    Narrator: Es heißt „küsse“. Es hieß nie etwas anderes. Dann setzt sie die Brille wieder auf, für alles, was weiter weg ist als du.
* [ID s3_q3_c $price_2 Erst musst du mich datieren. Du bist die Fachfrau.]
    Narrator: Sie dreht dein Gesicht ins Licht wie einen sehr guten Stein.
    NPC: Die hier sind vom Lachen. Viele Jahre, und wunderbar erhalten. # emotion=smile
    NPC: Das da ist eine Sorge. Eine alte. Die lassen wir ruhen. # emotion=sad
    Narrator: Ihr Daumen bleibt an deinem Mundwinkel liegen.
    Player: Und das?
    NPC: Oh, das ist ganz jung. Dienstag, würde ich sagen. Das ist von mir. # emotion=flirty
    Narrator: Dann legt sie das „küsse“ frei.
- NPC: Am Samstag muss ich mich unter das Wandbild stellen und vierhundert Leuten sagen, dass ich mich geirrt habe. Ich kann es kaum erwarten. # emotion=happy
CMD # endCutscene # progressPoints=50
NPC: Ich bin von dir barfuß nach Hause gegangen und habe mich leider vor einem Bus verbeugt.
* [ID s3_q4_a Hat er sich auch verbeugt?] # charEmoji=joy
    NPC: Er ist in die Knie gegangen. Das machen sie bei Damen in meinem Alter.
* [ID s3_q4_b Ich spüre noch ganz genau, wo deine Hand war.] # charEmoji=heart
    NPC: Dann habe ich Eindruck gemacht. Im richtigen Schlamm hält so etwas ewig.
- Player: Was hast du mit dem Schlüssel gemacht?
NPC: Zurückgelegt, mit einem Zettel. „Danke, Manfred. Wie sich herausstellt, liebe ich es.“
Player: Bist du aufgeregt wegen Samstag?
NPC: Ein wenig. Danach spielt eine Kapelle, auf dem Dach des Museums. Ich habe darum gebeten, die Mitte der Tanzfläche für zwei freizuhalten. # playerEmoji=(heart,choose_right_emoji)(fire,choose_wrong_emoji)
CMD # statusInactive=minutes:2
-> S04

=== S04 ===
CMD # statusOnline
NPC: Es ist geschafft. Ich habe mich unter das Wandbild gestellt und gesagt: „Es tut mir so leid. Die zwei haben gar nicht gekämpft. Das war ich.“
Player: Ach, Fumiko. Und dann?
{
- boards == "up":
    NPC: Dann habe ich ihnen die Federn gezeigt, und ein Herr aus Göttingen musste an die frische Luft gebracht werden.
- else:
    NPC: Ein Herr aus Göttingen wollte einen Beweis, dass sie geflogen sind. Ich habe gesagt: „Ich war oben.“
}
Player: Und Manfred?
NPC: Dritte Reihe. Er hat als Erster geklatscht, und dann hat er nach dem Toaster gefragt.
NPC: Alle sind sehr lieb zu mir, aber „Der Kampf“ kann es nun nicht mehr heißen, und bis heute Abend brauchen sie etwas Neues. Es gibt neunhundert Geschirrtücher.
* [ID s4_q1_a Nennt es „Das erste Date“.] # charEmoji=heart
    NPC: Vor siebzig Millionen Jahren, und beide sind erschienen. Das wird viele Leute trösten.
* [ID s4_q1_b Lasst den Namen und druckt darunter: „Danach ging es aufwärts.“] # charEmoji=joy
    NPC: AUFWÄRTS. Ach, bist du klug. Du hast meinen Ruf gerettet und neunhundert Geschirrtücher.
- CMD # image=photo_3
NPC: Jetzt bin ich auf dem Dach, in dem Kleid. Ich habe es in der Woche meiner Scheidung gekauft, um tanzen zu gehen, und dann habe ich stattdessen einen Kampf gefunden. # playerEmoji=(heart_eyes,choose_right_emoji)(fire,choose_wrong_emoji)
Player: Das Kleid hat aber viel Geduld gehabt.
NPC: Die hat es von mir. Die Schuhe sind in der Handtasche.
Player: Lass sie da drin. Ich bin im Aufzug, und er hält auf jeder Etage.
NPC: Es eilt ja nicht. Ich fange nur schon mal mit etwas an, während du hochfährst.
CMD # pause=3
NPC: …iebe di…
* [ID s4_q2_a Halt, nicht weiter. Ich glaube, ich kann es lesen.] # charEmoji=pleading_face
    NPC: Nach sechs Buchstaben? Man soll nichts zu früh veröffentlichen.
    Player: Ich liebe dich.
    CMD # pause=3
    NPC: Ja. Genau das steht da. Sogar mit Punkt.
* [ID s4_q2_b Bitte einmal von links. Und alles.] # charEmoji=pleading_face
    CMD # pause=3
    NPC: Ich liebe dich.
    NPC: Wie seltsam das aussieht, wenn nichts fehlt. Etwas Ganzes findet man sonst nie.
    Player: Wie alt ist es?
    NPC: Zwölf Tage. Ich bin mit dem weichen Pinsel überall gewesen, und es ist echt.
- Player: Vierter Stock. In deinem Profil steht übrigens immer noch, dein letztes Date war eine Datierung.
NPC: Das habe ich umgedreht. Meine letzte Datierung war ein Date.
CMD # statusOffline
-> END
