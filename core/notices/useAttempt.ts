import { useState } from "react";
import { createFailureNotes } from "./toasts";

/**
 * Runs what can be tried again. The failures told during an earlier try go away when the next begins:
 * it has its own outcome.
 */
export const useAttempt = () => {
  const [failures] = useState(createFailureNotes);
  return async <Result>(action: () => Promise<Result>): Promise<Result> => {
    failures.dismiss();
    const unwatch = failures.watch();
    try {
      return await action();
    } finally {
      unwatch();
    }
  };
};
