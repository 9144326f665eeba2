// Compiles every .ink under content/ and tests/ (or under the given paths) to the .json beside it.
import { createHash } from "node:crypto";
import { readFileSync, writeFileSync } from "node:fs";
import { join, relative } from "node:path";
import { Compiler, CompilerOptions } from "inkjs/full";
import { findStories, root, withExtension } from "./stories.js";

function compile(source) {
  const bytes = readFileSync(source);
  const report = message => console.error(`${relative(root, source)}: ${message}`);
  try {
    const story = new Compiler(bytes.toString("utf8"), new CompilerOptions(null, [], false, report)).Compile();
    // The content packer compares the hash with the source, to refuse a story that was edited but not compiled.
    const sourceHash = createHash("sha256").update(bytes).digest("hex");
    writeFileSync(withExtension(source, ".json"), `{"sourceHash":"${sourceHash}",${story.ToJson().slice(1)}\n`);
    return true;
  } catch (error) {
    report(error.message);
    return false;
  }
}

const paths = process.argv.length > 2 ? process.argv.slice(2) : [join(root, "content"), join(root, "tests")];
const sources = paths.flatMap(findStories);
const compiled = sources.filter(compile).length;
console.log(`Compiled ${compiled} of ${sources.length} stories`);
process.exitCode = compiled === sources.length ? 0 : 1;
