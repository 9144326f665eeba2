// Push or pull
// Aisha hangs a sign in capitals on whatever she finds hard to say. The one she is asked for, she has never put up.
VAR player_name = ""
VAR character_name = ""
VAR character_name_short = ""
VAR thumb = ""
VAR heard = ""
VAR plate = ""
-> S01

=== S01 ===
CMD # statusOnline
NPC: CAUTION. COMPLIMENT AHEAD.
NPC: That is a beautiful ceiling.
* [ID s1_q1_a Thank you. There's a person underneath it.] # charEmoji=eyes
    NPC: I did get there. In along the cornice, down past the lamp, and then I stopped looking at the building.
* [ID s1_q1_b Do you say that to everyone you find indoors?] # charEmoji=flushed
    NPC: Never. Most ceilings are only where the builder stopped. And most of them haven't got you under them.
- NPC: I'm Aisha, I'm an architect, and I've built a room that only works with two people.
NPC: So far I've got one.
Player: What does it do, with two?
NPC: It's the new waiting hall for the ferry. It's an oval, and the ceiling is mine.
NPC: An oval has two special places. What you whisper in one, you hear in the other. It can set off in any direction it likes, and it all arrives at you.
CMD # image=whisper_plan
NPC: This is us. You're the dot on the right. # playerEmoji=(heart_eyes,choose_right_emoji)(face_with_monocle,choose_wrong_emoji)
* [ID s1_q2_a I've never looked better.] # charEmoji=blush
    NPC: I drew you two years ago. I just didn't have the face yet.
* [ID s1_q2_b And the people in between us?] # charEmoji=smirk
    NPC: They don't hear a thing. You could put six hundred of them there, with a brass band, and I'd still be in your ear.
- Player: Has nobody tried it?
NPC: It opens on Saturday. Ron has offered twice. He did the plaster.
NPC: But it'll be the first thing that anyone ever hears in there, and I don't want it to be Ron.
NPC: So I went through everyone I know and asked myself whose voice I'd like to find in my ear. Then I went through the people I don't know. And there was your ceiling.
Player: Do your compliments always come with a warning sign?
NPC: Everything does. I can't bear a door that won't say. You push, it's a pull, and the whole café has seen.
CMD # image=photo_1
NPC: That's me in that café, a week later. They'd let me put up a sign. # playerEmoji=(joy,choose_right_emoji)(coffee,choose_wrong_emoji)
NPC: And people are worse! You can be on your third dinner with one and still be standing there with your hand on the glass.
NPC: So I put it up in capitals. Nobody has ever had to guess with me.
* [ID s1_q3_a Then mine says RING FOR ATTENTION.] # charEmoji=blush
    NPC: DING.
* [ID s1_q3_b Mine says OPEN LATE.] # charEmoji=flushed
    NPC: MIND YOUR HEAD. That one was for me. I've just stood up under a staircase.
* [ID s1_q3_c $price_1 Mine says WET PAINT. Go on. You know you want to.] # charEmoji=hot_face
    ~ thumb = "yes"
    NPC: That's the only sign in the world that makes people do it. # fillBar=choose_paid_price_1
    NPC: Shall I tell you something I've never told a client? I always do. In every building of mine, left of the door, as high as my heart, there's a thumb in the paint.
    Player: Your thumb? In all of them?
    NPC: The swimming baths, the law court, half a hospital. Four thousand people walk past me every day.
    NPC: Now one of them knows. If you ever find me, put your thumb there. I'm fairly sure I'd feel it.
- Player: So what's on you, Aisha? Push or pull?
CMD # pause=3
NPC: CLOSED FOR LUNCH.
NPC: Sorry. People don't ask. They just lean on me and see.
NPC: It's the one I've never put up. I do know what it says.
NPC: Come to the hall tomorrow night and stand on your dot, and I'll whisper it to you.
* [ID s1_q4_a I'll bring my better ear.] # charEmoji=blush
    NPC: It's the left. I did the angles from your picture.
* [ID s1_q4_b I already know which one I'm hoping for.] # charEmoji=flushed
    NPC: Don't tell me! I'd only build towards it.
- NPC: Nine o'clock, then. BEWARE OF THE SWAN.
NPC: There isn't a swan. I'm nervous. # playerEmoji=(heart,choose_right_emoji)(travel,choose_wrong_emoji)
CMD # statusInactive=minutes:1
-> S02

=== S02 ===
CMD # statusOnline
NPC: I can see you! You're the size of a postage stamp!
NPC: It really suits you.
Player: I'm on my dot. It's brass. How far away are you?
NPC: Forty-one metres. Here, so that you know who you're waving at.
CMD # image=photo_2
NPC: That's me, a minute ago. Until Saturday the hat is the law. # playerEmoji=(heart_eyes,choose_right_emoji)(face_with_monocle,choose_wrong_emoji)
* [ID s2_q1_a Is it in case I sweep you off your feet?] # charEmoji=flushed
    NPC: It's tested with a five kilo weight from one metre. I don't think they had you in mind.
* [ID s2_q1_b You look wonderful at forty-one metres. I'd love to see you at one.] # charEmoji=blush
    NPC: One metre is phase two. I've got a drawing of it.
* [ID s2_q1_c $price_1 It's a long way to hold hands.] # charEmoji=pleading_face
    NPC: DIVERSION. # fillBar=choose_paid_price_1
    NPC: Turn round. Four steps, and there's a wall. Put your hand flat on it.
    Player: It's still a bit warm from the sun.
    NPC: It's all one wall. There's no corner in it and no join, I was very strict about that. And I've got my hand on it too.
    CMD # pause=3
    Player: Aisha. We're holding hands.
    NPC: Sixty-seven metres, by way of the ticket window. I've never held anybody's for that long.
- NPC: Right. Back on the dots, phones in pockets. I want it to be just you, me and the ceiling.
CMD # pause=4
NPC: Well? Did you get it?
* [ID s2_q2_a Not a word. Only a pigeon.] # charEmoji=open_mouth
    ~ heard = "nothing"
    NPC: Nothing? Not even a bit of something?
    Player: Say it again. I'll hold my breath.
    NPC: No, no. If it doesn't work, it doesn't work. It'll be the ceiling. It must be a hair too high.
    NPC: OUT OF ORDER.
    Player: Then just tell me. Push or pull?
    NPC: On a TELEPHONE? I've put up two hundred tonnes of plaster for it!
    NPC: Go home, you're getting cold. I have to ring Ron. He'll have to cut a slice out of the best thing I've ever made.
* [ID s2_q2_b Yes! Every word! More or less!] # charEmoji=open_mouth
    ~ heard = "all"
    NPC: You heard it.
    Player: As if you were sitting on my collar.
    NPC: What did I say?
    * * [ID s2_q3_a "Pull." I've gone weak at the knees.] # charEmoji=flushed
        NPC: Pull. Did I? Just like that, with no hat on it or anything.
    * * [ID s2_q3_b "Push." But ever so tenderly.] # charEmoji=flushed
        NPC: Push. Tenderly. Well. That does sound like somebody.
    - - NPC: Then it works. That's wonderful. There's nothing wrong with it at all.
    NPC: Ron heard me say that, he's told the harbour master, and now she'd like us to do it on Saturday. For the mayor.
    Player: You don't look very pleased. As far as I can tell, at this size.
    NPC: NO LIFEGUARD ON DUTY. I'm just going to go and stand outside for a bit.
- CMD # statusInactive=minutes:2
-> S03

=== S03 ===
CMD # statusOnline
{
- heard == "nothing":
    NPC: Are you awake? It's Friday, it's ten to five, and Ron's up on the scaffold with the saw.
    NPC: He's been up there for half an hour. He says he's letting it settle. He's got his cheek against it.
    NPC: STOP WORK.
    Player: Is that for me or for Ron?
    NPC: Ron. He's coming down. He's kissed it.
- else:
    NPC: Are you awake? It's Friday, it's ten to five, and I've been sent the programme for tomorrow.
    NPC: "Ten o'clock: The Whisper, performed by the architect and friend." In gold, with a little ear.
    NPC: NO SERVICE ON SATURDAYS.
    Player: You don't want to do it again?
    NPC: That's just it. There isn't an again.
}
NPC: I stood on my dot on Wednesday, I opened my mouth, and nothing came out.
Player: You didn't whisper anything?
NPC: I may have breathed.
NPC: I had it ready. And then I thought, it won't be in capitals. There's nothing to hang it on. It'll just be me, in my own voice, inside your ear.
{
- heard == "nothing":
    NPC: And when you said you hadn't heard a word, I was so relieved that I blamed the ceiling. I've never blamed a ceiling in my life.
- else:
    NPC: And then you told me what I'd said! And I couldn't call you a fibber without being one!
    Player: I wanted it to work for you.
    NPC: I know. It was very kind, and it was chipboard. Next time I'm out of order, just tell me.
}
* [ID s3_q1_a I don't need capitals. I'd know you in small letters.] # charEmoji=pleading_face
    NPC: oh
    NPC: you would, wouldn't you
* [ID s3_q1_b You can be scared in my ear. I've got room.] # charEmoji=heart
    NPC: Have you? What's the ceiling height?
- Player: I still don't know whether to push or pull, though.
NPC: I know. And you're still standing there. Most people would be in the café next door by now.
{
- heard == "nothing":
    NPC: Then can we do it again? For the first time? Tonight, when the painters have gone?
- else:
    NPC: Then can we do it again? For the first time? Tomorrow night, at five to ten, before anybody's looking?
}
NPC: They've given me the loudspeakers to test. So I'm having you called, officially.
// Spoken: Attention, please. Would the person with the beautiful ceiling kindly return to their dot. The architect has taken down all her signs, and can feel a draught. This is not a drill.
CMD # audio_message=aisha_says_attention
Player: The person with the beautiful ceiling is on their way.
NPC: Ron did the plaster, so he thought I meant him. He'd got his comb out. # playerEmoji=(heart,choose_right_emoji)(sob,choose_wrong_emoji)
CMD # statusInactive=minutes:2
-> S04

=== S04 ===
CMD # statusOnline
CMD # image=photo_3
{
- heard == "nothing":
    NPC: That's me an hour ago, in my good silk. A ceiling's only new once. But silk rustles in here, so I've changed.
    Player: I'm at the side door. It says PUSH.
    NPC: I know. I couldn't stop myself. It's my last one, I promise.
- else:
    NPC: That's me an hour ago, in my good silk. It rustled, so I've changed. I'm the one in six hundred who isn't making a sound.
    Player: I'm in. There's a whole brass band.
    NPC: I told the harbour master it would work with a brass band. I was showing off. I'd never met one.
}
-> AISHA_FORTY_ONE_METRES

=== AISHA_FORTY_ONE_METRES ===
CMD # startCutscene # cutscene_id=aisha_forty_one_metres
CMD # changeBG=waiting_hall # duration=1
CMD # showNPC # emotion=smile
{
- heard == "nothing":
    Narrator: Nobody has ever waited in here. The moon comes in at the top and lies down on a bench, as if to show how it's done.
    NPC: I've taken everything down. Look. I've even hung my raincoat over EXIT. # emotion=surprised
- else:
    Narrator: Six hundred people, and all of them are facing the buffet. The brass band has got to the part where everybody stands up.
    NPC: I've taken everything down. I've been saying excuse me to people in an ordinary voice. # emotion=surprised
}
* [ID s4_q1_a Forty-one metres is a long way. Hurry back.]
    NPC: You won't notice I've gone. That's the whole idea of the room. # emotion=flirty
* [ID s4_q1_b Whatever it says on you, I'm not going next door.]
    NPC: You haven't read it yet. But keep your face just like that, please. # emotion=happy
- CMD # hideNPC
Narrator: She walks to the far end, where she is the size of a postage stamp, and turns to the wall.
Narrator: {heard == "nothing":A tap drips somewhere.|The trombones come in.} And then, in your left ear, nearer than a scarf, somebody takes a breath.
Narrator: "It's me," says your ear. "I look like a push. I know I do. It's the eyebrows. Everybody pushes."
Narrator: "They're quite nice about it. They push, and I don't open, and they try next door."
Narrator: "I'm a pull."
Narrator: "I always have been. You'd only have to take hold. It hardly needs anything."
* [ID s4_q2_a "I've had my hand on the handle all week."]
    Narrator: You say it to the wall, as softly as you can. At the other end of the room, a very small woman puts her hand to her ear and keeps it there.
* [ID s4_q2_b "Stay there. I'm coming to read that properly."]
    Narrator: "Slowly, please," says your ear. "I've only just gone up."
* [ID s4_q2_c $price_2 "Dance with me first. From there."]
    Narrator: "From HERE?" says your ear. But far away she has already lifted her arms.
    Narrator: You put yours round nobody, and begin. "One, two, three," she breathes. "Your hand's on my back. It's warm. No, leave it."
    Narrator: To anybody watching, it is two people a long way apart, each being very polite to a wasp.
    Narrator: "You're holding me much too close," says your ear, delighted. "Stay like that."
- Narrator: {heard == "nothing":Then you walk. Your steps come back to you off the ceiling, so that it sounds as if you were already two.|Then you walk, straight through the middle, past the mayor and between two tubas. You say excuse me to nobody.}
CMD # showNPC # emotion=surprised
Narrator: She has turned round. There is one metre left.
* [ID s4_q3_a Take her hand, and pull.] # action
    Narrator: It hardly needs anything.
* [ID s4_q3_b Hook one finger into her sleeve, and pull.] # action
    Narrator: She comes as if she had been hung by a master, and oiled every spring.
- NPC: Oh. I was so sure I'd squeak. # emotion=happy
Narrator: Her forehead comes to rest on your shoulder. She says your name into your collar, and two hundred tonnes of plaster carry it faithfully to the far dot, where there is nobody left to hear it.
CMD # endCutscene # progressPoints=50
NPC: I can still feel where you pulled.
{
- heard == "nothing":
    NPC: Ron found my raincoat on the EXIT this morning. He's asked me nothing. He's put it on a hanger.
- else:
    NPC: You were very good at ten o'clock as well. A mayor, six hundred people, and you whispered me the ferry times.
}
NPC: And on the way home you said "mind the swan", and there really was one. Nobody's ever put up a sign for me before.
* [ID s4_q4_a From now on I'll do it for every swan.] # charEmoji=pleading_face
    NPC: There are four between here and my flat. I've never been so glad of them.
* [ID s4_q4_b I only wanted you to hold on tighter.] # charEmoji=flushed
    NPC: It worked. He was asleep.
- NPC: Now the harbour master wants a brass plate by each dot. STAND HERE AND WHISPER.
NPC: I've waited my whole life for somebody to ask me for that. I've got the letters out. And I've been standing here for an hour, holding a W.
Player: What's wrong with it?
NPC: If it says so, everyone will do it. If it doesn't, hardly anyone ever will, by accident, with a stranger. But oh, imagine being them.
* [ID s4_q5_a Put it up. Nobody should be left pushing.] # charEmoji=heart
    ~ plate = "up"
    NPC: No. Nobody should. I'll polish the W.
* [ID s4_q5_b Leave it off. Nobody told me where to hold you.] # charEmoji=flushed
    ~ plate = "none"
    NPC: No. You just knew. I'm putting the W back in its drawer, and I feel like a burglar.
- CMD # statusInactive=minutes:3
-> S05

=== S05 ===
CMD # statusOnline
{
- plate == "up":
    NPC: How's your queue? Mine goes out of the door and round the fish market.
    Player: Same at this end. I'm behind a choir.
    NPC: I built a room for people to wait in, and now they're waiting to get into it. I'm so proud.
    NPC: The woman in front of me has been married for fifty years. She's sent him to your end, with a piece of paper.
    Player: I can see him. He's put the paper away. He's just talking.
    NPC: She's gone pink. She's holding on to the wall. She's said something back. What's he doing?
    Player: He's gone to the end of the queue again. He's running.
    NPC: I'm not crying, I've got ceiling in my eye. Phone away! It's our turn!
    CMD # pause=4
    Player: Aisha, you can't say that in a public building.
- else:
    NPC: Five weeks. Nine thousand people a day. Yesterday a man ate a whole pasty on your dot and said nothing but "mm".
    Player: Did anyone hear it?
    NPC: A customs officer. She looked round for some time.
    NPC: WAIT. There's a woman on mine. She's doing up her shoe and having a word with herself.
    Player: There's a man on this one, with a suitcase. He's jumped. He's looking up at the ceiling.
    NPC: He noticed the CEILING? Oh, I like him.
    Player: He's said something to it. He's gone red.
    NPC: She's laughing! She's looking behind the timetable! They can't find each other, there's a whole ferry in between!
    Player: He's got up on the suitcase. He's waving.
    NPC: There. THERE. Oh, look at her going. I'm crying on a bench that I designed.
}
* [ID s5_q1_a Come home with me. You've only ever seen one corner of my ceiling.] # charEmoji=flushed
    NPC: Top left. I think about it on trams.
* [ID s5_q1_b I know another room that only works with two people.] # charEmoji=heart
    NPC: Has it got a cornice?
- CMD # pause=4
NPC: CAUTION. No. I'll just say it. That is a beautiful ceiling.
Player: I'm only in the kitchen, Aisha. You can say it out loud.
NPC: I know. I like arriving in your ear from another room.
{
- thumb == "yes":
    NPC: And have a look to the left of your door, about as high as my heart. The paint was dry, so I'd brought some.
}
Player: What's that, up by the lamp? That wasn't there this morning.
NPC: It's only small. You can't read it from the kitchen. You have to be standing just where I am.
CMD # pause=3
Player: YOU ARE HERE.
NPC: I can't bear a ceiling that won't say.
CMD # statusOffline
-> END
