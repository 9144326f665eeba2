// The lift
VAR player_name = ""
VAR character_name = ""
VAR character_name_short = ""
VAR hyp = ""
VAR base = ""
VAR elbow = ""
-> S01

=== S01 ===
CMD # statusOnline
NPC: Hello! Before we start, do you consent to being in an experiment?
NPC: It's very safe. It's been past an ethics committee (my sister).
* [ID s1_q1_a For science? Always.] # charEmoji=science
    NPC: Oh, brilliant. You're already my best result.
* [ID s1_q1_b What happened to the other subjects?] # charEmoji=sweat_smile
    NPC: All alive! One's a good friend! One sends me invoices for a jacket.
- NPC: I'm Kwame, I teach science! Figure 1: the apparatus.
CMD # image=photo_1
NPC: Note both eyebrows. You've caught me in a good month. # playerEmoji=(joy,choose_right_emoji)(heart_eyes,choose_wrong_emoji)
NPC: So. Background. My parents have been in love for thirty-five years. It's disgusting. They share a fork.
NPC: They met as total strangers when the lift in Dunmore's department store stuck between Linens and Toys.
NPC: Forty minutes. When the doors opened they were engaged.
Player: In forty minutes?
NPC: I KNOW. It's the biggest effect size in the literature!
NPC: Meanwhile I've been on sixty-one dates and the strongest thing I've felt is "nice".
NPC: So I thought, stop guessing. Replicate.
NPC: I've interviewed Dad and isolated the variables.
NPC: One, confined space. Two, mild peril. Three, they had one orange between them.
NPC: Four, they each told a secret, because they thought they might die. It was a nine-foot drop.
* [ID s1_q2_a It's obviously the orange.] # charEmoji=yum
    ~ hyp = "orange"
    NPC: That's what I'm hoping, it's much the cheapest.
* [ID s1_q2_b It's the secrets.] # charEmoji=blub
    ~ hyp = "secret"
    NPC: Ooh. That's the messy one. I was rather hoping it wouldn't be.
* [ID s1_q2_c Maybe they just fancied each other.] # charEmoji=smirk
    ~ hyp = "fancy"
    NPC: That's not a mechanism, that's just saying the result again!
    NPC: (It's what my sister said.)
- NPC: I've tested them singly. Confined space: took a man called Paul into a photo booth. Nothing. Four nice photos.
NPC: Peril: that was the jacket.
NPC: Orange: inconclusive, she was allergic.
NPC: So it must be all of them together. I need the actual lift.
Player: Does it still exist?
NPC: Dunmore's is a bookshop now, and it's the same lift! And I taught the caretaker's son!
NPC: He'll stop it for forty minutes on Saturday if I do his boy's reference.
NPC: But first I need your baseline. On a scale of nought to ten, how in love with me are you?
* [ID s1_q3_a Nought. We've just met.] # charEmoji=ok_hand_sign
    ~ base = "zero"
    NPC: Perfect! Clean glassware!
* [ID s1_q3_b About a three, annoyingly.] # charEmoji=flushed
    ~ base = "three"
    NPC: A THREE? At baseline? What did I do? Was it the fork?
* [ID s1_q3_c $price_1 Ask me when you've stopped being adorable. It's skewing the data.] # charEmoji=heart_eyes
    ~ base = "skew"
    NPC: I've had to write "instrument error" and go and open a window. # fillBar=choose_paid_price_1
- NPC: I'm a one, for the record. That's just my resting level. I'm a one about most people and the moon.
NPC: Now, you'll need to bring a secret. Medium-sized. Nothing I'd have to report.
NPC: And I'll bring the orange, a stopwatch and a small amount of peril.
* [ID s1_q4_a What kind of peril?] # charEmoji=cold_sweat
    NPC: I'm going to tell you the date of the last inspection.
* [ID s1_q4_b What if it doesn't work?] # charEmoji=sceptical
    NPC: Then that's a finding! There's no such thing as a failed experiment!
    NPC: There's just going home on the bus.
- NPC: Can I say one unscientific thing?
NPC: I explain for a living. I can tell you why the sky's blue and why toast smells like that.
NPC: And there's this one thing that everybody else seems to just get, and I'm at the back with my hand up.
* [ID s1_q5_a We'll work through it together.] # charEmoji=hugging_face
    NPC: That's what I say to them! It really does help! Huh.
* [ID s1_q5_b Nobody gets it. They're all copying.] # charEmoji=joy
    NPC: That would explain so much about the answers.
- NPC: Saturday, two o'clock. Wear closed shoes. # playerEmoji=(science,choose_right_emoji)(positive,choose_wrong_emoji)
CMD # statusInactive=minutes:2
-> S02

=== S02 ===
CMD # statusOnline
CMD # image=photo_2
NPC: Figure 2: me, by the lift, with a clipboard and a concealed orange. # playerEmoji=(joy,choose_right_emoji)(wave,choose_wrong_emoji)
Player: I see you.
-> KWAME_TRIAL_ONE

=== KWAME_TRIAL_ONE ===
CMD # startCutscene # cutscene_id=kwame_trial_one
CMD # changeBG=bookshop # duration=1
CMD # showNPC # emotion=happy
Narrator: The lift has a brass gate and a view of the shelves sliding by. Between Cookery and Crime it sighs, and stops.
NPC: Fourteen oh two! We're trapped! How do you feel? Don't answer, it's too early. # emotion=happy
NPC: Peril. This lift was last inspected by a man who has since died of old age. # emotion=smile
* [ID s2_q1_a Clutch the rail in terror.] # action
    NPC: Oh, that's very good. Is it real? It doesn't matter. It does matter. I'll put a footnote. # emotion=happy
* [ID s2_q1_b Kwame, I can see the floor. It's right there.]
    NPC: It's nine feet if you count the basement. # emotion=sad
- Narrator: He peels the orange in one piece, and counts the segments. There are thirteen.
NPC: It's odd. It's an odd orange. The protocol doesn't cover this. # emotion=surprised
* [ID s2_q2_a Give him the extra piece.] # action
    NPC: Oh. Thank you. That's, I'll just note the time of that. # emotion=smile
* [ID s2_q2_b Bite it in half and give him the rest.] # action
    NPC: That's a shared-fork event. That's not supposed to happen until year two. # emotion=surprised
- NPC: Secrets. You first. # emotion=smile
* [ID s2_q3_a I rehearse phone calls. Including the laughs.]
    NPC: So do I! Do you do their part as well? I give them such good lines. # emotion=happy
* [ID s2_q3_b I'm scared I'm only interesting at first.]
    NPC: But that's backwards. Everything gets more interesting the longer you look. That's the only thing I actually know. # emotion=sad
* [ID s2_q3_c $price_1 I'd have come without the experiment.]
    NPC: But then there'd be no reason. You'd just be in a lift with me. On purpose. # emotion=surprised
- NPC: Mine is that I think it might have skipped me. Like the tongue-rolling gene. They had so much, and I got the clipboard. # emotion=sad
Narrator: He looks at the stopwatch. Nineteen minutes. There is nothing left on the sheet.
Narrator: So you talk. He tells you why old books smell of vanilla. You tell him something that makes him snort. He sits on the floor, and then you do.
Narrator: The lift jerks, and rises.
NPC: That's never forty. That's, oh. It's an hour and ten. He must have gone for his lunch. # emotion=surprised
NPC: Right. Readings. I'll just check myself for a thunderbolt. # emotion=smile
NPC: No. No thunderbolt. # emotion=sad
CMD # endCutscene # progressPoints=50
NPC: I'm on the bus.
NPC: I'm sorry. You were a perfect subject. It was the best afternoon I've had in years, and I just didn't get the bang.
NPC: Dad says it was like being hit by a wardrobe. I didn't feel any wardrobe.
NPC: I only felt sort of comfortable and awake.
* [ID s2_q4_a That doesn't sound like nothing.] # charEmoji=relaxed
    NPC: It's not on the scale, though. I'd have to add a whole axis.
* [ID s2_q4_b I had a lovely time too. No wardrobe needed.] # charEmoji=blush
    NPC: That's kind. I've kept the peel, I don't know why. For the appendix.
- NPC: Something's wrong with the method. I've gone over it and over it.
Player: You only interviewed your dad.
NPC: Well, yes, because he's the one who tells it. Mum just sits there and looks at her nails.
NPC: Oh no.
NPC: I've got a single source. I take marks off for that.
NPC: She's at choir till six. Stand by. # playerEmoji=(eyes,choose_right_emoji)(popcorn,choose_wrong_emoji)
CMD # statusInactive=minutes:5
-> S03

=== S03 ===
CMD # statusOnline
NPC: Are you sitting down? I'm not. I'm going round and round a roundabout on foot.
NPC: I said, Mum, I replicated the lift, and it doesn't work.
NPC: She shut the kitchen door and put the radio on.
NPC: SHE PRESSED THE BUTTON.
Player: What button?
NPC: The stop button!! With her elbow!! It never broke down!
NPC: She worked in Linens! She'd been watching him come in every Friday for EIGHT MONTHS!
NPC: She BROUGHT the ORANGE! # playerEmoji=(exploding_head,choose_right_emoji)(joy,choose_wrong_emoji)
* [ID s3_q1_a Your mother is a genius.] # charEmoji=clapping_hands
    NPC: My mother is a CONFOUNDING VARIABLE.
* [ID s3_q1_b Does your dad know?] # charEmoji=open_mouth
    NPC: That's what I said! And she said no, and it would kill him.
    NPC: Then I went to the shed, and Dad said, "Has she told you about the elbow?"
- NPC: He's known since the day. He saw it in the mirror. He had never needed that many pillowcases.
NPC: They've each been keeping it from the other for thirty-five years, so as not to spoil it.
NPC: There was no wardrobe. I asked. He said he added the wardrobe years later, for parties.
NPC: I said, then what did it actually feel like?
NPC: And he said, "Oh, you know. Comfortable. Sort of awake."
CMD # pause=2
NPC: I've stopped walking.
* [ID s3_q2_a Take your time, Mr Mensah.] # charEmoji=smirk
    NPC: Don't. I can see the answer, I just want to show my working.
* [ID s3_q2_b Does that remind you of anything?] # charEmoji=eyes
    NPC: I'm going to need the other axis.
- NPC: I asked Mum how she knew it would work. She said she didn't.
NPC: She said it isn't a thing that happens to you, you great lemon. You find somebody nice and you stop the lift.
NPC: Sixty-one dates. I've been standing in lifts waiting for them to break.
NPC: Marking your hypothesis now. In green, we're not allowed red.
{
- hyp == "orange":
    NPC: "The orange." Half marks! It was premeditated fruit.
- hyp == "secret":
    NPC: "The secrets." Right answer, wrong secrets! See me after.
- else:
    NPC: "They fancied each other." Ten out of ten, no working shown, and you and my sister are going to be unbearable.
}
NPC: So I've been back through my notes from Saturday, and there are some anomalies.
NPC: I wrote your name at the top of page two, and then again, for no reason, in bubble letters.
NPC: I've explained four things to you in my head since breakfast.
NPC: And I rang the caretaker to complain about the extra half hour. He says he started it on time.
NPC: He says that somebody was leaning on the button.
* [ID s3_q3_a It was me.] # charEmoji=see_no_evil
    ~ elbow = "you"
    NPC: It was YOU?
    NPC: But I was leaning on it. I've got the mark. We must have both been. There's only about an inch of button.
* [ID s3_q3_b Kwame, you were sitting against the panel.] # charEmoji=joy
    ~ elbow = "him"
    NPC: I was, wasn't I. I remember thinking, that's digging in, and I remember not moving.
    NPC: It didn't skip me. I've got the ELBOW.
- NPC: I'd like to take final readings, if you're willing.
{
- base == "zero":
    NPC: You were a nought.
- base == "three":
    NPC: You were a three, annoyingly.
- base == "skew":
    NPC: You declined to answer and I had to open a window.
}
* [ID s3_q4_a Seven, and climbing.] # charEmoji=heart
    NPC: That's significant. That's significant at any level you like.
* [ID s3_q4_b I need more trials. Lots more.] # charEmoji=wink
    NPC: A longitudinal study! Oh, you know just what to say.
* [ID s3_q4_c $price_2 You'll need a longer scale.] # charEmoji=heart_eyes
    NPC: I'll go logarithmic. I've never gone logarithmic for anyone. # fillBar=choose_paid_price_2
- NPC: I'm not a one any more. I'm not going to tell you the number, I'm going to tell you in person and go red.
CMD # image=photo_3
NPC: I've two tickets for the Alhambra tonight. I'm dressed already. I have been since the roundabout. # playerEmoji=(heart_eyes,choose_right_emoji)(star_face,choose_wrong_emoji)
NPC: No clipboard. No hypothesis. We're in the upper circle.
Player: Is there a lift?
NPC: There is. It's in perfect working order.
{
- elbow == "you":
    NPC: I thought we might take turns.
- elbow == "him":
    NPC: I'm told it runs in the family.
}
NPC: Bring an orange.
CMD # statusOffline
-> END
