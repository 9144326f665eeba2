// Eleven seconds
VAR player_name = ""
VAR character_name = ""
VAR character_name_short = ""
VAR hi = ""
VAR side = ""
VAR you = ""
VAR plan = ""
-> S01

=== S01 ===
CMD # statusOnline
NPC: 18:02. Hello. I have nine minutes at the terminus and have set aside six for you.
* [ID s1_q1_a I'm honoured. What are the other three for?] # charEmoji=grin
    ~ hi = "ask"
    NPC: Apple.
* [ID s1_q1_b Sorry I'm late.] # charEmoji=ok_hand_sign
    ~ hi = "late"
    NPC: You aren't. But I like that you assumed.
- NPC: Sofia. I drive the 7.
CMD # image=photo_1
NPC: Taken during a scheduled laugh. # playerEmoji=(joy,choose_right_emoji)(heart_eyes,choose_wrong_emoji)
NPC: Item one. I have made 2,996 departures in a row on time.
NPC: The depot record is 3,000. It was set in 1974 by a man called Big Otto, who had no family.
NPC: I count only the morning run from Harbour, 07:41. So: Friday.
NPC: There will be a plaque.
Player: Congratulations!
NPC: Not yet. Item two.
NPC: There is a man.
NPC: Every morning at 07:41 he comes round the corner of Herring Street, running.
NPC: Sixty-five or so. Brown suit. Briefcase. Tie over the shoulder.
NPC: Every morning I close the doors and he's not there yet. I see him in the mirror, getting smaller.
* [ID s1_q2_a How long has he been missing it?] # charEmoji=open_mouth
    NPC: Fourteen months.
* [ID s1_q2_b Why doesn't he leave earlier?] # charEmoji=sceptical
    NPC: Thank you. I have shouted that at the mirror for fourteen months.
- NPC: At first he missed by a minute and a half. He could barely walk.
NPC: This morning it was eleven seconds.
NPC: He doesn't shake his fist. That's what I can't stand. He looks at his watch and nods.
* [ID s1_q3_a So wait for him. It's eleven seconds.]
    ~ side = "wait"
    NPC: Eleven seconds at Harbour is a red light at Mill Street, which is two minutes at the hospital.
    NPC: There's a nurse who gets off there with ninety seconds to spare. People forget the ones who are already on.
* [ID s1_q3_b A timetable is a promise. You're keeping it.] # charEmoji=heart
    ~ side = "keep"
    NPC: Yes. That's it exactly. Nobody has ever said it back to me.
    NPC: So why do I feel like a murderer?
* [ID s1_q3_c $price_1 I'd run after your tram every day too.] # charEmoji=flushed
    ~ side = "flirt"
    NPC: You'd be welcome to walk. I'd tell you when to set off. # fillBar=choose_paid_price_1
    NPC: That was flirting. I don't get much practice, there's a sign saying not to talk to me.
- NPC: Anything under ten seconds counts as on time. It's in the regulations.
NPC: So he needs to find two seconds, or I do.
NPC: I've started dreaming about him. He's behind me in the supermarket, running.
Player: What do you know about him?
NPC: Nothing. I call him Mr Eleven. He used to be Mr Ninety.
NPC: I've decided he has a cruel boss and gets docked every day. And a small dog that needs an operation.
NPC: It's got quite detailed.
NPC: How are you with time, yourself? Be accurate.
* [ID s1_q4_a Early. I wait round the corner.] # charEmoji=star_face
    ~ you = "early"
    NPC: Which corner? I may have been behind you.
* [ID s1_q4_b Late, but with wonderful excuses.] # charEmoji=face_with_raised_eyebrow
    ~ you = "late"
    NPC: I see. Well. They say opposites connect, with one change.
- NPC: That's my six minutes. I've gone into the apple.
NPC: I never go into the apple. # playerEmoji=(blush,choose_right_emoji)(watch,choose_wrong_emoji)
NPC: Next message 18:11.
CMD # statusInactive=minutes:2
-> S02

=== S02 ===
CMD # statusOnline
NPC: Wednesday. 2,998.
NPC: Mr Eleven is now Mr Thirteen. There was a headwind.
NPC: It's my afternoon off, so I am at the beach from 14:00 to 15:30, relaxing.
CMD # image=photo_2
NPC: Ahead of schedule. I was relaxed by 14:20. # playerEmoji=(sunglasses,choose_right_emoji)(joy,choose_wrong_emoji)
Player: Have you always been like this?
NPC: Since I was eight.
NPC: That wasn't a figure of speech. It was a Saturday.
NPC: You can have the short version or the stopping service.
* [ID s2_q1_a The stopping service.] # charEmoji=relaxed
    NPC: Calling at all stations, then.
* [ID s2_q1_b Express. You can slow down if you need to.]
    NPC: Considerate. Hold tight.
- NPC: My father had me on Saturdays. Ten o'clock, at the tram stop on Linden Park.
NPC: He was a lovely man. Everybody says so. He'd turn up at one with a kite.
NPC: Or at four, with a story. Or Tuesday.
NPC: I sat on that bench a good deal.
NPC: And every twelve minutes the 7 came. It said it would, on the pole, and then it did.
NPC: The driver used to ring the bell for me. Every time round. Some days nineteen times.
* [ID s2_q2_a So you became the thing that turns up.] # charEmoji=pleading_face
    NPC: I hadn't put it like that. I said in the interview that I liked vehicles.
* [ID s2_q2_b I'd like a word with your father.] # charEmoji=rage
    NPC: You'd have to wait.
- NPC: So there's always somebody on a bench, is my thinking. Further up the line, where I can't see.
NPC: If I wait for the one who's running, I'm late for the one who's sitting.
NPC: It's been a very good system. It only has one fault.
Player: Which is?
NPC: I've left three people because they were late. One of them by six minutes.
NPC: He'd stopped to buy me a pineapple. I didn't find out for a year.
NPC: No, that was Andres. The six minutes was Tomas. He was having his appendix out.
* [ID s2_q3_a Sofia.] # charEmoji=person_facepalming
    NPC: I sent a card. It arrived promptly.
* [ID s2_q3_b Late doesn't always mean they aren't coming.] # charEmoji=heart
    NPC: I know that. I know it the way I know the sun's a star.
    NPC: At one minute past, I'm eight.
* [ID s2_q3_c $price_1 If I'm ever late, I'll be running. Look in the mirror.] # charEmoji=heart_eyes
    NPC: I'd see you. I always see. # fillBar=choose_paid_price_1
    NPC: I've got sand in my eye. It's a beach, it's to be expected.
- NPC: Now here's the problem. I rang the depot about Friday.
NPC: The mayor's coming. He'll be on board, with a photographer and a cake shaped like Big Otto.
NPC: And the forecast is a following wind.
NPC: Mr Thirteen will be the closest he's ever been. I make it ten seconds. Possibly ten and a half.
NPC: I'll have my finger on the button, and he'll be right there, with his tie.
Player: What do you want to do?
NPC: I want somebody to tell me. I've never wanted that before, it's like needing a wee.
NPC: You're the only person I've told about the bench. So you decide and I'll be cross with you afterwards.
* [ID s2_q4_a Wait for him. Let the record go.] # charEmoji=heart
    ~ plan = "wait"
    NPC: Twelve years of mornings.
    NPC: Understood. I feel sick. It's quite interesting.
* [ID s2_q4_b Leave on time. Then we'll find him and ask.] # charEmoji=positive
    ~ plan = "go"
    NPC: Ask him. Off the tram. Like a pedestrian.
    NPC: Understood. You'll have to hold on to him till I come round again.
- NPC: Either way I want you at the Harbour stop. 07:35.
{
- you == "early":
    NPC: I know you'll be round the corner from 07:10. Bring a scarf.
- you == "late":
    NPC: For you, I'm saying 07:15. Don't look into it.
}
NPC: 15:30. That was the beach. # playerEmoji=(wave,choose_right_emoji)(watch,choose_wrong_emoji)
CMD # statusInactive=minutes:5
-> S03

=== S03 ===
CMD # statusOnline
NPC: Friday. 07:38. I can see you. Good.
NPC: The mayor is sitting in the seat for people with luggage.
NPC: 07:40. I'm putting the phone in the locker. It's regulations.
NPC: Whatever happens, harbour wall, 19:00.
Player: Good luck, driver.
CMD # pause=4
NPC: 18:58.
CMD # image=photo_3
NPC: I've been here since six. I didn't know what else to do with the dress. # playerEmoji=(heart_eyes,choose_right_emoji)(blush,choose_wrong_emoji)
-> SOFIA_HARBOUR_WALL

=== SOFIA_HARBOUR_WALL ===
CMD # startCutscene # cutscene_id=sofia_harbour_wall
CMD # changeBG=harbour # duration=1
CMD # showNPC # emotion=smile
Narrator: The sun is going down, on time. She is sitting on the wall with a slice of cake. It appears to be part of an ear.
NPC: Sit. I want to go through it in order, because I still don't believe it. # emotion=smile
NPC: 07:41 and no seconds. Round the corner he comes, with the wind behind him, like a deckchair. # emotion=surprised
{
- plan == "wait":
    NPC: And I took my finger off the button. Nine. Ten. Eleven. I heard the photographer put his cap back on. # emotion=sad
    NPC: And he gets to the door. The open door. And he slaps the side of my tram and stands there. # emotion=surprised
    NPC: I said, "Well, get on." And he said, "Oh, no, thank you. I only live over there." # emotion=surprised
- plan == "go":
    NPC: And I shut the doors on nine, and pulled out. Three thousand. The mayor blew a hooter. I've never felt so low. # emotion=sad
    NPC: And I came round again, and there you were on the bench with him, sharing his flask. # emotion=surprised
    NPC: I opened the doors and said, "I'm so sorry, get on." And he said, "Oh, no, thank you. I only live over there." # emotion=surprised
}
Player: He doesn't want the tram.
NPC: He has NEVER wanted the tram. He's retired. The briefcase is for weight. # emotion=surprised
NPC: Mr Abara. He had a heart operation. They told him, two hundred metres a day, a little faster each week. # emotion=smile
NPC: And he couldn't be bothered. Until he noticed there was one thing in this town that left at exactly the same second. # emotion=smile
NPC: He said some mornings he didn't want to get up. But he knew I'd be there. # emotion=sad
* [ID s3_q1_a You were his 7.]
    NPC: I was his 7. I thought I was leaving him behind, and I was ringing the bell. # emotion=sad
* [ID s3_q1_b So there's no small dog.]
    NPC: There is a dog! It's in perfect health! I was so relieved I asked its name twice. # emotion=happy
-
{
- plan == "wait":
    NPC: He was furious that I'd waited. He said it didn't count and I'm never to do it again. # emotion=happy
    NPC: So that's 2,999, for nothing. And I keep poking it, and it doesn't hurt. I was late, and everybody was still there. # emotion=surprised
    NPC: The nurse said, "Are you all right, love?" That's all. That's what happens. # emotion=smile
- plan == "go":
    NPC: He begged me never to wait. He says he'll have me by Christmas, fair and square. # emotion=happy
    NPC: But I stood there talking to him, with the doors open. For four minutes. I didn't even notice. # emotion=surprised
    NPC: So it's 3,000, and then the worst delay of my career. Big Otto and I are level. I think I'll leave him the company. # emotion=smile
}
Narrator: She takes off her watch. There is a very white stripe underneath. She puts it face down on the wall.
NPC: I rang my father. He's coming on Saturday at ten. I've told him I'll be in the café with a book, and he can take his chances. # emotion=smile
NPC: And I haven't allotted you anything tonight. # emotion=flirty
Player: No minutes at all?
NPC: No end time. I don't know how it works. Does one of us just get cold? # emotion=flirty
* [ID s3_q2_a We stay till the lighthouse comes on, and then we see.]
    NPC: "And then we see." It's like driving without rails. # emotion=happy
* [ID s3_q2_b We miss the last tram.]
    NPC: On PURPOSE? It's Gerhard tonight. He'll tell everyone. Yes. Let's. # emotion=surprised
* [ID s3_q2_c $price_2 Kiss her, for eleven seconds.] # action
    NPC: That was fourteen. I'm not going to report it. # emotion=flirty
- Narrator: Behind you a bell rings, and the 7 pulls out. She doesn't turn round. It takes everything she has.
CMD # endCutscene # progressPoints=50
NPC: Home. It's some time or other.
{
- side == "wait":
    NPC: You said on day one it was only eleven seconds. It was. It was also quite a lot.
- side == "keep":
    NPC: You said a timetable is a promise. Mr Abara says the same. I'm allowed to keep it and have a pineapple too.
- side == "flirt":
    NPC: You said you'd run after my tram. Mr Abara says you can join him, but you'll need a briefcase.
}
{
- hi == "ask":
    NPC: I've made a permanent change to the terminus break. You get all nine. I'll eat the apple at you.
- hi == "late":
    NPC: You apologised for being late, the first time we spoke. You weren't. I'd been waiting a while, that's all.
}
NPC: Same place tomorrow? # playerEmoji=(heart,choose_right_emoji)(positive,choose_wrong_emoji)
Player: What time?
NPC: Sevenish.
NPC: I need to go and lie down.
CMD # statusOffline
-> END
