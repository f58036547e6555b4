/*
 * Checks, type by type, where a notification leads when pressed. Each row of the table gives a
 * type, the record it is about and the expected destination, and the one test body passes the
 * first two to notificationDestination and compares the result. The records at the top are shared
 * between rows, which add only the part that decides the case, such as a folder or a campaign.
 */
import { expect, test } from "vitest";
import { notificationDestination } from "./notificationDestination";
import type { ViewerNotificationFragment } from "./ViewerNotifications.generated";

/**
 * Only the two fields that decide the destination, so rows need no id, date or author.
 */
type Notification = Pick<ViewerNotificationFragment, "type" | "target">;

const person = { id: "1", firstName: "Léa", lastName: "Rousseau" };
/**
 * The const assertion keeps the type name a literal, which the union of targets needs to tell its
 * members apart.
 */
const beneficiary = { __typename: "Beneficiary", ...person } as const;
const request = { __typename: "SubventionReimbursementRequest", id: "r1" } as const;
/**
 * Lacks its campaign on purpose: one row adds a campaign and another adds null, to show that the
 * campaign alone decides whether there is a link.
 */
const offer = {
  __typename: "OfferUrl",
  id: "o1",
  name: "Cinema",
  brand: { __typename: "Brand", name: "Orbis" },
} as const;
const document = { __typename: "CompanyDocument", id: "d1", documentName: "Calendar" } as const;

/**
 * Accepted and rejected requests open the same drawer, so both rows share this expectation. Its id
 * is that of the request above, r1.
 */
const reimbursement = {
  to: "/advantages/reimbursements",
  search: { reimbursementId: "r1", drawerName: "reimbursementDetail" },
};

// An undefined third entry means that the notification must lead nowhere. Rows with a null target
// but a destination, such as BENEFICIARY_DELETED, show that those types do without their record.
test.each<[Notification["type"], Notification["target"], object | undefined]>([
  [
    "ARTICLE_PUBLISHED",
    { __typename: "Article", id: "a1", title: "News", cover: null },
    { to: "/home/articles/$articleId", params: { articleId: "a1" } },
  ],
  ["BENEFICIARY_ACCEPTED", beneficiary, { to: "/account/beneficiaries" }],
  ["BENEFICIARY_DELETED", null, { to: "/account/beneficiaries" }],
  ["BENEFICIARY_REJECTED", beneficiary, { to: "/account/beneficiaries" }],
  ["BENEFICIARY_REJECTED_FOLLOW_UP", beneficiary, { to: "/account/beneficiaries" }],
  ["COMPANY_USERS_IMPORT", null, undefined],
  [
    "DOCUMENT_PUBLISHED",
    { ...document, parent: { __typename: "CompanyFolder", id: "f1" } },
    { to: "/home/documents/$folderId", params: { folderId: "f1" }, search: { itemId: "d1" } },
  ],
  ["DOCUMENT_PUBLISHED", { ...document, parent: null }, undefined],
  ["EXPORT_SUCCESS", null, undefined],
  ["INVITATION_BULK", null, undefined],
  ["MANGOPAY_BANKWIRE_DIRECT_PAY_IN_UPDATED", null, undefined],
  ["MANGOPAY_TRANSFER_FAILED", null, undefined],
  [
    "OFFER_PUBLISHED",
    { ...offer, campaign: { __typename: "Campaign", id: "c1", cover: null } },
    { to: "/explore/$campaignId", params: { campaignId: "c1" } },
  ],
  ["OFFER_PUBLISHED", { ...offer, campaign: null }, undefined],
  [
    "PUBLICATION_PUBLISHED",
    { __typename: "Publication", id: "p1", title: "Post" },
    { to: "/home/publications/$publicationId", params: { publicationId: "p1" } },
  ],
  ["REIMBURSEMENT_REQUEST_ACCEPTED", request, reimbursement],
  ["REIMBURSEMENT_REQUEST_REJECTED", request, reimbursement],
  ["SUBVENTION_INVOICE_CREATED", null, { to: "/admin/company/subventions-invoices" }],
  ["SUBVENTION_PUBLISHED", null, { to: "/advantages" }],
  [
    "USER_EMAIL_CHANGED",
    { __typename: "User", email: "lea@demo.example", ...person },
    { to: "/account" },
  ],
])("%s about %j leads to %j", (type, target, destination) => {
  // The comparison is by content, so a missing search or params counts the same as an undefined
  // one.
  expect(notificationDestination({ type, target })).toEqual(destination);
});
