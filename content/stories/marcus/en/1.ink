// Free to a good home
VAR player_name = ""
VAR character_name = ""
VAR character_name_short = ""
VAR open = ""
VAR home = ""
-> S01

=== S01 ===
CMD # statusOnline
NPC: Hello.
NPC: Do you want a piano.
* [ID s1_q1_a Is that a line?] # charEmoji=smirk
    ~ open = "line"
    NPC: No. It's a piano.
* [ID s1_q1_b I've always wanted one.]
    ~ open = "want"
    NPC: Hm.
    NPC: That was quick. I don't trust it.
- CMD # image=piano_keys
NPC: Seven foot. 1926. Rose not included.
NPC: Her name is Augusta.
Player: Why are you giving her away?
NPC: Hand.
NPC: Shut it in a taxi. Two years ago. Left.
NPC: I was a pianist. Now I'm a man with a large table.
* [ID s1_q2_a I'm so sorry.] # charEmoji=broken_heart
    NPC: Thank you.
    NPC: It was a good taxi. Very solid.
* [ID s1_q2_b Can't it be fixed?]
    NPC: People have looked at it.
- NPC: Marcus.
CMD # image=photo_1
NPC: Someone told a joke. In April. # playerEmoji=(joy,choose_right_emoji)(heart_eyes,choose_wrong_emoji)
NPC: I put up a card. Free to a good home.
NPC: Twenty people have come.
Player: And none of them would do?
NPC: One had a damp wall.
NPC: One called her "it".
NPC: One had a look of someone who'd put a plant on her.
* [ID s1_q3_a You don't want to give her away.] # charEmoji=face_with_raised_eyebrow
    NPC: I put up a card.
* [ID s1_q3_b A plant! The animal.] # charEmoji=joy
    NPC: You understand.
- NPC: My sister says I need a second opinion. She made this profile.
NPC: She says it's "also for the other thing".
NPC: Three left on the list. Tomorrow. I'd like you to listen in.
NPC: I'll describe them. You say who.
NPC: And I'll abide by it. She's made me sign something.
* [ID s1_q4_a Why trust me?] # charEmoji=sceptical
    NPC: Your picture. You look like you'd let a silence finish.
* [ID s1_q4_b I'll be fair but ruthless.] # charEmoji=sunglasses
    NPC: Good. That's a tempo marking.
* [ID s1_q4_c $price_1 I'm more interested in the other thing.] # charEmoji=flushed
    NPC: Four bars' rest. # fillBar=choose_paid_price_1
    NPC: So am I.
    NPC: Can you read music.
    Player: Not a note.
    NPC: Good. A page turner sits very close. If they can't read, you have to keep looking at them.
    NPC: I always asked for one who couldn't. Only Augusta knew.
- NPC: Found her at eighteen. Closed hotel. Under a sheet, with a pigeon in her.
NPC: Then the big halls. I had her shipped. The last review said "flawless".
Player: That's a good review.
NPC: They all said it. Ten years running.
NPC: Flawless. Flawless. "Reliably flawless."
NPC: It's a thing you say about a worktop.
* [ID s1_q5_a Did you enjoy it?] # charEmoji=relaxed
    NPC: I never made a mistake.
    NPC: That's not what you asked.
* [ID s1_q5_b That sounds exhausting.] # charEmoji=hugging_face
    NPC: It's like carrying a full bowl across a room. For ten years. And they clap because it's still full.
- NPC: Ten tomorrow.
NPC: I dust her every day. It's not a sign of anything. # playerEmoji=(musical_note,choose_right_emoji)(eyes,choose_wrong_emoji)
CMD # statusInactive=minutes:2
-> S02

=== S02 ===
CMD # statusOnline
NPC: First. Ms Sterling. Conservatory.
NPC: Climate control. A technician. Only the best students, by appointment.
NPC: She's playing now. Very fast. All the notes.
* [ID s2_q1_a How does Augusta sound?] # charEmoji=musical_note
    NPC: Flawless.
* [ID s2_q1_b Is she nice?] # charEmoji=sceptical
    NPC: She brought her own cloth.
- NPC: Gone. Second.
NPC: Mr Dimmock. Runs the railway station. Wants her for the concourse.
NPC: Anyone could play. Drunks. Commuters. People with crisps.
NPC: There's a draught there. She'd last ten years, at most.
NPC: He says four thousand people a day. He says some of them look like they need a sit down.
Player: And the third?
NPC: Late. Stairs.
NPC: Here. Walter. Seventy-seven. Bus mechanic. Started lessons in January.
NPC: He has a keyboard with four octaves. Says he keeps falling off the ends.
NPC: He's playing. Minuet in G.
NPC: It's bad. A wardrobe coming downstairs.
* [ID s2_q2_a Be kind.] # charEmoji=pray
    NPC: I'm not being unkind. I can't look away.
* [ID s2_q2_b Is he enjoying it?] # charEmoji=relaxed
    NPC: He's laughing. Every time he goes wrong. He says "whoops-a-daisy" and goes back.
- NPC: He can't reach the left hand. Keeps missing the same D.
NPC: It's just there. It's just
NPC: One moment.
CMD # pause=4
NPC: They've all gone.
Player: What happened?
NPC: Nothing. I showed him the D.
NPC: And the bit after. Then he did the top and I did the bottom. Then some variations.
NPC: Forty minutes.
* [ID s2_q3_a With which hand, Marcus?] # charEmoji=eyes
    NPC: Ah.
* [ID s2_q3_b The bottom is the left hand.] # charEmoji=face_with_monocle
    NPC: You know more about music than you let on.
- NPC: It healed in six weeks.
NPC: I was in the waiting room, with the cast just off. And my agent rang to rebook Vienna.
NPC: And I heard myself say, "It's no better."
NPC: Then I went to a gallery. On a Tuesday. Like a person.
CMD # image=photo_2
NPC: That's the day. Look at me. Criminal. # playerEmoji=(pleading_face,choose_right_emoji)(blush,choose_wrong_emoji)
NPC: Nobody knows. My sister cuts up my steak.
* [ID s2_q4_a You could have just said you wanted to stop.]
    NPC: You can't. Not when you're good. It's like saying you're tired of being tall.
* [ID s2_q4_b You must have been so unhappy.] # charEmoji=hugging_face
    NPC: I didn't know. I thought it was concentration.
* [ID s2_q4_c $price_1 Give me that hand. I won't ask it to do anything.] # charEmoji=heart
    NPC: It's gone warm. Just from the idea. # fillBar=choose_paid_price_1
    NPC: It used to be insured. No jars. No dogs. No holding hands.
    Player: And now?
    NPC: Lapsed in March. I've done the jars.
    NPC: That leaves dogs and you.
- NPC: Haven't touched Augusta in two years. In case I was flawless.
NPC: Then that man said whoops-a-daisy.
NPC: I hit a wrong note. In the variations. A real clanger. B flat.
NPC: He said, "Never mind, son, you'll get it."
NPC: I've not been so happy since the pigeon.
NPC: Still. I signed something. Say who.
* [ID s2_q5_a The station. Let everybody have her.] # charEmoji=people_hugging
    ~ home = "station"
    NPC: Crisps.
    NPC: Yes. All right.
* [ID s2_q5_b Walter.] # charEmoji=heart
    ~ home = "walter"
    NPC: He has a bungalow. No crane.
    NPC: Yes. All right.
* [ID s2_q5_c Candidate twenty-four. Tall, quiet, fourth floor.] # charEmoji=smirk
    ~ home = "keep"
    NPC: He's not on the list.
    NPC: He neglected her.
    NPC: He'd have to be interviewed.
- NPC: Give me a week. I have to tell my sister about the steak. # playerEmoji=(four_leaf_clover,choose_right_emoji)(joy,choose_wrong_emoji)
CMD # statusInactive=minutes:5
-> S03

=== S03 ===
CMD # statusOnline
NPC: Told her.
NPC: She was quiet. Then she made me cut up hers.
NPC: For the next two years, she says.
NPC: Told my agent. He said Vienna. I said no. It's a short word. I had it all along.
Player: And Augusta?
{
- home == "station":
    NPC: Platform two. Went by crane on Monday. Someone has left a sausage roll in her.
    NPC: I go at six, with the commuters. I queue. Yesterday a woman told me I should take it up.
- home == "walter":
    NPC: In the bungalow. She takes up all of it. He eats his tea off his knees and says it's like living with a duchess.
    NPC: I go Tuesdays and Fridays. I'm meant to be teaching him. It's mostly the other way.
- home == "keep":
    NPC: I interviewed him. He was difficult. I asked if he'd play her every day, badly if need be.
    NPC: He got her on probation. Walter has a key and comes Tuesdays. There's a plant on her.
}
NPC: Also. I have an engagement.
CMD # image=photo_3
NPC: Blue Anchor. Beginners' night. I'm on ninth, after a ukulele. # playerEmoji=(heart_eyes,choose_right_emoji)(musical_note,choose_wrong_emoji)
NPC: There's a part for you.
Player: I can't play.
NPC: That's the part.
-> MARCUS_FOUR_HANDS

=== MARCUS_FOUR_HANDS ===
CMD # startCutscene # cutscene_id=marcus_four_hands
CMD # changeBG=jazz_club # duration=1
CMD # showNPC # emotion=smile
Narrator: The club's piano is a small grand with a burn on the lid. He moves along the stool. It is not a long stool.
NPC: Black keys only. Any of them. Whenever you like. # emotion=smile
Player: What if I get it wrong?
NPC: I'm counting on it. # emotion=happy
Narrator: At the front table, an old man in a blazer puts up both thumbs.
* [ID s3_q1_a Play one careful note.] # action
    Narrator: It hangs there. His left hand comes in underneath, and suddenly it is the note that the whole evening was leading to.
* [ID s3_q1_b Bring your whole forearm down.] # action
    Narrator: The barman ducks. Marcus listens, nods, and answers with the other forearm, and somehow it is a tango.
- Narrator: You play another. He catches it. You try to lose him and he comes round the corner ahead of you, holding the door.
NPC: That one was terrible. Do it again. # emotion=happy
Narrator: He is humming. He is pulling faces. He goes for something enormous at the top and misses it by a yard.
Narrator: The room holds its breath. Several people here own his records.
* [ID s3_q2_a Whoops-a-daisy.]
    NPC: Whoops-a-daisy. # emotion=happy
    Narrator: He goes back and misses it again, with feeling.
* [ID s3_q2_b Hit the same wrong note, in solidarity.] # action
    NPC: Now it's a theme. # emotion=happy
- Narrator: It ends, more or less together. The applause is not the kind you get for flawless. Somebody whistles.
NPC: I wrote something. Four hands. I've only got as far as where you come in. # emotion=flirty
* [ID s3_q3_a Where do I come in?]
    NPC: About a week ago. # emotion=flirty
* [ID s3_q3_b Say nothing. Let the silence finish.] # action
    NPC: There. I could tell from your picture. # emotion=smile
* [ID s3_q3_c $price_2 Kiss him, in the rest.] # action
    NPC: That's marked as a pause. It means hold as long as you like. # emotion=flirty
    Narrator: You do. His left hand finds a low chord by itself, and leaves it ringing.
    Narrator: From the front table, quite softly: "Whoops-a-daisy."
    NPC: No. That one I meant. # emotion=happy
- CMD # endCutscene # progressPoints=50
NPC: There was a critic in while you and I were playing.
NPC: "Bell returns. Ragged, baffling, apparently drunk on something. The other one cannot play at all."
NPC: I'm setting it to music. # playerEmoji=(joy,choose_right_emoji)(heart,choose_wrong_emoji)
{
- open == "line":
    NPC: This one is a line.
- else:
    NPC: Can't help you with a piano.
}
NPC: Do you want a pianist.
* [ID s3_q4_a Yes.] # charEmoji=heart
    NPC: Good.
* [ID s3_q4_b Is he free to a good home?] # charEmoji=wink
    NPC: He's been waiting for one without a damp wall.
- NPC: That's all. I'm going to be quiet now.
NPC: It's the good kind.
CMD # statusOffline
-> END
