import { expect, test } from "vitest";
import { needsConsents } from "./needsConsents";

const on = { communication: true, mailing: true };
const yes = { global: true, partner: false, company: true };

test.each([
  ["all is answered", "2026-01-01", yes, on, false],
  ["the terms are open", null, yes, on, true],
  ["a newsletter is open", "2026-01-01", { ...yes, partner: null }, on, true],
  ["the company's newsletter is open", "2026-01-01", { ...yes, company: null }, on, true],
  [
    "the company sends none",
    "2026-01-01",
    { ...yes, company: null },
    { ...on, mailing: false },
    false,
  ],
])("when %s", (_what, acceptedAt, newsletters, features, isNeeded) => {
  const viewer = {
    __typename: "User",
    id: "1",
    termsAcceptedAt: acceptedAt === null ? null : new Date(acceptedAt),
    preferences: {
      __typename: "UserPreferences",
      id: "1",
      properties: {
        __typename: "UserPreferencesProperties",
        newsletters: { __typename: "UserPreferencesNewsletters", ...newsletters },
      },
    },
  } as const;
  expect(needsConsents(viewer, features)).toBe(isNeeded);
});
