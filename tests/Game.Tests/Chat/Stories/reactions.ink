VAR player_name = ""
VAR character_name = ""
VAR character_name_short = ""
-> S01
=== S01
CMD #statusOnline
NPC: Hello. #playerEmoji=(smile,choose_right_emoji)(sad,choose_wrong_emoji)
* [ID tea Tea?]
- NPC: Always.
NPC: With milk. #playerEmoji=(smile,choose_right_emoji)(heart,choose_right_emoji)
NPC: And a biscuit. #playerEmoji=(smile,choose_right_emoji)(heart,choose_right_emoji)
* [ID bye Bye]
- CMD #statusOffline
-> END
