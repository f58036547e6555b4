/*
 * Finds a single contact on the server by walking through the paged list until it turns up or the
 * pages end.
 */
import type { ApolloClient } from "@apollo/client";
import type { ContactItemFragment } from "../../../features/communication/points-of-contact/PointsOfContact.generated";
import { CompanyDraggableContactListDocument } from "./PointsOfContactAdministration.generated";

export const pageSize = 10;

/** A contact as it is stored now. Only the list tells, page by page. */
export const readContact = async (
  client: ApolloClient,
  companyId: string,
  id: string,
  skip = 0,
): Promise<ContactItemFragment | undefined> => {
  // With no-cache the answer is neither taken from the cache nor written to it, so the displayed
  // list stays as it is.
  const { data } = await client.query({
    query: CompanyDraggableContactListDocument,
    variables: { companyId, skip, take: pageSize },
    fetchPolicy: "no-cache",
  });
  const page = data?.company?.pointsOfContactPagination;
  const contact = page?.edges.find(({ node }) => node.id === id)?.node;
  // For the 13th contact, the call with skip 0 finds nothing and the one with skip 10 returns it.
  if (contact || !page?.pageInfo.hasNextPage) return contact;
  return readContact(client, companyId, id, skip + pageSize);
};
