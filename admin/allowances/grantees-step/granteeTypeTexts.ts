import type { SubventionGranteeType } from "../../../core/graphql/types.generated";

/** Who may count in a household, in the order of the form, with the keys of their names. */
export const granteeTypeTexts = {
  USER: "granteesTypesField.users",
  PARTNER: "granteesTypesField.partner",
  CHILD: "granteesTypesField.children",
} as const satisfies Record<SubventionGranteeType, string>;

export const granteeTypes: SubventionGranteeType[] = ["USER", "PARTNER", "CHILD"];
