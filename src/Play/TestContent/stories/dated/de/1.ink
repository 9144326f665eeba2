VAR player_name = ""
VAR character_name = ""
VAR character_name_short = ""
-> S01
=== S01 ===
CMD # statusOnline
NPC: Kaffee?
Player: Bin unterwegs.
-> DATED_COFFEE
=== DATED_COFFEE ===
CMD # startCutscene # cutscene_id=dated_coffee
CMD # changeBG=cafe # duration=3
Narrator: Ein Tisch für zwei.
CMD # showNPC # emotion=smile
NPC: Rate mal. # hidden_name
Player: Winken. # action
NPC: Ich habe für uns beide bestellt. Mutig oder frech? Überleg gut, es ist Suppe. # emotion=happy
* [ID s1_soup_a Mutig.]
  NPC: Gute Antwort.
* [ID s1_soup_b $price_1 Zuerst den Nachtisch bestellen.]
  NPC: Wie kühn.
- CMD # hideNPC
Narrator: Sie ist gegangen.
CMD # endCutscene # progressPoints=50
NPC: Wieder daheim.
Player: Schlaf gut.
NPC: Du auch.
Player: Tschüss.
CMD # statusOffline
-> END
