import { useState } from "react";

/** Asks for the next page of a list, and remembers when it didn't come: the list then offers it. */
export const useLoadMore = (fetchMore: () => Promise<unknown>) => {
  const [hasFailed, setHasFailed] = useState(false);
  const load = async () => {
    setHasFailed(false);
    await fetchMore().catch(() => setHasFailed(true));
  };
  return { hasFailed, load };
};
