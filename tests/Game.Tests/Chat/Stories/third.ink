VAR player_name = ""
VAR character_name = ""
VAR character_name_short = ""
-> S04
=== S04
CMD #statusOnline
- (chatter)
NPC: Verse {chatter}.
{chatter < 35: -> chatter}
Player: Goodbye.
CMD #statusOffline
-> END
