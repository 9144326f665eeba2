VAR player_name = ""
VAR character_name = ""
VAR character_name_short = ""
-> S01
=== S01 ===
CMD # statusOnline
NPC: Hi there!
Player: Safe journey.
CMD # statusOffline
-> END
