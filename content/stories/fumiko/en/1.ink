// A dance for two
// Fumiko uncovers what she says from the middle. Only the last sentence has nothing missing.
VAR player_name = ""
VAR character_name = ""
VAR character_name_short = ""
VAR part = ""
VAR boards = ""
-> S01

=== S01 ===
CMD # statusOnline
NPC: …ance…
NPC: …d a dance…
NPC: I have found a dance. Good evening. I'm afraid I uncover things from the middle.
* [ID s1_q1_a I'd got as far as "romance".] # charEmoji=smirk
    NPC: That's a perfectly sound reading. We may have to come back to it.
* [ID s1_q1_b Take your time. I like watching you do it.] # charEmoji=blush
    NPC: How lovely. Most people come and help, with a shovel.
- NPC: I'm Fumiko. It's a dance for two, and it is seventy million years old.
Player: Dinosaurs DANCED?
NPC: These did. Their footprints are in the rock, down by the sea, each the size of your palm. They come in from opposite sides, and they meet, and then it all goes round and round.
NPC: I found them thirty-two years ago, and told the whole world it was a fight. There's a mural. There's a tea towel.
Player: I think my aunt has that tea towel.
NPC: Everybody's aunt has that tea towel.
Player: What made you think it was a fight?
NPC: I'd just been divorced. Everything looked like a fight.
NPC: Then this morning I went down there with your picture still in my head, and he wasn't lunging at her at all. He was bowing.
* [ID s1_q2_a My picture did that?] # charEmoji=blush
    NPC: I dare say the light helped. But I've had good light before.
* [ID s1_q2_b How long did you look at him?] # charEmoji=flushed
    NPC: An hour. And at you for two.
- Player: Do you know who he was?
NPC: I've got his jaw at home, in a drawer. All his own teeth, and a wonderful listener.
CMD # image=photo_1
NPC: And that's me, this morning, just after the bow. Do notice the red beach hut. It comes into it later. # playerEmoji=(heart_eyes,choose_right_emoji)(eyes,choose_wrong_emoji)
Player: You look like somebody who's got away with something.
NPC: At sixty-six one generally has. Now you. How are you?
* [ID s1_q3_a Fine, thank you.] # charEmoji=face_with_monocle
    NPC: That's topsoil. And underneath?
* [ID s1_q3_b Better, since about four minutes ago.] # charEmoji=blush
    NPC: Oh, what a pretty layer. And underneath?
-
* [ID s1_q4_a Underneath, I've been hoping somebody would ask me to dance.] # charEmoji=heart
    NPC: There we are. I've spent whole summers on my knees for less.
* [ID s1_q4_b Underneath, I'm wondering how soft that brush of yours is.] # charEmoji=flushed
    NPC: Badger. You wouldn't know I had begun.
* [ID s1_q4_c $price_1 You're the expert. Come and find out.] # charEmoji=hot_face
    NPC: With pleasure. One always begins at the edge. Your collar will have to go back a little. # fillBar=choose_paid_price_1
    Player: And then you blow off the dust?
    NPC: Blowing is for amateurs. For anything living I use the back of one finger, along the collarbone, and I stop wherever you hold your breath.
    Player: I'm holding it now.
    NPC: I know. I've put a little flag there, so that I can find it again.
- Player: And you? What's underneath?
NPC: Goodness. It's generally me with the brush. Patience, I suppose, forty years deep. And under that there's somebody tapping her foot.
Player: I like her. So how does it end, this dance?
NPC: There's a metre I can't get at. Either they both stay, or one of them walks off, and then it was a fight after all.
Player: And which would you like it to be?
NPC: I'm a professor because I was right. I should so love to have been wrong.
NPC: There's one more thing I'd like to say before bed. I'll just make a start on it.
CMD # pause=3
NPC: …iss you…
Player: Is that an M or a K?
NPC: One can't tell yet, and there goes the light. I never dig in the dark. Good night. # playerEmoji=(scream,choose_right_emoji)(kissing_heart,choose_wrong_emoji)
CMD # statusInactive=minutes:1
-> S02

=== S02 ===
CMD # statusOnline
NPC: It was an M. I missed you.
* [ID s2_q1_a I'd have put my money on the K.] # charEmoji=smirk
    NPC: On the strength of one missing letter. That's just how I became a professor.
* [ID s2_q1_b Already? It was one night.] # charEmoji=blush
    NPC: Nine hours. As a rule I don't miss a thing until there's been an ice age.
- NPC: There does seem to be something under it, but one mustn't force these things. Is your kitchen floor clear?
Player: I'm standing on it in my socks. Why?
NPC: Because it takes two, and there's only one of me. I've rolled up my carpet. You dance it there, and I'll dance it here.
Player: But where do I look? You're a fridge.
NPC: Then look at the fridge as if you'd crossed a continent for it. I'm doing the same with a lamp.
NPC: Now then. One of them comes in from the sea and bows. The other stands quite still, and makes up its mind.
* [ID s2_q2_a I'll come in from the sea.] # charEmoji=relaxed
    ~ part = "bow"
    NPC: Then I'll stand by the bookcase and be difficult.
* [ID s2_q2_b I'll stand still. Convince me.] # charEmoji=fire
    ~ part = "wait"
    NPC: Oh, very good. I'm coming in past the bookcase now. Do look as if you hadn't noticed.
- // Spoken: One. Two. Bow. Three, and wait. Now look at me. Not at your feet, they know the way. Four. Five. A little closer. There. And round.
CMD # audio_message=fumiko_says_and_round
Player: I went round. I've met the bin.
CMD # image=photo_2
NPC: And this is me, after eleven steps. The lamp was in the way, and I believe I apologised to it. # playerEmoji=(heart_eyes,choose_right_emoji)(joy,choose_wrong_emoji)
NPC: Did you tread on me?
Player: You're two miles away, Fumiko.
NPC: Yes. It was the only thing wrong with it.
* [ID s2_q3_a I had my hand out at the end. I only noticed afterwards.] # charEmoji=pleading_face
    NPC: So had I. Two miles is a very long way for two hands to be out.
* [ID s2_q3_b I'd like to do it again, with you in it.] # charEmoji=heart
    NPC: I left room for you all the way round. The lamp got it.
* [ID s2_q3_c $price_1 When did you last dance with somebody? Lamps don't count.] # charEmoji=hugging_face
    NPC: In the Gobi Desert. The lorry had broken down, and its radio hadn't. # fillBar=choose_paid_price_1
    Player: Who with?
    NPC: A tent pole. Then a camel cut in.
    Player: And if I'd been there?
    NPC: We had been kneeling beside the find of the century since May. I'd have got up to dance with you, and somebody else would be famous for it now.
- Player: Eleven steps, though? It felt as if there ought to be another.
NPC: There is. The rock runs on, under a beach hut. You've seen it, it's the red one. That's my missing metre.
Player: Can't you ask whoever owns it?
NPC: My husband. Former. He got the hut and I got the rock. We last spoke thirty-two years ago, about a toaster.
Player: Who got the toaster?
NPC: I did. It only does one side.
Player: And if there's only one of them under there, walking off?
NPC: Then I've been right all along, and I don't think I could bear it.
* [ID s2_q4_a Then we'll look together, and I'll hold your hand.] # charEmoji=heart
    ~ boards = "up"
    NPC: Would you? They're known for being steady. But I don't think they will be, for that.
* [ID s2_q4_b Then let's not look. Let's dance it to the end and find out.] # charEmoji=flushed
    ~ boards = "down"
    NPC: Not LOOK? I have never not looked at a thing in my life. I've gone quite hot.
- NPC: I'm going to ring him for the key. I've put on lipstick for it, which is wasted on him. # playerEmoji=(kiss,choose_right_emoji)(grimacing,choose_wrong_emoji)
CMD # statusInactive=minutes:1
-> S03

=== S03 ===
CMD # statusOnline
NPC: I rang. I said, "It's your wife." He said, "Which?"
NPC: He asked what I wanted with the hut, and I said, dancing. He said, "But you hate dancing." I said, "No, Malcolm."
Player: What did he say to that?
NPC: Nothing. I could hear it arriving.
* [ID s3_q1_a He never asked you. I'm asking.] # charEmoji=sob
    NPC: Then I'm accepting. The key's under the step, and the tide's out until nine.
* [ID s3_q1_b His loss. I've been practising on the bin.] # charEmoji=joy
    NPC: The poor bin. Come and be practised on. The key's under the step, and the tide's out until nine.
- Player: What does one wear, to something seventy million years old?
NPC: Clean feet.
-> FUMIKO_TWELVE_STEPS

=== FUMIKO_TWELVE_STEPS ===
CMD # startCutscene # cutscene_id=fumiko_twelve_steps
CMD # changeBG=beach # duration=1
CMD # showNPC # emotion=smile
Narrator: The sea has drawn back, and the rock lies bare and shining. There they are: two lines of small three-toed feet, coming in from either side, in no hurry at all.
NPC: Shoes off, please. They hadn't any. # emotion=happy
{
- part == "bow":
    Narrator: You come in from the sea, and bow. She thinks it over for so long that a gull sits down to watch.
- else:
    Narrator: You stand quite still. She comes in from the sea, bows to you with all her pockets, and straightens up slowly, because there is somebody to look at.
}
Narrator: Then in, and out, and round. Each foot fits where a foot has been. You don't tread on her once.
* [ID s3_q2_a There isn't any music.]
    NPC: Isn't there? I thought it was you. # emotion=happy
* [ID s3_q2_b Take her hand a step too early.] # action
    NPC: That comes at ten. I've waited seventy million years, and I find I don't mind being rushed. # emotion=flirty
- Narrator: The eleventh step brings you both over the threshold of the red hut, nose to nose.
{
- boards == "up":
    Narrator: You lift the first board together. Her hand in yours is not steady at all.
    NPC: There. She stayed. They both did, look, toe to toe, and pressed in so deep. # emotion=happy
    Player: And which of them left first?
    NPC: Neither. There isn't one print going away. # emotion=surprised
    Narrator: On both sides, the stone is marked with fine lines, like something brushed by a comb. She lays her hand among them and spreads the fingers.
    NPC: Feathers. # emotion=surprised
    Player: Then where did they go?
    NPC: Up. # emotion=happy
- else:
    Narrator: The answer is under the floor. Neither of you looks down.
    NPC: Step twelve. I haven't the faintest idea. Isn't it awful? # emotion=surprised
    Player: What do your feet want to do?
    Narrator: She listens to them. She bends her knees a little, and so do you.
    Narrator: And then you have her in your arms, well off the ground, aged sixty-six, with every pocket rattling.
    NPC: Oh. It's UP. # emotion=surprised
    Player: What is?
    NPC: Where they went! Nobody walked off! He had WINGS! I've kept his jaw in a drawer for thirty years, and I never thought to ask! # emotion=happy
}
Narrator: From the doorway, you both look for some time at the piece of sky they left by.
NPC: I did say that there was something under the M. # emotion=smile
* [ID s3_q3_a It's a K.]
    Narrator: It is a K. She begins at the edge, and takes all the time in the world.
* [ID s3_q3_b Take off her glasses.] # action
    NPC: Quite right. I never need them for close work. # emotion=flirty_without_glasses
    Narrator: It is a K. It was a K all along. Then she puts her glasses back on, for everything that is further away than you.
* [ID s3_q3_c $price_2 First, date me. You're the expert.]
    Narrator: She tilts your face to the light, as she would a very good stone.
    NPC: These are from laughing. Years of it, and beautifully kept. # emotion=smile
    NPC: That one's a worry. It's an old one. We'll let it lie. # emotion=sad
    Narrator: Her thumb stops at the corner of your mouth.
    Player: And that?
    NPC: Oh, that's recent. Tuesday, I should say. That's one of mine. # emotion=flirty
    Narrator: Then she uncovers the K.
- NPC: On Saturday I shall have to stand up under that mural and tell four hundred people I was wrong. I can hardly wait. # emotion=happy
CMD # endCutscene # progressPoints=50
NPC: I walked home from you barefoot, and I'm afraid I bowed to a bus.
* [ID s3_q4_a Did it bow back?] # charEmoji=joy
    NPC: It knelt. They do, at my age.
* [ID s3_q4_b I can still feel exactly where your hand was.] # charEmoji=heart
    NPC: Then I've made an impression. In the right sort of mud, that keeps for ever.
- Player: What did you do with the key?
NPC: Put it back, with a note. "Thank you, Malcolm. It turns out that I love it."
Player: Are you nervous about Saturday?
NPC: A little. There's a band afterwards, on the museum roof. I've told them to keep the middle of the floor clear for two. # playerEmoji=(heart,choose_right_emoji)(fire,choose_wrong_emoji)
CMD # statusInactive=minutes:2
-> S04

=== S04 ===
CMD # statusOnline
NPC: It's done. I stood under the mural and said, "I'm so sorry. They weren't fighting. I was."
Player: Oh, Fumiko. And then?
{
- boards == "up":
    NPC: Then I showed them the feathers, and a man from Leeds had to be taken out into the air.
- else:
    NPC: A man from Leeds asked for my evidence that they flew. I said, "I've been up there."
}
Player: And Malcolm?
NPC: In the third row. He was the first to clap, and then he asked about the toaster.
NPC: They're all being very good about it, but it can't go on being called "The Fight", and they'd like something by tonight. There are nine hundred tea towels.
* [ID s4_q1_a Call it "The First Date".] # charEmoji=heart
    NPC: Seventy million years ago, and they both turned up. People will find that such a comfort.
* [ID s4_q1_b Keep the name, and print underneath: "They made it up."] # charEmoji=joy
    NPC: Made it UP. Oh, you clever thing. You've saved my face and nine hundred tea towels.
- CMD # image=photo_3
NPC: Now I'm on the roof, in the dress. I bought it the week of my divorce, to go dancing in, and then I went and found a fight instead. # playerEmoji=(heart_eyes,choose_right_emoji)(fire,choose_wrong_emoji)
Player: It's been very patient, that dress.
NPC: It gets that from me. The shoes are in my handbag.
Player: Leave them there. I'm in the lift, and it's stopping at every floor.
NPC: There's no rush. I'll just make a start on something while you're coming up.
CMD # pause=3
NPC: …ove yo…
* [ID s4_q2_a Stop there. I think I can read it.] # charEmoji=pleading_face
    NPC: From five letters? One shouldn't publish too soon.
    Player: I love you.
    CMD # pause=3
    NPC: Yes. That's what it says. You've even got the full stop.
* [ID s4_q2_b From the left, please. All of it, for once.] # charEmoji=pleading_face
    CMD # pause=3
    NPC: I love you.
    NPC: How strange it looks, with nothing missing. One never finds a whole one.
    Player: How old is it?
    NPC: Twelve days. I've been over every bit of it with the soft brush, and it's real.
- Player: Fourth floor. You know your card still says the last thing you dated was a jawbone?
NPC: I've corrected that. It only needed a new noun.
CMD # statusOffline
-> END
