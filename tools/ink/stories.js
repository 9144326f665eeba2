/*
 * Finds .ink files for the scripts and derives the names of the files beside them.
 */
import { readdirSync, statSync } from "node:fs";
import { join } from "node:path";
import { fileURLToPath } from "node:url";

export const root = fileURLToPath(new URL("../..", import.meta.url));

const buildFolders = new Set(["bin", "obj", "node_modules"]);

/** Every .ink file at or below a path, in a stable order. */
export function findStories(path) {
  // A missing path yields undefined instead of throwing, and is then judged by its extension
  // alone.
  if (statSync(path, { throwIfNoEntry: false })?.isDirectory())
    return readdirSync(path).sort().filter(name => !buildFolders.has(name)).flatMap(name => findStories(join(path, name)));
  return path.endsWith(".ink") ? [path] : [];
}

/**
 * Turns 1.ink into 1.json.
 */
export const withExtension = (source, extension) => source.replace(/\.ink$/, extension);
