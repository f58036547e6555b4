import * as z from "zod/mini";
import { expect, test } from "vitest";
import { followDrag, opensOnRelease } from "./drawerDrag";
import { loginEmailPattern } from "./loginFormSchema";
import { maskEmail } from "./maskEmail";
import { newPasswordRules } from "../../frame/session/newPasswordRules";

test.each([
  ["jane@company.com", true],
  [" jane@company.com", true],
  ["jane@company.com ", false],
  ["jane@company", false],
  ["jane@mail.company-one.co", true],
  ["jane@company.c0m", false],
  ["jane@@company.com", false],
  ["jané@société.fr", false],
  ["@company.com", false],
  ["jane@company.com\n", false],
])("%j may sign in: %s", (email, isTaken) => expect(loginEmailPattern.test(email)).toBe(isTaken));

test.each([
  ["abc", ["min"]],
  ["abcdefgh", ["uppercase"]],
  ["Abcdefgh", ["number"]],
  ["ABCDEFG1", ["lowercase"]],
  ["Abcdefg1", []],
])("%s breaks %j first", (password, broken) => {
  const schema = z.string().check(...newPasswordRules((rule) => rule));
  const messages = schema.safeParse(password).error?.issues.map(({ message }) => message) ?? [];
  expect(messages).toEqual(broken);
});

test.each([
  ["employee@company.com", "em*******@******.com"],
  ["a@b.fr", "a@b.fr"],
  ["ab@c.io", "ab*@c.io"],
])("%s is shown as %s", (email, masked) => expect(maskEmail(email)).toBe(masked));

test("the drawer follows a finger within its way, and closes after a quarter of it", () => {
  expect(followDrag(436, -100, 436)).toBe(336);
  expect(followDrag(436, 10, 436)).toBeUndefined();
  expect(followDrag(0, -1, 436)).toBeUndefined();
  expect([-200, 0, 126, 127].map((movement) => opensOnRelease(movement, 506))).toEqual([
    true,
    true,
    true,
    false,
  ]);
});
