// Trial lift
// Bisi talks people in like a load: a bit left, a bit down, and "Hold" before anything that matters.
VAR player_name = ""
VAR character_name = ""
VAR character_name_short = ""
VAR way = ""
-> S01

=== S01 ===
CMD # statusOnline
NPC: Stay right there, gorgeous.
NPC: You just ran for a bus with one arm going round like a windmill.
NPC: Only I'm in the crane over the road, and in my trade that means LOWER.
NPC: So that's your bath, just swinging by.
* [ID s1_q1_a I only wanted the number 9!] # charEmoji=joy
    NPC: It's gone without you. This one waits.
* [ID s1_q1_b Is there room in it for two?] # charEmoji=heart_eyes
    NPC: It hasn't even touched down, and listen to you.
- NPC: Down. Down. Bit left. Down. And hold.
CMD # image=flying_bathtub
NPC: That was it just now, over the rooftops. Asleep on the rim is Patricia. The blanket's from me. # playerEmoji=(scream,choose_right_emoji)(sleeping,choose_wrong_emoji)
Player: It's standing next to me at the bus stop. It has little feet.
NPC: I noticed yours first.
NPC: I'm Bisi. We matched at ten past two. I looked at your picture, I looked out of the window, and there was that coat, running.
CMD # image=photo_1
NPC: This is the front of me. From down there you only get a box with a hat in it. # playerEmoji=(heart_eyes,choose_right_emoji)(coffee,choose_wrong_emoji)
* [ID s1_q2_a And what do you get of me, from up there?] # charEmoji=smirk
    NPC: Parting, shoulders, walk. No complaints about any of it.
* [ID s1_q2_b That's the best smile on the skyline.] # charEmoji=blush
    NPC: Put that in writing. Oh, you have.
* [ID s1_q2_c $price_1 Prove it's me you like. Point at me.] # charEmoji=flushed
    NPC: With the whole crane? # fillBar=choose_paid_price_1
    NPC: Go on, then. Walk to the chemist's.
    CMD # pause=2
    Player: It's following me. Fifty metres of crane, over the roofs, and it's FOLLOWING me.
    NPC: Now back past the bakery. Slower. I'm enjoying this.
    Player: There's a woman here with a pram who wants to know what I've done.
    NPC: Tell her, nothing yet.
- NPC: Now I'm going to ask you something, and it's forward.
Player: You've sent me a bath.
NPC: It's more forward than the bath.
NPC: I knock off at six on Thursday. Would you pick me up?
* [ID s1_q3_a I'd love to. Where from?] # charEmoji=relaxed
    NPC: Bless you. No.
* [ID s1_q3_b I'll wash the car. I'll BUY a car.] # charEmoji=joy
    NPC: You won't need a car.
- NPC: Hold.
CMD # pause=3
NPC: I don't mean from somewhere.
NPC: I mean off the floor.
CMD # statusInactive=minutes:1
-> S02

=== S02 ===
CMD # statusOnline
NPC: There's somebody sitting in my bath.
Player: That's me. I'm thinking. I've let two buses go.
NPC: Doing the sum, are you? People do the sum. You can see their lips move.
* [ID s2_q1_a My lips are moving because I'm smiling.] # charEmoji=heart
    NPC: Turn round a bit. Bit more. Oh, yes. There it is.
* [ID s2_q1_b I was working out where to put my hands.] # charEmoji=flushed
    NPC: There's a drawing for that. I'll chalk you the places.
- NPC: I'd better explain. It might even help.
NPC: I've had a church bell up. Two trams, a swimming pool and a bishop. He was bronze.
NPC: If it's off the ground in this town, I put it there.
NPC: Thursdays I go dancing, and I do the lifting there as well. I've had a dentist over my shoulder. He sent flowers.
NPC: And nobody's had ME up since I was seven. Not an inch.
Player: Has nobody ever tried?
NPC: One. He said "oof".
NPC: Only a little one. Six years ago. I could hum it for you.
* [ID s2_q2_a Who gets a chance like that and says "oof"?] # charEmoji=sob
    NPC: A removal man! He never said it to a WARDROBE.
* [ID s2_q2_b I've got much nicer noises than that.] # charEmoji=flushed
    NPC: Save them, gorgeous. You'll want your breath.
- NPC: So now I ask from up here. From down there I'm the size of a pea. I thought, get in quick, while I look portable.
Player: And how much of you can I look forward to?
NPC: Ninety-four kilos, and not one I'd send back.
NPC: I always say. A load that tells you the truth never hurt anybody. It's the ones that say sixty.
Player: I'm still here, you know.
NPC: I'd noticed. I think that deserves something. Stand up in the bath. Chin up. Don't help.
NPC: Down.
NPC: Down. Bit left.
NPC: Easy.
CMD # pause=2
NPC: And hold.
NPC: There. That's you kissed, from sixty metres, in a crosswind.
* [ID s2_q3_a It landed on my nose.] # charEmoji=face_with_raised_eyebrow
    NPC: It did not. I don't miss. You came up to meet it, you greedy thing.
* [ID s2_q3_b I felt that right down to the little feet.] # charEmoji=heart
    NPC: Yours or the bath's?
* [ID s2_q3_c $price_1 Open your window. I'm sending one back up.] # charEmoji=flushed
    NPC: You're what? # fillBar=choose_paid_price_1
    Player: It's the heaviest I've got. It's just passing the third floor.
    NPC: There's a plasterer on the third floor. He'd better let it by.
    CMD # pause=3
    NPC: Oh.
    NPC: It's come. I've had to put the brake on.
    NPC: Seventeen years I've been sending things. That's the first that ever came up.
- NPC: So. Thursday. How would you go about it? And don't say "carefully".
* [ID s2_q4_a With my own two arms. Take me dancing.] # charEmoji=hot_face
    ~ way = "dance"
    NPC: In front of everybody? The dentist and all?
    Player: The dentist can hold my coat.
    NPC: Blue Anchor, seven o'clock. I've gone warm to the toecaps.
* [ID s2_q4_b The way you'd do it. With a counterweight.] # charEmoji=heart_eyes
    ~ way = "plank"
    NPC: Say that again.
    Player: Counterweight. You take one end of the seesaw in Linden Park, and I'll see to the other.
    NPC: I put that seesaw in. Set it down like an egg. I've never had a go, I only get the bottom half.
- NPC: Hold.
CMD # pause=3
NPC: What if I don't come up?
CMD # statusInactive=minutes:2
-> S03

=== S03 ===
CMD # statusOnline
NPC: Thursday. Wind light. Driver gusting.
{
- way == "dance":
    Player: I've been in training. I can lift a mattress, two chairs and the man from the corner shop.
    NPC: You've been seeing other loads.
    Player: They meant nothing to me.
- else:
    Player: I've bought sixty kilos of potatoes, so that we come out even.
    NPC: Which end do they go?
    Player: Whichever end wants them. I only want to be level with you.
    NPC: That's the first sum about me I've ever liked.
}
CMD # image=photo_2
NPC: Me on Sunday, without the hat, so you'll know what you're getting hold of. # playerEmoji=(heart_eyes,choose_right_emoji)(fitness,choose_wrong_emoji)
* [ID s3_q1_a I'd know you anywhere. You're who I look up for.] # charEmoji=smiling_face_with_hearts
    NPC: You'll have a stiff neck. I'll see to it tonight.
* [ID s3_q1_b I don't know where to look first.] # charEmoji=smirk
    NPC: Start at the top and come down slowly. It's what I do.
- NPC: I'm not right today, mind. I've put a staircase in upside down.
Player: You have?
NPC: It's very good. It just doesn't go up.
NPC: The thing is, I've never been the load. I don't know what they think about on the way.
NPC: I know what I tell them, though. All day long, with the window shut. Hang on.
// Spoken: Up a bit. Up a bit. Easy now. You're doing lovely. I've got you. Nobody's letting go. And hold. There. That's what I say to the bathtubs.
CMD # audio_message=bisi_says_easy_now
NPC: I don't know why I've sent you that.
NPC: I do. It's in case anybody ever wanted the words.
* [ID s3_q2_a I'm bringing them tonight. This time they're for you.] # charEmoji=heart
    NPC: For ME? And what do I do with my face?
* [ID s3_q2_b I've never been so jealous of a bathtub.] # charEmoji=flushed
    NPC: You should hear me with a conservatory.
* [ID s3_q2_c $price_1 And once you're up? What do you want to hear then?] # charEmoji=pleading_face
    NPC: My drawings stop there. # fillBar=choose_paid_price_1
    NPC: My name, I think. The whole of it. Olabisi.
    Player: What does it mean?
    NPC: Something good, and then more of it.
    NPC: My mother says she took one look.
    Player: Olabisi. I've said it four times now, and it keeps getting better.
- NPC: Six o'clock. I'm coming down. Two hundred and ninety rungs.
NPC: You can watch, if you like. I get bigger.
* [ID s3_q3_a Best view in town. Don't rush it.] # charEmoji=blush
    NPC: I was going to hurry. I've stopped hurrying.
* [ID s3_q3_b There's no such thing as too much of you.] # charEmoji=sob
    NPC: I'm on a LADDER. You can't say that to a woman on a ladder.
- CMD # statusInactive=minutes:2
-> S04

=== S04 ===
CMD # statusOnline
{
- way == "dance":
    NPC: I'm outside the Blue Anchor. I can hear the band. My feet feel ever so attached.
- else:
    NPC: I'm at the park gate. I can see you, and I've never been so nervous of a potato.
}
-> BISI_TRIAL_LIFT

=== BISI_TRIAL_LIFT ===
CMD # startCutscene # cutscene_id=bisi_trial_lift
{
- way == "dance":
    CMD # changeBG=jazz_club # duration=1
    CMD # showNPC # emotion=smile
    Narrator: Swing night at the Blue Anchor. The dancers draw aside, as one does for a wide load. Through the gap comes a woman in a hard hat.
- else:
    CMD # changeBG=park # duration=1
    CMD # showNPC # emotion=smile
    Narrator: Linden Park, after work. You are waiting by the seesaw with your potatoes. Up the path comes a woman in a hard hat.
}
NPC: So there's a front to you as well. Nobody warned me. # emotion=flirty
Narrator: She has brought you a hat of your own. It has a heart on it too.
NPC: It's a lift. There's rules. # emotion=smile
* [ID s4_q1_a You came down two hundred and ninety rungs for me.]
    NPC: Two hundred and eighty-nine. I jumped the last one. # emotion=happy
* [ID s4_q1_b Let her do up your chin strap.] # action
    Narrator: It takes her a good deal longer than a chin strap takes.
-
{
- way == "dance":
    Narrator: On her vest are two chalk marks. One says HERE, and so does the other. You put your hands there, bend your knees and lift.
- else:
    Narrator: She sits down at one end. You share out the potatoes until it ought to balance, take the other end and lean back.
}
Narrator: Nothing happens.
NPC: Well. I did say. # emotion=sad
Narrator: You look down. One steel toecap is standing on the ground like a parked van.
Player: Bisi, you've got your foot down.
NPC: I have not. # emotion=surprised
NPC: Oh. It does that by itself. # emotion=surprised
NPC: I'll tell anybody what I weigh. I just never let them find out. # emotion=sad
* [ID s4_q2_a Up a bit. Easy now. I've got you.]
    Narrator: She has said it to nine floors of bathtubs. She shuts her eyes, to hear what it's like from this side.
* [ID s4_q2_b Wait, and let the foot decide.] # action
    Narrator: It thinks about it. You have all evening, and you let it see that.
- Narrator: The heel comes up. Then, after some discussion, the toe.
NPC: Hold! # emotion=surprised
Narrator: You hold. Between her boots and the world there is a hand's breadth of air.
NPC: You always stop here. First time up, just off the ground, you hold it and you look. # emotion=surprised
NPC: And you listen. If anything's going to creak, it creaks now. It's called a trial lift. # emotion=smile
{
- way == "dance":
    Narrator: You listen. So does the band.
- else:
    Narrator: You listen. There is a blackbird. A potato settles.
}
NPC: Oof. # emotion=surprised
Narrator: She claps a hand over her mouth.
NPC: That was ME. I said it. I never knew it could be a nice one. # emotion=happy
* [ID s4_q3_a Anything creaking?]
    NPC: Not a thing. Take me up. # emotion=flirty
* [ID s4_q3_b You're doing lovely.]
    NPC: Oh, don't. It works. It really works. # emotion=happy
-
{
- way == "dance":
    Narrator: You straighten your knees and turn with her, once, slowly, the way a crane turns.
    Narrator: She works at sixty metres. She looks round the room as if she had never been so high.
- else:
    Narrator: You lean right back, and up she goes, until she can see over the hedge. She works at sixty metres. She says she has never been so high.
    Narrator: Then you both shuffle inwards, a hand at a time, so as not to upset it, and meet at the exact point of balance.
}
NPC: Down a bit. Bit left. And hold. # emotion=flirty
Narrator: This kiss has only four centimetres to travel, and no crosswind. She doesn't miss.
CMD # endCutscene # progressPoints=50
NPC: I've walked home from you, gorgeous, and I couldn't swear I touched the pavement.
{
- way == "dance":
    NPC: The dentist says it's his turn next. I told him you're booked.
- else:
    NPC: It's potatoes for supper. It's potatoes till Easter. I'm not complaining.
}
CMD # statusInactive=minutes:3
-> S05

=== S05 ===
CMD # statusOnline
NPC: Morning from sixty metres. It feels a bit low today.
CMD # image=photo_3
NPC: That's what I had on under the vest last night. I thought you'd want to see it without the stripes. # playerEmoji=(fire,choose_right_emoji)(hugging_face,choose_wrong_emoji)
NPC: I'd fetch you up here this minute, only I'm not allowed to lift people.
Player: I am.
NPC: Hold.
CMD # pause=2
NPC: I had a window on the hook when you said that. It's all right. It's only steamed up.
NPC: Now, business. The foreman wants his bath back. It's down for the ninth floor.
NPC: Only it's got popular. There's a man in it doing the crossword, and two waiting. So I said I'd ask the owner.
* [ID s5_q1_a Ninth floor, please. With dinner in it, and you.] # charEmoji=heart_eyes
    NPC: There's no walls up there yet. It's all sunset.
    Player: Then don't let anyone put a wall in before tonight.
    NPC: I've hung the bricks where they can't reach them.
    CMD # pause=4
    NPC: I'm in it now. Nine floors up, two cushions, soup on the taps. The whole town's put its lights on for you.
    NPC: Patricia's woken up. She's looking at the view. She'd no idea.
* [ID s5_q1_b Leave it at the stop. I want to miss some buses with you.] # charEmoji=smiling_face_with_hearts
    NPC: Oh, you old romantic. The ninth floor can have a shower.
    Player: What time do you get down?
    NPC: Early. I've told them there's a wind. There is, it's me.
    CMD # pause=4
    NPC: I'm in it now. I've got two cushions and a flask, and the number 9's been by three times.
    NPC: I waved at it, like you did. Nothing came down. I don't know how you do it.
- Player: Stay right there, gorgeous. I'll swing by.
CMD # pause=3
NPC: Oof.
CMD # statusOffline
-> END
