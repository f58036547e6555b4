/*
 * Signs people in without the ordinary password route: through a company's identity provider, or
 * by a link that carries a token. For a provider, the sign-in page lists the addresses, the
 * provider's form checks the password and sends the person back with a short-lived code, and the
 * application exchanges that code for a session. The code is bound to a challenge given at the
 * start, so whoever exchanges it must know the matching verifier.
 */
import { Hono } from "hono";
import { createHash, randomBytes } from "node:crypto";
import * as z from "zod/mini";
import type { Backend } from "../backend";
import { verifyPassword } from "../people/password";
import { refuse } from "../rest/errors";
import { isAppAddress } from "../settings";
import { providersOf } from "./identityProviders";
import { isLockedOut, openSession } from "./openSession";
import { providerPage, unknownVisitPage } from "./providerPage";
import { readInput } from "./readInput";

const directoryForm = z.object({ email: z.string(), password: z.string() });
const exchange = z.object({ code: z.string(), codeVerifier: z.string() });
const codeLifetime = 60 * 1000;

/** Where the provider may send people back to: this application only. */
const returnAddress = (text: string | undefined, origin: string): URL | undefined => {
  try {
    const url = new URL(decodeURIComponent(text ?? ""));
    return url.origin === origin || isAppAddress(url) ? url : undefined;
  } catch {
    return undefined;
  }
};

/** A company's providers, as the sign-in page asks for them. */
export const companyProviders = (backend: Backend) =>
  new Hono().get("/:slug/sso-providers", (c) => {
    const slug = c.req.param("slug");
    if (!backend.db.companies.find((company) => company.slug === slug))
      return refuse(c, 404, "company/not-found");
    const { origin } = new URL(c.req.url);
    return c.json(
      providersOf(slug).map((provider) => ({
        ...provider,
        url: `${origin}/api/auth/sso/providers/${slug}/${provider.id}`,
      })),
    );
  });

/**
 * The companies' identity providers, which a local run plays itself, and the exchange of what
 * they answer for a session.
 */
export const singleSignOn = (backend: Backend) => {
  // Kept in memory by this one call, so codes don't outlive the process.
  const codes = new Map<string, { userId: string; challenge: string; endsAt: number }>();

  return new Hono()
    .all("/providers/:slug/:id", async (c) => {
      const { slug, id } = c.req.param();
      const provider = providersOf(slug).find((one) => one.id === id);
      const target = returnAddress(c.req.query("returnTo"), new URL(c.req.url).origin);
      const challenge = c.req.query("codeChallenge");
      // These are checked before the method, so the form isn't even shown when its answer would
      // have nowhere to go.
      if (!provider || !target || !challenge) return c.html(unknownVisitPage(), 400);
      if (c.req.method !== "POST") return c.html(providerPage(provider.name));

      // A form with missing fields is read as two empty texts and shown again with a 401, like a
      // wrong password.
      const { email = "", password = "" } =
        directoryForm.safeParse(await c.req.parseBody()).data ?? {};
      const user = backend.userByEmail(email.trim());
      // The provider of one company doesn't let in the people of another, even with their right
      // password.
      const worksHere = backend.db.companies.get(user?.companyId)?.slug === slug;
      const isRight = user?.passwordHash && (await verifyPassword(password, user.passwordHash));
      if (!user || !worksHere || !isRight || isLockedOut(user))
        return c.html(providerPage(provider.name, email), 401);

      const code = randomBytes(24).toString("base64url");
      const endsAt = backend.clock.now().getTime() + codeLifetime;
      codes.set(code, { userId: user.id, challenge, endsAt });
      target.searchParams.set("code", code);
      // With 303 the browser follows by GET and doesn't send the password form on to the return
      // address.
      return c.redirect(target.href, 303);
    })

    .post("/exchange-code", async (c) => {
      const input = await readInput(c, exchange);
      const visit = input && codes.get(input.code);
      // Removed before the checks, so a failed attempt spends the code too. A code made at 0 ms
      // still works at 59,999 and is refused at 60,000.
      if (input) codes.delete(input.code);
      if (!visit || visit.endsAt <= backend.clock.now().getTime())
        return refuse(c, 400, "identity-provider/invalid-code");
      if (createHash("sha256").update(input.codeVerifier).digest("base64url") !== visit.challenge)
        return refuse(c, 400, "identity-provider/state-no-match");
      // Looked up again, as the code holds only the user's id.
      const user = backend.db.users.get(visit.userId);
      return user ? openSession(c, backend, user) : refuse(c, 400, "identity-provider/not-found");
    });
};

/** Links that sign their reader in by themselves. */
export const accessLinks = (backend: Backend) =>
  new Hono().get("/login/:token", (c) => {
    const { db, tokens } = backend;
    const given = c.req.param("token");
    const token = tokens.read("access", given);
    const user = token.state === "valid" ? db.users.get(token.userId) : undefined;
    if (!user || isLockedOut(user)) return refuse(c, 401, "auth/token-invalid");
    // Used only after the checks, so someone locked out doesn't spend the link by trying it.
    tokens.use(given);
    return openSession(c, backend, user);
  });
