VAR player_name = ""
VAR character_name = ""
VAR character_name_short = ""
-> S01
=== S01 ===
CMD # statusOnline
NPC: Theatre?
-> STAGED_THEATRE
=== STAGED_THEATRE ===
CMD # startCutscene # cutscene_id=staged_theatre
CMD # changeBG=cafe # duration=1
CMD # changeBGColor=00F # duration=1
CMD # showNPC # emotion=smile
NPC: Lights.
Player: $price_1 Roses.
Player: $price_1 More roses.
# hideNPC
* [ID staged_clap Clap.]
* [ID staged_cheer Cheer.]
-
CMD # changeBG=park # duration=1
CMD # endCutscene
NPC: Curtain.
Player: Bye.
CMD # statusOffline
-> END
