// Patience Lane
VAR player_name = ""
VAR character_name = ""
VAR character_name_short = ""
VAR see = ""
VAR hurt = ""
VAR rule = ""
VAR turn = ""
VAR guide = ""
VAR oath = ""
-> S01

=== S01 ===
CMD # statusOnline
NPC: Good evening. May I ask where you are? Not the address. What can you see from there?
* [ID s1_q1_a A wall, and a bit of sky.] # charEmoji=relaxed
    ~ see = "wall"
    NPC: A bit of sky is plenty. Whole nations have navigated by less.
* [ID s1_q1_b Mostly laundry.] # charEmoji=joy
    ~ see = "laundry"
    NPC: A changing landscape, with seasonal peaks. I'd use contour lines.
- NPC: I'm Omar. I draw the city street map, the folding one that nobody can fold.
CMD # image=photo_1
NPC: Taken at 51 paces from the north door of the bookshop, facing Travel. # playerEmoji=(heart_eyes,choose_right_emoji)(travel,choose_wrong_emoji)
NPC: You'll have read that I put one false street in every edition. It's an old custom. If it turns up on a rival's map, we know he has copied.
CMD # image=old_map
NPC: Mine is under the glass. Patience Lane. It bends round like a heart, which was youth. I drew it nine years ago.
NPC: In reality there's nothing there. It's the back of the gasworks and some nettles.
Player: So what's the problem?
NPC: This morning I had a letter from it.
NPC: "Dear Sir, you have us down as a through road. We are a cul-de-sac. Kindly amend."
NPC: "Yours, the Residents' Association, 4 Patience Lane."
* [ID s1_q2_a Someone's pulling your leg.] # charEmoji=smirk
    NPC: So I thought. But it's on headed paper. Nobody has paper headed for a joke.
* [ID s1_q2_b You've drawn a street into existence.] # charEmoji=sparkles
    NPC: I have been trying all day not to think that. I'm glad it was you who said it.
- NPC: I wrote back, as a test. It was delivered.
NPC: I ordered a pizza to it. The man said, "Left at the gasworks, yeah?"
NPC: I have never been wrong about this city, {player_name}. It's my only accomplishment.
Player: Why haven't you gone to look?
NPC: Ah. Well. I don't go to that corner.
NPC: It's the one place I haven't walked. I go round by Tar Street, it only adds twenty minutes.
* [ID s1_q3_a That's a long way round some nettles.] # charEmoji=face_with_raised_eyebrow
    NPC: They're tall nettles.
    NPC: It was named after somebody.
* [ID s1_q3_b Who was Patience?] # charEmoji=eyes
    NPC: You read a map very well.
- NPC: She was a bassoonist. We were going to buy a house, and we could never find the right street.
NPC: So I drew it. As a present. South-facing, with a bend so that you couldn't see the end from the beginning.
NPC: She said it was lovely, and that it was just like me to give a person somewhere they couldn't go.
NPC: She lives in Canada now. It's very accurately mapped.
* [ID s1_q4_a So you keep it perfect by never visiting.]
    ~ hurt = "see"
    NPC: It has a pear tree. It's always about five in the afternoon.
    NPC: I'd rather not see it with bins.
* [ID s1_q4_b I'd have loved to be given a street.] # charEmoji=heart
    ~ hurt = "love"
    NPC: Would you? It's no use for anything.
    NPC: That has improved my evening by several degrees.
* [ID s1_q4_c $price_1 Draw me one. I'll insist on going there.] # charEmoji=flushed
    ~ hurt = "mine"
    NPC: What a well-situated threat. # fillBar=choose_paid_price_1
    NPC: I've sharpened a pencil without meaning to.
- NPC: But now there's a difficulty. The new edition closes on Friday, and my publisher wants the old trap out and a fresh one in.
NPC: One stroke of the scalpel. I thought I would be glad.
NPC: Only it seems I'd be deleting a Residents' Association.
Player: We're going to look.
NPC: I was afraid you were that sort of person. I could tell from your description of the view.
NPC: I should warn you that I plan a walk rather thoroughly. There's usually a booklet.
* [ID s1_q5_a No booklet. And leave the map at home.] # charEmoji=smiling_imp
    ~ rule = "nomap"
    NPC: At HOME. Like a sort of animal.
* [ID s1_q5_b Bring it, but I hold it.] # charEmoji=wink
    ~ rule = "hold"
    NPC: You'll fold it wrong. I shall have to look at the horizon.
- NPC: Tomorrow at four, from the tram stop. I'll go ahead and you direct me by telephone, so that I can't cheat. # playerEmoji=(travel,choose_right_emoji)(four_leaf_clover,choose_wrong_emoji)
CMD # statusInactive=minutes:2
-> S02

=== S02 ===
CMD # statusOnline
CMD # image=photo_2
NPC: At the stop. It's raining from the west-north-west. I'm in your hands. # playerEmoji=(positive,choose_right_emoji)(heart_eyes,choose_wrong_emoji)
{
- rule == "nomap":
    NPC: I've left the map on the kitchen table. I keep patting myself like a man who's been robbed.
- rule == "hold":
    NPC: You have the map. I can hear from here that it's upside down.
}
NPC: There's a fork. Left is correct. Right is a flight of steps I have always assumed goes to a yard.
* [ID s2_q1_a Go right.] # charEmoji=smiling_imp
    ~ turn = "bees"
    NPC: It goes to a yard.
    NPC: Oh. And through it. There's a woman keeping bees on a garage. I have this down as "garage".
* [ID s2_q1_b Go left, but walk slowly.] # charEmoji=relaxed
    NPC: I walk at a standard pace, for measuring. I'll try.
    NPC: There's a face carved over the chemist's. It's putting its tongue out. Nine years it has been doing that to me.
- NPC: Now a passage, a footbridge, or a dog.
Player: A dog?
NPC: It's looking at me and then walking off a bit. I believe it's offering.
* [ID s2_q2_a Follow the dog.] # charEmoji=pets
    ~ guide = "dog"
    NPC: Following. It has no regard for rights of way.
    NPC: We have been through somebody's kitchen. They seemed used to it.
* [ID s2_q2_b Take the footbridge.]
    NPC: Crossing. It has a name scratched on it, and a later hand has added "is a liar", and a third, "but lovely".
- NPC: I should be at the gasworks by now, and I'm at a wall with a door in it.
NPC: I've turned round and the way I came looks different from this side.
NPC: {player_name}, I don't know where I am.
* [ID s2_q3_a Congratulations!] # charEmoji=tada
    NPC: It's like a sneeze that goes on. Everything's so detailed.
* [ID s2_q3_b Are you all right?] # charEmoji=hugging_face
    NPC: I think so. My heart's going. Is this why people go on holiday?
- NPC: I'm going to try the door. Come and find me. I can't tell you where.
-> OMAR_THE_LANE

=== OMAR_THE_LANE ===
CMD # startCutscene # cutscene_id=omar_the_lane
CMD # changeBG=harbour # duration=1
CMD # showNPC # emotion=surprised
Narrator: You find him by following the smell of frying. Behind the gasworks is an old canal basin, and round its curve lie the houseboats.
Narrator: There is a street sign, hand-painted. There are numbers on the gangplanks. There are bins.
NPC: It bends. It bends just as I drew it. They've moored to match. # emotion=surprised
NPC: I've been talking to number four. They were here for years, with no address. No post, no doctor, no vote. The ambulance couldn't find them. # emotion=smile
NPC: Then one of them opened my map, and there was a street, exactly here. So they went to the council and pointed at it. # emotion=surprised
Player: And the council believed it?
NPC: They said, "It's on the Farouk." They said it as if that settled it! # emotion=happy
Narrator: A small girl goes past on a scooter. On her school bag, in marker, it says 7 PATIENCE LANE, THE WORLD.
NPC: She was born at number seven. It's on her certificate. # emotion=sad
NPC: I made it for someone who didn't want it. I thought that meant it was wasted. # emotion=sad
* [ID s2_q4_a It was just addressed to the wrong people.]
    NPC: And forwarded. Yes. It took a while, but it's a good postal service. # emotion=smile
* [ID s2_q4_b Is it like you imagined?]
    NPC: Not in the least. It faces north and it smells of onions. It's so much better. # emotion=happy
* [ID s2_q4_c $price_1 Take his arm. "Show me round your street."] # action
    NPC: I can't. I don't know it. You'll have to hold on while I find out. # emotion=flirty
- Narrator: In an oil drum at the very end, somebody has planted a thin, determined tree.
NPC: What is that? That's not. I never put that on the map. I never told anyone. # emotion=surprised
Narrator: It's a plum. He looks at it for some time.
NPC: Near enough. # emotion=happy
CMD # endCutscene # progressPoints=50
NPC: Home, eventually. I asked the way twice. People were so nice about it.
NPC: But I've had a letter from my publisher's lawyer. A rival has printed Patience Lane, and they want to sue.
NPC: I'm to swear on Friday that it doesn't exist.
NPC: And if I swear that, the council will have to take notice. # playerEmoji=(scream,choose_right_emoji)(sceptical,choose_wrong_emoji)
CMD # statusInactive=minutes:5
-> S03

=== S03 ===
CMD # statusOnline
NPC: It's Friday. I'm outside the lawyer's, on a bench that is 40 cm from where I have it.
NPC: It's worth a great deal of money to the firm. They've been waiting nine years for someone to step in that trap.
NPC: And it's true, you know. I did make it up. I would only be telling the truth.
Player: It was true nine years ago.
NPC: Yes. That's the trouble with maps. They're all of the past.
NPC: I've two things I could say, and I have been walking round them since six.
* [ID s3_q1_a Say you made it up, and then it came true.] # charEmoji=sparkles
    ~ oath = "truth"
    NPC: The whole story. With the bassoon.
    NPC: They'll think I am simple. But it's the only version that's to scale.
* [ID s3_q1_b Say you surveyed it, and it's there. Nothing more.] # charEmoji=smirk
    ~ oath = "there"
    NPC: "I have visited the street and been given a sausage." Every word a fact.
    NPC: It means saying I never laid a trap at all. That I was simply right. How galling.
- NPC: Going in.
CMD # pause=4
NPC: Out.
{
- oath == "truth":
    NPC: I told it all. The lawyer put down her pen at the part with the school bag.
    NPC: She said no judge alive would find against a scooter. The case is dropped, and the publisher wants it for the back cover.
- oath == "there":
    NPC: I said, "It's there." The lawyer said, "But did you invent it?" I said, "Madam, it has a Residents' Association."
    NPC: The case is dropped. The publisher isn't speaking to me, which he announced at some length.
}
NPC: So it stays. I've amended it to a cul-de-sac.
NPC: They've made me an honorary resident. I'm to be number twelve, which is a bollard.
* [ID s3_q2_a I'm so glad.] # charEmoji=tada
    NPC: So am I. I wrote and told Patience. She sent a picture of her children and said, "Oh good, somebody's using it."
* [ID s3_q2_b How does it feel to have been wrong?] # charEmoji=wink
    NPC: Like finding an extra inch of paper in the fold. I've been wrong twice more since, for the exercise.
- NPC: That leaves the new edition, which closes at midnight. It still needs a false street.
CMD # image=photo_3
NPC: I'm up at the observatory, where you can see the whole sheet at once. I dress for a closing. # playerEmoji=(heart_eyes,choose_right_emoji)(star,choose_wrong_emoji)
NPC: There's a blank bit behind the old ropeworks. Brambles, and a view of the sea.
NPC: I thought I'd let you name it. I am aware of what happened last time.
* [ID s3_q3_a Patience Rewarded.] # charEmoji=relaxed
    NPC: It sounds like a racehorse. The bassoon will be pleased.
* [ID s3_q3_b Wrong Turn.] # charEmoji=joy
    NPC: People will be so pleased to have taken it.
* [ID s3_q3_c $price_2 Name it after us.] # charEmoji=heart_eyes
    NPC: That's two names and an "and". I shall have to make it quite a long street. # fillBar=choose_paid_price_2
- NPC: Inked. It's drying now.
NPC: But I've learned something about giving people places they can't go.
NPC: So I went up this afternoon with some shears. I've cleared about four metres.
NPC: There are two folding chairs in it.
Player: Then it isn't a false street.
NPC: No. I seem to have lost the knack.
NPC: It's the first edition in history with nothing untrue in it. Anyone may copy it who likes.
NPC: Directions. Start from {see == "wall":a wall and a bit of sky|a range of laundry}.
NPC: {turn == "bees":Bear right at the garage with the bees.|Pass the chemist's, and put your tongue out in return.}
NPC: {guide == "dog":Take the first dog.|Cross the footbridge of the lovely liar.}
NPC: {hurt == "see":Arrive, and keep arriving until it's thoroughly spoiled. I should like to see it with bins.|Where the map stops, it's yours. Mind the brambles.}
NPC: Tomorrow, about five in the afternoon? # playerEmoji=(heart,choose_right_emoji)(blush,choose_wrong_emoji)
* [ID s3_q4_a Will those directions work?] # charEmoji=eyes
    NPC: I shouldn't think so. I came out a different way.
* [ID s3_q4_b I'll bring a pear tree.] # charEmoji=heart
    NPC: Oh.
    NPC: I'll clear another metre.
- NPC: Set off in any direction. I'll get lost until I find you.
CMD # statusOffline
-> END
