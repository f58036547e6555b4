import type { UserStatus } from "../../../../core/graphql/types.generated";
import { statusSchema } from "../../membership-criteria/statusSchema";
import type { Criterion } from "../criterion";
import { listIn, userNode } from "../queryNodes";
import { listRecap, type RecapNames } from "../recap";

const nameOf = (status: UserStatus, t: RecapNames["t"]): string => {
  if (status === "ACTIVATED") return t("status.values.activated");
  if (status === "CREATED") return t("status.values.created");
  return status === "INVITED" ? t("status.values.invited") : "";
};

export const status: Criterion<"status"> = {
  schema: () => statusSchema,
  people: {
    write: (values) => ({ status: { in: values } }),
    read: (filter) => filter.status?.in,
  },
  event: {
    text: "status",
    write: (values) => (values?.length ? [userNode({ status: { type: "enum", in: values } })] : []),
    read: (node) => listIn(node, "status"),
  },
  ticket: null,
  recap: listRecap("status", (query, { t }) =>
    query.status?.in?.map((one) => nameOf(one, t)).join(", "),
  ),
};
