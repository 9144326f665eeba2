// Der Kauz
VAR player_name = ""
VAR character_name = ""
VAR character_name_short = ""
VAR view = ""
VAR signal = ""
VAR fee = ""
-> S01

=== S01 ===
CMD # statusOnline
NPC: Guten Abend. Bevor du mich lieb gewinnst, sollte ich erwähnen, dass ich ein Dieb war.
NPC: Das spart später Zeit, wenn die Löffel nachgezählt werden.
* [ID s1_q1_a War?] # charEmoji=face_with_raised_eyebrow
    NPC: War. Ich habe vier Jahre gesessen, in einem Haus mit erstaunlich guter Bibliothek.
* [ID s1_q1_b Warst du wenigstens gut?] # charEmoji=smirk
    NPC: Zweihundertzwölf Objekte, und nie eine zerbrochene Scheibe.
    NPC: Gefasst hat man mich nur, weil ich noch einmal zurückging, um eine Pflanze zu gießen.
- NPC: Viktor Adler. Hier bin ich bei Tageslicht. Damit habe ich erst kürzlich angefangen.
CMD # image=photo_1
NPC: Der Sonnenuntergang gehört mir nicht. Ich stehe nur davor. # playerEmoji=(heart_eyes,choose_right_emoji)(joy,choose_wrong_emoji)
NPC: Verkauft habe ich nie etwas, musst du wissen. Es stand alles in einem trockenen Keller, und ich kam zu Besuch.
NPC: Das Gericht hat sieben Stücke gefunden. Seit meiner Entlassung bringe ich die übrigen zurück.
Player: Kann man so was nicht mit der Post schicken?
NPC: Man kann auch aus der Dose zu Abend essen.
NPC: Nein. Jedes Stück kommt genau dorthin, wo es stand, bei Nacht, und der Staub wird wieder arrangiert.
NPC: Der Besitzer kommt zum Frühstück herunter und schließt daraus, dass er seit Jahren ein Trottel ist.
NPC: Kein Aufhebens. Keine Szene. Niemand muss irgendwem irgendetwas sagen.
* [ID s1_q2_a Das ist ja süß.] # charEmoji=blush
    ~ view = "sweet"
    NPC: Ich betrachte es als Einbruch mit gutem Ausgang.
* [ID s1_q2_b Und du musst dich nie entschuldigen.]
    ~ view = "sharp"
    NPC: Welch scharfes Auge. Du hättest es in der Branche weit gebracht.
    NPC: Diese Bemerkung lassen wir bitte genau da stehen, wo sie steht.
* [ID s1_q2_c $price_1 Und was willst du mir stehlen?] # charEmoji=wine_glass
    ~ view = "flirt"
    NPC: Nichts, was du nicht mit Absicht herumliegen lässt. # fillBar=choose_paid_price_1
    NPC: Verzeih. Das war die alte Stimme. Sie passt mir noch.
    Player: Und was wäre als Erstes weg?
    NPC: Ein Dienstag. Einen Dienstag vermisst kein Mensch.
    NPC: Im Herbst wäre ich bei deinen Sonntagen, und du hieltest mir die Tür auf, während ich sie hinaustrage.
- NPC: Drei sind noch übrig. Die heiklen habe ich mir aufgehoben.
NPC: Heute ist ein Kauz an der Reihe. Bronze, etruskisch, groß wie eine Birne, mit einem Gesicht, als hätte man ihm zu viel berechnet.
NPC: Ich habe ihn vor fünfzehn Jahren aus der Stadtgalerie entfernt.
// Spoken: Er steht seit geraumer Zeit auf meinem Nachttisch. Ich sage ihm Gute Nacht. Er war noch nie mit mir einverstanden, und das wird mir sehr fehlen.
CMD # audio_message=viktor_says_owl
NPC: Er wird auf meinem Nachttisch eine Lücke hinterlassen. Er ist der Einzige, der mich je mit Haarnetz gesehen hat.
Player: Und wo komme ich ins Spiel?
NPC: Ich brauche einen Ausguck. Mein letzter ist in die Kommunalpolitik gegangen.
NPC: Du stehst herum, bewunderst etwas und warnst mich, wenn jemand kommt.
NPC: Nichts Verbotenes. Ich habe mich beraten lassen: Das Hinterlassen von Käuzen ist nicht strafbar.
NPC: Wir brauchen ein Zeichen. Etwas, das man in einer Galerie laut sagen kann, ohne aufzufallen.
* [ID s1_q3_a „Das könnte mein Neffe auch.“] # charEmoji=joy
    ~ signal = "nephew"
    NPC: Perfekt. Das sagt dort alle vier Minuten jemand.
* [ID s1_q3_b „Soll das so aussehen?“] # charEmoji=ok_hand_sign
    ~ signal = "meant"
    NPC: Ah, die klassische Schule.
* [ID s1_q3_c Ich könnte auch einfach „Schuhu“ machen.] # charEmoji=person_facepalming
    ~ signal = "hoot"
    NPC: Das könntest du.
    NPC: Weißt du, in zwanzig Jahren hat mir das niemand angeboten. Nun gut.
- NPC: Und dein Honorar? Ich bestehe darauf. Nichts kommt mich so teuer zu stehen wie ein Gefallen.
* [ID s1_q4_a Verrat mir, warum du es getan hast.]
    ~ fee = "why"
    NPC: Happig. Zahlbar bei Lieferung.
* [ID s1_q4_b Ein Abendessen. Bezahlt. Mit Geld.] # charEmoji=yum
    ~ fee = "dinner"
    NPC: Mit Geld! Wie avantgardistisch. Abgemacht.
- NPC: Dann sehe ich mir jetzt das Gelände an. Ich war seither nicht mehr dort, man geniert sich ja.
NPC: Saal neun, ein kleiner Sockel neben der Heizung. Da ging nie jemand hinein. Da aßen die Wärter ihre Brote.
NPC: Es dürfte der leichteste Auftrag meiner Laufbahn werden. # playerEmoji=(four_leaf_clover,choose_right_emoji)(sunglasses,choose_wrong_emoji)
CMD # statusInactive=minutes:1
-> S02

=== S02 ===
CMD # statusOnline
NPC: Es gibt eine Schlange.
CMD # image=photo_2
NPC: Hier bin ich mittendrin. Beachte das Lächeln eines Mannes, dessen Pläne in Flammen stehen. # playerEmoji=(joy,choose_right_emoji)(popcorn,choose_wrong_emoji)
Player: Wofür stehen die an?
NPC: Für Saal neun. Bis die Treppe hinunter. Jemand verkauft gebrannte Mandeln.
NPC: Sie haben den Sockel leer gelassen, {player_name}. Und angestrahlt.
NPC: Es heißt „Der abwesende Kauz“.
NPC: Es hat einen Sponsor.
* [ID s2_q1_a Du hast ein Meisterwerk geschaffen.] # charEmoji=art
    NPC: Ich habe eine Lücke geschaffen. Sie war schon in Venedig, als Leihgabe.
* [ID s2_q1_b Wer gibt denn Geld für nichts?] # charEmoji=joy
    NPC: Eine Bank. Ich nehme an, es kam ihr vertraut vor.
- NPC: Ich habe den Audioguide genommen. „Betrachten Sie, was Sie verloren haben“, sagt er. „Und nun betrachten Sie es von der Seite.“
NPC: Neben mir weint eine Frau.
NPC: Es gibt einen Museumsshop. Man kann eine Postkarte von der Stelle kaufen, wo er stand. Man kann eine leere Schachtel kaufen, für vierzig Euro.
NPC: Davon haben sie das Dach reparieren lassen. Es kommen Schulklassen.
Player: Und wenn du ihn zurückstellst ...
NPC: Dann haben sie einen kleinen, verstimmten Kauz neben einer Heizung, und ich habe sie zum zweiten Mal ruiniert.
NPC: Zweihundertzwei Mal habe ich etwas zurückgebracht. Dass jemandem das Loch lieber war, kam nie vor.
NPC: Jetzt bin ich ganz vorn. Ich muss sagen, es ist sehr schön ausgeleuchtet.
NPC: Es gibt ein Gästebuch. Die Leute schreiben hinein, was ihnen fehlt.
NPC: „Mamas Handschrift.“ „Das alte Freibad.“ „Detlef.“
* [ID s2_q2_a Was würdest du hineinschreiben?] # charEmoji=eyes
    NPC: Ich habe einen Stift in der Hand, und der hat ganz von allein ein S angefangen.
    NPC: Schlossergasse. Nur eine Adresse. Gehen wir weiter, hinter uns warten Leute.
* [ID s2_q2_b Fehlt eigentlich jemandem der Kauz?] # charEmoji=sceptical
    NPC: Was für ein eigenartiger Gedanke. Einen Augenblick.
* [ID s2_q2_c $price_1 Ich würde schreiben: „Viktor, sobald er nicht mehr tippt.“] # charEmoji=flushed
    NPC: Ich habe eine frische Seite aufgeschlagen und dir geantwortet. # fillBar=choose_paid_price_1
    Player: Was steht da?
    NPC: „{player_name}, jetzt schon.“
    NPC: Und nun habe ich die Seite herausgerissen und eingesteckt. Ich habe etwas gestohlen. Zum ersten Mal seit sechs Jahren.
    NPC: Du bekommst sie natürlich zurück. Eines Abends greifst du in deine Manteltasche, und da ist sie.
- NPC: Merkwürdig. Da ist eine Handschrift, jeden Montag dieselbe, zurück bis zur ersten Seite.
NPC: „Der Kauz. D. Okafor.“ „Der Kauz. D. Okafor.“ „Immer noch der Kauz.“
NPC: Siebenhundert Mal.
NPC: In der Ecke sitzt eine Aufsicht auf einem Stuhl. Um die sechzig. Strickjacke über der Uniform.
NPC: Auf ihrem Schild steht Dorothea.
NPC: Sie ist die Einzige im Saal, die nicht zum Sockel sieht.
Player: Sie hatte in der Nacht Dienst, oder?
NPC: Sie war eine Wärmflasche füllen gegangen. Ich hatte vier Minuten dafür veranschlagt. Ich weiß noch, wie zufrieden ich mit der Planung war.
NPC: Ich habe sie eben gefragt, ganz Tourist, ob sie ihn noch gekannt hat.
NPC: Sie sagt, sie hat ihn immer abgestaubt. Hinter dem Ohr hatte er eine kleine Scharte, sagt sie, da passte genau der Daumen hinein.
NPC: Die hat er. Da liegt meiner auch immer.
NPC: Sie sagt, damals hat sie die Sicherheit geleitet, und jetzt hat sie den Stuhl.
* [ID s2_q3_a Das wusstest du nicht?]
    NPC: Ich habe Wert darauf gelegt, es nicht zu wissen. Es gehörte zum Service.
    NPC: Eine Galerie ist niemand, sagte ich mir immer. Wie sich zeigt, sitzen da Menschen drin.
* [ID s2_q3_b Das hast du in Wahrheit gestohlen.] # charEmoji=broken_heart
    NPC: Ja.
    NPC: Und das steht nicht bei mir im Keller.
- NPC: Ich würde jetzt gern gehen, durch ein Oberlicht.
NPC: Die Galerie will die Lücke. Dorothea will den Kauz. Und ich will, sehr dringend, nicht angesehen werden.
NPC: Am Donnerstag ist länger geöffnet. Komm um acht. Bis dahin ist mir etwas Elegantes eingefallen.
NPC: Mir ist noch immer etwas eingefallen. # playerEmoji=(pray,choose_right_emoji)(face_with_raised_eyebrow,choose_wrong_emoji)
CMD # statusInactive=minutes:3
-> S03

=== S03 ===
CMD # statusOnline
NPC: Mir sind drei elegante Dinge eingefallen, und alle drei laufen darauf hinaus, dass ich weglaufe.
NPC: Bist du in der Nähe? Er steckt in meinem Jackett. Er kommt mir schwerer vor als damals.
Player: Ich bin auf der Treppe.
-> VIKTOR_ROOM_NINE

=== VIKTOR_ROOM_NINE ===
CMD # startCutscene # cutscene_id=viktor_room_nine
CMD # changeBG=gallery # duration=1
CMD # showNPC # emotion=smile
Narrator: Zehn Minuten vor Schluss. Ein Mann im weinroten Jackett betrachtet mit großem Feingefühl einen Feuerlöscher.
NPC: Mein Ausguck. Für diese Arbeit fällst du viel zu sehr auf. Es ist ein Vergnügen, so schlecht bewacht zu werden. # emotion=flirty
Narrator: Er gibt dir die Hand und dann, mit betretener Miene, deine Armbanduhr.
NPC: Die Nerven. Ich bitte um Nachsicht. # emotion=sad
NPC: Der Plan: Um fünf vor neun macht sie ihre letzte Runde. Ich lege ihn in ihre Brotdose. Sie findet ihn im Bus. # emotion=smile
Player: Und denkt was?
NPC: Dass sie den Verstand verliert, vermutlich. Oder dass man sie verhaftet. Es ist ein erster Entwurf. # emotion=sad
* [ID s3_q1_a Du könntest ihn ihr einfach geben.]
    NPC: Mit diesem Gesicht? Es ist mein richtiges. # emotion=surprised
* [ID s3_q1_b Das musst du wissen. Ich stehe Schmiere.]
    NPC: Danke. Du missbilligst wunderschön. # emotion=smile
- Narrator: Er schlendert zu dem Stuhl hinüber. Die Brotdose steht offen. Seine Hand steckt im Jackett. Und um die Ecke kommt, zu früh, eine Strickjacke.
{
- signal == "nephew":
    Narrator: „Das könnte mein Neffe auch“, sagst du laut zu dem leeren Sockel.
- signal == "meant":
    Narrator: „Soll das so aussehen?“, fragst du laut den leeren Sockel.
- signal == "hoot":
    Narrator: Du machst „Schuhu“. Ausgerechnet in diesem Saal. Ein Besucher bricht in Tränen aus.
}
Narrator: Ihm bleibt eine volle Sekunde, um zu verschwinden. Du siehst, wie er sie bemerkt, wie er sie abmisst und wie er sie verstreichen lässt.
NPC: Gnädige Frau. Ich glaube, das haben Sie verloren. Vor fünfzehn Jahren. # emotion=surprised
Narrator: Dorothea Okafor sieht den Kauz an. Sie nimmt ihn in beide Hände. Ihr Daumen geht geradewegs hinters Ohr.
Narrator: „Sie haben ihn poliert“, sagt sie. „Den darf man nicht polieren.“
NPC: Nein. Vermutlich nicht. Ich möchte Ihnen sagen, es tut mir. Das heißt, ich bin zu der Einsicht gelangt. # emotion=sad
NPC: Dass die Umstände. Bedauerlich waren. # emotion=sad
Narrator: „War's das?“, fragt Dorothea.
* [ID s3_q2_a Ihm einen kleinen Schubs geben.] # action
    NPC: Ich suche ja. Es ist ein kurzes Wort. Ich weiß, dass ich es irgendwo hatte. # emotion=sad
* [ID s3_q2_b Ihn zappeln lassen.] # action
    NPC: Mehr scheine ich nicht bei mir zu haben. # emotion=sad
* [ID s3_q2_c $price_1 Deine Hand in seine schieben.] # action
    NPC: Das hilft mir sehr, und jetzt kann ich überhaupt nicht mehr sprechen. # emotion=sad
    Narrator: Es ist eine berühmte Hand. Sie war in dreißig Tresoren. Deine hält sie fest, als könnte jemand sie zurückverlangen.
    Narrator: „Und das da, gehört das Ihnen?“, fragt Dorothea und sieht auf deine Finger.
    NPC: Ich habe sie nicht genommen, gnädige Frau. Mein Ehrenwort. Sie kam von selbst. # emotion=surprised
- Narrator: Sie lässt ihn eine ganze Weile so stehen. Dann zückt sie ihren Kugelschreiber.
Narrator: „Sie schreiben jetzt dem Stiftungsrat, dass es nicht an der Wärmflasche lag. Sie wären so oder so reingekommen.“
NPC: Das ist die reine Wahrheit. Ich hatte noch fünf andere Wege. # emotion=smile
Narrator: „Und er kommt in Saal zwölf, zu den Münzen. Da geht keiner hin. Aufs Schild schreiben wir: Kauz, ähnlich.“
NPC: Und der Sockel? # emotion=surprised
Narrator: „Bleibt leer. Wir brauchen eine neue Heizung.“ Sie legt den Kauz in ihre Brotdose. „Und Sie kommen wieder, wenn Sie den Rest von dem Satz gefunden haben.“
NPC: Was für eine großartige Frau. Mir ist, als hätte sie mich gefilzt. # emotion=happy
Narrator: Ihr geht durch den Haupteingang hinaus. Er hält dir die Tür auf und sieht sie sich dabei interessiert an.
CMD # endCutscene # progressPoints=50
NPC: Du hast mich zum Haupteingang hinausgebracht, und nun ist auch der Brief geschrieben. Sechs Seiten, mit Skizzen. Sie bekommt ihr altes Büro zurück.
NPC: Bleiben noch zwei.
{
- fee == "why":
    NPC: Dein Honorar. Warum habe ich es getan? Weil mir jede verschlossene Tür vorkam, als meinte sie mich persönlich.
    NPC: Das ist die Anzahlung. Der Rest liegt bei Nummer drei.
- fee == "dinner":
    NPC: Dein Honorar. Ich habe einen Tisch bestellt, auf meinen eigenen Namen. Ich musste ihn buchstabieren und kam mir ganz nackt vor.
}
{
- view == "sharp":
    NPC: Wie ich sehe, habe ich auch eine Bemerkung von dir mitgehen lassen. Die über das Entschuldigen. Ich hatte es für eine Frage des Stils gehalten.
- view == "sweet":
    NPC: Das Wort „süß“ muss ich dir zurückgeben, du hattest es bei mir gelassen. Ich fürchte, meine Methode ist nur leise.
- view == "flirt":
    NPC: Dir bisher entwendet: eine Uhr, zweimal. Das zweite Mal hast du nicht bemerkt. Linke Tasche.
}
NPC: Was das Entschuldigen angeht: Ich kann es offenbar nicht. Ich machte den Mund auf, und darin stand ein kleiner, gut beleuchteter Sockel.
* [ID s3_q3_a Das üben wir.] # charEmoji=fitness
    NPC: Ich warne dich. Ich bin von zwei Schulen geflogen und habe nur eine zurückgegeben.
* [ID s3_q3_b Du bist stehen geblieben. Das ist schon das meiste.] # charEmoji=heart
    NPC: Ja, nicht wahr? Dabei gab es einen tadellosen Lüftungsschacht.
- NPC: Der Nachttisch sieht furchtbar aus. Vielleicht nehme ich Eintritt. # playerEmoji=(joy,choose_right_emoji)(heart,choose_wrong_emoji)
NPC: Gute Nacht, Ausguck.
CMD # statusOffline
-> END
