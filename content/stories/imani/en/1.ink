// The asterisk
VAR player_name = ""
VAR character_name = ""
VAR character_name_short = ""
VAR place = ""
VAR vow = ""
VAR sign = ""
VAR tell = ""
-> S01

=== S01 ===
CMD # statusOnline
NPC: It's seven minutes past three, you're with Imani, and this is The Small Hours.
NPC: Sorry. Habit. I've a record on, so we have four minutes.
NPC: What's keeping you up?
* [ID s1_q1_a My own head, mostly.] # charEmoji=hugging_face
    NPC: Ah, the all-night station. Same five songs.
* [ID s1_q1_b I just like it when the world is quiet.] # charEmoji=relaxed
    NPC: Mm. Like having the pool to yourself.
* [ID s1_q1_c $price_1 You, now.] # charEmoji=flushed
    NPC: Well, listen to that. Smooth as a late train. # fillBar=choose_paid_price_1
    NPC: I nearly leaned on the fader.
- CMD # image=photo_1
NPC: That's me at home, at what I call morning. # playerEmoji=(heart_eyes,choose_right_emoji)(sleeping,choose_wrong_emoji)
NPC: Tell me something. When you can't sleep, where do you go? Kitchen, window or ceiling?
* [ID s1_q2_a Kitchen. I stand in the fridge light.]
    ~ place = "fridge"
    NPC: The little chapel. And what are you hoping will be in there?
* [ID s1_q2_b Window. I see who else is up.]
    ~ place = "window"
    NPC: And do you ever wonder if they're looking back?
* [ID s1_q2_c Ceiling. We're very close.]
    ~ place = "ceiling"
    NPC: And what does it say about you, when you're not there?
- Player: You ask a lot of questions.
NPC: Do I? Does that bother you?
NPC: Hold on. Back-announcing.
// Spoken: That was something slow, by somebody sad. It's a quarter past three. If you're out there, you're doing fine. You don't have to do anything about it until it's light.
CMD # audio_message=imani_says_link
NPC: There. Six-minute one now. It's got a long saxophone, I save it for friends and the toilet.
NPC: Can I try a question on you that isn't for the show?
NPC: Have you ever heard it? The show?
* [ID s1_q3_a I have now. I just tuned in.] # charEmoji=musical_note
    NPC: So that's one.
* [ID s1_q3_b Honestly, no.] # charEmoji=sweat_smile
    NPC: No. That seems to be the consensus.
- NPC: The listening figures came today. They come in a big table, every show with its number.
NPC: Breakfast has 41,000. The farming has 900.
NPC: I have an asterisk.
Player: What does the asterisk mean?
NPC: I looked at the bottom of the page. "Too few to measure."
NPC: Eight years. Five nights a week. I tell them to mind how they go.
NPC: The phone's rung twice. Once it was for a taxi.
* [ID s1_q4_a And the other time?] # charEmoji=eyes
    NPC: Same man. To say it hadn't come.
* [ID s1_q4_b That must feel awful.] # charEmoji=pleading_face
    NPC: Must it? What makes you say so?
    NPC: That's interesting, that you'd feel that.
- NPC: Anyway, the station's noticed. From Monday it's a computer playing panpipes.
NPC: So this is the last show. You've come in at ten past the end.
NPC: The manager's asleep in reception. If I can show him an audience by five, he'll think again.
NPC: I don't mind for myself. I just keep thinking, who have I been talking to?
NPC: Have I been sitting in a cupboard for eight years saying "you're not alone" to nobody?
* [ID s1_q5_a We'll find them.] # charEmoji=fitness
    ~ vow = "find"
    NPC: Listen to you. Three in the morning and organising a search party.
* [ID s1_q5_b Even if it's nobody, you meant it.] # charEmoji=heart
    ~ vow = "meant"
    NPC: That's the sort of thing I'd say. It's annoying from this side, isn't it?
- NPC: Saxophone's running out of breath. I have to go and read the shipping to the void.
NPC: Stay on the line, caller. I'll put on something short. # playerEmoji=(musical_note,choose_right_emoji)(wave,choose_wrong_emoji)
CMD # statusInactive=minutes:2
-> S02

=== S02 ===
CMD # statusOnline
NPC: Twenty to four, and that was a trumpet feeling sorry for itself. Still with me?
NPC: I've just tried a phone-in. "Ring and tell me your favourite soup."
Player: How did it go?
NPC: I left a gap for the calls. You could hear the building settle.
NPC: Then I did a competition. The prize was a mug. I have won a mug.
NPC: Why do you think they don't ring? If they're there?
* [ID s2_q1_a They don't want to wake anyone.] # charEmoji=blub
    NPC: Oh. Of course. They're all whispering. It's a whole audience in socks.
* [ID s2_q1_b They're busy. Nurses, bakers, new parents.] # charEmoji=blub
    NPC: Hands full. I never thought of that. I've been asking jugglers to wave.
- NPC: You're good at this. Were you always the one people told things to?
Player: No. My turn. Why nights?
NPC: Why do you think?
Player: Imani.
NPC: What a lovely firm voice. Have you done any broadcasting?
* [ID s2_q2_a That's three questions. I'm counting.] # charEmoji=face_with_raised_eyebrow
    NPC: Nobody counts. People love being asked things. I've got through entire relationships.
* [ID s2_q2_b I'll leave a gap. You know how those work.] # charEmoji=relaxed
    NPC: Dead air. You wouldn't.
    NPC: You would. Eight seconds. I'm sweating.
* [ID s2_q2_c $price_1 I want to know you, not just be known by you.] # charEmoji=heart
    NPC: Oof. That went in under the ribs. # fillBar=choose_paid_price_1
- NPC: My last girlfriend said it was like dating a very warm customs officer.
CMD # image=photo_2
NPC: She took that. I'd just asked her how she felt about leaving me.
NPC: Hold on. Record's ending. That's not a dodge. It's a bit of a dodge.
CMD # statusInactive=minutes:1
-> S03

=== S03 ===
CMD # statusOnline
NPC: Ten past four. I've put on a whole side of something with whales in it.
NPC: All right. Why nights.
NPC: When I was twenty-two my mum was in St Brendan's for a winter. I did the nights, because my brothers had jobs.
NPC: There was a man on the radio then. Len. He mostly talked about his shed.
NPC: He wasn't any good. But it was ten past three, and the machines were going, and somebody was up on purpose.
NPC: The night she died he was doing creosote.
NPC: I've never been so grateful to anybody in my life.
* [ID s3_q1_a Did you ever tell him?] # charEmoji=pleading_face
    NPC: No. You don't, do you? It would be like writing to a lamp post.
* [ID s3_q1_b I'm so sorry, Imani.] # charEmoji=hugging_face
    NPC: Thank you. It's an old song now. I can mostly listen to the end.
    NPC: I never even wrote to him.
- NPC: They took him off the year after. No listeners.
CMD # pause=2
NPC: Oh.
NPC: He'll have had an asterisk.
NPC: I was in Len's asterisk.
Player: So who's in yours?
NPC: I've come over all cold. The whales aren't helping.
NPC: They're never going to ring, are they? I wouldn't have. I couldn't have spoken.
NPC: It has to be something you can do with no voice and one hand.
* [ID s3_q2_a Ask them to switch a light on and off.] # charEmoji=sparkles
    ~ sign = "blink"
    NPC: The studio's on the roof of the customs house. I can see the whole town from the fire escape.
* [ID s3_q2_b Ask them to put a lamp in the window.] # charEmoji=sparkles
    ~ sign = "lamp"
    NPC: And leave it there. I can see the whole town from our roof.
- NPC: And if it stays dark I'll have seen it. With my own eyes. No asterisk to hide behind.
NPC: Why would they, though? For a voice that's never told them one thing?
* [ID s3_q3_a So tell them about Len.]
    ~ tell = "len"
    NPC: On air. In the first person. I'll need a run-up.
* [ID s3_q3_b Just tell them you need them.] # charEmoji=heart
    ~ tell = "need"
    NPC: Three words. I'd sooner read the whole shipping forecast in a bath of eels.
    NPC: Yes. All right.
- NPC: Five to five, then. Last link. I'll go and wake the manager.
CMD # image=photo_3
NPC: That's the frock I keep here for awards. It's never been needed. I'm putting it on.
NPC: Would you come? That one's not a technique. I'm really asking. # playerEmoji=(heart,choose_right_emoji)(pray,choose_wrong_emoji)
CMD # statusInactive=minutes:4
-> S04

=== S04 ===
CMD # statusOnline
NPC: Is that you in the street, or a bollard?
Player: It's me. Six flights?
NPC: Seven. I say six so people will start.
-> IMANI_SMALL_HOURS

=== IMANI_SMALL_HOURS ===
CMD # startCutscene # cutscene_id=imani_small_hours
CMD # changeBG=rooftop # duration=1
CMD # showNPC # emotion=smile
Narrator: Five to five. She has run the microphone out through a window on a very long lead. The town below is as black as a boot.
NPC: There you are. You've a good face for this hour. Hold my mug. I won it. # emotion=smile
Narrator: A red bulb comes on. Her voice drops half an octave and puts its feet up.
NPC: You're with Imani, for four more minutes. I usually ask how you are. Tonight I'm going to tell you how I am. # emotion=smile
NPC: I'm frightened. # emotion=sad
{
- tell == "len":
    NPC: She was called Grace, my mum. And there was a man called Len, and I never thanked him. So I know why you don't ring. # emotion=sad
- tell == "need":
    NPC: I've always made out that I'm here for you. The truth is I can't sleep either, and I need you. I have the whole time. # emotion=sad
}
{
- sign == "blink":
    NPC: You don't have to say anything. But if you're there, would you switch a light off and on for me? # emotion=smile
- sign == "lamp":
    NPC: You don't have to say anything. But if you're there, would you put a lamp in the window for me? # emotion=smile
}
Narrator: She turns to the town. Nothing happens. It goes on happening for some time.
NPC: Well. That's all right. {vow == "find":We did look.|I did mean it, at least.} # emotion=sad
* [ID s4_q1_a Switch on your phone's torch and hold it up.] # action
    NPC: One. Thank you, caller. One's not an asterisk. # emotion=smile
* [ID s4_q1_b Wait. They have to find their slippers.]
    NPC: You're kind. I don't think it's slippers. # emotion=sad
* [ID s4_q1_c $price_1 Put your arm round her and keep looking.] # action
    NPC: Don't let go till I've done the weather. # emotion=sad
- Narrator: Down by the green door of a bakery, a light.
Narrator: Then a bathroom on Cable Street. A cab on the rank. The tram depot, the whole shed.
NPC: Oh. Oh, hello. # emotion=surprised
Narrator: An attic. A crane. Three boats. It spreads up the hill like frost in reverse. Far out at sea, the lighthouse gives one extra flash.
NPC: I'm counting, I'm. There's too many. Somebody else count. # emotion=surprised
Narrator: Then, on the hill, the long dark side of St Brendan's. One window. The next. The whole of the fourth floor.
NPC: That's the ward. # emotion=sad
Narrator: For the first time in eight years, The Small Hours broadcasts half a minute of dead air.
* [ID s4_q2_a Point to the microphone.] # action
    NPC: Yes. Sorry. It's one minute to five, and I can see you. # emotion=happy
* [ID s4_q2_b Let her have it.] # action
    NPC: That was silence, by me. It's one minute to five, and I can see you. # emotion=happy
- NPC: Go back to what you were doing. Mind how you go. # emotion=happy
Narrator: The manager has stopped counting at six hundred. He is flicking his own torch on and off, and doesn't seem to know it.
CMD # endCutscene # progressPoints=50
NPC: Two more years. The panpipes have been stood down.
NPC: And the phone rang, while you were finding your coat. I nearly didn't know what it was.
NPC: An old man. He said he listens in his shed.
Player: No.
NPC: He said I leave my gaps too long. I said thank you, Len. I said it about nine years' worth. # playerEmoji=(sob,choose_right_emoji)(heart,choose_wrong_emoji)
{
- place == "fridge":
    NPC: Tomorrow's first record is for somebody standing in the light of a fridge. Open and shut it twice. I'll know.
- place == "window":
    NPC: Tomorrow's first record is for somebody at a window, wondering who else is up. It's me. It was always going to be me.
- else:
    NPC: Tomorrow's first record is for a ceiling. Tell it that it has competition.
}
NPC: Now ask me something. Anything. I'll answer it.
* [ID s4_q3_a What's keeping you up?] # charEmoji=wink
    NPC: You are. Next question.
* [ID s4_q3_b Breakfast?] # charEmoji=coffee
    NPC: Yes. Look at that, one word, no question mark.
- NPC: Mind how you go, {player_name}. But don't go far.
CMD # statusOffline
-> END
