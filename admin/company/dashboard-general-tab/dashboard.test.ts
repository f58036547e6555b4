import { expect, test } from "vitest";
import { buildGraphSlices, type GraphItem } from "../dashboard-donut-chart/buildGraphSlices";
import { shareOf } from "../dashboard-donut-chart/shareOf";
import { exportPath } from "../dashboard-export-requests/exportPath";
import { defaultPeriod, periodOptions, subventionPeriodFilter, yearsSince } from "./periods";

test.each([
  ["2023-06-15", "2026-07-01", "2026 2025 2024 2023 2022"],
  ["2023-06-15", "2026-03-01", "2026 2025 2024 2023"],
  ["2026-01-10", "2026-03-01", "2026 2025"],
])("a company of %s has on %s the years %s", (createdAt, now, years) => {
  expect(yearsSince(new Date(createdAt), new Date(now)).join(" ")).toBe(years);
});

test("a select begins with the period it is given, else with all time", () => {
  const options = periodOptions(new Date("2023-06-15"), new Date("2026-07-01T10:00:00Z"), {
    start: "",
    lastMonth: "",
  });
  const first = (...given: Parameters<typeof defaultPeriod>) => defaultPeriod(...given)?.value;
  expect(first(options)).toBe("all");
  expect(first(options, options[3]?.range)).toBe("2025");
  const active = { label: "", value: "PUBLISHED" };
  expect(first([active, ...options], undefined, 1)).toBe("all");
  expect(subventionPeriodFilter(active)).toEqual({ state: { is: "PUBLISHED" } });
  expect(subventionPeriodFilter(options[2])).toMatchObject({
    startsAt: { lte: new Date("2026-12-31T00:00:00Z") },
    state: { in: ["PUBLISHED", "COMPLETED"] },
  });
});

const clicks = (count: number): GraphItem => ({
  __typename: "CompanyOfferClickCategoryEdge",
  cursor: "",
  clickCount: count,
  node: { __typename: "Category", id: `${count}`, name: `category ${count}` },
});

test("what has no colour of its own is drawn together", () => {
  const palette = ["a", "b", "c"];
  const values = (items: number[], label?: string) =>
    buildGraphSlices(items.map(clicks), palette, label).map(({ value }) => value);
  expect(values([5, 4, 3, 2], "others")).toEqual([5, 4, 5]);
  expect(values([5, 4, 3, 2])).toEqual([5, 4]);
  expect(values([5, 4, 0], "others")).toEqual([5, 4]);
});

test("shares have two decimals at most", () => {
  expect([shareOf(1, 3), shareOf(1, 800), shareOf(1, 1)]).toEqual([33.33, 0.13, 100]);
  expect(shareOf(3, 0)).toBe(0);
});

test.each([
  ["USERS", { year: "2024" }, "users"],
  ["USERS", { simplified: true }, "users?aggregate=true"],
  [
    "GRAND_LIVRE",
    { year: "2024", simplified: true },
    "gestion?start=2024-01-01&end=2024-12-31&aggregate=true",
  ],
] as const)("%s with %j is asked for at %s", (type, values, path) => {
  expect(exportPath("1", type, values)).toBe(`/export/async/companies/1/${path}`);
});
