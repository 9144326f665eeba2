VAR player_name = ""
VAR character_name = ""
VAR character_name_short = ""
-> S01
=== S01
CMD #statusOnline
NPC: Hi {player_name}! #playerEmoji=(smile,choose_right_emoji)(sad,choose_wrong_emoji)
Player: Hey! #charEmoji=smile
* [ID tea Tea?] #charEmoji=heart
  NPC: Always.
* [ID dinner $price_1 Dinner?]
  NPC: How bold. #fillBar=choose_paid_price_1
- CMD #image=photo_1
* [IDK, maybe later]
  NPC: Later, then.
* [Now]
  NPC: Now, then.
- CMD #startCutscene #cutscene_id=walk
Narrator: You walk.
* [Left]
* [Right]
- CMD #endCutscene
* [ID bye Bye]
- CMD #statusInactive=minutes:45
-> S02
=== S02
CMD #statusOnline
Player: You are back!
CMD #pause=2.5
NPC: {~I am|So it seems|Could not stay away}.
CMD #statusOffline
-> END
=== S10
// Never reached: its choices must not count towards the first session's bar.
* [Far]
* [Off]
- -> END
