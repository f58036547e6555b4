// @vitest-environment happy-dom
import { expect, test } from "vitest";
import { formAddress } from "./formAddress";

const hosts = new Set(["forms.example", "plenvo.example"]);
const ownOrigin = "https://plenvo.example";

test.each([
  ["https://forms.example/r/1?a=b", true],
  ["https://sub.forms.example/r/1", false],
  ["https://forms.example.evil.example/", false],
  ["https://forms.example@evil.example/", false],
  ["https://user:secret@forms.example/", false],
  ["https://forms.example:8443/", false],
  ["http://forms.example/", false],
  ["javascript://forms.example/%0Aalert(1)", false],
  ["//forms.example/", false],
  ["https://plenvo.example/account", false],
])("%s may be framed: %s", (address, isOpen) => {
  const rules = { hosts, ownOrigin, isLocal: false };
  expect(formAddress(address, rules)).toBe(isOpen ? address : undefined);
});

test("a local run frames its own stand-ins", () => {
  const address = "http://localhost:5173/dev/outside/forms/1";
  const rules = { hosts: new Set(["localhost:5173"]), ownOrigin: "http://localhost:5173" };
  expect(formAddress(address, { ...rules, isLocal: true })).toBe(address);
  expect(formAddress(address, { ...rules, isLocal: false })).toBeUndefined();
});
