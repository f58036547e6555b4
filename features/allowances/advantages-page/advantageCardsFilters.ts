import type {
  SubventionState,
  UserSubventionFilter,
  UserSubventionSorter,
} from "../../../core/graphql/types.generated";

/** The tabs of the cards, with the states that each shows. */
const advantageCardsFilters = {
  active: ["PUBLISHED"],
  completed: ["COMPLETED"],
} as const satisfies Record<string, SubventionState[]>;

export type AdvantageCardsFilter = keyof typeof advantageCardsFilters;

/** What the page shows: the allowances with the most money first. */
export const shownSubventions: {
  filter: UserSubventionFilter;
  sorter: UserSubventionSorter[];
} = {
  filter: { states: [...advantageCardsFilters.active, ...advantageCardsFilters.completed] },
  sorter: [
    { field: "amountRemaining", direction: "DESC" },
    { field: "endsAt", direction: "ASC" },
  ],
};
