/*
 * Turns the demo letters into newsletters of the demo company, each with an audience of those who
 * agreed to its mails. Accounts and articles must be in the database before, since the author, the
 * recipients and the contents are looked up there. Sent letters also keep their recipients' ids,
 * as a real sending would.
 */
import { stableId } from "../../catalog/stableId";
import type { Database } from "../../database";
import { demoCompanyId } from "../../people/companies";
import { peopleMatching } from "../../targeting/audience";
import { keepAudience } from "../../targeting/keepAudience";
import { letters } from "./letters";

const day = 24 * 60 * 60 * 1000;

/** Those who have agreed to mails of their company. */
const consented = {
  status: { is: "ACTIVATED" as const },
  preferences: { customFields: { newsletters: { company: { is: true } } } },
  companyMembership: { state: { exclude: ["DEACTIVATED" as const] } },
};

export const seedNewsletters = (db: Database, now: Date): void => {
  const author = db.users.find(({ email }) => email === "admin@demo.example");
  if (!author) throw new Error("The demo accounts come first");
  // Worked out once, so all sent letters have the same recipients, whatever their age.
  const readers = peopleMatching({ db, now: () => now }, demoCompanyId, consented);
  const frozenUserIds = readers.map(({ id }) => id);
  for (const { subject, daysAgo, isDraft, headlineHTML, articles = [] } of letters) {
    const at = (days: number) => new Date(now.getTime() - days * day).toISOString();
    const audienceId = keepAudience(db, demoCompanyId, { usersArgsFilter: consented });
    // A draft stays without kept recipients, as its audience is settled only when it is sent.
    if (!isDraft) db.audiences.update(audienceId, { frozenUserIds });
    const id = stableId(`newsletter ${subject}`);
    // For a letter of 5 days ago, creation lies 6 days back, and the last change and the sending
    // 5. Contents come in the order of the articles table, not in that of the letter's titles.
    db.newsletters.insert({
      __typename: "Newsletter",
      id,
      companyId: demoCompanyId,
      authorId: author.id,
      senderName: "CSE Atelier Lumen",
      replyToEmail: null,
      subject,
      headlineHTML,
      contents: db.articles
        .where(({ title }) => articles.includes(title))
        .map((article) => ({
          __typename: "NewsletterContent",
          id: stableId(`${id} ${article.id}`),
          targetType: "ARTICLE",
          targetId: article.id,
        })),
      audienceId,
      createdAt: at(daysAgo + 1),
      updatedAt: at(daysAgo),
      sentAt: isDraft ? null : at(daysAgo),
    });
  }
};
