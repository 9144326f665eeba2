// The easy room
VAR player_name = ""
VAR character_name = ""
VAR character_name_short = ""
VAR spot = ""
VAR way = ""
VAR team = ""
VAR key = ""
VAR lamp = ""
-> S01

=== S01 ===
CMD # statusOnline
NPC: Hello there, stranger!
NPC: Everything's completely fine.
NPC: Lovely evening, isn't it?
NPC: Perfectly normal here.
* [ID s1_q1_a Your first letters spell HELP.] # charEmoji=star_face
    ~ spot = "yes"
    NPC: OH you're good. Oh, I'm keeping you.
* [ID s1_q1_b Glad to hear it!] # charEmoji=person_facepalming
    ~ spot = "no"
    NPC: First letters, {player_name}. Read down.
    NPC: It's fine. Nobody gets it. My last cry for help was mistaken for a limerick.
- NPC: I'm Chloe. I design escape rooms.
CMD # image=photo_1
NPC: Taken earlier, when I was free. # playerEmoji=(joy,choose_right_emoji)(open_mouth,choose_wrong_emoji)
NPC: I'm locked in one.
Player: One of yours?
NPC: The Widow's Parlour. My best. Nine per cent escape rate, one divorce.
NPC: I came in to change a bulb and the door clicked. And somebody has swapped ALL my puzzles.
* [ID s1_q2_a Shall I call someone?] # charEmoji=sos_sign
    NPC: No!! There's a fire exit, it's right there, it's the law.
    NPC: But I'd know.
* [ID s1_q2_b Isn't there a fire exit?] # charEmoji=smirk
    NPC: There is a fire exit in the sense that there's a back page to a crossword.
* [ID s1_q2_c $price_1 Locked in with you sounds like a decent evening.] # charEmoji=flushed
    ~ lamp = "yes"
    NPC: That's either a compliment or an anagram. I've checked. It's a compliment. # fillBar=choose_paid_price_1
    NPC: There's a brass lamp in here that only lights if two people hold hands.
    NPC: I had to test it with a glove full of custard.
    Player: I could stand in for the custard.
    NPC: You'd be SO much better. You've got bones.
    NPC: That's you down for the lamp, then. I'm letting the custard go.
- NPC: Three locks, and a fire exit I'm not speaking to. I've been on the first lock for two hours and it's the most fiendish thing I've ever seen.
NPC: It's a box with a four-digit dial. There's a sticky note on it.
NPC: The note says: "The code is 1234."
Player: Have you tried 1234?
NPC: Please.
NPC: I've tried it as a date, a map reference and a hymn number. I've held it over a candle.
NPC: Listen to how it sounds out loud. There's something in the rhythm.
// Spoken: The code is, one two three four. The code, is one. Two three four. You hear it? Whoever wrote this is a monster.
CMD # audio_message=chloe_says_code
NPC: It's the word "is" that bothers me.
* [ID s1_q3_a Chloe. Try 1234.]
    ~ way = "blunt"
    NPC: I'm going to, but only to eliminate it.
* [ID s1_q3_b What if it's a double bluff, and it's 1234?] # charEmoji=blub
    ~ way = "sly"
    NPC: Oh, that's DISGUSTING. That's so elegant.
- CMD # pause=2
NPC: It opened.
NPC: I feel like I've been slapped with a warm flannel.
NPC: Inside there's a cheese sandwich and another note. "You will have skipped dinner."
NPC: How did they KNOW. What does it MEAN. # playerEmoji=(food,choose_right_emoji)(sceptical,choose_wrong_emoji)
Player: It means eat the sandwich.
NPC: You have a very unusual mind.
NPC: It's got the crusts off. I don't tell people about the crusts.
NPC: So we're dealing with a genius who has studied me for years.
* [ID s1_q4_a Any enemies?] # charEmoji=eyes
    NPC: Ninety-one per cent of my customers.
* [ID s1_q4_b Or someone who likes you.] # charEmoji=relaxed
    NPC: Then why would they lock me in a room?
    NPC: Actually no, that's exactly what I'd do.
- NPC: I need a name for you, for the leaderboard. Every team has one.
* [ID s1_q5_a The Voice of Reason.]
    ~ team = "reason"
    NPC: Sinister. I like it.
* [ID s1_q5_b Team Sandwich.] # charEmoji=joy
    ~ team = "sandwich"
    NPC: It's going on in permanent marker.
- NPC: Give me a minute. I'm going to eat this and check it for microfilm.
CMD # statusInactive=minutes:1
-> S02

=== S02 ===
CMD # statusOnline
NPC: No microfilm. Good pickle.
NPC: Lock two is the wardrobe. The note says "The key is under the mat."
NPC: So I've taken the clock apart.
Player: Why the clock?
NPC: MAT. Minutes And Time. Keep up.
NPC: Also "mat" backwards is a Scottish hat, so I've searched the hats.
* [ID s2_q1_a Is there a mat?] # charEmoji=face_with_raised_eyebrow
    NPC: There's a thing on the floor that says WELCOME.
    NPC: It's new, now you mention it.
* [ID s2_q1_b Good thinking. Now humour me and lift the mat.] # charEmoji=wink
    NPC: You're managing me. I can feel it. It's quite nice.
- NPC: Key.
NPC: This person is running rings round me.
NPC: Can I tell you why it stings? I'm never stuck. It's my whole thing.
NPC: When I was seven my parents stopped talking and started leaving remarks about.
NPC: "Somebody's moved the scissors" meant about nine different things. I got so I could read all nine.
NPC: I was the only one in the house who knew what was going on.
* [ID s2_q2_a That's a lot of work for a seven-year-old.] # charEmoji=pleading_face
    NPC: I had a notebook. It had a pony on it and a section called Motives.
* [ID s2_q2_b And did anyone ever just mean the scissors?]
    NPC: Once. I was up all night.
- NPC: So I don't really believe in things that say what they are.
NPC: It's like a step that isn't there. It's rude.
Player: What's in the wardrobe?
NPC: Coat. Yellow. Mine, I lost it two years ago.
CMD # image=photo_2
NPC: That's it in happier times. I loved that coat. It has eleven pockets and I've only found ten. # playerEmoji=(heart_eyes,choose_right_emoji)(face_with_monocle,choose_wrong_emoji)
NPC: It's been dry-cleaned. The button's been sewn back on.
NPC: Note says "You left this at mine."
NPC: At mine. M-I-N-E. A pit? An explosive?
* [ID s2_q3_a Whose place did you leave it at?] # charEmoji=face_with_monocle
    NPC: I go to a lot of places.
    NPC: Two. I go to two places, and I stopped going to one.
* [ID s2_q3_b You already know who this is.] # charEmoji=eyes
    NPC: I know nothing. I'm a simple woman in a locked parlour.
* [ID s2_q3_c $price_1 Tell me or don't. I'm staying either way.] # charEmoji=heart
    NPC: What's the catch? I've read it backwards and everything. # fillBar=choose_paid_price_1
    NPC: There isn't one, is there. You people are everywhere tonight.
    NPC: Here's something for nothing, then. I'm told I whistle when I've stopped working things out. I've never caught myself at it.
    Player: Are you doing it now?
    NPC: I WAS. Then I listened.
- NPC: There's one person who knew about the crusts.
NPC: But it can't be her, because she hates me and she's terrible at puzzles.
NPC: She once got stuck in our own toilet. It was a push.
Player: "Our"?
NPC: Oh look, the last lock!
CMD # image=key_and_padlock
NPC: Now THAT'S a lock. That's an Adler. Hand-made, they're supposed to be unpickable.
NPC: I've got a hairpin in it already.
* [ID s2_q4_a There's a key hanging right next to it.] # charEmoji=person_facepalming
    ~ key = "told"
    NPC: On a red ribbon. With a bow. How stupid do they think I am?
* [ID s2_q4_b Take your time with the hairpin.] # charEmoji=popcorn
    ~ key = "waited"
    NPC: Thank you. Finally some respect for the craft.
    NPC: I can feel you looking at something to the right of the lock.
- NPC: I'm going in. No talking. I need to hear the pins.
CMD # statusInactive=minutes:3
-> S03

=== S03 ===
CMD # statusOnline
NPC: I've broken four hairpins and my hair's come down.
NPC: I've been sitting on the floor looking at the key for a while.
NPC: The thing is, if it's just the key, then it's just open. And then I have to read what's on the other side.
NPC: Would you come? Street door's on the latch. 14 Glover's Yard.
NPC: That's the real address. I haven't even scrambled it. That's how bad things are.
Player: On my way.
-> CHLOE_PARLOUR

=== CHLOE_PARLOUR ===
CMD # startCutscene # cutscene_id=chloe_parlour
CMD # changeBG=living_room # duration=1
CMD # showNPC # emotion=sad
Narrator: You come in by the fire exit, which is wide open. The parlour has been searched so thoroughly that it is tidy.
NPC: You used the fire exit. You just walked in through it. Like a person. # emotion=surprised
{
- team == "reason":
    NPC: The Voice of Reason. You're less sinister than I pictured. # emotion=smile
- team == "sandwich":
    NPC: Team Sandwich. I saved you a corner. It's been checked. # emotion=smile
}
Narrator: She is wearing the yellow coat and sitting among the parts of a clock.
NPC: Her name's Bea. We started this place together. I did the puzzles and she did the people. # emotion=sad
NPC: She'd go in when a team was crying and say, "It's in the teapot, love." I thought it was vandalism. # emotion=sad
NPC: Two years ago she got offered a job at the aquarium. And I asked her to stay, and she went. # emotion=sad
Player: You asked her?
NPC: In writing! Very clearly! # emotion=surprised
* [ID s3_q1_a How clearly, Chloe?]
    NPC: Clearly for me. # emotion=sad
* [ID s3_q1_b That must have hurt.]
    NPC: I built the Widow's Parlour that winter. People say they can tell. # emotion=sad
- Narrator: She takes the key off its ribbon and holds it as if it might go off.
NPC: What if it says something awful, and there's no second meaning? # emotion=sad
* [ID s3_q2_a Then you'll know, and I'll be here.]
    NPC: That's two plain statements in a row. You should come with a warning. # emotion=smile
* [ID s3_q2_b Then we'll eat the rest of the sandwich.]
    NPC: That's not a bad contingency. # emotion=happy
* [ID s3_q2_c $price_1 Put your hand over hers and turn it together.] # action
    Narrator: Neither of you turns it. The key gets warm. Very quietly, without noticing, she has begun to whistle.
    NPC: There's a list behind the wallpaper here. "People I was sorry to let out." It's Bea, and a dog called Trevor. # emotion=smile
    Narrator: She looks at the wallpaper, and then at you. There is plenty of room under Trevor.
    NPC: We could turn it now. There's no hurry. I've never said that in this building. # emotion=flirty
- Narrator: The padlock opens like a sigh. Behind the door is the corridor, and on the floor, a postcard of an octopus.
NPC: "Dear Chloe. I made you a room. I hope it wasn't too hard." # emotion=surprised
NPC: "I am in the café on Mill Street on Thursdays at three. I would like to see you. Bea." # emotion=sad
Narrator: She turns it over. She holds it to the light. She smells it.
NPC: It's the hardest one yet. # emotion=surprised
Player: I don't think it's a puzzle.
NPC: That's what makes it so good. # emotion=happy
{
- lamp == "yes":
    Narrator: On the way out she takes your hand and puts her other one on the brass lamp. It comes on at once. The custard took four minutes.
- else:
    Narrator: On the way out she puts out the lamps, one after another. At the last of them she looks round at you, and leaves it on.
}
Narrator: She writes your time on the leaderboard. Five hours, fifty minutes. It is the worst in the history of the building.
NPC: Last place. I've never been last with anybody. You can see everybody from here. # emotion=flirty
CMD # endCutscene # progressPoints=50
NPC: Thanks for coming round tonight.
NPC: Honestly.
NPC: Annoying as you were.
NPC: Nobody else would have stayed.
NPC: Knowing me.
NPC: So. # playerEmoji=(heart,choose_right_emoji)(face_with_monocle,choose_wrong_emoji)
* [ID s3_q3_a You said it AND spelled it.] # charEmoji=blush
    NPC: Belt and braces.
* [ID s3_q3_b You're welcome.] # charEmoji=relaxed
    NPC: Is that a mat reference? No. Sorry. Goodnight.
-
{
- spot == "yes":
    NPC: Your score card! Spotting HELP: four seconds, house record. I felt it in my knees.
- spot == "no":
    NPC: Your score card! Spotting HELP: nil. Helping anyway: I haven't got a box for that.
}
{
- key == "told":
    NPC: Pointing out keys: one, minus one for being right.
- key == "waited":
    NPC: Letting me do the hairpins: bonus star.
}
{
- way == "sly":
    NPC: Inventing a double bluff to trick me into the truth: disqualified, with admiration.
}
NPC: Now. "Thursdays at three." Three WHAT.
CMD # statusOffline
-> END
