// The long way round
VAR player_name = ""
VAR character_name = ""
VAR character_name_short = ""
VAR radio = ""
VAR guess = ""
VAR first = ""
VAR lost = 0
VAR second = ""
VAR plan = ""
-> S01

=== S01 ===
CMD # statusOnline
NPC: All stations, all stations. This is Leilani, master of the Marigold. Local pilot wanted. Over.
* [ID s1_q1_a Pilot here. Go ahead, Marigold. Over.] # charEmoji=positive
    ~ radio = "yes"
    NPC: Loud and clear. You said "over". Hired.
* [ID s1_q1_b Hi! Do I have to say "over"?]
    ~ radio = "no"
    NPC: Negative. I do. Otherwise people talk while I'm talking.
- NPC: Situation. In port nine days. Unloading bananas.
NPC: I have one errand ashore. I intend to finish it in two and sail early.
CMD # image=photo_1
NPC: For recognition. The flower is not regulation. # playerEmoji=(heart_eyes,choose_right_emoji)(joy,choose_wrong_emoji)
NPC: My grandmother was a navigator. No instruments. She kept her routes as chants.
NPC: Tutu left me sixty. I have sailed fifty-nine. Every one came out within a mile.
Player: And the last?
NPC: Starts at this quay. Goes inland.
NPC: She was here once, at twenty-four, cooking on a freighter. She never discussed it.
NPC: The others have names like "To the Island of Good Water".
NPC: This one is called "To the Best Place in the North".
* [ID s1_q2_a Treasure. It's got to be treasure.] # charEmoji=star_face
    ~ guess = "gold"
    NPC: She buried her savings in a yam patch. Can't rule it out.
* [ID s1_q2_b Did you ever ask her what's there?]
    ~ guess = "ask"
    NPC: Once. She laughed until she had to be given a chair.
* [ID s1_q2_c $price_1 I can save you the trip. It's wherever I'm standing.] # charEmoji=flushed
    ~ guess = "me"
    NPC: Bold signal from a small vessel. State exact position. Over. # fillBar=choose_paid_price_1
    Player: Barefoot in my kitchen, between the fridge and the radio.
    NPC: Entered on chart. I have used the symbol for good holding ground.
    NPC: In pencil. I go over it in ink once I've been.
    NPC: Hold that position. I'll check it last.
- NPC: Three marks, then the place. I can read a swell at night. I cannot read a town.
NPC: A wrong mark costs a day extra. I do not like waste.
NPC: I eat standing up. I have been round the world twelve times and seen the parts with cranes.
NPC: First mark. Stand by.
NPC: "Put the ship at your back. Go to the tall wife who winks at every sailor."
NPC: Your advice, pilot. Over.
* [ID s1_q3_a The lighthouse.]
    ~ first = "right"
    NPC: Tall. Winks. Concur.
* [ID s1_q3_b The mermaid over the door of the Blue Anchor.]
    ~ first = "wrong"
    ~ lost += 1
    NPC: A public house. That does sound like Tutu. Proceeding.
- NPC: Meet me at the gangway, 06:00. I walk at four knots. Out.
CMD # statusInactive=minutes:1
-> S02

=== S02 ===
CMD # statusOnline
{
- first == "right":
    NPC: Log, day two. Lighthouse raised at 06:50. Pilot kept up, mostly.
    NPC: Pilot wished to stop for a seal. Request denied.
- else:
    NPC: Log, day three. Yesterday lost to a mermaid. She does not wink. She has a chipped eye.
    NPC: Was made to stay for the band. Foot moved. Lighthouse raised this morning.
}
CMD # image=photo_2
NPC: Proof of mark. The coffee was the pilot's idea. It has a lid, so I allowed it.
NPC: Observation. The chant takes us there by the breakwater, out and back.
NPC: There is a straight road. It was there in her day. I checked.
NPC: Tutu once crossed two thousand miles and hit an atoll the size of a car park.
NPC: She did not make errors. So why add an hour? Over.
* [ID s2_q1_a Maybe she liked the view.] # charEmoji=relaxed
    NPC: She called views "weather you aren't using".
* [ID s2_q1_b Maybe she was shaking someone off.] # charEmoji=eyes
    NPC: On a breakwater. Poor tactics. Noted anyway.
- NPC: Pause for stores. The pilot has stopped walking. State reason.
Player: Lunch.
NPC: I have a bar in my pocket for that.
NPC: You have sat down. On a wall. Facing nothing.
NPC: Very well. Eight minutes. I'll stand.
NPC: The mate has signalled. "How is the date going." I have replied that it is a survey.
NPC: He has replied with a picture of a wedding. He will be chipping rust.
* [ID s2_q2_a Do you have somebody in every port?] # charEmoji=smirk
    NPC: Affirmative. A customs officer.
    NPC: There was a man in Valparaíso. He asked me to stay for breakfast. There was a favourable current.
* [ID s2_q2_b Don't you ever want to stay anywhere?] # charEmoji=relaxed
    NPC: A ship in port is losing money.
    NPC: Also, if you stay, there's a quay with somebody on it getting smaller. I leave at night, before that can be organised.
- Player: What does the crew call you?
NPC: Captain.
NPC: "The Shortest Distance." They think I don't know. It's on my mug.
NPC: That was twelve minutes. Second mark.
NPC: "Climb to where they keep summer in a jar. Stay until your hair is wet."
* [ID s2_q3_a The jam factory on the hill.]
    ~ second = "wrong"
    ~ lost += 1
    NPC: Summer. Jar. Steam. Good. Getting under way.
    CMD # pause=3
    NPC: Negative. It is jam.
    NPC: They thought we were the two o'clock tour. I have been given a hairnet and a spoon.
    NPC: That was yesterday. Damson is the best one. Palm house this morning. Hair wet in six minutes.
* [ID s2_q3_b The palm house in Linden Park.]
    ~ second = "right"
    NPC: Glass. Hot. Drips. Getting under way.
    CMD # pause=3
    NPC: Confirmed. Hair wet in six minutes. Mark complete.
    NPC: You wanted to see the lilies. I have seen a lily.
- NPC: Question, not operational.
NPC: The chant says "stay". None of the other fifty-nine says "stay".
NPC: And each verse ends "and we go on". Our language has one "we" for a crowd and another for exactly two.
NPC: She uses the small one. I took it for a slip. Three times.
* [ID s2_q4_a She wasn't walking alone, Captain.] # charEmoji=smirk
    NPC: She'd have had a pilot. Naturally. It means nothing.
* [ID s2_q4_b Which "we" are we?] # charEmoji=blush
    NPC: The small one. That is grammar. Don't make anything of it.
* [ID s2_q4_c $price_1 Say the one for two. I want to hear it.] # charEmoji=heart
    NPC: Kāua. You and I, and nobody else. Read back. Over. # fillBar=choose_paid_price_1
    Player: Kāua.
    NPC: Say again.
    NPC: Reception was perfect, for the record.
    NPC: Say again.
- NPC: Tomorrow, 06:00. Correction, 07:00. You looked tired. Out. # playerEmoji=(blush,choose_right_emoji)(sleeping,choose_wrong_emoji)
CMD # statusInactive=minutes:3
-> S03

=== S03 ===
CMD # statusOnline
NPC: Marigold to pilot. Radio check.
Player: It's three in the morning.
NPC: Loud and clear, thank you.
NPC: Could not sleep. Bed doesn't move. Went through Tutu's sea chest.
NPC: One photograph. This harbour, at dusk. She's holding her shoes.
NPC: There is a thumb over half the lens. Large. Not hers.
NPC: On the back she's written the time they set out and the time they got in. Seven hours.
NPC: I make it three and a half, at my pace. She was a faster walker than I am.
* [ID s3_q1_a Whose thumb?] # charEmoji=eyes
    NPC: Unknown. Not my grandfather. He had less thumb.
* [ID s3_q1_b Did you wake me to tell me that?] # charEmoji=sleeping
    NPC: No. I woke you, and then looked for something to tell you.
    NPC: Disregard.
- NPC: Since you're up. Last mark. Ready to copy?
NPC: "Follow the bell that runs away. Do not catch it."
* [ID s3_q2_a It's the tram. We walk along the rails.]
    NPC: Walk. Behind a vehicle. That is going where we're going.
    NPC: Under protest. Proceeding.
* [ID s3_q2_b It's the ice-cream van.]
    ~ lost += 1
    NPC: In pursuit.
    NPC: We have caught it. Twice. It had not been invented in her day, the man says. Day lost. Pistachio.
    NPC: He suggests the tram lines.
- CMD # pause=3
NPC: Rails end here. Final line. "Then sixty steps toward the salt, as small as you can make them."
NPC: Counting. You take the left side.
NPC: Fifty-eight. Fifty-nine.
NPC: No.
Player: What do you see?
NPC: My ship.
NPC: This is the quay. That is the next bollard along from where we started.
NPC: Fourteen miles. Distance made good, twenty metres.
NPC: There is nothing here. There's a bin.
* [ID s3_q3_a Check the chant again.] # charEmoji=face_with_monocle
    NPC: I have had it by heart since I was five. It is correct. That's what is wrong with it.
* [ID s3_q3_b Think about it. Why would anyone take small steps?] # charEmoji=relaxed
    NPC: Ice. Tight skirt. Fog.
    NPC: Not wanting to get there.
- NPC: Stand by.
NPC: Her ship lay at this berth. Somebody said, I'll walk you back to it.
NPC: It was right THERE. She could see it.
NPC: And the finest navigator in the Pacific said, I think it's this way.
Player: For fourteen miles.
NPC: And then made it a chant, and taught it to a child with a straight face.
NPC: It isn't directions to a place. It's the longest she could make one evening last.
{
- lost == 0:
    NPC: And I did it in record time. With you. I denied you a seal.
    NPC: Five days in hand. The ship is empty. I could sail tonight.
- lost == 3:
    NPC: And I have been logging our days as lost. The band. The jam. The pistachio.
    NPC: You got every mark wrong, pilot. You're the only one who has ever sailed it properly.
    NPC: Two days left. The owners would like me to sail tonight.
- else:
    NPC: And I marched you through it. The only parts we did right were the ones you got wrong.
    NPC: A few days in hand. The owners would like me to sail tonight.
}
NPC: I have never stayed in a port an hour longer than the cargo. Advise. Over.
* [ID s3_q4_a Stay. Walk it again, badly.] # charEmoji=heart
    ~ plan = "stay"
    NPC: Wilco. Informing owners of a fault in the captain.
* [ID s3_q4_b Sail, if you want to. But let me walk you to your ship.] # charEmoji=wink
    ~ plan = "sail"
    NPC: It's twenty metres.
    NPC: Oh.
    NPC: Affirmative. I'll get changed.
- CMD # statusInactive=minutes:4
-> S04

=== S04 ===
CMD # statusOnline
CMD # image=photo_3
{
- plan == "stay":
    NPC: Day nine. We have done it twice more. Best time so far, thirteen hours. Tide at eight.
- else:
    NPC: Departure put back to the morning tide. Reason given: distance to ship.
}
NPC: Bollard. Now, please. Over.
-> LEILANI_SMALL_STEPS

=== LEILANI_SMALL_STEPS ===
CMD # startCutscene # cutscene_id=leilani_small_steps
CMD # changeBG=harbour # duration=1
CMD # showNPC # emotion=smile
Narrator: The Marigold fills the end of the quay. Leilani has her captain's jacket on again, her shoes in one hand, and no watch.
{
- lost == 0:
    NPC: I went back and looked at your seal. It did nothing for an hour. I'd recommend it to anyone. # emotion=happy
- second == "wrong":
    NPC: I have taken on forty jars of damson. The mate asked what for. I said ballast. # emotion=happy
- else:
    NPC: I've entered the lost days again, under Cargo. # emotion=happy
}
NPC: Sixty steps to the gangway. I've been practising. # emotion=smile
Narrator: She takes a step about the length of a matchbox.
* [ID s4_q1_a I think it's the other way, Captain.]
    NPC: So it is. These northern ports are very confusing. # emotion=flirty
* [ID s4_q1_b Take a smaller one.] # action
    NPC: Show-off. # emotion=happy
* [ID s4_q1_c $price_1 Stop altogether, and kiss her.] # action
    NPC: Vessel aground. No assistance required. # emotion=flirty
    Narrator: She goes to note the time, finds no watch on her wrist, and puts the hand on the back of your neck instead.
    Player: And what do you do when you're aground?
    NPC: You wait for the water to rise. It can't be hurried. The owners will have to take it up with the moon. # emotion=happy
    Narrator: High above you, a hundred and forty metres of ship give one very small hoot.
- Narrator: It takes until the lamps come on. Nineteen sailors at the rail study the sky.
NPC: She never came back here. She had one evening, and she kept it sixty years. # emotion=sad
NPC: I think that was her only error. I've asked for the banana run. Every seven weeks. # emotion=smile
CMD # endCutscene # progressPoints=50
NPC: Marigold to pilot. Clear of the breakwater, and I can still see where we stood. One bar left.
NPC: I have made a chant. Number sixty-one. It is not good.
{
- first == "wrong":
    NPC: "Go to the mermaid with the chipped eye, and let your foot do as it likes."
- else:
    NPC: "Go to the tall wife, and this time stop for the seal."
}
{
- guess == "gold":
    NPC: "There is no treasure. Bring the one who thought so."
- guess == "me":
    NPC: "The best place is where the pilot is standing. The pilot did say."
- else:
    NPC: "If a child asks what is there, laugh until they bring a chair."
}
NPC: Procedure note. "Out" means I have finished and expect no reply.
{
- radio == "yes":
    NPC: You know what the other one means.
- else:
    NPC: "Over" means it's your turn and I am listening.
}
NPC: Over. # playerEmoji=(heart,choose_right_emoji)(wave,choose_wrong_emoji)
CMD # statusOffline
-> END
