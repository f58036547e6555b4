/*
 * Starts a session, puts its id in a cookie and answers with the user's id. It doesn't check the
 * user, so callers must test credentials and isLockedOut first.
 */
import type { Context } from "hono";
import { setCookie } from "hono/cookie";
import type { Backend } from "../backend";
import type { UserRecord } from "../people/records";
import { sessionCookie } from "../request";

/** Signs a person in on the device that asks. */
export const openSession = (c: Context, backend: Backend, user: UserRecord): Response => {
  // Set once; later sign-ins keep the first date.
  user.firstLoginAt ??= backend.clock.now().toISOString();
  // Browsers may refuse a Secure cookie over plain http, so the flag follows the request's
  // protocol.
  setCookie(c, sessionCookie, backend.sessions.start(user.id), {
    httpOnly: true,
    sameSite: "Lax",
    path: "/",
    secure: new URL(c.req.url).protocol === "https:",
  });
  return c.json({ user: { id: user.id } });
};

export const isLockedOut = ({ status }: UserRecord): boolean =>
  status === "BANNED" || status === "ARCHIVED";
