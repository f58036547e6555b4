/*
 * Lets someone who forgot a password choose a new one. The first route mails a link with a token,
 * and the second trades that token for the change. All checks come before the first write, so a
 * refused request leaves the account and the token as they were.
 */
import { Hono } from "hono";
import * as z from "zod/mini";
import type { Backend } from "../backend";
import { hashPassword, verifyPassword } from "../people/password";
import { refuse } from "../rest/errors";
import { mailPasswordReset } from "./mails";
import { emailInput, newPasswordInput, readInput } from "./readInput";

const request = z.object({ email: emailInput });
const change = z.object({ password: newPasswordInput, token: z.string() });

/**
 * The keys are the states that a token's reading can have besides "valid", so a state can pick its
 * answer directly.
 */
const refusals = {
  expired: "auth/reset-token-expired",
  unknown: "auth/reset-token-not-found",
  used: "auth/reset-token-consumed",
};

export const passwordReset = (backend: Backend) =>
  new Hono()
    .post("/forgotten-password", async (c) => {
      const input = await readInput(c, request);
      if (!input) return refuse(c, 400, "validation-error", "An e-mail address is needed");
      const objection = await backend.captcha.objectionTo(c);
      if (objection) return refuse(c, 400, "default", objection);
      // An account without a password gets no mail, and the answer doesn't show it.
      const user = backend.userByEmail(input.email);
      // The answer is the same for everyone: it must not tell who has an account.
      if (user?.passwordHash) mailPasswordReset(backend, user);
      return c.json({});
    })

    .post("/reset-password", async (c) => {
      const input = await readInput(c, change);
      if (!input) return refuse(c, 400, "validation-error", "The password breaks a rule");
      const { db, loginAttempts, sessions, tokens } = backend;
      const token = tokens.read("passwordReset", input.token);
      if (token.state !== "valid") return refuse(c, 400, refusals[token.state]);
      const user = db.users.get(token.userId);
      if (!user) return refuse(c, 400, refusals.unknown);
      // The token isn't spent yet, so the same link still works for another choice.
      if (user.passwordHash && (await verifyPassword(input.password, user.passwordHash)))
        return refuse(c, 400, "auth/password-reused");

      tokens.use(input.token);
      user.passwordHash = hashPassword(input.password);
      // Sessions opened with the old password end, and earlier failed attempts no longer count
      // against the new one.
      sessions.endAllOf(user.id);
      loginAttempts.forget(user.email.toLowerCase());
      return c.json({});
    });
