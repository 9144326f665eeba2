// The light across the water
VAR player_name = ""
VAR character_name = ""
VAR character_name_short = ""
VAR doubt = ""
VAR wave = ""
VAR break = ""
-> S01

=== S01 ===
CMD # statusOnline
NPC: Wind southwest 4. Sea slight. Visibility good.
NPC: Sorry. That's how I start the log. I've not begun a conversation in a while.
NPC: Hello.
* [ID s1_q1_a Hello. Wind none, sofa moderate.] # charEmoji=grin
    NPC: Sofa moderate. That's a good day. I'd put to sea in that.
* [ID s1_q1_b How long is a while?]
    NPC: Does the supply boat count? He says "Finn" and I say "Dougie".
    NPC: Then sixteen months.
- NPC: I keep the light on Gannet Rock. Three miles out. You'll have seen me, every ten seconds.
CMD # image=photo_1
NPC: That's me and the wife. She's the tall one. # playerEmoji=(joy,choose_right_emoji)(heart_eyes,choose_wrong_emoji)
NPC: There's one bar of signal, on the top rail, if I hold the phone in a colander.
NPC: So I'll come to the point. I need advice of a personal kind.
Player: I'm listening.
NPC: There's someone on the mainland signalling to me.
NPC: Red light, low down, east end of the harbour. Every night since the spring.
NPC: Morse. Very fast and not like anybody else's.
* [ID s1_q2_a What do they say?] # charEmoji=eyes
    NPC: It's not so much what they say.
* [ID s1_q2_b That's wildly romantic.] # charEmoji=heart
    NPC: I'd not go that far. I've ironed a shirt for it, but I'd not go that far.
- NPC: The first night it was "EEEE T EE".
NPC: I thought, there's a person in some distress. So I sent back, "Go on."
NPC: And they said "TEETIE".
Player: Teetie.
NPC: It's hard to put across. There's a lot in the timing.
NPC: I'll read you last night's. You'll see what I mean.
// Spoken: Ee. Ee. Tee. It. Site. Ee, ee, ee. And then a long gap. And then, and I thought this was very brave. Meet.
CMD # audio_message=finn_says_teetie
NPC: They said MEET, {player_name}. Clear as day, in among the Es.
NPC: We've talked every night for five months. I've told them things I've never told the log.
NPC: They never interrupt. Well, they interrupt constantly. But not unkindly.
* [ID s1_q3_a Finn, are you sure it's a person?] # charEmoji=face_with_raised_eyebrow
    ~ doubt = "yes"
    NPC: What else would it be? It keeps regular hours. Five till eleven, not Mondays.
* [ID s1_q3_b Then you have to meet them.] # charEmoji=sparkles
    ~ doubt = "no"
    NPC: Aye. That's what I was afraid you'd say.
* [ID s1_q3_c $price_1 Should I be jealous of a red light?] # charEmoji=flushed
    ~ doubt = "flirt"
    NPC: I should own up. There's a yellow one as well. # fillBar=choose_paid_price_1
    NPC: Top window, left of the church. On till past one, most nights. I log it under "Company".
    Player: Finn, that's my kitchen.
    NPC: Then I've known you since November.
    NPC: In February you'd it on till daylight. I kept mine on too. I'd have had to anyway, but that night I meant it.
- NPC: The snag is I don't go ashore.
Player: Don't, or can't?
NPC: There's a lot to do here. There's the brass.
NPC: I've a puffin with a bad foot. I'm halfway through a jigsaw of fog.
* [ID s1_q4_a That's three excuses.]
    NPC: I've more. I keep them in the oil store. The puffin's counted them. He's called the Inspector.
* [ID s1_q4_b Tell me about the puffin.] # charEmoji=pets
    NPC: He's called the Inspector. He stands and looks at my work.
    NPC: Thank you for not pressing.
- NPC: So I wondered if you'd go and have a look for me.
NPC: Not to speak to. Just to see what sort of a person. If they seem happy. If they've a warm coat.
NPC: I've a bearing. 074 from the rock, at the foot of Herring Street.
NPC: It's a lot to ask of someone I've just met through a colander.
Player: I'll go tonight.
NPC: That's decent of you. Outlook: anxious, becoming grateful. # playerEmoji=(positive,choose_right_emoji)(wave,choose_wrong_emoji)
NPC: I'll go and light her up. Give me a minute, it's 114 stairs.
CMD # statusInactive=minutes:1
-> S02

=== S02 ===
CMD # statusOnline
NPC: Lamp lit. Shirt on. Where are you?
Player: Foot of Herring Street.
NPC: They've started. Oh, they're in great form tonight.
NPC: Walk toward the water. I'll sweep you every ten seconds. That's me. And that's me.
* [ID s2_q1_a I'm waving. Can you see me?] # charEmoji=blush
    ~ wave = "yes"
    NPC: I've the telescope on the quay. There's a speck waving.
    NPC: I waved back. I've hit my hand on the lens.
* [ID s2_q1_b Let's keep this professional.]
    ~ wave = "no"
    NPC: Quite right. That was me again, by the way. I can't turn it off.
- NPC: You'll pass the net shed, then a blue door.
NPC: It's odd, steering somebody down there. I was born four streets up.
CMD # image=photo_2
NPC: That's the last one of me on that quay. I'd a scarf and prospects. # playerEmoji=(heart_eyes,choose_right_emoji)(pleading_face,choose_wrong_emoji)
NPC: Is the bench still there, with the arm missing?
Player: Still there.
NPC: Good. That's good.
NPC: I've a picture of them in my head, you know. I've tried not to.
NPC: Somebody a bit nervous. Up late. Lot going on inside and it all comes out as E.
* [ID s2_q2_a Sounds like someone else I know.] # charEmoji=smirk
    NPC: I don't follow. Mind the bollard.
* [ID s2_q2_b What will you do if they're wonderful?] # charEmoji=relaxed
    NPC: Keep well away, I'd think. You don't want to spoil it.
- NPC: You should be right under it now. Red. About ten feet up.
NPC: Can you see a window? Is there a figure?
NPC: You've gone quiet.
NPC: They're signalling this minute. You must be looking straight at them.
NPC: Is it bad? Are they married?
* [ID s2_q3_a Finn, it's a chip shop sign. It's got a loose wire.]
    ~ break = "straight"
    NPC: Say again? The colander slipped.
    NPC: No. It didn't.
* [ID s2_q3_b They're bright, warm, and popular locally. They're also a sign.]
    ~ break = "gentle"
    NPC: A sign of what?
    NPC: Oh.
* [ID s2_q3_c $price_1 I want you to know that I'm real, and I'm here. Because that's a neon haddock.] # charEmoji=pleading_face
    ~ break = "real"
    NPC: That's the kindest way anyone's ever said "haddock". # fillBar=choose_paid_price_1
    NPC: Would you show me? Just the first part.
    Player: I've got my phone torch up. That's me, left of the fish.
    NPC: White. Low down. Shaking a bit.
    NPC: Five months, and the other one never once felt the cold.
- CMD # pause=3
NPC: Which shop?
Player: The Happy Haddock. It's the tail that flickers.
NPC: Five till eleven. Not Mondays.
NPC: I thought they had a class on Mondays.
NPC: I told it about my father, {player_name}.
NPC: I read it a poem. It took three nights.
NPC: It said "MEH" and I thought, that's fair, the second verse is weak. # playerEmoji=(joy,choose_right_emoji)(hugging_face,choose_wrong_emoji)
* [ID s2_q4_a I'm trying so hard not to laugh.] # charEmoji=joy
    NPC: No, go on. The Inspector is.
* [ID s2_q4_b Everything you said was still true.] # charEmoji=heart
    NPC: Aye, but I said it to a fish.
* [ID s2_q4_c It was a very good listener.] # charEmoji=relaxed
    NPC: It was. It never once made it about itself.
- NPC: There's a van pulled up. I can see it from here. What's it say on the side?
Player: "Harbour Electrical."
NPC: Ah, no.
NPC: No, not tonight. Let me get used to it first.
NPC: He's got the ladder out.
NPC: I'd like to say goodbye, if you'd give me a moment. I know. I know what it is.
NPC: There. Steady red. Lovely job.
NPC: I'm going to go and do the brass.
CMD # statusInactive=minutes:3
-> S03

=== S03 ===
CMD # statusOnline
NPC: The brass is done. You could do surgery in here.
NPC: Would you mind if I rang? I'd like to hear a voice that's meant.
Player: Ring away.
-> FINN_COLANDER

=== FINN_COLANDER ===
CMD # startCutscene # cutscene_id=finn_colander # type=cutscene_call_start
CMD # changeBG=lighthouse # duration=1
CMD # showNPC # emotion=sad
Narrator: The picture arrives in squares, then settles. He is on the gallery, and every ten seconds the night turns white.
NPC: There you are. You've a whole face. I'd been picturing a speck. # emotion=smile
{
- wave == "yes":
    NPC: Excuse the bandage. That's from waving. # emotion=smile
- wave == "no":
    NPC: That's me again. Sorry. You'll stop noticing. # emotion=smile
}
NPC: I've been back through the log. I think I knew by June. # emotion=sad
NPC: Nobody says E that much. # emotion=sad
Player: Then why keep going?
NPC: Because I'd say a thing, and it would say "eee", and nothing bad happened. # emotion=sad
NPC: I'd got quite good. I was funny, some nights. # emotion=smile
* [ID s3_q1_a You're funny now.]
    NPC: Am I? I'm only saying what occurred. # emotion=surprised
* [ID s3_q1_b What bad thing usually happens?]
    NPC: That's a longer story than I've battery for. It has a marquee in it. # emotion=sad
* [ID s3_q1_c $price_1 Tell me something only the fish knows. I'll say more than "eee".]
    NPC: I dance. Up here, to the lamp. It's one beat in ten seconds. # emotion=sad
    Player: Then ask me.
    NPC: May I? # emotion=surprised
    Narrator: He lifts the colander, with you in it, and holds it the way you'd hold somebody. White: a cuff, ironed. White: the stars, one step further round.
    NPC: You're very light on your feet. # emotion=happy
- Narrator: Something small and upright walks into the frame, looks at you, and walks out again.
NPC: That's the Inspector. You've passed. He'd have been sick otherwise. # emotion=smile
NPC: It's very steady over there now. I keep looking. # emotion=sad
* [ID s3_q2_a You could talk to me at five. Even Mondays.]
    NPC: Mondays as well? That's a lot of person. # emotion=surprised
    NPC: Aye. I'd like that. # emotion=happy
* [ID s3_q2_b You could come and get some chips.]
    NPC: I could not look it in the eye. # emotion=smile
- Narrator: He lifts the telescope out of habit, and goes still.
NPC: It's gone off. # emotion=surprised
NPC: It's on again. That's not the wire. That's somebody at the switch. # emotion=surprised
Player: What's it saying?
NPC: Wait. They're awful slow. W. H. They've got a book, they keep stopping. # emotion=surprised
NPC: "WHY. DID. YOU. STOP." # emotion=surprised
Narrator: He lowers the telescope. The beam goes round twice.
NPC: "WE. WERE. ALL. ENJOYING. IT." # emotion=surprised
* [ID s3_q3_a All?]
    NPC: That's the word I'm looking at too. # emotion=sad
* [ID s3_q3_b Finn, what did you signal with?]
    NPC: The big lamp off the lifeboat. You can see it from the ring road. # emotion=sad
- NPC: I have to go and lie on the floor now. # emotion=sad
CMD # endCutscene # type=cutscene_call_end # progressPoints=30
NPC: More came in after our call. I took it down from the floor, off the ceiling.
NPC: It's Morag, that has the chip shop. Her father was a radio officer. She's been reading it out to the queue.
NPC: Since April.
NPC: They've a chair for the ones that can't stand long. # playerEmoji=(scream,choose_right_emoji)(joy,choose_wrong_emoji)
NPC: She says the poem divided opinion.
{
- break == "straight":
    NPC: For the log. 19:40, bad news received, in plain language. Sender to do all my bad news in future.
- break == "gentle":
    NPC: For the log. 19:40, bad news received, wrapped. "Bright, warm and popular locally." Wrapping kept.
- break == "real":
    NPC: For the log, under Sightings. 19:40, one person, real.
}
{
- doubt == "yes":
    NPC: Query raised, whether it was a person. Answer, about forty.
- doubt == "no":
    NPC: Keeper advised to meet them. Has been, nightly.
- doubt == "flirt":
    NPC: Red light repaired. Yellow light, top window, remains the better company.
}
Player: What are you going to answer?
NPC: I've sent "E".
NPC: Wind light. Sea calm. Keeper mortified, occasionally glad.
CMD # statusOffline
-> END
