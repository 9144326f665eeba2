// Forty-one minutes
VAR player_name = ""
VAR character_name = ""
VAR character_name_short = ""
VAR idea = ""
VAR say = ""
VAR do = ""
VAR gift = ""
-> S01

=== S01 ===
CMD # statusOnline
NPC: Hello! Please don't tell me your star sign (I want to like you).
* [ID s1_q1_a I wouldn't dream of it.] # charEmoji=relaxed
    NPC: Thank you. It's been a long week of Geminis.
* [ID s1_q1_b That's such an Aquarius thing to say.] # charEmoji=face_with_rolling_eyes
    NPC: I'm going to let that go because I am in an exceptionally good mood.
- NPC: I'm Priya. I work up at the observatory.
CMD # image=photo_1
NPC: (The dome is bigger than it looks.) (So is the grin.) # playerEmoji=(heart_eyes,choose_right_emoji)(star_face,choose_wrong_emoji)
NPC: I have news and everybody I know is asleep, so you're getting it.
NPC: I found a rock.
Player: Congratulations?
NPC: A NEW rock. Four kilometres across, between Mars and Jupiter, shaped (we think) like a potato with a smaller potato.
NPC: It's been going round for four and a half billion years and nobody had ever seen it. And then I did.
NPC: That was three years ago. You have to watch it for ages to make sure it's not an old one in a hat.
NPC: Tonight the letter came. It's official. And the discoverer gets to NAME it.
* [ID s1_q2_a That's the best thing I've heard all year.] # charEmoji=tada
    NPC: I know!! I did a lap of the telescope!
* [ID s1_q2_b Is it going to hit us?] # charEmoji=scream
    NPC: No. Everybody asks, and then they look a bit let down.
* [ID s1_q2_c $price_1 What was it like, the moment you saw it?] # charEmoji=heart
    NPC: Oh. Nobody asks that. # fillBar=choose_paid_price_1
    NPC: Like catching someone's eye across a very large room. I said "hello" out loud. I'd like that feeling again some time.
- NPC: It matters rather a lot (she said lightly). My contract ends in June.
NPC: There's one permanent job and two of us. The other is Julian, who has a podcast.
NPC: A discovery would settle it.
NPC: I have eight years of being "et al." I'd like to be the bit before the et.
Player: So what will you call it?
NPC: That's the problem. I have till Friday and my mind's a perfect vacuum (better than we can make in the lab).
NPC: Rules: sixteen letters at most, pronounceable, not a politician, and pets are "discouraged".
* [ID s1_q3_a Name it after yourself.]
    ~ idea = "self"
    NPC: Not allowed. You have to get a friend to find another one and swap. It's like buying drinks.
* [ID s1_q3_b Potato.] # charEmoji=joy
    ~ idea = "potato"
    NPC: It'll be there when the sun goes out, {player_name}.
    NPC: (I've written it down.)
* [ID s1_q3_c Who got you started?] # charEmoji=blub
    ~ idea = "who"
    NPC: A library book with the last page missing. I've been trying to find out how it ends.
- NPC: Here, have the moon while I think. I took it just now for the open-day leaflet.
CMD # image=moon_through_telescope
NPC: That's Kevin. He lives on the dome. He's in about a third of our data. # playerEmoji=(joy,choose_right_emoji)(star,choose_wrong_emoji)
NPC: Anyway there's only one chore left, which is to go through the night's post and tick a box that says nobody saw it first.
NPC: We get a lot of post. Amateurs, mainly. It goes in a crate.
* [ID s1_q4_a Does anyone read the crate?] # charEmoji=face_with_monocle
    NPC: In principle!
    NPC: (No.)
* [ID s1_q4_b Just tick the box.] # charEmoji=smirk
    NPC: I can't tick a box that I haven't checked. I once returned a pen to a conference in Chile.
- NPC: It's three years' worth, but it's mostly people who've discovered Venus.
NPC: Ten minutes. Then we'll open something fizzy and do names.
NPC: This is the happiest I have ever been. (Noting it for the record.) # playerEmoji=(tada,choose_right_emoji)(sparkles,choose_wrong_emoji)
CMD # statusInactive=minutes:2
-> S02

=== S02 ===
CMD # statusOnline
NPC: Are you there?
NPC: I've left the building. I'm in the all-night bookshop, behind Geology.
CMD # image=photo_2
NPC: (That's from a better day. I'm not sending today's face.) # playerEmoji=(hugging_face,choose_right_emoji)(open_mouth,choose_wrong_emoji)
NPC: There was a postcard in the crate.
Player: What does it say?
NPC: "Dear Sirs, I think there is something in Pisces that should not be. Yours faithfully, E. Tibbs (Mrs)."
NPC: Then three positions, in pencil. They're perfect. They're better than mine.
NPC: It's my rock.
NPC: She's timed it 01:33. I got it at 02:14.
NPC: Forty-one minutes. Out of four and a half billion years.
* [ID s2_q1_a Oh, Priya.] # charEmoji=broken_heart
    NPC: It's a picture of a donkey. The postcard. It's wearing a hat.
* [ID s2_q1_b Could she have made it up afterwards?] # charEmoji=face_with_monocle
    NPC: Postmarked next morning, a week before I told anybody.
    NPC: I checked that first. I'd like to say I didn't.
- NPC: I looked her up. She's eighty-four. She was a school dinner lady. She has a telescope made out of a drainpipe.
NPC: And there are more. I tipped out the crate. She's sent us one every clear night for thirty-one years.
NPC: Nobody has ever answered.
NPC: I've been using them as coasters. There's a ring from MY MUG on one.
Player: Who else knows?
NPC: Kevin.
NPC: That's the thing. It was never logged. If it slid behind the radiator, the universe would be exactly the same shape.
NPC: She doesn't need a job. She doesn't even know. I'd be taking something that she hasn't got.
NPC: (I've been practising that sentence. Is it any good?)
* [ID s2_q2_a No. You know it isn't.]
    ~ say = "hard"
    NPC: No. It's got a hole in it you could fly Jupiter through.
    NPC: I wanted to hear it bounce off someone.
* [ID s2_q2_b It's human. You're allowed one night of wanting to.] # charEmoji=hugging_face
    ~ say = "soft"
    NPC: Thank you. I really, really want to.
    NPC: I didn't know I had this in me. It's like finding a wasp in your own mouth.
* [ID s2_q2_c $price_1 I'd like you either way. But you wouldn't.] # charEmoji=heart
    ~ say = "know"
    NPC: That's an unfairly good observation from someone with no instruments. # fillBar=choose_paid_price_1
- NPC: I had it over the radiator, you know. Actually in my hand. For about a minute.
NPC: And I thought, she'll have said hello to it too.
Player: What happens if you report it?
NPC: She's the discoverer. She names it. I'm "independently confirmed by". Julian gets the office with the window.
NPC: There's a third way, technically. If she agreed, we could file jointly. They allow it within the hour.
NPC: But I'd have to go and ask an old woman I've been ignoring for half of her only planet. (Asteroid.) (I'm upset.)
* [ID s2_q3_a Report it as hers. Clean.] # charEmoji=star
    ~ do = "hers"
    NPC: Clean. Yes. Like a cliff.
* [ID s2_q3_b Go and tell her everything, and let her decide.] # charEmoji=positive
    ~ do = "ask"
    NPC: Everything including the radiator?
    NPC: Including the radiator. Ugh. Yes.
- NPC: Either way I have to take the postcard back. It's two buses.
NPC: What do you bring someone you've wronged for thirty-one years?
* [ID s2_q4_a Answers. To every card.] # charEmoji=books
    ~ gift = "cards"
    NPC: There are about three thousand.
    NPC: I'll start with "Dear Mrs Tibbs, you were right about the thing in Pisces."
* [ID s2_q4_b A night on the big telescope.] # charEmoji=star_face
    ~ gift = "scope"
    NPC: Oh. She's never looked through anything wider than a drain.
    NPC: I'll have to move Julian's slot. What a pity.
* [ID s2_q4_c Cake.] # charEmoji=cake
    ~ gift = "cake"
    NPC: To a dinner lady. That's like bringing me a horoscope. But yes.
- NPC: If I'm not back by dark, I've been buried under the rhubarb, and fairly. # playerEmoji=(pray,choose_right_emoji)(four_leaf_clover,choose_wrong_emoji)
CMD # statusInactive=minutes:5
-> S03

=== S03 ===
CMD # statusOnline
NPC: It's done. I filed at noon.
NPC: There's a reception on the roof for the new name. I've put on something with no soup on it.
CMD # image=photo_3
NPC: Come early. I want to tell you before the speeches do. # playerEmoji=(heart_eyes,choose_right_emoji)(sparkles,choose_wrong_emoji)
Player: On my way up the hill.
-> PRIYA_THE_DOME

=== PRIYA_THE_DOME ===
CMD # startCutscene # cutscene_id=priya_the_dome
CMD # changeBG=observatory # duration=1
CMD # showNPC # emotion=smile
Narrator: The dome is open. She is sitting on the observing steps with her shoes off, turning a postcard over and over.
NPC: She answered the door in a balaclava. She said, "Is it about Pisces?" Three years. As if I'd just popped out. # emotion=smile
NPC: I told her all of it. The crate, the mug. The radiator. # emotion=sad
Player: What did she say?
NPC: She said, "How long did you hold it there?" I said, a minute. She said, "I'd have gone two." # emotion=surprised
{
- gift == "cards":
    NPC: I gave her the first forty answers. She put them behind the clock, to make them last. # emotion=smile
- gift == "scope":
    NPC: I offered her the big telescope. She had her coat on before I'd finished the sentence. # emotion=happy
- gift == "cake":
    NPC: She ate the cake and told me what was wrong with it. She was right to three decimal places. # emotion=happy
}
NPC: And then she showed me the shed. {player_name}, she's got notebooks. Every clear night since her husband died. # emotion=smile
NPC: Thirty-one years of the same patch of sky, by the same eye. Nobody has that. Nobody on EARTH has that. # emotion=surprised
NPC: There's a star in there doing something that stars don't do. She's had it down as "the awkward one" since before I was born. # emotion=happy
* [ID s3_q1_a So the crate was the discovery.]
    NPC: The crate was the discovery. I was resting my tea on the best data in the country. # emotion=happy
* [ID s3_q1_b Tell me you're going to write it up.]
    NPC: We started on the bus. She corrects my commas. # emotion=happy
-
{
- do == "hers":
    NPC: I'd already put the rock down as hers. She told me off for not asking. But she kept it. She went and stood in the pantry for a bit. # emotion=smile
- do == "ask":
    NPC: I asked what she wanted to do about the rock. She said, "Halves. I'm not carrying that on my own at my age." # emotion=smile
}
NPC: Julian got the job, by the way. # emotion=sad
Player: I'm sorry.
NPC: I was too, for a whole afternoon. But the awkward one's got us three years' funding. I'm to be based in a shed. # emotion=smile
NPC: It'll be "Tibbs and Nair". I'm after the "and". It's so much nicer than being after the "et". # emotion=happy
Narrator: At the eyepiece, a very small person in a balaclava says, "Got him," and waves you over.
Narrator: It is the faintest speck you have ever seen. It looks like nothing. It has been on its way here for ever.
* [ID s3_q2_a Hello.]
    NPC: You said it. Out loud. Everybody worth knowing says it. # emotion=flirty
* [ID s3_q2_b It does look like a potato.]
    NPC: It's one pixel. But thank you. It does. # emotion=happy
* [ID s3_q2_c $price_2 Look at Priya instead.] # action
    NPC: You're pointing the wrong way. That's a very expensive telescope. No, stay as you are. # emotion=flirty
- Player: So what's it called?
{
- do == "hers":
    NPC: She chose. She wouldn't tell me until it was filed. # emotion=sad
    NPC: It's "Priyawroteback". Fourteen letters. The committee thinks it's a village. # emotion=happy
- do == "ask":
    NPC: We chose together. It took one pot of tea. # emotion=smile
    NPC: It's "Yoursfaithfully". Fifteen letters. For everyone in the crate. # emotion=happy
}
Narrator: Overhead, something white settles on the edge of the dome and blots out the discovery.
NPC: And there's Kevin. # emotion=smile
CMD # endCutscene # progressPoints=50
NPC: Mrs Tibbs has been driven home, under protest, at four.
{
- idea == "potato":
    NPC: I told her you'd suggested Potato. She says it's what she's been calling it all along.
- idea == "self":
    NPC: She says she'll find another and name it after you. She said it like someone offering to pick up milk.
- idea == "who":
    NPC: I told her about my library book with no last page. She says that's the correct edition.
}
{
- say == "hard":
    NPC: Thank you for not letting my sentence through. Peer review is a kind of love.
- say == "soft":
    NPC: Thank you for letting me be horrible for one night. It passed, like weather.
- say == "know":
    NPC: You knew what I'd do before I did. I'd like to see your method.
}
NPC: I have an observation to report. There's something in my evenings that wasn't there before.
NPC: Seen on three separate nights. Quite bright. Appears to be getting closer. # playerEmoji=(heart,choose_right_emoji)(blush,choose_wrong_emoji)
* [ID s3_q3_a Independently confirmed.] # charEmoji=heart
    NPC: Oh good. (Oh GOOD.)
* [ID s3_q3_b You'd better keep watching it.] # charEmoji=wink
    NPC: For years, probably. One has to be sure.
- NPC: Yours faithfully, P. Nair (Dr).
CMD # statusOffline
-> END
