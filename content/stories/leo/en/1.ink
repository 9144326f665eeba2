// Soup of the day
VAR player_name = ""
VAR character_name = ""
VAR character_name_short = ""
VAR lunch = ""
VAR style = ""
VAR tell = ""
VAR soup = ""
-> S01

=== S01 ===
CMD # statusOnline
NPC: What did you have for lunch? Don't be ashamed. I am a chef, it's like telling a priest.
* [ID s1_q1_a Toast. Over the sink.] # charEmoji=relaxed
    ~ lunch = "toast"
    NPC: The sink is the great dining table of our age. Go on.
* [ID s1_q1_b A beautiful salad, actually.] # charEmoji=face_with_raised_eyebrow
    ~ lunch = "salad"
    NPC: "Actually." So it was biscuits. Go on.
* [ID s1_q1_c I forgot to have any.] # charEmoji=scream
    ~ lunch = "none"
    NPC: FORGOT. One forgets a birthday, an umbrella.
    NPC: Then tell me about yesterday's.
- NPC: Tell me how it tasted.
Player: It was nice.
NPC: No. "Nice" is what you say about a cousin. Again. The first bite. Where did it go?
* [ID s1_q2_a Warm and salty, like getting into a bath after the sea.] # charEmoji=heart_eyes
    ~ style = "poet"
    NPC: Oh. Oh, say that again slowly.
* [ID s1_q2_b Crunch, then butter, then a bit burnt at the back.] # charEmoji=star_face
    ~ style = "exact"
    NPC: At the BACK. Yes. That's where burnt lives. You have a gift.
* [ID s1_q2_c Like a hug from someone with crumbs on them.] # charEmoji=joy
    ~ style = "comic"
    NPC: Ha! I know exactly this person. It's my aunt.
- NPC: Leo Marino. I have the Lantern, twelve tables, the one with the red curtains.
CMD # image=photo_1
NPC: Here I am being happy near some food. # playerEmoji=(heart_eyes,choose_right_emoji)(yum,choose_wrong_emoji)
NPC: Do another. A strawberry. Do a strawberry for me.
Player: You must know what a strawberry tastes like.
NPC: Naturally! I like to hear other opinions.
NPC: Is it still a little bit like a rose, and a little bit like a battery?
* [ID s1_q3_a "Still"?] # charEmoji=eyes
    NPC: My English. I am from here, but it comes and goes.
* [ID s1_q3_b Yes. And a bit like grass, near the top.] # charEmoji=strawberry
    NPC: Near the top. I had forgotten the top.
    NPC: I had forgotten it.
- NPC: You are a stranger, yes? You don't know any food writers? You're not married to a fishmonger?
NPC: Then I'll tell you, because if I don't tell someone I will tell a lobster.
NPC: In February I had a cold. A nothing, three days.
NPC: It left, and it took everything with it.
NPC: I have not tasted or smelled one thing for eight months.
Player: Nothing at all?
NPC: Coffee is hot. Wine is wet. A peach is a small damp animal.
NPC: I stand at the pass, I put the spoon in my mouth, I close my eyes and say "More lemon." It's theatre.
NPC: The doctor says it may come back. She says it like people say "we must have lunch".
* [ID s1_q4_a Leo, I'm so sorry. That's a bereavement.] # charEmoji=broken_heart
    NPC: Yes. Thank you. Everybody on the internet says "at least you'll lose weight".
* [ID s1_q4_b And nobody in the kitchen knows?] # charEmoji=open_mouth
    NPC: Nobody! I am magnificent. I should have a prize.
* [ID s1_q4_c $price_1 Then borrow my mouth.] # charEmoji=flushed
    NPC: That is either the kindest thing or the most forward, and I accept both. # fillBar=choose_paid_price_1
- NPC: I've been cooking from memory. Like walking through my own house in the dark.
NPC: And it was fine, so long as nothing changed. But on the first of the month there's a new menu. There is always a new menu.
NPC: I have to invent a soup. I can't remember something that doesn't exist.
NPC: So I need a tongue. Discreet, with a good vocabulary.
* [ID s1_q5_a I'm your tongue. That sounded better in my head.] # charEmoji=joy
    NPC: It's how I will introduce you.
* [ID s1_q5_b What's the pay?] # charEmoji=yum
    NPC: You will never eat over a sink again.
- NPC: Monday, when we're closed. Come hungry. Don't chew gum, don't brush your teeth after four.
NPC: And tonight eat something with a fork, sitting down. Then tell me everything. # playerEmoji=(cooking,choose_right_emoji)(heart,choose_wrong_emoji)
CMD # statusInactive=minutes:2
-> S02

=== S02 ===
CMD # statusOnline
NPC: I have been to the fish market to buy things by their expression.
CMD # image=photo_2
NPC: The kitchen door is open. Mind the bucket. # playerEmoji=(wave,choose_right_emoji)(heart_eyes,choose_wrong_emoji)
Player: Coming in.
-> LEO_TASTING

=== LEO_TASTING ===
CMD # startCutscene # cutscene_id=leo_tasting
CMD # changeBG=restaurant # duration=1
CMD # showNPC # emotion=smile
Narrator: Chairs on tables, one lamp lit. He has set out three small bowls and is standing behind them like a man at a sentencing.
NPC: Sit. Number one. Tomato, roasted, a little smoke. Don't be polite, I can still see. # emotion=smile
Narrator: It is like being punched by the sea.
* [ID s2_q1_a It's quite salty, Leo.]
    NPC: Quite? Your eye is watering. Only the one. How much is quite? # emotion=surprised
* [ID s2_q1_b Drink the whole jug of water.] # action
    NPC: That is a very clear review. # emotion=sad
- NPC: Number two, then. Gentler. # emotion=smile
Narrator: Number two is saltier. Number three could be used on roads.
NPC: But this is how I season everything. This is my hand. I have done exactly this, every night, for eight months. # emotion=surprised
NPC: And the plates come back clean. We had a man cry last week, from joy. # emotion=surprised
Player: Who touches the pot after you?
NPC: Nobody. Only Fatima, to carry it to the back. And little Piet, to stir. And then it goes round by the dishwasher, for some reason. # emotion=smile
Narrator: He stops. He goes to the big fridge and moves a crate of celery.
Narrator: Behind it is a second row of pots. Each has a strip of tape. They say REAL.
NPC: That is Fatima's writing. # emotion=sad
Narrator: There is a notebook, too, on a string. "March 3. Chef heavy on salt, swapped. He said more lemon. Did not add lemon. Told him it was perfect."
NPC: March. They have been cooking everything twice. Since March. On the same wages. # emotion=sad
* [ID s2_q2_a They must love you very much.]
    NPC: I threw a leek at Piet on Friday. For touching my sauce. # emotion=sad
* [ID s2_q2_b They've been lying to you too, then.]
    NPC: Yes. The whole kitchen, all of us, acting. And I thought I was the only one with talent. # emotion=sad
* [ID s2_q2_c $price_1 Wipe his cheek with your thumb. "Also salty."] # action
    NPC: Everything I make. You see? It's a curse. # emotion=flirty
- Narrator: He sits down on the crate of celery, and takes off his apron, and folds it very small.
CMD # endCutscene # progressPoints=50
NPC: I have written my resignation. It's on a napkin, but a cloth one.
NPC: They don't need me. They have been doing it without me, plus the extra work of me.
Player: Read the rest of the notebook first.
NPC: Why? It is a diary of my crimes.
NPC: "April 9. Chef heard the onions were about to catch, from the office."
NPC: "May 20. Chef sent back the turbot because it looked at him wrong. It was off. None of us could tell."
NPC: "June 2. Table six not speaking. Chef sent one pudding, two spoons. They've booked for their anniversary."
NPC: Hm.
* [ID s2_q3_a That's not a man they don't need.] # charEmoji=heart
    NPC: It's a man with good ears and opinions about turbot.
* [ID s2_q3_b You've been cooking with everything else you have.] # charEmoji=blub
    NPC: I do hear more. A risotto clears its throat when it's ready. I never knew.
- NPC: But a chef who cannot taste. What do I say to them?
* [ID s2_q4_a Say thank you. Then ask for help out loud.] # charEmoji=pray
    ~ tell = "thanks"
    NPC: With no leek in my hand. Yes.
* [ID s2_q4_b Leave a pot marked REAL, with the truth in it.] # charEmoji=sparkles
    ~ tell = "pot"
    NPC: A letter in a saucepan. Oh, that's good. That's opera.
- NPC: And there's still the soup. I have no idea in my head but salt.
NPC: What is the best thing you ever ate? Not the finest. The best.
* [ID s2_q5_a Tomato soup, ill in bed, made by someone who was worried.] # charEmoji=relaxed
    ~ soup = "ill"
    NPC: Worry. Yes. It's an ingredient, you can't get it wholesale.
* [ID s2_q5_b Bread and cheese, on a boat, freezing cold.] # charEmoji=yum
    ~ soup = "boat"
    NPC: Hunger and weather. The two great sauces.
- NPC: I don't need to taste that. I know how it goes. Give me until the first. # playerEmoji=(fitness,choose_right_emoji)(cooking,choose_wrong_emoji)
CMD # statusInactive=minutes:5
-> S03

=== S03 ===
CMD # statusOnline
{
- tell == "thanks":
    NPC: I told them. I stood on the celery crate and said, "I can't taste, and you know, and thank you."
- tell == "pot":
    NPC: I left the pot. Fatima found it at four. She read it, put the lid back on, and came and hit me with a towel.
}
NPC: Then everybody cried, and it went in the stock, and for once the salt was not my fault.
NPC: Piet said, "Does this mean we can stop making two of everything?" He has not had a Sunday since spring.
Player: And the resignation?
NPC: Fatima used it to take something out of the oven.
NPC: She is head chef now, with me. Her name's on the door and her tongue is in charge. I do ears, eyes and turbot.
NPC: And I am forbidden the salt. It's on a high shelf. # playerEmoji=(joy,choose_right_emoji)(clapping_hands,choose_wrong_emoji)
NPC: So. Tonight was the new menu. Look.
CMD # image=soup
{
- soup == "ill":
    NPC: Tomato, for someone ill in bed. With a little boat, because a worried person always does one thing too many.
- soup == "boat":
    NPC: Bread and cheese, on a boat. I had to supply a sea, so it's tomato.
}
NPC: It crunches, then it's silk, then it's hot, then there's a cold bit. I built it all from things I can feel.
NPC: It's the first thing in eight months I have enjoyed eating.
* [ID s3_q1_a It's the most cheerful soup I've ever seen.] # charEmoji=heart_eyes
    NPC: The lifebelt is a radish. It took four people.
* [ID s3_q1_b How did it go down?] # charEmoji=eyes
    NPC: Forty bowls. A judge asked if she could keep the sail.
- NPC: You know that I read the menu aloud to every table. Tonight I told them why the descriptions have changed.
NPC: I said, the chef has lost his taste, so these are by a friend.
{
- style == "poet":
    NPC: Under the soup it says, "Like getting into a bath after the sea."
- style == "exact":
    NPC: Under the soup it says, "Crunch, then butter, then a bit burnt at the back."
- style == "comic":
    NPC: Under the soup it says, "Like a hug from someone with crumbs on them."
}
Player: That was about my lunch!
NPC: It's true of all great food.
NPC: And a woman at table nine waited until everyone had gone. She lost hers three years ago. She had stopped going out.
NPC: She said it was the first dinner that had been any fun.
NPC: So now Mondays are for us, the ones with no noses. Everything loud and crisp and ridiculous. I have nineteen bookings.
* [ID s3_q2_a That's wonderful, Leo.] # charEmoji=sob
    NPC: I would not have chosen it. But it's a good dish, from bad ingredients. That's all cooking ever was.
* [ID s3_q2_b Do you still hope it comes back?] # charEmoji=pleading_face
    NPC: Every morning. I sniff four little jars, like a madman. Lemon, rose, clove, nothing, nothing, nothing.
    NPC: One can hope and also have lunch.
- NPC: Now I am at the Blue Anchor, with my feet hurting, in my good shirt.
CMD # image=photo_3
NPC: There's a chair. There is a bowl of strawberries I brought in my pocket. # playerEmoji=(heart_eyes,choose_right_emoji)(strawberry,choose_wrong_emoji)
NPC: I have a confession. On Monday, when you leaned over the second bowl.
NPC: For half a second I thought there was something. Like rain, or a clean pillow.
NPC: Probably it was nothing. The doctor says the brain makes them up, out of wanting.
* [ID s3_q3_a Then we'd better repeat the experiment.] # charEmoji=wink
    NPC: Daily, she says. For months. It's medical.
* [ID s3_q3_b Even if it never comes back, I'll tell you how things taste.] # charEmoji=heart
    NPC: Everything? It will take years. There are so many cheeses.
* [ID s3_q3_c $price_2 Come closer and find out.] # charEmoji=fire
    NPC: I have knocked over the strawberries. The singer is looking at me. # fillBar=choose_paid_price_2
-
{
- lunch == "toast":
    NPC: Come. No more sinks.
- lunch == "salad":
    NPC: Come. You may bring your "salad", I'll make tea to dip it in.
- lunch == "none":
    NPC: Come. You'll never forget lunch again, I will be standing there.
}
NPC: Have you eaten?
Player: Not yet.
NPC: The two most beautiful words in the language.
CMD # statusOffline
-> END
