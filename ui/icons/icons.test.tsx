import { readFileSync } from "node:fs";
import { renderToStaticMarkup } from "react-dom/server";
import { expect, test } from "vitest";
import { Icon, type IconName, type IconVariant } from "./Icon";
import firstIcons from "./firstIcons.json";
import icons from "./icons.json";
import { KitIcon, type KitIconName } from "./KitIcon";

const sprite = readFileSync("ui/icons/icons.generated.svg", "utf8");
const symbols = new Set(Array.from(sprite.matchAll(/<symbol id="([^"]+)"/g), ([, id]) => id));
const drawn = (element: React.ReactNode) => /#([^"]+)"/.exec(renderToStaticMarkup(element))?.[1];

test("every icon finds its drawing in the sprite", () => {
  const system = Object.entries(icons.system).flatMap(([name, variants]) =>
    Object.keys(variants).map((variant) =>
      drawn(<Icon name={name as IconName} variant={variant as IconVariant} />),
    ),
  );
  const kit = Object.keys(icons.kit).map((name) => drawn(<KitIcon name={name as KitIconName} />));
  const all = [...system, ...kit];

  expect(all.filter((id) => !symbols.has(id))).toEqual([]);
  expect(new Set(all).size).toBe(symbols.size);
  const firstSprite = readFileSync("ui/icons/firstIcons.generated.svg", "utf8");
  expect(firstIcons.filter((id) => !firstSprite.includes(`id="${id}"`))).toEqual([]);
});

test("an icon is silent unless it has a label", () => {
  expect(renderToStaticMarkup(<KitIcon name="HeartSolid" />)).toContain('aria-hidden="true"');
  expect(renderToStaticMarkup(<KitIcon name="HeartSolid" label="Favourite" />)).toContain(
    'role="img" aria-label="Favourite"',
  );
});
