/*
 * Opens an address as a visitor or a signed-in account, then checks where the browser comes to
 * rest and which GraphQL operations were sent on the way. Each row of the table gives the account,
 * the entry and the expected end. The browser starts on a plain image, so that the listener is in
 * place before the application asks for anything.
 */
import { expect, test } from "vitest";
import { origin, visit } from "./browser";
import { signedInAs } from "./signedInAs";

/** These ends show something of the person, and ask for it. */
const withData = ["/home", "/admin/dashboard", "/suspended/orders"];

test.each([
  ["a visitor", null, "/home", "/auth/login"],
  ["a visitor", null, "/admin/users/dashboard", "/auth/login"],
  ["a visitor", null, "/suspended/hub", "/auth/login"],
  ["a visitor", null, "/superadmin", "/auth/login"],
  ["an employee", "employee", "/auth/login", "/home"],
  ["an employee", "employee", "/admin/company", "/home"],
  ["an employee", "employee", "/superadmin", "/home"],
  ["an administrator", "admin", "/admin/dashboard", "/admin/dashboard"],
  ["a suspended person", "suspended", "/home", "/suspended/orders"],
  ["a suspended person", "suspended", "/admin/dashboard", "/suspended/orders"],
  ["a suspended person", "suspended", "/suspended", "/suspended/orders"],
  ["staff", "superadmin", "/home", "/superadmin"],
  ["staff", "superadmin", "/admin/dashboard", "/superadmin"],
])("%s (%s) who opens %s lands on %s", async (_who, account, entry, end) =>
  visit(
    "/favicon.svg",
    async (page) => {
      const asked = new Set<string>();
      page.on("request", (request) => {
        if (request.url().endsWith("/graphql"))
          asked.add((request.postDataJSON() as { operationName: string }).operationName);
      });
      await page.goto(origin + entry);
      await page.waitForURL((url) => url.pathname.replace(/\/$/, "") === end);
      // Requests that start late still count, and a further redirect would show in the next check.
      await page.waitForLoadState("networkidle");
      expect(new URL(page.url()).pathname.replace(/\/$/, "")).toBe(end);
      // An end outside both rules, such as /auth/login, may ask for nothing beyond RootIndex.
      const isAllowed = (name: string) =>
        name === "AdminRoute" ? end.startsWith("/admin") : withData.includes(end);
      // Proves that RootIndex was asked, and takes it out of the set before the rest is judged.
      expect(asked.delete("RootIndex")).toBe(true);
      expect([...asked].filter((name) => !isAllowed(name))).toEqual([]);
    },
    account ? await signedInAs(account) : {},
  ),
);
