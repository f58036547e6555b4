/*
 * Chooses what is preselected when an allowance's format is decided. Stored answers come first;
 * where there are none, the scheme's single format and its spending modes are proposed, as far as
 * the company's features permit. The modes depend on the format, so that is settled before them.
 */
import type { SubventionSpendingMode, SubventionType } from "../../../core/graphql/types.generated";
import type { SubventionFragment } from "../allowance-record/AllowanceRecord.generated";

export type ParentType = "DISCOUNT" | "FUND";

interface WithFeatures {
  features: {
    subventionsFund: boolean;
    subventionsDiscount: boolean;
    subventionsReimbursement: boolean;
  };
}

interface SubventionTypeDefaults {
  defaultType: SubventionType | undefined;
  defaultSpendingModes: SubventionSpendingMode[];
  defaultParentType: ParentType;
}

type Schema = SubventionFragment["subventionSchema"];

/** The only format that a scheme allows, where the company may use it. */
const onlyTypeOf = (schema: Schema, { features }: WithFeatures): SubventionType | undefined => {
  // Several formats leave a real choice, so none is preselected; an empty or missing list gives
  // undefined as well.
  const [only, ...others] = schema?.type ?? [];
  if (others.length > 0) return undefined;
  if (only === "FUND" && features.subventionsFund) return only;
  return only === "DISCOUNT_AMOUNT" && features.subventionsDiscount ? only : undefined;
};

const modesOf = (
  type: SubventionType | undefined,
  schema: Schema,
  { features }: WithFeatures,
): SubventionSpendingMode[] => {
  const allowed = schema?.spendingModes ?? [];
  const inApp = allowed.filter((mode) => mode === "APP");
  if (type === "DISCOUNT_AMOUNT" && features.subventionsDiscount) return inApp;
  // Formats other than FUND and DISCOUNT_AMOUNT, or no format at all, begin without a mode.
  if (type !== "FUND" || !features.subventionsFund) return [];
  const refunded = allowed.filter((mode) => mode === "REIMBURSEMENT");
  return [...inApp, ...(features.subventionsReimbursement ? refunded : [])];
};

/** With what the choice of an allowance's format begins. */
export const getSubventionTypeDefaults = (
  company: WithFeatures,
  subvention: Pick<SubventionFragment, "spendingModes" | "subventionSchema" | "type"> | undefined,
): SubventionTypeDefaults => {
  const schema = subvention?.subventionSchema ?? null;
  // A stored format is kept without looking at the features; only a proposed one is checked.
  const defaultType = subvention?.type ?? onlyTypeOf(schema, company);
  // An empty stored list counts as unanswered. With no format known, the parent falls back to
  // FUND.
  return {
    defaultType,
    defaultSpendingModes: subvention?.spendingModes?.length
      ? subvention.spendingModes
      : modesOf(defaultType, schema, company),
    defaultParentType: defaultType && defaultType !== "FUND" ? "DISCOUNT" : "FUND",
  };
};
