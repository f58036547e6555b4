/*
 * Checks which top-level entries userMenuItems keeps, for the default menu and for one that the
 * company arranged, with communication on and off.
 */
import type { TFunction } from "i18next";
import { expect, test } from "vitest";
import type { AppMenuFragment } from "../../core/graphql/RootIndex.generated";
import { userMenuItems } from "./userMenuItems";

/**
 * Returns the last part of the key, so default entries read "home" or "catalog", while the
 * company's own begin with "own".
 */
const t = ((key: string) => key.split(".").at(-1)) as TFunction<"core">;

const element = (href: string, elements: object[] = []) => ({
  id: href,
  label: `own ${href}`,
  icon: null,
  href,
  aliases: [],
  elements,
});

/**
 * Without a survey and with 0 games, neither entry appears in the expected defaults, although the
 * games feature is on.
 */
const company = (communication: boolean, elements: object[] = [], isEnabled = true) =>
  ({
    features: { communication, games: true, subventions: true },
    featureConfig: {
      gathering: { isEnabled: true },
      menuCustomisation: { isEnabled, elements },
    },
    activeSurvey: null,
    gameCount: { totalCount: 0 },
  }) as unknown as AppMenuFragment;

/**
 * The first two addresses are also in the default menu; /other isn't, so no feature can hide it.
 */
const own = [element("/home"), element("/discover", [element("/home")]), element("/other")];

test.each([
  ["its own", company(true), ["home", "catalog", "benefits", "feed", "gathering"]],
  ["without communication", company(false), ["catalog", "benefits", "gathering"]],
  ["arranged by the company", company(true, own), ["own /home", "own /discover", "own /other"]],
  ["arranged, without communication", company(false, own), ["own /discover", "own /other"]],
  ["switched off", company(false, own, false), ["catalog", "benefits", "gathering"]],
])("the menu %s", (_what, record, labels) =>
  expect(userMenuItems(t, record).map(({ label }) => label)).toEqual(labels),
);

// The top-level /home is gone, so the folder /discover comes first, still with its own /home
// inside.
test("what is inside a folder stays when its feature is off", () =>
  expect(userMenuItems(t, company(false, own))[0]?.elements).toHaveLength(1));
