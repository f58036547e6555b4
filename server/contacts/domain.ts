/*
 * Joins the contacts to the backend as one domain: their mutations, the fields that read them, the
 * company that a contact's id belongs to, and their first rows.
 */
import { ofCompany } from "../access/owner";
import type { Domain } from "../domain";
import { listOf, type ListArgs } from "../query/list";
import { contactMutations } from "./mutations";
import { inOrder } from "./changes";
import { seedContacts } from "./seed";
import type { PointOfContactRecord } from "./tables";

/** Whom employees can call or write to, in the order that their company chose. */
export const contacts: Domain = {
  resolvers: [
    contactMutations,
    {
      Company: {
        // Sorted by position before the arguments of the list apply, so that pages follow the
        // company's order.
        pointsOfContactPagination: ({ id }: { id: string }, args: ListArgs, { db }) =>
          listOf(inOrder(db, id), args),
      },
      PointOfContact: {
        picture: ({ pictureId }: PointOfContactRecord, _args, { db }) =>
          db.pictures.get(pictureId) ?? null,
      },
    },
  ],
  owners: { pointOfContactId: ofCompany((db, id) => db.pointsOfContact.get(id)) },
  withoutOwner: ["pictureId"],
  seed: seedContacts,
};
