import { textListSchema } from "../../membership-criteria/textListSchema";
import type { Criterion } from "../criterion";
import { listRecap } from "../recap";

export const subsidiary: Criterion<"subsidiary"> = {
  schema: () => textListSchema,
  people: {
    write: (ids) => ({ companyMembership: { company: { id: { in: ids } } } }),
    read: ({ companyMembership }) => companyMembership?.company?.id?.in,
  },
  event: null,
  ticket: null,
  recap: listRecap("subsidiary", ({ companyMembership }, { companies }) =>
    companies(companyMembership?.company?.id?.in),
  ),
};
