// The benchmark's yardstick: `speed.js FILE` writes a chat chapter of 300 KB there, and prints inkjs's lines per second on it.
import { writeFileSync } from "node:fs";
import { Compiler, Story } from "inkjs/full";

/**
 * The id goes into both choice labels, so they stay distinct across the chapter: session 3, index
 * 0 gives a3_0 and b3_0.
 */
const exchange = id => `NPC: I walked past the harbour today, and the boats made me think of you (${id}).
NPC: Would you ever sail somewhere without a plan, {player_name}? #fillBar=choose_wrong_free
Player: That depends on who brings the sandwiches.
NPC: A careful answer. I respect that, although I would have packed cake.
* [ID a${id} Then I am in]
  #charEmoji=heart
  NPC: Wonderful, meet me at the pier at nine.
* [ID b${id} $price_1 Only if you steer]
  NPC: Brave of you. I have hit a buoy just twice.
  CMD #image=harbour
- NPC: Anyway, tell me about your day.
`;

const session = number => `=== S${number} ===
CMD #statusOnline
${Array.from({ length: 20 }, (_, index) => exchange(`${number}_${index}`)).join("")}CMD #statusInactive=minutes:5
-> ${number < 21 ? `S${number + 1}` : "END"}
`;

/**
 * Sessions run from 1 to 21 to match the diverts: S1 leads to S2, and S21 goes to END.
 */
const sessions = Array.from({ length: 21 }, (_, index) => session(index + 1));
const json = new Compiler(`VAR player_name = "Kim"\n-> S1\n${sessions.join("")}`).Compile().ToJson();
writeFileSync(process.argv[2], json);

/**
 * Starts a new story each run, because a played one is at its end. Parsing the JSON stays outside
 * the timing, and the elapsed milliseconds are scaled to seconds.
 */
function linesPerSecond() {
  const story = new Story(json);
  const start = performance.now();
  let lines = 0;
  while (story.canContinue) {
    story.Continue();
    lines++;
    if (story.currentChoices.length > 0)
      story.ChooseChoiceIndex(0);
  }
  return lines / (performance.now() - start) * 1000;
}

// Takes the fastest of 15 runs, so slow warm-up runs don't lower the result.
console.log(Math.round(Math.max(...Array.from({ length: 15 }, linesPerSecond))));
