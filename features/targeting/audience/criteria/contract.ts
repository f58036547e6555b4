/*
 * Chooses people by their contracts, as a list of texts that the people filter, event nodes and
 * tickets each hold in their own shape.
 */
import { contractSchema } from "../../membership-criteria/contractSchema";
import type { Criterion } from "../criterion";
import { listIn, userNode } from "../queryNodes";
import { listRecap } from "../recap";

export const contract: Criterion<"contract"> = {
  schema: contractSchema,
  people: {
    write: (values) => ({ companyMembership: { contract: { in: values } } }),
    read: ({ companyMembership }) => companyMembership?.contract?.in,
  },
  event: {
    text: "contract",
    // An empty list gives no node, so it doesn't limit the event.
    write: (values) =>
      values?.length ? [userNode({ contract: { type: "string", in: values } })] : [],
    read: (node) => listIn(node, "contract"),
  },
  ticket: {
    write: (values) => ({ contract: values }),
    read: (properties) => properties.contract,
    // Contracts that are already set are handed on as required items; none gives an empty list.
    lock: (values) => ({ requiredItems: values ?? [] }),
  },
  recap: listRecap("contract", ({ companyMembership }) =>
    companyMembership?.contract?.in?.join(", "),
  ),
};
