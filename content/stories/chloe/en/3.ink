// The hard room
VAR player_name = ""
VAR character_name = ""
VAR character_name_short = ""
VAR view = ""
VAR how = ""
VAR caught = ""
VAR end = ""
-> S07

=== S07 ===
CMD # statusOnline
NPC: Progress report! It's sixty puzzles.
NPC: But they're all very sincere.
Player: Chloe.
NPC: Hear me out. The Alhambra's dark on Mondays, and the magician owes me for a trapdoor.
NPC: You start in the cloakroom, in a sack.
NPC: There's a bit with mirrors, a bit with a live goose, and a bit where you learn some Hungarian.
NPC: And at the end, if you've done it all right, the seat numbers spell out a thing I want to tell you.
* [ID s7_q1_a How long would it take me?] # charEmoji=watch
    NPC: A good team, nine hours.
* [ID s7_q1_b Does Bea know about this?] # charEmoji=face_with_raised_eyebrow
    NPC: Bea has taken back two of my fish.
- NPC: I know what it looks like. But this is different from the reference.
NPC: That was hiding. This is wrapping.
NPC: Isn't it?
NPC: It's the only thing I'm good at. If I like someone I want to give them the best thing I've got.
* [ID s7_q2_a I love your puzzles. I just don't want to have to earn it.] # charEmoji=pleading_face
    ~ view = "earn"
    NPC: Oh.
    NPC: I never thought of it as a toll. I thought of it as a long hug with stages.
* [ID s7_q2_b Bring on the goose. But tell me the ending first.] # charEmoji=joy
    ~ view = "first"
    NPC: Tell you FIRST? Then why would you do the room?
    NPC: For fun. You'd do it for fun. With me. Oh, that's twisted.
* [ID s7_q2_c What happens if I get one wrong?]
    ~ view = "wrong"
    NPC: Then you'd never find out, and it'd be nobody's fault.
    NPC: Ah. There it is. That's hiding with a bow on.
- NPC: I do see it, you know. It's like watching myself reach for a biscuit.
NPC: Let me ask you some design questions. Purely for calibration.
NPC: When someone likes you, how do you want to find out?
* [ID s7_q3_a To my face.] # charEmoji=sunglasses
    ~ how = "face"
    NPC: With the eyes and everything. Right. Barbaric.
* [ID s7_q3_b In writing, so I can keep it.] # charEmoji=books
    ~ how = "note"
    NPC: Paper! I can do paper. Paper doesn't look at you.
* [ID s7_q3_c Quietly, side by side, looking at something else.] # charEmoji=relaxed
    ~ how = "side"
    NPC: Like spies. Or people in cars. There's a whole genre!
- NPC: And on a scale of one to ten, how attached are you to the goose?
Player: Zero.
NPC: He's paid for, is the thing.
NPC: I've never told anybody first. Did you know that? I've had three relationships and I deduced all of them.
NPC: One I only found out about afterwards.
* [ID s7_q4_a You asked Bea, and survived the no.] # charEmoji=fitness
    NPC: Four seconds and a bun.
    NPC: This would be a longer four seconds.
* [ID s7_q4_b You don't have to do this at all.] # charEmoji=hugging_face
    NPC: I know. That's the worst thing about you. You keep leaving the fire exit open.
* [ID s7_q4_c $price_1 I'm nervous too. My heart goes whenever you write.] # charEmoji=flushed
    NPC: It DOES? That helps enormously. Please keep suffering. What's it afraid of? # fillBar=choose_paid_price_1
    Player: That you'll look at me the way you look at a lock.
    NPC: How do I look at a lock?
    Player: As if dinner could wait.
    NPC: I've had your picture over my workbench since the octopus. I told Bea it was there for scale.
    NPC: I've missed eleven dinners.
- NPC: Can I run the safety briefing past you? Every room has one.
NPC: "If at any point you feel overwhelmed, wave at the camera and someone will let you out."
NPC: I've said that four thousand times. I've just realised nobody's ever said it to me.
* [ID s7_q5_a If you feel overwhelmed, wave. I'll let you out.] # charEmoji=heart
    NPC: I'm waving now, a bit. Just to test the system.
* [ID s7_q5_b Nothing in the room needs force.] # charEmoji=wink
    NPC: That's the second line! You KNOW the briefing!
    NPC: Oh, that one's quite wise, isn't it.
- Player: And no climbing on the furniture.
NPC: No promises.
NPC: I'm going to go and make some cuts.
NPC: Every puzzle has to justify itself. I'll be ruthless.
NPC: I might get it down to fifty-five. # playerEmoji=(fitness,choose_right_emoji)(face_with_rolling_eyes,choose_wrong_emoji)
NPC: Monday. Seven. Stage door. It's a push.
CMD # statusInactive=minutes:10
-> S08

=== S08 ===
CMD # statusOnline
NPC: So, I've made some cuts.
NPC: There's a dress, which I didn't plan.
NPC: Also I've been sick, a bit.
NPC: You should come now.
CMD # image=photo_3
NPC: Found it in Wardrobe. It was last worn by someone who gets sawn in half. # playerEmoji=(heart_eyes,choose_right_emoji)(star_face,choose_wrong_emoji)
* [ID s8_q1_a I read that down, you know.] # charEmoji=wink
    ~ caught = "yes"
    NPC: Read WHAT down?
    NPC: Oh my god. I didn't even do that on purpose. It's coming out of my pores.
* [ID s8_q1_b I want to see you. I'm outside.] # charEmoji=blush
    ~ caught = "no"
    NPC: Thank you. That's a plain sentence. Have a fish.
- NPC: Bea came to the dress rehearsal. She got as far as the sack.
NPC: Then she sat in it and asked what I'd do if you said yes.
NPC: I hadn't designed that part. The plans just stop. There's a drawing of a door and then the edge of the paper.
Player: What did you tell her?
NPC: I said I supposed we'd have a sandwich.
NPC: She said that's pretty much all it is, for years and years, and it's brilliant.
NPC: One thing first. Bea says I have to let you choose the door, and I have to not rig it.
NPC: So what are you hoping is in there? Say the true one.
* [ID s8_q2_a I'm hoping you love me, because I love you.] # charEmoji=heart
    ~ end = "love"
    NPC: SPOILERS
    NPC: Oh. Oh, come in, come in, hurry up.
* [ID s8_q2_b The start of something. No timer.] # charEmoji=relaxed
    ~ end = "slow"
    NPC: A room with no timer. That's just a room.
    NPC: That's a living room. Oh, THAT'S why they call it that.
* [ID s8_q2_c My partner in crime, for good.] # charEmoji=grin
    ~ end = "friends"
    NPC: That's a real ending. That's not the consolation ending, I want that known.
-
-> CHLOE_ONE_ROOM

=== CHLOE_ONE_ROOM ===
CMD # startCutscene # cutscene_id=chloe_one_room
CMD # changeBG=theatre # duration=1
CMD # showNPC # emotion=smile
Narrator: The stage door is a push. There is no sack. You follow a line of tape through the dark, past a goose asleep in a crate.
Narrator: The stage is bare. In the middle of it stands Chloe, in the yellow coat after all, holding nothing.
NPC: Welcome to my new room. Please don't climb on anything. There's nothing to climb on. # emotion=smile
Player: How many puzzles are there?
NPC: I got it down to twelve. Then three. Then I had one really beautiful one, with a music box. # emotion=sad
NPC: And I thought, what if that's the one you don't get? # emotion=sad
NPC: And I found I'd rather be told no than not be found. So. # emotion=smile
{
- how == "face":
    Narrator: She walks up until she is much too close, and looks straight at you, like someone about to jump off a high board.
- how == "note":
    Narrator: She hands you a postcard. It is written across. Then she reads it aloud anyway, in case.
- how == "side":
    Narrator: She sits on the edge of the stage and pats the boards. You both look out at nine hundred empty seats.
}
{
- end == "love":
    NPC: I love you. I have since the mat. # emotion=sad
- end == "slow":
    NPC: I like you more than anyone. I want to keep finding out how much. # emotion=sad
- end == "friends":
    NPC: You're my favourite person, and I want you around for ever. # emotion=sad
}
NPC: Please stay. # emotion=surprised
Narrator: It is very quiet. Her lips are moving slightly. She is counting to four.
* [ID s8_q3_a I'm staying.]
    NPC: Is that all of it? There's no second part? # emotion=surprised
    NPC: There's no second part. # emotion=happy
* [ID s8_q3_b The code is 1234.]
    NPC: That means yes. That means it's exactly what it looks like. # emotion=surprised
    NPC: You put it in CODE for me. # emotion=happy
* [ID s8_q3_c $price_2 Kiss her before she gets to three.] # action
    Narrator: She had got as far as two. She can't think what comes next.
    NPC: I'd braced for four. What do I do with the other two? # emotion=flirty
    Narrator: You spend them in the same way. They go a good deal further than she had expected.
    NPC: That's not going on the board. The board's for people who want to get out. # emotion=happy
- NPC: My legs have gone. Is that normal? Do you all go about like this, with everything just said? # emotion=happy
Player: Most of us are worse at it than you.
NPC: Really? Then what have you all been DOING? # emotion=surprised
Narrator: Somewhere overhead, a cannon she forgot to cut fires twenty kilos of feathers.
NPC: That was for puzzle sixty. # emotion=sad
Narrator: The goose wakes up.
* [ID s8_q4_a Run for it.] # action
    NPC: Fire exit! Fire exit! I've always wanted to try it! # emotion=happy
* [ID s8_q4_b Stand your ground.] # action
    NPC: You're so brave. He's behind you. Fire exit! # emotion=happy
- Narrator: She takes your hand and the two of you leave by the easy way.
CMD # endCutscene # progressPoints=100
NPC: Back from our stage. Found a feather in my ear.
{
- view == "earn":
    NPC: You said you didn't want to earn it. You didn't. It was just lying there with your name on.
- view == "first":
    NPC: You wanted the ending first. You've had it. The other fifty-nine are available on request.
- view == "wrong":
    NPC: You asked what happens if you get one wrong. Nothing. That's the new design. Nothing happens, I'm still here.
}
{
- caught == "yes":
    NPC: And I said it down AND across in one night. Bea's given me the big fish.
- caught == "no":
    NPC: Scroll up to just before the dress and read down, by the way. I didn't even mean to. Bea's given me the big fish.
}
NPC: Goodnight. That means goodnight. # playerEmoji=(heart,choose_right_emoji)(sleeping,choose_wrong_emoji)
CMD # statusInactive=minutes:12
-> S09

=== S09 ===
CMD # statusOnline
NPC: Emergency. I found the eleventh pocket.
Player: In the yellow coat?
NPC: It's INSIDE the seventh. Four years I've had this coat.
NPC: There's a hood in it. And some money, and a note in my own writing.
NPC: It says "Well done. Take someone nice out."
NPC: I don't remember writing it. Past me was a lonely, optimistic woman. # playerEmoji=(pleading_face,choose_right_emoji)(joy,choose_wrong_emoji)
// Spoken: I have some money and I have someone nice. I would like to take you to look at the sea and hold your hand the entire time. Even when it gets sweaty. Those are my terms.
CMD # audio_message=chloe_says_pocket
NPC: I've been through my other coats. Past me has left eight notes.
NPC: One just says "Wrong pocket, idiot."
NPC: I used to think she was the only one who'd ever get me. I feel a bit disloyal.
Player: She'd be pleased for you.
NPC: She'd want to know what you were really up to.
NPC: Anyway. Money. Someone nice. Outdoors. Now.
* [ID s9_q1_a Is this a puzzle?] # charEmoji=face_with_raised_eyebrow
    NPC: It's chips.
* [ID s9_q1_b Name the place.] # charEmoji=rocket
    NPC: The harbour. By which I mean the harbour.
-
-> CHLOE_ELEVENTH_POCKET

=== CHLOE_ELEVENTH_POCKET ===
CMD # startCutscene # cutscene_id=chloe_eleventh_pocket
CMD # changeBG=harbour # duration=1
CMD # showNPC # emotion=happy
Narrator: Sunset. She is sitting on a bollard with the hood in her lap, like a cat that has come home at last.
NPC: Two chips and one pickled egg. We've got two coins left for our future. # emotion=happy
NPC: I've opened a new room, did I say? It's called Bea's Room. The key's under the mat. # emotion=smile
Player: How's the escape rate?
NPC: Four per cent! It's the hardest thing I've ever built! They take the clock apart! # emotion=surprised
NPC: The ones who get out are mostly nans. # emotion=smile
* [ID s9_q2_a I've made you a puzzle, actually.]
    NPC: You haven't. For me? Is it bad? Oh, I hope it's bad. # emotion=surprised
* [ID s9_q2_b Do you miss the hard ones?]
    NPC: I still make them. I just don't live in them. # emotion=smile
    NPC: What's that in your hand? # emotion=surprised
- Narrator: You give her a small box. On the lid is a sticky note that says OPEN THE LID.
Narrator: She looks at it for a long time. A muscle goes in her cheek. Her free hand creeps toward a hairpin.
NPC: It's the word "the" that bothers me. # emotion=sad
Player: Chloe.
Narrator: She opens the lid. Inside is a cheese sandwich, with the crusts off.
NPC: Three seconds. No hints. # emotion=happy
NPC: I know what this one means, too. It means exactly what it looks like. # emotion=flirty
Narrator: A gull makes off with the pickled egg. Neither of you reads anything into it.
CMD # endCutscene # progressPoints=50
{
- end == "love":
    NPC: I love you. Across, down and diagonally.
- end == "slow":
    NPC: Still no timer. I check sometimes, and there's just more.
- end == "friends":
    NPC: Partner. New room on Monday. I need someone to tell me where the mat goes.
}
NPC: Best day.
NPC: You know it was.
NPC: Enough now, go to sleep. # playerEmoji=(wave,choose_right_emoji)(heart,choose_wrong_emoji)
CMD # statusOffline
-> END
