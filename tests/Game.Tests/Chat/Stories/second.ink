VAR player_name = ""
VAR character_name = ""
VAR character_name_short = ""
-> S03
=== S03
CMD #statusOnline
- (chatter)
NPC: Line {chatter}.
{chatter < 120: -> chatter}
* [ID more Go on]
- NPC: That was all.
CMD #statusOffline
-> END
