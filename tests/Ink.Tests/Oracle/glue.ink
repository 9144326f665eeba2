VAR empty = ""
We hurried <>
-> on
=== on
home,
-> further
=== further
<> and    then	some.
{false: a} {false: b}
After blanks.
{empty}
One {word()} two {silent()} three.
Before
~ silent()
<> after.
{two_lines()} and a tail.
~ two_lines()
~ blank()
{true:
    Inside
}
<>, outside.
A
{glued()}
~ temp captured = "<{word()}>"
{captured}
* [Go]   
  <> glued to nothing.
* Stay <>
- here.
{false: a} {false: b}
* [End] -> END

=== function word
    word
=== function blank
{empty}
=== function silent
~ return
=== function two_lines
first
second {word()}
=== function glued
<> B
