// A situation in a tree
VAR player_name = ""
VAR character_name = ""
VAR character_name_short = ""
VAR note = ""
VAR kid = ""
VAR send = ""
-> S01

=== S01 ===
CMD # statusOnline
NPC: Hey! How's your evening going? Need anything?
* [ID s1_q1_a I'm fine, thanks. You?]
    NPC: Great! Never better. Just getting some air.
* [ID s1_q1_b That's a very helpful hello.] # charEmoji=grin
    NPC: It's the job. I once asked a burglar if he wanted a hand with the telly.
- NPC: Rafael. Station 4, Blue Watch. Night off.
CMD # image=photo_1
NPC: That's me on my sofa. Good sofa. Thinking about it a lot right now. # playerEmoji=(heart_eyes,choose_right_emoji)(fire,choose_wrong_emoji)
NPC: Random question, since we're chatting. Do you know much about cats?
Player: A bit. Why?
NPC: No reason. There's one I see through work.
CMD # image=cat_in_tree
NPC: That's Biscotti. Big oak, north end of Linden Park. Fourteen call-outs this year.
NPC: That's my hat. He took it in May.
NPC: Every time, I go up, he looks at me, I carry him down, he bites me, his owner gives me a flapjack.
* [ID s1_q2_a He's clearly in love with you.] # charEmoji=joy
    NPC: That's what the lads say. They've done us a joint birthday card.
* [ID s1_q2_b Great photo. It's almost taken from his level.] # charEmoji=face_with_monocle
    NPC: Thanks! Good zoom on this phone.
- NPC: So I was walking home tonight and there he was again. And I thought, why bother the station.
NPC: There was a window cleaner's ladder just there.
NPC: Anyway! Tell me about you. Any hobbies?
Player: Rafael, where are you right now?
NPC: In the park.
* [ID s1_q3_a Where in the park?] # charEmoji=face_with_raised_eyebrow
    NPC: Sort of the upper part.
* [ID s1_q3_b You're in the tree, aren't you.] # charEmoji=joy
    NPC: I'm WITH the tree.
- NPC: The window cleaner came back for his ladder. Nice guy. He had earphones in.
NPC: It's about nine metres. It's fine. It's a really good branch.
Player: And the cat?
NPC: Walked down.
NPC: Just turned round and went down the trunk, head first, like a man leaving a pub. He could ALWAYS do it.
NPC: He's sitting at the bottom now. In my hat. # playerEmoji=(joy,choose_right_emoji)(scream,choose_wrong_emoji)
* [ID s1_q4_a I'm calling the fire brigade.] # charEmoji=sos_sign
    NPC: NO. No no no. Please. Blue Watch are on.
    NPC: I'd have to move to another country. They'd put it on a mug.
* [ID s1_q4_b How long have you been up there?]
    NPC: Not long. What time did it get dark?
* [ID s1_q4_c $price_1 Is there room on that branch for two?] # charEmoji=flushed
    NPC: It's rated for one idiot, but that's the best offer I've had at this altitude. # fillBar=choose_paid_price_1
- NPC: Honestly I'm good. I'm not asking for anything. I only opened this because I'd finished the news.
NPC: I'll just wait till the window cleaner does his round again.
Player: When's that?
NPC: It's fortnightly.
NPC: Let's do a proper assessment. You be control. Ask me for resources.
* [ID s1_q5_a What have you got on you?] # charEmoji=face_with_monocle
    NPC: Half a flapjack, keys, 31% battery, and a leaflet about smoke alarms.
* [ID s1_q5_b Can you climb down?] # charEmoji=sceptical
    NPC: First four metres, easy. Then there's five with no branches. I had them cut off. To stop the cat.
- NPC: So that's the picture. Stable. No casualties.
NPC: Have you tested your smoke alarm lately, by the way? I could talk you through it.
* [ID s1_q6_a You're stuck in a tree and trying to help ME?] # charEmoji=person_facepalming
    ~ note = "call"
    NPC: It takes ten seconds and it saves lives.
* [ID s1_q6_b Go on, then. If it'll make you feel better.] # charEmoji=relaxed
    ~ note = "let"
    NPC: Press the button. Hear that? Beautiful.
    NPC: That did make me feel better. Thanks.
- NPC: Going to switch off for a bit and save battery. You go and have your evening. Don't give it a thought.
NPC: It's only spitting. # playerEmoji=(positive,choose_right_emoji)(cold_sweat,choose_wrong_emoji)
CMD # statusInactive=minutes:1
-> S02

=== S02 ===
CMD # statusOnline
NPC: 19%. Hi. You didn't have to still be there.
NPC: Bit of an update. It's now properly raining and I've eaten the flapjack.
NPC: A couple came and sat under the tree. I was going to say something, but then he started proposing.
NPC: You can't, can you? Not from above.
Player: Did she say yes?
NPC: She did! It was lovely. I cried on them a bit but they thought it was the weather.
NPC: Then a man came by with a dog, and looked right up at me, and said, "You all right, mate?"
* [ID s2_q1_a Oh, thank goodness.] # charEmoji=pray
    NPC: And I said, "Yeah, good, you?"
* [ID s2_q1_b Tell me you didn't say "Yeah, good, you?"] # charEmoji=person_facepalming
    NPC: It just comes out!
- NPC: He's having trouble with his gutters. I'm going round on Thursday.
CMD # image=photo_2
NPC: Here's me somewhere warm. I'm looking at it for morale. # playerEmoji=(heart_eyes,choose_right_emoji)(hugging_face,choose_wrong_emoji)
NPC: Can't feel my left leg, but it's not one I use for much.
Player: Why is it so hard to ask?
NPC: It's not hard. I just don't need to.
NPC: 14%.
NPC: OK. I'm the eldest of five. Dad went when I was ten and Mum did two jobs.
NPC: She used to come in at midnight and go round the beds. And she'd get to mine and say, "And you're no trouble."
NPC: She looked so relieved. It was the best bit of my day.
NPC: I did my own stitches once. Not well.
* [ID s2_q2_a You were a kid. You were allowed to be trouble.] # charEmoji=pleading_face
    ~ kid = "allowed"
    NPC: There wasn't really a slot for it. Nando had asthma.
* [ID s2_q2_b And has anyone ever got to look after you?]
    ~ kid = "ever"
    NPC: My ex tried. I had flu and she made soup, and I got up and fixed her cooker.
    NPC: She said it was like going out with a vending machine that won't take your money.
* [ID s2_q2_c $price_1 Be trouble. I'd like you to be my trouble.] # charEmoji=heart
    ~ kid = "mine"
    NPC: Nearly fell out of the tree. Which would have solved it. # fillBar=choose_paid_price_1
- NPC: The thing is, people are always so glad to see me. I turn up, and it's the worst day of their life, and it gets better.
NPC: If I'm the one waving, what am I for?
Player: How do you feel about the people you rescue?
NPC: What do you mean? I love them. Every one. Even the guy with the traffic cone.
NPC: They hold on to your neck. They trust you with their whole weight. It's an honour, honestly.
* [ID s2_q3_a Do you think less of them?] # charEmoji=face_with_raised_eyebrow
    NPC: Of course not! It takes guts to shout. The ones who scare me are the ones who go quiet and say they're
    NPC: oh.
* [ID s2_q3_b And you've never let anyone have that honour.] # charEmoji=blub
    NPC: That's not
    NPC: Huh. That's a bit tight of me, isn't it.
- NPC: 8%.
NPC: The cat's come back up.
NPC: He's sitting on my dead leg. He's really warm. He's never not bitten me before.
NPC: I think he's been trying to show me how it's done. Fourteen times. You go up a tree and you yell, and somebody comes.
NPC: He doesn't even need it. He just likes being fetched.
Player: Three words, Rafael. You can do it.
NPC: I'm all good
NPC: Sorry. Autocorrect. It's learned me.
NPC: I could use
NPC: If you happened to be passing
* [ID s2_q4_a Nearly.] # charEmoji=fitness
    NPC: This is worse than the smoke chamber.
* [ID s2_q4_b I'm not moving till you say it. I've got my shoes on.] # charEmoji=heart
    NPC: You've got your shoes on?
    NPC: How long have you had your shoes on?
- NPC: 4%.
NPC: Please help me. I'm cold and I'm stuck and I'm a bit scared.
* [ID s2_q5_a I'm coming, with a ladder. Nobody else will know.] # charEmoji=heart
    ~ send = "me"
    NPC: thank you
* [ID s2_q5_b I'm coming. And I'm calling Blue Watch. They'd want to.] # charEmoji=hugging_face
    ~ send = "watch"
    NPC: yeah
    NPC: they would. ok
- NPC: north gate. big oak. i'll be the one
CMD # statusInactive=minutes:3
-> S03

=== S03 ===
CMD # statusOnline
NPC: 2%. is that you with the torch
Player: It's me. Hold on.
-> RAFAEL_THE_OAK

=== RAFAEL_THE_OAK ===
CMD # startCutscene # cutscene_id=rafael_the_oak
CMD # changeBG=park # duration=1
CMD # showNPC # emotion=sad
Narrator: The rain has stopped and the sky is going pale. High in the oak are two shapes, one of them wearing a hat.
{
- send == "me":
    Narrator: You have carried a neighbour's ladder seven streets. It reaches, just. You climb until you are level with a wet boot.
- send == "watch":
    Narrator: Behind you, with no siren, an engine rolls over the grass. Five firefighters get out. The chief hands you the ladder. "He asked you," she says.
}
NPC: Hi. You look just like your picture. I'm normally taller, and on the ground. # emotion=sad
NPC: You want three points of contact, and your feet a bit more to the. Sorry. You're doing great. # emotion=smile
* [ID s3_q1_a Sir, I need you to stop helping.]
    NPC: Textbook. That's just how we say it. # emotion=happy
* [ID s3_q1_b Hello. I'm here for you. What's your name?]
    NPC: Rafael. Wow. It really works, doesn't it? I've gone all wobbly. # emotion=sad
- Narrator: He gets one leg over the branch. The other is not taking calls.
NPC: I'm going to have to lean on you. It's quite a lot. I'm ninety kilos, I'm sorry, I've been meaning to cut down. # emotion=sad
* [ID s3_q2_a Give me the whole weight.]
    Narrator: He does. It is a great deal. You wouldn't give back an ounce.
* [ID s3_q2_b Hold on to my neck. I hear it's an honour.]
    Narrator: A freezing arm comes round you, politely at first, and then not politely at all.
* [ID s3_q2_c $price_1 I've seen the calendar. I came prepared.]
    NPC: October was a lot drier than this. # emotion=flirty
- Narrator: It takes twenty-six rungs. At the bottom he stands on the grass, and doesn't let go, and doesn't ask if you need anything.
{
- send == "watch":
    Narrator: Nobody laughs. The chief puts a foil blanket round him. "Nine years," she says, "we've been waiting to do one thing for you." Then they laugh.
- send == "me":
    Narrator: You put your coat round him. It comes to about his elbows. He holds it shut as if it were ermine.
}
NPC: So this is the other end of it. It's nice. I thought it'd feel like losing. # emotion=smile
Narrator: Biscotti strolls down the trunk, drops the hat on Rafael's foot, and bites you.
NPC: That means you're on the crew. # emotion=happy
CMD # endCutscene # progressPoints=50
NPC: 100%. Phone and me.
NPC: Slept thirteen hours. Woke up and there was soup outside the door. I ate it and didn't repair anything.
{
- send == "watch":
    NPC: There's already a mug. It's me in the tree, and it says NO TROUBLE. I love it. I'm having my tea out of it.
- send == "me":
    NPC: I told Blue Watch myself in the end. I wanted somebody to know what you did. There's going to be a mug.
}
NPC: I rang my mum, too. Told her I'd had a bad night.
NPC: She went quiet, and then she said, "Oh, at LAST," and got on a bus. She's here now. She's ironing my towels.
Player: How does it feel?
NPC: Itchy. Good. Like a leg waking up. # playerEmoji=(heart,choose_right_emoji)(joy,choose_wrong_emoji)
NPC: Biscotti's owner came round too. I told her he can get down by himself.
NPC: She said of course he can, he does it every night when you've gone.
{
- note == "let":
    NPC: I didn't even ask about her smoke alarm. Yours was the last one. I'm cutting down.
- else:
    NPC: She had a wobbly gate and I just let it wobble. You'd have been proud. I'm going back Thursday.
}
{
- kid == "mine":
    NPC: You said I could be your trouble. I've been making a list. It's only got two things on, but I'm new.
}
NPC: So I've got another one. I'm on a roll.
CMD # image=photo_3
NPC: There's a station do on Saturday, on the roof. I've got this shirt and nobody to stand next to. # playerEmoji=(heart_eyes,choose_right_emoji)(fire,choose_wrong_emoji)
NPC: I'd be fine on my own. But I don't want to be.
NPC: Please come.
* [ID s3_q3_a I've already got my shoes on.] # charEmoji=heart
    NPC: You're going to make me cry on another couple.
* [ID s3_q3_b A roof? Is that wise?] # charEmoji=joy
    NPC: There's stairs. I checked twice.
    NPC: And if not, I know who to call.
- NPC: Got to go, the owner's just rung. He's up the oak again.
NPC: I'm going to go and fetch him. I get it now.
CMD # statusOffline
-> END
