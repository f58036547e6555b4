/*
 * Pins down the funnel's rules: where an action leads, at which step a half-finished allowance
 * goes on, how far a requested step can be opened, and with what the format and budget forms
 * begin. The allowances grow from one bare draft, to which `draftWith` adds the fields that
 * matter, so a row shows what decides its outcome. The tested functions depend on their arguments
 * alone, so nothing is mocked and the tests can run in any order.
 */
import { expect, test } from "vitest";
import type { SubventionFragment } from "../allowance-record/AllowanceRecord.generated";
import { funnelReducer } from "./funnelReducer";
import { getSubventionBudgetDefaults } from "./getSubventionBudgetDefaults";
import { getSubventionFunnelStep } from "./getSubventionFunnelStep";
import { getSubventionTypeDefaults } from "./getSubventionTypeDefaults";
import { reachableStep } from "./reachableStep";
import { SubventionFunnelStep as Step, type SubventionFunnelState } from "./subventionFunnel";

/**
 * The cast lets the draft leave out fields such as `detail` and the amounts. A missing `detail`
 * counts as no text, which the case "refunds to set" relies on.
 */
const draft = {
  __typename: "SubventionDraft",
  id: "1",
  startsAt: null,
  granteesTypes: null,
  spendingModes: [],
  isCustom: false,
  subventionSchema: null,
  type: null,
  canChooseCustomReimbursementPercentOfAmount: null,
  reimbursementPercentOfAmount: null,
  nbReimbursementRequestByUser: null,
} as unknown as SubventionFragment;
/**
 * The merge is shallow: a nested value such as `subventionSchema` replaces the old one whole.
 */
const draftWith = (fields: object): SubventionFragment => ({ ...draft, ...fields });

test.each([
  ["custom", Step.TYPE, "STEP_PREVIOUS", Step.CREATION],
  ["template", Step.TYPE, "STEP_PREVIOUS", Step.DOMAIN],
  ["template", Step.DOMAIN, "STEP_PREVIOUS", Step.CREATION],
  ["template", Step.CREATION, "STEP_PREVIOUS", Step.CREATION],
  ["custom", Step.CREATION, "STEP_SUCCESS", Step.TYPE],
  ["template", Step.CREATION, "STEP_SUCCESS", Step.DOMAIN],
  ["custom", Step.TARGET, "STEP_SUCCESS", Step.GRANTEES],
] as const)("%s funnel at %i: %s leads to %i", (kind, currentStep, type, expected) => {
  const funnelType = kind === "custom" ? "CUSTOM" : "TEMPLATE";
  const state: SubventionFunnelState = { currentStep, funnelType };
  // The spending mode is needed: without it `reachableStep` would go back to DOMAIN (1), and
  // success at TARGET would not open GRANTEES (4). APP needs no text about refunds, so the target
  // counts as answered.
  const payload = draftWith({ spendingModes: ["APP"] });
  const action = type === "STEP_SUCCESS" ? { type, step: currentStep, payload } : { type };
  expect(funnelReducer(state, action).currentStep).toBe(expected);
});

test("the late answer of a step leaves the one that was opened meanwhile", () => {
  const state = { currentStep: Step.TYPE };
  // GRANTEES (4) answers while TYPE (2) is open: its allowance is stored, but the step stays 2.
  const action = { type: "STEP_SUCCESS", step: Step.GRANTEES, payload: draft } as const;
  expect(funnelReducer(state, action)).toEqual({ currentStep: Step.TYPE, subvention: draft });
});

// The rows climb through the checks of `getSubventionFunnelStep` from its last to its first.
// `false` and an empty list are answers here: refund options are compared with null, and an empty
// array is truthy.
test.each([
  ["nothing", undefined, Step.CREATION],
  ["no scheme", draft, Step.DOMAIN],
  ["a scheme", draftWith({ subventionSchema: { id: "1" } }), Step.TYPE],
  ["the company's own", draftWith({ isCustom: true }), Step.TYPE],
  ["a spending mode", draftWith({ spendingModes: ["APP"] }), Step.TARGET],
  [
    "refund options",
    draftWith({ canChooseCustomReimbursementPercentOfAmount: false }),
    Step.GRANTEES,
  ],
  ["grantees, even none", draftWith({ granteesTypes: [] }), Step.BUDGET],
  ["dates", draftWith({ granteesTypes: ["USER"], startsAt: new Date() }), Step.CONFIRMED],
])("an allowance with %s goes on at its step", (_what, subvention, step) => {
  expect(getSubventionFunnelStep(subvention)).toBe(step);
});

// Each row gives what is stored, the step asked for and the step opened. Asking for an earlier
// step is granted, as CREATION is for "only a name". In the last row the grantees don't count,
// because without a spending mode `reachableStep` ignores all later answers.
test.each([
  ["nothing", undefined, Step.TARGET, Step.CREATION],
  ["only a name", draft, Step.CONFIRMED, Step.DOMAIN],
  ["only a name", draft, Step.CREATION, Step.CREATION],
  ["no refunds", draftWith({ spendingModes: ["APP"] }), Step.BUDGET, Step.GRANTEES],
  ["refunds to set", draftWith({ spendingModes: ["REIMBURSEMENT"] }), Step.BUDGET, Step.TARGET],
  [
    "full refunds",
    draftWith({ spendingModes: ["REIMBURSEMENT"], detail: "Sport" }),
    Step.BUDGET,
    Step.GRANTEES,
  ],
  [
    "grantees",
    draftWith({ spendingModes: ["APP"], granteesTypes: ["USER"] }),
    Step.BUDGET,
    Step.BUDGET,
  ],
  [
    "grantees, but no format",
    draftWith({ isCustom: true, granteesTypes: ["USER"] }),
    Step.BUDGET,
    Step.TYPE,
  ],
])("with %s, a later step opens the first unfinished one", (_has, subvention, asked, opened) => {
  expect(reachableStep(subvention, asked)).toBe(opened);
});

test("formats begin with what the scheme and the company leave open", () => {
  const on = { subventionsFund: true, subventionsDiscount: true, subventionsReimbursement: true };
  const scheme = draftWith({
    subventionSchema: { type: ["FUND"], spendingModes: ["REIMBURSEMENT", "APP"] },
  });
  // Each feature is on unless a case switches it off.
  const defaultsFor = (features: object, subvention?: SubventionFragment) =>
    getSubventionTypeDefaults({ features: { ...on, ...features } }, subvention);
  // The scheme names REIMBURSEMENT first, yet APP leads: the order comes from `modesOf`, not from
  // the scheme.
  expect(defaultsFor({}, scheme)).toEqual({
    defaultType: "FUND",
    defaultSpendingModes: ["APP", "REIMBURSEMENT"],
    defaultParentType: "FUND",
  });
  expect(defaultsFor({ subventionsReimbursement: false }, scheme).defaultSpendingModes).toEqual([
    "APP",
  ]);
  expect(defaultsFor({ subventionsFund: false }, scheme).defaultType).toBeUndefined();
  // Any format other than FUND belongs to DISCOUNT. In the next case the format is known, but
  // without a scheme no spending mode is allowed, hence the empty list.
  expect(defaultsFor({}, draftWith({ type: "FIXED_PRICE" })).defaultParentType).toBe("DISCOUNT");
  expect(defaultsFor({}, draftWith({ type: "FUND" })).defaultSpendingModes).toEqual([]);
});

test("a budget begins with the stored amounts; only a fund and a price keep their 0", () => {
  // A draft's 0 is dropped like any empty amount. The fixed price below shows both sides: its
  // `priceValue` of 0 stays, its `maxBudget` of 0 goes.
  expect(getSubventionBudgetDefaults(draftWith({ draftAmountByGrantee: 0 }))).toEqual({});
  const fund = draftWith({ __typename: "SubventionFund", type: "FUND", amountByGrantee: 0 });
  expect(getSubventionBudgetDefaults(fund)).toEqual({ subventionType: "FUND", amountByGrantee: 0 });
  const free = draftWith({ __typename: "SubventionFixedPrice", priceValue: 0, maxBudget: 0 });
  expect(getSubventionBudgetDefaults(free)).toEqual({ priceValue: 0 });
  const discount = draftWith({
    __typename: "SubventionDiscountAmount",
    discountAmountAmountDiscounted: 1250,
    discountAmountProductQuantity: 3,
  });
  expect(getSubventionBudgetDefaults(discount)).toEqual({
    amountDiscounted: 1250,
    productQuantity: 3,
  });
});
