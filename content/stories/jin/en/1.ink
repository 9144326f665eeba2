// One envelope
VAR player_name = ""
VAR character_name = ""
VAR character_name_short = ""
VAR mina = ""
VAR pick = ""
-> S01

=== S01 ===
CMD # statusOnline
NPC: Ladies and gentlemen, a match! Don't type. Typing is for people with nothing up their sleeves.
NPC: Your phone will ring in three, two,
-> JIN_PICK_ONE

=== JIN_PICK_ONE ===
CMD # startCutscene # cutscene_id=jin_pick_one # type=cutscene_call_start
CMD # changeBG=cafe # duration=1
CMD # showNPC # emotion=flirty
Narrator: A café table, a pair of hands, and, some way behind them, a man.
NPC: We've never met, have we? Tell the audience. There's no audience. Name one: the moon, a key, a rose. # emotion=smile
* [ID s1_q1_a The moon.]
    Narrator: He lifts the sugar bowl. Under it is a sealed envelope. YOU WILL CHOOSE THE MOON.
* [ID s1_q1_b A key.]
    Narrator: He breaks open a bread roll. Inside is a sealed envelope. YOU WILL CHOOSE THE KEY.
* [ID s1_q1_c A rose.]
    Narrator: He taps a passing waiter, who sighs and hands over a sealed envelope. YOU WILL CHOOSE THE ROSE.
- NPC: Thank you! Thank you. Please, I'm only a miracle. # emotion=happy
Narrator: He bows. Two more envelopes slide out of his jacket and into the butter.
NPC: And that's all we have time for. # emotion=surprised
CMD # endCutscene # type=cutscene_call_end # progressPoints=50
NPC: That call never happened. Jin, six nights a week at the Alhambra. Look at this instead. I've even changed for it.
CMD # image=photo_1
NPC: Misdirection! # playerEmoji=(heart_eyes,choose_right_emoji)(crystal_ball,choose_wrong_emoji)
Player: There were three envelopes.
NPC: I could be thrown out of the Circle for this. We have a trapdoor for it.
NPC: It's called having outs. Three answers, three envelopes. You only ever see the one that's right.
NPC: Whatever you do, I meant you to! Two thousand shows and I have never been wrong. It's on the poster.
NPC: It works for everything. Ask me if I like olives.
Player: Do you like olives?
NPC: Do YOU?
* [ID s1_q2_a Love them.] # charEmoji=yum
    NPC: I knew it. I've a jar in the fridge with your name on.
* [ID s1_q2_b Can't stand them.] # charEmoji=nauseated_face
    NPC: I knew it. Vile things. I won't have them in the house.
- NPC: See? Soulmates. It never fails.
NPC: I've three tables booked for tonight, in case I meet somebody. I have two flats, slightly.
* [ID s1_q3_a But which do you actually like?] # charEmoji=face_with_raised_eyebrow
    NPC: What a filthy question. And in front of the doves.
* [ID s1_q3_b That sounds like a lot of cancelling.] # charEmoji=sweat_smile
    NPC: Most of my day. I'm on first-name terms with every restaurant I've never eaten in.
* [ID s1_q3_c $price_1 And what's in the envelope for "I like you"?] # charEmoji=flushed
    NPC: I've got one! Best jacket, inside left. It's gone yellow, nobody's ever called for it. # fillBar=choose_paid_price_1
    NPC: "YOU WILL SAY YOU LIKE ME." Thank you! Thank you!
    NPC: There's something underneath, in pencil. "ARE YOU SURE?"
    Player: I'm sure.
    NPC: Then I'm out of stationery.
- NPC: Now here's why I've gathered you all here. Something's happened and I can't work out how it's done.
NPC: I close the show with the seven of hearts. Same card for six years. It lives in a locked case.
NPC: On Tuesday I turned it over, in front of nine hundred people.
CMD # image=playing_card
NPC: One of the hearts had gone. # playerEmoji=(open_mouth,choose_right_emoji)(eyes,choose_wrong_emoji)
NPC: Not scratched off. There's a little dotted line where it was.
NPC: I said, "And THAT one's for the lady in the circle," and got a round of applause. I have an out for everything.
NPC: But I didn't do it, {player_name}.
Player: Who else can open the case?
NPC: Only Mina, my stage manager. But she has no interest in magic. She's seen it from the side.
NPC: On Wednesday there were five.
NPC: Tonight, four.
* [ID s1_q4_a It's a countdown.] # charEmoji=watch
    NPC: To Monday. What's Monday? I've got three things on Monday.
* [ID s1_q4_b Someone's stealing your heart. Slowly.] # charEmoji=heart
    NPC: That's very good. I'm going to say that on stage and not credit you.
- NPC: Somebody is doing a trick on me and I don't know how it ends.
NPC: It's horrible. Is this what it's like for all of you? And you PAY?
NPC: Stay close. I may need a volunteer. # playerEmoji=(crystal_ball,choose_right_emoji)(wink,choose_wrong_emoji)
CMD # statusInactive=minutes:2
-> S02

=== S02 ===
CMD # statusOnline
NPC: Two hearts left. I've been following Mina home, in a series of hats.
CMD # image=photo_2
NPC: This is me blending in, between two hats. She said, "Night, Jin," without turning round. # playerEmoji=(joy,choose_right_emoji)(sunglasses,choose_wrong_emoji)
NPC: So I asked her. It was a last resort.
NPC: It's her. It's seven different cards. She had them printed. She just swaps them.
NPC: That's IT. That's the whole method. I lost four nights' sleep.
Player: Did she say why?
NPC: She said it's her notice. She's leaving on Monday.
NPC: She said she tried telling me in words, in March, and I said, "I knew you'd say that," and produced a leaving card from her ear.
NPC: And then a "So glad you're staying" card fell out of my sleeve.
* [ID s2_q1_a Ouch.] # charEmoji=grimacing
    NPC: There was a third, for if she was pregnant.
* [ID s2_q1_b You had an out for your best friend leaving.] # charEmoji=pleading_face
    NPC: It had a badge on it. I thought she'd be touched.
- NPC: Eight years we've worked together. She's the only one who knows where I keep the doves.
NPC: She said, "I only wanted to know which one you were hoping for."
NPC: And I said, "Whichever you
NPC: I saw her face, and I didn't finish.
Player: Which were you hoping for?
NPC: I don't know. That's not patter. I went to look, and it's all envelopes.
NPC: I think if you're ready for everything, you don't have to want anything. It's very restful. It's like being a hotel.
* [ID s2_q2_a When did you last guess, and risk being wrong?]
    NPC: I was nine. School concert. One card, no outs. I said, "Is THIS your card?" to my dad.
    NPC: And he said, "No."
* [ID s2_q2_b Who taught you it wasn't safe to be wrong?] # charEmoji=hugging_face
    NPC: Nobody. It was only a school concert. I was nine. I said, "Is THIS your card?" to my dad.
    NPC: And he said, "No."
- NPC: He's an honest man. He's a surveyor. It wasn't his card.
NPC: I can still hear the chairs.
* [ID s2_q3_a He could have just said yes.] # charEmoji=rage
    NPC: I've thought that for nineteen years. But then I'd never have known if it was.
    NPC: Oh. That's what I do to people, isn't it? I just say yes.
* [ID s2_q3_b What was it like, the second before he answered?] # charEmoji=sparkles
    NPC: Oh, it was the best second of my life.
    NPC: I'd forgotten that. I thought it might really be magic.
* [ID s2_q3_c $price_1 I'd rather have you wrong than anyone else right.] # charEmoji=heart
    NPC: Then you'd better know where I keep the doves. Five in the coat tails. # fillBar=choose_paid_price_1
    NPC: And Pamela, at home, on the good cushion. In eight years she has never once come out of the right hat.
    Player: And you kept her?
    NPC: KEPT her? I've rebuilt the act round her twice! She's my favourite. I've never asked myself why.
    NPC: So this is what it's like to be Pamela.
- NPC: I've got to do something before Monday. What do I do? Give me one option. Don't let me have three.
* [ID s2_q4_a Tell Mina you want her to stay. Even if she goes.] # charEmoji=fitness
    ~ mina = "stay"
    NPC: With nothing in the other sleeve.
    NPC: Yes. That's the one. I felt it go in, like a splinter. I want her to stay.
* [ID s2_q4_b Ask her what she wants, and be glad or sorry for real.] # charEmoji=relaxed
    ~ mina = "ask"
    NPC: Just have the reaction. Live. With my own face.
    NPC: I don't know what it'll do. It's never been out alone.
- NPC: And I'm changing the finale. I've just decided. I feel sick, is that deciding?
NPC: One envelope. Hanging over the stage all night where everyone can see it. One volunteer. A free choice.
NPC: I'll write what I truly think you'll say. From knowing you. That's the entire method.
Player: And if you're wrong?
NPC: Then I'm wrong in front of nine hundred people and they'll have to reprint the poster.
NPC: Sunday. Row C. Don't tell me anything, and don't you dare be kind.
NPC: If it's not your card, say no. Promise.
* [ID s2_q5_a I promise.] # charEmoji=heart
    NPC: Thank you. That's the most frightening thing anyone's ever given me.
* [ID s2_q5_b I'll be a surveyor about it.] # charEmoji=sunglasses
    NPC: He's coming too, as it happens. I rang him. He asked about parking.
- NPC: I've cancelled two of the three tables. Watch closely. At no point does the magician know what he's doing. # playerEmoji=(four_leaf_clover,choose_right_emoji)(scream,choose_wrong_emoji)
CMD # statusInactive=minutes:5
-> S03

=== S03 ===
CMD # statusOnline
NPC: Sunday. The card's blank. Just a seven in the corner, with nothing to be seven of.
{
- mina == "stay":
    NPC: I told her. I said, "I want you to stay," and turned out my pockets. It took a quarter of an hour, there was a rabbit.
    NPC: She's still going. It's a tour, it's a wonderful job. But she cried, and said that was all she'd wanted to take with her.
- mina == "ask":
    NPC: I asked her. It's a world tour, she's wanted it for years. And my face just fell off. I howled. In the prop store.
    NPC: She said it was the best thing she's ever seen me do. She's still going. She's coming back at Christmas.
}
NPC: So I wanted something and didn't get it. And look, still here. Ta-da.
CMD # image=photo_3
NPC: Five minutes to curtain. The jacket hangs so oddly with nothing in it. # playerEmoji=(heart_eyes,choose_right_emoji)(crystal_ball,choose_wrong_emoji)
NPC: The envelope's up. I wrote it this morning and I can't get at it. Mina's got the ladder.
NPC: I'm going to ask you on stage, but choose now, so that you can't take pity when you see my knees.
NPC: Where do we go afterwards? It's a free choice. It's the first I have ever offered.
* [ID s3_q1_a The smartest restaurant in town.]
    ~ pick = "posh"
    NPC: Don't tell me! Oh, you have. Oh, I've got to go on now, with this face.
* [ID s3_q1_b Chips on the harbour wall.]
    ~ pick = "chips"
    NPC: Don't tell me! Oh, you have. Oh, I've got to go on now, with this face.
* [ID s3_q1_c Your place. The real one. I want to see the fridge.]
    ~ pick = "home"
    NPC: Don't tell me! Oh, you have. Oh, I've got to go on now, with this face.
-
-> JIN_ONE_ENVELOPE

=== JIN_ONE_ENVELOPE ===
CMD # startCutscene # cutscene_id=jin_one_envelope
CMD # changeBG=theatre # duration=1
CMD # showNPC # emotion=smile
Narrator: He is brilliant for ninety minutes and three jackets. Then the band stops, and he walks to the front with his hands hanging, and asks for the house lights.
NPC: Ladies and gentlemen, everything you've seen tonight was a certainty. I'd like to finish with a guess. # emotion=smile
NPC: There's nothing under your chair. There's nothing in your coat. Row C, would you tell them what you chose? # emotion=smile
Narrator: You tell them. The envelope comes down on its string, turning slowly. He doesn't touch it. You tear it open yourself.
NPC: Is this your card? # emotion=sad
Narrator: It is very quiet. He is back at that school concert, and it is the best second of his life.
{
- pick == "chips":
    Narrator: It says CHIPS, ON THE HARBOUR WALL. I HOPE.
    Player: Yes. That's my card.
    NPC: It is? It IS? But I didn't DO anything! Mina! I didn't do anything! # emotion=surprised
    Narrator: The applause is polite. They have seen him do far better. He is jumping up and down like a man whose horse has come in.
    NPC: You don't understand, I just KNEW somebody! # emotion=happy
- else:
    Narrator: It says CHIPS, ON THE HARBOUR WALL. I HOPE.
    Player: No. That's not my card.
    Narrator: You can hear the chairs. He shuts his eyes and listens to them, all the way to the back.
    NPC: That's it? That's all it is? It's just some chairs. # emotion=surprised
    NPC: Ladies and gentlemen, I was WRONG! I wanted chips! # emotion=happy
}
Narrator: In row F, a grey man in an anorak gets to his feet, alone, and claps with great accuracy.
NPC: That's my dad. # emotion=sad
Narrator: Then the rest go up, in patches, not sure what they have seen.
* [ID s3_q2_a Take a bow with him.] # action
    NPC: Lower. Milk it. This may be the end of my career. # emotion=happy
* [ID s3_q2_b You wrote "I hope".]
    NPC: I did. It's the only bit I was sure of. # emotion=flirty
* [ID s3_q2_c $price_2 Kiss him. There's no envelope for that.] # action
    NPC: I had no idea that was going to happen. # emotion=surprised
    Narrator: Nine hundred people lean forward to see how it's done.
    NPC: Again. Slowly. I was watching the wrong hand. # emotion=flirty
    Narrator: You do it again, slowly. Then he looks up both your sleeves.
    NPC: There's no method! Mina, I've checked, there ISN'T one! # emotion=happy
- Narrator: As the curtain falls, something flutters down from the flies and lands on his shoulder. It is a very small paper heart. Then six more.
NPC: Oh, she's good. She's so much better than me. # emotion=happy
CMD # endCutscene # progressPoints=50
NPC: After you left, Dad came round to the dressing room. He said, "It was the four of clubs."
NPC: Nineteen years. He's kept it in his wallet. He said he's often wished he'd been less precise.
{
- pick == "chips":
    NPC: So. Chips. I only booked the one wall.
- pick == "posh":
    NPC: So. The smartest restaurant in town, and I haven't a table. We'll have to just turn up and be refused. I can't wait.
- pick == "home":
    NPC: So. My place. I've given up the other one. There's nothing in the fridge but a jar.
}
NPC: I tried one, by the way. On my own, with nobody to agree with.
Player: Tried what?
NPC: An olive.
NPC: I HATE them. Isn't that wonderful? # playerEmoji=(joy,choose_right_emoji)(heart,choose_wrong_emoji)
NPC: I wonder what else I think.
CMD # statusOffline
-> END
