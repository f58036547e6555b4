/*
 * Builds the context that the rest of the server works with from a request's cookie and headers.
 * The session leads to the viewer, and the viewer to membership and company; each step can come up
 * empty, which leaves a visitor without rights rather than an error.
 */
import type { Context as HonoContext } from "hono";
import { getCookie } from "hono/cookie";
import type { Backend } from "./backend";
import type { Context } from "./context";

export const sessionCookie = "session";

const coordinate = (text: string | undefined, limit: number) => {
  // A missing header, text that is no number and a value out of range all end as undefined,
  // because comparing NaN is false. "0" is kept, and "91" is dropped for a limit of 90.
  const value = text ? Number(text) : Number.NaN;
  return Math.abs(value) <= limit ? value : undefined;
};

/** Who asks, in which company and role, and from where. */
export const contextOf = (backend: Backend, c: HonoContext): Context => {
  const { db, clock, loginAttempts, outbox, sessions, tokens, uploads } = backend;
  const session = getCookie(c, sessionCookie);
  const viewer = db.users.get(sessions.userOf(session)) ?? null;
  const membership = db.memberships.get(viewer?.membershipId);
  const isSuspended = Boolean(membership?.deactivatedAt);
  // A suspended administrator has no administrator's rights, and so no admin mode either, whatever
  // the header says.
  const isAdmin = membership?.role === "ADMIN" && !isSuspended;
  const latitude = coordinate(c.req.header("viewer-latitude"), 90);
  const longitude = coordinate(c.req.header("viewer-longitude"), 180);
  // A position needs both coordinates; with only one of them it is null. The comparison is with
  // undefined because 0 is a valid coordinate.
  return {
    db,
    viewer,
    company: db.companies.get(viewer?.companyId) ?? null,
    isAdmin,
    isSuspended,
    adminMode: isAdmin && c.req.header("admin-mode-enabled") === "true",
    language: c.req.header("accept-language")?.startsWith("en") ? "en" : "fr",
    position: latitude === undefined || longitude === undefined ? null : { latitude, longitude },
    now: clock.now,
    later: clock.later,
    at: clock.at,
    uploads,
    outbox,
    tokens,
    origin: new URL(c.req.url).origin,
    signOut: () => sessions.end(session),
    // Does nothing when nobody is signed in.
    signOutElsewhere: () => viewer && sessions.endAllOf(viewer.id, session),
    loginAttempts,
  };
};

/** The language of a page for whoever opens it: the chosen one before the browser's. */
export const pageLanguageOf = (backend: Backend, c: HonoContext) => {
  const { language, viewer } = contextOf(backend, c);
  // Whatever is chosen, anything but "en" leads to French.
  return (viewer?.preferences.properties.language ?? language) === "en" ? "en" : "fr";
};
