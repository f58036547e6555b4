import type { Context } from "../context";
import type { Mail } from "../sign-in/Outbox";

/** Writes to the address that a company gives for requests which wait for its decision. */
export const mailCompany = (
  { db, outbox }: Pick<Context, "db" | "outbox">,
  companyId: string | null,
  mail: Omit<Mail, "to">,
): void => {
  const company = db.companies.get(companyId);
  if (company) outbox.send({ to: company.email, ...mail });
};
