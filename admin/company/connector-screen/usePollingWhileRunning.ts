import { useEffect } from "react";
import type { UserIntegrationSynchronisationStatus } from "../../../core/graphql/types.generated";

const pollInterval = 5000;

interface Polled {
  startPolling: (interval: number) => void;
  stopPolling: () => void;
}

/** Asks a query again and again until the synchronisation has ended, or the screen is left. */
export const usePollingWhileRunning = (
  status: UserIntegrationSynchronisationStatus | undefined,
  { startPolling, stopPolling }: Polled,
): boolean => {
  const isRunning = status === "WAITING" || status === "ACTIVE";
  useEffect(() => {
    if (!isRunning) return undefined;
    startPolling(pollInterval);
    return stopPolling;
  }, [isRunning, startPolling, stopPolling]);
  return isRunning;
};
