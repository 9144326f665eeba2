// Claims and liabilities
VAR player_name = ""
VAR character_name = ""
VAR character_name_short = ""
VAR in = ""
VAR dept = ""
VAR said = ""
VAR colin = ""
-> S01

=== S01 ===
CMD # statusOnline
NPC: HI. quick one. do you know anything about insurance
* [ID s1_q1_a A little. Why?] # charEmoji=star_face
    NPC: a LITTLE. oh thank god. an expert
* [ID s1_q1_b Nothing at all.] # charEmoji=joy
    NPC: same!! and i've been in it seven years
- NPC: zoe. hi. sorry. typing upside down, they're relighting
CMD # image=photo_1
NPC: that's me right way up # playerEmoji=(heart_eyes,choose_right_emoji)(fire,choose_wrong_emoji)
NPC: so i'm a stunt double. cars, stairs, windows, bit of fire
NPC: and my mum thinks i work in claims at Harbour Mutual
Player: For seven years?
NPC: it was meant to be one weekend!!
NPC: she WORRIES ok. she cut my grapes in half till i was nineteen
NPC: she rings if she hears a siren. any siren. she rang once because of one on the telly
NPC: so i said insurance. and she was SO happy. she said "oh, a chair"
* [ID s1_q2_a How do you explain the bruises?] # charEmoji=face_with_raised_eyebrow
    NPC: badminton
    NPC: she thinks it's the most violent sport on earth. she's written to them
* [ID s1_q2_b That's a long time to keep it up.] # charEmoji=open_mouth
    NPC: i've been PROMOTED twice. i had to, she was getting indignant
- NPC: there's a whole office. there's Janet who steals my yoghurt. there's Colin with the leg
NPC: mum sends Colin a card at christmas
NPC: anyway she's invited "someone from work" to sunday lunch and i've run out of reasons they're all ill
NPC: so
NPC: how would you like to be from work
* [ID s1_q3_a I was born for this.] # charEmoji=fire
    ~ in = "keen"
    NPC: YES. ok. i love you. professionally
* [ID s1_q3_b This is a terrible idea. I'm in.] # charEmoji=joy
    ~ in = "wary"
    NPC: that's what i say before every single job
* [ID s1_q3_c $price_1 Can I be the colleague you have a crush on?] # charEmoji=flushed
    ~ in = "crush"
    NPC: oh NO. that's so much better. that explains why i never mention you # fillBar=choose_paid_price_1
    NPC: all the blood's in my head already so you can't tell i'm blushing
- NPC: you need a department
* [ID s1_q4_a Floods.]
    ~ dept = "floods"
    NPC: brooding. deep. i like it
* [ID s1_q4_b Pets.] # charEmoji=pets
    ~ dept = "pets"
    NPC: she'll ask you about tortoises. have a position on tortoises
* [ID s1_q4_c Acts of God.] # charEmoji=joy
    ~ dept = "god"
    NPC: is that a DEPARTMENT?? it is now. you have a corner office
- NPC: hang on they want me
CMD # pause=3
NPC: back. went through a greenhouse
Player: Are you all right?!
NPC: it's sugar! i had some
NPC: ok rules. one, i have never been on a motorbike
NPC: two, the scar on my chin is from a ring binder
NPC: three, if the telly's on and there's a film, you TURN IT OFF. i'm in most of them
* [ID s1_q5_a Have you ever thought of just telling her?]
    NPC: i got as far as "mum, you know stairs" once
    NPC: she put her hand on her chest. i said never mind
* [ID s1_q5_b What happens if she finds out?]
    NPC: she never sleeps again
    NPC: that's not a joke one. that's just what happens
- NPC: it's fine!! it's a system. nobody gets hurt
NPC: well i do. constantly. but nobody gets WORRIED # playerEmoji=(grimacing,choose_right_emoji)(joy,choose_wrong_emoji)
NPC: sunday, one o'clock. dress like you own a stapler
CMD # statusInactive=minutes:2
-> S02

=== S02 ===
CMD # statusOnline
NPC: ok we're in the hall. she's getting the good plates. phone under the table, i'll feed you lines
NPC: you look SO boring. thank you. it's perfect
Player: Why is there foam on all the corners?
NPC: from when i was two. she never saw a reason to take it off
NPC: here she comes. she's going to ask what i'm like at the office
* [ID s2_q1_a "Zoe is the most careful person I know."] # charEmoji=pleading_face
    ~ said = "careful"
    NPC: oh that's good. she's gone pink
    NPC: it's true actually. i check a rope twenty times
* [ID s2_q1_b "She throws herself into her work."] # charEmoji=scream
    ~ said = "throws"
    NPC: i will END you
    NPC: she said "she always did". ok. we survived. don't be funny again
- NPC: she's asking about your department
{
- dept == "floods":
    NPC: you said "it comes in waves". she's nodding. HOW is that working
- dept == "pets":
    NPC: you said you're broadly in favour of tortoises. she's giving you extra potatoes
- dept == "god":
    NPC: you said you're not allowed to discuss the client. i've got gravy up my nose
}
NPC: uh oh. she's asking after Colin's leg
NPC: i can't remember which leg. i can't remember what's WRONG with it
* [ID s2_q2_a "Much better. He's dancing again."]
    ~ colin = "dance"
    NPC: he had it OFF, {player_name}. i've just remembered. two summers ago
    NPC: she says that's wonderful, what they can do now
* [ID s2_q2_b "We don't talk about Colin. Not since Janet."] # charEmoji=joy
    ~ colin = "janet"
    NPC: WHAT. what did they DO
    NPC: i'm going to have to keep this going for YEARS
- NPC: ok she's gone for the trifle. you're smashing it
NPC: that's me on the fridge btw
CMD # image=photo_2
NPC: i told her it was a team-building day. i'd just been pulled out of that harbour in a car # playerEmoji=(joy,choose_right_emoji)(heart_eyes,choose_wrong_emoji)
NPC: go and use the loo, it's what a colleague would do. top of the stairs, second door
Player: Going.
NPC: you've been ages
NPC: SECOND door. first one's her sewing room, nobody's allowed in there
NPC: hello??
NPC: you went in the first door didn't you
* [ID s2_q3_a Zoe, there's something in here you should see.]
    NPC: is it sewing
    NPC: say it's sewing
* [ID s2_q3_b It's just sewing. Coming down now.] # charEmoji=face_with_raised_eyebrow
    NPC: you're a GREAT liar at lunch and a terrible one now
    NPC: what's in there
- Player: Scrapbooks. Eleven of them. One for each film.
NPC: no
Player: Ticket stubs. Freeze-frames. She's circled the back of your head.
NPC: no no no
NPC: she doesn't go to the cinema. she says it's too dark to see the steps
NPC: what else
* [ID s2_q4_a She's written notes. "Left knee again." "Good roll."] # charEmoji=pleading_face
    NPC: it WAS the left knee
    NPC: she sent me a heat pad that week. she said it was for the badminton
* [ID s2_q4_b She saw the waterfall one fourteen times.] # charEmoji=sob
    NPC: she can't even watch me use a bread knife
- NPC: how far back
Player: The first page is seven years old.
NPC: she's known the whole time
NPC: she's been sending christmas cards to a man she KNOWS i made up
NPC: she's coming back in with the trifle. she's put a cherry on mine. she's cut it in half
NPC: i can't. i've jumped off a DAM and i can't look at her
* [ID s2_q5_a Tell her now. I'll come down.] # charEmoji=fitness
    NPC: i opened my mouth and said "lovely custard"
    NPC: i need a crash mat for this. i need a run-up
* [ID s2_q5_b Just eat your trifle. It'll keep.] # charEmoji=hugging_face
    NPC: ok. eating. crying a bit. told her it's the sherry
* [ID s2_q5_c $price_1 Hold my hand under the table when I get there.] # charEmoji=heart
    NPC: ok # fillBar=choose_paid_price_1
    NPC: sorry about the grip. it's from ledges
- NPC: there's a thing on friday. the stunt awards, at the Alhambra. i'm up for Best Fall
NPC: i get two guests. i was going to bring you and a coat # playerEmoji=(eyes,choose_right_emoji)(pray,choose_wrong_emoji)
CMD # statusInactive=minutes:5
-> S03

=== S03 ===
CMD # statusOnline
NPC: i put the ticket through her door. no note. ran away. cleared the hedge
NPC: that was tuesday and she hasn't rung. there have been FOUR sirens
NPC: i rang HER. me!! i got the answerphone. it's just her saying "if it's bad news, sit down first"
NPC: row F. there's an empty seat next to you and i can't stop looking at it through the curtain
Player: Breathe. Check your rope.
-> ZOE_BEST_FALL

=== ZOE_BEST_FALL ===
CMD # startCutscene # cutscene_id=zoe_best_fall
CMD # changeBG=theatre # duration=1
CMD # showNPC # emotion=surprised
Narrator: The Alhambra is full of people with wonderful posture and slight limps. Zoe drops into the seat on your left. The one on your right stays empty.
NPC: She's not coming. That's fine. It's very dark in here, and there's steps. # emotion=sad
NPC: I thought I was protecting her. And she's been sat up there on her own with it. Fourteen times. # emotion=sad
* [ID s3_q1_a You were both protecting each other.]
    NPC: We're both idiots, you mean. It's genetic. # emotion=sad
* [ID s3_q1_b She knew, and she never asked you to stop.]
    NPC: No. She didn't, did she? She stopped me having a SKATEBOARD. # emotion=surprised
- Narrator: The lights dim. Someone is coming down the aisle, very slowly, with her own torch.
Narrator: She sits, puts her handbag on her knees, and says to you, "Hello again. How's work?"
NPC: Mum. I'm not in insurance. # emotion=surprised
Narrator: "No, love," says Mrs Flynn. "You can't even spell it."
NPC: How did you know? # emotion=sad
Narrator: "I went to see that submarine film with Pat. And a girl fell off a crane, and stuck her left foot out. You did that off the sofa."
NPC: Why didn't you SAY? # emotion=sad
Narrator: "Because you'd have seen my face. And then you'd have been thinking about my face, up on the crane. I wanted you thinking about the crane."
Narrator: Zoe makes a noise like an airbag going down.
Narrator: "I watch it till I'm not frightened. Then I watch it once more, to see how good you are."
* [ID s3_q2_a Swap seats with Zoe.] # action
    Narrator: She goes over you rather than round. Her mother checks her for damage, and then just holds on.
* [ID s3_q2_b Pass along a tissue.] # action
    Narrator: Mrs Flynn already has one out. She has had it out for seven years.
- Narrator: On the screen, a small red-headed figure goes off a dam. A voice says, "And the winner is."
NPC: Oh, you're JOKING. Now? With this face? # emotion=surprised
Narrator: She takes the stairs to the stage, catches her heel on the top one, and goes down all six.
Narrator: Nine hundred professionals wince. One voice, from row F, calls, "Good roll."
NPC: Thank you. That's my mum. This is for her, it's got corners, she can put foam on it. # emotion=happy
{
- dept == "floods":
    NPC: And it's for my colleague from Floods. Who opened the wrong door. # emotion=flirty
- dept == "pets":
    NPC: And it's for my colleague from Pets. Who opened the wrong door. # emotion=flirty
- dept == "god":
    NPC: And it's for my colleague from Acts of God. Which is about right. # emotion=flirty
}
CMD # endCutscene # progressPoints=50
NPC: she's coming to set on monday. she's bringing the stunt coordinator a LIST
NPC: we've agreed i ring after every job and say "down safe". that's all she wanted. two words
NPC: seven years of Janet and it was two words
{
- colin == "dance":
    NPC: she asked me to pass on her congratulations to Colin about the dancing. she's EVIL. i get it from somewhere
- colin == "janet":
    NPC: she does want to know what happened with Colin and Janet. she knows they're not real. she says that's not the point
}
{
- said == "careful":
    NPC: she says she knew you were a fake but you meant the bit about careful
- said == "throws":
    NPC: she says "throws herself into her work" nearly killed her. she had to go and laugh in the pantry
}
NPC: also she says the sewing room's always locked. she left it open on purpose. you were a PLANT # playerEmoji=(exploding_head,choose_right_emoji)(joy,choose_wrong_emoji)
NPC: so you're fired from Harbour Mutual. Janet did a collection. which means there's no rule against it
* [ID s3_q3_a Against what?] # charEmoji=smirk
    NPC: don't make me say it, i've done SO much feelings this week
    NPC: dinner. you. me. something with a sharp knife
* [ID s3_q3_b I'd love to.] # charEmoji=heart
    NPC: i hadn't ASKED yet. i had a whole run-up
-
{
- in == "crush":
    NPC: the crush was supposed to be a cover story btw. it's gone a bit method
}
CMD # image=photo_3
NPC: press photo. you can't see the shoulder tape # playerEmoji=(heart_eyes,choose_right_emoji)(fire,choose_wrong_emoji)
NPC: i know how to fall, is the thing. you go loose and you look where you want to land
NPC: looking at you
NPC: down safe x
CMD # statusOffline
-> END
