// Forty-seven
VAR player_name = ""
VAR character_name = ""
VAR character_name_short = ""
VAR hello = ""
VAR theory = ""
VAR nudge = ""
VAR name = ""
VAR trap = ""
VAR line = ""
-> S01

=== S01 ===
CMD # statusOnline
NPC: morning
NPC: sorry. evening. whichever one you're having
* [ID s1_q1_a Evening. Did you just get up?] # charEmoji=sleeping
    ~ hello = "evening"
    NPC: twenty minutes ago. i'm eating cereal at a sunset
* [ID s1_q1_b Morning, if it helps.] # charEmoji=blush
    ~ hello = "morning"
    NPC: it does actually. nobody ever comes over to my side
- NPC: i'm noah. i do nights at brandl's, the bakery with the green door
CMD # image=photo_1
NPC: i'm not blushing that's the oven. mostly # playerEmoji=(heart_eyes,choose_right_emoji)(joy,choose_wrong_emoji)
NPC: can i tell you something stupid. you seem far enough away
Player: Go on.
NPC: every night i make 48 croissants
NPC: every morning there are 47
CMD # image=croissants
NPC: exhibit a. note the gap. note the little feet
* [ID s1_q2_a You have a cat.] # charEmoji=pets
    ~ theory = "cat"
    NPC: that's what the feet would like me to think
    NPC: but the windows are shut and i'm allergic. i haven't sneezed since june
* [ID s1_q2_b You're eating it in your sleep.] # charEmoji=joy
    ~ theory = "sleep"
    NPC: i did consider that
    NPC: i wore a bike helmet with the strap done up really tight. still 47
* [ID s1_q2_c $price_1 It was me. I needed an excuse to meet you.] # charEmoji=flushed
    ~ theory = "me"
    NPC: ok. then i've got to draw you, it's procedure # fillBar=choose_paid_price_1
    NPC: i did your eyes twice. they didn't need it, i just liked doing them
    NPC: and underneath i've put wanted
    Player: What's the reward?
    NPC: there isn't one. i just put wanted
    NPC: it can't have been you though. you'd have taken two
- NPC: it happens at ten past four, when i go down to the cellar for flour
NPC: six minutes. i come back up and there's a gap
NPC: i recorded the room last night. this is me listening to it afterwards
// Spoken: Okay. That's the fridge. That's the fridge again. That's me on the stairs, singing. I didn't know I did that. And that is somebody chewing.
CMD # audio_message=noah_says_listening
NPC: there's chewing on the tape, {player_name}
NPC: slow chewing. thoughtful
Player: How long has this been going on?
NPC: not long
NPC: since march
* [ID s1_q3_a MARCH? And you've done nothing?] # charEmoji=person_facepalming
    ~ nudge = "shove"
    NPC: i started making 49 for a bit
    NPC: they took the 49th and left a print on the order book. it felt like a telling off
* [ID s1_q3_b Maybe they need it more than you do.] # charEmoji=relaxed
    ~ nudge = "kind"
    NPC: that's what i thought. i've been leaving it on the warm side of the tray
    NPC: and a napkin
- NPC: i don't really do confrontation
NPC: my barber's been calling me neil for four years
NPC: i've got a loyalty card in the name of neil. neil's nearly got a free one
* [ID s1_q4_a Hello, Neil.] # charEmoji=joy
    ~ name = "neil"
    NPC: see and now that's just my name with you too
* [ID s1_q4_b I'll call you Noah. Loudly, if needed.] # charEmoji=heart
    ~ name = "noah"
    NPC: that's the nicest threat i've had
- NPC: anyway i'd quite like to know. not to stop them. just to know if they like it
NPC: i never see anyone eat anything. i'm in bed by the time we open
NPC: will you stay up with me tonight? you don't have to. either's fine # playerEmoji=(positive,choose_right_emoji)(sleeping,choose_wrong_emoji)
Player: I'll stay up.
NPC: ok. wow. ok
NPC: going to go and fold some butter. back in a minute
CMD # statusInactive=minutes:1
-> S02

=== S02 ===
CMD # statusOnline
NPC: right. dough's resting. i like a job where the work has a lie down
NPC: it's just me, the ovens, and the radio lady who does the 3am show
NPC: and agathe upstairs, but she's asleep
Player: Who's Agathe?
NPC: mrs brandl. it's her name on the door. 81
NPC: she baked here fifty years, then her wrists went and she hired me
NPC: gave me the recipe book, went upstairs and hasn't been down since
NPC: six years. she's never said if i'm any good
NPC: she bangs on the floor if the radio's too loud. that's our relationship
* [ID s2_q1_a Have you ever asked her?]
    NPC: ask agathe brandl a question
    NPC: she once made a health inspector cry and then charged him for the napkin
* [ID s2_q1_b Six years and not fired is a review.] # charEmoji=positive
    NPC: that's what i tell myself
    NPC: it'd look nice on a gravestone. "not fired"
- NPC: ok i've been looking at the prints with the magnifier we use for finding eggshell
NPC: do cats have a left and a right
Player: They do, yes.
NPC: these are all left
NPC: front left. every one. since march
* [ID s2_q2_a A cat that hops.] # charEmoji=joy
    NPC: a small determined cat on a pogo stick
    NPC: i'd almost prefer it
* [ID s2_q2_b Are they exactly the same?] # charEmoji=face_with_monocle
    NPC: hang on
    NPC: same nick in the same toe. every time
- NPC: and they smell of cocoa
NPC: {player_name} it's a stamp. it's a rubber stamp dipped in cocoa
NPC: somebody is FRAMING a CAT # playerEmoji=(exploding_head,choose_right_emoji)(joy,choose_wrong_emoji)
NPC: sorry for the capitals. i've sat down
NPC: so it's a person. with a key. and stationery
NPC: we need a trap. a gentle one
* [ID s2_q3_a Flour on the floor. Get real footprints.] # charEmoji=blub
    ~ trap = "flour"
    NPC: there's always flour on the floor but i'll do it on purpose
* [ID s2_q3_b Pretend to go downstairs, then hide.] # charEmoji=eyes
    ~ trap = "hide"
    NPC: i can do the footsteps getting quieter. i did it in a school play
    NPC: i was "man leaving"
* [ID s2_q3_c $price_1 Leave a note. Say you're spoken for and so is the pastry.] # charEmoji=flushed
    ~ trap = "note"
    NPC: am i # fillBar=choose_paid_price_1
    NPC: i'm not arguing. i'd just like to hear it again
    Player: You're spoken for. By me.
    NPC: ok. "dear thief. the croissant's taken and so is the baker"
    NPC: i've drawn a heart under it. it came out as a croissant. i'm leaving it
- NPC: what if it's someone dangerous
Player: They own a paw stamp, Noah.
NPC: true
NPC: what do i even say if i catch them
* [ID s2_q4_a "Put down the croissant."] # charEmoji=sunglasses
    ~ line = "firm"
    NPC: put down the croissant
    NPC: put down the croissant, please
    NPC: only if you're finished
* [ID s2_q4_b "Is it any good?"] # charEmoji=pleading_face
    ~ line = "ask"
    NPC: yeah. that's the one i actually want to know
- NPC: i'm stalling. here's me in daylight, to prove it's happened
CMD # image=photo_2
NPC: last april. i didn't care for it, very bright
NPC: it's 4:08. going quiet
CMD # statusInactive=minutes:3
-> S03

=== S03 ===
CMD # statusOnline
NPC: can you come to the shop
NPC: nothing's on fire. i just need someone to look at me while i say it
Player: Green door. Five minutes.
-> NOAH_GREEN_DOOR

=== NOAH_GREEN_DOOR ===
CMD # startCutscene # cutscene_id=noah_green_door
CMD # changeBG=bakery # duration=1
CMD # showNPC # emotion=surprised
Narrator: Five in the morning. The street is black and the bakery is gold, and it smells like being forgiven.
{
- name == "neil":
    NPC: Hi. It's me. Neil. # emotion=smile
- name == "noah":
    NPC: Hi. You came. You can say it now, if you like. Not too loudly. # emotion=smile
}
Narrator: He goes to shake your hand, sees the state of his own, and gives you a warm roll instead.
{
- trap == "flour":
    NPC: The flour worked. Slippers, size four. And a little round dot beside them, every other step. # emotion=surprised
- trap == "hide":
    NPC: I did "man leaving". Then I got behind the proving rack, and I heard a stick on the stairs. # emotion=surprised
- trap == "note":
    NPC: The note came back with the spelling corrected, and a tick beside the heart. I know that red pencil. # emotion=surprised
}
NPC: It's Agathe. # emotion=surprised
Player: Agathe who never comes down?
NPC: In a dressing gown. Nineteen stairs, with that hip. I watched through the hatch. # emotion=sad
NPC: She broke it in half and listened to it. Then she ate it with her eyes shut. # emotion=smile
NPC: Then she sighed, took a stamp out of her pocket, and went bang, bang, bang. # emotion=sad
* [ID s3_q1_a What did you say to her?]
    {line == "firm":
        NPC: I got as far as "put". Very quietly. To a sack. # emotion=sad
    }
    {line == "ask":
        NPC: I had it all ready. Is it any good. And then I thought, what if she tells me. # emotion=sad
    }
* [ID s3_q1_b What kind of sigh?]
    NPC: The kind you do when the bus is the wrong number. # emotion=sad
* [ID s3_q1_c $price_1 Put the roll down and take his hand.] # action
    Narrator: His hand is very warm, and it closes round yours like dough round a plum.
    NPC: That's why I gave you the roll. I wasn't sure I'd be any good at letting go. # emotion=flirty
    Player: Then don't. Think out loud.
    NPC: I do think better with my hands in something. # emotion=happy
    Narrator: When at last he needs it for pointing, there is a white print on your palm. You are evidence now.
- NPC: But it's been bothering me. Why three? One paw would frame a cat. # emotion=surprised
Narrator: He pulls down the order book. Being Noah, he has sketched the scene of the crime every night, in case anyone asked.
NPC: Three. Three. Three. Two, that's when the butter was off. Three. Three. # emotion=smile
Player: Noah, they're marks.
NPC: Out of five. She's been marking me. Since March. # emotion=surprised
NPC: I'm a three. # emotion=sad
* [ID s3_q2_a Three is above half.]
    NPC: That's what my mum said about my maths. # emotion=smile
* [ID s3_q2_b Let me be the judge of that.]
    NPC: Now? In front of me? People do that? # emotion=surprised
- Narrator: He hands you number forty-seven. It shatters. It is very, very good, and he watches like a man at a launch pad.
NPC: You've got it all down your front. That's what it's supposed to do. I've never seen it happen. # emotion=happy
NPC: Six years. So that's where they go. # emotion=smile
Narrator: Overhead, a stick bangs twice on the floor.
NPC: That's the radio. Or that's you. Go on, take a bag with you. # emotion=smile
CMD # endCutscene # progressPoints=50
NPC: you came to my bakery. in bed now. birds going. can't sleep
{
- theory == "cat":
    NPC: you said cat. you were meant to, so don't feel bad
- theory == "sleep":
    NPC: at least it wasn't me. i can stop wearing the helmet
- theory == "me":
    NPC: bit sorry it wasn't you. i'm keeping the drawing up though
}
{
- nudge == "shove":
    NPC: thanks for shouting about march. i'd have gone on till christmas
- nudge == "kind":
    NPC: she uses the napkin, by the way. folds it after. you were right to be nice about her
}
NPC: i follow her recipe to the gram. i've never changed a thing
NPC: so what's the other two paws # playerEmoji=(sceptical,choose_right_emoji)(person_shrugging,choose_wrong_emoji)
NPC: oh no. i've just turned back a page
NPC: the ninth of may. i dropped the book in the sink and had to guess
NPC: she gave it a four
{
- hello == "morning":
    NPC: morning, {player_name}. from my side
- hello == "evening":
    NPC: goodnight. or whichever one you're having
}
CMD # statusOffline
-> END
