// Clause nine
VAR player_name = ""
VAR character_name = ""
VAR character_name_short = ""
VAR chips = ""
VAR own = ""
VAR move = ""
VAR witness = ""
-> S01

=== S01 ===
CMD # statusOnline
NPC: Good evening. Thank you for your interest in Nadia Haddad.
NPC: Before we proceed to small talk, there is a short agreement.
* [ID s1_q1_a How short?]
    NPC: Fourteen pages. It was thirty before I mellowed.
* [ID s1_q1_b I never sign without negotiating.] # charEmoji=heart_eyes
    NPC: Oh.
    NPC: Nobody has ever said that. I've had to take my glasses off.
- CMD # image=photo_1
NPC: Exhibit A, for identification. The laughter is without prejudice. # playerEmoji=(heart_eyes,choose_right_emoji)(face_with_monocle,choose_wrong_emoji)
NPC: I do divorces. Four hundred so far. I have seen two adults go to the High Court over a fondue set.
NPC: Every one of them could have been avoided by a frank document at the outset.
NPC: So. Clause one. Neither party shall say "I don't mind" when asked where to eat.
Player: Reasonable.
NPC: Clause two. Chips are the property of the person who ordered chips.
* [ID s1_q2_a Agreed.] # charEmoji=positive
    ~ chips = "yes"
    NPC: Initial here. You're doing very well.
* [ID s1_q2_b Objection. I want a right of way over five chips.] # charEmoji=fire
    ~ chips = "five"
    NPC: Three, and none of the crispy ones.
    NPC: Four. Final. My heart is going like anything.
- NPC: Clause three. No party shall take up the didgeridoo.
Player: That one seems specific.
NPC: They are all specific. Each clause is named for the person who made it necessary.
NPC: Three is the Sebastian Clause.
NPC: Four, the Miriam: "We need to talk" must be accompanied by an agenda.
NPC: Five, the Other Sebastian. You don't need to worry about five unless you own a van.
* [ID s1_q3_a How many people are in this document?] # charEmoji=open_mouth
    NPC: Eight clauses, seven people. Miriam is also six.
* [ID s1_q3_b It's a diary with numbered paragraphs.] # charEmoji=smirk
    NPC: It is a risk instrument.
    NPC: Strike that from the record. It was too good.
- NPC: Seven concerns my mother, and is for your protection.
NPC: Eight: a party who is cold shall say so, and not simply suffer in a marked manner.
NPC: You may propose one of your own. It's customary. It has never happened, but it's customary.
* [ID s1_q4_a Every argument ends with a snack.] # charEmoji=yum
    ~ own = "snack"
    NPC: Regardless of who won?
    NPC: That undermines the whole basis of justice. Accepted.
* [ID s1_q4_b Once a week, you have to say "I might be wrong."] # charEmoji=scream
    ~ own = "wrong"
    NPC: Fortnightly. And I may say it in Latin.
* [ID s1_q4_c $price_1 Either party may kiss the other to end a speech.] # charEmoji=flushed
    ~ own = "kiss"
    NPC: That is wide open to abuse. I make a great many speeches. # fillBar=choose_paid_price_1
    NPC: I've added it in ink.
- NPC: Then ten to fourteen are boilerplate, and you sign at the bottom.
Player: What happened to nine?
NPC: Nothing has happened to nine.
NPC: It's there. It's the black rectangle.
* [ID s1_q5_a You can't ask me to sign something redacted.] # charEmoji=face_with_raised_eyebrow
    NPC: I would certainly never let a client.
* [ID s1_q5_b Who is nine named after?] # charEmoji=eyes
    NPC: That is privileged.
- NPC: It's a technical provision. It takes effect after the third date and you needn't do anything.
NPC: Nobody has ever asked about nine. They're generally worn out by the didgeridoo.
NPC: I propose that we have two dates on a provisional basis, unsigned. I'm being reckless.
NPC: The first will be a gallery. I'll send a bundle. # playerEmoji=(books,choose_right_emoji)(wink,choose_wrong_emoji)
CMD # statusInactive=minutes:2
-> S02

=== S02 ===
CMD # statusOnline
NPC: Minutes of the second date. The first having been approved as "very nice".
CMD # image=photo_2
NPC: Present: myself, above. You, holding the camera. Apologies: none. # playerEmoji=(blush,choose_right_emoji)(art,choose_wrong_emoji)
NPC: Item. You made me laugh in front of a shipwreck.
{
- chips == "yes":
    NPC: Item. You did not touch my chips. I found that I had turned the plate toward you.
- chips == "five":
    NPC: Item. You took four chips and looked at a fifth. I have thought about that look a good deal.
}
NPC: Item. We walked past my tram stop twice and neither party raised it.
Player: I had a wonderful time.
NPC: So did I. That brings me to the next item.
NPC: I'm afraid I have a conflict on the date of the third. And for the foreseeable future.
NPC: A letter is on its way. It's a good letter. People have kept it.
* [ID s2_q1_a Is this clause nine?] # charEmoji=eyes
    NPC: I can neither confirm nor deny.
    NPC: Yes.
* [ID s2_q1_b Objection.] # charEmoji=fire
    NPC: On what grounds?
    NPC: No, don't, you'll have some.
- Player: I'm entitled to see the clause.
NPC: You are. Damn.
NPC: "9. In the event that it is going well, the First Party shall withdraw."
NPC: That's all. It's the shortest one.
NPC: It's the Nadia Clause.
* [ID s2_q2_a How often have you used it?]
    NPC: Seven times.
    NPC: The didgeridoo was real. But he only took it up after I'd stopped answering.
* [ID s2_q2_b So the other eight are excuses.] # charEmoji=broken_heart
    NPC: They are findings. I made them afterwards, to support the verdict.
    NPC: It's very bad practice.
- NPC: You have to understand what I see all day.
NPC: They bring in the wedding album, as evidence of who owned the lamp. And they were so happy.
NPC: The miserable ones are easy. They shake hands. It's the ones who were happy who go for the fondue set.
NPC: The damages are always in proportion. So one settles early, while it's small.
Player: And if I don't accept the letter?
NPC: There's no mechanism for that.
* [ID s2_q3_a Then I appeal. I want a hearing.] # charEmoji=fitness
    ~ move = "appeal"
    NPC: Before whom? I'm the only judge, and I'm against you.
    NPC: Though I'd have to recuse myself. I have an interest.
* [ID s2_q3_b If you really want to go, I won't stop you. Do you?] # charEmoji=pleading_face
    ~ move = "ask"
    NPC: That is a leading question.
    NPC: No. It isn't, is it? It's just a question. No, I don't.
* [ID s2_q3_c $price_1 I never signed, counsellor. Nine doesn't bind me.] # charEmoji=heart_eyes
    ~ move = "loophole"
    NPC: You never # fillBar=choose_paid_price_1
    NPC: I let you go two dates UNSIGNED. I drafted my own loophole. Oh, that's humiliating. That's so attractive.
- NPC: Very well. There will be a hearing. Haddad against Haddad.
NPC: I'll appear for the clause. You for the third date.
NPC: You may call one witness. I warn you that I have never lost.
* [ID s2_q4_a I call your mother.] # charEmoji=smiling_imp
    ~ witness = "mother"
    NPC: Clause seven exists for a REASON.
    NPC: She's said yes. She's asking what to wear.
* [ID s2_q4_b I call one of your four hundred clients.] # charEmoji=blub
    ~ witness = "client"
    NPC: They'll sink you. Have Mr Pereira. He's the fondue set.
- NPC: Friday, on the roof of my chambers. It's not a date. It's a proceeding with wine.
NPC: I have recalled the letter. I had to chase the postman. In these shoes.
NPC: That's not to be taken as an indication of the outcome. # playerEmoji=(smirk,choose_right_emoji)(four_leaf_clover,choose_wrong_emoji)
CMD # statusInactive=minutes:5
-> S03

=== S03 ===
CMD # statusOnline
NPC: The court is dressed.
CMD # image=photo_3
NPC: This is simply what I wear to win. # playerEmoji=(heart_eyes,choose_right_emoji)(crown,choose_wrong_emoji)
NPC: All rise. It's five floors.
Player: Approaching the bench.
-> NADIA_THE_HEARING

=== NADIA_THE_HEARING ===
CMD # startCutscene # cutscene_id=nadia_the_hearing
CMD # changeBG=rooftop # duration=1
CMD # showNPC # emotion=smile
Narrator: Two chairs face each other under a string of lights. On a third sits a ring binder, representing the clause.
NPC: I'll be brief. Everything ends. Either badly, or in a hospital. I have four hundred precedents. # emotion=smile
NPC: The only known defence is not to have been very attached. The clause rests. Your witness. # emotion=smile
{
- witness == "mother":
    Narrator: A small woman in a large brooch rises from behind the water tank, where she has been for some time.
    Narrator: "Your father left when you were twelve and I cried for two years. You did the paperwork. With your little ruler."
    NPC: Which is precisely my point, Mama. If you could go back, you'd never have got on that ferry with him. # emotion=sad
    Narrator: "Don't be stupid. I would run for it. It was sixteen years of dancing, and I got you. You only ever read the last page."
- witness == "client":
    Narrator: Mr Pereira comes up the stairs, out of breath, with a box under his arm.
    NPC: Mr Pereira. You spent eighteen thousand on a fondue set. Tell the court whether you wish you had never met your wife. # emotion=smile
    Narrator: "Oh, no," he says. "Best twenty years of my life. Why do you think I wanted the fondue set?"
    Narrator: "You only meet us on the last day, Miss Haddad. It's like judging a holiday by the airport."
}
NPC: That's. I haven't prepared for that. The witness is excused. The witness is to take some wine and go downstairs. # emotion=surprised
Narrator: The door closes. She squares her papers, which were square.
NPC: Four hundred files. And not one of them has the middle in it. Nobody brings me the middle. # emotion=sad
Player: Closing statement?
NPC: Go on. I can't stop you. I've looked. # emotion=sad
* [ID s3_q1_a It might end. I'd like to have had it anyway.]
    NPC: You're conceding my whole case. # emotion=sad
    NPC: And it makes no difference. How did you do that? # emotion=surprised
* [ID s3_q1_b You've been paying the damages without having the marriage.]
    NPC: Seven times. With costs. # emotion=surprised
    NPC: I would shout at a client for that. # emotion=sad
* [ID s3_q1_c $price_2 Say nothing. Take off her glasses and fold them.] # action
    NPC: That is tampering with the judge. I can't see the binder now. Leave them. # emotion=flirty
- Narrator: The wind has got up. She has goose pimples to the shoulder, and is bearing them in a marked manner.
Player: Clause eight.
NPC: I'm cold. # emotion=sad
Narrator: You give her your coat. She takes a pen from the pocket of her evening dress, because of course it has one, and opens the binder.
NPC: The court finds for the third date. Nine is struck out. It'll need replacing, or the numbering goes. # emotion=smile
* [ID s3_q2_a If it's going well, the First Party shall say so.]
    NPC: It's going well. Oh, that's revolting. It's going extremely well. # emotion=happy
* [ID s3_q2_b If she wants to run, she shall say so, and be walked round the block.]
    NPC: With an agenda. Yes. I'd like to invoke it now, and then come back for the wine. # emotion=happy
-
{
- own == "snack":
    NPC: That was an argument, and it has ended. Under your clause I've brought olives. # emotion=smile
- own == "wrong":
    NPC: And it's been a fortnight. Errare possum. I might be wrong. There, you've had it in both. # emotion=smile
- own == "kiss":
    NPC: I should now like to make a very long speech. I refer you to your own clause. # emotion=flirty
}
Narrator: You both sign. She blots it, and sits looking at the two names.
NPC: I've lost. So this is what the other side gets to do afterwards. # emotion=happy
CMD # endCutscene # progressPoints=50
NPC: Minutes of the third date.
NPC: Item. It occurred.
{
- move == "appeal":
    NPC: Item. You appealed when there was no mechanism. There's one now. It is named after you.
- move == "ask":
    NPC: Item. You asked if I wanted to go. Seven people argued. You're the only one who asked.
- move == "loophole":
    NPC: Item. You found the loophole. I have decided that I left it there on purpose.
}
NPC: Item. I still have your coat and intend to contest it. # playerEmoji=(joy,choose_right_emoji)(heart,choose_wrong_emoji)
Player: Any other business?
NPC: Yes. The fourth date. There's no precedent for it whatsoever.
NPC: Where would you like to eat?
* [ID s3_q3_a I don't mind.] # charEmoji=smiling_imp
    NPC: CLAUSE ONE.
* [ID s3_q3_b Anywhere with fondue.] # charEmoji=joy
    NPC: We'll buy our own set. I want something worth fighting over.
- NPC: Yours, and I've checked the meaning of this, sincerely.
CMD # statusOffline
-> END
