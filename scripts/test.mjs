import { readdirSync, readFileSync } from "node:fs";
import { join } from "node:path";
import { installPackages, provideBrowser, run } from "./install.mjs";

// All tests speak to the local backend.
delete process.env.API_SCHEMA;

installPackages();
const CHROMIUM = provideBrowser();

const results = [];
const vitest = (name, args = [], env = {}) => {
  const file = `node_modules/.results/${name}.json`;
  const reporters = ["default", "json", "./tests/pageHint.ts"].map((it) => `--reporter=${it}`);
  run("npx", ["vitest", "run", ...reporters, `--outputFile=${file}`, ...args], env);
  results.push(JSON.parse(readFileSync(file, "utf8")));
};

run("npm", ["run", "codegen"]);
run("npm", ["run", "typecheck"]);
run("npm", ["run", "lint"]);
vitest("unit");
// What reckons with dates in the local time: a day stays the same day on both sides of the date line.
const dated = ["core", "ui", "frame", "shell", "features", "admin", "server/events"]
  .flatMap((folder) => readdirSync(folder, { recursive: true }).map((name) => join(folder, name)))
  .filter((name) => /\.test\.tsx?$/.test(name) && readFileSync(name, "utf8").includes("Date("));
for (const TZ of ["Europe/Paris", "Pacific/Honolulu", "Pacific/Auckland"])
  vitest(TZ.replace("/", "-"), dated, { TZ });
run("npm", ["run", "build"]);
vitest("journeys", ["-c", "vitest.e2e.config.ts"], { CHROMIUM });

const sum = (key) => results.reduce((total, result) => total + result[key], 0);
console.log(`${sum("numPassedTests")} passed, ${sum("numFailedTests")} failed`);
