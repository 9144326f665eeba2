VAR player_name = ""
VAR character_name = ""
VAR character_name_short = ""
-> S01
=== S01
CMD #statusOnline
NPC: Hi {player_name}!
Player: Hey!
* [ID coffee Coffee?]
* [ID cake Cake?]
- CMD #statusOffline
-> END
