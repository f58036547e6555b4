import { useEffect, type ReactNode } from "react";
import { useTracking } from "../../core/analytics/useTracking";
import { lateComponent } from "../../core/timing/lateComponent";
import { useWaitingRoom } from "./useWaitingRoom";

// Few visitors ever see the queue; the others don't carry it.
const WaitingPage = lateComponent(async () => (await import("./WaitingPage")).WaitingPage);

/** Shows the application, or the queue in its place while too many people are there. */
export const WaitingRoomGate = ({ children }: { children: ReactNode }) => {
  const status = useWaitingRoom();
  const { track } = useTracking();

  useEffect(() => {
    if (status?.status === "waiting") track("waiting room", status);
  }, [status, track]);

  return status && status.status !== "active" ? <WaitingPage {...status} /> : children;
};
