import { textListSchema } from "../../membership-criteria/textListSchema";
import type { Criterion } from "../criterion";
import { listIn, userNode } from "../queryNodes";
import { listRecap } from "../recap";

export const worksite: Criterion<"worksite"> = {
  schema: () => textListSchema,
  people: {
    write: (values) => ({ companyMembership: { worksite: { in: values } } }),
    read: ({ companyMembership }) => companyMembership?.worksite?.in,
  },
  event: {
    text: "location",
    write: (values) =>
      values?.length ? [userNode({ worksite: { type: "string", in: values } })] : [],
    read: (node) => listIn(node, "worksite"),
  },
  ticket: null,
  recap: listRecap("worksite", ({ companyMembership }) =>
    companyMembership?.worksite?.in?.join(", "),
  ),
};
