/*
 * Writes the demo notifications of one employee and one administrator from lists of drafts, which
 * give an age in hours, a type and a target. Offers, allowances and the last invoice are looked up
 * in the database, so those must be seeded before. Drafts whose target isn't found are still
 * written, without one.
 */
import { isInForce } from "../allowances/state";
import type { NotificationType } from "../../core/graphql/types.generated";
import { shownCampaigns, offersOf } from "../catalog/visibility";
import type { Database } from "../database";
import { notificationTargets } from "./targets";

const hour = 60 * 60 * 1000;

/**
 * The last element is given only for imports of users, and decides which kind of record is
 * written.
 */
type Draft = [hoursAgo: number, type: NotificationType, targetId?: string, success?: boolean];

/** What employees hear of; offers are told of one by one. */
const everyday = (userId: string, offers: string[], allowances: string[]): Draft[] => [
  [1, "REIMBURSEMENT_REQUEST_ACCEPTED", "reimbursement-gym"],
  [5, "OFFER_PUBLISHED", offers[0]],
  [26, "BENEFICIARY_ACCEPTED", "beneficiary-lea"],
  [49, "ARTICLE_PUBLISHED", "article-welcome-day"],
  [74, "SUBVENTION_PUBLISHED", allowances[0]],
  [98, "DOCUMENT_PUBLISHED", "7d0c1f0e-5a0b-4c53-9d3e-2f6a4b8c1e57"],
  [121, "PUBLICATION_PUBLISHED", "publication-run"],
  [170, "REIMBURSEMENT_REQUEST_REJECTED", "reimbursement-train"],
  [218, "BENEFICIARY_REJECTED_FOLLOW_UP", "beneficiary-tom"],
  [266, "BENEFICIARY_REJECTED", "beneficiary-tom"],
  [340, "OFFER_PUBLISHED", offers[1]],
  [410, "USER_EMAIL_CHANGED", userId],
  [505, "ARTICLE_PUBLISHED", "article-canteen"],
  [600, "BENEFICIARY_DELETED", "beneficiary-jeanne"],
  [720, "OFFER_PUBLISHED", offers[2]],
  [900, "PUBLICATION_PUBLISHED", "publication-library"],
  [1100, "SUBVENTION_PUBLISHED", allowances[1]],
  ...offers.slice(3).map((id, i): Draft => [1300 + i * 220, "OFFER_PUBLISHED", id]),
];

/** What administrators hear of besides. */
const administration = (lastInvoiceId: string | undefined): Draft[] => [
  [2, "COMPANY_USERS_IMPORT", undefined, true],
  [20, "EXPORT_SUCCESS"],
  [52, "SUBVENTION_INVOICE_CREATED", lastInvoiceId],
  [140, "INVITATION_BULK"],
  [190, "COMPANY_USERS_IMPORT", undefined, false],
  [2000, "MANGOPAY_BANKWIRE_DIRECT_PAY_IN_UPDATED"],
  [2400, "MANGOPAY_TRANSFER_FAILED"],
];

/** Notifications of every type for the demo company's two first accounts; the others have none. */
export const seedNotifications = (db: Database, now: Date): void => {
  const [employee, admin] = ["employee", "admin"].map((name) =>
    db.users.find(({ email }) => email === `${name}@demo.example`),
  );
  const company = db.companies.get(employee?.companyId);
  if (!employee || !admin || !company) throw new Error("The demo accounts come first");

  const onlooker = { db, company, now: () => now };
  // At most one offer from each campaign, and twelve in all. The first three have fixed ages in
  // the everyday list; the others follow every 220 hours from 1300, so a twelfth offer is 1300 + 8
  // × 220 = 3060 hours old.
  const offers = shownCampaigns(onlooker)
    .flatMap((campaign) => offersOf(onlooker, campaign).slice(0, 1))
    .slice(0, 12)
    .map(({ id }) => id);
  // Keeps the employee's grants whose allowance still exists, is a fund and is in force. The
  // everyday list uses the first two.
  const allowances = db.subventionGrants
    .where(({ userId }) => userId === employee.id)
    .flatMap(({ subventionId }) => db.subventions.get(subventionId) ?? [])
    .filter((allowance) => allowance.type === "FUND" && isInForce(allowance, now))
    .map(({ id }) => id);
  // Put in a table like other records, so that the search by id finds them too.
  for (const target of notificationTargets({ userId: employee.id, companyId: company.id }))
    db.notificationTargets.insert(target);

  const notify = (userId: string, drafts: Draft[]) => {
    // The default also covers a list that was too short: with a single allowance, the second one
    // is undefined here and becomes null.
    for (const [i, [hoursAgo, type, targetId = null, success]] of drafts.entries()) {
      const createdAt = new Date(now.getTime() - hoursAgo * hour).toISOString();
      // Anything under 48 hours old is unread, the rest counts as read at the moment it came. The
      // employee so starts with three unread, of 1, 5 and 26 hours, and the administrator with
      // four, of 1, 2, 5 and 20 hours. Ids number the drafts from 1 for each person, so the same
      // list gives the same ids.
      db.notifications.insert({
        id: `notification-${userId}-${i + 1}`,
        userId,
        type,
        createdAt,
        readAt: hoursAgo < 48 ? null : createdAt,
        // Offers are the platform's own news.
        authorId: type === "OFFER_PUBLISHED" ? null : company.id,
        targetId,
        ...(success === undefined
          ? { __typename: "InAppNotificationBase" }
          : { __typename: "InAppNotificationCompanyUsersImport", data: { success } }),
      });
    }
  };
  notify(employee.id, everyday(employee.id, offers, allowances));
  // The invoice with the latest start of period, or undefined if the company has none.
  const [lastInvoice] = db.subventionInvoices
    .where(({ companyId }) => companyId === company.id)
    .toSorted((a, b) => b.periodStart.localeCompare(a.periodStart));
  // The everyday news without that of beneficiaries, which is left to the employee. Filtering
  // comes before numbering, so the ids have no gaps.
  notify(admin.id, [
    ...administration(lastInvoice?.id),
    ...everyday(admin.id, offers, allowances).filter(([, type]) => !type.startsWith("BENEFICIARY")),
  ]);
};
