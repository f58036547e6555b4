/*
 * Keeps the page, sort, filter and search of one list and derives the query variables from them on
 * each render. Controls call change, and the new state yields the variables for the next request.
 * The removal that is asked for is kept apart from them, so setting it leaves the request as it
 * was.
 */
import { useState } from "react";
import type { SortDirection } from "../../../core/graphql/types.generated";
import type { Sort } from "../../../ui/tables/columns";
import type { ParticipationAction } from "../participation-removal/participationAction";
import type { RegistrationFilter } from "./participationsFilterSchema";

export const pageSize = 10;

interface ListState<SortId extends string> {
  pageIndex: number;
  sort: Sort<SortId> | undefined;
  registration: RegistrationFilter | undefined;
  search: string;
}

/** Which people a table lists, for as long as its tab is open, and what is about to be removed. */
export const useParticipationsList = <SortId extends string>(
  gatheringId: string,
  initial: Pick<ListState<SortId>, "registration" | "sort">,
) => {
  // initial is read on the first render only; a later change of it has no effect.
  const [state, setState] = useState<ListState<SortId>>({ pageIndex: 0, search: "", ...initial });
  const [action, setAction] = useState<ParticipationAction>();
  const { pageIndex, sort, registration, search } = state;
  // The order of the spreads matters: a new search on page 3 goes back to page 0, while a given
  // pageIndex wins over that reset.
  const change = (changes: Partial<typeof state>) =>
    setState((now) => ({ ...now, pageIndex: 0, ...changes }));

  const sorter: { direction: SortDirection; field: SortId }[] | undefined = sort && [
    { direction: sort.direction, field: sort.id },
  ];
  // skip counts rows, not pages: pageIndex 2 gives skip 20 and take 10. An unset sort or filter
  // and an empty search are left out altogether.
  return {
    variables: {
      gatheringId,
      skip: pageIndex * pageSize,
      take: pageSize,
      ...(sorter && { sorter }),
      filter: { ...(registration && { registration }), ...(search && { search }) },
    },
    pageIndex,
    sort,
    isNarrowed: Boolean(registration) || search !== "",
    change,
    action,
    setAction,
  };
};
