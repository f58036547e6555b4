// @vitest-environment happy-dom
import { expect, test } from "vitest";
import { storyAction } from "./storyAction";

const app = "https://app.example";

test.each([
  [`${app}/`, { kind: "screen", path: "/home" }],
  [`${app}/catalog?q=shoes#top`, { kind: "screen", path: "/catalog?q=shoes#top" }],
  [`${app}//evil.example/x`, { kind: "screen", path: "/evil.example/x" }],
  ["http://app.example/catalog", { kind: "page", address: "http://app.example/catalog" }],
  ["https://shop.example/a?b", { kind: "page", address: "https://shop.example/a?b" }],
  ["", undefined],
  [undefined, undefined],
  ["catalog", undefined],
  ["javascript:alert(1)", undefined],
])("the action %s leads to %o", (address, result) =>
  expect(storyAction(address, app)).toEqual(result),
);
