/*
 * Chooses people by job title in the people filter alone; events and tickets have no such
 * criterion.
 */
import { textListSchema } from "../../membership-criteria/textListSchema";
import type { Criterion } from "../criterion";
import { listRecap } from "../recap";

export const jobTitle: Criterion<"jobTitle"> = {
  // The schema is asked for through a function, so the shared one is wrapped.
  schema: () => textListSchema,
  people: {
    write: (values) => ({ companyMembership: { jobTitle: { in: values } } }),
    read: ({ companyMembership }) => companyMembership?.jobTitle?.in,
  },
  event: null,
  ticket: null,
  recap: listRecap("jobTitle", ({ companyMembership }) =>
    companyMembership?.jobTitle?.in?.join(", "),
  ),
};
