// @vitest-environment happy-dom
import { expect, test } from "vitest";
import { deepLinkTarget } from "./deepLinkTarget";
import { pushTarget } from "./pushTarget";
import { redirectTarget } from "./redirectTarget";

test.each([
  ["https://app.example/orders?page=2#last", "/orders?page=2#last"],
  ["plenvo://localhost/auth/sso/callback?code=1", "/auth/sso/callback?code=1"],
  ["https://app.example/", "/home"],
  ["plenvo://localhost", undefined],
  ["https://app.example//evil.example", "/evil.example"],
  ["no address", undefined],
])("the phone opens %j at %j", (address, target) => expect(deepLinkTarget(address)).toBe(target));

// The slash in "a/b" is encoded, so the id stays one segment of the path. Numbers serve as ids
// too. An offer without its campaignId, a type in neither table and a payload of undefined all end
// at "/home".
test.each([
  [{ notificationType: "ARTICLE_PUBLISHED", articleId: "7" }, "/home/articles/7"],
  [{ notificationType: "DOCUMENT_PUBLISHED", folderId: "a/b" }, "/home/documents/a%2Fb"],
  [{ notificationType: "OFFER_PUBLISHED", campaignId: 12 }, "/explore/12"],
  [{ notificationType: "OFFER_PUBLISHED" }, "/home"],
  [{ notificationType: "BENEFICIARY_REJECTED_FOLLOW_UP" }, "/account/beneficiaries"],
  [{ notificationType: "PUBLICATION_PUBLISHED" }, "/feed"],
  [{ notificationType: "USER_EMAIL_CHANGED" }, "/account"],
  [{ notificationType: "SUBVENTION_PUBLISHED" }, "/advantages"],
  [{ notificationType: "EXPORT_SUCCESS" }, "/home"],
  [undefined, "/home"],
])("a tap on %j opens %s", (data, target) => expect(pushTarget(data)).toBe(target));

const partner = "https://partner.example";
// The partner's name with ".evil.example" behind it shows that a matching beginning isn't enough:
// the whole origin counts. URL parsers read a backslash as a slash and drop tabs, so "/\" and an
// encoded tab between slashes would both lead to another host. The last row is a broken escape
// sequence, which can't be decoded. A missing link goes to "/", a refused one to "/home".
test.each([
  [undefined, { path: "/" }],
  ["%2Forders%3Fpage%3D2", { path: "/orders?page=2" }],
  ["/orders", { path: "/orders" }],
  ["plenvo://anything/orders?page=2", { path: "/orders?page=2" }],
  ["plenvo:////evil.example", { path: "/evil.example" }],
  [`${partner}/welcome?a=1`, { address: `${partner}/welcome?a=1` }],
  [`${partner}.evil.example`, { path: "/home" }],
  ["//evil.example", { path: "/home" }],
  [String.raw`/\evil.example`, { path: "/home" }],
  ["%2F%09%2Fevil.example", { path: "/home" }],
  ["https:evil.example", { path: "/home" }],
  ["javascript:alert(1)", { path: "/home" }],
  ["data:text/html,x", { path: "/home" }],
  ["%E0%A4%A", { path: "/home" }],
])("a link to %j goes on to %j", (to, target) =>
  expect(redirectTarget(to, { scheme: "plenvo", origins: [partner] })).toEqual(target),
);
