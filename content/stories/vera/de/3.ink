// Die Zielperson
VAR player_name = ""
VAR character_name = ""
VAR character_name_short = ""
VAR bag = ""
VAR book = ""
VAR end = ""
-> S07

=== S07 ===
CMD # statusOnline
NPC: Ich war auf dem Mäuerchen. Hin und zurück. Ein Busfahrer hat geklatscht.
NPC: Bei der Entscheidung hat es nicht geholfen, aber ich verstehe jetzt, was die Zielperson daran findet.
Player: Wie weit bist du denn?
NPC: Ich habe eine Lagebesprechung vorbereitet. Fragen bitte am Schluss.
NPC: Option A. Als Tatsachenbericht, mit Akte. Es gibt mich. Anton verliert seinen Lauch.
NPC: Option B. Als Roman. Er ist sicher. Ich bin eine Dame mit Fantasie.
NPC: Option C. Alles verbrennen und als Zahnärztin nach Uruguay.
NPC: Gepackt habe ich für C. Ich packe immer für C. Andere stricken.
* [ID s7_q1_a Pack wieder aus, Vera.]
    ~ bag = "unpack"
    NPC: Du bist dabei nicht einmal laut geworden. Den Bohrer habe ich schon herausgenommen.
* [ID s7_q1_b Würdest du es mir sagen, wenn du gehst?] # charEmoji=pleading_face
    ~ bag = "tell"
    NPC: Ich habe es nie jemandem gesagt. Darin besteht das Gehen.
    NPC: Wahrscheinlich läge irgendwo eine Birne, wo du sie findest.
* [ID s7_q1_c $price_1 Dann pack für zwei.] # charEmoji=travel
    ~ bag = "two"
    NPC: Du würdest bei mir die Zahnreinigung machen. Du wärst grauenhaft, du würdest plaudern. # fillBar=choose_paid_price_1
    NPC: Einen Pass habe ich dir schon vor Wochen gemacht. Das tut man so nebenher. Du heißt Robin Lerche und bist gegen Pferde allergisch.
    Player: Und wo wohnen wir in Uruguay?
    NPC: Über einer Bäckerei. Du hast den Stuhl am Fenster und ich den an der Tür. Es gibt einen gelben Wasserkessel.
    NPC: Ich war schon bei den Vorhängen, da fiel es mir auf. Kein Mensch sucht für eine Flucht Vorhänge aus.
- NPC: Ich war bei ihm im Schrebergarten. Er gab mir einen Liegestuhl und stellte sich hinter die Laube, damit wir uns beide wohlfühlen.
NPC: Ich fragte ihn, warum er ausgerechnet in diese Stadt gezogen ist.
NPC: Er sagte, als seine Frau gestorben war, wusste er morgens nicht, wohin mit sich.
NPC: Und dann hörte er, dass ich im Ruhestand bin, und dachte: Sie weiß es bestimmt auch nicht.
Player: Er ist gekommen, um auf dich aufzupassen.
NPC: Er schreibt seit einem Jahr Berichte an niemanden. Er legt sie in eine Schublade.
NPC: In den letzten kommst du vor. Möchtest du sie hören?
* [ID s7_q2_a Ja. Alles.] # charEmoji=eyes
    NPC: Halt dich fest. Der Mann hat Stil.
* [ID s7_q2_b Ist es schlimm?] # charEmoji=grimacing
    NPC: Es ist zutreffend. Das ist schlimmer.
- NPC: „Neue Kontaktperson. Keinerlei Ausbildung. Ging zweimal an Zielperson vorbei.“
NPC: „Zielperson sieht neuerdings auf ihr Telefon, obwohl es gar nichts gesagt hat.“
NPC: „Zielperson rückte heute den Stuhl herum, um die Kontaktperson besser zu sehen, und saß eine Viertelstunde mit dem Rücken zur Tür.“
NPC: Ich wusste nicht, dass ich das getan habe.
NPC: Ich habe keiner Tür mehr den Rücken zugekehrt, seit ich zweiundzwanzig war. # playerEmoji=(heart,choose_right_emoji)(open_mouth,choose_wrong_emoji)
Player: Wie war es?
NPC: Offenbar habe ich das mit den Augen gemacht. Wie in Lissabon.
NPC: Ich habe es zu Hause noch mal versucht, mit einem Stuhl. Nichts. Nach vierzig Sekunden habe ich den Brotkasten durchs Fenster geworfen.
NPC: An den Möbeln liegt es also nicht.
* [ID s7_q3_a Ich behalte die Tür für dich im Auge.] # charEmoji=sunglasses
    NPC: Du wärst völlig ungeeignet. Du würdest die Leute hereinbitten.
    NPC: Und trotzdem schliefe ich wie ein Kind.
* [ID s7_q3_b Da kommt niemand rein, Vera.] # charEmoji=relaxed
    NPC: Nein. Ich glaube, genau das wollte ich nie sehen, wenn ich mich umdrehe.
- NPC: Also habe ich mich gefragt, für wen ich den Beweis eigentlich wollte.
NPC: Das Ministerium sind vier Männer und ein Wasserkocher. Die Öffentlichkeit glaubt alles. Und ich möchte nicht bei Leuten bekannt sein, die ich nicht überprüft habe.
NPC: Deine Empfehlung, Zentrale. Ich werde tatsächlich zuhören, das wird für uns beide neu.
* [ID s7_q4_a Nenn es Roman. Wer dir wichtig ist, weiß Bescheid.] # charEmoji=books
    ~ book = "novel"
    NPC: Alle beide.
    NPC: Das sind doppelt so viele wie veranschlagt.
* [ID s7_q4_b Bring lieber sein Buch heraus. Mit anderen Namen und ohne die Grenze.] # charEmoji=blub
    ~ book = "his"
    NPC: Vierundvierzig Ordner über eine Frau, die Hunden zusieht.
    NPC: Großer Gott. Es ist viel besser als meins, oder?
* [ID s7_q4_c Lass es liegen. Erleb lieber schon mal das nächste.] # charEmoji=sparkles
    ~ book = "none"
    NPC: Sechshundert Seiten, in einer Schublade.
    NPC: Nun ja. Da liegen auch die Orden der Besten.
- NPC: Mir fällt auf, dass du mir Option A nicht angeboten hast.
Player: Hättest du sie genommen?
NPC: Nein. Das habe ich auf dem Küchenboden entschieden. Ich wollte nur sehen, ob du mich kennst.
NPC: Ein neues Laster. Ich kann nicht genug davon bekommen.
NPC: Samstag, Alhambra, Loge fünf. Man gibt die Oper mit den Dorfbewohnern. Komm als du selbst. Ich versuche es auch mal. # playerEmoji=(wine_glass,choose_right_emoji)(four_leaf_clover,choose_wrong_emoji)
CMD # statusInactive=minutes:10
-> S08

=== S08 ===
CMD # statusOnline
NPC: Ich ziehe mich seit drei Stunden an. Früher waren es vier Minuten, da wusste ich, als wer.
NPC: Marguerite trüge Rot. Ingrid Grau. Ich stand so lange da, bis etwas übrig blieb.
CMD # image=photo_3
NPC: Ich glaube, das ist meins. # playerEmoji=(heart_eyes,choose_right_emoji)(crown,choose_wrong_emoji)
NPC: In den Ohrringen ist nichts drin. Ich komme mir ganz unbekleidet vor.
NPC: Die fünf Pässe haben ein anständiges Begräbnis bekommen. Am Ende der Mole, in der Dose.
NPC: Ich habe für jede ein paar Worte gesagt. Bei Ingrid war es am schwersten. Sie hat Feuchtigkeit nie vertragen.
Player: Und der Lippenstift?
NPC: Den habe ich bei der Polizei abgegeben. Die Straße ist jetzt gesperrt.
NPC: Frau Pohls Patenkind habe ich behalten. Der Junge kann ja nichts dafür.
NPC: Bevor du kommst, eine Formalität. Jede Kontaktperson muss eingestuft werden. Das Feld ist seit Wochen leer, und das sieht unordentlich aus.
* [ID s8_q1_a Schreib: „In die Zielperson verliebt.“] # charEmoji=heart
    ~ end = "love"
    NPC: Diese Kategorie gibt es nicht.
    NPC: Ich habe sie dazugeschrieben. Ich habe recht fest aufgedrückt.
* [ID s8_q1_b „Wird weiter beobachtet.“] # charEmoji=eyes
    ~ end = "slow"
    NPC: Langfristig, aus nächster Nähe, ohne festes Ziel. Das habe ich am liebsten.
* [ID s8_q1_c „Freundschaft.“ Unverschlüsselt.] # charEmoji=hugging_face
    ~ end = "friends"
    NPC: Ich hatte Quellen, Mittelsmänner und ein Wochenende lang einen Gatten. So etwas hatte ich noch nie.
-
-> VERA_BOX_FIVE

=== VERA_BOX_FIVE ===
CMD # startCutscene # cutscene_id=vera_box_five
CMD # changeBG=theatre # duration=1
CMD # showNPC # emotion=smile
Narrator: Roter Plüsch und Gold. In Loge fünf stehen zwei Stühle. Sie hat den genommen, der mit dem Rücken zur Tür steht, und den Mantel anbehalten.
NPC: Sag nichts dazu. Ich bin gerade sehr tapfer. # emotion=smile
Player: Wo ist die Verlegerin?
NPC: Erledigt. An der Bar. Nein, nicht so erledigt. # emotion=happy
{
- book == "novel":
    NPC: Es wird ein Roman. Sie findet die Heldin nicht ganz glaubhaft und fragt, ob ich ihr nicht ein Hobby geben könnte. Ich sagte: Mäuerchen. # emotion=smile
- book == "his":
    NPC: Ich gab ihr Ordner neunzehn. Sie hat einem Kellner das Hemd nass geweint. Es heißt „Keine besonderen Vorkommnisse“, von A. Fuchs, und das Geld bekommt er. # emotion=happy
- book == "none":
    NPC: Ich sagte ihr, ich hätte alles erfunden und keine Lust mehr. Das sagen die Echten alle, meinte sie. # emotion=smile
}
NPC: Und dem Ministerium habe ich geschrieben. Es sei ganz richtig, dass über mich nichts vorliegt, und man möge es dabei belassen. # emotion=smile
* [ID s8_q2_a Und Seite 4106?]
    NPC: Kompost. Kommt an den Lauch. # emotion=smile
* [ID s8_q2_b Trauerst du dem Orden nach?]
    NPC: Er hat mir einen gebastelt. Aus einem Marmeladendeckel. Ich trage ihn unter dem Kleid. # emotion=happy
- Narrator: Das Licht geht aus. Tief unten, auf dem billigsten Platz, hebt ein Mann im Regenmantel sein Opernglas. Er zögert. Dann richtet er es auf die Bühne.
NPC: Er hat gekündigt. Er sagt, ich werde ausreichend beobachtet. # emotion=sad
NPC: Damit klafft eine Lücke in der Akte. Es muss ja nicht in dreifacher Ausfertigung sein. # emotion=sad
Narrator: Sie nimmt ein kleines Notizbuch aus der Tasche. Es ist neu. Vorn ist ein Fuchs, nicht sehr gut gezeichnet.
NPC: Du musst nicht viel schreiben. Nur falls dir zufällig mal etwas auffällt. # emotion=smile
* [ID s8_q3_a Schreiben: „Zielperson ist nervös und wunderbar.“] # action
    NPC: Das Erste ist Verleumdung. # emotion=surprised
    NPC: Lass es stehen. # emotion=flirty
* [ID s8_q3_b Schreiben: „Zielperson existiert.“] # action
    NPC: Mit Datum, bitte. # emotion=sad
    NPC: Danke. Mehr wollte ich gar nicht. # emotion=happy
* [ID s8_q3_c $price_2 Schreiben: „21:04. Zielperson wurde geküsst.“ Dann auf die Uhr sehen.] # action
    NPC: Es ist 21:03. So langsam ist mir noch keine Minute vergangen. # emotion=smile
    NPC: Ach, fälsch die Akte. # emotion=flirty
    Narrator: Du fälschst sie gründlich. Unten auf dem billigsten Platz dreht sich ein Mann im Regenmantel nicht um. Es ist die Glanzleistung seiner Laufbahn.
    NPC: Ich habe die Tür vergessen. # emotion=surprised
    NPC: Nimm das in die Akte, und unterstreich es. # emotion=flirty
- Narrator: Auf der Bühne treten die Dorfbewohner auf. Einer sagt: „Horch!“ Veras Lippen bewegen sich mit.
NPC: Bei mir war es besser. # emotion=smile
NPC: Ein Wort steht in keinem der Ordner. Das hat er nie herausbekommen. Ich habe es nicht mehr gesagt, seit ich zweiundzwanzig war. # emotion=sad
Narrator: Sie beugt sich zu dir und sagt dir ihren Namen. Es ist ein ganz gewöhnlicher.
Player: Er steht dir.
NPC: Er ist grauenhaft. Sag ruhig weiter Vera. Ich wollte ihn nur irgendwo hinterlegt haben. # emotion=happy
{
- end == "love":
    NPC: Und ich liebe dich. Beruflich habe ich das in sechs Sprachen gesagt. Dass einem dabei die Ohren heiß werden, wusste ich nicht. # emotion=flirty
- end == "slow":
    NPC: Dann beobachte mich weiter. Ich habe einiges Sehenswerte vor. # emotion=flirty
- end == "friends":
    NPC: Wir sind also befreundet. Das werde ich beim Fleischer einfließen lassen. # emotion=happy
}
Narrator: Im dritten Akt kommt eine Blaskapelle auf die Bühne. Du holst das Notizbuch heraus und ein Taschentuch.
CMD # endCutscene # progressPoints=100
NPC: Zurück aus unserer Loge. Eine Tram. Auf direktem Weg, wie ein Paket.
{
- bag == "unpack":
    NPC: Der Koffer ist ausgepackt. Ich wusste gar nicht, dass ich so viele Schnurrbärte besitze.
- bag == "tell":
    NPC: Die Birne, die ich dir hinterlassen wollte, habe ich aufgegessen. Ich brauche sie nicht mehr.
- bag == "two":
    NPC: Es bleibt bei Uruguay, Robin, aber als Urlaub. Aus dem kommt man wieder, habe ich gehört.
}
NPC: Diesen Chat gab es. Das möchte ich zu Protokoll geben. # playerEmoji=(heart,choose_right_emoji)(wink,choose_wrong_emoji)
CMD # statusInactive=minutes:12
-> S09

=== S09 ===
CMD # statusOnline
NPC: Zentrale. Ein Vorgang ist noch offen.
NPC: Heute ist der neunte Oktober. Laut Ordner zwölf vermutlich mein Geburtstag.
NPC: Er hat übrigens recht. Ich habe es seit der Schulzeit niemandem gesagt.
NPC: Ich sage es dir. So sieht das aus. Wie es jetzt weitergeht, weiß ich nicht.
Player: Alles Gute zum Geburtstag, Vera.
NPC: Oh. Das ist ja ganz angenehm. # playerEmoji=(tada,choose_right_emoji)(cake,choose_wrong_emoji)
// Spoken: Ich bin zweiundvierzig, unbewaffnet, und trage eine Farbe, die ich selbst ausgesucht habe. Komm sofort in den Park. Ich kann mich offenbar erst richtig freuen, wenn du dabei zusiehst.
CMD # audio_message=vera_says_birthday
* [ID s9_q1_a Ich komme. Mit einer Birne.] # charEmoji=yum
    NPC: Bring zwei, in den Park. Ich weite die Operation aus.
* [ID s9_q1_b Ich komme. Mit vierundzwanzig Joghurts.] # charEmoji=joy
    NPC: Das hast du dir gemerkt. Wie entsetzlich. Ich bin im Park. Bring Löffel mit.
-
-> VERA_THE_WALL

=== VERA_THE_WALL ===
CMD # startCutscene # cutscene_id=vera_the_wall
CMD # changeBG=park # duration=1
CMD # showNPC # emotion=happy
Narrator: Einer der Bäume hat sich schon verfärbt. Du hörst die Blaskapelle, bevor du sie siehst. Vera steht mit ausgebreiteten Armen auf dem Mäuerchen am See, in Perlen.
NPC: Nicht helfen. Ich habe die Karpaten überquert. # emotion=happy
Narrator: Am Ende der Mauer richtet Anton ein Picknick an. Mit dem Gesicht zu euch. Man sieht, dass es ihn etwas kostet.
NPC: Er darf bei uns sitzen, habe ich ihm gesagt. Den Blickkontakt üben wir noch. # emotion=smile
Narrator: Du holst eine Thermoskanne hervor. Heiße Milch mit einem Löffel Kaffee.
NPC: Du hast geübt. # emotion=surprised
Narrator: Sie trinkt. Sie schließt die Augen. Anton studiert einen Busfahrplan.
* [ID s9_q2_a Das Notizbuch hervorholen.] # action
    NPC: Schreib, die Zielperson gab keinen Kommentar ab und hätte gern noch etwas. # emotion=flirty
* [ID s9_q2_b Einfach zusehen.] # action
    NPC: Du schreibst gar nicht mit. Woher wissen wir dann, dass es passiert ist? Oh. Wir wissen es einfach beide. # emotion=smile
- NPC: Ich muss etwas gestehen. Die Joghurts habe ich schon erledigt. Allein, an einem Dienstag. Alle vierundzwanzig. # emotion=smile
Player: Und?
NPC: Kaugummi. Ich habe mich noch nie so geschämt. # emotion=happy
Narrator: Ein Schwan kommt die Böschung herauf, als hätte er noch eine Rechnung offen.
NPC: Das kann nicht derselbe sein. # emotion=smile
Narrator: Die Kapelle setzt ein. Vera weint, ohne dienstlichen Anlass, und reicht dir eine halbe Birne.
CMD # endCutscene # progressPoints=50
NPC: Bericht über unser Treffen vom neunten Oktober.
NPC: Zielperson hatte Geburtstag. Vier Anwesende, den Schwan mitgezählt.
{
- end == "love":
    NPC: Zielperson wird geliebt und sucht dabei nicht mehr nach der Wanze.
- end == "slow":
    NPC: Beobachtung dauert an. Zielperson hofft auf Jahre.
- end == "friends":
    NPC: Zielperson ist befreundet und hat es dem Fleischer gesagt.
}
NPC: Die Reiher waren auf die Minute pünktlich.
NPC: Keine besonderen Vorkommnisse. # playerEmoji=(heart,choose_right_emoji)(relaxed,choose_wrong_emoji)
CMD # statusOffline
-> END
