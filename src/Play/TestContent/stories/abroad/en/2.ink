VAR player_name = ""
VAR character_name = ""
VAR character_name_short = ""
-> S02
=== S02 ===
CMD # statusOnline
NPC: Which way?
* [ID s2_way_a Left.]
* [ID s2_way_b Right.]
- NPC: I'll ask somebody.
CMD # statusInactive=minutes:45
-> S03
=== S03 ===
CMD # statusOnline
NPC: It was left.
Player: Welcome back.
CMD # statusOffline
-> END
