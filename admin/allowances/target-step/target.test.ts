import { expect, test } from "vitest";
import { subventionTargetSchema, type SubventionTargetValues } from "./subventionTargetSchema";
import { targetInput } from "./targetInput";

const values: SubventionTargetValues = {
  hasRefund: true,
  categoryId: "",
  subCategoriesIds: [],
  campaigns: [],
  campaignText: "",
  detail: "Gym",
  reimbursementPolicy: "",
  refundType: "partial",
  reimbursementPercentOfAmount: 50,
  canChooseCustomReimbursementPercentOfAmount: true,
  nbReimbursementRequestByUser: null,
};

test.each<[Partial<SubventionTargetValues>, string[]]>([
  [{}, []],
  [{ detail: " " }, ["detail"]],
  [{ categoryId: "sport", campaignText: "Decathlon" }, ["campaigns"]],
  [{ categoryId: "sport", campaignText: " " }, []],
  [{ campaignText: "Decathlon" }, []],
  [{ refundType: undefined }, ["refundType"]],
  [{ reimbursementPercentOfAmount: null }, ["reimbursementPercentOfAmount"]],
  [{ reimbursementPercentOfAmount: 0 }, ["reimbursementPercentOfAmount"]],
  [{ reimbursementPercentOfAmount: 101 }, ["reimbursementPercentOfAmount"]],
  [{ reimbursementPercentOfAmount: 101, detail: "" }, ["reimbursementPercentOfAmount", "detail"]],
  [{ nbReimbursementRequestByUser: 0 }, ["nbReimbursementRequestByUser"]],
  [{ nbReimbursementRequestByUser: 1.5 }, ["nbReimbursementRequestByUser"]],
  [{ hasRefund: false, detail: "", refundType: undefined }, []],
])("%j breaks the rules of %j", (change, fields) => {
  const { error } = subventionTargetSchema.safeParse({ ...values, ...change });
  expect(error?.issues.map(({ path }) => path.join(".")) ?? []).toEqual(fields);
});

test("only what was asked is saved, and a free amount drops the percentage typed before", () => {
  expect(targetInput({ ...values, refundType: "full" })).toEqual({
    campaignIds: null,
    categoryIds: null,
    reimbursementOptions: {
      reimbursementPercentOfAmount: null,
      canChooseCustomReimbursementPercentOfAmount: null,
      nbReimbursementRequestByUser: null,
    },
    detail: "Gym",
    reimbursementPolicy: "",
  });
  const inApp = { ...values, hasRefund: false, categoryId: "1", subCategoriesIds: ["2"] };
  expect(targetInput(inApp)).toEqual({
    campaignIds: [],
    categoryIds: ["1", "2"],
    reimbursementOptions: null,
  });
});
