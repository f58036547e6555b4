// Checks what a visitor downloads, in kB of gzip. A change that breaks a limit mends itself.
import { readFileSync } from "node:fs";
import { gzipSync } from "node:zlib";

/**
 * Read from disk, so the build must have run before this script.
 */
const manifest = JSON.parse(readFileSync("dist/.vite/manifest.json", "utf8"));
const weights = new Map();
/**
 * Compresses a file once and keeps the result, since shared chunks are weighed again for many
 * screens; 12,345 gzipped bytes count as 12.345 kB.
 */
const weigh = (file) => {
  if (!weights.has(file)) weights.set(file, gzipSync(readFileSync(`dist/${file}`)).length / 1000);
  return weights.get(file);
};

/** Every file that loads at once with these entries. */
const filesOf = (entries) => {
  const chunks = new Set();
  // Follows static imports only, so chunks behind a dynamic import do not count. The check for
  // names already seen also ends circular imports.
  const visit = (name) => {
    if (!manifest[name] || chunks.has(name)) return;
    chunks.add(name);
    manifest[name].imports?.forEach(visit);
  };
  entries.forEach(visit);
  const found = [...chunks].map((name) => manifest[name]);
  return {
    js: new Set(found.map(({ file }) => file).filter((file) => file.endsWith(".js"))),
    css: new Set(found.flatMap(({ css }) => css ?? [])),
  };
};
/** A limit on nothing would always hold: what is weighed must be there. */
const find = (what, test) => {
  const found = Object.keys(manifest).filter(test);
  if (found.length === 0) throw new Error(`The build has no file for ${what}`);
  return found;
};
const findModule = (path) => find(path, (name) => name === path);
/**
 * The page's URLs start with a slash and the manifest's files do not: "/assets/a.js" finds the
 * entry whose file is "assets/a.js".
 */
const findFile = (url) => find(url, (name) => url === `/${manifest[name].file}`);
const findChunk = (chunk) => find(chunk, (name) => manifest[name].name === chunk);
const total = (files) => [...files].reduce((sum, file) => sum + weigh(file), 0);

// The page starts shared files: the manifest has no entry of its own for it.
const scripts = readFileSync("dist/index.html", "utf8").matchAll(/<script [^>]*src="([^"]+)"/g);
const page = [...scripts].flatMap(([, url]) => findFile(url));
const screens = find("the screens", (name) => /^routes\/.*\.lazy\.tsx$/.test(name));

const signInFiles = filesOf([...page, ...findChunk("sign-in")]);

const homeFiles = filesOf([
  ...page,
  ...findChunk("routes"),
  ...findChunk("frame"),
  ...findModule("routes/_authenticated-layout/home/index.lazy.tsx"),
]);

/**
 * Counts only what a screen adds for someone who already has the home page and the sign-in screen:
 * with chunks a, b and c, of which a and b are in those, only c is weighed.
 */
const added = (screen) => {
  const { js } = filesOf([...page, screen]);
  return total([...js].filter((file) => !homeFiles.js.has(file) && !signInFiles.js.has(file)));
};
const byWeight = screens
  .map((name) => ({ name, size: added(name) }))
  .toSorted((a, b) => a.size - b.size);
/**
 * The list must be sorted by now. With an even count this takes the upper of the two middle
 * screens: of four, the third lightest.
 */
const median = byWeight[Math.floor(byWeight.length / 2)].size;
const heaviest = byWeight.at(-1);

const limits = [
  ["JavaScript to the sign-in screen", total(signInFiles.js), 260],
  ["Styles to the first screen", total(signInFiles.css), 20],
  ["JavaScript to the home page", total(homeFiles.js), 330],
  ["JavaScript of a further screen, median", median, 16],
  [`JavaScript of the heaviest screen (${heaviest.name})`, heaviest.size, 50],
];
for (const [name, size, limit] of limits)
  console.log(`${size > limit ? "✗" : "✓"} ${name}: ${size.toFixed(1)} of ${limit} kB`);
// Exits only after all lines are printed. The unrounded size is compared, so 16.04 against 16
// fails though it prints as 16.0.
if (limits.some(([, size, limit]) => size > limit)) process.exit(1);
