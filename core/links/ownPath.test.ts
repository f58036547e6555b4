// @vitest-environment happy-dom
import { expect, test } from "vitest";
import { addressWithin, ownPath, pathWithoutHost } from "./ownPath";

const own = window.location.origin;
const host = window.location.host;

test.each([
  ["/orders?page=2#last", "/orders?page=2#last"],
  [`${own}/orders`, "/orders"],
  [`${own.toUpperCase()}/orders`, "/orders"],
  [undefined, undefined],
  ["", undefined],
  ["orders", undefined],
  ["//evil.example", undefined],
  ["///evil.example", undefined],
  [String.raw`/\evil.example`, undefined],
  [String.raw`\\evil.example`, undefined],
  ["/\t/evil.example", undefined],
  ["/\n/evil.example", undefined],
  [" //evil.example", undefined],
  ["https:evil.example", undefined],
  ["https://evil.example", undefined],
  [`https://${host}@evil.example`, undefined],
  [`${own}.evil.example`, undefined],
  [`${own}@evil.example`, undefined],
  ["javascript:alert(1)", undefined],
  ["JaVaScRiPt:alert(1)", undefined],
  ["\u0001javascript:alert(1)", undefined],
  ["data:text/html,<script>alert(1)</script>", undefined],
  [`blob:${own}/1`, undefined],
  ["/.//evil.example", "/evil.example"],
  ["/..//evil.example", "/evil.example"],
  [`${own}//evil.example/x`, "/evil.example/x"],
  ["http://[", undefined],
])("%j leads to %j of ours", (address, path) => {
  expect(ownPath(address)).toBe(path);
  // What is loaded in the end stays here, however the browser reads it.
  expect(new URL(ownPath(address) ?? "/home", own).origin).toBe(own);
});

test.each([
  ["https://partner.example/discover?q=1#a", "/discover?q=1#a"],
  ["https://partner.example//evil.example", "/evil.example"],
  ["//evil.example", "/"],
  ["discover", "/discover"],
  ["javascript:alert(1)", "/alert(1)"],
  ["http://[", "/"],
])("without its host %j is %j", (address, path) => expect(pathWithoutHost(address)).toBe(path));

test.each([
  ["https://id.example/start?a=1", true],
  ["https://id.example:8443/start", false],
  ["http://id.example/start", false],
  ["https://id.example.evil.example", false],
  ["https://id.example@evil.example", false],
  ["javascript:alert('https://id.example')", false],
  ["blob:https://id.example/1", false],
  ["//id.example", false],
  ["/start", false],
])("%j is within the given origins: %s", (address, isWithin) =>
  expect(addressWithin(["https://id.example"], address) !== undefined).toBe(isWithin),
);
