VAR player_name = ""
VAR character_name = ""
VAR character_name_short = ""
-> S02
=== S02 ===
CMD # statusOnline
- (line)
NPC: Line {line}{&.|, which goes on for so long that it needs a second and even a third line in its bubble.|, in brief.}
{line < 500: -> line}
Player: That was a lot.
CMD # statusOffline
-> END
