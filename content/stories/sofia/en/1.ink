// Mirror, signal
VAR player_name = ""
VAR character_name = ""
VAR character_name_short = ""
VAR hi = ""
VAR you = ""
VAR plan = ""
-> S01

=== S01 ===
CMD # statusOnline
NPC: 18:02. Monday. Sofia. I drive the 7. Nine minutes at the terminus, six allotted to you.
* [ID s1_q1_a What are the other three for?] # charEmoji=grin
    ~ hi = "ask"
    NPC: Apple.
* [ID s1_q1_b Sorry I'm late.] # charEmoji=ok_hand_sign
    ~ hi = "late"
    NPC: You aren't. Good instinct.
- CMD # image=photo_1
NPC: Taken during a scheduled laugh. # playerEmoji=(joy,choose_right_emoji)(heart_eyes,choose_wrong_emoji)
NPC: 18:03. Item one. 2,996 morning departures on time. Depot record: 3,000. Big Otto, 1974, no family.
NPC: So: Friday. There will be a plaque.
NPC: 18:04. Item two. A man.
NPC: Every day, 07:41, Harbour stop. He comes round the corner running. About 65. Brown suit. Briefcase.
NPC: Every day I shut the doors and watch him get smaller in the mirror.
Player: How long has he been missing it?
NPC: Fourteen months. At first by ninety seconds. Today, eleven.
NPC: He doesn't shake his fist. He looks at his watch and nods.
* [ID s1_q2_a So wait for him. It's eleven seconds.]
    NPC: Eleven at Harbour is a red light at Mill Street is two minutes at the hospital. I carry nurses.
* [ID s1_q2_b A timetable is a promise. You're keeping it.] # charEmoji=heart
    NPC: Correct. So why do I dream about him.
* [ID s1_q2_c $price_1 I'd run after your tram every day too.] # charEmoji=flushed
    NPC: You could walk. I'd tell you when to set off. # fillBar=choose_paid_price_1
    NPC: That was flirting. There's a sign saying not to talk to me, so I get little practice.
- NPC: 18:07. I have assumed a cruel boss. Also a small dog that needs an operation.
NPC: I can't leave the cab. You can. Find out who he is. Wear trainers.
NPC: 18:08. I've gone into the apple. I never go into the apple.
CMD # statusInactive=minutes:1
-> S02

=== S02 ===
CMD # statusOnline
NPC: 18:02. Tuesday. 2,997.
NPC: Saw you in the mirror. He beat you by four lengths. Report.
* [ID s2_q1_a I couldn't speak. I was trying not to die.] # charEmoji=sweat_smile
    NPC: Noted. You held on to a bin.
* [ID s2_q1_b I got as far as "Excuse".] # charEmoji=joy
    NPC: Half a word a day. We'd have him by March.
- NPC: 18:04. That leaves four minutes with no business.
NPC: I have a list of questions for this situation. One. Are you punctual. Be accurate.
* [ID s2_q2_a Early. I wait round the corner.] # charEmoji=star_face
    ~ you = "early"
    NPC: Which corner. I may have been behind you.
* [ID s2_q2_b Late, with wonderful excuses.] # charEmoji=face_with_raised_eyebrow
    ~ you = "late"
    NPC: I see. Opposites can connect, with one change.
- NPC: Two. Window or aisle.
* [ID s2_q3_a Window.] # charEmoji=positive
    NPC: Correct.
* [ID s2_q3_b Standing, by the door, in everyone's way.] # charEmoji=smiling_imp
    NPC: So it's you.
    NPC: I've made announcements about you.
- NPC: Three. Where do you see yourself in 41 minutes.
NPC: That one's only useful on the tram. The answer is Hilltop.
NPC: Four. Any questions for the driver.
Player: Have you ever waited for anybody?
NPC: No. I have ended three relationships at five past.
NPC: One had stopped to buy me a pineapple. One was having his appendix out.
NPC: I sent a card. It arrived promptly.
NPC: 18:07. There is no sad reason. People ask. I just like it when a thing says it will, and then does.
NPC: 18:08. Tomorrow, start before he does. # playerEmoji=(fitness,choose_right_emoji)(watch,choose_wrong_emoji)
CMD # statusInactive=minutes:1
-> S03

=== S03 ===
CMD # statusOnline
NPC: 14:00. Wednesday. 2,998. Half day. Beach until 15:30.
CMD # image=photo_2
NPC: Ahead of schedule. Was relaxed by 13:50.
NPC: You were on the bench with him. You had his flask. Go.
Player: His name is Mr Abara. He doesn't want the tram.
NPC: Repeat.
Player: He lives opposite the stop. He's retired.
NPC: The briefcase.
Player: It's for weight.
NPC: 14:03. I have dropped my ice cream. Continue.
* [ID s3_q1_a He had a heart operation. He was told to run a little faster every week.]
    NPC: And he needed something to run against.
* [ID s3_q1_b He says you're the only thing in town he can trust to the second.] # charEmoji=pleading_face
    NPC: To the half second. But go on.
    Player: He's training. After a heart operation.
- NPC: So I'm not leaving him behind.
NPC: I'm equipment.
Player: He says some mornings he only got up because you'd be there.
CMD # pause=3
NPC: 14:09. Sand in eye. It's a beach, it's to be expected.
NPC: Is there a dog.
* [ID s3_q2_a There's a dog. It's in perfect health.] # charEmoji=pets
    NPC: Good. I'd been putting money aside.
* [ID s3_q2_b No dog. Sorry.]
    NPC: I'll need a moment. I had named it.
- Player: He sent a message. You are never, ever to wait for him.
NPC: Understood. That's the nicest thing a man has asked of me.
NPC: What else did he say. You were there 25 minutes, I passed twice.
Player: He calls you the Metronome.
NPC: I call him Mr Eleven. He used to be Mr Ninety.
Player: He knows when you've had a haircut. He was worried in June.
NPC: I had a tooth in June. I was a quarter second slow on the doors.
NPC: Fourteen months, and we've only ever seen each other backwards and leaving.
NPC: It may be my longest relationship.
* [ID s3_q3_a Do you want to meet him?] # charEmoji=relaxed
    NPC: And say what. We have it just right.
* [ID s3_q3_b Should I be jealous?] # charEmoji=smirk
    NPC: Of a man who turns up every day at the same time. Yes.
- NPC: He wants to touch the tram once, fair and square. I want 3,000. No conflict.
NPC: 14:12. Problem solved, with 78 minutes of beach left.
NPC: You could stay on. There's no agenda. I'd just be here and you'd be there.
* [ID s3_q4_a Tell me what you can see.] # charEmoji=relaxed
    NPC: Sea. Kite. Ferry, three minutes down. Not my concern. It's quite nice, not being my concern.
* [ID s3_q4_b I'll be quiet with you till 15:30.] # charEmoji=blush
    NPC: Confirmed.
    NPC: This is going well.
* [ID s3_q4_c $price_1 Move up. I'm bringing another ice cream.] # charEmoji=heart_eyes
    NPC: That's an unscheduled arrival. # fillBar=choose_paid_price_1
    NPC: Strawberry. Platform is the blue towel.
- NPC: 15:34. Look at that. Overran.
CMD # statusInactive=minutes:2
-> S04

=== S04 ===
CMD # statusOnline
NPC: 18:02. Thursday. 2,999.
NPC: He didn't come.
NPC: I looked in the mirror all the way to Mill Street. Corner, bin, nobody.
NPC: Fourteen months. He came in snow. He came on the day of the marathon and was mistaken for it.
* [ID s4_q1_a It's probably just a cold.] # charEmoji=hugging_face
    NPC: Probably. I have been saying "probably" since 07:42. It isn't a word I use.
* [ID s4_q1_b I knocked. Nobody answered.] # charEmoji=cold_sweat
    NPC: Thank you for knocking. I wish you hadn't told me. Both.
- NPC: I asked the nurses. Nobody's been brought in with a briefcase.
NPC: I asked the man who boils eggs by me. He said I was early, and it was runny.
NPC: I wasn't early. I checked the log. But I wanted to be somewhere else, and apparently it gets into the eggs.
NPC: 18:05. It's a heart. I made a man with a heart run faster every week.
NPC: Tomorrow the mayor's on board. Photographer. Cake in the shape of Big Otto.
NPC: Up to ten seconds counts as on time. After that it's twelve years gone.
NPC: If the corner's empty, I don't know what my finger does. I have always known what it does.
* [ID s4_q2_a Leave on time. It's what he asked of you.] # charEmoji=positive
    ~ plan = "go"
    NPC: Yes. Be the thing that says it will.
    NPC: It has never felt like the hard one before.
* [ID s4_q2_b Wait. Some things are worth being late for.] # charEmoji=heart
    ~ plan = "wait"
    NPC: He said never.
    NPC: He isn't here to say it. All right.
- NPC: 18:10. Apple uneaten.
{
- you == "early":
    NPC: Be at the stop. I know you'll be round the corner from seven.
- else:
    NPC: Be at the stop. For you I'm saying 07:15. Don't look into it.
}
CMD # statusInactive=minutes:3
-> S05

=== S05 ===
CMD # statusOnline
NPC: 07:39. Friday. Phone goes in the locker in one minute. Regulations.
NPC: Mayor is in the seat for luggage. Corner is empty.
-> SOFIA_0741

=== SOFIA_0741 ===
CMD # startCutscene # cutscene_id=sofia_0741
CMD # changeBG=tram_stop # duration=1
CMD # showNPC # emotion=sad
Narrator: The 7 stands at Harbour with its doors open. Through the cab window you can see one eye, fixed on the mirror.
NPC: Five seconds. Four. Come on. Come on, you silly old man. # emotion=sad
{
- plan == "wait":
    Narrator: 07:41. Her finger lifts off the button, and stays there. Eight. Nine. Ten.
    Narrator: The photographer puts the cap back on his lens.
    NPC: That's that. Twenty. Thirty. I'll give him till Christmas. # emotion=sad
- else:
    Narrator: 07:41. She shuts her eyes, and the doors. The 7 moves off, to the half second. The mayor blows a hooter.
    NPC: Three thousand. I hate it. Somebody take that cake away. # emotion=sad
    Narrator: The tram has gone about its own length when she stands on the brake.
}
* [ID s5_q1_a Point. Not behind her. In front.] # action
    NPC: What? There's nothing in front. In front is just where I'm going. # emotion=surprised
* [ID s5_q1_b Sofia! Stop looking in the mirror!]
    NPC: It's where he IS. It's where he's always... # emotion=surprised
- Narrator: Ten metres up the line, leaning on a pole, is a man in a brown suit. He is looking at his watch.
NPC: He's ahead. How is he AHEAD? # emotion=surprised
Narrator: "Rest day yesterday," calls Mr Abara. "At my daughter's. It's in all the books. I've been here twelve seconds, driver."
{
- plan == "wait":
    Narrator: He walks back, lays one hand on the tram, and frowns. "You're late."
    NPC: I am. I'm a minute late. And everybody's still here. # emotion=happy
- else:
    Narrator: He walks back and lays one hand on the tram. "You didn't wait," he says. "Thank you. It wouldn't have counted."
    Narrator: She climbs down out of the cab, which is forbidden, and hugs him, briefcase and all, for four minutes.
}
CMD # endCutscene # progressPoints=50
{
- plan == "wait":
    NPC: 18:02. Final figure 2,999. I keep poking it and it doesn't hurt. Ate Big Otto's ear.
- else:
    NPC: 18:02. Final figure 3,000, followed by the worst delay of my career. The plaque mentions both.
}
NPC: The nurses clapped. They say they've always allowed five minutes. Twelve years, and they've been ALLOWING.
NPC: He starts on the express bus on Monday. I'm trying not to take it personally.
NPC: So the mirror's free.
{
- hi == "ask":
    NPC: So are all nine minutes. I'll eat the apple at you.
- else:
    NPC: You once apologised for being late. You may have one on account.
}
CMD # image=photo_3
NPC: Harbour wall, tonight. This dress. # playerEmoji=(heart_eyes,choose_right_emoji)(blush,choose_wrong_emoji)
* [ID s5_q2_a What time?] # charEmoji=watch
    NPC: Sevenish.
* [ID s5_q2_b I'll bring a pineapple. I may be five past.] # charEmoji=joy
    NPC: I'll be there at six past, then. Still.
* [ID s5_q2_c $price_2 I'm not leaving until we've missed the last tram.] # charEmoji=fire
    NPC: On PURPOSE. It's Gerhard tonight. He'll tell everyone. Yes. # fillBar=choose_paid_price_2
- NPC: That was horrible to type. Don't be early.
CMD # statusOffline
-> END
