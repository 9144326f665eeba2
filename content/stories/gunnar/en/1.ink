// The tenth minute
// Gunnar knits while he writes. When somebody is nice to him he loses count, and begins again at one.
VAR player_name = ""
VAR character_name = ""
VAR character_name_short = ""
VAR wish = ""
VAR place = ""
VAR next = ""
-> S01

=== S01 ===
CMD # statusOnline
NPC: Forty-four. Hello. Forty-five.
NPC: I have to warn you. If we ever meet, somebody will come and save you.
NPC: It's generally about nine minutes in. It's generally a lady with a small dog.
* [ID s1_q1_a What if I'd rather not be saved?] # charEmoji=flushed
    NPC: Forty-six, forty-s. Oh no. One.
* [ID s1_q1_b Nine minutes is plenty. I fall fast.] # charEmoji=open_mouth
    NPC: Do you? Forty-six. Forty. Oh no. One.
- NPC: I'm Gunnar. I've got the wool shop on Ferry Hill. I'm quite large, and when I count stitches I look as if I were choosing somebody.
CMD # image=photo_1
NPC: I asked a man at the harbour to take this. He gave me back my phone. Then he gave me his, and his watch. # playerEmoji=(joy,choose_right_emoji)(scream,choose_wrong_emoji)
NPC: I ran after him with them. It didn't help.
* [ID s1_q2_a I'd have given you my number as well.] # charEmoji=blush
    NPC: He did that too. It turned out to be for his bank card. Two, three. Oh, you meant. One.
* [ID s1_q2_b I'd have let you catch me.] # charEmoji=flushed
    NPC: It was uphill. You wouldn't have had to. Two, three. Oh. One.
- Player: What is it that you're counting?
NPC: It's for your neck. It's bare in all your pictures, and I've hardly slept. Two, three, four.
NPC: There are a hundred and twenty stitches to a row. It was going very well until you answered.
* [ID s1_q3_a Should I try to be less charming?] # charEmoji=cold_sweat
    NPC: No, no. I've got plenty of wool. One.
* [ID s1_q3_b My neck says thank you. It's got goosebumps.] # charEmoji=flushed
    NPC: Then I'd better hurry. Five, six. Goosebumps. One.
* [ID s1_q3_c $price_1 And how will you know my size?] # charEmoji=hot_face
    NPC: I don't use a tape. I use my hands. # fillBar=choose_paid_price_1
    NPC: May I say something improper? I've been thinking about your wrists.
    Player: My wrists?
    NPC: There's a place between the glove and the sleeve. It's two centimetres wide. Everybody forgets it, and it gets so cold.
    NPC: I could knit you something for it. Or I could put my thumb there, and leave it till spring.
    NPC: I've had to open the shop door, for some air. There was a queue. There isn't now. One.
- Player: Is it true that your motorbike has a hat as well?
CMD # image=motorbike_in_hat
NPC: It stands outside all night. I'm not made of stone. # playerEmoji=(heart_eyes,choose_right_emoji)(joy,choose_wrong_emoji)
Player: I can't think what anyone would need saving from. What do you do, when they come?
NPC: I go. It's easier on everybody's soup. I leave through the kitchen, and I pay for the cake.
NPC: They're never rude. They only bend down and say, "Are you all right, dear?" They don't mean me.
Player: Then you've never had a whole date?
NPC: I've had the first nine minutes of a great many. My record's eight minutes and fifty-nine seconds. There was fog.
Player: And what happens in the tenth?
CMD # pause=3
NPC: I don't know. I've often wondered.
* [ID s1_q4_a Let's find out. Saturday?] # charEmoji=heart
    NPC: Could we sit in the window? They always put me behind the plant. One.
* [ID s1_q4_b I can think of a thing or two.] # charEmoji=flushed
    NPC: A second pot of tea? Two, three. Oh. One, one, one.
- NPC: The Copper Kettle, then, at four o'clock, the table in the window.
NPC: And please don't wear a scarf. I'd like to see what I'm up against. # playerEmoji=(heart,choose_right_emoji)(grimacing,choose_wrong_emoji)
CMD # statusInactive=minutes:1
-> S02

=== S02 ===
CMD # statusOnline
NPC: Are you writing under the table? So am I.
Player: She's sat down BETWEEN us, Gunnar.
NPC: That's Margaret. The dog's called Duchess. It was eight minutes and fifty seconds.
NPC: She says that you were signalling to her with your eyelashes.
Player: That was flirting! That was for YOU!
NPC: Was it? All of it? I thought you'd got a crumb in there.
NPC: She's going to stay with you until somebody fetches you. She's holding your hand.
Player: I'd rather hoped that you'd be doing that.
NPC: I've got the teaspoon in mine. Or I had. It's more of a ring now.
* [ID s2_q1_a A ring? On the first date?] # charEmoji=flushed
    NPC: Oh. If I'd known, I'd have asked for a better spoon.
* [ID s2_q1_b You look lovely over the top of a small dog.] # charEmoji=blush
    NPC: So do you. I've only got you from the nose up, but it's a very good half.
- NPC: This is where I usually go. I've got my hat in my hand.
* [ID s2_q2_a Stay. Put your other hand on the table, where I can reach it.] # charEmoji=pleading_face
    NPC: On TOP? In the window?
    CMD # pause=3
    Player: There. Got you.
    NPC: You're holding my hand in front of a whole street. A man's taken off his hat.
    NPC: Margaret's fetched the waiter, and he's fetched the cook. The cook's brought a ladle.
    Player: I'm not letting go.
    NPC: They're all looking at you as if you were out on a ledge.
* [ID s2_q2_b Then I'm coming with you. You take the kitchen, I'll take the cake.] # charEmoji=open_mouth
    NPC: With me?
    CMD # pause=4
    NPC: I'm behind the fish market. I've often been run from, but I've never been run with.
    Player: I'm in a phone box, with the cake. Who were all those people?
    NPC: Margaret, two postmen and a rowing club. They only wanted to save you. And then they saw that I'd got Duchess.
    Player: WHY had you got Duchess?
    NPC: She was asleep on my lap. I stood up. I've given her back now, with my arms in the air.
- NPC: I don't want to be a thing that you have to be saved from. I'm going to go home.
Player: We were ten seconds away from the tenth minute!
NPC: I've paid for the cake.
CMD # pause=4
Player: Gunnar? I've still got your knitting.
CMD # statusInactive=minutes:2
-> S03

=== S03 ===
CMD # statusOnline
NPC: Good evening. Is it warm enough, where you've put it?
Player: Your knitting? It's got my best chair. It's only half a row.
NPC: Fifty-eight. You were reading the cakes, and not looking at me, so I got quite far.
NPC: I've nothing here to count. I hadn't realised. When I think of you now, it just goes straight in.
* [ID s3_q1_a Good. That's where I was aiming.] # charEmoji=flushed
    NPC: You see? There went one. I've had to hold on to the shelf.
* [ID s3_q1_b Then you're not getting it back yet.] # charEmoji=see_no_evil
    NPC: No. I thought perhaps not. It's very exciting. I've eaten a whole loaf.
- NPC: I've been wondering if it would help to look less like me. So I've knitted some flowers on.
CMD # image=photo_2
NPC: It hasn't worked. I look as if something had happened to a meadow. # playerEmoji=(heart_eyes,choose_right_emoji)(scream,choose_wrong_emoji)
Player: How are people taking it?
NPC: A little boy gave me his sandwich.
NPC: So I've booked the barber for tomorrow at ten. It's all coming off. He's had to send out for shears.
* [ID s3_q2_a Don't you dare. I've got plans for that beard.] # charEmoji=open_mouth
    NPC: Plans? Oh. I'll ring him. I'll say that it's wanted.
* [ID s3_q2_b I'm sure I'd adore your chin too. But where would I warm my nose?] # charEmoji=pleading_face
    NPC: In there? It's free. It's been free for years. I'll ring him.
- NPC: I've got something else to say, but it's long, and my thumbs are the size they are.
// Spoken: Hello. It's Gunnar. I know, the voice doesn't help either. I wanted to say thank you for the eight minutes and fifty seconds. They are the best ones I've got. I use them every day. Goodnight. Put something round your neck.
CMD # audio_message=gunnar_says_thank_you
* [ID s3_q3_a That's coming to bed with me. My neck gets cold at night.] # charEmoji=flushed
    NPC: I could do some more. I know all the breeds of sheep.
* [ID s3_q3_b That voice ought to be behind my ear, not in a phone.] # charEmoji=hot_face
    NPC: Ought it? I've only ever used it for saying sorry.
* [ID s3_q3_c $price_1 Tell me something in that voice that you've never told anybody.] # charEmoji=pleading_face
    ~ wish = "lean"
    NPC: I'd like to be leant on. # fillBar=choose_paid_price_1
    NPC: People think it would be like leaning on a cliff. But I've been sitting down with wool for forty years. I'm practically upholstered.
    Player: For how long would you like to be leant on?
    NPC: Until my arm goes to sleep. I wouldn't say anything. I'd just let it go. I've got another one.
    Player: Which side?
    NPC: I can choose? Left, please.
- Player: I want my tenth minute, Gunnar.
NPC: They'll only come again. They always come.
* [ID s3_q4_a Let them. Same window, same cake, and this time you stay.] # charEmoji=cold_sweat
    ~ place = "window"
    NPC: Stay. I've never tried it. What does one do with one's legs?
* [ID s3_q4_b Then take me where there's nobody. On the back of your motorbike.] # charEmoji=open_mouth
    ~ place = "coast"
    NPC: On the second seat? There's never been anyone on it. I made it a cover, so that it wouldn't notice.
- NPC: And would you leave my knitting at home? I'd like to be there for this one. # playerEmoji=(heart,choose_right_emoji)(sob,choose_wrong_emoji)
CMD # statusInactive=minutes:2
-> S04

=== S04 ===
CMD # statusOnline
CMD # image=photo_3
NPC: That's me, ironed. I've taken the jacket off again. A postman gave me his bicycle.
{
- place == "window":
    NPC: I'm at our table. I've brought a cushion for Duchess. It seemed silly to pretend.
    Player: I'm just coming up the hill. I can see you. I think everyone can see you.
- else:
    NPC: I'm at the tram stop, with the motorbike. People keep letting me go first, and I'm not even getting on.
    Player: I'm just coming round the corner. Oh, you've made it a SCARF.
}
-> GUNNAR_TENTH_MINUTE

=== GUNNAR_TENTH_MINUTE ===
CMD # startCutscene # cutscene_id=gunnar_tenth_minute
{
- place == "window":
    CMD # changeBG=cafe # duration=1
    CMD # showNPC # emotion=smile
    Narrator: The table in the window. Outside, people slow down, look at him, look at you, and go and tell somebody.
    NPC: I'm not counting. I only want you to know that it's very hard. # emotion=smile
- else:
    CMD # changeBG=lighthouse # duration=1
    CMD # showNPC # emotion=smile
    Narrator: The very end of the coast road. A rug, a flask, a cake, a lighthouse, and otherwise nobody.
    NPC: Six kilometres in all directions. I've measured it in wool. # emotion=smile
}
Narrator: In the second minute he cuts the cake. In the fourth he laughs, and you feel it through the {place == "window":table|ground}.
Narrator: In the sixth neither of you says anything, and neither of you minds.
* [ID s4_q1_a You have a nice smile.]
    NPC: Oh no. One. No, there's nothing to count. I'll just have to keep it. # emotion=surprised
* [ID s4_q1_b Straighten his hat, which is straight.] # action
    Narrator: He holds perfectly still, the way a horse does when you have found the place.
- Narrator: Eight minutes and fifty seconds.
{
- place == "window":
    Narrator: The bell over the door rings. In comes a small dog, and after it a coat that you know. "Here I am, dear," says Margaret. "Are you all right?"
- else:
    Narrator: But every ten seconds, the lighthouse has been showing the whole coast a very large man with a cake knife, leaning over somebody. Out of the dark comes a lifeboat. "Are you all right, dear?" calls the woman at the front.
}
NPC: Nine minutes. # emotion=sad
Narrator: He has begun to get up. There is so much of him that it takes a while. He doesn't look at you.
* [ID s4_q2_a Lay your hand on his sleeve.] # action
    Narrator: With that arm he has lifted motorbikes. He can't lift your hand.
* [ID s4_q2_b Stay. I want to know how it goes on.]
    NPC: So do I. I always have. # emotion=sad
* [ID s4_q2_c $price_2 Lift the hem of his jumper, and get in.] # action
    Narrator: There is a great deal of room. It is warm, and it smells of sheep and peppermint.
    NPC: Oh. People generally want to get out. # emotion=surprised
    Narrator: He thinks it over. Then he widens the neck a little, so that you can see out.
    NPC: Can you hear that thumping? That isn't the motorbike. # emotion=flirty
- Narrator: He sits down again.
NPC: No, thank you. I'm staying. # emotion=surprised
NPC: I've had nine minutes of a lot of people. I'd like ten of this one. # emotion=smile
Narrator: Nobody moves. {place == "window":A spoon goes once round a cup.|The light goes round once.} And then it is the tenth minute.
Player: What's it like?
NPC: It's like the ninth. Only I've stopped listening for footsteps. # emotion=happy
Narrator: And very quietly, still smiling, he begins to cry. It runs into the beard, where there is room for it.
Narrator: {place == "window":Margaret|The woman from the lifeboat} looks at him. Then she looks at you, quite sharply. She bends down and lays a hand on his enormous arm. "Are YOU all right, dear?" she says. "Is this person bothering you?"
NPC: Yes. Very much. Please don't do anything about it. # emotion=happy
* [ID s4_q3_a Kiss him. It takes a moment to find the place.] # action
    Narrator: It was there the whole time. It's only that nobody had ever looked.
* [ID s4_q3_b Take his hand, and lay it round your cold neck.] # action
    Narrator: It goes nearly all the way. You have never been so warm in your life.
- CMD # endCutscene # progressPoints=50
{
- place == "window":
    NPC: A hundred and four minutes, you and I. And then they put the chairs up on the tables, all round us. Margaret helped.
- else:
    NPC: A hundred and four minutes, you and I. And then the lifeboat crew had finished the cake.
}
NPC: Nobody's ever asked me that before.
Player: If you're all right?
NPC: I had to look. I think I am. I think I may be rather more than that.
NPC: But you've still got my fifty-eight stitches, and that neck's still out there in the wind.
* [ID s4_q4_a Then teach me how. I want to make something for you.] # charEmoji=sob
    ~ next = "knit"
    NPC: For me? I've never had anything on where I didn't know how it ended.
* [ID s4_q4_b It can wait. First take me somewhere far away, very fast.] # charEmoji=cold_sweat
    ~ next = "ride"
    NPC: Fast? Yes. Of course. I'll put on the thick hat.
- CMD # statusInactive=minutes:3
-> S05

=== S05 ===
CMD # statusOnline
{
- next == "knit":
    NPC: Eighty-eight. I've found your parcel on the counter. I'm wearing it.
    Player: All of it? It was meant to be a hat.
    NPC: There were three holes. I chose the nicest. Eighty-nine.
    NPC: I've sat down in the shop window, so that everybody can see. I may have cried a bit. Ninety.
    Player: Oh, Gunnar.
    NPC: A lady came in and asked if I was all right, and who had done this to me. Ninety-one.
    Player: What did you say?
    NPC: I gave her your name. I'm so proud. Ninety-two.
- else:
    NPC: Eighty-eight. How's the ice cream queue? I'm still at the side of the road, with the policewoman.
    Player: Has she said why she stopped us?
    NPC: There had been calls. Eighty-nine. Somebody was heard shouting FASTER at a frightened man for forty kilometres.
    Player: You were doing twenty-eight, my darling. We were overtaken by a cow.
    NPC: She asked if I was all right, and if I'd like to be taken home without you. Ninety.
    Player: What did you say?
    NPC: That I've never been so scared in my life. Ninety-one. And that I'd like to do it every Sunday. Ninety-two.
}
Player: Hang on. You're counting. You're talking to me, and you're still counting.
NPC: I know. I can do both now. Ninety-three.
* [ID s5_q1_a I love you. And how many is that?] # charEmoji=heart
    NPC: Ninety-four. I love you too. Ninety-five. Look, I'm not even holding on to anything.
* [ID s5_q1_b Let's see. I've got nothing on. Round my neck, I mean.] # charEmoji=flushed
    NPC: Ninety-four. Ninety. Ninety-five. That was a near thing.
-
{
- wish == "lean":
    NPC: I'm doing it all with the right. You leant on the left at breakfast, and it's still asleep. I haven't said anything to it.
}
CMD # pause=4
NPC: It's the last row. A hundred and eighteen.
Player: I can see you from here, you know. You have a nice smile.
NPC: I know. A hundred and nineteen.
NPC: A hundred and twenty. Come here, and hold still.
CMD # statusOffline
-> END
