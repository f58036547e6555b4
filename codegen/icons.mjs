// Builds the icon sprites from ui/icons/icons.json. A source there is the file name of a
// Phosphor icon ("heart", "heart-fill", "x-bold"), "drawing:NAME" for one of our own, and may
// end in "@N": N units of the empty margin are cut off on each side.
import { existsSync, readFileSync, writeFileSync } from "node:fs";
import { join } from "node:path";

const phosphor = join(import.meta.dirname, "../node_modules/@phosphor-icons/core");
const folder = join(import.meta.dirname, "../ui/icons");
const weights = ["thin", "light", "bold", "fill", "duotone"];

function fileOf(source) {
  if (source.startsWith("drawing:")) return join(folder, "drawings", `${source.slice(8)}.svg`);
  const weight = weights.find((name) => source.endsWith(`-${name}`)) ?? "regular";
  return join(phosphor, "assets", weight, `${source}.svg`);
}

function symbol(id, source) {
  const [name, margin] = source.split("@");
  const file = fileOf(name);
  if (!existsSync(file)) throw new Error(`Icon "${id}": there is no drawing "${name}"`);
  const [, attributes, shapes] = /<svg([^>]*)>(.*)<\/svg>/s.exec(readFileSync(file, "utf8"));
  const kept = attributes.replace(/ (xmlns|fill)="(http[^"]*|currentColor)"/g, "");
  const side = 256 - 2 * Number(margin);
  const box = margin ? kept.replace("0 0 256 256", `${margin} ${margin} ${side} ${side}`) : kept;
  return { id, source, text: `<symbol id="${id}"${box}>${shapes.trim()}</symbol>` };
}

function writeSprite(file, symbols) {
  // Names that share a drawing stand side by side, where compression finds them.
  const sorted = symbols.toSorted((a, b) => a.source.localeCompare(b.source));
  const text = sorted.map((one) => one.text).join("\n");
  const sprite = `<svg xmlns="http://www.w3.org/2000/svg">\n${text}\n</svg>\n`;
  const path = join(folder, file);
  // Written only when it changed: a running server follows the file.
  if (!existsSync(path) || readFileSync(path, "utf8") !== sprite) writeFileSync(path, sprite);
}

const { system, kit } = JSON.parse(readFileSync(join(folder, "icons.json"), "utf8"));
const systemSymbols = Object.entries(system).flatMap(([name, variants]) =>
  Object.entries(variants).map(([variant, source]) =>
    symbol(variant === "default" ? name : `${name}-${variant}`, source),
  ),
);
const kitSymbols = Object.entries(kit).map(([name, source]) => symbol(name, source));
const symbols = [...systemSymbols, ...kitSymbols];
writeSprite("icons.generated.svg", symbols);

// The sign-in doesn't wait for the drawings of every other screen.
const firstIcons = JSON.parse(readFileSync(join(folder, "firstIcons.json"), "utf8"));
writeSprite(
  "firstIcons.generated.svg",
  symbols.filter(({ id }) => firstIcons.includes(id)),
);
