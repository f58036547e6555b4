/*
 * Checks the pure rules behind the campaign page: the line of category names, the choice of
 * offers, and the moves of the carousel. Small helpers build just the fields that the rules read
 * and squeeze results into short strings, so that each case fits on one line.
 */
import { expect, test } from "vitest";
import { movedIndex, swipeStep } from "./carouselMoves";
import { categoriesLine } from "./categoriesLine";
import { chooseOffers } from "./chooseOffers";

test("three categories are named, the others counted", () => {
  // Each letter becomes one category, and the total equals the number of letters.
  const line = (names: string) =>
    categoriesLine({
      __typename: "Campaign",
      id: "c",
      parentCategoriesPagination: {
        __typename: "CategoriesPagination",
        totalCount: names.length,
        edges: names.split("").map((name) => ({
          __typename: "CategoryEdge",
          cursor: name,
          node: { __typename: "Category", id: name, name },
        })),
      },
    });
  expect(["", "ABC", "ABCDE"].map(line)).toEqual(["", "A, B, C", "A, B, C (+2)"]);
});

/**
 * Without a second argument the offer has no allowance.
 */
const offer = (id: string, totalCount = 0) => ({
  id,
  subventionsPagination: { __typename: "SubventionPagination" as const, totalCount },
});
const ids = (offers: { id: string }[]) => offers.map(({ id }) => id).join("");

// Offers "x" and "y" are hidden from the company "h".
test.each([
  ["other", [offer("a", 1), offer("x")], "a", "ax", false],
  ["h", [offer("a"), offer("x", 1)], "x", "a", false],
  ["h", [offer("x"), offer("y")], "", "", true],
  ["h", [], "", "", false],
])("company %s", (companyId, offers, subsidised, general, allHidden) => {
  // Rows differ only in company and offers; the hiding rule is the same for all.
  const rule = { companyId, hiddenOffersCompanyIds: ["h"], hiddenOfferIds: ["x", "y"] };
  const chosen = chooseOffers(offers, rule);
  expect([ids(chosen.subsidised), ids(chosen.general), chosen.allHidden]).toEqual([
    subsidised,
    general,
    allHidden,
  ]);
});

test("a strong swipe moves on and wraps, a weak one doesn't", () => {
  // 100 px at 200 px/s makes 20,000, above the limit of 10,000; at 90 px/s it is 9,000.
  expect([swipeStep(-100, -200), swipeStep(100, 200), swipeStep(-100, -90)]).toEqual([1, -1, 0]);
  expect([movedIndex(1, 1, 2), movedIndex(0, -1, 3)]).toEqual([0, 2]);
});
