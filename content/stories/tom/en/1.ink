// Only ever pull
// Tom sends one message and waits for the answer. Two in a row is pushing, and he knows it.
VAR player_name = ""
VAR character_name = ""
VAR character_name_short = ""
VAR tree = ""
VAR signed = ""
VAR inches = ""
-> S01

=== S01 ===
CMD # statusOnline
NPC: Hello. I need somebody on the other end of a saw.
* [ID s1_q1_a I'd normally want dinner first.] # charEmoji=joy
    NPC: So would I, but it's two metres long, with a handle at each end, and the Lantern won't seat it.
* [ID s1_q1_b Is that what people are calling it now?] # charEmoji=flushed
    NPC: It's what they called it in 1890. It's two metres long, with a handle for each of us.
- Player: Haven't you got friends with arms?
NPC: Four, at the yard. But you can feel whoever's at the other end, right through the steel, and I've felt Barry.
* [ID s1_q2_a And who were you hoping to feel?] # charEmoji=flushed
    NPC: You. I saw your picture and put down a bacon sandwich.
* [ID s1_q2_b You don't know the first thing about me.] # charEmoji=blush
    NPC: I know I saw your picture and put down a bacon sandwich. I've never done that for Barry.
- Player: I'm touched. Let me see what I'd have at my other end.
CMD # image=photo_1
Player: You've got a pencil behind your ear. And a very good face in front of it.
NPC: It lives there. That's me in the café, pleased with myself, because there's not a table in there that rocks any more. # playerEmoji=(heart_eyes,choose_right_emoji)(joy,choose_wrong_emoji)
Player: Did they ask you to do that?
NPC: Nobody ever asks. I'd only gone in for a tea. If I go quiet at dinner, I'm under it.
* [ID s1_q3_a I'd come down and look for you.] # charEmoji=heart
    NPC: Would you? Most people get their coat.
* [ID s1_q3_b Then I'll have to be better company than the table.] # charEmoji=blush
    NPC: You're ahead. There's one right beside me, and I couldn't tell you how many legs it's got.
* [ID s1_q3_c $price_1 Your card promised me ten fingers. Let's have them.] # charEmoji=flushed
    NPC: All present. Nine of them work for a living. # fillBar=choose_paid_price_1
    Player: And the tenth?
    NPC: Left thumb. All it does is tell me when a thing's as smooth as it'll ever get. It's very hard to please.
    Player: What would it like to try next?
    NPC: Your cheek. I've had to put it in my pocket.
- Player: I should warn you, I've never sawn anything in my life.
NPC: There's one rule. You never push. You pull, and then you let me have it.
Player: That isn't sawing, Tom. That's flirting.
NPC: It's the same tool. That's why I only send the one message. Measure twice, text once, and then it's yours.
* [ID s1_q4_a Here's one, then. I'd like to see that beard with sawdust in it.] # charEmoji=hot_face
    NPC: That went straight through me. I barely felt the teeth.
* [ID s1_q4_b Mine, is it? I might keep you waiting.] # charEmoji=relaxed
    NPC: Do. I've had the kettle in my hand since your last one, and I've not even got a cup out.
- Player: So what are we going to saw?
NPC: The gale's left us a choice. The old cherry's come down in the park, sweet and a bit bent. Or there's an oak washed up in the harbour, and nobody knows where it's been.
* [ID s1_q5_a The cherry. I like them sweet and a bit bent.] # charEmoji=blush
    ~ tree = "cherry"
    NPC: That's handy, so am I. It'll have to be this Sunday, the council's chipping it on Monday.
* [ID s1_q5_b The oak. I like them with a past.] # charEmoji=sunglasses
    ~ tree = "oak"
    NPC: That's handy, I've been to Belgium. It'll have to be this Sunday, the spring tide wants it back that night.
- Player: And what's it going to be, when we're through?
NPC: There's something I've got to ask you about that. I'll do it when you've hold of the other end, so you can feel that I mean it. # playerEmoji=(eyes,choose_right_emoji)(heart,choose_wrong_emoji)
CMD # statusInactive=minutes:1
-> S02

=== S02 ===
CMD # statusOnline
NPC: Evening, {player_name}. I never asked. Does your table wobble?
* [ID s2_q1_a Like a little boat. Why?] # charEmoji=cold_sweat
    NPC: Which leg?
* [ID s2_q1_b Only when I lean on it and think about you.] # charEmoji=flushed
    NPC: Which leg? I did hear the rest. Which leg?
- CMD # pause=3
NPC: Is it a back one?
NPC: That's two in a row. That's pushing. Forget I asked.
CMD # pause=4
NPC: It's a back one, isn't it?
Player: Tom, it's nearly midnight.
NPC: I know. I could be there with a wedge in nine minutes.
Player: You could not. Nobody's invited you.
NPC: Nobody ever has. People know I'll turn up, so they've never had to.
* [ID s2_q2_a Then you'll have to wait until somebody does.] # charEmoji=pleading_face
    NPC: All right. I've taken my coat off again.
* [ID s2_q2_b I'd want to do it properly. With a time, and a clean glass.] # charEmoji=blush
    NPC: A clean glass. I've sat down on the stairs.
- Player: I've just put my elbow on it. It goes tock.
NPC: Don't.
Player: Tock.
NPC: I'm thirty-nine, and I've put a cushion over my phone.
* [ID s2_q3_a I'm fond of it. It's like having somebody sitting across from me.] # charEmoji=open_mouth
    NPC: I never thought of it as company. Twenty years I've been going round this town curing it.
* [ID s2_q3_b It only does it when I lean towards you.] # charEmoji=hot_face
    NPC: Then lean back. No. Don't lean back.
* [ID s2_q3_c $price_1 I'm going under it, with a torch. Talk me through it.] # charEmoji=flushed
    NPC: You're under a table. Without me. # fillBar=choose_paid_price_1
    Player: Somebody's written on it. "Ida, 1958. Rain."
    NPC: That's who made it. We sign where nobody looks.
    Player: Do you?
    NPC: Every one I've mended. "Tom, uninvited", and the date. There's one over the mayor's knees. He thinks it was the floor.
    ~ signed = "yes"
- Player: Say something out loud. If I'm going to feel you through two metres of steel, I want to know what's coming.
// Spoken: Evening. It's Tom. I measured this twice, and it comes to twelve seconds. Two for hello. One for my nerves. And the rest, I just thought I'd spend with you.
CMD # audio_message=tom_says_twelve_seconds
* [ID s2_q4_a I'm taking that one to bed with me.] # charEmoji=heart
    NPC: If I'd known where it was going, I'd have combed my beard.
* [ID s2_q4_b Were you nervous? With those shoulders?] # charEmoji=sweat_smile
    NPC: They're mostly for carrying doors. They're no help with you at all.
- Player: I get one guess, about Sunday. What are we making?
* [ID s2_q5_a A boat, so we can run away to sea.] # charEmoji=relaxed
    NPC: No, I'm sick in the bath. I've made a note of the running away.
* [ID s2_q5_b A bed.] # charEmoji=flushed
    NPC: No. I've made a note of it, though, and underlined it.
- Player: Then I'll just have to lie here and wonder.
NPC: Sunday at six. I've sanded your handle. # playerEmoji=(fire,choose_right_emoji)(joy,choose_wrong_emoji)
CMD # statusInactive=minutes:1
-> S03

=== S03 ===
CMD # statusOnline
{
- tree == "cherry":
    NPC: I'm by the cherry in a clean shirt, and it keeps dropping blossom on me. I look like a bride.
- else:
    NPC: I'm by the oak in a clean shirt. The tide's gone out, but it keeps looking back.
}
Player: I can see you. Have you combed your beard?
NPC: Twice.
-> TOM_THE_OTHER_END

=== TOM_THE_OTHER_END ===
CMD # startCutscene # cutscene_id=tom_the_other_end
{
- tree == "cherry":
    CMD # changeBG=park # duration=1
    CMD # showNPC # emotion=smile
    Narrator: The old cherry lies right across the path. He stands beside it with two metres of saw, holding it the way other men hold flowers.
- else:
    CMD # changeBG=harbour # duration=1
    CMD # showNPC # emotion=smile
    Narrator: The oak lies on the slipway like something that has swum a long way. He stands beside it with two metres of saw, holding it the way other men hold flowers.
}
Narrator: One handle is dark and shiny. The other is as pale as the day it was made.
NPC: That one's yours. I bought it thirteen years ago. I was single then as well. # emotion=smile
* [ID s3_q1_a Take hold of your end.] # action
    Narrator: He was right, you can feel him through it. He is holding his breath.
* [ID s3_q1_b Thirteen years? You might have said something.]
    NPC: I've only known you since Monday. I thought Monday was quite forward. # emotion=smile
- Narrator: You pull. He pulls. For a minute it sings along. Then it bites, and stops dead.
NPC: That's somebody pushing. # emotion=smile
Player: It isn't me.
Narrator: He looks at his own two hands for some time.
NPC: No. It's me. I'm trying to get to the end, to hear what you'll say. # emotion=surprised
* [ID s3_q2_a There's no hurry. I like it here in the middle.]
    NPC: Do you? I've never stopped to look. It is nice, isn't it? # emotion=happy
* [ID s3_q2_b Then stop helping, and let me have it.]
    NPC: Let you have it. Yes. I tell the apprentices that every day. # emotion=smile
- Narrator: So he calls it out, whose turn it is.
NPC: Mine. Yours. Mine. Yours. # emotion=smile
Narrator: After a while, neither of you is talking about the saw.
{
- tree == "cherry":
    Narrator: A coach party from Bavaria has stopped to watch. When the trunk drops, they go wild. "Where we come from," calls one, "that means you're married!"
    NPC: I didn't know that. I'd have worn a tie. # emotion=surprised
- else:
    Narrator: The sea comes in over your shoes, and then your knees, and neither of you mentions it. Then the oak parts with a sigh, and a wave carries off the far half.
    NPC: That's fair. It did bring it. # emotion=happy
}
Narrator: Now there's nothing between you but a little sawdust.
* [ID s3_q3_a Walk through the gap and kiss him.] # action
    Narrator: He holds your face like something freshly glued: firmly, and for as long as it says on the tin.
* [ID s3_q3_b You've got sawdust on your mouth.]
    NPC: Where? # emotion=flirty
    Narrator: You show him. He stands perfectly still for it, like a good plank.
* [ID s3_q3_c $price_2 What did it do for thirteen years, with nobody on my end?]
    Narrator: He sits down on the trunk, bends the blade across his knee and taps it with the pencil. It sings like a ghost with a very good ear.
    NPC: That's all it's good for, with one. # emotion=sad
    Narrator: It is the loneliest sound you've ever heard, and it is "Happy Birthday".
    Player: Whose birthday was it?
    NPC: Mine. Every May. I do the harmony as well. # emotion=smile
    Narrator: You sit down behind him, put both arms round him, and sing him the words. At "dear Tom" he loses the tune, because you are kissing the back of his neck.
- NPC: Right. It's going to be a table. # emotion=smile
Player: But you must have dozens.
NPC: I've made six hundred. I haven't got one. A table for one's only a shelf. # emotion=sad
Player: So when do we eat?
NPC: That's the thing. It's got to dry out first, and that takes a year for every inch. # emotion=surprised
Narrator: His ears have gone the colour of his shirt.
NPC: So what I need to ask you is, how thick would you like it? # emotion=surprised
CMD # endCutscene # progressPoints=50
NPC: I'm home, and I can still feel you in both arms.
* [ID s3_q4_a You asked me for YEARS, Tom. On a first date.] # charEmoji=see_no_evil
    NPC: I did think of asking for Thursday. But you can't make a table by Thursday.
* [ID s3_q4_b I've got sawdust down my neck, and I don't want to wash it off.] # charEmoji=heart_eyes
    NPC: Leave it. I've got your handprint on my shirt, and I've hung it up.
- Player: I haven't given you an answer.
NPC: No. Take your time. The mill opens on Wednesday and they'll want a number, so measure it twice. # playerEmoji=(heart,choose_right_emoji)(grimacing,choose_wrong_emoji)
CMD # statusInactive=minutes:2
-> S04

=== S04 ===
CMD # statusOnline
NPC: It needn't be a thick one.
NPC: Half an inch would do. That's a tray, really. I'd be very glad of a tray.
NPC: I know. That's three. I can hear it jamming from here.
CMD # image=photo_2
NPC: This is me in the rain, at the tram stop by the mill, not minding either way. # playerEmoji=(pleading_face,choose_right_emoji)(joy,choose_wrong_emoji)
Player: That's the worst not minding I've ever seen. Tom, let go. It's my pull.
NPC: Yours.
* [ID s4_q1_a One inch. And next year, you ask me again.] # charEmoji=heart
    ~ inches = "one"
    NPC: Then I'd glue another on top. And another, the year after that.
    Player: When we're eighty, we'll need ladders to get at the soup.
    NPC: I'll make the ladders.
* [ID s4_q1_b Four. I want one that takes both of us to lift.] # charEmoji=heart
    ~ inches = "four"
    NPC: Four. I'll be forty-three.
    Player: You'll be across from me, passing the salt.
    NPC: I've told the man at the mill. He asked if it was for cattle, and I said no, it's for breakfast.
- Player: There's only one thing. What do we eat off until then?
NPC: I generally stand.
Player: I've got a table, you know.
NPC: I do know. I've not slept since last Wednesday.
* [ID s4_q2_a Come to dinner on Friday, Tom. I'm asking you.] # charEmoji=sob
    NPC: Hold on. Nobody's ever asked me before I got there.
* [ID s4_q2_b You're invited. Friday at eight. I've washed a glass.] # charEmoji=sob
    NPC: Is that it? Is that what they look like? I've shown it to the man at the mill.
- Player: On one condition. You don't touch the table.
CMD # pause=4
NPC: What, all evening? # playerEmoji=(joy,choose_right_emoji)(smirk,choose_wrong_emoji)
CMD # statusInactive=minutes:2
-> S05

=== S05 ===
CMD # statusOnline
Player: I can't leave the risotto, so I'm texting a man in my own living room. You've gone very quiet.
NPC: I'm under it.
Player: Tom! You promised.
NPC: I'm not touching it. I'm just lying beside it.
CMD # image=photo_3
Player: And what's that?
NPC: Me at your window, in the shirt I ironed for you. I was hoping you'd look at that instead. # playerEmoji=(heart_eyes,choose_right_emoji)(joy,choose_wrong_emoji)
{
- signed == "yes":
    Player: You'd better not have got that pencil out.
    NPC: Only to sign it. It says "Tom, invited".
- else:
    Player: You ironed a shirt for a risotto?
    NPC: For you. I'd have eaten the risotto in my overalls.
}
{
- inches == "one":
    Player: It only has to last us till next year.
- else:
    Player: It only has to last us four years.
}
NPC: It's the back left. I'm saying nothing. It's entirely up to you.
* [ID s5_q1_a Leave it. I want to feel it when you lean on the other side.] # charEmoji=heart
    NPC: Like the saw.
    Player: Like the saw. Now get up, sit down and put your elbows on it.
    CMD # pause=3
    NPC: Tock.
    Player: There you are. Two minutes, I'm just doing the cheese.
    CMD # pause=4
    Player: You've gone quiet again. Are you back under it?
    NPC: No. You've left the kitchen door open, and I'm looking at you.
* [ID s5_q1_b Go on, then. You're invited.] # charEmoji=heart
    {
    - tree == "cherry":
        NPC: I've a wedge in my pocket. I cut it on Sunday, off our cherry.
    - else:
        NPC: I've a wedge in my pocket. I cut it on Sunday, off our oak.
    }
    Player: You brought a wedge to dinner.
    NPC: It's the first piece of our table. I thought it might like to start early.
    CMD # pause=4
    NPC: There. You could play billiards on that.
    Player: Then what's rattling? I can hear the forks from in here.
    NPC: That's me.
- CMD # statusOffline
-> END
