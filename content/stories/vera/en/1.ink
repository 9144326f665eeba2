// No record
VAR player_name = ""
VAR character_name = ""
VAR character_name_short = ""
VAR sign = ""
VAR faith = ""
VAR name = ""
VAR op = ""
VAR calm = ""
-> S01

=== S01 ===
CMD # statusOnline
NPC: The herons are late this year.
* [ID s1_q1_a But the pike are patient.] # charEmoji=smirk
    ~ sign = "played"
    NPC: That is not the countersign. It is, however, better than the countersign.
* [ID s1_q1_b Sorry, I think you have the wrong person.]
    ~ sign = "plain"
    NPC: Precisely what the right person would say. Well done.
- NPC: You may call me Vera. Several people have.
CMD # image=photo_1
NPC: I am laughing in this because the man behind the camera had just told me where the submarine was. # playerEmoji=(open_mouth,choose_right_emoji)(joy,choose_wrong_emoji)
NPC: I selected you from four hundred profiles. You have a face that people give directions to.
Player: Selected me for what?
NPC: A small domestic matter. You will be quite safe, apart from the stairs.
NPC: I was for nineteen years in the service of a government. I shan't say which. It has a bird on it.
NPC: Last spring I retired and wrote my memoirs.
NPC: One is obliged to send them in, so that the Ministry may black out whatever endangers the nation.
NPC: They came back this morning.
NPC: Six hundred pages. They have not removed one word.
* [ID s1_q2_a Isn't that good news?] # charEmoji=sceptical
    NPC: It is the worst insult of my life, and I have been called a tourist.
* [ID s1_q2_b Not even the submarine?] # charEmoji=open_mouth
    NPC: They corrected its spelling.
- NPC: There was a slip attached. I shall read it to you in the tone it deserves.
// Spoken: Dear Madam. We have no record of you. We therefore have no objection to your novel. We particularly enjoyed the part with the goat.
CMD # audio_message=vera_says_slip
NPC: "We have no record of you, and no objection to your novel."
NPC: Novel. They enjoyed the goat.
Player: Could there be a mistake?
NPC: None. I had my file destroyed myself, in the course of being excellent.
NPC: No photographs, no payslips, no colleagues who knew me by the same name.
NPC: I was the best they ever had, and the proof is that there isn't any.
NPC: Now. I must ask, and I shall know if you lie. Do you believe me?
* [ID s1_q3_a Every word.] # charEmoji=face_with_raised_eyebrow
    ~ faith = "all"
    NPC: Then you are a danger to yourself, and I'm touched.
* [ID s1_q3_b Not really. But I'm enjoying it.] # charEmoji=smirk
    ~ faith = "none"
    NPC: Good. That is the attitude of every head of state I ever met.
* [ID s1_q3_c $price_1 I believe you're the most interesting person on here.] # charEmoji=wine_glass
    ~ faith = "flirt"
    NPC: An evasion, wrapped in a compliment, delivered without blinking. # fillBar=choose_paid_price_1
    NPC: I shall have to give you something for it. That is how it's done. One true item, unsigned.
    Player: I'm listening.
    NPC: I told you I had selected you from four hundred profiles. You were the ninth.
    NPC: I read the other three hundred and ninety-one so that it should look like a decision.
- NPC: You will need a working name.
* [ID s1_q4_a Heron.]
    ~ name = "heron"
    NPC: Stands in cold water for hours, looking as if it has had bad news. Yes.
* [ID s1_q4_b Something dangerous. Viper.] # charEmoji=joy
    ~ name = "viper"
    NPC: We had four Vipers. They were all in Accounts. Very well.
* [ID s1_q4_c Biscuit.] # charEmoji=ok_hand_sign
    ~ name = "biscuit"
    NPC: Perfect. Nobody has ever been shot at while called Biscuit.
- NPC: The operation is this. We are going to prove that I happened.
NPC: One document. One object. Anything with a date on it.
Player: Why does it matter, if you know it's true?
NPC: That is a very good question, and you are never to ask it again.
NPC: Twelve years ago I left a package in this city, for emergencies. Behind a loose brick.
NPC: We shall collect it tonight. Wear something forgettable. What you have on is ideal.
NPC: I can't see you. It was an educated guess. # playerEmoji=(eyes,choose_right_emoji)(see_no_evil,choose_wrong_emoji)
NPC: Delete this conversation. Or don't. Apparently it makes no difference.
CMD # statusInactive=minutes:1
-> S02

=== S02 ===
CMD # statusOnline
NPC: I am at the tram stop on Glover's Yard, being nobody.
CMD # image=photo_2
NPC: Observe how the eye slides off me. # playerEmoji=(heart_eyes,choose_right_emoji)(sunglasses,choose_wrong_emoji)
* [ID s2_q1_a My eye would do no such thing.] # charEmoji=blush
    NPC: Then the eye wants retraining. But thank it for me.
* [ID s2_q1_b Tell me you're not wearing pearls to a dead drop.] # charEmoji=joy
    NPC: One is never searched in pearls.
- NPC: You are my control. You stay where you are and say calm things.
NPC: The wall is forty paces north. Ninth brick up, behind a drainpipe.
NPC: Thirty-eight. Thirty-nine.
NPC: There is no wall.
Player: What's there instead?
NPC: A shop that sells frozen yoghurt.
NPC: By weight.
NPC: My emergency is somewhere behind the toppings.
* [ID s2_q2_a Go in and ask if they found anything.]
    ~ op = "ask"
    NPC: Ask. As oneself. What an extraordinary technique.
    NPC: I shall say I am from the Brick Inspectorate.
* [ID s2_q2_b Create a diversion and get behind the counter.] # charEmoji=smiling_imp
    ~ op = "raid"
    NPC: At last, a professional.
    NPC: I have told the queue that there is a seal in the harbour. They've all gone. So has the staff.
- NPC: Stand by.
NPC: Stand by.
NPC: They have it. The builders found it. It is on a shelf, with a card that says "Our Mystery Tin!"
NPC: Customers are invited to guess whose it was. The leading theory is a pirate.
{
- op == "ask":
    NPC: The young man let me have it for a signature. I gave him one of my nicest.
- op == "raid":
    NPC: I have replaced it with a tin of the same weight. One has standards. The young man is back, and feels let down by the seal.
}
Player: Open it.
NPC: Five passports. Currency of two countries that have since been discontinued. A lipstick, do not touch the lipstick.
NPC: There. Proof.
NPC: Ingrid, Marguerite, Dolores, Mrs Pym and a Canadian.
* [ID s2_q3_a Which one is you?] # charEmoji=face_with_monocle
    NPC: They are all me. That's the craft.
    NPC: Ah. I see. None of them says so.
* [ID s2_q3_b That proves five other women existed.] # charEmoji=grimacing
    NPC: Yes, thank you, I had just got there myself.
- NPC: They were so well made. Ingrid had a dentist. Dolores is still sent a calendar by a garage.
NPC: Mrs Pym was godmother to somebody.
NPC: The young man has offered me a free yoghurt, as I appear to have been standing here some time.
NPC: There are twenty-four flavours, and he wishes to know which I like.
Player: And which do you like?
NPC: Ingrid likes lemon. Dolores, coffee. The Canadian would have maple, she was not a subtle piece of work.
CMD # pause=3
NPC: Control, I am experiencing a small technical difficulty.
* [ID s2_q4_a Take your time. There's no wrong answer.] # charEmoji=relaxed
    ~ calm = "soft"
    NPC: That is exactly the kind of question I was never trained for.
* [ID s2_q4_b Leave the yoghurt. Walk out. That's an order.] # charEmoji=police_officer
    ~ calm = "order"
    NPC: Thank you. Walking.
    NPC: You have a good voice for it. One would follow it over a border.
* [ID s2_q4_c $price_1 Stay there. I'll come and we'll try all of them.] # charEmoji=heart
    ~ calm = "come"
    NPC: All twenty-four? # fillBar=choose_paid_price_1
    NPC: That is the most reckless offer I've had since Trieste.
    Player: What were you offered in Trieste?
    NPC: A man on the night train proposed that we get out one stop early and see what was there. I had a submarine in my shoe. I stayed on.
    NPC: I have since looked it up. There is a bench and a lake. I think of it oftener than I do of the submarine.
    NPC: Not tonight. There is a young man here with a spoon. But ask me again. I mean to get out.
- NPC: I told him I was allergic to cold.
NPC: It is nothing. A stiffness. One gets it from holding a position for nineteen years.
NPC: We shall debrief tomorrow, in person. The café on Mill Street. I shall be the one you don't notice. # playerEmoji=(coffee,choose_right_emoji)(wink,choose_wrong_emoji)
CMD # statusInactive=minutes:3
-> S03

=== S03 ===
CMD # statusOnline
NPC: Good afternoon. You are four minutes early and have walked past me twice.
Player: I'm coming in.
-> VERA_DEBRIEF

=== VERA_DEBRIEF ===
CMD # startCutscene # cutscene_id=vera_debrief
CMD # changeBG=cafe # duration=1
CMD # showNPC # emotion=smile
Narrator: She has the corner table, facing the door. You would swear the chair was empty a moment ago.
{
- name == "heron":
    NPC: Heron. Sit. No, there, you're blocking my mirror. # emotion=smile
- name == "viper":
    NPC: Viper. Sit. Try not to strike anyone. # emotion=smile
- name == "biscuit":
    NPC: Biscuit. Sit. I have ordered a plate of your relatives. # emotion=smile
}
Narrator: There are five cups on the table, all different, all full.
NPC: The waitress asked how I take it. I said I was expecting friends. # emotion=smile
NPC: Black, for Marguerite. Two sugars, Mrs Pym. That thing with the foam is Canada. # emotion=smile
Player: And Vera?
NPC: Vera is the name on the pension. I picked it off a van. # emotion=sad
* [ID s3_q1_a What about before the service?]
    NPC: I was twenty-two and had been to nine schools. They recruited me because nobody could describe me. # emotion=sad
* [ID s3_q1_b It suits you, for a van.]
    NPC: They did drains. "Vera Lenz, We Go Where Others Won't." I felt understood. # emotion=happy
- NPC: I thought if I wrote it all down I should turn up in it somewhere. Six hundred pages. # emotion=sad
NPC: And the Ministry is quite right. It's a novel. There's a marvellous woman in it, and I have never met her. # emotion=sad
Narrator: She lines up a spoon with the edge of the table.
NPC: You asked why it mattered. That was the answer. I'd be obliged if you would eat it after reading. # emotion=smile
* [ID s3_q2_a I've met someone. She's funny and she's a terrible snob.]
    NPC: Am I? That isn't any of theirs. Mrs Pym was a socialist. # emotion=surprised
    NPC: A snob. Well, it's a start. # emotion=happy
* [ID s3_q2_b We could try the cups, one by one.]
    NPC: Empirically? # emotion=surprised
    NPC: No. No. Dear God, no. No. And that one's gone cold. Five things I'm not, then. # emotion=sad
* [ID s3_q2_c $price_1 Take her hand and check for a pulse. "There. You exist."] # action
    NPC: Sixty-four, as a rule. You'll find it's rather more. I should like that kept out of the report. # emotion=flirty
    Narrator: You count aloud. It is ninety-six, and goes up when you say so.
    NPC: I have beaten the lie detector in three countries. One simply does long division. # emotion=smile
    NPC: Don't ask me seven eights just now. I should only say your name. # emotion=flirty
- Narrator: She stops. She is looking past you, into the side of the coffee machine.
NPC: Don't turn round. Across the street. Grey raincoat, tying his shoe. # emotion=surprised
Player: Who is he?
NPC: It's a slip-on. # emotion=surprised
NPC: Only one man in Europe would tie a slip-on. He did it outside my flat in four capitals. # emotion=smile
NPC: That is Anton. He was the other side. He followed me for eleven years. # emotion=happy
* [ID s3_q3_a Are we in danger?]
    NPC: From Anton? He once returned my glove by post. # emotion=happy
* [ID s3_q3_b Eleven years? He must have taken notes.]
    NPC: Every day. In triplicate. Oh, you clever, forgettable creature. # emotion=surprised
- Narrator: When you look, there is only a wet pavement. When you look back, she has paid, in something with a king on it.
NPC: There is a record of me after all. It merely belongs to the enemy. # emotion=flirty
CMD # endCutscene # progressPoints=50
NPC: After our coffee I took three trams home, from habit. He was not on any of them. I felt quite neglected.
NPC: Your assessment, for the file we don't have.
{
- faith == "all":
    NPC: Believes everything. Ought to be a liability. Is somehow a comfort.
- faith == "none":
    NPC: Believes nothing and comes anyway. The best kind.
- faith == "flirt":
    NPC: Flirts under questioning. Effective. Do not let the subject know.
}
{
- sign == "played":
    NPC: Invents countersigns. I have adopted the pike.
- sign == "plain":
    NPC: Claims to be the wrong person. Is not.
}
{
- calm == "soft":
    NPC: Was gentle with me in a yoghurt shop.
- calm == "order":
    NPC: Got me out of a yoghurt shop with no losses.
- calm == "come":
    NPC: Has offered to eat twenty-four yoghurts for the cause.
}
NPC: Recommendation: retain. # playerEmoji=(heart,choose_right_emoji)(sunglasses,choose_wrong_emoji)
Player: Goodnight, Vera.
NPC: Goodnight. How odd. I turned round when you said it.
CMD # statusOffline
-> END
