// Siebenundvierzig
VAR player_name = ""
VAR character_name = ""
VAR character_name_short = ""
VAR hello = ""
VAR theory = ""
VAR nudge = ""
VAR name = ""
VAR trap = ""
VAR line = ""
-> S01

=== S01 ===
CMD # statusOnline
NPC: morgen
NPC: sorry. abend. was du halt gerade hast
* [ID s1_q1_a Abend. Bist du eben erst aufgestanden?] # charEmoji=sleeping
    ~ hello = "evening"
    NPC: vor zwanzig minuten. ich esse müsli im sonnenuntergang
* [ID s1_q1_b Morgen, wenn es dir hilft.] # charEmoji=blush
    ~ hello = "morning"
    NPC: tut es wirklich. sonst kommt nie jemand auf meine seite rüber
- NPC: ich bin noah. nachtschicht bei brandl, die bäckerei mit der grünen tür
CMD # image=photo_1
NPC: ich werd nicht rot, das ist der ofen. größtenteils # playerEmoji=(heart_eyes,choose_right_emoji)(joy,choose_wrong_emoji)
NPC: darf ich dir was blödes erzählen. du wirkst weit genug weg
Player: Erzähl.
NPC: ich backe jede nacht 48 croissants
NPC: und jeden morgen sind es 47
CMD # image=croissants
NPC: beweisstück a. man beachte die lücke. und die kleinen füße
* [ID s1_q2_a Du hast eine Katze.] # charEmoji=pets
    ~ theory = "cat"
    NPC: das wollen mir die füße einreden
    NPC: aber die fenster sind zu und ich bin allergisch. ich hab seit juni nicht geniest
* [ID s1_q2_b Du isst es im Schlaf.] # charEmoji=joy
    ~ theory = "sleep"
    NPC: hab ich auch gedacht
    NPC: hab eine nacht fahrradhelm getragen, riemen ganz eng. trotzdem 47
* [ID s1_q2_c $price_1 Ich war's. Ich brauchte einen Vorwand, dich zu treffen.] # charEmoji=flushed
    ~ theory = "me"
    NPC: ok. dann muss ich dich zeichnen, das ist vorschrift # fillBar=choose_paid_price_1
    NPC: die augen hab ich zweimal gemacht. war nicht nötig, war nur schön
    NPC: und drunter steht: gesucht
    Player: Und die Belohnung?
    NPC: gibt keine. ich hab dich, glaub ich, einfach so gesucht
    NPC: aber du warst es nicht. du hättest zwei genommen
- NPC: es passiert um zehn nach vier, wenn ich mehl aus dem keller hole
NPC: sechs minuten. ich komm hoch und da ist die lücke
NPC: gestern hab ich eine aufnahme laufen lassen. das bin ich beim abhören
// Spoken: Also. Das ist der Kühlschrank. Das ist wieder der Kühlschrank. Das bin ich auf der Treppe, ich singe. Wusste ich gar nicht. Und das da, da kaut jemand.
CMD # audio_message=noah_says_listening
NPC: da kaut jemand auf dem band, {player_name}
NPC: langsam. nachdenklich
Player: Wie lange geht das schon?
NPC: nicht lange
NPC: seit märz
* [ID s1_q3_a Seit MÄRZ? Und du hast nichts unternommen?] # charEmoji=person_facepalming
    ~ nudge = "shove"
    NPC: ich hab eine weile 49 gemacht
    NPC: da war das 49. weg und eine pfote im bestellbuch. fühlte sich an wie ein rüffel
* [ID s1_q3_b Vielleicht braucht es jemand nötiger als du.] # charEmoji=relaxed
    ~ nudge = "kind"
    NPC: dachte ich auch. ich leg es immer auf die warme seite vom blech
    NPC: mit serviette
- NPC: ich bin nicht so der konflikttyp
NPC: mein friseur nennt mich seit vier jahren nils
NPC: ich hab eine bonuskarte auf nils. nils hat bald einen schnitt frei
* [ID s1_q4_a Hallo, Nils.] # charEmoji=joy
    ~ name = "neil"
    NPC: siehst du, und jetzt heiß ich bei dir auch so
* [ID s1_q4_b Ich sage Noah zu dir. Notfalls laut.] # charEmoji=heart
    ~ name = "noah"
    NPC: so nett hat mir noch keiner gedroht
- NPC: jedenfalls wüsste ich es gern. nicht zum verbieten. nur ob es schmeckt
NPC: ich seh nie jemanden was essen. wenn wir aufmachen, lieg ich im bett
NPC: bleibst du heute nacht mit mir auf? musst du nicht. geht beides # playerEmoji=(positive,choose_right_emoji)(sleeping,choose_wrong_emoji)
Player: Ich bleibe auf.
NPC: ok. wow. ok
NPC: ich geh mal butter falten. bis gleich
CMD # statusInactive=minutes:1
-> S02

=== S02 ===
CMD # statusOnline
NPC: so. der teig ruht. schöner beruf, wo sich die arbeit zwischendurch hinlegt
NPC: jetzt sind nur noch ich da, die öfen und die frau vom nachtradio
NPC: und oben agathe, aber die schläft
Player: Wer ist Agathe?
NPC: frau brandl. die von der tür. 81
NPC: hat hier fünfzig jahre gebacken, dann wollten die handgelenke nicht mehr und sie hat mich eingestellt
NPC: hat mir das rezeptbuch gegeben, ist hochgegangen und nie wieder runtergekommen
NPC: sechs jahre. ob ich was tauge, hat sie nie gesagt
NPC: wenn das radio zu laut ist, klopft sie auf den boden. das ist unsere beziehung
* [ID s2_q1_a Hast du sie mal gefragt?]
    NPC: agathe brandl etwas fragen
    NPC: sie hat mal einen vom gesundheitsamt zum weinen gebracht und ihm die serviette berechnet
* [ID s2_q1_b Nicht geschimpft ist genug gelobt.] # charEmoji=positive
    NPC: sag ich mir auch immer
    NPC: macht sich bestimmt gut auf dem grabstein. „wurde nicht geschimpft“
- NPC: ok ich hab mir die abdrücke mit der eierschalenlupe angesehen
NPC: haben katzen links und rechts
Player: Ja, haben sie.
NPC: das sind alles linke
NPC: vorne links. jeder einzelne. seit märz
* [ID s2_q2_a Eine Katze, die hüpft.] # charEmoji=joy
    NPC: eine kleine, sehr entschlossene katze auf einem bein
    NPC: wär mir fast lieber
* [ID s2_q2_b Sind sie alle genau gleich?] # charEmoji=face_with_monocle
    NPC: warte
    NPC: dieselbe macke am selben zeh. jedes mal
- NPC: und sie riechen nach kakao
NPC: {player_name} das ist ein stempel. ein gummistempel mit kakao
NPC: da will jemand einer KATZE was ANHÄNGEN # playerEmoji=(exploding_head,choose_right_emoji)(joy,choose_wrong_emoji)
NPC: entschuldige die großbuchstaben. ich sitze jetzt
NPC: also ein mensch. mit schlüssel. und bürobedarf
NPC: wir brauchen eine falle. eine sanfte
* [ID s2_q3_a Mehl auf den Boden. Für echte Spuren.] # charEmoji=blub
    ~ trap = "flour"
    NPC: da liegt immer mehl, aber ich mach es mal mit absicht
* [ID s2_q3_b Tu so, als gingst du runter, und versteck dich.] # charEmoji=eyes
    ~ trap = "hide"
    NPC: ich kann schritte, die leiser werden. aus dem schultheater
    NPC: ich war „mann, ab“
* [ID s2_q3_c $price_1 Leg einen Zettel hin: Croissant und Bäcker sind vergeben.] # charEmoji=flushed
    ~ trap = "note"
    NPC: bin ich das # fillBar=choose_paid_price_1
    NPC: ich widerspreche nicht. ich würd's nur gern noch mal hören
    Player: Du bist vergeben. An mich.
    NPC: ok. „hallo dieb. das croissant ist vergeben und der bäcker auch“
    NPC: ich hab ein herz druntergemalt. es ist ein croissant geworden. ich lass das so
- NPC: und wenn es jemand gefährliches ist
Player: Die Person besitzt einen Pfotenstempel, Noah.
NPC: stimmt
NPC: was sag ich überhaupt, wenn ich wen erwische
* [ID s2_q4_a „Hände weg vom Croissant.“] # charEmoji=sunglasses
    ~ line = "firm"
    NPC: hände weg vom croissant
    NPC: hände weg vom croissant, bitte
    NPC: also wenn sie fertig sind
* [ID s2_q4_b „Schmeckt es denn?“] # charEmoji=pleading_face
    ~ line = "ask"
    NPC: ja. das ist das, was ich eigentlich wissen will
- NPC: ich schinde zeit. hier, ich bei tageslicht, als beweis
CMD # image=photo_2
NPC: letzten april. war nicht meins, sehr hell
NPC: 4:08. ich bin jetzt leise
CMD # statusInactive=minutes:3
-> S03

=== S03 ===
CMD # statusOnline
NPC: kannst du in den laden kommen
NPC: es brennt nichts. mich muss nur jemand angucken, während ich es sage
Player: Grüne Tür. Fünf Minuten.
-> NOAH_GREEN_DOOR

=== NOAH_GREEN_DOOR ===
CMD # startCutscene # cutscene_id=noah_green_door
CMD # changeBG=bakery # duration=1
CMD # showNPC # emotion=surprised
Narrator: Fünf Uhr früh. Die Straße ist schwarz, die Backstube golden, und es riecht, als wäre einem alles verziehen.
{
- name == "neil":
    NPC: Hallo. Ich bin's. Nils. # emotion=smile
- name == "noah":
    NPC: Hallo. Du bist da. Jetzt darfst du es sagen. Nur nicht zu laut. # emotion=smile
}
Narrator: Er will dir die Hand geben, sieht seine an und gibt dir stattdessen ein warmes Brötchen.
{
- trap == "flour":
    NPC: Das Mehl hat funktioniert. Pantoffeln, Größe 36. Und bei jedem zweiten Schritt ein kleiner runder Punkt. # emotion=surprised
- trap == "hide":
    NPC: Ich habe „Mann, ab“ gegeben. Dann bin ich hinter den Gärschrank, und auf der Treppe kam ein Stock. # emotion=surprised
- trap == "note":
    NPC: Der Zettel kam zurück, mit verbesserten Kommas und einem Häkchen am Herz. Den Rotstift kenne ich. # emotion=surprised
}
NPC: Es ist Agathe. # emotion=surprised
Player: Agathe, die nie runterkommt?
NPC: Im Morgenrock. Neunzehn Stufen, mit der Hüfte. Ich habe es durch die Luke gesehen. # emotion=sad
NPC: Sie hat es durchgebrochen und daran gehorcht. Dann hat sie es mit geschlossenen Augen gegessen. # emotion=smile
NPC: Dann hat sie geseufzt, einen Stempel aus der Tasche geholt, und zack, zack, zack. # emotion=sad
* [ID s3_q1_a Was hast du zu ihr gesagt?]
    {line == "firm":
        NPC: Ich kam bis „Hände“. Sehr leise. Zu einem Sack. # emotion=sad
    }
    {line == "ask":
        NPC: Ich hatte es parat. Schmeckt es denn. Und dann dachte ich: Was, wenn sie antwortet? # emotion=sad
    }
* [ID s3_q1_b Was für ein Seufzer?]
    NPC: So einer, wenn der Bus kommt und es ist der falsche. # emotion=sad
* [ID s3_q1_c $price_1 Das Brötchen weglegen und seine Hand nehmen.] # action
    Narrator: Seine Hand ist sehr warm und schließt sich um deine wie Teig um eine Zwetschge.
    NPC: Deshalb das Brötchen. Ich war nicht sicher, ob ich das kann, wieder loslassen. # emotion=flirty
    Player: Dann lass nicht los. Denk einfach laut.
    NPC: Ich denke sowieso besser, wenn die Hände in was drin sind. # emotion=happy
    Narrator: Als er sie doch zum Zeigen braucht, bleibt auf deiner ein weißer Abdruck zurück. Jetzt bist du ein Beweisstück.
- NPC: Aber eins lässt mir keine Ruhe. Warum drei? Für die Katze hätte eine Pfote gereicht. # emotion=surprised
Narrator: Er holt das Bestellbuch. Weil er Noah ist, hat er jede Nacht den Tatort abgezeichnet, falls mal jemand fragt.
NPC: Drei. Drei. Drei. Zwei, da war die Butter hinüber. Drei. Drei. # emotion=smile
Player: Noah, das sind Bewertungen.
NPC: Drei von fünf. Sie benotet mich. Seit März. # emotion=surprised
NPC: Ich bin befriedigend. # emotion=sad
* [ID s3_q2_a Drei ist mehr als die Hälfte.]
    NPC: Das hat meine Mutter über Mathe auch gesagt. # emotion=smile
* [ID s3_q2_b Das möchte ich selbst beurteilen.]
    NPC: Jetzt? Vor mir? Macht man das? # emotion=surprised
- Narrator: Er reicht dir Nummer siebenundvierzig. Es splittert. Es ist sehr, sehr gut, und er sieht zu wie bei einem Raketenstart.
NPC: Du bist ganz vollgekrümelt. So soll das. Ich habe es noch nie in echt gesehen. # emotion=happy
NPC: Sechs Jahre. Da gehen die also hin. # emotion=smile
Narrator: Oben klopft zweimal ein Stock.
NPC: Das ist wegen des Radios. Oder deinetwegen. Komm, nimm eine Tüte mit. # emotion=smile
CMD # endCutscene # progressPoints=50
NPC: du warst in meiner backstube. jetzt im bett. vögel an. kann nicht schlafen
{
- theory == "cat":
    NPC: du hast auf katze getippt. solltest du ja auch, also mach dir nichts draus
- theory == "sleep":
    NPC: wenigstens war ich es nicht. der helm kann weg
- theory == "me":
    NPC: bisschen schade, dass du es nicht warst. die zeichnung bleibt aber hängen
}
{
- nudge == "shove":
    NPC: danke fürs schimpfen wegen märz. ich hätte bis weihnachten so weitergemacht
- nudge == "kind":
    NPC: sie benutzt übrigens die serviette. und faltet sie danach. du hattest recht, nett zu sein
}
NPC: ich backe ihr rezept aufs gramm genau. ich hab nie was geändert
NPC: was sind also die anderen zwei pfoten # playerEmoji=(sceptical,choose_right_emoji)(person_shrugging,choose_wrong_emoji)
NPC: oh nein. ich hab eben zurückgeblättert
NPC: neunter mai. da ist mir das buch ins spülbecken gefallen und ich musste raten
NPC: sie hat vier gegeben
{
- hello == "morning":
    NPC: morgen, {player_name}. von meiner seite
- hello == "evening":
    NPC: gute nacht. oder was du halt gerade hast
}
CMD # statusOffline
-> END
