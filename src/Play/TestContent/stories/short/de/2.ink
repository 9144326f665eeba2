VAR player_name = ""
VAR character_name = ""
VAR character_name_short = ""
-> S03
=== S03 ===
CMD # statusOnline
NPC: A new chapter.
Player: The end.
CMD # statusOffline
-> END
