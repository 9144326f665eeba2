// In reverse order
VAR player_name = ""
VAR character_name = ""
VAR character_name_short = ""
VAR fight = 0
VAR dog = ""
VAR song = ""
VAR wed = ""
VAR bad = ""
VAR asked = ""
-> S01

=== S01 ===
CMD # statusOnline
NPC: Dear {player_name}. It is with regret that I must tell you it's over.
* [ID s1_q1_a We matched four seconds ago.] # charEmoji=open_mouth
    NPC: Correct. I see no reason to drag it out.
* [ID s1_q1_b I understand. Was it something I'm going to say?] # charEmoji=heart_eyes
    ~ fight += 1
    NPC: That is a much better answer than I had budgeted for. It changes nothing.
- NPC: Nadia Haddad, divorces. I have done four hundred, and I can now see one coming from a photograph.
NPC: I have reviewed yours. We get six years.
NPC: It is more efficient to do the paperwork first, while we are still civil.
CMD # image=photo_1
NPC: Exhibit A: the Petitioner, before you happened to her. # playerEmoji=(joy,choose_right_emoji)(heart_eyes,choose_wrong_emoji)
Player: On what grounds?
NPC: Paragraph 9. It is sealed. We turn to the assets.
NPC: 1. The flat. I keep it. You never liked the stairs.
NPC: 2. The dog.
Player: We have a dog?
NPC: From year two. A lurcher. You said we were only going to look.
* [ID s1_q2_a His name is Biscuit and he's coming with me.] # charEmoji=pets
    ~ dog = "Biscuit"
    ~ fight += 1
    NPC: Objection. You named him, but I did the ear drops.
* [ID s1_q2_b His name is Your Honour. Keep him, he loves you more.] # charEmoji=pleading_face
    ~ dog = "Your Honour"
    NPC: He does not. He waits by the door for you. It's extremely wounding.
- NPC: Alternate weekends for {dog}, then.
NPC: 3. The fondue set. A wedding present. Used once.
NPC: I should warn you that I have seen two adults go to the High Court over one of these.
* [ID s1_q3_a Take it. I don't want to fight.]
    NPC: Oh.
    NPC: No, that's very sensible. Nobody has to want it.
* [ID s1_q3_b I'll see you in the High Court.] # charEmoji=fire
    ~ fight += 1
    NPC: You don't even LIKE fondue.
    NPC: I have had to take my glasses off. Proceed.
* [ID s1_q3_c $price_1 Keep everything. I only want the side of the bed that smells of you.] # charEmoji=flushed
    ~ fight += 1
    NPC: That is not a severable asset. # fillBar=choose_paid_price_1
    NPC: The record will show a short adjournment.
    NPC: Which side do I sleep on?
    Player: The middle. You call it a boundary dispute.
    NPC: That does sound like me.
    NPC: Very well. You are awarded the bed as seen, with contents.
- NPC: 4. The song.
Player: Which song?
NPC: It was playing in a taxi. One of us will have to leave shops when it comes on, and the other may keep it.
* [ID s1_q4_a Something slow, with a saxophone.] # charEmoji=musical_note
    ~ song = "sax"
    NPC: I was afraid so. I'll take the shops.
* [ID s1_q4_b The hold music from your bank.] # charEmoji=joy
    ~ song = "bank"
    NPC: We were on it for fifty minutes, about the mortgage. You asked me to dance.
    NPC: I'll take the shops.
- NPC: 5. Sundry phrases. You may no longer say "allegedly" in my voice at parties.
NPC: I shall stop calling the spare room "Chambers".
NPC: 6. The friends. You get the amusing ones. I get the ones with a van.
NPC: 7. My mother. She has elected to go with you.
NPC: 8. Costs. I have waived my fee, in view of what we were to each other.
NPC: That is everything. Sign at the bottom and we need never have met.
Player: I'd like to see paragraph 9.
NPC: Denied.
* [ID s1_q5_a Then I contest the divorce.] # charEmoji=sunglasses
    NPC: You can't contest it. There has been no marriage.
* [ID s1_q5_b Six years, and all you've listed is furniture. What were we like?] # charEmoji=sceptical
    NPC: That is not a field on the form.
- NPC: Although.
NPC: Strictly, one cannot dissolve a marriage without first proving that it took place.
NPC: That is a real defect. I would shout at a junior for that.
NPC: Very well. Disclosure, tomorrow. Both parties to produce evidence of the six years.
NPC: Bring anything you remember. # playerEmoji=(books,choose_right_emoji)(wink,choose_wrong_emoji)
CMD # statusInactive=minutes:2
-> S02

=== S02 ===
CMD # statusOnline
NPC: Disclosure. We shall go backwards, as one does.
NPC: Year six. You load the dishwasher like a person fleeing a volcano. I reload it at night. Neither of us mentions it.
NPC: Year five. We have the argument about the map, in Scotland. I have it verbatim.
NPC: Year four.
CMD # pause=3
NPC: I appear to have nothing for year four.
NPC: Or three. I have the dog, and then the wedding invoice.
Player: You've left out the middle.
NPC: Nobody brings me the middle. They bring the last six months and the receipts.
NPC: I don't actually know what people do. You had better give evidence. Year four, an ordinary Wednesday.
* [ID s2_q1_a You read me bad contracts in the bath. I do the voices.]
    ~ wed = "bath"
    NPC: You do the Lessor as a duck.
    NPC: That is, I put it to you that you do. Go on.
* [ID s2_q1_b We eat toast on the kitchen floor and don't talk. It's lovely.]
    ~ wed = "floor"
    NPC: I don't talk? For how long?
    NPC: And I'm not winning anything by it? Extraordinary. Go on.
- NPC: Year three. There will have been a crisis. There is generally a parent or a lump.
* [ID s2_q2_a You lose a big case. I meet you outside court with chips.]
    ~ bad = "case"
    NPC: Objection. I have never lost.
    NPC: What do I do? Do I go very polite?
    Player: You cry on the chips.
    NPC: And you still eat them. I see.
* [ID s2_q2_b I get ill. You terrify the whole hospital until I'm better.]
    ~ bad = "ill"
    NPC: I would. I'd have the consultant's home number by noon.
    NPC: Do you get better?
    Player: Completely.
    NPC: Good. Kindly don't do that again. I have bitten through a pencil.
- CMD # image=photo_2
NPC: Exhibit B. I went to the gallery at lunch, to check year two. You took this. A stranger stood in for you.
NPC: We come here when it rains. You like the shipwreck. I read the labels to you and you pretend that you can't read.
NPC: That was not in the bundle. I don't know where that came from.
* [ID s2_q3_a The witness is remembering.] # charEmoji=smirk
    NPC: The witness is speculating, and would like some water.
* [ID s2_q3_b That's my favourite year.] # charEmoji=heart
    NPC: It's everybody's. We were unbearable. People stopped asking us to things.
* [ID s2_q3_c $price_1 You've left out what happened behind the shipwreck.] # charEmoji=fire
    NPC: We were asked to leave by an attendant. # fillBar=choose_paid_price_1
    NPC: I represented us both and got it down to a warning.
    Player: On what charge?
    NPC: Kissing within a metre of an oil painting. I argued that you had started it. The attendant had seen me carry on.
    NPC: I bought a season ticket on my way out today. In case we reoffend.
- NPC: Year one. The proposal. There is a conflict of evidence as to who made it.
* [ID s2_q4_a You did. In writing, with tabs.] # charEmoji=books
    ~ asked = "her"
    NPC: Forty pages. You read only the first and said yes. I was appalled. I'd put a joke on page 31.
* [ID s2_q4_b I did. You asked for it to be rephrased.] # charEmoji=joy
    ~ asked = "you"
    NPC: It was ambiguous. "Shall we, then?" Shall we WHAT.
    NPC: I said yes to both readings.
- NPC: The wedding. Twenty guests. I object, from habit, and there is a short delay.
NPC: My mother speaks for fifty minutes, on the theme of relief.
NPC: My vows are the only thing that I have ever drafted without an exit clause. I keep turning over to look for it.
NPC: You tread on the dress. I have the mark still. I wouldn't let them clean it.
Player: Nadia, are you all right?
NPC: It's the toner. It gets in one's eyes.
NPC: That completes the evidence. I find that the marriage took place.
NPC: I find that it was rather good.
Player: Then I'm entitled to paragraph 9.
NPC: You are. Damn.
NPC: "9. The Respondent did nothing wrong. It was going well, and the Petitioner could not stand the suspense."
NPC: It's a standard clause. I have used it seven times. Usually about the third date.
NPC: The miserable ones shake hands, you see. It's the happy ones who go for the fondue set.
NPC: Damages are in proportion. So one settles early. This time I thought I'd settle before there was anything to lose.
NPC: And now I miss a dog.
* [ID s2_q5_a It might end. I'd like to have had the Wednesdays anyway.] # charEmoji=heart
    ~ fight += 1
    NPC: You are conceding my entire case, and it isn't helping me. How are you doing that?
* [ID s2_q5_b If you still want me to sign, I will. You choose.] # charEmoji=relaxed
    NPC: You can't leave it to me. I'm the other side.
    NPC: Take the pen back. It's much heavier than it looks.
- NPC: Judgment is reserved.
NPC: There is one event that we have not examined. For completeness. The night we met.
NPC: Friday, a party on the roof of my chambers. You won't know anyone. Nor, for these purposes, will I. # playerEmoji=(pray,choose_right_emoji)(eyes,choose_wrong_emoji)
CMD # statusInactive=minutes:5
-> S03

=== S03 ===
CMD # statusOnline
NPC: Directions for the reconstruction.
NPC: (a) We have never spoken. (b) You know nothing about a dog. (c) I am by the railing. Exhibit C shows me as you found me.
CMD # image=photo_3
NPC: (d) It was a long time ago and I can't be expected to remember why I went to such trouble.
-> NADIA_THE_FIRST_NIGHT

=== NADIA_THE_FIRST_NIGHT ===
CMD # startCutscene # cutscene_id=nadia_the_first_night
CMD # changeBG=rooftop # duration=1
CMD # showNPC # emotion=smile
Narrator: A roof full of lawyers. By the railing, a woman is reading the small print on a fire bucket.
NPC: I'm sorry, is this your drink? I've been holding it in case of claims. # emotion=smile
* [ID s3_q1_a Have we met? You look like my ex-wife.]
    NPC: She sounds a remarkable woman. I expect it was her fault. # emotion=flirty
* [ID s3_q1_b I don't know anyone here. May I stand with you?]
    NPC: You may. I should say that I'm generally found to be hard work. # emotion=smile
- Narrator: You talk about the view. She has prepared some remarks on it, and abandons them.
{
- song == "bank":
    Narrator: Somebody's telephone, left on a table, is on hold to a bank. She goes pink to the ears.
- else:
    Narrator: Down in the street a taxi goes by with its window open, trailing saxophone. She goes pink to the ears.
}
NPC: I didn't arrange that. I looked into arranging it, but I didn't. # emotion=surprised
{
- wed == "bath":
    NPC: This will sound odd. Can you do a duck? No, don't. I'd like to have it to look forward to. # emotion=happy
- else:
    NPC: This will sound odd. Is your kitchen floor comfortable? No, don't tell me. I'll find out. # emotion=happy
}
{
- bad == "ill":
    NPC: And you'll have that cough looked at. In about three years. I shall remind you. # emotion=sad
- else:
    NPC: I've a big case in about three years. I may want chips. # emotion=sad
}
Narrator: From her evening bag she takes a folded document. It has been read a great deal.
{
- fight >= 3:
    NPC: I had a petition to serve on somebody. But they contested it line by line, from the first sentence. # emotion=surprised
    NPC: I have never been so thoroughly wanted by an opponent. I've lost. With costs. # emotion=happy
    Narrator: She tears it across, and across again, and files it in the fire bucket.
- fight >= 1:
    NPC: I had a petition to serve on somebody. They fought some of it and were kind about the rest. It's a very hard style to beat. # emotion=surprised
    NPC: So I've applied for an adjournment. Sixty years. I'm told that I may get it. # emotion=happy
    Narrator: She writes a date on it, a very long way off, and puts it back.
- else:
    NPC: I had a petition to serve on somebody. They didn't fight at all. They'd have let me have everything, including my own way. # emotion=sad
    NPC: So I had to oppose it myself. I was up all night. I was magnificent. # emotion=happy
    Narrator: Across the front, in her own writing, it says WITHDRAWN.
}
NPC: This is the part that I have no precedent for. I don't know what happens next. # emotion=sad
* [ID s3_q2_a Nor do I. Isn't it awful?]
    NPC: Dreadful. Don't stop. # emotion=happy
* [ID s3_q2_b Hold out your hand to be shaken.] # action
    NPC: Yes. That's how it's done, isn't it? One just begins. # emotion=smile
* [ID s3_q2_c $price_2 Kiss her, some weeks ahead of schedule.] # action
    NPC: That was not until October. I'm prepared to amend. # emotion=flirty
    Narrator: The amendment is a long one. She holds on to your sleeve throughout, as if somebody might adjourn you.
    Player: Then what do we do in October?
    NPC: This, in the rain. I shall act surprised. I have been looking forward to it for six years. # emotion=happy
- CMD # endCutscene # progressPoints=50
CMD # pause=3
NPC: Hello.
NPC: I'm Nadia. We met on a roof. I got your number from some papers.
{
- asked == "her":
    NPC: I enjoyed our conversation. I have nothing in writing, and no tabs.
- else:
    NPC: I enjoyed our conversation, although parts of it were ambiguous.
}
NPC: I wondered if you would like to have a drink some time. # playerEmoji=(heart,choose_right_emoji)(blush,choose_wrong_emoji)
* [ID s3_q3_a I'd love to.] # charEmoji=heart
    NPC: Good. I have no idea how it will go.
* [ID s3_q3_b Saturday? There's a dogs' home I'd like to visit.] # charEmoji=pets
    NPC: Absolutely not. That isn't until year two.
    NPC: We are only going to look.
- CMD # statusOffline
-> END
