/*
 * Signs a person in by e-mail address and password and answers with a session cookie. The checks
 * run in a fixed order (shape, failed attempts, password, account status), and the first that
 * fails answers. Only a request that passes them all clears the count of attempts and starts a
 * session.
 */
import { Hono } from "hono";
import { setCookie } from "hono/cookie";
import * as z from "zod/mini";
import type { Backend } from "../backend";
import { verifyPassword } from "../people/password";
import { sessionCookie } from "../request";
import { refuse } from "./errors";

const credentials = z.object({
  email: z.string().check(z.minLength(1), z.maxLength(320)),
  password: z.string().check(z.minLength(1), z.maxLength(1000)),
  type: z.optional(z.string()),
});

/** Checked when no account has the address, so that both refusals take as long. */
const nobody = `${"A".repeat(24)}:${"A".repeat(43)}=`;

export const authentication = (backend: Backend) =>
  new Hono().post("/login", async (c) => {
    // A body that is not JSON becomes null, which the schema rejects, so it gets the same 400 as a
    // missing field.
    const input = credentials.safeParse(await c.req.json().catch(() => null));
    if (!input.success)
      return refuse(c, 400, "validation-error", "E-mail address and password are needed");

    const { db, loginAttempts, sessions } = backend;
    // Attempts are counted and accounts compared by this one form, so other capitals or spaces
    // around an address do not open a new count.
    const email = input.data.email.trim().toLowerCase();
    if (loginAttempts.areTooMany(email)) return refuse(c, 429, "auth/too-many-login-attempt");

    const user = db.users.find((one) => one.email.toLowerCase() === email);
    const isRight = await verifyPassword(input.data.password, user?.passwordHash ?? nobody);
    if (!user || !isRight) {
      // Counted for addresses without an account too.
      loginAttempts.failed(email);
      return refuse(c, 401, "auth/invalid-credentials");
    }
    // Looked at after the password, so only someone who knows it learns that the account is
    // disabled.
    if (user.status === "BANNED" || user.status === "ARCHIVED")
      return refuse(c, 403, "auth/user-disabled");

    loginAttempts.forget(email);
    user.firstLoginAt ??= backend.clock.now().toISOString();
    setCookie(c, sessionCookie, sessions.start(user.id), {
      httpOnly: true,
      sameSite: "Lax",
      path: "/",
      secure: new URL(c.req.url).protocol === "https:",
    });
    return c.json({ user: { id: user.id } });
  });
