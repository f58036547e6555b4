/*
 * Registers the device with analytics when mounted and renders nothing; a failure is logged and
 * holds nothing else up.
 */
import { analyticsInstance } from "../../core/analytics/useTracking";
import { useMountEffect } from "../../core/timing/useMountEffect";

/** Describes the device with every event. */
export const DeviceAnalyticsProperties = () => {
  useMountEffect(() => {
    analyticsInstance
      .registerDevice()
      .catch((error: unknown) => console.error("Unknown device:", error));
  });
  return null;
};
