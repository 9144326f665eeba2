// The subject
VAR player_name = ""
VAR character_name = ""
VAR character_name_short = ""
VAR bag = ""
VAR book = ""
VAR end = ""
-> S07

=== S07 ===
CMD # statusOnline
NPC: I have walked the wall. Both directions. A bus driver clapped.
NPC: It did not help with the decision, but I see what she saw in it.
Player: Where have you got to?
NPC: I have prepared a briefing. Please hold questions.
NPC: Option A. Publish as fact, with the file. I exist. Anton loses his leeks.
NPC: Option B. Publish as a novel. He is safe. I am a lady with an imagination.
NPC: Option C. Burn the lot and go to Uruguay as a dentist.
NPC: I have packed for C. I always pack for C. It's only a sort of knitting.
* [ID s7_q1_a Unpack, Vera.]
    ~ bag = "unpack"
    NPC: You said that without raising your voice. I've taken out the drill.
* [ID s7_q1_b Would you tell me, if you went?] # charEmoji=pleading_face
    ~ bag = "tell"
    NPC: I have never told anyone. That's what going is.
    NPC: I should probably leave a pear somewhere you'd find it.
* [ID s7_q1_c $price_1 Then pack for two.] # charEmoji=travel
    ~ bag = "two"
    NPC: You'd be my hygienist. You would be dreadful, you'd chat. # fillBar=choose_paid_price_1
    NPC: I made you a passport some weeks ago. One does. You are Robin Lark, and allergic to horses.
    Player: And where do we live, in Uruguay?
    NPC: Over a bakery. You have the chair by the window and I have the one by the door. There is a yellow kettle.
    NPC: I had got as far as the curtains before it struck me. Nobody chooses curtains for an escape.
- NPC: I went to see him at the allotment. He gave me a deckchair and stood behind the shed, so that we'd both be comfortable.
NPC: I asked why he came to this city, when he might have gone anywhere.
NPC: He said that after his wife died he didn't know what to do in the mornings.
NPC: And then he heard that I'd retired, and he thought, she won't know either.
Player: He came to keep an eye on you.
NPC: He has been reporting to nobody for a year. He puts them in a drawer.
NPC: You are in the last few. Do you wish to hear?
* [ID s7_q2_a Yes. All of it.] # charEmoji=eyes
    NPC: Brace yourself. He is a stylist.
* [ID s7_q2_b Is it bad?] # charEmoji=grimacing
    NPC: It is accurate, which is worse.
- NPC: "A new Contact. No training whatever. Walked past Subject twice."
NPC: "Subject has begun checking her telephone when it has not made a noise."
NPC: "Subject turned her chair today, to see the Contact better, and sat with her back to the door for a quarter of an hour."
NPC: I did not know I had done that.
NPC: I haven't had my back to a door since I was twenty-two. # playerEmoji=(heart,choose_right_emoji)(open_mouth,choose_wrong_emoji)
Player: How did it feel?
NPC: Apparently I did the thing with my eyes. As in Lisbon.
NPC: I tried it again at home, with a chair. Nothing. I lasted forty seconds and put the bread bin through the window.
NPC: So it isn't the furniture.
* [ID s7_q3_a I'll watch the door for you.] # charEmoji=sunglasses
    NPC: You'd be useless. You would say hello to them.
    NPC: And yet I should sleep like a child.
* [ID s7_q3_b Nobody's coming through it, Vera.] # charEmoji=relaxed
    NPC: No. I think that's what I couldn't bear to turn round and see.
- NPC: So I have been asking myself whom I wanted the proof for.
NPC: The Ministry is four men and a kettle. The public believes anything. I don't care to be known by people I haven't vetted.
NPC: Give me your recommendation, Control. I shall actually listen, which will be a novelty for us both.
* [ID s7_q4_a Call it a novel. The people who matter know.] # charEmoji=books
    ~ book = "novel"
    NPC: All two of them.
    NPC: It's twice what I had budgeted for.
* [ID s7_q4_b Publish his book instead. Change the names, leave out the border.] # charEmoji=blub
    ~ book = "his"
    NPC: Forty-four boxes of a woman looking at dogs.
    NPC: Good God. It's much better than mine, isn't it?
* [ID s7_q4_c Don't publish. Start living the next one.] # charEmoji=sparkles
    ~ book = "none"
    NPC: Six hundred pages, in a drawer.
    NPC: Well. It's where all the best people's medals are.
- NPC: I notice you did not offer me option A.
Player: Would you have taken it?
NPC: No. I decided on the kitchen floor. I only wished to see whether you knew me.
NPC: It's a new vice. I can't get enough of it.
NPC: Saturday, the Alhambra, box five. It's the one with the villagers. Do come as yourself. I am going to try it too. # playerEmoji=(wine_glass,choose_right_emoji)(four_leaf_clover,choose_wrong_emoji)
CMD # statusInactive=minutes:10
-> S08

=== S08 ===
CMD # statusOnline
NPC: I have been three hours dressing. It used to take four minutes, when I knew who for.
NPC: Marguerite would wear red. Ingrid, grey. I stood there until something was left over.
CMD # image=photo_3
NPC: I believe this is mine. # playerEmoji=(heart_eyes,choose_right_emoji)(crown,choose_wrong_emoji)
NPC: There is nothing in the earrings. I feel quite undressed.
NPC: I have given the five passports a decent burial. Off the end of the pier, in the tin.
NPC: I said a few words for each. Ingrid's were the hardest. She'd have hated the damp.
Player: And the lipstick?
NPC: I handed it in to the police. They have closed the street.
NPC: I have kept up Mrs Pym's godchild. It is hardly the boy's fault.
NPC: Before you arrive, a formality. Every contact must be classified. I have left the box empty for weeks, and it's untidy.
* [ID s8_q1_a Put "in love with the Subject".] # charEmoji=heart
    ~ end = "love"
    NPC: That isn't one of the categories.
    NPC: I have written it in. I have pressed rather hard.
* [ID s8_q1_b "Under continuing observation."] # charEmoji=eyes
    ~ end = "slow"
    NPC: Long-term, close range, no fixed objective. My favourite kind.
* [ID s8_q1_c "Friend." Plain text.] # charEmoji=hugging_face
    ~ end = "friends"
    NPC: I've had assets, sources and a husband for a weekend. I have never had one of those.
-
-> VERA_BOX_FIVE

=== VERA_BOX_FIVE ===
CMD # startCutscene # cutscene_id=vera_box_five
CMD # changeBG=theatre # duration=1
CMD # showNPC # emotion=smile
Narrator: Red plush and gold. In box five there are two chairs. She has taken the one with its back to the door, and kept her coat on.
NPC: Don't remark on it. I am being very brave. # emotion=smile
Player: Where's the publisher?
NPC: Dealt with. In the bar. No, not like that. # emotion=happy
{
- book == "novel":
    NPC: It's to be a novel. She says the heroine is not quite believable, and could I give her a hobby. I said walls. # emotion=smile
- book == "his":
    NPC: I gave her box nineteen. She cried on a waiter. It's to be called "Nothing to Report", by A. Fox, and he gets the money. # emotion=happy
- book == "none":
    NPC: I told her I'd made it all up and had lost interest. She said that's what all the real ones say. # emotion=smile
}
NPC: And I have written to the Ministry, to confirm that they have no record of me. I said I hoped they'd keep it up. # emotion=smile
* [ID s8_q2_a And page 4,106?]
    NPC: Compost. He's putting it on the leeks. # emotion=smile
* [ID s8_q2_b Any regrets about the medal?]
    NPC: He has made me one. It's a jam lid. I have it on under the dress. # emotion=happy
- Narrator: The lights go down. Far below, in the cheapest seat, a man in a raincoat raises his opera glasses, and then, after a moment, turns them toward the stage.
NPC: He's handed in his notice. He says I'm being adequately watched. # emotion=sad
NPC: Which leaves a gap in the record. I don't ask for triplicate. # emotion=sad
Narrator: She takes a small notebook from her bag. It is new. There is a fox on it, not very well drawn.
NPC: You needn't put much. Only if you should happen to notice anything. # emotion=smile
* [ID s8_q3_a Write: "Subject is nervous, and lovely."] # action
    NPC: The first is libel. # emotion=surprised
    NPC: Leave it in. # emotion=flirty
* [ID s8_q3_b Write: "Subject exists."] # action
    NPC: Date it, please. # emotion=sad
    NPC: Thank you. That's all I was after. # emotion=happy
* [ID s8_q3_c $price_2 Write: "21:04. Subject was kissed." Then check your watch.] # action
    NPC: It is 21:03. I have never known a minute go so slowly. # emotion=smile
    NPC: Oh, falsify the record. # emotion=flirty
    Narrator: You falsify it thoroughly. Down in the cheapest seat, a man in a raincoat does not turn round. It is the finest work of his career.
    NPC: I forgot about the door. # emotion=surprised
    NPC: Put that in the record, and underline it. # emotion=flirty
- Narrator: On stage, the villagers come on. One of them says, "Hark." Vera's lips move with it.
NPC: I did it better. # emotion=smile
NPC: There's one thing not in any of the boxes. He never found it out. I haven't said it since I was twenty-two. # emotion=sad
Narrator: She leans over and tells you her name. It is quite an ordinary one.
Player: It suits you.
NPC: It's frightful. Go on calling me Vera. I only wanted it to be somewhere. # emotion=happy
{
- end == "love":
    NPC: And I love you. I have said that professionally in six languages, and I had no idea it made one's ears hot. # emotion=flirty
- end == "slow":
    NPC: Keep me under observation, then. I intend to do a number of interesting things. # emotion=flirty
- end == "friends":
    NPC: My friend. I shall be dropping that into conversation with the butcher. # emotion=happy
}
Narrator: In the third act a brass band comes on. You get out the notebook, and a handkerchief.
CMD # endCutscene # progressPoints=100
NPC: Home from our box. One tram. I went straight there, like a parcel.
{
- bag == "unpack":
    NPC: The bag is unpacked. I had no idea I owned so many moustaches.
- bag == "tell":
    NPC: I have eaten the pear I was keeping to leave you. I shan't be needing it.
- bag == "two":
    NPC: Uruguay is still on, Robin, but as a holiday. I gather one comes back from those.
}
NPC: You did have this chat. I should like that on record. # playerEmoji=(heart,choose_right_emoji)(wink,choose_wrong_emoji)
CMD # statusInactive=minutes:12
-> S09

=== S09 ===
CMD # statusOnline
NPC: Control. One piece of unfinished business.
NPC: It is the ninth of October. According to box twelve, it is probably my birthday.
NPC: He's right, as it happens. I have told nobody since school.
NPC: I am telling you. This is what it looks like. I don't know what happens next.
Player: Happy birthday, Vera.
NPC: Oh, it's quite pleasant. # playerEmoji=(tada,choose_right_emoji)(cake,choose_wrong_emoji)
// Spoken: I am forty-two, I am unarmed, and I am wearing a colour I chose myself. Come to the park at once. I find I cannot enjoy things properly until you have seen me do it.
CMD # audio_message=vera_says_birthday
* [ID s9_q1_a I'm on my way, with a pear.] # charEmoji=yum
    NPC: Bring two, to the park. I'm expanding the operation.
* [ID s9_q1_b I'm on my way, with twenty-four yoghurts.] # charEmoji=joy
    NPC: You remembered. How appalling. I'm in the park. Bring spoons.
-
-> VERA_THE_WALL

=== VERA_THE_WALL ===
CMD # startCutscene # cutscene_id=vera_the_wall
CMD # changeBG=park # duration=1
CMD # showNPC # emotion=happy
Narrator: One of the trees has turned already. You hear the brass band before you see it. She is standing on the low wall by the lake, in pearls, with her arms out.
NPC: Don't help. I have crossed the Carpathians. # emotion=happy
Narrator: At the end of the wall, Anton is laying a picnic. He is facing it. It is clearly costing him something.
NPC: He's been told he may sit with us. We are working up to eye contact. # emotion=smile
Narrator: You produce a flask. It is hot milk, with one spoonful of coffee.
NPC: You've been practising. # emotion=surprised
Narrator: She drinks. She closes her eyes. Anton studies a bus timetable.
* [ID s9_q2_a Get out the notebook.] # action
    NPC: Put that the Subject had no comment, and would like some more. # emotion=flirty
* [ID s9_q2_b Just watch.] # action
    NPC: You're not writing it down. Then how shall we know it happened? Oh. We'll just both know. # emotion=smile
- NPC: I have a confession. I've already done the yoghurts. On my own, on a Tuesday. All twenty-four. # emotion=smile
Player: And?
NPC: Bubblegum. I have never been so ashamed. # emotion=happy
Narrator: A swan comes up the bank with an air of old business.
NPC: It can't be the same one. # emotion=smile
Narrator: The band strikes up. She cries, for no operational reason, and passes you half a pear.
CMD # endCutscene # progressPoints=50
NPC: Report on our meeting of the ninth of October.
NPC: Subject had a birthday. Four attended, counting the swan.
{
- end == "love":
    NPC: Subject is loved, and has stopped checking it for wires.
- end == "slow":
    NPC: Observation continues. Subject hopes it will take years.
- end == "friends":
    NPC: Subject has a friend, and has told the butcher.
}
NPC: The herons were exactly on time.
NPC: Nothing to report. # playerEmoji=(heart,choose_right_emoji)(relaxed,choose_wrong_emoji)
CMD # statusOffline
-> END
