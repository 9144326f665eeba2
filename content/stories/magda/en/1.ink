// Day eleven
// Magda talks to everyone as if they were in labour: a breath, some praise, and the word that needs a push in capitals.
VAR player_name = ""
VAR character_name = ""
VAR character_name_short = ""
VAR place = ""
VAR day = ""
-> S01

=== S01 ===
CMD # statusOnline
NPC: Deep breath, my love. LOVELY. Now, have you had any fluttering?
* [ID s1_q1_a A little, just under the ribs. It started with your picture.] # charEmoji=heart_eyes
    NPC: That's EXACTLY where they start!
* [ID s1_q1_b Not until you said "my love".] # charEmoji=heart_eyes
    NPC: There it GOES! I felt that from here!
- NPC: And how far apart are they?
Player: Are you timing my butterflies?
NPC: I'm a midwife, I time EVERYTHING! Three thousand babies, and every one of them started with somebody having a funny feeling!
CMD # image=photo_1
NPC: I'm Magda! A man had just got his van into a space, in ONE! I'd never seen him before! # playerEmoji=(heart_eyes,choose_right_emoji)(joy,choose_wrong_emoji)
NPC: Now, no rush, my love. When did you last have one?
* [ID s1_q2_a Just now. You laugh with your whole face.] # charEmoji=blush
    NPC: It's a lot of face! It needs the exercise!
* [ID s1_q2_b At the van. I've never wanted to park so badly.] # charEmoji=flushed
    NPC: Ooh, I'd bring you in BEAUTIFULLY!
- NPC: So that's four minutes. And REGULAR. That's not just lunch, then.
NPC: I'll be honest with you, I've got them too. I'd put it down to an egg.
Player: How far apart are yours?
NPC: Every time it says you're typing!
* [ID s1_q3_a I'm typing. I'm still typing. I'm taking my time over it.] # charEmoji=hot_face
    NPC: I'm holding on to the SINK!
* [ID s1_q3_b Then I'd better never stop.] # charEmoji=flushed
    NPC: That was a BIG one! I had to walk round the table!
* [ID s1_q3_c $price_1 What do you do with somebody in this state? Show me.] # charEmoji=flushed
    NPC: First I send everyone else out of the room. # fillBar=choose_paid_price_1
    NPC: Then I get down where you can see me, and put my hand flat under your collarbone. And I don't say a word.
    Player: You? Not one?
    NPC: Not one. I just breathe. After a bit you're doing it too, and nobody could say who started.
    NPC: People think I like the shouting best. It's that.
    Player: My hand's there now. I'm pretending it's yours.
- Player: So what happens next?
NPC: We're HAVING something, my love! That's what happens next!
Player: What are we having?
NPC: Nobody knows till it's out! Might be a friendship, might be a BIG one! You love whatever you get!
NPC: Have you thought about WHERE? People like a plan.
* [ID s1_q4_a By the water, with the sun going down and you next to me.] # charEmoji=heart
    ~ place = "water"
    NPC: A WATER one! I love a water one! The harbour, by the big lamp!
* [ID s1_q4_b Somewhere with slow music, and your cheek on mine.] # charEmoji=heart
    ~ place = "music"
    NPC: With DANCING! Oh, that brings them on like nothing else! The Blue Anchor!
- NPC: But not TONIGHT. A first one takes ages. Feet up, bit of toast, and tell me when they're two minutes apart.
CMD # pause=4
Player: Magda, they're one minute apart.
NPC: COAT! BAG! Where's the other SHOE? Don't do anything romantic till I get there! # playerEmoji=(scream,choose_right_emoji)(yum,choose_wrong_emoji)
CMD # statusInactive=minutes:1
-> S02

=== S02 ===
CMD # statusOnline
NPC: I'm on the 7! We've got a red light! Keep BREATHING!
{
- place == "water":
    Player: I'm by the lamp. The sun's nearly touching the water.
    NPC: Tell it to HOLD ON!
- else:
    Player: I've got us the little table by the band. They've just turned the lights down.
    NPC: Tell them to play the LONG one!
}
NPC: I've told the driver what we're having. She says she can't go early for anybody. I said, "You're doing WONDERFULLY." She's gone pink and she's got it up to thirty!
* [ID s2_q1_a I keep looking up to see if it's you. I can't feel my hands.] # charEmoji=hugging_face
    NPC: You don't NEED hands! I'm bringing mine!
* [ID s2_q1_b I don't think I can do this. What if you don't like me?] # charEmoji=hugging_face
    NPC: They ALL say that, right at the end! It means it's nearly HERE!
- NPC: I can see you! Oh, you're LOVELY! Nobody MOVE!
-> MAGDA_NEARLY_THERE

=== MAGDA_NEARLY_THERE ===
CMD # startCutscene # cutscene_id=magda_nearly_there
{
- place == "water":
    CMD # changeBG=harbour # duration=1
    CMD # showNPC # emotion=happy
    Narrator: She comes along the quay at a run, in uniform, with a bag in each hand, shouting encouragement to you, the tram and the sun.
    NPC: Look at that SKY! Did you do that? # emotion=happy
- else:
    CMD # changeBG=jazz_club # duration=1
    CMD # showNPC # emotion=happy
    Narrator: She comes between the tables at a run, in uniform, with a bag in each hand, shouting encouragement to you, the waiter and the double bass.
    NPC: Don't stop, boys! We're going to NEED you! # emotion=happy
}
Narrator: Then she puts down the bags, takes hold of both your hands, and all at once there is nobody else in the place.
NPC: Now then. How far apart? # emotion=smile
* [ID s2_q2_a I can't tell where one stops any more.]
    NPC: Then it's time, my love. # emotion=surprised
* [ID s2_q2_b Put her hand on your heart and let her count.] # action
    NPC: Oh. That's not a flutter, that's a stampede. It's time, my love. # emotion=surprised
- NPC: Look at ME. Not at the floor. Big breath in. Lovely. And closer. And CLOSER. I can see your EYELASHES! # emotion=happy
* [ID s2_q3_a And?]
    NPC: And KISS! # emotion=surprised
    Narrator: You have never obeyed an order so gladly.
* [ID s2_q3_b Don't wait to be told.] # action
    Narrator: You are a full second early. In thirty years it is the only thing that has ever caught her by surprise.
* [ID s2_q3_c $price_1 Lay a finger on her lips. "My turn. Breathe in."] # action
    Narrator: Nobody has ever said it to her. She breathes in, and forgets that there's another half.
    Player: Lovely. And out.
    NPC: I always do this bit. I don't know where to LOOK when it's me. # emotion=surprised
    Player: At me. And closer.
    NPC: So that's what I'm like. Oh, I'm GOOD. # emotion=flirty
    Narrator: You kiss her. One of her hands goes up to conduct, and forgets why.
- Narrator: Then she puts her head back and howls with joy, as she has three thousand times, and {place == "water":two tugs answer|the saxophone joins in}.
NPC: Fourteen minutes past eight! It's HERE! Oh, look at it! It's GORGEOUS! # emotion=happy
Player: What is it?
NPC: Far too early to say! They all look like this at first! # emotion=happy
Narrator: She wraps you in her coat, pours you a tea from a flask and kisses you on the forehead. And then she picks up her bags.
NPC: Well DONE, both of us. You'll be fine now, my love. # emotion=smile
Narrator: She is back on the tram before the tea has cooled.
CMD # endCutscene # progressPoints=50
NPC: Home! I can still taste that kiss! I cried all the way up Mill Street, and a hockey team cried with me!
Player: Magda, I'm still here. I'm in your coat, holding a cup. You LEFT.
NPC: Well, of COURSE I left! It's out, it's lovely, you've had your tea! I'll look in on day three!
CMD # statusInactive=minutes:1
-> S03

=== S03 ===
CMD # statusOnline
NPC: Day THREE! How are we? Eating? Sleeping?
* [ID s3_q1_a I eat with one hand. The other one's up the sleeve of your coat.] # charEmoji=pleading_face
    NPC: That's BONDING! That's exactly what we like to see!
* [ID s3_q1_b I lie awake thinking about fourteen minutes past eight.] # charEmoji=flushed
    NPC: Perfectly normal! So do I! I set an ALARM for it!
- NPC: And how's the little one? Nice and warm? Does it settle?
Player: It settles when you write. When you stop, it makes a noise.
NPC: What sort of noise?
Player: A sort of "where's Magda?"
CMD # pause=3
NPC: That's not on my list.
NPC: I'm not meant to MISS people, my love! I weigh them and I write it down!
Player: Then have dinner with me.
NPC: Day five! I'll look in on day five, and again on day seven, and on day ten I sign you OFF!
Player: You do what?
NPC: There's a form! It's PINK! "Doing beautifully, no further visits"! Everyone has a little cry, I get a biscuit, and off I go to the next one!
* [ID s3_q2_a I don't want the next one to have you.] # charEmoji=pleading_face
    NPC: Nobody's ever said that. Not even over the GOOD biscuits.
* [ID s3_q2_b Is there a form for keeping you?] # charEmoji=sob
    NPC: I've never been asked for one. I don't know what COLOUR it would be.
- CMD # image=photo_2
NPC: That's me on a day after. Any of them. People ask me for the one with the van. # playerEmoji=(heart_eyes,choose_right_emoji)(coffee,choose_wrong_emoji)
* [ID s3_q3_a I'd like to sit next to that one.] # charEmoji=open_mouth
    NPC: On the SOFA? And do what?
    Player: Nothing.
    NPC: For how LONG?
* [ID s3_q3_b I like her best. What's she doing on Wednesday?] # charEmoji=open_mouth
    NPC: HER? The washing!
    Player: I'd come and watch.
    NPC: Of the WASHING?
- NPC: You're overtired, my love. Here, I do one of these for all my new ones, for the nights.
// Spoken: Deep breath, my love. Lovely. One sock off. And now the other. Oh, look at you go! And lie down. I have never seen anybody lie down so beautifully.
CMD # audio_message=magda_says_socks
NPC: There's a bit about SOCKS in it, and that's just for you. I leave the socks out for everyone else.
Player: Magda, what happens on day eleven?
CMD # pause=3
NPC: There's a day ELEVEN?
CMD # statusInactive=minutes:2
-> S04

=== S04 ===
CMD # statusOnline
NPC: Day ten! I'm in the café with your form! I've IRONED it!
NPC: It says three visits. I've made nine. I kept forgetting my flask.
Player: You've only got one flask, Magda. It lives here now.
CMD # image=photo_3
NPC: That was day SEVEN! I only looked in to check your breathing, I don't know how we ended up dancing! # playerEmoji=(heart_eyes,choose_right_emoji)(dancing,choose_wrong_emoji)
Player: Have you signed it?
NPC: I've got the pen on the paper. It won't come. I've told it it's doing beautifully.
NPC: I said "PUSH", and a man at the next table stood up.
* [ID s4_q1_a I'm two streets away. Don't push till I get there.] # charEmoji=joy
    NPC: That's my LINE, you cheeky thing!
* [ID s4_q1_b Put the pen down, my love. Where does it hurt?] # charEmoji=sob
    NPC: You said "my love". Nobody says it BACK.
- NPC: It's tomorrow. Tomorrow's a Wednesday.
NPC: I'm WONDERFUL on a Saturday night, with all the lights on. They won't let go of my hand. I've had to be cut out of a cardigan.
NPC: But I don't switch OFF, my love. I cheer at kettles. I clapped a woman for posting a letter.
NPC: My ex-husband used to say that nobody can eat cornflakes in front of a crowd. He lives with his brother now. They've got a very quiet kitchen.
NPC: So I go while people are still waving. Three thousand times. I'm ever so good at it.
* [ID s4_q2_a I've seen you with the lights on. I want to see you with the washing.] # charEmoji=flushed
    NPC: You do say FILTHY things.
* [ID s4_q2_b I've never had a crowd. I'd like that one.] # charEmoji=pleading_face
    NPC: It's only ME in it! It just sounds like more!
* [ID s4_q2_c $price_1 And who cheers for you?] # charEmoji=open_mouth
    NPC: For me? Nobody, my love. I'm the one with the watch. # fillBar=choose_paid_price_1
    Player: You got up this morning. You found BOTH shoes. You ironed a FORM.
    NPC: What are you doing?
    Player: You're doing BEAUTIFULLY, Magda! Look at you! You're sitting on that CHAIR!
    NPC: Oh. Oh, my love. Is that what it's like?
    NPC: No wonder they never let go.
- Player: Deep breath, Magda.
NPC: I'm breathing.
Player: Lovely. And
* [ID s4_q3_a STAY! Come home with me, and we'll see what's in a Wednesday.] # charEmoji=scream
    ~ day = "home"
    NPC: There's no FORM for that! I haven't got a TOOTHBRUSH!
    NPC: I'm coming! I'm at the door! I'm PUSHING! It says PULL!
* [ID s4_q3_b SIGN! Then you're off duty, and I can ask you out. Tomorrow at ten. I need a washing-up bowl.] # charEmoji=scream
    ~ day = "bowl"
    NPC: A washing-up BOWL? With ME? On PURPOSE?
    NPC: I've signed it! So now I've no reason to see you at all, and I'm coming ANYWAY!
- CMD # statusInactive=minutes:2
-> S05

=== S05 ===
CMD # statusOnline
{
- day == "home":
    NPC: Day eleven. Ten past six. I'm in your kitchen, in your dressing gown, and I'm typing so as not to wake you.
    NPC: You're ASLEEP! I looked in! You're doing it BEAUTIFULLY!
    NPC: I've put some toast in. I shan't say anything. It's only toast.
    CMD # pause=3
    NPC: COME on, my darlings! You can DO it! Nearly THERE!
    Player: Magda? Was that for the toast?
    NPC: BOTH slices! I howled! Somebody's banging on the ceiling!
- else:
    NPC: Day eleven. Ten to ten. I'm outside the shop with the bowls. I've brought nothing. No bag, no flask. I feel UNDRESSED!
    NPC: Is that you in the little green car? Are you PARKING?
    NPC: LEFT hand down! And BACK! And BREATHE!
    CMD # pause=3
    NPC: You're IN! In ONE! I howled! There's a man come out with a mop!
    Player: Magda, there was room for a bus.
    NPC: And you didn't let it put you OFF!
}
NPC: So that's me on a Wednesday. That's as quiet as it goes.
NPC: You can say, my love. People do. I'm ever so quick with my coat.
{
- day == "home":
    Player: I'm getting up now. I'm going to have some cornflakes.
    NPC: Right. Yes. I'll go and stand in the hall.
- else:
    Player: The café next door does breakfast. I'm going to have some cornflakes.
    NPC: Right. Yes. I'll wait out here, by the mops.
}
* [ID s5_q1_a You'll sit in the front row, where I can see you.] # charEmoji=sob
    NPC: The FRONT row?
* [ID s5_q1_b You'll do no such thing. I can't manage the first spoonful without you.] # charEmoji=sob
    NPC: You WANT me to?
- Player: Big spoon. Full to the top. Are you ready?
NPC: I'm READY! Chin up! And IN it goes! Oh, you're CHEWING! Oh, I can't SEE, I'm crying!
Player: So what did we have, in the end? Can you tell yet?
NPC: Let me have a proper look.
CMD # pause=3
NPC: It's raining a bit. You've got milk on your chin. Nobody's going anywhere.
NPC: Oh, my love.
NPC: It's a WEDNESDAY! # playerEmoji=(heart,choose_right_emoji)(tada,choose_wrong_emoji)
CMD # statusOffline
-> END
