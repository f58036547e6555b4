import type { Domain } from "../domain";
import { listOf, type ListArgs } from "../query/list";
import { seedContacts } from "./seed";
import type { PointOfContactRecord } from "./tables";

/** Whom employees can call or write to, in the order that their company chose. */
export const contacts: Domain = {
  resolvers: [
    {
      Company: {
        pointsOfContactPagination: ({ id }: { id: string }, args: ListArgs, { db }) =>
          listOf(
            db.pointsOfContact
              .where(({ companyId }) => companyId === id)
              .toSorted((a, b) => a.position - b.position),
            args,
          ),
      },
      PointOfContact: {
        picture: ({ pictureId }: PointOfContactRecord, _args, { db }) =>
          db.pictures.get(pictureId) ?? null,
      },
    },
  ],
  seed: seedContacts,
};
