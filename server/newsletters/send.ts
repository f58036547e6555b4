import { textOf } from "../richText/textOf";
import { admitPerson } from "../allowances/newcomers";
import type { Context } from "../context";
import { ApiError, validationError } from "../errors";
import type { UserRecord } from "../people/records";
import type { Mail } from "../sign-in/Outbox";
import { peopleMatching } from "../targeting/audience";
import { ownNewsletter } from "./changes";
import { findContent } from "./contents";
import { isEmail } from "./isEmail";
import type { NewsletterRecord } from "./records";

const mailOf = (context: Context, newsletter: NewsletterRecord): Omit<Mail, "to"> => ({
  senderName: newsletter.senderName,
  replyTo: newsletter.replyToEmail,
  subject: newsletter.subject,
  text: textOf(newsletter.headlineHTML),
  contents: newsletter.contents.flatMap((content) => findContent(context, content)?.link ?? []),
});

/** How somebody finds the application who only uses it. */
const asReader = (context: Context, viewer: UserRecord): Context => ({
  ...context,
  viewer,
  company: context.db.companies.get(viewer.companyId) ?? null,
  isAdmin: false,
  isSuspended: false,
  adminMode: false,
});

/** Sends a newsletter to its audience as it is now, and keeps who that was. */
export const sendNewsletter = (context: Context, id: string): NewsletterRecord => {
  const { db, outbox, now } = context;
  const newsletter = ownNewsletter(context, id);
  // Asked again because the first answer was lost on its way: nobody gets it twice.
  if (newsletter.sentAt) return newsletter;
  const audience = db.audiences.get(newsletter.audienceId);
  const recipients = audience ? peopleMatching(context, audience.companyId, audience.query) : [];
  if (!audience || !recipients.length)
    throw new ApiError("newsletter/cohort-missing", "Nobody would receive it");

  // Each mail presents only what its reader may open.
  for (const person of recipients) {
    // An open allowance may have become theirs since they last came in.
    admitPerson(context, person);
    outbox.send({ ...mailOf(asReader(context, person), newsletter), to: person.email });
  }
  db.audiences.update(audience.id, { frozenUserIds: recipients.map((person) => person.id) });
  return db.newsletters.update(id, { sentAt: now().toISOString() });
};

export const sendTest = (context: Context, id: string, email: string): NewsletterRecord => {
  const newsletter = ownNewsletter(context, id);
  if (!isEmail(email)) throw validationError({ email: "isEmail" });
  context.outbox.send({ ...mailOf(context, newsletter), to: email });
  return newsletter;
};
