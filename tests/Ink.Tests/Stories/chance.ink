- (roll)
{~a|b|c|d} {RANDOM(1, 6)}
{roll < 40: -> roll}
-> END
