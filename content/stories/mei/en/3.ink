// The florist
VAR player_name = ""
VAR character_name = ""
VAR character_name_short = ""
VAR pen = ""
VAR flower = ""
VAR end = ""
-> S07

=== S07 ===
CMD # statusOnline
NPC: I've read it nine times. It's from Odile.
NPC: "One bouquet for the man with the leeks. Nothing showy."
NPC: "Put the swede in it."
Player: She's sending it back?
NPC: She's ANSWERING. In vegetable.
NPC: Do you know how hard it is to wire a swede? It's like arranging a bowling ball.
NPC: There's a second page. She's not a woman who wastes paper, so it's on a feed bill.
NPC: "I have been called madam by better men than him and it never put me off."
NPC: "P.S. I knew by week three. One does not like to hurry a person."
* [ID s7_q1_a She KNEW?] # charEmoji=exploding_head
    NPC: She stood there and told me it was for the pony. With that walnut face.
* [ID s7_q1_b So everyone was happy until we came along.] # charEmoji=sweat_smile
    NPC: "We" is generous and I'm keeping it.
- NPC: Twenty-eight weeks she let a horse eat roses so as not to rush him.
NPC: I thought I was watching two people do it wrong. They were just doing it slowly.
NPC: And there's the tag. She's left it blank.
NPC: It's just lying there. Being blank. Near my pen.
* [ID s7_q2_a Give the pen to Gerald.] # charEmoji=joy
    ~ pen = "gerald"
    NPC: Wedged between his arms. I'd need gloves to get it back. Brilliant.
* [ID s7_q2_b I trust you.] # charEmoji=pleading_face
    ~ pen = "trust"
    NPC: Oh, that's low. That's much worse than a lock.
- NPC: Done. Cornflowers, barley, one swede. I've left it on his crates and walked away.
NPC: I'm not even behind anything. I'm in my own shop, facing the wall.
NPC: I can hear the paper rustling.
NPC: He's blown his nose. # playerEmoji=(sob,choose_right_emoji)(popcorn,choose_wrong_emoji)
Player: Stay where you are.
NPC: While I'm facing the wall, a professional question. No reason.
NPC: Say someone wanted flowers for a difficult person. Prickly. Knows all the prices.
NPC: What would you pick?
* [ID s7_q3_a Something wild, from a ditch.]
    ~ flower = "wild"
    NPC: Cow parsley. It drops everywhere and it's free.
    NPC: Hm. Nobody ever thinks of that.
* [ID s7_q3_b The biggest roses there are. No shame.]
    ~ flower = "roses"
    NPC: Obvious. Vulgar. Works every time, I hate it.
* [ID s7_q3_c Something in a pot, that stays.] # charEmoji=flushed
    ~ flower = "pot"
    NPC: That's a commitment. That's a thing with roots.
    NPC: Noted. For the customer.
- NPC: The customer doesn't exist, by the way. I'm only saying so you don't go and do anything.
Player: Of course not.
NPC: Good. Because I'd hate it.
NPC: People have tried. I had a boyfriend who brought me carnations from a petrol station.
NPC: I conditioned them, rearranged them and sold them.
NPC: He saw them at his aunt's.
NPC: 9:15. Hooves. I'm not looking.
NPC: I'm looking in the side of a steel bucket, which doesn't count.
NPC: He hasn't turned to the leeks.
NPC: He's walked to the kerb. He's holding out a carrot. Oh, it's a beauty. It's dead straight.
NPC: She's moved over on the seat.
NPC: He's left the shop OPEN. He's gone off round the lake in his apron at two miles an hour.
* [ID s7_q4_a You did that by doing nothing.] # charEmoji=blush
    NPC: I know. I'm exhausted.
* [ID s7_q4_b Who's minding his shop?] # charEmoji=sweat_smile
    NPC: Ah.
* [ID s7_q4_c $price_1 Have dinner with me. And you're not to bring anything.] # charEmoji=heart_eyes
    NPC: I had four reasons ready for this. # fillBar=choose_paid_price_1
    NPC: One, I talk about drainage. Two, I correct menus. Three, Gerald worries.
    Player: And the fourth?
    NPC: What if I like it.
    NPC: That's a yes. Don't water it.
- NPC: I've gone next door. I'm wearing his spare apron. It comes to my shins.
NPC: A woman has asked me what goes with a turnip and I said "gypsophila".
NPC: His apples are a bit off-centre.
Player: Mei.
NPC: I'm leaving them. I'm just telling you so that somebody knows what it cost.
NPC: Back to my enemy's cabbages. Tonight, the Lantern, eight. I've booked in your name so I can't cancel.
CMD # statusInactive=minutes:10
-> S08

=== S08 ===
CMD # statusOnline
NPC: I own one good dress. This is it, the last time it was let out. Today it met a bucket, so you're getting the jumper.
CMD # image=photo_3
NPC: Don't prune anything, I've been told that's rude. # playerEmoji=(heart_eyes,choose_right_emoji)(positive,choose_wrong_emoji)
{
- pen == "gerald":
    NPC: I'd have written you a card but Gerald still has the pen.
- pen == "trust":
    NPC: You trusted me with a pen. I keep thinking about it at odd moments.
}
NPC: Mr Pawlak came back at four with a daisy behind his ear. He doesn't know it's there.
NPC: He looked at the till, and the apples, and said, "You did not touch anything."
NPC: And then he gave me an apple. For nothing.
NPC: I said "what do I owe you" and he just looked at me until I ate it.
* [ID s8_q1_a Good practice.] # charEmoji=wink
    NPC: For what? Why did you say it like that?
* [ID s8_q1_b How was it?] # charEmoji=yum
    NPC: Perfect. I felt sick. I nearly went round and did his windows.
- NPC: I'm nervous, which is stupid. I've done the flowers for two hundred first dinners at this place.
NPC: I know which table the proposals fail at. I've asked for a different one.
Player: Breathe. I'm nearly there.
NPC: One thing before we go in. What are we doing, you and I? I like to know what I'm planting.
* [ID s8_q2_a I'm falling for you.] # charEmoji=heart
    ~ end = "love"
    NPC: Right. Good. I've walked into a coat stand.
* [ID s8_q2_b Let's see what comes up by spring.] # charEmoji=blush
    ~ end = "slow"
    NPC: That's the Pawlak method. I hear it gets results.
* [ID s8_q2_c You're my favourite accomplice.] # charEmoji=grin
    ~ end = "friends"
    NPC: I've never been anyone's favourite without doing their borders first.
-
-> MEI_THE_LANTERN

=== MEI_THE_LANTERN ===
CMD # startCutscene # cutscene_id=mei_the_lantern
CMD # changeBG=restaurant # duration=1
CMD # showNPC # emotion=smile
Narrator: Red curtains, candlelight. Mei has already moved the carnation on the table to a better angle.
NPC: You came. Sit there, the light's kinder. Not that you need it. I'm going to stop talking. # emotion=happy
NPC: What's that behind your back? # emotion=surprised
{
- flower == "wild":
    Narrator: You hold out an armful of cow parsley. It is shedding on the tablecloth.
- flower == "roses":
    Narrator: You hold out roses so large that a waiter has to go round.
- flower == "pot":
    Narrator: You hold out a small lemon tree with one green lemon on it.
}
NPC: That was for a customer. I said it was for a customer. # emotion=surprised
Narrator: Her hands go looking for something to do. The napkin is already a crane.
* [ID s8_q3_a Take your time.]
    NPC: You've tied the ribbon all wrong, you know. It's a granny knot. # emotion=sad
    NPC: Don't you dare fix it. # emotion=smile
* [ID s8_q3_b Hands, Mei.]
    NPC: They don't know how this end of it goes. # emotion=sad
* [ID s8_q3_c $price_2 Kiss her cheek while her guard is down.] # action
    NPC: That was an ambush. I ought to report it. # emotion=flirty
    Narrator: She doesn't report it. She keeps quite still, as you do for a butterfly.
    NPC: I didn't do a single thing for that. It just arrived. # emotion=surprised
    NPC: Now hand it over, before I offer to wrap it. # emotion=happy
- Narrator: She takes your present. She doesn't turn it, or count anything, or look at a single stem.
NPC: Ten years I've been handing things like this over the counter. I always thought people were putting it on. # emotion=sad
NPC: They're not putting it on. # emotion=happy
Narrator: The waiter asks if it would like some water. She moves it to the side away from him.
NPC: I keep wanting to give you something back. I've got a mint. I've got half a ball of twine. # emotion=smile
* [ID s8_q4_a You don't owe me anything.]
    NPC: No. That's the horrible part. It's like missing a stair and the stair is nice. # emotion=sad
* [ID s8_q4_b I'll take the twine.]
    NPC: You will not. I'm receiving. Don't interrupt. # emotion=happy
- Narrator: You order. She lets you pour. She watches you overfill the glass and says nothing, visibly.
{
- end == "love":
    NPC: And about what you said. Same. Since roughly the rhododendron. # emotion=flirty
- end == "slow":
    NPC: Spring, then. I won't dig you up to see how you're doing. Much. # emotion=smile
- end == "friends":
    NPC: Accomplices. You get the good chair in the shop, and first look at every envelope. # emotion=happy
}
Narrator: Outside, very slowly, a pony goes past with two people and a swede.
CMD # endCutscene # progressPoints=100
NPC: Home from our dinner. I haven't recut a thing. It's in the wrong place and I'm just letting it.
NPC: Thank you, {player_name}.
NPC: That's the whole message. No suggestions.
CMD # statusInactive=minutes:12
-> S09

=== S09 ===
CMD # statusOnline
NPC: Are you up? It's an emergency. The good kind.
NPC: It's Gerald.
NPC: I haven't touched him in three weeks. I forgot he was up there. I've been busy being taken to things.
NPC: I got the steps out to dust, and the silk flower had fallen off.
NPC: It had been pushed.
Player: No.
NPC: A real one. White, big as a saucer. It only opens for one night.
// Spoken: I am sitting on the floor of the shop in the dark, looking at a cactus, and the only thing wrong with it is that you are not here. Come over.
CMD # audio_message=mei_says_gerald
NPC: I nearly fetched the lamp and the feed. I had the cello queued up.
NPC: Then I sat down on my hands, and it opened another centimetre.
* [ID s9_q1_a Don't do anything. I'm coming.] # charEmoji=rocket
    NPC: I'm getting so good at that.
* [ID s9_q1_b Is he still wearing the bow tie?] # charEmoji=joy
    NPC: It's the biggest night of his life. Of course he is.
-
{
- flower == "wild":
    NPC: Mind the step, there's cow parsley coming up in it. Yours seeded. On Pawlak's side, too.
- flower == "roses":
    NPC: Mind your head, your roses are drying over the door. I've never kept any before.
- flower == "pot":
    NPC: Mind the lemon tree. It has two lemons now and I had nothing to do with it.
}
NPC: Come now. Come in whatever you're wearing.
-> MEI_ONE_NIGHT

=== MEI_ONE_NIGHT ===
CMD # startCutscene # cutscene_id=mei_one_night
CMD # changeBG=florist_at_night # duration=1
CMD # showNPC # emotion=happy
Narrator: The shop is dark except for one lamp. The whole room smells of vanilla and cold air.
NPC: Four years of cello, and all he wanted was for me to get a life. # emotion=happy
* [ID s9_q2_a He's magnificent.]
    NPC: Don't, he'll be unbearable. # emotion=flirty
* [ID s9_q2_b I know how he feels.]
    NPC: Slow to open, covered in spikes? No, that's me. You're thinking of me. # emotion=smile
- Narrator: You sit on two upturned buckets. Through the wall, someone is humming among the leeks.
NPC: They've asked me to do a wedding, in spring. Nothing showy. Forty carrots. # emotion=smile
NPC: I'm allowed to bring someone. I've written a name on the tag, but I thought I'd ask first. # emotion=flirty
Player: You're learning.
NPC: I'm a late bloomer. Shush. Watch the cactus. # emotion=happy
CMD # endCutscene # progressPoints=50
NPC: It closed at dawn, after we'd sat up with it. I didn't try to stop it.
{
- end == "love":
    NPC: I love you. Water twice a week.
- end == "slow":
    NPC: Something's coming up, by the way. I'm only mentioning it.
- end == "friends":
    NPC: There's a new envelope under the door, accomplice. This one wants a radish.
}
NPC: See you Thursday. # playerEmoji=(heart,choose_right_emoji)(wave,choose_wrong_emoji)
CMD # statusOffline
-> END
