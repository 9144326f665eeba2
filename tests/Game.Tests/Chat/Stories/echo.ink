VAR player_name = ""
VAR character_name = ""
VAR character_name_short = ""
-> S01
=== S01
CMD #statusOnline
NPC: Aloha.
NPC: Stand by.
NPC: Always.
NPC: Stand by.
* [Standing]
- CMD #statusOffline
-> END
