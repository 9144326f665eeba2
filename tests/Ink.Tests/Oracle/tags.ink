VAR mood = "glad"
-> S1
=== S1
CMD #statusOnline
# early
# earlier=2
NPC: Hi! #fillBar=small #mood={mood}
NPC: Glued #one
<> on. #two
- (again)
* [ID a1 Hello] #charEmoji=heart
  NPC: Hello yourself.
* Both #shared [choice #choice] line #line
* [Only   the choice #{mood}]
  #charEmoji=smile
  NPC: Tagged from above.
+ [Tags at the end]
  CMD #statusOffline=minutes:120
  #last
  -> END
- CMD #statusInactive
-> again
