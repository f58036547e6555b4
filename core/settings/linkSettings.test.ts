// @vitest-environment happy-dom
import { expect, test } from "vitest";
import { parseLinks } from "./linkSettings";

test("a deployment may name any of the outside places, or none", () => {
  expect(parseLinks({})).toMatchObject({ APP_HIDDEN_OFFER_IDS: [] });
  const links = parseLinks({ APP_HIDDEN_OFFER_IDS: "a, b,", APP_HELP_URL: "" });
  expect(links.APP_HIDDEN_OFFER_IDS).toEqual(["a", "b"]);
  expect(links.APP_HELP_URL).toBeUndefined();
});

test("only web addresses may be opened", () => {
  expect(() => parseLinks({ APP_HELP_URL: "javascript:alert(1)", APP_SUPPORT_EMAIL: "x" })).toThrow(
    "Missing or malformed settings: APP_HELP_URL, APP_SUPPORT_EMAIL",
  );
});
