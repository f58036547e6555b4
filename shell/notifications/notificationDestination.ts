/*
 * Maps a notification's type, and where needed the record it is about, to router link props. Types
 * with a screen for one record take the id from the target and give undefined when it is missing
 * or of another kind; types that lead to a general page ignore the target. The result is spread
 * onto a Link, so its fields must keep the router's names.
 */
import type { LinkProps } from "@tanstack/react-router";
import type { ViewerNotificationFragment } from "./ViewerNotifications.generated";

interface Destination {
  to: NonNullable<LinkProps["to"]>;
  /**
   * Fills the $ placeholders of the path, so the names must match: $articleId needs articleId.
   */
  params?: Record<string, string>;
  search?: Record<string, string>;
}

/** The screen that a notification is about; without one, or without its record, there is none. */
export const notificationDestination = ({
  type,
  target,
}: Pick<ViewerNotificationFragment, "type" | "target">): Destination | undefined => {
  switch (type) {
    case "ARTICLE_PUBLISHED":
      return target?.__typename === "Article"
        ? { to: "/home/articles/$articleId", params: { articleId: target.id } }
        : undefined;
    // The list is the destination for all four, so the target isn't read and may be null, as for a
    // deleted beneficiary.
    case "BENEFICIARY_ACCEPTED":
    case "BENEFICIARY_DELETED":
    case "BENEFICIARY_REJECTED":
    case "BENEFICIARY_REJECTED_FOLLOW_UP":
      return { to: "/account/beneficiaries" };
    case "DOCUMENT_PUBLISHED":
      // The route is that of the folder, with the document picked out by the search. A document d1
      // in folder f1 leads to folder f1 with itemId d1; one without a parent has no route.
      return target?.__typename === "CompanyDocument" && target.parent
        ? {
            to: "/home/documents/$folderId",
            params: { folderId: target.parent.id },
            search: { itemId: target.id },
          }
        : undefined;
    case "OFFER_PUBLISHED":
      // Checks for the field instead of a type name, so whichever kind of offer carries a campaign
      // passes. The id in the route is the campaign's, not the offer's.
      return target && "campaign" in target && target.campaign
        ? { to: "/explore/$campaignId", params: { campaignId: target.campaign.id } }
        : undefined;
    case "PUBLICATION_PUBLISHED":
      return target?.__typename === "Publication"
        ? { to: "/home/publications/$publicationId", params: { publicationId: target.id } }
        : undefined;
    case "REIMBURSEMENT_REQUEST_ACCEPTED":
    case "REIMBURSEMENT_REQUEST_REJECTED":
      // Without its request this still leads to the list, with an empty search, so no drawer is
      // named.
      return {
        to: "/advantages/reimbursements",
        search:
          target?.__typename === "SubventionReimbursementRequest"
            ? { reimbursementId: target.id, drawerName: "reimbursementDetail" }
            : {},
      };
    case "SUBVENTION_INVOICE_CREATED":
      return { to: "/admin/company/subventions-invoices" };
    case "SUBVENTION_PUBLISHED":
      return { to: "/advantages" };
    case "USER_EMAIL_CHANGED":
      return { to: "/account" };
    // Takes the types that have no screen, such as EXPORT_SUCCESS, as well as those that the
    // server knows and this code doesn't.
    default:
      return undefined;
  }
};
