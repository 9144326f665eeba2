// Shore leave
VAR player_name = ""
VAR character_name = ""
VAR character_name_short = ""
VAR why = ""
VAR buy = ""
VAR helm = ""
VAR six = ""
-> S01

=== S01 ===
CMD # statusOnline
NPC: This is Captain Kealoha of the Marigold. I did not make this profile.
NPC: I'm told that I have to talk to one civilian or I don't get my keys back.
* [ID s1_q1_a Civilian reporting. Who has your keys?] # charEmoji=positive
    NPC: Prompt and to the point. You may stay.
* [ID s1_q1_b Blink twice if you're being held hostage.] # charEmoji=face_with_raised_eyebrow
    NPC: The reverse. I'm being held out.
- NPC: There has been a mutiny.
NPC: We tied up at 06:00. I went down the gangway to look at a rope. They pulled it up.
NPC: Then they lowered a bucket, with my toothbrush and a list.
Player: What's on the list?
NPC: "Things the Captain has to do before she's allowed back on. Nine days. Photos or it doesn't count."
NPC: Nineteen signatures, in a circle, so I can't tell who started it.
NPC: It was Pono. My first mate. He dots his i's.
NPC: One. Sit on a beach without assessing it.
CMD # image=photo_1
NPC: Done. That's a lee shore with poor holding, but I didn't say so. # playerEmoji=(joy,choose_right_emoji)(heart_eyes,choose_wrong_emoji)
NPC: Two. Talk to a civilian. In progress.
NPC: Three. Buy something that isn't for the ship.
NPC: Four. Sleep until woken by nothing.
NPC: Five. Go somewhere with another person, and let them steer.
NPC: Six is in a sealed envelope.
* [ID s1_q2_a They must really love you.] # charEmoji=heart
    ~ why = "love"
    NPC: They're insubordinate. It can look similar.
* [ID s1_q2_b What did you do to them?] # charEmoji=smirk
    ~ why = "did"
    NPC: Nothing. I do everything for them. They hardly have to lift a finger.
- NPC: I haven't had a day off in six years and I have never needed one.
NPC: I stand my own watch, and I look in on the others. I check the engineer's sums. I taste the soup.
NPC: Last month I was found asleep upright in the paint locker, but that was a one-off, twice.
Player: So, number three. Shall we go shopping?
NPC: I'm in a supermarket now. I've been here since eleven.
NPC: There are forty kinds of yoghurt and nobody is in charge.
NPC: I've got as far as the till with sixty lightbulbs and a drum of degreaser.
* [ID s1_q3_a Put those back. Buy something useless and pretty.] # charEmoji=sparkles
    ~ buy = "pretty"
    NPC: There's a snow globe. It has a flamingo in it. That's meteorologically insane.
    NPC: I can't stop shaking it.
* [ID s1_q3_b What did you want when you were ten?] # charEmoji=blub
    ~ buy = "skates"
    NPC: Roller skates. We lived on a boat.
    NPC: They have them in aisle nine. They have my size. This is how it starts.
* [ID s1_q3_c $price_1 Buy something to wear when you meet me.] # charEmoji=flushed
    ~ buy = "scarf"
    NPC: That's a bold signal from a small vessel. # fillBar=choose_paid_price_1
    NPC: There's a red scarf. It serves no purpose. It's in the basket.
- NPC: Purchased. The cashier said "have a nice day" and I said "carry on".
NPC: I've taken a hotel room facing the berth. I can see her from the bed.
NPC: They're loading number two hold. He's putting the heavy pallets aft. I'd have put them aft.
NPC: But I'd like to have said so.
* [ID s1_q4_a Close the curtains, Captain.] # charEmoji=relaxed
    NPC: Is that an order?
    NPC: Huh. So that's what it feels like. Closing them.
* [ID s1_q4_b Is he any good, this Pono?] # charEmoji=sceptical
    NPC: He's the best I ever trained. He's had his master's ticket four years.
    NPC: He's not ready. It's nothing specific.
- NPC: That's two and three. You've been adequate.
NPC: That is the second highest thing I say. # playerEmoji=(sunglasses,choose_right_emoji)(blush,choose_wrong_emoji)
CMD # statusInactive=minutes:2
-> S02

=== S02 ===
CMD # statusOnline
NPC: Day five. Number four is complete.
NPC: I lay down on Tuesday to test the mattress and it's Thursday.
Player: How do you feel?
NPC: Like a hull that's been scraped. Everything's very bright.
NPC: I had a dream with no ship in it. I kept looking for the exits.
NPC: That leaves five. I go somewhere, and you steer.
NPC: I've hired a pedal boat. It's shaped like a swan. I have checked it for leaks.
NPC: You have the helm. I'll be right beside you, saying nothing, by text, so that it doesn't count as saying.
* [ID s2_q1_a We're heading for the lighthouse.] # charEmoji=rocket
    NPC: That's three miles. In a swan.
    NPC: No remark.
* [ID s2_q1_b We're just going to drift about.] # charEmoji=relaxed
    NPC: With no destination.
    NPC: No remark.
- NPC: There's a buoy.
NPC: I merely mention it.
NPC: It's a large green buoy and we are approaching it.
* [ID s2_q2_a I've seen it. Holding my course.] # charEmoji=sunglasses
    ~ helm = "hold"
    NPC: I am sitting on my hands. I'd like that logged.
    NPC: We've missed it by four feet. You knew we would.
* [ID s2_q2_b What buoy? Oh. Oops.] # charEmoji=scream
    ~ helm = "bump"
    NPC: We have struck a navigational mark.
    NPC: Nothing happened. It went "bong". We're simply carrying on.
- CMD # image=photo_2
NPC: You may as well have this, for the list. Note that I'm not touching the tiller. # playerEmoji=(heart_eyes,choose_right_emoji)(clapping_hands,choose_wrong_emoji)
NPC: It's very odd from this seat. There's so much sideways.
NPC: Is that a seal? Has that always been a thing, that you can just look at them?
Player: When did you last let someone else steer?
NPC: Six years ago. The ninth of February.
NPC: I was mate, under Captain Aldous. I'd been up thirty hours and he said, go to bed, Lani, I've got her.
NPC: So I did.
NPC: He had a stroke on the bridge at ten past four. Alone. She ran on for fifty minutes and sat down on a sandbank.
NPC: Nobody drowned. He lived. He keeps budgerigars, he's quite cheerful, he can say about forty words.
NPC: They said that if he'd been found sooner it might have been all of them.
NPC: I was having the best sleep of my life.
* [ID s2_q3_a That wasn't your fault.] # charEmoji=hugging_face
    NPC: So the inquiry found. I've read it often. I know it by heart and it's never once helped.
* [ID s2_q3_b So now nobody's ever alone on your bridge.] # charEmoji=pleading_face
    NPC: No.
    NPC: I look in every twenty minutes. They think I'm checking their course. I'm checking they're standing up.
* [ID s2_q3_c $price_1 Stop pedalling. Put your head here. I've got her.] # charEmoji=heart
    NPC: That's what he said. # fillBar=choose_paid_price_1
    NPC: I know you know. All right. One minute. Wake me for shipping.
- NPC: I've never told the crew. They think I don't trust them.
NPC: Pono's been offered his own ship twice, and turned it down. I thought he lacked ambition.
Player: Maybe he doesn't want to leave you alone on the bridge.
CMD # pause=3
NPC: Take us in, please.
NPC: That wasn't a criticism of the steering. I have something in my eye and I can't see the swan.
NPC: That's five done. I'm allowed the envelope.
NPC: It says, "Six. We sail Sunday for the islands, back in twelve days. Come if you have to."
NPC: "But we'd like to show you we can. P."
NPC: There's a dot on every i.
* [ID s2_q4_a Let them go. Stay.] # charEmoji=heart
    ~ six = "stay"
    NPC: Twelve days. On land. While she's out there.
    NPC: I'll take it under advisement. That isn't a no. My no is very short.
* [ID s2_q4_b Sail with them, as a passenger.] # charEmoji=blub
    ~ six = "sail"
    NPC: In the spare cabin. With a novel.
    NPC: I'd need someone along to sit on me.
- NPC: Sunday, 19:00, on the ebb. Be on the quay. # playerEmoji=(pray,choose_right_emoji)(wave,choose_wrong_emoji)
CMD # statusInactive=minutes:5
-> S03

=== S03 ===
CMD # statusOnline
NPC: Day nine.
CMD # image=photo_3
NPC: First time in six years I've been on a quay in something without pockets. # playerEmoji=(heart_eyes,choose_right_emoji)(star_face,choose_wrong_emoji)
{
- buy == "pretty":
    NPC: I'm carrying the flamingo. It's been snowing on him all afternoon.
- buy == "skates":
    NPC: I came on the skates. I'd allowed twenty minutes and arrived in four, by way of a hedge.
- buy == "scarf":
    NPC: The red scarf's in my bag. I'm saving it until you're close enough to read the signal.
}
NPC: They've put the gangway down. They're all lined up along the rail, looking as if they've broken something.
Player: Go and talk to him.
NPC: I have. I told him about the ninth of February.
NPC: He said, "We know, Cap. We've always known. Why do you think we stand up when you come in?"
NPC: Six years they've been leaping to their feet every twenty minutes. I thought it was respect.
NPC: They've rigged an alarm on the bridge. If nobody moves for three minutes it wakes the whole ship. And they've doubled the night watch.
NPC: They paid for it out of the biscuit fund.
* [ID s3_q1_a What did you say?] # charEmoji=pleading_face
    NPC: I said the wiring was untidy. Then I held on to his ears for a bit.
* [ID s3_q1_b That's a good crew.] # charEmoji=heart
    NPC: They're adequate. They're so adequate I can't breathe.
- NPC: I've given him the keys. Well, he had them. I've stopped asking for them back.
NPC: Come here. I want a witness.
-> LEILANI_ON_THE_EBB

=== LEILANI_ON_THE_EBB ===
CMD # startCutscene # cutscene_id=leilani_on_the_ebb
CMD # changeBG=harbour # duration=1
CMD # showNPC # emotion=smile
Narrator: The Marigold fills the end of the harbour, rust and yellow in the low sun. Leilani is standing very straight beside a bollard.
{
- six == "stay":
    NPC: I'm staying. Somebody has to let go the last line, and I've asked for the job. # emotion=smile
- six == "sail":
    NPC: I'm going as cargo. Two berths. I put you down as bananas, it was less paperwork. # emotion=smile
}
Narrator: High up on the bridge wing, a small figure lifts a radio. The one in her hand crackles. "Permission to proceed, Captain?"
NPC: He's asking me. What do I say? It's all gone out of my head. # emotion=sad
* [ID s3_q2_a You have the ship.]
    NPC: You have the ship, Captain. # emotion=smile
    Narrator: There is a pause, and a sound like a large man blowing his nose on channel twelve.
* [ID s3_q2_b Go to bed, Lani. He's got her.]
    NPC: Yes. He has, hasn't he. # emotion=sad
    NPC: Don't ask me, Captain. I'm on holiday. # emotion=smile
-
{
- six == "stay":
    Narrator: She lifts the great wet loop off the bollard, holds it a second longer than the job requires, and drops it in the sea.
    Narrator: A strip of water opens. It is a foot wide, and then a street.
    NPC: He's a bit close to the. No. No, that's lovely. That's better than I do it. # emotion=surprised
- six == "sail":
    Narrator: You go up the gangway together. She turns toward the bridge, stops, and lets you lead her to a deckchair facing backwards.
    Narrator: The quay begins to slide away. She grips the arms of the chair.
    NPC: I've never seen a place get smaller. I'm always looking at the next one. It's rather beautiful. # emotion=surprised
}
Narrator: The ship's horn goes, one long blast. Every gull in the city takes off.
Narrator: Twenty minutes pass. You watch her feel them go by.
NPC: That was the first one. # emotion=smile
* [ID s3_q3_a Offer her your hand.] # action
    NPC: I'll take that. It's good holding. # emotion=smile
* [ID s3_q3_b How's the beach? Don't assess it.]
    NPC: It's pretty. It's just pretty. I've no further information. # emotion=happy
* [ID s3_q3_c $price_2 Permission to kiss the Captain?]
    NPC: I'm not the captain. You'll have to take it up with Leilani. She says proceed. # emotion=flirty
- NPC: Twelve days, and no list. You'd better steer. # emotion=flirty
CMD # endCutscene # progressPoints=50
NPC: Position report from Pono: all well, everybody standing up.
NPC: I've only read it four times.
NPC: I wrote to Captain Aldous, too. His daughter rang. He used one of his forty words.
NPC: It was "finally".
{
- helm == "bump":
    NPC: You hit a buoy with me aboard and the world went on. I think that was the turning point. It was certainly where we turned.
- helm == "hold":
    NPC: You held your course with me breathing down your neck. I've had admirals who couldn't.
}
{
- why == "love":
    NPC: You said on day one that they loved me. I've amended the log.
- why == "did":
    NPC: You asked on day one what I'd done to them. It was a fair question, and you're the only one who'd have dared.
}
NPC: I told you adequate was the second highest thing I say.
Player: What's the highest?
NPC: "Goodnight." I haven't said it to anyone in six years. I was always going to be up.
NPC: Goodnight, {player_name}. # playerEmoji=(heart,choose_right_emoji)(sleeping,choose_wrong_emoji)
CMD # statusOffline
-> END
