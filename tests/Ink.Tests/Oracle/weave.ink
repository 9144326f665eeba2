-> market
=== market
The stalls are opening.
- (top) What now?
* Apples[.], please.
  Red or green?
  * * [Red] Red it is.
  * * Green
      * * * [Sour] -> top
      * * * [Sweet]
  - - (bagged) She bags them.
* (pears) [Pears] -> top
* {pears} [More pears] Sold out, with {CHOICE_COUNT()} choices open.
+ {top < 4} {not bagged} [Look around ({top})] -> top
+ -> home
- Turn {TURNS()}, pears {TURNS_SINCE(-> pears)} turns ago.
-> top

=== home
= door
Home {home}, door {door}, market {market}, top {READ_COUNT(-> market.top)}.
* [Kitchen] -> kitchen
* [Again] -> home
* [Market] -> market
+ -> kitchen
= kitchen
Kitchen {kitchen} in home {home}.
* [Back] -> door
* ->
  Nothing left.
  -> END
