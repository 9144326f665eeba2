// Operation Lose
VAR player_name = ""
VAR character_name = ""
VAR character_name_short = ""
VAR tone = ""
VAR report = ""
VAR first = ""
VAR peace = ""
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
NPC: COMMUNIQUÉ. Day 96. Total victory.
NPC: I analysed the slice, matched it, and sold it at half his price. It took two days.
NPC: There's a card in his window. "Closing Saturday. Thanks for having me!"
NPC: Even his surrender has an exclamation mark.
* [ID s2_q1_a Congratulations, General.] # charEmoji=crown
    NPC: Thank you. I've opened champagne. I'm using it to deglaze something.
* [ID s2_q1_b Yuna, what have you done?] # charEmoji=open_mouth
    NPC: WON. It's on the news. Well, I've rung them.
- NPC: Day 97. Got up at four. Went to the binoculars. Blind down. No wave.
NPC: Made two hundred perfect macarons, at nobody.
NPC: The florist says the lease is going to a shop that repairs printers.
NPC: I can't fight that. What would I do, jam?
Player: You miss him.
NPC: I miss the STRATEGIC ENVIRONMENT.
NPC: New orders, top secret. He needs three good days to make the rent. So he's going to get my customers.
NPC: We are going to lose, soldier. I've never done it, so you're in command.
NPC: First wave. Go.
* [ID s2_q2_a Double your prices.] # charEmoji=smiling_imp
    ~ first = "price"
    NPC: Done. An éclair now costs the same as a coat.
    CMD # pause=3
    NPC: There's a queue. They think it must be special. A man has bought six as an investment.
* [ID s2_q2_b Be rude to everybody.] # charEmoji=rage
    ~ first = "rude"
    NPC: RudER. Understood.
    CMD # pause=3
    NPC: I told a woman she didn't deserve the tart. She's come back with friends. They're filming. They want to be told too.
- NPC: Takings up forty per cent. This is a fiasco. Second wave.
* [ID s2_q3_a Bake something really bad.] # charEmoji=nauseated_face
    NPC: I shut my eyes, used the wrong flour and sat on it.
    CMD # pause=3
    NPC: A critic was passing. "Fearless." It's up for a medal.
    NPC: WHY am I so GOOD
* [ID s2_q3_b Shut the shop. Just shut it.] # charEmoji=face_with_rolling_eyes
    NPC: Brutal. Blinds down. Sign up: GO AWAY.
    CMD # pause=3
    NPC: They think it's a secret menu. They're knocking in patterns. There's a TENT.
- NPC: Third wave. I'm going in myself, in disguise, to spread rumours.
CMD # image=photo_2
NPC: Undercover at the florist's. Nobody would know me, I'm smiling. # playerEmoji=(eyes,choose_right_emoji)(sunglasses,choose_wrong_emoji)
NPC: I said loudly that I'd heard the cake at Crumbs! was better than Park's.
NPC: The florist said, "Oh, hello, Yuna. Is it?"
NPC: And I said NO, obviously not, and gave reasons. For twenty minutes. I drew a crowd.
NPC: I've sold a wedding.
Player: There's one thing you haven't tried.
NPC: Arson. I've costed it.
Player: Saying it, and meaning it.
CMD # pause=3
NPC: His is level on neither axis. The crumb is a riot. He doesn't sieve.
NPC: Mine's the same cake with every fault corrected. I had them side by side at 3 a.m.
NPC: I finished his.
NPC: That's classified. You'll eat this phone.
* [ID s2_q4_a It isn't losing if it's true.] # charEmoji=relaxed
    NPC: It's the WORST kind of losing. There's no appeal.
* [ID s2_q4_b You wanted to lose. That's how it's done.] # charEmoji=fitness
    NPC: Insubordination. Accurate insubordination.
* [ID s2_q4_c $price_1 Surrender to me first, for practice.] # charEmoji=heart_eyes
    NPC: Never. On what terms? Never. Would there be dinner? # fillBar=choose_paid_price_1
- NPC: It would have to be public. And I swore on local radio I'd eat margarine before I crossed that road.
NPC: What do I offer him? You're in command. I hate it.
* [ID s2_q5_a A merger. One shop, both cakes.] # charEmoji=hugging_face
    ~ peace = "annex"
    NPC: He'd take up a third of the kitchen. He'd HUM.
* [ID s2_q5_b A proper war, with rules. You need an enemy.] # charEmoji=v
    ~ peace = "treaty"
    NPC: I do. A person has to get up at four AGAINST something.
- NPC: Saturday, noon. Bring margarine. # playerEmoji=(fitness,choose_right_emoji)(pray,choose_wrong_emoji)
CMD # statusInactive=minutes:4
-> S03

=== S03 ===
CMD # statusOnline
NPC: Day 100. Margarine taken. It spreads straight from the fridge, it's sinister.
NPC: Ninety people in my queue. White tea towel on rolling pin. Advancing.
-> YUNA_ARMISTICE

=== YUNA_ARMISTICE ===
CMD # startCutscene # cutscene_id=yuna_armistice
CMD # changeBG=bakery # duration=1
CMD # showNPC # emotion=surprised
Narrator: It is nine metres across Sugar Street. She does them like a woman walking on the moon. The queue, being a queue, follows.
NPC: It's warm in here. Why is there a dog? # emotion=surprised
Narrator: An enormous young man is wrapping cups in newspaper. He starts to wave, and finds she's too close for it.
NPC: Stand easy. I have a statement. # emotion=sad
Narrator: She climbs on a chair. It wobbles. She looks at the chair, and masters herself.
NPC: This man's cake is b. # emotion=sad
NPC: It's b. # emotion=sad
* [ID s3_q1_a "Better", General.]
    NPC: I KNOW the word. I've had it said about me. # emotion=surprised
* [ID s3_q1_b Hold the chair steady.] # action
    NPC: Thank you. Don't let go, I may faint. # emotion=sad
- NPC: It's better than mine. I don't know why. Buy it, you sheep. # emotion=sad
Narrator: The till rings for an hour. When it stops, Benji comes out from behind it and looks down at her.
Narrator: "You tried to ruin me," he says. "I did notice. I only kept waving because it annoyed you."
NPC: It was ON PURPOSE? The muffins? # emotion=surprised
Narrator: "Especially the muffins."
Narrator: It is the look of a woman hearing her own language in a foreign port.
NPC: Oh, you're GOOD. # emotion=happy
{
- peace == "annex":
    NPC: Terms. One shop. You do what people finish, I do what they photograph. The dog stays outside. # emotion=smile
    Narrator: "My name first," says Benji, "and the dog's a partner." It takes until dark. She has never been so happy.
- else:
    NPC: Terms. No price cuts, no inspectors, truce on Sundays. Otherwise, no mercy. # emotion=smile
    Narrator: "I'm doing croissants from Monday," says Benji. She has to be given water. She has never been so happy.
}
NPC: You. Roof of my shop, one hour. Court martial. # emotion=flirty
CMD # endCutscene # progressPoints=50
CMD # image=photo_3
NPC: Dress uniform. It's the door marked NO. # playerEmoji=(heart_eyes,choose_right_emoji)(crown,choose_wrong_emoji)
{
- report == "true":
    NPC: Charge one: telling the truth about a cake to an armed superior.
- else:
    NPC: Charge one: lying about a cake, with your eyes shut, licking a fork.
}
{
- first == "price":
    NPC: Charge two: making me rich, against orders.
- else:
    NPC: Charge two: there's now a waiting list to be insulted by me.
}
NPC: Charge three: I looked through the binoculars this morning and they were pointing at your bus stop.
NPC: How do you plead?
* [ID s3_q2_a Guilty. What's the sentence?] # charEmoji=heart
    NPC: Life, with pudding.
* [ID s3_q2_b I'd like to fight this. Over several dinners.] # charEmoji=smirk
    NPC: Oh, a LONG campaign. You do know how to talk to a girl.
* [ID s3_q2_c $price_2 I surrender. Unconditionally.] # charEmoji=heart_eyes
    NPC: You can't, I was about to. I surrender FIRST. I win. # fillBar=choose_paid_price_2
-
{
- tone == "flirt":
    NPC: Your éclair's up here. Coffee and black pepper. Looks harmless, changes your whole week.
- tone == "army":
    NPC: You may call me Yuna, off duty. I'm told that I'll be having some.
- else:
    NPC: You enlisted for cake, so there's cake. I didn't sieve. Tell no one.
}
NPC: Day 1 of the peace. I intend to be the best at it.
CMD # statusOffline
-> END
