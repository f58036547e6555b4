import { useEffect, useRef } from "react";
import { AnalyticsService, type AnalyticsUser, type Properties } from "./AnalyticsService";

export const analyticsInstance = AnalyticsService.getInstance();

// One object for all callers, so that effects which depend on it never run again because of it.
const tracking = {
  track: (name: string, properties?: Properties, options?: Properties) =>
    analyticsInstance.trackEvent(name, { ...properties }, options),
  identifyUser: (user: AnalyticsUser) => analyticsInstance.identifyUser(user),
  registerProperties: (properties: Properties) => analyticsInstance.registerProperties(properties),
  reset: () => void analyticsInstance.reset().catch(() => {}),
};

export const useTracking = () => tracking;

/** Tracks one event when the calling screen first shows. */
export const useTrackOnMount = (...event: Parameters<typeof tracking.track>) => {
  const first = useRef<typeof event | undefined>(event);
  useEffect(() => {
    if (first.current) tracking.track(...first.current);
    first.current = undefined;
  }, []);
};
