// Leading lights
VAR player_name = ""
VAR character_name = ""
VAR character_name_short = ""
VAR ask = ""
VAR idea = ""
VAR door = ""
-> S04

=== S04 ===
CMD # statusOnline
NPC: Wind south 5, backing. Glass falling. Keeper on time.
NPC: It's five o'clock. That's my hour for talking, so here I am, talking.
NPC: I've made a list of topics. One is rope.
* [ID s4_q1_a Tell me about rope.] # charEmoji=grin
    NPC: No, you're right, I can feel it's wrong.
* [ID s4_q1_b What's number two?] # charEmoji=joy
    NPC: Also rope, but more personal.
- NPC: The haddock's been on every night. I've not replied.
NPC: Tuesday it said "NO PRESSURE". Friday, "DID THE PUFFIN GET BETTER".
NPC: Last night it just did the specials.
Player: They miss you.
NPC: They know me, is the trouble. Half that queue was at the wedding.
NPC: Not mine. There was a marquee in it, for a while.
NPC: Do you want it? I've never told it. I didn't even tell the fish.
* [ID s4_q2_a Only if you want to.] # charEmoji=relaxed
    ~ ask = "soft"
    NPC: I don't. But I'd like to have.
* [ID s4_q2_b I'm dying to know.] # charEmoji=popcorn
    ~ ask = "keen"
    NPC: That's honest. You'd get on in that queue.
* [ID s4_q2_c $price_1 I'll go first. My worst one, for yours.] # charEmoji=heart
    ~ ask = "trade"
    NPC: You'd do that? Wait, I'll take the kettle off. I want to hear it. # fillBar=choose_paid_price_1
    Player: I once said "love you" to the man who reads the gas meter. He said, "Four, seven, one, nine."
    NPC: He'll have had a lovely answer by the time he reached the van. I know that van.
    NPC: Right. Mine's longer, and there's canvas in it.
- NPC: My brother Callum. I was best man.
NPC: He's the talker. He did my talking till I was about twelve, he'd tell folk what I wanted for tea.
NPC: So I thought, this once, I'll say something for him.
NPC: I worked on it seven months. It was eleven cards. It had a callback.
NPC: Two hundred people. I stood up. I tapped the glass.
Player: And then?
NPC: I said, "Callum is."
NPC: That's it. That's all that came.
NPC: I stood there four minutes. There's a video. You can hear a fork.
NPC: Then I said "Excuse me," and went out through the side of the marquee. Not the door. The side.
NPC: It brought down a pole. The pole got the cake.
* [ID s4_q3_a Oh, Finn.] # charEmoji=pleading_face
    NPC: The job here was in the paper that Monday.
* [ID s4_q3_b What was the rest of the sentence?] # charEmoji=eyes
    NPC: It's on the cards. They're in the jacket. The jacket's in a bag, in the sea chest, under the jigsaw.
* [ID s4_q3_c To be fair, people will remember it.] # charEmoji=sweat_smile
    NPC: It's used as a unit of time. "I'll be there in a Callum-is."
- NPC: I've not spoken to him since. He writes. I send the tide tables.
NPC: He fishes out of the harbour. The Bonny Jean, red hull. He goes past twice a day and sounds his horn.
NPC: I get behind the lens.
Player: Is he angry?
NPC: He'd say not. He'd be lovely about it. He'd do all the talking and it would be fixed.
NPC: And I'd still not have said it.
// Spoken: I had one job, to stand up and say what he is to me. And I know what he is. I know it so well that it will not fit through my mouth.
CMD # audio_message=finn_says_cards
NPC: Anyway. That's the marquee. Rope next time. # playerEmoji=(hugging_face,choose_right_emoji)(heart,choose_wrong_emoji)
{
- ask == "trade":
    NPC: Your gas man's safe with me. I'll not be sending that one by lamp.
- else:
    NPC: It's no lighter, told. But I seem to have a hand free.
}
NPC: The glass has dropped four points while I was telling you.
NPC: I don't like that. The gannets have all come in and they're not saying anything.
NPC: All the boats are home but one.
* [ID s4_q4_a Which one?] # charEmoji=cold_sweat
    NPC: Red hull.
* [ID s4_q4_b He'll be all right.] # charEmoji=pray
    NPC: Aye. He's the best seaman on this coast. It's card six.
- NPC: I'm going up to see to the lamp. Keep your phone by you, if you would.
CMD # statusInactive=minutes:5
-> S05

=== S05 ===
CMD # statusOnline
NPC: Southeast 9. Rain horizontal.
CMD # image=storm_at_sea
NPC: Out the kitchen window. That's my own dinghy going past. Nobody's in it. It looks happier.
NPC: Lightning's had the harbour's leading lights. Both of them. The whole east pier's dark.
NPC: It's had my radio too. I've you and a colander.
Player: Where's Callum?
NPC: A mile off me, coming in blind. His aerial's gone.
NPC: Coastguard know. The lifeboat's out at a tanker, forty minutes away.
NPC: There's a gap in the reef sixty yards wide. You find it by lining up two lights, one behind the other.
NPC: He's got mine at his back. He needs one in front. Dead on 074.
* [ID s5_q1_a The Happy Haddock.] # charEmoji=star_face
    ~ idea = "you"
    NPC: The Happy Haddock.
    NPC: I took that bearing every night for five months. I know it better than my own name.
* [ID s5_q1_b What's on 074?]
    ~ idea = "him"
    NPC: You stood under it.
    NPC: God forgive me, it's the fish.
- NPC: It's Monday. It's shut. I need you down there. Morag lives above.
Player: Running.
NPC: Mind the quay, it's coming over. Go by the back of the net shed.
* [ID s5_q2_a I'm hammering on the door.] # charEmoji=fitness
    ~ door = "hammer"
    NPC: Good. Don't be polite, she sleeps like ballast.
* [ID s5_q2_b I'm shouting "It's Finn!" at her window.] # charEmoji=open_mouth
    ~ door = "name"
    NPC: Will that work?
    NPC: Every light in the street's come on. Well.
- NPC: Red. I have it. Oh, you beauty, you stupid great fish.
NPC: Now I've to tell him. I'll ring, I need both hands for the lamp.
-> FINN_THE_GAP

=== FINN_THE_GAP ===
CMD # startCutscene # cutscene_id=finn_the_gap # type=cutscene_call_start
CMD # changeBG=lighthouse_in_storm # duration=1
CMD # showNPC # emotion=surprised
Narrator: The phone is wedged in something with holes in it. Wind, white light, and Finn, who has forgotten his oilskins, working a shutter as if he were born to it.
NPC: He's seen me. He's asking who's that. Who does he think? # emotion=surprised
NPC: "STEER FOR THE HADDOCK. KEEP ME DEAD ASTERN." # emotion=smile
NPC: He says, "ARE YOU JOKING." He's spelled it wrong. # emotion=surprised
Narrator: Behind you, the chip shop is filling with people in dressing gowns. Morag reads the flashes aloud.
NPC: He's not turning. He can't see the gap, it's all white. He thinks he's too far north. # emotion=sad
NPC: He says he'll stand off till morning. He's not got till morning, he's low in the water. # emotion=sad
Player: He needs to trust you.
NPC: He's always been the one that knows. Why would he take my word? He's never heard it. # emotion=sad
* [ID s5_q3_a Give him the speech.]
    NPC: Now? With the whole street reading? # emotion=surprised
* [ID s5_q3_b Finish the sentence, Finn.]
    NPC: It's not the time. It's not. Oh, it is, isn't it. # emotion=surprised
* [ID s5_q3_c $price_1 You're the best light on this coast and I'd follow you anywhere. Tell him.]
    NPC: You'd what? # emotion=surprised
    Player: Anywhere. In worse than this.
    Narrator: He takes one hand off the shutter, in a force nine, and holds on to the phone as if it were a rail.
    NPC: There's a twelfth card. I wrote it on Thursday, and it's not about Callum. # emotion=flirty
    NPC: It'll keep. Him first. # emotion=smile
- Narrator: The shutter starts to clatter. Morag takes off her glasses, puts them on again, and reads.
Narrator: "CALLUM IS."
Narrator: Nobody breathes. Somewhere, somebody puts down a fork.
Narrator: "THE ONE WHO WENT FIRST INTO EVERY ROOM SO I COULD COME IN BEHIND."
Narrator: "MY TURN. I CAN SEE IT AND YOU CANT. COME LEFT."
NPC: Come on. Come on, you big mouth. # emotion=sad
NPC: He's turning. # emotion=surprised
Narrator: A small green light climbs a wave, vanishes, and climbs the next one a good deal nearer.
NPC: He's in the gap. He's through. He's through, he's in the harbour, he's hit the pier a bit! # emotion=happy
Narrator: The chip shop makes a noise like a cup final. Someone you have never met is kissing the top of your head.
CMD # endCutscene # type=cutscene_call_end # progressPoints=30
NPC: All hands safe. You stayed on the line for all of it.
NPC: I'm sat on the stairs. I can't close my fingers.
NPC: Is he all right? How does he look?
* [ID s5_q4_a Wet. Crying. Eating chips.] # charEmoji=sob
    NPC: That's him. That's him to the life.
* [ID s5_q4_b For once he's got nothing to say.] # charEmoji=blush
    NPC: Callum? Get a doctor.
- NPC: Get yourself dry. That's from the keeper, it's official. # playerEmoji=(heart,choose_right_emoji)(pray,choose_wrong_emoji)
CMD # statusInactive=minutes:8
-> S06

=== S06 ===
CMD # statusOnline
NPC: Wind west 2. Sea sorry for itself. Visibility excellent, unfortunately.
NPC: I can see a banner on the quay.
Player: It says THANK YOU FINN.
NPC: It says THANK YOU FIN. They've given the other N to the haddock, I suppose.
NPC: Dougie's been with the supply boat. He said, "Finn," and I said, "Dougie," and then he held me.
NPC: He brought nine pies, a knitted thing, and a man from the paper, who I didn't let off the boat.
{
- idea == "you":
    NPC: I told him through the hatch that the fish was your idea. He's put you down as "a passer-by".
- idea == "him":
    NPC: I told him through the hatch that you did the running. He's put you down as "a passer-by".
}
{
- door == "hammer":
    NPC: Morag says you've left a dent in her door and she's having it varnished.
- door == "name":
    NPC: Morag says you shouted my name and she was down the stairs before she woke.
}
NPC: How are you? I never asked. I sent you out in that.
* [ID s6_q1_a I'd do it again tonight.] # charEmoji=fitness
    NPC: I know you would. It's a thing I'm going to have to worry about now.
* [ID s6_q1_b I was terrified.] # charEmoji=hugging_face
    NPC: So was I. It was good to have company in it.
* [ID s6_q1_c $price_1 I'd be better if you were here.] # charEmoji=flushed
    NPC: Aye. # fillBar=choose_paid_price_1
    NPC: I typed six things and that's the one that got through. Are you near a window?
    Player: Yes. There's a light out there, going like mad.
    NPC: That was your name. The paper's got you as "a passer-by", and the whole town reads me now.
    NPC: After it I put, "NOT PASSING, I HOPE."
- NPC: Callum came by at noon. He didn't sound the horn. He just cut the engine and drifted.
NPC: I didn't get behind the lens.
Player: What did he say?
NPC: He got out his wee torch. He's terrible at it, it was like reading a moth.
NPC: "IS THERE MORE."
NPC: I said, ten more cards.
NPC: He said, "SAVE THEM."
NPC: Then he said Jean's expecting in March and I'm to be godfather, and there's a speech with that too. # playerEmoji=(tada,choose_right_emoji)(scream,choose_wrong_emoji)
* [ID s6_q2_a That's wonderful!] # charEmoji=party_face
    NPC: It is. I was sick over the rail, but it is.
* [ID s6_q2_b You can do it by lamp.] # charEmoji=wink
    NPC: I asked. The minister says not indoors.
- NPC: It's a strange thing. I thought they'd all be laughing, this whole time.
NPC: And they are. Morag says the pole hitting the cake is the best thing that ever happened in this town.
NPC: But they've kept my stool. Apparently you can do both.
Player: So will you come ashore?
NPC: There's the other thing Dougie brought. A letter from the Lighthouse Board.
NPC: They've read about the storm and they're very proud, and it's reminded them I exist.
NPC: They hadn't realised there was still a man on Gannet Rock. It was meant to go automatic years ago.
NPC: They're sending a box. It does everything I do, and doesn't need pies.
* [ID s6_q3_a They can't do that to you!] # charEmoji=rage
    NPC: That's nice. Nobody's been angry on my behalf since Callum bit a boy.
* [ID s6_q3_b How do you feel about it?]
    NPC: Like when you've been leaning on a door and someone opens it.
* [ID s6_q3_c Does the box know about haddocks?] # charEmoji=joy
    NPC: It does not. I'll be putting that to them.
- NPC: I've till the end of the month.
NPC: I could face a storm, you know. It wasn't even hard. It was far away and I'd a lamp.
NPC: It's a table I can't face. With someone on the other side of it, quite near, waiting for me to go on.
NPC: Someone I'd mind about.
NPC: I'm not naming anyone. Visibility's too good. # playerEmoji=(eyes,choose_right_emoji)(heart,choose_wrong_emoji)
CMD # statusOffline
-> END
