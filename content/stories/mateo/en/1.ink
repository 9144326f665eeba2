// Third place
VAR player_name = ""
VAR character_name = ""
VAR character_name_short = ""
VAR knew = ""
VAR test = ""
VAR hide = ""
VAR do = ""
-> S01

=== S01 ===
CMD # statusOnline
NPC: Hello. I am a normal man.
NPC: I want to get that out of the way, because people say I look like Mateo Salcedo.
* [ID s1_q1_a The film star? You really do.] # charEmoji=eyes
    ~ knew = "yes"
    NPC: It's the jaw. It's a common jaw.
* [ID s1_q1_b Who?] # charEmoji=star_face
    ~ knew = "no"
    NPC: WHO.
    NPC: Oh, that's wonderful. Say it again. Captain Thunderhead? Five films? There's a cereal?
    NPC: Never mind. He's nobody.
- CMD # image=photo_1
NPC: Here I am at an ordinary beach, which I do not own. # playerEmoji=(heart_eyes,choose_right_emoji)(joy,choose_wrong_emoji)
NPC: He disappeared, you know. Eight months ago. Walked off the set of the sixth one to get a sandwich.
NPC: I imagine he's fine. I imagine he's renting a room over a launderette and learning about bins.
Player: And you're also called Mateo.
NPC: It's a common name. For the jaw.
NPC: Today I bought a leek. They make you do it yourself now, with a machine. It said I was an unexpected item.
NPC: I've never felt so seen.
* [ID s1_q2_a What does a loaf of bread cost, Mateo?] # charEmoji=face_with_raised_eyebrow
    ~ test = "bread"
    NPC: Forty?
    NPC: Four. Point four. It depends on the vintage.
* [ID s1_q2_b I believe you completely.] # charEmoji=wink
    ~ test = "play"
    NPC: Thank you. You're a very generous scene partner. Person.
* [ID s1_q2_c $price_1 I don't care who you look like. I like the leek man.] # charEmoji=flushed
    ~ test = "leek"
    NPC: Nobody has ever said that. # fillBar=choose_paid_price_1
    NPC: I'm going to need a moment, and there's no trailer to have it in.
- NPC: So here's my normal problem. My landlady has entered me in a competition.
NPC: It's at the Alhambra, on Saturday. The Ninth Annual Mateo Salcedo Lookalike Contest.
NPC: First prize is a ham. She has her heart set on it.
NPC: If I refuse, it looks suspicious. If I win, somebody will look closely.
Player: So you need to lose.
NPC: I need to come a dignified second. But I'm worried that I won't be able to hold it back.
NPC: There's a walk round, a question, and you have to do The Line.
NPC: You know. On the burning ship. He turns round, with the eyebrow.
// Spoken: The storm is not coming, my friend. The storm is here. And it has brought a sword.
CMD # audio_message=mateo_says_line
NPC: "The storm is not coming. The storm is HERE." I've heard he has had to say it at two funerals.
NPC: It doesn't even mean anything. I've heard he thinks about that at night.
NPC: How do I make myself less like him?
* [ID s1_q3_a Slouch. And wear a cardigan.] # charEmoji=joy
    ~ hide = "cardigan"
    NPC: A cardigan! I've seen those! It's like a jumper that has been in a fight.
* [ID s1_q3_b Do the wrong eyebrow.] # charEmoji=face_with_raised_eyebrow
    ~ hide = "brow"
    NPC: The LEFT? I don't know if it's connected. The right one is insured.
* [ID s1_q3_c Just be yourself.] # charEmoji=relaxed
    ~ hide = "self"
    NPC: Ha! Yes. Very good. Which is that?
    NPC: No, I'll try it. It's a bold choice.
- NPC: May I ask, as one member of the public to another. Why do you think he left?
* [ID s1_q4_a He was tired of being looked at.]
    NPC: That's close. I think it's more that they all looked just to the left of him, where the Captain was.
* [ID s1_q4_b Maybe it was a really good sandwich.] # charEmoji=joy
    NPC: It was egg. I heard.
    NPC: He ate it on a wall and nobody said "cut", so he kept going.
- NPC: They say he trained for the classics. That he was once a very promising Uncle Vanya.
NPC: And then he spent twelve years shouting at a tennis ball on a stick, and it was all for nothing, just noise and hats.
NPC: That's what they say. It's a sad story. I'm glad I am in leeks.
NPC: Come on Saturday. I'll try not to be too dazzling. # playerEmoji=(sunglasses,choose_right_emoji)(four_leaf_clover,choose_wrong_emoji)
CMD # statusInactive=minutes:2
-> S02

=== S02 ===
CMD # statusOnline
NPC: I came third.
Player: Third!
NPC: Out of nine.
NPC: I am in the park. I've been walking for some time.
CMD # image=photo_2
NPC: This is the face. Look at it. THIRD. # playerEmoji=(joy,choose_right_emoji)(hugging_face,choose_wrong_emoji)
{
- hide == "cardigan":
    NPC: I didn't even wear the cardigan. I panicked in the wings and gave it everything.
- hide == "brow":
    NPC: I didn't even do the wrong eyebrow. I panicked in the wings and gave it everything.
- hide == "self":
    NPC: I tried being myself for about four steps, and then I panicked and gave it everything.
}
NPC: I have the judges' card. "Good hair. Too short. Lacks his warmth."
NPC: "Doesn't seem to have seen the films."
NPC: Second was a woman.
* [ID s2_q1_a To be fair, she was very good.] # charEmoji=joy
    NPC: She was EXTRAORDINARY. That's not the point.
* [ID s2_q1_b You wanted to lose.] # charEmoji=smirk
    NPC: I wanted to LET them win. It's a completely different feeling.
- NPC: All right. I'm going to tell you something, and you must try to be astonished.
NPC: I am Mateo Salcedo.
* [ID s2_q2_a No! The leek man?!] # charEmoji=scream
    NPC: Thank you. A little big, but it'll play at the back.
* [ID s2_q2_b I know, love.] # charEmoji=hugging_face
    NPC: Since when? Was it the bread?
- NPC: And I've been beaten at it by a bus driver named Norman.
NPC: He's fifty. He is bald. He wears a wig his wife made. He looks like me the way a drawing of a horse by a child looks like a horse.
NPC: And he turned round and did The Line, and the hair stood up on my arms.
NPC: The whole room said it with him. People were holding hands.
NPC: I've said it four thousand times and I never once got that.
Player: Did you talk to him?
NPC: He talked to me. He came over with the ham, to console me. He said I had potential.
NPC: He said, "Your trouble is, you say it like you're embarrassed. You think it's about the storm."
NPC: I said, what is it about, then? I really wanted to know. I asked the writer once and he said it was about ten o'clock and he wanted to go home.
NPC: Norman said, "It's what you say when you've been dreading something and it's finally come. And you find you're still stood up."
NPC: He said it to himself every morning for a year, when his wife was ill. In the hospital car park.
NPC: She's fine now. She made the wig.
* [ID s2_q3_a So it wasn't just noise and hats.] # charEmoji=pleading_face
    NPC: It was when I did it. Somebody went and put a meaning in afterwards, without asking me.
* [ID s2_q3_b How did that feel?]
    NPC: Like finding that people have been living in a house I thought was only a front.
* [ID s2_q3_c $price_1 You gave him that, even if you didn't know. Take the credit.] # charEmoji=heart
    NPC: I've had a shelf of awards and that's the first one I want to keep. # fillBar=choose_paid_price_1
- NPC: They all had one, you know. All eight. The woman left a bad marriage on it.
NPC: He does the children's ward on Sundays, in the costume. He's done it for nine years. I went once, for twenty minutes, with a photographer.
NPC: And they're worried about me. That's what I can't bear. They had a minute's silence for my wellbeing.
NPC: I stood there with my rosette, and took part.
Player: What are you going to do?
NPC: Norman's asked me to their social on Friday. He thinks that with work I could get to second.
NPC: I could tell them. It might be a nice surprise. Or it might be like meeting the man inside the pantomime horse.
* [ID s2_q4_a Tell them. They deserve to know you're all right.] # charEmoji=fitness
    ~ do = "tell"
    NPC: With my own eyebrow. Yes.
* [ID s2_q4_b Don't. Go as third place, and learn from Norman.] # charEmoji=blub
    ~ do = "learn"
    NPC: Study the role. Under the leading interpreter.
    NPC: That's the first job I have wanted in years.
- NPC: Will you come? I need one person there who's looking at the right spot. # playerEmoji=(heart,choose_right_emoji)(pray,choose_wrong_emoji)
CMD # statusInactive=minutes:5
-> S03

=== S03 ===
CMD # statusOnline
CMD # image=photo_3
NPC: Too much? It's the only suit I ran away in. # playerEmoji=(heart_eyes,choose_right_emoji)(star_face,choose_wrong_emoji)
NPC: They've got the stage of the Alhambra till ten. There is a buffet. It's mostly the ham.
Player: I'm at the stage door.
-> MATEO_THE_SOCIAL

=== MATEO_THE_SOCIAL ===
CMD # startCutscene # cutscene_id=mateo_the_social
CMD # changeBG=theatre # duration=1
CMD # showNPC # emotion=smile
Narrator: Eight Captain Thunderheads are standing round a trestle table with paper plates. The ninth is hiding behind a curtain.
NPC: There you are. Look at me a moment. Yes. That's the spot. Thank you. # emotion=smile
Narrator: A bald man with a wig in his pocket claps his hands. "Right. Third Place is going to have another go. Be supportive."
NPC: I've done a premiere with a fever, and I have never been this frightened. # emotion=sad
* [ID s3_q1_a What have you been dreading? Say it to that.]
    NPC: That there's nobody in here. That he got it all. # emotion=sad
    NPC: Oh. I see. Yes, that would do it. # emotion=smile
* [ID s3_q1_b Forget the eyebrow.]
    NPC: It goes up by itself. I'll have to hold it. No. All right. Nothing but the words. # emotion=surprised
* [ID s3_q1_c $price_1 Straighten his collar. "Go on, leek man."] # action
    NPC: That's the best billing I ever had. # emotion=flirty
- Narrator: He walks to the middle of the stage and stands with his back to them. He stays there rather a long time. He turns round like someone getting out of a car.
NPC: The storm is not coming. # emotion=sad
NPC: The storm is here. # emotion=smile
Narrator: He says it quite quietly. Nobody moves. A slice of ham slides off a plate.
Narrator: "There you go," says Norman, wiping his eyes. "That's a second, that is."
{
- do == "tell":
    NPC: Norman, everyone, I have to tell you. I'm him. I'm really him. And I'm all right. I wasn't, but I am. # emotion=smile
    Narrator: There is a kindly pause. "We all feel like that sometimes, love," says the woman who came second.
    NPC: No, but I have a passport. Look. That's my insured eyebrow. # emotion=surprised
    Narrator: It goes from hand to hand. Norman reads it twice. "Well," he says at last, "the marks stand."
- do == "learn":
    NPC: Second! Do you mean it? I'd like to come on Sundays, if you need someone to carry the sword. # emotion=happy
    Narrator: "You'd start as a henchman," says Norman. Later, at the urn, he speaks to you without moving his lips.
    Narrator: "We've all known since he walked in. He looked like he needed to come third for a bit. Don't tell him."
    NPC: What was that? Was it about me? Did he say I had warmth? # emotion=smile
}
Narrator: Somebody puts on the theme tune. Nine captains and a landlady begin to dance.
NPC: I know seven kinds of sword fight and one waltz. I've only ever done it with a tennis ball. # emotion=flirty
* [ID s3_q2_a Let him lead.] # action
    NPC: You move so much more than the stick did. # emotion=happy
* [ID s3_q2_b Lead.] # action
    NPC: Oh, a supporting role. I hear that's where the good work is. # emotion=happy
* [ID s3_q2_c $price_2 Dip him, like on the poster.] # action
    NPC: So that's what it's like from underneath. No wonder they all married him. # emotion=flirty
- CMD # endCutscene # progressPoints=50
NPC: I've rung the studio. They were very nice, once the screaming stopped.
NPC: I'll finish the sixth one. I know how to play him now. Norman's coming as a consultant, he's asked for a parking space.
NPC: Then Uncle Vanya, over the launderette, forty seats. And Sundays on the ward.
{
- do == "tell":
    NPC: They've made me Honorary President, but I'm barred from competing. It was felt that I'd only get hurt.
- do == "learn":
    NPC: They still have no idea, you know. I really am a very good actor.
}
NPC: I'm keeping the room. I've only just got the hang of the bins. # playerEmoji=(clapping_hands,choose_right_emoji)(heart,choose_wrong_emoji)
{
- knew == "no":
    NPC: You said "Who?", that first night. I've had it engraved on something.
- knew == "yes":
    NPC: You spotted the jaw the first night and let me go on about leeks. That was the kindest review I ever had.
}
{
- test == "bread":
    NPC: A loaf is two twenty, by the way. I go in and check most days.
}
NPC: Now. There's a premiere in the spring, with a carpet. But there's also tomorrow, with a bus.
* [ID s3_q3_a The bus. Top deck, front seat.] # charEmoji=heart
    NPC: There's an UPSTAIRS?
* [ID s3_q3_b Both. I look good on a carpet.] # charEmoji=sunglasses
    NPC: They'll ask who you're with. Say the man who came third.
- NPC: Come for supper first. I am cooking.
Player: Is it the leek?
NPC: It's been in the fridge for three weeks. I didn't know you had to do something to it.
NPC: The soup is not coming, {player_name}. The soup is here.
CMD # statusOffline
-> END
