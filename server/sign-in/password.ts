/*
 * Signs people in by password. A right password either opens a session at once or, for two-factor
 * accounts and new addresses, mails a code and answers 401 with the reason; the code then goes to
 * the second route, which opens the session. The backend's codes link the two requests, and
 * nothing else is remembered between them.
 */
import { Hono } from "hono";
import * as z from "zod/mini";
import type { Backend } from "../backend";
import { verifyPassword } from "../people/password";
import { refuse } from "../rest/errors";
import { mailSecurityCode } from "./mails";
import { isLockedOut, openSession } from "./openSession";
import { emailInput, readInput } from "./readInput";

/**
 * A type of "email" asks for another code; other values are accepted and change nothing.
 */
const credentials = z.object({
  email: emailInput,
  password: z.string().check(z.minLength(1), z.maxLength(1000)),
  type: z.optional(z.string()),
});

const answer = z.object({
  email: emailInput,
  otp: z.string().check(z.maxLength(100)),
  type: z.enum(["email", "two-factor"]),
});

/** Checked when no account has the address, so that both refusals take as long. */
const nobody = `${"A".repeat(24)}:${"A".repeat(43)}=`;

/** Sign-in by password, and by the code that it may ask for. */
export const passwordSignIn = (backend: Backend) =>
  new Hono()
    .post("/login", async (c) => {
      const input = await readInput(c, credentials);
      if (!input)
        return refuse(c, 400, "validation-error", "E-mail address and password are needed");

      const { captcha, codes, loginAttempts } = backend;
      const user = backend.userByEmail(input.email);
      // Asking for another code is part of a sign-in that passed the captcha before.
      const asksNewCode = input.type === "email" && user && codes.isAwaited("email", user.id);
      // Skipping the captcha takes a code that is still awaited, so after 15 minutes a token is
      // needed again. The password is checked either way.
      const objection = asksNewCode ? undefined : await captcha.objectionTo(c);
      if (objection) return refuse(c, 400, "default", objection);

      // Attempts are counted under the lower-case address, so other spellings share one count. The
      // password reset clears the same key.
      const email = input.email.toLowerCase();
      if (loginAttempts.areTooMany(email)) return refuse(c, 429, "auth/too-many-login-attempt");
      const isRight = await verifyPassword(input.password, user?.passwordHash ?? nobody);
      if (!user || !isRight) {
        // Failures count for unknown addresses too, so the limit doesn't tell whether an account
        // exists.
        loginAttempts.failed(email);
        return refuse(c, 401, "auth/invalid-credentials");
      }
      // Asked after the password, so the state of an account is told only to someone who knows it.
      if (isLockedOut(user)) return refuse(c, 403, "auth/user-disabled");
      if (user.isSSOEnabled) return refuse(c, 403, "auth/company-sso-exists");

      loginAttempts.forget(email);
      // Comes before the new address: someone with both flags gets just the two-factor code.
      if (user.isTwoFactorEnabled) {
        mailSecurityCode(backend, user, "two-factor");
        return refuse(c, 401, "auth/2fa-missing");
      }
      if (user.isAtNewAddress) {
        mailSecurityCode(backend, user, "email");
        return refuse(c, 401, "auth/ip-confirmation-missing");
      }
      return openSession(c, backend, user);
    })

    .post("/verify-otp", async (c) => {
      const input = await readInput(c, answer);
      if (!input) return refuse(c, 400, "validation-error", "E-mail address and code are needed");
      const user = backend.userByEmail(input.email);
      // The order matters: accept counts a try and uses up a right code, so it runs last. After
      // five tries even the right code is refused.
      if (!user || isLockedOut(user) || !backend.codes.accept(input.type, user.id, input.otp))
        return input.type === "email"
          ? refuse(c, 401, "default", "auth/ip-invalid-token")
          : refuse(c, 401, "auth/2fa-invalid-token");
      // The address is now confirmed, so the next sign-in skips this step. Two-factor stays on and
      // asks each time.
      if (input.type === "email") user.isAtNewAddress = false;
      return openSession(c, backend, user);
    });
