import { useState } from "react";
import { useNavigate } from "../../../core/navigation/useNavigate";

interface Filters<Status extends string> {
  statuses?: readonly Status[] | undefined;
  search?: string | undefined;
  /** Kinds of paper. */
  types?: readonly string[] | undefined;
}

/** The filters of a list of requests, kept in the address; another one begins at the first page. */
export const useReviewFilters = <Status extends string>({
  statuses = ["PENDING" as Status],
  search = "",
  types = [],
}: Filters<Status>) => {
  const navigate = useNavigate();
  const [resets, setResets] = useState(0);
  const change = (changes: Filters<Status>) =>
    navigate({
      to: ".",
      search: (current: object): object => ({ ...current, ...changes, page: undefined }),
      replace: true,
      resetScroll: false,
    });
  return {
    statuses,
    search,
    types,
    isFiltered: statuses.length > 0 || search !== "" || types.length > 0,
    change,
    reset: async () => {
      await change({ statuses: [], search: undefined, types: undefined });
      setResets(resets + 1);
    },
    /** Of the search field, which holds its own text until it is reset. */
    searchKey: resets,
  };
};
