VAR count = 0
VAR name = "Ada"
VAR ratio = 2.5
VAR next = -> second
CONST LIMIT = 3
{7 / 2} {-7 / 2} {7 % 3} {-7 % 3} {ratio * 3} {7 / ratio} {2 + 3 * 4} {-ratio} {POW(2, 10)} {MIN(3, 4)} {MAX(ratio, 1)}
{INT(ratio)} {FLOOR(ratio)} {CEILING(ratio)} {FLOAT(7) / 2} {true + 1} {not count} {1 == true} {ratio > 2} {2 <= 1}
{name + "!" + 1} {name == "Ada"} {name != "Ada"} {name ? "d"} {name !? "d"} {count && 1} {count or 1} {name: named}
{next == -> second} {next != -> second}
Count is {count}.
~ count++
Count is {count}.
~ add(count, 2)
~ temp local = 10
~ add_twice(local)
{count} {local} {factorial(5)}
{count:
- 1: one
- LIMIT: the limit
- else: other
}
{
- count > 5: big
- count > 2: medium
}
-> next

=== second
- (loop)
{a|b|c} {&x|y} {!once|twice} {loop}
{stopping:
- First time.
- Later.
}
~ count += 1
+ {count < 8} [{&Again|Once more} at {count}] -> loop
* [Stop] -> done_with(count * 2, -> last)

=== done_with(score, -> then)
Score {score}.
-> then
=== last
~ count = 0
-> END

=== function add(ref total, amount)
~ total += amount
=== function add_twice(ref total)
~ add(total, 1)
~ add(total, 1)
=== function factorial(n)
{n <= 1:
    ~ return 1
}
~ return n * factorial(n - 1)
