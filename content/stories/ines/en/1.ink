// The Duke and the cat
VAR player_name = ""
VAR character_name = ""
VAR character_name_short = ""
VAR life = ""
VAR pick = ""
VAR told = ""
-> S01

=== S01 ===
CMD # statusOnline
NPC: Good evening. I have been looking at your picture for some time.
NPC: Somebody has been at it with a filter, but the original is sound.
* [ID s1_q1_a How long is some time?] # charEmoji=blush
    NPC: Twenty minutes. That is a glance, for me.
* [ID s1_q1_b Be gentle. I'm mostly varnish.] # charEmoji=relaxed
    NPC: Everyone is. It comes off with patience and a little spit.
    NPC: That is a technical term. We really do use it.
- NPC: I am Ines. I clean paintings at the City Gallery.
CMD # image=photo_1
NPC: I am not often this animated. A tourist had just asked me where we keep the good ones. # playerEmoji=(heart_eyes,choose_right_emoji)(art,choose_wrong_emoji)
NPC: May I show you something I have shown nobody? I find it is easier with a stranger.
Player: Please.
NPC: You know the Iron Duke. By Van Aalst, 1641. He is on the banknote and the biscuit tin.
NPC: "The gaze that held the harbour." Children are taken to be frightened by him.
NPC: He came to me in January for a light clean. There was a little ginger showing, by the ear.
NPC: I thought it was rust.
CMD # image=painting_half_cleaned
NPC: I went on rather longer than I should have. # playerEmoji=(scream,choose_right_emoji)(joy,choose_wrong_emoji)
* [ID s1_q2_a That is a cat.] # charEmoji=pets
    NPC: Thank you. I have needed somebody else to say it.
* [ID s1_q2_b He's never looked better.] # charEmoji=joy
    NPC: It is the same expression. That is what I can't get over. Nothing had to be changed.
- NPC: The Duke is on top. Very thin, done in a hurry, a beard and some pink. He comes away like breath.
NPC: The eyes were never repainted at all.
NPC: The gaze that held the harbour is a cat who has seen a moth.
Player: Who knows about this?
NPC: You. I keep a cloth over him and say he is resting.
NPC: He goes back on the wall on the first of the month. The Minister is coming. There will be a trumpet.
NPC: And he is exactly half and half.
* [ID s1_q3_a How long has he been like that?] # charEmoji=eyes
    NPC: Since March.
    NPC: I come in. I mix my solvent. I look at him until five.
* [ID s1_q3_b So which way will you go?] # charEmoji=sceptical
    NPC: Yes. That is what I have been asking since March, every day until five.
- NPC: I can paint the Duke back. I have photographs, no one would know. Or I can go on, and he is gone for good.
NPC: The first rule of my trade is to do nothing that cannot be undone.
NPC: I have always found it a beautiful rule. I have applied it quite widely.
Player: How widely?
NPC: I have rented the same flat for thirteen years by the month. My books are in their boxes.
NPC: I was engaged once, in pencil.
* [ID s1_q4_a What happened to the engagement?]
    ~ life = "ask"
    NPC: She asked me to name a day. I asked for time to look at the days.
    NPC: She has two children now. I believe I was close to deciding.
* [ID s1_q4_b Not choosing is also permanent, you know.] # charEmoji=open_mouth
    ~ life = "blunt"
    NPC: What an unpleasant thing to say.
    NPC: I am going to put it under a cloth and look at it later.
* [ID s1_q4_c $price_1 I'd like to be something you can't undo.] # charEmoji=flushed
    ~ life = "bold"
    NPC: That is a reckless thing to say to a woman with eleven solvents. # fillBar=choose_paid_price_1
    NPC: I should have to do a test first. One always tests somewhere that does not show.
    Player: Where is that on a painting?
    NPC: The corner, under the frame.
    Player: And on a person?
    NPC: The nape of the neck. Very lightly. Then one waits, to see what happens to the colour.
- NPC: Look at him for one minute. By the clock. Then tell me what you saw that you had not seen at first.
CMD # pause=5
* [ID s1_q5_a The cat's half is painted with more love.] # charEmoji=pets
    NPC: Yes. Every whisker is a decision. The Duke has been got over with.
* [ID s1_q5_b That wasn't a minute.] # charEmoji=watch
    NPC: No. Nobody can bear a real one. I wanted to see if you would notice.
- NPC: Tonight I have the X-ray machine. I would like to know who put a cat in a ruff.
NPC: It will not help me decide. But it will be a lovely way of not. # playerEmoji=(face_with_monocle,choose_right_emoji)(wink,choose_wrong_emoji)
CMD # statusInactive=minutes:2
-> S02

=== S02 ===
CMD # statusOnline
NPC: I have been walking by the harbour since dawn with the plates under my arm.
CMD # image=photo_2
NPC: A fisherman took this. He said I looked as if I had seen a ghost and liked it. # playerEmoji=(blush,choose_right_emoji)(open_mouth,choose_wrong_emoji)
NPC: There is writing under the ruff.
Player: What does it say?
NPC: "Marmalade, aged nine. Neeltje made this."
NPC: I found her in the archive. Neeltje Claes. She appears once, in Van Aalst's accounts, between candles and lard.
NPC: She was his maid. She ground his colours.
NPC: And I have been round the whole Van Aalst room with a torch, and now I can't stop seeing it.
* [ID s2_q1_a Seeing what?] # charEmoji=eyes
    NPC: The eyes. In all the good ones. The same small wet stroke, from a left hand.
* [ID s2_q1_b She painted the others too.] # charEmoji=exploding_head
    NPC: The eyes, at least. In all the good ones. You are quicker than four centuries.
- NPC: He was right-handed. After 1650 his people all look like boiled eggs. Scholars call it his Late Manner.
NPC: She died in 1650.
Player: So why cover the cat?
NPC: There's a letter. The Duke came early for his portrait. Van Aalst had been drunk since Easter and had not begun.
NPC: There was one finished picture in the house.
NPC: It is the only thing she ever signed. She did it on her Sundays.
NPC: And here is what I did not expect. The beard is left-handed too.
* [ID s2_q2_a She painted over her own picture.] # charEmoji=broken_heart
    NPC: In one night. To save the household, I suppose. She would have been on the street with the rest.
* [ID s2_q2_b He made her do it?] # charEmoji=rage
    NPC: Perhaps. Or she offered. I have looked for a long time and the paint won't say.
- NPC: But she put a coat of egg white between. Nobody did that. It's why he comes off so sweetly.
NPC: She made it so that it could be undone.
NPC: She kept my rule, {player_name}. Three hundred years before it was a rule.
Player: Maybe she was leaving it for you.
NPC: Don't.
NPC: I had always thought the rule meant: so that one need never be sure.
NPC: I think she meant: so that someone braver can finish.
* [ID s2_q3_a And here you are.] # charEmoji=fitness
    NPC: Here I am. She must be so disappointed.
* [ID s2_q3_b You got halfway. That wasn't an accident.] # charEmoji=relaxed
    NPC: No. One doesn't take off half a duke by accident.
    NPC: There was an afternoon in March when I was not afraid of anything. Then it was five o'clock.
* [ID s2_q3_c $price_1 Tell me about your eyes. Who did those?] # charEmoji=heart_eyes
    NPC: My grandmother, with later additions. # fillBar=choose_paid_price_1
    Player: And mine?
    NPC: I have wondered. There is a small light in the left one that nobody asked for and nobody paid for.
    NPC: I think it was done on a Sunday.
    NPC: I have looked up from my work to tell you so. I do not do that for the fire alarm.
- NPC: But you see it has become worse. The Duke is hers as well.
NPC: If I take him off, I destroy a Neeltje. If I put him back, I bury one.
NPC: I told the director. He lay down on the floor of my studio. He says it is my professional judgement, from there.
NPC: So I have decided not to decide. You shall. I will do exactly what you say, tonight, and it will be your fault.
* [ID s2_q4_a Free the cat. It's the one she signed.] # charEmoji=pets
    ~ pick = "half"
    NPC: The cat. Thank you. That is settled. I am mixing the solvent.
* [ID s2_q4_b Leave it half and half. That's the true story.] # charEmoji=art
    ~ pick = "cat"
    ~ told = "half"
    NPC: Half and half. Thank you. That is settled. I am getting down the varnish.
* [ID s2_q4_c Give the Duke back, with her name on him.] # charEmoji=crown
    ~ pick = "cat"
    ~ told = "duke"
    NPC: The Duke. Thank you. That is settled. I am squeezing out the pink.
- NPC: What a relief it is, to be told.
CMD # pause=4
NPC: How curious.
NPC: I have the brush in my hand, and I am furious with you.
Player: With me?
NPC: You are wrong. You are so plainly wrong that I can't think how I ever liked you.
NPC: I did not know that I had an opinion. It was under yours.
* [ID s2_q5_a Then do it your way.] # charEmoji=fitness
    NPC: I intend to. Kindly don't be gracious, I am enjoying this.
* [ID s2_q5_b Good. That's why I said it.] # charEmoji=smirk
    NPC: That is either a lie or a technique. I shall look at it later under a lamp.
- NPC: I have left my watch at home, so it cannot become five. You will see when it is dry. # playerEmoji=(pray,choose_right_emoji)(sparkles,choose_wrong_emoji)
CMD # statusInactive=minutes:5
-> S03

=== S03 ===
CMD # statusOnline
NPC: It is dry. This is me on the night of the deed.
CMD # image=photo_3
NPC: I had dinner first, alone, like someone about to be sentenced. I ordered the first thing I saw. # playerEmoji=(heart_eyes,choose_right_emoji)(wine_glass,choose_wrong_emoji)
NPC: The trumpet is at eight. Come at half past seven. I want you to see it before it belongs to everybody.
Player: I'll be there.
-> INES_UNVEILING

=== INES_UNVEILING ===
CMD # startCutscene # cutscene_id=ines_unveiling
CMD # changeBG=gallery # duration=1
CMD # showNPC # emotion=smile
Narrator: The long room is empty. One picture wears a cloth. She looks at you for so long that a light on a timer goes out.
NPC: Yes. Better than the reproduction. # emotion=smile
Narrator: There is a smear of something ginger on her wrist. She has not tried to remove it.
NPC: I stood there until three. Then I thought, she had one night too, and she had to be up to do the grates. # emotion=sad
Narrator: She pulls the cloth.
{
- pick == "cat":
    Narrator: Marmalade, aged nine, looks out from his ruff with total authority. You would follow him into any battle.
    NPC: {told == "half":Half, you said. I have lived at half since March, and I would not wish it on a cat.|The Duke, you said. And put her back under him, with my own hand? I would sooner eat the swabs.} # emotion=smile
    NPC: He is in a jar. He is gone, and I did it, and nobody can ever put him back. # emotion=sad
    NPC: I was sick in the sink. And then I felt like the first day of the holidays. # emotion=happy
- else:
    Narrator: Half a duke, half a cat, one gaze. Down the middle runs a line as clean as a hair.
    NPC: Free the cat, you said. And wash away the night she saved the house? It is the bravest beard in Europe. # emotion=smile
    NPC: So I have stopped where I was, but on purpose. With the hard varnish. I had never opened the tin. # emotion=happy
    NPC: What she wanted, and what she had to do. I think most people look like that. # emotion=smile
}
Narrator: Beside the frame is a new brass plate. NEELTJE CLAES, 1641. It is not hung on a hook. It is screwed to the wall.
NPC: I did the screws myself. I put glue on them. # emotion=flirty
* [ID s3_q1_a She'd be proud of you.]
    NPC: She would say I had taken my time. But she was a person who could wait. # emotion=sad
* [ID s3_q1_b How does the director feel?]
    NPC: He has got up off the floor. He has seen the figures for cat postcards. # emotion=happy
- Narrator: Far off, a trumpet is warming up. She takes a pen from her hair. It's a laundry marker.
NPC: I have been buying these. I can't stop. I have written my name in all my books. I had to unpack them to do it. # emotion=smile
NPC: I should like to name a day. # emotion=flirty
Player: For what?
NPC: Only for dinner. But I would like to name it. # emotion=smile
* [ID s3_q2_a Thursday.]
    NPC: Thursday. I didn't even look at the others. # emotion=happy
* [ID s3_q2_b Tonight.]
    NPC: That's hardly a day at all. It's already started. Yes. # emotion=surprised
* [ID s3_q2_c $price_2 Hold out your arm. "Write it here."] # action
    NPC: It won't come off, you know. Not for weeks. Not even with spit. # emotion=flirty
    Narrator: She pushes up your sleeve and, high on the arm, where nobody will see it, she signs her name.
    NPC: I had only done books until now. They never shivered. # emotion=happy
    Player: And the day?
    NPC: Saturday. On the wrist, in place of a watch. It will be right once a week. # emotion=flirty
- Narrator: She writes it down in ink, and underlines it, and the doors open on the Minister.
CMD # endCutscene # progressPoints=50
NPC: After our half hour in the long room, the Minister looked for a long time and said, "I have always felt there was something." He has not.
NPC: A woman who cleans the second floor stayed after everyone. She read the plate twice and said, "Good."
NPC: That is the review I am keeping.
{
- life == "ask":
    NPC: I have written to my former fiancée to say that I have decided, and it is no. She says thank you, she had gathered.
- life == "bold":
    NPC: I have signed a lease. Nor have I forgotten that test. I looked at the nape of your neck all through the trumpet.
- else:
    NPC: I have signed a lease. The landlord asked me to do it again, so that his wife could watch.
}
NPC: Also I have acquired a kitten. They last twenty years, I am told. # playerEmoji=(pets,choose_right_emoji)(heart,choose_wrong_emoji)
Player: What's its name?
NPC: Duke.
NPC: He has the eyes.
CMD # statusOffline
-> END
