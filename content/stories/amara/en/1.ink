// Five minutes away
VAR player_name = ""
VAR character_name = ""
VAR character_name_short = ""
VAR one = ""
VAR seen = ""
VAR two = ""
VAR help = ""
VAR three = ""
-> S01

=== S01 ===
CMD # statusOnline
NPC: Darling, I'm five minutes away.
NPC: Oh. You're not my drummer.
NPC: You're much nicer than my drummer. Stay there.
* [ID s1_q1_a Where are you really?] # charEmoji=smirk
    NPC: In the bath. But spiritually in a taxi.
* [ID s1_q1_b I can hold a beat, if it helps.] # charEmoji=drum
    NPC: That already puts you ahead of Clive.
- NPC: Amara. I sing at the Blue Anchor, Fridays, from nine-ish.
CMD # image=photo_1
NPC: That's me at a breakfast meeting. It was four in the afternoon. # playerEmoji=(heart_eyes,choose_right_emoji)(watch,choose_wrong_emoji)
NPC: Now, since fate has thrown you at me. Are you any good with words?
Player: Try me.
NPC: I sing other people's songs. Dead people's, mostly. They're so undemanding.
NPC: But I've written one of my own, and it's very nearly finished.
NPC: It has been very nearly finished for nine years.
NPC: It lacks three lines.
NPC: And on Friday a woman is coming from a record label, and she's asked for "something of yours".
* [ID s1_q2_a Nine years for three lines?] # charEmoji=open_mouth
    NPC: I've been letting it breathe.
* [ID s1_q2_b What's it about?] # charEmoji=musical_note
    NPC: Somebody waiting outside a door. Don't read anything into it.
* [ID s1_q2_c $price_1 Sing it to me. Just me.] # charEmoji=flushed
    NPC: On a first acquaintance? In the bath? # fillBar=choose_paid_price_1
    NPC: I should have to take a glove off. I only take a glove off for very small audiences.
    Player: You're wearing gloves in the bath?
    NPC: One lives in hope of being asked.
    NPC: There. It's on the soap dish. I'll keep this low, or the man downstairs comes in on the harmony.
- NPC: It's called "Any Minute Now". It starts like this.
// Spoken: Leave the light on, leave the latch. I am only down the street. I have got my coat on, baby. I just cannot find my feet.
CMD # audio_message=amara_says_verse
NPC: "Leave the light on, leave the latch, I am only down the street."
NPC: "I've got my coat on, baby, I just cannot find my feet."
NPC: Then there's a hole. I need to say what the night is like. It has to end on "rain".
* [ID s1_q3_a "The moon's a coin I can't spend in the rain."] # charEmoji=sparkles
    ~ one = "moon"
    NPC: Oh, that's expensive. That's got a fur collar.
* [ID s1_q3_b "The last tram's gone home, and it's starting to rain."] # charEmoji=relaxed
    ~ one = "tram"
    NPC: Plain as bread. I can feel it in my shoes.
* [ID s1_q3_c "My hair took an hour and here comes the rain."] # charEmoji=joy
    ~ one = "hair"
    NPC: Finally, a lyric about real suffering.
- NPC: Nine years, and you did it between two sips of something.
NPC: I rather hate you. Don't go anywhere.
Player: Who's the person at the door?
NPC: Nobody. A character. A tall, gifted character.
NPC: Look what the barman left on my microphone.
CMD # image=microphone
NPC: It's my own lipstick. I kissed an IOU for forty minutes of everyone's time.
NPC: He says if I'm late on Friday he's giving my slot to a man with a ukulele.
* [ID s1_q4_a So be on time.]
    NPC: What a marvellous idea. And have the sad tried cheering up?
* [ID s1_q4_b What makes you late?] # charEmoji=face_with_monocle
    NPC: Oh, things. Earrings. The nature of time.
    NPC: You ask rather good questions. It's not attractive.
- NPC: There's a rehearsal at six. I shall be there at six, to astonish them.
NPC: What time is it now?
Player: Twenty past six.
NPC: Then I'm five minutes away. # playerEmoji=(joy,choose_right_emoji)(face_with_rolling_eyes,choose_wrong_emoji)
CMD # statusInactive=minutes:2
-> S02

=== S02 ===
CMD # statusOnline
NPC: Clive, if you play the brushes at me like that again I shall have you upholstered.
Player: Still not your drummer.
NPC: Oh, thank heaven. I've saved you both under "Darling". I've saved everybody under "Darling". I once proposed to a plumber.
NPC: Rehearsal was a triumph. I caught the end of it.
{
- one == "moon":
    NPC: The bass player wants to know who wrote the moon. I said a person I keep.
- one == "tram":
    NPC: Clive went quiet at the tram line. He missed one once, with someone on it.
- one == "hair":
    NPC: The band laughed at the hair line, and then went "oh". That's the best noise there is.
}
NPC: I've been walking in the park, being a composer.
CMD # image=photo_2
NPC: You see the brow? That's art happening. # playerEmoji=(star_face,choose_right_emoji)(sceptical,choose_wrong_emoji)
NPC: Second hole. The middle eight, where she says why she doesn't go in.
NPC: I've tried "the traffic was appalling" but it doesn't soar.
Player: Why doesn't she go in?
NPC: I've no idea, darling, I only invented her.
NPC: Hold on, the lady from the launderette is waving. Mrs Adeyemi. She's opposite the stage door.
NPC: She wants to know if I'd like my usual chair on Friday.
NPC: Ignore that.
* [ID s2_q1_a What usual chair?] # charEmoji=eyes
    NPC: I said ignore it. I used the imperative.
* [ID s2_q1_b Ignoring it. Very hard.] # charEmoji=speak_no_evil
    NPC: I can hear you ignoring it. It's deafening.
- NPC: Oh, all right.
NPC: I'm not late.
NPC: I have never been late in my life. I get there at seven.
NPC: I sit in the launderette in my gown, behind the big dryer, and I watch the people go in.
NPC: And I count them. And each one's paid. And I think, that one's got a babysitter.
NPC: And then I can't feel my legs until about ten.
Player: Every Friday?
NPC: For nine years. I've never brought any washing. She thinks I'm a sort of cat.
NPC: Then I sweep in and say "darlings, the traffic", and they forgive me, and once I'm forgiven I can sing.
* [ID s2_q2_a You'd rather be thought rude than scared.]
    ~ seen = "frank"
    NPC: Rude has much better clothes.
    NPC: But yes.
* [ID s2_q2_b That sounds so lonely.] # charEmoji=pleading_face
    ~ seen = "soft"
    NPC: It's warm, at least. And one hears a lot about other people's sheets.
    NPC: It is, though.
* [ID s2_q2_c $price_1 Is there a second chair behind that dryer?] # charEmoji=heart
    ~ seen = "chair"
    NPC: There's a basket. # fillBar=choose_paid_price_1
    NPC: People generally try to get me out. It hadn't struck me that one might have guests.
    NPC: You'd hear the dryer hum. It's an A flat. I tune to it, so for nine years I've opened in the key of somebody's towels.
    Player: Would our knees touch?
    NPC: There's no way round the knees. I'd be every bit as frightened, but I'd be frightened in company.
- NPC: And that's with dead people's songs. If they don't care for those, well, take it up with the estate.
NPC: If they don't care for mine there's nobody else in the building.
NPC: That's why it's got holes in. You can't be booed for a song you haven't finished.
Player: I think you've just told me the middle eight.
NPC: Have I? How careless. Go on, then. It has to land on "door".
* [ID s2_q3_a "You can't turn me down from this side of the door."] # charEmoji=fire
    ~ two = "down"
    NPC: Straight through the corsage. That's going in.
* [ID s2_q3_b "I'm everything you hoped for, till I open the door."] # charEmoji=broken_heart
    ~ two = "hope"
    NPC: I've had to sit down on a memorial bench. Sorry, Edna.
- NPC: So that's two. The last line can wait until Friday.
NPC: I want you to do something for me, and I want you not to be sweet about it.
NPC: When I text you from the launderette, what will you do?
* [ID s2_q4_a Tell you to get up and cross the road.] # charEmoji=fitness
    ~ help = "push"
    NPC: Brute. Good. Bring a sock, and if I dawdle, throw it at me.
* [ID s2_q4_b Come and sit with you till you're ready.] # charEmoji=hugging_face
    ~ help = "sit"
    NPC: Bring some socks, then. One of us should look legitimate.
- NPC: Not a word to the band. They think I have a lover in the suburbs. # playerEmoji=(speak_no_evil,choose_right_emoji)(wink,choose_wrong_emoji)
CMD # statusInactive=minutes:5
-> S03

=== S03 ===
CMD # statusOnline
NPC: Friday. 8:41.
CMD # image=photo_3
NPC: That's from last Friday. The gown is on again. The woman is in it. The woman is behind the dryer.
NPC: Sixty-two people. And the record lady, who has a notebook and a very level fringe.
NPC: The ukulele has arrived. He's tuning it AT me.
Player: How are the legs?
NPC: Absent. They send their regards.
{
- help == "push":
    NPC: You're to be a brute now. You promised.
- help == "sit":
    NPC: I see you brought the socks. You're texting me from the next basket, you ridiculous person.
}
* [ID s3_q1_a It's twenty steps. Take one.] # charEmoji=fitness
    NPC: I've taken one. It was toward the soap, but it's a start.
* [ID s3_q1_b Be scared. Just be scared over there.] # charEmoji=blub
    NPC: Is that allowed? One can just take it in with one, like a handbag?
* [ID s3_q1_c $price_2 Take my arm. We'll be early together.] # charEmoji=heart
    NPC: It'll ruin my reputation. Yes, please. # fillBar=choose_paid_price_2
    NPC: You may kiss me at the kerb, for luck. On the cheek, the mouth's been finished since six.
    Player: And after the song?
    NPC: After the song, darling, it will have done its work.
    NPC: The legs have written back. They're asking after you.
- NPC: I still haven't the last line. She's got to do something, she can't stand there another nine years.
NPC: Quickly. What does she say?
* [ID s3_q2_a "I'm here. I've been here all along."] # charEmoji=heart
    ~ three = "here"
    NPC: It doesn't rhyme with anything.
    NPC: No. It doesn't need to, does it.
* [ID s3_q2_b "Put the kettle on. I'm coming in."] # charEmoji=coffee
    ~ three = "in"
    NPC: Oh, she's got some nerve after all. I like her.
* [ID s3_q2_c Nothing. She just knocks.] # charEmoji=open_mouth
    ~ three = "knock"
    NPC: Two on the snare. Clive will be unbearable.
- NPC: 8:57. Mrs Adeyemi is holding the door. She's turned off the dryer so I've nothing to hide behind.
-> AMARA_NINE_SHARP

=== AMARA_NINE_SHARP ===
CMD # startCutscene # cutscene_id=amara_nine_sharp
CMD # changeBG=jazz_club # duration=1
CMD # showNPC # emotion=surprised
Narrator: At nine o'clock exactly, Amara walks onto the stage of the Blue Anchor. The barman drops a glass.
Narrator: The band is not there. The band has never been there before ten.
NPC: Well. So this is what it looks like with the ice still in the drinks. # emotion=surprised
NPC: Good evening. I'd like to apologise for being on time. There was no traffic. There has never been any traffic. # emotion=sad
NPC: I'm terrified, as it happens. This is one of mine. # emotion=smile
Narrator: She starts alone, with no piano. The first note wobbles. She lets it.
{
- one == "moon":
    NPC: "The moon's a coin I can't spend in the rain." # emotion=smile
- one == "tram":
    NPC: "The last tram's gone home, and it's starting to rain." # emotion=smile
- one == "hair":
    NPC: "My hair took an hour and here comes the rain." # emotion=smile
}
Narrator: From the corner, very softly, someone finds the key. It is the man with the ukulele.
{
- two == "down":
    NPC: "You can't turn me down from this side of the door." # emotion=sad
- two == "hope":
    NPC: "I'm everything you hoped for, till I open the door." # emotion=sad
}
Narrator: She gets to the edge of the last line and looks for you.
* [ID s3_q3_a Nod.] # action
    Narrator: She takes a breath you can hear from the back.
* [ID s3_q3_b Hold up a sock.] # action
    Narrator: She very nearly laughs, and it opens her whole voice.
- CMD # showNPC # emotion=smile
{
- three == "here":
    NPC: "I'm here. I've been here all along." # emotion=happy
- three == "in":
    NPC: "Put the kettle on. I'm coming in." # emotion=happy
- three == "knock":
    Narrator: She sings nothing. She lifts one hand and knocks twice on the microphone.
}
Narrator: There is a silence about as long as nine years. Then the room comes down.
NPC: Thank you. Words by myself and a wrong number. # emotion=flirty
CMD # endCutscene # progressPoints=50
NPC: You were there, so you saw it happen. The record lady wrote one thing in her notebook. I looked. It says "Tuesday?"
NPC: The band came in at ten and Clive asked if there'd been a death.
NPC: Clive, tell nobody, but I believe I've gone and fallen for the wrong number.
* [ID s3_q4_a Still not your drummer.] # charEmoji=smirk
    NPC: I know, darling. I changed the names on Tuesday.
* [ID s3_q4_b Clive says go for it.] # charEmoji=drum
    NPC: Clive has never been so musical.
-
{
- seen == "frank":
    NPC: I shall have to give up being rude. I don't know what I'll wear.
- seen == "soft":
    NPC: Mrs Adeyemi has let my chair to somebody with washing. I felt quite evicted, and not a bit lonely.
- else:
    NPC: Mrs Adeyemi is keeping your basket. She's put a cushion in it.
}
NPC: Supper? The all-night place by the harbour. # playerEmoji=(heart,choose_right_emoji)(wine_glass,choose_wrong_emoji)
Player: Let me guess. You're five minutes away.
NPC: Darling, I'm at the table. I've been here for an hour.
CMD # statusOffline
-> END
