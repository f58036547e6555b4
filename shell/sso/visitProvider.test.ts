// @vitest-environment happy-dom
import { createHash } from "node:crypto";
import { notFound } from "@tanstack/react-router";
import { beforeEach, expect, test, vi } from "vitest";
import { RestError } from "../../core/rest/rest";
import { describeAuthError } from "./describeAuthError";
import { takeCodeVerifier } from "./pkce";
import { trustedProviderUrl } from "./trustedProviderUrl";
import { prepareProviderVisit } from "./visitProvider";

/**
 * Vitest moves vi.mock above the imports, so the object its factory refers to has to be hoisted as
 * well. The flag is read at each call, which lets a test change the platform midway.
 */
const surroundings = vi.hoisted(() => ({ isPhoneApp: false }));
vi.mock("../../core/platform/isMobileNative", () => ({
  isMobileNative: () => surroundings.isPhoneApp,
}));

beforeEach(() => {
  // Only the session's storage is emptied: the phone test takes its verifier out of localStorage
  // itself.
  sessionStorage.clear();
  surroundings.isPhoneApp = false;
});

test("a visit carries the print of a secret that can be taken once", async () => {
  const address = await prepareProviderVisit("https://id.example/start?company=1");
  const verifier = takeCodeVerifier()!;
  // One character for each of 43 random bytes, which is the shortest length PKCE permits.
  expect(verifier).toMatch(/^[\w~.-]{43}$/);
  const challenge = createHash("sha256").update(verifier).digest("base64url");
  // Encoded in two rounds: encodeURIComponent turns ":" into "%3A", then the search parameters
  // turn its "%" into "%25", which gives "%253A".
  const returnTo = "http%253A%252F%252Flocalhost%253A3000%252Fauth%252Fsso%252Fcallback";
  expect(address).toBe(
    `https://id.example/start?company=1&returnTo=${returnTo}&codeChallenge=${challenge}`,
  );
  expect(takeCodeVerifier()).toBeNull();
});

test("in the phone app the secret outlives the application, until it is taken", async () => {
  surroundings.isPhoneApp = true;
  await prepareProviderVisit("https://id.example/start");
  // Plays the end of the application, which loses the session's storage but not localStorage.
  sessionStorage.clear();
  expect(takeCodeVerifier()).toBeTruthy();
  expect(takeCodeVerifier()).toBeNull();
});

test("links from outside begin a visit to our API only", () => {
  const address = "http://localhost:3000/api/sso?a=1";
  expect(trustedProviderUrl(encodeURIComponent(address))).toBe(address);
  // A lone "%" already fails in decodeURIComponent, before an origin is compared.
  for (const hostile of ["javascript:alert(1)", "//evil.example", "https://evil.example", "", "%"])
    expect(() => trustedProviderUrl(hostile)).toThrow();
});

// A thrown string has neither a code nor a message property to read, so its text isn't passed on.
// The body of a RestError is printed whole, even when it holds a code.
test.each([
  [undefined, "Unknown error"],
  ["text", "Unknown error"],
  [notFound(), "Not found"],
  [new RestError(400, { code: "a" }), '{\n  "code": "a"\n}'],
  [{ code: "identity-provider/unknown" }, "identity-provider/unknown"],
  [new Error("No code provided"), "No code provided"],
])("%o is told as %j", (error, text) => expect(describeAuthError(error)).toBe(text));
