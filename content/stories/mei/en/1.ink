// The carrot
VAR player_name = ""
VAR character_name = ""
VAR character_name_short = ""
VAR plants = ""
VAR theory = ""
VAR kind = ""
VAR push = ""
VAR cover = ""
-> S01

=== S01 ===
CMD # statusOnline
NPC: Before we go any further: how many houseplants have you killed?
* [ID s1_q1_a None. They adore me.] # charEmoji=face_with_raised_eyebrow
    ~ plants = "none"
    NPC: That's what they all say. Then I find the fern behind the curtain.
* [ID s1_q1_b I prefer to say they moved on.] # charEmoji=joy
    ~ plants = "some"
    NPC: A serial overwaterer. You love too much. It's treatable.
* [ID s1_q1_c One. It was plastic.] # charEmoji=scream
    ~ plants = "plastic"
    NPC: I have so many questions and I'm afraid of all of them.
- NPC: I'm Mei. This is me, ten seconds after a man asked if tulips come in beige.
CMD # image=photo_1
NPC: You may react. # playerEmoji=(heart_eyes,choose_right_emoji)(neutral_face,choose_wrong_emoji)
NPC: Now. I need an outside opinion, and my cactus is biased.
NPC: Every Thursday there's an envelope under the shop door. Cash, no name.
NPC: Same order, thirty-one weeks running. Roses, tulips, daisies.
NPC: And one carrot.
Player: A carrot.
CMD # image=bouquet
NPC: Top right. I've learned to make it look deliberate.
NPC: I'm to leave it on the third bench in Linden Park at four, and walk away.
* [ID s1_q2_a That's the most romantic thing I've ever heard.] # charEmoji=heart
    ~ theory = "love"
    NPC: It's a root vegetable, {player_name}.
    NPC: But yes. I've thought so since about week nine.
* [ID s1_q2_b It's a signal. You're working for spies.] # charEmoji=eyes
    ~ theory = "spies"
    NPC: Then they're spies who pay on time. I've had worse.
* [ID s1_q2_c $price_1 Forget the carrot. Who brings the florist flowers?] # charEmoji=flushed
    ~ theory = "flirt"
    NPC: Nobody. It would be like bringing a dentist a tooth. # fillBar=choose_paid_price_1
    NPC: I did once order myself flowers, under a false name. I wanted to know what it's like when the bell goes.
    Player: And what is it like?
    NPC: I couldn't tell you. I was the one ringing it.
    NPC: Forget I said that. Stop it. Carrot.
- NPC: Here's today's note. I'm doing the voice I imagine for it.
// Spoken: The usual, please. Nothing showy. And do make sure that it is a good carrot. Last week's was a little bendy.
CMD # audio_message=mei_says_note
NPC: It says last week's carrot was bendy. I have never been so insulted.
NPC: You have to understand, I can read any order. It's my one party trick.
NPC: Twelve red roses, he forgot something. Twenty-four, she found out.
NPC: Lilies, somebody's died or is visiting.
Player: And what would I get?
NPC: Depends. How do you go into a party?
* [ID s1_q3_a Straight to the middle.] # charEmoji=sunglasses
    ~ kind = "sun"
    NPC: Sunflower. Lovely, but I'd have to stand you in something heavy.
* [ID s1_q3_b Straight to the host's dog.] # charEmoji=pets
    ~ kind = "violet"
    NPC: Violet. Low down, easily missed, best thing in the garden.
* [ID s1_q3_c I'm still outside, rehearsing.] # charEmoji=blush
    ~ kind = "peony"
    NPC: Peony. Looks like a sprout for weeks and then, good heavens.
- NPC: So I know what everything means. And I do not know what the carrot means.
NPC: It keeps me awake. I looked it up in a dictionary of flowers from 1884.
NPC: It said "see Parsnip".
Player: And you've never stayed to see who takes it?
NPC: The note says walk away. I'm a professional.
NPC: Also I tried once and a wasp got in my sleeve.
NPC: But today is Thursday, and it's ten to four.
* [ID s1_q4_a Stay and watch. I'll take the blame.] # charEmoji=smiling_imp
    ~ push = "yes"
    NPC: Good. I'll tell the judge a stranger on my phone made me.
* [ID s1_q4_b Some mysteries are nicer unsolved.]
    ~ push = "no"
    NPC: That's wise and mature.
    NPC: I'm getting my coat.
- NPC: Give me a minute. I have to go and be a shrub.
CMD # statusInactive=minutes:1
-> S02

=== S02 ===
CMD # statusOnline
NPC: I'm in position. Behind a rhododendron.
NPC: Badly pruned, by the way. Someone's been at it with a grudge.
Player: Eyes on the bench, Mei.
NPC: I need cover. What does an innocent person do in a park?
* [ID s2_q1_a Eat an ice cream.] # charEmoji=yum
    ~ cover = "ice"
    NPC: Two scoops. For the mission.
* [ID s2_q1_b Feed the ducks.]
    ~ cover = "ducks"
    NPC: I've no bread. I'm miming. They're furious.
    NPC: Bought an ice cream instead. They want that too.
* [ID s2_q1_c Not stand in a bush, for a start.] # charEmoji=joy
    ~ cover = "bench"
    NPC: Fine. I've come out and bought an ice cream, like a civilian.
- CMD # image=photo_2
NPC: Inconspicuous? # playerEmoji=(positive,choose_right_emoji)(see_no_evil,choose_wrong_emoji)
NPC: While we wait, the suspects. I keep a list on the back of the price of freesias.
NPC: One, the dentist on the corner. Lonely, pro-carrot.
NPC: Two, my mother, to keep the shop afloat without my noticing.
Player: Would she?
NPC: No. She'd want it noticed.
NPC: Three, a very rich rabbit.
* [ID s2_q2_a Follow the money. It's the rabbit.] # charEmoji=joy
    NPC: Finally, someone who takes this seriously.
* [ID s2_q2_b What if you don't like the answer?]
    NPC: Then I'll improve it.
* [ID s2_q2_c Why does it matter so much to you?] # charEmoji=relaxed
    NPC: I make things all day for moments I never get to see.
    NPC: They go out of the door and that's it. Just once I'd like the end of the film.
- NPC: Right. Four o'clock. The flowers are on the bench.
NPC: 16:04. Jogger. Looked at it. Jogged on. No soul.
NPC: 16:07. Man in a raincoat, slowing down.
{
- theory == "spies":
    NPC: If he says anything about the geese flying south, you win.
}
NPC: He's tying his shoe. He's gone.
NPC: I've pruned the rhododendron a bit.
Player: Mei.
NPC: It was asking for help. I can't walk past a thing that's growing wrong.
NPC: My last date said being with me was like being a hedge.
* [ID s2_q3_a Hedges look great afterwards.] # charEmoji=blush
    NPC: THANK you. He's engaged now. That's my work.
* [ID s2_q3_b Did he ask to be trimmed?]
    NPC: No.
    NPC: They never ask. That's how you know it's urgent.
    NPC: I heard that as I typed it.
* [ID s2_q3_c $price_1 I could do with a little shaping.] # charEmoji=fire
    NPC: Don't say that to a woman holding secateurs. # fillBar=choose_paid_price_1
    NPC: Now I've got your picture open, in a public park. Look what you've done.
    Player: Where would you start?
    NPC: The collar. There's nothing wrong with it. You just have to stand so close.
    NPC: The rest I'd leave exactly as it is. I never say that.
- NPC: Wait. Hooves.
NPC: It's the pony cart that goes round the lake. It's stopping.
NPC: Woman of about seventy. Waxed coat, straight back, face like a good walnut.
NPC: She's picked it up. She's smelling the roses. Oh, her whole face went soft.
NPC: She's giving the carrot to the pony.
Player: So that's what it's for!
NPC: She's giving him the roses too.
CMD # pause=2
NPC: He's eating the tulips. He is eating forty minutes of my life, left to right.
NPC: I'm going over there.
* [ID s2_q4_a Be nice.] # charEmoji=pray
    NPC: I am always nice. It just comes out as information.
* [ID s2_q4_b Avenge the tulips.] # charEmoji=fire
    NPC: They were Dutch, {player_name}. They'd come so far.
- CMD # statusInactive=minutes:3
-> S03

=== S03 ===
CMD # statusOnline
NPC: I've been. I need to tell you this with my hands. Can you come to the park?
Player: Third bench. On my way.
-> MEI_THIRD_BENCH

=== MEI_THIRD_BENCH ===
CMD # startCutscene # cutscene_id=mei_third_bench
CMD # changeBG=park # duration=1
CMD # showNPC # emotion=smile
Narrator: Blossom, a bandstand, and a bench with a few chewed stalks under it. Mei has pulled on a jumper, as camouflage. It is very yellow.
NPC: You're real. And you stand up straight. Good, I won't need to stake you. # emotion=happy
{
- plants == "plastic":
    NPC: I've told the trees about the plastic one. They're keeping their distance. # emotion=flirty
- plants == "some":
    NPC: Don't water anything while you're here. # emotion=flirty
- plants == "none":
    NPC: The one plants adore. We'll see. They talk to me, you know. # emotion=flirty
}
Narrator: She looks you over from the roots up, the way she would a delivery.
{
- kind == "sun":
    NPC: Sunflower. I was right. You even turned towards the light just then. # emotion=smile
- kind == "violet":
    NPC: Violet. I was right. You said hello to that spaniel before me. # emotion=smile
- kind == "peony":
    NPC: Peony. I was right. I saw you do a lap of the bandstand first. # emotion=smile
}
Player: Tell me everything.
NPC: I marched up. I had a speech. It began, "Madam, those are Dutch." # emotion=happy
NPC: And he put his nose in my ear and breathed, and I lost my place. # emotion=surprised
NPC: Her name is Odile. The pony is Admiral. I got the tulips back off him. They are bad for ponies, and he was bad for them. # emotion=smile
NPC: And she thinks he has a fan. # emotion=surprised
Player: She thinks the flowers are for the pony?
NPC: Thirty-one weeks. She said, "Well, they'd hardly be for me, dear. There's a carrot in it." # emotion=sad
* [ID s3_q1_a Did you tell her?]
    NPC: I opened my mouth. But it isn't my secret. I only do the wrapping. # emotion=sad
* [ID s3_q1_b Maybe they are for the pony.]
    NPC: Nobody buys a pony roses at that price. The carrot is how you get a pony to stop at a bench. # emotion=smile
* [ID s3_q1_c $price_1 Some people can't tell when they're being admired.]
    NPC: No. It's tragic. Why are you looking at me like that? # emotion=surprised
    Narrator: She checks behind her. There is only a hedge.
    Player: It isn't the hedge, Mei.
    Narrator: She looks for a bouquet to hide behind. There is only your shoulder, so she uses that.
    NPC: I see why Odile says it's the pony. It's so much less alarming. # emotion=flirty
- NPC: She keeps one daisy every week. Out of his mouth, if she has to. She presses them in the feed book. # emotion=smile
NPC: She's driven round that lake for forty years. Other people's weddings, mostly. Facing away. # emotion=sad
* [ID s3_q2_a Like someone else I could name.]
    NPC: I face the customers. I just happen to have a bucket in front of me. # emotion=surprised
* [ID s3_q2_b She deserves to know.]
    NPC: She does. And if only there were some nosy person with free afternoons. # emotion=happy
- Narrator: Across the water the cart goes by. There is something small and white in the driver's buttonhole.
NPC: Look at that. She thinks it's a horse's leftovers and she still wears it. # emotion=smile
Narrator: Mei picks a petal off your sleeve and, after a moment, straightens your collar as well.
NPC: There. Somebody in this city is in love and doing it wrong. I'm so happy I could weed. # emotion=happy
CMD # endCutscene # progressPoints=50
NPC: Home from our bench. I smell of pony.
{
- theory == "love":
    NPC: You said romantic before anyone. I've written that down.
- theory == "spies":
    NPC: Sorry it wasn't spies. Admiral does have the eyes for it.
- theory == "flirt":
    NPC: I'm still thinking about your question. The dentist one. Don't ask it again.
}
{
- push == "yes":
    NPC: And you promised to take the blame, so I've told Odile the bush was your idea.
- push == "no":
    NPC: You did say to leave it unsolved. Good news: it's only half solved.
}
{
- cover == "ducks":
    NPC: A duck followed me to the gate, by the way. That's on you.
}
NPC: I've had another look at the envelopes. # playerEmoji=(eyes,choose_right_emoji)(sleeping,choose_wrong_emoji)
NPC: All thirty-one have the same smudge on the flap.
NPC: It's soil. Sandy, reddish. Not mine.
* [ID s3_q3_a You can recognise soil?] # charEmoji=sunglasses
    NPC: Can't you?
* [ID s3_q3_b You kept all thirty-one envelopes?] # charEmoji=speak_no_evil
    NPC: For tax.
    NPC: In a ribbon.
- NPC: I've seen it somewhere. I sweep it off something every single morning.
NPC: Oh no.
NPC: Oh, not HIM.
NPC: I have to go and lie down among the ferns. Tomorrow.
CMD # statusOffline
-> END
