// What are you being?
// Sione talks to everyone as if they were four. Everything that matters gets "!!"; he rarely reaches the end of a sentence.
VAR player_name = ""
VAR character_name = ""
VAR character_name_short = ""
VAR chair = ""
VAR spell = ""
-> S01

=== S01 ===
CMD # statusOnline
NPC: Hello!! I'm Sione, and you've got a smile like the last day of term.
NPC: I should say straight away that I'm a horse.
NPC: It's only for two weeks!! Maisie turned me into one on Friday at home time, and then she went to Majorca.
* [ID s1_q1_a What a shame. I was hoping for a man.] # charEmoji=flushed
    NPC: He's in here!! He can hear you!! He's gone all red.
* [ID s1_q1_b I've always had a weakness for a good mane.] # charEmoji=blush
    NPC: It IS a good mane!! It's plaited at ten and at two. There's a bead in it that nobody can get out.
- Player: Couldn't you just stop?
NPC: STOP?? She's four, she'd know. Whoever turned you into it has to turn you back, or it's not a system!!
CMD # image=photo_1
NPC: That's Thursday, when I was king. Nobody at the tram stop bowed, but a lady asked after my horse. # playerEmoji=(crown,choose_right_emoji)(joy,choose_wrong_emoji)
NPC: And what are you being?
Player: Being?
NPC: Today!! It's the first thing we ask. I've got a boy who's been a shop since August.
* [ID s1_q2_a A grown-up, I'm afraid. It's been going on for years.] # charEmoji=heart_eyes
    NPC: A real one?? With a KETTLE??
* [ID s1_q2_b Somebody with two apples and the whole evening free.] # charEmoji=flushed
    NPC: My ears have gone forward. That's a thing we do!!
* [ID s1_q2_c $price_1 The one who brushes you down after work.] # charEmoji=hot_face
    NPC: Oh. I've stopped chewing. # fillBar=choose_paid_price_1
    NPC: Nobody ever does that part. They ride you round the sandpit, and then it's fruit, and you just stand there.
    NPC: You'd want to start at the shoulders. There's a lot of shoulder. You may need a box.
    Player: And behind the ears?
    NPC: If anyone does behind the ears, my leg goes. That isn't the horse. That's only me.
- NPC: I'd LOVE one evening with a grown-up. I hear they have tall chairs. I hear they light a candle, and then they look at each other, and nobody
Player: Nobody what?
NPC: Sorry!! I always stop there. It's where somebody needs a wee.
Player: Have dinner with me. I'll let you get to the end.
NPC: I can't!! I'm a horse till the fourteenth!!
Player: And there's no other way to turn you back?
NPC: Well, a kiss. It's in all the books. But you have to like the one inside.
* [ID s1_q3_a I do like him. Hold still.] # charEmoji=flushed
    NPC: You'd DO that?? You've only met the horse!!
* [ID s1_q3_b I've got one here that I'm not using. Where does it go?] # charEmoji=flushed
    NPC: On the nose. With a horse it's always the nose. Oh, you'd be so GOOD at it.
- CMD # pause=3
NPC: Everybody STOP!! Hands on heads!!
Player: There's only me here.
NPC: I know. It's what I say when I'm frightened.
NPC: I've got to tell you something, and it's quite big. Could you go and sit on the carpet? # playerEmoji=(positive,choose_right_emoji)(scream,choose_wrong_emoji)
CMD # statusInactive=minutes:1
-> S02

=== S02 ===
CMD # statusOnline
NPC: Are you sitting nicely?
Player: Legs crossed. What is it?
NPC: I'm not a horse.
* [ID s2_q1_a But I've told my mother about you.] # charEmoji=scream
    NPC: What did she SAY?? No. Sorry. I'm being brave.
* [ID s2_q1_b And I'd just got my lips ready.] # charEmoji=see_no_evil
    NPC: Don't TELL me that!! I'm being brave!!
- NPC: Maisie turned me back. At the gate, with one arm in her coat. She's very responsible.
NPC: I've been a man the WHOLE TIME!!
Player: But why, Sione?
NPC: Because I'm a very good horse. Ask anyone. I don't know how good I am at Sione.
NPC: I've been a bridge, a dragon and the sea. Nobody's asked for Sione since about August.
NPC: And then you got out a real kiss, and it was going to go to the wrong person.
* [ID s2_q2_a It's still here. It's got your name on it now.] # charEmoji=pleading_face
    NPC: My NAME?? I write names on everything!! I've never found mine on anything!!
* [ID s2_q2_b Then I'm asking for Sione. Is he free on Thursday?] # charEmoji=heart_eyes
    NPC: He's free EVERY Thursday!! He's got nothing on!! I mean, he's got clothes!!
* [ID s2_q2_c $price_1 Tell me what Sione would like. I won't interrupt.] # charEmoji=heart
    NPC: To the END?? # fillBar=choose_paid_price_1
    NPC: I'd like to sit on a sofa that isn't a boat, with somebody whose hands aren't sticky, and take one of them, and
    Player: I'm still here.
    NPC: and kiss the inside of the wrist, very slowly, until neither of us knows what day it is.
    NPC: That was a FULL STOP!! I've never done one before!!
- NPC: So could I have an evening? A real one, with the tall chairs? Where do they keep them?
* [ID s2_q3_a At the Lantern, along the bar. You have to climb.] # charEmoji=open_mouth
    ~ chair = "bar"
    NPC: A chair you CLIMB?? And then you're up there?? With ME??
* [ID s2_q3_b There's an umpire's chair in the park. It's very tall, and a tight fit for two.] # charEmoji=flushed
    ~ chair = "park"
    NPC: With a LADDER?? And we'd have to SQUASH??
- Player: Thursday, then. And come as a man.
NPC: I'll come as a GROWN-UP. I've got three days to learn. I'll ask the class, they see them all the time.
NPC: Good kissing. I mean, good LISTENING!! Goodnight!! # playerEmoji=(kissing_heart,choose_right_emoji)(joy,choose_wrong_emoji)
CMD # statusInactive=minutes:2
-> S03

=== S03 ===
CMD # statusOnline
NPC: I've got it!! I asked the class what grown-ups do when they go out.
NPC: They say "traffic". They look at a bottle for a long time. And if you ask them for something lovely, they say "we'll see".
Player: I have never felt so exposed.
NPC: Listen to this!!
// Spoken: Good evening. Terrible traffic. Is this a good year? I must just look at my calendar. I see. I see. We'll see.
CMD # audio_message=sione_says_traffic
* [ID s3_q1_a Say "traffic" again. Slowly.] # charEmoji=see_no_evil
    NPC: Traffic. We get it on the carpet. There's usually a crocodile across both lanes!!
* [ID s3_q1_b You're very attractive when you're sensible.] # charEmoji=flushed
    NPC: I had to do a forward roll afterwards.
- CMD # image=photo_3
NPC: Suit, tie, one eyebrow. I've been practising the eyebrow. # playerEmoji=(heart_eyes,choose_right_emoji)(face_with_monocle,choose_wrong_emoji)
NPC: Only the class want to dress me themselves. We had a vote. It was twenty-two to one.
Player: I don't mind what you've got on. I'm on my way.
-> SIONE_TALL_CHAIRS

=== SIONE_TALL_CHAIRS ===
CMD # startCutscene # cutscene_id=sione_tall_chairs
{
- chair == "bar":
    CMD # changeBG=restaurant # duration=1
    CMD # showNPC # emotion=smile
    Narrator: The bar stools at the Lantern come up to your ribs. On the tallest sits an enormous man with a briefcase.
- else:
    CMD # changeBG=park # duration=1
    CMD # showNPC # emotion=smile
    Narrator: The umpire's chair is at the end of court three. At the top of the ladder sits an enormous man with a briefcase.
}
Narrator: He is dressed exactly as twenty-two four-year-olds think a man should be dressed for dinner.
NPC: Good evening. Traffic. # emotion=sad
* [ID s3_q2_a Kiss him hello, on the cheek.] # action
    NPC: We'll see. I mean, thank you. I mean, it's already happened. # emotion=surprised
* [ID s3_q2_b Dreadful. And how was the office?]
    NPC: Very busy. I had four meetings and a banana. # emotion=sad
- Narrator: There is pie. He talks about interest rates, in a deep voice, and while he talks he cuts yours up into very small pieces.
NPC: They go up. Then they go down. Who's DOING that? # emotion=surprised
* [ID s3_q3_a Open your mouth, and wait.] # action
    Narrator: The fork takes off. It's halfway across before he notices that he is doing the engine.
* [ID s3_q3_b Sione, I've got my own teeth.]
    NPC: Oh no!! I did that to my bank manager!! # emotion=surprised
- NPC: I've brought you something. I asked, and that's what you do. # emotion=smile
Narrator: He clicks open the briefcase. There is nothing in it but a stone.
NPC: It's my best one. I held it all the way here. You don't give people a cold one. # emotion=happy
Player: You're a dreadful grown-up, and I haven't looked at anyone else all evening.
NPC: What should I be, then? # emotion=sad
Player: Nothing. Just sit here and be you.
NPC: I don't know that one. How does it go? # emotion=surprised
Narrator: You show him. You sit. Your shoulders touch. His hand lies between you, being nothing at all but a hand.
* [ID s3_q4_a Take it.] # action
    Narrator: It's warm, and so full of glitter that you will still be finding it in the spring.
* [ID s3_q4_b That's it. That's all of it.]
    NPC: Is it? But I'm not doing ANYTHING!! # emotion=happy
- NPC: I'd like to kiss you. I've checked, and it's me. # emotion=flirty
* [ID s3_q5_a Kiss him.] # action
    Narrator: He tastes of apple juice and, very faintly, of felt-tip pen.
* [ID s3_q5_b We'll see.]
    Narrator: He knows what that means. Half a second later, he doesn't know anything.
- Narrator: Nobody turns into anything. You both take your time making sure.
CMD # endCutscene # progressPoints=50
NPC: You've got my glitter on you now. I'm so sorry!! It's for life. # playerEmoji=(sparkles,choose_right_emoji)(joy,choose_wrong_emoji)
Player: It's all over my pillow. So is your stone.
NPC: On your PILLOW?? It's only ever lived in a sock!!
CMD # image=photo_2
NPC: This is me down at the harbour, being nobody. I didn't even say "ahoy". Is he all right, do you think?
* [ID s3_q6_a That's the one I kissed. I'd know him anywhere.] # charEmoji=heart
    NPC: He's just READ that!! He's had to sit down on a bollard!!
* [ID s3_q6_b He's gorgeous. When can I have him back?] # charEmoji=heart_eyes
    NPC: He says SATURDAY!! He says he's got a whole one!!
- CMD # statusInactive=minutes:2
-> S04

=== S04 ===
CMD # statusOnline
NPC: EMERGENCY!! Maisie's back from Majorca!!
NPC: She said, "What are you being?" and I said, "Nothing!! I'm just here!!"
NPC: She thought about it all through fruit. Then she went and got the stick.
Player: What stick?
NPC: I'm a horse again. For EVER.
* [ID s4_q1_a For ever's a long time to go without your hands.] # charEmoji=sob
    NPC: I KNOW!! I'd only just got them back!!
* [ID s4_q1_b And I'd only just got used to that mouth.] # charEmoji=pleading_face
    NPC: It's still HERE!! It's just got a carrot in it!!
- NPC: And I can't say it doesn't count. If it doesn't count, it's only a stick.
NPC: I told her I'd met somebody wonderful, and she's drawn you.
CMD # image=two_horses
NPC: You're the purple one. She doesn't do people. They've got elbows. # playerEmoji=(heart_eyes,choose_right_emoji)(joy,choose_wrong_emoji)
Player: I've got a great many teeth.
NPC: That's because you're so happy!!
NPC: Are you? I said I'd check.
Player: Tell her she's left a few out.
* [ID s4_q2_a Then tell her to do me as well. I want to be whatever you are.] # charEmoji=sob
    ~ spell = "both"
    NPC: You'd be a HORSE?? For ME??
    Player: If that's where you are.
* [ID s4_q2_b Ask her what time "for ever" finishes. I'd like you home for supper.] # charEmoji=exploding_head
    ~ spell = "half"
    NPC: That's GENIUS. She loves a time. She can't tell it, but she loves it!!
    Player: Be firm. Take raisins.
- CMD # statusInactive=minutes:3
-> S05

=== S05 ===
CMD # statusOnline
{
- spell == "both":
    NPC: She's done you!! She pointed the stick out of the window, roughly towards town. Did you feel anything?
    Player: My ears went forward. A man on the tram moved his salad.
    NPC: Then it's BOTH of us!! She's given us a field. It's the one at the end of line 7, and there's nobody in it after six.
    Player: I'm in it. I've got two apples, a blanket and a stone. Where are you?
    NPC: At the gate. I can see you. The sun's behind you and you've gone gold round the edges.
    NPC: Don't move. Can I say something? I'd like to get to the end of it.
- else:
    NPC: I got for ever down to half past five!! It took the whole of Tuesday and nine raisins.
    NPC: So at half past five I'm a man, every day!! But somebody has to collect me. You can't just wander off.
    Player: I'm at the gate. You're the tall one at the back of the line, with your bag on your front.
    NPC: Nobody's ever collected ME!! You have to sign the book. There's a box that says RELATIONSHIP.
    NPC: Don't write anything yet. Can I say something? I'd like to get to the end of it.
}
Player: Take your time. I went before I left.
NPC: I love you, {player_name}, and I'm not being anything while I say it, and when we're so old that somebody has to cut up our dinner, I'd like to do yours.
NPC: That was the END!! I got to the END!!
* [ID s5_q1_a I love you too. Full stop.] # charEmoji=heart
    NPC: You can do them as WELL!!
* [ID s5_q1_b I'm only on page three. But it's already my favourite book.] # charEmoji=heart_eyes
    NPC: I'll read it to you!! I do all the voices!!
* [ID s5_q1_c $price_2 Then come home with me, Your Majesty. And bring the crown.] # charEmoji=fire
    NPC: The CROWN?? # fillBar=choose_paid_price_2
    Player: Kings decide when it's bedtime.
    NPC: They DO!! It's bedtime now. I've just made a law.
    NPC: And there's a story first. It's about your neck. I've been working on it since the tall chairs.
    Player: Does it end well?
    NPC: It doesn't END!! That's the best thing about it!!
-
{
- spell == "both":
    Player: So what are we being now?
    NPC: Nothing!! We're just here!!
    Player: For ever?
    NPC: We'll SEE!! I can't WAIT to see!!
- else:
    Player: And what do I write in the box?
    NPC: All of that!! Go round the edges!!
    Player: It's half past five, Sione.
    NPC: I'm a MAN!! Have you got your stone? Have you got my hand? It's the rule, near roads.
}
CMD # statusOffline
-> END
