// The war of Sugar Street
VAR player_name = ""
VAR character_name = ""
VAR character_name_short = ""
VAR tone = ""
VAR report = ""
VAR truth = ""
VAR peace = ""
VAR cross = ""
-> S01

=== S01 ===
CMD # statusOnline
NPC: Question. Have you ever been seen in my shop?
* [ID s1_q1_a Never.] # charEmoji=smiling_imp
    NPC: Excellent. A clean face. You're hired.
* [ID s1_q1_b No, but I could be bribed.] # charEmoji=cake
    NPC: A mercenary. Good. They're the only ones you can trust.
- NPC: Yuna Park. Patisserie Park, north side of Sugar Street. Three gold medals.
CMD # image=photo_1
NPC: Don't be misled by the laughing. I'd just heard their dishwasher broke. # playerEmoji=(joy,choose_right_emoji)(fire,choose_wrong_emoji)
NPC: "They" are the south side. It's called Crumbs!, with the exclamation mark.
NPC: Day 94 of the war.
Player: Who started it?
NPC: He did. He opened.
NPC: Directly opposite. There are four hundred streets in this city.
NPC: Owner: one Benji. Twenty-four. Enormous. Waves at me every morning.
NPC: The psychological pressure is relentless.
* [ID s1_q2_a Could he just be waving?] # charEmoji=face_with_raised_eyebrow
    NPC: That's what he wants you to think, and you've been here one minute.
* [ID s1_q2_b The monster. What have you done about it?] # charEmoji=popcorn
    NPC: Finally, an officer with some spirit.
- NPC: Day 12, he put out a chalkboard. I put out a bigger one.
NPC: Day 30, he did a loyalty card. I did a loyalty OATH.
NPC: Day 61, he sent over a basket of muffins "from your new neighbour". I had them analysed.
Player: And?
NPC: Muffins. He's very careful.
NPC: But now he has a weapon. There's a queue, on Saturdays, for one cake. Chocolate, pink sides, strawberries.
NPC: I've studied it through binoculars and I can't work out what it's for.
NPC: It isn't even level.
NPC: I need a slice, and I can't cross the road. I've said so publicly.
NPC: Go in. Buy it. Look stupid. Report.
* [ID s1_q3_a On my way, General.] # charEmoji=sunglasses
    ~ tone = "army"
    NPC: At ease. No, not that much.
* [ID s1_q3_b $price_1 What do I get if I make it back?] # charEmoji=flushed
    ~ tone = "flirt"
    NPC: I'll name an éclair after you. # fillBar=choose_paid_price_1
    NPC: That's further than I went with my last boyfriend. Move out.
* [ID s1_q3_c This is ridiculous, but I want cake.] # charEmoji=yum
    ~ tone = "cake"
    NPC: That's how most wars are staffed.
- NPC: You're in. I can see your back. Describe the terrain.
* [ID s1_q4_a Wobbly tables. Nothing matches. It's lovely.]
    NPC: It is not lovely, it's unregulated.
* [ID s1_q4_b He's got a newspaper cutting of you by the till.] # charEmoji=eyes
    NPC: For darts, presumably.
    NPC: What do you mean, laminated?
- NPC: He's talking to you. Why is he talking so much? What's he giving you?
Player: He says the second slice is free if it's my first time.
NPC: Economic warfare.
NPC: Photograph the device.
CMD # image=cake
NPC: Never mind, I've got it from here with the long lens. A candle. On a weekday. The man has no shame. # playerEmoji=(cake,choose_right_emoji)(face_with_monocle,choose_wrong_emoji)
NPC: Now taste it. And remember whose side you're on.
NPC: Well?
NPC: It's dry, isn't it? Say it's dry.
* [ID s1_q5_a Yuna, it's the best cake I've ever eaten.]
    ~ report = "true"
    NPC: I see.
    NPC: Thank you for your service. I'm going to go and stand in the freezer.
* [ID s1_q5_b It's, um. Very poor. I'm finishing it to be sure.] # charEmoji=face_with_raised_eyebrow
    ~ report = "lie"
    NPC: I have binoculars, {player_name}. You closed your eyes.
    NPC: You're licking the fork.
- NPC: Bring the second slice to the back door. Knock twice.
NPC: Carry it low. I have a reputation.
CMD # statusInactive=minutes:2
-> S02

=== S02 ===
CMD # statusOnline
NPC: 03:00. I've had the slice in the laboratory for nine hours.
NPC: I've taken it apart with tweezers. Sponge, ordinary. Cream, ordinary. Technique, a bear could do it.
NPC: Then I made the mistake of eating some.
Player: And?
NPC: There's roasted barley tea in the sponge. And a spoon of soy sauce in the chocolate.
NPC: Nobody would think of that. It's what you'd do if you were ten, and it was your dad's birthday, and that's all there was in the cupboard.
NPC: I know because it was.
NPC: It's MY cake.
* [ID s2_q1_a He stole it?!] # charEmoji=rage
    NPC: That's what I said. I said it to the mixer, for some time.
* [ID s2_q1_b How could he possibly have it?] # charEmoji=face_with_monocle
    NPC: Yes. That's the question I got to after the screaming.
- NPC: I've never sold it. I've never written it down. It's not the kind of thing I make.
NPC: I make a sphere with a mirror glaze, called "Absence". People photograph it and leave half.
NPC: I have made that cake in public exactly once.
NPC: Five years ago I taught an evening class, for the rent. Beginners. I was horrible.
NPC: On the last night the oven broke and I was tired, and I showed them that instead of the syllabus.
Player: Was there an enormous student?
NPC: There was somebody at the back I took for a cupboard.
NPC: I've found the register. B. Okoro. I gave him a D.
NPC: I wrote, "No precision, but seems happy."
* [ID s2_q2_a That might be the nicest thing you've ever written.] # charEmoji=joy
    NPC: It was meant as a diagnosis.
* [ID s2_q2_b He remembered it for five years.] # charEmoji=pleading_face
    NPC: From one demonstration. With no notes. That's actually quite
    NPC: No. Stop it. Morale.
- NPC: Anyway it doesn't matter, because I've won.
NPC: I was at the florist's today, getting intelligence.
CMD # image=photo_2
NPC: (Undercover.) She says his rent's two months behind. # playerEmoji=(eyes,choose_right_emoji)(sunglasses,choose_wrong_emoji)
NPC: It's the free slices. And I cut my prices on Day 70, and he matched me, the idiot. I can afford it. He can't.
NPC: There's a card in his window tonight. Closing Saturday.
NPC: So that's victory.
Player: You don't sound victorious.
NPC: I've opened the champagne. I'm using it to deglaze something.
NPC: I don't know what I'll look at. The binoculars are on a bracket.
NPC: You know I haven't been to a party in four years? I didn't notice till he came. It's been so nice having someone to think about.
* [ID s2_q3_a You could have had a friend for the same effort.]
    ~ truth = "friend"
    NPC: I don't know how you win at that.
* [ID s2_q3_b When did you last make something because you liked it?] # charEmoji=relaxed
    ~ truth = "like"
    NPC: I was ten.
    NPC: He had three slices and went to work with it on his tie.
* [ID s2_q3_c $price_1 You could think about me. I'd surrender at once.] # charEmoji=heart_eyes
    ~ truth = "me"
    NPC: You can't surrender at once, it's insulting. Hold out till Thursday. # fillBar=choose_paid_price_1
    NPC: I've gone the colour of the icing.
- NPC: There are three courses open to a victorious power. I've been reading.
NPC: I can annex him. Put him in my kitchen, on a wage.
NPC: I can sign a treaty. Prices back up, two shops, a border.
NPC: Or I can do nothing, and be right, in an empty street.
* [ID s2_q4_a Annex him. You need each other.] # charEmoji=hugging_face
    ~ peace = "annex"
    NPC: He'd take up a third of the kitchen. He'd HUM.
* [ID s2_q4_b A treaty. You'd miss having a rival.] # charEmoji=v
    ~ peace = "treaty"
    NPC: I would. A person needs something to get up at four against.
- NPC: Either one involves crossing the road.
NPC: I swore on the local news that I'd sooner eat margarine.
* [ID s2_q5_a Then eat some margarine.] # charEmoji=joy
    ~ cross = "marge"
    NPC: You're a hard commander. I've taught you too well.
* [ID s2_q5_b I'll meet you in the middle.] # charEmoji=heart
    ~ cross = "middle"
    NPC: On the white line. Like an exchange of prisoners.
    NPC: Wear something I can see through tears. Of rage.
- NPC: Saturday. Closing time. # playerEmoji=(fitness,choose_right_emoji)(pray,choose_wrong_emoji)
CMD # statusInactive=minutes:5
-> S03

=== S03 ===
CMD # statusOnline
NPC: Day 100. 17:55. I have a white tea towel on a rolling pin.
{
- cross == "marge":
    NPC: I've had the margarine. I don't want to discuss it. It spreads very easily, it's sinister.
- cross == "middle":
    NPC: I can see you on the white line. You're holding up a bus. Thank you.
}
NPC: Advancing.
-> YUNA_ARMISTICE

=== YUNA_ARMISTICE ===
CMD # startCutscene # cutscene_id=yuna_armistice
CMD # changeBG=bakery # duration=1
CMD # showNPC # emotion=surprised
Narrator: It is nine metres across Sugar Street. She covers them like someone walking on the moon, and stops just inside the door.
NPC: It's warm in here. Why is it so warm? Why is there a dog? # emotion=surprised
Narrator: A very large young man comes out of the back with a box of cups, sees her, and drops it.
Narrator: "Chef," he whispers. "You came. I've been waving for a hundred days."
NPC: Why did you open opposite me? # emotion=sad
Narrator: "So I could see how you do the window. I thought if I was near, I might get better." He swallows. "And then you started doing all those games with me. The chalkboards. It's been the best year of my life."
NPC: Games. # emotion=surprised
* [ID s3_q1_a Cough, meaningfully.] # action
    NPC: Yes. The games. I enjoyed them too. Particularly when I reported your awning. # emotion=smile
* [ID s3_q1_b Tell him, Yuna.]
    NPC: I was trying to destroy you, Benji. "Oh," he's going to say. Look, he's saying it. # emotion=sad
- NPC: You're selling my cake. # emotion=smile
Narrator: He turns the menu round. It has been facing away from the binoculars all this time. It says CHEF PARK'S DAD'S BIRTHDAY CAKE.
NPC: I told you that? In the class? # emotion=sad
Narrator: "You cried a bit. You said it was the onions. We weren't doing onions."
Narrator: She reads it several times. Then she picks up a fork, and eats a whole slice standing up, with her back to everybody.
NPC: It isn't level. # emotion=sad
NPC: It wasn't level then, either. I'm changing your mark. It's a B. # emotion=smile
* [ID s3_q2_a Yuna.]
    NPC: Fine! An A! There's no standards left anywhere. # emotion=happy
* [ID s3_q2_b And the other thing you came to say?]
    NPC: I'm getting to it. I'm having my moment of weakness in order. # emotion=smile
-
{
- peace == "annex":
    NPC: Terms. You come and work for me. You do the things people finish, I do the things they photograph. The dog stays outside. # emotion=smile
    Narrator: The dog, who has not been consulted, is already crossing the road.
- peace == "treaty":
    NPC: Terms. Prices go back up at dawn. I pay your two months, as royalties in reverse. And you stop giving it AWAY. # emotion=smile
    NPC: And on Monday I shall put out a chalkboard so devastating that you'll have to think all week. # emotion=happy
}
Narrator: They sign on a paper doily. He asks if he can hug her. She says certainly not, from inside it.
NPC: You. Double agent. Roof of my shop, one hour. There's the matter of your pay. # emotion=flirty
CMD # endCutscene # progressPoints=50
CMD # image=photo_3
NPC: Dress uniform. Come up, it's the door marked NO. # playerEmoji=(heart_eyes,choose_right_emoji)(crown,choose_wrong_emoji)
{
- report == "true":
    NPC: You told me the truth about that cake when I was armed. That's the medal on the left.
- report == "lie":
    NPC: You lied to me about that cake, very badly, to spare my feelings. That's the medal on the left.
}
NPC: They're biscuits. Don't pin them on.
{
- tone == "flirt":
    NPC: And there's the éclair. Coffee and black pepper. It looks harmless and then it changes your whole week.
- tone == "army":
    NPC: You called me General. You may now call me Yuna, off duty.
- tone == "cake":
    NPC: You said you only wanted cake. You've had a lot of opportunities to leave since the cake.
}
NPC: I've made something else, too. It's lopsided. I didn't weigh anything.
NPC: I rang my dad to ask if I had it right, and he's coming on Sunday with a clean tie.
* [ID s3_q3_a I'm honoured. Is there a candle?] # charEmoji=cake
    NPC: On a WEEKDAY?
    NPC: It's Saturday. There's a candle.
* [ID s3_q3_b What will you do with the binoculars?] # charEmoji=eyes
    NPC: I turned them round. Everything looks a reasonable size.
-
{
- truth == "me":
    NPC: It's past Thursday, by the way. You may surrender now.
- truth == "friend":
    NPC: I've looked into friends. Apparently it's a draw every time. I'm willing to try it.
- truth == "like":
    NPC: I liked making it. I'd forgotten that was an ingredient.
}
NPC: Day 1 of the peace. I don't know the rules and I intend to be the best at it.
CMD # statusOffline
-> END
