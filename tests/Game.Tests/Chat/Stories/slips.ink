VAR player_name = ""
VAR character_name = ""
VAR character_name_short = ""
-> S01
=== S01
CMD #statusOnline
Mia: Who am I?
NPC: Hi {player_name}!
Nobody speaks.
CMD #audio_message=lost
* [ID a $nosuchtier Yes]
- Narrator: Time passes.
NPC: Bye.
CMD #statusInactive=minutes:
-> END

=== CIRCLE
- (top)
CMD #startCutscene #cutscene_id=circle
+ [Again] -> top
