// Four seconds
VAR player_name = ""
VAR character_name = ""
VAR character_name_short = ""
VAR skill = ""
VAR word = ""
VAR told = ""
VAR end = ""
-> S01

=== S01 ===
CMD # statusOnline
NPC: Hello! Sorry! Odd first question (I do have normal ones): do you live south of the gasworks?
* [ID s1_q1_a I do. Why?] # charEmoji=eyes
    NPC: Oh, you BEAUTY. (Geographically.) (And otherwise, I've just looked.)
* [ID s1_q1_b I can be south of the gasworks for the right person.] # charEmoji=star_face
    NPC: That's the most romantic thing anyone's said to me, and I need you there by two.
- NPC: I'm Priya, I'm an astronomer, and I set my search radius to 800 metres on purpose.
CMD # image=photo_1
NPC: (Me, indoors, with a telescope that's no use tonight.) # playerEmoji=(heart_eyes,choose_right_emoji)(star_face,choose_wrong_emoji)
NPC: There's a rock I've been following for three years. Out past Mars. It's one pixel.
NPC: I think it's secretly TWO rocks, going round each other. Nobody else thinks so. (Julian has a podcast about not thinking so.)
NPC: Tonight at 02:14 it passes in front of a star, and its shadow goes across this town.
NPC: If you're in the shadow, the star goes out. Four seconds, about.
Player: And if it's two rocks?
NPC: Then it goes out TWICE.
NPC: That's it! That's the whole experiment! You look up and count!
NPC: I've got the north edge, and Mrs Tibbs has the middle (84, retired dinner lady, telescope made of drainpipe).
NPC: The south was a dentist, but he's had a baby.
NPC: Next chance is in 61 years. No pressure. (Enormous pressure.)
* [ID s1_q2_a I've never observed anything in my life.]
    ~ skill = "new"
    NPC: Perfect, no bad habits. Eyes are very good instruments, they're just attached to people.
* [ID s1_q2_b I'm extremely reliable.] # charEmoji=sunglasses
    ~ skill = "sure"
    NPC: I'm writing "extremely reliable" in the log. In pen.
* [ID s1_q2_c $price_1 I'm good at staring at lovely things. I'm doing it now.] # charEmoji=flushed
    ~ skill = "dot"
    NPC: That is (checks) a relevant qualification. # fillBar=choose_paid_price_1
    NPC: (I didn't check anything. I needed a second.)
    NPC: My logbook's got a column for "other objects of interest". Eight years, and it's one bat and a weather balloon.
    Player: I'd like to be an object of interest.
    NPC: You're already in! 01:22, bright, to the south, not in any catalogue.
    NPC: (I've done a drawing. It's a dot.) (I did it four times, to get it right.)
- NPC: Training! Go to a window. Find the moon.
CMD # image=moon_through_telescope
NPC: Like this, but without Kevin. (He lives on the dome. He's a co-author at this point.) # playerEmoji=(joy,choose_right_emoji)(star,choose_wrong_emoji)
NPC: Now one fist to the left, arm straight. There's an orange star on its own.
Player: Got it.
NPC: Say hello. (Not required. I just always do.)
NPC: Now we measure your lag. Everybody's got one. When I say NOW, say anything, fast.
NPC: It won't be straight away. I'll lull you first. Do you have brothers and sisters? I've got
NPC: NOW
* [ID s1_q3_a Potato!] # charEmoji=joy
    ~ word = "potato"
    NPC: 0.4 seconds! And that's what it's shaped like (we think), so, spooky.
* [ID s1_q3_b What? Oh! Now!] # charEmoji=sweat_smile
    ~ word = "what"
    NPC: 1.9 seconds. That's fine! That's about the same as the Astronomer Royal.
- NPC: (Two brothers. Both dentists. Not that dentist.)
Player: Why does it matter so much if it's two?
NPC: Officially: you can weigh them, from how they go round each other.
NPC: Unofficially: its brightness has a little limp. Every thirty hours. Like someone walking next to someone shorter.
NPC: I noticed it one Christmas, on my own in the dome, and I've never been able to un-notice it.
NPC: Anyway! Rules.
NPC: Rule one: from 02:13, do not look away. Not for anything. Not if the house is burgled.
NPC: Rule two: tell me what you SAW, not what I'd like.
NPC: I mention it because I'm told I have a face like a dog outside a shop, and people tell me things to make it stop.
NPC: Go and find a coat! Back at ten past!
CMD # statusInactive=minutes:1
-> S02

=== S02 ===
CMD # statusOnline
NPC: 02:10. Stations!
NPC: Mrs Tibbs reports "ready, and has been since Tuesday".
NPC: The shadow's over the Atlantic just now, doing fifteen kilometres a second, and nobody on the ships knows.
NPC: How's the southern station? Comfortable?
* [ID s2_q1_a Deckchair, blanket, biscuits.] # charEmoji=positive
    NPC: That's better funded than I am.
* [ID s2_q1_b I'm lying on a bin.] # charEmoji=joy
    NPC: Some of the great discoveries were made from bins. (None yet.) (But the field's young.)
- NPC: It's odd, I've done hundreds of these and I've never had anyone looking at the same thing at the same time.
NPC: (Apart from Mrs Tibbs, who doesn't chat.)
NPC: It's like holding hands, but with a very long thin triangle.
NPC: I'm on the roof, it's beautifully clear, there's just one tiny
NPC: oh no
NPC: No no no. Shoo.
NPC: It's the size of a SOFA. The entire sky is empty and it's parking on my star.
NPC: I'm out. Three years, and I'm looking at the underside of some water.
* [ID s2_q2_a Can you run somewhere?] # charEmoji=scream
    NPC: Not 400 metres in ninety seconds, I've got a doctorate.
* [ID s2_q2_b I've still got it. Clear as anything.] # charEmoji=fitness
    NPC: Then it's you and a drainpipe. Oh, I feel sick. (Happy sick.) (No, just sick.)
- NPC: 02:13. Eyes up. I'm going to be completely silent now.
CMD # pause=3
NPC: (You're doing so well.)
NPC: (Sorry.)
CMD # pause=3
NPC: (I just want to say, whatever happens, this is the nicest night I've had in ages and I really like you.)
CMD # pause=3
NPC: 02:15!! That's it! It's gone over!
NPC: Mrs Tibbs got ONE blink, four seconds. That's the big rock. So if there's a little one, it went over you.
NPC: Well? WELL?
NPC: What did you see?
* [ID s2_q3_a It blinked. A short one. I'm almost sure.] # charEmoji=scream
    ~ told = "fib"
    NPC: IT BLINKED
    NPC: I've just kissed Kevin. He's furious.
    NPC: How short? Half a second? It'd be about half a second. Was it half a second?
    Player: About that.
    NPC: I KNEW it. I'm writing to the Bureau. I'm waking Julian. I'm going to wake him TWICE.
* [ID s2_q3_b Priya, I'm sorry. My phone lit up and I looked at it.] # charEmoji=open_mouth
    ~ told = "true"
    NPC: You looked at your
    NPC: Who on earth texts somebody at 02:14 on the one
    NPC: Oh.
    Player: It was a very nice message.
    NPC: I broke rule one. With my own thumbs. From 800 metres away.
-
{
- told == "fib":
    NPC: You've no idea what you've given me. Go to bed, you wonderful instrument. # playerEmoji=(grimacing,choose_right_emoji)(heart,choose_wrong_emoji)
- else:
    NPC: I'm going to go and sit inside the telescope for a bit. It's not you. Thank you for saying. # playerEmoji=(hugging_face,choose_right_emoji)(sob,choose_wrong_emoji)
}
CMD # statusInactive=minutes:4
-> S03

=== S03 ===
CMD # statusOnline
CMD # image=photo_2
NPC: (All-night bookshop. I come here to be near things that are finished.)
{
- told == "fib":
    NPC: The announcement's drafted! You're third author. It goes at noon.
    NPC: There's just the observer's form. Question 6, "Was your attention continuous?" It's a formality.
    NPC: Only I was putting the times in, and my last message says Read 02:14.
    NPC: That'll be the phone being wrong. Phones are often wrong. (They're set by atomic clocks.)
    NPC: I'm not doing the face. I've got a book in front of it. What shall I put?
- else:
    NPC: I've been doing sums. You only looked down for about three seconds. Odds are you'd have missed nothing.
    NPC: And you might have seen a flicker, out of the corner? People do. The corner's the most sensitive part.
    NPC: If you thought you MIGHT have, I could put "probable". "Probable" would get me another year's funding.
    NPC: I'm not asking. (I'm sort of standing near asking.)
    NPC: What shall I put?
}
* {told == "fib"} [ID s3_q1_a I didn't see it. I read your message, and then I couldn't bear to tell you.] # charEmoji=broken_heart
    ~ end = "owned"
    NPC: Yes.
    NPC: I knew at about five. I went on formatting the references for two hours.
    NPC: I'm cross. It's about a four, out of ten. And I did the face at you, which is entrapment.
* {told == "fib"} [ID s3_q1_b Put "continuous". You deserve this.]
    ~ end = "hers"
    NPC: That's so kind, and I've just found out that I can't.
    NPC: I had the pen on the box. But then I'd never know, you see. It'd be two rocks for everybody except me.
    NPC: Please don't ever give me a present like that again.
* {told != "fib"} [ID s3_q1_c Put that I didn't see it. Rule two.] # charEmoji=pleading_face
    ~ end = "firm"
    NPC: Rule two. Who wrote these rules? She sounds insufferable.
    NPC: Thank you. I wanted to hear it bounce off somebody.
* {told != "fib"} [ID s3_q1_d Put "probable", if it helps.]
    ~ end = "hers"
    NPC: Oh, it looks horrible written down. It's like seeing your own handwriting on a ransom note.
    NPC: No. Sorry. I shouldn't have asked, and you mustn't let me.
- NPC: "Southern station: no data. Observer distracted by principal investigator."
NPC: There. Sent. That's in the literature for ever.
Player: What happens now?
NPC: Julian does an episode. My contract ends in June. The rocks (rock) carry on not minding.
NPC: The stupid thing is I'd never sent anyone a message like that. I'm usually years late. I picked the ONE four seconds.
* [ID s3_q2_a For what it's worth, I'd look again.] # charEmoji=heart
    NPC: That is appalling practice and I'm going to think about it all day.
* [ID s3_q2_b Was anyone else looking up? By accident?] # charEmoji=face_with_monocle
    NPC: At 02:14? South of the gasworks? Only burglars and people with
- NPC: Hang on. The dentist's ringing.
NPC: He's apologising for dropping out. He says the baby only stops crying if you hold her up to the window.
NPC: He says he was filming her. For the grandmother.
NPC: {player_name}, WHICH WAY DOES HIS WINDOW FACE # playerEmoji=(scream,choose_right_emoji)(pray,choose_wrong_emoji)
CMD # statusInactive=minutes:3
-> S04

=== S04 ===
CMD # statusOnline
NPC: I've got the file. I haven't opened it. I've been to a cousin's engagement and back with it in my pocket.
CMD # image=photo_3
NPC: (Hence the outfit.) (I've changed since, it's freezing up here.) Come up to the dome? I don't trust myself to see only what's there.
-> PRIYA_THE_DOME

=== PRIYA_THE_DOME ===
CMD # startCutscene # cutscene_id=priya_the_dome
CMD # changeBG=observatory # duration=1
CMD # showNPC # emotion=surprised
Narrator: A laptop on a stepladder. A very small person in a balaclava has brought a flask.
NPC: That's Mrs Tibbs. That's the baby. That smudge over the baby's ear is my star. # emotion=smile
NPC: I'm going to face the wall. You watch, and tell me. # emotion=sad
{
- end == "hers":
    NPC: And don't be kind. Only what it does. # emotion=sad
- end == "owned":
    NPC: It has to be you. You know what the other thing feels like now. # emotion=smile
- else:
    NPC: It has to be you. You've told me no twice, you're the best-calibrated thing in the building. # emotion=smile
}
Narrator: 02:14. The baby yawns. Your phone buzzes in your pocket.
* [ID s4_q1_a Ignore it.] # action
    NPC: That was me. That was a test. (Sorry.) # emotion=happy
* [ID s4_q1_b Hand the phone to Mrs Tibbs without looking.] # action
    Narrator: She puts it in the flask bag and sits on it.
- Narrator: Over one small ear, the star burns, and burns, and is not there, and burns.
Player: Half a second, Priya. It went out.
NPC: Is that what you saw, or what I'd like? # emotion=sad
* [ID s4_q2_a Both.]
    NPC: Both. I didn't know it could be both. # emotion=surprised
* [ID s4_q2_b Turn round and see for yourself.]
    Narrator: She watches it six times. The seventh time she says hello.
* [ID s4_q2_c $price_2 Turn her round by the shoulders, and kiss her.] # action
    NPC: That's not a recognised way of reporting a result. (Please repeat it, for the error bars.) # emotion=flirty
    Narrator: You repeat it. "Four seconds," says Mrs Tibbs, who times everything.
    NPC: Only four? But everything went out. The laptop, the dome, Kevin. # emotion=surprised
    NPC: (I've timed hundreds of these, and I never once thought how nice it might be for the star.) # emotion=smile
- NPC: It's two. It's been two all along. All that way out, in the dark, and it had company. # emotion=happy
Narrator: "Told you," says Mrs Tibbs, who hadn't.
CMD # endCutscene # progressPoints=50
NPC: I have written up our night in the dome. Authors: Nair, Tibbs, and a person aged nine days.
NPC: Julian's asked me on the podcast. I said I'd have to check my diary (and then just sat there, for a lovely long time).
{
- word == "potato":
    NPC: We get to name them. The big one's Potato, after your lag. The little one's Small Potato. The committee is "considering its position".
- else:
    NPC: We get to name them. I've put in for What and Oh, after your lag. The committee is "considering its position".
}
{
- skill == "sure":
    NPC: You're in the acknowledgements as "extremely reliable". (It was in pen.)
- skill == "dot":
    NPC: You're in the acknowledgements as "a bright object to the south". (They printed the dot!)
- else:
    NPC: You're in the acknowledgements, "for looking at the wrong thing".
}
NPC: I never got an answer, by the way. To the 02:14 message. (No rush.) (61 years is fine.)
* [ID s4_q3_a I really like you too.] # charEmoji=heart
    NPC: Independently confirmed!
* [ID s4_q3_b I'd like a few more nights of data.] # charEmoji=wink
    NPC: Oh, that's the RIGHT answer. That's so annoying. Thursday's clear.
- CMD # statusOffline
-> END
