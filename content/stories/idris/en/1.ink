// Until Saturday
// Idris names nobody: people go by their haircuts. When he is flustered, out comes what he asks every customer.
VAR player_name = ""
VAR character_name = ""
VAR character_name_short = ""
VAR place = ""
-> S01

=== S01 ===
CMD # statusOnline
NPC: Good evening. I'm Idris. I've been a barber for twelve years, and no secret has ever left my shop.
NPC: Side Parting is going to propose to Perm on Saturday.
NPC: Oh no.
* [ID s1_q1_a Twelve years, and then it took one look at me?] # charEmoji=flushed
    NPC: Four seconds. I'd only got as far as your mouth.
* [ID s1_q1_b I won't tell a soul. What else comes out if I smile at you?] # charEmoji=cold_sweat
    NPC: Please don't. I've got the mayor in here as well.
- NPC: People have offered me money. One man offered me a boat.
CMD # image=photo_1
NPC: This is the face they all trust. Look at that mouth. Shut. # playerEmoji=(heart_eyes,choose_right_emoji)(speak_no_evil,choose_wrong_emoji)
Player: Who on earth is Side Parting?
NPC: I never use names. In my shop you are your haircut. Nobody was ever ruined by "Short Back and Sides".
Player: So who am I?
NPC: You're Fringe. And while we're on the subject, who did that? Be honest. Was it you?
* [ID s1_q2_a No comment. To be sure, you'd have to come much closer.] # charEmoji=flushed
    NPC: How much is much
* [ID s1_q2_b I repeat nothing either. But you may run your fingers through the evidence.] # charEmoji=flushed
    NPC: Which fingers
- NPC: Going anywhere nice this year?
Player: Pardon?
NPC: Sorry. I ask everyone that, in the chair. It comes out by itself when I don't know where to put my hands.
NPC: I've said it in court, under oath.
Player: And where would they like to go, your hands?
NPC: No comment.
NPC: Right. So you know about Saturday. Six o'clock, at the bandstand. He's hired a trumpet.
NPC: And now you know about the trumpet. That smile of yours is a corkscrew.
NPC: If this gets round, I'm finished. I'm afraid I can't let you out of my sight until Saturday.
* [ID s1_q3_a Then you'd better feed me. I talk terribly on an empty stomach.] # charEmoji=yum
    NPC: Three courses, every night. I'll sit where I can see your mouth.
* [ID s1_q3_b How closely do you guard? I'd hate to slip through your fingers.] # charEmoji=flushed
    NPC: I generally work at thirty centimetres. Less, for detail.
* [ID s1_q3_c $price_1 Say I'm in your chair and the door's locked. Where do your hands go first?] # charEmoji=hot_face
    NPC: The back of your neck. Two fingers, so that your head tips forward. # fillBar=choose_paid_price_1
    NPC: People think that's for the hair. It's so that I can see behind their ears.
    Player: What's behind my ears?
    NPC: The truth. A face can say what it likes, but that bit goes pink first.
    NPC: I've read this whole town there, and I never once wanted to kiss the page.
    Player: Mine's pink now. I thought you should know.
- NPC: So that's dinner tonight, tomorrow, Thursday and Friday. It's a terrible burden. I've already bought four shirts.
Player: And what do I get for keeping quiet?
NPC: Me, across a candle, not telling you things.
NPC: There's something I'd like from you as well. People have been in and out of that chair for twelve years, and not one of them has ever given it to me.
Player: What is it?
NPC: I'll ask you on Saturday, at one minute past six. It only counts if you're free to walk away. # playerEmoji=(eyes,choose_right_emoji)(watch,choose_wrong_emoji)
CMD # statusInactive=minutes:1
-> S02

=== S02 ===
CMD # statusOnline
NPC: Good morning, Fringe. Thursday. Two dinners with you, and this town knows nothing.
NPC: You, on the other hand, got five things out of me before the pudding.
Player: Six. You told me whose hair that isn't.
NPC: I did NOT.
NPC: I did. You'd put your chin on your hand. That isn't a fair fight.
* [ID s2_q1_a Tonight I'll use both hands. Bring your PIN.] # charEmoji=see_no_evil
    NPC: It starts with 44. STOP it.
* [ID s2_q1_b I had to hold that hand down. It kept trying to get at your sleeve.] # charEmoji=flushed
    NPC: I only bought that sleeve so that somebody would.
- CMD # image=photo_2
NPC: Tonight's shirt. I'm supposed to guard you without being noticed. So far it only works here. # playerEmoji=(heart_eyes,choose_right_emoji)(sunglasses,choose_wrong_emoji)
Player: I sat behind a perm on the tram this morning.
NPC: WHICH perm? What did you say to her?
* [ID s2_q2_a Nothing. I thought of you and went pink, right down into my collar.] # charEmoji=blush
    NPC: Good. Do that. Do that every time.
* [ID s2_q2_b "Lovely week for it." Then I bit my lip.] # charEmoji=scream
    NPC: For WHAT? And leave that lip alone, it's under my protection.
- NPC: They've noticed, in the shop. It seems I've started humming.
NPC: Mullet asked me who it was. Crew Cut asked. Then a man sat down who hasn't got any hair.
Player: What did he want?
NPC: "Just tidy up the back and tell me who it is." I polished him for ten minutes. I didn't say a word.
* [ID s2_q3_a You could have. I'd rather like to be somebody's news.] # charEmoji=sweat_smile
    NPC: Warm for May, isn't it?
* [ID s2_q3_b What do you hum, when you hum me?] # charEmoji=blush
    NPC: It hasn't got a name. It's the way you come in through a door.
- NPC: There's a market in the park today. I need a lemon, at about twelve. Would you be going past the swans at all?
Player: I might just happen to.
CMD # pause=4
NPC: I can see you. You've got the sun behind you, and that's a new collar. Stay there, I'm coming straight over to
CMD # pause=4
Player: Idris, what was THAT?
Player: You looked me in the eye, shook my hand and asked if I was going anywhere nice this year.
Player: Then you told me that you're closed on Mondays.
CMD # statusInactive=minutes:1
-> S03

=== S03 ===
CMD # statusOnline
NPC: Mullet was standing there. So was Crew Cut. Side Parting had a melon.
NPC: That isn't an excuse. It's only the list of people who saw me do it.
* [ID s3_q1_a I wore that collar for you. All it got was a handshake.] # charEmoji=broken_heart
    NPC: I saw it from forty metres. I had a whole sentence ready about that collar.
* [ID s3_q1_b It was a lovely handshake. I'd come for the rest of you.] # charEmoji=sob
    NPC: The rest of me was right behind it, shouting.
- Player: Am I one of your secrets, Idris?
CMD # pause=3
NPC: Yes. I'm sorry. Anything that matters, I shut the door on it. I don't even hear the click any more.
NPC: Flat Top taught me the trade. Best chair in town, people told him everything. Then he got married.
NPC: And from that day on they told him about the weather. For thirty-one years.
Player: Because he might tell his wife?
NPC: A barber on his own is a safe. A barber in love is a safe with a cat flap.
NPC: I'm not rich and I can't sing. But this whole town tells me the truth, and nobody else gets it. It's all I've got.
NPC: Then I saw you by those swans, and I'd have swapped the lot. It frightened me so much that I asked about your holidays.
* [ID s3_q2_a And if nobody had been there? What did you want to say?] # charEmoji=pleading_face
    NPC: It's better if you hear it. One moment, I have to turn the sign round.
* [ID s3_q2_b Say it now. I've still got the collar on.] # charEmoji=flushed
    NPC: One moment. I have to turn the sign round, and then myself.
* [ID s3_q2_c $price_1 Do the swans again, just us two. You see me, and then?] # charEmoji=hot_face
    NPC: Then I put down the lemon. # fillBar=choose_paid_price_1
    NPC: I take the long way round, by the path, so that you can watch me coming.
    Player: I'm watching.
    NPC: There's a bit of hair in your eyes. I've wanted to get at it since Tuesday. I don't cut it. I move it, with one finger.
    NPC: Then I say hello. That's all, but from so close that there's none left over for the town.
    Player: Hello.
- NPC: There. That's what should have happened by the swans.
// Spoken: Everybody, put down your melons. This is Fringe. I have not slept since Tuesday, and I have never felt better. If you have any questions, you may form a queue.
CMD # audio_message=idris_says_melons
NPC: I've now announced you to fourteen towels. They soaked up every word. # playerEmoji=(heart,choose_right_emoji)(joy,choose_wrong_emoji)
* [ID s3_q3_a Now say it on Saturday, in the shop, when it's full. I'll be the one in your chair.] # charEmoji=scream
    ~ place = "shop"
    NPC: There are six of them on that bench on a Saturday, and a spaniel. None of them needs a haircut. They come to LISTEN.
    NPC: All right. Five o'clock. I've moved the mayor.
* [ID s3_q3_b I don't need a speech. On Saturday, by the swans, take my hand and don't let go.] # charEmoji=scream
    ~ place = "park"
    NPC: It's three hundred metres from the swans to the bandstand, and I've cut every head on it.
    NPC: All right. Five o'clock. Which hand? I'll bring them both.
- NPC: And if nobody ever tells me anything again?
Player: I will.
CMD # statusInactive=minutes:2
-> S04

=== S04 ===
CMD # statusOnline
{
- place == "shop":
    NPC: Saturday, five to five. They're all on the bench, pretending to read. I'm humming and I can't find the switch.
    NPC: I can see your coat. Come in quickly, before I ask the spaniel about its holidays.
- else:
    NPC: Saturday, five to five. I'm by the swans, and I haven't even got a lemon to hide behind.
    NPC: There's Mullet. There's Crew Cut. There's you. I can't feel my knees, but I'm pointing them at you.
}
-> IDRIS_OUT_LOUD

=== IDRIS_OUT_LOUD ===
CMD # startCutscene # cutscene_id=idris_out_loud
{
- place == "shop":
    CMD # changeBG=barbershop # duration=1
    CMD # showNPC # emotion=smile
    Narrator: Six men, six newspapers. Idris puts the cape round you and does it up like the clasp of a necklace.
    Narrator: "New face," says a mullet, and lowers his paper an inch. "Who's this, then?"
    NPC: Going any # emotion=surprised
    Narrator: He stops with his mouth open. Then he turns the chair, until you have your back to the mirror and the whole bench can see you.
    NPC: I've asked that once already. It was the worst thing I ever said. # emotion=sad
    NPC: This is Fringe. This is who I hum about. # emotion=smile
    Narrator: Six newspapers come down. The spaniel walks over and sits on your feet, and that seems to settle it.
    Narrator: He takes an hour over the back of your neck. It has never needed so little doing to it.
- else:
    CMD # changeBG=park # duration=1
    CMD # showNPC # emotion=smile
    Narrator: In front of the swans and everybody, Idris takes your hand. All along the path to the bandstand, heads turn. Every one of them is his work.
    Narrator: "Afternoon, Idris," says a mullet, looking at the hands. "Who's this, then?"
    NPC: Going any # emotion=surprised
    Narrator: He stops with his mouth open. You can feel his fingers thinking about it. They stay.
    NPC: I said that here on Thursday. It was the worst thing I ever said. # emotion=sad
    NPC: This is Fringe. It's exactly what it looks like. # emotion=smile
    Narrator: He says it forty times in three hundred metres. The last ten people hadn't asked.
    Narrator: It takes an hour. By the end he is swinging your arm.
}
* [ID s4_q1_a Lean your head against him.] # action
    NPC: There goes my steady hand. # emotion=flirty
* [ID s4_q1_b You're humming, Idris.]
    NPC: It's yours. It's got a second verse now. # emotion=happy
- Narrator: On the stroke of six, a trumpet. {place == "shop":Through the open door you can see the bandstand.|It is very close, and not very good.} A side parting goes down on one knee to a perm, and she pulls him up again by the lapels.
NPC: He practised that speech for a month. She let him have four words. # emotion=happy
Narrator: The clock on the hill moves on by one minute.
NPC: That's it, then. It's everybody's now. You're free to go. # emotion=sad
{
- place == "shop":
    Narrator: He undoes the cape, takes it right off you, and steps away from the door.
- else:
    Narrator: He lets go of your hand and steps off the path, so that nothing is in your way.
}
Player: You wanted something from me.
NPC: People tell me everything. But they've got a sheet round their neck, and I'm holding the razor. # emotion=smile
NPC: Just once, I'd like to be told something by somebody who could get up and leave. # emotion=sad
* [ID s4_q2_a It was me. The fringe. Midnight, kitchen scissors, no mirror.]
    NPC: No MIRROR? And you've told me that with nothing round your neck. # emotion=happy
* [ID s4_q2_b You could have let me go on Wednesday. I'd have stayed.]
    NPC: On WEDNESDAY? I bought four shirts to keep you! # emotion=surprised
* [ID s4_q2_c $price_1 Pull him down to you, and tell him in his ear.] # action
    Player: I walk past your window every day. I never dared to come in.
    Player: So I cut it myself, to have a reason. And then it was so bad that I couldn't.
    NPC: You did that to get to ME? # emotion=surprised
    Narrator: He looks at your fringe as one looks at a love letter with a great many spelling mistakes.
    NPC: Nobody's ever to touch it. I'll have it listed. # emotion=flirty
- Narrator: He puts two fingers under your chin, as he has with half the town. He has never before shut his own eyes.
{
- place == "shop":
    Narrator: Along the bench, six newspapers go up again, like curtains.
- else:
    Narrator: Behind you the trumpet player thinks that it's for you two, and starts again from the top.
}
CMD # endCutscene # progressPoints=50
NPC: There's a comb in your coat pocket. I put it there while you were kissing me. You'll have to bring it back.
NPC: It took eight minutes to get round town. The tram has just rung its bell at me. # playerEmoji=(heart,choose_right_emoji)(speak_no_evil,choose_wrong_emoji)
CMD # statusInactive=minutes:2
-> S05

=== S05 ===
CMD # statusOnline
{
- place == "shop":
    NPC: Tuesday. Thirteen customers, and all I got was the weather.
    NPC: Mullet came in with a black eye and a parrot. He said it was close for the time of year.
- else:
    NPC: Tuesday. Thirteen customers, and not one of them told me a thing. They ASKED.
    NPC: Mullet wants to know what you have for breakfast. I said, "No comment." I've never enjoyed it so much.
}
Player: Are you sorry?
NPC: I waited for it all day. But it was so quiet that I could hear the scissors. I'd forgotten they make a noise.
NPC: And I kept thinking, I must tell Fringe. Twelve years, and I never had a "must tell".
* [ID s5_q1_a I'm listening. I've even got my chin on my hand.] # charEmoji=see_no_evil
    NPC: My PIN ends in 09. That's everything. You've cleaned me out.
* [ID s5_q1_b Tell me tonight, from thirty centimetres.] # charEmoji=flushed
    NPC: It's rather a detailed story. I may have to come in closer.
- NPC: Going anywhere nice this year?
Player: Oh dear. What's flustered you this time?
NPC: Nothing. I'm asking.
CMD # image=photo_3
NPC: Perm's getting married in September, by the sea. The invitation says "Idris and Fringe". This is what I'd look like next to you.
* [ID s5_q2_a By the sea, next to you? Let's not wait till September.] # charEmoji=heart
    NPC: There's a train on Saturday night. I looked it up last Wednesday, when you had noodles on your chin.
    Player: Who'll mind the shop?
    NPC: I've hung up a sign. "Gone somewhere nice."
* [ID s5_q2_b Then I'll need practice at being near you. I hear you're closed on Mondays.] # charEmoji=heart
    NPC: All day. There's a lemon at my place, and I've no idea what I bought it for.
    Player: We'll think of something.
    NPC: And on Tuesday they'll all ask if I've been anywhere nice. No comment.
- NPC: I'm in love with you, Fringe.
Player: Sorry, what was that?
CMD # pause=2
NPC: I'm in love with you.
NPC: Well. That's the first thing I've ever repeated. # playerEmoji=(heart,choose_right_emoji)(hear_no_evil_monkey,choose_wrong_emoji)
CMD # statusOffline
-> END
