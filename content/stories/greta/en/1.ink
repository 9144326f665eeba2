// Smoke, smoke, lid
// Greta says two soothing things, and then the news.
VAR player_name = ""
VAR character_name = ""
VAR character_name_short = ""
VAR table = ""
VAR hare = false
VAR news = ""
-> S01

=== S01 ===
CMD # statusOnline
NPC: Good evening. The lime trees are in flower. I've told the bees you're moving in.
* [ID s1_q1_a We matched a minute ago. I haven't even packed.] # charEmoji=relaxed
    NPC: There's no hurry. They like to hear things early.
* [ID s1_q1_b Lovely. Which side of the bed is mine?] # charEmoji=flushed
    NPC: It's only ever had the one side. I'll look into it.
- NPC: It's an old custom. You knock on the hive with your house key and tell them the news. Who's born, who's died, who's coming to live in the house.
NPC: I only meant to mention your picture. I got as far as "somebody lovely", and the rest came out by itself.
Player: So tell them it was a slip of the tongue.
NPC: I don't think it was. And you can't lie to bees. They leave.
NPC: A man two roofs along told his that he'd given up cigars. Forty thousand, gone by Thursday.
CMD # image=photo_1
NPC: That's the park. That's where they have lunch. And that's who you'd be living with. # playerEmoji=(heart_eyes,choose_right_emoji)(food,choose_wrong_emoji)
Player: You keep doing that. Two nice things, and then the floor goes.
NPC: It's how you open a hive. Smoke, smoke, lid.
NPC: It's got into everything. I once rang the lady next door to say that the sun was out, the honey was early and it was in her piano.
* [ID s1_q2_a You can break anything to me, if you go slowly.] # charEmoji=blush
    NPC: I only go slowly. You may have to ask me to hurry.
* [ID s1_q2_b You could ruin my life like that, and I'd ask for more smoke.] # charEmoji=flushed
    NPC: People say so. They say it just before the lid.
* [ID s1_q2_c $price_1 Now do me. Smoke, smoke, lid.] # charEmoji=flushed
    NPC: All right. It's a good picture. The light's kind to you. # fillBar=choose_paid_price_1
    NPC: I looked at your mouth until my screen went dark, and then there was only me in it, looking.
    Player: How did you look?
    NPC: Hungry. I'd just had supper.
- NPC: So it will have to be true. I've been through the old books, and it needn't take long.
NPC: You live in a house once you've eaten at its table, washed up, and slept under its roof.
Player: That's one evening.
NPC: That's what I thought. Saturday. You'd have your own hook for your coat.
* [ID s1_q3_a Yes. I'll wash, you'll dry, and I hope it's a very small sink.] # charEmoji=flushed
    NPC: Forty thousand of them, and not one has ever offered.
* [ID s1_q3_b Yes. What do I get, apart from you by lamplight?] # charEmoji=blush
    NPC: A jar of honey. The first one's free.
    Player: And the second?
    NPC: You'd have to come back for the second.
- NPC: I'll just go up on the roof and tell them it's settled.
CMD # pause=3
NPC: That's odd.
NPC: When you knock, a happy hive hums once and stops. Like somebody looking up from a book.
NPC: I said you were coming on Saturday, and they hummed. I said it was only for the one night.
NPC: They've gone quiet. All of them. In eighteen years I've never heard them do that.
Player: What does it mean?
NPC: I don't know. It's a soft night. There's a moon. I think I've told them something that isn't true.
CMD # statusInactive=minutes:1
-> S02

=== S02 ===
CMD # statusOnline
NPC: Good morning. There's a breeze. I've bought you a toothbrush and shown it to the bees.
Player: Are they speaking to you again?
NPC: Since breakfast. I said "we'll see" instead of "one night". They seemed to find that fairer.
NPC: It's a blue one. They can't see red, and I didn't want them to think I'd made you up.
* [ID s2_q1_a You've bought me a toothbrush. Somewhere in the world we're now married.] # charEmoji=flushed
    NPC: Here there'd have to be a cake, and they'd get a slice. I have made a cake. I'd rather not go into it.
* [ID s2_q1_b Tell them I'm real. I've got your picture, and a pulse to prove it.] # charEmoji=blush
    NPC: I'll leave out the pulse. They come and look.
- CMD # image=photo_2
NPC: This is what you'd see from your chair. I stood the phone where your plate goes, last night, and then I felt quite shy. # playerEmoji=(heart_eyes,choose_right_emoji)(coffee,choose_wrong_emoji)
Player: Best view in the house. What's she like to live with?
NPC: Quiet. She never slams anything. If she's upset, she sweeps.
NPC: Somebody once told me that being with me was like being with nice weather. They told me in the hall, with their coat on.
Player: What did you say?
NPC: I said, "Mind the step."
* [ID s2_q2_a I'd have fallen down it on purpose, to be picked up by you.] # charEmoji=pleading_face
    NPC: It's only the one step. You'd have to make the most of it.
* [ID s2_q2_b Next time, shout. I'd love to hear you shout my name.] # charEmoji=flushed
    NPC: Not near the hive. I could go down to the harbour and do it.
- NPC: I've tried the sofa, for Saturday. It's short. So I've been sleeping on the left, to see if there'd be room for two.
* [ID s2_q3_a You can't test that alone. You should have rung me.] # charEmoji=blush
    NPC: I nearly did. It was twenty to four. I was on the left, and there was such a lot of right.
* [ID s2_q3_b Stay in the middle. I'll fit in somewhere.] # charEmoji=flushed
    NPC: That leaves you about a hand. I've just measured it. I don't know why I used my hand.
* [ID s2_q3_c $price_1 Go and lie on my side. Tell me what I'll see.] # charEmoji=heart
    ~ hare = true
    NPC: Now? It's ten in the morning. All right. # fillBar=choose_paid_price_1
    NPC: It's cooler on this side. You can hear the stairs. There's a knot in the beam that looks just like a hare.
    NPC: I've slept in this room for eighteen years, and I have never met that hare.
    Player: You can only see it from my side.
    NPC: Then it's yours. I'll stay here a minute, if you don't mind. It's like being early for you.
- // Spoken: The sheets are clean. The window is open. I'm a little bit afraid that you're going to like it here.
CMD # audio_message=greta_says_sheets
NPC: That was my excited voice. People don't always notice.
NPC: One more thing. Shall I lay the table indoors, or up on the roof with the family?
* [ID s2_q4_a Indoors. I want you, one lamp and no witnesses.] # charEmoji=flushed
    ~ table = "in"
    NPC: I'll tell them you're shy. It isn't a lie if one of us is.
* [ID s2_q4_b The roof. I want to hold your hand in front of all forty thousand.] # charEmoji=heart
    ~ table = "roof"
    NPC: They go in at dusk. I don't.
- NPC: Saturday at eight, then. There's a bell. It works. I'll have been behind the door since seven. # playerEmoji=(heart,choose_right_emoji)(watch,choose_wrong_emoji)
CMD # statusInactive=minutes:2
-> S03

=== S03 ===
CMD # statusOnline
NPC: It's a warm evening. The soup's on. I own one dress.
CMD # image=photo_3
NPC: I went up and showed the bees. They didn't know who I was, so I've put my jacket back on.
* [ID s3_q1_a I do. I've just missed my stop, thinking about you.] # charEmoji=flushed
    NPC: The next one's very pretty. There's a bench. Please run.
* [ID s3_q1_b Just as well. In that dress I'd have forgotten how soup works.] # charEmoji=blush
    NPC: It's an easy soup. The spoons are large. I'll show you.
- NPC: I can hear the tram. I can hear the gate. I've just told the soup about you.
-> GRETA_TWO_PLATES

=== GRETA_TWO_PLATES ===
CMD # startCutscene # cutscene_id=greta_two_plates
{
- table == "in":
    CMD # changeBG=living_room # duration=1
    CMD # showNPC # emotion=smile
    Narrator: A tall, thin house with one lamp lit. There are two hooks in the hall. One has been hers for eighteen years. Under the other there is still some sawdust.
- else:
    CMD # changeBG=rooftop # duration=1
    CMD # showNPC # emotion=smile
    Narrator: There are two hooks in the hall, and under one of them there is still some sawdust. Four flights up, among the lights, stand a table for two and a small white hive.
}
NPC: Good evening. You found the house. I'd like to look at you for a minute, before we do anything else. # emotion=surprised
* [ID s3_q2_a Let her.] # action
    Narrator: She looks the way other people warm their hands.
* [ID s3_q2_b Take two. I'd like one as well.]
    NPC: Then we'd better move the light. # emotion=flirty
- Narrator: There is soup, and bread, and a row of jars. She gives you a spoonful of last June.
NPC: It takes twelve of them their whole lives to make that much. They never taste it. It's for whoever's in the house in winter. # emotion=smile
Player: And who's in the house in winter?
NPC: Me. It's a great deal of honey. # emotion=sad
{
- table == "in":
    Narrator: Then the dishes. You wash, she dries. It is a very small sink, and nobody has asked anybody to move over.
- else:
    Narrator: Then the dishes, in a bucket, under the stars. You wash, she dries. There is a whole roof to stand on, and you are using about a metre of it.
}
NPC: The water's nice and hot. You've missed a bit. I'm going to kiss you. # emotion=flirty
* [ID s3_q3_a Turn round, with both hands in the water.] # action
    Narrator: She does it the way she does everything, slowly and with her sleeves rolled up. By the time you remember your hands, the water is cold.
* [ID s3_q3_b Thank you for the smoke.]
    Narrator: You get as far as "thank". There turns out to be nothing calm about her whatsoever. She must have been holding it down with both hands.
-
{
- table == "in":
    Narrator: She takes the sofa, which is short. At one o'clock you can hear her not sleeping. At ten past, you move over.
    NPC: This is the left. I've been practising. # emotion=happy
- else:
    Narrator: You lie down for a minute to look at the moon. You wake under one blanket with her head on your arm, and the first of forty thousand going past to work.
    NPC: We've slept on the roof. The book says under. I'll tell them it was a technicality. # emotion=happy
}
Narrator: So you have eaten, washed up and slept. You have lived here. She takes your coat off its hook, holds it for you, and is a moment late in letting go of the collar.
* [ID s3_q4_a I could miss this tram.]
    NPC: There's one every ten minutes. You'd have to miss such a lot of them. # emotion=sad
* [ID s3_q4_b Wait. She's about to say something.] # action
    Narrator: It rises in her slowly, like a bubble in a jar. You can see it. It's almost at the top.
- NPC: It's going to be a lovely morning. You've got your honey. Mind the step. # emotion=sad
CMD # endCutscene # progressPoints=50
NPC: There goes your tram. You waved all the way to the corner. You minded the step.
Player: I stood at the bottom of it for a while first.
NPC: I saw. I thought you'd lost something.
* [ID s3_q5_a I had. It's upstairs with you. You kissed it.] # charEmoji=flushed
    NPC: I'll have a look. I'm sweeping anyway.
* [ID s3_q5_b I was hoping you'd come running after me.] # charEmoji=pleading_face
    NPC: I'd got as far as the door. I was holding a broom.
- NPC: Well. It's all perfectly true now. Thank you for living here.
Player: Is that it, then?
NPC: That was the arrangement. I'll go up and tell them.
CMD # pause=4
NPC: The sun's on the roof. The lid's on straight. They've gone.
CMD # statusInactive=minutes:2
-> S04

=== S04 ===
CMD # statusOnline
NPC: I've swept the roof. I've swept all four flights. I've found them.
CMD # image=coat_of_bees
NPC: That's your hook.
Player: I thought that was a coat.
NPC: It's about your size. They've been very careful with the shoulders. # playerEmoji=(open_mouth,choose_right_emoji)(shopping,choose_wrong_emoji)
Player: What are they doing there?
NPC: Waiting. They've left, but they haven't decided where for. They hang themselves up somewhere until one of them comes back with good news.
Player: Greta, what did you tell them?
NPC: Only the truth. That you'd eaten, and washed up, and slept. That it had been very pleasant, and it was over, and I was quite all right.
Player: And are you?
CMD # pause=4
NPC: There's tea in the pot. The hall's very clean. No.
* [ID s4_q1_a Nor am I. I've eaten your whole jar, standing up, with a spoon.] # charEmoji=sob
    NPC: That was meant to last you until Christmas.
    Player: So was the kiss.
* [ID s4_q1_b Say that again. It's the loveliest thing you've ever told me.] # charEmoji=heart
    NPC: No.
    NPC: I mean, that was it again.
* [ID s4_q1_c $price_2 I've got a confession too. Count your spoons.] # charEmoji=face_with_monocle
    NPC: Eleven. # fillBar=choose_paid_price_2
    Player: I've got the twelfth. The one you gave me June on. I wanted a reason to come back.
    NPC: That's theft. It's a very small spoon. You might have taken me, I was standing right next to it.
    Player: I'll know next time.
    NPC: Bring a bigger bag.
- NPC: There's something I should have explained, about the step.
NPC: When I say "mind the step", I mean
CMD # pause=3
NPC: don't go down it.
Player: I'd have stayed, Greta. I'd have washed every plate you own.
NPC: They've started to hum. I've got the house key in my hand and nothing to knock on. I think they want the news from you.
NPC: I'll read it out to them. It has to be true.
* [ID s4_q2_a Tell them I'm moving in. I'm already looking for the suitcase.] # charEmoji=heart_eyes
    ~ news = "in"
    NPC: They'll ask how long for.
    Player: Tell them I'm bringing my winter coat.
    CMD # pause=2
    NPC: There's plenty of honey.
* [ID s4_q2_b Tell them I'm not moving in. I'm going to court you, every Saturday, until you can't bear it.] # charEmoji=flushed
    ~ news = "court"
    NPC: That's slow.
    Player: I thought you liked slow.
    NPC: So did I.
- CMD # pause=2
NPC: They hummed once, and stopped.
NPC: I've held the box under the hook, and they're walking in, in a long line, like people coming home from a concert.
NPC: It's a beautiful sight. I was thinking about your hands. I've been stung.
Player: Oh no. Does it hurt?
NPC: Yes. It's the first in three queens. I mind it very much, it's wonderful.
{
- news == "in":
    Player: I'm on the tram, in a winter coat, in June. People are being kind to me.
    NPC: The hook's free. The dress is on. Hurry.
- else:
    Player: Saturday at eight, then. I'll be the one with flowers.
    NPC: Bring the sort with pollen. It's only six days. I've already got the dress on.
}
CMD # statusInactive=minutes:3
-> S05

=== S05 ===
CMD # statusOnline
{ news == "in": -> roof }
-> street

= roof
NPC: Good evening. The lime trees are over. I love you.
Player: Greta, I'm in the bath. You could have come down and said that.
NPC: I'm on the roof with one arm in the hive. They're supposed to hear everything first. I wanted it to be you.
* [ID s5_q1_a I love you too. What are they doing?] # charEmoji=heart
    NPC: Looking up from their book.
* [ID s5_q1_b Come and say it down here. Bring a towel.] # charEmoji=flushed
    NPC: It's a big towel. It's warm from the line. I'm on the stairs.
-
{hare:
    NPC: We'll have to talk about the hare. I've been on your side again while you were at work. I think it likes me.
}
NPC: And it's a fine night. The water's hot. I've told the bees you're doing the dishes.
Player: It's YOUR turn!
NPC: You can't lie to bees.
CMD # statusOffline
-> END

= street
NPC: Good morning. Yours is a very good pillow. There's a hook by your door with my name over it.
Player: I only went out for bread! I wanted to see your face when you found it.
NPC: It's doing something. I've had a look in your mirror. Yesterday was the ninth Saturday, and I couldn't bear it after the first.
* [ID s5_q2_a You should have said. I've been kissing you goodnight at tram stops for two months.] # charEmoji=heart
    NPC: I did say. I said "mind the step" nine times.
* [ID s5_q2_b Then the courting's over. I'll have to start on the rest of you.] # charEmoji=flushed
    NPC: Bring the bread first. Then hurry.
-
{hare:
    NPC: There's no hare on your ceiling. I've looked from both sides. There's a damp patch that could be a duck.
}
NPC: It's a friendly building. It has a nice flat roof. I've told the lady downstairs that I'm moving in.
Player: What did she say?
NPC: She hummed once, and stopped.
CMD # statusOffline
-> END
