// The card
VAR player_name = ""
VAR character_name = ""
VAR character_name_short = ""
VAR advice = ""
VAR gerald = ""
VAR sorry = ""
-> S04

=== S04 ===
CMD # statusOnline
NPC: Good morning. I have an enemy, and it's time you met.
NPC: Mr Pawlak. Greengrocer. Next door.
NPC: Six years we've fought over eleven centimetres of pavement.
NPC: He calls my stock "salad for people with money".
Player: And the soil?
NPC: Comes off his carrots. Onto my step. Daily.
NPC: He orders a carrot from me, and I go next door and buy it from HIM.
NPC: Then he writes to complain that it's bendy.
* [ID s4_q1_a He's reviewing his own carrots?] # charEmoji=joy
    NPC: He's keeping the good ones back so I won't suspect. It's monstrous.
* [ID s4_q1_b That's a man with a great deal of feeling.] # charEmoji=pleading_face
    NPC: That's a man who once reported my wisteria to the council.
- NPC: You should see his window. He does the apples in a pyramid, and he polishes the back ones.
NPC: The ones nobody sees. I used to think that was vanity.
Player: And now?
NPC: Now I think it's how he does everything, and I'm finding it very hard to go on hating him.
NPC: I went in just now to test him. I said, lovely day for a pony.
* [ID s4_q2_a Subtle.] # charEmoji=joy
    NPC: I was holding a cabbage. It looked natural.
* [ID s4_q2_b What did he do?] # charEmoji=eyes
    NPC: Weighed the same onion three times.
- NPC: He gave me the wrong change. In my FAVOUR. The man is in pieces.
NPC: Anyway I've watched him all morning through the eucalyptus.
NPC: At 9:15 the pony cart goes by, and he turns round and faces the leeks.
NPC: Until it's gone. With his ears glowing. # playerEmoji=(pleading_face,choose_right_emoji)(face_with_rolling_eyes,choose_wrong_emoji)
NPC: He's seventy-three. At this rate he'll say hello at ninety.
NPC: I've done the sums. He's spent more on that pony than on his van.
NPC: And she goes home every week thinking she's the chauffeur.
Player: It does seem a waste.
NPC: It's a rose growing behind a shed. I can't bear it.
NPC: You'd only have to move it two feet.
NPC: So. Every bouquet has a little tag, and he always leaves it blank.
NPC: And I have a pen.
* [ID s4_q3_a Don't. It's his to say.]
    ~ advice = "wait"
    NPC: I know. I'm only telling you that I have a pen.
* [ID s4_q3_b One line couldn't hurt.] # charEmoji=smiling_imp
    ~ advice = "write"
    NPC: That's exactly what I said to the cactus.
* [ID s4_q3_c $price_1 Practise on me. What would my tag say?] # charEmoji=flushed
    ~ advice = "flirt"
    NPC: "Thrives on attention. Do not leave in a cold room." # fillBar=choose_paid_price_1
    NPC: "Florist would like to see how this one turns out."
    NPC: There was a third, but it's in the bin.
    Player: Then get it out of the bin.
    NPC: It says "Reserved".
    NPC: I put that on things in the window when I can't bear to see them go home with anyone else.
- NPC: And it's time you met Gerald.
CMD # image=cactus
NPC: Found in a skip four years ago. The flower's silk, he's never managed a real one.
NPC: The balloon was a mistake we both learned from.
Player: He looks very distinguished.
NPC: I've tried feed, lamps, a bigger pot, a smaller pot, and cello music.
* [ID s4_q4_a Have you tried leaving him alone?]
    ~ gerald = "alone"
    NPC: I don't understand the question.
* [ID s4_q4_b Maybe he's happy as he is.] # charEmoji=blush
    ~ gerald = "happy"
    NPC: Nobody's happy as they are. It's the basis of my whole trade.
- NPC: Customer. He's holding his hat with both hands, so that's at least two dozen roses.
NPC: It's nearly Thursday. I'll be good.
NPC: Probably.
CMD # statusInactive=minutes:5
-> S05

=== S05 ===
CMD # statusOnline
NPC: Can I ring you? I've done something.
Player: You used the pen.
-> MEI_THE_PEN

=== MEI_THE_PEN ===
CMD # startCutscene # cutscene_id=mei_the_pen # type=cutscene_call_start
CMD # changeBG=florist # duration=1
CMD # showNPC # emotion=sad
Narrator: She has propped the phone against a bucket. Behind her, the shop is closed at three in the afternoon.
NPC: I wrote, "Not for the pony. From the man with the leeks." # emotion=sad
NPC: Ten words. I thought it had a nice rhythm. # emotion=sad
Player: What happened?
NPC: She drove straight there. Parked Admiral on my eleven centimetres and asked Pawlak, in front of a queue. # emotion=surprised
NPC: And he said, "There has been a mistake, madam." And sold her a swede. # emotion=sad
* [ID s5_q1_a Oh, Mei.]
    NPC: Don't be kind yet. There's more. # emotion=sad
* [ID s5_q1_b A swede isn't a no.]
    NPC: It's the most no of all the vegetables. # emotion=smile
- Narrator: She holds an envelope up to the camera. It is thinner than the others.
NPC: "Please cancel the order. It was the best part of my week and it was mine." # emotion=sad
NPC: He didn't even mention the carrot. # emotion=sad
* [ID s5_q2_a You meant well. And you were wrong.]
    NPC: Yes. Both. Thank you for not picking one. # emotion=sad
* [ID s5_q2_b What do you want to do?]
    NPC: Fix it. Which is how I got here. # emotion=surprised
* [ID s5_q2_c $price_1 I'm staying on the line until you've had some tea.]
    NPC: That's bossy. I see why people find it annoying. Don't stop. # emotion=smile
    Player: Kettle. Chair. And now nothing at all.
    Narrator: She holds the mug in both hands, and until it is empty she improves nothing.
    NPC: I make eight of these a day, and find them behind the ferns at six, stone cold. # emotion=sad
    NPC: Hot, it's a completely different drink. # emotion=smile
- Narrator: She wipes her nose on a piece of tissue paper meant for peonies.
NPC: Go on. I'm going to stand in the cold store for a bit. It's where we keep things from getting worse. # emotion=smile
CMD # endCutscene # type=cutscene_call_end # progressPoints=30
NPC: Thank you for picking up.
{
- advice == "wait":
    NPC: You told me not to. You're allowed to say so once.
- advice == "write":
    NPC: And don't you dare feel guilty. I'd uncapped it before I asked you.
- advice == "flirt":
    NPC: I should have stuck to writing yours.
}
NPC: I went past the bench at four. Habit.
NPC: She'd stopped the cart. She wasn't looking at it, she was checking the harness.
NPC: She checked it for ten minutes.
NPC: Admiral licked the slats.
Player: That's awful.
NPC: Two people had one nice thing, and I improved it.
NPC: Tell me what to do. I'm not to be trusted with ideas.
* [ID s5_q3_a Go and say sorry. Just sorry.]
    ~ sorry = "plain"
    NPC: With no suggestions after it?
    NPC: That's barely a sentence.
* [ID s5_q3_b Give him the eleven centimetres.] # charEmoji=open_mouth
    ~ sorry = "pavement"
    NPC: My grandmother would rise from her grave. She's alive, she'd have one dug specially.
    NPC: But yes. It has to hurt or it's only manners.
- NPC: What if he shouts? No, he won't. He'll be dignified. I'll die.
NPC: Should I take flowers? I'd tell a customer forty white roses and a running start.
* [ID s5_q4_a Go empty-handed.] # charEmoji=positive
    NPC: I don't know what my arms do when they're empty.
* [ID s5_q4_b Buy a carrot. Full price.] # charEmoji=joy
    NPC: And no remarks about its posture. All right.
- NPC: I'll go when he's bringing the crates in. # playerEmoji=(four_leaf_clover,choose_right_emoji)(popcorn,choose_wrong_emoji)
CMD # statusInactive=minutes:8
-> S06

=== S06 ===
CMD # statusOnline
NPC: I went.
{
- sorry == "plain":
    NPC: I said, "I'm sorry." Then I bit my tongue so hard I can't have soup.
- sorry == "pavement":
    NPC: I moved my buckets back, all eleven centimetres, and stood there like a defeated country.
}
NPC: He looked at me for a long time. Then he turned over a crate and pointed at it.
NPC: So I sat on a crate with my enemy and we ate an apple.
Player: What did he say?
NPC: That he's not shy. He was quite sharp about it.
NPC: His wife died eight years ago. She was ill a long time, and he did everything.
NPC: He said the flowers were the first thing he'd done since that nobody needed.
NPC: He wasn't working up to anything. He was just enjoying liking someone.
NPC: He'd have got there. He thought maybe by next spring.
* [ID s6_q1_a And you forced the bulb.]
    NPC: I forced the bulb.
    NPC: They flower early and then they're no good for two years. I TELL people that.
* [ID s6_q1_b You couldn't have known.] # charEmoji=hugging_face
    NPC: I could have asked. He's through a wall. I can hear him sneeze.
- NPC: He showed me how he picks the carrot. He goes through the whole sack on Wednesday night.
NPC: With the radio on. He said it takes an hour if you do it properly.
Player: What about the swede?
NPC: He's been lying awake about it. He says he panicked and it was nearest.
NPC: He charged her for it, {player_name}. He gave her a receipt.
* [ID s6_q2_a Does he want help?] # charEmoji=sceptical
    NPC: I asked! First! Like a person!
    NPC: He said no. I said all right. I had to hold on to the crate.
* [ID s6_q2_b Poor man. Poor swede.] # charEmoji=joy
    NPC: He says it was a good swede, at least. He'd hate her to have had a woody one.
- NPC: Then he said something rude and I can't get it out.
// Spoken: He said, you are always so busy with the watering can, Miss Lin. I think it is so that nobody can hand you anything.
CMD # audio_message=mei_says_crate
NPC: That I keep my hands full so nobody can give me anything.
Player: Is he right?
NPC: When I was small my parents had the restaurant, and no time.
NPC: If I was useful I could stay in the kitchen, where everyone was.
NPC: So I got very useful. It's not a sad story. I can fold a napkin into a crane.
* [ID s6_q3_a You're not being useful now, and I'm still here.] # charEmoji=heart
    NPC: I noticed. It's making my neck hot.
* [ID s6_q3_b I'm only here for the free plant advice.] # charEmoji=joy
    NPC: Thank goodness. Something I can work with.
* [ID s6_q3_c $price_2 Put everything down and give me both your hands.] # charEmoji=heart_eyes
    NPC: You're in my telephone. # fillBar=choose_paid_price_2
    NPC: All right. I've stood you against the till and held them out, like a woman with a tray that isn't there.
    Player: And?
    NPC: A man came in. I didn't move. He took the wrong fern and left the money by my elbow.
    NPC: And I let him, {player_name}. They're still warm.
-
{
- gerald == "alone":
    NPC: I've put Gerald on the top shelf and I'm leaving him alone, as prescribed.
- gerald == "happy":
    NPC: I've told Gerald he's fine as he is and put him on the top shelf. We were both embarrassed.
}
NPC: My mother rang while I was on the crate. She asked if I'd eaten and I told her how to descale her kettle.
NPC: He just raised his eyebrows and passed me the rest of the apple.
Player: Did you take it?
NPC: I said I was fine. It went brown between us. It was like a play.
NPC: So that's that. No order, no bench. I'm retired from other people.
NPC: Hang on. There's something under the door. # playerEmoji=(eyes,choose_right_emoji)(scream,choose_wrong_emoji)
NPC: It's an envelope. It smells of horse.
NPC: It's Friday, {player_name}. Nobody does this on a FRIDAY.
CMD # statusOffline
-> END
