/*
 * Signs a demo account in through the login API and hands its session cookie back as a storage
 * state, so a browser context opens already signed in.
 */
import { expect } from "vitest";
import { origin } from "./browser";

/** Options for a visit by one of the demo accounts, already signed in. */
export const signedInAs = async (account: string) => {
  const answer = await fetch(`${origin}/api/v1/authentication/login`, {
    method: "POST",
    headers: { "Content-Type": "application/json" },
    body: JSON.stringify({ email: `${account}@demo.example`, password: "Demo-2026!" }),
  });
  expect(answer.status).toBe(200);
  // Of `sid=abc; Path=/` the first two pieces are `sid` and `abc`; the attributes after them are
  // dropped.
  const [name = "", value = ""] = (answer.headers.get("set-cookie") ?? "").split(/[=;]/);
  const { hostname: domain } = new URL(origin);
  // An expiry of -1 marks a session cookie for Playwright.
  const cookie = { name, value, domain, path: "/", expires: -1, httpOnly: true, secure: false };
  const cookies: [typeof cookie & { sameSite: "Lax" }] = [{ ...cookie, sameSite: "Lax" }];
  return { storageState: { cookies, origins: [] } };
};
