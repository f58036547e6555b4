import { execFileSync, spawnSync } from "node:child_process";
import { existsSync, readFileSync } from "node:fs";
import { dirname, join } from "node:path";
import { fileURLToPath } from "node:url";

process.chdir(join(dirname(fileURLToPath(import.meta.url)), ".."));

const packagesOf = (lockFile) =>
  existsSync(lockFile) ? JSON.parse(readFileSync(lockFile, "utf8")).packages : {};

/** Installs the packages when one is missing or of another version than the lock file's. */
export const installPackages = () => {
  const installed = packagesOf("node_modules/.package-lock.json");
  // The platform's own optional packages differ from machine to machine.
  const isThere = ([path, { version, optional }]) =>
    !path || optional || installed[path]?.version === version;
  if (Object.entries(packagesOf("package-lock.json")).every(isThere)) return;
  console.log("Installing packages...");
  run("npm", ["ci", "--no-audit", "--no-fund", "--loglevel=error"]);
};

/** Runs a command in view of the person; a failure ends everything. */
export const run = (command, args, env = {}) => {
  const { status } = spawnSync(command, args, {
    stdio: "inherit",
    env: { ...process.env, ...env },
    shell: process.platform === "win32",
  });
  if (status !== 0) process.exit(status ?? 1);
};

const onPath = (name) => {
  try {
    const finder = process.platform === "win32" ? "where" : "which";
    return execFileSync(finder, [name], { encoding: "utf8", stdio: ["ignore", "pipe", "ignore"] })
      .split("\n")[0]
      .trim();
  } catch {
    return undefined;
  }
};

const browserNames = ["chromium", "chromium-browser", "google-chrome", "google-chrome-stable"];
const findBrowser = () =>
  process.env.CHROMIUM || browserNames.map(onPath).find(Boolean) || undefined;

/** A browser for the journeys: the setting CHROMIUM, one on the PATH, or Debian's package. */
export const provideBrowser = () => {
  const found = findBrowser();
  if (found) return found;
  if (process.getuid?.() === 0 && onPath("apt-get")) {
    console.log("Installing Chromium...");
    run("apt-get", ["update", "-qq"]);
    run("apt-get", ["install", "-y", "-qq", "--no-install-recommends", "chromium"]);
    return findBrowser();
  }
  console.error("The browser journeys need Chromium: install it or set CHROMIUM to its path.");
  return process.exit(1);
};
