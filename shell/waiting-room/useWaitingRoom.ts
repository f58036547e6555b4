import { useEffect, useRef, useState } from "react";
import { askWaitingRoom, type WaitingRoomStatus } from "./waitingRoomStatus";

const defaultInterval = 10;

/** The last answer of the waiting room, asked again at the pace that it sets. */
export const useWaitingRoom = () => {
  const [status, setStatus] = useState<WaitingRoomStatus>();
  const interval = status?.metrics?.refreshIntervalInSeconds ?? undefined;
  const isStarted = useRef(false);
  // Whether the last answer was asked for out of turn.
  const wasExtra = useRef(false);

  useEffect(() => {
    const refresh = async (isExtra: boolean) => {
      const answer = await askWaitingRoom();
      wasExtra.current = isExtra;
      setStatus(answer);
    };
    // A new pace asks at once, yet never twice running: a pace that changes with each answer would
    // have every visitor ask without a pause, at the busiest moment.
    if (!wasExtra.current) void refresh(isStarted.current);
    isStarted.current = true;
    const seconds = interval && interval > 0 ? interval : defaultInterval;
    const timer = setInterval(() => void refresh(false), seconds * 1000);
    return () => clearInterval(timer);
  }, [interval]);

  return status;
};
