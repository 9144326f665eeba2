// In fünf Minuten da
VAR player_name = ""
VAR character_name = ""
VAR character_name_short = ""
VAR one = ""
VAR seen = ""
VAR two = ""
VAR help = ""
VAR three = ""
-> S01

=== S01 ===
CMD # statusOnline
NPC: Liebling, ich bin in fünf Minuten da.
NPC: Oh. Du bist gar nicht mein Schlagzeuger.
NPC: Du bist viel netter als mein Schlagzeuger. Bleib da.
* [ID s1_q1_a Wo bist du wirklich?] # charEmoji=smirk
    NPC: In der Wanne. Aber im Geiste im Taxi.
* [ID s1_q1_b Den Takt halten kann ich, falls das hilft.] # charEmoji=drum
    NPC: Damit hast du Holger schon etwas voraus.
- NPC: Amara. Ich singe im Blauen Anker, freitags, ab neun oder so.
CMD # image=photo_1
NPC: Das bin ich bei einem Arbeitsfrühstück. Es war vier Uhr nachmittags. # playerEmoji=(heart_eyes,choose_right_emoji)(watch,choose_wrong_emoji)
NPC: Also, wenn das Schicksal dich mir schon vor die Füße wirft. Kannst du mit Worten umgehen?
Player: Lass es drauf ankommen.
NPC: Ich singe Lieder von anderen. Meistens von Toten. Die sind so anspruchslos.
NPC: Aber ich habe auch ein eigenes geschrieben, und es ist so gut wie fertig.
NPC: So gut wie fertig ist es seit neun Jahren.
NPC: Es fehlen drei Zeilen.
NPC: Und am Freitag kommt eine Frau von einer Plattenfirma und möchte „etwas Eigenes“ hören.
* [ID s1_q2_a Neun Jahre für drei Zeilen?] # charEmoji=open_mouth
    NPC: Ich lasse es atmen.
* [ID s1_q2_b Worum geht es?] # charEmoji=musical_note
    NPC: Jemand steht vor einer Tür und geht nicht hinein. Lies du bitte auch nichts hinein.
* [ID s1_q2_c $price_1 Sing es mir vor. Nur mir.] # charEmoji=flushed
    NPC: Gleich am ersten Abend? In der Wanne? # fillBar=choose_paid_price_1
    NPC: Da müsste ich einen Handschuh ausziehen. Das tue ich nur vor ganz kleinem Publikum.
    Player: Du trägst in der Wanne Handschuhe?
    NPC: Man hofft ja doch, dass mal jemand fragt.
    NPC: So. Der Handschuh liegt auf der Seifenschale. Ich singe leise, sonst steigt der Herr von unten mit der zweiten Stimme ein.
- NPC: Es heißt „Bin gleich da“. Und es fängt so an.
// Spoken: Lass die Tür auf, lass das Licht an. Ich bin nur ein Haus entfernt. Hab den Mantel an, mein Liebling. Nur das Gehen nie gelernt.
CMD # audio_message=amara_says_verse
NPC: „Lass die Tür auf, lass das Licht an, ich bin nur ein Haus entfernt.“
NPC: „Hab den Mantel an, mein Liebling, nur das Gehen nie gelernt.“
NPC: Dann kommt ein Loch. Da muss stehen, wie die Nacht ist. Und enden muss es auf „Regen“.
* [ID s1_q3_a „Der Mond ist eine Münze, die keiner nimmt im Regen.“] # charEmoji=sparkles
    ~ one = "moon"
    NPC: Oh, ist die teuer. Die trägt einen Pelzkragen.
* [ID s1_q3_b „Die letzte Tram ist weg, und ich steh hier im Regen.“] # charEmoji=relaxed
    ~ one = "tram"
    NPC: Schlicht wie Brot. Ich habe sofort nasse Schuhe.
* [ID s1_q3_c „Eine Stunde für die Haare, und jetzt kommt der Regen.“] # charEmoji=joy
    ~ one = "hair"
    NPC: Endlich ein Lied über wahres Leid.
- NPC: Neun Jahre, und du machst das zwischen zwei Schlucken.
NPC: Ich hasse dich ein wenig. Geh nicht weg.
Player: Wer steht denn da vor der Tür?
NPC: Niemand. Eine Figur. Eine große, begabte Figur.
NPC: Sieh mal, was der Barmann mir ans Mikrofon geklebt hat.
CMD # image=microphone
NPC: Mein eigener Lippenstift. Ich schulde dem ganzen Saal vierzig Minuten. Unterschrieben habe ich mit einem Kuss.
NPC: Wenn ich am Freitag zu spät bin, sagt er, bekommt meinen Auftritt ein Mann mit Ukulele.
* [ID s1_q4_a Dann sei doch pünktlich.]
    NPC: Was für ein fabelhafter Einfall. Haben die Traurigen es schon mal mit guter Laune probiert?
* [ID s1_q4_b Was hält dich denn immer auf?] # charEmoji=face_with_monocle
    NPC: Ach, dies und das. Ohrringe. Das Wesen der Zeit.
    NPC: Du stellst recht gute Fragen. Das steht dir nicht.
- NPC: Um sechs ist Probe. Ich werde um sechs da sein, damit sie mal staunen.
NPC: Wie spät ist es eigentlich?
Player: Zwanzig nach sechs.
NPC: Dann bin ich in fünf Minuten da. # playerEmoji=(joy,choose_right_emoji)(face_with_rolling_eyes,choose_wrong_emoji)
CMD # statusInactive=minutes:2
-> S02

=== S02 ===
CMD # statusOnline
NPC: Holger, wenn du mit deinen Besen noch einmal so über mich hinweggehst, darfst du damit den Saal fegen.
Player: Immer noch nicht dein Schlagzeuger.
NPC: Oh, dem Himmel sei Dank. Ich habe euch beide unter „Liebling“ gespeichert. Ich habe alle unter „Liebling“ gespeichert. Ich habe schon mal einem Klempner einen Antrag gemacht.
NPC: Die Probe war ein Triumph. Ich habe das Ende noch erlebt.
{
- one == "moon":
    NPC: Der Bassist will wissen, von wem der Mond ist. Ich sagte, ich halte mir da jemanden.
- one == "tram":
    NPC: Bei der Tram wurde Holger ganz still. Er hat mal eine verpasst, in der jemand saß.
- one == "hair":
    NPC: Bei den Haaren hat die Band gelacht und dann „oh“ gemacht. Ein schöneres Geräusch gibt es nicht.
}
NPC: Ich war im Park spazieren, als Komponistin.
CMD # image=photo_2
NPC: Siehst du die Stirn? Da findet gerade Kunst statt. # playerEmoji=(star_face,choose_right_emoji)(sceptical,choose_wrong_emoji)
NPC: Zweites Loch. Der Mittelteil, wo sie sagt, warum sie nicht hineingeht.
NPC: Ich hatte es mit „ich stand im Stau“ versucht, aber es schwebt nicht.
Player: Warum geht sie denn nicht hinein?
NPC: Keine Ahnung, Liebling, ich habe sie nur erfunden.
NPC: Moment, die Dame vom Waschsalon winkt. Frau Adeyemi. Sie ist gegenüber vom Bühneneingang.
NPC: Sie fragt, ob ich am Freitag wieder meinen Stuhl möchte.
NPC: Überhör das.
* [ID s2_q1_a Was für einen Stuhl?] # charEmoji=eyes
    NPC: Ich sagte, überhör das. Das war ein Imperativ.
* [ID s2_q1_b Ich überhöre es. Mit aller Kraft.] # charEmoji=speak_no_evil
    NPC: Ich höre dich überhören. Es ist ohrenbetäubend.
- NPC: Also schön.
NPC: Ich bin nicht unpünktlich.
NPC: Ich war in meinem ganzen Leben noch nie unpünktlich. Ich bin um sieben da.
NPC: Dann sitze ich im Abendkleid im Waschsalon, hinter dem großen Trockner, und sehe den Leuten beim Reingehen zu.
NPC: Und ich zähle sie. Und alle haben bezahlt. Und ich denke, die da hat extra einen Babysitter.
NPC: Und dann spüre ich bis gegen zehn meine Beine nicht.
Player: Jeden Freitag?
NPC: Seit neun Jahren. Wäsche hatte ich nie dabei. Sie hält mich für eine Art Katze.
NPC: Dann rausche ich hinein und sage „Lieblinge, dieser Stau“, und sie verzeihen mir, und wenn man mir verziehen hat, kann ich singen.
* [ID s2_q2_a Du wirkst lieber unhöflich als ängstlich.]
    ~ seen = "frank"
    NPC: Unhöflich hat die viel schöneren Kleider.
    NPC: Aber ja.
* [ID s2_q2_b Das klingt so einsam.] # charEmoji=pleading_face
    ~ seen = "soft"
    NPC: Es ist wenigstens warm. Und man erfährt viel über fremde Bettwäsche.
    NPC: Aber ja, ist es.
* [ID s2_q2_c $price_1 Ist hinter dem Trockner noch ein Stuhl frei?] # charEmoji=heart
    ~ seen = "chair"
    NPC: Ich kann dir leider nur einen Korb geben. Man sitzt aber gut darauf. # fillBar=choose_paid_price_1
    NPC: Sonst wollen mich immer alle da rausholen. Auf die Idee, dass man Besuch haben könnte, bin ich nie gekommen.
    NPC: Du würdest den Trockner summen hören. Er summt ein As. Nach ihm stimme ich mich ein, ich fange also seit neun Jahren in der Tonart fremder Handtücher an.
    Player: Würden sich unsere Knie berühren?
    NPC: Um die Knie kommt man nicht herum. Ich hätte genauso viel Angst, aber ich hätte sie in Gesellschaft.
- NPC: Und das alles bei den Liedern von Toten. Wem die nicht gefallen, der soll sich an die Erben wenden.
NPC: Wenn ihnen meins nicht gefällt, ist außer mir keiner da.
NPC: Darum hat es Löcher. Für ein Lied, das nicht fertig ist, kann einen niemand ausbuhen.
Player: Ich glaube, das war gerade der Mittelteil.
NPC: Ach? Wie leichtsinnig von mir. Na los. Es muss auf „Tür“ landen.
* [ID s2_q3_a „Wer niemals reinkommt, den setzt keiner vor die Tür.“] # charEmoji=fire
    ~ two = "down"
    NPC: Mitten durch die Ansteckblume. Das kommt rein.
* [ID s2_q3_b „Ich bin alles, was du hoffst, aber nur bis zur Tür.“] # charEmoji=broken_heart
    ~ two = "hope"
    NPC: Ich musste mich setzen. Auf eine Bank mit Widmung. Verzeihung, Elfriede.
- NPC: Das sind schon zwei. Die letzte hat Zeit bis Freitag.
NPC: Du musst etwas für mich tun, und du darfst dabei nicht lieb sein.
NPC: Wenn ich dir aus dem Waschsalon schreibe, was machst du dann?
* [ID s2_q4_a Dir sagen, dass du aufstehen und über die Straße gehen sollst.] # charEmoji=fitness
    ~ help = "push"
    NPC: Du Scheusal. Gut. Bring eine Socke mit, und wenn ich trödle, wirf sie nach mir.
* [ID s2_q4_b Mich zu dir setzen, bis du so weit bist.] # charEmoji=hugging_face
    ~ help = "sit"
    NPC: Dann bring Socken mit. Irgendwer muss ja nach Kundschaft aussehen.
- NPC: Kein Wort zur Band. Die denken, ich habe eine Affäre am Stadtrand. # playerEmoji=(speak_no_evil,choose_right_emoji)(wink,choose_wrong_emoji)
CMD # statusInactive=minutes:5
-> S03

=== S03 ===
CMD # statusOnline
NPC: Freitag. 20:41.
CMD # image=photo_3
NPC: Das war letzten Freitag. Das Kleid sitzt wieder. Die Frau im Kleid sitzt auch. Hinter dem Trockner.
NPC: Zweiundsechzig Leute. Und die Dame von der Plattenfirma, mit Notizbuch und einem sehr geraden Pony.
NPC: Die Ukulele ist da. Er stimmt sie. GEGEN mich.
Player: Was machen die Beine?
NPC: Abwesend. Sie lassen grüßen.
{
- help == "push":
    NPC: Du musst jetzt ein Scheusal sein. Du hast es versprochen.
- help == "sit":
    NPC: Ich sehe, du hast Socken dabei. Du schreibst mir vom Korb nebenan, du verrückter Mensch.
}
* [ID s3_q1_a Es sind zwanzig Schritte. Mach einen.] # charEmoji=fitness
    NPC: Ich habe einen gemacht. Richtung Weichspüler, aber es ist ein Anfang.
* [ID s3_q1_b Hab ruhig Angst. Hab sie nur da drüben.] # charEmoji=blub
    NPC: Geht denn das? Man nimmt sie einfach mit hinein, wie eine Handtasche?
* [ID s3_q1_c $price_2 Nimm meinen Arm. Heute sind wir zusammen pünktlich.] # charEmoji=heart
    NPC: Das ruiniert meinen Ruf. Ja, bitte. # fillBar=choose_paid_price_2
    NPC: Am Bordstein darfst du mich küssen, das bringt Glück. Auf die Wange, der Mund ist seit sechs fertig.
    Player: Und nach dem Lied?
    NPC: Nach dem Lied, Liebling, hat er seinen Dienst getan.
    NPC: Die Beine haben geantwortet. Sie fragen nach dir.
- NPC: Mir fehlt noch immer die letzte Zeile. Irgendetwas muss sie tun, sie kann da nicht noch mal neun Jahre stehen.
NPC: Schnell. Was sagt sie?
* [ID s3_q2_a „Ich bin da. Ich war die ganze Zeit da.“] # charEmoji=heart
    ~ three = "here"
    NPC: Das reimt sich auf nichts.
    NPC: Nein. Muss es auch nicht, oder.
* [ID s3_q2_b „Setz schon mal Wasser auf. Ich komm jetzt rein.“] # charEmoji=coffee
    ~ three = "in"
    NPC: Oh, sie traut sich ja doch was. Ich mag sie.
* [ID s3_q2_c Nichts. Sie klopft einfach.] # charEmoji=open_mouth
    ~ three = "knock"
    NPC: Zwei Schläge auf die Trommel. Holger wird unerträglich sein.
- NPC: 20:57. Frau Adeyemi hält mir die Tür auf. Den Trockner hat sie ausgemacht, hinter Stille kann man sich nicht verstecken.
-> AMARA_NINE_SHARP

=== AMARA_NINE_SHARP ===
CMD # startCutscene # cutscene_id=amara_nine_sharp
CMD # changeBG=jazz_club # duration=1
CMD # showNPC # emotion=surprised
Narrator: Punkt neun betritt Amara die Bühne des Blauen Ankers. Dem Barmann fällt ein Glas herunter.
Narrator: Die Band ist nicht da. Die Band war noch nie vor zehn da.
NPC: Aha. So sieht es hier also aus, solange noch Eis in den Gläsern ist. # emotion=surprised
NPC: Guten Abend. Ich bitte um Entschuldigung für meine Pünktlichkeit. Es war kein Stau. Es war noch nie Stau. # emotion=sad
NPC: Ich habe übrigens entsetzliche Angst. Das hier ist von mir. # emotion=smile
Narrator: Sie fängt allein an, ohne Klavier. Der erste Ton wackelt. Sie lässt ihn wackeln.
{
- one == "moon":
    NPC: „Der Mond ist eine Münze, die keiner nimmt im Regen.“ # emotion=smile
- one == "tram":
    NPC: „Die letzte Tram ist weg, und ich steh hier im Regen.“ # emotion=smile
- one == "hair":
    NPC: „Eine Stunde für die Haare, und jetzt kommt der Regen.“ # emotion=smile
}
Narrator: Aus der Ecke findet jemand ganz leise die Tonart. Es ist der Mann mit der Ukulele.
{
- two == "down":
    NPC: „Wer niemals reinkommt, den setzt keiner vor die Tür.“ # emotion=sad
- two == "hope":
    NPC: „Ich bin alles, was du hoffst, aber nur bis zur Tür.“ # emotion=sad
}
Narrator: Sie kommt an die Kante der letzten Zeile und sucht dich mit den Augen.
* [ID s3_q3_a Nicken.] # action
    Narrator: Sie holt so tief Luft, dass man es bis ganz hinten hört.
* [ID s3_q3_b Eine Socke hochhalten.] # action
    Narrator: Beinahe muss sie lachen, und davon geht die ganze Stimme auf.
- CMD # showNPC # emotion=smile
{
- three == "here":
    NPC: „Ich bin da. Ich war die ganze Zeit da.“ # emotion=happy
- three == "in":
    NPC: „Setz schon mal Wasser auf. Ich komm jetzt rein.“ # emotion=happy
- three == "knock":
    Narrator: Sie singt nichts. Sie hebt die Hand und klopft zweimal ans Mikrofon.
}
Narrator: Es ist still, ungefähr neun Jahre lang. Dann tobt der Saal.
NPC: Danke. Der Text ist von mir und einer falschen Nummer. # emotion=flirty
CMD # endCutscene # progressPoints=50
NPC: Du warst da, du hast es ja gesehen. Die Dame von der Plattenfirma hat genau ein Wort in ihr Notizbuch geschrieben. Ich habe nachgesehen. „Dienstag?“
NPC: Um zehn kam die Band, und Holger hat gefragt, wer gestorben ist.
NPC: Holger, sag es keinem, aber ich glaube, ich habe mich in die falsche Nummer verliebt.
* [ID s3_q4_a Immer noch nicht dein Schlagzeuger.] # charEmoji=smirk
    NPC: Ich weiß, Liebling. Ich habe dich am Dienstag umbenannt.
* [ID s3_q4_b Holger sagt, nur zu.] # charEmoji=drum
    NPC: So musikalisch war Holger noch nie.
-
{
- seen == "frank":
    NPC: Jetzt muss ich die Unhöflichkeit ablegen. Ich habe nur gar nichts anderes anzuziehen.
- seen == "soft":
    NPC: Frau Adeyemi hat meinen Stuhl an jemanden mit Wäsche vergeben. Ich kam mir richtig gekündigt vor und kein bisschen einsam.
- else:
    NPC: Frau Adeyemi hebt deinen Korb auf. Sie hat ein Kissen hineingelegt.
}
NPC: Noch etwas essen? Das Lokal am Hafen, das nie zumacht. # playerEmoji=(heart,choose_right_emoji)(wine_glass,choose_wrong_emoji)
Player: Lass mich raten. Du bist in fünf Minuten da.
NPC: Liebling, ich sitze am Tisch. Seit einer Stunde.
CMD # statusOffline
-> END
