// One of you, and a bit
// Desmond cuts his sentences too long, and then takes them in.
VAR player_name = ""
VAR character_name = ""
VAR character_name_short = ""
VAR room = ""
VAR coat = ""
-> S01

=== S01 ===
CMD # statusOnline
NPC: Good evening, my dear. I must ask you not to make me laugh. I am wearing a jacket from 1994.
* [ID s1_q1_a And how does one get you out of it?] # charEmoji=flushed
    NPC: Slowly, from behind, and with a shoehorn.
* [ID s1_q1_b But I've been saving my best joke for a man like you.] # charEmoji=pray
    NPC: Then save it a little longer. The back seam has a family.
- NPC: I had been wondering whether, should the evening of the thirtieth find you at liberty, and should your inclinations tend at all in the direction of music, you might conceivably
NPC: No. There's far too much cloth in that. I'll take it in.
NPC: Dance with me.
Player: That fits beautifully. Where?
NPC: The Drapers' Ball, at the Grand. I dance very well, from the elbow down. In this jacket one can't raise an arm.
CMD # image=photo_1
NPC: Here we are, the two of us. Chest, forty inches. I am not breathing. # playerEmoji=(heart_eyes,choose_right_emoji)(face_with_thermometer,choose_wrong_emoji)
Player: You look magnificent. How long can you keep that up?
NPC: Four minutes. Less, if anybody is charming.
Player: You're a tailor, Desmond, and you have lovely eyes. Why not make yourself a new one?
NPC: Nobody can measure his own back, my dear. One lifts an arm, and the figure changes. It takes a second person.
NPC: The last one had cold hands and went to Iceland. So I have remained a forty. One simply doesn't exhale in company.
* [ID s1_q2_a I've got warm hands, and no plans to go to Iceland.] # charEmoji=flushed
    NPC: I had noticed them in your second picture. I meant to bring them up gradually.
* [ID s1_q2_b You haven't breathed out since 1994? Somebody ought to kiss you, just for the air.] # charEmoji=hot_face
    NPC: You have a way of putting things that is very hard on a seam.
* [ID s1_q2_c $price_1 When you take in my picture, where do you stop?] # charEmoji=eyes
    NPC: At the collar. There's a thread on it. Third picture, left-hand side. # fillBar=choose_paid_price_1
    NPC: I have reached out for that thread on four separate occasions. One meets glass.
    Player: I could come closer.
    NPC: Leave the thread on when you do. I've grown to depend on it.
- Player: But you must breathe out some time.
NPC: At home. I undo one button, and the curtains move.
CMD # pause=2
NPC: Oh dear. I have made myself laugh.
NPC: That was the seam. It has gone from the collar to the tail. I now open at the back, like a French window.
Player: Then that settles it. You need a new one, and I'm going to measure you for it.
NPC: You're very kind, my dear. But I always say there are no wrong bodies, only wrong trousers. I have said it to bishops.
Player: It's why I liked you. Is it true?
NPC: It has been true of everyone I ever looked at.
Player: That sounds as if there's somebody you haven't.
CMD # pause=3
NPC: There are nine mirrors in my shop, my dear. They all face the customer.
CMD # statusInactive=minutes:1
-> S02

=== S02 ===
CMD # statusOnline
NPC: My dear, I have been turning over the matter of the ball, and it does strike me, what with the price of velvet, the shortness of the days and a slight cough, that the old jacket, worn with a small cape, will perfectly well
Player: Too much cloth, Desmond.
CMD # pause=3
NPC: I'm afraid of being measured.
Player: By me?
NPC: By you especially. I should like you to go on thinking of me as a forty.
Player: Inches or years?
NPC: I'd have taken either.
* [ID s2_q1_a I've got a weakness for a man with some give in him.] # charEmoji=flushed
    NPC: I have cut that sentence out, and I'm keeping it in my breast pocket.
* [ID s2_q1_b I don't want a forty. I want to know how far round you go, so I can plan my arms.] # charEmoji=pleading_face
    NPC: I am sixty-three, and nobody has ever planned an arm for me.
- NPC: At lunchtime I took myself to the park, to be sensible about it.
CMD # image=photo_2
NPC: I looked at every single person who went by. Not one wrong body. Fourteen pairs of trousers. # playerEmoji=(joy,choose_right_emoji)(shopping,choose_wrong_emoji)
Player: And the handsome one in the yellow jacket?
NPC: I had my back to him.
NPC: Very well. If it's to be done, it must be done properly, and you'll need the words. I say them forty times a week.
// Spoken: Arms down. Look straight ahead. And breathe, my dear, as if there were nobody else in the room.
CMD # audio_message=desmond_says_arms_down
NPC: "Arms down. Look straight ahead." I have never been at the other end of those words.
* [ID s2_q2_a I'll say them with my lips against your collar.] # charEmoji=hot_face
    NPC: Then I shall wear a lower collar.
* [ID s2_q2_b Then it's high time you heard them. From me, and with intentions.] # charEmoji=flushed
    NPC: My dear, they were never cut for that. I shall have to let them out.
* [ID s2_q2_c $price_1 Let me practise. I've got my arms round a pillow. Talk me through it.] # charEmoji=see_no_evil
    NPC: Good heavens. Stand behind it. How does it seem? # fillBar=choose_paid_price_1
    Player: Tense.
    NPC: They are, at first. Don't pull. Put your cheek between its shoulder blades, and wait.
    Player: Is that how they do it in the trade?
    NPC: No. It's only how I should like it.
- NPC: Friday, then. The question is where. I have two rooms over the shop, with good thick curtains.
NPC: Or there's the Blue Anchor, in the middle of a slow number. One person with both arms round another. We might pass for dancers.
* [ID s2_q3_a Your rooms. I'm not sharing you with a trumpet.] # charEmoji=flushed
    ~ room = "home"
    NPC: I shall turn the dummies to the wall.
* [ID s2_q3_b The Blue Anchor. Let them look at you. I'm going to.] # charEmoji=cold_sweat
    ~ room = "club"
    NPC: I have just caught myself breathing in.
- NPC: Nine o'clock, my dear. I shan't eat until then.
Player: You'll have a proper dinner, with pudding. I want all of you there.
NPC: With pudding. # playerEmoji=(heart,choose_right_emoji)(cake,choose_wrong_emoji)
CMD # statusInactive=minutes:2
-> S03

=== S03 ===
CMD # statusOnline
NPC: It is five to nine, and I have had the pudding.
Player: Good. I'm at the corner. How are you?
NPC: Upright. If it should turn out to be a large number, I'd be obliged if you would say it softly.
* [ID s3_q1_a I'll whisper it in your ear. I may take my time.] # charEmoji=flushed
    NPC: Then I hope there are fractions.
* [ID s3_q1_b The more of you there is, the longer I get to hold on.] # charEmoji=pleading_face
    NPC: There is some pudding left, my dear. I still have four minutes.
- -> DESMOND_ONE_EMBRACE

=== DESMOND_ONE_EMBRACE ===
CMD # startCutscene # cutscene_id=desmond_one_embrace
{
- room == "home":
    CMD # changeBG=living_room # duration=1
    CMD # showNPC # emotion=smile
    Narrator: Two rooms over a shop, one lamp, and a gramophone playing something slow. He stands on the rug with a tape round his neck, like a man being photographed in 1900.
- else:
    CMD # changeBG=jazz_club # duration=1
    CMD # showNPC # emotion=smile
    Narrator: The Blue Anchor, a slow number, a dozen couples. In the middle of the floor, with a tape round his neck, stands a man who might be having his photograph taken in 1900.
}
NPC: Good evening, my dear. You'll forgive the waistcoat. It's load-bearing. # emotion=smile
* [ID s3_q2_a I'm not staring, my dear. I'm taking you in.]
    NPC: So that's what it's like. I have done that to people for forty-five years. One ought to give them a chair. # emotion=smile
* [ID s3_q2_b Walk round him once, slowly.] # action
    Narrator: He has walked round ten thousand people. Nobody ever told him how warm it is in the middle.
- NPC: Here's the tape. It's a very honest tape. That's rather what worries me. # emotion=sad
Narrator: You take it from round his neck, roll it up, and put it in your own pocket.
NPC: I think you'll find you need that. # emotion=surprised
Player: Arms down. Look straight ahead.
Narrator: You put your arms round him from behind. Your fingers just meet, over the third button. He isn't breathing.
* [ID s3_q3_a Stay there, and wait.] # action
    Narrator: You have nowhere else to be. He seems to take this in one rib at a time.
* [ID s3_q3_b Breathe, Desmond. It's only me.]
    NPC: My dear, there's no "only" about it. That's the whole difficulty. # emotion=flirty
- Narrator: He breathes out. It takes a surprisingly long time. Some of it has been in there since 1994.
Narrator: Your fingers don't meet any more. There's a gap between them, about as wide as a hand, and it's warm.
NPC: Well? Softly, if you would. # emotion=surprised
Player: One of me. And a bit.
NPC: That isn't a number. # emotion=surprised
* [ID s3_q4_a It's my favourite one.]
    NPC: Thirty years of holding it in. And it's a bit. # emotion=happy
* [ID s3_q4_b Kiss the back of his neck.] # action
    NPC: Neither is that. I should like it put in the book all the same. # emotion=happy
- Narrator: He turns round inside your arms, which no tape has ever let him do, and kisses you. He finishes by hand. You can't find the place where it starts.
Narrator: Then he lifts one arm, right up, as high as it goes, and you turn underneath it. He looks at that arm as if somebody had sent it back to him from Iceland.
CMD # endCutscene # progressPoints=50
NPC: You have gone home with my tape in your pocket, my dear. I saw it leave, and I said nothing.
* [ID s3_q5_a I'm wearing it. Only it.] # charEmoji=hot_face
    NPC: It's sixty inches long, my dear. I've been doing sums ever since.
* [ID s3_q5_b You'll have to come and get it. It's in a very deep pocket.] # charEmoji=flushed
    NPC: I know every pocket ever made, and I shall pretend not to.
- NPC: I tried to enter you in the book, and there's no figure for it. So I have drawn it straight on to the velvet.
CMD # image=chalk_measure
NPC: Chest: one embrace, and a bit. I start cutting tonight. # playerEmoji=(heart_eyes,choose_right_emoji)(art,choose_wrong_emoji)
NPC: It's going to fit, my dear. In forty-five years I have never made a thing that didn't fit.
CMD # statusInactive=minutes:2
-> S04

=== S04 ===
CMD # statusOnline
NPC: My dear, it's the twenty-ninth, and I feel it would be only fair to mention, in case you had already made any arrangements in the way of shoes, that owing to circumstances which are still being looked into
Player: Too much cloth.
NPC: That is exactly the trouble.
NPC: It's finished, and it's gigantic. I'm standing in it like the pole in a tent.
Player: I'd love to see that.
NPC: You may. Go to your window.
NPC: I've been over every seam. I cut it precisely to the measure. One of you, and a bit.
Player: Can't you take it in?
NPC: I can take in anything. But I've begun to wonder.
NPC: One sometimes puts one's arms round a person and measures another. I have done it myself. I thought there might be somebody larger.
* [ID s4_q1_a There was nobody else in my arms. There wasn't room.] # charEmoji=pleading_face
    NPC: No. Now you mention it, it did feel fully booked.
* [ID s4_q1_b I know who I was holding. He smelled of chalk, and he'd had pudding.] # charEmoji=flushed
    NPC: Two puddings. I didn't like to say.
* [ID s4_q1_c $price_2 Stay in it. Turn one of those mirrors round, and tell me what you see.] # charEmoji=cold_sweat
    NPC: They're very heavy, my dear, and it's almost midnight. One moment. # fillBar=choose_paid_price_2
    CMD # pause=3
    NPC: There's a man in here with a great deal of velvet and his top button undone.
    Player: Be honest with him. He's a customer.
    NPC: His left shoulder sits a little lower than his right.
    NPC: It's charming. Nobody ever told me.
- Player: Have you still got your drawing?
NPC: It's here in front of me. Chest: one embrace.
Player: How many people are in it?
CMD # pause=4
NPC: Oh, my dear.
NPC: It isn't too big. It's half empty.
Player: Which half is mine?
NPC: The left. I lined that side twice, and I couldn't have told you why.
* [ID s4_q2_a Then don't take it in by a stitch. I'm coming as the other half.] # charEmoji=heart_eyes
    ~ coat = "one"
    NPC: Both of us? In one jacket? At the Drapers' Ball?
    Player: I'll have the left sleeve.
    NPC: You would have to be very fond of me. There's only the one set of buttons.
    Player: Can one even dance in it?
    NPC: One can't. Two might.
* [ID s4_q2_b Cut it in two. I want to wear the half that had my arms in it.] # charEmoji=sob
    ~ coat = "two"
    NPC: I have never taken the shears to a finished garment in my life. I see that I'm holding them.
    Player: Don't you need my measurements?
    NPC: My dear. I've had those since your first picture.
    Player: All of them?
    NPC: I have left room for surprises.
- NPC: Tomorrow at eight, then, on the steps of the Grand. You'll know me. I shall be the one breathing out.
CMD # statusInactive=minutes:3
-> S05

=== S05 ===
CMD # statusOnline
{
- coat == "one":
    NPC: You have been gone for four minutes.
    Player: I'm at the bar, getting us punch. I can see you from here.
    NPC: I know, my dear. But there's a draught down my left side.
- else:
    NPC: Good morning, my dear. The shop has been open for an hour. I'm still in my half.
    Player: I slept in mine.
    NPC: In velvet? Oh, you'll have crushed the pile. I'm so glad.
}
CMD # image=photo_3
NPC: This is from the long mirror at the Grand. I hadn't meant to look. I was only going past with you, and there he was beside you, laughing.
NPC: I have never met a wrong body, my dear. I can say it now. I've looked at them all.
* [ID s5_q1_a I could have told you that. I've had my arms round the evidence.] # charEmoji=flushed
    NPC: Then I rest my case. On your shoulder, if I may.
* [ID s5_q1_b I mean to go on looking at him for years.] # charEmoji=blush
    NPC: Take as long as you like. He's found that he enjoys it.
- NPC: And I should like to say that I missed you the moment you let go of my arm, and, now that I come to look into it, for a good many years before that, and that if every band in this town were to play until morning I should still think it had stopped early, and that I love you
Player: Too much cloth?
NPC: No. I'm leaving that one as it is. There's room in it.
{
- coat == "one":
    NPC: A gentleman has just asked me whether the other half of this is taken.
    Player: What did you tell him?
    NPC: That it was made to measure.
- else:
    Player: There's an extra button on mine, low down on the side. It doesn't do anything.
    NPC: I have the buttonhole. It's for cold evenings. One does the two of us up.
    Player: It's cold now.
    NPC: Then hurry, my dear. I'm undone.
}
CMD # statusOffline
-> END
