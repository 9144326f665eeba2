// What the soup is missing
VAR player_name = ""
VAR character_name = ""
VAR character_name_short = ""
VAR lunch = ""
VAR style = ""
VAR extra = ""
VAR best = ""
VAR nose = ""
-> S01

=== S01 ===
CMD # statusOnline
NPC: Have you eaten? No, don't tell me, I can see from how you swiped, you had something over the sink!
* [ID s1_q1_a Toast. It's a very nice sink.] # charEmoji=joy
    ~ lunch = "toast"
    NPC: The great dining table of our age. Madonna. Go to the kitchen.
* [ID s1_q1_b I had a beautiful salad, actually.] # charEmoji=face_with_raised_eyebrow
    ~ lunch = "salad"
    NPC: "Actually"! So it was biscuits. Go to the kitchen.
- NPC: I am Leo, I have the Lantern, twelve tables, and tonight you and I are making soup.
CMD # image=photo_1
NPC: This is who is shouting at you. # playerEmoji=(heart_eyes,choose_right_emoji)(yum,choose_wrong_emoji)
NPC: You have an onion? A tin of tomatoes? Something that was once butter?
Player: I do, as it happens.
NPC: Then you are rich! Chop the onion. Not like a surgeon, like somebody telling a story.
NPC: And while you cry I'll tell you why, so we are both doing it.
NPC: Every Tuesday for ten years, table four, Signora Bassi, tomato soup. She wipes the bowl with bread until it could go back on the shelf.
NPC: Then in February she takes one spoon, she puts it down, and she says, "No."
NPC: And every Tuesday since! She comes, she pays, one spoon, "No." Thirty Tuesdays!
* [ID s1_q2_a Have you asked her what's wrong with it?]
    NPC: On my knees! She says, "You're the cook."
* [ID s1_q2_b What did you change?] # charEmoji=face_with_monocle
    NPC: NOTHING. Same farm, same pot, same grams. I have never made it so carefully in my life.
- NPC: I have tried everything. I changed the tomatoes, "No." I changed the bowl, "No." I sent it out with a violinist!
NPC: She tipped the violinist.
NPC: She's eighty-eight, she was forty years a buyer of perfume, she has a nose like a customs dog and no other pleasures.
NPC: And I have taken away her Tuesday! I lie awake!
Player: Onion's chopped.
NPC: How is it? Big bits, small bits?
* [ID s1_q3_a Perfect little squares.] # charEmoji=sunglasses
    NPC: I'm sorry to hear it, but we can't all be artists.
* [ID s1_q3_b It looks like it fell downstairs.] # charEmoji=joy
    NPC: Bravissimo, that's how my mother did it, and she sometimes had.
- NPC: Butter in the pan. More. I said more, I can hear that it isn't enough.
NPC: Onions in. Low flame. Now put your face over it and tell me what it's like.
* [ID s1_q4_a Like coming home, and somebody's already in.] # charEmoji=heart_eyes
    ~ style = "poet"
    NPC: Oh, a poet, I have a poet with an onion! Again, slower.
* [ID s1_q4_b Sharp at first. Then sweet, at the back.] # charEmoji=star_face
    ~ style = "exact"
    NPC: At the BACK, yes, that's where it lives! You have a gift!
* [ID s1_q4_c Like onions, Leo.] # charEmoji=joy
    ~ style = "plain"
    NPC: Like onions. You know, it's a long time since anybody told me.
- NPC: Is it still a little bit like a wet dog, just at the start? A nice dog?
Player: "Still"?
NPC: Ah.
NPC: You are not a food writer? You are not married to a fishmonger?
NPC: In February I had a cold, a nothing, three days, and when it left it took the furniture.
NPC: I can't smell, {player_name}. I can't taste. Coffee is hot. Wine is wet. A peach is a small damp animal.
NPC: Nobody knows. I put the spoon in my mouth, I close my eyes, I say "more lemon", it's theatre!
* [ID s1_q5_a That's a bereavement. I'm so sorry.] # charEmoji=broken_heart
    NPC: Yes! Thank you! The internet says at least I'll lose weight!
* [ID s1_q5_b So I'm making the Signora's soup, and you need my tongue.] # charEmoji=blub
    NPC: Quick AND has butter. Where have you been?
* [ID s1_q5_c $price_1 Then borrow my mouth.] # charEmoji=flushed
    NPC: This is either very kind or very forward and I accept both! # fillBar=choose_paid_price_1
    NPC: We try it at once! You have chocolate? On the tongue, don't chew, close your eyes. I close mine.
    Player: At first it only sits there, being shy. Now it's leaning on me.
    NPC: It LEANS! Yes! I had forgotten that it leans!
    NPC: Seven months I've had nothing, and now chocolate, from across the town, with my eyes shut.
    NPC: You have a beautiful mouth. I speak as the tenant.
- NPC: So you make it exactly as I do, and you taste, and you tell me where is the hole.
NPC: The rule, the only rule: you do not leave the onions. You stand, you stir, you don't blink. Twenty minutes.
NPC: I have a delivery, I'm coming back. Don't leave them! # playerEmoji=(cooking,choose_right_emoji)(positive,choose_wrong_emoji)
CMD # statusInactive=minutes:1
-> S02

=== S02 ===
CMD # statusOnline
NPC: Here I am! They're pale? They're soft, like a bishop's hand? Good.
NPC: Half of them in a little pot, with half the tomatoes, salt, ten minutes. The rest leave in the pan, we may need a second try.
CMD # pause=3
NPC: Now. Blow on it. Tell me.
* [ID s2_q1_a It's perfectly nice.] # charEmoji=grimacing
    NPC: NICE. Nice is what you say about a cousin!
* [ID s2_q1_b It's smooth and correct and I've already forgotten it.] # charEmoji=sob
    NPC: That's it, that is the "No", she only says it shorter.
- NPC: So we hunt. What's in your cupboard? Choose with your stomach.
* [ID s2_q2_a A spoon of honey.]
    ~ extra = "honey"
    NPC: In! And? No, I know from how long you're taking. Now it's like a nice cousin with money.
* [ID s2_q2_b A lot of black pepper.]
    ~ extra = "pepper"
    NPC: In! And? You sneezed, but you weren't moved.
* [ID s2_q2_c The end of some cheese.]
    ~ extra = "cheese"
    NPC: In! And? Better, of course, a shoe is better with cheese. But it's not the hole.
- NPC: Describe me the hole, at least. Is it at the front, when it arrives, or after, when it has gone?
* [ID s2_q3_a Underneath. It's like a house with no cellar.] # charEmoji=blub
    NPC: No cellar! So it wants something dark, something with a past. But there is nothing dark in it, there never was, it's four ingredients!
* [ID s2_q3_b After. It leaves and doesn't look back.] # charEmoji=pleading_face
    NPC: I have known people like this! It used to stay, she used to sit there ten minutes with her eyes shut, being stayed with.
- NPC: Onion, butter, tomato, salt. I have interrogated them one by one.
NPC: I even thought, maybe it's love, maybe she can taste that I'm sad. But I made it all through my divorce and she had seconds.
NPC: Basta. Sit down a minute, sit on the floor, I'm on mine. We have earned it.
CMD # image=photo_2
NPC: Look, this was last summer, at the fish market. That man could smell a bad prawn through a van.
Player: What do you miss most?
NPC: You'll laugh. Not food. Rain! My own pillow! I get into bed and it could be anybody's!
NPC: And the room. I used to be always in the room, I read the menu aloud to every table, with gestures.
NPC: I knew who was getting engaged, who had a new hip. Fatima had to come and fetch me by the apron.
NPC: Now I stay at the stove. If something catches I won't know, you see? It could all be on fire behind me.
NPC: Enough, it's your turn. The best thing you ever ate. Not the finest, the best.
* [ID s2_q4_a Soup, ill in bed, made by someone who was worried.] # charEmoji=relaxed
    ~ best = "ill"
    NPC: Worry! You can't get it wholesale. Who was it? What was the bowl? Was there a tray with legs?
* [ID s2_q4_b Bread and cheese, on a boat, freezing.] # charEmoji=yum
    ~ best = "boat"
    NPC: Hunger and weather, the two great sauces! Whose boat? What cheese? Did you have to share?
* [ID s2_q4_c $price_1 I haven't had it yet. You're going to make it.] # charEmoji=heart_eyes
    ~ best = "boat"
    NPC: Oh, you wicked person, and me on a floor! # fillBar=choose_paid_price_1
    NPC: But how, without a tongue? By ear! I put butter, and more butter, until you make a noise.
    Player: What kind of noise?
    NPC: The one people are ashamed of! It's the only review I ever believed!
    NPC: So, bread and cheese, on a boat, in weather, where nobody hears you but me and some fish.
    NPC: Only I must know this noise when it comes. What did you eat, the last time you made it? Everything!
- Player: It's a long story.
NPC: Those are the only ones I like. Go on, from the beginning, who was there?
CMD # pause=4
NPC: No! And then what?
CMD # pause=4
NPC: Ah, that's beautiful. I haven't talked like this since the winter. What time is it?
Player: Leo, something smells funny.
NPC: Funny how?
NPC: The other onions. The PAN. Did we turn off the pan?!
NPC: RUN
CMD # statusInactive=minutes:2
-> S03

=== S03 ===
CMD # statusOnline
NPC: Are you alive? Is there a kitchen? I'm calling you, pick up, pick up!
-> LEO_THE_PAN

=== LEO_THE_PAN ===
CMD # startCutscene # cutscene_id=leo_the_pan # type=cutscene_call_start
CMD # changeBG=restaurant # duration=1
CMD # showNPC # emotion=surprised
Narrator: He is much too close to the camera and has a colander in his hand, as if it might help.
NPC: Show me. Oh, the poor things. Brown as a violin, and stuck. Is it black anywhere? # emotion=surprised
Player: Only at the edges.
NPC: It's my fault, I kept you talking. Put the tomatoes on them, it will loosen the pan, then throw it all away. # emotion=sad
Narrator: It hisses. The brown comes up off the bottom, and the whole kitchen turns round to look.
NPC: Why have you got that face? You've licked the spoon. Who told you to lick the spoon? # emotion=surprised
* [ID s3_q1_a Leo. This is the soup.]
    NPC: Don't be kind to me, I'm armed. # emotion=sad
* [ID s3_q1_b Say nothing. Fetch bread, and wipe the pan with it.] # action
    NPC: That's what she does. That is exactly what she does, with the thumb! # emotion=surprised
- NPC: But it's burnt! I never burnt them! I put them on at six, I went to say good evening to the room, and I came straight... # emotion=surprised
Narrator: He counts twelve tables on his fingers, with gestures.
NPC: Twenty-five minutes. Every night for ten years. # emotion=sad
NPC: It isn't in the recipe because I wasn't THERE. The secret of my soup is that I'm a chatterbox! # emotion=happy
NPC: And I've been standing over it like a policeman. # emotion=sad
CMD # endCutscene # type=cutscene_call_end # progressPoints=50
NPC: Thank you for the call. But I can't leave a pan now, not without a nose. Between a violin and a fire there's one minute.
NPC: So somebody must smell it for me, and so somebody must be told. Who?
* [ID s3_q2_a Your kitchen. All of them, tomorrow.] # charEmoji=fitness
    ~ nose = "crew"
    NPC: They'll pity me, they'll speak softly, it will be disgusting. Yes. All right.
* [ID s3_q2_b Signora Bassi. She has the best nose in town.] # charEmoji=smirk
    ~ nose = "bassi"
    NPC: The ENEMY? In my kitchen? On a stool?
    NPC: Oh, it's opera. I'll do it.
- NPC: And your pan, my poor friend, what was it? Was it a good one?
Player: It was my only one.
NPC: It died for science. Leave it in water overnight and speak well of it.
NPC: I'll send you a copper one, so heavy you will have to move to the ground floor.
NPC: You know what I did just now? I put an onion on, and I walked to the door of the dining room, and I stood with one foot in.
NPC: Only the chairs were there. I told them the specials.
NPC: Now eat your soup. Sitting down! With the sink behind you! # playerEmoji=(yum,choose_right_emoji)(heart,choose_wrong_emoji)
CMD # statusInactive=minutes:5
-> S04

=== S04 ===
CMD # statusOnline
NPC: TUESDAY. I have no voice left, I have read the menu fourteen times, table two got it twice!
{
- nose == "crew":
    NPC: I told them from the top of a crate. They had no idea! They thought I was staying at the stove because I didn't trust them!
    NPC: Fatima hit me with a towel and then cried in it. Now she sniffs, and when it's time she rings a bicycle bell.
    NPC: And the Signora took one spoon, and she put it down, and I died.
    NPC: And she said, "Bread."
- else:
    NPC: I told her at table four, in a whisper. She said, "So that's why you've been hiding. I thought it was debts."
    NPC: She came at six with her own cushion. She sat by the stove with her eyes shut, and I went out to the room.
    NPC: I'm in the middle of the turbot and from the kitchen, like a ship: "NOW."
    NPC: She ate two bowls. She wants wages.
}
* [ID s4_q1_a I'm so happy I could burn something.] # charEmoji=tada
    NPC: It's the beginning of all cuisine!
* [ID s4_q1_b And you? Could you taste any of it?] # charEmoji=pleading_face
    NPC: Nothing. Hot and wet. Maybe one day, the doctor says, maybe not.
    NPC: But I saw it arrive on her face, and you know, that was always the part I ate.
- NPC: Look, it has a new costume.
CMD # image=soup
{
- best == "ill":
    NPC: With a little boat, because a worried person always does one thing too many.
- else:
    NPC: Bread and cheese, on a boat. I had to supply the sea.
}
{
- extra == "honey":
    NPC: There's a thread of your honey. It does nothing, I'm just fond of it.
- extra == "pepper":
    NPC: There's your pepper on top. Table six sneezed and I thought of you.
- else:
    NPC: The sail is your end of cheese. It has been promoted.
}
{
- style == "poet":
    NPC: And on the menu: "Like coming home, and somebody's already in."
- style == "exact":
    NPC: And on the menu: "Sharp at first. Then sweet, at the back." People think it's about the Signora.
- else:
    NPC: And on the menu, where I used to have a paragraph: "Like onions."
}
CMD # image=photo_3
NPC: Now I'm at the Blue Anchor in my good shirt, with a chair, and in my pocket strawberries, which I need described.
* [ID s4_q2_a I'll do the strawberries. Then rain. Then we'll see.] # charEmoji=heart
    NPC: It will take years, there are so many cheeses!
* [ID s4_q2_b I'll come as your official nose. Strictly professional.] # charEmoji=wink
    NPC: Of course! I'll pay in dinners and behave very badly about the hours.
* [ID s4_q2_c $price_2 And who's going to describe your pillow?] # charEmoji=fire
    NPC: Madonna. But it can't be rushed! A pillow is like dough, it wants a head on it overnight. # fillBar=choose_paid_price_2
    NPC: And in the morning you tell me what's there, with your eyes shut, and I bring the coffee, which is hot.
    Player: And if it smells of both of us?
    NPC: Then it could not be just anybody's, {player_name}.
    NPC: I have moved the strawberries to the cooler pocket.
-
{
- lunch == "toast":
    NPC: Say goodbye to the sink, it was a good friend. Have you eaten?
- else:
    NPC: Bring your "salad", we'll dip it in coffee. Have you eaten?
}
Player: Not yet.
NPC: The two most beautiful words in the language!
CMD # statusOffline
-> END
