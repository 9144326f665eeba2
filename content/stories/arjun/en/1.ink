// A small scratch
VAR player_name = ""
VAR character_name = ""
VAR character_name_short = ""
VAR day = ""
VAR sticker = ""
VAR manner = ""
VAR charge = ""
-> S01

=== S01 ===
CMD # statusOnline
NPC: Hello there! And who have we got today?
NPC: Sorry. I've been on the ward for twelve hours. I nearly asked if you'd brought a teddy.
NPC: Let's start again. On a scale from smiley face to crying face, how was your day?
* [ID s1_q1_a Smiley face.] # charEmoji=grin
    ~ day = "good"
    NPC: Excellent. Keep doing whatever that was, twice daily.
* [ID s1_q1_b The one with the flat mouth.] # charEmoji=hugging_face
    ~ day = "flat"
    NPC: Ah, number three. Very underdiagnosed. I prescribe toast.
* [ID s1_q1_c Crying face, if I'm honest.] # charEmoji=hugging_face
    ~ day = "bad"
    NPC: Thank you for telling me. That was the hard part, and you did it really well.
- NPC: I'm Arjun. I mend children at St Brendan's.
CMD # image=photo_1
NPC: Off duty. There's a sticker in my hair in this and nobody told me for two days. # playerEmoji=(joy,choose_right_emoji)(heart_eyes,choose_wrong_emoji)
NPC: Speaking of which, everyone gets one for coming in. Dinosaur or rocket?
* [ID s1_q2_a Dinosaur.]
    ~ sticker = "dino"
    NPC: A stegosaurus. It says I WAS ROARSOME. I don't write them.
* [ID s1_q2_b Rocket.] # charEmoji=rocket
    ~ sticker = "rocket"
    NPC: It says OUT OF THIS WARD. I did write that one.
- NPC: Now, may I get a second opinion? It's about a patient.
NPC: Male, 33. Otherwise well. Good hair.
NPC: Needs one routine travel jab, and has cancelled the appointment six times.
Player: Is the patient a doctor?
NPC: I can't discuss his occupation.
NPC: He gives about forty injections a week and is known for being lovely about it.
* [ID s1_q3_a What were the six excuses?] # charEmoji=popcorn
    NPC: Emergency, emergency, traffic, a different emergency, "I've just eaten".
    NPC: And last time he got as far as the chair and said he could hear a baby.
* [ID s1_q3_b Doctor, are you scared of needles?] # charEmoji=smirk
    NPC: The PATIENT has a proportionate respect for them.
- NPC: The nurse is called Bernadette. She trained me. She's started leaving a lollipop on my car.
NPC: The flight's on the 20th and the jab needs ten days. So it's tomorrow or not at all.
NPC: I thought perhaps someone could do to me what I do to them.
Player: What do you do to them?
NPC: Three rules. One, never say it won't hurt. Say how much, and for how long.
NPC: Two, give them something to be in charge of. Which arm. Whether we count.
NPC: Three, find out what they're really scared of. It's hardly ever the needle.
NPC: One little boy thought that he'd go down, like a balloon.
NPC: Three won't be needed in this case. It's the needle.
* [ID s1_q4_a Right. It'll hurt like a pinch, for three seconds.] # charEmoji=positive
    ~ manner = "firm"
    NPC: You've got the voice! I feel about six.
* [ID s1_q4_b Which arm would you like, big man?] # charEmoji=joy
    ~ manner = "play"
    NPC: Left, please.
    NPC: It's humiliating how well that works.
* [ID s1_q4_c $price_1 If you're brave, there's dinner with me afterwards.] # charEmoji=flushed
    ~ manner = "bribe"
    NPC: We're told never to bribe. I see now that's because it's too powerful. # fillBar=choose_paid_price_1
    NPC: I ought to know what I'm consenting to.
    Player: Candles, and a big table with only one corner in use.
    NPC: I've made a sticker that says DINNER. It's on my arm, just where the needle goes.
    NPC: Bernadette will have to read it before she can do anything to me.
- NPC: Where's the patient off to, you ask? Nowhere much. Kerala. Family thing.
NPC: It's just my grandmother's ninetieth. I haven't been for a while.
Player: How long a while?
NPC: Do you know, I think I can hear a baby.
* [ID s1_q5_a There's no baby, Arjun.] # charEmoji=face_with_raised_eyebrow
    NPC: There's always a baby, it's a hospital.
    NPC: Five years.
* [ID s1_q5_b Go and see to your baby. I'll be here tomorrow.] # charEmoji=relaxed
    NPC: That's rule four. I didn't even tell you rule four.
- NPC: Half past nine, travel clinic. Will you be on the end of the phone?
NPC: I'd ask you to hold my hand, but I'd like you to keep the use of it. # playerEmoji=(fitness,choose_right_emoji)(hugging_face,choose_wrong_emoji)
CMD # statusInactive=minutes:2
-> S02

=== S02 ===
CMD # statusOnline
NPC: In the waiting room. I'm fine. I've done the wooden bead maze twice.
CMD # image=photo_2
NPC: I stopped on the way and bought Bernadette flowers, as a delaying tactic. It bought me four minutes. # playerEmoji=(joy,choose_right_emoji)(blush,choose_wrong_emoji)
NPC: She's calling me. She's using my full name.
Player: Off you go. I'm right here.
NPC: In the chair. Sleeve up. Typing with the other hand.
NPC: She's getting it out of the packet. Distract me. Ask me something. Anything.
* [ID s2_q1_a What's the best thing you've found up a nose?] # charEmoji=joy
    NPC: A very small plastic policeman. He was saluting.
* [ID s2_q1_b What does your grandmother's house smell like?] # charEmoji=relaxed
    NPC: Wet stone and frying curry leaves. And mothballs. Oh, that's not fair.
- NPC: OK. Tell me when she's about to. No, don't. Do.
NPC: She says she did it a minute ago.
NPC: I didn't feel it.
NPC: I've looked, and there's a plaster. I watched her put it in the bin. I don't mind it at all, it's just a needle, I've always rather liked them.
Player: So you can go. That's great!
NPC: Yes.
NPC: Yes, there's nothing stopping me now.
NPC: I think I'm going to put my head between my knees.
* [ID s2_q2_a Rule three, Doctor.] # charEmoji=face_with_monocle
    NPC: Oh, hoist with my own sticker chart.
* [ID s2_q2_b What are you really scared of?] # charEmoji=pleading_face
    NPC: You even left the little pause. I leave that pause.
- NPC: Bernadette's put me in the room with the fish mural.
NPC: Ammamma brought me up till I was nine. My parents were over here, doing nights.
NPC: I was a terribly frightened child. Dogs, wells, the ceiling fan.
NPC: She had a tin of those little red dots she wore on her forehead. When I'd done something hard, she'd take hers off and stick it on my shirt.
NPC: "For the brave." That's where it comes from. All of it. I'm just doing her, with dinosaurs.
Player: She sounds wonderful.
NPC: She started forgetting five years ago. And I was very busy.
NPC: I was very, very busy. I arranged it.
NPC: I send money. I found the best consultant in the state. I read all her scans.
NPC: I can tell you exactly which parts of her are gone. I just haven't been.
NPC: Because at the moment the last time she saw me, she knew who I was.
NPC: And as long as I don't go, that's still the last time.
* [ID s2_q3_a Oh, Arjun.] # charEmoji=broken_heart
    NPC: It's the balloon. I think I'll go down like a balloon.
* [ID s2_q3_b That's the most understandable cowardice I've ever heard.] # charEmoji=hugging_face
    NPC: Thank you for not leaving out the noun.
- NPC: Go on, then. Rule one. Don't tell me it won't hurt.
* [ID s2_q4_a She probably won't know you. It'll hurt a lot, and for a long time.]
    NPC: Yes.
    NPC: Why is that better? Everybody keeps saying "you never know".
* [ID s2_q4_b It'll hurt. Not going will hurt longer.] # charEmoji=heart
    NPC: How much, and for how long. That's textbook.
    NPC: That's the right dose.
- NPC: Rule two. Give me something to be in charge of.
* [ID s2_q5_a You choose what to bring her.] # charEmoji=gift
    ~ charge = "gift"
    NPC: Jackfruit chips. No, they have those, it's where they're from. I'll think.
* [ID s2_q5_b You choose when to walk in. Count if you like.] # charEmoji=relaxed
    ~ charge = "count"
    NPC: On three. And I'm allowed to go to four.
* [ID s2_q5_c $price_1 You choose when to ring me. Any hour. I'll pick up.] # charEmoji=heart
    ~ charge = "ring"
    NPC: It's four and a half hours ahead, you'll regret that. # fillBar=choose_paid_price_1
    NPC: May I do a test call? I'm in with the fish, nobody can hear.
    Player: That was you breathing for nine seconds, Doctor.
    NPC: I had a sentence ready. Then you said "Hello, you", and it left without me.
    NPC: I've saved you under "Take as needed".
- NPC: Bernadette has given me the lollipop. She says it's been on and off my car since June.
NPC: I'm going to go and pack. # playerEmoji=(travel,choose_right_emoji)(pray,choose_wrong_emoji)
CMD # statusInactive=minutes:5
-> S03

=== S03 ===
CMD # statusOnline
NPC: I'm here. It's raining like a dropped tray. Everything's smaller except the mango tree.
{
- charge == "gift":
    NPC: I've brought her my whole roll of stickers. It was the only thing I could think of that was hers.
- charge == "count":
    NPC: I stood outside her door and counted to three. Then to about two hundred. You did say I was in charge.
- charge == "ring":
    NPC: Thank you for picking up at four this morning and listening to me breathe in an airport.
}
NPC: I've been in.
Player: Tell me.
NPC: She's in the same chair. She's about the size of a coat.
NPC: I said, "Ammamma, it's Arjun."
NPC: And she said, very politely, "Are you the doctor?"
* [ID s3_q1_a I'm so sorry.] # charEmoji=broken_heart
    NPC: It was just as much as you said. It helped that it wasn't more.
* [ID s3_q1_b What did you say?] # charEmoji=pleading_face
    NPC: Well, I am.
- NPC: I said yes. I took her pulse, for something to do.
NPC: And she said, "My grandson is a doctor. In the cold country."
NPC: I said, is he any good?
NPC: She said, "He is frightened of everything. So he's very gentle."
CMD # pause=2
NPC: I asked if she minded that he didn't visit.
NPC: She said, "He'll come. He always does it in the end. You only have to not watch him."
* [ID s3_q2_a She knows you perfectly.] # charEmoji=sob
    NPC: She does. She just doesn't know that I'm me.
    NPC: I'd never thought those could be separate things.
* [ID s3_q2_b Did you tell her again who you were?] # charEmoji=relaxed
    NPC: No. She was enjoying telling me about him. I've never had such a good reference.
- NPC: We talked about him for two hours. Apparently he once hid from a goat in a rice bin.
NPC: Then I was getting up to go, and I suppose my face was doing something.
NPC: She said, "Doctor, was it a hard day?"
NPC: I said, yes, Ammamma. Quite hard.
NPC: And she reached up and took the dot off her forehead.
NPC: It's on my shirt. # playerEmoji=(sob,choose_right_emoji)(heart,choose_wrong_emoji)
Player: For the brave.
NPC: I'm never washing it. It's going to be a hygiene incident.
NPC: I'm staying three weeks. I'll go in every morning and be a new doctor, and she'll tell me about Arjun.
NPC: Today he got taller as she went on. By lunchtime he'd been to the moon.
{
- sticker == "dino":
    NPC: I gave her a stegosaurus, like yours. She's wearing it on her forehead. The aunts are scandalised.
- sticker == "rocket":
    NPC: I gave her a rocket, like yours. She's wearing it on her forehead. That may be where the moon came from.
}
NPC: Tonight was the party. Ninety candles, on the roof, between showers.
CMD # image=photo_3
NPC: You can't see the dot, it's under the jacket. # playerEmoji=(heart_eyes,choose_right_emoji)(tada,choose_wrong_emoji)
NPC: She asked if the doctor was married. I said no, but there was somebody who'd been very good about an injection.
NPC: She said, "Then say so, Doctor. My grandson would take all year."
NPC: So. This may pinch, for about three seconds.
NPC: I like you enormously and I'd like to see you the minute I land.
* [ID s3_q3_a Didn't hurt a bit. I'll be at Arrivals.] # charEmoji=heart
    NPC: Oh, well done. Well done, both of us.
* [ID s3_q3_b Dinner first, Doctor. Then we'll review.] # charEmoji=wink
    NPC: A follow-up. Very sound. I shan't cancel even once.
* [ID s3_q3_c $price_2 I'm afraid it's catching. I've got it too.] # charEmoji=heart_eyes
    NPC: Then there's nothing to be done. We'll have to be kept together. # fillBar=choose_paid_price_2
    NPC: Ammamma had it for fifty-one years. My grandfather had walked past her gate eleven times without once looking in.
    NPC: The twelfth time, she was up the mango tree, and she didn't miss.
    Player: I'll bring one to Arrivals.
    NPC: A ripe one, please. I'm going to kiss you, and I'd like to have all my teeth.
-
{
- manner == "bribe":
    NPC: You do owe me a dinner, in any case. I have it in writing.
}
{
- day == "bad":
    NPC: Now, I have a crying face in my notes from a fortnight ago that was never followed up. You're first on my list.
- day == "flat":
    NPC: Now, I have a flat mouth in my notes that was never followed up. I'd like to see what can be done about the corners.
- else:
    NPC: Now, my notes say smiley face. Keep that up until I land, please, I'll want to examine it.
}
Player: And how was your day? On the scale.
NPC: Both ends at once.
NPC: I'll have to get a new chart.
CMD # statusOffline
-> END
