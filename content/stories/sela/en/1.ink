// A polite amount
// Sela says what she means only while she is holding something heavy. Empty-handed she has "um", "sorry" and "oh no".
VAR player_name = ""
VAR character_name = ""
VAR character_name_short = ""
VAR heavy = ""
VAR place = ""
VAR sunday = ""
-> S01

=== S01 ===
CMD # statusOnline
NPC: Hello. You have a lovely mouth, and I'd like to get to know the rest of you.
NPC: I can say that because I'm holding a sofa.
CMD # pause=3
NPC: I've put it down.
NPC: Oh no.
* [ID s1_q1_a Pick it up again. I was enjoying that.] # charEmoji=flushed
    NPC: Um. It's only a two-seater. You'd get about two sentences.
* [ID s1_q1_b Don't stop there. What about my mouth?] # charEmoji=flushed
    NPC: It's, um, just under your nose. Sorry. I know they all are.
- NPC: I'm Sela. I can only, um, say things when I've got hold of something heavy. There isn't room to be shy as well.
CMD # image=photo_1
NPC: That's me at the florist's. I wore flowers, so as not to stand out. # playerEmoji=(heart_eyes,choose_right_emoji)(fitness,choose_wrong_emoji)
Player: And whose sofa is it?
NPC: I don't know. Two men on the stairs said "just hold this a second" and went to lunch.
NPC: That was on Tuesday. I, um, didn't like to say anything.
Player: Do you really pretend that jars are difficult?
NPC: You read my profile? Oh no. Yes. I groan a bit, to be polite.
NPC: I opened one once, in front of somebody I liked. He'd been at it for ten minutes.
NPC: He put on his coat. He didn't even, um, take a gherkin.
* [ID s1_q2_a He left? I'd have gone to fetch you more jars.] # charEmoji=pleading_face
    NPC: That's, um. That's the nicest thing anyone's ever said about gherkins.
* [ID s1_q2_b I'd have been no help. I'd have been looking at your arms.] # charEmoji=see_no_evil
    NPC: I've just put on a cardigan. I don't know why. You can't even see me.
* [ID s1_q2_c $price_1 Take hold of something big, and tell me what you thought when you saw my picture.] # charEmoji=hot_face
    NPC: All right. I've got the washing machine. # fillBar=choose_paid_price_1
    NPC: It was six in the morning, at the gym, and I'd just got the bar over my head. Then there you were.
    NPC: I forgot to put it down. I stood there for four minutes. They've named an exercise after it.
    NPC: So now you're on the ceiling, above the bench. I've never been so fond of lying down.
    NPC: It's started to spin. So have I.
- NPC: There's a thing I'd like to ask you. I've just tried it with the fridge.
Player: And?
NPC: It's not heavy enough.
* [ID s1_q3_a For me I'd expect at least a car.] # charEmoji=eyes
    ~ heavy = "car"
    NPC: There's Mr Lund's. It's only, um, small. I'd put it back.
* [ID s1_q3_b I like to think I'm worth a statue. Is there one near you?] # charEmoji=eyes
    ~ heavy = "statue"
    NPC: There's the Admiral. He's, um, on a horse.
- NPC: Would you wait there? Sorry. I'll just find my belt. # playerEmoji=(heart,choose_right_emoji)(open_mouth,choose_wrong_emoji)
CMD # statusInactive=minutes:1
-> S02

=== S02 ===
CMD # statusOnline
{
- heavy == "car":
    NPC: I've got Mr Lund's car. The back half.
- else:
    NPC: I've got the Admiral. And the horse.
}
NPC: I'd like to carry you.
Player: Where to?
NPC: Nowhere. I'd be there already.
Player: Oh.
NPC: In films everyone wants to be the one who's carried out of the rain. I've only ever wanted to be the arms.
NPC: I lifted four tonnes last week, and none of it held on.
* [ID s2_q1_a I'd hold on. I do it beautifully. Ask any banister.] # charEmoji=heart_eyes
    NPC: I'm jealous of a banister. I'm not even embarrassed. This is wonderful.
* [ID s2_q1_b And how long could you keep me up there?] # charEmoji=smirk
    NPC: I've never been the one who got tired.
* [ID s2_q1_c $price_1 How would you carry me? Don't leave anything out.] # charEmoji=fire
    NPC: There are three ways. One is for doorsteps, and one is for fires. # fillBar=choose_paid_price_1
    Player: And the third?
    NPC: I made it up on the tram, about you. You're facing me, and your feet have the evening off.
    NPC: There are stairs. I don't hurry. You can say anything you like, as long as you say it into my neck.
    NPC: I've been to the end of the line and back with that. Twice.
-
{
- heavy == "car":
    NPC: There's somebody in the car.
    NPC: It's Mr Lund. He was having a nap. He's wound down the window and wants to know what you said.
- else:
    NPC: There's a guided tour. I'm keeping very still.
    NPC: The guide says I stand for Hard Work. A lady at the front wants to know what you said.
}
* [ID s2_q2_a Yes. Take me somewhere with nobody for miles.] # charEmoji=flushed
    ~ place = "beach"
    NPC: The beach, then. Friday at eight. The tide will be out, and so will everybody else.
* [ID s2_q2_b Yes. In front of as many people as you can find.] # charEmoji=open_mouth
    ~ place = "restaurant"
    NPC: The Lantern, then. Friday at eight. It's got twelve tables, and they can all see each other.
-
{
- heavy == "car":
    NPC: I've put Mr Lund down. He's tooting.
- else:
    NPC: I've put the Admiral down. They clapped.
}
NPC: Oh no. You said yes.
CMD # image=photo_3
NPC: I bought this dress for it. I took it for a walk by the harbour, and people could, um, see my arms. It's going back tomorrow.
* [ID s2_q3_a Keep it for another night. On Friday I'd like to be able to speak.] # charEmoji=flushed
    NPC: Oh. I have to go and hold the fridge.
* [ID s2_q3_b Then come in whatever you feel brave in.] # charEmoji=blush
    NPC: That's, um, a singlet. It's got a number on the back.
- NPC: I'd like you to hear me once when I'm not like this. Hang on. I'll get the wardrobe.
// Spoken: Hello. This is Sela. I am holding a wardrobe. I think about you on the stairs, and on the tram, and when people ask me what I'd like. I would like Friday. I'm putting it down now. Oh no.
CMD # audio_message=sela_says_friday
Player: I'd like it to be Friday already. Very much.
NPC: Um. Goodnight. Sorry. Goodnight. # playerEmoji=(kissing_heart,choose_right_emoji)(sleeping,choose_wrong_emoji)
CMD # statusInactive=minutes:2
-> S03

=== S03 ===
CMD # statusOnline
NPC: I'm nearly there, and I feel marvellous.
Player: Sela, what are you holding?
NPC: Your flowers.
-> SELA_OFF_THE_GROUND

=== SELA_OFF_THE_GROUND ===
CMD # startCutscene # cutscene_id=sela_off_the_ground
{
- place == "beach":
    CMD # changeBG=beach # duration=1
    CMD # showNPC # emotion=smile
    Narrator: There isn't a soul for miles. Then Sela comes down the steps, in her singlet and her best medal.
- else:
    CMD # changeBG=restaurant # duration=1
    CMD # showNPC # emotion=smile
    Narrator: Every table is taken. Then Sela comes in, sideways, in her singlet and her best medal.
}
Narrator: In her arms is a stone trough of daisies. The council needed a crane to put it outside the town hall.
NPC: Good evening. You're even lovelier with a back. I've only ever seen the front. # emotion=flirty
* [ID s3_q1_a Take one end of the trough.] # action
    NPC: Oh, that's so much lighter. Thank you. # emotion=smile
    Narrator: You are holding a daisy.
* [ID s3_q1_b Quick, tell me something else before you put it down.]
    NPC: I came the long way round. I wanted to have you to look forward to for longer. # emotion=happy
- Narrator: She sets it down, and the courage goes out of her like air out of a cushion.
NPC: Um. # emotion=surprised
Narrator: She looks about for something else to lift. There is only you.
* [ID s3_q2_a Hold out your arms.] # action
    Narrator: She chalks her hands first. She has brought her own chalk.
* [ID s3_q2_b I believe I'm next.]
    NPC: Yes. Sorry. Say if you'd like to, um, come down. # emotion=smile
- Narrator: She picks you up the way people pick up a letter they have been waiting for. You put your arms round her neck, and hold on.
NPC: Oh. So that's what it's like. # emotion=happy
Narrator: It is perfect. And then, out of sheer good manners, she groans.
{
- place == "beach":
    Narrator: Ever so quietly. A gull turns round.
- else:
    Narrator: Ever so quietly. All over the room, spoons are put down.
}
* [ID s3_q3_a Was that about me?]
    NPC: No! It's for jars! It came out by itself! # emotion=surprised
* [ID s3_q3_b Sela. Am I a gherkin?]
    NPC: No! You're no trouble at all! I could do this till Tuesday! # emotion=surprised
- Narrator: It's true. She isn't even breathing hard. Those arms have barely woken up.
Player: How much can you really lift?
NPC: I don't know. I always stop before it gets rude. # emotion=sad
Player: And how much do you like me?
Narrator: She opens her mouth, and shuts it again. You are very close to it.
NPC: Um. A polite amount. # emotion=smile
* [ID s3_q4_a Kiss her, politely.] # action
    Narrator: It is a very polite kiss. She carries you past your tram, and past the next one.
* [ID s3_q4_b Then don't put me down till you've thought about it.]
    Narrator: She thinks about it past your tram, and past the next one.
- CMD # endCutscene # progressPoints=50
NPC: You waved at people. All the way home, from up there. # playerEmoji=(wave,choose_right_emoji)(see_no_evil,choose_wrong_emoji)
NPC: My arms don't, um, know what to do now.
* [ID s3_q5_a Tell them I'm coming back.] # charEmoji=heart
    NPC: They heard. They've got goose pimples. Both of them.
* [ID s3_q5_b A polite amount, though?] # charEmoji=see_no_evil
    NPC: I hadn't got anything in my hands. Sorry. Only you, and you don't weigh anything.
- CMD # statusInactive=minutes:2
-> S04

=== S04 ===
CMD # statusOnline
NPC: It isn't polite.
Player: Sela, it's three in the morning.
NPC: I'm holding the bed. You asked how much I like you, and I gave you the answer I give to jars.
CMD # image=photo_2
NPC: That's my face when I think about you. I wasn't holding anything. It does it by itself. # playerEmoji=(heart_eyes,choose_right_emoji)(sleeping,choose_wrong_emoji)
Player: Wait. I've just picked up my microwave.
NPC: What? Bend your knees.
* [ID s4_q1_a I miss you whenever both my feet are on the floor.] # charEmoji=heart_eyes
    NPC: Oh. So it works at that end as well.
* [ID s4_q1_b I'd like to be the thing you're holding at three in the morning.] # charEmoji=flushed
    NPC: The bed's just hit the ceiling. That was you.
- Player: I've put it down. Oh no.
NPC: It's worst for the first minute.
Player: Then talk to me. How much do you like me, really?
NPC: It won't come out. I've tried it with the bed, the neighbours' piano and the back of a tram.
Player: What on earth is heavier than a tram?
NPC: On Sunday it's the championships. They put on whatever you ask for.
NPC: I've never asked. I do 140, because Joyce does 140, and then we share the step. She's got a very nice face when we share the step.
NPC: I've put down the bed. Um.
NPC: It's only, when I do things properly, people put on their coats. What if you've got a coat?
* [ID s4_q2_a I'll be in the front row on Sunday. My coat's staying at home.] # charEmoji=pleading_face
    ~ sunday = "all"
    NPC: But it's an ice rink. They just, um, put boards down.
    Player: Then you'd better be quick. Ask for everything.
* [ID s4_q2_b Share the step with Joyce. Then show me. Only me.] # charEmoji=flushed
    ~ sunday = "mine"
    NPC: Only you. Oh. Then I'll need something, um, big.
    NPC: I could ask the two men. They're back from lunch.
- CMD # statusInactive=minutes:3
-> S05

=== S05 ===
CMD # statusOnline
{
- sunday == "all":
    NPC: I'm behind the curtain. Is that you in the front row? The, um, blue one?
    Player: I can't feel my ears, and you look magnificent.
    NPC: They asked me what I'd like on the bar.
    NPC: I said, how much have you got?
    CMD # pause=4
    Player: They've run out of discs. They've hung the trophy on the end. Sela, it's UP! It's over your HEAD! How are you TEXTING me?
    NPC: I've got a hand free.
    NPC: The judges are looking it up.
- else:
    NPC: We shared the step. Joyce cried on both medals. And I've got all the rest left over.
    NPC: There's a film tonight, outdoors, on top of Observatory Hill. There aren't any seats. Are you, um, on the sofa?
    Player: I'm on the sofa. So are the two men, and a dog. But we're at the bottom of the hill. Where are you?
    NPC: Underneath. I kept the dress. Hold on.
    CMD # pause=4
    Player: We're going UP. Sela, you're carrying a SOFA up a HILL! How are you TEXTING me?
    NPC: I've got a hand free.
    NPC: The dog's heavier than he looks.
}
NPC: And it's enough. I can say it now.
NPC: I love you, {player_name}. It isn't a polite amount. It's everything I've got, and I'm not sorry.
* [ID s5_q1_a I love you too. Not politely at all.] # charEmoji=heart
    NPC: I nearly groaned. It would have been my first real one.
* [ID s5_q1_b I'm not quite there yet. But I put a bit more on the bar every time I see you.] # charEmoji=heart
    NPC: That's how you do it. I'll wait. I can hold this for ages.
* [ID s5_q1_c $price_2 Then carry me home tonight. All the way up.] # charEmoji=fire
    NPC: How many stairs have you got? # fillBar=choose_paid_price_2
    Player: Sixty-two.
    NPC: That's not enough. I'll go up twice.
    NPC: And I want to kiss you on every landing. I'm asking now, while I'm, um
    NPC: I said um. I've got all this over my head, and I still said um. That's how much I want to.
-
CMD # pause=3
{
- sunday == "all":
    NPC: I've put it down.
- else:
    NPC: We're at the top. I've put you all down.
}
CMD # pause=3
Player: And?
NPC: It's still true.
{
- sunday == "all":
    NPC: Joyce has put on her coat.
    Player: Oh, Sela.
    NPC: She's coming over. She's taken it off again. She's put it round me.
    NPC: She says I must have been frozen, standing about at 140 all these years.
    Player: I'm so happy for you, and I can't feel my knees.
    NPC: Stay there. I'm coming over.
    NPC: It's, um, a very big coat.
- else:
    NPC: It's starting. It's the one where somebody gets carried out of the rain.
    Player: Then come out from under there. I want to watch it with you.
    NPC: It's, um, only a two-seater. It's full.
    Player: You'll just have to hold me, then.
    NPC: Oh.
    NPC: I can do that.
}
CMD # statusOffline
-> END
