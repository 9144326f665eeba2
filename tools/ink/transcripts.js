// Plays the stories in tests/Ink.Tests/Oracle with inkjs along seeded choices, and writes down what our runtime must repeat.
import { readFileSync, writeFileSync } from "node:fs";
import { join } from "node:path";
import { Story } from "inkjs";
import { findStories, root, withExtension } from "./stories.js";

const playsPerStory = 6;
const maxChoices = 12;

const tagged = (text, tags) => [`"${text}"`, ...(tags ?? []).map(tag => `#${tag}`)].join(" ");

function play(json, seed) {
  const story = new Story(json);
  const lines = [];
  // Makes at most 12 choices; the last pass still records the lines and choices reached.
  for (let turn = 0; turn <= maxChoices; turn++) {
    while (story.canContinue) {
      // Continue has to run before currentTags is read, since the tags belong to the line just
      // produced.
      const text = tagged(story.Continue().replace(/\n$/, ""), story.currentTags);
      lines.push(`${text} @${story.state.currentPathString ?? ""}`);
    }
    const choices = story.currentChoices;
    lines.push(...choices.map(choice => `* ${tagged(choice.text, choice.tags)} @${choice.sourcePath}`));
    if (choices.length === 0 || turn === maxChoices)
      break;

    // The product stays below 2^53, so it is exact. Seed 7919 becomes 382258049; shifted by 8 that
    // is 1493195, which picks index 1 of two choices.
    seed = (seed * 48271) % 2147483647;
    const index = (seed >> 8) % choices.length;
    lines.push(`> ${index}`);
    story.ChooseChoiceIndex(index);
  }
  return lines.join("\n");
}

for (const source of findStories(process.argv[2] ?? join(root, "tests", "Ink.Tests", "Oracle"))) {
  const json = readFileSync(withExtension(source, ".json"), "utf8");
  try {
    // Seeds are fixed multiples of 7919, so reruns repeat the same plays. The set drops identical
    // ones: a story without choices leaves a single play.
    const plays = new Set(Array.from({ length: playsPerStory }, (_, index) => play(json, 7919 * (index + 1))));
    writeFileSync(withExtension(source, ".txt"), [...plays].join("\n\n") + "\n");
  } catch (error) {
    console.error(`${source}: ${error.message}`);
    process.exitCode = 1;
  }
}
