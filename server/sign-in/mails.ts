/*
 * Writes the sign-in mails and puts them in the outbox. Each function first issues a code or token
 * for the user, then sends it as a code to type or inside the path of a link. The lifetimes named
 * in the texts are fixed words, so they must be changed together with the values that set them.
 */
import type { Backend } from "../backend";
import type { UserRecord } from "../people/records";
import type { CodePurpose } from "./SecurityCodes";

/**
 * URLSearchParams encodes the values, so an address or a path can't break the query: "/discover"
 * becomes "%2Fdiscover".
 */
const linkTo = (path: string, search: Record<string, string>) =>
  `${path}?${new URLSearchParams(search)}`;

/**
 * Issuing replaces the user's earlier code for the same purpose, so only the latest mail works.
 * The 15 minutes in the text repeat the lifetime in SecurityCodes.
 */
export const mailSecurityCode = (
  { codes, outbox }: Backend,
  user: UserRecord,
  purpose: CodePurpose,
): void =>
  outbox.send({
    to: user.email,
    subject: "Votre code de sécurité",
    text: `Bonjour ${user.firstName}, voici le code qui confirme que c’est bien vous. Il est valable 15 minutes.`,
    code: codes.issue(purpose, user.id),
  });

export const mailPasswordReset = ({ outbox, tokens }: Backend, user: UserRecord): void => {
  // The last argument counts hours; the text promises the same one hour.
  const token = tokens.issue("passwordReset", user.id, 1);
  outbox.send({
    to: user.email,
    subject: "Réinitialisez votre mot de passe",
    text: `Bonjour ${user.firstName}, ce lien vous permet de choisir un nouveau mot de passe. Il est valable une heure.`,
    link: {
      path: linkTo("/auth/reset-password", { token }),
      label: "Choisir un nouveau mot de passe",
    },
  });
};

/** How long the link of an invitation serves. */
export const invitationDays = 30;

export const mailInvitation = (
  { db, outbox, tokens }: Pick<Backend, "db" | "outbox" | "tokens">,
  user: UserRecord,
): void => {
  // The subject and the link need the company. Without one, no token is issued and no mail goes
  // out.
  const company = db.companies.get(user.companyId);
  if (!company) return;
  // Days become hours here: 30 * 24 gives 720.
  const token = tokens.issue("invitation", user.id, invitationDays * 24);
  outbox.send({
    to: user.email,
    subject: `${company.displayName ?? company.name} vous invite sur Plenvo`,
    text: `Bonjour ${user.firstName}, vos avantages vous attendent. Il ne vous reste qu’à choisir un mot de passe.`,
    link: {
      path: linkTo("/auth/claim-invitation", { slug: company.slug, email: user.email, token }),
      label: "Accepter l’invitation",
    },
  });
};

/** A link that signs its reader in by itself, as partners and campaigns send them. */
export const mailAccessLink = ({ outbox, tokens }: Backend, user: UserRecord): void => {
  // Serves for 24 hours, which the text doesn't mention.
  const token = tokens.issue("access", user.id, 24);
  outbox.send({
    to: user.email,
    subject: "Vos offres de la semaine",
    text: `Bonjour ${user.firstName}, de nouvelles offres viennent d’arriver. Ce lien vous y mène directement.`,
    link: {
      path: linkTo("/sso/federated", { redirectTo: "/discover", token }),
      label: "Découvrir les offres",
    },
  });
};
