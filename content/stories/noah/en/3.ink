// The name on the door
VAR player_name = ""
VAR character_name = ""
VAR character_name_short = ""
VAR why = ""
VAR warm = ""
VAR sign = ""
VAR end = ""
-> S07

=== S07 ===
CMD # statusOnline
NPC: the man from loaf and co came early to measure
NPC: he's called gavin. he's lovely. that's the worst part
NPC: i held the other end of the tape
Player: Noah.
NPC: i know
NPC: he's putting a screen where the oven is. it shows a video of an oven
NPC: the dough comes frozen from a place by the airport
NPC: and he offered me a job. "heritage ambassador"
NPC: i'd stand near the bread in a hat # playerEmoji=(nauseated_face,choose_right_emoji)(joy,choose_wrong_emoji)
NPC: it's days, though. nine to five. weekends
NPC: i could have dinner when other people do. i could see you with the sun on
* [ID s7_q1_a Don't you dare do it for me.] # charEmoji=face_with_raised_eyebrow
    ~ why = "self"
    NPC: it was such a good excuse though
    NPC: i was going to be noble about it for decades
* [ID s7_q1_b I like you at four in the morning.] # charEmoji=heart
    ~ why = "night"
    NPC: oh
    NPC: that's my best time. nobody's ever seen it but you and a thief
* [ID s7_q1_c Would you be happy in the hat?]
    ~ why = "hat"
    NPC: i'd be fine in the hat
    NPC: i've just heard how often i say fine
- NPC: ok. friday at ten. that's tomorrow
NPC: i've been to the bank. i've got savings, it turns out. nothing's open when i'm awake
NPC: it's about a third of what gavin's got
NPC: so i need a speech. be agathe
Player: "Well? I haven't got all day."
NPC: oh that's horrible, you're really good
NPC: dear mrs brandl. if it's no trouble, and do say
* [ID s7_q2_a Again. Without the cushions.] # charEmoji=fitness
    NPC: mrs brandl i was wondering
    NPC: mrs brandl i'd quite
    NPC: it's like trying to sneeze on purpose
* [ID s7_q2_b You're doing fine. Breathe.] # charEmoji=hugging_face
    NPC: "fine" is how i ended up holding the tape
- NPC: i did ask for something once. when i was twelve
NPC: a red bike. i'd practised. and dad explained for an hour why i meant a blue one
NPC: by the end i did sort of mean a blue one
Player: Was it a good bike?
NPC: it was a very good bike. i hated it so much
* [ID s7_q3_a She isn't your dad. She's been begging you to argue.] # charEmoji=blub
    NPC: with a paw stamp. yeah
* [ID s7_q3_b What's the worst she can say?] # charEmoji=sceptical
    NPC: "no"
    NPC: or "speak up". she'll definitely say speak up
- NPC: maybe i need a smaller one first. a warm-up
* [ID s7_q4_a Tell the barber your name.] # charEmoji=sunglasses
    ~ warm = "barber"
    NPC: but neil's one stamp off a free cut
    NPC: no. you're right. he'd have wanted it this way
* [ID s7_q4_b Tell Gavin you won't hold the tape.] # charEmoji=smiling_imp
    ~ warm = "gavin"
    NPC: he's coming back for the windows at three
    NPC: oh god. he's got a photo of his dog on it
* [ID s7_q4_c $price_1 Ask me out. Name the place, the time, everything.] # charEmoji=heart_eyes
    ~ warm = "date"
    NPC: wherever you # fillBar=choose_paid_price_1
    NPC: no
    NPC: the roof. friday. sunset. bring a jumper. i'm shaking
    Player: I'll be there. How did that feel?
    NPC: i've never asked anyone out. people have just sort of happened to me
    NPC: you're the first one i picked
- NPC: one more thing. if it goes right there's a sign to paint
NPC: i can't think about it, it feels like stealing. what would you put
* [ID s7_q5_a Keep "Brandl's". She earned it.]
    ~ sign = "keep"
    NPC: yeah. i like working under it. it's like a hat i do want
* [ID s7_q5_b "Brandl and Berg".] # charEmoji=positive
    ~ sign = "both"
    NPC: sounds like we sell pianos. i love it
* [ID s7_q5_c "The Left Paw".] # charEmoji=joy
    ~ sign = "paw"
    NPC: she'd kill me
    NPC: she'd be so pleased
- NPC: going to go and be difficult. wish me luck or don't, either's
NPC: no. wish me luck # playerEmoji=(four_leaf_clover,choose_right_emoji)(wink,choose_wrong_emoji)
CMD # statusInactive=minutes:10
-> S08

=== S08 ===
CMD # statusOnline
{
- warm == "barber":
    NPC: told the barber. he said "then who's neil?" we both had a moment
- warm == "gavin":
    NPC: told gavin no. he said "no worries!" and hooked it on a nail. it was that easy. i'm livid
- warm == "date":
    NPC: i've been saying "bring a jumper" to myself all night like a war cry
}
NPC: then it was ten o'clock
NPC: not telling you on here. roof of the bakery, there's a ladder in the yard
NPC: i've put on a jacket. look
CMD # image=photo_3
NPC: first time it's been to anything that wasn't a funeral # playerEmoji=(heart_eyes,choose_right_emoji)(ok_hand_sign,choose_wrong_emoji)
NPC: last night i did the whole bake like it was the last one
NPC: said goodbye to the mixer. told the sourdough it wasn't its fault
NPC: and at ten past four i went down the cellar as usual and just stood there so she could have her croissant
Player: How many paws?
NPC: she didn't take one
NPC: 48. it looked so wrong. like a mouth with too many teeth
NPC: before you come up. i'm asking things now so i'm asking
NPC: what am i to you? real answer. i can take it, i've had a nap
* [ID s8_q1_a The person I want to wake up to. At whatever hour.] # charEmoji=heart
    ~ end = "love"
    NPC: i've read that four times. it's still warm
* [ID s8_q1_b Something good that's still rising.] # charEmoji=blush
    ~ end = "slow"
    NPC: slow prove. best flavour. i know all about that
* [ID s8_q1_c My dearest friend with an oven.] # charEmoji=hugging_face
    ~ end = "friends"
    NPC: i'll take that. i'll take that and tell the sourdough
-
-> NOAH_THE_ROOF

=== NOAH_THE_ROOF ===
CMD # startCutscene # cutscene_id=noah_the_roof
CMD # changeBG=rooftop # duration=1
CMD # showNPC # emotion=smile
Narrator: Someone has strung up the Christmas lights from the shop window. There is a teapot on the chimney, keeping warm in his jacket.
NPC: Mind the gutter. Hello. Sit there, it's over the oven, the tiles are warm. # emotion=smile
Player: Tell me.
NPC: Gavin had the pen out. She had her glasses on. And I was standing there holding the biscuits. # emotion=sad
NPC: And I'd forgotten the speech. All of it. I thought, well, that's that, I'll look all right in the hat. # emotion=sad
NPC: Then he picked up one of my croissants and said they'd be able to match it. # emotion=surprised
* [ID s8_q2_a Oh, Gavin.]
    NPC: I know. Poor man. He had no idea he'd trodden on anything. # emotion=happy
* [ID s8_q2_b And you said?]
    NPC: It just came up. Like a hiccup. # emotion=happy
- NPC: I said, "No, you won't." And then I said, "I want it. I want the shop. It's mine, I've been here every night." # emotion=happy
NPC: And then I said, "And the radio stays up." I don't know where that came from. # emotion=surprised
Narrator: He pours the tea. His hand is still not quite steady.
NPC: She let it go quiet for about a year. Then she asked what I could pay, and I told her, and she laughed till she coughed. # emotion=smile
NPC: Then she said, "And one croissant a night, for life." And she shook my hand. With the bad wrist. # emotion=happy
Player: And the contract?
NPC: Gavin's her godson. He sells carpets. The tape measure was the only real thing about him. # emotion=surprised
* [ID s8_q3_a That terrible, wonderful woman.]
    NPC: She said she was eighty-one and couldn't wait for me to do it at my own speed. # emotion=happy
* [ID s8_q3_b Are you angry?]
    NPC: Furious. I told her so. She said it was like hearing a baby's first word. # emotion=happy
-
{
- sign == "keep":
    NPC: The sign stays. I said I wanted it to. She had to go and look at something in the pantry. # emotion=smile
- sign == "both":
    NPC: It's going to say Brandl and Berg. She wanted my half smaller. I argued. # emotion=smile
- sign == "paw":
    NPC: It's going to be The Left Paw. She's lending the stamp to the sign painter. # emotion=happy
}
Narrator: He unfolds a napkin. In it is something dark and glossy, like a knot in a rope.
NPC: First one that's ever been on purpose for somebody. # emotion=smile
* [ID s8_q4_a Take a bite, and take your time.] # action
    NPC: Don't tell me. No, do. No, I can see. That's a five. # emotion=happy
* [ID s8_q4_b It needs more salt.]
    NPC: It does not. # emotion=surprised
    NPC: Oh, that was a test. I passed. It does NOT. # emotion=happy
* [ID s8_q4_c $price_2 Kiss him first. The bun can wait.] # action
    NPC: It can't, actually, it's best warm. # emotion=surprised
    Narrator: He tastes of burnt orange and black pepper. Somebody has been testing.
    NPC: No. It can wait. It can go stone cold. # emotion=flirty
    Narrator: Under the tiles, a stick knocks on a ceiling. You both hold still and count. Five.
    NPC: She's never given anyone a five. # emotion=happy
-
{
- end == "love":
    NPC: I want you at the end of my day and the start of yours. That's not me going along with it. I thought of it first. # emotion=flirty
- end == "slow":
    NPC: No rush, then. But so you know, I've got a preference. It's you. I have those now. # emotion=smile
- end == "friends":
    NPC: There's a stool by the oven with your name on it. I mean that literally. I had paint left. # emotion=happy
}
Narrator: The last of the light goes. He yawns, enormously, and gets ready for work.
CMD # endCutscene # progressPoints=100
{
- why == "self":
    NPC: glad you wouldn't let me blame you. it's nicer when it's my fault
- why == "night":
    NPC: it's four in the morning and i'm at my best. just so you know it's going on
- why == "hat":
    NPC: gavin let me keep the hat. it's from a fancy dress shop. i should've spotted that
}
NPC: 48 in the oven
NPC: 47 by morning. wouldn't have it any other way
CMD # statusInactive=minutes:12
-> S09

=== S09 ===
CMD # statusOnline
NPC: first week of being the boss
NPC: i've given myself a warning about the singing
NPC: the bun sold out by 8 every day. a man asked what it's called and i panicked and said neil
NPC: so people are queueing up and asking for two neils
Player: He lives on.
NPC: anyway. i've done something drastic
NPC: i've shut on mondays # playerEmoji=(scream,choose_right_emoji)(tada,choose_wrong_emoji)
NPC: i've got a whole morning. the actual one, with the dew
// Spoken: I'm awake, and it's light, and I've got nowhere to be. And the first thing I thought was, I want to see what you look like at breakfast. So. Come and show me.
CMD # audio_message=noah_says_monday
NPC: i've hired someone, did i say. she's called dot. very polite. agrees with everything
NPC: so last night i changed the sugar in the book
NPC: and underlined it
* [ID s9_q1_a Noah Berg, you didn't.] # charEmoji=scream
    NPC: i lasted ten minutes and then told her. it stops with me
* [ID s9_q1_b How long did she take?] # charEmoji=eyes
    NPC: didn't get the chance. i confessed before she'd got her coat off. it stops with me
- NPC: i want to go to the beach. i don't want to hear other suggestions
* [ID s9_q2_a Yes, chef.] # charEmoji=sunglasses
    NPC: oh i don't like that. do it again
* [ID s9_q2_b What about the park?] # charEmoji=smiling_imp
    NPC: no
    NPC: was that ok? the park's nice too. no. beach
-
-> NOAH_MONDAY

=== NOAH_MONDAY ===
CMD # startCutscene # cutscene_id=noah_monday
CMD # changeBG=beach # duration=1
CMD # showNPC # emotion=happy
Narrator: He is standing at the edge of the sea with his trousers rolled up, squinting like something dug out of a burrow.
NPC: Has it always been this colour? Does everyone know? # emotion=happy
Narrator: He has brought a basket, a flask, and a paper bag with a cocoa smudge on it.
NPC: She comes down at ten past four, still. But I don't go to the cellar now. We have it together. # emotion=smile
NPC: She doesn't say anything. I don't say anything. It's completely different. # emotion=smile
Player: What's in the bag?
NPC: She sent it for you. I was told not to look, and I've decided, independently, not to. # emotion=surprised
Narrator: Inside is a card. It says "For the one who kept him up." Underneath are four paw prints.
* [ID s9_q3_a Only four?]
    NPC: Four on a first go! I'm sick with envy. # emotion=happy
* [ID s9_q3_b I'll argue with her about the fifth.]
    NPC: That's how you get it. You'll be running the place in a month. # emotion=happy
- Narrator: You eat on the sand. A gull takes the last croissant and leaves real footprints.
NPC: Both feet. Look at that. An honest thief. # emotion=smile
Narrator: Somewhere in the middle of a sentence about rye, he falls asleep on your shoulder.
CMD # endCutscene # progressPoints=50
NPC: sorry about your arm. best beach i ever slept through
NPC: and sorry about the one red side of my face
{
- end == "love":
    NPC: i love you. that's not a three. there's no stamp for it
- end == "slow":
    NPC: same time next monday. and the one after. i'm just going to keep saying mondays
- end == "friends":
    NPC: your stool's getting cold. come and be rude about my rye
}
NPC: morning, {player_name} # playerEmoji=(heart,choose_right_emoji)(coffee,choose_wrong_emoji)
CMD # statusOffline
-> END
