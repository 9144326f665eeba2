// The ninth of May
VAR player_name = ""
VAR character_name = ""
VAR character_name_short = ""
VAR try = ""
VAR drill = ""
VAR dare = ""
VAR go = ""
-> S04

=== S04 ===
CMD # statusOnline
NPC: i have spent three nights trying to make the same mistake twice
NPC: it's really hard. i keep doing it right
Player: What did you do on the ninth of May?
NPC: no idea. that's the thing. the page was wet and i just did what my hands thought
NPC: i've got a list of what was different that night
NPC: one, it rained. two, i had hiccups. three, i couldn't read how much salt
* [ID s4_q1_a Try the hiccups.] # charEmoji=joy
    ~ try = "hiccups"
    NPC: drank a fizzy water upside down. nothing. three paws and a damp collar
* [ID s4_q1_b It's the salt.] # charEmoji=face_with_monocle
    ~ try = "salt"
    NPC: it can't be the salt. the book says 9 grams
    NPC: it's underlined
* [ID s4_q1_c Maybe it's that you weren't reading.] # charEmoji=blub
    ~ try = "hands"
    NPC: don't be wise at me this early
- NPC: i mean i've always thought 9 grams was a bit low
NPC: not wrong. just a bit. you know. wrong
Player: Always?
NPC: since my first night
* [ID s4_q2_a Six years, and you never said?] # charEmoji=person_facepalming
    NPC: it never came up
    NPC: it came up nightly. but i didn't bring it
* [ID s4_q2_b How much would you put in?] # charEmoji=eyes
    NPC: twelve
    NPC: wow that came out fast
- NPC: but it's her book. it was her father's. it's got a war in it
NPC: you don't walk into a cathedral and say three grams more salt # playerEmoji=(pray,choose_right_emoji)(face_with_rolling_eyes,choose_wrong_emoji)
Player: What do you actually like, Noah? Anything.
NPC: oh i'm easy
* [ID s4_q3_a That's not an answer. Tea or coffee?]
    ~ drill = "hard"
    NPC: whatever you're making
    NPC: ...
    NPC: tea. i hate coffee. people have been bringing me it for years
* [ID s4_q3_b No rush. I'll wait.] # charEmoji=relaxed
    ~ drill = "soft"
    NPC: nobody's ever left a gap there before
    NPC: tea. i think i hate coffee. huh
* [ID s4_q3_c $price_1 I'll start. I like you. Your turn.] # charEmoji=heart_eyes
    ~ drill = "bold"
    NPC: you can't just START with that # fillBar=choose_paid_price_1
    NPC: i like you too. i was going to mention it in about six years
    Player: What do you like, exactly?
    NPC: there's a bit at four when the whole street's dark and then my phone lights up. that. i like it more than butter
    NPC: and tea. i hate coffee. that's four things, i feel dizzy
- NPC: that was horrible. do another one
Player: Favourite thing you bake.
NPC: it's not on the shelves
NPC: there's a bun. i make one at about 2am out of scraps and eat it over the bin
NPC: burnt orange, cardamom, black pepper. it looks like a knot in a rope
// Spoken: You take the orange a bit past where you should. Right up to where you think you've ruined it. And then you wait five more seconds. That's the whole secret.
CMD # audio_message=noah_says_bun
NPC: nobody's ever had one
* [ID s4_q4_a Put it on the tray tonight.] # charEmoji=fire
    ~ dare = "bun"
    NPC: on THE tray
    NPC: with the real food
* [ID s4_q4_b Start small. Twelve grams.] # charEmoji=positive
    ~ dare = "salt"
    NPC: three grams of mutiny
    NPC: ok. and maybe the bun just near the tray. as a bystander
- NPC: my hands have gone cold. that's good for pastry at least
NPC: if you don't hear from me i've moved to another country and am living as neil # playerEmoji=(four_leaf_clover,choose_right_emoji)(joy,choose_wrong_emoji)
CMD # statusInactive=minutes:5
-> S05

=== S05 ===
CMD # statusOnline
NPC: are you there
NPC: can i ring. i don't want to type it, it'll look true
Player: Ring me.
-> NOAH_NO_PAWS

=== NOAH_NO_PAWS ===
CMD # startCutscene # cutscene_id=noah_no_paws # type=cutscene_call_start
CMD # changeBG=bakery # duration=1
CMD # showNPC # emotion=sad
Narrator: The picture swings past a ceiling and settles on Noah. He is sitting on a sack.
{
- dare == "bun":
    NPC: I put the bun right in the middle. I did the twelve grams as well. I got carried away. # emotion=sad
- dare == "salt":
    NPC: I did the twelve grams. And the bun sort of ended up on the tray. I may have put it there. # emotion=sad
}
Player: How many paws?
NPC: None. # emotion=sad
Narrator: He turns the camera. The tray is full. One croissant has a bite out of it. Where the bun was, there is nothing at all.
NPC: Not even a one. She gave the rancid butter a two. # emotion=sad
NPC: She left the stamp behind. Just lying there. Like she'd resigned. # emotion=sad
* [ID s5_q1_a She took the whole bun, though.]
    NPC: As evidence, probably. # emotion=sad
* [ID s5_q1_b I pushed you. I'm sorry.]
    NPC: No. Don't. I liked it. For about four hours I felt like someone with a motorbike. # emotion=surprised
* [ID s5_q1_c $price_1 It's a five from me, and I haven't even tasted it.]
    NPC: That's corrupt. That's a corrupt judge. # emotion=smile
    Player: Then make it official. Get her stamp and roll up your sleeve.
    Narrator: You count and he stamps. At three he stops, from habit. You go on counting.
    Narrator: Four. Five. He turns his arm to the light, like a man with his first tattoo.
    NPC: I'm going to need a longer glove. # emotion=happy
- NPC: I've written her an apology. It's four pages. It says I had a fever. # emotion=sad
Player: Did you think it was better?
NPC: That's not really the point. # emotion=sad
Narrator: You wait. The ovens tick.
NPC: It was so much better. I had to walk round the yard. # emotion=smile
* [ID s5_q2_a Then don't apologise for it.]
    NPC: What would I do with the four pages? # emotion=surprised
* [ID s5_q2_b Apologise for the surprise, not the salt.]
    NPC: That gets it down to about a line. # emotion=smile
- NPC: My dad had opinions, you see. Enough for the house. It was just quieter if somebody didn't. # emotion=sad
NPC: I got good at it. I'm very restful. Everyone says so, usually while leaving. # emotion=smile
Narrator: A noise overhead. Not the stick. Something heavy is being dragged across a floor.
NPC: She's moving furniture. It's five in the morning. She's eighty-one. # emotion=surprised
NPC: That's the wardrobe. Is she packing? Have I made her move out? # emotion=surprised
CMD # endCutscene # type=cutscene_call_end # progressPoints=30
NPC: it stopped right after we hung up
NPC: now there's a smell coming down the stairs
NPC: it's orange
Player: Burnt orange?
NPC: not burnt enough. she's taking it off five seconds too early
NPC: she's done it again. that's the third pan
NPC: she's trying to work out my bun, {player_name} # playerEmoji=(open_mouth,choose_right_emoji)(joy,choose_wrong_emoji)
NPC: with those wrists
* [ID s5_q3_a Go up there.] # charEmoji=rocket
    ~ go = "up"
    NPC: i've never been past the ninth stair
    NPC: ok. taking a pan. for protection and because hers is too thin
* [ID s5_q3_b Shout "five more seconds" up the stairs.] # charEmoji=joy
    ~ go = "shout"
    NPC: i can't shout at agathe
    NPC: i did it
    NPC: she said "THEN COME UP AND SHOW ME"
- NPC: if i'm not back by six the rye comes out at ten past
NPC: tell neil's barber i always hated the sides
CMD # statusInactive=minutes:8
-> S06

=== S06 ===
CMD # statusOnline
NPC: alive
NPC: she's got the same kitchen as downstairs but tiny. like a doll's house for someone furious
{
- go == "up":
    NPC: i knocked and she said "you took your time". i think she meant the six years
- go == "shout":
    NPC: she had the door open before i got there. she said she didn't know i had a voice in that size
}
NPC: she'd moved the wardrobe to get at her good pan
Player: And the paws?
NPC: she said there's no stamp for that
NPC: then she said don't smile, it's unhygienic
NPC: we made a dozen buns. i did the wrists and she did the remarks
NPC: and then i said it. i said mrs brandl i think nine grams is wrong
* [ID s6_q1_a What did she do?] # charEmoji=eyes
    NPC: put down the spoon. took her glasses off
* [ID s6_q1_b I'm so proud of you.] # charEmoji=hugging_face
    NPC: wait. hold that. it gets worse
- NPC: she said "of course it's wrong. it's twelve"
NPC: she changed it. in the book. the night before i started
NPC: she UNDERLINED it
Player: Why would anyone do that?
NPC: her father did it to her. with the sugar
NPC: anyone can follow a book, she says. you leave the shop to the one who argues with it
NPC: it took her two weeks to argue
NPC: she thought i'd be a month, tops
* [ID s6_q2_a Six years of under-salted croissants.] # charEmoji=joy
    NPC: she said it's been like watching a man not notice he's on fire
    NPC: that's why the stamp. she'd run out of hints and her grandson had a farm set
* [ID s6_q2_b That's a cruel test for someone like you.] # charEmoji=pleading_face
    NPC: i said that! i was on a roll
    NPC: she thought about it and said yes. and gave me the chair with the cushion
-
{
- try == "salt":
    NPC: you said salt straight off. i should put you on the payroll
- try == "hands":
    NPC: you said it was because i wasn't reading. she said the same, with more swearing
- try == "hiccups":
    NPC: i told her about the hiccups experiment. she had to hold the table
}
Player: Wait. "Leave the shop to"?
NPC: yeah. so. that's the bad bit
NPC: she got tired of waiting. in the summer she wrote to loaf and co
NPC: the chain. the ones with the bread smell that comes out of a machine
NPC: they're coming on friday with a contract # playerEmoji=(scream,choose_right_emoji)(sad_pensive_face,choose_wrong_emoji)
NPC: i said oh. she said "is that all you have to say"
NPC: and she looked at me for ages
* [ID s6_q3_a Tell me you said you want it.]
    NPC: i'd love to tell you that
* [ID s6_q3_b Oh no. What did you say?] # charEmoji=grimacing
    NPC: you know me so well already
- NPC: i said "whatever's best for you"
NPC: i'd used it all up on the salt
* [ID s6_q4_a $price_2 Then practise on me. Ask me for something.] # charEmoji=heart
    NPC: stay on a bit. after i've stopped being interesting # fillBar=choose_paid_price_2
    NPC: and tell me about tomorrow. what you'll do. the boring bits. i never get to see a day
    Player: The bus, by the window. Then lunch on a wall in the sun.
    NPC: in the SUN
    NPC: can i have the other half of that wall one day
    NPC: that's the ask. did i do it right
* [ID s6_q4_b It isn't Friday yet.] # charEmoji=fitness
    NPC: no. it's not, is it
* [ID s6_q4_c Go to bed. Be brave tomorrow.] # charEmoji=sleeping
    NPC: that's the first plan i've liked all week
-
{
- drill == "hard":
    NPC: someone's left me a coffee. i'm going to pour it in the yard and think of you
- drill == "soft":
    NPC: thanks for leaving gaps. things keep turning up in them
- drill == "bold":
    NPC: still dizzy from the four things, by the way
}
NPC: i do want it, you know
NPC: i can say it to you. it's just got to go up nineteen stairs
CMD # statusOffline
-> END
