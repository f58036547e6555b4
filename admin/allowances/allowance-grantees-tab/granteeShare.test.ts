import { expect, test } from "vitest";
import type { SubventionDetailSubventionFragment } from "../allowance-detail-frame/AllowanceDetailFrame.generated";
import { articlesLeft } from "./granteeShare";

const percentage = (discountedProductQuantity: number | null) =>
  ({
    __typename: "SubventionDiscountPercentage",
    discountedProductQuantity,
  }) as SubventionDetailSubventionFragment;

test("articles are counted only where their number is limited", () => {
  expect(articlesLeft(percentage(4), 2, 3)).toEqual({ current: 5, max: 8 });
  expect(articlesLeft(percentage(0), 2, 3)).toBeUndefined();
  expect(articlesLeft(percentage(null), 2, 3)).toBeUndefined();
});
