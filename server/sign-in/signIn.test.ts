/*
 * Plays the ways of signing in against the whole application, by its HTTP routes. Every test
 * builds its own app, then reads tokens and codes from the development outbox and moves the clock
 * through the development control route. Answers are mostly reduced to one word or error code, so
 * that a test reads as a list of attempts. The order of attempts matters, since many of them use
 * up a token, a code or a number of tries.
 */
import { createHash } from "node:crypto";
import { expect, test, vi } from "vitest";
import { createApp } from "../app";
import { post, visit } from "../testing";

// Checking a password is slow on purpose.
vi.setConfig({ testTimeout: 30_000 });

const password = "Demo-2026!";
const newPassword = "Nouveau-2027";

/**
 * A fresh app with its helpers; those that send requests all speak to this one app.
 */
const start = () => {
  const app = createApp();
  const call = async (path: string, body: object) => {
    const answer = await post(app, `/api/v1/authentication/${path}`, body);
    const { code, message } = (await answer.json()) as { code?: string; message?: string };
    const isIn = answer.headers.get("set-cookie")?.startsWith("session=") ?? false;
    // The cookie is looked at first, because an answer can succeed without opening a session: that
    // one is "done", not "in". A refusal gives its code, or its message when the code is just
    // "default".
    return isIn ? "in" : answer.ok ? "done" : code === "default" ? message : code;
  };
  const mail = async (to: string) =>
    (await app.request(`/dev/outbox?to=${to}`))
      .text()
      .then((text) => text.replaceAll("&amp;", "&"));
  // Takes the first token in the outbox text. Tests that ask for a second mail rely on the newest
  // standing first.
  const tokenIn = async (to: string) => /token=([\w-]+)/.exec(await mail(to))?.[1] ?? "";
  const codeIn = async (to: string) => /class="code">(\d{6})/.exec(await mail(to))?.[1] ?? "";
  // Counts from the real present, not from the last move: moveTo(1) and then moveTo(2) end two
  // hours ahead, not three.
  const moveTo = (hours: number) =>
    post(app, "/dev/control", { now: new Date(Date.now() + hours * 3_600_000).toISOString() });
  return { app, call, tokenIn, codeIn, moveTo };
};

test("the sixth wrong password in a row closes the door for a while, to the right one too", async () => {
  const { call, moveTo } = start();
  const enter = (tried: string) =>
    call("login", { email: "employee@demo.example", password: tried });
  // Five wrong tries still get the ordinary refusal; the sixth is the first to be told of the
  // lock.
  for (let i = 0; i < 5; i += 1) expect(await enter("wrong")).toBe("auth/invalid-credentials");
  expect(await enter("wrong")).toBe("auth/too-many-login-attempt");
  // The right password gets the same answer as a wrong one while the lock holds, and works an hour
  // later.
  expect(await enter(password)).toBe("auth/too-many-login-attempt");
  await moveTo(1);
  expect(await enter(password)).toBe("in");
});

test("a reset link works once, for an hour, with a password that is new", async () => {
  const { app, call, tokenIn, moveTo } = start();
  const email = "employee@demo.example";
  const { ask } = await visit(app, "employee");
  const reset = (token: string, chosen = newPassword) =>
    call("reset-password", { token, password: chosen });

  // An unknown address is answered like a known one, so the answer doesn't tell who has an
  // account.
  expect(await call("forgotten-password", { email: "nobody@demo.example" })).toBe("done");
  await call("forgotten-password", { email });
  const token = await tokenIn(email);
  expect(await reset("made-up")).toBe("auth/reset-token-not-found");
  // The weak and the reused password are refused without using up the token: the same one still
  // works two lines below, and only then counts as consumed.
  expect(await reset(token, "weak")).toBe("validation-error");
  expect(await reset(token, password)).toBe("auth/password-reused");
  expect(await reset(token)).toBe("done");
  expect(await reset(token)).toBe("auth/reset-token-consumed");
  // The session opened before the reset is over as well, so its viewer is null.
  expect(await ask("{ viewer { id } }")).toEqual({ data: { viewer: null } });
  expect(await call("login", { email, password })).toBe("auth/invalid-credentials");
  expect(await call("login", { email, password: newPassword })).toBe("in");

  await call("forgotten-password", { email });
  const late = await tokenIn(email);
  await moveTo(2);
  // A password that is strong and new, so that only the two hours can be the reason for the
  // refusal.
  expect(await reset(late, "Encore-2028")).toBe("auth/reset-token-expired");
});

test.each([
  ["two-factor", "two-factor", "auth/2fa-missing", "auth/2fa-invalid-token"],
  ["new-address", "email", "auth/ip-confirmation-missing", "auth/ip-invalid-token"],
])("%s@ needs the mailed code, and may not guess it", async (name, type, asked, refused) => {
  const { call, codeIn } = start();
  const email = `${name}@demo.example`;
  const answer = (otp: string) => call("verify-otp", { email, otp, type });
  expect(await call("login", { email, password })).toBe(asked);
  const code = await codeIn(email);
  // Five wrong answers spend the code, so the right one is refused after them. Another login mails
  // a new code, and the old one stays refused even then.
  for (let i = 0; i < 5; i += 1) expect(await answer("none")).toBe(refused);
  expect(await answer(code)).toBe(refused);
  await call("login", { email, password });
  expect(await answer(await codeIn(email))).toBe("in");
  expect(await answer(code)).toBe(refused);
});

test("an invitation makes one account, for the person it was sent to", async () => {
  const { call, tokenIn } = start();
  const email = "invited@demo.example";
  const registration = {
    email,
    password: newPassword,
    plenvoNewsletterAccepted: false,
    companyNewsletterAccepted: true,
    partnerNewsletterAccepted: false,
    termsAccepted: true,
    token: await tokenIn(email),
  };
  const register = (changes: object) => call("register", { ...registration, ...changes });
  // Neither refusal may use up the invitation, since the same token has to open the account right
  // after. The second success would fail on the token or on the user's new status.
  expect(await register({ termsAccepted: false })).toBe("validation-error");
  expect(await register({ email: "employee@demo.example" })).toBe("auth/invalid-registration");
  expect(await register({})).toBe("in");
  expect(await register({})).toBe("auth/invalid-registration");
  expect(await call("login", { email, password: newPassword })).toBe("in");
});

test("a directory's answer opens one session, for whoever began the visit", async () => {
  const { app } = start();
  const verifier = "a".repeat(43);
  // The same computation that the exchange applies to the verifier: SHA-256, written as base64url.
  const codeChallenge = createHash("sha256").update(verifier).digest("base64url");
  // The return address is encoded twice, here and by URLSearchParams, because the route decodes it
  // once more after the query has been parsed.
  const enterDirectory = (returnTo: string, email = "employee@demo.example") =>
    app.request(
      `/api/auth/sso/providers/lumen/directory?${new URLSearchParams({ returnTo: encodeURIComponent(returnTo), codeChallenge })}`,
      { method: "POST", body: new URLSearchParams({ email, password }) },
    );
  const exchange = async (code: string, codeVerifier: string) =>
    (await post(app, "/api/auth/sso/exchange-code", { code, codeVerifier })).status;
  const back = "http://localhost/auth/sso/callback";
  const visitDirectory = async () =>
    new URL((await enterDirectory(back)).headers.get("location") ?? "").searchParams.get("code")!;

  expect((await enterDirectory("https://elsewhere.example/")).status).toBe(400);
  expect((await enterDirectory("plenvo://phone/")).headers.get("location")).toMatch(
    /^plenvo:\/\/phone\/\?code=/,
  );
  expect((await enterDirectory(back, "other-company@demo.example")).status).toBe(401);
  // A wrong verifier spends the code too, which is why the next attempt begins with a new visit.
  expect(await exchange(await visitDirectory(), "b".repeat(43))).toBe(400);
  const code = await visitDirectory();
  expect(await exchange(code, verifier)).toBe(200);
  expect(await exchange(code, verifier)).toBe(400);
});

test("a made-up captcha token is refused", async () => {
  const headers = { "x-captcha-token": "made:up" };
  // The credentials are right, so the refusal can only come from the captcha header.
  const credentials = { email: "employee@demo.example", password };
  const answer = await post(createApp(), "/api/v1/authentication/login", credentials, headers);
  expect([answer.status, await answer.json()]).toMatchObject([400, { message: "Invalid token" }]);
});

test("a form on another site signs nobody in", async () => {
  const { app } = start();
  // A text body without a content type is sent as text/plain, which a form on another site could
  // send as well. The right password must not help it.
  const body = JSON.stringify({ email: "employee@demo.example", password });
  const answer = await app.request("/api/v1/authentication/login", { method: "POST", body });
  expect([answer.status, answer.headers.get("set-cookie")]).toEqual([400, null]);
});
