import type { Desk } from "../decisions";

interface Letter {
  subject: string;
  text: string;
  /** Where the person sees it. */
  path: "/account/beneficiaries" | "/account/proofs";
}

/** Tells an employee what has become of something that they handed in. */
export const mailDecision = (
  { db, outbox }: Pick<Desk, "db" | "outbox">,
  userId: string,
  { subject, text, path }: Letter,
): void => {
  const user = db.users.get(userId);
  if (user)
    outbox.send({
      to: user.email,
      subject,
      text: `Bonjour ${user.firstName}, ${text}`,
      link: { path, label: "Voir mon compte" },
    });
};
