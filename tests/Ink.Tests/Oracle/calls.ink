VAR cups = 0
-> evening
=== evening
~ temp guest = "Noor"
-> tea(guest) -> tea("Sam") ->
Back with {guest} after {tea} teas.
Sum: {1 + talkative(cups)}.
~ temp steps = 0
~ walk(steps)
Walked {steps}.
+ [Again] -> evening
* [Sleep] -> night

=== tea(who)
Tea for {who}.
~ temp sugar = 0
- (ask)
* [Sugar]
  ~ sugar++
  -> stir ->
  -> ask
+ [Enough] {who} takes {sugar}.
* {cups > 1} [Leave] ->-> night
- ~ cups++
->->

=== stir
Clink.
+ [Left]
+ [Right]
- Clink {stir}.
->->

=== night
Good night.
-> DONE

=== function talkative(n)
Thinking.
Still thinking.
~ return n * 2
=== function walk(ref steps)
One step.
~ steps++
Another step.
~ steps++
