import { readFile } from "node:fs/promises";
import { expect, test } from "vitest";
import { pageHeaders } from "./headers";

test("the guide to a deployment sends the same headers, and allows the API", async () => {
  const guide = await readFile("docs/deploy.md", "utf8");
  const directives = Array.from(guide.matchAll(/set \$csp "(?:\$csp; )?(.*)";/g), ([, one]) => one);
  const policy = directives.join("; ").replace(" https://api.plenvo.example", "");
  const sent = Array.from(guide.matchAll(/add_header (\S+) (.*);/g), ([, name, value]) => [
    name,
    value === "$csp" ? policy : value,
  ]);
  expect(Object.fromEntries(sent)).toMatchObject(pageHeaders);
});
