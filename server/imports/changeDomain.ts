import { randomUUID } from "node:crypto";
import type { ImportEditMailInput } from "../../core/graphql/types.generated";
import type { Context } from "../context";
import { UnauthorizedError, validationError } from "../errors";
import { notifyNewEmail } from "../notifications/notify";
import { checkPeopleOpen } from "../people/memberships";
import { peopleMatching } from "../targeting/audience";
import { peopleIndex } from "./peopleIndex";
import { emptyRecap } from "./recap";
import type { ImportRecord } from "./records";

const domain = /^(?:[a-z0-9](?:[a-z0-9-]{0,61}[a-z0-9])?\.)+[a-z0-9][a-z0-9-]{0,61}[a-z0-9]$/;

/** Gives people of one company addresses of its new domain; whose address is taken keeps the old one. */
export const updateEmails = (
  _source: unknown,
  { input }: { input: ImportEditMailInput },
  context: Context,
): ImportRecord => {
  const { db, now, viewer } = context;
  const { companyId, mailExtension, usersArgsFilter } = input;
  if (!viewer) throw new UnauthorizedError();
  checkPeopleOpen(context, companyId);
  if (!domain.test(mailExtension)) throw validationError({ mailExtension: "isFQDN" });

  const recap = emptyRecap();
  const index = peopleIndex(db, companyId, "email");
  const people = peopleMatching(context, companyId, usersArgsFilter).filter(
    (user) => user.companyId === companyId,
  );
  if (!people.length) throw validationError({ usersArgsFilter: "isNotEmpty" });
  for (const [rowIndex, user] of people.entries()) {
    const { id, email, firstName, lastName } = user;
    const wanted = `${email.slice(0, email.lastIndexOf("@"))}@${mailExtension}`;
    if (wanted === email) continue;
    const person = { rowIndex, email, firstName, lastName };
    if (!index.claimEmail(wanted, id)) {
      recap.error.push({ ...person, reasons: [{ code: "EMAIL_ALREADY_USED", field: "email" }] });
      continue;
    }
    recap.updateMail.push({ id, ...person, old: { email }, new: { email: wanted } });
    db.users.update(id, { email: wanted, updatedAt: now().toISOString() });
    notifyNewEmail(context, user);
  }
  return db.imports.insert({
    __typename: "Import",
    id: randomUUID(),
    companyId,
    userId: viewer.id,
    type: "USERS_EMAILS_EDIT",
    status: "DONE",
    createdAt: now().toISOString(),
    recap,
    fileId: null,
    request: null,
  });
};
