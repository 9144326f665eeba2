VAR player_name = ""
VAR character_name = ""
VAR character_name_short = ""
-> S01
=== S01 ===
CMD # statusOnline
- (line)
NPC: Prologue {line}{&.|, which goes on for so long that it needs a second and even a third line in its bubble.|, in brief.}
{line < 60: -> line}
Player: Go on.
CMD # statusOffline
-> END
