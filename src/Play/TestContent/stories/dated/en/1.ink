VAR player_name = ""
VAR character_name = ""
VAR character_name_short = ""
-> S01
=== S01 ===
CMD # statusOnline
NPC: Coffee?
Player: On my way.
-> DATED_COFFEE
=== DATED_COFFEE ===
CMD # startCutscene # cutscene_id=dated_coffee
CMD # changeBG=cafe # duration=3
Narrator: A table for two.
CMD # showNPC # emotion=smile
NPC: Guess who. # hidden_name
Player: Wave. # action
NPC: I ordered for both of us. Brave, or rude? Choose carefully, it's soup. # emotion=happy
* [ID s1_soup_a Brave.]
  NPC: Good answer.
* [ID s1_soup_b $price_1 Order dessert first.]
  NPC: How bold.
- CMD # hideNPC
Narrator: She has gone.
CMD # endCutscene # progressPoints=50
NPC: Home again.
Player: Sleep well.
NPC: You too.
Player: Bye.
CMD # statusOffline
-> END
