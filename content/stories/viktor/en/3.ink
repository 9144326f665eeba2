// The doorbell
VAR player_name = ""
VAR character_name = ""
VAR character_name_short = ""
VAR latch = ""
VAR open = ""
VAR post = ""
VAR end = ""
-> S07

=== S07 ===
CMD # statusOnline
NPC: I have completed my survey of the target.
NPC: One storey, with flat above. One occupant. One cat, bribable.
NPC: The bell is brass, circular, at a height of fifty-four inches. It is operated by pushing.
Player: You've been casing a doorbell.
NPC: For nine days. I've built a replica.
NPC: I can do it perfectly at home.
NPC: I have also noted the occupant's movements. He opens at eight. At one he has an egg.
NPC: He has got small. Nobody told me that they do that.
NPC: He still holds a key up to the light and blows on it. # playerEmoji=(pleading_face,choose_right_emoji)(sad_pensive_face,choose_wrong_emoji)
* [ID s7_q1_a How close have you got?] # charEmoji=eyes
    NPC: The pillar box. I have posted a great many blank envelopes.
* [ID s7_q1_b He won't be there for ever.] # charEmoji=watch
    NPC: No. I've done that sum. It's what I do instead of sleeping.
- NPC: There is something that puzzles me, professionally.
NPC: Every lock he's sold since, he ties the key to it. On a red ribbon. It's thought to be a charming eccentricity.
NPC: And the shop door. I had a look, from across the road, through opera glasses.
NPC: It's a plain latch. A child could do it with a lolly stick.
NPC: The best locksmith in the country. I can only suppose I broke his heart for the work.
* [ID s7_q2_a Or he wants somebody to be able to get in.] # charEmoji=blub
    ~ latch = "hope"
    NPC: Who? He doesn't know any burglars.
    NPC: Oh, don't. Don't. I can't afford that theory.
* [ID s7_q2_b You could ask him.]
    ~ latch = "ask"
    NPC: You and your direct methods. It's like working with a battering ram that's fond of one.
- NPC: I tried on Tuesday. I got my finger to within an inch.
NPC: A woman asked if I was unwell and I found I had taken her bracelet. I returned it, and said the word. It was quite a full morning.
NPC: I could be on his landing in ninety seconds, you know. Leave it on the pillow. He would understand.
Player: Would he?
NPC: He'd understand that I had come all that way and still preferred the window.
NPC: No. It must be the bell.
NPC: What does one say? I have "sorry" now, but it seems a small coin for the bill.
* [ID s7_q3_a Start with "Hello, Dad."] # charEmoji=heart
    ~ open = "hello"
    NPC: I called him Papa. I haven't had it in my mouth for so long, it may have gone off.
* [ID s7_q3_b Tell him it was a beautiful lock.] # charEmoji=sparkles
    ~ open = "lock"
    NPC: It was. It was the best night of my life, until it opened.
    NPC: I have never told anybody that. He's the only one who'd know what I meant.
* [ID s7_q3_c Ask what's for breakfast.] # charEmoji=joy
    ~ open = "egg"
    NPC: That is outrageous.
    NPC: He might laugh. He used to, about once a year, through the nose.
- NPC: I have been to see the sisters about it. They were delighted to hear of somebody else I had wronged.
NPC: Constance says take soup. Joy says don't explain, it only gives one something to hide behind.
NPC: Dorothy says if I am not through that door by Friday she will have me stuffed and labelled Man, Similar.
Player: You've made friends.
NPC: I've made creditors. But they do keep giving me lunch.
NPC: I shall want my lookout. But the duties are reversed.
NPC: You are not to warn me if anyone's coming. You're to warn me if I am going.
* [ID s7_q4_a I'll block the street.] # charEmoji=fitness
    ~ post = "block"
    NPC: Watch the drainpipes too. I'm very quick vertically.
* [ID s7_q4_b I'll stand right beside you.] # charEmoji=hugging_face
    ~ post = "beside"
    NPC: In full view. Like a family at a door.
    NPC: Yes. All right.
* [ID s7_q4_c $price_1 I'll hold your other hand. So it can't steal anything.] # charEmoji=heart
    ~ post = "hand"
    NPC: A sound precaution. You had better keep hold of it indefinitely. # fillBar=choose_paid_price_1
    NPC: Take the left. The right did all the work, but the left held the lamp for him, when I was small.
    NPC: He'd say, "Steady," and I would stop breathing. They were our best conversations.
    Player: Then I'll say it tomorrow. Steady.
    NPC: I have stopped breathing. It's for quite another reason, this time.
-
// Spoken: I have laid out my clothes, and the padlock, and there is nothing else in the cellar at all. It echoes. I never knew what I would be when I had given it all back. I suppose we shall see at eight.
CMD # audio_message=viktor_says_eve
NPC: I have oiled the padlock. It's the first time I've had it out of its sock.
NPC: The cellar's quite empty. I went down and stood in it.
NPC: Tomorrow at eight, when he turns the sign. # playerEmoji=(four_leaf_clover,choose_right_emoji)(pray,choose_wrong_emoji)
CMD # statusInactive=minutes:10
-> S08

=== S08 ===
CMD # statusOnline
NPC: 07:58. Key Street. I am typing because my voice has gone, and you're standing right there, so kindly don't look at me.
{
- post == "block":
    NPC: You make an excellent obstacle. I've considered the drainpipe twice and seen you see me.
- post == "beside":
    NPC: Your sleeve is touching my sleeve. Please don't move it.
- post == "hand":
    NPC: I am doing this with one thumb. You have my other hand, and you've just said "Steady".
}
Player: Fifty-four inches. You can do it.
CMD # pause=3
NPC: I've pushed it.
NPC: It doesn't work.
NPC: Twenty-four years, and the BELL doesn't work.
* [ID s8_q1_a Knock.] # charEmoji=fitness
    NPC: With what? Oh. Yes.
* [ID s8_q1_b Try the door.] # charEmoji=eyes
    NPC: One can't simply try a
- NPC: It's open. It isn't even on the latch. The latch has been painted over.
NPC: I am going in. Wait for me. I may be a minute or the rest of my life.
CMD # pause=4
NPC: It's evening, I see. I am so sorry. Have you been in that café all day?
NPC: Come up on the roof. There's a stair at the back. He's asleep, and I've been lent a suit.
CMD # image=photo_3
NPC: He was married in it. He said that if I was going to meet somebody on his roof I would do it properly. # playerEmoji=(heart_eyes,choose_right_emoji)(sob,choose_wrong_emoji)
NPC: He asked who you were to me. I said I'd find out. I am trying the direct method.
* [ID s8_q2_a Yours, if you'll have me.] # charEmoji=heart
    ~ end = "love"
    NPC: Given. Just like that. With nothing to climb.
* [ID s8_q2_b Someone who'd like to be courted. Slowly, by the front door.] # charEmoji=blush
    ~ end = "slow"
    NPC: I know how to do front doors now. You shall be sick of the sound of me.
* [ID s8_q2_c Your lookout. For life.] # charEmoji=sunglasses
    ~ end = "friends"
    NPC: It's the highest office I have to bestow.
-
-> VIKTOR_KEY_STREET

=== VIKTOR_KEY_STREET ===
CMD # startCutscene # cutscene_id=viktor_key_street
CMD # changeBG=rooftop # duration=1
CMD # showNPC # emotion=smile
Narrator: A flat roof, a string of bulbs, two kitchen chairs. The wedding suit hangs over one of them, to keep it dry. He has been crying and has made no attempt to arrange the dust.
NPC: He was at the bench with his back to me. He said, "We're not open." And then he said, "You still breathe through your mouth." # emotion=smile
{
- open == "hello":
    NPC: I said, "Hello, Papa." It hadn't gone off at all. # emotion=sad
- open == "lock":
    NPC: I said, "It was a beautiful lock." He said, "It was all right." # emotion=sad
- open == "egg":
    NPC: I asked what was for breakfast. And he did it. Through the nose. # emotion=happy
}
NPC: I put it on the bench. I said the word. I said it a number of times. # emotion=sad
Player: What did he do?
NPC: He put in his eyeglass and looked at the scratches for a quarter of an hour. # emotion=surprised
NPC: Then he said, "You went in by the fourth lever. From behind. I never thought of that." # emotion=surprised
NPC: He said he'd been waiting twenty-four years to ask me how. # emotion=sad
* [ID s8_q3_a So he wanted to meet the man who did it.]
    NPC: He came down that morning and saw the hasp and shouted up the stairs for me. He was so proud he couldn't find his shoes. # emotion=sad
* [ID s8_q3_b Wasn't he angry?]
    NPC: Livid. Not about the lock. About the twenty-four years. I had been apologising for the wrong thing. # emotion=sad
- NPC: He said, "I spent ten years making something to keep everybody out, with a boy standing behind me." # emotion=sad
NPC: And then he said it. To me. He's no better at it than I am. He said "sorbet", very nearly. # emotion=sad
Player: And the ribbons?
NPC: He swore he'd never again make a thing that anyone had to break into. And he took the wire out of the bell, so I shouldn't have to stand and wait. # emotion=smile
{
- latch == "hope":
    NPC: You had it exactly. The door hasn't been locked since the night I left. He's been burgled four times. # emotion=happy
- latch == "ask":
    NPC: I asked, as you suggested. The door hasn't been locked since the night I left. He's been burgled four times. # emotion=happy
}
Narrator: He takes an envelope from the wedding suit. It has gone brown at the edges.
NPC: And he gave me this. It's the thousand. It's been in the till all along. He says a notice is a notice. # emotion=surprised
* [ID s8_q4_a It's the first money you ever earned.]
    NPC: And it's no longer legal tender. I shan't spend a penny of it. # emotion=happy
* [ID s8_q4_b What will you do now?]
    NPC: I start on Monday. Cutting spares. I am told that I show promise. # emotion=happy
* [ID s8_q4_c $price_2 Steal a kiss.] # action
    NPC: Beautifully done. I never felt a thing. No, that's not true. # emotion=flirty
    NPC: But I return things now. It will have to go back precisely where it was. # emotion=smile
    Narrator: He puts it back. He considers it, with his head on one side, and isn't happy with the angle.
    Player: A little to the left.
    Narrator: It takes him five attempts. He once returned a chandelier, lit, and was less thorough.
- Narrator: From his own pocket he draws a small gold key on a red ribbon, and lays it on your knee.
NPC: It's for my flat. I cut it myself this afternoon. It very nearly works. # emotion=smile
{
- end == "love":
    NPC: I have had two hundred and twelve beautiful things and never been given one. I love you. I shan't keep you in a cellar. # emotion=flirty
- end == "slow":
    NPC: You needn't use it. I shall be at your door on Friday, at fifty-four inches, with flowers and a receipt. # emotion=flirty
- end == "friends":
    NPC: A lookout ought to have somewhere to come in from the cold. # emotion=happy
}
Narrator: Below, a window goes up, and an old voice asks whether the two of you want an egg.
CMD # endCutscene # progressPoints=100
NPC: Thank you for sitting on that roof with me. Two hundred and twelve. The books are closed.
NPC: I'm in my old room. The bed's a foot too short and there is a cat on my chest.
NPC: He has just looked in, to see if I'm still here. It's the third time. He pretends it's for the cat.
NPC: I am going to go down to breakfast, {player_name}. # playerEmoji=(heart,choose_right_emoji)(sob,choose_wrong_emoji)
CMD # statusInactive=minutes:12
-> S09

=== S09 ===
CMD # statusOnline
NPC: I wish to report a theft.
NPC: My scarf. The burgundy. Last seen on the back of your chair, on Friday.
NPC: I've been over the scene and it was a very clean job. I am sick with pride.
* [ID s9_q1_a I have no idea what you mean.] # charEmoji=innocent
    NPC: Flat denial. Oh, well done.
* [ID s9_q1_b It smelled of you. I'm keeping it.] # charEmoji=blush
    NPC: A full confession, and no remorse. I don't know where you get it from.
- NPC: I have never been robbed before. One feels so chosen. # playerEmoji=(joy,choose_right_emoji)(heart,choose_wrong_emoji)
// Spoken: I am prepared to drop all charges, on one condition. Come to the gallery tonight, wearing it. I should like to see something of mine, on someone I adore, and not want it back.
CMD # audio_message=viktor_says_terms
NPC: Dorothy's giving a small party in room twelve. Bring the evidence.
Player: I'll be there.
-> VIKTOR_ROOM_TWELVE

=== VIKTOR_ROOM_TWELVE ===
CMD # startCutscene # cutscene_id=viktor_room_twelve
CMD # changeBG=gallery # duration=1
CMD # showNPC # emotion=happy
Narrator: Room twelve has never had so many people in it. There are seven. One is a parrot.
NPC: There you are. It looks far better on you. I withdraw the complaint. # emotion=happy
Narrator: An old man in an eyeglass is explaining to the head of security what is wrong with her cases. She is taking notes.
NPC: They've been at it an hour. I think I may be getting a stepmother. # emotion=smile
Narrator: Two small women go by, arm in arm. "That's him," says one. "Missed a bit on the gutters," says the other.
NPC: My public. # emotion=smile
Narrator: In the corner, among the coins, stands a small cross owl. The label says OWL, SIMILAR.
NPC: Hello, old man. You look well. You've gone quite green. # emotion=sad
Player: Do you miss it? The old life?
NPC: I miss being in a dark room with something wonderful, and nobody knowing. # emotion=smile
NPC: But then it's Friday, and there you are, and the bulb in the hall has gone. # emotion=flirty
* [ID s9_q2_a Take him to see the plinth.] # action
    NPC: Yes, let's. I've something to put in the book. # emotion=smile
* [ID s9_q2_b Ask if he ever signed the visitors' book.] # action
    NPC: I began to, once. Come and watch me finish. # emotion=smile
- Narrator: Room nine is empty, even for room nine. He uncaps the pen. Under "What do you miss?" he writes one word.
NPC: "Nothing." It'll be taken for a review. # emotion=happy
Narrator: On the way out, he checks his wrist, stops, and looks at you with dawning joy.
Narrator: You give him back his watch.
CMD # endCutscene # progressPoints=50
NPC: I never felt it go. Left-handed, was it? On the stairs?
{
- end == "love":
    NPC: Keep anything you like. You've had the main item for months.
- end == "slow":
    NPC: Friday, as usual. I have mended your bell, so I'm afraid you will hear me coming.
- end == "friends":
    NPC: Best lookout I ever had. You were the only one who looked out for me.
}
NPC: Sorry to go on.
NPC: I do love saying that. Goodnight. # playerEmoji=(heart,choose_right_emoji)(wave,choose_wrong_emoji)
CMD # statusOffline
-> END
