import { useState } from "react";
import { createFailureNotes } from "./toasts";

/**
 * For what a button does, as forms have it by themselves: another press takes away what was told of
 * the one before, so that no old failure stands beside a success.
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
