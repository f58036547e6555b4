import { useEffect, useRef } from "react";
import type { Properties } from "../../../core/analytics/AnalyticsService";
import { useTracking } from "../../../core/analytics/useTracking";
import { useSubventionFunnelState } from "./subventionFunnelStateContext";

/** Tracks that a step is seen, once, as soon as there is an allowance to tell of. */
export const useTrackStepView = (event: string, properties: Properties) => {
  const { track } = useTracking();
  const { state } = useSubventionFunnelState();
  const isTracked = useRef(false);
  const isReady = state.subvention !== undefined;
  useEffect(() => {
    if (!isReady || isTracked.current) return;
    isTracked.current = true;
    track(event, properties);
  }, [event, isReady, properties, track]);
};
