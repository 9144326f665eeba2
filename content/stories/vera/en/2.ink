// The other side
VAR player_name = ""
VAR character_name = ""
VAR character_name_short = ""
VAR plan = ""
VAR fear = ""
VAR read = ""
-> S04

=== S04 ===
CMD # statusOnline
NPC: I have been following Anton for three days.
NPC: It is very awkward. He keeps trying to get behind me.
NPC: On Tuesday we went round the bandstand fourteen times.
Player: Couldn't you just say hello?
NPC: We have never spoken. It would be like the moon dropping in on the tide.
NPC: Here is what I have. Sixty-eight. Widower. His country was reorganised and forgot to recall him.
NPC: He has an allotment. He goes to the bookshop on Fridays and stands in Poetry.
NPC: And he has, in a shed, forty-four box files marked with a small drawing of a fox.
* [ID s4_q1_a You're the fox?] # charEmoji=eyes
    NPC: I had hoped for a panther. But one doesn't choose.
* [ID s4_q1_b How do you know what's in his shed?] # charEmoji=face_with_raised_eyebrow
    NPC: I happened to be passing, on the roof.
- NPC: So. Three ways to get them. I should like your view, and shall then do as I think best.
NPC: One, burglary. Two, I become a Mrs Holloway from the Allotment Society and win his trust over eighteen months.
NPC: Three was suggested by a magazine. It's called "reaching out".
* [ID s4_q2_a Burglary. For old times' sake.] # charEmoji=smiling_imp
    ~ plan = "steal"
    NPC: You are a bad influence and I am proud of you.
    NPC: But he has put in a new padlock and left the key beside it. It's obviously a trap. It will have to be three.
* [ID s4_q2_b Reach out. As yourself.] # charEmoji=positive
    ~ plan = "ask"
    NPC: As whom?
    NPC: Yes, all right. The one off the van.
* [ID s4_q2_c I'd like to meet Mrs Holloway.] # charEmoji=joy
    ~ plan = "cover"
    NPC: She has a bad knee and strong views on slugs. I did her last night and I'm already fonder of her than of me.
    NPC: Which is, I suppose, the reason not to.
- NPC: I must leave him a signal. In our day it was a chalk mark on a postbox.
NPC: One line for "meet", two for "flee", a circle for "I have your dog".
Player: And what will you say when you meet?
NPC: I shall ask for my file.
NPC: He'll ask what I am offering. I have nothing he wants, except to know how I got out of the opera house in Graz.
NPC: It has been eating him for fourteen years.
* [ID s4_q3_a How did you?] # charEmoji=popcorn
    NPC: Second act. I went on as a villager and left with the village.
* [ID s4_q3_b Keep that. Offer him something real.] # charEmoji=relaxed
    NPC: That is the realest thing I have. I went on as a villager. I had a line. I said "Hark."
* [ID s4_q3_c $price_1 You could tell me over dinner. Slowly.] # charEmoji=wine_glass
    NPC: You are attempting to extract operational detail with candlelight. It is how I'd do it. # fillBar=choose_paid_price_1
    NPC: I should hold out until the cheese. Then you would have it: second act, I went on as a villager and left with the village.
    Player: And with the coffee?
    NPC: With the coffee you'd get what isn't in any file. I went back the next night and bought a ticket. I had to know how it ended.
    NPC: One would want two candles, and a kitchen one can leave by. I shouldn't need the kitchen.
- NPC: He and I had an understanding, you know. Nothing was ever said.
NPC: If it was raining I took the covered route. If he had a cough I stayed in.
NPC: Once in Antwerp he lost me, and I had to go back and walk past him again.
Player: That's practically a marriage.
NPC: It was a great deal more attentive.
NPC: When they retired me, I walked out of the building and looked in a shop window, and there was nobody behind me.
NPC: I stood there until it shut.
NPC: May I tell you something unprofessional?
NPC: I am a little afraid of what is in those boxes.
NPC: I know what I did. I don't know what I looked like doing it.
NPC: Suppose it is forty-four boxes of "Subject entered building."
* [ID s4_q4_a Nobody fills forty-four boxes with that.] # charEmoji=books
    ~ fear = "hope"
    NPC: You haven't met his ministry.
* [ID s4_q4_b Then we'll start a better file.] # charEmoji=heart
    ~ fear = "new"
    NPC: We. You do throw that word about.
    NPC: I don't say stop.
- NPC: Chalk is applied. One line. A child has already added legs to it.
NPC: Friday, in Poetry. I shall want you on the wire. # playerEmoji=(sunglasses,choose_right_emoji)(pray,choose_wrong_emoji)
CMD # statusInactive=minutes:5
-> S05

=== S05 ===
CMD # statusOnline
NPC: I am in the bookshop. He has been and gone. I should like to speak aloud, if you are somewhere private.
Player: I'm listening.
-> VERA_POETRY

=== VERA_POETRY ===
CMD # startCutscene # cutscene_id=vera_poetry # type=cutscene_call_start
CMD # changeBG=bookshop # duration=1
CMD # showNPC # emotion=surprised
Narrator: She is sitting on a library stool between two shelves. There is a box file on her knees, with a fox on it.
NPC: He has a high voice. Eleven years, and I'd always given him a baritone. # emotion=surprised
NPC: He said, "You have changed your hair." I said, "You haven't changed your shoes." Then we both had to look at an anthology. # emotion=smile
Player: Did you have to bargain?
NPC: He'd brought it with him. He has brought one every Friday since I moved here, in case. # emotion=sad
Narrator: She opens it. The pages are thin and typed to the very edges.
NPC: "Third of March. Subject passed the microfilm at 10:15." Quite wrong, it was 9:40. He missed it completely. # emotion=smile
NPC: "At 10:20 Subject stopped to watch a dog get into a fountain. Subject stayed for the whole thing." # emotion=surprised
NPC: "Ninth of June. When she believes herself alone, Subject walks on low walls." # emotion=surprised
* [ID s5_q1_a Do you?]
    NPC: I have no recollection of it. There's a diagram. # emotion=sad
* [ID s5_q1_b Keep reading.]
    NPC: I had intended to. I am only resting my face. # emotion=smile
- NPC: "Subject is being Ingrid today, and has ordered lemon. She does not like lemon. She does a small thing with her nose." # emotion=smile
NPC: "Subject cried at a brass band. No operational reason." # emotion=sad
NPC: "Subject's birthday, I believe. She has told nobody. She bought one pear and ate it on a bridge." # emotion=sad
Narrator: She turns over several pages rather fast.
NPC: He never caught me at anything, you know. Not once. He was the worst agent they had. # emotion=sad
NPC: He was looking at the wrong thing the whole time. # emotion=sad
* [ID s5_q2_a He was looking at you.]
    NPC: Yes. That's what I said. # emotion=sad
* [ID s5_q2_b Was he in love with you?]
    NPC: No. He adored his wife. He used to read her the reports. They thought of me as a sort of daughter who was always abroad. # emotion=smile
* [ID s5_q2_c $price_1 I'd have missed the microfilm too.]
    NPC: You would have missed the entire decade. I should have had to leave you notes. "Left here. Mind the step." # emotion=flirty
    Player: What would I have put down for today?
    NPC: "16:50. Subject telephones, to discuss a file. She could have typed it." # emotion=smile
    NPC: "It is this officer's belief that Subject wanted to hear a voice." # emotion=flirty
    Narrator: She looks straight at you for a moment, and then, with great attention, at a shelf.
- NPC: He has all five of them, you see, and he never once confused them with me. He puts them in inverted commas. # emotion=smile
NPC: "Dolores was very merry at the embassy. Subject was tired." # emotion=surprised
Player: He could tell the difference.
NPC: I didn't know there was one to tell. # emotion=sad
NPC: He once posted me a glove, as if I had dropped it. His wife knitted it, it turns out. I had never lost a glove. She thought I looked cold. # emotion=smile
Player: Vera, are you all right?
NPC: I am being asked to move by someone who wants the sonnets. # emotion=sad
NPC: I walk on walls. Fancy that. # emotion=happy
CMD # endCutscene # type=cutscene_call_end # progressPoints=30
NPC: Since our call I have been given the other forty-three. He brought them round in a wheelbarrow, under some leeks.
NPC: I shall read all night. Don't wait up.
* [ID s5_q3_a Send me the best bits.] # charEmoji=books
    ~ read = "share"
    NPC: You are not cleared for the best bits.
    NPC: I shall clear you.
* [ID s5_q3_b Read them alone first. They're yours.] # charEmoji=relaxed
    ~ read = "alone"
    NPC: Mine. I've never had a classified document that was about my nose.
-
{
- plan == "steal":
    NPC: I told him you'd advised burglary. He was so pleased. He said nobody young takes the trouble.
- plan == "ask":
    NPC: I reached out, as instructed. I shall be writing to that magazine. They ought to warn people.
- plan == "cover":
    NPC: Mrs Holloway sends her regards. She has gone to live with her sister.
}
NPC: I told him about Graz, for nothing. He had to sit down. He had applauded me. # playerEmoji=(joy,choose_right_emoji)(clapping_hands,choose_wrong_emoji)
CMD # statusInactive=minutes:8
-> S06

=== S06 ===
CMD # statusOnline
NPC: Box thirty-one. It is five in the morning.
{
- read == "share":
    NPC: A best bit, as promised. "Subject has been arguing with a swan for ten minutes. I believe the swan is in the right."
- read == "alone":
    NPC: I have read thirty alone, as you said. I find I keep looking up to tell you things.
}
NPC: I am compiling a list. Things the Subject likes, as distinct from her employees.
NPC: Pears. Brass bands. Being on top of a bus. The smell of a struck match.
NPC: Other people's washing, on lines. Very bad puns, if she thinks nobody saw her hear them.
Player: And coffee?
NPC: Box nineteen. Lisbon. The hotel had run out of everything and brought me hot milk with a spoonful of coffee in it, as for a child.
NPC: "Subject closed her eyes. I have never seen this before. I did not like to watch and studied the bus timetable."
NPC: So there it is. I toppled a minister, and I like babies' coffee. # playerEmoji=(coffee,choose_right_emoji)(joy,choose_wrong_emoji)
* [ID s6_q1_a Your secret is safe with me.] # charEmoji=speak_no_evil
    NPC: It had better be. I know where you keep your spare key.
* [ID s6_q1_b I'll learn to make it.] # charEmoji=heart
    NPC: It is milk, {player_name}. But I should like to watch you train.
- NPC: There are also things the Subject dislikes, which I had been putting up with on behalf of others.
NPC: Opera, except the villagers. Oysters. One particular swan. Being called mysterious.
NPC: It seems I have been eating oysters for two decades like a woman posting letters.
* [ID s6_q2_a What else is on the list?] # charEmoji=books
    NPC: "Subject is ticklish. Source, a tailor in Bern." You will forget that at once.
* [ID s6_q2_b I'll never call you mysterious.] # charEmoji=ok_hand_sign
    NPC: Thank you. It only ever meant that they'd stopped asking.
- NPC: Now the difficulty. There's always one, in the last box but thirteen.
NPC: The eighth of November, nine years ago. I was crossing a border with something in my hat.
NPC: It was the great coup of my career. Chapter twenty. The goat.
NPC: I have always put it down to genius.
NPC: "Subject is at the barrier. The papers are poor. The hat is obvious. I have only to lift my hand."
NPC: "Subject has a cold."
NPC: "Nothing to report."
Player: He let you go.
NPC: He caught me. The one time. And he put his hand in his pocket.
NPC: They docked his pension for it. It's why he has an allotment instead of a garden.
* [ID s6_q3_a So you were lucky as well as good.]
    NPC: I was not lucky. I was looked after. It's far more humiliating.
* [ID s6_q3_b Somebody cared about you, all that time.] # charEmoji=pleading_face
    NPC: While I was congratulating myself on needing no one.
    NPC: In a hat that was OBVIOUS.
* [ID s6_q3_c $price_2 I'm glad he did. I'd never have met you.] # charEmoji=heart
    NPC: No. I should be just getting out, with a good deal of embroidery. # fillBar=choose_paid_price_2
    NPC: I'll tell you what I did that night. It isn't in the book. I ordered champagne and two glasses, so that the waiter should think somebody was coming.
    NPC: I touched them together myself. I believe I said "To us."
    Player: I'd like to have the other glass.
    NPC: You have it. I put out two cups last night, and stood there wondering who for.
    NPC: It came to me in the middle of box thirty. I find I'm glad too.
-
// Spoken: I have been shot at twice, and I did not need to sit down either time. Subject has a cold. I have been sitting on the kitchen floor for an hour.
CMD # audio_message=vera_says_cold
NPC: And here is the joke. This is my proof. Stamped, dated, in triplicate.
NPC: I have only to send it to the Ministry and they must admit that I existed. There would be a medal. In a drawer, but a medal.
NPC: And his people would read page 4,106, and learn it was not incompetence.
NPC: They are not a forgiving department. They would take the allotment.
Player: What does Anton say?
NPC: He says, publish. He says it would be nice to have been read.
NPC: He has offered to do the index. # playerEmoji=(sob,choose_right_emoji)(pleading_face,choose_wrong_emoji)
{
- fear == "hope":
    NPC: You said nobody fills forty-four boxes with "Subject entered building". You might have warned me what they do fill them with.
- fear == "new":
    NPC: You said we would start a better file. I don't think there could be a better file. That's rather the trouble.
}
NPC: The publisher wants an answer by the opera on Saturday. She has taken a box, in order to corner me.
NPC: I have never had a decision of my own before. They were always sent over.
NPC: I am going out now. There's a low wall on Mill Street I want to look into.
CMD # statusOffline
-> END
