VAR player_name = ""
VAR character_name = ""
VAR character_name_short = ""
-> S01
=== S01 ===
CMD # statusOnline
NPC: Hi there! # playerEmoji=(wave,choose_right_emoji)(sob,choose_wrong_emoji)
Player: Hey!
NPC: Any plans?
* [ID s1_plan_a Tea?] # charEmoji=heart
  NPC: Always.
* [ID s1_plan_b $price_1 Take me out]
  NPC: How bold.
- Player: Bye for now.
CMD # statusInactive=minutes:45
-> S02
=== S02 ===
CMD # statusOnline
NPC: Back again.
Player: Good night.
CMD # statusOffline
-> END
