import { useState } from "react";

interface GrowingList {
  /** Not while the list itself is on its way. */
  canLoad: boolean;
  loadMore: () => Promise<unknown>;
}

/** The next page at the end of a list. After a failure only the person's own try goes on. */
export const useGrowingList = ({ canLoad, loadMore }: GrowingList) => {
  const [state, setState] = useState<"failed" | "idle" | "loading">("idle");
  const load = async () => {
    setState("loading");
    try {
      await loadMore();
      setState("idle");
    } catch {
      setState("failed");
    }
  };
  return {
    isLoadingMore: state === "loading",
    hasFailed: state === "failed",
    retry: load,
    onEndReached: canLoad && state === "idle" ? () => void load() : undefined,
  };
};
