import { roleSchema } from "../../membership-criteria/roleSchema";
import type { Criterion } from "../criterion";
import { listIn, userNode } from "../queryNodes";
import { listRecap } from "../recap";

const texts = { ADMIN: "admin", MEMBER: "member" } as const;

export const role: Criterion<"role"> = {
  schema: () => roleSchema,
  people: {
    write: (values) => ({ companyMembership: { role: { in: values } } }),
    read: ({ companyMembership }) => companyMembership?.role?.in,
  },
  event: {
    text: "role",
    write: (values) => (values?.length ? [userNode({ role: { type: "enum", in: values } })] : []),
    read: (node) => listIn(node, "role"),
  },
  ticket: null,
  recap: listRecap("role", ({ companyMembership }, { t }) =>
    companyMembership?.role?.in?.map((one) => t(`roles.values.${texts[one]}`)).join(", "),
  ),
};
