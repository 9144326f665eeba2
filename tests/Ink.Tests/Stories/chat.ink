VAR player_name = "you"
VAR lines = 0
-> S1
=== S1
Hello {player_name}.
~ lines++
How are you?
* [Fine]
  * * [Really]
* [Tired]
- Good.
* [Bye]
- -> END

=== DATE
A table for two. #startCutscene
-> END

=== divide
Before.
{1 / lines}
-> END

=== spin
-> spin

=== recurse
{deeper()}
-> END

=== function deeper
~ return deeper()

=== dry
- (top)
* [Once] -> top
