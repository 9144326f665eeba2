// Dry land
VAR player_name = ""
VAR character_name = ""
VAR character_name_short = ""
VAR proc = ""
VAR job = ""
VAR end = ""
-> S07

=== S07 ===
CMD # statusOnline
NPC: Wind northwest 3. Box installed.
NPC: It's the size of a bread bin. The engineer stuck it on the wall and it went "bip".
NPC: I showed it where the damp gets in. I don't know why.
Player: How many days left?
NPC: Two. So I'm in training.
NPC: I've laid the table and put the Inspector on the other chair. We do ten minutes, morning and night.
NPC: He's a hard audience. He looks at your hands.
NPC: I'd like to try with you, if you've time. You be someone at a dinner. Ask me a thing.
* [ID s7_q1_a "So, what do you do?"]
    NPC: I'm a
    NPC: I was a
    NPC: That's a brute of a question. Do people just ask that?
* [ID s7_q1_b "What's your favourite thing about the sea?"] # charEmoji=relaxed
    NPC: That it's never once waited for me to finish.
    NPC: Was that one? That felt like one.
* [ID s7_q1_c $price_1 "Has anyone told you that you have beautiful eyes?"] # charEmoji=flushed
    NPC: Dougie, once. He was looking for his glasses. # fillBar=choose_paid_price_1
    NPC: They're set for distance, mind. I've had them on nothing nearer than a mile, bar a puffin.
    Player: Then start with me. As near as you like.
    NPC: I'd begin at arm's length, I think, and take you in a bit at a time, like a coast.
    NPC: I'd never get that out with you sat there.
- NPC: It's the gap that does it. I say a thing, and there's a gap, and I hear the fork.
NPC: With the lamp there's meant to be gaps. It's mostly gaps.
NPC: Mine's one flash in ten seconds. That's how they know it's me. It's called the character of the light.
Player: So the dark bit is part of it?
NPC: The dark bit's nine tenths of it. Leave it on all the time and it's just somebody's kitchen.
NPC: I see what you've done there. # playerEmoji=(smirk,choose_right_emoji)(blub,choose_wrong_emoji)
NPC: We'll need a procedure, for when I stop. Because I will.
* [ID s7_q2_a I'll just wait. As long as it takes.] # charEmoji=heart
    ~ proc = "wait"
    NPC: It was four minutes last time.
    NPC: You'd want to bring a book. But all right.
* [ID s7_q2_b Tap it on the table. I'll learn Morse.] # charEmoji=star_face
    ~ proc = "tap"
    NPC: You'd learn it? It's a fortnight's work.
    NPC: Start with E. I'm told I respond well to it.
* [ID s7_q2_c I'll talk nonsense until you're back.] # charEmoji=joy
    ~ proc = "talk"
    NPC: Like Callum. But you'd hand it back after?
    NPC: Then aye.
- NPC: There's the matter of what I'm for, as well. The Board's given me a choice.
NPC: There's a light going at Far Skerry. Forty miles out, no box, no signal. Not even with a colander.
NPC: Or the harbour wants someone to mind the pier lights and take coach parties up the Rock on Saturdays.
NPC: With talking.
NPC: A month ago I'd have swum to Far Skerry.
* [ID s7_q3_a Take the harbour. I want you near.] # charEmoji=heart
    ~ job = "near"
    NPC: That's plain. That's a fixed white light, that is.
* [ID s7_q3_b Choose what you'd want if you weren't scared.]
    ~ job = "free"
    NPC: That's a man I've not consulted much.
    NPC: He says he'd like a bath and to see the baby.
* [ID s7_q3_c I could learn to row forty miles.] # charEmoji=joy
    ~ job = "row"
    NPC: You could not. But I'd watch for you, and that's no life for either of us.
- NPC: I'll give them my answer on the quay.
NPC: I've finished the jigsaw, by the way. There was a piece missing. It made no difference.
// Spoken: Last entry. Lamp lit at six forty. All well. I came here so that nobody would be waiting on me to speak. And now somebody is, and I find I am in a hurry. Keeper going ashore.
CMD # audio_message=finn_says_last_log
NPC: I've packed. It's one bag and a colander. I thought there'd be more to show for it.
NPC: I went round and thanked the stairs.
Player: All of them?
NPC: Not 87. We've had our differences.
NPC: The Inspector's foot is better. It's been better since July, I think. He's been putting it on for me.
NPC: He's left, just now, while I was telling you. Didn't look round.
* [ID s7_q4_a He knew you'd be all right.] # charEmoji=pleading_face
    NPC: Or he was hungry. It's hard to tell with the face.
* [ID s7_q4_b His work here was done.] # charEmoji=sunglasses
    NPC: He was sick on the box first. I took it as a tribute.
- NPC: Friday, then. I've booked the Lantern. A table, with two sides. # playerEmoji=(four_leaf_clover,choose_right_emoji)(heart,choose_wrong_emoji)
CMD # statusInactive=minutes:10
-> S08

=== S08 ===
CMD # statusOnline
NPC: Ashore.
NPC: The ground's very rude. It doesn't give at all.
NPC: They were all on the quay. Nobody said a word. Morag had told them not to crowd me.
NPC: Forty people, all looking carefully at something else.
NPC: Then they got out torches and did "E".
Player: Oh, Finn.
NPC: I'd to sit on the bench with the arm missing.
NPC: I got the wedding jacket out of the sea chest. It didn't survive. This is what was under it.
CMD # image=photo_3
NPC: There's still icing on the back of the bow tie. I've a jumper on over it all, for courage. # playerEmoji=(heart_eyes,choose_right_emoji)(joy,choose_wrong_emoji)
NPC: I've been in to see the table, and come out again. Before I go back in I'd like a bearing, so I don't steer for the wrong thing again.
NPC: What am I coming in to?
* [ID s8_q1_a Someone who's in love with you.] # charEmoji=heart
    ~ end = "love"
    NPC: Received.
    NPC: Received, received, received.
* [ID s8_q1_b A first date. We'll take it at your speed.] # charEmoji=blush
    ~ end = "slow"
    NPC: That's about four knots. You'll see a lot of scenery.
* [ID s8_q1_c The best friend you'll ever have on dry land.] # charEmoji=hugging_face
    ~ end = "friends"
    NPC: That's a good harbour. I'll be glad of it.
-
-> FINN_TWO_SIDES

=== FINN_TWO_SIDES ===
CMD # startCutscene # cutscene_id=finn_two_sides
CMD # changeBG=restaurant # duration=1
CMD # showNPC # emotion=smile
Narrator: He comes in by the door, which he glances at with some pride, and crosses the carpet as though it might heel over.
NPC: Hello. You're very near. # emotion=smile
Narrator: He sits. He moves the candle two inches so that it lines up with you.
NPC: I told the Board the harbour. I start Saturday. Thirty visitors and a worksheet. # emotion=smile
{
- job == "near":
    NPC: You said you wanted me near. I've a room over the net shed. It's four hundred yards. I paced it. # emotion=flirty
- job == "free":
    NPC: I asked the fellow who isn't scared, like you said. He'd already filled in the form. # emotion=smile
- job == "row":
    NPC: It was that or have you drown in a rowing boat. # emotion=happy
}
NPC: Now. I've something prepared. It's only the one card. # emotion=smile
Narrator: He takes it out. He taps his glass, from habit, and the whole restaurant turns round.
NPC: {player_name} is. # emotion=surprised
Narrator: Nothing. His ears go red, then white. At the next table, somebody's fork touches a plate.
Narrator: His eyes slide toward the wall, looking for the place where it lifts up.
{
- proc == "wait":
    Narrator: You wait. You put your chin on your hand, as if there were nowhere nicer than the middle of this sentence.
- proc == "tap":
    Narrator: You put one finger on the tablecloth and tap once. E. Go on.
- proc == "talk":
    Narrator: You tell the room, at some length, what you know about rope. Then you stop, and hand it back.
}
Narrator: Far out in the window, the light on Gannet Rock comes round. He counts it. Eight. Nine. Ten.
NPC: Is the first one that ever answered what I actually said. # emotion=smile
NPC: I was five months talking to a thing that couldn't hear me, because it was safe. And you walked down there in the cold. # emotion=smile
NPC: And it's much worse, being heard. It's terrifying. I'd not go back for anything. # emotion=happy
Narrator: He turns the card over. There is nothing on the other side.
NPC: That's the end. I got to the end. # emotion=surprised
* [ID s8_q2_a Start the applause.] # action
    NPC: Don't. Oh, they've all joined in. There's a man standing up. # emotion=happy
* [ID s8_q2_b Eee.]
    NPC: That's what I fell for the first time. # emotion=happy
* [ID s8_q2_c $price_2 Lean across both sides of the table and kiss him.] # action
    NPC: Visibility nil. No complaints. # emotion=flirty
    Narrator: He opens his mouth to go on. Behind him a fork touches a plate. He doesn't look at the wall.
    NPC: The words have gone again. I think you had them last. # emotion=flirty
    Narrator: You go back and look. You are thorough. The light on Gannet Rock comes round three times.
-
{
- end == "love":
    NPC: I love you. That wasn't on the card. I just had it on me. # emotion=flirty
- end == "slow":
    NPC: Four knots, then. I know some lovely slow ways round. # emotion=smile
- end == "friends":
    NPC: I've a friend on dry land. I'll be wanting you on Saturdays, for the worksheet. # emotion=happy
}
Narrator: The waiter arrives, and says that the special is haddock.
NPC: I couldn't. We were close. # emotion=sad
CMD # endCutscene # progressPoints=100
NPC: Dined with you. Wind none. Bed stationary.
NPC: I can see her from the window, going round without me. She's doing fine.
NPC: Five bars of signal here. I don't know what to do with them all.
NPC: I've kept the colander.
NPC: Goodnight from four hundred yards. Outlook: good. # playerEmoji=(heart,choose_right_emoji)(sleeping,choose_wrong_emoji)
CMD # statusInactive=minutes:12
-> S09

=== S09 ===
CMD # statusOnline
NPC: Wind southwest 2. Baby, seven pounds.
NPC: She's called Morag Jean Haddock Munro. I was not consulted on the third one.
Player: How was the speech?
NPC: All ten cards, and one for her. I stopped twice. Folk just had a drink till I came back.
NPC: The callback got a laugh. Two years late, but it landed.
NPC: Nothing fell on the cake. There was some disappointment. # playerEmoji=(tada,choose_right_emoji)(joy,choose_wrong_emoji)
NPC: I've the keys to the Rock for the night. The box needs dusting, and that's a job for two.
// Spoken: I have fixed the second verse. I would like to say it to you at the top of the stairs, with the light going round, and nobody reading it out to a queue. Bring a warm coat. Or don't, and have mine.
CMD # audio_message=finn_says_gannet
* [ID s9_q1_a I'll bring the chips.] # charEmoji=yum
    NPC: Get them from behind, so it doesn't see you.
* [ID s9_q1_b All 114 stairs?] # charEmoji=sweat_smile
    NPC: There's a landing at 60 with a view of a pipe.
-
-> FINN_THE_ROCK

=== FINN_THE_ROCK ===
CMD # startCutscene # cutscene_id=finn_the_rock
CMD # changeBG=lighthouse # duration=1
CMD # showNPC # emotion=happy
Narrator: Dougie drops you at the steps. He says, "Finn," and Finn says, "Dougie, how's your mother's hip?" and Dougie nearly falls in.
NPC: I do that now. I can't stop. I know about everybody's hips. # emotion=happy
Narrator: At the top the wind drops. The whole town is laid out along the water, with one red fish at the end of it.
NPC: There's the bench. There's your window. I'd the bearing before I knew whose it was. # emotion=smile
Player: I never did hear that poem.
NPC: "The gannet is a quiet bird. He keeps himself apart." # emotion=smile
NPC: "He hangs about above the sea and cannot seem to start." # emotion=smile
NPC: That's the first verse. The second used to be about his feet. # emotion=sad
NPC: "And then he folds up all he has, and drops, and doesn't miss." # emotion=smile
NPC: "I used to wonder how he dared. I think it was like this." # emotion=flirty
* [ID s9_q2_a It's not really about a gannet.]
    NPC: It's a wee bit about a gannet. # emotion=happy
* [ID s9_q2_b Take his hand and say nothing for ten seconds.] # action
    NPC: That's my character exactly. # emotion=smile
- Narrator: Across the water, the haddock goes off, and on, and off.
NPC: She's got the telescope. She says, "WELL?" # emotion=surprised
Narrator: He picks up the lamp, thinks, and puts it down again.
NPC: No. That one's ours. # emotion=happy
Narrator: Something small and upright lands on the rail, with a smaller one behind it, and inspects you both.
CMD # endCutscene # progressPoints=50
NPC: Our day out, for the log.
NPC: Two on the Rock, and two puffins.
{
- end == "love":
    NPC: Keeper in love. Steady, no change expected.
- end == "slow":
    NPC: Making four knots, in good company. No wish to arrive.
- end == "friends":
    NPC: One friend, all weathers.
}
NPC: Five o'clock tomorrow? I've a new topic. # playerEmoji=(heart,choose_right_emoji)(grin,choose_wrong_emoji)
Player: Is it rope?
NPC: It's a bit rope.
CMD # statusOffline
-> END
