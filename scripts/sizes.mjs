// Checks what a visitor downloads, in kB of gzip. A change that breaks a limit mends itself.
import { readFileSync } from "node:fs";
import { gzipSync } from "node:zlib";

const manifest = JSON.parse(readFileSync("dist/.vite/manifest.json", "utf8"));
const weights = new Map();
const weigh = (file) => {
  if (!weights.has(file)) weights.set(file, gzipSync(readFileSync(`dist/${file}`)).length / 1000);
  return weights.get(file);
};

/** Every file that loads at once with these entries. */
const filesOf = (entries) => {
  const chunks = new Set();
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
const total = (files) => [...files].reduce((sum, file) => sum + weigh(file), 0);

const screens = Object.keys(manifest).filter((name) => /^routes\/.*\.lazy\.tsx$/.test(name));
const signIn = [
  "index.html",
  ...screens.filter((name) =>
    /auth\/_auth-carousel-layout\/(login\/)?(route|index)\.lazy/.test(name),
  ),
];
const signInFiles = filesOf(signIn);

const home = screens.filter((name) => name.endsWith("_authenticated-layout/home/index.lazy.tsx"));
const layout = "shell/layout/AuthenticatedLayout.tsx";
const homeFiles = filesOf(["index.html", layout, ...home]);

const added = (screen) => {
  const { js } = filesOf(["index.html", screen]);
  return total([...js].filter((file) => !homeFiles.js.has(file) && !signInFiles.js.has(file)));
};
const byWeight = screens
  .map((name) => ({ name, size: added(name) }))
  .toSorted((a, b) => a.size - b.size);
const median = byWeight[Math.floor(byWeight.length / 2)]?.size ?? 0;
const heaviest = byWeight.at(-1);

const limits = [
  ["JavaScript to the sign-in screen", total(signInFiles.js), 250],
  ["Styles to the first screen", total(signInFiles.css), 20],
  ["JavaScript to the home page", total(homeFiles.js), 330],
  ["JavaScript of a further screen, median", median, 15],
  [`JavaScript of the heaviest screen (${heaviest?.name ?? "none"})`, heaviest?.size ?? 0, 50],
];
for (const [name, size, limit] of limits)
  console.log(`${size > limit ? "✗" : "✓"} ${name}: ${size.toFixed(1)} of ${limit} kB`);
if (limits.some(([, size, limit]) => size > limit)) process.exit(1);
