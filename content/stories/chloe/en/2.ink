// The reference
VAR player_name = ""
VAR character_name = ""
VAR character_name_short = ""
VAR told = ""
VAR net = ""
VAR line = ""
VAR date = ""
-> S04

=== S04 ===
CMD # statusOnline
NPC: I've cracked it.
NPC: It took four days and the whole of one wall.
Player: Chloe, it said the café on Mill Street.
NPC: It SAID that, yes.
NPC: But. Mill. A thousandth. Octopus, eight. Thursday, Thor, hammer, strike.
NPC: Stop 8 on the tram line, the one that was shut in the strike. At three. Obviously.
* [ID s4_q1_a She's in the café. Go to the café.]
    ~ told = "plain"
    NPC: That's so sweet. That's what she wants the amateurs to think.
* [ID s4_q1_b What does Bea do when she wants to say something?] # charEmoji=face_with_monocle
    ~ told = "ask"
    NPC: She just says it. Right at you. With her face.
    NPC: Which is how I know she's been training.
* [ID s4_q1_c That's brilliant, and wrong.] # charEmoji=joy
    ~ told = "tease"
    NPC: I'll take the first half.
- NPC: And there's more material. She's been sending these for two years. I've got twenty-three.
NPC: All aquarium postcards. I've never broken a single one.
Player: What do they say?
NPC: Number one, a ray. "Hope you are well."
NPC: Number six, a crab. "Did I do something? Please ring."
NPC: Number fourteen, eels. "I miss you."
NPC: I spent a whole winter on the eels. # playerEmoji=(sob,choose_right_emoji)(person_facepalming,choose_wrong_emoji)
* [ID s4_q2_a Did you ever answer?] # charEmoji=pleading_face
    NPC: You can't answer till you've solved it. That's just manners.
* [ID s4_q2_b Chloe. Oh, Chloe.] # charEmoji=broken_heart
    NPC: Why's everyone's name sound like that when you say it twice?
- NPC: Look, I have a reason. I asked her to stay and she left. So she can't miss me. So it's code.
NPC: It's just logic.
Player: Show me how you asked her.
NPC: She needed a reference for the aquarium. So I wrote one. I know it by heart.
NPC: "Sad as we are, Bea must go where she is valued."
NPC: "Truly, she would suit any employer."
NPC: "Any day she can start is fine by us."
NPC: "You should take her at once."
NPC: There. Could I have BEEN more naked?
* [ID s4_q3_a S, T, A, Y.] # charEmoji=star_face
    NPC: THANK you. It's practically shouting.
* [ID s4_q3_b That reads like you couldn't wait to be rid of her.] # charEmoji=grimacing
    NPC: Only if you read it across!
    NPC: Who reads things ACROSS?
- NPC: She read it in the office. She went very pink and said, "Well, that's clear."
NPC: Clear! Her word! And then she cleared her desk.
Player: Has Bea ever solved one of your puzzles?
NPC: Of course she has. She must have. We worked together five years.
NPC: There was the birthday one. No, I had to tell her that. She'd thrown away the cake with the clue in.
NPC: There was
NPC: hm.
NPC: It's twenty to three. I've got a tram stop to get to.
* [ID s4_q4_a If you're wrong, ring me.] # charEmoji=pray
    ~ net = "ring"
    NPC: I won't be, but it's a lovely offer.
* [ID s4_q4_b Take an umbrella, at least.]
    ~ net = "brolly"
    NPC: It's not going to rain. There was nothing about rain in the octopus.
* [ID s4_q4_c $price_1 I'd cross town for you on a much worse clue.] # charEmoji=heart_eyes
    ~ net = "ring"
    ~ date = "yes"
    NPC: Don't say that if you don't mean it. I've got a dreadful one here. # fillBar=choose_paid_price_1
    NPC: All the good bits are at the front.
    NPC: There's no map, no cipher, no octopus.
    NPC: Even my postman could get it.
    Player: D, A, T, E. Yes. And if you're wrong about the tram stop, ring me.
    NPC: You didn't even need the HINT. I haven't got anything to wear!
- NPC: Wish me a satisfying click. # playerEmoji=(four_leaf_clover,choose_right_emoji)(grimacing,choose_wrong_emoji)
CMD # statusInactive=minutes:5
-> S05

=== S05 ===
CMD # statusOnline
NPC: Slight delay at her end.
NPC: It's ten to six.
NPC: Can I ring? My thumbs have gone.
Player: Of course.
-> CHLOE_STOP_EIGHT

=== CHLOE_STOP_EIGHT ===
CMD # startCutscene # cutscene_id=chloe_stop_eight # type=cutscene_call_start
CMD # changeBG=tram_stop # duration=1
CMD # showNPC # emotion=sad
Narrator: Rain runs down the lens. Behind her is a locked shelter and a sign that says STOP NOT IN USE.
{
- net == "brolly":
    NPC: Don't say anything about the umbrella. # emotion=sad
- net == "ring":
    NPC: You said ring if I was wrong. I'm not saying I'm wrong. I'm just ringing. # emotion=sad
}
NPC: I've searched the bin. I've searched the timetable. A man gave me a coin. # emotion=sad
NPC: And I've been going through all five years. Every puzzle I ever made her. # emotion=sad
NPC: She never got one. Not one. She used to say "ooh, clever" and put the kettle on. # emotion=surprised
Player: So when she read the reference...
NPC: She read it across. # emotion=sad
Narrator: A tram goes by without stopping. She watches it all the way out of sight.
NPC: My best friend asked me if she should leave, and I wrote, "You should take her at once." # emotion=sad
NPC: And then she sent me twenty-three postcards, and I put them on a wall with string. # emotion=sad
* [ID s5_q1_a You didn't know.]
    NPC: I know everything. I knew what "somebody's moved the scissors" meant. How did I not know eels? # emotion=sad
* [ID s5_q1_b Why didn't you just say it?]
    NPC: Because if you hide it and they don't come, maybe they only didn't find it. # emotion=sad
    NPC: If you say it and they don't come, that's the answer. There's no hint button. # emotion=sad
* [ID s5_q1_c $price_1 I wish I were there to hold that coat over you.]
    NPC: It's got a hood in one of the pockets. I've never found which. # emotion=smile
    Narrator: The picture goes yellow, then dark. She has put you inside the coat, out of the rain.
    NPC: That's the fourth pocket. It's the warm one. # emotion=smile
    Player: I can hear your heart.
    NPC: Is it saying anything? I've never managed to break it. # emotion=surprised
    Narrator: It isn't in code. It's only quick. She takes you out again and dries the lens with her thumb.
- NPC: Oh no. Oh no. I think I knew. I think I knew it was the café. # emotion=surprised
NPC: I think I built a whole wall so I could be stood up somewhere safe. # emotion=sad
Player: What time does the café shut?
NPC: Six. # emotion=surprised
* [ID s5_q2_a Run.]
    NPC: It's a mile! I'm an indoor animal! # emotion=surprised
* [ID s5_q2_b She said Thursdays. Plural.]
    NPC: She's been going every week, hasn't she. No. No, I'm not making her do another one. # emotion=sad
- Narrator: The picture becomes sky, pavement, sky, a yellow sleeve. You can hear her shoes.
NPC: What do I SAY? Give me something with no layers! # emotion=surprised
CMD # endCutscene # type=cutscene_call_end # progressPoints=30
NPC: sorry hung up on you, running
NPC: typing and running
NPC: need opening line
* [ID s5_q3_a "I'm sorry. I missed you too."] # charEmoji=heart
    ~ line = "sorry"
    NPC: thats it?? theres nothing in it
    NPC: its just the thing itself
* [ID s5_q3_b "I wanted you to stay."] # charEmoji=pleading_face
    ~ line = "stay"
    NPC: across??
    NPC: ok. across
* [ID s5_q3_c "I got the eels."] # charEmoji=joy
    ~ line = "eels"
    NPC: thats still a bit of a code
    NPC: ill follow up with the real one
- NPC: mill st
NPC: theyre putting the chairs up
NPC: theres one chair not up # playerEmoji=(pray,choose_right_emoji)(four_leaf_clover,choose_wrong_emoji)
NPC: oh shes had her hair cut
CMD # statusInactive=minutes:8
-> S06

=== S06 ===
CMD # statusOnline
NPC: I'm home. I'm in a towel. I've had a normal conversation and I need to lie very still.
{
- line == "sorry":
    NPC: I said, "I'm sorry, I missed you too." It came out in that order and everything.
- line == "stay":
    NPC: I said, "I wanted you to stay." Just stood there, dripping, meaning it.
- line == "eels":
    NPC: I said, "I got the eels." She said, "What?" So then I had to say the real one. Twice.
}
NPC: And Bea said, "I know, you pillock, sit down."
Player: She knew?
NPC: Not then. Not for ages. She cried for a month and went off and fed the rays.
NPC: She had the reference framed in her loo, out of spite.
NPC: Then three weeks ago her girlfriend's nan was in there, who does the cryptic.
NPC: And came out and said, "Who wants you to stay, dear?" # playerEmoji=(joy,choose_right_emoji)(open_mouth,choose_wrong_emoji)
* [ID s6_q1_a God bless that nan.] # charEmoji=pray
    NPC: I'm sending her a hamper. It'll open normally.
* [ID s6_q1_b So that's why she built the room.] # charEmoji=blub
    NPC: She thought I'd only listen if it had a lock on it.
    NPC: She tried SO hard to make it difficult. The mat took her a weekend.
- NPC: The padlock's from old Mr Adler on Key Street. He told her always leave the key where they can see it.
NPC: He said it's the only trick nobody gets past.
Player: Is she coming back to work?
NPC: No.
NPC: I asked. Out loud. And she said no, she loves the aquarium, there's an octopus who depends on her.
NPC: So that's what it's like. You say it, and they say no, and it's the answer.
* [ID s6_q2_a How was it?]
    NPC: Horrible. About four seconds.
    NPC: Then she asked if I wanted to split a bun. It just carried ON. Nobody told me it carries on.
* [ID s6_q2_b I'm sorry. That's the one you were afraid of.] # charEmoji=hugging_face
    NPC: It was. It took about four seconds. And it was so much smaller than the wall.
    NPC: Then we split a bun.
- NPC: We're doing Thursdays. And she's given me rules.
NPC: One plain sentence a day, to anybody. She's made me a chart with fish stickers.
NPC: I told the postman I liked his shorts. We're both recovering.
// Spoken: This is a plain sentence. I like it when my phone lights up and it is you. That is the end of the sentence. There is nothing under it. Goodbye.
CMD # audio_message=chloe_says_plain
NPC: That one's for you. Don't play it near me.
Player: Have you taken the wall down?
NPC: I've kept the postcards and binned the string.
NPC: I read them all again, across. It took four minutes. They're lovely.
NPC: Number nineteen's just "Saw a woman with your hair and was sad in the bread aisle."
NPC: I had that down as a chess opening.
{
- told == "plain":
    NPC: You said go to the café. Just like that. I could have been dry.
- told == "ask":
    NPC: You asked what Bea does when she wants to say something. That was the hint, wasn't it? That was a really well-made hint.
- told == "tease":
    NPC: "Brilliant and wrong" is going on my headstone. In a cipher.
}
NPC: She asked about you, by the way. I seem to have mentioned you thirty times.
* [ID s6_q3_a What did you tell her?] # charEmoji=eyes
    NPC: That you're a recurring element.
* [ID s6_q3_b Only thirty?] # charEmoji=smirk
    NPC: Thirty across. More down.
* [ID s6_q3_c $price_2 You can tell me plainly. I'll say yes.] # charEmoji=heart
    NPC: You can't give the solution BEFORE the room, {player_name}. # fillBar=choose_paid_price_2
    NPC: I'm going to pretend I didn't see it and think about it constantly.
    Player: Then give me one more plain sentence to be going on with.
    NPC: I only get one a DAY. I'll have to borrow tomorrow's. "I've bought a second towel."
    NPC: And the next day's. "It's green, and it isn't for me."
    NPC: That's me out of sentences till Sunday. Don't look at me.
- NPC: Bea said, "Does this person know?" And I said, "I've left indications."
NPC: And she put her head on the table.
NPC: So I'm going to do it properly. I've learned my lesson. No games.
{
- date == "yes":
    NPC: And I owe you a D, an A, a T and an E.
- else:
    NPC: Just you, me and one plain sentence.
}
NPC: I've hired a theatre. # playerEmoji=(scream,choose_right_emoji)(popcorn,choose_wrong_emoji)
NPC: It's only forty puzzles.
CMD # statusOffline
-> END
