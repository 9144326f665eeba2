VAR player_name = ""
VAR character_name = ""
VAR character_name_short = ""
-> S01
=== S01 ===
CMD # statusOnline
NPC: Hi {player_name}! # playerEmoji=(wave,choose_right_emoji)(sob,choose_wrong_emoji)
Player: That's me.
NPC: I knew it. # fillBar=choose_right_emoji
Player: Bye.
CMD # statusOffline
-> END
