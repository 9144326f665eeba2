// The ladle
VAR player_name = ""
VAR character_name = ""
VAR character_name_short = ""
VAR warn = ""
VAR bear = ""
VAR spot = ""
-> S04

=== S04 ===
CMD # statusOnline
NPC: Number two is a ladle.
NPC: I can hear you being disappointed. It is a very good ladle.
NPC: Silver, 1790, with a handle like a swan's neck. I took it from a house on Linden Park during a funeral tea.
Player: A funeral, Viktor?
NPC: I was young, and it was just lying there in the soup.
NPC: Having learned from the owl, I have this time made enquiries about the people.
NPC: I wish I had not.
NPC: It belonged to a Mrs Bellweather, the deceased. She left two daughters, Constance and Joy.
NPC: Each believes that the other took it.
NPC: They have not spoken for twelve years.
* [ID s4_q1_a Over a ladle?] # charEmoji=open_mouth
    NPC: It is never over a ladle. But a ladle gives one something to hold.
* [ID s4_q1_b Oh, this is much worse than the owl.] # charEmoji=grimacing
    NPC: The owl had a sponsor.
- NPC: They both still live in the house. Neither would give way. There is a line of tape down the hall.
NPC: Constance has the kitchen and Joy has the stairs.
NPC: They communicate through a parrot.
Player: Through a parrot.
NPC: They say things near it, and it is carried across.
NPC: Now, I know what you'll say. Knock, confess, and so forth.
NPC: But consider. If it simply turned up, behind the sideboard, they would each see that they'd been wrong.
NPC: They would fall into one another's arms. And nobody would need to hear me attempt that word.
* [ID s4_q2_a It'll backfire. Knock.]
    ~ warn = "yes"
    NPC: Your objection is noted, and admired, and I've already oiled the window.
* [ID s4_q2_b It might work, actually.] # charEmoji=sceptical
    ~ warn = "no"
    NPC: You see? You have a criminal's optimism. It's very becoming.
* [ID s4_q2_c $price_1 You just want me to see you in the black roll-neck.] # charEmoji=fire
    ~ warn = "flirt"
    NPC: It had not crossed my mind. # fillBar=choose_paid_price_1
    NPC: It is cashmere. It's at the cleaner's, being made ready to have not crossed my mind.
    Player: And what does one wear with it?
    NPC: Gloves. One takes them off a finger at a time, in front of the lock, so as to feel it give.
    NPC: I could do your front door in eleven seconds. I should want to take the whole evening.
- NPC: I have been practising, in any case. Dorothy has me in on Mondays.
NPC: I stand in room twelve and she says "Well?" and I say something with "unfortunate" in it.
// Spoken: I am so. I am extremely. I am sorely tempted to say. I am a sorrel. No. That is a herb. Good evening.
CMD # audio_message=viktor_says_practice
NPC: Last week I got as far as "sorbet". # playerEmoji=(joy,choose_right_emoji)(clapping_hands,choose_wrong_emoji)
Player: Why is it so hard?
NPC: Because it's the one thing that doesn't work unless the other person lets it.
NPC: A lock I can do by myself.
NPC: You hand the thing over and stand there, and they may simply not want it. I can't think how people bear it.
* [ID s4_q3_a Badly, mostly. Then they feel better.] # charEmoji=relaxed
    ~ bear = "true"
    NPC: It sounds like sea bathing.
* [ID s4_q3_b Try a small one on me. You took my watch.] # charEmoji=watch
    ~ bear = "watch"
    NPC: That was a reflex, and I gave it back wound.
    NPC: I am s
    NPC: No. But you saw the s.
- NPC: Tonight, then. You are in the park with a view of the front. If a light comes on, ring me once.
NPC: Where shall I leave it? It must be somewhere that neither could be blamed for.
* [ID s4_q4_a Behind the sideboard.]
    ~ spot = "board"
    NPC: The traditional choice. I shall bring twelve years of fluff. I keep some.
* [ID s4_q4_b Exactly on the tape.] # charEmoji=blub
    ~ spot = "tape"
    NPC: Neutral territory. You should have been a diplomat.
- NPC: In and out in six minutes. By breakfast they'll be sharing an egg. # playerEmoji=(four_leaf_clover,choose_right_emoji)(grimacing,choose_wrong_emoji)
CMD # statusInactive=minutes:5
-> S05

=== S05 ===
CMD # statusOnline
NPC: I wonder if I might telephone. I shall have to speak rather low.
Player: Where are you?
-> VIKTOR_PANTRY

=== VIKTOR_PANTRY ===
CMD # startCutscene # cutscene_id=viktor_pantry # type=cutscene_call_start
CMD # changeBG=living_room # duration=1
CMD # showNPC # emotion=surprised
Narrator: Darkness, and a slice of lamplit sitting room. He appears to be looking out through the slats of a cupboard.
NPC: Good evening. I am in with the board games. It has been forty minutes. # emotion=smile
Player: What happened?
NPC: The parrot. It said, "Who's that, then?" And I have been well brought up, so I told it. # emotion=sad
{
- spot == "board":
    NPC: They both came down and found the ladle. The sideboard, it turns out, is on Joy's side. # emotion=sad
- spot == "tape":
    NPC: They both came down and found the ladle. On the tape. With the handle, it turns out, toward Joy. # emotion=sad
}
NPC: Constance says it proves Joy had it all along. Joy says Constance planted it. # emotion=sad
Narrator: Beyond the slats, something made of china meets a wall.
NPC: That was a shepherdess. They're speaking, at least. It's the first time in twelve years. # emotion=surprised
* [ID s5_q1_a What are they saying?]
    NPC: Constance says she did all the nursing. Joy says she was never allowed to. There's a hatch behind me, wide open, and I'm still listening. # emotion=sad
* [ID s5_q1_b Can you get out?]
    NPC: Easily. There's a hatch behind the jigsaws. I have had it open for half an hour. # emotion=smile
- NPC: Oh, don't. Oh dear. Constance says, "Mother always let you serve." # emotion=sad
NPC: And Joy says, "Because you'd made it. I thought we were doing it together." # emotion=sad
Narrator: It has gone very quiet in the sitting room.
NPC: Constance says she will ring the agent in the morning and they can sell the house. Joy says, "Good." # emotion=sad
NPC: Neither of them has moved. They're both holding the ladle. # emotion=sad
Player: Viktor.
NPC: I know. I had thought I took a spoon. I seem to have taken twelve Christmases. # emotion=sad
* [ID s5_q2_a Open the door.]
    NPC: I've never opened one from this side. # emotion=surprised
* [ID s5_q2_b The hatch or the door. I won't tell you which.]
    NPC: That is the cruellest thing you have ever done. Thank you. # emotion=sad
* [ID s5_q2_c $price_1 Whatever they say, I'll be outside when you come out.]
    NPC: Nobody has ever waited for me outside. Not without a van. # emotion=smile
    Player: I've got chips. I'm saving you the crispy ones.
    NPC: With vinegar? # emotion=surprised
    Narrator: There is a small click behind the jigsaws. He has shut the hatch that he was going to leave by.
- Narrator: He straightens his collar. He puts you in his breast pocket, with the camera just clear. A box of dominoes falls out ahead of him.
NPC: Ladies. Forgive the hour. Neither of you took it. I did. I was the man who said he knew her from bridge. # emotion=smile
Narrator: Two small women in identical dressing gowns stare up at him.
NPC: You have each had a perfectly good sister this entire time. And I. # emotion=sad
NPC: I'm sorry. # emotion=sad
NPC: Oh. There it is. I'm sorry. I am so sorry. # emotion=surprised
Narrator: "Sorry," says the parrot, trying it. It has clearly never heard the word in this house.
Narrator: Then the ladle comes toward the camera at some speed, and the picture goes out.
CMD # endCutscene # type=cutscene_call_end # progressPoints=30
NPC: Forgive the end of our call. I am quite all right.
NPC: It was Constance. Joy held my arms. They worked together wonderfully.
NPC: I have been told to sit on the stairs while they decide about the police.
* [ID s5_q3_a I'm proud of you.] # charEmoji=heart
    NPC: I've a lump like a quail's egg and I have never felt so well dressed.
* [ID s5_q3_b Did they accept it?] # charEmoji=eyes
    NPC: Not in the least. It's just lying there on the carpet.
    NPC: And yet I don't seem to be carrying it any more.
- NPC: Go home, lookout. You'll take cold. # playerEmoji=(hugging_face,choose_right_emoji)(sleeping,choose_wrong_emoji)
CMD # statusInactive=minutes:8
-> S06

=== S06 ===
CMD # statusOnline
NPC: Sentence has been passed.
NPC: No police. They felt that prison would be too restful.
NPC: I am to come every Sunday for twelve years and do the jobs.
NPC: I began by taking up the tape. The floor's a different colour underneath. They stood and looked at it.
Player: Have they forgiven you?
NPC: Certainly not. It's the great shared interest of their lives.
NPC: They sit side by side and discuss my character while I do the gutters.
NPC: And afterwards there was this.
CMD # image=soup
NPC: Constance made it. Joy did the little boat, as she did when they were girls. Joy served.
NPC: I was given mine on the step. # playerEmoji=(yum,choose_right_emoji)(pleading_face,choose_wrong_emoji)
{
- warn == "yes":
    NPC: You told me it would backfire. You've been very good about not mentioning it. I can hear you not.
- warn == "no":
    NPC: We both thought it might work. I find it a comfort to have been a fool in company.
- warn == "flirt":
    NPC: The roll-neck did not survive the parrot. I hope you saw enough of it.
}
NPC: I went round to Dorothy directly and said it to her too. She said, "There you are," and gave me half a sandwich.
NPC: I can't stop now. I've said it to a bus conductor and a pigeon.
{
- bear == "watch":
    NPC: And I'm sorry about your watch. There. With all the letters.
- bear == "true":
    NPC: You were right, it is exactly like sea bathing. Ghastly, and then one wants a bun.
}
Player: So that leaves one.
NPC: Does it? I lose count.
NPC: I thought we might take a little holiday from the work. There's an exhibition of clocks.
* [ID s6_q1_a Viktor. What's number three?]
    NPC: You have a way of standing in front of the hatch.
* [ID s6_q1_b Clocks sound lovely. Whenever you're ready.] # charEmoji=relaxed
    NPC: Oh, don't be patient with me, I've no defence against it.
* [ID s6_q1_c $price_2 You don't have to be charming tonight. Just tell me.] # charEmoji=heart
    NPC: I'm not sure what's underneath. It may be a different colour, like the floor. # fillBar=choose_paid_price_2
    NPC: The manner isn't mine, you know. I took it from a head waiter in Ostend, when I was nineteen and hadn't eaten.
    NPC: I listened to him for a week through the kitchen door, and went off in it. He sounded like a man who was expected somewhere.
    Player: How did you talk before?
    NPC: Like our street. I said "ta".
    NPC: Ta, {player_name}. There. Nobody's had that out of me since Ostend. Number three, then.
- NPC: It's the first thing I ever took. It is worth about as much as a good lunch.
CMD # image=key_and_padlock
NPC: One of those. That's a later model. Mine has no key.
NPC: You may have seen the name on them. Adler, Key Street.
Player: Your father?
NPC: The finest locksmith in the country. He spent ten years on that design, in the evenings. All the evenings.
NPC: When it was done he hung it on the shop door, with a notice. A thousand to anyone who could open it.
NPC: The newspapers came. Professors came. It hung there a year, and he was going to be famous.
NPC: I was nineteen. It took me a night.
* [ID s6_q2_a You wanted to beat him.]
    NPC: That's what I have always said. It sounds so much better.
* [ID s6_q2_b You wanted him to look at you.] # charEmoji=pleading_face
    NPC: I had some idea that he would come down in the morning and say, "Who did this? I must meet him."
- NPC: And when it came open in my hand I saw what I'd done. Ten years.
NPC: So I couldn't leave it there, open. I put it in my pocket. And then I couldn't go in to breakfast.
NPC: The papers called it "Adler's Folly". The orders were cancelled. He went back to cutting spares.
NPC: That was twenty-four years ago. I have not been in to breakfast yet.
Player: Does he know it was you?
NPC: His son and his padlock vanished on the same night. He's not a detective, but he can count.
NPC: He is seventy-nine. The shop's still there. I walk past the end of the street about twice a day.
NPC: I have got into a royal yacht, {player_name}. I've been in and out of a bank inside a cello.
NPC: It has a doorbell. # playerEmoji=(broken_heart,choose_right_emoji)(hugging_face,choose_wrong_emoji)
CMD # statusOffline
-> END
