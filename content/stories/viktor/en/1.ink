// The owl
VAR player_name = ""
VAR character_name = ""
VAR character_name_short = ""
VAR view = ""
VAR signal = ""
VAR fee = ""
-> S01

=== S01 ===
CMD # statusOnline
NPC: Good evening. Before you grow fond of me, I should mention that I was a thief.
NPC: I find it saves time later, when people are counting the spoons.
* [ID s1_q1_a Was?] # charEmoji=face_with_raised_eyebrow
    NPC: Was. I have served four years, in a place with a surprisingly good library.
* [ID s1_q1_b Were you any good?] # charEmoji=smirk
    NPC: Two hundred and twelve objects, and never a broken window.
    NPC: I was caught only because I went back to water a plant.
- NPC: Viktor Adler. Here I am in daylight, which I took up recently.
CMD # image=photo_1
NPC: The sunset is not mine. I am merely standing in front of it. # playerEmoji=(heart_eyes,choose_right_emoji)(joy,choose_wrong_emoji)
NPC: I never sold anything, you understand. I kept it all in a dry cellar, and visited.
NPC: The court found seven. Since my release I have been putting back the rest.
Player: Couldn't you just post them?
NPC: One could also eat dinner from the tin.
NPC: No. Each goes back precisely where it was, by night, with the dust arranged.
NPC: The owner comes down to breakfast and concludes that he has been an idiot for some years.
NPC: No fuss. No scene. Nobody has to say anything to anybody.
* [ID s1_q2_a That's rather sweet.] # charEmoji=blush
    ~ view = "sweet"
    NPC: I think of it as a kind of burglary with a happy ending.
* [ID s1_q2_b And you never have to say sorry.]
    ~ view = "sharp"
    NPC: What a quick eye. You'd have done well in the trade.
    NPC: We shall be leaving that remark exactly where it is.
* [ID s1_q2_c $price_1 And what are you planning to take from me?] # charEmoji=wine_glass
    ~ view = "flirt"
    NPC: Nothing you won't have left out on purpose. # fillBar=choose_paid_price_1
    NPC: Forgive me. That was the old voice. It does still fit.
    Player: And what would go first?
    NPC: A Tuesday. Nobody misses a Tuesday.
    NPC: By autumn I should be up to your Sundays, and you'd be holding the door while I carried them out.
- NPC: There are three left. I have been saving the awkward ones.
NPC: Tonight's is an owl. Bronze, Etruscan, the size of a pear, with an expression of having been overcharged.
NPC: I removed it from the City Gallery fifteen years ago.
// Spoken: I have had him on my bedside table for some time. I say goodnight to him. He has never once approved of me, and I shall miss it very much.
CMD # audio_message=viktor_says_owl
NPC: He'll leave a gap on my bedside table. He's the only one who has seen me in a hairnet.
Player: Where do I come in?
NPC: I need a lookout. My last has gone into local government.
NPC: You would stand about, admire things, and warn me if anyone comes.
NPC: Nothing illegal. I have taken advice, and there's no law against leaving an owl.
NPC: We shall need a signal. Something you can say loudly in a gallery without attracting notice.
* [ID s1_q3_a "My nephew could have done that."] # charEmoji=joy
    ~ signal = "nephew"
    NPC: Perfect. It's said there every four minutes.
* [ID s1_q3_b "Is it meant to look like that?"] # charEmoji=ok_hand_sign
    ~ signal = "meant"
    NPC: Ah, a classicist.
* [ID s1_q3_c I could just hoot.] # charEmoji=person_facepalming
    ~ signal = "hoot"
    NPC: You could.
    NPC: Do you know, in twenty years nobody has offered. Very well.
- NPC: And your fee? I insist. Amateurs are so expensive.
* [ID s1_q4_a Tell me why you did it.]
    ~ fee = "why"
    NPC: Steep. Payable on completion.
* [ID s1_q4_b Dinner. Paid for, with money.] # charEmoji=yum
    ~ fee = "dinner"
    NPC: With money! How avant-garde. Done.
- NPC: I shall go and look over the ground. I haven't been in since, one doesn't like to.
NPC: Room nine, a little plinth by the radiator. Nobody ever went in there. It was where the guards ate their lunch.
NPC: It should be the easiest of my career. # playerEmoji=(four_leaf_clover,choose_right_emoji)(sunglasses,choose_wrong_emoji)
CMD # statusInactive=minutes:1
-> S02

=== S02 ===
CMD # statusOnline
NPC: There is a queue.
CMD # image=photo_2
NPC: That is me in it. Observe the smile of a man whose plans are on fire. # playerEmoji=(joy,choose_right_emoji)(popcorn,choose_wrong_emoji)
Player: A queue for what?
NPC: For room nine. It goes down the stairs. There is a person selling nuts.
NPC: They have left the plinth empty, {player_name}. With a spotlight on it.
NPC: It is called "The Absent Owl".
NPC: It has a sponsor.
* [ID s2_q1_a You made a masterpiece.] # charEmoji=art
    NPC: I made a gap. It has been to Venice, on loan.
* [ID s2_q1_b How do you sponsor nothing?] # charEmoji=joy
    NPC: It's a bank. I imagine it felt familiar.
- NPC: I have taken the audio guide. "Consider what you have lost," it says. "Now consider it from the side."
NPC: A woman next to me is weeping.
NPC: There's a shop. One can buy a postcard of where he was. One can buy an empty box, for forty.
NPC: They've mended the roof with it. They have a schools programme.
Player: So if you put him back...
NPC: They'll have a small cross owl by a radiator, and I'll have ruined them twice.
NPC: In two hundred and two returns it has never once arisen that they preferred the hole.
NPC: I'm at the front now. I must say it's very well lit.
NPC: There's a visitors' book. People write down what they miss.
NPC: "My mum's handwriting." "The old swimming baths." "Keith."
* [ID s2_q2_a What would you write?] # charEmoji=eyes
    NPC: I have a pen in my hand and it has begun a K of its own accord.
    NPC: Key Street. It's only an address. Let us move along, there are people waiting.
* [ID s2_q2_b Does anyone miss the actual owl?] # charEmoji=sceptical
    NPC: What a peculiar thought. One moment.
* [ID s2_q2_c $price_1 I'd write "Viktor, whenever he stops typing."] # charEmoji=flushed
    NPC: I have turned to a clean page and written you an answer. # fillBar=choose_paid_price_1
    Player: What does it say?
    NPC: "{player_name}, already."
    NPC: And now I've torn it out and put it in my pocket. I have stolen something. It's the first time in six years.
    NPC: You shall have it back, of course. You'll put your hand in your coat one evening, and there it will be.
- NPC: Here's an odd thing. The same hand, every Monday, right back to the first page.
NPC: "The owl. D. Okafor." "The owl. D. Okafor." "Still the owl."
NPC: Seven hundred times.
NPC: There is an attendant on a chair in the corner. Sixty or so. Cardigan over the uniform.
NPC: Her badge says Dorothy.
NPC: She's the only one in the room not looking at the plinth.
Player: She was on duty that night, wasn't she?
NPC: She had gone to fill a hot-water bottle. I allowed four minutes for it. I remember being pleased with the timing.
NPC: I have just asked her, as a tourist, whether she ever saw him.
NPC: She said she used to dust him. She said he had a little chip behind the ear where you could put your thumb.
NPC: He has. I put mine there.
NPC: She said she was head of security then, and now she has the chair.
* [ID s2_q3_a You didn't know?]
    NPC: I made a point of not knowing. It was part of the service.
    NPC: I always told myself that a gallery was nobody. It seems there are people in it.
* [ID s2_q3_b That's what you really stole.] # charEmoji=broken_heart
    NPC: Yes.
    NPC: And I haven't got it in the cellar.
- NPC: I should like to leave now, by a skylight.
NPC: The gallery wants the gap. She wants the owl. And I want, very badly, not to be looked at.
NPC: It's late opening on Thursday. Come at eight. I'll have thought of something elegant.
NPC: I always have. # playerEmoji=(pray,choose_right_emoji)(face_with_raised_eyebrow,choose_wrong_emoji)
CMD # statusInactive=minutes:3
-> S03

=== S03 ===
CMD # statusOnline
NPC: I have thought of three elegant things and they are all ways of running off.
NPC: Are you near? He's in my jacket. He feels heavier than he did.
Player: I'm on the stairs.
-> VIKTOR_ROOM_NINE

=== VIKTOR_ROOM_NINE ===
CMD # startCutscene # cutscene_id=viktor_room_nine
CMD # changeBG=gallery # duration=1
CMD # showNPC # emotion=smile
Narrator: Ten minutes to closing. A man in a burgundy jacket is studying a fire extinguisher with great sensitivity.
NPC: My lookout. You're far too striking for the work. It's a pleasure to be let down. # emotion=flirty
Narrator: He shakes your hand, and then, with an apologetic look, gives you back your watch.
NPC: Nerves. I do beg your pardon. # emotion=sad
NPC: The plan. She does her last round at five to. I put him in her lunch box. She finds him on the bus. # emotion=smile
Player: And thinks what?
NPC: That she's going mad, I suppose. Or that she'll be arrested. It's a first draft. # emotion=sad
* [ID s3_q1_a You could just hand him to her.]
    NPC: With my face on? # emotion=surprised
* [ID s3_q1_b It's your job. I'll keep watch.]
    NPC: Thank you. You disapprove beautifully. # emotion=smile
- Narrator: He drifts toward the chair. The lunch box is open. His hand is inside his jacket. And round the corner, early, comes a cardigan.
{
- signal == "nephew":
    Narrator: "My nephew could have done that," you say loudly, to the empty plinth.
- signal == "meant":
    Narrator: "Is it meant to look like that?" you ask loudly, of the empty plinth.
- signal == "hoot":
    Narrator: You hoot. In that room, of all rooms. A visitor bursts into tears.
}
Narrator: He has a clear second in which to vanish. You watch him see it, and measure it, and let it go by.
NPC: Madam. I believe you dropped this. Fifteen years ago. # emotion=surprised
Narrator: Dorothy Okafor looks at the owl. She takes him in both hands. Her thumb goes straight behind the ear.
Narrator: "You've been polishing him," she says. "You're not supposed to polish him."
NPC: No. I expect not. I should like to say that I am very. That is, it has been borne in upon me. # emotion=sad
NPC: That the circumstances were. Regrettable. # emotion=sad
Narrator: "Is that it?" says Dorothy.
* [ID s3_q2_a Give him a nudge.] # action
    NPC: I'm looking for it. It's a short word. I know I had it somewhere. # emotion=sad
* [ID s3_q2_b Let him struggle.] # action
    NPC: It appears to be all I have on me. # emotion=sad
* [ID s3_q2_c $price_1 Slip your hand into his.] # action
    NPC: That's a great help, and now I can't speak at all. # emotion=sad
    Narrator: It is a famous hand. It has been inside thirty safes. It holds on to yours as if somebody might want it back.
    Narrator: "And is that yours?" says Dorothy, looking at your fingers.
    NPC: I didn't take it, madam. I give you my word. It arrived. # emotion=surprised
- Narrator: She lets him stand there for a good while. Then she takes out her pen.
Narrator: "You'll write to the trustees and say it wasn't the hot-water bottle. You'd have got in whatever I did."
NPC: It's perfectly true. I had five other ways. # emotion=smile
Narrator: "And he can go in room twelve, with the coins. Nobody goes in there. Label him Owl, Similar."
NPC: And the plinth? # emotion=surprised
Narrator: "Stays empty. We need a new boiler." She puts the owl in her lunch box. "Come back when you've found the rest of that sentence."
NPC: What a magnificent woman. I feel as though I'd been frisked. # emotion=happy
Narrator: You leave by the front door. He holds it for you, and examines it with interest.
CMD # endCutscene # progressPoints=50
NPC: Since you saw me out by the front door, I have written the letter. Six pages, with diagrams. She is to have her old office back.
NPC: Two remain.
{
- fee == "why":
    NPC: Your fee. Why did I do it? Because a locked door always seemed to me to be saying something personal.
    NPC: That is a first instalment. The balance is at number three.
- fee == "dinner":
    NPC: Your fee. I have booked a table, in my own name. They asked me to spell it and I felt quite naked.
}
{
- view == "sharp":
    NPC: I find I have also come away with a remark of yours, about never having to say sorry. I had thought it a matter of style.
- view == "sweet":
    NPC: I must return the word "sweet", which you left with me. I'm afraid my method may be only quiet.
- view == "flirt":
    NPC: Taken from you to date: one watch, twice. You didn't notice the second time. Left pocket.
}
NPC: As for apologising, it turns out that I can't. I opened my mouth and there was a little spotlit plinth.
* [ID s3_q3_a We'll work on it.] # charEmoji=fitness
    NPC: I warn you that I was expelled from two schools, and returned one.
* [ID s3_q3_b You stayed. That's most of it.] # charEmoji=heart
    NPC: I did, didn't I? There was a perfectly good air vent.
- NPC: The bedside table looks dreadful. I may charge admission. # playerEmoji=(joy,choose_right_emoji)(heart,choose_wrong_emoji)
NPC: Goodnight, lookout.
CMD # statusOffline
-> END
