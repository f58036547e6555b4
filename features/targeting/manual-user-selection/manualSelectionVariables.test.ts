import { expect, test } from "vitest";
import { manualSelectionVariables } from "./manualSelectionVariables";

const search = { text: "", pageIndex: 0, sort: undefined, additionalFilters: {} };
const state = { exclude: ["DEACTIVATED"] };

test("the server searches, sorts and pages", () => {
  const sort = { id: "fullName", direction: "DESC" } as const;
  expect(manualSelectionVariables({ ...search, text: " Zoé ", pageIndex: 3, sort })).toEqual({
    take: 10,
    skip: 30,
    filter: {
      search: "Zoé",
      status: { in: ["CREATED", "INVITED", "ACTIVATED"] },
      companyMembership: { state },
    },
    sorter: { lastName: "DESC", email: null, status: null },
  });
});

test("the audience's own company and the screen's statuses win", () => {
  const { filter } = manualSelectionVariables({
    ...search,
    companyId: "mine",
    statusFilter: ["ACTIVATED"],
    additionalFilters: {
      status: { is: "INVITED" },
      companyMembership: { company: { id: { is: "other" } } },
    },
  });
  expect(filter).toEqual({
    status: { is: "ACTIVATED" },
    companyMembership: { state, company: { id: { is: "mine" } } },
  });
});
