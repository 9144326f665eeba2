// Carried forward
// Edwin plans his first sentences and works them out to two places. What comes after "Um" is true and wasn't planned.
// The balance must stay right when a line changes: 4,212.50, less 5.35, less 7.15, less 4,180 for a balloon.
VAR player_name = ""
VAR character_name = ""
VAR character_name_short = ""
VAR kiss = ""
VAR money = ""
-> S01

=== S01 ===
CMD # statusOnline
NPC: Um. Hello.
NPC: Since I was twenty-two I have put aside 20.00 a month for fun.
NPC: I have never spent any of it.
NPC: It's now 4,212.50, and I wondered if you were free.
* [ID s1_q1_a I'm free. I never said I was cheap.] # charEmoji=flushed
    NPC: That's quite all right. I've brought the whole folder.
* [ID s1_q1_b All of it? On me?] # charEmoji=open_mouth
    NPC: On us. Um. I've never typed "us" before. It's a very short word for it.
- NPC: I'm Edwin. I'm sorry, I had only planned that far.
Player: It was a very good plan. What do you look like without one?
CMD # image=photo_1
NPC: My colleagues took it at lunch. They said, "Think of something wild." I'm thinking of taking off the slipover. # playerEmoji=(hot_face,choose_right_emoji)(blush,choose_wrong_emoji)
* [ID s1_q2_a I'd leave it on. I like a man with diamonds.] # charEmoji=see_no_evil
    NPC: They're wool. I'd hate you to find that out later.
* [ID s1_q2_b And now I'm thinking of it too.] # charEmoji=flushed
    NPC: Oh. Then there are two of us holding it. Thank you.
* [ID s1_q2_c $price_1 Be wild, then. Take it off. I'll wait.] # charEmoji=scream
    NPC: Now? In the office? # fillBar=choose_paid_price_1
    CMD # pause=3
    NPC: It's off. It's over the back of my chair, being me.
    Player: How does it feel?
    NPC: Like a Saturday. Someone from Payroll has been past twice.
    Player: Tell Payroll I saw it first.
    NPC: I've told them. I have never told Payroll ANYTHING.
- Player: So what were you saving it all up for?
NPC: For something good enough. I came quite close once. It was a balloon.
Player: The kind with a basket?
NPC: I had my hand on the basket. And then I thought, what if there's a better balloon?
NPC: I do it with everything. I have a shirt that's been in tissue paper for nine years, waiting for an occasion. Also some fireworks.
* [ID s1_q3_a I'd love to meet that shirt.] # charEmoji=blush
    NPC: I'll tell it. Gently. It doesn't get out.
* [ID s1_q3_b Nine years? They must be longing to go off.] # charEmoji=fire
    NPC: I know just how they feel. Um. That went out before I'd checked it.
- Player: And why me?
NPC: Um. I looked at your picture, and I waited for the thought. The one about the balloon.
NPC: It didn't come. I gave it until half past eleven.
NPC: Then I pressed the heart, quickly, before it could.
NPC: Shall we say coffee, tomorrow, at 12:30? I ought to warn you that I'm better after the third meeting.
NPC: At the first I mostly do weather. At the second I ask about your journey.
Player: And at the third?
NPC: Um.
CMD # pause=3
NPC: I'm told it's best to be sitting down.
CMD # statusInactive=minutes:1
-> S02

=== S02 ===
CMD # statusOnline
NPC: Thank you for the first meeting. I believe I said "mild for the time of year" six times.
Player: Seven. And you thanked the door.
NPC: It had been very patient.
CMD # image=two_coffees
NPC: Our table, for the file. You played hearts instead of noughts. I was so pleased that I forgot to stop you. # playerEmoji=(heart,choose_right_emoji)(coffee,choose_wrong_emoji)
NPC: Two coffees, 5.35. The balance is 4,207.15. It has never gone down before. I had to look at it from the corridor first.
* [ID s2_q1_a How does it feel, spending some?] # charEmoji=relaxed
    NPC: Like undoing one's top button. I have now also undone my top button.
* [ID s2_q1_b I'd have been happy with tap water and you.] # charEmoji=pleading_face
    NPC: But that's free. We could go on for ever. Um. I mean arithmetically.
- NPC: There is one item I can't get to balance.
NPC: When we said goodbye, you leaned forward. I'd say it was a kiss.
Player: It was.
NPC: And I said, "May I carry that forward?"
Player: You did. And then you gave me your pen.
NPC: I've done three people's tax since, to calm down. One of them had only come about the photocopier.
* [ID s2_q2_a I've still got it. The kiss, and the pen.] # charEmoji=heart
    NPC: Please look after it. I have other pens.
* [ID s2_q2_b Did you want it?] # charEmoji=flushed
    NPC: Yes. Um. That was faster than I can type.
* [ID s2_q2_c $price_1 Tell me exactly what you missed.] # charEmoji=hot_face
    NPC: To the nearest centimetre? # fillBar=choose_paid_price_1
    NPC: You had shut your eyes. There was sugar on your lip, on the left. I was thirty centimetres away, and then I was twenty.
    NPC: I could have been there by 13:25.
    Player: And what would you have done there?
    NPC: Um. The sugar first.
- Player: When a kiss is carried forward, does it earn interest?
NPC: Um.
CMD # pause=2
NPC: It would have to. It's only fair on the kiss. How long was it going to be?
Player: Three seconds. And it doubles every night.
NPC: No bank in the country would give you that.
NPC: So it's six by tomorrow. You could take it out then, at the second meeting. Or we could leave it in until the third.
* [ID s2_q3_a Tomorrow. I don't leave a kiss like that lying about.] # charEmoji=scream
    ~ kiss = "out"
    NPC: That would be a withdrawal. I've only ever watched.
    NPC: Um. Do I take my glasses off, or do you?
* [ID s2_q3_b Leave it in. I want to see the size of it on Friday.] # charEmoji=hot_face
    ~ kiss = "in"
    NPC: On Friday it's twenty-four seconds. I did it twice.
    NPC: Um. Do people breathe?
- CMD # statusInactive=minutes:1
-> S03

=== S03 ===
CMD # statusOnline
NPC: Thank you for the second meeting. I asked about your journey, and you said I'd been worth every stop.
{
- kiss == "out":
    NPC: And then at hole six, behind the plaster whale, you made the withdrawal.
    NPC: You put my glasses in my top pocket. They're still there. I tried to walk home by smell, and I'm at a bakery.
- else:
    NPC: And then at hole six, behind the plaster whale, you came very close and said, "Twelve, by tomorrow."
    NPC: I hit my ball into the sea. There isn't any sea at hole six.
}
NPC: I went back afterwards and stood there for a while. A family had to play round me.
Player: And you won, on top of everything.
NPC: By one. Um. I rounded. That's twice in my life now.
CMD # image=photo_2
NPC: You took this at hole four. I had just been told that one can have two flavours. # playerEmoji=(yum,choose_right_emoji)(open_mouth,choose_wrong_emoji)
* [ID s3_q1_a You had some on your nose. I said nothing, I was enjoying it.] # charEmoji=see_no_evil
    NPC: I went to the bank like that. They were extremely nice to me.
* [ID s3_q1_b I'd like to be there for all your firsts.] # charEmoji=heart
    NPC: There's a long list. I've never had anything with an umbrella in it.
- NPC: Golf and ices for two, 7.15. That leaves exactly 4,200. I nearly rang you. I did ring a colleague.
Player: We're not very good at spending it, are we?
NPC: We're dreadful. At this rate it will last us six and a half years.
CMD # pause=2
NPC: Um. I've checked that four times. It isn't hard. I just like reading it.
* [ID s3_q2_a Six and a half years of you. Where do I sign?] # charEmoji=smiling_face_with_hearts
    NPC: At the bottom. I've ruled a line, in case.
* [ID s3_q2_b Only six and a half?] # charEmoji=sob
    NPC: I could look for savings.
- NPC: I keep all the receipts, and write on them how it was. Not for tax. It's only that otherwise I wouldn't believe it. I could read you one.
// Spoken: Two coffees. Five thirty-five. Table nine. Thank you for your visit. And then, in my writing. Laughed four times. Warm hands. Keep.
CMD # audio_message=edwin_reads_receipt
* [ID s3_q3_a And what will you write on Friday's?] # charEmoji=heart
    NPC: I don't know yet. I'm hoping to need both sides.
* [ID s3_q3_b You keep the receipt? Are you thinking of taking me back?] # charEmoji=flushed
    NPC: Oh, no. Um. I'd have paid double.
* [ID s3_q3_c $price_1 Read me the one you'd never show anybody.] # charEmoji=pleading_face
    NPC: How did you know there was one? # fillBar=choose_paid_price_1
    NPC: It's for a sandwich. Egg and cress, 3.10. I was eating it when my phone said you had liked me back.
    Player: What did you write on that one?
    NPC: I couldn't write anything. I just underlined the time.
    NPC: Then I went and gave the other half to a pigeon. I wanted somebody to celebrate with.
    Player: Next time, save me the other half.
- NPC: Now, Friday. The third meeting. I've made two columns, All At Once and A Little At A Time.
NPC: I'm frightened of both. In the first there's nothing left afterwards. In the second you'd have to stay.
* [ID s3_q4_a Let's blow the lot. Go and find that balloon.] # charEmoji=scream
    ~ money = "lot"
    NPC: The lot? In one evening?
    Player: How much is a balloon?
    NPC: 4,180 for two, at sunset. I look it up every March.
* [ID s3_q4_b Bring the fireworks. I want the six and a half years.] # charEmoji=sob
    ~ money = "last"
    NPC: All of them?
    Player: Every week. Starting with Friday, on the harbour wall.
    NPC: I'm going to need a longer spreadsheet.
- NPC: Um. You will sit down, won't you?
CMD # statusInactive=minutes:2
-> S04

=== S04 ===
CMD # statusOnline
NPC: It's five to seven. I haven't planned anything.
Player: Nothing at all?
NPC: Not one sentence. I can see you from here. Oh, good.
-> EDWIN_THIRD_MEETING

=== EDWIN_THIRD_MEETING ===
CMD # startCutscene # cutscene_id=edwin_third_meeting
{
- money == "lot":
    CMD # changeBG=beach # duration=1
    CMD # showNPC # emotion=smile
    Narrator: On the beach lies something striped, the size of a church, breathing in. Next to the basket stands Edwin. He isn't looking at his shoes.
- else:
    CMD # changeBG=harbour # duration=1
    CMD # showNPC # emotion=smile
    Narrator: On the harbour wall is a box marked FOR AN OCCASION. Next to it stands Edwin. He isn't looking at his shoes.
}
NPC: Good evening. You look wonderful. # emotion=smile
NPC: I thought so on Tuesday at 12:31, but I couldn't get it past my tie. # emotion=smile
NPC: So far I have looked at you for four hours and seven minutes, and I'd like the rest. # emotion=flirty
Narrator: There is no "um" anywhere in it. You open your mouth to reply, and find out where it went.
Player: Um.
NPC: Take your time. I know just how it is. # emotion=happy
* [ID s4_q1_a Is this you, at the third meeting?]
    NPC: It comes on quite suddenly. The auditors ask for me by name. # emotion=happy
* [ID s4_q1_b Sit down. You had been warned.] # action
    Narrator: He sits down beside you, a good deal closer than on Wednesday, and doesn't ask about your journey.
- NPC: I've been thinking about the money. As long as it was in there, I was a man who was about to have fun. # emotion=smile
NPC: I've been about to for sixteen years. I had got terribly good at it. # emotion=sad
{
- money == "lot":
    Narrator: The balloon stands up. Somebody holds the little door open. Edwin puts a hand on the basket, and there it stays.
- else:
    Narrator: He stands three rockets in three bottles, by height. There he stays, with a match in one hand and the box in the other.
}
NPC: It's happening again. I'm thinking, what if there's a better one? # emotion=sad
* [ID s4_q2_a Look at me, Edwin. Is there?]
    NPC: No. # emotion=surprised
    NPC: No, there isn't. And I didn't even look it up. # emotion=happy
* [ID s4_q2_b Put your hand on his.] # action
    Narrator: He looks at the two hands. It's a sum he can do in his head.
-
{
- money == "lot":
    Narrator: He gets in, tie first, and the beach lets go of you both. On the sand, where he has always stayed behind, there is nobody.
    NPC: It's the right balloon. It's got you in it. That was all I ever needed to check. # emotion=happy
    Player: What can you see?
    NPC: My office. I left the light on, in case I didn't dare. # emotion=smile
- else:
    Narrator: He lights all three with the one match. The first says "fft". The second says nothing at all. Nine years is a long time to wait for an occasion.
    NPC: Oh. I kept them too long. # emotion=sad
    Narrator: The last one clears its throat. Then it goes up over the masts and opens, gold, enormous, and in no hurry to come down.
    NPC: That one held on. It must have heard you were coming. # emotion=happy
}
{
- kiss == "in":
    NPC: Which leaves your kiss. It was three seconds on Tuesday. Tonight it's twenty-four. # emotion=flirty
    Narrator: You close the account. For the first time in his career, he is out by several minutes.
- else:
    NPC: There's nothing left in the kiss account. You had it all out on Wednesday, and I have never borrowed in my life. # emotion=smile
    NPC: May I borrow one? # emotion=flirty
    Narrator: You lend it to him. He pays it back at once, with interest.
}
CMD # endCutscene # progressPoints=50
NPC: I'm home from our third meeting. I haven't said "um" for five hours.
NPC: Um.
NPC: No, there it is. It was waiting in the hall.
{
- money == "lot":
    NPC: The balance is 20.00. That's what I paid in the very first month. So I'm twenty-two again, and this time I know what it's for.
- else:
    NPC: The balance is still 4,200. We had that whole evening, and it cost one match.
}
* [ID s4_q3_a I can still feel your hand. Goodnight, third Edwin.] # charEmoji=heart
    NPC: He says goodnight. The first one would like you to know that he thought of it.
* [ID s4_q3_b What happens at the fourth meeting?] # charEmoji=smirk
    NPC: I've no idea. I can't wait. I've never said that before, I've always waited beautifully.
- CMD # statusInactive=minutes:3
-> S05

=== S05 ===
CMD # statusOnline
NPC: Good morning. It's Monday. There is no occasion of any kind.
CMD # image=photo_3
NPC: So that's the shirt. I'm buying myself a tulip in it. A lady has just asked how much I am. # playerEmoji=(heart_eyes,choose_right_emoji)(joy,choose_wrong_emoji)
* [ID s5_q1_a And how much are you?] # charEmoji=flushed
    NPC: I said I'd gone. On Friday, at about half past seven.
* [ID s5_q1_b Tell her you're reserved.] # charEmoji=blush
    NPC: I've always been reserved. Um. But I think you mean the nice kind.
-
{
- money == "lot":
    NPC: It's the first of the month, too, so I've paid in the next 20.00. Where it says "purpose", I put {player_name}.
    NPC: And the balloon people have sent the receipt. It says, "2 persons, up."
    NPC: There isn't a word about down. I've read both sides.
- else:
    NPC: I've done the six and a half years again, with the interest and what I still pay in. At one coffee a week it comes out differently.
    Player: How long would it last?
    NPC: It doesn't stop. I looked for the end, and there isn't one.
    NPC: I've written us a receipt for Friday. It says, "1 match. 2 persons."
}
NPC: I'd like you to have it. I've never given one away.
Player: But you keep them all. What if you want to look at it?
NPC: Then I'd have to come and see you.
Player: Any time you like.
CMD # pause=3
NPC: Um.
NPC: I'd like to look at it now.
CMD # statusOffline
-> END
