// Third place
VAR player_name = ""
VAR character_name = ""
VAR character_name_short = ""
VAR knew = ""
VAR bread = ""
VAR hide = ""
VAR do = ""
-> S01

=== S01 ===
CMD # statusOnline
NPC: FADE IN. A man of 34, ordinary, with an ordinary jaw, types a message.
NPC: MAN: Hello. I am a normal man.
* [ID s1_q1_a Why are you typing like a film script?] # charEmoji=face_with_raised_eyebrow
    NPC: (lightly) Is this not how it's done? It is all I have ever been sent.
* [ID s1_q1_b YOU: (suspicious) Hello, normal man.] # charEmoji=star_face
    NPC: He sits up. At last, somebody who can write.
- CMD # image=photo_1
NPC: EXT. A BEACH HE DOES NOT OWN. # playerEmoji=(heart_eyes,choose_right_emoji)(joy,choose_wrong_emoji)
NPC: He should mention that people say he looks like Mateo Salcedo.
* [ID s1_q2_a Captain Thunderhead? You really do.] # charEmoji=eyes
    ~ knew = "yes"
    NPC: (too fast) It's a common jaw.
* [ID s1_q2_b Who?] # charEmoji=star_face
    ~ knew = "no"
    NPC: CLOSE ON: joy.
    NPC: Five films? There's a cereal? No? Oh, say it again.
- NPC: Salcedo vanished, you know. Walked off the sixth one to get a sandwich. Nobody said "cut", so he kept going.
NPC: One imagines him in a rented room, learning about bins.
NPC: FLASHBACK: a supermarket, today. Our man buys a cauliflower. A machine calls him an unexpected item.
NPC: He has never felt so seen.
NPC: MONTAGE: he waits for a bus. He waits for a kettle. He stands at a door for some time, and then discovers the handle.
NPC: He is loving every minute, and has lost a stone.
* [ID s1_q3_a What does a loaf of bread cost?]
    ~ bread = "yes"
    NPC: MAN: Forty?
    NPC: Can we go again?
    NPC: MAN: It depends on the vintage.
* [ID s1_q3_b I believe every word.] # charEmoji=wink
    NPC: A generous scene partner. Person.
* [ID s1_q3_c $price_1 I don't care who he looks like. I like the cauliflower man.] # charEmoji=flushed
    NPC: He has no line here. He looks round for the girl with the script. # fillBar=choose_paid_price_1
    NPC: Salcedo had four thousand letters a week, one hears. The cauliflower man has never had one.
    Player: Dear cauliflower man. I think you're wonderful.
    NPC: He reads it standing up. Then he reads it to the cauliflower.
    NPC: INSERT, his reply, in his own hand, on the back of a receipt: "Dear {player_name}. Do you like soup?"
- NPC: THE PLOT. His landlady has entered him in a contest. Saturday, at the Alhambra.
NPC: The Annual Mateo Salcedo Lookalike Contest. First prize, a ham.
NPC: If he refuses, it is suspicious. If he wins, somebody looks closely.
Player: So you need to lose.
NPC: A dignified second. But he fears he will not be able to hold it back. One has to do The Line.
// Spoken: The storm is not coming, my friend. The storm is here. And it has brought a sword.
CMD # audio_message=mateo_says_line
NPC: "The storm is not coming. The storm is HERE." Captain Thunderhead, on a burning ship, with the eyebrow.
NPC: It means nothing. One hears that Salcedo has had to say it at two funerals.
NPC: He needs a director. Make him worse. Take one: he enters, and a wind from nowhere lifts his hair.
* [ID s1_q4_a Cut. Slouch. And wear a cardigan.] # charEmoji=joy
    ~ hide = "cardigan"
    NPC: Take two. He slouches. It is the slouch of a wounded panther. The cardigan sells out.
* [ID s1_q4_b Cut. Use the wrong eyebrow.] # charEmoji=face_with_raised_eyebrow
    ~ hide = "brow"
    NPC: Take two. The left one. It has never worked a day. It comes up trembling, like a foal. It is devastating.
- NPC: Again?
* [ID s1_q5_a Again. This time, just be yourself.] # charEmoji=relaxed
    NPC: Take three.
    CMD # pause=3
    NPC: He has been standing in the doorway for some time. Could he have a line reading?
* [ID s1_q5_b Again. Say it in the first person. "I".] # charEmoji=eyes
    NPC: Take three. He
    CMD # pause=3
    NPC: He would rather not. He does not do his own stunts.
- NPC: (brightly) We'll fix it on the day.
NPC: He goes to bed, and lies awake, dreading his own magnificence. FADE OUT. # playerEmoji=(sunglasses,choose_right_emoji)(four_leaf_clover,choose_wrong_emoji)
CMD # statusInactive=minutes:2
-> S02

=== S02 ===
CMD # statusOnline
NPC: SMASH CUT TO:
NPC: Third.
Player: Third!
NPC: Of nine. Second was a woman.
CMD # image=photo_2
NPC: EXT. PARK. This face. THIRD. # playerEmoji=(joy,choose_right_emoji)(hugging_face,choose_wrong_emoji)
{
- hide == "cardigan":
    NPC: He did not even wear the cardigan. He panicked in the wings and gave it everything.
- else:
    NPC: He did not even use the wrong eyebrow. He panicked in the wings and gave it everything.
}
NPC: INSERT, the judges' card: "Good hair. Too short. Lacks his warmth. Doesn't seem to have seen the films."
NPC: Now a twist, and you must try to be astonished. The man IS Mateo Salcedo.
* [ID s2_q1_a No! The cauliflower man?!] # charEmoji=scream
    NPC: A little big, but it will play at the back.
* [ID s2_q1_b I know, love.] # charEmoji=hugging_face
    NPC: (stricken) Since when? He was so careful about the beach.
- NPC: His agent once told him there was only one Mateo Salcedo. It turns out there are at least two better ones.
NPC: He has been composing a letter to the judges. It runs to six pages and is signed "A Wellwisher".
* [ID s2_q2_a Don't send it.] # charEmoji=person_facepalming
    NPC: He has already had a reply. They suggest he tries Captain Thunderhead's horse, where there is less competition.
* [ID s2_q2_b To be fair, she must have been very good.] # charEmoji=joy
    NPC: She was EXTRAORDINARY. That is not the point of the scene.
- Player: Who won?
NPC: ENTER THE WINNER. Norman, 50, bus driver. Bald. A wig his wife made.
NPC: He resembles our hero as a child's drawing resembles a horse.
NPC: And he turns round, and does The Line, and nine hundred people stop breathing. So does our hero.
NPC: LATER, BACKSTAGE. Norman comes over with the ham, to console him.
NPC: NORMAN: You've got potential. But you think it's about the storm.
NPC: MATEO: (who once asked the writer, and the writer didn't know) What is it about?
NPC: NORMAN: It's when you've been dreading a thing, and it's finally come, and you find you're still stood up.
NPC: NORMAN: I said it every morning for a year. In the hospital car park.
NPC: NORMAN: She's fine now. She made the wig.
* [ID s2_q3_a What did you say to him?]
    NPC: Nothing. It's a reaction shot. It's still going on.
* [ID s2_q3_b So it did mean something.] # charEmoji=pleading_face
    NPC: Not when HE did it. Somebody has been living in a house he thought was only a front.
* [ID s2_q3_c $price_1 You gave him that, even by accident. Take the credit.] # charEmoji=heart
    NPC: He has a shelf of awards. He moves them all along to make room for this. # fillBar=choose_paid_price_1
    NPC: (low) No interviewer has ever got this out of him. The break in his voice, on "here"? Hunger.
    NPC: They had been shooting since five. He could see the sandwiches.
    Player: So a sandwich got Norman through that year.
    NPC: And it was never even credited.
- NPC: MONTAGE. They all have a car park. The woman left a bad marriage on it. Number seven learned to swim.
NPC: Then a minute's silence, for poor missing Mateo, wherever he is. He takes part.
NPC: They have invited him to their Friday social. Norman thinks that with work he could make second.
NPC: There are two ways to shoot it. Director?
* [ID s2_q4_a Tell them who you are. They're worried about you.] # charEmoji=fitness
    ~ do = "tell"
    NPC: The unmasking. He has done it in three films, but there was always a mask.
* [ID s2_q4_b Stay third. Learn from Norman.] # charEmoji=blub
    ~ do = "learn"
    NPC: Study the role under its leading interpreter. It is the first job he has wanted in years.
- Player: And what have you been dreading?
NPC: That scene was cut.
* [ID s2_q5_a Then let's hear the deleted scene.] # charEmoji=relaxed
    NPC: INT. TRAILER. A man takes off a costume. He keeps taking it off. It is costume all the way down.
    NPC: It tested badly.
* [ID s2_q5_b All right. Save it for Friday.] # charEmoji=hugging_face
    NPC: A director who knows when to call lunch. He would work with you again.
- CMD # statusInactive=minutes:5
-> S03

=== S03 ===
CMD # statusOnline
NPC: INT. A RENTED ROOM. FRIDAY. He has packed a bag.
NPC: ALTERNATIVE ENDING: he goes out for another sandwich.
Player: Mateo.
NPC: It's only a draft. There's a ferry at seven. He grows his beard to the waist in Norway and is never beaten at anything again.
NPC: It's beautifully lit.
* [ID s3_q1_a It's a remake. You've done that one.] # charEmoji=face_with_raised_eyebrow
    NPC: (wounded) The critics did say he repeats himself.
* [ID s3_q1_b Who gets the cauliflower?] # charEmoji=pleading_face
    NPC: He looks at the cauliflower. The cauliflower looks at him.
    NPC: Damn it. Never work with vegetables.
- NPC: ENTER LANDLADY, without knocking. She has ironed his rosette.
NPC: LANDLADY: I told them you'd try harder this time. Don't show me up.
NPC: She has made him a sandwich for the bus. So there is no longer any reason to go out for one.
NPC: He puts down the bag.
Player: Stage door, ten minutes. Places, please.
NPC: He loves it when you talk like that.
-> MATEO_THE_SOCIAL

=== MATEO_THE_SOCIAL ===
CMD # startCutscene # cutscene_id=mateo_the_social
CMD # changeBG=theatre # duration=1
CMD # showNPC # emotion=smile
Narrator: Eight Captain Thunderheads stand round a trestle table with paper plates. The ninth is behind a curtain.
NPC: He sees you. He is glad. He is, in fact, about to be sick. # emotion=sad
Narrator: A bald man with a wig in his pocket claps his hands. "Third Place is having another go. Be supportive."
NPC: Any notes? # emotion=surprised
* [ID s3_q2_a No wind, no eyebrow. Say it to the thing you're dreading.]
    NPC: That there's nobody in here. Yes. That would do it. # emotion=sad
* [ID s3_q2_b You bought a cauliflower. Somebody did that. Send him on.]
    NPC: He has no training. He's never even been seen. All right. # emotion=surprised
* [ID s3_q2_c $price_1 Straighten his collar. "Action."] # action
    NPC: That is the best he has ever heard it said. # emotion=flirty
    NPC: Where will you be? He can only do it to one person. It has always been a cameraman called Steve. # emotion=surprised
    Player: By the ham.
    Narrator: He kisses your hand with a flourish, like the Captain. Then he thinks about it, and does it again without the flourish.
    NPC: That one was him. # emotion=smile
- Narrator: He walks to the middle of the stage and stands with his back to them. He turns round like someone getting out of a car.
NPC: The storm is not coming. # emotion=sad
NPC: The storm is here. # emotion=smile
Narrator: He says it quite quietly. A slice of ham slides off a plate.
NPC: And I'm still stood up. # emotion=surprised
Narrator: "That's not in it," says Norman, wiping his eyes. "But that's a second, that is."
{
- do == "tell":
    NPC: Norman, everyone. I'm him. I'm really him, and I'm all right. I wasn't, but I am. # emotion=smile
    Narrator: "We all feel like that sometimes, love," says the woman who came second.
    NPC: No, but I have a passport. # emotion=surprised
    Narrator: It goes from hand to hand. Norman reads it twice. "Well," he says at last, "the marks stand."
- else:
    NPC: Second! Do you mean it? I hear you do the children's ward on Sundays. I could carry the sword. # emotion=happy
    Narrator: "You'd start as a henchman," says Norman. "And we'd have to do something about that jaw. It's not right."
    NPC: I know. I've always thought so. # emotion=happy
}
Narrator: Somebody puts on the theme tune. Nine captains and a landlady begin to dance.
NPC: I know one waltz. I've only ever done it with a tennis ball on a stick. # emotion=flirty
* [ID s3_q3_a Let him lead.] # action
    NPC: You move so much more than the stick did. # emotion=happy
* [ID s3_q3_b Lead.] # action
    NPC: A supporting role. I hear that's where the good work is. # emotion=happy
* [ID s3_q3_c $price_2 Dip him, like on the poster.] # action
    NPC: So that's how it is from underneath. No wonder they all married him. # emotion=flirty
    Player: There's a kiss on the poster, too.
    NPC: On the poster that's a stunt man. I'd like to do this one myself. # emotion=flirty
    Narrator: He does it himself, upside down, and nobody calls "cut".
    Narrator: "Now that," says Norman to the landlady, "is a first."
- CMD # endCutscene # progressPoints=50
NPC: Hello. Thank you for finding me behind that curtain.
NPC: It's me. I'm trying it without the stage directions. It's very draughty.
NPC: I rang the studio. I'll finish the sixth one, now that I know what it's about.
{
- do == "tell":
    NPC: The club has made me President, but I'm barred from competing. They felt I'd only get hurt.
- else:
    NPC: Not on Sundays, though. On Sundays I'm Second Henchman. I get killed by a child at three.
}
{
- bread == "yes":
    NPC: A loaf is two twenty. I go in and check most days.
- knew == "no":
    NPC: I still think about "Who?" I'm hoping to find out.
- else:
    NPC: I'm keeping the room. I've only just got the hang of the bins.
}
NPC: I like you. I don't know how I'm saying that. There's nothing in brackets. # playerEmoji=(heart,choose_right_emoji)(clapping_hands,choose_wrong_emoji)
CMD # image=photo_3
NPC: This is me in the suit I ran away in. It can go to a premiere in spring or on a bus tomorrow.
* [ID s3_q4_a The bus. Top deck, front seat.] # charEmoji=heart
    NPC: There's an UPSTAIRS?
* [ID s3_q4_b Both. I look good on a carpet.] # charEmoji=sunglasses
    NPC: They'll ask who you're with. Say the man who came third.
- NPC: Supper first. I've found out you have to do something to a cauliflower.
NPC: The soup is not coming, {player_name}.
NPC: The soup is here.
CMD # statusOffline
-> END
