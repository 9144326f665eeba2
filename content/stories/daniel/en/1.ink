// The umbrellas
VAR player_name = ""
VAR character_name = ""
VAR character_name_short = ""
VAR lost = ""
VAR clue = ""
VAR plan = ""
VAR end = ""
-> S01

=== S01 ===
CMD # statusOnline
NPC: Good afternoon. Lost Property. What have you lost?
NPC: I'm sorry. I meant hello.
* [ID s1_q1_a My patience with dating, mostly.] # charEmoji=relaxed
    ~ lost = "patience"
    NPC: We get a lot of those. They generally turn up when you've stopped ringing about them.
* [ID s1_q1_b One glove, years ago. I still think about it.] # charEmoji=pleading_face
    ~ lost = "glove"
    NPC: Left or right? No, don't raise your hopes. I'll have a look.
- NPC: Daniel Cho. I'm at the tram depot, the hatch by the bins.
CMD # image=photo_1
NPC: For identification. Please don't be put off, I'm usually much less animated. # playerEmoji=(blush,choose_right_emoji)(heart_eyes,choose_wrong_emoji)
NPC: Today's intake: nine scarves, a trombone, upper teeth, and a wedding cake (bottom tier).
NPC: And four umbrellas. Which is what I wanted to consult someone about.
Player: Four doesn't sound like many.
NPC: It isn't. It's the direction they are travelling in.
NPC: People lose umbrellas. They don't hand them in. It's a law of nature, like rivers.
NPC: But since October, people have been coming to the hatch with them. In person. Smiling.
CMD # image=umbrella_shelf
NPC: Sixty-three so far. Those are this week's. # playerEmoji=(open_mouth,choose_right_emoji)(face_with_monocle,choose_wrong_emoji)
NPC: They all tell the same story. They were at a stop, in the rain, having a terrible day.
NPC: And a man put an umbrella in their hand, said "It's going spare," and walked off very fast.
NPC: The paper calls him the Umbrella Man.
* [ID s1_q2_a What a lovely person.] # charEmoji=heart
    NPC: Do you think so? That's. Well. It's a point of view.
    NPC: Some would say he's a menace to the filing.
* [ID s1_q2_b Sounds suspicious.] # charEmoji=face_with_raised_eyebrow
    NPC: I don't think he's SUSPICIOUS. I expect he's just shy.
    NPC: But yes. Deplorable.
- NPC: The trouble is that every one of them has our tag on it.
NPC: They're from my shelves. Unclaimed stock, past ninety days. It's meant to go to the crusher.
NPC: So on paper I have sixty-three items that have been destroyed and keep coming back.
NPC: And there's an auditor coming on Friday. Mr Strake. He once sacked a man over a mitten.
Player: So you need to find the Umbrella Man.
NPC: I need to be seen to have tried. I thought an outsider might fail more convincingly.
NPC: Succeed. Might succeed.
NPC: What would you like to know?
* [ID s1_q3_a Who has keys to the store?] # charEmoji=face_with_monocle
    ~ clue = "keys"
    NPC: Only me. But it's a very ordinary lock. Anybody could have been issued with my key.
* [ID s1_q3_b What does he look like?] # charEmoji=eyes
    ~ clue = "looks"
    NPC: Accounts vary. Medium. Glasses, steamed up. One lady said "kind ears".
    NPC: The paper says a grey cardigan, which is simply bad reporting. It's green.
    NPC: I imagine.
* [ID s1_q3_c Where does he strike?] # charEmoji=face_with_monocle
    ~ clue = "where"
    NPC: Along the 7, between here and Larch Road. About ten past six.
    NPC: It's a nice route. I live on Larch Road, as it happens, and I've never seen him.
- NPC: He seems to match them to the person, which I must say is well done.
NPC: A big golf one for a man who'd been made redundant, so he would feel substantial.
NPC: A clear one for a student, so she could still see if her friend was coming.
Player: How do you know why he chose them?
NPC: One gets a feel for the criminal mind.
NPC: Excuse me. I've a bit of a cold.
* [ID s1_q4_a Been out in the rain, Daniel?] # charEmoji=smirk
    NPC: No more than anyone who hasn't got an umbrella.
* [ID s1_q4_b Bless you. Keep warm.] # charEmoji=hugging_face
    NPC: Thank you. I'll put that somewhere safe.
* [ID s1_q4_c $price_1 I'd share mine with you. It's quite a small one.] # charEmoji=flushed
    NPC: The small ones are structurally inadequate for two. # fillBar=choose_paid_price_1
    NPC: One would have to stand very. Yes. I see. I'm going to go and count the teeth.
- NPC: Rain is forecast for six tomorrow. You might watch the stop at Mill Street.
NPC: I can't join you, unfortunately. I have a thing at ten past. # playerEmoji=(eyes,choose_right_emoji)(wink,choose_wrong_emoji)
CMD # statusInactive=minutes:2
-> S02

=== S02 ===
CMD # statusOnline
NPC: Any sign? I'm at home. Indoors.
CMD # image=photo_2
NPC: That's an old picture of me at a tram stop. It's not from now. # playerEmoji=(face_with_raised_eyebrow,choose_right_emoji)(joy,choose_wrong_emoji)
Player: There's a woman here with a wet box of desk things.
NPC: Oh, the poor soul. And a spider plant. That's a last day if ever I saw one.
NPC: She wants the red one with the duck handle.
NPC: He'll think. Probably.
* [ID s2_q1_a I didn't mention the spider plant.] # charEmoji=smirk
    NPC: They always have a spider plant.
* [ID s2_q1_b Daniel, I can see you. You're behind the timetable.] # charEmoji=eyes
    NPC: That's a different man. He's texting someone else.
    NPC: He's stopped when I stopped. What a coincidence.
- NPC: Would you look the other way for ten seconds? There's an interesting pigeon.
CMD # pause=3
NPC: Has anything happened?
Player: She's got a duck umbrella. She's laughing and crying.
NPC: Good. That's good. It wanted using.
NPC: I suppose you'd like to have a word with the different man.
-> DANIEL_MILL_STREET

=== DANIEL_MILL_STREET ===
CMD # startCutscene # cutscene_id=daniel_mill_street
CMD # changeBG=tram_stop # duration=1
CMD # showNPC # emotion=sad
Narrator: He comes out from behind the timetable. He is carrying three umbrellas, all furled, and he is wet to the skin.
NPC: I'd like to report that I have found him. # emotion=sad
NPC: It was the crusher, you see. Ninety days, and nobody comes, and there's nothing wrong with them. # emotion=sad
NPC: They open. They're perfectly good. They only had the bad luck to be with someone who was thinking about something else. # emotion=smile
* [ID s2_q2_a Why don't you ever put one up?]
    NPC: They're not mine. # emotion=surprised
* [ID s2_q2_b Are we still talking about umbrellas?]
    NPC: I've always found it best to be. # emotion=sad
- NPC: I was left on a tram myself, as a matter of fact. The number 7. In a very good basket. # emotion=smile
NPC: It's all right. I was claimed by two extremely nice people within the ninety days. I've seen the form. # emotion=smile
NPC: But one does grow up with an interest in the subject. # emotion=sad
Player: Why walk off so fast?
NPC: If you stay, they have to decide whether they want you as well. # emotion=sad
Narrator: Rain drips from his glasses. A tram comes and goes.
* [ID s2_q3_a Take one of the three and open it over him.] # action
    NPC: Oh. It's quite loud, isn't it, from underneath? It's like being applauded. # emotion=surprised
* [ID s2_q3_b Stand in the rain with him.] # action
    NPC: You'll catch my cold. I'll have to log it as transferred. # emotion=smile
* [ID s2_q3_c $price_1 Take off his glasses and dry them on your shirt.] # action
    NPC: You've gone all soft at the edges. Now you're back. I can't decide which was better. # emotion=flirty
- NPC: I never thought that they would bring them back. I only wanted them out of the building. Sixty-three people, and now it's evidence. # emotion=sad
NPC: And there's one I can't account for. The yellow, with the spots. I never gave that out. It isn't even ours. # emotion=surprised
NPC: It was on the hatch one morning with a heart on the tag. I've put it down as awaiting owner. # emotion=smile
CMD # endCutscene # progressPoints=50
NPC: Thank you for not laughing until I'd got on the tram.
{
- clue == "looks":
    NPC: It was "green", wasn't it? I knew as soon as I'd sent it.
- clue == "keys":
    NPC: You had me at the keys, I suppose. You were very tactful.
- clue == "where":
    NPC: I shouldn't have mentioned Larch Road. I'm not a natural.
}
NPC: Mr Strake is at nine. I could crush all sixty-three tonight and the books would balance.
* [ID s2_q4_a Don't. Tell him the truth.] # charEmoji=fitness
    ~ plan = "truth"
    NPC: With my own mouth. Yes. I thought you might say that.
* [ID s2_q4_b Is there anything in the rule book?] # charEmoji=books
    ~ plan = "rule"
    NPC: There's everything in the rule book. I'll put the kettle on.
* [ID s2_q4_c Let me tell the paper where he'll be at nine.] # charEmoji=smiling_imp
    ~ plan = "crowd"
    NPC: I couldn't possibly agree to that.
    NPC: I'm going to go and not agree to it in the other room.
- NPC: I couldn't have crushed them anyway. I'd got as far as apologising to the first one. # playerEmoji=(hugging_face,choose_right_emoji)(pray,choose_wrong_emoji)
CMD # statusInactive=minutes:5
-> S03

=== S03 ===
CMD # statusOnline
NPC: Report on the audit.
NPC: 09:00. Mr Strake arrived. It was pouring. He had no umbrella. He doesn't believe in them.
NPC: 09:05. He found the discrepancy. He has a sort of nose.
NPC: He said, "Mr Cho, these items have been destroyed," and opened one at me.
{
- plan == "truth":
    NPC: I said, "It's me. I'm the Umbrella Man. I did it, and it's going to rain tonight, and I'll do it again."
    NPC: I've never raised my voice before. It turns out that it goes up at the end.
- plan == "rule":
    NPC: I said, "Regulation 31. Unclaimed goods shall be disposed of by crushing OR EXPOSURE TO THE ELEMENTS."
    NPC: It's from 1911. It was meant for fish. He read it three times, and I saw him fall a little in love.
- plan == "crowd":
    NPC: I said, "I can explain," and then it went dark. It was the window. It was full of umbrellas.
    NPC: About fifty people, not saying anything. The duck was at the front. I can't think who told them.
}
Player: What did he do?
NPC: He turned over one of the tags. I'd never looked at the backs. It's not a field we use.
NPC: They've all written on them.
NPC: "Got the job." "She came after all." "First kind thing since the funeral."
NPC: He read all sixty-three. It took until ten. He initialled each one.
* [ID s3_q1_a Oh, Daniel.] # charEmoji=sob
    NPC: I had to go and stand among the coats.
* [ID s3_q1_b You never turned them over?] # charEmoji=person_facepalming
    NPC: I thought that they were returning them because they didn't want them.
    NPC: It hadn't occurred to me that people bring things back to say thank you.
- NPC: Finding: the items are neither lost nor destroyed but "in circulation". I'm to have a second shelf.
NPC: I've also had a written warning. He said it was the nicest he had ever given.
NPC: Then he stood at the door looking at the rain. So I said, "It's going spare."
NPC: I gave him a small pink one with ears. I felt he'd been waiting a long time.
Player: And the yellow one?
NPC: Yes. He queried that. He said, "This isn't lost property, it's addressed."
NPC: There's a back to that tag too.
NPC: "For the Umbrella Man, who is always soaked. This one is YOURS. From all of us at the Mill Street stop."
NPC: Somebody has drawn the cardigan. They have got the green exactly.
NPC: It's been on my shelf for eighty-nine days, awaiting owner. # playerEmoji=(sob,choose_right_emoji)(heart,choose_wrong_emoji)
* [ID s3_q2_a Claim it, Daniel.] # charEmoji=heart
    NPC: I've filled in the form. I had to ask myself for identification.
* [ID s3_q2_b One more day and you'd have had to crush it.] # charEmoji=sweat_smile
    NPC: I know. I went quite cold. I've filled in the form.
- NPC: It's very loud. The spots, I mean. People look at me, and then I'm still there, and they go on looking.
NPC: It's survivable.
NPC: Your own enquiry is still open, incidentally. I don't like to leave one.
{
- lost == "glove":
    NPC: One glove, handed in six years ago. It may not be yours, but it's prepared to be.
- else:
    NPC: One patience, large. Found on the owner, who has been using it on me.
}
NPC: Now, there's one last item, and then I can close the book.
CMD # image=photo_3
NPC: Man, 34. Dry, for once. Has been at a table for two at the Lantern since seven, and has not walked off very fast. # playerEmoji=(heart_eyes,choose_right_emoji)(blush,choose_wrong_emoji)
NPC: He's going spare.
* [ID s3_q3_a I'd like to claim him.] # charEmoji=heart
    ~ end = "claim"
    NPC: Can you describe any distinguishing features?
* [ID s3_q3_b I'll take him on ninety days' approval.] # charEmoji=wink
    ~ end = "trial"
    NPC: That's the standard term. Any distinguishing features, for the form?
* [ID s3_q3_c $price_2 He's not spare. He's the one I was looking for.] # charEmoji=heart_eyes
    ~ end = "claim"
    NPC: I've had to put the menu up in front of my face. # fillBar=choose_paid_price_2
    NPC: Distinguishing features? It's only for the form.
- Player: Kind ears.
NPC: That's him.
{
- end == "claim":
    NPC: Please collect in person. He won't be going back on the shelf.
- end == "trial":
    NPC: Please collect in person. I should warn you that nobody has ever brought one back without a note.
}
NPC: It's raining, by the way. Don't bring anything. I've got one.
CMD # statusOffline
-> END
