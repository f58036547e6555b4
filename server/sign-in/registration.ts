/*
 * Turns an invited or created user into an activated one and signs them in with the same request.
 * The body is checked first, then the invitation token leads to the user. Both refusals stand
 * before the token is used and the user is changed.
 */
import { Hono } from "hono";
import * as z from "zod/mini";
import type { Backend } from "../backend";
import { claimInvitations } from "../people/invitations/invite";
import { hashPassword } from "../people/password";
import { refuse } from "../rest/errors";
import { openSession } from "./openSession";
import { emailInput, newPasswordInput, readInput } from "./readInput";

/**
 * Only true passes for the terms; the three newsletter answers may be false, but not left out.
 */
const registrationInput = z.object({
  email: emailInput,
  password: newPasswordInput,
  plenvoNewsletterAccepted: z.boolean(),
  companyNewsletterAccepted: z.boolean(),
  partnerNewsletterAccepted: z.boolean(),
  termsAccepted: z.literal(true),
  token: z.string(),
  contactEmail: z.optional(z.email()),
});

/** An invited person chooses a password and is in. */
export const registration = (backend: Backend) =>
  new Hono().post("/register", async (c) => {
    const input = await readInput(c, registrationInput);
    if (!input) return refuse(c, 400, "validation-error", "The registration is incomplete");
    const { clock, db, tokens } = backend;
    const token = tokens.read("invitation", input.token);
    const user = token.state === "valid" ? db.users.get(token.userId) : undefined;
    const isInvited = user?.status === "INVITED" || user?.status === "CREATED";
    // The typed address must be the one of the token's user, capitals aside. An ACTIVATED user is
    // refused here whatever the state of the token.
    if (!user || !isInvited || user.email.toLowerCase() !== input.email.toLowerCase())
      return refuse(c, 400, "auth/invalid-registration");

    tokens.use(input.token);
    claimInvitations(db, user.id, clock.now());
    user.status = "ACTIVATED";
    user.passwordHash = hashPassword(input.password);
    user.termsAcceptedAt = clock.now().toISOString();
    // When left out, the address is stored as null and replaces an earlier one.
    user.contactEmail = input.contactEmail ?? null;
    user.preferences.properties.newsletters = {
      global: input.plenvoNewsletterAccepted,
      company: input.companyNewsletterAccepted,
      partner: input.partnerNewsletterAccepted,
    };
    return openSession(c, backend, user);
  });
