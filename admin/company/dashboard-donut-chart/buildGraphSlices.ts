import type {
  CircleGraphBudgetFragment,
  CircleGraphClicksFragment,
  CircleGraphExpensesFragment,
} from "./DashboardDonutChart.generated";

export interface GraphSlice {
  name: string;
  /** An amount in cents or a count: arcs are as long as their part of the whole. */
  value: number;
  color: string;
  /** Drawn at half the ring's width. */
  small?: boolean;
}

export type GraphItem =
  | CircleGraphBudgetFragment
  | CircleGraphClicksFragment
  | CircleGraphExpensesFragment;

export const emptyColor = "#CCCFE1";

const read = (item: GraphItem): Pick<GraphSlice, "name" | "value"> => {
  switch (item.__typename) {
    case "CompanyExpenseCategoryEdge":
      return { name: item.node.name, value: item.amount };
    case "CompanyOfferClickCategoryEdge":
      return { name: item.node.name, value: item.clickCount };
    case "BudgetBySubventionSchema":
      return { name: item.subventionSchema.name, value: item.budgetBigInt };
  }
};

/** Colours the first items; the rest share the palette's last colour, if they are to be shown. */
export const buildGraphSlices = (
  items: readonly GraphItem[],
  palette: readonly string[],
  othersLabel?: string,
): GraphSlice[] => {
  const slices = items.map((item, i) => ({ ...read(item), color: palette[i] ?? emptyColor }));
  const named = slices.slice(0, palette.length - 1);
  const rest = slices.slice(named.length).reduce((total, { value }) => total + value, 0);
  return othersLabel && rest > 0
    ? [...named, { name: othersLabel, value: rest, color: palette.at(-1) ?? emptyColor }]
    : named;
};
