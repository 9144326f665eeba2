VAR player_name = ""
VAR character_name = ""
VAR character_name_short = ""
-> S01
=== S01 ===
CMD # statusOnline
NPC: Hallo!
Player: Gute Reise.
CMD # statusOffline
-> END
